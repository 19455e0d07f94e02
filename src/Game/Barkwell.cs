using System.Reflection;

namespace KAVRO;

/// <summary>What a start of the game can be told.</summary>
public sealed record StartOptions
{
    public string DataFolder { get; init; } = "";
    public string Scene { get; init; } = "Launcher";

    /// <summary>Address of the maker's service, if there is one.</summary>
    public string Service { get; init; } = "";

    public bool Cheats { get; init; }
}

/// <summary>The whole game, before any window: how it begins, and where it keeps its things.</summary>
public static class Barkwell
{
    public static StartOptions Options { get; private set; } = new();

    /// <summary>Where the player's system keeps the data of programs.</summary>
    public static string UserFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Barkwell");

    /// <summary>
    /// The address that the program was published with. The environment may name another; an empty one is none.
    /// </summary>
    public static string PublishedService =>
        Environment.GetEnvironmentVariable("KAVRO_SERVICE") ?? AppContext.GetData("KAVRO.Service") as string ?? "";

    /// <summary>Opens the saved game and the first scene.</summary>
    public static void Start(StartOptions options)
    {
        OpenSaved(options);
        OpenFirstScene();
    }

    /// <summary>Needs no window, so that a start that can't work ends before one opens.</summary>
    public static void OpenSaved(StartOptions options)
    {
        Options = options;
        App.DataFolder = options.DataFolder;
        SettingsGameEngineBase.Service = options.Service;
        TextStore.Open(options.DataFolder, Cipher.Opens);
        Cipher.Prepare();
        HelperLocalization.Forget();
    }

    public static void OpenFirstScene()
    {
        Typeface.Default = HelperLocalization.GetInstance().GetTypeface();
        Scenes.Refuge = "Home";
        Scenes.Open(Options.Scene);
        World.Add(MishapNotices.Build());
    }

    /// <summary>One of <see cref="Mishap"/> in the system's language: the player's own choice may be out of reach.</summary>
    public static string InSystemLanguage(string sentence) => TextTable.Of(App.Language).Get(sentence);

    /// <summary>Where the player's system keeps what can be made again.</summary>
    static string CachePath
    {
        get
        {
            var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            var ofLinux = Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } set ? set : Path.Combine(home, ".cache");
            return OperatingSystem.IsWindows() ? Path.Combine(UserFolder, "cache")
                : OperatingSystem.IsMacOS() ? Path.Combine(home, "Library", "Caches", "Barkwell")
                : Path.Combine(ofLinux, "barkwell");
        }
    }

    /// <summary>What was made at earlier starts by the same code.</summary>
    public static CacheFolder OpenCache()
    {
        var game = typeof(Barkwell).Assembly;
        // the window's code takes the photographs
        Assembly[] program = [Assembly.GetEntryAssembly() ?? game, game, Assembly.Load("Engine.Window")];
        var cache = new CacheFolder(CachePath, typeof(Letters).Assembly, program);
        ThreadPool.QueueUserWorkItem(_ => Log.Guard(cache.Tidy));
        return cache;
    }
}
