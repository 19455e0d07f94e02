using KAVRO.Engine.Window;

namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame, as large as it is asked for.</summary>
static class Eye
{
    static GameWindow? window;

    /// <summary>Before the first step: photographs need the window, too.</summary>
    public static void Open(bool watched)
    {
        try
        {
            window ??= new("Robot", hidden: !watched);
        }
        catch (MishapException e)
        {
            Console.Error.WriteLine($"{e.Message} Pictures need a screen: put \"xvfb-run -a\" before the command. Plays do without with --headless.");
            Environment.Exit(2);
        }
        Maker.WorksAhead = watched;
        Maker.Cache ??= Barkwell.OpenCache();
    }

    /// <summary>Pictures in the full size of the game's screen, not in half of it.</summary>
    public static bool Full { get; set; }

    public static void Save(string path) => Png.Save(Picture(Full ? 1 : 0.5f), path);

    /// <param name="scale">1 is the size of the game's screen.</param>
    public static Pixels Picture(float scale) => window!.Picture((int)(Screen.Shown.X * scale), (int)(Screen.Shown.Y * scale));

    /// <summary>For those who watch.</summary>
    public static void Show() => window!.Watch();
}
