/*
 * Starts the whole program on a prepared save and fills the home screen with panels, once for each
 * room. The exhibits differ only in the room they pass to Show, which changes needs and items,
 * moves the camera and then opens the panels.
 */
using KAVRO.Framework;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Play;

/// <summary>The home with everything that can be on its screen at once, in each room.</summary>
static class HudExhibits
{
    [Exhibit("HudYard")]
    static void Yard(Stage stage) => Show(stage, RoomType.YARD);

    [Exhibit("HudKitchen")]
    static void Kitchen(Stage stage) => Show(stage, RoomType.KITCHEN);

    [Exhibit("HudBedroom")]
    static void Bedroom(Stage stage) => Show(stage, RoomType.BEDROOM);

    [Exhibit("HudBathroom")]
    static void Bathroom(Stage stage) => Show(stage, RoomType.BATHROOM);

    [Exhibit("HudNursery")]
    static void Nursery(Stage stage) => Show(stage, RoomType.NURSERY);

    static void Show(Stage stage, RoomType room)
    {
        // A fresh folder keeps this run apart from other saves. It is filled before the start,
        // which reads it, and deleted as the last step.
        var folder = Directory.CreateTempSubdirectory("barkwell-").FullName;
        PreparedAttribute.Make("level20", folder);
        Barkwell.Start(new() { DataFolder = folder, Scene = "Home" });
        stage.Run(0.1f);
        var selector = World.Find<GameFramework>()!.GetGameEngineBase().GetSelector();
        var needs = selector.GetSettings<SettingsPlayerParameters>();
        // Three different levels, 0.1, 0.4 and 1, let the needs be seen nearly empty, part full
        // and full.
        needs.SetValue(PlayerParameterType.Feed, 0.1f);
        needs.SetValue(PlayerParameterType.Toilet, 0.4f);
        needs.SetValue(PlayerParameterType.Hygiene, 1);
        selector.GetSettings<SettingsItems>().SpendItem(TItem.StepsOnlineBase, 99);
        // The room change comes before the panels and gets seven seconds to finish.
        ObjectReferences.mainCameraController!.RoomChange(room);
        stage.Run(7);

        var cards = selector.Panel<PanelQuests>();
        // Tops the active quests up to two: with one already there, a single shower quest is
        // added. The loop ends only because each pass activates a quest.
        while (cards.GetQuestsActivateAll().Length < 2)
            cards.CreateControllerQuest(new(TQuest.Shower)).Activate(animated: false);
        cards.ShowQuests(null);
        selector.Panel<PanelCustomHome>().Enable();
        selector.Panel<PanelsInfosButtons>().SetState(Enum.GetValues<PanelsInfosButtons.ButtonType>());
        selector.Panel<PanelToysButtons>().Enable();
        stage.Run(2);
        TextStore.Open("");
        Directory.Delete(folder, recursive: true);
    }
}
