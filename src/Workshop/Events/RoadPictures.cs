using static KAVRO.Workshop.HubPictures;
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>The road of events: sandy paths from medal to medal, over the lawn of a garden party.</summary>
public static class RoadPictures
{
    public const float RowHeight = 220;
    public const float LawnHeight = 4 * RowHeight;

    /// <summary>Cells stand so far apart, or a multiple of it, from one row to the next.</summary>
    const int PathStep = 100;
    const int Prints = 16;

    static readonly Tone Ivory = (Colour.White, Colour.Hex("FFE7C2"));
    static readonly Tone[] flags = [Palette.Pink, Palette.Coin, Palette.Blue, Palette.Orange, Palette.Violet];
    static readonly (Sprite Edge, Sprite Sand)[] paths = [.. Enumerable.Range(0, 5).Select(i => DrawPath(i * PathStep))];

    /// <summary>A little higher than it repeats, so that two overlap. What grows tall keeps to the sides.</summary>
    public static readonly Sprite Lawn = Drawing.Sprite("RoadLawn", 810, LawnHeight + 8, d =>
    {
        d.Fill(Box(900, 1000), Colour.Hex("A5DB6E"));
        for (var i = -2; i < 2; i++)
            d.Fill(Stripe(RowHeight * (i + 0.5f)), Colour.Hex("8CCD5C").WithAlpha(0.6f), 6);
        for (var i = 0; i < 44; i++)
        {
            var x = i * 0.618f % 1 * 740 - 370;
            var y = 405 - i * 19;
            if (i % 4 == 0)
                Flower(d, x, y, i % 8 == 0 ? Ivory : Palette.Pink);
            else
                d.Fill((Line(0, 0, 0, 17, 6, 3) + Line(5, 0, 12, 12, 5, 3).Mirror()).At(x, y), LeafLine.WithAlpha(0.35f));
        }
        // paw prints lead on where no path is laid yet
        for (var i = 0; i < Prints; i++)
        {
            var (side, lean) = MathF.SinCos(MathF.Tau * i / Prints);
            var print = Signs.PawPrint.Scale(0.42f).At(i % 2 == 0 ? 17 : -17, 0).Turn(180 + 40 * lean);
            d.Fill(print.At(120 * side, LawnHeight * (0.5f - (i + 0.5f) / Prints)), LeafLine.WithAlpha(0.28f));
        }
        foreach (var (x, y) in new[] { (-345f, 130f), (350, -110), (-352, -380) })
            Tree(d.Fill(Oval(48, 11).At(x, y - 26), LeafLine.WithAlpha(0.35f), 8), x, y, 0.9f);
        Bush(d, 352, 190);
        Bush(d, -358, -70);
        Pond(d, 350, -300);
        return d;
    }, fineness: 1.25f);

    /// <summary>Hangs over the beginning of the road.</summary>
    public static readonly Sprite Bunting = Drawing.Sprite("RoadBunting", 820, 120, d =>
    {
        static float Sag(float x) => 46 - 30 * MathF.Abs(MathF.Sin(x / 400 * MathF.PI));
        for (var i = 0; i < 14; i++)
        {
            var x = (i - 6.5f) * 57;
            var flag = Polygon(3, (-21, 0), (21, 0), (0, -44)).Turn((Sag(x + 1) - Sag(x - 1)) * 28).At(x, Sag(x));
            d.Shadow(flag, down: 8, soft: 8, strength: 0.2f).Clay(flag, flags[i % flags.Length], line: 3);
        }
        return d.Fill(Curve(5, [.. Enumerable.Range(0, 9).Select(i => (i * 50f, Sag(i * 50)))]).Mirror(), Palette.Outline);
    }, fineness: 1.5f);

    /// <summary>Over a medal that was passed by.</summary>
    public static readonly Sprite Fader = Drawing.Sprite("RoadFader", 190, 190, d => d
        .Fill(Circle(83).At(0, 2), Colour.Hex("9CCB78").WithAlpha(0.6f)), fineness: 1);

    public static IEnumerable<Sprite> Paths => paths.SelectMany(path => (Sprite[])[path.Edge, path.Sand]);

    /// <summary>An event's sign on its own colour.</summary>
    public static Sprite Medal(string name)
    {
        var (sign, ground) = Wishes.Find("Event/" + name);
        return Drawing.Sprite("RoadMedal" + name, 190, 190, d => d
            .Shadow(Circle(78), down: 6, soft: 10)
            .Clay(Circle(78).At(0, 2), Ivory)
            .Clay(Circle(66).At(0, 2), ground, line: 2, rim: -0.5f, lineColour: Palette.Outline.WithAlpha(0.3f))
            .Fill(Circle(36).At(0, 6), Colour.White.WithAlpha(0.55f), 44)
            .Put(sign, 0, 7, 112));
    }

    /// <summary>One row down and so far to the right; its middle is that of the way.</summary>
    public static (Sprite Edge, Sprite Sand) Path(int across) => paths[across / PathStep];

    static (Sprite, Sprite) DrawPath(int across)
    {
        var (x, y) = (across / 2f, RowHeight / 2);
        var bend = Math.Min(x, 70);
        var way = Curve(42, (-x, y), (-x + bend * 0.15f, 44), (-x + bend * 0.8f, 8), (x - bend * 0.8f, -8), (x - bend * 0.15f, -44), (x, -y));
        return (
            Drawing.Sprite($"RoadEdge{across}", across + 70, RowHeight + 60, d => d.Fill(way.Grow(4), Colour.Hex("A9773F")), 1.25f),
            Drawing.Sprite($"RoadSand{across}", across + 70, RowHeight + 60, d => d
                .Fill(way, Colour.Hex("F0CE90"))
                .Fill(way.Grow(-9), Colour.Hex("FBE6B4"), 8), 1.25f));
    }

    /// <summary>Where the mower went.</summary>
    static Shape Stripe(float y) => new(
        p => MathF.Abs(p.Y - y - 14 * MathF.Sin(p.X / 110 + y)) - RowHeight / 4,
        new(-420, y - 80),
        new(420, y + 80));
}
