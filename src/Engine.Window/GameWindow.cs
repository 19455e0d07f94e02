using System.Diagnostics;
using System.Runtime.InteropServices;

namespace KAVRO.Engine.Window;

/// <summary>
/// The desktop window. <see cref="Run"/> plays until the player leaves; those who step the world by hand
/// open it hidden and ask for pictures.
/// </summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>A slow picture is preceded by at most so many frames: the game then slows down rather than jumps.</summary>
    const int MostFrames = 6;

    /// <summary>Behind a splash the game needn't slow down: it makes up for the time that building the next scene took.</summary>
    const int MostFramesLoading = 60;

    /// <summary>How often a minimised game looks whether it is back.</summary>
    const int RestMilliseconds = 50;

    const double MostSecondsHidden = 3;

    /// <summary>Some log-outs send several signals at once. One that comes so much later means a game that hangs.</summary>
    const double SecondsForLastSave = 5;

    readonly DesktopWindow window;
    readonly WindowEvents events;
    readonly Painter painter;
    readonly DrawList list;
    readonly Studio studio;
    readonly Effort effort = new();
    RenderTarget? frame;
    Wallpaper? wallpaper;
    double patience = 4;
    bool waitsToBeShown;
    long signalledAt;
    long shownAt;

    /// <summary>When the system was last asked for its events, or the last picture was shown.</summary>
    long busyAt;

    /// <summary>Fitting the window to the picture may ask for the next picture at once.</summary>
    bool isDrawing;

    /// <summary>Throws a <see cref="MishapException"/> where there is no screen, or no OpenGL 3.3.</summary>
    public GameWindow(string title, bool hidden = false)
    {
        window = new(title);
        events = new(window);
        waitsToBeShown = !hidden;
        painter = new();
        list = new(painter);
        studio = new(painter, list);
        Maker.On = true;
        Maker.TakePhotos = () => studio.Work(double.PositiveInfinity);
        Screen.Photograph = Picture;
    }

    /// <summary>Stands for the game in title bar and task bar.</summary>
    public Pixels Icon
    {
        set => window.SetIcon(value);
    }

    /// <summary>Repeated beside the picture. It is made when it is first seen.</summary>
    public Picture? WallpaperTile { get; init; }

    // --- playing

    /// <summary>Plays until the player closes the window or the system asks the game to end; then its pause is run.</summary>
    public void Run()
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseWithTerminal);
        App.Browse = DesktopWindow.Browse;
        Alarms.Call = window.Call;
        WindowEvents.WhenExposed(DrawMeanwhile);
        AwaitFirstPicture();
        // some systems take their time to open the sound device: the first picture doesn't wait for it
        World.Frame();
        Draw();
        SoundOut.Open();

        var watch = Stopwatch.StartNew();
        double last = 0;
        double owed = Clock.Frame;
        while (!events.AskedToClose && Interlocked.Read(ref signalledAt) == 0)
        {
            busyAt = Stopwatch.GetTimestamp();
            var beforeEvents = watch.Elapsed;
            events.Pass();
            App.SecondsHeld += (watch.Elapsed - beforeEvents).TotalSeconds;
            App.SetPaused(window.IsMinimised);
            SoundOut.Listen();
            var now = watch.Elapsed.TotalSeconds;
            var passed = now - last;
            last = now;
            if (App.IsPaused)
            {
                Alarms.Ring();
                Thread.Sleep(RestMilliseconds);
                continue;
            }
            // screens of about 60 pictures a second get exactly one frame for each
            owed += Math.Abs(passed - Clock.Frame) < 0.002 ? Clock.Frame : passed;
            owed = Math.Min(owed, (Scenes.IsLoading ? MostFramesLoading : MostFrames) * Clock.Frame);
            if (owed < PictureTime * 0.999)
            {
                if (Scenes.IsLoading)
                    studio.Work(5);
                Thread.Sleep(1);
                continue;
            }
            for (; owed >= Clock.Frame * 0.999; owed -= Clock.Frame)
            {
                World.Frame();
                SoundOut.Listen();
            }
            // where pictures take long, a fifth more makes little difference, and all is seen sooner
            patience = Math.Max(4, passed * 200);
            Draw();
            World.Drawn();
        }
        App.SetPaused(true);
        SoundOut.Listen();
    }

    /// <summary>
    /// Seconds from one picture to the next. Without a card drawing takes the cores on which the next scene is being
    /// made, and a splash hardly moves.
    /// </summary>
    double PictureTime => painter.IsInSoftware && Scenes.IsLoading && Maker.Outstanding > 0
        ? MostFrames * Clock.Frame
        : Math.Clamp(1.0 / App.FrameRate, Clock.Frame, MostFrames * Clock.Frame);

    /// <summary>
    /// The window opens with the first scene's picture in it, unless that takes long to make. If it has yet to be
    /// photographed the game goes on meanwhile, so that the next scene is being made as well.
    /// </summary>
    void AwaitFirstPicture()
    {
        List<Made> shown = [];
        foreach (var root in World.Roots)
            Preload.Collect(root, shown, hiddenToo: false);
        var watch = Stopwatch.StartNew();
        while (watch.Elapsed.TotalSeconds < MostSecondsHidden && !shown.TrueForAll(thing => thing.Ready))
        {
            if (studio.Work(5))
                World.Frame();
            Thread.Sleep((int)(Clock.Frame * 1000));
        }
    }

    /// <summary>The first signal ends the game as closing does; a much later one ends even a game that hangs.</summary>
    void Close(PosixSignalContext signal)
    {
        Interlocked.CompareExchange(ref signalledAt, Stopwatch.GetTimestamp(), 0);
        signal.Cancel = Stopwatch.GetElapsedTime(signalledAt).TotalSeconds < SecondsForLastSave;
    }

    /// <summary>Windows ends the game as soon as this returns, or after some seconds: time enough for the last save.</summary>
    void CloseWithTerminal(PosixSignalContext signal)
    {
        Close(signal);
        if (OperatingSystem.IsWindows())
            Thread.Sleep(Timeout.Infinite);
    }

    // --- pictures

    /// <summary>For a window that is resized while the system holds up the game; else the next picture comes soon enough.</summary>
    void DrawMeanwhile()
    {
        if (!isDrawing && Stopwatch.GetElapsedTime(busyAt).TotalSeconds > Clock.Frame)
            Draw();
    }

    /// <summary>Shows the scene as it stands in the window.</summary>
    public void Draw()
    {
        isDrawing = true;
        try
        {
            DrawOnce();
        }
        finally
        {
            isDrawing = false;
            busyAt = Stopwatch.GetTimestamp();
        }
    }

    void DrawOnce()
    {
        var began = Stopwatch.GetTimestamp();
        var room = DesktopWindow.Room(window.SizeInPixels);
        var grade = effort.Present;
        var scale = Math.Min(1, MathF.Sqrt(grade.MostPixels / ((float)room.Width * room.Height)));
        // without a card smooth edges are never quick enough, and each try at them takes much memory
        var samples = painter.IsInSoftware ? 0 : grade.Samples;
        Aim(SideOf(room.Width), SideOf(room.Height), samples);
        painter.Patience = patience;
        var busy = studio.Work(5);
        painter.Begin(frame!.Name, (0, 0, frame.Width, frame.Height), Screen.Turned);
        list.Draw();
        painter.TakeExpected();

        // the first picture of another shape takes long, and the window would stand half empty meanwhile
        if (window.Fit())
            // some drivers learn of a new size only from a picture, and show that one in a corner
            Show(frame);
        Show(frame);
        if (!busy)
            effort.Judge(Stopwatch.GetElapsedTime(began).TotalMilliseconds, window.RefreshTime);

        // a window over many screens can be larger than the card's largest picture, which is then stretched
        int SideOf(int side) => Math.Min(Gl.MostSide, (int)MathF.Ceiling(side * scale));
    }

    void Show(RenderTarget picture)
    {
        var size = window.SizeInPixels;
        var room = DesktopWindow.Room(size);
        if ((room.Width, room.Height) != size)
            PaintBeside(size, room);
        picture.Show(room);
        if (waitsToBeShown)
            window.Show();
        waitsToBeShown = false;
        window.Swap();
    }

    void PaintBeside((int Width, int Height) size, (int Left, int Bottom, int Width, int Height) room)
    {
        wallpaper ??= new(WallpaperTile?.MakeNow() ?? new(1, 1));
        wallpaper.Paint(size, room);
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
        WindowEvents.Drop();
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
        window.Dispose();
    }
}
