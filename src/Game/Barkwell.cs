using KAVRO.Workshop;

namespace KAVRO;

/// <summary>What a start of the game can be told.</summary>
public sealed record StartOptions
{
    public string DataFolder { get; init; } = "";
    public string Scene { get; init; } = "Launcher";
    public bool Cheats { get; init; }
}

/// <summary>The whole game, before any window: what it consists of and how it begins.</summary>
public static class Barkwell
{
    public static StartOptions Options { get; private set; } = new();

    /// <summary>Makes everything known by name, opens the saved game, and opens the first scene.</summary>
    public static void Start(StartOptions options)
    {
        Options = options;
        App.DataFolder = options.DataFolder;
        Typeface.Default = Letters.Face;
        TextStore.Open(options.DataFolder);
        Typeface.Default = Letters.Face;
        Scenes.Open(options.Scene);
    }
}
