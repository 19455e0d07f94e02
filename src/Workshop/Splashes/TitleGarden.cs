/*
 * Builds the scenery around the launcher's dog as separate props, pairing a mesh with the material
 * that draws it. The meadow is a flat floor, while the hills, clouds and fence are modelled in
 * clay and meshed by a Sculpture. No prop is kept here: a second call goes through the whole
 * construction again.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>What stands around the dog when the game opens.</summary>
public static class TitleGarden
{
    public static Prop Meadow() => new(FlatMesh.Floor("LauncherMeadow", 120, 90), new Material("LauncherMeadow")
    {
        Palette = [Colour.Hex("A9DD7C")], Pattern = Patterns.Meadow("7FC05E"), PatternScale = 0.11f, Gloss = 0.1f, CastsShadow = false,
    });

    public static Prop Hills() => new(new Sculpture("LauncherHills",
        Hill(-18, 52, 50, 11).In(Mint),
        Hill(20, 56, 56, 14).In(Mint),
        Hill(3, 40, 44, 7).In(Leaf)).Mesh(), Crayons.Shadowless);

    public static Prop Clouds() => new(
        new Sculpture("LauncherClouds", Cloud(-9, 13.2f, 1), Cloud(10, 24.5f, 1.3f), Cloud(-20, 25, 1.2f)).Mesh(),
        new Material("LauncherClouds") { Palette = [Colour.White], Gloss = 0, CastsShadow = false, Emission = new(1, 1, 1, 0.35f) });

    /// <summary>
    /// Radii and offsets grow with size, but the blend of 0.8 and the Net of 0.5 do not. At size
    /// 1.3 the largest ball has radius 2.86 and its right neighbour sits at x 3.12.
    /// </summary>
    static Clay Cloud(float x, float y, float size) => Join(0.8f,
        Ball(2.2f * size),
        Ball(1.6f * size).At(2.4f * size, -0.5f, 0),
        Ball(1.5f * size).At(-2.3f * size, -0.6f, 0),
        Ball(1 * size).At(4 * size, -0.9f, 0)).Net(0.5f).At(x, y, 45);

    /// <summary>
    /// Nine boards, i from -4 to 4, stand from x -3.68 to 3.68. They are turned before they are
    /// moved, so a board tilts about its own foot; a Vary of 0.7 gives 1 degree.
    /// </summary>
    public static Prop Fence() => new(new Sculpture("LauncherFence",
    [
        .. Enumerable.Range(-4, 9).Select(i => Slab(Shape.Polygon(0.16f, (-0.26f, 0), (0.26f, 0), (0.26f, 2.1f), (0, 2.5f), (-0.26f, 2.1f)), 0.3f)
            .Turn(0, 0, (Vary(3, i + 9) - 0.5f) * 5).At(i * 0.92f, 0, -2.2f).In(White)),
        Block(9, 0.34f, 0.2f).At(0, 1.5f, -1.95f).In(Cream), Block(9, 0.34f, 0.2f).At(0, 0.7f, -1.95f).In(Cream),
        .. Tuft(1, 0.8f).At(-2.6f, 0, -2.9f), .. Tuft(2, 0.7f).At(1.1f, 0, -3), .. Tuft(3, 0.9f).At(2.9f, 0, -2.8f),
        .. Flower(Pink, 1.1f, 0.34f).At(-2.1f, 0, -3), .. Flower(Violet, 0.8f, 0.3f).At(-1.55f, 0, -3.1f),
        .. Flower(White, 1, 0.32f).At(2.2f, 0, -3), .. Flower(Pink, 0.75f, 0.3f).At(0.6f, 0, -3.2f),
        .. Bush(4, 1.5f).At(-4, 0, -1), .. Bush(5, 1.3f, Leaf).At(4.1f, 0, -1.2f),
    ]) { Detail = 3 }.Mesh(), Crayons.Materials);
}
