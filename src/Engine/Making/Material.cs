namespace KAVRO.Engine;

/// <summary>
/// How a surface looks: a palette for the four places that a mesh knows, and perhaps a pattern on the first.
/// Materials are compared by identity; changing one changes all that wear it.
/// </summary>
public sealed class Material(string name)
{
    Colour[] palette = [Colour.White, Colour.White, Colour.White, Colour.White];

    public string Name { get; } = name;

    /// <summary>Colours of the mesh's palette places: coat, light parts, dark parts, skin; or what a thing makes of them.</summary>
    public Colour[] Palette { get => palette; init => palette = value; }

    /// <summary>A tile laid over the first palette place and multiplied with its colour.</summary>
    public Picture? Pattern
    {
        get;
        init
        {
            field = value;
            value?.Tiles = true;
        }
    }

    /// <summary>How many tiles lie on one unit of length.</summary>
    public float PatternScale { get; init; } = 1;

    /// <summary>
    /// The pattern is no tile, but so many single marks side by side, which the mesh puts in their places. Between them
    /// lies what the picture's corner shows.
    /// </summary>
    public int Marks { get; init; }

    /// <summary>The pattern lies where the mesh says for the second time.</summary>
    public bool TakesOtherPattern { get; init; }

    /// <summary>With one, the mesh shows that drawing and nothing else.</summary>
    public Decal? Decal { get; init; }

    /// <summary>0 is chalk, 1 is a wet nose.</summary>
    public float Gloss { get; set; } = 0.25f;

    /// <summary>Light of its own, added to what it receives.</summary>
    public Colour Emission { get; set; } = new(0, 0, 0, 0);

    /// <summary>Shown in its own colours, without sun and shade: skies, screens, glass.</summary>
    public bool Unlit { get; init; }

    /// <summary>Below 1 it is drawn after the solid things, from back to front.</summary>
    public float Opacity { get; set; } = 1;

    public bool CastsShadow { get; init; } = true;

    /// <summary>What its distance counts for in a camera's haze: less for what is to be seen from afar, 0 for a sky.</summary>
    public float Haze { get; init; } = 1;

    /// <summary>The main colour, which alarms and fades change.</summary>
    public Colour Colour
    {
        get => Palette[0];
        set => Palette[0] = value;
    }

    /// <summary>One colour for all palette places.</summary>
    public static Material Plain(string name, Colour colour) => new(name) { Palette = [colour, colour, colour, colour] };

    /// <summary>The same, with a palette of its own.</summary>
    internal Material Copy()
    {
        var copy = (Material)MemberwiseClone();
        copy.palette = [.. palette];
        return copy;
    }

    public override string ToString() => Name;
}
