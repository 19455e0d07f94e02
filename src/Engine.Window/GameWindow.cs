using System.Diagnostics;
using Raylib_cs;

namespace KAVRO.Engine.Window;

/// <summary>
/// The desktop window. <see cref="Run"/> plays until the player leaves; those who step the world by hand
/// open it hidden and ask for pictures.
/// </summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>A slow picture is preceded by at most so many frames: the game then slows down rather than jumps.</summary>
    const int MostFrames = 6;

    static readonly (KeyboardKey Key, KeyName Name)[] keys =
    [
        (KeyboardKey.Left, KeyName.Left), (KeyboardKey.Right, KeyName.Right), (KeyboardKey.Up, KeyName.Up), (KeyboardKey.Down, KeyName.Down),
        (KeyboardKey.A, KeyName.A), (KeyboardKey.D, KeyName.D), (KeyboardKey.W, KeyName.W), (KeyboardKey.S, KeyName.S),
        (KeyboardKey.Space, KeyName.Space), (KeyboardKey.Enter, KeyName.Enter), (KeyboardKey.Escape, KeyName.Escape), (KeyboardKey.F11, KeyName.F11),
    ];

    /// <summary>Samples for smooth edges, at most so many pixels, and new shadows for each so-manieth picture.</summary>
    static readonly (int Samples, float Pixels, int Shadows)[] efforts = [(4, 1e9f, 1), (0, 1e9f, 3), (0, 500_000, 3)];

    readonly Painter painter;
    readonly DrawList list;
    readonly Studio studio;
    readonly bool[] held = new bool[32];
    RenderTarget? frame;
    Vector2 pointer;
    double patience = 4;
    bool first, second, upright, closing;
    long shownAt;
    int effort;
    double late;
    readonly Task? sound;

    public GameWindow(string title, bool hidden = false)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags((hidden ? ConfigFlags.HiddenWindow : ConfigFlags.VSyncHint) | ConfigFlags.ResizableWindow);
        upright = Upright;
        Raylib.InitWindow(upright ? 540 : 960, upright ? 960 : 540, title);
        if (!Raylib.IsWindowReady())
            throw new PlatformNotSupportedException("No window can be opened here: a screen with OpenGL 3.3 is needed");
        Raylib.SetExitKey(KeyboardKey.Null);
        if (!hidden)
        {
            Fit();
            sound = SoundOut.Open();
        }
        painter = new();
        list = new(painter);
        studio = new(painter, list);
        Maker.On = true;
        Maker.TakePhotos = () => studio.Work(double.PositiveInfinity);
        Screen.Photograph = Picture;
    }

    /// <summary>Whether the picture, as it is shown, is higher than wide.</summary>
    static bool Upright => Screen.Shown.Y > Screen.Shown.X;

    // --- playing

    /// <summary>Plays until the player closes the window; then the game's pause is run and all is saved.</summary>
    public void Run()
    {
        var watch = Stopwatch.StartNew();
        double last = 0, owed = Clock.Frame;
        while (!closing)
        {
            Listen();
            App.SetPaused(Raylib.IsWindowMinimized());
            SoundOut.Listen();
            var now = watch.Elapsed.TotalSeconds;
            var passed = now - last;
            last = now;
            if (App.IsPaused)
            {
                Thread.Sleep(50);
                continue;
            }
            // screens of about 60 pictures a second get exactly one frame for each
            owed += Math.Abs(passed - Clock.Frame) < 0.002 ? Clock.Frame : passed;
            owed = Math.Min(owed, MostFrames * Clock.Frame);
            if (owed < Math.Clamp(1.0 / App.FrameRate, Clock.Frame, MostFrames * Clock.Frame) * 0.999)
            {
                Thread.Sleep(1);
                continue;
            }
            for (; owed >= Clock.Frame * 0.999; owed -= Clock.Frame)
            {
                World.Frame();
                Listen();
            }
            // where pictures take long, a fifth more makes little difference, and all is seen sooner
            patience = Math.Max(4, passed * 200);
            Draw();
            World.Drawn();
        }
        App.SetPaused(true);
        TextStore.Flush();
    }

    /// <summary>Passes on what the player did. Each look forgets what the one before it found.</summary>
    void Listen()
    {
        Raylib.PollInputEvents();
        closing |= Raylib.WindowShouldClose();
        var at = OnScreen(Raylib.GetMousePosition());
        if (at != pointer)
            Input.PutMove(pointer = at);
        Button(MouseButton.Left, 0, ref first);
        Button(MouseButton.Right, 1, ref second);
        if (Raylib.GetMouseWheelMove() is not 0 and var steps)
            Input.PutWheel(steps);
        // pressed and released since the last look
        for (int quick; (quick = Raylib.GetKeyPressed()) != 0;)
            foreach (var (key, name) in keys)
                if ((int)key == quick && !held[(int)name] && !Raylib.IsKeyDown(key))
                {
                    Key(name);
                    Key(name);
                }
        foreach (var (key, name) in keys)
            if (Raylib.IsKeyDown(key) != held[(int)name])
                Key(name);

        void Key(KeyName name)
        {
            held[(int)name] ^= true;
            Input.PutKey(name, held[(int)name]);
            if (name == KeyName.F11 && held[(int)name])
                Raylib.ToggleBorderlessWindowed();
        }

        void Button(MouseButton button, int number, ref bool down)
        {
            if (Raylib.IsMouseButtonDown(button) == down)
                return;
            down = !down;
            Input.PutButton(number, down, pointer);
        }
    }

    /// <summary>From a point of the window, measured from its upper left, to a pixel of the game's screen.</summary>
    static Vector2 OnScreen(Vector2 point)
    {
        var room = Room(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var part = new Vector2((point.X - room.Left) / room.Width, 1 - (point.Y - room.Bottom) / room.Height);
        return (Screen.Turned ? new(1 - part.Y, part.X) : part) * Screen.Size;
    }

    /// <summary>The largest place for the picture in the middle of a window.</summary>
    static (int Left, int Bottom, int Width, int Height) Room(int width, int height)
    {
        var scale = Math.Min(width / Screen.Shown.X, height / Screen.Shown.Y);
        int wide = Math.Max(1, (int)MathF.Round(Screen.Shown.X * scale)), high = Math.Max(1, (int)MathF.Round(Screen.Shown.Y * scale));
        return ((width - wide) / 2, (height - high) / 2, wide, high);
    }

    /// <summary>Makes the window as large as the monitor allows with some air around it.</summary>
    void Fit()
    {
        upright = Upright;
        var monitor = Raylib.GetCurrentMonitor();
        int wide = Raylib.GetMonitorWidth(monitor), high = Raylib.GetMonitorHeight(monitor);
        var room = Room(wide * 9 / 10, high * 17 / 20);
        Raylib.SetWindowSize(room.Width, room.Height);
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition((int)corner.X + (wide - room.Width) / 2, (int)corner.Y + (high - room.Height) / 2);
        // some systems give the new size only to the picture after the next
        Raylib.SwapScreenBuffer();
    }

    // --- pictures

    /// <summary>Shows the scene as it stands in the window.</summary>
    public void Draw()
    {
        if (upright != Upright && !Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) && !Raylib.IsWindowMaximized())
            Fit();
        var watch = Stopwatch.StartNew();
        int wide = Raylib.GetRenderWidth(), high = Raylib.GetRenderHeight();
        var room = Room(wide, high);
        (var samples, var pixels, list.ShadowEvery) = efforts[effort];
        var scale = Math.Min(1, MathF.Sqrt(pixels / (room.Width * room.Height)));
        Aim((int)MathF.Ceiling(room.Width * scale), (int)MathF.Ceiling(room.Height * scale), samples);
        painter.Patience = patience;
        var busy = studio.Work(5);
        painter.Begin(0, room, Screen.Turned);
        painter.PaintBars(wide, high);
        painter.Begin(frame!.Name, (0, 0, frame.Width, frame.Height), Screen.Turned);
        list.Draw();
        painter.TakeExpected();
        frame.Show(room);
        Raylib.SwapScreenBuffer();
        if (!busy)
            Judge(watch.Elapsed.TotalMilliseconds);
    }

    /// <summary>A machine that takes too long for its pictures gets easier ones: a lively game is worth more than smooth edges.</summary>
    void Judge(double milliseconds)
    {
        const double slow = 40, bearable = 1500;
        late = Math.Max(0, late + (milliseconds > slow ? milliseconds - slow : -slow));
        if (late < bearable || effort == efforts.Length - 1)
            return;
        effort++;
        late = 0;
    }

    void Aim(int width, int height, int samples)
    {
        if (frame != null && (frame.Width, frame.Height, frame.Samples) == (width, height, samples))
            return;
        frame?.Dispose();
        frame = new(width, height, samples);
    }

    /// <summary>For those who step the world by hand: shows each frame in the window, at the game's pace.</summary>
    public void Watch()
    {
        Raylib.PollInputEvents();
        Draw();
        var early = Clock.Frame - Stopwatch.GetElapsedTime(shownAt).TotalSeconds;
        if (early > 0)
            Thread.Sleep(TimeSpan.FromSeconds(early));
        shownAt = Stopwatch.GetTimestamp();
    }

    /// <summary>
    /// Draws the scene as it stands, everything in it made first, and reads the finished picture. Smaller ones
    /// are drawn quicker.
    /// </summary>
    public Pixels Picture(int width, int height)
    {
        Aim(width, height, samples: 4);
        list.ShadowEvery = 1;
        painter.Patience = double.PositiveInfinity;
        // what is seen for the first time is asked for by drawing it; what can't be made is given up
        for (var round = 0; round == 0 || painter.Lacks && round < 4; round++)
        {
            Maker.Finish();
            painter.Lacks = false;
            painter.Begin(frame!.Name, (0, 0, width, height), Screen.Turned);
            list.Draw();
        }
        painter.TakeExpected();
        return frame!.Read();
    }

    public void Dispose()
    {
        Maker.TakePhotos = null;
        frame?.Dispose();
        sound?.Wait();
        SoundOut.Close();
        Raylib.CloseWindow();
    }
}
