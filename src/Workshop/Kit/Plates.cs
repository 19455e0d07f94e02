using System.Collections.Concurrent;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// What all panels of the game are made of. Each of these stretches to any size and comes in any pair of colours:
/// <c>Plates.Button(Palette.Go)</c>. Outline and shadow lie beyond the rectangle that shows it.
/// </summary>
public static class Plates
{
    static readonly ConcurrentDictionary<(string, (Colour, Colour)), Sprite> made = new();

    /// <summary>Over the scene while a dialog is open.</summary>
    public static readonly Colour Dimmer = Colour.Hex("3B2418A0");

    /// <summary>Plain white, 100 units square, for flashes and covers in the scene.</summary>
    public static readonly Sprite White = new("PlateWhite", new Picture("PlateWhite", 4, 4, () => new Drawing(4, 4, 1).Fill(Box(9, 9), Colour.White).Finish()), new(100));

    /// <summary>Room around each plate for its outline and shadow.</summary>
    const float Room = 16;

    /// <summary>The ground of a panel.</summary>
    public static Sprite Plate((Colour Top, Colour Bottom) colours) => Make("Plate", colours, 40, (d, whole) => d
        .Shadow(whole).Clay(whole.Grow(-5), colours));

    /// <summary>To press: thick, with a darker foot.</summary>
    public static Sprite Button((Colour Top, Colour Bottom) colours) => Make("Button", colours, 38, (d, whole) => d
        .Shadow(whole, strength: 0.45f)
        .Clay(whole.Grow(-5), Foot(colours), rim: 0)
        .Clay(whole.Grow(-5) & whole.Grow(-5).At(0, 8), colours, line: 0, rim: 0.7f));

    static Colour Foot((Colour Top, Colour Bottom) colours) => Colour.Lerp(colours.Bottom, colours.Bottom * colours.Bottom, 0.65f);

    /// <summary>A pill for a number, with a sign on its left end.</summary>
    public static Sprite Counter((Colour Top, Colour Bottom) colours) => Make("Counter", colours, 42, (d, whole) => d
        .Shadow(whole).Clay(whole.Grow(-5), colours));

    /// <summary>A frame of ivory around a coloured ground, for pictures.</summary>
    public static Sprite Card((Colour Top, Colour Bottom) colours) => Make("Card", colours, 38, (d, whole) => d
        .Shadow(whole)
        .Clay(whole.Grow(-5), (Colour.White, Palette.Plate.Bottom))
        .Clay(whole.Grow(-17), colours, line: 2, rim: -0.5f, lineColour: Palette.Outline.WithAlpha(0.3f)));

    /// <summary>A rim with nothing in it, to lay over a card whatever that shows.</summary>
    public static Sprite Frame((Colour Top, Colour Bottom) colours) => Make("Frame", colours, 42, (d, whole) => d
        .Clay(whole.Grow(-4) - whole.Grow(-21), colours, line: 4));

    /// <summary>A large panel: a coloured frame around a cream ground.</summary>
    public static Sprite Board((Colour Top, Colour Bottom) colours) => Make("Board", colours, 62, (d, whole) => d
        .Shadow(whole, down: 8)
        .Clay(whole.Grow(-5), colours, rim: 0.7f)
        .Clay(whole.Grow(-26), Palette.Plate, line: 4, rim: -0.35f));

    /// <summary>A hollow that holds a row of a list, or a thing.</summary>
    public static Sprite Slot((Colour Top, Colour Bottom) colours) => Make("Slot", colours, 28, (d, whole) => d
        .Clay(whole.Grow(-3), colours, line: 3, rim: -0.6f, lineColour: Palette.Outline.WithAlpha(0.35f)));

    /// <summary>Behind the fill of a bar.</summary>
    public static readonly Sprite BarBack = Make("BarBack", (Colour.Hex("B88F66"), Colour.Hex("DDBB8E")), 26, (d, whole) => d
        .Clay(whole.Grow(-4), (Colour.Hex("B88F66"), Colour.Hex("DDBB8E")), line: 4, rim: -0.8f));

    /// <summary>The moving part of a bar; lies inside the back with a margin of 5.</summary>
    public static Sprite BarFill((Colour Top, Colour Bottom) colours) => Make("BarFill", colours, 20, (d, whole) => d
        .Clay(whole, colours, line: 0, rim: 0.8f));

    /// <summary>The flat track of something that is read and never pressed, with a light line to part it from any room.</summary>
    public static Sprite Gauge((Colour Top, Colour Bottom) colours) => Make("Gauge", colours, 22, (d, whole) => d
        .Shadow(whole, down: 2, soft: 8, strength: 0.3f)
        .Clay(whole.Grow(-4), colours, line: 4, rim: -0.5f, lineColour: Palette.Cream));

    /// <summary>A gauge with a bulb for its sign, around the pivot: dark, so that even a small one stands out from any room.</summary>
    public static Sprite Thermometer((Colour Top, Colour Bottom) colours) => made.GetOrAdd(("Thermometer", colours), key =>
    {
        var whole = Circle(41).Join(Box(224, 46, 23).At(112, 0), 10).At(-92, 0);
        return Drawing.Sprite(Name(key), 300, 116, d => d
            .Shadow(whole, down: 3, soft: 10)
            .Clay(whole, colours, line: 4, rim: -0.5f, lineColour: Palette.Cream), pivot: new(58 / 300f, 0.5f));
    });

    /// <summary>Without room around it, so that a tenth of the picture is a tenth of the gauge.</summary>
    public static Sprite GaugeFill((Colour Top, Colour Bottom) colours) => made.GetOrAdd(("GaugeFill", colours), key =>
        Drawing.Sprite(Name(key), 174, 28, d => d.Clay(Box(174, 28, 13), colours, line: 0)));

    /// <summary>A small mark on the corner of something else.</summary>
    public static Sprite Badge((Colour Top, Colour Bottom) colours) => Make("Badge", colours, 26, (d, whole) => d
        .Shadow(whole, down: 3, soft: 6).Clay(whole.Grow(-4), colours, line: 4));

    /// <summary>Stands on the upper edge of a board: open below.</summary>
    public static Sprite Tab((Colour Top, Colour Bottom) colours) => Make("Tab", colours, 34, (d, whole) => d
        .Clay(LongerBelow(whole.Grow(-5)), colours));

    /// <summary>The plate goes on beyond the picture.</summary>
    static Shape LongerBelow(Shape plate)
    {
        const float more = 60;
        var size = plate.Max - plate.Min;
        return Box(size.X, size.Y + more, size.X / 2 - 4).At(0, -more / 2);
    }

    /// <summary>A ribbon for the name of a board; 96 high, as wide as its text needs.</summary>
    public static Sprite Ribbon((Colour Top, Colour Bottom) colours) => made.GetOrAdd(("Ribbon", colours), key => Drawing.Sprite(
        Name(key), 208 + Room * 2, 96 + Room * 2, d => d
            .Shadow(Box(160, 76, 14).At(0, 5))
            .Clay(Polygon(5, (-100, 20), (-60, 20), (-60, -44), (-100, -44), (-84, -12)).Mirror(), Foot(colours), rim: 0.2f)
            .Clay(Box(150, 72, 14).At(0, 7), colours, rim: 0.7f), border: new(94 + Room, 48 + Room, 94 + Room, 48 + Room), beyond: Room));

    /// <summary>The shadow alone, for what has none.</summary>
    public static readonly Sprite Shadow = Make("Shadow", (Palette.Outline, Palette.Outline), 40, (d, whole) => d
        .Shadow(whole, down: 4, soft: 22, strength: 0.5f));

    /// <summary>A round button, as large as it is shown: the only one that grows as a whole.</summary>
    public static Sprite Round((Colour Top, Colour Bottom) colours) => made.GetOrAdd(("Round", colours), key => Drawing.Sprite(
        Name(key), 120 + Room * 2, 120 + Room * 2, d => d
            .Shadow(Circle(60), strength: 0.45f)
            .Clay(Circle(55), Foot(colours), rim: 0)
            .Clay(Circle(55) & Circle(55).At(0, 7), colours, line: 0, rim: 0.7f, gloss: 0.45f), beyond: Room));

    /// <summary>The ring that fills on a round plate while time runs.</summary>
    public static readonly Sprite Dial = Drawing.Sprite("Dial", 120, 120, d => d.Fill(Circle(47).Ring(16), Palette.Go), fineness: 3);

    static string Name((string Kind, (Colour Top, Colour Bottom) Colours) key)
    {
        static string Hex(Colour c) => $"{(int)(c.R * 255 + 0.5f):X2}{(int)(c.G * 255 + 0.5f):X2}{(int)(c.B * 255 + 0.5f):X2}{(int)(c.A * 255 + 0.5f):X2}";
        return $"{key.Kind}{Hex(key.Colours.Top)}{Hex(key.Colours.Bottom)}";
    }

    /// <summary>Corners of this radius around a middle that stretches.</summary>
    static Sprite Make(string kind, (Colour, Colour) colours, float corner, Func<Drawing, Shape, Drawing> draw) =>
        made.GetOrAdd((kind, colours), key =>
        {
            var side = corner * 2 + 8;
            return Drawing.Sprite(Name(key), side + Room * 2, side + Room * 2, d => draw(d, Box(side, side, corner)),
                border: new(corner + Room), beyond: Room);
        });
}
