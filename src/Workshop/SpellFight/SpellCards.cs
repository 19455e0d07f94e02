/*
 * Draws the cards of the player's spells, each a static sprite made once. Every card calls Card
 * with a name, whether it helps, and a function that paints the picture; Card lays the ground,
 * runs that function and closes with the frame. Pup, Plus, Flash and Arrow are shared pieces,
 * while flames, crosses and spirals come from SpellBooks. Within a chain, what is called later
 * lies on top.
 */
using static KAVRO.Workshop.Shape;
using static KAVRO.Workshop.SpellBooks;

namespace KAVRO.Workshop;

/// <summary>The player's spells. Those that strike have a red frame and show the enemy, those that help a green one and our pups.</summary>
public static partial class SpellCards
{
    /// <summary>
    /// Stands above the cards because static fields are set from top to bottom, so it is there
    /// before the first card is built.
    /// </summary>
    static readonly Shape window = Box(186, 244, 22).At(0, 4);

    /// <summary>
    /// The glow and the heads are the argument of Blaze, so they are painted first and lie beneath
    /// the flame. The shape is turned before it is moved, which keeps the ball at (-10, 10)
    /// whatever the angle.
    /// </summary>
    public static readonly Sprite Fire = Card("Fire", helps: false, d => Blaze(d
        .Fill(Oval(78, 30).At(0, -76), Colour.Hex("FFB02E90"), 10)
        .Pup(-38, -70, 0.9f, ours: false)
        .Pup(40, -76, 0.9f, ours: false), SpellBooks.Fire, 40, 118, 0.2f, shape => shape.Turn(62).At(-10, 10)));

    public static readonly Sprite Lightning = Card("Lightning", helps: false, d => d
        .Pup(48, -80, 0.8f, ours: false)
        .Pup(-50, 78, 0.8f, ours: false)
        .Flash(Colour.Hex("FFF27A"), Colour.Hex("FFB82E")));

    /// <summary>
    /// The white spiral is 8 narrower than the one below, which leaves a border of 4 on either
    /// side. The arrow is moved out before it is turned and doubled, so that both copies swing
    /// round the middle and point inwards.
    /// </summary>
    public static readonly Sprite Pull = Card("Pull", helps: false, d => d
        .Fill(Circle(56).At(0, 4), Magic.Body.WithAlpha(0.8f), 50)
        .Fill(Spiral(46, 2.2f, 17).At(0, 4), Magic.Rim)
        .Fill(Spiral(46, 2.2f, 9).At(0, 4), Colour.White)
        .Clay(Arrow().At(0, 88).Turn(30).Around(2).At(0, 4), Palette.Coin, line: 4)
        .Pup(44, 82, 0.8f, ours: false)
        .Pup(-44, -80, 0.8f, ours: false));

    /// <summary>
    /// Built like Fire, with a cross at the same (-10, 10) to sit on the ball.
    /// </summary>
    public static readonly Sprite HealBall = Card("HealBall", helps: true, d => Blaze(d
        .Fill(Oval(78, 30).At(0, -76), Healing.Body.WithAlpha(0.7f), 10)
        .Pup(-38, -70, 0.9f, ours: true)
        .Pup(40, -76, 0.9f, ours: true), Healing, 40, 118, 0.2f, shape => shape.Turn(62).At(-10, 10))
        .Fill(Cross(44).At(-10, 10), Healing.Rim));

    public static readonly Sprite HealLightning = Card("HealLightning", helps: true, d => d
        .Pup(48, -80, 0.8f, ours: true)
        .Pup(-50, 78, 0.8f, ours: true)
        .Flash(Healing.Core, Healing.Body)
        .Plus(-60, 18, 30)
        .Plus(64, -24, 30));

    public static readonly Sprite MassHeal = Card("MassHeal", helps: true, d => d
        .Fill(Circle(56).At(0, 52), Healing.Core.WithAlpha(0.8f), 50)
        .Clay(Heart(122).At(0, 54), Palette.Go, line: 4, gloss: 0.5f)
        .Fill(Cross(54).At(0, 56), Colour.White)
        .Pup(-54, -52, 0.75f, ours: true)
        .Pup(54, -52, 0.75f, ours: true)
        .Pup(0, -78, 0.9f, ours: true));

    static Sprite Card(string name, bool helps, Func<Drawing, Drawing> picture) => Drawing.Sprite("SpellCard" + name, 240, 300, d =>
    {
        // Card and window share their middle, so the frame is 16 wide on every side: (218 - 186) /
        // 2 and (276 - 244) / 2.
        var card = Box(218, 276, 36).At(0, 4);
        d.Shadow(card, down: 5, soft: 8)
            .Fill(card.Grow(5), Palette.Outline)
            .Fill(window.Grow(4), helps ? (Colour.Hex("2F7F96"), Colour.Hex("7FD0C0")) : (Colour.Hex("43327E"), Colour.Hex("B79AE6")));
        // The frame comes last, so it covers whatever part of the picture reaches past the window.
        // The ground was drawn 4 larger than the window, so no gap shows along its edge.
        return picture(d).Clay(card - window, helps ? Palette.Go : Palette.Alarm, line: 4);
    });

    /// <summary>
    /// Points down, towards the middle once Pull has moved it up.
    /// </summary>
    static Shape Arrow() => Box(16, 26, 4).At(0, 10) + Polygon(3, (-19, 0), (19, 0), (0, -22));

    static Drawing Plus(this Drawing d, float x, float y, float size) => d.Clay(Cross(size).At(x, y), (Healing.Core, Healing.Body), line: 4);

    static Drawing Flash(this Drawing d, Colour top, Colour bottom)
    {
        var bolt = Polygon(3, (-8, 92), (30, 84), (8, 24), (52, 26), (-16, -86), (-4, -10), (-46, -14)).Turn(-14).At(4, 4);
        return d.Fill(bolt.Grow(8), top.WithAlpha(0.6f), 24).Clay(bolt, (top, bottom), line: 4);
    }

    /// <summary>The head of a soldier, 80 wide at size 1: ours is glad, theirs dismayed.</summary>
    internal static Drawing Pup(this Drawing d, float x, float y, float size, bool ours)
    {
        // The colours come from the fighters' own looks, so the heads on the cards follow a change
        // made there.
        var colours = FighterLooks.Of(ours ? "Set2" : "Set1", "Solder").Palette;
        // The square root keeps outlines readable on small heads and slim on large ones: 3.1 at
        // size 0.8 and 4.8 at 1.9.
        var line = 3.5f * MathF.Sqrt(size);
        // Scales about the origin first and moves afterwards, so x and y are places on the card
        // whatever the size.
        Shape Placed(Shape shape) => shape.Scale(size).At(x, y);
        return d
            .Clay(Placed(Oval(9, 17).Turn(14).At(33, -2).Mirror()), colours[FighterLooks.Dark], line)
            .Clay(Placed(Oval(30, 26)), colours[FighterLooks.Coat], line)
            .Fill(Placed(Oval(15, 11).At(0, -13)), colours[FighterLooks.Pale])
            .Clay(Placed(Circle(5).At(0, 40)), Palette.Coin, line)
            .Clay(Placed(Slice(29, 0, 180).At(0, 9) + Box(64, 8, 4).At(0, 12)), colours[FighterLooks.Cloth], line)
            .Fill(Placed(Circle(ours ? 5 : 7).At(14, -2).Mirror()), ours ? Palette.Dark : Colour.White)
            .Fill(Placed(Circle(ours ? 1.8f : 3).At(13, -1).Mirror()), ours ? Colour.White : Palette.Dark)
            .Fill(Placed(Oval(5, 3.6f).At(0, -8)), Palette.Dark)
            .Fill(Placed(ours ? Arc(7, 205, 335, 2.6f).At(0, -11) : Oval(3.6f, 4).At(0, -18)), Palette.Dark);
    }
}
