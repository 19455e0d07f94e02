/*
 * Pays out a chest or gift and presents the gain on a card for four seconds. SetGiftType gives the
 * reward, remembers the view that belongs to it and lets the board grow; when the growth ends,
 * Reveal shows that view and lets the board settle. BurstAt, called after SetGiftType, adds coins
 * or confetti at the place of the find. secretView, substrateIncreasing and shownAt carry the
 * state between these calls, and SetGiftType resets them for the next find.
 */
using KAVRO.Customization;
using KAVRO.Toys;

namespace KAVRO.Journey;

/// <summary>
/// The card that tells what a chest or a gift held. It pays at once and shows it a moment later, so that nothing is
/// lost by leaving, or by finding the next.
/// </summary>
public sealed partial class PanelJourneySecretPickedUp : PanelBase
{
    public enum GiftType { Money, Puzzle, ToyInventory }

    const float Overshoot = 1.3f;
    const float SubstrateChangeSpeed = 1.8f;
    const float ShowSeconds = 4;
    const float FadeSeconds = 0.25f;
    const float RaysDegreesPerSecond = 10;
    const int StickerRows = 3;
    const int MostParts = 2;

    [Set] ModifierScaleChange substrate;
    [Set] UiGroup card;
    [Set] UiRect rays;
    [Set] UiRect moneyView;
    [Set] UiRect coin;
    [Set] UiText moneyAddCount;
    [Set] UiRect stickerView;
    [Set] UiImage stickerIcon;
    [Set] UiImage itemIcon;
    [Set] UiText stickerCost;
    [Set] UiText puzzleAddCount;
    [Set] UiRect toyInventoryView;
    [Set] UiImage toyInventoryIcon;
    [Set] UiImage toyInventorySlotBackground;
    [Set] UiRect coinBurst;
    [Set] UiRect confettiBurst;

    /// <summary>What shows when the card has grown.</summary>
    UiRect? secretView;
    /// <summary>
    /// True while the board grows to its overshoot, false once it settles back. It tells Reveal
    /// which of the two changes has finished.
    /// </summary>
    bool substrateIncreasing;
    double shownAt;
    /// <summary>
    /// Kept from the payment until Reveal, which reports it together with the place of the coin.
    /// </summary>
    int coinsPaid;

    /// <summary>How many, and where on the card they lie.</summary>
    public event Action<int, UiRect>? OnActionCoinsShown;

    protected override void InitializeInherit() => substrate.OnChangeFinishedAction += _ => Reveal();

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }

    protected override void UpdateInherit()
    {
        var age = (float)(Clock.Now - shownAt);
        // Angle and opacity both follow from the age of the card, so a new shownAt restarts them.
        rays.LocalEuler = new(0, 0, age * RaysDegreesPerSecond);
        // Stays at 1 until 3.75 seconds, is 0.5 at 3.875 and reaches 0 at 4, when the delayed
        // Disable is due.
        card.Opacity = Math.Clamp((ShowSeconds - age) / FadeSeconds, 0, 1);
    }

    /// <summary>Pays, and begins the card anew.</summary>
    public void SetGiftType(GiftType giftType)
    {
        // Clears what the previous find may have left showing, since a new one can come before the
        // card has gone.
        foreach (var part in (UiRect[])[rays, moneyView, stickerView, toyInventoryView, coinBurst, confettiBurst])
            part.Object.Active = false;
        // The fallback applies to the whole switch: Money gives null and so leads to coins, as
        // does a toy or sticker that can't be given.
        secretView = giftType switch
        {
            GiftType.Puzzle => GiveStickerParts(),
            GiftType.ToyInventory => GiveToyItem(),
            _ => null,
        } ?? GiveCoins();

        shownAt = Clock.Now;
        card.Opacity = 1;
        substrateIncreasing = true;
        // The board starts flat, with no height, grows to 1.3 times its height and later settles
        // at 1.
        substrate.Node.LocalScale = new(1, 0, 1);
        substrate.Enable(new(1, Overshoot, 1), SubstrateChangeSpeed);
        Disable(ShowSeconds);
    }

    /// <summary>Lets coins or confetti leap from where the thing stood on the screen.</summary>
    public void BurstAt(Vector2 pixel)
    {
        // Goes by the view chosen, not by the gift asked for, so a toy replaced by coins bursts
        // into coins.
        var burst = secretView == moneyView ? coinBurst : confettiBurst;
        // Shifts the origin from the corner of the screen to its middle: on a screen of 1920 by
        // 1080 the pixel (960, 540) becomes (0, 0).
        burst.AnchoredPosition = pixel - new Vector2(Screen.Width, Screen.Height) / 2;
        burst.Object.Active = true;
    }

    void Reveal()
    {
        // The settling started below raises the same finished event. The flag lets that second
        // call pass without effect, so the coins are reported once per find.
        if (!substrateIncreasing || secretView == null)
            return;
        substrateIncreasing = false;
        substrate.Enable(Vector3.One, SubstrateChangeSpeed);
        rays.Object.Active = true;
        secretView.Object.Active = true;
        if (secretView == moneyView)
            OnActionCoinsShown?.Invoke(coinsPaid, coin);
    }

    // --- each gives the view that shows its gain, or none when it has nothing to give

    UiRect GiveCoins()
    {
        coinsPaid = Chance.Int(Numbers.CoinsLeast, Numbers.CoinsMost + 1);
        GetSelector().GetSettings<SettingsItems>().AddItem(TItem.Coins, coinsPaid);
        moneyAddCount.Text = $"+{coinsPaid}";
        return moneyView;
    }

    UiRect? GiveToyItem()
    {
        var inventory = GetSelector().GetSettings<SettingsToysInventory>();
        var items = GetSelector().Repository<RepositoryManagerToysInventory>();
        // The pattern doesn't match null, so without a gift the method ends before anything is
        // stored, and SetGiftType pays coins instead.
        if (inventory.GetRandomGift(items) is not var (slotType, item, colour))
            return null;
        inventory.AddToyInventories(slotType, [inventory.CreateToyInventory(item, slotType, colour)]);
        inventory.SetToyInventoryAttractAttention(item, colour);
        toyInventoryIcon.Sprite = items.GetIcon(item, colour);
        toyInventorySlotBackground.Sprite = GetSelector()
            .GetRepository<RepositoryManagerToysInventoryUi>()?.GetBackground(slotType);
        // its picture is made while the card grows
        Node.Add(new Preload { toyInventoryView });
        return toyInventoryView;
    }

    UiRect? GiveStickerParts()
    {
        var stickers = GetSelector().GetSettings<SettingsSelectSticker>();
        if (stickers.GetRandomStickerForParts(StickerRows) is not var (sticker, place))
            return null;
        // Gives what is missing, but at least 1 and at most 2: with 9 of 10 parts it is 1, with 5
        // of 10 it is 2.
        var parts = Math.Clamp(sticker.needParts - sticker.haveParts, 1, MostParts);
        stickerIcon.Sprite = GetSelector().GetRepository<RepositorySelectSticker>()?.GetSprites(sticker.tSticker)
            .FirstOrDefault();
        itemIcon.Sprite = place == ItemType.WARDROBE ? Signs.Hanger : Signs.Toothbrush;
        // Written before the parts are added to the store, so the new ones are counted in here: 5
        // of 10 and 2 more read 7/10.
        stickerCost.Text = $"{sticker.haveParts + parts}/{sticker.needParts}";
        puzzleAddCount.Text = $"+{parts}";
        stickers.AddPartsSticker(place, sticker.tSticker, parts);
        return stickerView;
    }
}
