/*
 * Draws six scenes and cuts each into six square pieces. Puzzle makes the whole picture once, 420
 * by 280, and then one sprite for each piece, which shows the whole shifted so that only its own
 * part lies within the frame. The scenes are drawn around the middle, with later layers over
 * earlier ones, and share the backdrop, the sun and the flower. The list is made when first asked
 * for and then kept, after the class's static colours are filled.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

static partial class RiddlePictures
{
    /// <summary>
    /// The middle column and row in Puzzle, 1 and 0.5, belong to 3 columns and 2 rows and must
    /// change along with these numbers.
    /// </summary>
    public const int PuzzleColumns = 3;
    const int PuzzleRows = 2;
    /// <summary>
    /// The scenes are drawn for pieces of this size; their coordinates do not follow it.
    /// </summary>
    const float PieceSide = 140;
    const float PuzzleFineness = 1.4f;

    /// <summary>Pictures in their pieces, in reading order. Each piece shows something that no other does.</summary>
    public static Sprite[][] Puzzles => field ??=
    [
        Puzzle("House", House), Puzzle("Boat", Boat), Puzzle("Rocket", Rocket),
        Puzzle("Fish", Fish), Puzzle("Lorry", Lorry), Puzzle("Snowman", Snowman),
    ];

    static Tone Day => Tones("7CC8F8", "DDF4FF");

    /// <summary>
    /// The whole is shifted against the piece's place. Piece 0, at the upper left, moves it by
    /// (140, -70), and piece 5, at the lower right, by (-140, 70). It is put in at its full width,
    /// so nothing is scaled, and the frame comes last to lie over the picture.
    /// </summary>
    static Sprite[] Puzzle(string name, Func<Drawing, Drawing> draw)
    {
        const float width = PuzzleColumns * PieceSide;
        var whole = Drawing.Sprite("RiddlePuzzle" + name, width, PuzzleRows * PieceSide, draw, PuzzleFineness);
        return
        [
            .. Enumerable.Range(0, PuzzleColumns * PuzzleRows).Select(i => Drawing.Sprite(
                $"RiddlePuzzle{name}{i}", PieceSide, PieceSide,
                d => d
                    .Put(whole, (1 - i % PuzzleColumns) * PieceSide, (i / PuzzleColumns - 0.5f) * PieceSide, width)
                    .Fill(Box(PieceSide, PieceSide).Ring(5), Ink),
                PuzzleFineness)),
        ];
    }

    /// <summary>
    /// 5 more than the scene on every side, so no bare edge shows in the outer pieces.
    /// </summary>
    static Drawing Backdrop(this Drawing d, Tone colours) => d.Fill(Box(430, 290), colours);

    /// <summary>
    /// Ten rays, 36 degrees apart, start at 42 and so leave a gap around the disc of 30.
    /// </summary>
    static Drawing Sun(this Drawing d, float x, float y) => d
        .Fill(Line(0, 42, 0, 54, 7).Around(10).At(x, y), Palette.Coin.Top)
        .Clay(Circle(30).At(x, y), Yellow, line: 3, gloss: 0.4f);

    /// <summary>
    /// The position is the middle of the blossom, not the foot of the stem. Parts are scaled before
    /// they are moved, so the size leaves the position alone. In the house scene the stem ends at
    /// -54 - 114 * 0.58, about -120, well within the grass.
    /// </summary>
    static Drawing Flower(Drawing d, float x, float y, float size) => d
        .Clay((Line(0, 0, 0, -114, 10) + Oval(26, 11).Turn(30).At(26, -84)).Scale(size).At(x, y), Green, line: 4)
        .Clay(Circle(23).At(0, 36).Around(6).Scale(size).At(x, y), Palette.Pink, line: 4)
        .Clay(Circle(21 * size).At(x, y), Yellow, line: 4, gloss: 0.5f);

    /// <summary>
    /// The whole scene is the argument of Flower, so it is drawn first and the flower lies on top.
    /// </summary>
    static Drawing House(Drawing d) => Flower(d
        .Backdrop(Day)
        .Clay(Oval(330, 70).At(0, -135), Green, line: 3)
        .Sun(-148, 78)
        .Clay(Cloud.Scale(0.62f).At(148, 84), Snow, line: 3)
        .Clay(Box(160, 120, 8).At(0, -48), Palette.Plate, line: 4)
        .Clay(Polygon(8, (-108, 6), (0, 112), (108, 6)), Red, line: 4)
        .Clay(Circle(18).At(0, 50), Palette.Gem, line: 4)
        .Clay(Box(50, 80, 14).At(0, -66), Brown, line: 4)
        .Clay(Line(152, -116, 152, -60, 18), Brown, line: 4)
        .Clay((Circle(30) + Circle(20).At(0, 22).Around(6)).At(152, -46), Tones("6FC653", "358C3A"), line: 4),
        -150, -54, 0.58f);

    /// <summary>
    /// The sea is a box with its top at y = -72, from which nine circles, 52 apart from x = -208 to
    /// 208, scoop troughs down to -86. At the top each is nearly 53 wide, so neighbours just meet
    /// and leave pointed crests. It is drawn after the hull, whose bottom at -90 sinks into it, and
    /// before the fish and the ring, which lie on it.
    /// </summary>
    static Drawing Boat(Drawing d) => d
        .Backdrop(Day)
        .Sun(148, 78)
        .Clay(Cloud.Scale(0.62f).At(-146, 80), Snow, line: 3)
        .Clay(Line(-4, -30, -4, 122, 8), Brown, line: 3)
        .Clay(Polygon(4, (6, 116), (84, -6), (6, -6)), Snow, line: 4)
        .Clay(Polygon(4, (-14, 96), (-14, -6), (-76, -6)), Yellow, line: 4)
        .Clay(Polygon(10, (-116, -22), (116, -22), (76, -90), (-76, -90)), Red, line: 4)
        .Fill(Circle(10).At(0, -48) + Circle(10).At(40, -48).Mirror(), White)
        .Clay(Enumerable.Range(-4, 9).Aggregate(Box(440, 80).At(0, -112), (sea, i) => sea - Circle(32).At(i * 52, -54)), Blue, line: 3)
        .Clay(Oval(26, 16).At(-150, -110) + Polygon(2, (-168, -110), (-194, -94), (-194, -126)), Orange, line: 3)
        .Eye(-138, -107, 4)
        .Clay(Circle(23).Ring(16).At(158, -92), Palette.Pink, line: 3);

    /// <summary>
    /// The body is an oval cut flat at y = -74, over the flame and the fins. The red nose is the
    /// same oval from y = 84 upwards, and the planet's land is cut with the planet's own circle.
    /// Such twins must be moved together, or the colour leaves its outline.
    /// </summary>
    static Drawing Rocket(Drawing d) => d
        .Backdrop(Tones("3A3F96", "7A5CC8"))
        .Clay((Circle(40) - Circle(33).At(22, 10)).At(-142, 76), Yellow, line: 3)
        .Clay(Star(5, 36, 18, 3).At(146, 80), Yellow, line: 3)
        .Clay(Circle(34).At(146, -74), Orange, line: 3, gloss: 0.4f)
        .Fill(Line(96, -90, 196, -58, 9), Palette.Cream)
        .Clay(Circle(44).At(-148, -80), Blue, line: 3)
        .Fill((Oval(20, 14).At(-164, -62) + Oval(16, 22).At(-128, -94)) & Circle(44).At(-148, -80), Green)
        .Clay(Line(0, -78, 0, -128, 44, 8), Palette.Coin, line: 3)
        .Clay(Polygon(6, (30, 0), (80, -52), (80, -92), (24, -60)).Mirror(), Red, line: 4)
        .Clay(Oval(48, 112).At(0, 16) & Box(120, 220).At(0, 36), Snow, line: 4)
        .Fill(Oval(48, 112).At(0, 16) & Box(120, 60).At(0, 114), Red)
        .Clay(Circle(22).At(0, 40), Palette.Gem, line: 5, gloss: 0.6f);

    static Drawing Fish(Drawing d)
    {
        // Used for the body and to trim the two white bands. Tail and fin are drawn before it, so
        // that it covers their roots.
        var body = Oval(128, 82).At(22, 4);
        return d
            .Backdrop(Tones("8FE6F2", "2F9FD6"))
            .Clay(Oval(320, 36).At(0, -142), Palette.Plate, line: 3)
            .Clay(Curve(14, (-176, -130), (-188, -100), (-170, -76), (-182, -50)), Green, line: 3)
            .Clay(Polygon(12, (-80, 4), (-176, 84), (-154, 14), (-160, -40)), Red, line: 4)
            .Clay(Polygon(10, (-44, 60), (-16, 124), (62, 74)), Red, line: 4)
            .Clay(body, Orange, line: 4, gloss: 0.4f)
            .Fill((Arc(110, -60, 60, 20).At(-66, 4) + Arc(110, -60, 60, 20).At(-140, 4)) & body, White)
            .Clay(Oval(30, 17).Turn(30).At(0, -40), Yellow, line: 3)
            .Fill(Circle(20).At(102, 28) + Circle(11).Ring(4).At(172, 72) + Circle(15).Ring(4).At(150, 110), White)
            .Eye(105, 28, 12)
            .Fill(Arc(26, 220, 310, 5).At(116, -4), Ink)
            .Clay(Star(5, 30, 14, 4).At(160, -100), Palette.Pink, line: 3);
    }

    /// <summary>
    /// The fruits come before the load's side, whose top is at y = 20 and hides their lower parts.
    /// Wheels and hubs are mirrored, so they sit at x = -124 and 124.
    /// </summary>
    static Drawing Lorry(Drawing d) => d
        .Backdrop(Day)
        .Clay(Box(440, 60).At(0, -122), Tones("B4B8C8", "8A90A6"), line: 3)
        .Put(Foods.Of("Apple"), -124, 56, 110)
        .Put(Foods.Of("Pineapple"), -14, 62, 140)
        .Clay(Box(240, 92, 12).At(-62, -26), Green, line: 4)
        .Fill(Heart(56).At(0, -30), White)
        .Clay(Box(96, 150, 26).At(112, 4) + Box(126, 76, 20).At(128, -34), Red, line: 4)
        .Clay(Box(56, 48, 14).At(116, 40), Palette.Gem, line: 4, gloss: 0.5f)
        .Clay(Circle(10).At(182, -26), Yellow, line: 3)
        .Clay(Circle(35).At(124, -80).Mirror(), Colour.Hex("544C60"), line: 4)
        .Clay(Circle(15).At(124, -80).Mirror(), Grey, line: 0);

    /// <summary>
    /// Built from back to front: the arms start inside the lower ball, which then covers their
    /// ends, the head overlaps that ball, and the scarf hides the seam. In the snowflake only the
    /// side twig is mirrored, before the whole arm is repeated six times.
    /// </summary>
    static Drawing Snowman(Drawing d) => d
        .Backdrop(Tones("5C9CEC", "C4E4FF"))
        .Clay(Oval(340, 64).At(0, -142), Snow, line: 3)
        .Sun(148, 80)
        .Fill((Line(0, 0, 0, 40, 6) + Line(0, 22, 13, 33, 5).Mirror()).Around(6).At(-146, 80), White)
        .Clay(Polygon(5, (-200, -112), (-148, -44), (-96, -112)) + Polygon(5, (-186, -66), (-148, -10), (-110, -66)), Green, line: 4)
        .Clay(Box(70, 60, 8).At(150, -84), Palette.Pink, line: 4)
        .Clay(Box(12, 60).At(150, -84) + Oval(17, 10).At(17, 0).Mirror().At(150, -44), Yellow, line: 3)
        .Clay(Line(48, -30, 96, 14, 8).Mirror(), Brown, line: 3)
        .Clay(Circle(62).At(0, -60), Snow, line: 4)
        .Clay(Circle(44).At(0, 42), Snow, line: 4)
        .Clay(Line(-36, 2, 36, 2, 18) + Line(26, 0, 34, -36, 18), Red, line: 3)
        .Clay(Box(58, 44, 6).At(0, 104) + Box(92, 12, 6).At(0, 82), Violet, line: 3)
        .Clay(Line(0, 38, 34, 32, 14, 4), Orange, line: 3)
        .Fill(Circle(6).At(0, -44) + Circle(6).At(0, -74), Ink)
        .Eye(-16, 54, 6).Eye(16, 54, 6);
}
