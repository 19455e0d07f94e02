using System.Runtime.CompilerServices;

namespace KAVRO.Engine;

/// <summary>Places its active children, whenever their number, order or size has changed, or at once by <see cref="Arrange"/>.</summary>
public abstract class UiLayout : Component
{
    int arranged;

    /// <summary>Left free inside the rectangle's edges.</summary>
    public Border Padding { get; set; }

    /// <summary>Takes the size that its children need.</summary>
    public bool Fits { get; set; } = true;

    public void Arrange()
    {
        foreach (var child in Node.Children)
            if (child.Object.Active)
                child.Object.Get<UiLayout>()?.Arrange();
        Place();
        arranged = Look();
    }

    /// <summary>Arranges if something has changed.</summary>
    internal void Refresh()
    {
        if (arranged != Look())
            Arrange();
    }

    private protected abstract void Place();

    /// <summary>Puts a child's lower left corner somewhere, seen from the pivot.</summary>
    private protected static void Put(UiRect child, Vector2 corner) =>
        child.LocalPosition = new(corner - child.Min, child.LocalPosition.Z);

    protected internal override void OnActive() => Arrange();
    protected internal override void OnLate() => Refresh();

    int Look()
    {
        var seen = new HashCode();
        seen.Add(Rect.Size);
        seen.Add(Node.Arrivals);
        var children = Node.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i] is UiRect { Object.Active: true } child)
            {
                seen.Add(RuntimeHelpers.GetHashCode(child));
                seen.Add(child.Size);
            }
        return seen.ToHashCode();
    }
}

/// <summary>One after the other, from the left or from the top, in the middle of its breadth.</summary>
public sealed class UiRow : UiLayout
{
    public bool Vertical { get; set; }
    public float Gap { get; set; }

    private protected override void Place()
    {
        var length = -Gap;
        foreach (var node in Node.Children)
            if (node is UiRect { Object.Active: true } child)
                length += (Vertical ? child.Size.Y : child.Size.X) + Gap;
        if (Fits)
            Rect.SetSize(Vertical
                ? new(Rect.Size.X, Math.Max(length, 0) + Padding.Bottom + Padding.Top)
                : new(Math.Max(length, 0) + Padding.Left + Padding.Right, Rect.Size.Y));

        Vector2 min = Rect.Min + new Vector2(Padding.Left, Padding.Bottom), max = Rect.Max - new Vector2(Padding.Right, Padding.Top);
        foreach (var node in Node.Children)
        {
            if (node is not UiRect { Object.Active: true } child)
                continue;
            var corner = (min + max - child.Size) / 2;
            if (Vertical)
            {
                Put(child, new(corner.X, max.Y - child.Size.Y));
                max.Y -= child.Size.Y + Gap;
            }
            else
            {
                Put(child, new(min.X, corner.Y));
                min.X += child.Size.X + Gap;
            }
        }
    }
}

/// <summary>In the middles of equal cells, row by row from the upper left.</summary>
public sealed class UiGrid : UiLayout
{
    public Vector2 Cell { get; set; } = new(100, 100);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;

    private protected override void Place()
    {
        var count = 0;
        foreach (var node in Node.Children)
            count += node is UiRect { Object.Active: true } ? 1 : 0;
        var rows = (count + Columns - 1) / Columns;
        if (Fits)
            Rect.SetSize(Vector2.Max(new Vector2(Columns, rows) * (Cell + Gap) - Gap, Vector2.Zero)
                + new Vector2(Padding.Left + Padding.Right, Padding.Bottom + Padding.Top));

        var upperLeft = new Vector2(Rect.Min.X + Padding.Left, Rect.Max.Y - Padding.Top);
        var i = 0;
        foreach (var node in Node.Children)
        {
            if (node is not UiRect { Object.Active: true } child)
                continue;
            var middle = upperLeft + new Vector2(i % Columns, -(i / Columns)) * (Cell + Gap) + new Vector2(Cell.X, -Cell.Y) / 2;
            Put(child, middle - child.Size / 2);
            i++;
        }
    }
}
