/*
 * Builds plants and garden furniture as clay pieces, which a Sculpture later turns into a mesh.
 * Standing things have their foot near y = 0 and their front towards -z, so callers only move,
 * turn or scale them. Where a seed is taken, Vary turns it into small differences of size and
 * place. Tree joins Trunk and Crown, and finds the places of its red balls on a second Crown of
 * the same seed at the origin; it lifts them by the height afterwards, so this offset must match
 * that of the visible crown.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Things
{
    /// <summary>A trunk that forks, and a crown of soft clouds of leaves.</summary>
    public static Clay[] Tree(int seed, float height, float crown) =>
    [
        Trunk(height, crown),
        Crown(seed, crown).At(0, height, 0).Material(1),
        .. Enumerable.Range(0, 9)
            .Select(i => Ball(0.36f).At(Crown(seed, crown).Nearest(new((Vary(seed, i + 30) - 0.5f) * crown * 2, (Vary(seed, i + 40) - 0.6f) * crown * 1.3f,
                -crown * 1.3f)) + new Vector3(0, height, 0)).In(Red)),
    ];

    /// <summary>
    /// The height sets how high the fork and branches lie, while the crown sets their thickness and
    /// sideways reach. Branches start at 0.45 of the height, below the stem's end at 0.5, so that
    /// the join has clay to blend. The last two limbs are roots that dip to -0.2.
    /// </summary>
    internal static Clay Trunk(float height, float crown) =>
        Join(0.8f, Limb(new(0, -0.3f, 0), new(0.2f, height * 0.5f, 0), crown * 0.17f, crown * 0.11f),
            Limb(new(0.2f, height * 0.45f, 0), new(-crown * 0.4f, height * 0.75f, 0), crown * 0.09f, crown * 0.06f),
            Limb(new(0.2f, height * 0.45f, 0), new(crown * 0.45f, height * 0.8f, 0), crown * 0.09f, crown * 0.06f),
            Limb(new(0, 0.3f, 0), new(-crown * 0.26f, -0.2f, -0.5f), crown * 0.1f, crown * 0.05f),
            Limb(new(0, 0.3f, 0), new(crown * 0.25f, -0.2f, -0.4f), crown * 0.1f, crown * 0.05f)).In(DarkWood);

    /// <summary>Clouds of leaves, lighter above and darker below.</summary>
    internal static Clay Crown(int seed, float size) => Join(size * 0.12f,
    [
        .. Enumerable.Range(0, 15).Select(i =>
        {
            // Turning by 137.5 degrees a step spreads the balls without lining them up. The half
            // step keeps them off the poles: up runs from 0.933 to -0.933, and round is the
            // circle's radius at that level, 0.24 of the size at i = 0 and 0.66 at i = 7.
            float turn = i * 137.5f * MathF.PI / 180, up = 1 - 2 * (i + 0.5f) / 15, round = MathF.Sqrt(1 - up * up) * size * 0.66f;
            // The factors 0.56 and 0.8 flatten the crown in height and depth. Tree builds this
            // crown again for each red ball, so its shape may depend on nothing but seed and size.
            return Ball(size * (0.36f + Vary(seed, i) * 0.14f)).At(MathF.Cos(turn) * round, up * size * 0.56f, MathF.Sin(turn) * round * 0.8f);
        }),
        Block(size * 4, size * 2, size * 4).At(0, -size * 1.15f, 0).Dye(1, size * 0.9f),
    ]).Net(size * 0.07f);

    /// <summary>
    /// Six balls stand in two rows of three. The division i / 3 must stay a whole one: it gives row
    /// 0 or 1, at 0.25 or 0.61 of the size. With size 2, ball 5 lies at x = 1.4 and y = 1.22.
    /// </summary>
    public static Clay[] Bush(int seed, float size, Crayon leaves = DarkLeaf) =>
    [
        Join(size * 0.15f,
        [
            .. Enumerable.Range(0, 6)
                .Select(i => Ball(size * (0.42f + Vary(seed, i) * 0.2f)).At((i % 3 - 1) * size * 0.7f,
                    size * (0.25f + i / 3 * 0.36f), (Vary(seed, i + 9) - 0.5f) * size * 0.7f)),
        ]).In(leaves).Net(size * 0.1f),
    ];

    /// <summary>Five petals on a stem.</summary>
    public static Clay[] Flower(Crayon petals, float height = 1, float size = 0.3f, Crayon heart = Yellow) =>
    [
        Join(0.04f,
            Limb(default, new(0, height, 0), 0.05f),
            Egg(0.2f, 0.07f, 0.09f).Turn(0, 0, 35).At(0.18f, height * 0.4f, 0),
            Egg(0.2f, 0.07f, 0.09f).Turn(0, 0, -35).At(-0.18f, height * 0.3f, 0)).In(DarkLeaf).Net(0.08f),
        Join(0.03f, [.. Enumerable.Range(0, 5)
            .Select(i => Egg(size * 0.5f, size * 0.62f, size * 0.25f).At(0, size * 0.62f, 0).Turn(0, 0, i * 72))])
            .Turn(24, 0, 0).At(0, height + size * 0.2f, -0.06f).In(petals).Net(size * 0.24f),
        Ball(size * 0.36f).At(0, height + size * 0.2f, -0.06f - size * 0.2f).In(heart).Net(size * 0.2f),
    ];

    /// <summary>
    /// Only stem and leaves follow the height; the blossom keeps its size. Its eggs reach about 0.1
    /// below the blossom's own origin, which hides the end of the stem.
    /// </summary>
    public static Clay[] Tulip(Crayon petals, float height = 1.2f) =>
    [
        Join(0.04f,
            Limb(default, new(0, height, 0), 0.06f),
            Limb(new(0, 0, 0), new(0.35f, height * 0.6f, 0), 0.1f, 0.04f),
            Limb(new(0, 0, 0), new(-0.3f, height * 0.5f, 0), 0.1f, 0.04f)).In(DarkLeaf).Net(0.09f),
        Join(0.05f, Egg(0.2f, 0.32f, 0.2f).At(-0.1f, 0.22f, 0), Egg(0.2f, 0.32f, 0.2f).At(0.1f, 0.22f, 0),
            Egg(0.18f, 0.34f, 0.18f).At(0, 0.22f, -0.1f)).At(0, height, 0).In(petals).Net(0.08f),
    ];

    /// <summary>
    /// Four blades fan out: before variation their roots lie at 0.07 and 0.21 to either side, their
    /// tips at 0.18 and 0.54. Roots begin below the ground, so no gap shows. Seeds divisible by
    /// three give the Leaf colour, others DarkLeaf.
    /// </summary>
    public static Clay[] Tuft(int seed, float size = 1) =>
    [
        Join(0.08f, [.. Enumerable.Range(0, 4)
            .Select(i => Limb(new((i - 1.5f) * 0.14f, -0.1f, 0),
                new((i - 1.5f) * 0.36f + Vary(seed, i) * 0.1f, 0.4f + Vary(seed, i + 7) * 0.35f, (Vary(seed, i + 3) - 0.5f) * 0.2f), 0.17f, 0.07f))])
            .Scale(size).In(seed % 3 == 0 ? Leaf : DarkLeaf).Net(0.08f * size),
    ];

    /// <summary>
    /// The cutting block ends at y = 0.6, so of an egg from 0.25 to 1.05 only the cap above the
    /// stem remains. Scaling comes last and takes all the pieces together, which keeps the spots on
    /// the cap.
    /// </summary>
    public static Clay[] Mushroom(Crayon cap, float size = 1) => new[]
    {
        Limb(new(0, 0, 0), new(0, 0.6f, 0), 0.2f, 0.15f).In(Cream),
        Join(0, Egg(0.52f, 0.4f, 0.52f).At(0, 0.65f, 0), Block(2, 1, 2).At(0, 0.1f, 0).Soft(0.08f).Cut()).In(cap).Net(0.08f),
        Ball(0.09f).At(-0.2f, 0.95f, -0.3f).In(White),
        Ball(0.07f).At(0.18f, 0.9f, -0.38f).In(White),
        Ball(0.07f).At(0.05f, 1.04f, -0.12f).In(White),
    }.Scale(size);

    /// <summary>A stone to step on.</summary>
    public static Clay Stone(int seed, float size) =>
        Drum(size, 0.34f, size * 0.92f, 0.15f).Stretch(1, 1, 0.72f + Vary(seed) * 0.24f).Turn(0, Vary(seed, 1) * 180, 0).Net(0.15f);

    /// <summary>
    /// The door is a dark disc, not a hole: it pokes out a little from the front wall at z = -0.65.
    /// The roof boards are turned before they are moved, so each tilts about its own middle; they
    /// cross above x = 0 and overhang the walls.
    /// </summary>
    public static Clay[] Birdhouse(Crayon walls, Crayon roof) =>
    [
        Block(1.5f, 1.7f, 1.3f, 0.15f).At(0, 0.85f, 0).In(walls),
        Block(1.7f, 0.24f, 1.7f, 0.1f).Turn(0, 0, 38).At(-0.55f, 1.95f, 0).In(roof),
        Block(1.7f, 0.24f, 1.7f, 0.1f).Turn(0, 0, -38).At(0.55f, 1.95f, 0).In(roof),
        Drum(0.32f, 0.1f).Turn(90, 0, 0).At(0, 1.05f, -0.66f).In(Cocoa),
        Limb(new(0, 0.5f, -0.6f), new(0, 0.5f, -1), 0.08f).In(Wood),
    ];

    /// <summary>A kennel with a heart over its door.</summary>
    public static Clay[] Kennel(Crayon walls, Crayon roof) =>
    [
        Join(0.1f,
            Block(5, 4.2f, 4.6f, 0.3f).At(0, 2.1f, 0),
            Slab(Shape.Polygon(0.2f, (-2.4f, 0), (2.4f, 0), (0, 2.5f)), 4.4f, 0.2f).At(0, 4, 0),
            Join(0,
                Block(2.4f, 3, 2, 0.1f).At(0, 1.2f, -2.3f),
                Drum(1.2f, 2).Turn(90, 0, 0).At(0, 2.6f, -2.3f)).Cut()).In(walls).Net(0.17f),
        Block(2.5f, 4, 0.5f).At(0, 1.95f, -1.45f).In(Cocoa),
        Block(4.6f, 0.5f, 5.6f, 0.2f).Turn(0, 0, 46).At(-1.45f, 5.3f, -0.2f).In(roof),
        Block(4.6f, 0.5f, 5.6f, 0.2f).Turn(0, 0, -46).At(1.45f, 5.3f, -0.2f).In(roof),
        Heart(1).At(0, 4.7f, -2.35f).In(Red),
    ];

    /// <summary>A bowl with a bone on it, and something to eat inside.</summary>
    public static Clay[] Bowl(Crayon colour) =>
    [
        Drum(1, 0.6f, 0.82f, 0.16f).At(0, 0.3f, 0).In(colour),
        Ring(0.78f, 0.12f).At(0, 0.6f, 0).In(colour),
        .. Enumerable.Range(0, 9)
            .Select(i => Ball(0.2f).At(MathF.Cos(i * 2.4f) * 0.16f * MathF.Sqrt(i) * 1.2f, 0.6f,
                MathF.Sin(i * 2.4f) * 0.16f * MathF.Sqrt(i) * 1.2f).In(Wood)),
        .. Bone().Scale(0.4f).At(0, 0.3f, -0.95f),
    ];

    /// <summary>
    /// Each Twin adds the mirror image across x = 0, so two balls make four knobs. The bone is
    /// about 2.26 long, which Bowl scales by 0.4 to some 0.9.
    /// </summary>
    public static Clay[] Bone() =>
        [Join(0.12f, Limb(new(-0.7f, 0, 0), new(0.7f, 0, 0), 0.24f), Ball(0.33f).At(-0.8f, 0.25f, 0).Twin(),
            Ball(0.33f).At(-0.8f, -0.25f, 0).Twin()).In(Cream).Net(0.09f)];

    /// <summary>A hill far away: flat below, and soft.</summary>
    public static Clay Hill(float x, float z, float width, float height) =>
        Egg(width / 2, height, width / 3).At(x, -1, z).Net(MathF.Max(width / 34, 1.2f)).Unshaded();
}
