using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// A clay stage that is photographed straight from the front, so x and y are those of the picture, in scene units.
/// The ground and all on it lean towards the camera; at depth 0 the ground lies exactly on its line.
/// What reaches over a side of the picture must come back at the other one: see <see cref="Row"/>.
/// </summary>
sealed class Diorama(int seed, Colour haze)
{
    const float Lean = 12;

    static readonly Sprite halo = Drawing.Sprite("DioramaHalo", 100, 100, d => d.Fill(Shape.Circle(24), Colour.White, 50));
    static readonly Sprite veil = Drawing.Sprite("DioramaVeil", 100, 100, d => d
        .Fill(Shape.Box(120, 100), (Colour.Clear, Colour.White)), fineness: 1);

    /// <summary>What tall things take of the ground, as x and depth: nothing is scattered there.</summary>
    readonly List<(Vector2 Middle, Vector2 Half)> taken = [];
    int draws;

    public SceneNode Node { get; } = new("Diorama");

    /// <summary>After this length rows repeat.</summary>
    public float Width { get; init; } = Scenery.Length;

    /// <summary>The height of the ground line in the middle, and how much it rises for each unit to the right.</summary>
    public float Line { get; init; }
    public float Slope { get; init; }

    /// <summary>How much is lost in the haze at depth 0, and how much more with each unit of depth.</summary>
    public float Haze { get; init; }
    public float HazePerUnit { get; init; } = 0.028f;

    /// <summary>Stands a thing on the ground, or so much above it.</summary>
    public void Stand(Miniature thing, float x, float depth, float size = 1, float lift = 0)
    {
        var place = Vector3.Transform(new Vector3(0, lift, depth), Turn.Euler(-Lean, 0, 0));
        Put(thing, place + new Vector3(x, Line + Slope * x, 0), size, Lean, depth);
        var extent = thing.Mesh.Bounds.Size * Vector3.Abs(thing.Proportions) * size;
        if (extent.Y > 1.8f && !thing.IsGround)
            taken.Add((new(x, depth), new Vector2(extent.X, extent.Z) / 2));
    }

    /// <summary>Hangs a thing at a place of the picture, upright.</summary>
    public void Hang(Miniature thing, float x, float y, float depth = 0, float size = 1) =>
        Put(thing, new(x, y, depth), size, 0, depth);

    /// <summary>Evenly along the ground and beyond both sides, where the neighbouring pictures carry it on.</summary>
    public void Row(Miniature thing, int count, float depth, float size = 1, float lift = 0, float uneven = 0.2f,
        float shift = 0)
    {
        for (var i = -2; i <= count + 1; i++)
        {
            var growth = 1 + (Vary(count, (i + 2 * count) % count) * 2 - 1) * uneven;
            Stand(thing, ((i + shift) / count - 0.5f) * Width, depth, size * growth, lift);
        }
    }

    /// <summary>Here and there on the ground between two depths, clear of the sides.</summary>
    public void Scatter(Miniature thing, int count, float near, float far, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            var place = new Vector2(Spread(i, count, Width - 2.4f), Between(near, far));
            if (!taken.Exists(spot => Vector2.LessThanAll(Vector2.Abs(place - spot.Middle), spot.Half)))
                Stand(Either(thing), place.X, place.Y, size * Between(0.75f, 1.2f));
        }
    }

    /// <summary>Here and there in the ground's front face, between two heights.</summary>
    public void Embed(Miniature thing, int count, float depth, float high, float low, float size = 1)
    {
        for (var i = 0; i < count; i++)
            Stand(Either(thing), Spread(i, count, Width - 1.6f), depth, size * Between(0.6f, 1.3f), Between(low, high));
    }

    /// <summary>Here and there in a rectangle around a place of the picture.</summary>
    public void Sprinkle(Miniature thing, int count, Vector2 middle, Vector2 span, float depth, float size = 1)
    {
        for (var i = 0; i < count; i++)
        {
            // the golden ratio leaves neither clumps nor holes
            var up = (i * 0.618f + Between(0, 0.15f)) % 1 - 0.5f;
            Hang(Either(thing), middle.X + Spread(i, count, span.X), middle.Y + up * span.Y, depth,
                size * Between(0.6f, 1.25f));
        }
    }

    /// <summary>A layer of ground between two depths, whose top is so far above the line; endless unless told its ends.</summary>
    public void Layer(string colour, float near, float far, float top, float thick, float left = -20, float right = 20)
    {
        var size = new Vector3(right - left, thick, far - near);
        var block = new Miniature(FormattableString.Invariant($"Layer{size.X:0.00}x{size.Y:0.00}x{size.Z:0.00}"), colour,
            Clay.Block(size.X, size.Y, size.Z, Math.Min(0.25f, thick / 2)).Unshaded()) { IsGround = true };
        var body = new SceneNode("Block", (left + right) / 2, top - thick / 2, (near + far) / 2)
        {
            new MeshRenderer(block.Mesh, block.Material(haze, Lost(near))),
        };
        var leaning = new SceneNode("Leaning") { body };
        leaning.LocalEuler = new(-Lean, 0, 0);
        var layer = new SceneNode("Layer", 0, Line) { leaning };
        var angle = MathF.Atan(Slope);
        layer.LocalEuler = new(0, 0, float.RadiansToDegrees(angle));
        // so that its edges meet those of level ground
        layer.LocalScale = new(1, MathF.Cos(angle), 1);
        Node.Add(layer);
    }

    /// <summary>A soft hem with so many drops to a picture, all along the ground: turf or snow that hangs over its edge.</summary>
    public void Fringe(string colour, int count, float depth, float lift, float radius)
    {
        var reach = Width / 2 + 1;
        var hem = Clay.Join(radius * 1.6f, [
            Clay.Limb(new(-reach, -reach * Slope, 0), new(reach, reach * Slope, 0), radius),
            .. Enumerable.Range(-1, count + 3).Select(i =>
            {
                var x = ((float)i / count - 0.5f) * Width;
                var drop = 0.6f + 0.6f * Vary(count + 1, (i + count) % count);
                return Clay.Egg(radius * 1.1f, radius, radius * 0.8f).At(x, x * Slope - radius * drop, 0);
            }),
        ]).Unshaded().Net(radius * 0.25f);
        var name = FormattableString.Invariant($"Fringe{count}x{radius:0.00}x{Slope:0.00}");
        var fringe = new Miniature(name, colour, hem).Glowing(0.3f);
        Hang(fringe, 0, Above(0, depth, lift), depth);
    }

    /// <summary>A soft light; its colour tells its strength.</summary>
    public void Halo(string colour, float x, float y, float depth, float width, float? height = null, float roll = 0) =>
        Flat(halo, colour, new(x, y, depth), new(width, height ?? width), roll);

    /// <summary>Mist all along the picture, thickest at one height and gone at another.</summary>
    public void Mist(string colour, float thickAt, float goneAt, float depth) =>
        Flat(veil, colour, new(0, (thickAt + goneAt) / 2, depth), new(Width * 2, goneAt - thickAt), 0);

    /// <summary>The height in the picture of what is so far above the ground there.</summary>
    public float Above(float x, float depth, float lift) =>
        Line + Slope * x + Vector3.Transform(new Vector3(0, lift, depth), Turn.Euler(-Lean, 0, 0)).Y;

    public float Between(float least, float most) => least + (most - least) * Vary(seed, draws++);

    float Spread(int index, int count, float span) => ((index + Between(0.1f, 0.9f)) / count - 0.5f) * span;

    Miniature Either(Miniature thing) => Between(0, 1) < 0.5f ? thing : thing.Flipped();

    float Lost(float depth) => Math.Clamp(Haze + Math.Max(0, depth) * HazePerUnit, 0, 0.92f);

    void Put(Miniature thing, Vector3 place, float size, float lean, float depth)
    {
        var node = new SceneNode(thing.Mesh.Name) { new MeshRenderer(thing.Mesh, thing.Material(haze, Lost(depth))) };
        node.LocalPosition = place;
        node.LocalRotation = Turn.Euler(-lean, 0, 0) * Turn.Euler(0, 0, thing.Roll) * Turn.Euler(0, thing.Yaw, 0);
        node.LocalScale = thing.Proportions * size;
        Node.Add(node);
    }

    void Flat(Sprite sprite, string colour, Vector3 place, Vector2 size, float roll)
    {
        var node = new SceneNode(sprite.Name) { new SpriteRenderer(sprite) { Colour = Colour.Hex(colour) } };
        node.LocalPosition = place;
        node.LocalEuler = new(0, 0, roll);
        node.LocalScale = new(size, 1);
        Node.Add(node);
    }
}
