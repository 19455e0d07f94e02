/*
 * Lays out the toy's panel in code: Build makes the panel, hangs it in a tree of rects and fills
 * its fields while the tree is being written. The rest of the class works through those fields,
 * putting item cells into the rows and the two slot rects and switching hints, label and button.
 * Positions are tied together by hand: a shelf, its hint and its slot share one height, so they
 * must be moved together.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

partial class PanelToyInfo
{
    /// <summary>Warm, so that the rows' tints come out as soft as the board.</summary>
    static readonly (Colour, Colour) rowGround = (Colour.Hex("FFF0DA"), Colour.Hex("FAE0C4"));

    /// <summary>Skins, weapons, accessories.</summary>
    readonly ControllerContainerElements[] rows = [new(), new(), new()];

    /// <summary>
    /// The fields marked Set are assigned inside the expressions of Build and Level, not in a
    /// constructor, so they hold nothing until Build has run. An element dropped from the tree
    /// takes its assignment with it.
    /// </summary>
    [Set] UiText parametersHealthText;
    [Set] UiText parametersStrengthText;
    [Set] UiRect toyInventorySlot1;
    [Set] UiRect toyInventorySlot2;
    [Set] UiRect emptyHint1;
    [Set] UiRect emptyHint2;
    [Set] UiRect expProgressBar;
    [Set] UiImage expProgressBarForeground;
    [Set] ModifierImageFillAmountChange expProgressBarModifierFillAmountChange;
    [Set] UiRect levelStar;
    [Set] UiText textLevel;
    [Set] UiRect best;
    [Set] ButtonController buttonBuyStars;
    [Set] UiPrice priceBuyStars;
    [Set] UiText textBuyStarsGems;
    [Set] UiText textBuyStarsAmount;

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, so nobody has to call it. It
    /// only hands over Build as the way to make the panel.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The stage is seen between the level and the board.</summary>
    public static PanelToyInfo Build()
    {
        // Comes first, because the tree below both contains the panel and writes into its fields.
        var panel = new PanelToyInfo();
        _ = new UiRect("PanelToyInfo")
        {
            panel,
            (panel.animator = new(PanelMotions.Fade)),
            new UiRect("Container", 0, -Place.Y, 0, 0)
            {
                new UiGroup(),
                new UiRect("Blocker", 0, 0, 4000, 4000) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } },
                new UiRect("Board", 0, -460, 1130, 1240) { new UiImage(Plates.Board(Palette.Blue)) },
                Row(panel.rows[0], 0, ToySigns.Teddy),
                Row(panel.rows[1], 1, Signs.Sword),
                Row(panel.rows[2], 2, ToySigns.Hat),
                Shelf(-190, Palette.Pink, Signs.Heart, panel.parametersHealthText = new("", 64), nameof(parametersHealthText)),
                Shelf(18, Palette.Orange, ToySigns.Swords, panel.parametersStrengthText = new("", 64), nameof(parametersStrengthText)),
                (panel.emptyHint2 = Hint(-190, "Something to wear adds health")),
                (panel.emptyHint1 = Hint(18, "A weapon adds strength")),
                (panel.toyInventorySlot2 = new UiRect("toyInventorySlot2", -410, -190, 0, 0)),
                (panel.toyInventorySlot1 = new UiRect("toyInventorySlot1", -410, 18, 0, 0)),
                ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -412, 778, 216, 76),
                ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), -197, 778, 190, 76),
                panel.Level(),
                new UiButton(panel.buttonClose = new(), 456, 882, 124, Palette.Pink, Signs.Close),
            },
        }.Stretch();
        // The root rect isn't returned; the panel inside it stands for the whole tree.
        return panel;
    }

    /// <summary>
    /// Index 0, 1 and 2 give x = -344, 0 and 344. The order must match the toy's slot types, since
    /// RecreateToyInventorySlotType picks a row by the same index.
    /// </summary>
    static UiRect Row(ControllerContainerElements row, int index, Sprite sign) => ControllerContainerElements.Column(
        row, (index - 1) * 344, -352, 296, 580, rowGround, sign, false, $"panelToyInventory{index}");

    /// <summary>
    /// Shown by UpdateSelectedToyInventory only while its shelf has nothing worn on it.
    /// </summary>
    static UiRect Hint(float y, string text) =>
        new("Hint", 14, y, 600, 120) { new UiText(text, 40, Colour.Hex("B08A5E")) { OutlineWidth = 0 }, new LocalizationUiText() };

    /// <summary>A hollow for the worn item and its colours, and what the item adds to.</summary>
    static UiRect Shelf(float y, (Colour Top, Colour Bottom) colours, Sprite sign, UiText amount, string name) => new("Shelf", 0, y, 0, 0)
    {
        new UiRect("Hollow", -60, 0, 800, 150) { new UiImage(Plates.Slot((Colour.Hex("E9CFA4"), Colour.Hex("F6E3C0")))) },
        new UiRect("Plate", 436, 0, 156, 176) { new UiImage(Plates.Plate(colours)) },
        new UiSign(sign, 436, 36, 84),
        new UiRect(amount, 436, -44, 136, 70, name),
    };

    /// <summary>
    /// Reached from the middle of Build, and fills the fields for level, experience and stars on
    /// the way. The label for the top level lies at the height of the progress bar.
    /// </summary>
    UiRect Level() => new("Level", 0, 884, 0, 0)
    {
        (expProgressBar = new("expProgressBar", -200, 0, 460, 56)
        {
            new UiBar(expProgressBarForeground = new(), 0, 0, 460, 56, Palette.Coin),
            (expProgressBarModifierFillAmountChange = new()),
        }),
        (best = new UiRect("best", -180, 0, 340, 56) { new UiLabel("Top level", 40, 0) }),
        (levelStar = new UiRect("levelStar", -460, 2, 0, 0)
        {
            new UiSign(Signs.Star, 0, 0, 132),
            new UiRect(textLevel = new("1", 60), 0, -6, 84, 70),
        }),
        new UiRect(buttonBuyStars = new ToyFrames.Face(), 208, 0, 300, 96)
        {
            new UiImage(Plates.Plate(Palette.Violet), takesTaps: true),
            new UiRect(textBuyStarsAmount = new("", 44), -104, 2, 62, 70),
            new UiSign(Signs.Star, -44, 2, 62),
            (priceBuyStars = new(Signs.Gem, textBuyStarsGems = new(), 66, 0, 146, 76)),
        },
    };

    /// <summary>A toy that can't grow any more is offered no stars.</summary>
    void ShowBest(bool isBest)
    {
        // Label and button are switched in opposite ways, so exactly one of them is active after a
        // call.
        best.Object.Active = isBest;
        buttonBuyStars.Object.Active = !isBest;
    }
}
