using System.Runtime.CompilerServices;

namespace KAVRO.Engine;

/// <summary>
/// A node of the interface: a rectangle that hangs on points of its parent's rectangle. Lengths are canvas
/// units; a new one is centred and 100 x 100.
/// </summary>
public class UiRect : SceneNode
{
    Vector2 anchorMin = new(0.5f);
    Vector2 anchorMax = new(0.5f);
    Vector2 pivot = new(0.5f);
    Vector2 anchored;
    Vector2 sizeDelta;
    Vector2 lastPivot;
    float depth;

    public UiRect(string name, float x = 0, float y = 0, float width = 100, float height = 100) : base(name)
    {
        anchored = new(x, y);
        sizeDelta = new(width, height);
        Arrange();
    }

    /// <summary>
    /// A rectangle for one component, named after the field that keeps it:
    /// <c>new UiRect(buttonClose = new(), 400, 700)</c> is called "buttonClose".
    /// </summary>
    public UiRect(Component part, float x = 0, float y = 0, float width = 100, float height = 100,
        [CallerArgumentExpression(nameof(part))] string name = "") : this(FieldIn(name, part), x, y, width, height) => Add(part);

    static string FieldIn(string expression, Component part)
    {
        var end = expression.AsSpan().IndexOfAny('=', '(');
        var field = (end < 0 ? expression : expression[..end]).Trim();
        return field.StartsWith("new") ? part.GetType().Name : field[(field.LastIndexOf('.') + 1)..];
    }

    /// <summary>The points of the parent, as parts of its size from the lower left, that the lower left and upper right corners follow.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }
    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    /// <summary>The point of this rectangle that is placed, and that it turns and grows about.</summary>
    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    /// <summary>Place of the pivot, measured from the anchors.</summary>
    public Vector2 AnchoredPosition { get => anchored; set => Change(ref anchored, value); }

    /// <summary>The size beyond the distance of the anchors: the size itself where they are one point.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    /// <summary>The real size.</summary>
    public Vector2 Size { get; private set; }

    public void SetSize(Vector2 size) => SizeDelta = size - (anchorMax - anchorMin) * ParentSize;

    /// <summary>Lower left and upper right corner, seen from the pivot.</summary>
    public Vector2 Min => -pivot * Size;
    public Vector2 Max => (Vector2.One - pivot) * Size;

    public bool Contains(Vector2 local) =>
        local.X >= Min.X && local.Y >= Min.Y && local.X < Max.X && local.Y < Max.Y;

    public override Vector3 LocalPosition
    {
        get => base.LocalPosition;
        set
        {
            depth = value.Z;
            anchored = new Vector2(value.X, value.Y) - AnchorPoint;
            PutLocal(value);
        }
    }

    // --- for builders

    /// <summary>Hangs on one point of the parent; (0, 1) is its upper left corner.</summary>
    public UiRect Anchor(float x, float y) => Anchor(x, y, x, y);

    /// <summary>Stretches with two points of the parent; the size is then what goes beyond them.</summary>
    public UiRect Anchor(float minX, float minY, float maxX, float maxY)
    {
        anchorMin = new(minX, minY);
        anchorMax = new(maxX, maxY);
        Arrange();
        return this;
    }

    public UiRect PivotAt(float x, float y)
    {
        Pivot = new(x, y);
        return this;
    }

    /// <summary>Covers the parent, less a margin.</summary>
    public UiRect Stretch(float margin = 0)
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        anchored = Vector2.Zero;
        sizeDelta = new(-2 * margin);
        Arrange();
        return this;
    }

    Vector2 ParentSize => (Parent as UiRect)?.Size ?? Vector2.Zero;

    Vector2 AnchorPoint =>
        ((Parent as UiRect)?.Min ?? Vector2.Zero) + (anchorMin + (anchorMax - anchorMin) * pivot) * ParentSize;

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Arrange();
    }

    private protected override void ParentChanged() => Arrange();

    void Arrange()
    {
        var size = sizeDelta + (anchorMax - anchorMin) * ParentSize;
        PutLocal(new(AnchorPoint + anchored, depth));
        if (size == Size && lastPivot == pivot)
            return;
        Size = size;
        lastPivot = pivot;
        // children measure from the corners, which size and pivot move
        for (var i = 0; i < Children.Count; i++)
            (Children[i] as UiRect)?.Arrange();
    }
}
