using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KAVRO.Engine.Window;

/// <summary>Hands what the player does to <see cref="Input"/>: all of it, in its order, each with its own place.</summary>
sealed unsafe class WindowEvents(DesktopWindow window)
{
    /// <summary>By their place on the keyboard, whatever letters its layout gives them.</summary>
    static readonly Dictionary<SDL_Scancode, KeyName> keys = new()
    {
        [SDL_Scancode.SDL_SCANCODE_LEFT] = KeyName.Left,
        [SDL_Scancode.SDL_SCANCODE_RIGHT] = KeyName.Right,
        [SDL_Scancode.SDL_SCANCODE_UP] = KeyName.Up,
        [SDL_Scancode.SDL_SCANCODE_DOWN] = KeyName.Down,
        [SDL_Scancode.SDL_SCANCODE_A] = KeyName.A,
        [SDL_Scancode.SDL_SCANCODE_D] = KeyName.D,
        [SDL_Scancode.SDL_SCANCODE_W] = KeyName.W,
        [SDL_Scancode.SDL_SCANCODE_S] = KeyName.S,
        [SDL_Scancode.SDL_SCANCODE_SPACE] = KeyName.Space,
        [SDL_Scancode.SDL_SCANCODE_RETURN] = KeyName.Enter,
        [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = KeyName.Enter,
        [SDL_Scancode.SDL_SCANCODE_ESCAPE] = KeyName.Escape,
        [SDL_Scancode.SDL_SCANCODE_F11] = KeyName.F11,
    };

    readonly HashSet<KeyName> heldKeys = [];
    readonly HashSet<int> heldButtons = [];
    Vector2 pointer;

    /// <summary>Called by the system itself, so it belongs to no window: there is only one that plays.</summary>
    static Action? onExposed;

    public bool AskedToClose { get; private set; }

    /// <summary>
    /// Calls this whenever a part of the window has to be painted, even while the system holds on to
    /// <see cref="Pass"/>: on Windows that is as long as the player drags an edge of the window.
    /// </summary>
    public static void WhenExposed(Action paint)
    {
        onExposed = paint;
        SDL_AddEventWatch(&Watch, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint nothing, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && onExposed != null)
            Log.Guard(onExposed);
        return true;
    }

    public void Pass()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    AskedToClose = true;
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    Move(OnScreen(e.motion.x, e.motion.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                    when e.button.Button is SDLButton.SDL_BUTTON_LEFT or SDLButton.SDL_BUTTON_RIGHT:
                    Move(OnScreen(e.button.x, e.button.y));
                    Button(e.button.Button == SDLButton.SDL_BUTTON_LEFT ? 0 : 1, e.button.down);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    Input.PutWheel(e.wheel.y);
                    Input.Trace($"wheel {e.wheel.y}");
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP
                    when keys.TryGetValue(e.key.scancode, out var key):
                    Key(key, e.key.down);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    LetGo();
                    break;
            }
    }

    /// <summary>Keeps the window alive while somebody else plays.</summary>
    public static void Drop()
    {
        SDL_PumpEvents();
        SDL_FlushEvents(SDL_EventType.SDL_EVENT_FIRST, SDL_EventType.SDL_EVENT_LAST);
    }

    void Move(Vector2 to)
    {
        if (to == pointer)
            return;
        pointer = to;
        Input.PutMove(to);
        if (Input.IsTraced)
            Input.Trace($"move {to.X:0} {to.Y:0}");
    }

    void Button(int button, bool down)
    {
        // a click on the wallpaper would reach things beside the picture, which nobody sees
        if (down && pointer != Vector2.Clamp(pointer, Vector2.Zero, Screen.Size))
            return;
        if (!(down ? heldButtons.Add(button) : heldButtons.Remove(button)))
            return;
        Input.PutButton(button, down, pointer);
        Input.Trace($"button {button} {(down ? "down" : "up")} {pointer.X:0} {pointer.Y:0}");
    }

    void Key(KeyName key, bool down)
    {
        if (!(down ? heldKeys.Add(key) : heldKeys.Remove(key)))
            return;
        Input.PutKey(key, down);
        Input.Trace($"key {key} {(down ? "down" : "up")}");
        if (key == KeyName.F11 && down)
            window.ToggleFullScreen();
    }

    /// <summary>What is released from now on is told to another window.</summary>
    void LetGo()
    {
        foreach (var key in heldKeys.ToArray())
            Key(key, down: false);
        foreach (var button in heldButtons.ToArray())
            Button(button, down: false);
    }

    /// <summary>From a point of the window, measured from its upper left, to a pixel of the game's screen.</summary>
    Vector2 OnScreen(float x, float y)
    {
        var room = DesktopWindow.Room(window.Size);
        var part = new Vector2((x - room.Left) / room.Width, 1 - (y - room.Bottom) / room.Height);
        return (Screen.Turned ? new(1 - part.Y, part.X) : part) * Screen.Size;
    }
}
