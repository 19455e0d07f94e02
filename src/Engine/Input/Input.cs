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
    enum Kind { Move, Button, Wheel, Key }

    readonly record struct Happening(Kind Kind, int Which, bool Down, Vector2 At, int Id);

    /// <summary>What can be held down, as bits: those held, and those pressed and released in this frame.</summary>
    struct Switches
    {
        public uint Held;
        public uint Pressed;
        public uint Released;

        public readonly bool Changed(int which) => ((Pressed | Released) >> which & 1) != 0;

        public void Set(int which, bool down)
        {
            var bit = 1u << which;
            if ((Held & bit) != 0 == down)
                return;
            Held ^= bit;
            (down ? ref Pressed : ref Released) |= bit;
        }

        public void EndFrame() => Pressed = Released = 0;
    }

    static readonly Queue<Happening> waiting = new();
    static readonly List<Finger> fingers = [];
    static readonly List<Touch> touches = [];
    static readonly List<Hit> met = [];
    static Switches keys;
    static Switches buttons;

    /// <summary>The fingers on the screen; the mouse is one while its first button is held.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>The mouse or the first finger, in pixels of the game's screen.</summary>
    public static Vector2 PointerPosition { get; private set; }
    public static float Wheel { get; private set; }

    /// <summary>How far the device leans to the right, from -1 to 1. A desktop window leaves it at 0.</summary>
    public static float Tilt { get; set; }

    /// <summary>Button 0 is any finger or the first button, 1 the second.</summary>
    public static bool Held(int button = 0) => (buttons.Held >> button & 1) != 0;
    public static bool Pressed(int button = 0) => (buttons.Pressed >> button & 1) != 0;
    public static bool Released(int button = 0) => (buttons.Released >> button & 1) != 0;
    public static bool Held(KeyName key) => (keys.Held >> (int)key & 1) != 0;
    public static bool Pressed(KeyName key) => (keys.Pressed >> (int)key & 1) != 0;
    public static bool Released(KeyName key) => (keys.Released >> (int)key & 1) != 0;

    // --- looking on

    /// <summary>With this in the environment what the player does, who takes it, and why a thing doesn't, is printed.</summary>
    public static bool IsTraced { get; } = Environment.GetEnvironmentVariable("KAVRO_TRACE_INPUT") is { Length: > 0 };

    public static void Trace(string line)
    {
        if (IsTraced)
            Console.WriteLine(line);
    }

    // --- put in from outside

    public static void PutMove(Vector2 at, int id = 0) => waiting.Enqueue(new(Kind.Move, 0, false, at, id));
    public static void PutButton(int button, bool down, Vector2 at, int id = 0) => waiting.Enqueue(new(Kind.Button, button, down, at, id));
    public static void PutWheel(float steps) => waiting.Enqueue(new(Kind.Wheel, 0, false, new(0, steps), 0));
    public static void PutKey(KeyName key, bool down) => waiting.Enqueue(new(Kind.Key, (int)key, down, default, 0));

    // --- what lies under a point

    /// <summary>What a tap there would reach: an interface graphic or a collider's object.</summary>
    public static SceneObject? At(Vector2 position) => Find(position, out _);

    /// <summary>The graphics of a canvas under a point that take taps, topmost first, added to a list.</summary>
    public static void GraphicsAt(UiCanvas canvas, Vector2 position, List<Graphic> into)
    {
        if (canvas.Alive() && canvas.Object.ActiveInHierarchy && canvas.Seen)
            Search(canvas.Node, canvas.View, position, into);
    }

    internal static SceneObject? Find(Vector2 position, out Vector3 point)
    {
        point = default;
        for (var i = UiCanvas.Shown.Count - 1; i >= 0; i--)
        {
            var canvas = UiCanvas.Shown[i];
            if (canvas.Seen && Search(canvas.Node, canvas.View, position, null) is { } found)
                return found;
        }
        if (Camera.Main is not { Seeing: true } camera)
            return null;
        var (origin, direction) = camera.Ray(position);
        met.Clear();
        if (!Space.Ray(origin, direction, camera.Far, out var hit, camera.Layers, met))
            return null;
        if (met.Count > 1)
            hit = Foremost();
        point = hit.Point;
        return hit.Object;
    }

    /// <summary>The nearest of all that was met, or of several flat things the one that is drawn over the others.</summary>
    static Hit Foremost()
    {
        met.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        var (best, front) = (met[0], FlatOf(met[0]));
        for (var i = 1; i < met.Count && front != null && FlatOf(met[i]) is { } flat; i++)
            if (flat.SortingLayer > front.SortingLayer || flat.SortingLayer == front.SortingLayer && flat.Order > front.Order)
                (best, front) = (met[i], flat);
        return best;

        // a body isn't flat for the shadow or the gleam that hangs on it
        static SpriteRenderer? FlatOf(Hit hit) =>
            hit.Object.GetBelow<SpriteRenderer>() is { } flat && hit.Object.GetBelow<MeshRenderer>() == null ? flat : null;
    }

    /// <summary>The topmost object of a tree that takes a tap; with a list all graphics that do go there, and none is returned.</summary>
    static SceneObject? Search(SceneNode node, in Matrix4x4 view, Vector2 pixel, List<Graphic>? into)
    {
        if (!node.Object.ActiveInHierarchy)
            return null;
        Graphic? own = null;
        var takes = false;
        var parts = node.Object.Components;
        for (var i = 0; i < parts.Count; i++)
            switch (parts[i])
            {
                case UiGroup { BlocksTaps: false }:
                case UiClip { SwitchedOn: true } when !Covers(node, view, pixel):
                    return null;
                case Graphic { TakesTaps: true, Visible: true } graphic:
                    own = graphic;
                    takes = true;
                    break;
                case UiScroll:
                    takes = true; // also between what it holds
                    break;
            }
        var children = node.Children;
        for (var i = children.Count - 1; i >= 0; i--)
            if (Search(children[i], view, pixel, into) is { } found)
                return found;
        if (!takes || !Covers(node, view, pixel))
            return null;
        if (into == null)
            return node.Object;
        if (own != null)
            into.Add(own);
        return null;
    }

    static bool Covers(SceneNode node, in Matrix4x4 view, Vector2 pixel) =>
        node is UiRect rect && UiCanvas.Under(rect, view, pixel, out var point) && rect.Contains(point);

    // --- the frame

    internal static void Deliver()
    {
        while (waiting.TryPeek(out var next) && Take(next))
            waiting.Dequeue();

        touches.Clear();
        foreach (var finger in fingers)
            if (finger.Down || finger.Changed)
                touches.Add(new(finger.Id, finger.Phase, finger.Position, finger.Position - finger.Last));

        if (Pressed(KeyName.Escape))
            Log.Guard(App.GoBack);
        if (keys.Pressed != 0)
            LateClicks.Trust();
        for (var i = 0; i < fingers.Count; i++)
            fingers[i].Tell();
        if (Wheel != 0 && Find(PointerPosition, out _)?.GetAbove<UiScroll>() is { } scroll)
            scroll.Turn(Wheel);
    }

    /// <summary>
    /// A key, button or finger changes once in a frame: what comes faster waits for the next, so that a quick tap
    /// is seen by those who look once a frame.
    /// </summary>
    static bool Take(in Happening it)
    {
        switch (it.Kind)
        {
            case Kind.Key:
                if (keys.Changed(it.Which))
                    return false;
                keys.Set(it.Which, it.Down);
                return true;
            // who looks in the frame of a release finds the pointer where that happened, not at the next click
            case Kind.Move when FingerOf(it.Id) is { Changed: true, Down: false }:
                return false;
            case Kind.Wheel:
                Wheel += it.At.Y;
                return true;
            case Kind.Button when it.Which != 0:
                if (buttons.Changed(it.Which))
                    return false;
                buttons.Set(it.Which, it.Down);
                break;
            case Kind.Button:
                var finger = FingerOf(it.Id);
                if (finger.Changed)
                    return false;
                finger.Set(it.Down, it.At);
                var any = false;
                foreach (var other in fingers)
                    any |= other.Down;
                // a second finger is a press of its own
                if (finger.Changed)
                {
                    (it.Down ? ref buttons.Pressed : ref buttons.Released) |= 1;
                    buttons.Held = any ? buttons.Held | 1 : buttons.Held & ~1u;
                }
                break;
        }
        FingerOf(it.Id).Position = it.At;
        if (it.Id == 0)
            PointerPosition = it.At;
        return true;
    }

    static Finger FingerOf(int id)
    {
        foreach (var finger in fingers)
            if (finger.Id == id)
                return finger;
        var added = new Finger(id);
        fingers.Add(added);
        return added;
    }

    internal static void EndFrame()
    {
        Wheel = 0;
        keys.EndFrame();
        buttons.EndFrame();
        for (var i = fingers.Count - 1; i >= 0; i--)
        {
            fingers[i].EndFrame();
            if (fingers[i] is { Down: false, Id: not 0 })
                fingers.RemoveAt(i);
        }
    }

    internal static void Reset()
    {
        waiting.Clear();
        fingers.Clear();
        touches.Clear();
        Tilt = 0;
        keys = default;
        buttons = default;
        Wheel = 0;
        PointerPosition = default;
        LateClicks.Reset();
    }
}
