/*
 * Builds the models of the court, from its floor, lanes and tents to its trees. Pieces of clay are
 * shaped, moved and painted, then Make turns them into one mesh and pairs it with its materials. A
 * piece carries two numbers: Material picks from the array given to Make, and Paint picks a colour
 * from that material's palette. Models are built at first use and kept, in a property's own field
 * or, where they depend on a team or a length, in a dictionary through Once. Uneven stones come
 * from seeds handed to Course and Vary.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// what the court is built of
partial class Arena
{
    /// <summary>The places of the material for cloth.</summary>
    const int Red = 0;
    /// <summary>
    /// Red and Blue serve as team numbers too: Tent and Banner paint with the team itself, so these
    /// must stay the first two places of the cloth.
    /// </summary>
    const int Blue = 1;
    const int Cream = 2;
    const int Gold = 3;

    /// <summary>The places of the material for walls.</summary>
    const int Rock = 0;
    /// <summary>
    /// Rock and PaleRock must stay 0 and 1, because rows of stones alternate between them by
    /// painting with a number % 2.
    /// </summary>
    const int PaleRock = 1;
    const int Timber = 2;
    const int Slate = 3;

    static readonly Material flags = Four("ArenaFlags", "B4A6D6 AB9DD0 BCACD6 8474B4", shadow: false);
    static readonly Material walls = Four("ArenaWalls", "8878B8 A494CC 7A5648 5C48A0");
    /// <summary>
    /// Borrows the palette of the walls, so Slate means the same here. Static fields are set from
    /// top to bottom, so walls has to stand above this line.
    /// </summary>
    static readonly Material iron = new("ArenaIron") { Palette = walls.Palette, CastsShadow = false };
    static readonly Material cloth = Four("ArenaCloth", "DC4448 4A9CEC FFF1DC F8C850");
    static readonly Material mortar = new("ArenaMortar") { Colour = Colour.Hex("7C6CAE"), Gloss = 0, CastsShadow = false };
    static readonly Material leaves = Four("ArenaLeaves", "56A49A 37787E E9A0CC A472C8");
    /// <summary>
    /// The third colour of this and of blossom is the brown of the trunk, which Tree paints with
    /// Timber, place 2.
    /// </summary>
    static readonly Material green = Four("ArenaGreen", "56A49A 37787E 7A5648 7A5648");
    static readonly Material blossom = Four("ArenaBlossom", "E9A0CC A472C8 7A5648 FFF1DC");
    static readonly Material light = new("ArenaLight") { Colour = Colour.Hex("FFF2B0"), Unlit = true, Haze = 0.3f };

    static readonly Material meadow = new("ArenaMeadow")
    {
        Colour = Colour.Hex("548E90"),
        Pattern = Patterns.Meadow("8FB0C8"),
        PatternScale = 1 / 16f,
        Gloss = 0,
        CastsShadow = false,
    };

    static readonly Sprite glow = Glow("ArenaGlow", 720, 0.42f);
    static readonly Sprite halo = Glow("ArenaHalo", 260, 0.75f);

    /// <summary>
    /// The order of the colours in the string gives their Paint numbers. They are split at single
    /// spaces, so a double space would hand Colour.Hex an empty piece.
    /// </summary>
    static Material Four(string name, string colours, bool shadow = true) =>
        new(name) { Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex), Gloss = 0.15f, CastsShadow = shadow };

    /// <summary>
    /// Size times fineness is 96 for either sprite, so the large glow is drawn no finer than the
    /// small halo.
    /// </summary>
    static Sprite Glow(string name, float size, float strength) => Drawing.Sprite(name, size, size, d => d
        .Fill(Shape.Circle(size / 4), Colour.Hex("FFD27A").WithAlpha(strength), size / 2), fineness: 96 / size);

    /// <summary>
    /// Pieces that name no material are painted for the first one in the array, so its order
    /// matters. The mesh is made at each call, which is why callers keep the result.
    /// </summary>
    static Prop Make(string name, Material[] materials, float coarseness, Clay[] pieces, float detail = 0) =>
        new(new Sculpture("Arena" + name, pieces) { Coarseness = coarseness, Detail = detail }.Mesh(), materials);

    /// <summary>A row of stones between two ends, of uneven lengths: the middle and the length of each.</summary>
    static IEnumerable<(float Middle, float Length, int Number)> Course(int seed, float from, float to, float usual)
    {
        // An odd seed gives one stone more, so that joints of neighbouring rows seldom meet. From
        // -2.4 to 2.4 with a usual length of 1.3, 4.8 / 1.3 rounds to 4 stones, or 5 with an odd
        // seed. At least one stone remains, which also keeps the division below from zero.
        var count = Math.Max(1, (int)MathF.Round((to - from) / usual) + seed % 2);
        // The two ends stay exact; a joint between them strays by up to a fifth of a stone for a
        // Vary from 0 to 1, so no stone gets shorter than 0.6 of the even length. Two neighbours
        // ask for the same joint separately, so Vary must answer the same both times.
        float Joint(int i) => float.Lerp(from, to, (i + (i == 0 || i == count ? 0 : Vary(seed, i) * 0.4f - 0.2f)) / count);
        for (var i = 0; i < count; i++)
            yield return ((Joint(i) + Joint(i + 1)) / 2, Joint(i + 1) - Joint(i), i);
    }

    /// <summary>
    /// Takes the full size of its place and gives up 0.07 each way for the joint. The colour is
    /// Vary times 3, cut to a whole number: 0.5 gives 1.5 and so place 1.
    /// </summary>
    static Clay Flagstone(float width, float depth, int seed) =>
        Block(width - 0.07f, 0.4f, depth - 0.07f, 0.14f).At(0, -0.25f, 0).Paint((int)(Vary(seed, 11) * 3));

    /// <summary>
    /// The row number is the seed of its Course, so stone counts alternate from row to row. Row *
    /// 20 + number gives each flagstone its own seed as long as a row has no more than 20 stones.
    /// </summary>
    static Prop Paving => field ??= Make("Paving", [flags], 4,
    [
        .. from row in Enumerable.Range(0, 11)
           let depth = (North - South) / 11
           from stone in Course(row, West, East, 2)
           select Flagstone(stone.Length, depth, row * 20 + stone.Number).At(stone.Middle, 0, South + (row + 0.5f) * depth),
    ], detail: 4);

    /// <summary>
    /// The north and east sides are left open for 4.8 around the middle of each lane. Turning by
    /// -90 lays a row along z and makes its z into -x, hence the changed signs: -West + 0.35 ends
    /// up at x = West - 0.35.
    /// </summary>
    static Prop Kerb => field ??= Make("Kerb", [walls], 4,
    [
        .. KerbAlongX(1, West - 0.6f, East + 0.6f, South - 0.35f),
        .. KerbAlongX(2, West - 0.6f, NorthLane - 2.4f, North + 0.35f),
        .. KerbAlongX(4, NorthLane + 2.4f, East + 0.6f, North + 0.35f),
        .. KerbAlongX(5, South, North, -West + 0.35f).Turn(-90),
        .. KerbAlongX(6, South, EastLane - 2.4f, -East - 0.35f).Turn(-90),
        .. KerbAlongX(8, EastLane + 2.4f, North, -East - 0.35f).Turn(-90),
    ], detail: 4);

    static Clay[] KerbAlongX(int seed, float from, float to, float z) =>
    [
        .. Course(seed, from, to, 1.3f).Select(stone =>
            Block(stone.Length - 0.04f, 0.6f, 0.62f, 0.2f).At(stone.Middle, Vary(seed, stone.Number) * 0.08f, z).Paint(stone.Number % 2)),
    ];

    /// <summary>A paw in a ring of stars, laid into the floor.</summary>
    static Prop Emblem => field ??= Inlay("Emblem", 2.7f, d => d
        .Fill(Shape.Box(100, 100), Colour.Hex("8C7CBC"))
        .Fill(Shape.Circle(46.5f), Colour.Hex("C6B8E0"))
        .Fill(Shape.Circle(31).Ring(2.4f) + Shape.Star(5, 5.5f, 3, 0.7f).At(0, 39).Around(10), Colour.Hex("F0D8A8"))
        .Fill(Paw(38), Colour.Hex("A090CC")));

    static readonly Dictionary<int, Prop> pads = [];
    static readonly Dictionary<int, Prop> tents = [];
    static readonly Dictionary<int, Prop> bannerProps = [];
    /// <summary>
    /// Lengths are compared exactly, so two that differ only by rounding get a model each.
    /// </summary>
    static readonly Dictionary<float, Prop> lanes = [];

    /// <summary>
    /// The model is stored only after make has returned; if make throws, the next call tries again.
    /// </summary>
    static Prop Once<TKey>(Dictionary<TKey, Prop> made, TKey key, Func<Prop> make) where TKey : notnull =>
        made.TryGetValue(key, out var prop) ? prop : made[key] = make();

    /// <summary>Where a team's fighters appear.</summary>
    static Prop Pad(int team) => Once(pads, team, () => Inlay($"Pad{team}", 1.5f, d => d
        .Fill(Shape.Box(100, 100), Colour.Hex(team == Red ? "D07890" : "8CA8E8"))
        .Fill(Shape.Circle(41).Ring(4) + Shape.Star(5, 31, 17, 3), Colour.Hex("E4DCF4"))));

    /// <summary>A round stone with a picture, drawn 100 wide.</summary>
    static Prop Inlay(string name, float radius, Func<Drawing, Drawing> draw)
    {
        // The drawing is 100 wide and 100 * 5.12 = 512, the size of the picture below. Change
        // these together.
        const float fineness = 5.12f;
        // Lays the picture on from above, by x and z only. With 2.02 instead of 2 the rim falls
        // just inside it: at x = radius the place is 0.495 + 0.5 = 0.995.
        var stone = new Sculpture("Arena" + name, Drum(radius, 0.5f, round: 0.06f).At(0, -0.26f, 0).Net(radius / 40).Unshaded())
        {
            Coarseness = 0.8f,
            Unwrap = place => new Vector2(place.X, place.Z) / (2.02f * radius) + new Vector2(0.5f),
        };
        var picture = new Picture("Arena" + name, 512, 512, () => draw(new(100, 100, fineness)).Finish());
        return new(stone.Mesh(), new Material("Arena" + name) { Pattern = picture, Gloss = 0.15f, CastsShadow = false });
    }

    /// <summary>
    /// Drawn about 1 wide and scaled at the end: the outer toes reach about 0.39 + 0.11 = 0.5 to
    /// either side, so Paw(38) is about 38 wide. Mirror makes four toes out of two.
    /// </summary>
    static Shape Paw(float width) =>
        (Shape.Blob((0, 0.1f), (0.2f, -0.04f), (0.3f, -0.28f), (0.15f, -0.4f), (0, -0.36f), (-0.15f, -0.4f), (-0.3f, -0.28f), (-0.2f, -0.04f))
        + Shape.Oval(0.11f, 0.15f).Turn(-10).At(0.15f, 0.33f).Mirror()
        + Shape.Oval(0.1f, 0.135f).Turn(-30).At(0.39f, 0.1f).Mirror()).Scale(width);

    /// <summary>From its drop at the origin along +z.</summary>
    static Prop Lane(float length) => Once(lanes, length, () => Make($"Lane{length}", [walls, flags, cloth], 4,
    [
        Slab(Shape.Polygon(0, (0.2f, -0.3f), (0.2f, DropHeight - 0.2f), (RampTop, DropHeight - 0.2f), (RampFoot, 0), (length, 0), (length, -0.3f)),
            LaneWidth + 0.5f, 0.05f).Turn(0, -90, 0).Paint(Rock).Net(0.2f),
        .. LaneStones(0, RampTop, 2),
        .. LaneStones(RampTop, RampFoot, 4),
        .. LaneStones(RampFoot, length, (int)((length - RampFoot) / 1.4f)),
        .. from row in Enumerable.Range(0, 3)
           from stone in Course(row, -2.4f, 2.4f, 1.3f)
           select Block(stone.Length - 0.04f, 0.62f, 0.6f, 0.16f).At(stone.Middle, 0.25f + row * 0.63f, 0.28f).Paint((stone.Number + row) % 2),
        .. from row in Enumerable.Range(0, 3)
           from stone in Course(row + 4, 0.6f, 6.2f - row * 1.7f, 1.3f)
           select Block(0.5f, 0.62f, stone.Length - 0.04f, 0.16f).At(-2.15f, 0.25f + row * 0.63f, stone.Middle)
               .Paint((stone.Number + row) % 2).Twin(),
        Slab(Shape.Polygon(0.06f, (-0.7f, 0.6f), (0.7f, 0.6f), (0.7f, -0.4f), (0, -0.85f), (-0.7f, -0.4f)), 0.14f)
            .At(0, 1.15f, -0.07f).Paint(Red).Material(2).Net(0.08f),
        Slab(Paw(0.9f), 0.12f).At(0, 1.2f, -0.14f).Paint(Cream).Material(2).Net(0.05f),
    ], detail: 4));

    /// <summary>The paving of a straight part of a lane, with a kerb on both sides.</summary>
    static IEnumerable<Clay> LaneStones(float from, float to, int rows)
    {
        // Tilt and depth are worked out once for all rows, so the part must be straight. Lane
        // therefore calls this separately for the top, the ramp and the run beyond it.
        var fall = LaneHeight(from) - LaneHeight(to);
        var tilt = float.RadiansToDegrees(MathF.Atan2(fall, to - from));
        // Measured along the slope, else gaps would open on the ramp: 3 forward and 4 down make 5
        // to pave. With 0 rows, as when less than 1.4 is left after the ramp, the loop yields
        // nothing.
        var depth = float.Hypot(fall, to - from) / rows;
        for (var row = 0; row < rows; row++)
        {
            var z = float.Lerp(from, to, (row + 0.5f) / rows);
            // Stones are tilted about their own middle first and moved afterwards; the other way
            // round, the turn would swing them about the origin.
            foreach (var stone in Course(row, -LaneWidth / 2, LaneWidth / 2, 2))
                yield return Flagstone(stone.Length, depth, row * 7 + stone.Number).Turn(tilt, 0, 0).At(stone.Middle, LaneHeight(z), z).Material(1);
            yield return Block(0.52f, 0.6f, depth - 0.04f, 0.2f).Turn(tilt, 0, 0).At(-2.25f, LaneHeight(z), z).Paint(row % 2).Twin();
        }
    }

    /// <summary>
    /// Twelve strips, 30 degrees apart, make the roof. Each is shaped at the front and then turned
    /// about the middle, in the team's colour and cream by turns. The entrance takes Slate from the
    /// walls, hence its Material(1).
    /// </summary>
    static Prop Tent(int team) => Once(tents, team, () => Make($"Tent{team}", [cloth, walls], 3.2f,
    [
        Drum(2, 2.2f, 1.9f, 0.15f).At(0, 0.9f, 0).Paint(Cream),
        .. Enumerable.Range(0, 12).Select(i => Join(0.1f,
                Limb(new(0, 2.1f, 1.8f), new(0, 3, 0.75f), 0.52f, 0.28f),
                Limb(new(0, 3, 0.75f), new(0, 4, 0.1f), 0.28f, 0.1f)).Turn(0, i * 30, 0).Paint(i % 2 == 0 ? team : Cream).Net(0.12f)),
        Slab(Shape.Polygon(0.1f, (-0.8f, 0), (0.8f, 0), (0, 1.7f)), 0.4f).At(0, 0, -1.85f).Paint(Slate).Material(1),
        Ball(0.26f).At(0, 4.2f, 0).Paint(Gold),
    ]));

    /// <summary>
    /// Cloth and star share the same turn and place, so they hang as one; move both together. The
    /// star is thicker, 0.22 against 0.12, and so stands out from the cloth.
    /// </summary>
    static Prop Banner(int team) => Once(bannerProps, team, () => Make($"Banner{team}", [cloth], 1.8f,
    [
        Join(0.05f, Limb(new(0, -0.2f, 0.15f), new(0, 3.5f, 0.15f), 0.09f), Limb(new(-0.7f, 3.2f, 0), new(0.7f, 3.2f, 0), 0.07f))
            .Paint(Cream).Net(0.07f),
        Ball(0.18f).At(0, 3.6f, 0.15f).Paint(Gold),
        Slab(Shape.Polygon(0.06f, (-0.55f, 0), (0.55f, 0), (0.55f, -1.9f), (0, -1.5f), (-0.55f, -1.9f)), 0.12f)
            .Turn(12, 0, 0).At(0, 3.15f, -0.05f).Paint(team).Net(0.07f),
        Slab(Shape.Star(5, 0.4f, 0.22f, 0.05f).At(0, -0.7f), 0.22f).Turn(12, 0, 0).At(0, 3.15f, -0.05f).Paint(Gold).Net(0.06f),
    ]));

    /// <summary>
    /// Iron comes first and light second, so only the egg with Material(1) glows.
    /// </summary>
    static Prop Lantern => field ??= Make("Lantern", [iron, light], 2,
    [
        Join(0.12f, Drum(0.3f, 0.5f, 0.2f).At(0, 0.1f, 0), Limb(default, new(0, 1.4f, 0), 0.09f), Drum(0.14f, 0.16f, 0.26f).At(0, 1.42f, 0))
            .Paint(Slate).Net(0.07f),
        Egg(0.36f, 0.38f, 0.36f).At(0, 1.8f, 0).Material(1),
        Join(0.05f, Drum(0.22f, 0.14f, 0.1f).At(0, 2.18f, 0), Ball(0.07f).At(0, 2.3f, 0)).Paint(Slate).Net(0.06f),
    ]);

    /// <summary>
    /// The 14 wall stones climb through five heights and move inwards by 0.035 at each, as the
    /// tower narrows. Stone 7 sits at height 0.7 + 2 * 0.62 = 1.94, turned by 190.5 degrees. The
    /// angles run from 40 to 319.5, which keeps the side with the door free.
    /// </summary>
    static Prop Tower => field ??= Make("Tower", [walls, light, cloth], 1,
    [
        Join(0.2f, Drum(1.6f, 4.2f, 1.35f).At(0, 1.9f, 0), Ring(1.5f, 0.3f).At(0, 0.1f, 0)).Paint(PaleRock),
        .. Enumerable.Range(0, 14).Select(i =>
            Block(0.6f, 0.3f, 0.3f).At(0, 0.7f + i % 5 * 0.62f, -1.45f + i % 5 * 0.035f).Turn(0, 40 + i * 21.5f, 0).Paint(Rock)),
        Join(0.3f, Drum(2, 1.2f, 1.1f, 0.2f).At(0, 4.4f, 0), Tube(1, 0.12f, new(0, 4.8f, 0), new(0.1f, 6, 0), new(0.7f, 7, 0)))
            .Paint(Slate).Net(0.14f),
        Slab(Shape.Star(5, 0.5f, 0.27f, 0.06f), 0.25f).Turn(30, 0, 0).At(0.8f, 7.3f, 0).Material(1).Net(0.07f),
        Block(0.9f, 1.5f, 0.4f, 0.2f).At(0, 0.8f, -1.5f).Paint(Timber),
        Egg(0.3f, 0.42f, 0.15f).At(0, 2.4f, -1.44f).Material(1),
    ]);

    /// <summary>
    /// The first use builds all three. The fir's drums shrink as they rise: radius 1.5, 1.15 and
    /// 0.8.
    /// </summary>
    static Prop[] Trees => field ??=
    [
        Tree("TreeRound", green, Crown(1, 1.7f).At(0, 2.9f, 0)),
        Tree("TreeInBlossom", blossom, Crown(2, 1.6f).At(0, 2.7f, 0)),
        Tree("TreeFir", green, Join(0.1f,
            [.. Enumerable.Range(0, 3).Select(i => Drum(1.5f - i * 0.35f, 1.5f, 0.25f, 0.22f).At(0, 1.7f + i * 1.05f, 0))]).Paint(1).Net(0.16f)),
    ];

    /// <summary>
    /// The look needs its trunk colour at place 2. The trunk begins at -0.1, below the ground, so
    /// that no gap shows at its foot.
    /// </summary>
    static Prop Tree(string name, Material look, Clay crown) =>
        Make(name, [look], 4.5f, [crown, Limb(new(0, -0.1f, 0), new(0, 2, 0), 0.34f, 0.22f).Paint(Timber)]);

    /// <summary>
    /// The blossoms are set on the surface of a bush made anew with the same numbers, 5 and 0.8.
    /// Change them in both places, else the balls float or sink.
    /// </summary>
    static Prop[] Undergrowth => field ??=
    [
        Make("Bush", [leaves], 5, [Bush(3, 0.85f)[0].Stretch(0.8f, 1, 1.3f).Paint(0).Material(0)]),
        Make("BushInBlossom", [leaves], 5,
        [
            Bush(5, 0.8f)[0].Paint(1).Material(0),
            .. Enumerable.Range(0, 5).Select(i => Ball(0.13f).At(Bush(5, 0.8f)[0].Nearest(new((i - 2) * 0.45f, 1.3f, i % 2 * 0.7f - 0.35f))).Paint(2)),
        ]),
        Make("Toadstools", [blossom], 4, [.. Toadstool(1).At(-0.3f, 0, 0), .. Toadstool(0.65f).At(0.5f, 0, -0.3f)]),
    ];

    /// <summary>
    /// Paint and material are set anew for blossom, the only material of that model. The second
    /// piece of the mushroom gets place 1 and the others place 3, so this rests on the order in
    /// which Mushroom returns them.
    /// </summary>
    static Clay[] Toadstool(float size) =>
        [.. Mushroom(Crayon.Red, size).Select((piece, i) => piece.Paint(i == 1 ? 1 : 3).Material(0))];
}
