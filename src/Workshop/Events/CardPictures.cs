/*
 * Draws the card parts as separate sprites: a frame with a hole, a back, a glow and two faces. A
 * face is drawn as a full square and relies on the frame to cover its edge, so the sizes of both
 * belong together. The shapes card and opening are shared by the frame and the back, which keeps
 * their outlines alike.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// The cards of the memory game and of the guessing game. A face is a square picture with the frame laid over it.
/// </summary>
public static class CardPictures
{
    /// <summary>The side of a card, and of its face.</summary>
    public const float Size = 200;
    /// <summary>
    /// The side of a face's picture. The opening is 176, so a face reaches 2 under the frame on
    /// each side and no gap shows.
    /// </summary>
    public const float Window = 180;

    static readonly Colour White = Colour.White;
    static readonly (Colour Top, Colour Bottom) Ivory = (White, Colour.Hex("FBE9CC"));
    static readonly Shape card = Box(194, 194, 20);
    /// <summary>
    /// Leaves a border of 9 all round, half of 194 less 176.
    /// </summary>
    static readonly Shape opening = Box(176, 176, 13);

    public static readonly Sprite Frame = Drawing.Sprite("CardFrame", 228, 228, d => d
        .Fill(card.Grow(3).At(0, -5) - opening.Grow(6), Palette.Outline.WithAlpha(0.35f), 10)
        .Fill(card.Grow(4) - opening.Grow(4), Palette.Outline)
        .Fill(opening.Ring(3), Palette.Outline.WithAlpha(0.3f))
        .Fill(card - opening, Ivory), fineness: 1.5f);

    public static readonly Sprite Back = Drawing.Sprite("CardBack", 228, 228, d =>
    {
        d.Shadow(card, down: 5, soft: 10, strength: 0.35f)
            .Clay(card, Ivory, line: 4)
            .Clay(opening, (Colour.Hex("7CC4F7"), Colour.Hex("4A8FE0")), line: 0, rim: -0.4f);
        // Even rows hold stars at -3, -1, 1 and 3, odd rows at -2, 0 and 2. The & gives 1 for
        // negative odd rows too, where % would give -1.
        for (var y = -3; y <= 3; y++)
            for (var x = -3 + (y & 1); x <= 3; x += 2)
                d.Fill(Star(4, 13, 6, 1).At(x * 24, y * 24), White.WithAlpha(0.22f));
        // Two toes on the right; mirroring makes them four.
        var toes = Oval(10, 13).Turn(-10).At(12, 22) + Oval(9, 12).Turn(-32).At(31, 3);
        return d.Clay(Circle(54), Ivory, line: 4)
            .Plump()
            .Clay(toes.Mirror() + Circle(14).At(10, -21).Mirror().Join(Circle(14).At(0, -10), 8), Palette.Orange, line: 0);
    }, fineness: 1.5f);

    /// <summary>Behind a card that is asked for.</summary>
    public static readonly Sprite Glow = Drawing.Sprite("CardGlow", 280, 280, d => d
        .Fill(card.Grow(20), Palette.Coin.Top, 30)
        .Fill(card.Grow(10), White, 6), fineness: 0.75f);

    /// <summary>
    /// The ground is larger than the picture, so its rounding and edges stay out of sight. The rays
    /// are 140 long, enough to pass the corners at about 127.
    /// </summary>
    public static readonly Sprite Bone = Drawing.Sprite("CardBone", Window, Window, d => d
        .Fill(Box(200, 200), (Colour.Hex("FFD84F"), Colour.Hex("FF9A3C")))
        .Fill(Polygon(0, (0, 0), (-20, 140), (20, 140)).Around(10), White.WithAlpha(0.3f))
        .Plump()
        .Clay(Box(96, 30).Join((Circle(21).At(48, 16) + Circle(21).At(48, -16)).Mirror(), 6).Turn(32), Ivory, gloss: 0.4f)
        .Fill(Star(4, 20, 5, 0).At(-48, 52) + Star(4, 15, 4, 0).At(52, -54), White), fineness: 1.5f);

    /// <summary>
    /// The rim is drawn over the upper edge of the bowl, and the dark inside over the rim.
    /// </summary>
    public static readonly Sprite EmptyBowl = Drawing.Sprite("CardBowl", Window, Window, d => d
        .Fill(Box(200, 200), (Colour.Hex("F6F1EA"), Colour.Hex("E4DBD0")))
        .Fill(Oval(70, 10).At(0, -40), Palette.Outline.WithAlpha(0.25f), 12)
        .Clay(Polygon(9, (-52, 18), (52, 18), (68, -38), (-68, -38)), Palette.Stone, line: 4)
        .Clay(Oval(54, 17).At(0, 18), Palette.Stone, line: 4)
        .Clay(Oval(44, 11).At(0, 18), Colour.Hex("94887E"), line: 0, rim: -0.6f), fineness: 1.5f);
}
