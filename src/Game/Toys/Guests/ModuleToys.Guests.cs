using static KAVRO.Toys.SettingsToys;
using static KAVRO.Toys.TToyInventorySlotType;

namespace KAVRO.Toys;

// a host's toys are modelled on the player's own, so that the match is even
partial class ModuleToys
{
    const int FirstHostToys = 2;
    const int CountDraws = 4;
    const int WeakerPercent = 25;
    const int StrongerPercent = 25;

    /// <summary>More percent of weaker toys for each part that the player's own have grown lately.</summary>
    const int WeakerPercentForGrowth = 200;

    /// <summary>A host's toy draws from the player's things of a kind and one more, and from so many blanks.</summary>
    const int ItemBlanks = 3;

    /// <param name="level">The host's; his toys don't go by it.</param>
    public void RecreateToysGuestMode(int level, RoomType roomType)
    {
        panelToyAttack.SetState(PanelToyAttack.State.AttackButtonShow, roomType.Parse());
        ClearGuestHome();
        settingsToys.DeleteFightSlots(TToyTeam.Friends, roomType.Parse());

        var hasWon = settingsToys.IfGuestFirstWon();
        var friends = settingsToys.GetToys(TToyTeam.Friends);
        var count = hasWon ? Math.Max(1, Enumerable.Range(0, CountDraws).Max(_ => Chance.Int(friends.Length + 1))) : FirstHostToys;
        foreach (var kind in ToyKinds.Friends.PickRandomToArray(Math.Min(count, ToyKinds.Friends.Length)))
        {
            var toy = settingsToys.CreateToy(kind, TToyTeam.Enemies).SetContainer(TToyContainer.GuestEnemies, roomType);
            if (!Wear(toy, kind.GetSkin(), SlotSkinMonsterDefault))
                continue;
            toy.SetCurrentLevel(Math.Clamp((friends.PickRandom()?.level ?? 0) + DrawLevelStep(hasWon), 0, toy.GetMaxLevel()));
            if (hasWon)
                WearByChance(toy, Weapon0, friends);
            WearByChance(toy, Accessory0, friends);
            settingsToys.AddToySmart(toy);
            CreateToy(toy, roomType);
        }
    }

    /// <summary>Also of beaten toys that are still shrinking, and of friends on their way back from the fight.</summary>
    void ClearGuestHome()
    {
        foreach (var enemy in managerToys.FindToysAll(TToyTeam.Enemies))
            enemy.Destroy();
        settingsToys.RemoveToysByContainer(TToyTeam.Enemies, TToyContainer.GuestEnemies, ToyContainerSearchMode.StartWith);
        foreach (var friend in managerToys.FindToysAll(TToyTeam.Friends))
            RecreateToys(friend.GetToyIndex());
    }

    /// <summary>A host stands in the middle of the room in which his toys are.</summary>
    float? HostXFor(ControllerToyBase toy) =>
        IfGuest() && toy.GetTToyTeam() == TToyTeam.Enemies ? roomSettings.GetRoomCenter(toy.GetRoomType()) : null;

    int DrawLevelStep(bool hasWon)
    {
        var weakerPercent = WeakerPercent + (1 - settingsToys.GetStrengthMedianPercent()) * WeakerPercentForGrowth;
        return !hasWon || weakerPercent > Chance.Int(100) ? -1
            : Chance.Happens(StrongerPercent) ? 1
            : 0;
    }

    void WearByChance(Toy toy, TToyInventorySlotType slotType, Toy[] friends)
    {
        var lots = 1 + settingsToysInventory.GetToyInventories(slotType).Length
            + friends.Count(friend => friend.GetToyInventory(slotType) != null);
        if (Chance.Int(lots + ItemBlanks) < lots)
            Wear(toy, Chance.Of(SettingsToysInventory.GetAvailableItems(slotType)), slotType);
    }

    /// <summary>In any of its colours; false if there is no such thing.</summary>
    bool Wear(Toy toy, TToyInventory item, TToyInventorySlotType slotType)
    {
        if (repositoryManagerToysInventory.GetToyInventoryItem(item) is not { } asset)
            return false;
        toy.AddToyInventory(settingsToysInventory.CreateToyInventory(item, slotType, asset.GetRandomColorIndex()));
        return true;
    }

    void UpdateViewGuestPanel()
    {
        // that of the last host may not have gone yet
        var panel = canvas.Object.AllBelow<PanelGuestMain>(inactive: true).Find(one => !one.IfRequestForDestroy());
        if (IfAttacking())
            panel?.Disable();
        else
            panel?.Enable();
    }

    /// <summary>Whether the player is lining up his toys, or they are fighting.</summary>
    public bool IfAttacking() => panelToyAttack.GetState() is PanelToyAttack.State.SelectToys or PanelToyAttack.State.Start;
}
