using System.Runtime.InteropServices;

namespace KAVRO.Engine;

public enum Align { Left, Centre, Right }

/// <summary>A letter in its place: the lower left corner and size of its cell, seen from the text's pivot, and its place in the sheet.</summary>
public readonly record struct PlacedGlyph(Vector2 Corner, Vector2 Size, Vector4 Cell);

/// <summary>
/// Letters in the rectangle, in the middle of its height; too long or too many lines are made smaller. "\n", "\r"
/// or both in either order begin a new line.
/// </summary>
public sealed class UiText : Graphic
{
    readonly List<PlacedGlyph> glyphs = [];
    readonly List<(int From, int To, float Width)> lines = [];
    string text = "";
    float size = 48;
    float shownSize;
    Align align = Align.Centre;
    bool wraps;
    bool placed;
    Typeface? typeface;
    Typeface? placedFace;
    Vector2 placedSize;
    Vector2 placedPivot;
    Vector2 extent;

    public UiText() { }

    public UiText(string text, float size = 48, Colour? colour = null) =>
        (this.text, this.size, Colour) = (text, size, colour ?? Colour.White);

    public string Text { get => text; set => Set(ref text, value ?? ""); }

    /// <summary>Height of a letter in canvas units.</summary>
    public float Size { get => size; set => Set(ref size, value); }

    public Align Align { get => align; set => Set(ref align, value); }

    /// <summary>Breaks lines at the rectangle's edge; letters become smaller only when the lines don't fit its height.</summary>
    public bool Wraps { get => wraps; set => Set(ref wraps, value); }

    /// <summary>Colour and width (in letter heights) of the line around the letters; clear colour for none.</summary>
    public Colour Outline { get; set; } = Colour.Hex("5A3A2A");
    public float OutlineWidth { get; set; } = 0.09f;

    public Typeface? Typeface { get => typeface; set => Set(ref typeface, value); }

    /// <summary>The letters to draw from the sheet of <see cref="Face"/>. Kept until something changes.</summary>
    public ReadOnlySpan<PlacedGlyph> Glyphs
    {
        get
        {
            Place();
            return CollectionsMarshal.AsSpan(glyphs);
        }
    }

    /// <summary>Height of a letter as it is shown, after it was made smaller.</summary>
    public float ShownSize
    {
        get
        {
            Place();
            return shownSize;
        }
    }

    /// <summary>Width of the longest line, and height from the first line's top to the last one's foot.</summary>
    public Vector2 Extent
    {
        get
        {
            Place();
            return extent;
        }
    }

    /// <summary>The letters in use.</summary>
    public Typeface? Face => typeface ?? Typeface.Default;

    protected internal override void CollectMade(List<Made> into)
    {
        if (Face is { } face)
            into.Add(face.Sheet);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        placed = false;
    }

    void Place()
    {
        var rect = Rect;
        if (placed && placedSize == rect.Size && placedPivot == rect.Pivot && placedFace == Face)
            return;
        placed = true;
        placedSize = rect.Size;
        placedPivot = rect.Pivot;
        placedFace = Face;
        glyphs.Clear();
        shownSize = size;
        extent = Vector2.Zero;
        if (placedFace is not { } face || text.Length == 0 || size <= 0)
            return;

        // lengths in letter heights until the size is settled
        float widest, high;
        while (true)
        {
            widest = Break(face, wraps && rect.Size.X > 0 ? rect.Size.X / shownSize : float.MaxValue);
            high = (lines.Count - 1) * face.LineHeight + face.Ascent;
            if (!wraps || rect.Size.Y <= 0 || high * shownSize <= rect.Size.Y || shownSize < size * 0.4f)
                break;
            shownSize *= 0.93f;
        }
        if (rect.Size.X > 0 && widest * shownSize > rect.Size.X)
            shownSize = rect.Size.X / widest;
        if (!wraps && lines.Count > 1 && rect.Size.Y > 0 && high * shownSize > rect.Size.Y)
            shownSize = rect.Size.Y / high;
        extent = new Vector2(widest, high) * shownSize;

        var middle = (rect.Min + rect.Max) / 2;
        var foot = middle.Y + (high / 2 - face.Ascent) * shownSize;
        foreach (var (from, to, width) in lines)
        {
            var pen = new Vector2(align switch
            {
                Align.Left => rect.Min.X,
                Align.Right => rect.Max.X - width * shownSize,
                _ => middle.X - width * shownSize / 2,
            }, foot);
            for (var i = from; i < to; i++)
            {
                var glyph = GlyphOf(face, text[i]);
                if (i > from)
                    pen.X += face.Kerning.GetValueOrDefault((text[i - 1], text[i])) * shownSize;
                if (glyph.Size != Vector2.Zero)
                    glyphs.Add(new(pen + glyph.Offset * shownSize, glyph.Size * shownSize, glyph.Cell));
                if (face.Marks.TryGetValue(text[i], out var mark))
                    glyphs.Add(new(pen + mark.Offset * shownSize, mark.Size * shownSize, mark.Cell));
                pen.X += glyph.Advance * shownSize;
            }
            foot -= face.LineHeight * shownSize;
        }
    }

    /// <summary>Finds the lines and gives the width of the longest.</summary>
    float Break(Typeface face, float room)
    {
        lines.Clear();
        int from = 0, space = -1;
        float pen = 0, toSpace = 0, widest = 0;
        for (var i = 0; i <= text.Length; i++)
        {
            if (i == text.Length || text[i] is '\n' or '\r')
            {
                // a break at the very end begins no line
                if (i < text.Length || i > from || lines.Count == 0)
                    End(i, pen);
                if (i + 1 < text.Length && text[i + 1] is '\n' or '\r' && text[i + 1] != text[i])
                    i++;
                from = i + 1;
                space = -1;
                pen = 0;
                continue;
            }
            if (text[i] == ' ')
                (space, toSpace) = (i, pen);
            if (i > from)
                pen += face.Kerning.GetValueOrDefault((text[i - 1], text[i]));
            pen += GlyphOf(face, text[i]).Advance;
            if (pen <= room || space < 0 || text[i] == ' ')
                continue;
            End(space, toSpace);
            i = space;
            from = space + 1;
            space = -1;
            pen = 0;
        }
        return widest;

        void End(int to, float width)
        {
            lines.Add((from, to, width));
            widest = Math.Max(widest, width);
        }
    }

    static Glyph GlyphOf(Typeface face, char letter)
    {
        if (face.Glyphs.TryGetValue(letter, out var glyph))
            return glyph;
        Log.WarnOnce($"{face.Name} has no letter '{letter}' ({(int)letter:X4})");
        return face.Glyphs.GetValueOrDefault('?');
    }
}
