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
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
                words[Index(x, y)] = stencil.IsLine(x, y) ? line : White;
        picture.Change(pixels);
    }

    public Colour GetColor(int x, int y)
    {
        var bytes = pixels.Bytes.AsSpan(4 * Index(x, y));
        return new(bytes[0] / 255f, bytes[1] / 255f, bytes[2] / 255f, bytes[3] / 255f);
    }

    /// <summary>All that hangs together with that pixel and has its colour.</summary>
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
            if (at < 0 || at >= words.Length || words[at] != target)
                continue;
            words[at] = fill;
            open.Push(at - Size);
            open.Push(at + Size);
            if (at % Size > 0)
                open.Push(at - 1);
            if (at % Size < Size - 1)
                open.Push(at + 1);
        }
        picture.Change(pixels);
    }
}
