namespace KAVRO.Engine;

/// <summary>Something drawn on a canvas that fills its rectangle.</summary>
public abstract class Graphic : Component, ITinted
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Catches taps, even when it can't be seen; others let them through to what lies below.</summary>
    public bool TakesTaps { get; set; }

    public bool Visible { get; set; } = true;
}

public enum FillKind { None, Right, Left, Up, Down, Round }

public sealed class UiImage : Graphic, IPictured
{
    float fill = 1;

    /// <summary>The last sprite that could be drawn.</summary>
    internal Sprite? Shown;

    public UiImage() { }

    public UiImage(Sprite? sprite, bool takesTaps = false) => (Sprite, TakesTaps) = (sprite, takesTaps);

    /// <summary>Without a sprite it is a plain rectangle in its colour.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Shows only a part, growing in that direction.</summary>
    public FillKind FillKind { get; set; }

    /// <summary>The part shown, 0 to 1.</summary>
    public float FillAmount { get => fill; set => fill = Math.Clamp(value, 0, 1); }

    protected internal override void CollectMade(List<Made> into)
    {
        if (Sprite != null)
            into.Add(Sprite.Picture);
    }
}
