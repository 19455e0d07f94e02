namespace KAVRO.Workshop;

/// <summary>
/// Where the lines of a colouring page are, in hard pixels from the lower left corner, and the areas between them.
/// </summary>
public sealed class Stencil
{
    public const int Size = 256;
    public const float UnitsPerPixel = ColouringPage.Size / Size;

    /// <summary>In units: wide enough to leave no gap, and narrow enough to stay under the drawn line.</summary>
    const float LineWidth = 3.4f;

    readonly bool[] lines = new bool[Size * Size];

    /// <param name="edges">Its distance is that to the nearest line's middle.</param>
    public Stencil(Shape edges)
    {
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var away = edges.Distance(PlaceOf(x, y)) - LineWidth / 2;
                lines[y * Size + x] = away < 0;
                // no line comes sooner; joined shapes know their distance only roughly
                x += (int)Math.Max(0, 0.7f * away / UnitsPerPixel - 1);
            }
        Middles = FindMiddles();
        LinePixels = [.. from at in Enumerable.Range(0, lines.Length) where lines[at] select ((byte)(at % Size),
            (byte)(at / Size))];
    }

    /// <summary>For each area the pixel that is farthest from all lines.</summary>
    public IReadOnlyList<(int X, int Y)> Middles { get; }

    public (byte X, byte Y)[] LinePixels { get; }

    /// <summary>In units of the page, from its middle.</summary>
    public static Vector2 PlaceOf(int x, int y) => (new Vector2(x, y) + new Vector2(0.5f - Size / 2f)) * UnitsPerPixel;

    /// <summary>A crumb that two meeting lines cut off becomes part of them.</summary>
    List<(int X, int Y)> FindMiddles()
    {
        const float crumb = 1.5f;
        var depths = MeasureDepths();
        var seen = (bool[])lines.Clone();
        List<(int X, int Y)> middles = [];
        List<int> area = [];
        for (var first = Array.IndexOf(seen, false); first >= 0; first = Array.IndexOf(seen, false, first))
        {
            area.Clear();
            Visit(first);
            var deepest = first;
            // the page's own edge is a line, so no step leaves it
            for (var i = 0; i < area.Count; i++)
            {
                if (depths[area[i]] > depths[deepest])
                    deepest = area[i];
                Visit(area[i] - 1);
                Visit(area[i] + 1);
                Visit(area[i] - Size);
                Visit(area[i] + Size);
            }
            if (depths[deepest] > crumb)
                middles.Add((deepest % Size, deepest / Size));
            else
                area.ForEach(at => lines[at] = true);
        }
        return middles;

        void Visit(int at)
        {
            if (seen[at])
                return;
            seen[at] = true;
            area.Add(at);
        }
    }

    /// <summary>About how many pixels each is from a line: one sweep up the page, and one down.</summary>
    float[] MeasureDepths()
    {
        const float diagonal = 1.41f;
        var depths = Array.ConvertAll(lines, isLine => isLine ? 0f : Size);
        for (var at = 0; at < depths.Length; at++)
            Lower(at, -1);
        for (var at = depths.Length - 1; at >= 0; at--)
            Lower(at, 1);
        return depths;

        void Lower(int at, int way)
        {
            if (lines[at])
                return;
            var row = at + way * Size;
            var straight = Math.Min(depths[at + way], depths[row]) + 1;
            depths[at] = Math.Min(Math.Min(depths[at], straight), Math.Min(depths[row - 1], depths[row + 1]) + diagonal);
        }
    }
}
