/*
 * Gives the tests of the hub a common start and short ways to its panels, labels and buttons. Open
 * has to come first: the stores and Hub are null until then, and the panels are looked up on the
 * canvas at each use.
 */
using KAVRO.Framework;
using KAVRO.Play;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

/// <summary>A scene with the hub in it.</summary>
public abstract class HubTest : SceneTest
{
    protected ModuleGameCommon Hub = null!;
    protected SettingsItems Items = null!;
    protected SettingsGames Games = null!;
    protected SettingsLevel Level = null!;

    protected static PanelGamesMainHorizontal Hud => Canvas.GetPanel<PanelGamesMainHorizontal>()!;
    protected static PanelInfoGames Board => Canvas.GetPanel<PanelInfoGames>()!;

    /// <param name="before">Prepares the stores.</param>
    protected void Open(TGame tGame = TGame.Crushwick, int level = 0, int playerLevel = 10, Action? before = null)
    {
        var engine = OpenScene();
        Items = engine.GetSelector().GetSettings<SettingsItems>();
        Games = engine.GetSelector().GetSettings<SettingsGames>();
        Level = engine.GetSelector().GetSettings<SettingsLevel>();
        Level.SetCurrentLevel(playerLevel);
        Games.SetLastPlayedGame(tGame, level);
        // Runs once the stores are there but before the hub is made, so that the hub starts from
        // what the test prepared.
        before?.Invoke();
        Hub = engine.Module<ModuleGameCommon>(hub =>
        {
            hub.SetTGame(tGame);
            hub.SetLevel(level);
        });
        Frames(1);
    }

    protected void AddPoints(int points) => Hub.AddPoints(points, (UiRect?)null, 5, 0);

    /// <summary>
    /// A missing node gives null here, so tests can compare it, whereas Click throws on one.
    /// </summary>
    protected static string? Text(string path) => Finder.Find(path) is { } node ? Finder.TextOf(node) : null;

    protected static void Click(string path) => Finder.Find(path)!.Object.GetBelow<ButtonController>()!.OnPointerClick(new());
}
