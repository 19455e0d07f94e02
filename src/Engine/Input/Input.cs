namespace KAVRO.Engine;

public enum TouchPhase { Began, Moved, Held, Ended }

public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta);

public enum KeyName { Left, Right, Up, Down, A, D, W, S, Space, Enter, Escape, F11 }

/// <summary>
/// Fingers, mouse and keys. The window or the robot player puts events in between frames; the next frame
/// delivers them: to the interface first, topmost first, then to the nearest collider.
/// </summary>
public static class Input
{
    static readonly List<Touch> touches = [];

    /// <summary>The fingers on the screen; the mouse is one while its first button is held.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    public static Vector2 PointerPosition { get; private set; }
    public static float Wheel { get; private set; }

    /// <summary>Button 0 is any finger or the first button, 1 the second.</summary>
    public static bool Held(int button = 0) => false;
    public static bool Pressed(int button = 0) => false;
    public static bool Released(int button = 0) => false;
    public static bool Held(KeyName key) => false;
    public static bool Pressed(KeyName key) => false;
    public static bool Released(KeyName key) => false;

    // --- put in from outside

    public static void PutMove(Vector2 at, int id = 0) { }
    public static void PutButton(int button, bool down, Vector2 at, int id = 0) { }
    public static void PutWheel(float steps) { }
    public static void PutKey(KeyName key, bool down) { }

    /// <summary>What a tap there would reach: an interface graphic or a collider's object.</summary>
    public static SceneObject? At(Vector2 position) => null;

    /// <summary>The graphics of a canvas under a point, topmost first.</summary>
    public static void GraphicsAt(UiCanvas canvas, Vector2 position, List<Graphic> into) { }

    internal static void Deliver() { }
    internal static void EndFrame() { }
    internal static void Reset() => touches.Clear();
}
