/*
 * Plays a real game up to a chosen moment and leaves its hub on the screen. Each exhibit names a
 * game, a level and one call on the hub; Show does the rest, from saved settings to the last wait.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>What surrounds a game, in the layouts of the wide screen, and the pictures of the levels.</summary>
static class HubExhibits
{
    const int WideLevel = 0;
    const int TurnedLevel = 4;

    /// <summary>
    /// A shorter wait than the default 1.4 seconds catches the hub soon after the heart is lost.
    /// </summary>
    [Exhibit("HubHearts")]
    static void Hearts(Stage stage) => Show(stage, TGame.Bramblit, WideLevel, hub => hub.LifesRemove(1), seconds: 0.6f);

    [Exhibit("HubWide")]
    static void Wide(Stage stage) => Show(stage, TGame.Bramblit, WideLevel, hub => hub.FailState());

    [Exhibit("HubTurned")]
    static void Turned(Stage stage) => Show(stage, TGame.Bramblit, TurnedLevel, hub => hub.PauseState());

    [Exhibit("HubWin")]
    static void Win(Stage stage) => Show(stage, TGame.Crushwick, 0, hub => hub.WinState(14));

    [Exhibit("HubLevelIcons")]
    static void Icons(Stage stage)
    {
        // Distinct shows a picture that several levels share only once.
        var icons = LevelIcons.Crushwick.Concat(LevelIcons.Bramblit).Concat(LevelIcons.Valorbout).Distinct();
        foreach (var (i, icon) in icons.Index())
            stage.Canvas.Add(new UiSign(icon, i % 3 * 320 - 320, 480 - i / 3 * 320, 280));
    }

    static void Show(Stage stage, TGame game, int level, Action<ModuleGameCommon> happens, float seconds = 1.4f)
    {
        TextStore.Open("");
        var stores = Saved.WithoutScene();
        Players.Level5(stores);
        // The level is saved before the scene opens, which starts from it.
        stores.GetSettings<SettingsGames>().SetLastPlayedGame(game, level);
        stores.GetSettings<SettingsGames>().SetLastOpenedLevel(game, level);
        Scenes.Open($"{game}");
        // The scene gets 1.5 seconds before its hub is looked up, and the points get two more
        // before the event happens.
        stage.Run(1.5f);
        var hub = World.Find<GameFramework>()!.GetGameEngineBase().GetSelector().GetModule<ModuleGameCommon>();
        hub.AddPoints(46, Vector2.Zero, 5, 0);
        stage.Run(2);
        happens(hub);
        stage.Run(seconds);
    }
}
