using KAVRO;
using KAVRO.Engine.Window;
using KAVRO.Workshop;

const string Usage = """
    Barkwell [--scene NAME] [--cheats]
      --scene NAME   begins in that scene
      --cheats       shows the panel that gives away everything
    """;

var options = new StartOptions { DataFolder = Barkwell.UserFolder };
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

try
{
    using var window = new GameWindow("Barkwell")
    {
        Icon = Signs.Icon.Picture.MakeNow(),
        WallpaperTile = Signs.Wallpaper.Picture,
    };
    Maker.Cache = Barkwell.OpenCache();
    Barkwell.Start(options);
    window.Run();
    return 0;
}
catch (MishapException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
