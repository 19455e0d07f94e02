/*
 * Builds the price tag and the level star as small rects at a given place. Each method sets the
 * font size of the text it is given and puts that text into the rect it returns.
 */
namespace KAVRO.Customization;

/// <summary>What hangs on a look or a sticker that the player doesn't have yet.</summary>
static class SaleMarks
{
    public static UiRect Tag(string name, Sprite sign, UiText amount, float x, float y)
    {
        amount.Size = 36;
        // Kept in a local because the same plate is both a child of the rect and an argument of
        // PriceLook.
        var plate = new UiImage(Plates.Badge(Palette.Go));
        return new(name, x, y, 128, 52)
        {
            plate,
            new PriceLook(plate, amount, Plates.Badge(Palette.Stone)),
            new UiSign(sign, -42, 0, 50),
            new UiRect(amount, 20, 1, 76, 50),
        };
    }

    public static UiRect Level(UiText level, float x, float y)
    {
        level.Size = 38;
        return new("levelInfo", x, y, 88, 88)
        {
            new UiImage(Signs.Star),
            new UiRect(level, 0, -4, 56, 46),
        };
    }
}
