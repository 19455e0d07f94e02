using KAVRO;
using KAVRO.Engine.Window;
using KAVRO.Framework;
using KAVRO.Workshop;

const string Usage = """
    Barkwell [--scene NAME] [--cheats]
      --scene NAME   begins in that scene
      --cheats       a right click opens the panel in which level, coins and more are set
    """;

Desktop.UseTerminal();

var options = new StartOptions { DataFolder = Barkwell.UserFolder, Service = Barkwell.PublishedService };
for (var i = 0; i < args.Length; i++)
    switch (args[i])
    {
        case "--cheats":
            options = options with { Cheats = true };
            break;
        case "--scene" when i + 1 < args.Length && Scenes.Names.Contains(args[i + 1]):
            options = options with { Scene = args[++i] };
            break;
        case "--scene":
            Console.Error.WriteLine($"The scenes are {string.Join(", ", Scenes.Names.Order())}");
            return 2;
        default:
            Console.Error.WriteLine(Usage);
            return 2;
    }

Log.Write = new ErrorLog(options.DataFolder, Console.Error).Write;
try
{
    var languages = Desktop.PreferredLanguages();
    App.Language = languages.Find(TextTable.Speaks) ?? languages.FirstOrDefault() ?? App.Language;
    // a Mac that starts the game from its Finder tells nothing else
    if (App.Region == "")
        App.Region = App.Language;
    Barkwell.OpenSaved(options);
    Play();
    return TextStore.Flush() ? 0 : Fail(Mishap.NotSaved, options.DataFolder);
}
catch (MishapException e)
{
    return Fail(e.Sentence, e.Detail);
}
catch (Exception e)
{
    Log.Error(e.ToString());
    return Fail(Mishap.Broken, e.Message);
}

static void Play()
{
    using var window = new GameWindow("Barkwell")
    {
        Icon = Signs.Icon(128).MakeNow(),
        WallpaperTile = Signs.Wallpaper,
    };
    Maker.Cache = Barkwell.OpenCache();
    Barkwell.OpenFirstScene();
    window.Run();
}

static int Fail(string sentence, string detail)
{
    const int Failure = 1;
    const int SecondsToRead = 15;

    // the frame that broke off is not saved, and the folder is free while the message stands
    TextStore.Abandon();
    var translated = Barkwell.InSystemLanguage(sentence);
    Console.Error.WriteLine($"{translated} ({detail})");
    // there may be nobody to click it away
    using var patience = new Timer(_ => Environment.Exit(Failure), null, SecondsToRead * 1000, Timeout.Infinite);
    // English too: on a bare desktop the box's font may have no other letters
    MessageBox.Show("Barkwell", string.Join("\n\n", new[] { translated, sentence, detail }.Distinct()));
    return Failure;
}
