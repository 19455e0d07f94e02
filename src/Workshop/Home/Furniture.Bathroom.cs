using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

static partial class Furniture
{
    static readonly Vector3 washstand = new(-42.3f, Ground, 4.85f);
    static readonly Vector3 showerTray = new(-36.1f, Ground, 4);

    /// <summary>
    /// The dog looks at it from z = 3.5 and jumps onto the seat, 2 above the floor. Low walls of boards stand around it;
    /// the door is a model of its own.
    /// </summary>
    static Clay[] Toilet()
    {
        Clay[] toilet =
        [
            Join(0.3f, Drum(1, 1.6f, 1.15f, 0.3f).At(0, 0.8f, 0.2f), Egg(1.4f, 0.8f, 1.6f).At(0, 1.35f, 0),
                Block(5, 2, 5).At(0, 2.75f, 0).Soft(0.1f).Cut()).Fixed(Crayon.White),
            Join(0, Ring(1.1f, 0.27f).Stretch(1, 1, 1.12f)).At(0, 1.83f, 0),
            Drum(0.95f, 0.1f).Stretch(1, 1, 1.12f).At(0, 1.72f, 0).Fixed(Crayon.Sky),
            Join(0, Drum(1.4f, 0.34f, round: 0.15f).Stretch(1, 1, 1.1f)).Turn(-78, 0, 0).At(0, 3.2f, 1.62f),
            Block(3, 2.3f, 1.3f, 0.35f).At(0, 3.6f, 2.6f).Fixed(Crayon.White),
            Block(3.3f, 0.45f, 1.6f, 0.2f).At(0, 4.85f, 2.6f).Fixed(Crayon.White),
            Drum(0.36f, 0.3f).At(0, 5.1f, 2.6f).Paint(3),
            Block(1.9f, 1.6f, 1).At(0, 1.5f, 2.6f).Fixed(Crayon.White),
        ];
        return
        [
            .. toilet.At(-49.17f, Ground, 6),
            // boards up to the dog's shoulders
            .. Enumerable.Range(0, 7)
                .Select(i => Block(0.34f, 4.3f - i % 2 * 0.14f, 1.08f, 0.14f).At(-46, Ground + 2.2f, 2.35f + i * 1.12f)
                    .Paint(1)),
            Block(0.5f, 0.4f, 8.2f, 0.16f).At(-46, Ground + 4.3f, 5.9f).Paint(2),
            .. new[] { -46f, -52.9f }
                .SelectMany(x => new[] { Limb(new(x, Ground, 1.65f), new(x, Ground + 4.9f, 1.65f), 0.3f).Paint(2),
                    Ball(0.42f).At(x, Ground + 5.2f, 1.65f).Paint(3) }),
            .. Paper().At(-46.6f, 3.6f, 5.7f),
        ];
    }

    static Clay[] Paper() =>
    [
        Limb(new(0, 0, -0.5f), new(0, 0, 0.5f), 0.42f).Fixed(Crayon.White),
        Block(0.1f, 0.8f, 0.9f, 0.04f).At(-0.38f, -0.5f, 0).Fixed(Crayon.White),
    ];

    /// <summary>They hold a door to the post at its origin, at these heights.</summary>
    static Clay[] Hinges(params float[] heights) => Many(heights.Length, i =>
    [
        Drum(0.44f, 0.45f, round: 0.14f).At(0, heights[i], 0).Fixed(Crayon.Brass),
        Block(1, 0.28f, 0.62f, 0.13f).At(0.55f, heights[i], 0).Fixed(Crayon.Brass),
    ]);

    /// <summary>Turns about the post at its origin. It leaves the dog's head in view.</summary>
    public static Mesh ToiletDoor(string model) => Part("Door", model, new(BoardDoor, KiwiDoor, WaveDoor));

    static Clay[] BoardDoor() =>
    [
        .. Enumerable.Range(0, 6)
            .Select(i => Block(1.02f, 3.5f + MathF.Sin((i + 0.5f) / 6 * MathF.PI) * 0.6f, 0.3f, 0.13f)
                .At(0.85f + i * 1.035f, 2.3f + MathF.Sin((i + 0.5f) / 6 * MathF.PI) * 0.3f, 0).Paint(1)),
        .. new[] { 1.3f, 3.2f }.SelectMany(y => new[]
        {
            Block(6.2f, 0.5f, 0.42f, 0.17f).At(3.2f, y, 0).Paint(2),
            // hinges
            Drum(0.42f, 0.56f, round: 0.12f).At(0, y, 0).Paint(3),
            Block(1.3f, 0.3f, 0.52f, 0.13f).At(0.7f, y, 0).Paint(3),
        }),
        Things.Heart(1.3f).At(3.5f, 2.3f, -0.14f).Paint(3),
        Ball(0.2f).At(6.1f, 2.2f, -0.3f).Paint(3),
    ];

    /// <summary>A washstand with a mirror, whose glass has room for a sticker.</summary>
    static Clay[] Mirror()
    {
        Clay[] mirror =
        [
            Block(5.6f, 3.6f, 3.2f, 0.35f).At(0, 2, 0),
            Block(6.1f, 0.5f, 3.7f, 0.22f).At(0, 3.95f, 0).Fixed(Crayon.White),
            .. new[] { -1.32f, 1.32f }
                .SelectMany(x => new[]
                {
                    Block(2.35f, 2.7f, 0.3f, 0.13f).At(x, 2, -1.65f).Paint(1),
                    Ball(0.2f).At(x * 0.36f, 2.3f, -1.85f).Paint(3),
                }),
            Join(0, Ring(1.25f, 0.3f).Stretch(1.3f, 1, 0.85f)).At(0, 4.25f, -0.4f).Fixed(Crayon.White),
            Drum(1.2f, 0.16f).Stretch(1.3f, 1, 0.85f).At(0, 4.2f, -0.4f).Fixed(Crayon.Sky),
            Tube(0.15f, 0.13f, new(0, 4.2f, 1.1f), new(0, 5.3f, 1.1f), new(0, 5.45f, 0.6f), new(0, 5.05f, 0.3f))
                .Paint(3).Net(0.12f),
            Ball(0.22f).At(-0.8f, 4.45f, 1.1f).Twin().Paint(3),
            // glass in a round frame
            Slab(Shape.Box(4.6f, 6, 2.1f).Ring(0.75f), 0.6f, 0.28f).At(0, 8.3f, 1.8f).Paint(2).Net(0.13f),
            Things.MirrorGlass(Shape.Box(4.6f, 6, 2.1f)).At(0, 8.3f, 1.9f).Fixed(Crayon.Glass),
            Block(5.9f, 9.2f, 3.2f, 0.3f).At(0, 4.9f, 3.7f).Paint(1),
            // a bottle and soap; mug and brush are things of their own
            .. Things.Bottle(Crayon.Violet, 1.3f).Fixed().At(-2.4f, 4.2f, 0.6f),
            Block(0.8f, 0.34f, 0.55f, 0.16f).At(-2.3f, 4.35f, -0.6f).Fixed(Crayon.Pink),
        ];
        return mirror.At(washstand);
    }

    static Clay[] Basin() =>
    [
        Ring(1.1f, 0.24f).Stretch(1.25f, 1, 0.85f).At(0, 4.25f, -0.3f).Fixed(Crayon.White).Net(0.11f),
        Drum(1.1f, 0.2f).Stretch(1.25f, 1, 0.85f).At(0, 4.2f, -0.3f).Fixed(Crayon.Sky),
    ];

    /// <summary>A ledge for the toothbrush's mug, which has the same place on every washstand.</summary>
    static Clay MugLedge() => Drum(0.3f, 0.7f, 0.78f, 0.14f).At(1.85f, 3.85f, -1.45f).Net(0.08f);

    /// <summary>A round tray and a curtain behind it. The shower head is a thing of its own.</summary>
    static Clay[] Shower()
    {
        Clay[] shower =
        [
            Drum(3.3f, 0.14f, round: 0.06f).At(0, 0.06f, 0).Fixed(Crayon.White),
            Ring(3.25f, 0.2f).At(0, 0.12f, 0).Paint(1),
            Ring(3.3f, 0.14f).At(0, 12.8f, 0).Paint(3).Net(0.16f),
            .. Enumerable.Range(0, 21)
                .Select(i => Limb(new(0, 12.4f, 3.3f), new(0, 0.9f, 3.3f), 0.36f).Turn(0, -64 + i * 9.4f, 0)
                    .Paint(i % 5 == 2 ? 1 : 0)),
            .. Enumerable.Range(0, 11)
                .Select(i => Ring(0.26f, 0.07f).Turn(90, 0, 0).At(0, 12.75f, 3.3f).Turn(0, -64 + i * 18.8f, 0).Paint(3)
                    .Net(0.08f)),
            // the pipe, with taps
            Tube(0.2f, 0.2f, new(0.4f, 3, 2.6f), new(0.4f, 9, 2.6f), new(0.2f, 12, 2.5f), new(-0.3f, 13, 1.2f),
                new(-0.7f, 12.7f, -0.6f)).Paint(2).Net(0.17f),
            Ball(0.36f).At(-0.2f, 4, 2.4f).Fixed(Crayon.Red),
            Ball(0.36f).At(1, 4, 2.4f).Fixed(Crayon.Blue),
            Limb(new(-0.2f, 4, 2.5f), new(1, 4, 2.5f), 0.2f).Paint(2),
        ];
        return shower.At(showerTray);
    }

    /// <summary>The shower head, hanging from its origin. It has only the four colours of the shower's look.</summary>
    public static Mesh ShowerHead(string model) => Part("Head", model, new(PlainHead, PineappleHead, JellyfishHead));

    static Clay[] PlainHead() =>
    [
        Hose(0.8f),
        .. Enumerable.Range(0, 11).Select(i => Ring(0.15f, 0.07f).At(0, 0.6f - i * 0.28f, 0).Paint(2).Net(0.07f)),
        Drum(1.05f, 0.5f, 0.45f, 0.16f).At(0, -2.85f, 0).Paint(2),
        .. Nozzles(),
    ];

    static Clay Hose(float top) => Limb(new(0, top, 0), new(0, -2.6f, 0), 0.14f).Paint(2);

    static Clay[] Nozzles() =>
    [
        Drum(0.88f, 0.16f, round: 0.06f).At(0, -3.1f, 0).Paint(1),
        .. Many(7, i => Ball(0.1f).At(0, -3.18f, i == 0 ? 0 : 0.5f).Turn(0, i * 60, 0).Paint(3)),
    ];

    /// <summary>Small enough to be seen whole beside the list from which it is chosen.</summary>
    static Clay[] OnBathroomFloor(Clay[] carpet) =>
        Array.ConvertAll(carpet, piece => piece.Stretch(0.72f, 1, 0.72f).At(-39.8f, Ground, -2));

    static Clay[] BathroomCarpet() => OnBathroomFloor(
    [
        // the print of a paw
        Slab(Shape.Oval(3.1f, 2.3f).At(0, -0.6f).Join(Shape.Circle(1.5f).At(1.9f, -1.3f).Mirror(), 1)
            + Shape.Oval(1, 1.45f).Turn(-8).At(1.2f, 3.3f).Mirror()
            + Shape.Oval(0.95f, 1.35f).Turn(-32).At(3.5f, 2).Mirror(), 0.2f, 0.09f)
            .Turn(90, 0, 0).At(0, 0.06f, -0.2f).Net(0.1f),
    ]);
}
