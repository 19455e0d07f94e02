using System.Runtime.CompilerServices;

namespace KAVRO.Workshop;

/// <summary>
/// A piece of clay, known by how far any point is from its surface (less than zero inside).
/// Shapes never change: each word said to one gives a new one.
/// </summary>
public sealed partial record Clay
{
    enum Role { Add, Cut, Keep, Seam, Dye }

    const float Far = 1e6f;

    /// <summary>The distance function of a single shape; a joined one has <see cref="parts"/> instead.</summary>
    Func<Vector3, float>? form;
    Clay[] parts = [];
    Role role;
    float soft = -1;
    float edge;
    int colour = -1;
    string bone = "";
    float grip = 1;
    bool apart;

    /// <summary>Holds all of the shape, without being much larger.</summary>
    public Box Bounds { get; private init; }

    internal float Cell { get; private init; }
    internal float Closeness { get; private init; } = 1;
    internal bool Bright { get; private init; }
    internal bool Loose { get; private init; }
    internal int Slot { get; private init; }
    internal Marking? Pattern { get; private init; }
    internal Marking? OtherPattern { get; private init; }
    internal Roll[] Rolls { get; private init; } = [];
    internal bool IsPrinted => Pattern != null || OtherPattern != null || Rolls.Length > 0;

    /// <summary>Half sizes, roundness and present place of a shape whose net is known without a search.</summary>
    internal (Vector3 Half, float Round, Func<Vector3, Vector3> Place)? Brick { get; private init; }

    /// <summary>Half of the thinnest place: the net must be finer than that.</summary>
    internal float Thin { get; private init; }

    Clay() { }

    Clay(Func<Vector3, float> form, Vector3 half, float thin)
    {
        this.form = form;
        Bounds = new(-half, half);
        Thin = thin;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Distance(Vector3 p)
    {
        if (form != null)
            return form(p);
        var d = Far;
        foreach (var part in parts)
            d = part.role switch
            {
                Role.Add => Meet(d, part.Distance(p), part.soft),
                Role.Cut => -Meet(-d, part.Distance(p), part.soft),
                Role.Keep => -Meet(-d, -part.Distance(p), part.soft),
                Role.Seam => new Vector2(d, part.Distance(p)).Length() - part.edge,
                _ => d,
            };
        return d;
    }

    /// <summary>The smaller distance; where both are alike, a little less, which fills the crease between two shapes.</summary>
    static float Meet(float a, float b, float soft)
    {
        var near = soft - MathF.Abs(a - b);
        if (near <= 0)
            return MathF.Min(a, b);
        near /= soft;
        return MathF.Min(a, b) - near * near * near * soft / 6;
    }

    /// <summary>
    /// Joins shapes into one skin. Each melts into those before it over the given width, or over its own
    /// (<see cref="Soft"/>); cuts and dyes work on what stands before them.
    /// </summary>
    public static Clay Join(float soft, params Clay[] parts)
    {
        parts = Array.ConvertAll(parts, p => p.soft >= 0 ? p : p with { soft = soft });
        var bounds = new Box(new(Far), new(-Far));
        foreach (var part in parts)
        {
            var bulge = new Vector3(part.soft / 6);
            if (part.role == Role.Add)
                bounds = new(Vector3.Min(bounds.Min, part.Bounds.Min - bulge), Vector3.Max(bounds.Max, part.Bounds.Max + bulge));
            else if (part.role is Role.Keep or Role.Seam)
            {
                var more = new Vector3(part.role == Role.Seam ? part.edge : 0);
                bounds = new(Vector3.Max(bounds.Min - more, part.Bounds.Min - more), Vector3.Min(bounds.Max + more, part.Bounds.Max + more));
            }
        }
        if (bounds.Min.X >= bounds.Max.X)
            throw new ArgumentException("Nothing to join: no shape adds clay here.");
        return new() { parts = parts, Bounds = bounds, Thin = parts.Min(p => p.role == Role.Add ? p.Thin : p.role == Role.Seam ? p.edge : Far) };
    }

    // Where it is

    public Clay At(float x, float y, float z) => At(new Vector3(x, y, z));

    public Clay At(Vector3 place) => Moved(f => p => f(p - place), v => v + place);

    /// <summary>Turns it about the origin, in degrees: about z, then x, then y. Say it before <c>At</c>.</summary>
    public Clay Turn(float x, float y, float z)
    {
        var turn = Engine.Turn.Euler(x, y, z);
        var back = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(turn));
        return Moved(f => p => f(Vector3.TransformNormal(p, back)), v => Vector3.Transform(v, turn));
    }

    public Clay Stretch(float x, float y, float z)
    {
        var by = new Vector3(x, y, z);
        var least = MathF.Min(x, MathF.Min(y, z));
        return Moved(f => p => f(p / by) * least, v => v * by) with { Thin = Thin * least };
    }

    /// <summary>The same thing in another size: its blends, borders and net grow and shrink with it.</summary>
    public Clay Scale(float by) => Stretch(by, by, by).ScaleWidths(by);

    Clay ScaleWidths(float by) => this with
    {
        Cell = Cell * by,
        parts = Array.ConvertAll(parts, p => p.ScaleWidths(by) with { soft = p.soft * by, edge = p.edge * by }),
    };

    /// <summary>The other half of a pair: left becomes right, also in the name of the bone.</summary>
    public Clay Mirror() => Moved(f => p => f(new(-p.X, p.Y, p.Z)), v => new(-v.X, v.Y, v.Z))
        .Each(s => s with { bone = s.bone.StartsWith("left") ? "right" + s.bone[4..] : s.bone });

    /// <summary>The shape and its mirror image on the other side.</summary>
    public Clay Twin() => Join(Math.Max(soft, 0), this with { role = Role.Add }, Mirror() with { role = Role.Add })
        with
        {
            role = role, soft = soft, edge = edge, colour = colour, apart = soft <= 0,
            Cell = Cell, Closeness = Closeness, Slot = Slot, Bright = Bright, Loose = Loose,
            Pattern = Pattern, OtherPattern = OtherPattern, Rolls = Rolls,
        };

    /// <summary>The pieces that it is made of: two for a pair.</summary>
    internal IEnumerable<Clay> Pieces => !apart ? [this]
        : parts.SelectMany(p => (p with
        {
            Cell = Cell, Closeness = Closeness, Slot = Slot, Bright = Bright, Loose = Loose,
            Pattern = Pattern, OtherPattern = OtherPattern, Rolls = Rolls,
        }).Pieces);

    // What is done to its surface

    /// <summary>Thicker by this much on all sides, with rounder edges: cloth over a body, for example.</summary>
    public Clay Grow(float by)
    {
        var more = new Vector3(by);
        var thin = form;
        return this with
        {
            form = thin == null ? null : p => thin(p) - by,
            parts = Array.ConvertAll(parts, p => p.role == Role.Dye ? p : p.Grow(p.role == Role.Cut ? -by : by)),
            Bounds = new(Bounds.Min - more, Bounds.Max + more),
            Thin = Thin + by,
            Brick = null,
        };
    }

    /// <summary>Only a wall of this thickness remains, its middle where the surface was.</summary>
    public Clay Hollow(float wall)
    {
        var more = new Vector3(wall / 2);
        return new Clay
        {
            form = p => MathF.Abs(Distance(p)) - wall / 2, Bounds = new(Bounds.Min - more, Bounds.Max + more), Thin = wall / 2,
            role = role, soft = soft, edge = edge, colour = colour, bone = bone,
            Cell = Cell, Closeness = Closeness, Slot = Slot, Bright = Bright, Loose = Loose,
        };
    }

    // How it takes part in a joined shape

    /// <summary>How wide it melts into the shapes before it.</summary>
    public Clay Soft(float width) => this with { soft = width };

    /// <summary>It is taken away from the shapes before it; with a colour of its own it paints the hole.</summary>
    public Clay Cut() => this with { role = Role.Cut };

    /// <summary>Only what lies within it remains of the shapes before it.</summary>
    public Clay Keep() => this with { role = Role.Keep };

    /// <summary>Only a cord remains, laid where its surface meets that of the shapes before it: a hem, a collar, a piping.</summary>
    public Clay Seam(float radius) => this with { role = Role.Seam, edge = radius };

    /// <summary>Adds no clay: it colours what lies within it, with a border this wide.</summary>
    public Clay Dye(int place, float border = 0.1f) => this with { role = Role.Dye, colour = place, edge = border };

    // What it is made of

    /// <summary>Which of the material's four colours it has.</summary>
    public Clay Paint(int place) => Each(s => s with { colour = place });

    /// <summary>The bone that it follows.</summary>
    public Clay On(string bone) => Each(s => s with { bone = bone });

    /// <summary>
    /// Its bone pulls only at what lies so many times nearer than usual: for a hand beside the hip, which must not take
    /// the hip along.
    /// </summary>
    public Clay Grip(float times) => Each(s => s with { grip = times });

    /// <summary>Which of the mesh's materials it takes. Only whole pieces of a sculpture have one.</summary>
    public Clay Material(int slot) => this with { Slot = slot };

    /// <summary>
    /// Neither takes nor gives corner shade: for what rests hidden and comes out, like eyelids, and for limbs that are
    /// lifted from the body that they are joined to.
    /// </summary>
    public Clay Unshaded() => this with { Bright = true };

    /// <summary>Gives no corner shade: for clothes and covers, which may be taken off.</summary>
    public Clay Removable() => this with { Loose = true };

    /// <summary>The width of a mesh of the net, where the usual one is too coarse or too fine.</summary>
    public Clay Net(float cell) => this with { Cell = cell };

    /// <summary>A camera comes so many times closer to it than to the rest of its sculpture: it is thinned the less.</summary>
    public Clay Closer(float times) => this with { Closeness = times };

    /// <summary>
    /// Strews the marks of patterns over it: one way for most materials, and another for those that ask for it
    /// (<see cref="Material.TakesOtherPattern"/>). Say it last.
    /// </summary>
    public Clay Marked(Marking? pattern, Marking? other) => this with { Pattern = pattern, OtherPattern = other };

    /// <summary>Lays patterns over it as woven cloth. Say it last.</summary>
    public Clay Woven(params Roll[] rolls) => this with { Rolls = rolls };

    Clay Each(Func<Clay, Clay> change) =>
        change(form != null ? this : this with { parts = Array.ConvertAll(parts, p => p.role == Role.Dye ? p : p.Each(change)) });

    Clay Moved(Func<Func<Vector3, float>, Func<Vector3, float>> way, Func<Vector3, Vector3> there)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        for (var i = 0; i < 8; i++)
        {
            var corner = there(new(
                (i & 1) == 0 ? Bounds.Min.X : Bounds.Max.X,
                (i & 2) == 0 ? Bounds.Min.Y : Bounds.Max.Y,
                (i & 4) == 0 ? Bounds.Min.Z : Bounds.Max.Z));
            min = Vector3.Min(min, corner);
            max = Vector3.Max(max, corner);
        }
        return this with
        {
            form = form == null ? null : way(form),
            parts = Array.ConvertAll(parts, p => p.Moved(way, there)),
            Brick = Brick is var (half, round, place) ? (half, round, v => there(place(v))) : null,
            Bounds = new(min, max),
        };
    }

    /// <summary>The place on the surface next to a point: for putting things on a skin.</summary>
    public Vector3 Nearest(Vector3 p)
    {
        for (var i = 0; i < 8; i++)
            p -= Normal(p, 0.01f) * Distance(p);
        return p;
    }

    /// <summary>The direction in which the distance grows.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal Vector3 Normal(Vector3 p, float e)
    {
        Vector3 a = new(e, -e, -e), b = new(-e, -e, e), c = new(-e, e, -e), d = new(e, e, e);
        var normal = a * Distance(p + a) + b * Distance(p + b) + c * Distance(p + c) + d * Distance(p + d);
        var length = normal.Length();
        return length > 1e-12f ? normal / length : Vector3.UnitY;
    }

    // What the net asks for

    internal float Softest => MathF.Max(soft, parts.Length == 0 ? 0 : parts.Max(p => p.Softest));

    /// <summary>The same shape as far as it matters within a box: parts that lie elsewhere are left out.</summary>
    internal Clay Near(Box box) => form != null ? this : this with
    {
        parts = [.. from part in parts
                    where part.role is Role.Keep or Role.Seam || part.Touches(part.Reach(box))
                    select part.Near(part.Reach(box))],
    };

    internal bool HasBrightParts => Array.Exists(parts, part => part.Bright || part.HasBrightParts);

    internal Clay WithoutBrightParts => form != null ? this : this with
    {
        parts = [.. from part in parts where !part.Bright select part.WithoutBrightParts],
    };

    /// <summary>A dye's soft border reaches beyond its shape.</summary>
    Box Reach(Box box) => role == Role.Dye ? new(box.Min - new Vector3(edge / 2), box.Max + new Vector3(edge / 2)) : box;

    internal bool Touches(Box box) =>
        Bounds.Min.X <= box.Max.X && Bounds.Max.X >= box.Min.X &&
        Bounds.Min.Y <= box.Max.Y && Bounds.Max.Y >= box.Min.Y &&
        Bounds.Min.Z <= box.Max.Z && Bounds.Max.Z >= box.Min.Z;

    /// <summary>How much of each colour a point of the surface has: nearer shapes count more, then come the dyes.</summary>
    internal Vector4 ColourAt(Vector3 p, float sharpness)
    {
        var mix = Vector4.Zero;
        Mix(p, sharpness, ref mix);
        return mix / (mix.X + mix.Y + mix.Z + mix.W + 1e-20f);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Mix(Vector3 p, float sharpness, ref Vector4 mix)
    {
        if (form != null)
        {
            if (role == Role.Add || colour >= 0 && role == Role.Cut)
                mix[Math.Max(colour, 0)] += MathF.Exp(-sharpness * MathF.Abs(form(p)));
            return;
        }
        foreach (var part in parts)
            if (part.role == Role.Dye)
            {
                var much = Math.Clamp(0.5f - part.Distance(p) / part.edge, 0, 1);
                much *= much * (3 - 2 * much);
                var whole = mix.X + mix.Y + mix.Z + mix.W;
                mix *= 1 - much;
                mix[part.colour] += whole * much;
            }
            else if (part.role is Role.Add or Role.Cut)
                part.Mix(p, sharpness, ref mix);
    }

    /// <summary>Adds up how much each bone pulls at a point.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void WeightsAt(Vector3 p, float sharpness, Dictionary<string, int> bones, Span<float> weights)
    {
        if (role != Role.Add)
            return;
        if (form == null)
            foreach (var part in parts)
                part.WeightsAt(p, sharpness, bones, weights);
        else if (bones.TryGetValue(bone, out var i))
            weights[i] += MathF.Exp(-sharpness * grip * MathF.Max(0, form(p)));
        else
            throw new InvalidOperationException($"No bone is named \"{bone}\".");
    }
}
