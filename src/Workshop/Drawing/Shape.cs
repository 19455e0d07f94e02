namespace KAVRO.Workshop;

/// <summary>
/// A flat shape: how far any point lies from its edge (less than 0 inside), and the box that holds it.
/// Lengths are units, angles degrees, counter-clockwise from the right.
/// </summary>
public sealed class Shape(Func<Vector2, float> distance, Vector2 min, Vector2 max)
{
    public Func<Vector2, float> Distance { get; } = distance;
    public Vector2 Min { get; } = min;
    public Vector2 Max { get; } = max;

    Shape(Func<Vector2, float> distance, Vector2 half) : this(distance, -half, half) { }

    // ---- to start from; all stand in the middle

    public static Shape Circle(float radius) => new(p => p.Length() - radius, new(radius));

    public static Shape Oval(float radiusX, float radiusY)
    {
        var radii = new Vector2(radiusX, radiusY);
        return new(p =>
        {
            var near = (p / radii).Length();
            var slope = (p / (radii * radii)).Length();
            return slope < 1e-6f ? -Math.Min(radiusX, radiusY) : near * (near - 1) / slope;
        }, radii);
    }

    public static Shape Box(float width, float height, float round = 0)
    {
        var half = new Vector2(width, height) / 2;
        round = Math.Min(round, Math.Min(half.X, half.Y));
        return new(p =>
        {
            var q = Vector2.Abs(p) - half + new Vector2(round);
            return Vector2.Max(q, Vector2.Zero).Length() + Math.Min(Math.Max(q.X, q.Y), 0) - round;
        }, half);
    }

    /// <summary>A stroke with round ends; with <paramref name="endWidth"/> it grows thinner or thicker on its way.</summary>
    public static Shape Line(float x1, float y1, float x2, float y2, float width, float? endWidth = null)
    {
        Vector2 a = new(x1, y1), b = new(x2, y2);
        float r1 = width / 2, r2 = (endWidth ?? width) / 2;
        var (along, length) = (b - a, (b - a).Length());
        // the cone that touches both end circles leans by this much against the line
        var lean = length > 0 ? Math.Clamp((r1 - r2) / length, -0.99f, 0.99f) : 0;
        var wide = MathF.Sqrt(1 - lean * lean);
        return new(p =>
        {
            if (length == 0)
                return (p - a).Length() - Math.Max(r1, r2);
            var far = Vector2.Dot(p - a, along) / length;
            var off = MathF.Abs((p.X - a.X) * along.Y - (p.Y - a.Y) * along.X) / length;
            var t = far * wide - off * lean;
            return t <= 0 ? (p - a).Length() - r1
                : t >= length * wide ? (p - b).Length() - r2
                : off * wide + far * lean - r1;
        }, Vector2.Min(a - new Vector2(r1), b - new Vector2(r2)), Vector2.Max(a + new Vector2(r1), b + new Vector2(r2)));
    }

    /// <summary>A part of a ring with round ends, drawn counter-clockwise from one angle to the other.</summary>
    public static Shape Arc(float radius, float from, float to, float width)
    {
        float middle = (from + to) / 2, half = Math.Abs(to - from) / 2;
        if (half >= 180)
            return Circle(radius).Ring(width);
        var axis = Direction(middle);
        var end = new Vector2(MathF.Cos(Radians(half)), MathF.Sin(Radians(half)));
        return new(p =>
        {
            // seen along the arc's middle, one half is the mirror of the other
            var q = new Vector2(Vector2.Dot(p, axis), MathF.Abs(p.X * axis.Y - p.Y * axis.X));
            var within = q.Y * end.X <= q.X * end.Y;
            return (within ? MathF.Abs(q.Length() - radius) : (q - end * radius).Length()) - width / 2;
        }, new(radius + width / 2));
    }

    /// <summary>A slice of a disc.</summary>
    public static Shape Slice(float radius, float from, float to)
    {
        var points = new List<(float, float)> { (0, 0) };
        for (var i = 0; i <= 24; i++)
        {
            var p = Direction(from + (to - from) * i / 24) * radius;
            points.Add((p.X, p.Y));
        }
        return Polygon(0, [.. points]);
    }

    /// <summary>Straight edges between the points; <paramref name="round"/> softens the outer corners.</summary>
    public static Shape Polygon(float round, params (float X, float Y)[] points)
    {
        var corners = Array.ConvertAll(points, p => new Vector2(p.X, p.Y));
        if (round > 0)
            return Filled(Shrunk(corners, round)).Grow(round);
        return Filled(corners);
    }

    /// <summary>A stroke that runs smoothly through all points.</summary>
    public static Shape Curve(float width, params (float X, float Y)[] points)
    {
        var line = Smoothed(points, closed: false);
        var pieces = line.Skip(1).Select((to, i) => new Piece(line[i], to)).ToArray();
        return new Shape(p =>
        {
            var nearest = float.MaxValue;
            foreach (ref readonly var piece in pieces.AsSpan())
                nearest = Math.Min(nearest, piece.DistanceSquared(p));
            return MathF.Sqrt(nearest);
        }, Lowest(line), Highest(line)).Grow(width / 2);
    }

    /// <summary>A soft closed shape whose edge runs through all points.</summary>
    public static Shape Blob(params (float X, float Y)[] points) => Filled(Smoothed(points, closed: true));

    public static Shape Star(int corners, float outer, float inner, float round)
    {
        var points = new (float, float)[corners * 2];
        for (var i = 0; i < points.Length; i++)
        {
            var p = Direction(90 + i * 180f / corners) * (i % 2 == 0 ? outer : inner);
            points[i] = (p.X, p.Y);
        }
        return Polygon(round, points);
    }

    /// <summary>A plump heart of this width, a little less high.</summary>
    public static Shape Heart(float width)
    {
        var half = Line(-0.235f, 0.17f, 0, -0.34f, 0.53f, 0.12f).Scale(width);
        return half + half.Flip();
    }

    /// <summary>Upright, with a tip at both ends.</summary>
    public static Shape Leaf(float width, float height, float round)
    {
        var half = new Vector2(width, height) / 2 - new Vector2(round);
        var radius = half.LengthSquared() / (2 * half.X);
        var off = radius - half.X;
        return new Shape(p =>
        {
            p = Vector2.Abs(p);
            var isAtTip = (p.Y - half.Y) * off > p.X * half.Y;
            return isAtTip ? (p - new Vector2(0, half.Y)).Length() : (p + new Vector2(off, 0)).Length() - radius;
        }, half).Grow(round);
    }

    /// <summary>A drop with its tip up.</summary>
    public static Shape Drop(float radius, float height) => Line(0, radius - height / 2, 0, height / 2 - 1, radius * 2, 2);

    // ---- to join them

    public static Shape operator +(Shape a, Shape b) =>
        new(p => Math.Min(a.Distance(p), b.Distance(p)), Vector2.Min(a.Min, b.Min), Vector2.Max(a.Max, b.Max));

    public static Shape operator -(Shape a, Shape b) => new(p => Math.Max(a.Distance(p), -b.Distance(p)), a.Min, a.Max);

    public static Shape operator &(Shape a, Shape b) =>
        new(p => Math.Max(a.Distance(p), b.Distance(p)), Vector2.Max(a.Min, b.Min), Vector2.Min(a.Max, b.Max));

    /// <summary>Joined like two pieces of clay: <paramref name="blend"/> is how wide the seam is filled.</summary>
    public Shape Join(Shape other, float blend) => new(p =>
    {
        float a = Distance(p), b = other.Distance(p);
        var h = Math.Max(blend - MathF.Abs(a - b), 0) / blend;
        return Math.Min(a, b) - h * h * blend / 4;
    }, Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    // ---- to place and change them

    public Shape At(float x, float y)
    {
        var by = new Vector2(x, y);
        return new(p => Distance(p - by), Min + by, Max + by);
    }

    /// <summary>Turned counter-clockwise around the middle of the picture.</summary>
    public Shape Turn(float degrees)
    {
        var axis = Direction(degrees);
        Vector2 Forth(Vector2 p) => new(p.X * axis.X - p.Y * axis.Y, p.X * axis.Y + p.Y * axis.X);
        Vector2[] corners = [Forth(Min), Forth(Max), Forth(new(Min.X, Max.Y)), Forth(new(Max.X, Min.Y))];
        return new(p => Distance(new(p.X * axis.X + p.Y * axis.Y, p.Y * axis.X - p.X * axis.Y)), Lowest(corners), Highest(corners));
    }

    public Shape Scale(float by) => new(p => Distance(p / by) * by, Min * by, Max * by);

    public Shape Stretch(float x, float y)
    {
        var by = new Vector2(x, y);
        return new(p => Distance(p / by) * Math.Min(x, y), Min * by, Max * by);
    }

    /// <summary>Left becomes right.</summary>
    public Shape Flip() => new(p => Distance(new(-p.X, p.Y)), new(-Max.X, Min.Y), new(-Min.X, Max.Y));

    /// <summary>The shape and its mirror image on the other side.</summary>
    public Shape Mirror() => this + Flip();

    /// <summary>The shape several times around the middle.</summary>
    public Shape Around(int times)
    {
        var all = this;
        for (var i = 1; i < times; i++)
            all += Turn(i * 360f / times);
        return all;
    }

    /// <summary>Thicker on all sides, thinner for less than 0; corners grow round.</summary>
    public Shape Grow(float by) => new(p => Distance(p) - by, Min - new Vector2(by), Max + new Vector2(by));

    /// <summary>A line of this width along the edge.</summary>
    public Shape Ring(float width) => new(p => MathF.Abs(Distance(p)) - width / 2, Min - new Vector2(width / 2), Max + new Vector2(width / 2));

    static float Radians(float degrees) => degrees * MathF.PI / 180;
    static Vector2 Direction(float degrees) => new(MathF.Cos(Radians(degrees)), MathF.Sin(Radians(degrees)));
    static Vector2 Lowest(Vector2[] points) => points.Aggregate(Vector2.Min);
    static Vector2 Highest(Vector2[] points) => points.Aggregate(Vector2.Max);

    /// <summary>A piece of a line, with what each look at it needs.</summary>
    readonly struct Piece(Vector2 from, Vector2 to)
    {
        readonly Vector2 from = from;
        readonly Vector2 along = to - from;
        readonly Vector2 alongPerLength = (to - from) / Math.Max((to - from).LengthSquared(), 1e-9f);
        readonly float top = to.Y;
        readonly float slant = (to.X - from.X) / (to.Y - from.Y);

        public float DistanceSquared(Vector2 p) =>
            (p - from - along * Math.Clamp(Vector2.Dot(p - from, alongPerLength), 0, 1)).LengthSquared();

        /// <summary>Whether the way from a point to the right meets it.</summary>
        public bool IsRightOf(Vector2 p) => from.Y > p.Y != top > p.Y && p.X < slant * (p.Y - from.Y) + from.X;
    }

    static Shape Filled(Vector2[] corners)
    {
        var pieces = corners.Select((to, i) => new Piece(corners[(i + corners.Length - 1) % corners.Length], to)).ToArray();
        return new(p =>
        {
            var nearest = float.MaxValue;
            var inside = false;
            foreach (ref readonly var piece in pieces.AsSpan())
            {
                nearest = Math.Min(nearest, piece.DistanceSquared(p));
                inside ^= piece.IsRightOf(p);
            }
            return inside ? -MathF.Sqrt(nearest) : MathF.Sqrt(nearest);
        }, Lowest(corners), Highest(corners));
    }

    /// <summary>Every edge moved inwards, so that growing by the same amount gives the old size with round corners.</summary>
    static Vector2[] Shrunk(Vector2[] corners, float by)
    {
        var turning = 0f;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
            turning += corners[j].X * corners[i].Y - corners[i].X * corners[j].Y;
        var inwards = turning > 0 ? 1 : -1;
        var moved = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var before = Vector2.Normalize(corners[i] - corners[(i + corners.Length - 1) % corners.Length]);
            var after = Vector2.Normalize(corners[(i + 1) % corners.Length] - corners[i]);
            Vector2 n1 = new Vector2(-before.Y, before.X) * inwards, n2 = new Vector2(-after.Y, after.X) * inwards;
            moved[i] = corners[i] + (n1 + n2) * (by / Math.Max(1 + Vector2.Dot(n1, n2), 0.05f));
        }
        return moved;
    }

    static Vector2[] Smoothed((float X, float Y)[] points, bool closed)
    {
        const int steps = 8;
        Vector2 Point(int i)
        {
            var (x, y) = points[closed ? (i + points.Length) % points.Length : Math.Clamp(i, 0, points.Length - 1)];
            return new(x, y);
        }
        var spans = closed ? points.Length : points.Length - 1;
        var line = new List<Vector2>();
        for (var i = 0; i < spans; i++)
            for (var s = 0; s < steps; s++)
            {
                Vector2 a = Point(i - 1), b = Point(i), c = Point(i + 1), d = Point(i + 2);
                var t = s / (float)steps;
                line.Add(0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        if (!closed)
            line.Add(Point(points.Length - 1));
        return [.. line];
    }
}
