using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// a jar that fills with gems
static partial class Signs
{
    /// <summary>From empty (0) to full (5).</summary>
    public static readonly Sprite[] Moneybox = [.. Enumerable.Range(0, 6).Select(Jar)];

    static Sprite Jar(int stage) => Sign($"Moneybox{stage}", d =>
    {
        var jar = Box(92, 88, 28).At(0, -14);
        d.Clay(jar, (Colour.Hex("EAFBFF"), Colour.Hex("C3E6F2")));
        var gems = 0;
        for (var row = 0; row < stage; row++)
            for (var i = 0; i < 4 - row % 2; i++)
            {
                var gem = Polygon(3, (-12, 3), (-7, 10), (7, 10), (12, 3), (0, -12)).Turn(gems++ * 47 % 30 - 15)
                    .At((i - (3 - row % 2) / 2f) * 20, -43 + row * 15);
                d.Clay(gem & jar, gems % 3 == 0 ? Palette.Violet : Palette.Gem, line: 2.5f, rim: 0.8f);
            }
        return d.Fill(Line(-32, 8, -32, -26, 9), Colour.White.WithAlpha(0.65f))
            .Clay(Box(84, 24, 9).At(0, 40), Palette.Coin)
            .Fill(Line(-15, 41, 15, 41, 7), Line);
    });
}
