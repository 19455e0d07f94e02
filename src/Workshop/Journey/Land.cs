using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>
/// What the pictures of a journey share. Everything is sculpted around the middle of a tile's upper face, a square on
/// its corner that reaches 1 along x and z, and photographed in its true size with its pivot there.
/// </summary>
public static class Land
{
    /// <summary>A soft round shadow, 1 wide.</summary>
    public static readonly Sprite Spot = Drawing.Sprite("LandSpot", 100, 100,
        d => d.Fill(Shape.Circle(35), Colour.Hex("27402A").WithAlpha(0.3f), 26), fineness: 1);

    /// <summary>The piece takes the model's own four colours instead of those of the crayons.</summary>
    internal static Clay Own(this Clay clay) => clay.Material(Crayons.Materials.Length);

    internal static Clay Own(this Clay clay, int colour) => clay.Paint(colour).Own();

    /// <param name="colours">Four, for the pieces that have their <see cref="Own(Clay)"/>.</param>
    internal static SceneNode Model(string name, Clay[] pieces, string colours, float gloss = 0.2f) =>
        new Prop(new Sculpture("Land" + name, pieces) { Coarseness = 1.5f }.Mesh(),
            [.. Crayons.Materials, Look(colours, gloss)])
            .Node();

    internal static Material Look(string colours, float gloss) =>
        new("Land" + colours) { Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex), Gloss = gloss };

    /// <summary>
    /// What stands on a tile, on a patch of shade. A true shadow would reach beyond the tile, and hang in the air at
    /// an island's edge.
    /// </summary>
    internal static Sprite Standing(string name, float width, float height, Func<SceneNode> model, float shade = 1.5f) =>
        Photographer.Sprite("Land" + name, () =>
        {
            var spot = new SceneNode("Shade", -0.08f, 0, 0.02f) { new SpriteRenderer(Spot) };
            spot.LocalEuler = new(90, 0, 0);
            spot.LocalScale = new(shade);
            return new(name) { model(), spot };
        }, width, height, Shots.Garden with { Pivot = new(0.5f, 42 / height) });

    /// <summary>Places on a disc that leave neither heaps nor holes.</summary>
    internal static IEnumerable<(int Number, Vector3 Place)> Strewn(int seed, int count, float radius) =>
        Enumerable.Range(0, count).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed * 1.7f);
            return (i, new Vector3(cos, 0, sin) * radius * MathF.Sqrt((i + 0.6f) / count));
        });

    /// <summary>A worn stone with a few flat sides, sunk a little into the ground.</summary>
    internal static Clay Boulder(int seed, float width, float height) => Join(width * 0.1f,
    [
        Egg(width * 0.56f, height * 0.85f, width * 0.5f).At(0, height * 0.22f, 0),
        .. Enumerable.Range(0, 6).Select(i => Block(2, 1, 2)
            .At(0, 0.5f + (i == 0 ? height * 0.72f : MathF.Min(width * 0.46f, height * 0.72f)), 0)
            .Turn(i == 0 ? 8 : 42 + Things.Vary(seed, i) * 30, i * 72 + seed * 50, 0)
            .At(0, height * 0.22f, 0)
            .Cut()),
        Block(3, 1, 3).At(0, -0.52f, 0).Soft(0.02f).Cut(),
    ]).Net(width * 0.05f);
}
