/*
 * Displays the prize of one chest and decides nothing about it: the caller hands a finished
 * Settings to SetState, which switches the containers and fills in texts and sprites.
 * ActivateDisableState darkens the card of a chest that was not picked. EnableInherit undoes that,
 * so a pooled card starts bright again.
 */
using PrizeType = KAVRO.Toys.ModuleGuestTreasure.PrizeType;

namespace KAVRO.Toys;

/// <summary>The card that rises over an opened chest, and shows what it held.</summary>
public sealed partial class ControllerTreasureInfo : Controller2DBase
{
    /// <summary>
    /// Only the values that suit the prize have to be given; the others stay null or 0 and land in
    /// containers that are hidden.
    /// </summary>
    public sealed record Settings(PrizeType prize, int money)
    {
        public Sprite? custIcon { get; init; }
        public Sprite? sticker { get; init; }
        public int needParts { get; init; }
        public int haveParts { get; init; }
        public Sprite? toyInventorySlotBackground { get; init; }
        public Sprite? toyInventoryIcon { get; init; }
    }

    static readonly Colour passedOver = new(0.6f, 0.6f, 0.6f);

    [Set] UiRect rays;
    [Set] UiRect card;
    [Set] UiImage background;
    [Set] UiImage stickerItem;
    [Set] UiImage sticker;
    [Set] UiImage toyInventorySlotBackground;
    [Set] UiImage toyInventoryIcon;
    [Set] UiRect partsItemContainer;
    [Set] UiRect partsContainer;
    [Set] UiRect coinsContainer;
    [Set] UiRect toyInventoryContainer;
    [Set] UiText partsText;
    [Set] UiText coinsText;

    protected override void EnableInherit()
    {
        SetColorToAllObjects(Colour.White);
        rays.Object.Active = true;
    }

    /// <summary>
    /// Takes over the colour but leaves each image its own alpha, so what is see-through stays so.
    /// </summary>
    public void SetColorToAllObjects(Colour colour)
    {
        // Hidden images are included, because SetState may show their container only after the
        // card was coloured.
        foreach (var image in card.Object.AllBelow<UiImage>(inactive: true))
            image.Colour = colour.WithAlpha(image.Colour.A);
    }

    public void ActivateDisableState()
    {
        SetColorToAllObjects(passedOver);
        rays.Object.Active = false;
    }

    public void SetState(Settings settings)
    {
        // A toy's thing brings its own background inside its container, so the common one gives
        // way.
        background.Object.Active = settings.prize != PrizeType.ToyInventory;
        coinsContainer.Object.Active = settings.prize == PrizeType.Money;
        toyInventoryContainer.Object.Active = settings.prize == PrizeType.ToyInventory;
        partsContainer.Object.Active = settings.prize == PrizeType.Parts;
        partsItemContainer.Object.Active = settings.prize == PrizeType.Parts;
        // From here on all fields are written, whatever the prize, so nothing from an earlier use
        // of the card remains.
        coinsText.Text = $"{settings.money}";
        toyInventorySlotBackground.Sprite = settings.toyInventorySlotBackground;
        toyInventoryIcon.Sprite = settings.toyInventoryIcon;
        sticker.Sprite = settings.sticker;
        stickerItem.Sprite = settings.custIcon;
        // With 2 parts of 5 it reads 2/5.
        partsText.Text = $"{settings.haveParts}/{settings.needParts}";
    }
}
