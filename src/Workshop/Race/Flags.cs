/*
 * Paints flags as sprites and serves the countries sorted by name or looked up by code. Of joins a
 * country's code and name to the sprite that Make draws with its paint function. The painters lay
 * one colour over another, so the order of calls within a flag decides what stays visible. Static
 * fields are filled in the order written, so the colours must stand above Unknown, which paints
 * with White, and All above byCode, which is built from it.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The countries of the world with their flags. A flag's sprite is named by its code, in lower case.</summary>
public static partial class Flags
{
    public sealed record Country(string Code, string Name, Sprite Flag);

    /// <summary>With the outline.</summary>
    const float Width = 160;
    /// <summary>
    /// The 160 by 110 leaves 5 on each side of a cloth of 150 by 100, whose lower left corner is
    /// the (-75, -50) in Ray.
    /// </summary>
    const float Height = 110;

    internal static readonly Colour White = Colour.Hex("FFFDF8");
    internal static readonly Colour Red = Colour.Hex("DE2F35");
    internal static readonly Colour Navy = Colour.Hex("1F3A85");
    static readonly Colour Maroon = Colour.Hex("962238");
    static readonly Colour Orange = Colour.Hex("F58A28");
    static readonly Colour Yellow = Colour.Hex("FFD630");
    static readonly Colour Gold = Colour.Hex("E3AA2C");
    static readonly Colour Green = Colour.Hex("26A24F");
    static readonly Colour Pine = Colour.Hex("15713F");
    static readonly Colour Aqua = Colour.Hex("18AAC2");
    static readonly Colour Sky = Colour.Hex("6DB5EC");
    static readonly Colour Blue = Colour.Hex("2363C4");
    static readonly Colour Brown = Colour.Hex("8C5A30");
    static readonly Colour Black = Colour.Hex("262226");

    /// <summary>For one who hasn't said where he is from: a paw.</summary>
    public static readonly Sprite Unknown = Make("_Unknown", f => f
        .Rows(Palette.Violet.Top, Palette.Violet.Bottom)
        .Paint(White, Oval(19, 15).At(0, -14).Join(Circle(11).At(0, -4), 6))
        .Paint(White, (Oval(7, 10).Turn(-12).At(11, 21) + Oval(7, 9).Turn(-30).At(27, 5)).Mirror()));

    /// <summary>By their names.</summary>
    public static readonly Country[] All = [.. Table().OrderBy(country => country.Name, StringComparer.OrdinalIgnoreCase)];

    /// <summary>
    /// ToDictionary throws on a repeated key, so two codes that differ only in case would stop the
    /// whole class from loading.
    /// </summary>
    static readonly Dictionary<string, Country> byCode = All.ToDictionary(country => country.Code, StringComparer.OrdinalIgnoreCase);

    /// <summary>In either case of letters.</summary>
    public static Country? Find(string? code) => byCode.GetValueOrDefault(code ?? "");

    static Country Of(string code, string name, Func<FlagCloth, FlagCloth> paint) => new(code, name, Make(code, paint));

    /// <summary>
    /// Hem comes after paint, so it lies over whatever the flag has drawn. The sprite is drawn
    /// under "Flag/" and the code, but handed on under the bare code.
    /// </summary>
    static Sprite Make(string code, Func<FlagCloth, FlagCloth> paint)
    {
        var drawn = Drawing.Sprite("Flag/" + code, Width, Height, d => paint(new(d)).Hem(), fineness: 1.25f);
        return new(code, drawn.Picture, drawn.Size);
    }

    // ---- those that several share, or that take more than a few words

    static FlagCloth France(FlagCloth f) => f.Columns(Navy, White, Red);
    /// <summary>
    /// The navy cross is half as wide as the white one and comes second, which leaves a white edge
    /// on both sides of it.
    /// </summary>
    static FlagCloth Norway(FlagCloth f) => f.Plain(Red).Nordic(White, 26).Nordic(Navy, 13);

    static FlagCloth Kosovo(FlagCloth f) => f.Plain(Navy)
        .StarRing(White, 6, 80, 6, 0, -46, span: 64)
        .Area(Gold, (-4, 20), (6, 12), (22, 2), (16, -14), (4, -20), (-4, -34), (-10, -18), (-22, -4), (-12, 6));

    /// <summary>
    /// Doubling i walks a grid of 11 columns and skips every other place, so rows of six and five
    /// stars alternate: i = 5 gives column 10 of row 0, i = 6 column 1 of row 1, and i = 49 column
    /// 10 of row 8. The divisions are of whole numbers and must come before the 5.3f.
    /// </summary>
    static FlagCloth UnitedStates(FlagCloth f) => f.Stripes(13, Red, White)
        .Canton(Navy, 64, 53.8f)
        .Repeat(50, i => Star(5, 3, 1.3f, 0).At(-69 + i * 2 % 11 * 5.3f, 44.5f - i * 2 / 11 * 5.3f), White);

    /// <summary>
    /// The points outline half the leaf and Mirror adds the rest. They begin and end at x = -0.5, a
    /// little past the middle, so that the halves overlap without a seam.
    /// </summary>
    static FlagCloth Canada(FlagCloth f) => f.Columns(Red, White, White, Red).Paint(Red,
        Polygon(0, (-0.5f, 35), (7, 22), (14, 25), (11, 5), (19, 13), (21, 8), (30, 10), (27, -2), (31, -5), (15, -17), (17, -23),
            (2, -21), (2, -36), (-0.5f, -36)).Mirror());

    /// <summary>
    /// The white band is a piece of a large ring, cut with a circle of the disc's own radius, 25,
    /// so that it ends at the disc's edge.
    /// </summary>
    static FlagCloth Brazil(FlagCloth f) => f.Plain(Green)
        .Area(Yellow, (-63, 0), (0, 41), (63, 0), (0, -41))
        .Disc(Navy, 25)
        .Paint(White, Circle(58).Ring(5).At(-14, -50) & Circle(25))
        .Stars(White, 2.4f, (8, 12), (-15, -3), (-9, -13), (0, -6), (1, -18), (11, -13), (-4, -1));

    /// <summary>
    /// The red is the upper half of the disc, with a small circle added on one side and taken away
    /// on the other. Each trigram's bars go outwards from 37 in steps of 6.5 and are turned about
    /// the centre after being placed. The cutter of a broken bar is 6 wide against 4, so it goes
    /// right through.
    /// </summary>
    static FlagCloth SouthKorea(FlagCloth f)
    {
        f.Plain(White).Disc(Navy, 24);
        f.Paint(Red, ((Circle(24) & Box(50, 26).At(0, 13)) + Circle(12).At(-12, 0) - Circle(12).At(12, 0)).Turn(-34));
        // the four trigrams, with the bars that are broken
        foreach (var (turn, broken) in new[] { (146, "---"), (34, "x-x"), (214, "-x-"), (-34, "xxx") })
            f.Repeat(3, i => (broken[i] == 'x' ? Box(4, 24) - Box(6, 3) : Box(4, 24)).At(37 + i * 6.5f, 0).Turn(turn), Black);
        return f;
    }

    /// <summary>
    /// Thirteen red squares make a board of five by five: i = 2 falls in column 4 of row 0, i = 3
    /// in column 1 of row 1. The oval trims the lower corners to the shield.
    /// </summary>
    static FlagCloth Croatia(FlagCloth f) => f.Rows(Red, White, Navy)
        .Shield(White, 19, 0, -4)
        .Repeat(13, i => Box(6.6f, 7.6f).At(i * 2 % 5 * 6.6f - 13.2f, 12.5f - i * 2 / 5 * 7.6f) & Oval(17, 46).At(0, 18), Red)
        .Crown(Sky, 19, 0, 27);

    static FlagCloth Temple(FlagCloth f) => f.Rows(Navy, Red, Red, Navy)
        .Block(White, 62, 8, 0, -17)
        .Block(White, 48, 12, 0, -8)
        .Paint(White, Drop(5.5f, 28).At(0, 8) + Drop(5, 20).At(17, 4).Mirror());

    /// <summary>
    /// The same outline is painted twice, first grown by 3.5 in navy, so the red on top leaves a
    /// border of that width.
    /// </summary>
    static FlagCloth Nepal(FlagCloth f)
    {
        var pennants = Polygon(0, (-30, 42), (30, 2), (-8, 2), (32, -42), (-30, -42));
        return f.Plain(White).Paint(Navy, pennants.Grow(3.5f)).Paint(Red, pennants)
            .Crescent(White, 10, -14, 17, turn: 90)
            .Sun(White, 12, -13, -22, rays: 12);
    }

    /// <summary>The corner between two lines from the foot of the pole.</summary>
    static Shape Ray(float from, float to) => Slice(200, from, to).At(-75, -50);
}
