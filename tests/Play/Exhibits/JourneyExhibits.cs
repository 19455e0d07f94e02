/*
 * Opens the journey scene at a chosen island and shows it as it is or with one panel over it. Each
 * exhibit goes through Open first, since the panels and buttons are looked up in the running
 * scene.
 */
using KAVRO.Framework;
using KAVRO.Journey;
using KAVRO.Progression;

namespace KAVRO.Play;

static class JourneyExhibits
{
    const TJourney Islands = TJourney.Journey1;

    /// <summary>
    /// Makes five exhibits, for levels 0 to 4; a scene opens only when its action is called.
    /// </summary>
    [Exhibits]
    static IEnumerable<(string, Action<Stage>)> Arrivals() =>
        Enumerable.Range(0, 5).Select(level => ($"JourneyIsland{level}", (Action<Stage>)(stage => Open(stage, level))));

    [Exhibit("JourneyMiniMap")]
    static void MiniMap(Stage stage)
    {
        Open(stage, 2);
        // Tiles 1 to 112 are marked as explored before the button is tapped, so the map opens with
        // them known.
        Saved.Get<SettingsJourney>().AddTilesExplored(Islands, 2, [.. Enumerable.Range(1, 112)]);
        World.Find<ButtonJourneyMiniMap>()!.TapByKey();
        stage.Run(1);
    }

    [Exhibit("JourneyCoins")]
    static void Coins(Stage stage) => Find(stage, PanelJourneySecretPickedUp.GiftType.Money);

    [Exhibit("JourneyGift")]
    static void Gift(Stage stage) => Find(stage, PanelJourneySecretPickedUp.GiftType.ToyInventory);

    [Exhibit("JourneyBoard")]
    static void Board(Stage stage)
    {
        Open(stage, 0);
        // Player level, last opened island and two stars on the first island are stored before the
        // panel is enabled.
        Saved.Get<SettingsLevel>().SetCurrentLevel(4);
        Saved.Get<SettingsJourney>().SetLastOpenedLevel(Islands, 1);
        Saved.Get<SettingsJourney>().SetStarsOpenedCountForLevel(Islands, 0, 2);
        var board = World.Find<CanvasInterface>()!.AddPanel<PanelInfoJourney>()!;
        board.Enable();
        board.ActivateTutorial(Islands);
        stage.Run(2);
    }

    static void Find(Stage stage, PanelJourneySecretPickedUp.GiftType gift)
    {
        Open(stage, 1);
        var card = World.Find<CanvasInterface>()!.GetPanel<PanelJourneySecretPickedUp>()!;
        card.Enable();
        card.SetGiftType(gift);
        stage.Run(3);
    }

    static void Open(Stage stage, int level)
    {
        // The level is saved first because the scene takes it from there.
        Saved.Get<SettingsJourney>().SetLastPlayedJourney(Islands, level);
        Scenes.Open(JourneyScene.Name);
        stage.Run(2.5f);
    }
}
