/*
 * Draws the balloons, the gun with its ball and aiming dots, and the bursts for a popped balloon.
 * Balloon draws the string and the knot, then hands the same drawing to a callback for the body.
 * Egg supplies that callback for the plain balloons, while the bomb and the wind balloon bring
 * their own. The tones are passed on while the static fields are being set, so they stand above
 * the balloons that use them.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>A balloon, and the colour of its shreds.</summary>
public sealed record BalloonLook(Sprite Sprite, Colour Rubber);

/// <summary>The balloon game. A plain balloon is an egg, the bomb bristles, and the wind balloon is a cloud that blows.</summary>
public static class BalloonPictures
{
    /// <summary>
    /// Ivory and Breeze copy this in their initialisers, so it has to come first.
    /// </summary>
    static readonly Colour White = Colour.White;
    static readonly Tone Ivory = (White, Colour.Hex("FFE7C2"));
    /// <summary>
    /// Bomb passes this to Balloon for the knot and uses it again for the ball, so the two match.
    /// </summary>
    static readonly Tone Soot = (Colour.Hex("7A7090"), Colour.Hex("3F3852"));
    static readonly Tone Breeze = (White, Colour.Hex("A8E6F5"));
    static readonly Tone Felt = (Colour.Hex("E4F766"), Colour.Hex("A5D02E"));

    public static readonly BalloonLook[] Plain =
    [
        Egg("Pink", (Colour.Hex("FF8FA8"), Colour.Hex("F2557E"))),
        Egg("Yellow", (Colour.Hex("FFE160"), Colour.Hex("FBB428"))),
        Egg("Green", Palette.Go),
        Egg("Violet", (Colour.Hex("CDA2FF"), Colour.Hex("9E6AE6"))),
        Egg("Orange", Palette.Orange),
    ];

    /// <summary>
    /// Drawn from back to front: the ball of radius 66 covers the roots of the spikes, which start
    /// at 56, and the cap covers the foot of the fuse. Eight spikes stand 45 degrees apart; the
    /// turn of 22.5 puts a gap at the top, where the cap sits.
    /// </summary>
    public static readonly BalloonLook Bomb = Balloon("Bomb", Soot, d => d
        .Clay(Curve(7, (0, 70), (6, 98), (26, 106)), Ivory, line: 4)
        .Clay(Star(7, 24, 11, 1).At(34, 108), Palette.Coin, line: 3, lineColour: Palette.Alarm.Bottom)
        .Clay(Line(0, 56, 0, 84, 30, 8).Around(8).Turn(22.5f), Palette.Alarm)
        .Clay(Box(34, 24, 6).At(0, 70), Palette.Stone)
        .Clay(Circle(66), Soot, gloss: 0.7f)
        .Fill(Star(8, 38, 20, 2), Palette.Orange)
        .Fill(Star(8, 22, 12, 2), Palette.Coin.Top));

    /// <summary>
    /// Each gust is a line that runs into an arc, so the arc's centre and radius must fit the
    /// line's end. The first line ends at (8, 12); an arc of radius 16 round (8, 28) starts at -90
    /// degrees, which is that same point.
    /// </summary>
    public static readonly BalloonLook Wind = Balloon("Wind", Breeze, d => d
        .Clay(Circle(56) + Circle(32).At(0, 50).Around(7), Breeze, gloss: 0.4f)
        .Fill(Line(-50, 12, 8, 12, 9) + Arc(16, -90, 170, 9).At(8, 28), Palette.Blue.Bottom)
        .Fill(Line(-40, -8, 38, -8, 9) + Arc(13, -90, 130, 9).At(38, 5), Palette.Blue.Bottom)
        .Fill(Line(-46, -28, 2, -28, 9) + Arc(11, -150, 90, 9).At(2, -39), Palette.Blue.Bottom));

    /// <summary>
    /// The seams are rings round x = 42 and -42, cut to the ball. With radius 30 they cross the
    /// middle at 12 and -12.
    /// </summary>
    public static readonly Sprite Ball = Drawing.Sprite("BalloonBall", 88, 88, d => d.Plump()
        .Clay(Circle(36), Felt, gloss: 0.2f)
        .Fill(Circle(30).Ring(5).At(42, 0).Mirror() & Circle(36), White));

    /// <summary>It turns about its pivot, and its mouth is 205 above that.</summary>
    public static readonly Sprite Gun = Drawing.Sprite("BalloonGun", 300, 440, d =>
    {
        // Kept in a variable because it is both drawn and used to cut the stripes, which are 200
        // wide and would stick out at the sides.
        var barrel = Polygon(8, (-76, 40), (-54, 186), (54, 186), (76, 40));
        return d.Plump()
            .Clay(barrel, Palette.Blue, gloss: 0.4f)
            .Fill((Box(200, 13).Turn(14).At(0, 152) + Box(200, 13).Turn(14).At(0, 124)) & barrel, White.WithAlpha(0.8f))
            .Clay(Box(140, 34, 17).At(0, 190), Palette.Coin, gloss: 0.6f)
            .Clay(Circle(122), Palette.Alarm, gloss: 0.3f)
            .Clay(Circle(7).At(0, 104).Around(14), Palette.Coin, line: 2.5f);
    }, fineness: 1.5f);

    /// <summary>Dots that dwindle away from a gun's mouth.</summary>
    public static readonly Sprite Aim = Drawing.Sprite("BalloonAim", 40, 360, d =>
    {
        // The radius falls from 13 to 5.5 while the height climbs from -158 to 162, which fits the
        // 360 high picture. More dots or wider steps need a taller one.
        for (var i = 0; i < 6; i++)
            d.Clay(Circle(13 - 1.5f * i).At(0, 64 * i - 158), Ivory, line: 3);
        return d;
    }, fineness: 1.5f);

    /// <summary>
    /// Stays above Shreds, which takes the sprite while the class is being set up.
    /// </summary>
    static readonly Sprite shred = Drawing.Sprite("BalloonShred", 64, 64, d => d
        .Clay(Blob((-24, -6), (-8, 20), (22, 16), (8, 2), (20, -18), (-4, -10)), (White, Colour.Hex("DDDDDD")), line: 3,
            lineColour: Colour.Hex("8A7A7A")));

    /// <summary>White, to take the balloon's colour.</summary>
    public static readonly Recipe Shreds = new(shred)
    {
        Burst = 12, Life = (0.5f, 0.9f), Source = Source.Ball, Area = new(90, 90, 0), Speed = (600, 1200), Drag = 4, Gravity = 1300,
        Size = (54, 92), Sizes = [1, 1, 0.9f, 0.4f], Turn = (0, 360), Spin = (-420, 420), Flutter = (1, 3), Follows = true,
    };

    public static readonly Recipe Smoke = new(Motes.Puff)
    {
        Burst = 7, Life = (0.25f, 0.45f), Spread = 75, Speed = (200, 460), Drag = 5, Size = (40, 70), Sizes = [0.6f, 1, 0.2f],
    };

    /// <summary>
    /// Tints takes single colours, so just the upper colour of each tone is used.
    /// </summary>
    public static readonly Recipe Sparks = new(Motes.Star, Motes.Twinkle)
    {
        Burst = 30, Life = (0.4f, 0.7f), Speed = (900, 2300), Drag = 3.2f, Size = (50, 90), Sizes = [1, 1, 0.3f],
        Spin = (-300, 300), Tints = [Palette.Coin.Top, Palette.Orange.Top, Palette.Alarm.Top], Follows = true,
    };

    /// <summary>
    /// The oval is joined to a smaller circle below it, which makes the body taper towards the
    /// knot. The circle reaches down to -76 and so covers the knot's tip at -66.
    /// </summary>
    static BalloonLook Egg(string name, Tone rubber) => Balloon(name, rubber, d => d
        .Clay(Oval(66, 68).At(0, 8).Join(Circle(34).At(0, -42), 40), rubber, gloss: 0.8f)
        .Fill(Arc(48, 112, 150, 10).At(0, 10), White.WithAlpha(0.6f), 2));

    /// <summary>
    /// The body comes last, so that it overlaps the knot, as the knot overlaps the string. Plump
    /// has been called by then, so callbacks needn't call it; they must return the drawing. The
    /// tone's upper colour becomes the look's Rubber.
    /// </summary>
    static BalloonLook Balloon(string name, Tone rubber, Func<Drawing, Drawing> body) => new(
        Drawing.Sprite("Balloon" + name, 200, 320, d => body(d
            .Fill(Curve(4, (0, -90), (-9, -112), (8, -134), (-3, -154)), Palette.Outline)
            .Clay(Polygon(3, (0, -66), (13, -94), (-13, -94)), rubber, line: 4)
            .Plump()), fineness: 1.5f),
        rubber.Top);
}
