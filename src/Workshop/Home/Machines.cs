using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>What leads out of the home. Each stands on the origin, looks along -z, and has a plate for its stars.</summary>
public static class Machines
{
    /// <summary>A plate for a number, with a star at its left.</summary>
    static Clay[] Counter(float width, Crayon rim = Brass) =>
    [
        Block(width, 1.05f, 0.4f, 0.18f).In(rim),
        Block(width - 0.3f, 0.76f, 0.4f, 0.16f).At(0, 0, -0.06f).In(Cocoa),
        Slab(Shape.Star(5, 0.42f, 0.22f, 0.07f), 0.24f).At(-width / 2 + 0.58f, 0, -0.32f).In(Yellow).Net(0.05f),
    ];

    /// <summary>Three reels, a lever and a crown of lamps. The counter's middle lies at 7.75.</summary>
    public static Mesh SlotMachine() => new Sculpture("SlotMachine",
    [
        Block(4.9f, 6.2f, 3.2f, 0.6f).At(0, 3.3f, 0).In(Coral),
        Block(5.3f, 0.8f, 3.6f, 0.3f).At(0, 0.4f, 0).In(Cream),
        Join(0.3f,
            Drum(2.5f, 3, round: 0.4f).Turn(90, 0, 0),
            Block(9, 9, 9).At(0, -4.6f, 0).Cut()).At(0, 6.2f, 0).In(Coral).Net(0.2f),
        .. Enumerable.Range(0, 9)
            .Select(i => Ball(0.2f).At(0, 2.45f, -1.5f).Turn(0, 0, -80 + i * 20).At(0, 6.3f, 0)
                .In(i % 2 == 0 ? Yellow : White)),
        .. Counter(3.3f).At(0, 7.7f, -1.45f),
        // the window with its reels
        Block(4.1f, 2.2f, 0.5f, 0.24f).At(0, 5, -1.55f).In(Brass),
        Block(3.7f, 1.8f, 0.4f, 0.16f).At(0, 5, -1.68f).In(Cocoa),
        .. Enumerable.Range(-1, 3)
            .Select(i => Limb(new(-0.42f, 0, 0), new(0.42f, 0, 0), 0.78f).Stretch(1, 1, 0.4f).At(i * 1.18f, 5, -1.72f)
                .In(White)),
        Things.Heart(0.85f).At(-1.18f, 5, -2.05f).In(Red),
        Slab(Shape.Star(5, 0.5f, 0.27f, 0.08f), 0.2f).At(0, 5, -2.05f).In(Yellow).Net(0.05f),
        Join(0.05f,
            Limb(new(-0.25f, 0, 0), new(0.25f, 0, 0), 0.13f),
            Ball(0.17f).At(-0.3f, 0.12f, 0),
            Ball(0.17f).At(-0.3f, -0.12f, 0),
            Ball(0.17f).At(0.3f, 0.12f, 0),
            Ball(0.17f).At(0.3f, -0.12f, 0)).Turn(0, 0, 35).At(1.18f, 5, -2.05f).In(Blue).Net(0.05f),
        // buttons, tray and lever
        Block(4.3f, 0.5f, 1.2f, 0.22f).At(0, 3.3f, -1.9f).In(Cream),
        .. new[] { (-1.2f, Red), (0, Yellow), (1.2f, Leaf) }
            .Select(b => Drum(0.36f, 0.34f, round: 0.12f).At(b.Item1, 3.6f, -2).In(b.Item2)),
        Block(2.6f, 1.1f, 0.5f, 0.3f).At(0, 1.75f, -1.55f).In(Cocoa),
        Drum(0.3f, 0.14f).Turn(70, 0, 0).At(-0.4f, 1.5f, -1.85f).In(Brass),
        Drum(0.3f, 0.14f).Turn(60, 20, 0).At(0.35f, 1.45f, -1.85f).In(Brass),
        Drum(0.45f, 0.5f).Turn(0, 0, 90).At(2.6f, 3.9f, 0).In(Brass),
        Limb(new(2.9f, 3.9f, 0), new(3.3f, 6.2f, -0.3f), 0.16f).In(Brass),
        Ball(0.48f).At(3.35f, 6.4f, -0.35f).In(Red),
    ]) { Detail = 5 }.Mesh();

    /// <summary>A table with a bow for the globe, whose middle lies at 5.4; the counter's at 1.5.</summary>
    public static Mesh GlobeStand() => new Sculpture("GlobeStand",
    [
        Drum(1.9f, 0.6f, 1.6f, 0.22f).At(0, 0.3f, 0).In(Wood),
        Join(0.2f, Limb(new(0, 0.5f, 0.2f), new(0, 2.8f, 0.2f), 0.42f, 0.34f), Ball(0.6f).At(0, 2.3f, 0.2f)).In(Wood),
        Join(0,
            Ring(2.75f, 0.2f).Turn(90, 0, 0),
            Block(8, 8, 8).At(4.15f, 0, 0).Turn(0, 0, -22).Cut()).At(0, 5.4f, 0).In(Brass).Net(0.15f),
        Ball(0.3f).At(1.03f, 7.95f, 0).In(Brass),
        Ball(0.3f).At(-1.03f, 2.85f, 0).In(Brass),
        Limb(new(1.03f, 7.95f, 0), new(-1.03f, 2.85f, 0), 0.13f).In(Brass),
        .. Counter(2.7f, Wood).At(0, 1.5f, -1.6f),
        Limb(new(0, 1.3f, -1.4f), new(0, 1.2f, 0), 0.2f).In(Wood),
    ]) { Detail = 5 }.Mesh();

    /// <summary>Turns about z, its axis.</summary>
    public static Mesh Globe() => new Sculpture("Globe",
    [
        Join(0.05f,
        [
            Ball(2.25f),
            // lands, each a clump of balls on the skin
            .. new[]
            {
                (20, 10, 1f), (38, 60, 0.8f), (62, 20, 0.9f), (100, -30, 1.1f), (118, 14, 0.8f), (150, 50, 1f),
                (190, -20, 1.1f), (212, 24, 0.9f), (250, 40, 1.2f), (275, -5, 0.8f), (310, -45, 0.9f), (335, 30, 0.8f),
            }.SelectMany(l => Enumerable.Range(0, 4)
                .Select(i => Ball(l.Item3 * (0.56f - i * 0.08f)).At(2.2f, 0, 0)
                    .Turn(0, -l.Item2 - MathF.Sin(l.Item1 + i * 1.1f) * i * 7, 0)
                    .Turn(0, 0, l.Item1 + MathF.Cos(l.Item1 + i * 1.1f) * i * 9).Dye(3, 0.08f))),
            Ball(0.9f).At(0, 0, 2.25f).Dye(1, 0.12f),
            Ball(0.9f).At(0, 0, -2.25f).Dye(1, 0.12f),
        ]).Net(0.08f),
    ]).Mesh();

    /// <summary>Sea, ice, -, land.</summary>
    public static Material GlobeLook { get; } = new("Globe")
    {
        Palette = [Colour.Hex("6DB8EC"), Colour.White, Colour.White, Colour.Hex("8CCB74")],
        Gloss = 0.55f,
    };

    /// <summary>A cork board on two legs, full of invitations. The counter's middle lies at 8.9.</summary>
    public static Mesh EventBoard() => new Sculpture("EventBoard",
    [
        Limb(new(-3.1f, 0.2f, 0.6f), new(-2.7f, 9.3f, 0), 0.26f).Twin().In(Wood),
        Block(7.2f, 5.6f, 0.5f, 0.24f).At(0, 5.6f, -0.1f).In(Wood),
        Block(6.5f, 4.9f, 0.4f, 0.12f).At(0, 5.6f, -0.24f).In(Brick),
        .. Counter(3.4f, Coral).At(0, 8.75f, -0.3f),
        .. new (float X, float Y, float Tilt, Crayon Paper, Crayon Pin)[]
        {
            (-2.1f, 6.8f, 6, White, Red), (0.1f, 6.7f, -4, Pink, Blue), (2.2f, 6.9f, 5, Yellow, Red),
            (-1.9f, 4.5f, -6, Sky, Yellow), (0.4f, 4.4f, 3, White, Leaf), (2.3f, 4.6f, -3, Mint, Coral),
        }.SelectMany(n => new[]
        {
            Block(1.7f, 1.8f, 0.08f, 0.03f).Turn(0, 0, n.Tilt).At(n.X, n.Y, -0.5f).In(n.Paper),
            Ball(0.15f).At(n.X, n.Y + 0.7f, -0.58f).In(n.Pin),
        }),
        Things.Heart(0.8f).At(0.1f, 6.5f, -0.56f).In(Red),
        Slab(Shape.Star(5, 0.5f, 0.27f, 0.07f), 0.12f).At(0.4f, 4.2f, -0.56f).In(Orange).Net(0.05f),
        Egg(0.42f, 0.52f, 0.1f).At(-2.1f, 6.6f, -0.56f).In(Blue),
        Egg(0.5f, 0.3f, 0.1f).At(2.2f, 6.6f, -0.56f).In(Coral),
        Ball(0.42f).Stretch(1, 1, 0.25f).At(-1.9f, 4.3f, -0.56f).In(White),
        Slab(Shape.Drop(36, 110).Scale(0.01f), 0.12f).At(2.3f, 4.4f, -0.56f).In(Teal).Net(0.05f),
        // balloons tied to it
        .. new[] { (3.5f, 10.8f, Red), (4.3f, 9.9f, Yellow), (2.7f, 10, Blue) }
            .SelectMany(b => new[]
            {
                Tube(0.05f, 0.05f, new(2.85f, 8, 0.1f), new((b.Item1 + 2.85f) / 2 + 0.1f, 8.9f, 0),
                    new(b.Item1, b.Item2 - 0.9f, 0)).In(Cocoa).Net(0.08f),
                Egg(0.72f, 0.88f, 0.72f).At(b.Item1, b.Item2, 0).In(b.Item3),
            }),
    ]) { Detail = 5 }.Mesh();

    /// <summary>A map on a post at the edge of the garden. The counter's middle lies at 7.6.</summary>
    public static Mesh JourneyMap() => new Sculpture("JourneyMap",
    [
        Limb(new(-2.3f, -0.3f, 0.1f), new(-2.3f, 7.9f, 0.1f), 0.3f).Twin().In(DarkWood),
        Ball(0.42f).At(-2.3f, 8.1f, 0.1f).Twin().In(Brass),
        Block(6, 4.4f, 0.5f, 0.24f).At(0, 4.7f, -0.1f).In(Wood),
        // a scroll with an island, a way and a cross
        Block(5, 3.5f, 0.14f, 0.05f).At(0, 4.7f, -0.42f).In(Cream),
        Limb(new(-2.6f, 2.95f, -0.5f), new(2.6f, 2.95f, -0.5f), 0.2f).In(Cream),
        Limb(new(-2.6f, 6.45f, -0.5f), new(2.6f, 6.45f, -0.5f), 0.2f).In(Cream),
        Slab(Shape.Blob((-1.9f, -0.4f), (-1.2f, -1.2f), (0.2f, -1), (1.6f, -1.1f), (2, 0), (1.2f, 0.9f), (0.1f, 0.7f),
            (-1.1f, 1.1f)), 0.14f).At(0, 4.7f, -0.5f).In(Leaf).Net(0.09f),
        .. Enumerable.Range(0, 7)
            .Select(i => Ball(0.1f).At(-1.4f + i * 0.4f, 4.5f + MathF.Sin(i * 1.1f) * 0.42f, -0.6f).In(Cocoa)),
        Limb(new(-0.26f, -0.26f, 0), new(0.26f, 0.26f, 0), 0.11f).At(1.5f, 4.95f, -0.62f).In(Red),
        Limb(new(-0.26f, 0.26f, 0), new(0.26f, -0.26f, 0), 0.11f).At(1.5f, 4.95f, -0.62f).In(Red),
        Join(0, Egg(0.42f, 0.5f, 0.2f), Block(2, 1, 2).At(0, -0.55f, 0).Cut()).At(-0.3f, 5.1f, -0.55f).In(DarkLeaf),
        .. Counter(3.2f, DarkWood).At(0, 7.5f, -0.25f),
    ]) { Detail = 5 }.Mesh();
}
