/*
 * Shows one sticker as a card in the list and keeps what a tap needs to know: how it can be had,
 * its price, and whether level or parts hold it back. After creating a card, the panel starts its
 * picture, calls SetState and then hands over the item type, the sticker and the price. SetState
 * goes through ActivateState, which clears the marks, and then shows those that apply. The card
 * buys and wears nothing itself: a tap raises OnClickAction with the card, and the listener reads
 * the state back through the getters.
 */
namespace KAVRO.Customization;

/// <summary>A sticker in the list, with what it takes to get it. It shines as it would on the thing.</summary>
public sealed class ControllerCustomizationSelectSticker : ControllerAnimationSpriteUi
{
    public enum SellType { DISABLE, SOLD, ACTIVE, FOR_ADV, FOR_MONEY, FOR_PARTS }

    public sealed record Settings(SellType sellType, int moneyCost, int needPards, int havePards, int needLevel);

    [Set] UiRect saveForMoney;
    [Set] UiRect saveForPuzzle;
    [Set] UiRect saveForFree;
    [Set] UiText moneyText;
    [Set] UiText puzzleText;
    [Set] ButtonControllerScalable button;
    [Set] UiImage card;
    [Set] UiRect levelIcon;
    [Set] UiText levelLabel;
    [Set] UiRect lockObject;
    [Set] UiImage face;
    StickerGlow glow;
    TSticker tSticker;
    ItemType itemType = ItemType.DEFAULT;
    SellType sellType;
    int needMoney;
    bool isLocked;
    bool isLockedByLevel;
    bool isNotEnoughParts;

    public event Action<ControllerCustomizationSelectSticker>? OnClickAction;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        glow = new(this);
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        isLocked = false;
        isLockedByLevel = false;
        isNotEnoughParts = false;
        ActivateState(SellType.DISABLE);
        // Passes the card itself on, so that one listener can serve a whole list.
        button.OnClickAction += _ => OnClickAction?.Invoke(this);
    }

    public void SetState(Settings settings, int currentLevel)
    {
        ActivateState(settings.sellType);
        // An owned or worn sticker has no price or lock to show. The flags keep the values they
        // had, which are false on a card just enabled.
        if (sellType is SellType.SOLD or SellType.ACTIVE)
            return;
        // The needed level itself is enough: with needLevel 4, level 3 is locked and level 4
        // isn't.
        isLockedByLevel = currentLevel < settings.needLevel;
        // With 3 of 5 parts this is true and the text reads 3/5. For the other sell types it is
        // false, whatever the counts.
        isNotEnoughParts = sellType == SellType.FOR_PARTS && settings.havePards < settings.needPards;
        isLocked = isLockedByLevel || sellType == SellType.FOR_PARTS && !isNotEnoughParts;
        levelIcon.Object.Active = isLockedByLevel;
        levelLabel.Text = $"{settings.needLevel}";
        saveForPuzzle.Object.Active = sellType == SellType.FOR_PARTS;
        puzzleText.Text = $"{settings.havePards}/{settings.needPards}";
        // Reads the field when it is asked, so the answer follows a later SetState.
        saveForPuzzle.Object.Get<PriceLook>()!.CanPay = () => !isNotEnoughParts;
        saveForMoney.Object.Active = sellType == SellType.FOR_MONEY;
        moneyText.Text = $"{settings.moneyCost}";
        lockObject.Object.Active = isLocked;
    }

    /// <summary>
    /// Hides the four marks first, so that a card going from on sale to worn leaves no price or
    /// lock behind. It changes neither the flags nor anything saved, so the module can call it
    /// alone after a purchase.
    /// </summary>
    public void ActivateState(SellType sellType)
    {
        this.sellType = sellType;
        foreach (var mark in (UiRect[])[levelIcon, lockObject, saveForMoney, saveForPuzzle])
            mark.Object.Active = false;
        saveForFree.Object.Active = sellType == SellType.SOLD;
        card.Sprite = Plates.Card(sellType == SellType.ACTIVE ? IconCell.Chosen : IconCell.Plain);
    }

    /// <summary>None is white; a single colour stays.</summary>
    public void SetColorStates(Colour[]? colorStates) => glow.SetColorStates(colorStates);

    public void SetTSticker(TSticker value)
    {
        tSticker = value;
        face.Sprite = RepositorySelectSticker.GetFace(value);
        Object.Name = $"{value}";
    }

    public TSticker GetTSticker() => tSticker;
    public void SetItemType(ItemType value) => itemType = value;
    public ItemType GetItemType() => itemType;

    public void SetNeedMoney(int value, SettingsItems purse)
    {
        needMoney = value;
        // The purse is asked each time, so coins gained or spent while the card is up count. The
        // price is fixed in the lambda, and a new one needs another call.
        saveForMoney.Object.Get<PriceLook>()!.CanPay = () => purse.IfEnough(TItem.Coins, value);
    }

    public int GetNeedMoney() => needMoney;
    public SellType GetTSellType() => sellType;
    public bool IfNotEnoughParts() => isNotEnoughParts;
    public bool IfLocked() => isLocked;
    public bool IfLockedByLevel() => isLockedByLevel;

    public static ControllerCustomizationSelectSticker Build()
    {
        var picture = new UiImage();
        // The base class gets the picture as its spriteRenderer, which keeps the frames apart from
        // the card behind and the face.
        var entry = new ControllerCustomizationSelectSticker { spriteRenderer = picture };
        // The fields are filled while the tree is being built, so a part that is moved or taken
        // out must still get its assignment.
        _ = new UiRect("Sticker", 0, 0, 182, 268)
        {
            entry,
            new UiRect(entry.button = new(), 0, 0, 182, 268)
            {
                (entry.card = new(Plates.Card(IconCell.Plain), takesTaps: true)),
                new UiRect("Picture", 0, 22, 0, 0) { new UiRect("Sprite", 0, 0, 156, 156) { picture, new UiRect("Face", 0, 0, 156, 156) { (entry.face = new()) } } },
                (entry.saveForMoney = SaleMarks.Tag("saveForMoney", Signs.Coin, entry.moneyText = new(), 0, -86)),
                (entry.saveForPuzzle = SaleMarks.Tag("saveForPuzzle", Signs.Block, entry.puzzleText = new(), 0, -86)),
                (entry.saveForFree = new UiSign(Signs.Check, 0, -84, 62)),
                (entry.lockObject = new UiSign(Signs.Lock, -62, 106, 56)),
                (entry.levelIcon = SaleMarks.Level(entry.levelLabel = new(), 52, 100)),
            },
        }.Anchor(0.5f, 1);
        return entry;
    }
}
