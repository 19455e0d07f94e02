/*
 * Runs customization for the room nearest to the camera. The start hides the pet and sends the
 * camera to the room's focus; the panel opens only when the camera reports the change, and that
 * report also supplies the pose to come back to. From then on each element tap moves the camera in
 * or out, changes the framing and tells listeners whether to show stickers. The end undoes the
 * framing, the subscription and the hiding of the pet.
 */
using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Customization;

/// <summary>New looks for the room that the camera is in. The camera goes to each element that is opened.</summary>
public sealed class ModuleCustomizationSelect() : ModuleCustomizationSelectBase(
    TAnalyticsOpenPlace.PanelCustomizationRoom_Button_Coins,
    TAnalyticsOpenPlace.ModuleCustomizationRoom_NotEnough_Coins,
    isAdvMulti: false)
{
    const float StickersDelay = 0.5f;

    ControllerCamera camera;
    ControllerPlayer pet;
    /// <summary>
    /// False until the camera's first report. Afterwards it makes further reports do nothing, so
    /// there is one panel and one pose to return to, and it tells DestroyInherit that looks may
    /// have been tried.
    /// </summary>
    bool customizationStarted;
    Vector3 cameraPositionDefault;
    Quaternion cameraRotationDefault;
    TCustomizationElement tCustomizationElementCurrent;

    /// <summary>For which thing, and after how many seconds.</summary>
    public event Action<ItemType, float>? OnShowStickersAction;
    public event Action? OnHideStickersAction;

    protected override void InitializeInherit()
    {
        camera = InHome.Camera;
        pet = InHome.Pet;
        var room = InHome.Rooms.GetClosestRoom()!;
        tCustomizationCurrent = SettingsCustomization.TargetOf(room.type);
        pet.Visible(false);
        camera.Framing.Begin(this, () => CameraFraming.Crop.Whole);
        camera.CusstomizationActivated();
        // Subscribed before RoomChange is called, so a report raised during that call isn't
        // missed; without one the panel would not open.
        camera.OnRoomChanged += ListenerCameraRoomChanged;
        camera.RoomChange(room.focusX);
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        if (customizationStarted)
            Looks.ResetCustomizations(tCustomizationCurrent);
        pet.Visible(true);
        camera.Framing.End(this);
        camera.OnRoomChanged -= ListenerCameraRoomChanged;
    }

    void ListenerCameraRoomChanged(Vector3 moveTo, float xExtraDist)
    {
        if (customizationStarted)
            return;
        customizationStarted = true;
        // it is told a little before the camera rests
        cameraPositionDefault = moveTo;
        cameraRotationDefault = camera.Node.LocalRotation;
        CreatePanelCustomization();
    }

    protected override void ListenerElementSelectAction(TCustomization tCustomization, TCustomizationElement tElement)
    {
        // A tap on the element that is already open closes it: Mirror followed by Mirror gives
        // None. The lookup below uses this new value, and finding no info sends the camera back
        // out.
        tCustomizationElementCurrent = tElement == tCustomizationElementCurrent ? TCustomizationElement.None : tElement;
        if (Settings.GetElementInfo(tCustomization, tCustomizationElementCurrent) is { } view)
        {
            camera.Framing.Begin(this, () => CropFor(tElement));
            camera.CustomizationMoveToItem(view.cameraCustomizationPosition, view.cameraCustomizationRotation);
        }
        else
        {
            camera.Framing.Begin(this, () => CameraFraming.Crop.Whole);
            camera.CustomizationMoveOutOfItem(cameraPositionDefault, cameraRotationDefault);
            panelCustomization?.HideItems();
        }

        // The hide event is raised for every other element and for None, so listeners must expect
        // it when no stickers are on show.
        if (tCustomizationElementCurrent == TCustomizationElement.Mirror)
            OnShowStickersAction?.Invoke(ItemType.MIRROR, StickersDelay);
        else if (tCustomizationElementCurrent == TCustomizationElement.Wardrobe)
            OnShowStickersAction?.Invoke(ItemType.WARDROBE, StickersDelay);
        else
            OnHideStickersAction?.Invoke();
    }

    /// <summary>The column of items takes the left edge: the thing stands in what remains.</summary>
    static CameraFraming.Crop CropFor(TCustomizationElement element) => element switch
    {
        // the stickers take the right edge too
        TCustomizationElement.Mirror or TCustomizationElement.Wardrobe => new(0.82f, Vector2.Zero),
        // they are seen from afar already
        TCustomizationElement.Wallpaper or TCustomizationElement.Fence => new(1, new(0.1f, 0)),
        _ => new(0.82f, new(0.2f, 0)),
    };

    /// <summary>
    /// The table position is handed over as the resting place, so a tap in the middle of a hop
    /// can't make the piece drift. GetOrAdd reuses the component, and a new tap restarts its hop.
    /// With no piece on show nothing happens.
    /// </summary>
    protected override void ShowOff(SettingsCustomizationBase.CustomizationInfo info) =>
        Looks.GetShownPiece(info.tCustomization, info.tElement)?.Object.GetOrAdd<PieceHop>().Hop(info.position);
}
