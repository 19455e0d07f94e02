#pragma warning disable RS0030 // the marks lie where they lay, whatever the game draws

namespace KAVRO.Workshop;

/// <summary>
/// Strews the single marks of a pattern over a skin: the large ones first, and each only where it lies whole on the
/// first colour, clear of the others and of creases. All nets of one shape get the same marks, however they are thinned.
/// </summary>
/// <param name="Sizes">Half width and half height of a mark, and how many places are tried for it.</param>
public sealed record Marking(params (float Width, float Height, int Tries)[] Sizes)
{
    /// <summary>Shade below this is a crease.</summary>
    const byte Crease = 205;

    /// <summary>So much of the first colour a vertex must have.</summary>
    const byte Whole = 250;

    /// <summary>So near to the middle line a mirrored mark is put on it, and lies alone.</summary>
    const float Middle = 0.1f;

    /// <summary>Skin that rises so far above a mark is a fold.</summary>
    const float Rise = 0.12f;

    /// <summary>What is left free around a mark.</summary>
    public float Gap { get; init; } = 0.12f;

    /// <summary>Cosine of the angle by which skin may bend under a mark: on a thin limb a large one is no longer seen whole.</summary>
    public float MostBent { get; init; } = -1;

    /// <summary>Degrees by which marks may lean.</summary>
    public float Lean { get; init; }

    /// <summary>Each has a twin on the other side of the body, or lies in the middle.</summary>
    public bool Mirrored { get; init; }

    /// <summary>Which way is up on the marks, at a place with this normal.</summary>
    public Func<Vector3, Vector3, Vector3> Up { get; init; } = (_, _) => Vector3.UnitY;

    /// <summary>Where none may lie.</summary>
    public Func<Vector3, bool> Spared { get; init; } = _ => false;

    /// <param name="skin">The net before it is thinned.</param>
    internal Mark[] Strew(List<Vertex> skin)
    {
        var chance = new Random(7);
        var order = Enumerable.Range(0, skin.Count).ToArray();
        chance.Shuffle(order);
        var taken = skin.ConvertAll(v => v.Palette.A < Whole || v.Crease < Crease || Spared(v.Position));
        var marks = new List<Mark>();
        var next = 0;
        foreach (var (width, height, tries) in Sizes)
            for (var i = 0; i < tries && skin.Count > 0; i++)
            {
                var at = order[next++ % order.Length];
                var lean = (chance.NextSingle() * 2 - 1) * Lean;
                var kind = chance.Next(Patterns.MarksInPicture);
                if (taken[at])
                    continue;
                var mark = Mark.On(skin[at], Up(skin[at].Position, skin[at].Normal), lean, new(width, height), kind);
                if (!Mirrored)
                    Claim(skin, taken, marks, mark);
                else if (MathF.Abs(mark.Place.X) < Middle)
                    Claim(skin, taken, marks, mark.Centred());
                else
                    Claim(skin, taken, marks, mark, mark.Mirror());
            }
        return [.. marks];
    }

    /// <summary>Lays on all of them, if there is room.</summary>
    void Claim(List<Vertex> skin, List<bool> taken, List<Mark> marks, params ReadOnlySpan<Mark> more)
    {
        var within = new HashSet<int>();
        foreach (var mark in more)
        {
            var reach = MathF.Max(mark.Radii.X, mark.Radii.Y) + Gap;
            var grown = mark with { Radii = mark.Radii + new Vector2(Gap) };
            for (var i = 0; i < skin.Count; i++)
            {
                if (Vector3.DistanceSquared(skin[i].Position, mark.Place) > reach * reach
                    || grown.Unrolled(skin[i].Position, skin[i].Normal, out var follows).LengthSquared() > 1 || !follows)
                    continue;
                if (taken[i] || !within.Add(i)
                    || Vector3.Dot(skin[i].Normal, mark.Normal) < MostBent
                    || Vector3.Dot(skin[i].Position - mark.Place, mark.Normal) > Rise)
                    return;
            }
        }
        foreach (var i in within)
            taken[i] = true;
        marks.AddRange(more);
    }
}

/// <summary>An oval on a skin, wrapped round it like a sticker.</summary>
/// <param name="Kind">Which of its picture's marks it shows.</param>
readonly record struct Mark(Vector3 Place, Vector3 Normal, Vector3 Right, Vector3 Up, Vector2 Radii, int Kind)
{
    /// <summary>Cosine of the angle up to which skin may bend away under it.</summary>
    const float Behind = -0.9f;

    /// <summary>How far skin may lie off the round that it should follow, before it belongs to something else.</summary>
    const float Off = 0.3f;

    public static Mark On(Vertex vertex, Vector3 up, float lean, Vector2 radii, int kind)
    {
        var right = Vector3.Cross(up, vertex.Normal);
        if (right.LengthSquared() < 0.01f)
            right = Vector3.Cross(Vector3.UnitZ, vertex.Normal);
        var leaning = Quaternion.CreateFromAxisAngle(vertex.Normal, lean * MathF.PI / 180);
        return On(vertex.Position, vertex.Normal, Vector3.Transform(Vector3.Normalize(right), leaning), radii, kind);
    }

    static Mark On(Vector3 place, Vector3 normal, Vector3 right, Vector2 radii, int kind) =>
        new(place, normal, right, Vector3.Cross(normal, right), radii, kind);

    public Mark Mirror()
    {
        var over = new Vector3(-1, 1, 1);
        return this with { Place = Place * over, Normal = Normal * over, Right = Right * over, Up = Up * over };
    }

    public Mark Centred() => On(Place with { X = 0 }, Vector3.Normalize(Normal with { X = 0 }), Vector3.UnitX, Radii, Kind);

    /// <summary>Where a point of the skin lies in it, with the rim at 1.</summary>
    /// <param name="follows">Whether it is the same skin; if not, the place is a guess.</param>
    public Vector2 Unrolled(Vector3 place, Vector3 normal, out bool follows)
    {
        var facing = Math.Clamp(Vector3.Dot(normal, Normal), Behind, 1);
        var off = place - Place;
        var height = Vector3.Dot(off, Normal);
        var flat = off - Normal * height;
        var bend = normal - Normal * facing;
        var sine = bend.Length();
        if (sine > 0.02f)
        {
            // on a round skin the way along it is longer than it looks from above
            var way = bend / sine;
            var angle = MathF.Acos(facing);
            var along = Vector3.Dot(flat, way);
            height += along * MathF.Tan(angle / 2);
            flat += way * along * (angle / MathF.Sin(angle) - 1);
        }
        follows = facing > Behind && MathF.Abs(height) < Off;
        return new(Vector3.Dot(flat, Right) / Radii.X, Vector3.Dot(flat, Up) / Radii.Y);
    }
}
