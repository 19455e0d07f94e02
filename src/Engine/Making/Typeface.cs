namespace KAVRO.Engine;

/// <summary>
/// One letter. Lengths are parts of the letter height (the size that a text names), y up.
/// <paramref name="Advance"/> moves the pen; <paramref name="Offset"/> leads from the pen on the baseline to the lower
/// left corner of the cell, which is <paramref name="Size"/> large and holds room for outline and shadow;
/// <paramref name="Cell"/> is its place in the sheet: left, top, width, height, each as a part of the whole.
/// </summary>
public readonly record struct Glyph(float Advance, Vector2 Offset, Vector2 Size, Vector4 Cell);

/// <summary>
/// Letters as a sheet of distances: the alpha of each pixel is 0.5 on the letter's edge and changes by
/// <see cref="Slope"/> per letter height, so edge, outline and shadow stay clean at every size.
/// </summary>
public sealed class Typeface(string name, Picture sheet, IReadOnlyDictionary<char, Glyph> glyphs)
{
    public string Name { get; } = name;
    public Picture Sheet { get; } = sheet;
    public IReadOnlyDictionary<char, Glyph> Glyphs { get; } = glyphs;

    public float Slope { get; init; } = 4;

    /// <summary>From one line to the next, and from the line's foot to its top, in letter heights.</summary>
    public float LineHeight { get; init; } = 1.25f;
    public float Ascent { get; init; } = 0.8f;

    /// <summary>What is added between two letters that would gape or touch.</summary>
    public IReadOnlyDictionary<(char, char), float> Kerning { get; init; } = new Dictionary<(char, char), float>();

    /// <summary>What is drawn with a letter over or under it, from the same pen.</summary>
    public IReadOnlyDictionary<char, Glyph> Marks { get; init; } = new Dictionary<char, Glyph>();

    /// <summary>The face for texts that name none; the game sets it at start.</summary>
    public static Typeface? Default { get; set; }
}
