/*
 * Lays out the line and, in doing so, fills the fields that the rest of the class writes to.
 * Timer, Count and Packs each create their own share of them, so all three must have run before
 * Initialize, whichever way they are arranged.
 */
namespace KAVRO.Progression;

partial class StepsLine
{
    /// <summary>Stretches along the upper edge of a board that is at least 800 wide.</summary>
    public static UiRect Build(StepsLine line) => new UiRect("StepsLine", 0, -128, -90, 100)
    {
        line,
        line.Timer(245).Anchor(0, 0.5f),
        line.Count(92, width: 168).Anchor(0, 0.5f),
        line.Packs(-170, -2).Anchor(1, 0.5f),
    }.Anchor(0, 1, 1, 1);

    // --- its three pieces, which may be put together in other ways

    public UiRect Timer(float x) => addStepsTimer = new("addStepsTimer", x, 0, 230, 66)
    {
        new UiImage(Plates.Slot(HubPictures.Hollow)),
        new UiRect(addStepsTimerStepAmount = UiLabel.Ink("", 36), -42, 0, 50, 50),
        new UiRect(addStepsTimerTimerText = UiLabel.Ink("", 36), 44, 0, 116, 50),
    };

    /// <summary>
    /// The paw keeps 47 from the left edge at any width: at 168 it stands at -37, and the number
    /// gets 76. The width must exceed 92 to leave the number room.
    /// </summary>
    public UiRect Count(float x, float width) => new("Steps", x, 0, width, 80)
    {
        new UiImage(Plates.Counter((Colour.White, Palette.Plate.Top))),
        (paw = new UiSign(Signs.Paw, 47 - width / 2, 1, 72)),
        new UiRect(stepsCount = UiLabel.Ink("", 58), 36, 0, width - 92, 70),
    };

    /// <summary>
    /// The rectangle has no size of its own; both buttons are placed around its point.
    /// </summary>
    public UiRect Packs(float x, float y)
    {
        var forAdvert = ButtonAd.Button(pack1Button = new(), -88, 0, 162, 92);
        // With the button's lower edge at -46, the tag reaches from -75 to -29 and so straddles
        // it.
        forAdvert.Add(Tag(pack1StepsLabel1 = UiLabel.Ink("", 36), nameof(pack1StepsLabel1)));
        return new("Packs", x, y, 0, 0)
        {
            forAdvert,
            new UiRect(pack2Button = new(), 86, 0, 162, 92)
            {
                (pack2Price = new(Signs.Gem, pack2GemsLabel1 = new(), 0, 0, 162, 92)),
                Tag(pack2StepsLabel1 = UiLabel.Ink("", 36), nameof(pack2StepsLabel1)),
            },
        };
    }

    /// <summary>What a pack gives hangs on the lower edge of its button.</summary>
    static UiRect Tag(UiText amount, string name) => new("Tag", 0, -52, 116, 46)
    {
        new UiImage(Plates.Badge(Palette.Plate), takesTaps: true),
        new UiRect(amount, -18, 0, 60, 40, name),
        new UiSign(Signs.Paw, 30, 1, 38),
    };
}
