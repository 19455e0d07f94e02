/*
 * Holds the colours, the helpers and most of the pictures for the riddles, all 200 square. Flat
 * makes a sprite from a drawing function, and Thing does the same with the drawing made plump
 * first; Icons, Paper and Blot build on these or on the toy box. The pictures are static fields,
 * filled from top to bottom, so colours and shapes must stand above the pictures that use them.
 * Several arrays run in step, and an entry's index is what ties a question to its answer.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>What the monsters of the walk ask with. All is square, so that one picture can take another's place.</summary>
public static partial class RiddlePictures
{
    /// <summary>
    /// Width and height of every sprite made by Flat or Thing. Coordinates count from the middle,
    /// so they run from -100 to 100.
    /// </summary>
    const float Side = 200;

    static readonly Colour White = Colour.White;
    static readonly Colour Ink = Palette.Outline;
    /// <summary>
    /// A tone is a pair of colours, for the top and the bottom of a shape.
    /// </summary>
    static readonly Tone Red = Tones("FF7262", "E0362C");
    static readonly Tone Yellow = Tones("FFEB70", "FAC22C");
    static readonly Tone Orange = Tones("FFAE47", "F5821F");
    static readonly Tone Green = Tones("9ADB62", "4CA838");
    static readonly Tone Blue = Tones("6FB4FF", "2F6FDC");
    static readonly Tone Violet = Tones("BE8CF2", "8646CC");
    static readonly Tone Teal = Tones("6FE3D2", "23B2A6");
    static readonly Tone Brown = Tones("C98A54", "96603A");
    static readonly Tone Grey = Tones("DDE4EE", "9AA8BE");
    static readonly Tone Snow = Tones("FFFFFF", "EDE6DC");

    // --- shapes

    static readonly (string Name, Shape Shape, Tone Colours)[] forms =
    [
        ("Circle", Circle(70), Red),
        ("Square", Box(128, 128, 12), Blue),
        ("Triangle", Polygon(9, (0, 70), (76, -60), (-76, -60)), Green),
        ("Star", Star(5, 80, 40, 5).At(0, -6), Yellow),
        ("Heart", Heart(150), Palette.Pink),
        ("Moon", (Circle(72) - Circle(58).At(38, 18)).At(6, 0), Orange),
        ("Cross", Box(148, 54, 12) + Box(54, 148, 12), Teal),
        ("Drop", Drop(52, 154), Palette.Gem),
        ("Flower", Circle(58) + Circle(25).At(0, 52).Around(6), Violet),
        ("Bolt", Polygon(5, (30, 80), (-54, -12), (-8, -16), (-28, -80), (56, 18), (8, 22)), Palette.Coin),
    ];

    /// <summary>
    /// Goes through the forms at once, so they must be filled before this. A new form gets both its
    /// picture here and its outline below, at the same index.
    /// </summary>
    public static readonly Sprite[] Shapes =
        [.. forms.Select(form => Thing("Shape" + form.Name, d => d.Clay(form.Shape, form.Colours, gloss: 0.5f)))];

    /// <summary>In the order of the <see cref="Shapes"/>, and all of one colour: only the form tells.</summary>
    public static readonly Sprite[] Outlines =
        [.. forms.Select(form => Flat("Outline" + form.Name, d => d.Fill(form.Shape.Ring(11), Ink)))];

    /// <summary>
    /// 192 of the 200, which leaves 4 on each side for the outline.
    /// </summary>
    public static readonly Sprite ShapeTile = Flat("ShapeTile", d => d
        .Clay(Box(192, 192, 34), Tones("FFFFFF", "FFF8EA"), line: 2.5f, lineColour: Colour.Hex("E3C79B")));

    // --- papers

    static readonly Shape sheet = Box(186, 186, 20);

    /// <summary>
    /// A square of 104 with knobs at the top and right and hollows at the left and bottom. The
    /// knobs make it reach from -52 to 85, so the shift by -15 brings it near the middle, from -67
    /// to 70. The window in PaperPiece and the hole in PaperHole both come from this shape and so
    /// match.
    /// </summary>
    static readonly Shape jigsaw =
        (Box(104, 104, 10).Join(Circle(19).At(0, 66) + Circle(19).At(66, 0), 6) - Circle(18).At(-40, 0) - Circle(18).At(0, -40))
        .At(-15, -15);

    /// <summary>
    /// No two share a colour or a motif. Each motif is drawn around 0, 0, from where Paper repeats
    /// it.
    /// </summary>
    public static readonly Sprite[] Papers =
    [
        Paper("Dots", Red, Circle(10)),
        Paper("Stars", Blue, Star(5, 15, 7, 1)),
        Paper("Stripes", Green, Box(16, 60)),
        Paper("Hearts", Tones("FFB8D4", "FF8FB8"), Heart(26)),
        Paper("Checks", Yellow, Box(22, 22, 3).Turn(45)),
        Paper("Blossoms", Violet, Circle(6).At(0, 9).Around(5)),
        Paper("Waves", Teal, Arc(14, 200, 340, 7).At(0, 8)),
        Paper("Bones", Brown, (Line(-9, 0, 9, 0, 7) + (Circle(5).At(11, 4) + Circle(5).At(11, -4)).Mirror()).Turn(35)),
    ];

    /// <summary>Laid on a paper, it leaves only a piece of it to be seen.</summary>
    public static readonly Sprite PaperPiece = Flat("PaperPiece", d => d
        .Fill(Box(198, 198, 26) - jigsaw, Colour.Hex("FFFCF4"))
        .Fill(jigsaw.Ring(5), Ink));

    /// <summary>Where that piece is missing.</summary>
    public static readonly Sprite PaperHole = Flat("PaperHole", d => d.Clay(jigsaw, Palette.Plate, line: 5, rim: -0.6f));

    // --- fruits and their colours

    public static readonly Sprite[] Fruits =
    [
        Foods.Of("Strawberry"),
        Foods.Of("Orange"),
        Thing("Lemon", d => d.Clay(Oval(72, 56).Join(Circle(13).At(76, 0).Mirror(), 16).Turn(25), Yellow, gloss: 0.6f)),
        Thing("Pear", d => d
            .Clay(Line(2, 56, 12, 84, 10), Brown)
            .Clay(Circle(58).At(0, -30).Join(Circle(31).At(0, 36), 30), Green, gloss: 0.6f)),
        Thing("Blueberries", d =>
        {
            // Each berry gets its star before the next is drawn, so a later berry covers an
            // earlier one together with its star.
            foreach (var (x, y) in new[] { (0, 38), (-42, -30), (42, -34) })
                d.Clay(Circle(44).At(x, y), Blue, gloss: 0.6f).Fill(Star(5, 14, 7, 1).At(x + 6, y + 10), Colour.Hex("24479A"));
            return d;
        }),
        Thing("Grapes", d =>
        {
            d.Clay(Line(0, 56, 10, 86, 10), Brown);
            // The row of four comes before the row of three, so that the three lie over it. Each
            // row is centred: four grapes stand at -61.5, -20.5, 20.5 and 61.5, a single one at 0.
            // The 2f matters, since whole-number division would move the even rows by half a step.
            foreach (var (y, count) in new[] { (-66, 1), (-32, 2), (40, 4), (4, 3) })
                for (var i = 0; i < count; i++)
                    d.Clay(Circle(23).At((i - (count - 1) / 2f) * 41, y), Violet, line: 4, gloss: 0.6f);
            return d;
        }),
    ];

    /// <summary>In the order of the <see cref="Fruits"/>.</summary>
    public static readonly Sprite[] Blots =
    [
        Blot("Red", Red), Blot("Orange", Orange), Blot("Yellow", Yellow),
        Blot("Green", Green), Blot("Blue", Blue), Blot("Violet", Violet),
    ];

    // --- the toys' things

    public static readonly Sprite Toy = Toybox.Icon("SkinBear", 0);

    /// <summary>
    /// The number is the colour. The same sword may come again, but only in another colour, so that
    /// no two pictures are alike.
    /// </summary>
    public static readonly Sprite[] Swords =
        Icons(("Sword03", 0), ("Sword04", 0), ("Sword05", 0), ("Sword04", 1), ("Sword03", 3), ("Sword04", 2));

    public static readonly Sprite[] Shields =
        Icons(("Shield02", 1), ("Shield03", 0), ("Shield06", 0), ("Shield09", 0), ("Shield06", 1), ("Shield09", 1));

    public static readonly Sprite[] Hats =
        Icons(("Minihat", 0), ("Santahat", 0), ("BeachHat01", 0), ("LeprechaunHat01", 0), ("PoliceHat01", 0));

    /// <summary>
    /// All of different make, so the name alone tells them apart. Two of these also stand among the
    /// Swords.
    /// </summary>
    public static readonly Sprite[] Weapons =
        Icons(("Wand01", 0), ("Wand10", 0), ("Sword04", 0), ("Sword05", 0), ("Sword09", 0));

    // --- and the rest

    /// <summary>Points to the right.</summary>
    public static readonly Sprite Arrow = Thing("Arrow", d => d
        .Clay(Box(110, 52, 14).At(-32, 0) + Polygon(9, (8, 62), (88, 0), (8, -62)), Orange, line: 7, gloss: 0.4f));

    /// <summary>White, for what is left out of a row.</summary>
    public static readonly Sprite Blank = Flat("Blank", d => d.Fill(Circle(84), White));

    /// <summary>The fruit of each of the <see cref="JamPictures.All"/> alone: even blacked out, it can be known.</summary>
    public static readonly Sprite[] JamLabels =
        [.. JamPictures.All.Select(jam => Flat("Label" + jam.Berry.Name, d => d.Put(jam.Berry, 0, 0, Side)))];

    /// <summary>What such a label is printed on.</summary>
    public static readonly Sprite Doily = Flat("Doily", d => d.Clay(Circle(82) + Circle(17).At(0, 76).Around(16), Snow, line: 4));

    static Tone Tones(string top, string bottom) => (Colour.Hex(top), Colour.Hex(bottom));

    /// <summary>
    /// The group's own prefix, such as Shape, Outline or Blot, comes with the name and keeps apart
    /// sprites that would otherwise share one, such as a star and its outline.
    /// </summary>
    static Sprite Flat(string name, Func<Drawing, Drawing> draw) =>
        Drawing.Sprite("Riddle" + name, Side, Side, draw, fineness: 1.3f);

    /// <summary>
    /// The drawing is made plump before the first layer is added, so this holds for the whole
    /// picture.
    /// </summary>
    static Sprite Thing(string name, Func<Drawing, Drawing> draw) => Flat(name, d => draw(d.Plump()));

    static Sprite[] Icons(params (string Name, int Colour)[] items) =>
        Array.ConvertAll(items, item => Toybox.Icon(item.Name, item.Colour));

    static Sprite Paper(string name, Tone colours, Shape motif) => Flat("Paper" + name, d =>
    {
        d.Clay(sheet, colours, line: 3.5f, rim: 0.3f);
        // 25 motifs, 38 apart across and 40 apart upwards, with every other column raised by 20.
        // For column -1 the & gives 1, as it does for column 1, so both sides rise; a remainder
        // would give -1 and lower the left one. Motifs that reach over the edge, like those at y =
        // 100, are cut off by the sheet.
        for (var column = -2; column <= 2; column++)
            for (var row = -2; row <= 2; row++)
                d.Fill(motif.At(column * 38, row * 40 + (column & 1) * 20) & sheet, White.WithAlpha(0.85f));
        return d;
    });

    static Sprite Blot(string name, Tone colours) => Thing("Blot" + name, d =>
    {
        var blot = Circle(52);
        // Seven lobes, about a seventh of a turn apart, made uneven by remainders instead of
        // chance. Lobe 5 has a radius of 15 + 2 * 4 = 23, a distance of 58 + 10 = 68 and a turn of
        // 255 + 14 = 269 degrees. Every blot thus has the same form, and only the colour can give
        // the answer.
        for (var i = 0; i < 7; i++)
            blot = blot.Join(Circle(15 + i % 3 * 4).At(0, 58 + i % 2 * 10).Turn(i * 51 + i % 3 * 7), 14);
        return d.Clay(blot, colours, gloss: 0.6f);
    });
}
