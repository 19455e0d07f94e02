using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KAVRO.Engine.Window;

/// <summary>The system's window with its OpenGL context. It stays hidden until it has something to show.</summary>
sealed unsafe class DesktopWindow : IDisposable
{
    const int LeastSide = 320;

    /// <summary>How much of the desktop's width and height a window takes at most when it opens.</summary>
    const float Share = 0.9f;

    /// <summary>A window that has just left the full screen doesn't yet tell its true place, and takes none.</summary>
    const double SecondsToSettle = 0.5;

    static readonly Version leastGl = new(3, 3);

    readonly string title;
    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;

    /// <summary>Where the player has left the window, for a lying picture and for a standing one.</summary>
    readonly Dictionary<bool, SDL_Rect> places = [];

    bool? lies;
    long filledAt;

    public DesktopWindow(string title)
    {
        this.title = title;
        // with XInput 2 a window manager's own grab of the button makes nearly every click come twice
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        // asked without this folder, Wayland writes a complaint of its own to the error stream
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") == null)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11,offscreen");
        // Mesa's own cache ends the program when the disk is full. .NET's environment doesn't reach it
        SDL_setenv_unsafe("MESA_SHADER_CACHE_DISABLE", "true", 1);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw Failure(Mishap.NoScreen);
        // without a display SDL settles for a screen that nobody sees
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy")
            throw new MishapException(Mishap.NoScreen, "no display was found");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        // the window only receives finished pictures
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        window = SDL_CreateWindow(title, LeastSide, LeastSide, SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null)
            throw Failure(Mishap.NoGraphics);
        SDL_SetWindowMinimumSize(window, LeastSide, LeastSide);
        SetBackground(keepsPicture: true);
        Screen.Dpi = Screen.UsualDpi * SDL_GetWindowDisplayScale(window);
        // some drivers learn of a new size only after a picture, which would show as a patch in the corner
        Fit();
        context = SDL_GL_CreateContext(window);
        if (context == null)
            throw Failure(Mishap.NoGraphics);
        // without a driver Windows hands over an old one, whatever was asked for
        var version = GlVersion();
        if (Version.TryParse(version.Split(' ')[0], out var number) && number < leastGl)
            throw new MishapException(Mishap.NoGraphics, $"OpenGL {version}");
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>
    /// X shows the window manager's white where a window has grown, until the next picture comes: better the dark, with the old
    /// picture in its middle.
    /// </summary>
    void SetBackground(bool keepsPicture)
    {
        const int BackgroundAndPicture = 1 << 1 | 1 << 4;
        var looks = new XLooks { Background = 0x2B1A12, Picture = keepsPicture ? XLooks.InTheMiddle : XLooks.Gone };
        var properties = SDL_GetWindowProperties(window);
        var display = SDL_GetPointerProperty(properties, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        if (display == 0)
            return;
        try
        {
            var number = SDL_GetNumberProperty(properties, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0);
            XChangeWindowAttributes(display, (nuint)number, BackgroundAndPicture, &looks);
        }
        catch (Exception e) when (e is EntryPointNotFoundException or DllNotFoundException)
        {
            // then it stays white
        }
    }

    [DllImport("libX11.so.6")]
    static extern int XChangeWindowAttributes(nint display, nuint window, nuint which, XLooks* looks);

    /// <summary>The beginning of what X knows of a window, with room for the rest.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 128)]
    struct XLooks
    {
        public const int Gone = 0;
        public const int InTheMiddle = 5;

        readonly nuint backgroundPicture;
        public nuint Background;
        readonly nuint borderPicture;
        readonly nuint border;
        public int Picture;
    }

    /// <summary>Such as "4.6.0 NVIDIA 535.98". <see cref="Gl"/> asks for functions that an old version doesn't have.</summary>
    static string GlVersion()
    {
        const uint Version = 0x1F02;
        return new(((delegate* unmanaged<uint, sbyte*>)SDL_GL_GetProcAddress("glGetString"))(Version));
    }

    static MishapException Failure(string sentence) => new(sentence, SDL_GetError() ?? "");

    public bool IsMinimised => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);

    bool Has(SDL_WindowFlags flags) => (SDL_GetWindowFlags(window) & flags) != 0;

    /// <summary>In the units of the pointer, each of which is several pixels on a dense screen.</summary>
    public (int Width, int Height) Size
    {
        get
        {
            (int Width, int Height) size = default;
            SDL_GetWindowSize(window, &size.Width, &size.Height);
            return size;
        }
    }

    public (int Width, int Height) SizeInPixels
    {
        get
        {
            (int Width, int Height) size = default;
            SDL_GetWindowSizeInPixels(window, &size.Width, &size.Height);
            return size;
        }
    }

    /// <summary>Milliseconds from one picture of the monitor to the next; 0 when it doesn't say.</summary>
    public double RefreshTime
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode != null && mode->refresh_rate > 0 ? 1000 / mode->refresh_rate : 0;
        }
    }

    /// <summary>The largest place for the game's picture in the middle of a window.</summary>
    public static (int Left, int Bottom, int Width, int Height) Room((int Width, int Height) size)
    {
        var scale = Math.Min(size.Width / Screen.Shown.X, size.Height / Screen.Shown.Y);
        var width = Math.Max(1, (int)MathF.Round(Screen.Shown.X * scale));
        var height = Math.Max(1, (int)MathF.Round(Screen.Shown.Y * scale));
        return ((size.Width - width) / 2, (size.Height - height) / 2, width, height);
    }

    /// <summary>
    /// Takes the picture's shape where the player has left the window in that shape, else in the middle, and always whole on
    /// the desktop. Not while it fills the screen.
    /// </summary>
    public bool Fit()
    {
        SDL_Rect now, desktop;
        if (lies == Screen.Lies)
            return false;
        if (Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
            filledAt = Stopwatch.GetTimestamp();
        if (Stopwatch.GetElapsedTime(filledAt).TotalSeconds < SecondsToSettle)
            return false;
        SDL_GetWindowPosition(window, &now.x, &now.y);
        SDL_GetWindowSize(window, &now.w, &now.h);
        if (!Has(SDL_WindowFlags.SDL_WINDOW_HIDDEN))
            places[!Screen.Lies] = now;
        var isKnown = places.TryGetValue(Screen.Lies, out var place);
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(isKnown ? &place : &now), &desktop))
            return false;
        place = isKnown ? Whole(place, desktop) : InTheMiddle(desktop);
        // a picture of the old shape would show beside the next one
        SetBackground(keepsPicture: false);
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
        SDL_SyncWindow(window);
        SetBackground(keepsPicture: true);
        lies = Screen.Lies;
        return true;
    }

    static SDL_Rect InTheMiddle(SDL_Rect desktop)
    {
        var room = Room(((int)(desktop.w * Share), (int)(desktop.h * Share)));
        return new()
        {
            x = desktop.x + (desktop.w - room.Width) / 2,
            y = desktop.y + (desktop.h - room.Height) / 2,
            w = room.Width,
            h = room.Height,
        };
    }

    /// <summary>With its title bar, or nobody could move it.</summary>
    SDL_Rect Whole(SDL_Rect place, SDL_Rect desktop)
    {
        int titleBar;
        SDL_GetWindowBordersSize(window, &titleBar, null, null, null);
        desktop.y += titleBar;
        desktop.h -= titleBar;
        var scale = Math.Min(1, Math.Min((float)desktop.w / place.w, (float)desktop.h / place.h));
        place.w = (int)(place.w * scale);
        place.h = (int)(place.h * scale);
        place.x = Math.Clamp(place.x, desktop.x, desktop.x + desktop.w - place.w);
        place.y = Math.Clamp(place.y, desktop.y, desktop.y + desktop.h - place.h);
        return place;
    }

    /// <summary>Done when it returns: a scene of another shape may be about to open.</summary>
    public void ToggleFullScreen()
    {
        SDL_SetWindowFullscreen(window, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        SDL_SyncWindow(window);
        filledAt = Stopwatch.GetTimestamp();
    }

    public void SetIcon(Pixels icon)
    {
        fixed (byte* bytes = icon.Straight())
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, (nint)bytes, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>The task bar's entry asks for the player until he looks, and its title says why. Nothing ends both.</summary>
    public void Call(Alarm? alarm)
    {
        SDL_SetWindowTitle(window, alarm == null ? title : $"{alarm.Ticker} - {title}");
        SDL_FlashWindow(window, alarm == null ? SDL_FlashOperation.SDL_FLASH_CANCEL : SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    /// <summary>Gives the address to the player's browser.</summary>
    public static bool Browse(string address) => SDL_OpenURL(address);

    public void Show()
    {
        // a driver compiles its shaders for the first picture: the window would stand black meanwhile
        Gl.Finish();
        SDL_ShowWindow(window);
    }

    public void Swap() => SDL_GL_SwapWindow(window);

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
