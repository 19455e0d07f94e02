using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>A rectangle on the floor: its middle, its length along x and its depth along z.</summary>
public readonly record struct FloorArea(float X, float Z, float Length, float Depth)
{
    /// <summary>The part of a straight way that lies in it, from 0 to 1; false when none does.</summary>
    internal bool Cuts(Vector2 from, Vector2 to, float margin, out float first, out float last)
    {
        first = 0;
        last = 1;
        return Cut(from.X - X, to.X - X, Length / 2 + margin, ref first, ref last)
            && Cut(from.Y - Z, to.Y - Z, Depth / 2 + margin, ref first, ref last);

        static bool Cut(float from, float to, float half, ref float first, ref float last)
        {
            var way = to - from;
            if (MathF.Abs(way) < 1e-6f)
                return MathF.Abs(from) <= half;
            float a = (-half - from) / way, b = (half - from) / way;
            first = Math.Max(first, Math.Min(a, b));
            last = Math.Min(last, Math.Max(a, b));
            return first <= last;
        }
    }

    /// <summary>Lower left, lower right, upper left, upper right, with z upwards.</summary>
    internal Vector2 Corner(int number, float outwards = 0) => new(
        X + (Length / 2 + outwards) * (number % 2 == 0 ? -1 : 1),
        Z + (Depth / 2 + outwards) * (number < 2 ? -1 : 1));

    internal Vector2 Nearest(Vector2 place) =>
        new(Math.Clamp(place.X, X - Length / 2, X + Length / 2), Math.Clamp(place.Y, Z - Depth / 2, Z + Depth / 2));
}

/// <summary>
/// Floor to walk on: a rectangle around its node, at the node's height. Strips that touch or overlap are one floor.
/// What stands in the way is listed as seen from the node; leave room there for the walker's body.
/// </summary>
public sealed class WalkableStrip(float length, float depth, params FloorArea[] blocked) : Component
{
    /// <summary>How much it rises with each unit along x and along z.</summary>
    public Vector2 Slope { get; init; }

    internal FloorArea Area { get; private set; }
    internal float HeightAt(Vector2 place) => Node.Position.Y + Vector2.Dot(Slope, place - new Vector2(Area.X, Area.Z));
    internal IEnumerable<FloorArea> Blocked => from area in blocked select area with { X = area.X + Area.X, Z = area.Z + Area.Z };

    protected internal override void OnActive()
    {
        Area = new(Node.Position.X, Node.Position.Z, length, depth);
        Floor.Strips.Add(this);
        Floor.Changed = true;
    }

    protected internal override void OnInactive()
    {
        Floor.Strips.Remove(this);
        Floor.Changed = true;
    }
}

/// <summary>Finds ways over all strips, round what stands there. Without any strip every straight way is free.</summary>
public static class Floor
{
    /// <summary>What touches counts as joined. Ways keep clear of blocks by more, so none leads between a block and the edge it stands at.</summary>
    const float Touch = 1e-3f;
    const float Clear = 1e-2f;
    public static readonly List<WalkableStrip> Strips = [];
    public static bool Changed;

    static readonly List<FloorArea> blocks = [];

    /// <summary>Corners that ways bend at, and how far each is from the others it can be walked to from.</summary>
    static readonly List<Vector2> corners = [];
    static float[,] steps = new float[0, 0];

    // one search; the last two places are its start and its end
    static float[] best = [];
    static int[] before = [];
    static bool[] done = [];

    /// <summary>Fills a way from corner to corner, the start left out. When the end can't be reached it leads to the nearest place that can.</summary>
    public static bool Find(Vector2 start, Vector2 end, List<Vector2> way)
    {
        Prepare();
        way.Clear();
        if (Free(start, end))
        {
            way.Add(end);
            return true;
        }
        int from = corners.Count, to = from + 1;
        best.AsSpan().Fill(float.PositiveInfinity);
        Array.Clear(done);
        best[from] = 0;
        var nearest = from;
        while (true)
        {
            var at = -1;
            for (var i = 0; i < best.Length; i++)
                if (!done[i] && best[i] < (at < 0 ? float.PositiveInfinity : best[at]))
                    at = i;
            if (at < 0 || at == to)
                break;
            done[at] = true;
            var place = at == from ? start : corners[at];
            if (Vector2.DistanceSquared(place, end) < Vector2.DistanceSquared(nearest == from ? start : corners[nearest], end))
                nearest = at;
            for (var next = 0; next < best.Length; next++)
            {
                if (done[next])
                    continue;
                var step = at != from && next != to ? steps[at, next] : Step(place, next == to ? end : corners[next]);
                if (best[at] + step >= best[next])
                    continue;
                best[next] = best[at] + step;
                before[next] = at;
            }
        }
        var reached = best[to] < float.PositiveInfinity;
        for (var i = reached ? to : nearest; i != from; i = before[i])
            way.Add(i == to ? end : corners[i]);
        way.Reverse();
        return reached;
    }

    /// <summary>The nearest place where one can stand.</summary>
    public static Vector2 Nearest(Vector2 place)
    {
        Prepare();
        if (Strips.Count == 0 || Stands(place))
            return place;
        var (nearest, distance) = (place, float.PositiveInfinity);
        foreach (var strip in Strips)
        {
            var inside = strip.Area.Nearest(place);
            Try(inside);
            foreach (var block in blocks)
            {
                // straight out of the block to each of its sides
                Vector2 low = block.Corner(0, Clear), high = block.Corner(3, Clear);
                Try(inside with { X = low.X });
                Try(inside with { X = high.X });
                Try(inside with { Y = low.Y });
                Try(inside with { Y = high.Y });
            }
        }
        foreach (var corner in corners)
            Try(corner);
        return nearest;

        void Try(Vector2 other)
        {
            if (Vector2.Distance(place, other) is var away && away < distance && Stands(other))
                (nearest, distance) = (other, away);
        }
    }

    /// <summary>The floor's height there; of several the nearest to the present one.</summary>
    public static float Height(Vector2 place, float present)
    {
        var (height, difference) = (present, float.PositiveInfinity);
        foreach (var strip in Strips)
        {
            var there = strip.HeightAt(place);
            if (!strip.Area.Cuts(place, place, Touch, out _, out _) || MathF.Abs(there - present) >= difference)
                continue;
            height = there;
            difference = MathF.Abs(there - present);
        }
        return height;
    }

    static bool Stands(Vector2 place) => Free(place, place);

    /// <summary>Whether a straight way lies on strips all along and passes every block.</summary>
    static bool Free(Vector2 from, Vector2 to)
    {
        if (Strips.Count == 0)
            return true;
        foreach (var block in CollectionsMarshal.AsSpan(blocks))
            if (block.Cuts(from, to, Touch, out _, out _))
                return false;
        var reached = 0f;
        while (true)
        {
            var further = -1f;
            foreach (var strip in Strips)
                if (strip.Area.Cuts(from, to, Touch, out var first, out var last) && first <= reached)
                    further = Math.Max(further, last);
            if (further >= 1)
                return true;
            if (further <= reached)
                return false;
            reached = further;
        }
    }

    static float Step(Vector2 from, Vector2 to) => Free(from, to) ? Vector2.Distance(from, to) : float.PositiveInfinity;

    static void Prepare()
    {
        if (!Changed)
            return;
        Changed = false;
        blocks.Clear();
        corners.Clear();
        foreach (var strip in Strips)
            blocks.AddRange(strip.Blocked);
        foreach (var block in blocks)
            for (var i = 0; i < 4; i++)
                AddCorner(block.Corner(i, Clear));
        // where two strips meet, ways bend at the ends of their common side
        foreach (var one in Strips)
            foreach (var other in Strips)
                if (one != other)
                    for (var i = 0; i < 4; i++)
                        AddCorner(one.Area.Nearest(other.Area.Corner(i)));
        var count = corners.Count;
        steps = new float[count, count];
        for (var i = 0; i < count; i++)
            for (var j = 0; j < i; j++)
                steps[i, j] = steps[j, i] = Step(corners[i], corners[j]);
        best = new float[count + 2];
        before = new int[count + 2];
        done = new bool[count + 2];

        static void AddCorner(Vector2 corner)
        {
            if (Stands(corner) && !corners.Exists(c => Vector2.DistanceSquared(c, corner) < Touch))
                corners.Add(corner);
        }
    }
}
