using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Progression;
using static KAVRO.Pet.ItemTypes;
using static KAVRO.Pet.RoomTypes;
using SaveButton = KAVRO.Customization.PanelCustomizationSelectedItemSaveButtonBase;

namespace KAVRO.Play;

/// <summary>
/// What no task asks for, and any player does who has saved up: on each visit he buys the dearest look or sticker that he
/// can pay for in every room he comes through, and one for the dog. Gems that the toys don't need buy experience.
/// </summary>
sealed class Shopper
{
    /// <summary>Seconds for the camera to glide and a column to grow.</summary>
    const float Watching = 1.2f;

    /// <summary>Coins that are left for food.</summary>
    const int Housekeeping = 30;

    /// <summary>A full moneybox more than toys and looks have taken.</summary>
    const int GemsForExperience = 300;

    /// <summary>For one thing: what can't be reached is given up.</summary>
    const int MostTaps = 25;

    sealed record Wish(int Price, Func<bool> IsGranted, Func<ButtonController?> NextButton);

    /// <summary>Where he has been in this visit.</summary>
    readonly HashSet<TCustomization> seen = [];

    Wish? wish;
    int taps;

    static SettingsItems Purse => Saved.Get<SettingsItems>();
    static int Level => Saved.Get<SettingsLevel>().GetCurrentLevel();

    /// <summary>In the rooms: goes to the looks of this one, or to the wardrobe.</summary>
    public bool Begin(Hands hands)
    {
        if (Purse.IfEnough(TItem.Gems, GemsForExperience) && hands.Tap("PanelLevel/buttonBuyStars"))
        {
            hands.Rest(Watching);
            return true;
        }
        if (ObjectReferences.roomSettings?.GetClosestRoom() is not { } room)
            return false;
        var here = SettingsCustomization.TargetOf(room.type);
        return GoFor(here, LooksOf(here).Concat(StickersOf(here)), () => hands.Tap("buttonCustomHome"))
            || room.type == RoomType.BEDROOM
            && GoFor(TCustomization.Player, LooksOf(TCustomization.Player),
                () => hands.Tap(ObjectReferences.itemSettings?.FindItem(ItemType.WARDROBE)));

        bool GoFor(TCustomization target, IEnumerable<Wish> wishes, Func<bool> setsOut)
        {
            if (seen.Contains(target) || wishes.MaxBy(one => one.Price) is not { } dearest || !setsOut())
                return false;
            seen.Add(target);
            wish = dearest;
            taps = 0;
            hands.Rest(Watching);
            return true;
        }
    }

    /// <summary>On the screen of looks; false if he hasn't come for this.</summary>
    public bool GoOn(Hands hands)
    {
        if (wish == null)
            return false;
        if (wish.IsGranted() || taps++ > MostTaps)
        {
            wish = null;
            hands.Press(KeyName.Escape);
        }
        else if (wish.NextButton() is { } button && !hands.Tap(button))
            ToyScreensSkill.ScrollTo(hands, button.Node);
        hands.Rest(Watching);
        return true;
    }

    static bool CanPay(int price) => Purse.IfEnough(TItem.Coins, price + Housekeeping);

    static IEnumerable<Wish> LooksOf(TCustomization target)
    {
        var looks = Saved.Get<SettingsCustomization>();
        var isBreakReady = ModuleCustomizationSelectBase.IfAdvAvailable();
        return from element in looks.GetAvailableElementsForCustomization(target)
               from item in looks.GetAvailableItems(target, element) ?? []
               let info = looks.GetCustomizationInfo(target, element, item)
               where !info.opened && info.price > 0 && info.lvl <= Level
               where CanPay(info.price) || isBreakReady && info.openForAdv
               select new Wish(
                   info.price,
                   () => Saved.Get<SettingsCustomization>().GetCustomizationInfo(target, element, item)!.opened,
                   () => World.All<SaveButton>().Find(button => button.IfContainsItem(item))
                       ?? World.All<PanelCustomizationItemButton>().Find(button => button.GetTItem().Equals(item))
                       ?? ButtonOf(element));
    }

    static IEnumerable<Wish> StickersOf(TCustomization room)
    {
        var (thing, element) = room switch
        {
            TCustomization.Bathroom => (ItemType.MIRROR, TCustomizationElement.Mirror),
            TCustomization.Bedroom => (ItemType.WARDROBE, TCustomizationElement.Wardrobe),
            _ => default,
        };
        return from sticker in Enum.GetValues<TSticker>()
               let row = Saved.Get<SettingsSelectSticker>().GetStickerSettings(thing, sticker)
               where row is { bought: false, moneyCost: > 0 } && row.needLevel <= Level && CanPay(row.moneyCost)
               select new Wish(
                   row.moneyCost,
                   () => Saved.Get<SettingsSelectSticker>().GetStickerSettings(thing, sticker)!.bought,
                   () => World.All<ControllerCustomizationSelectSticker>().Find(entry => entry.GetTSticker() == sticker)
                       ?.Object.GetBelow<ButtonControllerScalable>()
                       ?? ButtonOf(element));
    }

    static ButtonController? ButtonOf(TCustomizationElement element) =>
        World.All<PanelCustomizationElementButton>().Find(button => button.GetElement() == element);
}
