/*
 * Makes the pictures of the jam game: five kinds of fruit and the like, and the jar, lid, shine,
 * shadow and table that they share. A kind is made by Kind, which turns one drawing function and
 * one tone into a berry, a stretchable block of jam and a label that shows the berry. The jar,
 * shine and lid have the same size of 164 by 200, so they fit when laid on one another without any
 * offset. Static fields are set in the order they are written, so the tones must stand above the
 * kinds, and the kinds above All.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>
/// What jam is made of: the thing itself, its jam, which is stretched to the height that it has, and its label.
/// </summary>
public sealed record Preserve(Sprite Berry, Sprite Jam, Sprite Label, Colour Juice);

/// <summary>
/// The jam game. Jar, shine and lid lie over each other as they are; jam, 118 by 116 when full, stands on y = -72.
/// </summary>
public static class JamPictures
{
    /// <summary>
    /// Line width for the main bodies; small parts are given 2.5 or 3 so that their lines don't
    /// swallow them.
    /// </summary>
    const float Outline = 4;

    static readonly Colour White = Colour.White;
    /// <summary>
    /// Kind receives its tone by value while the fields are being set, so a tone moved below its
    /// kind would arrive as an empty colour pair.
    /// </summary>
    static readonly Tone Green = (Colour.Hex("9ADB62"), Colour.Hex("4C9F35"));
    static readonly Tone Root = (Colour.Hex("FFAE4A"), Colour.Hex("F57C1F"));
    static readonly Tone Wine = (Colour.Hex("D8324F"), Colour.Hex("8E1535"));
    static readonly Tone Bark = (Colour.Hex("CF975C"), Colour.Hex("96602F"));
    static readonly Tone Magenta = (Colour.Hex("FF86C4"), Colour.Hex("DD3F98"));
    static readonly Tone Scarlet = (Colour.Hex("FF7358"), Colour.Hex("E5362B"));
    static readonly Tone Glass = (Colour.Hex("F6FDFF"), Colour.Hex("CFEAF5"));

    /// <summary>
    /// Spans x from -66 to 66 and y from -79 to 53. Jam 118 wide that stands on y = -72 therefore
    /// leaves 7 units of glass at the sides and below.
    /// </summary>
    static readonly Shape belly = Box(132, 132, 27).At(0, -13);

    public static readonly Preserve Carrot = Kind("Carrot", 132, 230, Root, d =>
    {
        // Held in a variable because the creases are cut to the same outline that is drawn.
        var root = Line(8, 14, -26, -92, 54, 14);
        // The leaves come first, so that the root covers their lower ends.
        return d
            .Clay(Line(12, 36, -8, 84, 9, 27), Green, Outline)
            .Clay(Line(16, 36, 46, 72, 9, 26), Green, Outline)
            .Clay(Line(14, 36, 24, 92, 9, 29), Green, Outline)
            .Clay(root, Root, Outline, gloss: 0.4f)
            .Fill((Line(-22, 8, 0, 1, 4) + Line(6, -24, 26, -30, 4) + Line(-30, -44, -14, -49, 4)) & root,
                Colour.Hex("CF6212"));
    });

    /// <summary>
    /// Both stalks end at (5, 42), where the leaf covers the joint; the cherries then cover the
    /// lower ends.
    /// </summary>
    public static readonly Preserve Cherry = Kind("Cherry", 95, 103, Wine, d => d
        .Clay(Curve(4, (-21, -4), (-12, 24), (5, 42)) + Curve(4, (21, -10), (15, 20), (5, 42)), Green, line: 2.5f)
        .Clay(Blob((5, 41), (18, 46), (39, 35), (20, 28)), Green, line: 3)
        .Clay(Circle(21).At(-21, -17), Wine, Outline, gloss: 0.9f)
        .Clay(Circle(22).At(20, -24), Wine, Outline, gloss: 0.9f));

    public static readonly Preserve Cone = Kind("Cone", 85, 113, Bark, d =>
    {
        d.Clay(Line(0, 36, 3, 48, 8), Green, line: 3);
        // Rows run from the bottom up, so that the scales of a row overlap those of the row below.
        foreach (var (y, count) in new[] { (-37, 1), (-24, 2), (-8, 3), (8, 4), (24, 3) })
            for (var i = 0; i < count; i++)
                d.Clay(Line(0, 6, 0, -6, 21, 15).At((i - (count - 1) / 2f) * 18, y), Bark, line: 3, gloss: 0.2f);
        return d;
    });

    public static readonly Preserve Raspberry = Kind("Raspberry", 81, 99, Magenta, d =>
    {
        d.Clay(Oval(29, 33).At(0, -8), Magenta, Outline);
        // The widest row, at y = -2, comes last on purpose of overlap: its drupelets lie over both
        // the row above and the row below.
        foreach (var (y, count) in new[] { (-33, 2), (-19, 3), (14, 3), (-2, 4) })
            for (var i = 0; i < count; i++)
                d.Clay(Circle(10.5f).At((i - (count - 1) / 2f) * 17, y), Magenta, line: 2.5f, gloss: 0.7f,
                    lineColour: Colour.Hex("7E2A55"));
        return d.Clay(Line(0, 28, 21, 27, 13, 5).Mirror() + Line(0, 28, 2, 42, 10, 6), Green, line: 3);
    });

    public static readonly Preserve Strawberry = Kind("Strawberry", 80, 103, Scarlet, d =>
    {
        d.Clay(Blob((0, 27), (25, 26), (35, 4), (22, -28), (0, -46), (-22, -28), (-35, 4), (-25, 26)), Scarlet, Outline,
            gloss: 0.6f);
        // Mirroring leaves the seeds at x = 0 where they are and doubles the other two, which
        // gives six seeds from four points.
        foreach (var (x, y) in new[] { (0, 4), (20, 6), (11, -11), (0, -27) })
            d.Fill(Drop(2.6f, 8).At(x, y).Mirror(), Colour.Hex("FFEC9A"));
        // A turn of 36 degrees, half the 72 between points, puts the star's points where its
        // notches were. It comes before the flattening, so the result stays symmetrical.
        return d.Clay(Star(5, 30, 12, 2).Turn(36).Stretch(1, 0.5f).At(0, 28) + Line(0, 30, 3, 44, 7), Green, line: 3);
    });

    /// <summary>
    /// Must stay below the five kinds; placed above them it would be filled with nulls.
    /// </summary>
    public static readonly Preserve[] All = [Carrot, Cherry, Cone, Raspberry, Strawberry];

    /// <summary>Behind the jam.</summary>
    public static readonly Sprite Jar = Drawing.Sprite("JamJar", 164, 200, d => d
        .Clay(belly.Join(Box(100, 40).At(0, 50), 10), Glass, line: 3.5f)
        .Clay(Box(114, 15, 7.5f).At(0, 70), Glass, line: 3.5f));

    /// <summary>The far edge of a table with a checked cloth, on which the jars stand.</summary>
    public static readonly Sprite Table = Drawing.Sprite("JamTable", 1080, 160, d =>
    {
        // The near edge, at y = -160, lies far below the picture's own edge at -80, so the table
        // seems to run on towards the viewer.
        var top = Polygon(30, (-480, 66), (480, 66), (560, -160), (-560, -160));
        var check = Palette.Alarm.Top.WithAlpha(0.42f);
        d.Clay(top, (White, Palette.Cream), line: 5);
        // Eleven stripes, 84 apart at the far end and 100 at the near end, also widen from 38 to
        // 48, which gives the cloth its depth.
        for (var i = -5; i <= 5; i++)
            d.Fill(Line(i * 84, 90, i * 100, -110, 38, 48) & top, check);
        // The cross bands grow from 22 to 34 towards the viewer for the same reason. They are half
        // clear, so the squares where they cross the stripes come out darker, as in woven check.
        return d.Fill((Box(1200, 22).At(0, 38) + Box(1200, 28).At(0, -12) + Box(1200, 34).At(0, -72)) & top, check);
    }, fineness: 1);

    /// <summary>Stays on the table when its jar jumps.</summary>
    public static readonly Sprite Shadow = Drawing.Sprite("JamShadow", 300, 70, d => d
        .Fill(Oval(124, 17), Palette.Outline.WithAlpha(0.4f), 16), fineness: 1);

    /// <summary>Before the jam.</summary>
    public static readonly Sprite Shine = Drawing.Sprite("JamShine", 164, 200, d => d
        .Fill(Line(-51, 26, -51, -22, 8) + Circle(4).At(-51, -36), White.WithAlpha(0.7f), 2)
        .Fill(Line(53, 10, 53, -48, 4), White.WithAlpha(0.4f), 2), fineness: 1.5f);

    /// <summary>A checked cloth, tied round the neck.</summary>
    public static readonly Sprite Lid = Drawing.Sprite("JamLid", 164, 200, d =>
    {
        // The cap and the flared skirt below it; the scallops must be added before anything is cut
        // to this shape.
        var cloth = Box(120, 30, 13).At(0, 76) + Polygon(4, (-56, 66), (56, 66), (70, 44), (-70, 44));
        // Six scallops at -60, -36, -12, 12, 36 and 60. At 26 across and 24 apart they overlap
        // slightly and leave no gap in the hem.
        for (var x = -60; x <= 60; x += 24)
            cloth += Circle(13).At(x, 47);
        d.Clay(cloth, (White, Colour.Hex("FFEFE6")), line: 3.5f);
        // Same steps as the scallops, so a stripe runs down the middle of each one. A width of 12
        // is half the step, which makes stripes and gaps equal.
        for (var x = -60; x <= 60; x += 24)
            d.Fill(Box(12, 70).At(x, 62) & cloth, Scarlet.Bottom.WithAlpha(0.5f));
        // The band round the neck is drawn last, over the checks.
        return d
            .Fill((Box(160, 11).At(0, 81) + Box(160, 11).At(0, 48)) & cloth, Scarlet.Bottom.WithAlpha(0.5f))
            .Clay(Line(-57, 64, 57, 64, 6), Palette.Coin, line: 2.5f);
    });

    /// <summary>
    /// The berry has to be made before the label, which has it put inside. The upper colour of the
    /// tone is passed on as the kind's Juice.
    /// </summary>
    static Preserve Kind(string name, float width, float height, Tone juice, Func<Drawing, Drawing> draw)
    {
        var berry = Drawing.Sprite("Berry" + name, width, height, d => draw(d.Plump()));
        var jam = Drawing.Sprite("Jam" + name, 118, 116, d =>
        {
            // Two tall boxes overlap in a block 116 by 114: the first gives the lower corners
            // their radius of 21, the second the upper ones their 8. The border uses the same
            // numbers, so that the corners and the light band on top, from y = 49 to 57, keep
            // their form when the jam is stretched.
            var mass = Box(116, 200, 21).At(0, 43) & Box(116, 200, 8).At(0, -43);
            return d.Fill(mass, juice).Fill(Box(120, 8).At(0, 53) & mass, White.WithAlpha(0.35f));
        }, fineness: 1.5f, border: new(21, 21, 21, 8));
        // Fourteen small circles give a scalloped rim that reaches 40 of the 44 units available.
        // The carrot is recognised by its name and put in larger, at 76, so renaming it in its
        // Kind call would shrink it on the label.
        var label = Drawing.Sprite("JamLabel" + name, 88, 88, d => d
            .Clay(Circle(35) + Circle(8).At(0, 32).Around(14), (White, Palette.Cream), line: 2.5f)
            .Put(berry, 0, 0, name == "Carrot" ? 76 : 60));
        return new(berry, jam, label, juice.Top);
    }
}
