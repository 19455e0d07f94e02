/*
 * Gives the player a new friend for each level in a list that has been reached and not yet served.
 * CheckToysGiveOutByLevel runs at initialization, before the yard's models are made, and
 * GiveColours dresses each toy before it is stored and shown.
 */
namespace KAVRO.Toys;

// new friends come with the player's levels, each of another kind
partial class ModuleToys
{
    const int ColoursOfNewToy = 3;
    /// <summary>
    /// Caps the draws, so a skin with fewer than three colours yields fewer instead of looping for
    /// ever.
    /// </summary>
    const int ColourDraws = 15;

    public void CheckToysGiveOutByLevel()
    {
        // The stored index is the next entry to serve. With levels 2, 5, 9 and the player at 6,
        // two toys are given and 2 is stored.
        var levels = settingsToys.GetToysGiveOutLevels();
        for (var i = Math.Max(0, settingsToys.GetToysGiveOutLevelsLastIndex()); i < levels.Length; i++)
        {
            if (levels[i] > settingsLevel.GetCurrentLevel())
                continue;
            var owned = settingsToys.GetToys(TToyTeam.Friends).Select(friend => friend.tToyType);
            var kind = ToyKinds.Friends.Except(owned).PickRandom();
            if (repositoryManagerToysInventory.GetToyInventoryItem(kind.GetSkin()) is not { } skin)
                continue;
            var toy = settingsToys.CreateToy(kind, TToyTeam.Friends).SetContainer(TRoom.Yard);
            GiveColours(toy, skin);
            settingsToys.AddToySmart(toy);
            settingsToys.SetToysGiveOutLevelsLastIndex(i + 1);
            CreateToy(toy, RoomType.YARD);
        }
    }

    /// <summary>It wears the first; the others go to the player's items.</summary>
    void GiveColours(SettingsToys.Toy toy, ToyInventoryItem skin)
    {
        var item = skin.tToyInventory;
        // Drawn lazily: 4, 4, 7, 4, 1 gives 4, 7 and 1, and the drawing stops there.
        var drawn = Enumerable.Range(0, ColourDraws).Select(_ => skin.GetRandomColorIndex());
        foreach (var colour in drawn.Distinct().Take(ColoursOfNewToy))
        {
            var record = settingsToysInventory.CreateToyInventory(item, item.GetSlotType(), colour);
            settingsToysInventory.SetToyInventoryColorAvailable(item, colour);
            if (toy.toyInventories.Length == 0)
                toy.AddToyInventory(record);
            else
            {
                settingsToysInventory.AddToyInventories(item.GetSlotType(), [record]);
                settingsToysInventory.SetToyInventoryAttractAttention(item, colour);
            }
        }
    }
}
