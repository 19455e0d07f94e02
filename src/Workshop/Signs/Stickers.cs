/*
 * Builds a pair of sprites for each numbered sticker and keeps the pairs in a dictionary. The
 * shape fields are shared by many stickers, and Sticker draws both sprites of a pair from the same
 * shape, so rim and face fit when laid on each other. The fields must stay above All: static
 * initialisers run in written order, and All reads the shapes. The key is the name of the cut-out,
 * such as "Sticker7"; a number used twice would make ToDictionary throw.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>Stickers for mirror and wardrobe: a picture on a coloured shape, cut out with a white rim.</summary>
public static class Stickers
{
    static readonly Shape round = Circle(60);
    static readonly Shape heart = Heart(128).At(0, 2);
    static readonly Shape star = Star(5, 74, 50, 16).At(0, -4);
    /// <summary>
    /// Moved up first, then repeated around the middle: the other way round, the seven petals would
    /// lie in one place. They begin 10 from the middle (36 - 26), and the circle of 40 fills that
    /// hole.
    /// </summary>
    static readonly Shape flower = (Circle(26).At(0, 36)).Around(7) + Circle(40);
    /// <summary>
    /// The box gives the cloud a flat foot: its lower edge, -18 - 20 = -38, is level with the
    /// lowest points of the outer circles, -4 - 34 and -6 - 32.
    /// </summary>
    static readonly Shape cloud = Circle(34).At(-30, -4) + Circle(42).At(4, 12) + Circle(32).At(36, -6) + Box(104, 40, 20).At(0, -18);
    static readonly Shape drop = Drop(46, 128).At(0, -2);
    static readonly Shape square = Box(106, 106, 30);

    /// <summary>
    /// By name: the white cut-out, which is tinted where a sticker glows, and its face, which keeps its colours and lies on that.
    /// </summary>
    public static IReadOnlyDictionary<string, (Sprite CutOut, Sprite Face)> All { get; } = new[]
    {
        Sticker(1, Palette.Blue, round, Signs.Paw), Sticker(2, Palette.Pink, flower, Signs.Smile), Sticker(3, Palette.Violet, round, Signs.Star),
        Sticker(4, Palette.Go, heart, Signs.Heart), Sticker(5, Palette.Orange, cloud, Signs.Balloon), Sticker(6, Palette.Violet, star, Signs.Gem),
        Sticker(7, Palette.Gem, drop, Signs.Soap), Sticker(8, Palette.Coin, flower, Signs.Butterfly), Sticker(9, Palette.Pink, square, Signs.Gift),
        Sticker(10, Palette.Go, round, Signs.Ball), Sticker(11, Palette.Blue, star, Signs.Wand), Sticker(12, Palette.Coin, round, Signs.Apple),
        Sticker(13, Palette.Violet, cloud, Signs.Sleep), Sticker(14, Palette.Orange, square, Signs.Music), Sticker(15, Palette.Pink, heart, Signs.Friends),
        Sticker(16, Palette.Go, flower, Signs.Berries), Sticker(17, Palette.Blue, round, Signs.Compass), Sticker(18, Palette.Coin, star, Signs.Paws),
        Sticker(19, Palette.Gem, square, Signs.Clock), Sticker(20, Palette.Pink, round, Signs.Toothbrush), Sticker(21, Palette.Orange, drop, Signs.Feather),
        Sticker(24, Palette.Blue, flower, Signs.Home), Sticker(25, Palette.Violet, heart, Signs.Sword), Sticker(26, Palette.Go, square, Signs.Map),
        Sticker(27, Palette.Gem, star, Signs.Coin), Sticker(28, Palette.Coin, cloud, Signs.Paints), Sticker(29, Palette.Pink, round, Signs.Jam),
        Sticker(30, Palette.Orange, flower, Signs.Wheel), Sticker(31, Palette.Blue, square, Signs.Gamepad), Sticker(32, Palette.Go, round, Signs.Thumb),
        Sticker(33, Palette.Violet, flower, Signs.Race), Sticker(34, Palette.Gem, cloud, Signs.Hockey),
    }.ToDictionary(sticker => sticker.CutOut.Name);

    /// <summary>
    /// The shadow goes first, so that the white covers all but its lower edge: below it shows by 11
    /// + 4 - 10 = 5, above it stays hidden, as 11 - 4 is less than 10. Both canvases must keep one
    /// size.
    /// </summary>
    static (Sprite CutOut, Sprite Face) Sticker(int number, (Colour Top, Colour Bottom) ground, Shape shape, Sprite picture) =>
    (
        Drawing.Sprite($"Sticker{number}", 168, 168, d => d
            .Fill(shape.Grow(11).At(0, -4), Palette.Outline.WithAlpha(0.28f), 8)
            .Fill(shape.Grow(10), Colour.White)),
        Drawing.Sprite($"Sticker{number}Face", 168, 168, d => d.Clay(shape, ground, line: 0, rim: 0.4f).Put(picture, 0, 0, 86))
    );
}
