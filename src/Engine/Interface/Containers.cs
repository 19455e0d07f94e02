namespace KAVRO.Engine;

/// <summary>Cuts off what its children show, and take, beyond its rectangle.</summary>
public sealed class UiClip : Component;

/// <summary>Whether a whole branch reacts to taps, and whether it keeps them from what lies below.</summary>
public sealed class UiGroup : Component
{
    public bool Interactable { get; set; } = true;
    public bool BlocksTaps { get; set; } = true;

    /// <summary>Multiplied into the opacity of all below.</summary>
    public float Opacity { get; set; } = 1;
}

/// <summary>
/// A window on a larger content that is dragged or wheeled. The content hangs below this node; a drag never
/// fires the button under the finger.
/// </summary>
public sealed class UiScroll : Component
{
    public UiRect Content { get; set; } = null!;
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
}

/// <summary>Places its children one after the other; computed when they change, or at once by <see cref="Arrange"/>.</summary>
public sealed class UiRow : Component
{
    public bool Vertical { get; set; }
    public float Gap { get; set; }

    /// <summary>Grows with its children along its direction.</summary>
    public bool Fits { get; set; } = true;

    public void Arrange() { }
}

/// <summary>Places its children in cells, row by row from the upper left.</summary>
public sealed class UiGrid : Component
{
    public Vector2 Cell { get; set; } = new(100, 100);
    public Vector2 Gap { get; set; }
    public int Columns { get; set; } = 1;
    public bool Fits { get; set; } = true;

    public void Arrange() { }
}
