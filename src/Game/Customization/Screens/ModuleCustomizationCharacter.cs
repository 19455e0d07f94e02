/*
 * Stages the dressing of the pet. At the start it remembers the camera's pose, brings set, pet and
 * camera together and opens the panel; at the end it resets the looks, sends the pet to the
 * bedroom and puts the camera back. Trying, saving and paying are left to the base class.
 */
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Customization;

/// <summary>Dressing the pet, in a studio far from the rooms.</summary>
public sealed class ModuleCustomizationCharacter() : ModuleCustomizationSelectBase(
    TAnalyticsOpenPlace.PanelCustomizationCharacter_Button_Coins,
    TAnalyticsOpenPlace.ModuleCustomizationCharacter_NotEnough_Coins,
    isAdvMulti: true)
{
    static readonly Vector3 cameraPlace = new(-300, 8.45f, -52.9f);

    SceneNode camera;
    ControllerPlayer pet;
    Vector3 defaultCameraPosition;
    Quaternion defaultCameraRotation;

    protected override void InitializeInherit()
    {
        tCustomizationCurrent = TCustomization.Player;
        camera = InHome.Camera.Node;
        pet = InHome.Pet;
        // Must be read before the camera is moved below, or DestroyInherit would return it to the
        // studio and not to the rooms.
        defaultCameraPosition = camera.Position;
        defaultCameraRotation = camera.Rotation;
        GetSelector().GetManager<ManagerCustomizationCharacter>().GetBackground().LocalPosition = Studio.Place;
        pet.EnableLookAtMainCamera();
        pet.StartGameShow(true, Studio.PetPlace);
        camera.LocalPosition = cameraPlace;
        camera.LocalRotation = Quaternion.Identity;
        CreatePanelCustomization();
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        // A tap shows a look without storing it, so the pet may still wear an unsaved one when the
        // panel closes.
        Looks.ResetCustomizations(TCustomization.Player);
        pet.DisableLookAtMainCamera();
        // Only X is replaced: the pet keeps the rest of its earlier position but comes back in the
        // middle of the bedroom, whichever room it left.
        pet.StartGameShow(false, pet.GetUiShowPreposition() with { X = InHome.Rooms.GetRoomCenter(RoomType.BEDROOM) });
        camera.Position = defaultCameraPosition;
        camera.Rotation = defaultCameraRotation;
        Log.Guard(() => ManagerQuests.Running?.CheckQuestComplete(new(TQuest.Wardrobe)));
    }

    protected override void ShowOff(SettingsCustomizationBase.CustomizationInfo info) =>
        pet.GetAnimationController<PlayerAnimationCommon>()?.ShowOff(info.tElement == TCustomizationElement.Eyes);
}
