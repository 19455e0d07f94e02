using KAVRO.Toys;

namespace KAVRO.Quests;

// tasks for the toys: a colour to unlock, a room to win back
partial class SettingsQuests
{
    const int PlainColourPercent = 50;

    SettingsToys settingsToys;
    SettingsToysInventory settingsToysInventory;

    /// <summary>For a locked colour of something that the player has.</summary>
    /// <param name="forAdv">1: one that an advert opens; -1: one that it doesn't; else either.</param>
    public QuestValues? GenerateQuestToyInventorySelect(RepositoryManagerToysInventory repository, int forAdv)
    {
        var locked = GetOwnedColours(repository)
            .Where(owned => !settingsToysInventory.IfToyInventoryColorAvailable(owned.Item, owned.Colour))
            .ToLookup(owned => settingsToysInventory.IfToyInventoryCanOpenForAdv(owned.Item, owned.Colour));
        var isPlain = forAdv == -1 || forAdv != 1 && locked[false].Any() && Chance.Happens(PlainColourPercent);
        var (item, colour) = locked[!isPlain].PickRandom();
        return item == TToyInventory.None ? null : new(TQuest.ToyInventorySelect) { tToyInventory = item, toyInventoryColor = colour };
    }

    /// <summary>A weapon or an accessory comes in all its colours, a skin only in its own.</summary>
    IEnumerable<(TToyInventory Item, int Colour)> GetOwnedColours(RepositoryManagerToysInventory repository)
    {
        var worn = settingsToys.GetToys(TToyTeam.Friends).SelectMany(toy => toy.toyInventories).ToList();
        var stored = Enum.GetValues<TToyInventorySlotType>().SelectMany(settingsToysInventory.GetToyInventories);
        foreach (var owned in stored.Concat(worn))
        {
            if (repository.GetToyInventoryItem(owned.tToyInventory) is not { } asset)
                continue;
            if (!asset.isSkin)
                for (var colour = 0; colour < asset.toyInventoryMaterials.Length; colour++)
                    yield return (owned.tToyInventory, colour);
            else if (!worn.Contains(owned))
                yield return (owned.tToyInventory, owned.colorIndex);
        }
    }

    /// <summary>For one of the rooms that monsters hold.</summary>
    public QuestValues? GenerateQuestToyFightRoom()
    {
        var room = settingsToys.GetToys(TToyTeam.Enemies)
            .Select(enemy => KAVRO_Helper.ParseEnum(enemy.container, TRoom.None))
            .Except([TRoom.None])
            .PickRandom();
        return room == TRoom.None ? null : new(TQuest.ToyFightRoom) { tRoom = room };
    }

    QuestValues? GenerateQuestToy(TQuest tQuest, PanelQuests panelQuests)
    {
        if (panelQuests.GetQuestFirst(tQuest) != null)
            return null;
        if (tQuest == TQuest.ToyFightRoom)
        {
            if (!IfQuestToyFightRoomTimerReady() || GenerateQuestToyFightRoom() is not { } fight)
                return null;
            ResetQuestToyFightRoomTimer();
            return fight;
        }
        if (!IfQuestToyInventorySelectTimerReady())
            return null;
        ResetQuestToyInventorySelectTimer();
        var repository = panelQuests.GetSelector().Repository<RepositoryManagerToysInventory>();
        return GenerateQuestToyInventorySelect(repository, 1) ?? GenerateQuestToyInventorySelect(repository, -1);
    }

    /// <summary>
    /// A toy task without its room, or for an item that the player lacks, gets another, or is dropped; a colour that there
    /// isn't becomes the nearest.
    /// </summary>
    public QuestValues? GenerateQuestToyDetails(QuestValues quest, RepositoryManagerToysInventory repository)
    {
        if (quest.tQuest == TQuest.ToyFightRoom && quest.tRoom == TRoom.None)
            return GenerateQuestToyFightRoom();
        if (quest.tQuest != TQuest.ToyInventorySelect)
            return quest;
        if (repository.GetToyInventoryItem(quest.tToyInventory) is { } asset)
        {
            var colour = asset.ClampColorIndex(quest.toyInventoryColor);
            // what the first such task asks for comes with the first gift; what is worn is done
            if (!settingsToysInventory.IfGift0GaveOut() || settingsToys.IfWorn(quest.tToyInventory, colour)
                || GetOwnedColours(repository).Contains((quest.tToyInventory, colour)))
                return quest with { toyInventoryColor = colour };
        }
        return GenerateQuestToyInventorySelect(repository, 0);
    }
}
