/*
 * Collects the dishes that the group methods (Drinks, Sweets, Fruits, Meals, Vegetables) make and
 * offers their pictures by list or by name. A dish comes from Food, which puts "Food" before its
 * name; Of adds the same prefix to look a picture up, and Serve cuts it off again to find the
 * serving. The extension methods below draw parts onto a Drawing and return it, so that they chain
 * with Clay and Fill. Colours are pairs of top and bottom.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>All that the pet eats and drinks, each 200 units square: for fridge, table, cards and wishes.</summary>
public static partial class Foods
{
    /// <summary>
    /// Must stay above All: static fields are set from top to bottom, and All is made out of this
    /// array.
    /// </summary>
    static readonly Dish[] dishes = [.. Drinks(), .. Sweets(), .. Fruits(), .. Meals(), .. Vegetables()];

    public static readonly IReadOnlyList<Sprite> All = Array.ConvertAll(dishes, dish => dish.Picture);

    /// <summary>By the name of the food, like "Apple".</summary>
    public static Sprite Of(string name) =>
        All.FirstOrDefault(f => f.Name == "Food" + name) ?? throw new ArgumentException($"No picture of the food {name}");

    /// <summary>
    /// The name without its prefix should match a key of the servings, or Serve falls back to a
    /// foot of 0 and white crumbs.
    /// </summary>
    static Dish Food(string name, Serving serving, Func<Drawing, Drawing> draw) =>
        new(name, serving, Drawing.Sprite("Food" + name, 200, 200, d => draw(d.Plump()), fineness: 1.5f));

    /// <summary>
    /// A colour; the shape of the same name is written as Shape.Line below.
    /// </summary>
    static readonly Colour Line = Palette.Outline;
    static readonly Colour White = Colour.White;
    static readonly (Colour Top, Colour Bottom) Glass = (Colour.Hex("F4FCFF"), Colour.Hex("CDEBF5"));
    static readonly (Colour Top, Colour Bottom) Baked = (Colour.Hex("F9C273"), Colour.Hex("D98A3D"));
    static readonly (Colour Top, Colour Bottom) Brown = (Colour.Hex("9C6242"), Colour.Hex("6E3F28"));
    static readonly (Colour Top, Colour Bottom) Cream = (White, Colour.Hex("FBE6CB"));
    static readonly (Colour Top, Colour Bottom) Red = (Colour.Hex("FF7F68"), Colour.Hex("D93A32"));
    static readonly (Colour Top, Colour Bottom) Green = (Colour.Hex("9ADB62"), Colour.Hex("4C9F35"));
    static readonly (Colour Top, Colour Bottom) Yellow = (Colour.Hex("FFE46B"), Colour.Hex("F7B52C"));
    static readonly (Colour Top, Colour Bottom) Citrus = (Colour.Hex("FFB347"), Colour.Hex("F5821F"));

    const float Thick = 5;

    // ---- parts that several foods share

    /// <summary>A round slice of lemon or orange.</summary>
    static Drawing Slice(this Drawing d, float x, float y, float radius, (Colour Top, Colour Bottom) colours)
    {
        d.Clay(Circle(radius).At(x, y), colours, Thick).Fill(Circle(radius * 0.82f).At(x, y), Colour.Hex("FFF6D8"));
        // Six segments, 60 degrees apart. Their corners lie at most 0.78 of the radius from the
        // middle, inside the pale disc of 0.82, so a ring of pith stays visible.
        for (var i = 0; i < 6; i++)
            d.Fill(Polygon(radius * 0.1f, (radius * 0.1f, radius * 0.05f), (radius * 0.7f, -radius * 0.28f), (radius * 0.7f, radius * 0.34f))
                .Turn(i * 60 + 15).At(x, y), colours.Top);
        return d;
    }

    static Drawing Straw(this Drawing d, float x1, float y1, float x2, float y2, Colour colour)
    {
        var straw = Shape.Line(x1, y1, x2, y2, 13);
        d.Clay(straw, Cream, Thick);
        for (var i = 0; i < 6; i++)
        {
            // Dividing by 5 puts the first and the last of the six stripes right on the ends. A
            // stripe is wider than the straw, so it is cut to it; its slant stays the same
            // whichever way the straw runs.
            var (x, y) = (x1 + (x2 - x1) * i / 5, y1 + (y2 - y1) * i / 5);
            d.Fill(Shape.Line(x - 9, y - 5, x + 9, y + 3, 7) & straw, colour);
        }
        return d;
    }

    /// <summary>
    /// Drawn from its stem at zero along the x axis, then turned, then moved, so x and y are where
    /// the stem sits and the angle swings the tip around it.
    /// </summary>
    static Drawing Leaf(this Drawing d, float x, float y, float length, float angle) => d
        .Clay(Blob((0, 0), (length * 0.3f, length * 0.24f), (length, 0), (length * 0.5f, -length * 0.24f)).Turn(angle).At(x, y), Green, Thick)
        .Fill(Shape.Line(length * 0.18f, 0, length * 0.7f, 0, 4).Turn(angle).At(x, y), Green.Bottom);

    static Drawing Steam(this Drawing d, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
            d.Fill(Curve(9, (x, y), (x + 9, y + 11), (x - 4, y + 24), (x + 5, y + 37)), White.WithAlpha(0.85f), 5);
        return d;
    }

    /// <summary>Many small things scattered inside a shape, the same at every start.</summary>
    static Drawing Strew(this Drawing d, Shape inside, int seed, int count, Func<int, Shape> thing, params Colour[] colours)
    {
        // steps of the golden ratio never fall on the same place twice
        for (var i = 0; i < count; i++)
        {
            // Across by the golden ratio, upwards in even steps: with seed 0 and a count of 4, the
            // first places are (0, 0.125), (0.618, 0.375) and (0.236, 0.625) of the shape's
            // bounds.
            var share = new Vector2((i * 0.618034f + seed * 0.37f) % 1, (i + 0.5f) / count);
            var place = inside.Min + (inside.Max - inside.Min) * share;
            // Places outside, or less than 9 from the edge, are left out, so fewer than count may
            // appear.
            if (inside.Distance(place) < -9)
                d.Fill(thing(i).At(place.X, place.Y), colours[i % colours.Length]);
        }
        return d;
    }
}
