/*
 * Builds the outdoor scene around the houses as one node: ground, sky sheet, hills and a set of
 * standing plants and stones. The rows of stones, tufts and flowers are computed from an index,
 * and Vary gets a different second number for each property, so that size and place don't follow
 * the same pattern.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Home;

// the meadow around both houses, the hills and the sky
partial class Rooms
{
    /// <summary>
    /// Hills go from the far, pale row to the near, dark one. The eight stones run from z -6.5 to
    /// 11 and sway up to 0.9 about x 35; flowers take pink, white and violet in turn.
    /// </summary>
    static SceneNode Yard() => new("Yard")
    {
        Ground("Meadow", -110, 150, YardGround, -40, 70, Surface("Meadow", "A9DD7C FFFFFF FFFFFF FFFFFF", Patterns.Meadow("7FC05E"), 0.09f)),
        new SceneNode("Sky") { new MeshRenderer(FlatMesh.Of("Sky", (new(-260, -30, 180), new(560, 0, 0), new(0, 170, 0))), sky) },
        Still("Hills",
        [
            Hill(-60, 110, 90, 26).In(Mint), Hill(10, 120, 120, 32).In(Mint), Hill(95, 115, 110, 27).In(Mint),
            Hill(-95, 80, 90, 17).In(Leaf), Hill(-20, 78, 84, 15).In(Leaf), Hill(52, 82, 70, 19).In(Leaf), Hill(118, 76, 80, 16).In(Leaf),
            Hill(-58, 56, 60, 9).In(DarkLeaf), Hill(18, 54, 50, 8).In(DarkLeaf), Hill(82, 56, 66, 10).In(DarkLeaf),
        ], 60),
        Standing("YardThings",
        [
            .. Tree(1, 13.5f, 6).At(24.5f, YardGround, 6.5f),
            .. Bush(2, 1.9f).At(29.5f, YardGround, 11.5f), .. Bush(3, 1.6f, Leaf).At(41.5f, YardGround, 11.8f), .. Bush(4, 2.2f).At(46, YardGround, 11),
            // the way to the gate
            .. Enumerable.Range(0, 8).Select(i => Stone(i, 1 + Vary(i, 4) * 0.3f).At(35 + MathF.Sin(i * 0.9f) * 0.9f, YardGround, -6.5f + i * 2.5f).In(Cream)),
            .. Enumerable.Range(0, 26).SelectMany(i => Tuft(i, 0.9f + Vary(i, 1) * 0.7f).At(18 + Vary(i, 2) * 38, YardGround, -14 + Vary(i, 3) * 26)),
            .. Enumerable.Range(0, 12).SelectMany(i => Flower(i % 3 == 0 ? Pink : i % 3 == 1 ? White : Violet, 0.5f + Vary(i, 8) * 0.5f, 0.3f).At(19 + Vary(i, 5) * 34, YardGround, 5 + Vary(i, 6) * 7)),
        ]),
    };

    /// <summary>
    /// The scale is one over the sky sheet's height of 170, so change both together. A blend of two
    /// colours needs no more than a narrow image.
    /// </summary>
    static readonly Material sky = new("Sky")
    {
        Unlit = true, CastsShadow = false, PatternScale = 1 / 170f,
        Pattern = new("Sky", 8, 256, () => new Drawing(8, 256, 1).Fill(Shape.Box(8, 256), (Colour.Hex("6FC3F2"), Colour.Hex("F3FBF4"))).Finish()) { Tiles = true },
    };
}
