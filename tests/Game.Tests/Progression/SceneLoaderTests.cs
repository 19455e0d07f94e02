/*
 * Checks the change from one scene to another: when the old one ends, what covers it meanwhile and
 * what the history and the quests record. Open puts a nearly empty scene in place of a registered
 * one, and Dispose restores the real builders, since the register outlives a test. A loader module
 * taken from the running scene starts the change, which then goes on as the test lets time pass.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;
using GameScenes = KAVRO.Progression.SettingsSceneLoader.Scenes;

namespace KAVRO.Tests.Progression;

public class SceneLoaderTests : SceneTest
{
    /// <summary>Makes the next scene's way known, for the wrapper's ways are the game's own.</summary>
    sealed class Loader : ModuleSceneLoaderWrapper
    {
        public void Go(GameScenes scene, int level = 0) => LoadSceneStart(scene, level);
    }

    /// <summary>
    /// Builders that Open has taken out, by scene name. A null marks a scene that had none, which
    /// Dispose must therefore unregister.
    /// </summary>
    readonly Dictionary<string, Func<IEnumerable<SceneNode>>?> replaced = [];

    public override void Dispose()
    {
        foreach (var (scene, real) in replaced)
            if (real == null)
                Scenes.Unregister(scene);
            else
                Scenes.Register(scene, real);
        base.Dispose();
    }

    TestEngine Open(string scene)
    {
        // TryAdd keeps the builder found first. If a test opens the same name twice, the second
        // Unregister brings back only the test's own builder, which must not replace the real one
        // here.
        replaced.TryAdd(scene, Scenes.Unregister(scene));
        // Made now and not when the scene is built, so that the test has hold of the engine before
        // its scene opens.
        var engine = new TestEngine(Told, null);
        Scenes.Register(scene, () => SceneBuilder.Scene(engine, [new CanvasNode(new TestCanvas())], new("Scene")));
        return engine;
    }

    static SettingsSceneLoader History(TestEngine engine) => engine.GetSelector().GetSettings<SettingsSceneLoader>();

    [Fact]
    public void The_old_scene_goes_on_until_the_new_one_opens_behind_a_closed_cover()
    {
        TestEngine home = Open("Valorbout"), game = Open("Crushwick");
        Scenes.Open("Valorbout");
        Frames(1);
        var loader = home.Module<ModuleSceneLoader>();
        // Writes down the running scene beside the one the history already names, which shows that
        // the history changes before the scene does.
        loader.OnActionBeforeLoadComplete += _ => Told.Add($"{Scenes.Current} ends, {History(home).GetCurrentScene()} comes");
        loader.LoadScene(GameScenes.Crushwick);
        loader.LoadScene(GameScenes.Bramblit); // a change that has begun is the last
        Told.Clear();
        Seconds(1.3);
        // Told was emptied after the load began, so this entry shows an engine still at work 1.3 s
        // into the change, behind a panel that blocks the clicks.
        Assert.Contains("engine", Told);
        Assert.Equal("Valorbout", Scenes.Current);
        Assert.NotNull(World.Find<PanelBlockAllClicks>());
        Told.Clear();
        Seconds(0.3);
        Assert.Equal("Crushwick", Scenes.Current);
        // The order counts: the old engine has ended before the handler runs, yet its scene is
        // still the current one at that moment.
        Assert.Equal(["engine ends", "Valorbout ends, Crushwick comes"], Told.Where(text => text.Contains("ends")));
        Assert.True(home.IfDestroyed());
        // Read through the new scene's engine, so the history must have come along with the
        // change.
        Assert.Equal((GameScenes.Crushwick, GameScenes.Valorbout), (History(game).GetCurrentScene(), History(game).GetPrevScene()));
    }

    [Fact]
    public void The_first_scene_has_none_before_it()
    {
        var engine = OpenScene(); // "Test" is in no table
        Assert.Equal((GameScenes.None, GameScenes.None), (History(engine).GetCurrentScene(), History(engine).GetPrevScene()));
        // The key is spelled differently from the scene's name and must be found all the same.
        Assert.Equal(GameScenes.HOPWICK, SettingsSceneLoader.GetSceneKey("Hopwick"));
    }

    [Theory]
    [InlineData(4, false, "BramblitVertical", 0)]
    [InlineData(11, false, "BramblitHorizontal", 0)]
    [InlineData(2, true, "BramblitHorizontal", 90)] // the picture lies for a player whose screen is turned
    public void A_level_has_its_splash(int level, bool turned, string picture, float turn)
    {
        Open("Bramblit");
        if (turned)
            (Screen.Width, Screen.Height) = (1920, 1080);
        var loader = OpenScene().Module<Loader>();
        Screen.Turned = turned;
        loader.Go(GameScenes.Bramblit, level);
        // The splash is chosen while Go runs, so the screen can be put back before the checks. A
        // check that fails then leaves no turned screen to the next test.
        Screen.Turned = false;
        Screen.Width = 1080;
        Screen.Height = 1920;
        Clock.Jump(TimeSpan.FromSeconds(7));
        // The loading time is measured on Clock, so the 7 seconds jumped must read as 7.
        Assert.Equal(7, ModuleSceneLoaderWrapper.GetTimeSinceSceneLoadStart());
        var panel = World.Find<PanelSceneLoader>()!;
        Assert.Equal($"Splash{picture}", panel.Node.FindChildByName("substrateLvl1", false)!.Object.Get<UiImage>()!.Sprite!.Name);
        Assert.Equal(turn, panel.Rect.LocalEuler.Z, 0.01f);
        // the bar lies at the foot of the player's picture, 960 units below its middle
        var bar = Canvas.Node.ToLocal(panel.Node.FindChildByName("progressbar", false)!.Position);
        // With the panel turned by 90 degrees its foot points along the canvas X, otherwise down
        // along negative Y. Either way the bar must lie 650 to 800 units from the middle.
        Assert.InRange(turned ? bar.X : -bar.Y, 650, 800);
    }

    /// <summary>On a screen that lies a title made for one that stands would be cut off.</summary>
    [Theory]
    [InlineData(GameScenes.Home, 0, "MainLying")]
    [InlineData(GameScenes.Crushwick, 0, "CrushwickLying")]
    [InlineData(GameScenes.Bramblit, 4, "BramblitHorizontal")]
    public void A_screen_that_lies_has_splashes_of_its_own(GameScenes scene, int level, string picture)
    {
        // The key's own name serves as the scene name, so that the empty scene is found in place
        // of the real one.
        Open($"{scene}");
        (Screen.Width, Screen.Height) = (1920, 1080);
        OpenScene().Module<Loader>().Go(scene, level);
        (Screen.Width, Screen.Height) = (1080, 1920);
        var panel = World.Find<PanelSceneLoader>()!;
        Assert.Equal($"Splash{picture}", panel.Node.FindChildByName("substrateLvl1", false)!.Object.Get<UiImage>()!.Sprite!.Name);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Clouds_leave_the_old_scene_in_sight_and_a_splash_hides_it(bool isClouds)
    {
        Open("Crushwick");
        OpenScene().Module<ModuleSceneLoader>().LoadScene(GameScenes.Crushwick,
            new() { fadeSceneSpriteLvl1 = isClouds ? Splashes.Clouds : Splashes.Crushwick });
        Seconds(0.3);
        // Takes the first image below the panel, even if inactive. After 0.3 s it must be clear
        // with clouds and opaque with a splash.
        var mist = World.Find<PanelSceneLoader>()!.Object.AllBelow<UiImage>(inactive: true)[0];
        Assert.Equal(isClouds ? 0 : 1, mist.Colour.A);
    }

    [Fact]
    public void Whoever_sets_out_has_done_what_asked_for_it_and_changes_his_mind_too_late()
    {
        Open("Crushwick");
        var engine = OpenScene();
        var (quests, games) = (engine.GetSelector().GetSettings<SettingsQuests>(), engine.GetSelector().GetSettings<SettingsGames>());
        // Both games are asked for, so the test can tell that only the quest of the game really
        // started is completed.
        quests.SaveQuests([new(TQuest.Game) { tGame = TGame.Bramblit }, new(TQuest.Game) { tGame = TGame.Crushwick }]);
        var loader = engine.Module<ModuleSceneLoaderWrapper>();
        loader.LoadGame(TGame.Crushwick, 3);
        // These two calls come after the change has begun. They must leave the Bramblit quest
        // open, the last game at Crushwick 3 and the target scene as it was.
        loader.LoadGame(TGame.Bramblit, 1);
        loader.LoadHome();
        Assert.Equal([false, true], quests.GetSavedQuests().Select(quest => quest.isCompleted));
        Assert.Equal((TGame.Crushwick, 3), (games.GetLastPlayedGame(), games.GetLastPlayedLevel()));
        Seconds(2);
        Assert.Equal("Crushwick", Scenes.Current);
    }
}
