/*
 * Draws the flat pictures of the neighbourhood (map, street, door card, collar, glint) and
 * photographs models for its houses and dogs. The map takes its lanes and yards from Home and
 * Neighbours, so places and ground stay together, except for the curved lanes, which have their
 * ends written out. Houses come from the builders in Cottages, handed over as functions together
 * with four colours. In the drawings a later step covers an earlier one, so their order matters.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The pictures on the way to a visit: the board's, the gate's, and the map with its houses.</summary>
public static class Neighbourhood
{
    /// <summary>Where the houses stand, from the middle of the map.</summary>
    public static readonly Vector2 Home = new(13, -206);
    /// <summary>
    /// Five places, as many as there are houses after the player's own. Whoever moves one must also
    /// change the curves in Map, which repeat these numbers.
    /// </summary>
    public static readonly Vector2[] Neighbours = [new(-368, 109), new(-18, 486), new(406, 144), new(-294, -614), new(313, -579)];

    static readonly Colour Sand = Colour.Hex("FBE8BE");
    static readonly Colour Kerb = Colour.Hex("DDBB84");
    static readonly Colour Lawn = Colour.Hex("A8E57C");
    static readonly Colour DeepLawn = Colour.Hex("7CC95C");

    /// <summary>The player's own, then one for each neighbour.</summary>
    public static readonly Sprite[] Houses =
    [
        House(0, nameof(Cottages.Gabled), Cottages.Gabled, "FBD36B F2907F A26A43 FFFAF0"),
        House(1, nameof(Cottages.Round), Cottages.Round, "FFEFD4 68A5E0 E65E55 FFFAF0"),
        House(2, nameof(Cottages.Long), Cottages.Long, "FFD0D8 9B78D8 55ABAC FFFAF0"),
        House(3, nameof(Cottages.Gabled), Cottages.Gabled, "B4E2F7 E65E55 F8A955 FFFAF0"),
        House(4, nameof(Cottages.Long), Cottages.Long, "FFEFD4 55ABAC F2907F FFFAF0"),
        House(5, nameof(Cottages.Round), Cottages.Round, "D9C8F7 F8A955 68A5E0 FFFAF0"),
    ];

    /// <summary>
    /// Turned by 15 degrees to either side of 180, the yaw that Face uses.
    /// </summary>
    public static readonly Sprite[] Hosts = [Host(new("Skin3", "Suit5"), 165), Host(new("Skin5", "Suit3"), 195)];

    /// <summary>The whole screen, without what stands on it.</summary>
    public static readonly Sprite Map = Drawing.Sprite("NeighbourhoodMap", 1080, 1920, d =>
    {
        d.Fill(Box(1200, 2000), (Lawn, Colour.Hex("93D86C")));
        // Multiplying and taking the rest scatters the patches without chance, so the map is the
        // same at every start: x begins with -540, -143, 254 and -429, while y climbs by 89.
        for (var i = 0; i < 22; i++)
            d.Fill(Oval(130, 60).At(i * 397 % 1080 - 540, i * 89 - 940), DeepLawn.WithAlpha(0.4f), 40);
        // Flowers of five dots, every third one white. The steps 271 and 619 share no factor with
        // 1060 and 1900, so no column or row repeats within 130. Pond and lanes come later and
        // cover those in their way.
        for (var i = 0; i < 130; i++)
            d.Fill(Circle(4.5f).At(0, 6).Around(5).At(i * 271 % 1060 - 530, i * 619 % 1900 - 950), i % 3 == 0 ? Colour.White : DeepLawn);

        // Two ovals melted into one; the same shape grown by 12 and drawn first leaves a sandy
        // shore.
        var pond = Oval(135, 78).Join(Oval(80, 56).At(70, -56), 30).At(-400, -250);
        d.Clay(pond.Grow(12), Sand, line: 0)
            .Clay(pond, Palette.Gem, line: 0, rim: -0.5f)
            .Fill(Box(70, 8, 4).At(-440, -230) + Box(46, 8, 4).At(-330, -310), Colour.White.WithAlpha(0.7f))
            .Clay(Oval(26, 15).At(-370, -262), Palette.Go, line: 0)
            .Clay(Star(6, 13, 8, 2).At(-370, -254), Palette.Pink, line: 0);

        // A straight lane from home to each neighbour, a yard a little below the middle of each
        // house, and then curves that join neighbours or lead off the screen: 1000 is beyond the
        // edge at 960.
        Shape[] lanes =
        [
            .. Neighbours.Select(to => Line(Home.X, Home.Y, to.X, to.Y, 70)),
            .. Neighbours.Prepend(Home).Select(house => Oval(150, 92).At(house.X, house.Y - 22)),
            Curve(46, (-368, 109), (-300, 380), (-18, 486), (290, 420), (406, 144)),
            Curve(46, (-294, -614), (-150, -740), (160, -730), (313, -579)),
            Curve(46, (-18, 486), (40, 720), (-20, 1000)),
            Curve(46, (10, -750), (-10, -860), (30, -1000)),
        ];
        // All kerbs come before any sand. Lane by lane, the kerb of one would cut across the sand
        // of another where they meet. Being 7 wider and 3 lower, it shows 4 above a lane and 10
        // below.
        foreach (var lane in lanes)
            d.Fill(lane.Grow(7).At(0, -3), Kerb);
        foreach (var lane in lanes)
            d.Fill(lane, Sand);
        // Stepping stones 60 units apart, whatever the length of the lane, since the step is a
        // share of the distance. To (-18, 486) it is about 693, so the step is 0.087 and eight
        // stones fit between 0.2 and 0.85, clear of both houses.
        foreach (var to in Neighbours)
            for (var along = 0.2f; along < 0.85f; along += 60 / Vector2.Distance(Home, to))
            {
                var at = Vector2.Lerp(Home, to, along);
                d.Fill(Oval(9, 7).At(at.X, at.Y), Kerb);
            }
        return d;
    }, fineness: 0.75f);

    /// <summary>The ground in the window of the board.</summary>
    public static readonly Sprite Street = Drawing.Sprite("NeighbourhoodStreet", 840, 340, d => d
        .Fill(Oval(380, 190).At(-220, -30), (Colour.Hex("BFF0C0"), Lawn))
        .Fill(Oval(400, 180).At(260, -30), (Colour.Hex("B4EC96"), Lawn))
        .Fill(Oval(700, 170).At(0, -110), (Lawn, DeepLawn))
        .Fill(Oval(560, 82).At(0, -128), Kerb)
        .Fill(Oval(550, 76).At(0, -128), Sand), fineness: 1);

    /// <summary>The board's card: a door that stands ajar, with light behind it.</summary>
    public static readonly Sprite Door = Drawing.Sprite("NeighbourhoodDoor", 280, 280, d =>
    {
        var window = Box(226, 226, 26).At(0, 2);
        // A box with a circle of the same width on top. The leaf is its part left of x = 13, so
        // light shows in the gap from there to 58, where the stars are.
        var arch = Box(116, 110, 4).At(0, -32) + Circle(58).At(0, 26);
        var leaf = arch & Box(74, 200).At(-24, 0);
        d.Shadow(Box(252, 252, 40))
            .Clay(Box(252, 252, 40).At(0, 2), (Colour.White, Palette.Plate.Bottom))
            .Clay(window, (Colour.Hex("FFD9C2"), Colour.Hex("F7B69A")), line: 2, rim: -0.5f, lineColour: Palette.Outline.WithAlpha(0.3f));
        // Bricks in six rows of three, every second row shifted by 30: number 4 is in column 1 of
        // row 1, at (18, -35). The window cuts off what juts out.
        for (var i = 0; i < 18; i++)
            d.Fill(Box(44, 18, 7).At(i % 3 * 92 - 104 + i / 3 % 2 * 30, i / 3 * 33 - 68) & window, Colour.White.WithAlpha(0.25f));
        // From back to front: the leaf has to follow the light, which fills the whole arch, and
        // the paw and the knob have to follow the leaf.
        return d
            .Fill(window & Box(240, 30).At(0, -98), (Lawn, DeepLawn))
            .Clay(arch.Grow(11), Palette.Plate, line: 3)
            .Clay(arch, (Colour.Hex("FFF6B8"), Colour.Hex("FFC53A")), line: 3, rim: -0.4f)
            .Clay(Star(4, 15, 5, 1).At(34, 26) + Star(4, 10, 4, 1).At(40, -14) + Star(4, 12, 4, 1).At(31, -52), Colour.White, line: 0)
            .Clay(leaf, Palette.Blue, line: 3)
            .Put(Signs.Paw, -22, 22, 52)
            .Clay(Circle(7).At(0, -26), Palette.Coin, line: 2.5f)
            .Clay(Box(150, 16, 8).At(0, -92), Palette.Pink, line: 3)
            .Clay((Circle(20).At(90, -74) + Circle(14).At(92, -50)).Mirror(), Palette.Go, line: 3)
            .Fill((Circle(5).At(84, -72) + Circle(4.5f).At(97, -52)).Mirror(), Colour.White);
    }, fineness: 1.5f);

    /// <summary>Hides where the <see cref="Face"/> ends.</summary>
    public static readonly Sprite Collar = Drawing.Sprite("NeighbourhoodCollar", 150, 90, d => d
        .Clay(Curve(24, (-54, 20), (0, 8), (54, 20)), Palette.Alarm, line: 4)
        .Clay(Circle(17).At(0, -16), Palette.Coin, line: 4, gloss: 0.4f));

    /// <summary>As large as a gate.</summary>
    public static readonly Sprite Glint = Drawing.Sprite("GateGlint", 600, 560, d => d
        .Fill(Box(470, 430, 90), Colour.White, 110), fineness: 0.1f);

    /// <summary>From the neck up, with room for a hat.</summary>
    public static Sprite Face(DogLook look) => look.Portrait("MapFace", dog => dog.Mood("smile 1; mouth 0.4"), 220, 200,
        new() { Pitch = 0, Yaw = 180, Scale = 35, Aim = new(0, 5.75f, 0) });

    /// <summary>
    /// Both hosts have the same pose, mood and size, and differ in look and yaw.
    /// </summary>
    static Sprite Host(DogLook look, float yaw) =>
        look.Portrait("BoardHost", dog => dog.Pose("Beckon", 1).Mood("smile 1; mouth 0.4"), 170, 187, new() { Pitch = 8, Yaw = yaw });

    /// <summary>
    /// Even numbers are turned one way and odd ones the other, so that houses of one kind don't all
    /// look alike. The "with" makes changed copies and leaves the common shot and light as they
    /// are. The pivot is 0.27 up the picture, which leaves room for the ground below it.
    /// </summary>
    static Sprite House(int number, string name, Func<Clay[]> pieces, string colours) => Photographer.Sprite(
        $"NeighbourHouse{number}", () => Land.Model("Cottage" + name, pieces(), colours), 330, 330,
        Shots.GardenPlant with
        {
            Yaw = number % 2 == 0 ? 14 : -14,
            Pivot = new(0.5f, 0.27f),
            Fineness = 1.2f,
            // a high sun keeps the shadow within the picture
            Light = Shots.YardLight with { Way = Vector3.Normalize(new(-0.2f, -1, 0.75f)) },
        });
}
