using KAVRO.Engine.Window;

namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame, at half the size of the game's screen.</summary>
static class Eye
{
    static GameWindow? window;

    public static void Save(string path) =>
        Png.Save((window ??= new("Robot", hidden: true)).Picture(Screen.Width / 2, Screen.Height / 2), path);

    /// <summary>For those who watch: a window that follows the play at its real pace.</summary>
    public static void Show()
    {
        window ??= new("Robot");
        window.Draw();
    }
}
