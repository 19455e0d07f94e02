/*
 * Runs scenes of the game one after another and compares their cost with fixed budgets. MeasureAll
 * starts this same program again for each scene, with the arguments "scene" and its name, and
 * Program hands those to Measure. There a robot plays the steps that lead to the scene, Watch
 * collects the figures, and a row is printed. The result returns to the parent as the exit code, 0
 * when nothing is over. The figures and the columns are matched by position, so both must keep the
 * same order and length.
 */
using System.Diagnostics;
using KAVRO.Play;

namespace KAVRO.Bench;

/// <summary>
/// The real scenes against their budgets, each in a process of its own that starts with an empty cache. It needs a
/// display; xvfb-run makes one.
/// </summary>
static class SceneBench
{
    /// <summary>A name, and the robot's steps that lead there from the start of the game.</summary>
    static readonly (string Name, string Steps)[] scenes =
    [
        ("Home", "saved level20; reach buttonSettingsOpen 30"),
        ("Football", "saved footballer; reach QuestPlayBall 30; tap QuestPlayBall; see QuestProgressBar 20; wait 4"),
        ("Teeth", "saved unbrushed; reach QuestCleanTeeth 30; tap QuestCleanTeeth; see QuestProgressBar 20; rub 360 700 720 700 3"),
        ("Balloons", "saved level20; scene Home; wait 2; event Balloons 6; play attentive 10"),
        ("Hockey", "saved level20; scene Home; wait 2; event Hockey 5; play attentive 10"),
        ("ToyStage", "saved general; reach buttonToysList 30; wait 1; tap buttonToysList; wait 1; tap Friend0; wait 2"),
        ("Butterflies", "saved level20; scene Home; wait 2; event Butterflies 4; play attentive 10"),
        ("Jam", "saved level20; scene Home; wait 2; event Jam 4; play attentive 10"),
        ("Memory", "saved level20; scene Home; wait 2; event Memory 5; play attentive 10"),
        ("Search", "saved level20; scene Home; wait 2; event Search 4; play attentive 10"),
        ("Coloring", "saved level20; scene Home; wait 2; event Coloring 6; play attentive 10"),
        ("Guess", "saved level20; scene Home; wait 2; event Guess 6; play attentive 10"),
        ("ToyFight", "saved general; reach QuestToyFightRoom 30; tap QuestToyFightRoom; reach buttonAttack 20; tap buttonAttack; wait 1; play attentive; wait 3"),
        ("GuestHome", "saved gadabout; scene Home; wait 2; visit 3"),
        ("Flags", "saved racer; reach buttonOnline 30; wait 1; tap buttonOnline; wait 1; tap buttonSelectFlag; wait 1; wheel -140"),
        ("Journey", "saved explorer; scene Journey; island 4; play attentive 10"),
        ("OnlineRun", "saved longRunner; scene OnlineRun; see PanelStartGameTimer 15; play attentive 4"),
        ("Bramblit", "saved gamer; scene Bramblit; play attentive 10"),
        ("Walk", "scene JourneyCollecting; answer wrong 35"),
        ("Crushwick", "saved level20; scene Crushwick; level Crushwick 8; play attentive 10"),
        ("Valorbout", "saved level20; scene Valorbout; level Valorbout 8; play attentive 8"),
        ("Hopwick", "saved level5; scene Hopwick; play attentive 10"),
    ];

    /// <summary>Triangles and calls are those of the main pass; a frame is without drawing; memory is resident.</summary>
    static readonly (string Name, double Budget)[] columns =
    [
        ("triangles", 150_000),
        ("calls", 300),
        ("frame ms", 1),
        ("longest ms", 33),
        ("garbage B/s", double.PositiveInfinity),
        ("rest MB", 380),
        ("peak MB", 550),
    ];

    /// <summary>
    /// Seconds of game time at 60 frames each, so 1,200 frames are measured; they may take less or
    /// more real time.
    /// </summary>
    const int Seconds = 20;
    const double Megabyte = 1 << 20;

    /// <summary>Prints the table, and says whether all kept to their budgets.</summary>
    public static bool MeasureAll()
    {
        Print("", columns.Select(column => column.Name));
        // An infinite budget is printed as an empty cell: that column is shown but can't fail.
        Print("budget", columns.Select(column => double.IsFinite(column.Budget) ? $"{column.Budget}" : ""));
        var good = true;
        foreach (var (name, _) in scenes)
        {
            // Its output isn't redirected, so the child prints its own row under the header.
            // Waiting before the next start keeps the scenes from running at once and disturbing
            // each other's times.
            using var process = Process.Start("dotnet", [typeof(SceneBench).Assembly.Location, "scene", name]);
            process.WaitForExit();
            // A scene over budget doesn't end the loop; the rest are still measured.
            good &= process.ExitCode == 0;
        }
        return good;
    }

    /// <summary>
    /// The name must be that of exactly one scene, otherwise Single throws; the robot is finished
    /// and the folder deleted even then.
    /// </summary>
    public static bool Measure(string name)
    {
        var cache = Directory.CreateTempSubdirectory("barkwell-cache-");
        // The cache is set before the robot prepares the game, so that what is made goes to this
        // new, empty folder.
        Maker.Cache = new(cache.FullName, typeof(Workshop.Palette).Assembly, typeof(SceneBench).Assembly);
        var robot = new Robot(cache.FullName, headless: false, watch: false);
        robot.Prepare();
        Maker.WorksAhead = true;
        try
        {
            foreach (var step in scenes.Single(scene => scene.Name == name).Steps.Split("; "))
                robot.Say(step);
            var figures = Watch(robot);
            // A figure equal to its budget passes: 300 calls are fine, 301 are over. Unrounded
            // figures are compared, so a frame of 1.004 ms is over although it prints as 1.
            var over = columns.Where((column, i) => figures[i] > column.Budget).Select(column => column.Name).ToList();
            Print(name, [.. figures.Select(figure => $"{figure:0.##}"), .. over.Select(column => $"OVER: {column}")]);
            return over.Count == 0;
        }
        finally
        {
            robot.Finish();
            cache.Delete(recursive: true);
        }
    }

    /// <summary>Lets the scene run, with a picture each second: a figure for each column.</summary>
    static double[] Watch(Robot robot)
    {
        // as the game does behind its splash, where the robot has drawn nothing
        Eye.Picture(0.1f);
        // One second of frames, another picture and the return of memory come before the
        // measuring, so that what happens on arrival stays out of the times and the garbage.
        robot.Frames(60);
        Eye.Picture(0.1f);
        App.GiveBackMemory();
        var frames = new List<double>(Seconds * 60);
        var garbage = 0L;
        for (var second = 0; second < Seconds; second++)
        {
            Eye.Show();
            for (var i = 0; i < 60; i++)
            {
                // Finished outside the measured stretch, so that this work counts neither as frame
                // time nor as garbage.
                Maker.Finish();
                // Subtracting the thread's total before the frame and adding it afterwards leaves
                // the difference: 1,000 before and 1,040 after add 40. What other threads allocate
                // isn't seen.
                garbage -= GC.GetAllocatedBytesForCurrentThread();
                var start = Stopwatch.GetTimestamp();
                robot.Frames(1);
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                garbage += GC.GetAllocatedBytesForCurrentThread();
            }
        }
        // before counting, which makes meshes a second time
        using var process = Process.GetCurrentProcess();
        // The peak covers the process's whole life, with loading and the way to the scene, while
        // the rest is what it holds at this moment.
        var peak = process.PeakWorkingSet64;
        var rest = Environment.WorkingSet;
        var cost = PictureCost.Measure();
        // The order is that of the columns. Garbage is divided as whole numbers: 40 bytes a frame
        // are 48,000 in all and 2,400 a second. The casts cut memory down to whole megabytes.
        return [cost.Triangles, cost.Calls, frames.Average(), frames.Max(), garbage / Seconds, (int)(rest / Megabyte), (int)(peak / Megabyte)];
    }

    /// <summary>
    /// The name fills 16 places and each cell 11 after a space, so rows from different processes
    /// line up. The notes on what is over come last, where their greater length shifts no column.
    /// </summary>
    static void Print(string name, IEnumerable<string> cells) =>
        Console.WriteLine($"{name,-16}{string.Concat(cells.Select(cell => $" {cell,11}"))}");
}
