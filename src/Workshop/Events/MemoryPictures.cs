/*
 * Draws the ten large pictures of the memory game and cuts them into the parts shown on cards.
 * Scene lays down a sky and hands the drawing to a function that adds the ground or water, a large
 * subject and small motifs, with later calls covering earlier ones. Ground, Waves and Specks are
 * the shared backgrounds. Cut then takes a finished picture and returns sprites that look at the
 * same image through different cells. Pitch and Columns tie the two halves together: positions in
 * the scenes are chosen so that the motifs fall into the parts that Cut will make.
 */
using static KAVRO.Workshop.Motifs;
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The pictures of the memory game: three parts wide, and with something of its own in every part.</summary>
public static class MemoryPictures
{
    /// <summary>
    /// Sets the width of a scene, the number of parts per row in Cut and the grid of the picnic.
    /// The scenes' coordinates and the 700-wide backgrounds are written for 3 x 210 = 630, so it
    /// can't be changed alone.
    /// </summary>
    public const int Columns = 3;

    /// <summary>From one part to the next; a card shows less, as its frame and the gap lie between.</summary>
    const float Pitch = 210;

    /// <summary>
    /// The tones are passed by value to Scene while All is being set, and static fields are set in
    /// the order they are written. They must therefore stay above All, or the skies would be empty.
    /// </summary>
    static readonly Tone Day = (Colour.Hex("7FCBFA"), Colour.Hex("E4F6FF"));
    static readonly Tone Dawn = (Colour.Hex("B9B4FA"), Colour.Hex("FFE3C4"));
    static readonly Tone Night = (Colour.Hex("3B3F8F"), Colour.Hex("8A7FD6"));
    /// <summary>
    /// Serves as the background of the sea as well as for waves.
    /// </summary>
    static readonly Tone Water = (Colour.Hex("66D8EE"), Colour.Hex("2F8FD9"));
    static readonly Tone Lawn = (Colour.Hex("BDEB86"), Colour.Hex("7FCB5E"));
    static readonly Tone Sand = (Colour.Hex("FFEDB8"), Colour.Hex("F3CE86"));
    static readonly Tone Ivory = (White, Palette.Plate.Bottom);

    /// <summary>
    /// Coordinates have their origin in the middle, with y upwards. The columns are centred on x =
    /// -210, 0 and 210. The rows are centred on y = 105 and -105 in a picture of two rows, on 210,
    /// 0 and -210 in one of three, and on 315, 105, -105 and -315 in one of four. Motifs are put
    /// close to these points, at sizes below the pitch of 210, so that a cut does not run through
    /// them; a new motif should keep to them as well.
    /// </summary>
    public static readonly Sprite[] All =
    [
        Scene("Puppy", 2, Day, d => d
            .Ground(-40, Lawn)
            .Put(Sunshine, -210, 105, 164).Put(Bird, 214, 112, 150).Put(Flower, -212, -104, 160).Put(Signs.Ball, 214, -116, 140)
            .Clay(Line(50, -130, 92, -84, 26, 14), Palette.Ear)
            .Clay(Oval(62, 100).At(0, -70), Palette.Fur)
            .Fill(Oval(34, 56).At(0, -78), Palette.Cream)
            .Clay(Oval(30, 20).At(36, -166).Mirror(), Ivory)
            .Clay(Box(100, 24, 12).At(0, -8), Palette.Alarm).Clay(Circle(15).At(0, -32), Lemon, line: 4)
            .Clay(Oval(80, 74).At(0, 80), Palette.Fur)
            .Fill(Line(0, 140, 0, 70, 14, 28), Palette.Cream)
            .Clay(Line(66, 130, 90, 66, 34, 46).Mirror(), Palette.Ear)
            .Clay(Oval(13, 18).At(0, 28), Palette.Pink, line: 3)
            .Clay(Circle(22).At(17, 52).Mirror(), Ivory, line: 3)
            .Eye(-33, 96, 14).Eye(33, 96, 14).Fill(Oval(15, 10).At(0, 68), Palette.Dark)),

        Scene("Boat", 2, Day, d => d
            .Put(Cloud, -210, 116, 170).Put(Sunshine, 210, 108, 164)
            .Clay(Line(-10, -40, -10, 184, 9), Timber, line: 4)
            .Clay(Polygon(6, (2, 180), (2, 6), (112, 6)), Ivory)
            .Clay(Polygon(6, (-22, 150), (-22, 6), (-100, 6)), Lemon)
            .Clay(Heart(44).At(38, 58), Palette.Pink, line: 3)
            .Waves(-36, Water)
            .Clay(Polygon(14, (-128, -24), (128, -24), (84, -122), (-84, -122)), Palette.Alarm, gloss: 0.3f)
            .Clay(Circle(15).At(0, -66) + Circle(15).At(54, -66).Mirror(), Snow, line: 4)
            .Waves(-118, Water)
            .Put(Fish, -210, -116, 156).Put(Duck, 214, -92, 146)),

        Scene("House", 3, Day, d => d
            .Ground(-70, Lawn)
            .Put(Sunshine, -210, 210, 164).Put(Kite, 212, 212, 164).Put(Bee, 228, 24, 130).Put(Tree, -222, -4, 176)
            .Clay(Polygon(0, (-36, -200), (36, -200), (80, -340), (-60, -340)), Sand, line: 3)
            .Clay(Box(36, 80, 5).At(58, 226), Palette.Coral)
            .Clay(Box(236, 350, 10).At(0, -52), (Colour.Hex("FFF3C9"), Colour.Hex("FFD98C")))
            .Clay(Polygon(12, (-160, 112), (0, 276), (160, 112)), Palette.Alarm)
            .Clay(Circle(24).At(0, 176), Snow, line: 4)
            .Clay(Box(112, 100, 12).At(0, 12), Palette.Blue)
            .Fill(Box(112, 8).At(0, 12) + Box(8, 100).At(0, 12), White)
            .Clay(Box(136, 20, 8).At(0, -46), Palette.Go, line: 4)
            .Clay(Box(82, 150, 41).At(0, -190) & Box(100, 120).At(0, -167), Timber)
            .Clay(Circle(6).At(22, -180), Lemon, line: 3)
            .Put(Mushroom, -214, -214, 150).Put(Flower, 214, -210, 160)),

        Scene("Sea", 3, Water, d => d
            .Ground(-196, Sand)
            .Specks(Circle(7).Ring(3), White.WithAlpha(0.6f))
            .Put(Fish, -210, 214, 164).Put(Jellyfish, 210, 210, 164).Put(Crab, -210, -216, 164).Put(Starfish, 212, -214, 156)
            .Clay(Curve(18, (-240, -110), (-256, -50), (-228, 0), (-250, 66))
                + Curve(18, (-196, -116), (-182, -60), (-204, -14), (-186, 36)),
                Palette.Go, line: 4)
            .Clay(Oval(50, 36).At(0, 214) + Heart(54).Turn(-90).At(56, 214), Lemon, line: 4)
            .Fill(Box(11, 62, 5).At(8, 214), Palette.Blue.Bottom).Eye(-24, 222, 8)
            .Clay((Curve(26, (46, -20), (86, -50), (120, -36), (128, -6))
                + Curve(26, (20, -30), (34, -78), (64, -96))).Mirror(), Palette.Violet)
            .Clay(Oval(72, 66).At(0, 22), Palette.Violet, gloss: 0.4f)
            .Face(0, 14, 26)
            .Clay(Oval(52, 40).At(206, 0), Fir, line: 4)
            .Clay(Circle(20).At(264, 16) + Oval(20, 11).At(176, -40) + Oval(20, 11).At(232, -42), Lawn, line: 4)
            .Fill(Circle(12).At(206, 4) + Circle(8).At(178, 0) + Circle(8).At(230, -8), Lawn.Top).Eye(268, 21, 6)
            .Clay(Box(136, 100, 22).At(0, -222), Timber)
            .Clay(Box(140, 13, 4).At(0, -212) + Box(28, 38, 8).At(0, -220), Lemon, line: 3)),

        Scene("Snowman", 3, Night, d => d
            .Specks(Circle(4), White.WithAlpha(0.85f))
            .Ground(-110, Snow)
            .Put(Moon, -206, 212, 150).Put(Starfish, 212, 214, 130).Put(Spruce, -214, -8, 180).Put(Bird, 214, 26, 136)
            .Clay(Line(70, 10, 230, -24, 10) + Line(-70, 10, -136, 52, 10), Timber, line: 4)
            .Clay(Circle(116).At(0, -166), Snow).Clay(Circle(92).At(0, 10), Snow).Clay(Circle(70).At(0, 168), Snow)
            .Clay(Box(140, 28, 14).At(0, 98) + Line(44, 90, 54, 20, 28), Palette.Alarm)
            .Clay(Box(84, 60, 10).At(0, 256) + Box(130, 18, 9).At(0, 226), Palette.Blue)
            .Face(0, 176, 27).Clay(Line(0, 168, 34, 162, 15, 4), Palette.Orange, line: 3)
            .Clay(Circle(11).At(0, 30) + Circle(11).At(0, -20), Palette.Go, line: 3)
            .Clay(Heart(56).At(0, -196), Palette.Pink, line: 3)
            .Put(Signs.Gift, -214, -214, 146).Put(Hedgehog, 212, -206, 156)),

        Scene("Picnic", 3, Lawn, d =>
        {
            // Turned by 4 degrees; the stripes below take the same turn about the same middle, so
            // they stay square to the cloth.
            var cloth = Box(580, 580, 30).Turn(4);
            d.Clay(cloth, Ivory);
            // Six stripes each way, 50 wide and 100 apart, so that stripes and gaps are equal. A
            // crossing gets the colour twice at 0.3, which covers 1 - 0.7 x 0.7 = 0.51 and gives
            // the darker squares of a check.
            for (var at = -250; at <= 250; at += 100)
                d.Fill(Box(50, 580).At(at, 0).Turn(4) & cloth, Palette.Coral.WithAlpha(0.3f))
                    .Fill(Box(580, 50).At(0, at).Turn(4) & cloth, Palette.Coral.WithAlpha(0.3f));
            // The plate lies in the middle part, under the fifth food in the list.
            d.Clay(Circle(124), Snow).Fill(Circle(106).Ring(6), Palette.Blue.Top);
            // The order is the layout, row by row from the top left: the first three fill the top
            // row, and Cake, at index 4, comes to lie on the plate.
            string[] foods = ["Lemonade", "Watermelon", "Icecream", "Banana", "Cake", "Pizza", "Apple", "Hamburger",
                "Strawberry"];
            // The remainder gives the column and the whole-number quotient the row. Index 5, for
            // example, gives (2 - 1) x 210 = 210 and (1 - 1) x 210 = 0, the right-hand part of the
            // middle row. The row is subtracted from 1 because y points upwards.
            foreach (var (i, food) in foods.Index())
                d.Put(Foods.Of(food), (i % Columns - 1) * Pitch, (1 - i / Columns) * Pitch, food == "Cake" ? 190 : 160);
            return d;
        }),

        Scene("Rocket", 4, Night, d => d
            .Specks(Star(4, 9, 3, 0), Lemon.Top)
            .Put(Moon, -206, 316, 150).Put(RingedPlanet, 212, 312, 176).Put(Saucer, -214, 104, 160).Put(Starfish, 214, 108, 140)
            .Clay(Circle(70).At(-210, -318), Palette.Blue)
            .Fill((Oval(34, 24).Turn(30).At(-236, -288) + Oval(26, 36).At(-178, -336)) & Circle(70).At(-210, -318), Palette.Go)
            .Put(Sunshine, 212, -316, 160)
            .Clay(Drop(62, 220).Turn(180).At(0, -286), Palette.Orange).Fill(Drop(34, 130).Turn(180).At(0, -270), Lemon)
            .Clay(Polygon(16, (60, 30), (236, -80), (252, -196), (60, -150)), Palette.Alarm)
            .Clay(Polygon(16, (-60, 30), (-236, -80), (-252, -196), (-60, -150)), Palette.Go)
            .Clay(Oval(108, 390) & Box(300, 640, 20).At(0, 120), Snow)
            .Clay(Oval(108, 390) & Box(300, 200).At(0, 360), Palette.Alarm)
            .Clay(Circle(60).At(0, 104), Lemon).Clay(Circle(45).At(0, 104), Palette.Blue, line: 3).Face(0, 104, 17)
            .Put(Signs.Paw, 0, -104, 120)),

        Scene("Airship", 4, Dawn, d =>
        {
            // Balloon and neck as one shape, blended by 70, since the coloured panels are cut to
            // it. The blue box starts at x = 0 and so colours the right half; the ivory and lemon
            // ovals then cover the middle, leaving red at the left and blue at the right.
            var envelope = Circle(196).At(0, 190).Join(Box(110, 60, 10).At(0, -24), 70);
            // The ropes are drawn before envelope and basket, which hide their upper and lower
            // ends.
            return d.Ground(-236, Lawn)
                .Put(Sunshine, -232, 336, 130).Put(Bird, 238, 340, 116)
                .Fill(Line(48, -50, 44, -110, 5).Mirror(), Palette.Outline)
                .Clay(envelope, Palette.Alarm)
                .Fill(Box(300, 600).At(150, 150) & envelope, Palette.Blue)
                .Fill(Oval(128, 236).At(0, 160) & envelope, Ivory)
                .Fill(Oval(56, 236).At(0, 160) & envelope, Lemon)
                .Clay(Heart(104).At(0, 110), Palette.Pink, gloss: 0.4f)
                .Clay(Star(5, 44, 22, 3).At(0, 310), Palette.Violet, line: 4)
                .Put(Bee, -246, 70, 100).Put(Signs.Butterfly, 248, 70, 96)
                .Clay(Box(112, 72, 16).At(0, -146), Timber).Clay(Box(128, 18, 9).At(0, -110), Sand, line: 4)
                .Put(Cloud, -210, -104, 168).Put(Kite, 212, -106, 160)
                .Put(Tree, -212, -310, 170).Put(Sheep, 0, -318, 164).Put(Flower, 212, -316, 156);
        }),

        Scene("Tree", 4, Day, d => d
            .Ground(-214, Lawn)
            .Clay(Line(0, 100, 0, -330, 100, 132).Join(Line(0, -70, 250, -20, 40, 22), 20)
                .Join(Oval(100, 26).At(0, -376), 30), Timber)
            .Clay((Circle(150) + Circle(66).At(0, 140).Around(10)).Stretch(1.4f, 0.96f).At(0, 214), Palette.Go)
            .Put(Kite, -210, 316, 156).Put(Bird, 0, 316, 150).Put(Signs.Balloon, 214, 318, 160)
            .Put(Foods.Of("Orange"), -206, 112, 140).Put(Owl, 0, 104, 164).Put(Bee, 210, 112, 146)
            .Put(Signs.Butterfly, -212, -104, 140)
            .Clay(Oval(32, 44).At(0, -120), Palette.Dark, rim: -0.5f).Fill(Circle(10).At(12, -112).Mirror(), White)
            .Eye(-11, -112, 6).Eye(11, -112, 6)
            .Fill(Line(166, -52, 166, -150, 6) + Line(244, -34, 244, -150, 6), Palette.Outline)
            .Clay(Box(120, 22, 9).At(205, -154), Palette.Alarm, line: 4)
            .Clay(Box(62, 110, 31).At(0, -340) & Box(80, 100).At(0, -324), Palette.Blue, line: 4)
            .Fill(Circle(5).At(16, -336), Lemon)
            .Put(Mushroom, -212, -318, 150).Put(Hedgehog, 212, -306, 160)),

        Scene("Castle", 4, Day, d =>
        {
            // The rainbow: radii fall from 340 to 260 in steps of 20, while the rings are 21 wide,
            // so neighbours overlap by 1 and no sky shows between them. The box cuts them off at y
            // = -230, which the ground drawn next covers.
            foreach (var (i, tone) in new[] { Palette.Alarm, Palette.Orange, Lemon, Palette.Go, Palette.Violet }.Index())
                d.Fill(Circle(340 - 20 * i).Ring(21).At(0, 30) & Box(800, 700).At(0, 120), tone.Top);
            // Shared by the keep, the front wall and the towers, so that they read as one
            // building.
            Tone walls = (Colour.Hex("FFEFF3"), Colour.Hex("F8C6D6"));
            // Works from back to front: land, moat, keep, front wall, towers, and last the gate
            // and the bridge over the water. The bridge widens downwards, and its plank lines grow
            // with it from 128 to 152, which keeps their ends about 2 units inside its edges.
            return d.Ground(-196, Lawn).Waves(-290, Water)
                .Put(Sunshine, -220, 326, 150).Put(Cloud, 214, 326, 160)
                .Clay(Box(140, 300, 6).At(0, 70), walls)
                .Clay(Line(0, 320, 0, 390, 6) + Polygon(3, (0, 394), (66, 374), (0, 354)), Palette.Alarm, line: 4)
                .Clay(Polygon(8, (-96, 206), (0, 346), (96, 206)), Palette.Violet)
                .Clay(Circle(44).At(0, 108), Lemon).Fill(Line(0, 108, 0, 136, 7) + Line(0, 108, 20, 98, 7), Palette.Outline)
                .Clay(Box(400, 210, 6).At(0, -116) + (Box(36, 50, 5).At(30, -6) + Box(36, 50, 5).At(92, -6)).Mirror(), walls)
                .Clay(Box(128, 280, 6).At(204, -82).Mirror(), walls)
                .Clay(Polygon(8, (-290, 50), (-204, 186), (-118, 50)), Palette.Blue)
                .Clay(Polygon(8, (290, 50), (204, 186), (118, 50)), Palette.Orange)
                .Clay(Heart(84).At(-204, -100), Palette.Alarm, line: 4)
                .Clay(Box(84, 116, 42).At(204, -104), Night, line: 4).Put(Owl, 204, -110, 84)
                .Clay(Box(116, 220, 58).At(0, -170) & Box(200, 200).At(0, -120), Timber)
                .Fill(Box(5, 156).At(0, -140) + Circle(7).At(16, -150).Mirror(), Palette.Outline)
                .Clay(Polygon(6, (-58, -220), (58, -220), (84, -390), (-84, -390)), Sand)
                .Fill(Box(128, 5).At(0, -272) + Box(140, 5).At(0, -312) + Box(152, 5).At(0, -352), Timber.Bottom)
                .Put(Duck, -212, -316, 146).Put(Fish, 212, -334, 146);
        }),
    ];

    /// <summary>The parts of a picture, row by row.</summary>
    public static Sprite[] Cut(Sprite picture)
    {
        // The part of a card that shows the picture. It is smaller than the pitch, and what lies
        // between two windows is not shown on any card.
        var size = new Vector2(CardPictures.Window);
        return
        [
            .. from i in Enumerable.Range(0, Columns * (int)(picture.Size.Y / Pitch))
               let corner = (new Vector2(i % Columns + 0.5f, i / Columns + 0.5f) * Pitch - size / 2) / picture.Size
               select new Sprite($"{picture.Name}_{i}", picture.Picture, size)
               {
                   // A cell is given in fractions of the whole picture. Its corner is the middle
                   // of the part less half a window: for i = 4 the middle is (1.5, 1.5) x 210 =
                   // (315, 315). The number of rows is the height divided by the pitch and rounded
                   // down, so 420 gives 2 rows and 6 parts, and a height that is no multiple of
                   // 210 would lose its remainder.
                   Cell = new(corner, size.X / picture.Size.X, size.Y / picture.Size.Y),
               },
        ];
    }

    /// <summary>
    /// The sky is 700 wide and 4 units too high, so that its edges fall outside the picture and
    /// leave no pale rim. It is filled before draw is called, which puts it behind everything else.
    /// The height must be a whole number of rows for Cut to work.
    /// </summary>
    static Sprite Scene(string name, int rows, Tone sky, Func<Drawing, Drawing> draw) =>
        Drawing.Sprite("Memory" + name, Columns * Pitch, rows * Pitch, d =>
            draw(d.Fill(Box(700, rows * Pitch + 4), sky)), fineness: 1);

    /// <summary>
    /// A hill whose crest is at top in the middle. The oval is far wider than the picture, so the
    /// ground falls by just 26 units towards the sides, at x = 315. There it reaches down to about
    /// 374 below top, which has to be past the lower edge of the picture. The outline is derived
    /// from the ground's own lower colour, so that lawn, sand and snow get edges to match.
    /// </summary>
    static Drawing Ground(this Drawing d, float top, Tone colours) =>
        d.Clay(Oval(640, 200).At(0, top - 200) + Box(700, 200).At(0, top - 260),
        colours, line: 4, lineColour: colours.Bottom.Shade(-0.25f));

    /// <summary>
    /// The water is 200 deep, so top must be less than that above the picture's lower edge, or the
    /// underside would show. The first waves of the boat, at -36, end at -236, just past the edge
    /// at -210.
    /// </summary>
    static Drawing Waves(this Drawing d, float top, Tone colours)
    {
        var water = Box(700, 200).At(0, top - 100);
        // Ten circles bite hollows out of the surface, 44 - 27 = 17 deep. They are 70 apart and
        // almost touch at the height of top, which leaves narrow crests there. The outer ones, at
        // -315 and 315, sit on the picture's edges, so the pattern runs on to both sides.
        for (var x = -315; x <= 315; x += 70)
            water -= Circle(44).At(x, top + 27);
        return d.Clay(water, colours, line: 4, lineColour: White);
    }

    /// <summary>All over the picture, the same at every start.</summary>
    static Drawing Specks(this Drawing d, Shape speck, Colour colour)
    {
        // Multiplying by the golden ratio's fraction and keeping the part after the point spreads
        // x evenly without visible columns: i = 1 gives x = 74, i = 2 gives -166. The height rises
        // by 12 per speck, from -420 to 408, which suits four rows; in a picture of three rows the
        // lowest and highest specks fall outside.
        for (var i = 0; i < 70; i++)
            d.Fill(speck.At(i * 0.618034f % 1 * 630 - 315, i * 12 - 420), colour);
        // The drawing is changed in place by the loop and returned so that calls can be chained.
        return d;
    }
}
