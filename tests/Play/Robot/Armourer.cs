using KAVRO.Progression;
using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>
/// What no task asks for, and any player does who has lost a fight: gives each toy a weapon and something to wear, and
/// buys stars for it.
/// </summary>
sealed class Armourer
{
    /// <summary>Seconds for a column to unroll.</summary>
    const float Watching = 1.2f;

    /// <summary>In one visit: what can't be paid is given up.</summary>
    const int MostTaps = 16;

    SettingsToys.ToyIndex? shown;
    bool hasOpened;
    int taps;

    /// <summary>In the rooms: opens the list, if a toy lacks what lies in the box.</summary>
    public bool Begin(Hands hands)
    {
        hasOpened = taps < MostTaps && Saved.Get<SettingsToys>().GetToys(TToyTeam.Friends).Any(toy => CanGainBy(toy.toyIndex))
            && hands.Tap("buttonToysList");
        if (hasOpened)
            Wait(hands);
        return hasOpened;
    }

    /// <summary>On the toys' screens; false if he hasn't come for this.</summary>
    public bool GoOn(Hands hands)
    {
        if (!hasOpened || taps >= MostTaps)
            return false;
        if (World.Find<PanelToyInfo>() == null ? !PickToy(hands) : !PickItem(hands))
            hands.Press(KeyName.Escape);
        Wait(hands);
        return true;
    }

    void Wait(Hands hands)
    {
        taps++;
        hands.Rest(Watching);
    }

    bool PickToy(Hands hands)
    {
        if (World.All<ControllerToySelect>().Find(one => CanGainBy(one.GetToyIndex())) is not { } card)
            return false;
        shown = card.GetToyIndex();
        if (!hands.Tap(card))
            ToyScreensSkill.ScrollTo(hands, card.Node);
        return true;
    }

    bool PickItem(Hands hands)
    {
        if (shown is not { } toy)
            return false;
        if (Lack(toy) is not { } slot)
            return CanTrain(toy) && hands.Tap("PanelToyInfo/buttonBuyStars");
        return World.All<ControllerToyInventorySlot>()
            .Where(cell => cell.IfInScrollArea() && cell.GetToyInventory()?.tToyInventorySlotType == slot)
            .Any(cell => hands.Tap(ToyScreensSkill.ButtonOf(cell)));
    }

    static bool CanGainBy(SettingsToys.ToyIndex index) => Lack(index) != null || CanTrain(index);

    static bool CanTrain(SettingsToys.ToyIndex index) =>
        Saved.Get<SettingsToys>().GetToy(index) is { } toy && !toy.IfCurrentLevelMax() && !toy.HasLevelUpAction()
        && Saved.Get<SettingsItems>().IfEnough(
            TItem.Gems, Saved.Get<SettingsPrices>().GetPackForGems(SettingsPrices.PackForGemsType.ToysStarsAdditional1)!.price);

    static TToyInventorySlotType? Lack(SettingsToys.ToyIndex index)
    {
        foreach (var slot in (TToyInventorySlotType[])[TToyInventorySlotType.Weapon0, TToyInventorySlotType.Accessory0])
            if (Saved.Get<SettingsToys>().GetToy(index) is { } toy && toy.GetToyInventory(slot) == null
                && Saved.Get<SettingsToysInventory>().GetToyInventories(slot).Length > 0)
                return slot;
        return null;
    }
}
