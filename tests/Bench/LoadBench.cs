using System.Diagnostics;
using KAVRO.Play;

namespace KAVRO.Bench;

/// <summary>How long the game and its scenes take to open, and what a tour through all of them leaves behind. It needs a display.</summary>
static class LoadBench
{
    /// <summary>Seconds, without the fades.</summary>
    const double ColdBudget = 10;
    const double WarmBudget = 0.5;

    /// <summary>Seconds from the program's start until the player can tap, on two cores without a graphics card.</summary>
    const double FirstStartBudget = 12;
    const double WarmStartBudget = 5;

    const int RestBudget = 500;
    const int CacheBudget = 300;
    const double Megabyte = 1 << 20;

    static readonly string[] scenes =
        ["Launcher", "Journey", "JourneyCollecting", "OnlineRun", "Bramblit", "Valorbout", "Crushwick", "Hopwick", "Home"];

    /// <summary>Each scene in two processes of its own: the second finds in the cache what the first has made.</summary>
    public static bool MeasureAll()
    {
        Console.WriteLine($"{"",-18} {"cold s",7} {"warm s",7}\n{"budget",-18} {ColdBudget,7} {WarmBudget,7}");
        var good = true;
        foreach (var scene in scenes)
            InFolder(cache =>
            {
                var cold = Ask("load", scene, cache);
                var warm = Ask("load", scene, cache);
                good &= Report(scene, cold, ColdBudget, warm, WarmBudget);
            });
        InFolder(folder =>
        {
            var first = Start(folder);
            good &= Report("the program", first, FirstStartBudget, Start(folder), WarmStartBudget);
        });
        return good;
    }

    /// <summary>
    /// Prints the seconds that it takes from the home to build, make and open a scene. The home's are those of coming
    /// back from a game; its first opening is part of the program's start.
    /// </summary>
    public static void Load(string scene, string cache) => Play(cache, robot =>
    {
        if (scene == "Home")
            robot.Say("open Crushwick 1");
        var watch = Stopwatch.StartNew();
        var load = Scenes.Load(scene);
        while (!load.Opened)
        {
            World.Frame();
            Maker.Finish();
        }
        Console.WriteLine(watch.Elapsed.TotalSeconds);
    });

    /// <summary>Three tours through all scenes, each of which ends at rest in the home.</summary>
    public static bool Tour()
    {
        var good = true;
        InFolder(cache => Play(cache, robot =>
        {
            Maker.WorksAhead = true;
            for (var tour = 1; tour <= 3; tour++)
            {
                robot.Say($"open {string.Join(' ', scenes)} 1");
                robot.Say("wait 5");
                Eye.Picture(0.1f);
                var (made, heap, resident) = (Read("made"), Read("heap"), Read("resident"));
                Console.WriteLine($"tour {tour}: {made:0} MB made, {heap:0} MB of objects, {resident:0} MB resident");
                good &= resident <= RestBudget;
            }
            var kept = Directory.EnumerateFiles(cache, "*", SearchOption.AllDirectories).Sum(file => new FileInfo(file).Length) / Megabyte;
            Console.WriteLine($"cache: {kept:0} MB");
            good &= kept <= CacheBudget;
        }));
        return good;

        static double Read(string number) => NumberAttribute.Read(number) ?? double.NaN;
    }

    static void Play(string cache, Action<Robot> then) => InFolder(output =>
    {
        Maker.Cache = new(cache, typeof(Workshop.Palette).Assembly, typeof(LoadBench).Assembly);
        var robot = new Robot(output, headless: false, watch: false);
        robot.Prepare();
        try
        {
            foreach (var step in (string[])["saved level20", "scene Home", "wait 1"])
                robot.Say(step);
            Eye.Picture(0.1f);
            then(robot);
        }
        finally
        {
            robot.Finish();
        }
    });

    /// <summary>The real program, which tells when taps count if its input is traced.</summary>
    static double Start(string folder)
    {
        var program = typeof(LoadBench).Assembly.Location.Replace(Path.Combine("tests", "Bench"), Path.Combine("src", "Barkwell"));
        var start = new ProcessStartInfo("dotnet", [program.Replace("Bench.dll", "Barkwell.dll")]) { RedirectStandardOutput = true };
        start.Environment["XDG_DATA_HOME"] = Path.Combine(folder, "data");
        start.Environment["XDG_CACHE_HOME"] = Path.Combine(folder, "cache");
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        start.Environment["KAVRO_TRACE_INPUT"] = "1";
        var watch = Stopwatch.StartNew();
        using var game = Process.Start(start) ?? throw new InvalidOperationException("The game doesn't start");
        var line = game.StandardOutput.ReadLine();
        while (line != null && line != "taps count")
            line = game.StandardOutput.ReadLine();
        var seconds = line == null ? double.NaN : watch.Elapsed.TotalSeconds;
        Process.Start("kill", [$"{game.Id}"]).WaitForExit();
        game.WaitForExit();
        return seconds;
    }

    static double Ask(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(LoadBench).Assembly.Location, .. arguments]) { RedirectStandardOutput = true };
        using var process = Process.Start(start) ?? throw new InvalidOperationException("The bench doesn't start");
        return double.TryParse(process.StandardOutput.ReadToEnd().Trim().Split('\n')[^1], out var answer) ? answer : double.NaN;
    }

    static bool Report(string name, double cold, double coldBudget, double warm, double warmBudget)
    {
        var good = cold <= coldBudget && warm <= warmBudget;
        Console.WriteLine($"{name,-18} {cold,7:0.00} {warm,7:0.00}{(good ? "" : " OVER")}");
        return good;
    }

    static void InFolder(Action<string> work)
    {
        var folder = Directory.CreateTempSubdirectory("barkwell-bench-");
        try
        {
            work(folder.FullName);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
