/*
 * Draws the fruit, the warning signs and the particles of the fruit game as static sprites and
 * recipes. Good makes each smooth fruit from a body shape and a function that paints it, and adds
 * the splash and the wedges; the tomato is put together by itself. CrossTomato paints the tomato
 * for the field and for the signs alike. Static fields are set from top to bottom, so the tones
 * and drop must stand above what takes them.
 */
using static KAVRO.Workshop.Shape;
using static KAVRO.Workshop.Things;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>A fruit whole, and what a smash makes of it.</summary>
public sealed record FruitLook(Sprite Whole, Sprite Splash, Colour Juice, Recipe Pieces);

/// <summary>
/// The fruit game's fruit, about 140 wide. Good ones are smooth, with a light around them. The tomato alone has a face,
/// and bristles darkly, so that it is known without its colour.
/// </summary>
public static class FlyingFruits
{
    const float Thick = 5;

    static readonly Colour Ink = Palette.Dark;
    static readonly Colour White = Colour.White;
    static readonly Tone Green = Tones("6FC653", "358C3A");
    static readonly Tone Brown = Tones("9C6242", "6E3F28");
    static readonly Tone Lime = Tones("CDF24E", "62B52A");
    static readonly Tone Blue = Tones("8FA6FF", "4A4FC9");
    static readonly Tone Wine = Tones("F0508A", "A81858");
    static readonly Tone Gold = Tones("FFEB70", "F7A928");
    static readonly Tone Rose = Tones("FF9DB0", "F04A6E");
    static readonly Tone Red = Tones("FF6242", "C92318");

    /// <summary>
    /// Layers are painted in order: the stalk first, so that the body covers its foot, and the leaf
    /// last. The intersection with body keeps the soft blush from spilling over the outline.
    /// </summary>
    public static readonly FruitLook Apple = Good("Apple", Lime, "7FD01E", "FFFBDC",
        Circle(42).At(25, 0).Mirror().Join(Oval(35, 40).At(17, -26).Mirror(), 22),
        (d, body) => d
            .Clay(Curve(9, (0, 30), (1, 52), (-8, 68)), Brown, Thick)
            .Clay(body, Lime, Thick, gloss: 0.7f)
            .Fill(Circle(20).At(26, -18) & body, Gold.Top.WithAlpha(0.7f), 36)
            .Leaf(5, 48, 50, 20));

    public static readonly FruitLook Blueberry = Good("Blueberry", Blue, "8678F2", "D9CCFF",
        Oval(64, 59).At(0, -6),
        (d, body) => d
            .Leaf(-14, 42, 52, 140)
            .Leaf(-4, 44, 40, 84)
            .Clay(body, Blue, Thick, gloss: 0.6f)
            .Clay(Star(5, 27, 16, 4).Stretch(1, 0.78f).Turn(-20).At(20, 18), Blue, 3, lineColour: Colour.Hex("33308F"))
            .Fill(Oval(11, 8).Turn(-20).At(20, 18), Colour.Hex("2B2878")));

    /// <summary>
    /// The body serves for the light alone; the cherries are painted again one by one, so that each
    /// has its own outline and gloss. Whoever moves one must move it in both places.
    /// </summary>
    public static readonly FruitLook Cherry = Good("Cherry", Wine, "E8478B", "FF9DBE",
        Circle(38).At(-33, -22) + Circle(38).At(33, -32),
        (d, _) => d
            .Clay(Curve(7, (-30, 10), (-18, 42), (6, 64)) + Curve(7, (32, 0), (22, 38), (6, 64)), Green, Thick)
            .Clay(Circle(37).At(-33, -22), Wine, Thick, gloss: 0.85f)
            .Clay(Circle(38).At(33, -32), Wine, Thick, gloss: 0.85f)
            .Leaf(6, 63, 54, -6));

    public static readonly FruitLook Pear = Good("Pear", Gold, "FFCB3D", "FFF8D6",
        Oval(58, 49).At(0, -27).Join(Circle(28).At(0, 32), 34),
        (d, body) => d
            .Clay(Curve(9, (0, 52), (2, 68), (11, 77)), Brown, Thick)
            .Clay(body, Gold, Thick, gloss: 0.6f)
            .Fill(Circle(18).At(24, -32) & body, Palette.Orange.Bottom.WithAlpha(0.55f), 34)
            .Fill(Circle(2.6f).At(20, -24) + Circle(2.6f).At(34, -32) + Circle(2.6f).At(22, -42), Colour.Hex("C9741E"))
            .Leaf(-3, 62, 46, 172));

    /// <summary>
    /// The leaves are mirrored by hand: the partner of an angle is 180 minus it, so -8 goes with
    /// 188 and -56 with 236.
    /// </summary>
    public static readonly FruitLook Strawberry = Good("Strawberry", Rose, "FF7F9C", "FFE0E0",
        Circle(36).At(26, 12).Mirror().Join(Line(0, 2, 0, -54, 94, 36), 20),
        (d, body) => d
            .Clay(Line(0, 50, 5, 72, 9), Green, Thick)
            .Clay(body, Rose, Thick, gloss: 0.5f)
            .Fill(Seed(0, 4) + (Seed(34, 6) + Seed(17, -20) + Seed(0, -46)).Mirror(), Colour.Hex("FFF3B8"))
            .Leaf(0, 48, 48, -8)
            .Leaf(0, 48, 48, 188)
            .Leaf(0, 50, 36, -56)
            .Leaf(0, 50, 36, 236));

    /// <summary>
    /// It does not go through Good and so gets no light: the dark star is laid down first and
    /// CrossTomato paints over it. Its one piece is a ring, a star of radii 122 and 112 less a
    /// circle of 104, hence 8 to 18 wide.
    /// </summary>
    public static readonly FruitLook Tomato = new(
        Drawing.Sprite("FlyingTomato", 190, 190, d => CrossTomato(d
            .Clay(Star(13, 88, 66, 2).Stretch(1, 0.9f), Tones("5B2C52", "341830"), 3, rim: 0.2f, lineColour: Ink))),
        Splash("Tomato", Colour.Hex("E5402A"), seed: 9),
        Colour.Hex("F04A30"),
        new(Drawing.Sprite("TomatoShock", 256, 256, d => d.Fill(Star(26, 122, 112, 1) - Circle(104), Red.Top, 2)))
        {
            // runs over the whole field while the other fruit shrinks away
            Burst = 1, Life = 0.55f, Size = 26, Sizes = [0.05f, 0.4f, 0.7f, 0.88f, 1],
            Colours = [White, White.WithAlpha(0.55f), White.WithAlpha(0)],
        });

    public static readonly Sprite SignShadow = Drawing.Sprite("WarningSignShadow", 110, 50, d => d
        .Fill(Oval(30, 9).At(-8, 2), Colour.Hex("1E4A2A").WithAlpha(0.3f), 14), fineness: 1);

    /// <summary>Stands on its pivot.</summary>
    public static readonly Sprite Warning = Drawing.Sprite("WarningSign", 120, 160, d => Board(d
        .Clay(Line(0, -68, 0, 0, 14), Palette.Wood, 3.5f), 16), pivot: new(0.5f, 0.06f));

    /// <summary>Where there is no ground to stand on: it hangs from two balloons.</summary>
    public static readonly Sprite FloatingWarning = Drawing.Sprite("FloatingWarningSign", 130, 270, d => Board(d
        .Fill(Line(-30, 60, -32, -30, 4) + Line(30, 50, 32, -30, 4), Ink)
        .Clay(Oval(27, 32).At(30, 72), Lime, 3.5f, gloss: 0.6f)
        .Clay(Oval(29, 35).At(-28, 86), Rose, 3.5f, gloss: 0.6f), -60), pivot: new(0.5f, 0.16f));

    static readonly Sprite drop = Drawing.Sprite("JuiceDrop", 48, 48, d => d
        .Clay(Drop(12, 40).Turn(180), (White, Colour.Hex("E4E4E4")), 2.5f, lineColour: Colour.Hex("A8A0A0")));

    /// <summary>White, to be tinted.</summary>
    public static readonly Recipe Juice = new(drop)
    {
        Burst = 18, Life = (0.3f, 0.6f), Source = Source.Box, Area = new(0.7f, 0.5f, 0), Outwards = true, Spread = 20,
        Speed = (7, 15), Drag = 4.5f, Gravity = 12, Size = (0.3f, 0.62f), Sizes = [1, 1, 0.8f, 0], Colours = [White], Heads = true,
    };

    public static readonly Recipe Dust = new(Motes.Smoke)
    {
        Burst = 10, Life = (0.35f, 0.6f), Source = Source.Box, Area = new(0.8f, 0.1f, 0), Outwards = true, Spread = 15,
        Speed = (2, 5), Drag = 5, Gravity = -1.5f, Size = (0.7f, 1.1f), Sizes = [0.5f, 1, 1.2f], Tints = [Palette.Cream],
    };

    /// <summary>
    /// A new fruit has to be listed here too, or All leaves out its sprites.
    /// </summary>
    public static IEnumerable<FruitLook> Looks => [Apple, Blueberry, Cherry, Pear, Strawberry, Tomato];

    public static IEnumerable<Sprite> All =>
        [SignShadow, Warning, FloatingWarning, drop, .. Looks.SelectMany(look => (Sprite[])[look.Whole, look.Splash, .. look.Pieces.Sprites])];

    static Tone Tones(string top, string bottom) => (Colour.Hex(top), Colour.Hex(bottom));

    static Shape Seed(float x, float y) => Drop(3.6f, 12).At(x, y);

    /// <summary>
    /// The light is filled first, from the body grown by 10, and draw then paints on the same
    /// drawing. The name's length seeds the splash, 4 for Pear and 5 for Apple, so two names of one
    /// length would share its shape.
    /// </summary>
    static FruitLook Good(string name, Tone skin, string juice, string flesh, Shape body, Func<Drawing, Shape, Drawing> draw) => new(
        Drawing.Sprite("Flying" + name, 180, 180, d => draw(d.Fill(body.Grow(10), White.WithAlpha(0.85f), 9), body)),
        Splash(name, Colour.Hex(juice), seed: name.Length),
        Colour.Hex(juice),
        new(Wedge(name, skin, Colour.Hex(flesh)))
        {
            // Sizes stays at 1 for three entries and then falls to 0, so a wedge flies whole
            // before it shrinks away.
            Burst = 4, Life = (0.45f, 0.6f), Source = Source.Box, Area = new(0.8f, 0.4f, 0), Spread = 70, Speed = (6, 9),
            Gravity = 28, Size = (0.65f, 0.9f), Sizes = [1, 1, 1, 0.8f, 0], Colours = [White], Turn = (0, 360), Spin = (-600, 600),
        });

    /// <summary>
    /// Both slices open from 195 to 345 degrees, a fan around straight down. The flesh has the
    /// smaller radius, 27 against 37 once grown, and the skin left uncovered is the rind.
    /// </summary>
    static Sprite Wedge(string name, Tone skin, Colour flesh) => Drawing.Sprite("Wedge" + name, 90, 90, d => d
        .Clay(Slice(34, 195, 345).Grow(3).At(0, 14), skin, 4)
        .Fill(Slice(25, 195, 345).Grow(2).At(0, 15), flesh));

    /// <summary>A puddle with arms, and drops that flew further.</summary>
    static Sprite Splash(string name, Colour juice, int seed) => Drawing.Sprite("Splash" + name, 270, 270, d =>
    {
        var puddle = Circle(46);
        // The sum below needs a shape to start from; this dot hides under the puddle.
        var drops = Circle(1);
        // Nine arms 40 degrees apart close the circle. Each measure adds another ten to i for
        // Vary, and as i stays below 10 no two measures use the same number.
        for (var i = 0; i < 9; i++)
        {
            var angle = i * 40 + Vary(seed, i) * 22;
            var reach = 54 + i % 2 * 20 + Vary(seed, i + 10) * 22;
            puddle = puddle.Join(Line(30, 0, reach, 0, 9, 15 + Vary(seed, i + 20) * 13).Turn(angle), 16);
            // Odd drops sit 20 degrees further on, half the step between arms. They are added
            // plainly, while Join melts the arms into the puddle.
            drops += Circle(4 + Vary(seed, i + 30) * 5).At(96 + Vary(seed, i + 40) * 26, 0).Turn(angle + i % 2 * 20);
        }
        return d
            .Clay(puddle + drops, (juice, juice), 2, rim: 0.4f, lineColour: juice.Shade(-0.2f))
            .Fill(Oval(30, 26), White.WithAlpha(0.22f), 20)
            .Fill(Arc(30, 110, 160, 7) + Circle(4).At(2, 31), White.WithAlpha(0.6f));
    }, fineness: 1.25f);

    /// <summary>
    /// The callers paint post or balloons first, so the board covers their ends: at y = -60 its
    /// upper edge is at -60 + 46 = -14, and the strings run on to -30 behind it.
    /// </summary>
    static Drawing Board(Drawing d, float y) => d
        .Clay(Box(108, 92, 14).At(0, y), Palette.Wood, 3.5f)
        .Clay(Box(92, 76, 8).At(0, y), Palette.Plate, 0, rim: -0.3f)
        .Put(Drawing.Sprite("WarningTomato", 190, 190, CrossTomato), -12, y - 1, 84)
        .Clay(Line(30, y + 25, 32, y - 3, 13, 7) + Circle(5.5f).At(32, y - 19), Red, 0, rim: 0);

    /// <summary>
    /// Paints on whatever the drawing already holds. Boxes turned by 24 degrees cut the eyes so
    /// that the lids slope down to the nose, as the brows do from (45, 22) to (7, 3). The mouth's
    /// corners at -40 lie below its middle at -23, which makes it a scowl.
    /// </summary>
    static Drawing CrossTomato(Drawing d) => d
        .Clay(Oval(44, 50).At(24, -6).Mirror().Join(Oval(44, 54).At(0, -6), 4), Red, Thick, gloss: 0.3f, lineColour: Ink)
        .Clay(Line(0, 46, 7, 68, 11), Green, 4, lineColour: Ink)
        .Clay(Star(7, 44, 16, 1.5f).Stretch(1, 0.42f).At(0, 46), Green, 4, lineColour: Ink)
        .Clay((Circle(17).At(25, 2) - Box(70, 40).At(0, 20).Turn(24).At(25, 9)).Mirror(), (White, White), 3, rim: 0, lineColour: Ink)
        .Fill(Circle(7).At(20, -3).Mirror(), Ink)
        .Fill(Line(7, 3, 45, 22, 8, 11).Mirror(), Ink)
        .Clay(Blob((-26, -40), (-16, -26), (0, -23), (16, -26), (26, -40), (0, -39)), (White, White), 4, rim: 0, lineColour: Ink)
        .Fill(Line(0, -23, 0, -39, 2.5f) + Line(12, -25, 12, -40, 2.5f).Mirror(), Ink);

    /// <summary>
    /// The leaf is shaped from its stem at the origin, turned there and only then moved, so x and y
    /// are where it is attached. Angle 0 points right and 90 up.
    /// </summary>
    static Drawing Leaf(this Drawing d, float x, float y, float length, float angle) => d
        .Clay(Blob((0, 0), (length * 0.35f, length * 0.22f), (length, 0), (length * 0.45f, -length * 0.22f)).Turn(angle).At(x, y), Green, 4)
        .Fill(Line(length * 0.2f, 0, length * 0.7f, 0, 3).Turn(angle).At(x, y), Green.Bottom);
}
