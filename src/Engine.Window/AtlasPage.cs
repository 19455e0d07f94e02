namespace KAVRO.Engine.Window;

/// <summary>Which parts of a page are taken, as a grid of squares with one bit for each.</summary>
sealed class AtlasPage
{
    public const int Width = Columns * Square;

    /// <summary>Most signs are 256 pixels high: four rows of them with their borders.</summary>
    public const int Height = 1088;

    const int Square = 16;
    const int Columns = 128;

    readonly UInt128[] rows = new UInt128[Height / Square];

    public bool IsEmpty => Array.TrueForAll(rows, row => row == 0);

    /// <summary>The topmost, then leftmost free rectangle of that size in pixels; none if the page is too full.</summary>
    public Place? Take(int width, int height)
    {
        var wide = (width + Square - 1) / Square;
        var high = (height + Square - 1) / Square;
        var bits = UInt128.MaxValue >> Columns - wide;
        for (var top = 0; top + high <= rows.Length; top++)
        {
            UInt128 taken = 0;
            foreach (var row in rows.AsSpan(top, high))
                taken |= row;
            for (var left = 0; left + wide <= Columns; left++)
                if ((taken & bits << left) == 0)
                {
                    var place = new Place(left * Square, top * Square, rows.AsMemory(top, high), bits << left);
                    place.Flip();
                    return place;
                }
        }
        return null;
    }

    /// <summary>Disposing of it makes room for the next picture.</summary>
    public sealed class Place(int left, int top, Memory<UInt128> rows, UInt128 bits) : IDisposable
    {
        public int Left { get; } = left;
        public int Top { get; } = top;

        public void Flip()
        {
            foreach (ref var row in rows.Span)
                row ^= bits;
        }

        public void Dispose() => Flip();
    }
}
