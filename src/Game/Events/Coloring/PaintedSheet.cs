using System.Runtime.InteropServices;

namespace KAVRO.Events.Coloring;

/// <summary>Pixels to pour colour on, and the picture that shows them. Places count from the lower left corner.</summary>
public sealed class PaintedSheet
{
    const int Size = Stencil.Size;
    const uint White = 0xFFFFFFFF;

    readonly Pixels pixels = new(Size, Size);
    readonly Picture picture;
    readonly Stack<int> open = [];

    public PaintedSheet(string name)
    {
        picture = new(name, Size, Size, () => pixels);
        Sprite = new(name, picture, new(Size));
    }

    public Sprite Sprite { get; }

    Span<uint> Words => MemoryMarshal.Cast<byte, uint>(pixels.Bytes.AsSpan());

    static int Index(int x, int y) => (Size - 1 - y) * Size + x;

    static uint Pack(Colour colour) => Part(colour.R) | Part(colour.G) << 8 | Part(colour.B) << 16 | Part(colour.A) << 24;
    static uint Part(float part) => (uint)MathF.Round(part * 255);

    /// <summary>White again, between those lines.</summary>
    public void Clear(Stencil stencil)
    {
        var line = Pack(Palette.Outline);
        var words = Words;
        words.Fill(White);
        foreach (var (x, y) in stencil.LinePixels)
            words[Index(x, y)] = line;
        picture.Change(pixels);
    }

    public Colour GetColor(int x, int y)
    {
        var bytes = pixels.Bytes.AsSpan(4 * Index(x, y));
        return new(bytes[0] / 255f, bytes[1] / 255f, bytes[2] / 255f, bytes[3] / 255f);
    }

    /// <summary>All that hangs together with that pixel and has its colour. It must be no line.</summary>
    public void Fill(int x, int y, Colour colour)
    {
        var words = Words;
        var target = words[Index(x, y)];
        var fill = Pack(colour);
        if (target == fill)
            return;
        open.Push(Index(x, y));
        while (open.TryPop(out var at))
        {
            if (words[at] != target)
                continue;
            // the page's edge is a line, so every run ends within its row, and has rows above and below it
            var first = words[..at].LastIndexOfAnyExcept(target) + 1;
            var length = words[first..].IndexOfAnyExcept(target);
            words.Slice(first, length).Fill(fill);
            OpenRuns(first - Size, length, target);
            OpenRuns(first + Size, length, target);
        }
        picture.Change(pixels);
    }

    /// <summary>Notes one pixel of each run of that colour in a piece of a row.</summary>
    void OpenRuns(int first, int length, uint target)
    {
        var row = Words.Slice(first, length);
        for (var at = 0; at < length && row[at..].IndexOf(target) is >= 0 and var gap;)
        {
            at += gap;
            open.Push(first + at);
            at += row[at..].IndexOfAnyExcept(target) is >= 0 and var run ? run : length;
        }
    }
}
