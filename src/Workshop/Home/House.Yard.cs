/*
 * Makes the props of the open land: ground, sky, hills, the small things of the yard, the tree and
 * the vane. The methods don't call one another, but their numbers belong together, since most are
 * told in the coordinates of the houses. The tree and the vane are told from their own origins
 * instead; the vane's post is among the YardThings.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// the meadow around both houses, the hills and the sky
partial class House
{
    /// <summary>
    /// Reaches under both houses and the yard, from x -110 to 150.
    /// </summary>
    public static Prop Meadow() =>
        Floor("Meadow", -110, 150, YardGround, -40, 70, Surface("Meadow", "A9DD7C", Patterns.Meadow("86CC62"), 0.07f));

    /// <summary>
    /// One flat picture at z = 180, behind the farthest hills. It spans x from -260 to 300, so its
    /// middle is at 20, like that of the meadow.
    /// </summary>
    public static Prop Heaven() =>
        new(FlatMesh.Of("Sky", (new(-260, -30, 180), new(560, 0, 0), new(0, 170, 0))), Skies.Day);

    /// <summary>
    /// Three rows from far to near, lower and darker as they come closer, so that the front ones
    /// leave the back ones in sight.
    /// </summary>
    public static Prop Hills() => Still("Hills",
    [
        Hill(-60, 110, 90, 26).In(Mint),
        Hill(10, 120, 120, 32).In(Mint),
        Hill(95, 115, 110, 27).In(Mint),
        Hill(-95, 80, 90, 17).In(Leaf),
        Hill(-20, 78, 84, 15).In(Leaf),
        Hill(52, 82, 70, 19).In(Leaf),
        Hill(118, 76, 80, 16).In(Leaf),
        Hill(-58, 56, 60, 9).In(DarkLeaf),
        Hill(18, 54, 50, 8).In(DarkLeaf),
        Hill(82, 56, 66, 10).In(DarkLeaf),
    ], 60);

    /// <summary>
    /// The path swings less with every stone, as 1 - i / 14f shrinks: it starts near x 36.2 and
    /// ends at 34.95, z 11.15, right before the gate. The f matters, since whole numbers would give
    /// 0 throughout. Tufts go through OffThePitch, which moves x = 34 to 30 and 38 to 42.5; flowers
    /// don't, as they grow only from z = 6 on.
    /// </summary>
    public static Prop YardThings() => Standing("YardThings",
    [
        .. Bush(2, 1.9f).At(29.5f, YardGround, 11),
        .. Bush(3, 1.6f, Leaf).At(42.2f, YardGround, 11.2f),
        .. Bush(4, 2.2f).At(50, YardGround, 10.8f),
        .. Bush(5, 2, Leaf).At(17, YardGround, 10.8f),
        // the way to the gate
        .. Enumerable.Range(0, 14)
            .Select(i => Stone(i, 1.05f + Vary(i, 4) * 0.35f)
                .At(35 + MathF.Sin(i * 0.55f + 2.6f) * 2.4f * (1 - i / 14f), YardGround, -15.5f + i * 2.05f).In(Cream)),
        .. Kennel(Yellow, Coral).Turn(16).At(45.7f, YardGround, 9),
        .. Bowl(Blue).At(40.6f, YardGround, 1.2f),
        .. Bone().Turn(24).At(30.4f, YardGround + 0.25f, -7.6f),
        .. Enumerable.Range(0, 26).SelectMany(i => Tuft(i, 0.9f + Vary(i, 1) * 0.7f)
            .At(OffThePitch(18 + Vary(i, 2) * 38), YardGround, -14 + Vary(i, 3) * 26)),
        .. Enumerable.Range(0, 16)
            .SelectMany(i => (i % 4 == 0 ? Tulip(i % 8 == 0 ? Red : Yellow) : Flower(i % 3 == 0 ? Pink : i % 3 == 1 ? White : Violet,
                0.5f + Vary(i, 8) * 0.5f, 0.32f)).At(19 + Vary(i, 5) * 34, YardGround, 6 + Vary(i, 6) * 6)),
        // what the vane stands on
        Limb(new(0, -0.3f, 0), new(0, 9, 0), 0.3f, 0.2f).At(41.2f, YardGround, 7.5f).In(White),
        .. Birdhouse(Yellow, Coral).At(41.2f, 4.6f, 7.2f),
    ]);

    /// <summary>No grass stands where the ball rolls and rests.</summary>
    static float OffThePitch(float x) => x is > 32.5f and < 40 ? x + (x < 36 ? -4 : 4.5f) : x;

    public static Prop YardTree() => new(new Sculpture("Tree", Tree(1, 13.5f, 6)) { Detail = 20 }.Mesh(), Crayons.Materials);

    /// <summary>Six sails around a hub.</summary>
    public static Prop Vane() => new(new Sculpture("Vane",
    [
        .. Enumerable.Range(0, 6)
            .Select(i => Slab(Shape.Blob((-0.1f, 0.2f), (0.75f, 0.9f), (0.55f, 2.1f), (-0.12f, 2)), 0.24f)
                .Turn(0, 14, 0).Turn(0, 0, i * 60).In(new[] { Coral, Yellow, Sky }[i % 3])),
        Drum(0.45f, 0.6f, round: 0.2f).Turn(90, 0, 0).In(White),
    ]).Mesh(), Crayons.Materials);
}
