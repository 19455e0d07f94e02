/*
 * Draws a jar at six levels and the column on which something can stand. Jar makes one sign per
 * stage, and the array's index is that stage. The column goes straight to Drawing.Sprite, since it
 * needs its own sheet size, fineness and pivot.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// a jar that fills with gems
static partial class Signs
{
    /// <summary>From empty (0) to full (5).</summary>
    public static readonly Sprite[] Moneybox = [.. Enumerable.Range(0, 6).Select(Jar)];

    /// <summary>A column with a cushion, whose dent is the pivot.</summary>
    public static readonly Sprite Pedestal = Drawing.Sprite("Pedestal", 600, 520, d =>
    {
        // Also the mask that keeps the shadow on the left within the column.
        var shaft = Box(300, 380).At(0, -58);
        d.Clay(shaft, Palette.Plate, rim: 0)
            .Fill(Box(110, 420).At(-130, -70) & shaft, Palette.Wood.WithAlpha(0.3f), 8);
        // Five flutes, 56 apart, from x -112 to 112.
        for (var i = -2; i <= 2; i++)
            d.Clay(Line(i * 56, 50, i * 56, -220, 26), Colour.Hex("E6C596"), line: 0, rim: -0.7f);
        d.Clay(Box(350, 30, 15).At(0, 100), Palette.Coin)
            .Clay(Box(440, 44, 20).At(0, 134), Palette.Plate)
            .Clay(Drop(17, 66).At(256, 136).Mirror(), Palette.Coin, line: 4)
            .Clay(Oval(236, 50).At(0, 194).Join(Line(170, 190, 250, 184, 60, 20).Mirror(), 20), Palette.Pink, gloss: 0.3f)
            .Clay(Circle(13).At(256, 180).Mirror(), Palette.Coin, line: 4);
        // The dent's middle is at y 204. On a sheet 520 high the pivot 0.89 lies at about 203, so
        // move both together.
        return d.Fill(Oval(165, 20).At(0, 204), Colour.Hex("A3304F").WithAlpha(0.6f), 20);
    }, fineness: 1.2f, pivot: new(0.5f, 0.89f));

    static Sprite Jar(int stage) => Sign($"Moneybox{stage}", d =>
    {
        var jar = Box(92, 88, 28).At(0, -14);
        d.Clay(jar, (Colour.Hex("EAFBFF"), Colour.Hex("C3E6F2")));
        var gems = 0;
        // Rows of four and three by turns: stage 2 has 7 gems, stage 5 has 18, stage 0 none.
        for (var row = 0; row < stage; row++)
            for (var i = 0; i < 4 - row % 2; i++)
            {
                // Rows are centred: four gems stand at x -30, -10, 10 and 30, three at -20, 0 and
                // 20. The tilt looks random but is the same at every drawing: gems 0, 1 and 2 get
                // -15, 2 and -11 degrees.
                var gem = Polygon(3, (-12, 3), (-7, 10), (7, 10), (12, 3), (0, -12)).Turn(gems++ * 47 % 30 - 15)
                    .At((i - (3 - row % 2) / 2f) * 20, -43 + row * 15);
                // The counter has already moved on, so the third, sixth and ninth gems are violet.
                // The mask keeps gems inside the jar.
                d.Clay(gem & jar, gems % 3 == 0 ? Palette.Violet : Palette.Gem, line: 2.5f, rim: 0.8f);
            }
        return d.Fill(Line(-32, 8, -32, -26, 9), Colour.White.WithAlpha(0.65f))
            .Clay(Box(84, 24, 9).At(0, 40), Palette.Coin)
            .Fill(Line(-15, 41, 15, 41, 7), Line);
    });
}
