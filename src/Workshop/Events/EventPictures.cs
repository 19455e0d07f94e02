using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What all events share.</summary>
public static class EventPictures
{
    static readonly Shape screen = Box(400, 600);

    /// <summary>For the whole screen: morning haze, thin where the pet stands.</summary>
    public static readonly Sprite Veil = Drawing.Sprite("EventVeil", 108, 192, d => d
        .Fill(screen, Colour.Hex("FFF8EC").WithAlpha(0.03f))
        .Fill(screen - Oval(31, 45).At(0, -38), Colour.Hex("FFFDF7").WithAlpha(0.44f), 22), fineness: 1);

    /// <summary>For the result, so large that the sign's outline would be clumsy.</summary>
    public static readonly Sprite BigStar = DrawStar("EventStar", Palette.Coin, gloss: 0.65f);
    public static readonly Sprite BigStarUnlit = DrawStar("EventStarUnlit", (Colour.Hex("E3CFB4"), Colour.Hex("C4A788")), gloss: 0);

    /// <summary>Tinted, and blown up to the reach of a bomb or a gust.</summary>
    public static readonly Sprite Reach = Drawing.Sprite("EventReach", 512, 512, d => d
        .Fill(Circle(250), Colour.White.WithAlpha(0.14f))
        .Fill(Circle(250) - Circle(214), Colour.White.WithAlpha(0.2f))
        .Fill(Circle(248).Ring(10), Colour.White, 2), fineness: 1.5f);

    public static readonly Recipe Gusts = new(Motes.Streak)
    {
        Burst = 36, Life = (0.5f, 0.8f), Speed = (1300, 2500), Drag = 2.4f, Size = (110, 190), Heads = true,
        Tints = [Colour.White, Palette.Blue.Top, Palette.Gem.Top], Follows = true,
    };

    /// <summary>For a tap that was right.</summary>
    public static readonly Recipe Twinkles = new(Motes.Star, Motes.Twinkle)
    {
        Burst = 12, Life = (0.35f, 0.6f), Speed = (500, 950), Drag = 4, Size = (40, 70), Sizes = [1, 1, 0.3f],
        Spin = (-300, 300), Tints = [Palette.Coin.Top, Palette.Coin.Top, Colour.White],
    };

    static Sprite DrawStar(string name, (Colour Top, Colour Bottom) tone, float gloss) => Drawing.Sprite(name, 300, 300, d =>
    {
        var star = Star(5, 114, 66, 22).At(0, -6);
        return d.Plump().Shadow(star, down: 7, soft: 10).Clay(star, tone, line: 5, gloss: gloss);
    }, fineness: 1.25f);
}
