using Raylib_cs;

namespace KAVRO.Engine.Window;

/// <summary>
/// The desktop window. <see cref="Run"/> plays until the player leaves; those who step the world by hand
/// open it hidden and ask for pictures.
/// </summary>
public sealed class GameWindow : IDisposable
{
    readonly Painter painter;
    readonly DrawList list;
    Frame? frame;

    public GameWindow(string title, bool hidden = false)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags((hidden ? ConfigFlags.HiddenWindow : ConfigFlags.Msaa4xHint | ConfigFlags.VSyncHint) | ConfigFlags.ResizableWindow);
        Raylib.InitWindow(540, 960, title);
        if (!Raylib.IsWindowReady())
            throw new PlatformNotSupportedException("No window can be opened here: a screen with OpenGL 3.3 is needed");
        Raylib.SetExitKey(KeyboardKey.Null);
        painter = new();
        list = new(painter);
        Maker.On = true;
    }

    /// <summary>
    /// Draws the scene as it stands, everything in it made first, and reads the finished picture. Smaller ones
    /// are drawn quicker.
    /// </summary>
    public Pixels Picture(int width, int height)
    {
        if (frame?.Width != width || frame.Height != height)
        {
            frame?.Dispose();
            frame = new(width, height);
        }
        painter.Patience = double.PositiveInfinity;
        // what is seen for the first time is asked for by drawing it
        do
        {
            Maker.Finish();
            painter.Begin(frame.Name, (0, 0, width, height), Screen.Turned);
            list.Draw();
        }
        while (Maker.Outstanding > 0);
        return frame.Read();
    }

    public void Dispose()
    {
        frame?.Dispose();
        Raylib.CloseWindow();
    }
}
