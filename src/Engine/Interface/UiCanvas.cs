namespace KAVRO.Engine;

/// <summary>
/// The root of a piece of interface. One of its units is 1/192 of the scene's. It always fills the game's
/// screen and is drawn flat, in the order of the tree, after all that the scene's cameras see.
/// </summary>
public sealed class UiCanvas : Component
{
    public const float UnitsPerWorldUnit = 192;

    static readonly List<UiCanvas> shown = [];
    int order;

    /// <summary>All that are in the scene and active, in the order in which they are drawn.</summary>
    public static IReadOnlyList<UiCanvas> Shown => shown;

    /// <summary>Higher ones are drawn later and tapped first.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            if (shown.Remove(this))
                Show();
        }
    }

    /// <summary>Its switch: while this camera isn't seeing, nothing here is drawn or can be tapped. Its pose doesn't matter.</summary>
    public Camera? Camera { get; set; }

    public bool Seen => Camera is not { Seeing: false };

    /// <summary>A canvas node that fills the game's screen.</summary>
    public static UiRect New(string name, int order = 0)
    {
        var rect = new UiRect(name, 0, 0, Screen.Width, Screen.Height) { LocalScale = new(1 / UnitsPerWorldUnit) };
        rect.Add(new UiCanvas { Order = order });
        return rect;
    }

    // --- places

    /// <summary>Turns places of the canvas's nodes into pixels of the game's screen: drawing and taps both go by it.</summary>
    public Matrix4x4 View
    {
        get
        {
            if (!Matrix4x4.Invert(Node.WorldMatrix, out var view))
                return default;
            var size = Screen.Size / Rect.Size;
            return view * Matrix4x4.CreateTranslation(new(-Rect.Min, 0)) * Matrix4x4.CreateScale(size.X, size.Y, 1);
        }
    }

    /// <summary>The pixel at which a place of the canvas is drawn.</summary>
    public Vector2 ToScreen(Vector3 place)
    {
        var pixel = Vector3.Transform(place, View);
        return new(pixel.X, pixel.Y);
    }

    /// <summary>The point of a rectangle, measured from its pivot, that lies under a pixel; without one, that of the canvas.</summary>
    public Vector2 FromScreen(Vector2 pixel, UiRect? rectangle = null)
    {
        Under(rectangle ?? Rect, View, pixel, out var point);
        return point;
    }

    /// <summary>Where on the canvas, measured from its pivot, a camera (or the main one) sees a place of the scene.</summary>
    public Vector2 PlaceOf(Vector3 scenePlace, Camera? camera = null)
    {
        if ((camera ?? Camera.Main) is not { } eye)
            return Vector2.Zero;
        var view = eye.ToViewport(scenePlace);
        return Rect.Min + new Vector2(view.X, view.Y) * Rect.Size;
    }

    /// <summary>The point of a node that lies under a pixel; none where it is seen edge-on or has no size.</summary>
    internal static bool Under(SceneNode node, in Matrix4x4 view, Vector2 pixel, out Vector2 point)
    {
        var m = node.WorldMatrix * view;
        var area = m.M11 * m.M22 - m.M12 * m.M21;
        if (!(MathF.Abs(area) > 1e-6f))
        {
            point = Vector2.Zero;
            return false;
        }
        float x = pixel.X - m.M41, y = pixel.Y - m.M42;
        point = new Vector2(x * m.M22 - y * m.M21, y * m.M11 - x * m.M12) / area;
        return true;
    }

    // --- life

    protected internal override void OnWake() => Fit();
    protected internal override void OnFrame() => Fit();
    protected internal override void OnActive() => Show();
    protected internal override void OnInactive() => shown.Remove(this);

    void Fit() => Rect.SetSize(Screen.Size);

    void Show()
    {
        var at = shown.Count;
        while (at > 0 && shown[at - 1].order > order)
            at--;
        shown.Insert(at, this);
    }
}
