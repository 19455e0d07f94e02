using KAVRO.Engine.Window;

namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame, at half the size of the game's screen.</summary>
static class Eye
{
    static GameWindow? window;

    /// <summary>Before the first step: photographs need the window, too.</summary>
    public static void Open(bool watched) => window ??= new("Robot", hidden: !watched);

    public static void Save(string path) =>
        Png.Save(window!.Picture(Screen.Width / 2, Screen.Height / 2), path);

    /// <summary>For those who watch.</summary>
    public static void Show() => window!.Draw();
}
