/*
 * Fills a column with sticker cards for one item type and moves it in and out. Enabling starts the
 * slide, and ShowStickers then makes one card for each row of the settings table, with AddEntry
 * working out how it can be had. Taps are passed on through OnClickAction, and the listener calls
 * ResetSelected when the worn sticker changes. Disabling empties stickersList at once, though
 * cards in view stay until the column has left. That list holds only the current cards, and its
 * count gives the place of the next one.
 */
using static KAVRO.Customization.ControllerCustomizationSelectSticker;

namespace KAVRO.Customization;

/// <summary>A column of stickers that slides in from the right. Its entries are made anew each time.</summary>
public sealed class PanelCustomizationSelectSticker : PanelBase
{
    const float FirstY = -167;
    const float Pitch = 293;
    /// <summary>
    /// Cards are 268 high and 293 apart, which leaves gaps of 25. The container counts 300 for each
    /// and adds the margin, so it reaches past the last card: three cards at -167, -460 and -753
    /// get a height of 990.
    /// </summary>
    const float HeightOfEach = 300;
    const float Margin = 90;
    const float FrameSeconds = 0.03f;
    /// <summary>
    /// This and LeavingSeconds must outlast the slide, which covers 393 units at 1200 a second,
    /// about 0.33 seconds. The cards go after 1 second, before the panel is switched off at 1.3.
    /// </summary>
    const float EntriesStay = 1;
    const float LeavingSeconds = 1.3f;

    static readonly Vector2 shownPlace = new(428, -394);
    static readonly Vector2 hiddenPlace = new(821, -394);
    static readonly Colour outOfReach = new(0.2f, 0.2f, 0.2f);

    [Set] ControllerSelectStickerContainer panelStickersContainer;
    [Set] UiRect stickersContainer;
    readonly List<ControllerCustomizationSelectSticker> stickersList = [];
    RepositorySelectSticker repositorySelectSticker;
    SettingsSelectSticker settingsSelectSticker;

    public event Action<ControllerCustomizationSelectSticker>? OnClickAction;

    protected override void InitializeInherit()
    {
        repositorySelectSticker = GetSelector().Repository<RepositorySelectSticker>();
        settingsSelectSticker = GetSelector().GetSettings<SettingsSelectSticker>();
        AddControllerForCreate(repositorySelectSticker.GetControllerCustomizationSelectSticker(), stickersContainer, usePool: false);
    }

    protected override void EnableInherit() => panelStickersContainer.Enable(shownPlace);

    protected override DisableRules? DisableInherit()
    {
        foreach (var entry in stickersList)
        {
            // Cards may stay in view while the column leaves; without its handler, a late tap on
            // one can't buy or choose anything.
            entry.OnClickAction -= ListenerStickerClickAction;
            if (Object.Active)
                entry.Destroy(EntriesStay);
            else
                entry.Destroy();
        }
        stickersList.Clear();
        // A slide can't be seen on an inactive panel, so the column is put in its hidden place
        // directly, from where it can slide in next time.
        if (!Object.Active)
        {
            panelStickersContainer.Rect.AnchoredPosition = hiddenPlace;
            return null;
        }
        panelStickersContainer.Disable(hiddenPlace);
        return new() { delayTime = LeavingSeconds, callback = () => Object.Active = false };
    }

    /// <summary>
    /// Old cards are looked up through GetEnabledObjects because DisableInherit empties
    /// stickersList while they still wait to be destroyed.
    /// </summary>
    public void ShowStickers(ItemType itemType)
    {
        // those of a list that is still leaving would lie under the new ones
        foreach (var old in GetEnabledObjects<ControllerCustomizationSelectSticker>())
            old.Destroy();
        stickersList.Clear();

        var level = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel();
        foreach (var row in settingsSelectSticker.TableOf(itemType))
            AddEntry(itemType, row, level);
        stickersContainer.SizeDelta = new(0, HeightOfEach * stickersList.Count + Margin);
        // Brings a new list back to its start, wherever the last one was scrolled to.
        stickersContainer.AnchoredPosition = Vector2.Zero;
    }

    void AddEntry(ItemType itemType, SettingsSelectSticker.Sticker row, int level)
    {
        var isReached = level >= row.needLevel;
        // Parts go before coins: 5 of 5 parts earn the sticker whatever its price, and 3 of 5
        // don't. Where no parts are needed, only a price of 0 counts.
        var isEarned = !row.forAdv && (row.needParts > 0 ? row.haveParts >= row.needParts : row.moneyCost == 0);
        // ByuSticker marks the same row object that is held here and saves it, so row.bought is
        // already true when the sell type is chosen below.
        if (!row.selected && !row.bought && isReached && isEarned)
            settingsSelectSticker.ByuSticker(itemType, row.tSticker);
        // The order decides: worn goes before owned, and owned before any way of getting it.
        var sellType = row.selected || row.tSticker == settingsSelectSticker.GetSticker(itemType) ? SellType.ACTIVE
            : row.bought ? SellType.SOLD
            : row.forAdv ? SellType.FOR_ADV
            : row.needParts > 0 ? SellType.FOR_PARTS
            : SellType.FOR_MONEY;

        // The count is read before this card is added, so the first card gets 0 and lies at
        // FirstY.
        var entry = Create<ControllerCustomizationSelectSticker>(new(0, FirstY - Pitch * stickersList.Count, 0));
        var frames = repositorySelectSticker.GetSprites(row.tSticker);
        entry.EnableAnimation(frames, 0, frames.Length - 1, FrameSeconds);
        entry.SetState(new(sellType, row.moneyCost, row.needParts, row.haveParts, row.needLevel), level);
        entry.SetItemType(itemType);
        entry.SetTSticker(row.tSticker);
        entry.SetNeedMoney(row.moneyCost, GetSelector().GetSettings<SettingsItems>());
        entry.OnClickAction += ListenerStickerClickAction;
        stickersList.Add(entry);
        if (!isReached || row.haveParts < row.needParts)
            entry.SetColor(outOfReach);
        // A single dark colour holds the card dark, where null would turn it white. With
        // showIfLevelHire a row keeps its own colours even below its level.
        entry.SetColorStates(isReached || row.bought || row.showIfLevelHire ? row.colorStates : [outOfReach]);
    }

    /// <summary>The one that is worn is only owned again.</summary>
    public void ResetSelected()
    {
        // Only the cards change; the saved choice is not touched.
        foreach (var entry in stickersList.Where(entry => entry.GetTSellType() == SellType.ACTIVE))
            entry.ActivateState(SellType.SOLD);
    }

    void ListenerStickerClickAction(ControllerCustomizationSelectSticker entry) => OnClickAction?.Invoke(entry);

    public static PanelCustomizationSelectSticker Build()
    {
        var panel = new PanelCustomizationSelectSticker();
        // Made before the column, which takes it as an argument.
        panel.stickersContainer = new("stickersContainer", 0, 0, 0, 0);
        var column = new UiColumn("stickerColumn", hiddenPlace.X, hiddenPlace.Y, 176, 1340, Palette.Violet, panel.stickersContainer)
        {
            (panel.panelStickersContainer = new()),
        };
        // Wider than the column's own 176, so that the cards, 182 wide, have room.
        column.Window.SizeDelta = new(240, 1330);
        new UiRect("PanelCustomizationSelectSticker")
        {
            // The panel starts inactive with its column in the hidden place, so the first Enable
            // has a slide to make.
            panel,
            column.Anchor(0.5f, 1),
        }.Stretch().Object.Active = false;
        return panel;
    }
}

/// <summary>Carries the column in and out.</summary>
public sealed class ControllerSelectStickerContainer : ControllerUiBase
{
    const float Speed = 1200;

    /// <summary>
    /// Enable and Disable make the same move; only the place that the panel hands over differs.
    /// </summary>
    public void Enable(Vector2 position) => SlideTo(position);
    public void Disable(Vector2 position) => SlideTo(position);

    void SlideTo(Vector2 position) => GetModifier<ModifierMoveTo>().Activate(new(position, 0), new() { moveSpeed = Speed });
}
