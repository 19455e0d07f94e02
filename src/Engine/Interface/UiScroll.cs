namespace KAVRO.Engine;

/// <summary>
/// A window on a larger content that is dragged or wheeled, with a glide and soft ends. A drag may begin on a
/// button, which it takes the finger away from. The game may put the content anywhere: the ends hold it in the same frame.
/// </summary>
public sealed class UiScroll : Component, IPointerDrag
{
    /// <summary>How far a finger goes before its press becomes a scroll, and how far a step of the wheel leads.</summary>
    const float TakesOver = 12;
    const float WheelStep = 160;

    /// <summary>A faster glide is only stopped by a tap; what lies under the finger isn't pressed.</summary>
    const float Fast = 300;

    PointerEvent? finger;
    bool drags;
    Vector2 point;
    Vector2 grip;
    Vector2 speed;
    Vector2? put;
    Vector2? goal;

    /// <summary>What is moved: a child of this node, or of a smaller window below it.</summary>
    public UiRect Content { get; set; } = null!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    UiRect Window => (UiRect)Content.Parent!;
    Vector2 Ways => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    /// <summary>How much of the content can be seen at once: 1 is all.</summary>
    public float ShownPart => Vertical ? Part(Window.Size.Y, Content.Size.Y) : Part(Window.Size.X, Content.Size.X);

    /// <summary>From 0 at the upper or left end to 1 at the other.</summary>
    public float Place
    {
        get
        {
            var (least, most) = Ends();
            var at = Content.AnchoredPosition;
            var (way, whole) = Vertical ? (at.Y - least.Y, most.Y - least.Y) : (most.X - at.X, most.X - least.X);
            return whole <= 0 ? 0 : Part(way, whole);
        }
        set
        {
            var (least, most) = Ends();
            var at = Content.AnchoredPosition;
            Content.AnchoredPosition = Vertical
                ? new(at.X, least.Y + (most.Y - least.Y) * value)
                : new(most.X - (most.X - least.X) * value, at.Y);
        }
    }

    static float Part(float some, float whole) => whole <= 0 ? 1 : Math.Clamp(some / whole, 0, 1);

    /// <summary>Brings something on the content to the middle, as far as the ends allow.</summary>
    public void ScrollTo(UiRect child) => Content.AnchoredPosition = PlaceFor(child);

    /// <summary>As <see cref="ScrollTo"/>, but gently, and only if it isn't seen whole.</summary>
    public void GlideTo(UiRect child)
    {
        var (low, high) = (Window.ToLocal(child.ToWorld(new(child.Min, 0))), Window.ToLocal(child.ToWorld(new(child.Max, 0))));
        if (Vertical ? low.Y < Window.Min.Y || high.Y > Window.Max.Y : low.X < Window.Min.X || high.X > Window.Max.X)
            goal = PlaceFor(child);
    }

    Vector2 PlaceFor(UiRect child)
    {
        Content.Object.Get<UiLayout>()?.Refresh();
        var middle = Window.ToLocal(child.ToWorld(new((child.Min + child.Max) / 2, 0)));
        var way = (Window.Min + Window.Max) / 2 - new Vector2(middle.X, middle.Y);
        return Held(Content.AnchoredPosition + way * Ways);
    }

    void IPointerDrag.OnPointerDrag(PointerEvent e)
    {
        var (least, most) = Ends();
        if (e != finger || !drags && (most - least) * Ways == Vector2.Zero)
            return;
        var canvas = Object.GetAbove<UiCanvas>()!;
        point = canvas.FromScreen(e.Position, Window);
        var start = canvas.FromScreen(e.PressPosition, Window);
        var way = (point - start) * Ways;
        if (drags || way.Length() < TakesOver)
            return;
        e.Scrolls = drags = true;
        grip = Content.AnchoredPosition - start - way * (TakesOver / way.Length());
    }

    /// <summary>A finger was set on the window, or on something in it.</summary>
    internal void Catch(PointerEvent e)
    {
        if (finger is { Held: true })
            return;
        e.Scrolls = drags = speed.Length() > Fast;
        finger = e;
        goal = null;
        speed = Vector2.Zero;
        point = Object.GetAbove<UiCanvas>()!.FromScreen(e.Position, Window);
        grip = Content.AnchoredPosition - point;
    }

    internal void Turn(float steps)
    {
        var way = Vertical ? new Vector2(0, -steps) : new Vector2(steps, 0);
        goal = Held((goal ?? Content.AnchoredPosition) + way * WheelStep);
    }

    protected internal override void OnLate()
    {
        Content.Object.Get<UiLayout>()?.Refresh();
        var at = Content.AnchoredPosition;
        if (at != put)
        {
            // the game has moved it
            at = Held(at);
            speed = Vector2.Zero;
            goal = null;
            grip = at - point;
        }
        else if (drags)
        {
            var wanted = at + (point + grip - at) * Ways;
            var held = Held(wanted);
            at = held + Soft(wanted - held);
            speed = Vector2.Lerp(speed, (at - put.Value) / Clock.Frame, 0.35f);
        }
        else
            at = Glide(at);
        if (finger is not { Held: true })
            (finger, drags) = (null, false);
        Content.AnchoredPosition = at;
        put = at;
    }

    Vector2 Glide(Vector2 at)
    {
        if (goal is { } there)
        {
            at = Vector2.Lerp(at, there, 0.25f);
            if (Vector2.Distance(at, there) > 0.5f)
                return at;
            goal = null;
            return there;
        }
        var beyond = at - Held(at);
        if (speed == Vector2.Zero && beyond == Vector2.Zero)
            return at;
        var outside = beyond != Vector2.Zero;
        speed *= outside ? 0.75f : 0.965f;
        at += speed * Clock.Frame - beyond * 0.18f;
        if (speed.Length() > 8 || outside && beyond.Length() > 0.5f)
            return at;
        speed = Vector2.Zero;
        return Held(at);
    }

    /// <summary>A pull beyond the ends gives way less and less.</summary>
    Vector2 Soft(Vector2 beyond)
    {
        var room = Window.Size * 0.5f;
        return beyond / (Vector2.One + Vector2.Abs(beyond) / Vector2.Max(room, Vector2.One) * 1.5f);
    }

    Vector2 Held(Vector2 at)
    {
        var (least, most) = Ends();
        return new(Horizontal ? Math.Clamp(at.X, least.X, most.X) : at.X, Vertical ? Math.Clamp(at.Y, least.Y, most.Y) : at.Y);
    }

    /// <summary>Where the content may stand. One smaller than the window stands in it as its pivot says.</summary>
    (Vector2 Least, Vector2 Most) Ends()
    {
        var scale = Vector2.Abs(new(Content.LocalScale.X, Content.LocalScale.Y));
        Vector2 min = Content.Min * scale, max = Content.Max * scale;
        var free = Vector2.Max(Window.Size - (max - min), Vector2.Zero);
        min -= free * Content.Pivot;
        max += free * (Vector2.One - Content.Pivot);
        var anchor = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y) - Content.AnchoredPosition;
        var least = Window.Max - max - anchor;
        return (least, Vector2.Max(least, Window.Min - min - anchor));
    }
}

/// <summary>Shows how far a list is scrolled, and scrolls it. Its handle lies along this rectangle.</summary>
public sealed class UiScrollBar : Component, IPointerDown, IPointerDrag
{
    const float Shortest = 0.12f;

    public UiScroll Scroll { get; set; } = null!;
    public UiRect Handle { get; set; } = null!;

    float Length => Math.Max(Scroll.ShownPart, Shortest);

    void IPointerDown.OnPointerDown(PointerEvent e) => Follow(e);
    void IPointerDrag.OnPointerDrag(PointerEvent e) => Follow(e);

    void Follow(PointerEvent e)
    {
        var point = (Object.GetAbove<UiCanvas>()!.FromScreen(e.Position, Rect) - Rect.Min) / Rect.Size;
        var part = Scroll.Vertical ? 1 - point.Y : point.X;
        if (Length < 1)
            Scroll.Place = Math.Clamp((part - Length / 2) / (1 - Length), 0, 1);
    }

    protected internal override void OnLate()
    {
        float from = Scroll.Place * (1 - Length), to = from + Length;
        (Handle.AnchorMin, Handle.AnchorMax) = Scroll.Vertical
            ? (new Vector2(0, 1 - to), new Vector2(1, 1 - from))
            : (new Vector2(from, 0), new Vector2(to, 1));
    }
}
