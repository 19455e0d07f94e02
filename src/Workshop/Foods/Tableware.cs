using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What food stands on, lies in and is sold with.</summary>
public static class Tableware
{
    static readonly (Colour Top, Colour Bottom) wicker = (Colour.Hex("F0BE7E"), Colour.Hex("C98744"));
    static readonly (Colour Top, Colour Bottom) rim = (Colour.Hex("F7CE93"), Colour.Hex("D59A55"));
    static readonly (Colour Top, Colour Bottom) inside = (Colour.Hex("8A5633"), Colour.Hex("A86C42"));
    static readonly (Colour Top, Colour Bottom) china = (Colour.White, Colour.Hex("E6EEF3"));
    static readonly (Colour Top, Colour Bottom) ice = (Colour.Hex("FDFFFF"), Colour.Hex("BFE7F2"));

    static readonly Colour cold = Colour.Hex("5E9DB4");

    const float BasketWidth = 660;

    /// <summary>The far rim of a basket; what falls into it is drawn between this and <see cref="Basket"/>.</summary>
    public static readonly Sprite BasketBack = Drawing.Sprite("BasketBack", BasketWidth, 150, d => d
        .Clay(Oval(296, 56), rim)
        .Clay(Oval(274, 42).At(0, -3), inside, line: 3, rim: -0.7f), fineness: 1);

    /// <summary>Its front: rows of withies that pass behind and before their rods by turns.</summary>
    public static readonly Sprite Basket = Drawing.Sprite("Basket", BasketWidth, 300, d =>
    {
        var body = Polygon(44, (-298, 98), (298, 98), (250, -128), (-250, -128));
        d.Shadow(body, down: 10, soft: 26).Clay(body, (wicker.Bottom, inside.Top));
        for (var row = 0; row < 5; row++)
        {
            float y = 54 - row * 41, half = 290 - row * 9.5f, cell = half / 4.5f;
            for (var i = -5; i <= 5; i++)
            {
                var x = (i + (row % 2 == 0 ? 0 : 0.5f)) * cell;
                if (MathF.Abs(x) < half)
                    d.Clay(Box(cell * 0.93f, 36, 17).At(x, y) & body.Grow(-4), wicker, line: 2.5f, rim: 0.8f, lineColour: inside.Top);
            }
        }
        // the rim is a plait
        d.Clay(Line(-290, 104, 290, 104, 46), rim, line: 5);
        for (var i = -9; i <= 9; i++)
            d.Clay(Line(i * 31 - 12, 90, i * 31 + 12, 118, 24), rim, line: 2.5f, rim: 0.9f, lineColour: wicker.Bottom);
        return d;
    }, fineness: 1);

    /// <summary>A shelf of glass, seen a little from above; things stand on its middle.</summary>
    public static readonly Sprite Pane = Drawing.Sprite("Pane", 200, 110, d => d
        .Shadow(Box(170, 16, 8).At(0, -14), down: 16, soft: 24, strength: 0.2f)
        .Fill(Polygon(4, (-66, 26), (66, 26), (84, -10), (-84, -10)), (Colour.White.WithAlpha(0.55f), Colour.White.WithAlpha(0.95f)))
        .Clay(Box(172, 22, 11).At(0, -14), ice, line: 4, rim: 0.9f, lineColour: cold), border: new(60, 0, 60, 0));

    /// <summary>A lamp on a ceiling.</summary>
    public static readonly Sprite Lamp = Drawing.Sprite("FridgeLamp", 320, 90, d => d
        .Fill(Oval(110, 22).At(0, -4), Palette.Coin.Top.WithAlpha(0.6f), 40)
        .Clay(Oval(62, 58).At(0, 26) & Box(140, 62).At(0, -5), (Colour.White, Palette.Coin.Top), line: 4, lineColour: cold)
        .Clay(Box(160, 18, 8).At(0, 30), Palette.Sofa, line: 4, lineColour: cold));

    /// <summary>A sign with room for a price, on a foot.</summary>
    public static readonly Sprite PriceTag = MakePriceTag("PriceTag", Palette.Plate);

    /// <summary>The same, for a price that can't be paid.</summary>
    public static readonly Sprite PriceTagTooDear = MakePriceTag("PriceTagTooDear", Palette.Stone);

    static Sprite MakePriceTag(string name, (Colour, Colour) colours) => Drawing.Sprite(name, 220, 190, d => d
        .Clay(Box(22, 60, 6).At(0, -54), rim, line: 5)
        .Clay(Box(110, 20, 10).At(0, -80), rim, line: 5)
        .Shadow(Box(198, 100, 26).At(0, 22), down: 5)
        .Clay(Box(198, 100, 26).At(0, 22), colours));

    /// <summary>A plate from above, with its near side and the shadow that it throws on the table.</summary>
    public static readonly Sprite Dish = Drawing.Sprite("Dish", 260, 320, d => d
        .Fill(Circle(102).At(-4, -30), Palette.Outline.WithAlpha(0.4f), 26)
        .Clay(Line(0, 0, 0, -22, 206, 196), Colour.Hex("3F93C4"), line: 4.5f, rim: 0)
        .Clay(Circle(104), (Colour.Hex("8FD6F2"), Colour.Hex("6CC2E8")), line: 0, rim: 0.5f)
        .Fill(Circle(5).At(0, 91).Around(14), Colour.White)
        .Clay(Circle(78), china, line: 0, rim: -0.6f)
        .Clay(Circle(62).At(0, -4), (china.Bottom, china.Top), line: 0, rim: -0.4f));

    /// <summary>What a food throws on its plate, from above.</summary>
    public static readonly Sprite FoodShadow = Drawing.Sprite("FoodShadow", 120, 120, d => d
        .Fill(Circle(36), Palette.Outline.WithAlpha(0.42f), 22), fineness: 1);
}
