/*
 * Dresses the dog: Trim looks up a suit's name, runs the builder stored for it, and turns the
 * pieces it returns into one mesh that shares the body's bones. The builders put their pieces
 * together from the helpers at the end of the class. Patches made with Print or Cover follow the
 * grown body, and their lift decides what shows: the piece with the larger lift lies on top. Free
 * shapes, such as wings or a cape, must name their bone with On. Girth and FootGirth go by the
 * same suit names, so a wider or renamed suit has to be changed there too.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// Every suit is the shirt and shorts of the body, and a trim over them that makes it something. A trim has the four
/// colours of its suit, and crayons for what needs more.
/// </summary>
public static partial class Dog
{
    /// <summary>The four colours of a suit.</summary>
    const int Shirt = 0;
    /// <summary>
    /// The numbers are slots for Paint, not garments: the firefighter's boots take Accent, the
    /// gentleman's take Shirt.
    /// </summary>
    const int Hem = 1;
    const int Accent = 2;
    /// <summary>
    /// The footballer's seven and the scout's pack take this slot too, so they change colour along
    /// with the shorts.
    /// </summary>
    const int Shorts = 3;

    /// <summary>
    /// It holds the methods, not their clay, so a suit is built when Trim asks for it and not while
    /// the static fields are still being set. A name without an entry gives null from Trim.
    /// </summary>
    static readonly Dictionary<string, Func<Clay[]>> trims = new()
    {
        ["Suit2"] = Footballer,
        ["Suit3"] = Gardener,
        ["Suit4"] = Sailor,
        ["Suit5"] = Scout,
        ["Suit6"] = Swimmer,
        ["Suit7"] = Chef,
        ["Suit8"] = Pyjamas,
        ["Suit9"] = Dancer,
        ["Suit10"] = Bee,
        ["Suit11"] = Firefighter,
        ["Suit12"] = Hero,
        ["Suit13"] = Astronaut,
        ["Suit14"] = Gentleman,
        ["Suit15"] = Wizard,
        ["Suit16"] = King,
    };

    /// <summary>It bends with the body's bones, and wears the suit and then the crayons. Bare fur has none.</summary>
    public static Mesh? Trim(string suit) => !trims.TryGetValue(suit, out var pieces) ? null
        : new Sculpture(suit + "Trim", pieces()) { Bones = Bones, Detail = Height, Coarseness = 1.6f }.Mesh();

    /// <summary>How far a suit reaches from the middle of the hips: a tutu or a robe needs more room under a blanket.</summary>
    public static float Girth(string? suit) => suit switch
    {
        "Suit9" => 1.58f,
        "Suit15" => 1.5f,
        _ => 1.35f,
    };

    /// <summary>How far shoes reach from the middle of a foot: the slippers of the pyjamas have bobbles.</summary>
    public static float FootGirth(string? suit) => suit == "Suit8" ? 0.9f : 0.72f;

    /// <summary>
    /// The seven has a lift of 0.12 and its disc 0.09, so the figure stands 0.03 proud of the disc
    /// instead of sinking into it.
    /// </summary>
    static Clay[] Footballer()
    {
        // Drawn around the origin, a top bar and a slanting stroke that share the corner (0.17,
        // 0.22), and moved to the chest afterwards. It must keep the same move as the disc to stay
        // in its middle.
        var seven = Line(-0.17f, 0.22f, 0.17f, 0.22f, 0.13f) + Line(0.17f, 0.22f, -0.05f, -0.24f, 0.13f);
        return
        [
            Print(Circle(0.47f).At(0, 2.1f)).Paint(Hem),
            Print(seven.At(0, 2.1f), 0.12f).Paint(Shorts),
            .. Shoes(Boots(ToHem).Paint(Accent)),
        ];
    }

    /// <summary>
    /// The straps of front and back both end at (0.55, 2.95), so they meet on the shoulder. The
    /// flower is stacked by lift: bib 0.145, petals 0.165, heart 0.18. Its petal is set 0.15 from
    /// the origin before Around repeats it, and the whole is moved to the bib last; moved earlier,
    /// the petals would circle the wrong point.
    /// </summary>
    static Clay[] Gardener() =>
    [
        Print(Box(1.05f, 1.1f, 0.16f).At(0, 1.85f) + Line(0.4f, 2.3f, 0.55f, 2.95f, 0.2f).Mirror(), 0.145f).Paint(Shorts),
        Print(Line(-0.5f, 1.5f, 0.55f, 2.95f, 0.2f).Mirror(), 0.135f, back: true).Paint(Shorts),
        .. Buttons(0.1f, (-0.38f, 2.28f), (0.38f, 2.28f)).Select(button => button.Paint(Accent)),
        Print(Circle(0.1f).At(0, 0.15f).Around(5).At(0, 1.86f), 0.165f).Crayoned(Crayon.White),
        .. Buttons(0.1f, (0, 1.86f)).Select(button => button.Paint(Accent)),
        .. Shoes(Boots(ToHem).Crayoned(Crayon.DarkLeaf)),
    ];

    /// <summary>
    /// Half of the front collar is drawn and mirrored, so the halves meet at (0, 2.25), just where
    /// the knot at 2.3 covers the point. The flap at the back has the same lift of 0.14, which lets
    /// the two run on into each other.
    /// </summary>
    static Clay[] Sailor() =>
    [
        Print(Polygon(0.04f, (0, 2.25f), (1, 2.72f), (0.8f, 3), (0.3f, 3), (0, 2.6f)).Mirror(), 0.14f).Paint(Shorts),
        Print(Box(1.5f, 0.8f, 0.1f).At(0, 2.6f), 0.14f, back: true).Paint(Shorts),
        .. Neckerchief(2.3f).Select(part => part.Paint(Accent)),
        .. Buttons(0.075f, (-0.45f, 1.22f), (0.45f, 1.22f), (-0.45f, 0.98f), (0.45f, 0.98f))
            .Select(button => button.Crayoned(Crayon.Brass)),
    ];

    /// <summary>
    /// The pockets are mirrored but the buttons are not, so both sides are written out for them. A
    /// pocket moved from 0.53 needs its buttons moved with it.
    /// </summary>
    static Clay[] Scout() =>
    [
        Collar(0.13f).Paint(Accent),
        .. Neckerchief(2.62f).Select(part => part.Paint(Accent)),
        Print(Box(0.4f, 0.42f, 0.1f).At(0.53f, 2.08f).Mirror(), 0.11f).Paint(Hem),
        .. Buttons(0.06f, (-0.53f, 2.17f), (0.53f, 2.17f)).Select(button => button.Paint(Shorts)),
        .. Belt(Crayon.Cocoa),
        Block(1.1f, 0.8f, 0.5f, 0.2f).At(0, 2.45f, -0.8f).On("spine").Paint(Shorts),
    ];

    static Clay[] Swimmer()
    {
        // Kept apart because the coloured bands are made from this same ring, and so follow its
        // size, place and bone.
        var ring = Ring(1.02f, 0.25f).Stretch(1, 1, 0.9f).At(0, 1.38f, 0).On("hips");
        // Two crossed bars, turned by 45 degrees and then laid flat, so that seen from above they
        // meet the ring at its four diagonals. Kept within them, a ring grown by 0.05 leaves four
        // bands that stand proud of the plain one.
        var quarters = Slab((Box(4, 0.7f) + Box(0.7f, 4)).Turn(45), 5, 0).Turn(90, 0, 0);
        return
        [
            ring.Paint(Hem).Net(0.09f),
            Join(0.04f, ring.Grow(0.05f), quarters.Keep()).Paint(Accent).Net(0.06f),
            Print(Line(0, 2.5f, 0.42f, 2.85f, 0.14f, 0.3f).Mirror(), 0.12f).Paint(Hem),
        ];
    }

    /// <summary>
    /// The first box of the apron gives it round corners from 0.7 to 2.2, and the second cuts it
    /// off straight at 1.05 + 0.5 = 1.55. The hoop lies at that same 1.55 and hides the cut, so the
    /// two heights must move together.
    /// </summary>
    static Clay[] Chef() =>
    [
        Collar(0.13f).Paint(Accent),
        Bow(0.28f).Turn(0, 0, 25).At(0.3f, 2.68f, 0.72f).On("spine").Paint(Accent),
        .. Buttons(0.08f, (-0.27f, 2.35f), (0.27f, 2.35f), (-0.27f, 2.07f), (0.27f, 2.07f), (-0.27f, 1.79f), (0.27f, 1.79f))
            .Select(button => button.Paint(Shorts)),
        Apron(Box(1.35f, 1.5f, 0.3f).At(0, 1.45f) & Box(2, 1).At(0, 1.05f)).Paint(Hem),
        Hoop(1.55f, 0.085f).Paint(Accent),
        Sleeves().Paint(Shirt),
    ];

    /// <summary>
    /// The height of the cord round each trouser leg. The cloth ends at 0.93 - 0.95 / 2 = 0.455 and
    /// the slippers at 0.48, both with numbers of their own, so a change here moves the cord away
    /// from the edges it covers.
    /// </summary>
    const float TrouserEnd = 0.47f;

    /// <summary>
    /// The moon is a disc less a smaller one set off to the side, and is grown a little afterwards
    /// so that its tips do not run out to nothing. The bobbles on the toes are why FootGirth gives
    /// this suit more room.
    /// </summary>
    static Clay[] Pyjamas() =>
    [
        Sleeves().Paint(Shirt).Marked(null, prints),
        Cover(Block(2.6f, 0.95f, 2.2f, 0.02f).At(0, 0.93f, 0.15f), 0.17f).Paint(Shirt).Net(0.05f).Marked(null, prints),
        Print((Circle(0.34f) - Circle(0.28f).At(0.2f, 0.1f)).Grow(0.02f).At(0, 2.1f), 0.11f).Paint(Accent),
        .. Shoes(Boots(0.48f).Paint(Hem)),
        Join(0, Join(0.15f, leg, foot).Grow(0.13f), Block(4, 4, 4, 0.02f).At(0, TrouserEnd - 2, 0).Seam(0.085f))
            .Twin().Paint(Hem).Net(0.055f),
        Ball(0.17f).At(-0.54f, 0.4f, 0.8f).On("leftFoot").Twin().Paint(Accent),
    ];

    static Clay[] Dancer()
    {
        // Each of the 11 petals is tilted, moved out to the radius and only then turned about the
        // middle, 360 / 11 = 32.7 degrees from the last; turned before the move, they would not
        // form a ring. The stretch comes after that, and makes the whole ring an oval.
        Clay Frill(float radius, float y, float turn) => Join(0.06f,
            [.. Enumerable.Range(0, 11).Select(i =>
                Egg(0.34f, 0.1f, 0.42f).Turn(28, 0, 0).At(0, y, radius).Turn(0, turn + i * 360f / 11, 0))])
            .Stretch(1, 1, 0.88f).On("hips").Net(0.07f);
        // The upper frill starts at 16 degrees, about half a step, so its petals fall over the
        // gaps of the lower one. The radius of the lower one, 1.12, bears on the Girth of this
        // suit.
        return
        [
            Frill(1.12f, 1.2f, 0).Paint(Hem),
            Frill(0.98f, 1.42f, 16).Paint(Accent),
            Print(Heart(0.62f).At(0, 2.2f), 0.11f).Paint(Hem),
            .. Shoes(Boots(0.36f).Paint(Shorts)),
        ];
    }

    /// <summary>
    /// The ruff is ten balls, 36 degrees apart, melted together by the join. The wings are a plain
    /// Slab and not a Print, so they are not flipped: negative x is the dog's left, and Twin adds
    /// the right.
    /// </summary>
    static Clay[] Bee() =>
    [
        Join(0.12f, [.. Enumerable.Range(0, 10).Select(i => Ball(0.24f).At(0, 2.86f, 0.62f).Turn(0, i * 36, 0))])
            .On("spine").Paint(Accent).Net(0.07f),
        Slab(Line(-0.2f, 2.4f, -1.55f, 2.95f, 0.25f, 0.9f) + Line(-0.2f, 2.25f, -1.35f, 1.7f, 0.2f, 0.62f), 0.14f, 0.07f)
            .At(0, 0, -0.8f).On("spine").Twin().Crayoned(Crayon.Sky).Net(0.06f),
        .. Shoes(Boots(0.45f).Paint(Shorts)),
    ];

    /// <summary>
    /// The band runs round the body from 1.77 to 1.99, and the two upright stripes reach down to
    /// 1.85, so they end inside it without a gap.
    /// </summary>
    static Clay[] Firefighter() =>
    [
        Sleeves().Paint(Shirt),
        Cover(Block(2.1f, 0.22f, 2.2f, 0.02f).At(0, 1.88f, 0), 0.09f).Paint(Accent).Net(0.045f),
        Print(Box(0.2f, 1.1f).At(0.42f, 2.4f).Mirror()).Paint(Accent),
        .. Buttons(0.07f, (0, 2.5f), (0, 2.2f)).Select(button => button.Crayoned(Crayon.White)),
        .. Belt(Crayon.Cocoa),
        .. Shoes(Boots(ToHem).Paint(Accent)),
    ];

    /// <summary>
    /// The bolt is drawn around the origin, and shares the height of 2.2 with its disc, above which
    /// it stands by its greater lift. Cape and collar have one colour, so that the cord looks like
    /// the cape's fastening.
    /// </summary>
    static Clay[] Hero() =>
    [
        Cape().Paint(Accent),
        Collar(0.1f).Paint(Accent),
        Print(Circle(0.45f).At(0, 2.2f)).Paint(Hem),
        Print(Polygon(0.01f, (0.14f, 0.36f), (-0.22f, -0.06f), (-0.03f, -0.08f), (-0.13f, -0.37f), (0.23f, 0.08f), (0.04f, 0.1f))
            .Grow(0.025f).At(0, 2.2f), 0.125f).Paint(Accent),
        Sleeves().Paint(Shirt),
        .. Shoes(Boots(ToHem).Paint(Accent)),
    ];

    /// <summary>
    /// The lamps sit at -0.27, 0 and 0.27 across the panel, and their lift of 0.23 clears its 0.17.
    /// The sleeves go without a rolled end because the gloves bring their own at the wrist.
    /// </summary>
    static Clay[] Astronaut() =>
    [
        Ring(0.68f, 0.17f).At(0, 2.86f, 0.02f).On("spine").Paint(Accent).Net(0.07f),
        Print(Box(0.95f, 0.62f, 0.14f).At(0, 2.12f), 0.17f).Crayoned(Crayon.Blue),
        .. new[] { Crayon.Red, Crayon.Yellow, Crayon.Mint }.Select((colour, i) =>
            Print(Circle(0.1f).At(i * 0.27f - 0.27f, 2.12f), 0.23f).Crayoned(colour)),
        Limb(new(-0.5f, 1.7f, -0.98f), new(-0.5f, 2.6f, -0.9f), 0.32f).On("spine").Twin().Paint(Accent),
        Sleeves(isRolled: false).Paint(Shirt),
        Gloves().Paint(Accent),
        .. Shoes(Boots(ToHem).Paint(Accent)),
    ];

    /// <summary>
    /// The white front lies lowest at 0.09, the lapels cover its edges at 0.125, and the buttons
    /// top both. The last button, at 1.55, is below the point of the white at 1.62 and so sits on
    /// the coat.
    /// </summary>
    static Clay[] Gentleman() =>
    [
        Print(Polygon(0.03f, (0, 1.62f), (0.46f, 2.9f), (-0.46f, 2.9f))).Crayoned(Crayon.White),
        Print(Polygon(0.03f, (0.02f, 1.58f), (0.68f, 2.45f), (0.62f, 2.9f), (0.42f, 2.9f)).Mirror(), 0.125f).Paint(Hem),
        Bow(0.36f).At(0, 2.62f, 0.8f).On("spine").Paint(Accent),
        .. Buttons(0.06f, (0, 2.3f), (0, 2.06f), (0, 1.55f)).Select(button => button.Crayoned(Crayon.Brass)),
        Slab(Line(-0.5f, 1.5f, -0.85f, 0.55f, 0.75f, 0.25f), 0.14f, 0.07f).At(0, 0, -0.8f).On("hips").Twin().Net(0.06f),
        Sleeves(isRolled: false).Paint(Shirt),
        Gloves().Crayoned(Crayon.White),
        .. Shoes(Boots(0.42f).Paint(Shirt)),
    ];

    static Clay[] Wizard()
    {
        // The trim at its foot has to repeat this stretch of 0.88 and the bone, or it would part
        // from the robe at front and back. A wider robe needs a larger Girth as well.
        var robe = Drum(1.25f, 0.8f, 0.98f, 0.08f).Stretch(1, 1, 0.88f).At(0, 1.25f, 0).On("hips");
        return
        [
            robe.Net(0.09f).Marked(null, prints),
            Ring(1.22f, 0.09f).Stretch(1, 1, 0.88f).At(0, 0.92f, 0).On("hips").Paint(Hem).Net(0.06f),
            Hoop(1.62f, 0.12f).Paint(Hem),
            Sleeves().Paint(Shirt).Marked(null, prints),
            Print(Line(0, 2.3f, 0.45f, 2.88f, 0.09f).Mirror(), 0.1f).Paint(Hem),
            Print(Star(5, 0.42f, 0.24f, 0.05f).At(0, 2.17f), 0.13f).Paint(Hem),
            .. Buttons(0.13f, (0, 2.17f)).Select(gem => gem.At(0, 0, 0.04f).Paint(Accent)),
        ];
    }

    /// <summary>
    /// The spots of the fur stand at -51, -17, 17 and 51 degrees, even about the front. They lie
    /// 0.88 out, just within the ring's 0.66 + 0.24 = 0.9, and are stretched by the same 1.12 after
    /// the turn, so they keep to its surface. At x = 0.1 the sash passes y = 2.07, which is why the
    /// star is at 2.06.
    /// </summary>
    static Clay[] King() =>
    [
        Cape().Paint(Accent),
        Ring(0.66f, 0.24f).Stretch(1.12f, 1, 1).At(0, 2.78f, 0).On("spine").Crayoned(Crayon.White).Net(0.08f).Closer(0.7f),
        .. Enumerable.Range(0, 4).Select(i => Egg(0.05f, 0.09f, 0.05f).At(0, 2.75f, 0.88f).Turn(0, i * 34 - 51, 0)
            .Stretch(1.12f, 1, 1).On("spine").Crayoned(Crayon.Cocoa)),
        Print(Line(-0.62f, 2.6f, 0.75f, 1.6f, 0.32f), 0.1f).Crayoned(Crayon.Blue),
        Print(Star(8, 0.32f, 0.22f, 0.03f).At(0.1f, 2.06f), 0.15f).Paint(Hem),
        .. Buttons(0.12f, (0.1f, 2.06f)).Select(gem => gem.At(0, 0, 0.05f).Paint(Accent)),
        Sleeves().Paint(Shirt).Woven(sleeveCloth, sleeveCloth.Mirror()),
        .. Shoes(Boots(0.5f).Paint(Shirt).Woven(bootCloth, bootCloth.Mirror())),
    ];

    // --- what trims are sewn from

    /// <summary>A colour of its own, beside the four of the suit.</summary>
    static Clay Crayoned(this Clay clay, Crayon crayon) => clay.In(crayon).Material(1 + (int)crayon / 4);

    /// <summary>Cloth over all of the body that lies within a shape.</summary>
    static Clay Cover(Clay within, float lift) => Join(0.07f, figure.Grow(lift), within.Keep()).Net(0.07f);

    /// <summary>A patch on the chest, or on the back, as an onlooker sees it.</summary>
    static Clay Print(Shape shape, float lift = 0.09f, bool back = false) =>
        Cover(Slab(shape.Flip(), 1.2f, 0.02f).At(0, 0, back ? -0.65f : 0.65f), lift).Net(0.035f);

    /// <summary>It hangs from the belly, clear of the legs.</summary>
    static Clay Apron(Shape shape) =>
        Join(0.04f, Egg(1.12f, 2.2f, 1).At(0, 1.55f, 0).On("hips"), Slab(shape, 0.7f, 0.02f).At(0, 0, 0.95f).Keep()).Net(0.05f);

    /// <summary>
    /// Each place gives a piece of its own, which the caller then colours. The lift of 0.18 is
    /// above that of the cloth they are sewn to; a thicker patch beneath would swallow them.
    /// </summary>
    static IEnumerable<Clay> Buttons(float radius, params (float X, float Y)[] places) =>
        from place in places
        select Print(Circle(radius).At(place.X, place.Y), 0.18f);

    /// <summary>A cord round the body, or round both legs, at this height.</summary>
    static Clay Hoop(float y, float radius) =>
        Join(0, Join(0.3f, trunk, neck, leg.Twin()).Grow(0.06f), Block(4, 4, 4, 0.02f).At(0, y - 2, 0).Seam(radius)).Net(0.06f);

    /// <summary>
    /// Hoop puts the top of a block 4 high at the wanted height by setting its middle 2 lower, here
    /// at 0.84, and runs the cord where that top meets the body.
    /// </summary>
    static Clay Collar(float radius) => Hoop(2.84f, radius);

    /// <summary>
    /// The leather stands out by 0.06 + 0.11 = 0.17, so the buckle needs its lift of 0.22 to show.
    /// Both are at 1.47 and must stay level.
    /// </summary>
    static Clay[] Belt(Crayon leather) =>
    [
        Hoop(1.47f, 0.11f).Crayoned(leather),
        Print(Box(0.36f, 0.3f, 0.08f).At(0, 1.47f), 0.22f).Crayoned(Crayon.Brass),
    ];

    /// <summary>They lengthen the shirt's from its hems to the wrists, where they have a rolled end.</summary>
    static Clay Sleeves(bool isRolled = true)
    {
        // The same wrist shape cuts off the sleeve and places the roll, so the roll stays on the
        // cut edge if 0.33 changes.
        var (cloth, wrist) = (arm.Grow(0.06f), ArmBelow(0.33f));
        var sleeve = Join(0.02f, cloth, ArmBelow(0).Grow(UnderHem).Keep(), wrist.Cut());
        return (isRolled ? Join(0.02f, sleeve, Join(0, cloth, wrist.Seam(0.065f))) : sleeve).Twin().Net(0.055f);
    }

    /// <summary>With a rolled end, into which a long sleeve goes.</summary>
    static Clay Gloves() =>
        Join(0.14f, hand.Grow(0.1f), Join(0, arm.Grow(0.08f), ArmBelow(0.25f).Seam(0.075f))).Twin().Net(0.06f);

    /// <summary>
    /// The block reaches from BootFoot up to top: for ToHem it is 0.61 high with its middle at
    /// 0.385, so it spans 0.08 to 0.69. The top must therefore lie above BootFoot. One boot is made
    /// on the left, and Twin gives the other.
    /// </summary>
    static Clay Boots(float top) =>
        Join(0.05f, Join(0.15f, leg, foot).Grow(0.075f), Block(2, top - BootFoot, 2, 0.02f).At(-0.5f, (top + BootFoot) / 2, 0).Keep())
            .Twin().Net(0.06f);

    /// <summary>The top of boots that end under the hem of the shorts.</summary>
    const float ToHem = 0.69f;

    /// <summary>The height at which the sole takes over.</summary>
    const float BootFoot = 0.08f;

    /// <summary>With soles, which a sitting dog shows; they cover the pads of its paws.</summary>
    static Clay[] Shoes(Clay boots)
    {
        // It is grown by 0.14 against the boot's 0.075, so it juts out round it. The block spans
        // -0.14 to 0.18, which overlaps the boot's lower end at 0.08 and leaves no gap.
        var sole = Join(0.14f, foot.Grow(0.14f), Block(2, 0.32f, 3, 0.02f).At(-0.5f, 0.02f, 0).Keep());
        // Three treads across the left sole, 0.18 apart. Their middle is at -0.13 and they are
        // 0.045 thick either way, so they reach -0.175 and show below the sole's -0.14.
        var bars = new[] { 0.1f, 0.28f, 0.46f }.Select(z => Limb(new(-0.7f, -0.13f, z), new(-0.34f, -0.13f, z), 0.045f).On("leftFoot"));
        return
        [
            boots,
            sole.Twin().Crayoned(Crayon.Cocoa).Net(0.07f).Closer(0.8f),
            .. bars.Select(bar => bar.Twin().Crayoned(Crayon.Cream).Net(0.05f).Closer(0.3f)),
        ];
    }

    /// <summary>A knot at this height, and two ends below it.</summary>
    static Clay[] Neckerchief(float y) =>
    [
        Print(Line(0.02f, y - 0.05f, 0.15f, y - 0.48f, 0.12f, 0.22f).Mirror(), 0.14f),
        Print(Circle(0.13f).At(0, y), 0.22f),
    ];

    /// <summary>
    /// It is made around the origin, so a caller turns it about its own knot first, and then moves
    /// it and names a bone. The loops are flattened before the ball is joined, which keeps the knot
    /// round. They reach 0.75 + 0.45 = 1.2 times half, so 0.36 gives about 0.43 to each side.
    /// </summary>
    static Clay Bow(float half) => Join(0.03f,
        Limb(default, new(half * 0.75f, 0, 0), half * 0.15f, half * 0.45f).Twin().Stretch(1, 1, 0.6f),
        Ball(half * 0.27f)).Net(0.035f);

    /// <summary>It spreads from the shoulders, wide enough to be seen from the front.</summary>
    static Clay Cape() => Join(0.05f,
        Drum(2, 2.9f, 0.55f, 0.05f).Stretch(1, 1, 0.5f).At(0, 1.6f, -0.35f).Hollow(0.08f).On("spine"),
        Block(5, 2.35f, 2, 0.2f).At(0, 1.72f, -1.38f).Keep()).Net(0.06f).Closer(0.7f);
}
