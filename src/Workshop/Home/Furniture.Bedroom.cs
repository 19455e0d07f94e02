using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>
    /// Its pillow lies to the left. The dog jumps onto it from the right end, and lies with its hips
    /// <see cref="Dog.BedAhead"/> further on.
    /// </summary>
    /// <param name="head">What stands behind the pillow, its foot at the origin, looking to the right; then the rest that only this bed has.</param>
    static Clay[] Bed(string model, Clay[] head, params Clay[] other)
    {
        Clay[] bed =
        [
            .. head.At(-4.5f, 0, 0),
            .. other,
            Block(9, 0.9f, 5.5f, 0.25f).At(0.1f, 0.95f, 0).Paint(2),
            Block(8.8f, 0.9f, 5.2f, 0.4f).At(0, 1.55f, 0).Fixed(Crayon.White),
            // the spread falls over both sides, and the sheet is turned back over it
            Block(6.2f, 0.36f, 5.9f, 0.17f).At(1.35f, 1.86f, 0),
            Block(6.2f, 1.3f, 0.3f, 0.14f).At(1.35f, 1.3f, -2.85f),
            Block(6.2f, 1.3f, 0.3f, 0.14f).At(1.35f, 1.3f, 2.85f),
            Block(1.2f, 0.46f, 5.96f, 0.22f).At(-1.9f, 1.88f, 0).Paint(1),
            Block(1.2f, 1.1f, 0.34f, 0.15f).At(-1.9f, 1.4f, -2.87f).Paint(1),
            pillow,
        ];
        return InPlace(model, bed);
    }

    /// <summary>Moves what is told from the middle of a bed to where that bed stands.</summary>
    static Clay[] InPlace(string model, Clay[] parts) => parts.Turn(BedTurn).At(MiddleOf(model));

    const float BedTurn = -4.23f;

    static Vector3 MiddleOf(string bed)
    {
        // where the dog stands before it jumps
        var (x, z) = bed switch
        {
            "BedFruit" => (-19.78f, 0),
            "BedSea" => (-20.91f, 0.47f),
            _ => (-20.17f, 2.97f),
        };
        return new(x - 6.33f, Ground, z - 0.47f);
    }

    /// <summary>In the room: the middle of a bed, and the top of its near foot, where a hat can wait.</summary>
    public static (Vector3 Bed, Vector3 Peg) BedAndPeg(string model)
    {
        Vector3 peg = model switch
        {
            "BedFruit" => new(4.6f, 1.75f, -2.6f),
            "BedSea" => new(4.7f, 2.25f, -2.55f),
            _ => new(4.7f, 3.3f, -2.85f),
        };
        return (MiddleOf(model), MiddleOf(model) + Vector3.Transform(peg, Engine.Turn.Euler(0, BedTurn, 0)));
    }

    /// <summary>The blanket of a bed, and where it lies in the room.</summary>
    public static (Blanket Blanket, Vector3 Place, float Turn) BlanketOf(string model) =>
        (new($"Blanket/{model}"), MiddleOf(model), BedTurn);

    /// <summary>How far towards the foot of a bed the hips of a sleeper lie.</summary>
    public const float HipsInBed = 0.43f;

    /// <summary>How high pillow and mattress are under a place, both told from the middle of the bed.</summary>
    public static float BeddingAt(Vector3 place)
    {
        const float Mattress = 2.04f;
        const float Search = 0.1f;
        for (var height = Mattress + 1.2f; height > Mattress; height -= Search)
            if (pillow.Distance(place with { Y = height }) is < Search and var above)
                return MathF.Max(height - above, Mattress);
        return Mattress;
    }

    static readonly Clay pillow = Cushion(2.7f, 1.3f, 5).Turn(0, 0, -16).At(-2.95f, 2.25f, 0).Paint(1);

    static Clay[] WoodenBed() => Bed("BedDefault",
    [
        Join(0.4f, Block(0.7f, 4.6f, 5.8f, 0.3f).At(0, 2.3f, 0), Egg(0.35f, 1.5f, 2.1f).At(0, 4.7f, 0)).Paint(2),
        Things.Heart(1.1f).Turn(0, 90, 0).At(0.45f, 4.6f, 0).Paint(3),
    ],
    [
        Block(0.6f, 2.3f, 5.8f, 0.28f).At(4.7f, 1.15f, 0).Paint(2),
        .. new[] { -2.85f, 2.85f }
            .SelectMany(z => new[]
            {
                Limb(new(4.7f, 0.2f, z), new(4.7f, 2.5f, z), 0.34f).Paint(2),
                Ball(0.42f).At(4.7f, 2.95f, z).Paint(3),
            }),
        // at the wall, beside the pillow: the dog lies in the middle and jumps in from the foot
        .. Things.Bunny(Crayon.Pink).Scale(0.9f).Fixed().Turn(20).At(-1.1f, 2.05f, 2.1f),
    ]);

    /// <summary>Half a watermelon stands behind the pillow, and oranges carry the foot.</summary>
    static Clay[] FruitBed()
    {
        Clay Half(float radius, float thick) =>
            Join(0, Drum(radius, thick, round: 0.2f).Turn(0, 0, 90), Block(4, 9, 9).At(0, -4.5f, 0).Soft(0.2f).Cut()).At(0, 2, 0).Net(0.14f);
        return Bed("BedFruit",
        [
            Half(3.5f, 0.8f).Fixed(Crayon.DarkLeaf),
            Half(3.16f, 0.9f).Fixed(Crayon.Cream),
            Half(2.9f, 1).Paint(0),
            .. Enumerable.Range(0, 9)
                .Select(i => Egg(0.1f, 0.2f, 0.12f).At(0.5f, 1.2f + i % 3 * 0.55f, 0).Turn(-72 + i * 18, 0, 0)
                    .At(0, 2, 0).Fixed(Crayon.Cocoa)),
        ],
        [
            .. new[] { -2.6f, 2.6f }
                .SelectMany(z => new[]
                {
                    Ball(0.85f).At(4.6f, 0.85f, z).Fixed(Crayon.Orange),
                    Egg(0.2f, 0.1f, 0.45f).Turn(0, 0, 20).At(4.7f, 1.75f, z).Fixed(Crayon.Leaf),
                }),
            Block(0.5f, 1.4f, 5, 0.24f).At(4.6f, 1.1f, 0).Fixed(Crayon.Leaf),
            // a strawberry to hug
            Join(0.2f,
                Egg(0.7f, 0.8f, 0.7f).At(0, 0.9f, 0),
                Ball(0.35f).At(0, 0.3f, 0)).At(-1.1f, 2, 2.1f).Fixed(Crayon.Red),
            .. Enumerable.Range(0, 5)
                .Select(i => Egg(0.12f, 0.08f, 0.36f).At(0, 0, 0.3f).Turn(0, i * 72, 0).At(-1.1f, 3.68f, 2.1f)
                    .Fixed(Crayon.Leaf)),
        ]);
    }

    /// <summary>A scallop behind the pillow, pearls at the foot, and a starfish.</summary>
    static Clay[] SeaBed() => Bed("BedSea",
    [
        Join(0.25f, [.. Enumerable.Range(0, 11)
            .Select(i => Limb(new(0, 0.3f, 0), new(0, 3.7f - MathF.Abs(i - 5) * 0.1f, 0), 0.3f,
                0.56f).Turn(-70 + i * 14, 0, 0).At(0.75f, 1.4f, 0))]).Paint(3).Net(0.14f),
        Ball(0.55f).At(1.2f, 2.5f, 0).Fixed(Crayon.White),
    ],
    [
        Block(0.6f, 1.6f, 5.6f, 0.28f).At(4.7f, 0.9f, 0).Paint(2),
        .. Enumerable.Range(0, 7)
            .Select(i => Ball(0.42f).At(4.7f, 1.85f, -2.55f + i * 0.85f)
                .Fixed(i % 2 == 0 ? Crayon.White : Crayon.Pink)),
        Slab(Shape.Star(5, 0.95f, 0.5f, 0.16f), 0.4f).Turn(90, 20, 0).At(-0.7f, 2.2f, 2).Fixed(Crayon.Orange)
            .Net(0.07f),
    ]);

    /// <summary>A wide door that has room for a sticker, and drawers beside it.</summary>
    static Clay[] Wardrobe()
    {
        Clay[] wardrobe =
        [
            Block(6, 11.4f, 3.2f, 0.35f).At(0.5f, 6, 1.85f),
            Block(6.6f, 0.7f, 3.7f, 0.3f).At(0.5f, 11.8f, 1.75f).Paint(2),
            Block(6.4f, 0.7f, 3.6f, 0.28f).At(0.5f, 0.5f, 1.75f).Paint(2),
            Block(3.9f, 10, 0.5f, 0.22f).At(-0.3f, 6.2f, 0.35f).Paint(1),
            Block(3.2f, 9.3f, 0.3f, 0.1f).At(-0.3f, 6.2f, 0.24f),
            Limb(new(1.3f, 5.4f, -0.1f), new(1.3f, 6.9f, -0.1f), 0.14f).Paint(3),
            .. Enumerable.Range(0, 5).SelectMany(i => new[]
            {
                Block(1.55f, 1.85f, 0.5f, 0.2f).At(2.6f, 2.15f + i * 2.02f, 0.35f).Paint(1).Unshaded(),
                Ball(0.2f).At(2.6f, 2.15f + i * 2.02f, 0.02f).Paint(3),
            }),
            .. new[] { -2.1f, 3.1f }.SelectMany(x => new[] { 0.6f, 3 }.Select(z => Ball(0.4f).At(x, 0.3f, z).Paint(2))),
            // on top: a hat box and a rolled blanket
            Drum(1, 1.3f, round: 0.15f).At(-0.8f, 12.8f, 1.9f).Fixed(Crayon.Pink),
            Drum(1.08f, 0.4f, round: 0.12f).At(-0.8f, 13.5f, 1.9f).Fixed(Crayon.Cream),
            Limb(new(1.1f, 12.75f, 1.9f), new(2.7f, 12.75f, 1.9f), 0.62f).Fixed(Crayon.Yellow),
        ];
        return BehindSticker(wardrobe);
    }

    /// <summary>Moves a wardrobe so that the sticker hangs 8.24 above its origin.</summary>
    static Clay[] BehindSticker(Clay[] wardrobe) => wardrobe.Turn(38.2f).At(-15.91f, Ground - 0.1f, 5.33f);

    static Clay[] BedroomCarpet() =>
    [
        Lathe(Shape.Box(8.6f, 0.16f, 0.07f)).Stretch(1.2f, 1, 0.8f).At(-18.6f, Ground + 0.05f, -1).Net(0.2f),
        .. Enumerable.Range(0, 26)
            .Select(i => i * MathF.Tau / 26)
            .Select(turn => Drum(0.62f, 0.14f, round: 0.06f)
                .At(-18.6f + MathF.Cos(turn) * 5.2f, Ground + 0.04f, -1 + MathF.Sin(turn) * 3.5f).Paint(1).Net(0.1f)),
    ];

    static Clay[] BedroomCurtains()
    {
        Clay[] curtains =
        [
            Limb(new(-5.2f, 0, 0), new(5.2f, 0, 0), 0.17f).At(0, 14.7f, 9.2f).Paint(2),
            Ball(0.34f).At(-5.3f, 14.7f, 9.2f).Twin().Paint(3),
            .. Drape(2.6f, 7.1f).At(-3.7f, 14.7f, 9.2f).Select(fold => fold.Twin()),
            // a swag between them
            .. Enumerable.Range(0, 3)
                .Select(i => Tube(0.3f, 0.3f, new(-4.4f, 14.6f - i * 0.1f, 8.9f), new(0, 13.7f - i * 0.42f, 8.75f),
                    new(4.4f, 14.6f - i * 0.1f, 8.9f)).Paint(i == 2 ? 1 : 0).Net(0.16f)),
        ];
        return curtains.At(-22, 0, 0);
    }
}
