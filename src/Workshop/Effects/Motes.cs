/*
 * Builds a set of small sprites that share one sheet, plus two larger ones drawn separately
 * through Drawing.Sprite. Mote appends a drawing to a shared list and returns a sprite for the
 * cell of that index; Thing does the same through Mote for a clay shape with an optional vein. The
 * sheet's function later hands the list to FlipBooks.Sheet, which puts drawing i in cell i. Static
 * fields initialise from top to bottom, so the list and the sheet must stay above the sprites.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The small pictures that fly, fall and burst by the dozen. White to grey, to be tinted; all on one sheet.</summary>
public static class Motes
{
    /// <summary>
    /// Serves as both the pixel side of a cell, as the sheet is drawn at fineness 1, and the
    /// nominal size of the sprite.
    /// </summary>
    const int Size = 64;
    const int Columns = 6;
    /// <summary>
    /// Six columns by four rows give 24 cells, of which 23 are taken. A 25th mote would have index
    /// 24 and land in row 4, below the sheet, so raise this first.
    /// </summary>
    const int Rows = 4;

    /// <summary>
    /// Sheet runs these in parallel, so a drawing may change only the Drawing it is given.
    /// </summary>
    static readonly List<Action<Drawing>> drawings = [];
    /// <summary>
    /// The count is read when the function runs, not here, where the list is still empty.
    /// </summary>
    static readonly Picture sheet = new("Motes", Columns * Size, Rows * Size,
        () => FlipBooks.Sheet(Columns, Rows, Size, 1, drawings.Count, (d, i) => drawings[i](d)));

    static readonly (Colour Top, Colour Bottom) clay = (Colour.White, Colour.Hex("ECECF2"));
    /// <summary>
    /// Also backs Puff: a disc of 28 under a ball of 26.5 leaves an edge of 1.5.
    /// </summary>
    static readonly Colour line = Colour.Hex("B4B4C0");
    static readonly Colour white = Colour.White;

    /// <summary>
    /// Order here decides the cells. The fields Star and Heart hide the imported shapes of those
    /// names, hence Shape.Star and Shape.Heart.
    /// </summary>
    public static readonly Sprite
        // light and air
        Dot = Mote("Dot", d => d.Fill(Circle(10), white, 2)),
        Glow = Mote("Glow", d => d.Fill(Circle(15), white, 30)),
        Twinkle = Mote("Twinkle", d => d
            .Fill(Circle(9), white.WithAlpha(0.5f), 18)
            .Fill(Shape.Star(4, 30, 5, 0), white, 1.2f)
            .Fill(Circle(6), white, 3)),
        Ring = Mote("Ring", d => d.Fill(Circle(26).Ring(5), white, 4)),
        Streak = Mote("Streak", d => d.Fill(Line(0, -22, 0, 22, 2, 9), white, 5)),
        Gust = Mote("Gust", d => d.Fill(Arc(25, 200, 520, 4.5f).Stretch(1, 0.32f), white, 2.5f)),
        Smoke = Mote("Smoke", d => d
            .Fill(Circle(12).At(-7, -4) + Circle(13).At(7, -3) + Circle(12).At(0, 7), white.WithAlpha(0.75f), 16)),
        Flame = Mote("Flame", d => d
            .Fill(Drop(15, 54).At(0, -1), (Colour.Hex("C4C4C4"), white), 6)
            .Fill(Drop(8, 30).At(0, -9), white, 5)),
        Flake = Mote("Flake", d => d.Fill((Line(0, 0, 0, 26, 4) + Line(0, 13, 8, 21, 3.4f).Mirror()).Around(6), white, 1.2f)),
        Claw = Mote("Claw", d => d
            .Fill(Curve(6, (-17, 20), (-13, 0), (-18, -22)), white, 2)
            .Fill(Curve(7, (0, 26), (4, 0), (-1, -26)), white, 2)
            .Fill(Curve(6, (17, 20), (21, 0), (16, -22)), white, 2)),
        Bubble = Mote("Bubble", d => d
            .Fill(Circle(26), white.WithAlpha(0.38f))
            .Fill(Circle(25).Ring(3), white.WithAlpha(0.85f), 2)
            .Fill(Arc(17, 110, 160, 5), white, 1)
            .Fill(Circle(2.5f).At(15, -11), white.WithAlpha(0.8f), 1)),

        // things of clay
        Star = Thing("Star", Shape.Star(5, 27, 14, 4)),
        Heart = Thing("Heart", Shape.Heart(50), gloss: 0.5f),
        Plus = Thing("Plus", Line(-17, 0, 17, 0, 13) + Line(0, -17, 0, 17, 13)),
        Bolt = Thing("Bolt", Polygon(1.5f, (4, 28), (-14, -3), (-3, -3), (-7, -28), (14, 6), (3, 6), (12, 28))),
        Note = Thing("Note", Oval(9.5f, 7.5f).Turn(20).At(-8, -17) + Line(0, -15, 0, 20, 4) + Curve(6, (0, 20), (9, 13), (13, 4))),
        Water = Thing("Water", Drop(15, 46), gloss: 0.6f),
        Paw = Thing("Paw", Oval(13, 11).At(0, -9)
            + Oval(5.5f, 7.5f).Turn(-14).At(-8, 14).Mirror() + Oval(5, 7).Turn(-32).At(-19, 4).Mirror()),
        Leaf = Thing("Leaf", (Circle(30).At(0, 17) & Circle(30).At(0, -17)).Turn(20), Line(-15, -5.5f, 17, 6.2f, 1.6f)),
        Feather = Thing("Feather", Blob((-22, -19), (-4, -18), (14, -4), (24, 18), (22, 23), (4, 18), (-12, 4)),
            Curve(2, (-28, -27), (-8, -6), (14, 15)) + Line(-4, -2, -9, 4, 1.6f) + Line(4, 5, 10, 1, 1.6f)),
        Stone = Mote("Stone", d => d.Clay(Polygon(4, (24, 4), (8, 22), (-17, 16), (-23, -9), (2, -21), (18, -14)),
            (Colour.Hex("F2F2F4"), Colour.Hex("B2B2BC")), 2, lineColour: line)),
        Puff = Mote("Puff", d => d.Fill(Circle(28), line).Clay(Circle(26.5f), clay, 0, rim: 0.45f)),
        Ribbon = Mote("Ribbon", d => d.Clay(Box(22, 40, 5), (white, Colour.Hex("D8D8D8")), 0));

    /// <summary>A wheel of soft rays, to turn slowly behind something new.</summary>
    public static readonly Sprite Rays = Drawing.Sprite("Rays", 256, 256, d =>
    {
        // three lengths over each other, so that a ray grows faint towards its end
        for (var i = 0; i < 36; i++)
            d.Fill(Slice((i % 2 == 0 ? 108 : 88) * (1 - i / 12 * 0.24f), i * 30 - 6, i * 30 + 6), white.WithAlpha(0.28f), 24);
        // Whole-number i / 12 has laid three wedges in each direction, 108, 82 and 56 long where i
        // is even. The disc comes last, to cover where they meet.
        return d.Fill(Circle(36), white.WithAlpha(0.9f), 72);
    }, fineness: 1);

    /// <summary>Of a ribbon behind something that flies: round and soft at its head, which is on the right.</summary>
    public static readonly Sprite Comet = Drawing.Sprite("Comet", 128, 64, d => d
        .Fill(Line(-40, 0, 38, 0, 12, 34), white.WithAlpha(0.6f), 16)
        .Fill(Line(-30, 0, 42, 0, 4, 16), white, 8), fineness: 1);

    static Sprite Thing(string name, Shape shape, Shape? vein = null, float gloss = 0) => Mote(name, d =>
    {
        // Here line is the grey colour above, not the outline's width, which is the 2.
        d.Clay(shape, clay, 2, rim: 0.3f, gloss, line);
        // Drawn after the body, which would otherwise cover it.
        if (vein != null)
            d.Fill(vein, line, 1);
    });

    static Sprite Mote(string name, Action<Drawing> draw)
    {
        // Must be read before the Add, as it is the index the drawing is about to get.
        var i = drawings.Count;
        drawings.Add(draw);
        // Cell holds fractions of the sheet and must match how Sheet places drawings. Star has
        // index 11, so column 5 and row 1: it starts at 5/6 across and 1/4 down.
        return new(name, sheet, new(Size, Size))
        {
            Cell = new(i % Columns / (float)Columns, i / Columns / (float)Rows, 1f / Columns, 1f / Rows),
        };
    }
}
