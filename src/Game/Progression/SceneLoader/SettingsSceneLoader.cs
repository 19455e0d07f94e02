namespace KAVRO.Progression;

/// <summary>The game's scenes, and in which order they were shown.</summary>
[FullName("KAVRO.Modules.ModuleSceneLoader.SettingsSceneLoader")]
public sealed class SettingsSceneLoader : SettingsBase
{
    public enum Scenes { None, Launcher, Home, Journey, JourneyCollecting, OnlineRun, Bramblit, Valorbout, Crushwick, HOPWICK }

    static readonly Dictionary<Scenes, string> scenesDictionary = new()
    {
        [Scenes.Launcher] = "Launcher",
        [Scenes.Home] = "Home",
        [Scenes.Journey] = "Journey",
        [Scenes.JourneyCollecting] = "JourneyCollecting",
        [Scenes.OnlineRun] = "OnlineRun",
        [Scenes.Bramblit] = "Bramblit",
        [Scenes.Valorbout] = "Valorbout",
        [Scenes.Crushwick] = "Crushwick",
        [Scenes.HOPWICK] = "Hopwick",
    };

    /// <summary>Begins with the scene that was open when it was first asked for.</summary>
    static readonly PerStart<List<Scenes>> historyScenes = new(() => [GetSceneKey(Engine.Scenes.Current)]);

    protected override void InitializeInherit()
    {
        // the way to another scene ends at home when that one is broken
        if (GetCurrentScene() != Scenes.Home && GetSceneKey(Engine.Scenes.Current) == Scenes.Home && !Engine.Scenes.IsLoading)
            LoadNextScene(Scenes.Home);
    }

    public string GetSceneName(Scenes scenes) => scenesDictionary[scenes];

    /// <summary>None for a name that isn't in the table.</summary>
    public static Scenes GetSceneKey(string scenes) => scenesDictionary.FirstOrDefault(known => known.Value == scenes).Key;

    /// <summary>That scene is about to open.</summary>
    public void LoadNextScene(Scenes value) => historyScenes.Value.Add(value);

    public Scenes GetCurrentScene() => historyScenes.Value[^1];

    /// <summary>None in the first scene.</summary>
    public Scenes GetPrevScene() => historyScenes.Value is [.., var previous, _] ? previous : Scenes.None;
}
