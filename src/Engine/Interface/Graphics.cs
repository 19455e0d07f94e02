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

public sealed class UiImage : Graphic
{
    float fill = 1;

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

public enum Align { Left, Centre, Right }

/// <summary>Letters in the rectangle, in the middle of its height; too long lines are made smaller.</summary>
public sealed class UiText : Graphic
{
    public UiText() { }

    public UiText(string text, float size = 48, Colour? colour = null) =>
        (Text, Size, Colour) = (text, size, colour ?? Colour.White);

    public string Text { get; set; } = "";

    /// <summary>Height of a letter in canvas units.</summary>
    public float Size { get; set; } = 48;

    public Align Align { get; set; } = Align.Centre;

    /// <summary>Breaks lines at the rectangle's edge instead of making the letters smaller.</summary>
    public bool Wraps { get; set; }

    /// <summary>Colour and width (in letter heights) of the line around the letters; clear colour for none.</summary>
    public Colour Outline { get; set; } = Colour.Hex("5A3A2A");
    public float OutlineWidth { get; set; } = 0.09f;

    public Typeface? Typeface { get; set; }

    protected internal override void CollectMade(List<Made> into)
    {
        if ((Typeface ?? Typeface.Default) is { } face)
            into.Add(face.Sheet);
    }
}
