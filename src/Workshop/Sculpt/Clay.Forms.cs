namespace KAVRO.Workshop;

/// <summary>
/// The lumps to begin with, each around the origin. Sizes are whole widths, radii are radii.
/// With <c>using static KAVRO.Workshop.Clay;</c> a stool reads: <c>Drum(1, 0.3f).At(0, 2, 0)</c> and three limbs.
/// </summary>
public sealed partial record Clay
{
    public static Clay Ball(float radius) => new(p => p.Length() - radius, new(radius), radius);

    /// <summary>A ball with three radii.</summary>
    public static Clay Egg(float x, float y, float z)
    {
        var radii = new Vector3(x, y, z);
        var least = MathF.Min(x, MathF.Min(y, z));
        return new(p =>
        {
            var a = p / radii;
            var near = a.Length();
            var steep = (a / radii).Length();
            return steep < 1e-6f ? -least : MathF.Max(near * (near - 1) / steep, -least);
        }, radii, least);
    }

    /// <summary>A box with generous round edges; left out, they take 0.3 of the smallest side.</summary>
    public static Clay Block(float width, float height, float depth, float round = -1)
    {
        var half = new Vector3(width, height, depth) / 2;
        var least = MathF.Min(half.X, MathF.Min(half.Y, half.Z));
        if (round < 0)
            round = least * 0.6f;
        round = Math.Clamp(round, least * 0.02f, least);
        var core = half - new Vector3(round);
        return new(p =>
        {
            var q = Vector3.Abs(p) - core;
            return Vector3.Max(q, Vector3.Zero).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0) - round;
        }, half, MathF.Min(least, MathF.Max(round * 1.5f, least * 0.3f))) { Brick = (half, round, v => v) };
    }

    /// <summary>A block with full cheeks: thick in the middle, flat at its seam. Height is that of the middle.</summary>
    public static Clay Cushion(float width, float height, float depth)
    {
        var half = new Vector3(width, height, depth) / 2;
        var round = half.Y * 0.45f;
        return new(p =>
        {
            float x = Math.Clamp(p.X / half.X, -1, 1), z = Math.Clamp(p.Z / half.Z, -1, 1);
            var full = MathF.Sqrt((1 - x * x * x * x) * (1 - z * z * z * z));
            var q = new Vector3(MathF.Abs(p.X) - half.X + round, MathF.Abs(p.Y) - (half.Y - round) * full, MathF.Abs(p.Z) - half.Z + round);
            return (Vector3.Max(q, Vector3.Zero).Length() + MathF.Min(MathF.Max(q.X, MathF.Max(q.Y, q.Z)), 0) - round) * 0.8f;
        }, half, half.Y * 0.5f) { Brick = (half, round, v => v) };
    }

    /// <summary>From one ball to another.</summary>
    public static Clay Limb(Vector3 from, Vector3 to, float radius, float endRadius = -1)
    {
        if (endRadius < 0)
            endRadius = radius;
        Vector3 way = to - from, r1 = new(radius), r2 = new(endRadius);
        var length2 = way.LengthSquared();
        var thinner = radius - endRadius;
        var flank2 = length2 - thinner * thinner;
        if (flank2 <= 0)
            return radius > endRadius ? Ball(radius).At(from) : Ball(endRadius).At(to);
        return new()
        {
            form = p =>
            {
                var q = p - from;
                var along = Vector3.Dot(q, way);
                var beyond = along - length2;
                var aside = (q * length2 - way * along).LengthSquared();
                var ahead = beyond * beyond * length2;
                var k = MathF.Sign(thinner) * thinner * thinner * aside;
                if (MathF.Sign(beyond) * flank2 * ahead > k)
                    return MathF.Sqrt(aside + ahead) / length2 - endRadius;
                var behind = along * along * length2;
                if (MathF.Sign(along) * flank2 * behind < k)
                    return MathF.Sqrt(aside + behind) / length2 - radius;
                return (MathF.Sqrt(aside * flank2 / length2) + along * thinner) / length2 - radius;
            },
            Bounds = new(Vector3.Min(from - r1, to - r2), Vector3.Max(from + r1, to + r2)),
            Thin = MathF.Min(radius, endRadius),
        };
    }

    /// <summary>A bent limb through all of the points, as thick as told at its two ends.</summary>
    public static Clay Tube(float radius, float endRadius, params Vector3[] points)
    {
        const int steps = 6;
        var line = new Vector3[(points.Length - 1) * steps + 1];
        for (var i = 0; i < line.Length; i++)
        {
            var (at, t) = (i / steps, i % steps / (float)steps);
            Vector3 Point(int n) => n < 0 ? points[0] * 2 - points[1]
                : n < points.Length ? points[n] : points[^1] * 2 - points[^2];
            line[i] = t == 0 ? points[at] : CatmullRom(Point(at - 1), Point(at), Point(at + 1), Point(at + 2), t);
        }
        var thick = new Vector3(MathF.Max(radius, endRadius));
        return new()
        {
            form = p =>
            {
                var least = Far;
                for (var i = 1; i < line.Length; i++)
                {
                    Vector3 a = line[i - 1], way = line[i] - a;
                    var t = Math.Clamp(Vector3.Dot(p - a, way) / way.LengthSquared(), 0, 1);
                    var r = radius + (endRadius - radius) * (i - 1 + t) / (line.Length - 1);
                    least = MathF.Min(least, (p - a - way * t).Length() - r);
                }
                return least;
            },
            Bounds = new(line.Aggregate(Vector3.Min) - thick, line.Aggregate(Vector3.Max) + thick),
            Thin = MathF.Min(radius, endRadius),
        };
    }

    /// <summary>A ring lying flat, like one for swimming.</summary>
    public static Clay Ring(float radius, float thick) =>
        new(p => new Vector2(new Vector2(p.X, p.Z).Length() - radius, p.Y).Length() - thick,
            new(radius + thick, thick, radius + thick), thick);

    /// <summary>An upright drum, tub or cone.</summary>
    public static Clay Drum(float radius, float height, float topRadius = -1, float round = -1)
    {
        if (topRadius < 0)
            topRadius = radius;
        var least = MathF.Min(height / 2, MathF.Max(radius, topRadius));
        if (round < 0)
            round = least * 0.4f;
        float wide = radius - round, narrow = topRadius - round, high = height / 2 - round;
        return Lathe(Shape.Polygon(0, (-1, -high), (wide, -high), (narrow, high), (-1, high)).Grow(round))
            with { Thin = MathF.Min(least, MathF.Max(round * 1.5f, least * 0.3f)) };
    }

    /// <summary>
    /// Turned on a lathe: one half of the outline, whose x is the distance from the axis. A line gives a vase or
    /// a bowl with a wall, an area that reaches past the axis gives a solid thing.
    /// </summary>
    public static Clay Lathe(Shape half) =>
        new(p => half.Distance(new(new Vector2(p.X, p.Z).Length(), p.Y)), Vector3.Zero, Thickness(half))
        {
            Bounds = new(new(-half.Max.X, half.Min.Y, -half.Max.X), new(half.Max.X, half.Max.Y, half.Max.X)),
        };

    /// <summary>A flat shape standing upright, given a thickness and round edges.</summary>
    public static Clay Slab(Shape front, float thick, float round = -1)
    {
        if (round < 0)
            round = thick * 0.3f;
        round = MathF.Min(round, thick / 2);
        return new(p =>
        {
            var q = new Vector2(front.Distance(new(p.X, p.Y)) + round, MathF.Abs(p.Z) - thick / 2 + round);
            return Vector2.Max(q, Vector2.Zero).Length() + MathF.Min(MathF.Max(q.X, q.Y), 0) - round;
        }, Vector3.Zero, MathF.Min(thick / 2, Thickness(front)))
        {
            Bounds = new(new(front.Min, -thick / 2), new(front.Max, thick / 2)),
        };
    }

    /// <summary>About half of the width of a flat shape where it is broadest.</summary>
    static float Thickness(Shape shape)
    {
        var deepest = 0f;
        for (var i = 0; i < 400; i++)
            deepest = MathF.Min(deepest, shape.Distance(shape.Min + (shape.Max - shape.Min) * new Vector2(i % 20 + 0.5f, i / 20 + 0.5f) / 20));
        return -deepest;
    }

    static Vector3 CatmullRom(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
