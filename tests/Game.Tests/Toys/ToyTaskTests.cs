/*
 * Checks how toy tasks are drawn from the saved stores and how their cards are completed: fights
 * for a room held by a monster, and items to be worn in a certain colour. Some tests ask the quest
 * store for a task's values directly, others create the card in a running home and let time pass.
 * What can be asked depends on the monsters and items put into the stores beforehand. A finished
 * card pays 2 points of level experience, which the last tests use to see that it was paid.
 */
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Tests.Toys;

public class ToyTaskTests : QuestTest
{
    readonly RepositoryManagerToysInventory assets = new();

    SettingsToys Toys => Settings<SettingsToys>();
    SettingsToysInventory Items => Settings<SettingsToysInventory>();

    /// <summary>
    /// Adds a spare copy but does not open its colour, which a test has to do itself where it
    /// matters.
    /// </summary>
    void Own(TToyInventory item, int colour) =>
        Items.AddToyInventories(item.GetSlotType(), [Items.CreateToyInventory(item, item.GetSlotType(), colour)]);

    [Fact]
    public void A_fight_is_asked_for_a_held_room_and_then_not_for_twenty_minutes()
    {
        Open(freeRoam: false);
        // This crab stands in the kitchen as a guest and does not hold the room, so no fight is
        // asked for. The second crab does hold the bathroom.
        Toys.AddToySmart(Toys.CreateToyMonster(TToyType.CrabA, assets).SetContainer(TToyContainer.GuestEnemies, RoomType.KITCHEN));
        Assert.Null(Store.GenerateQuestValues(TQuest.ToyFightRoom, Row));
        Toys.AddToySmart(Toys.CreateToyMonster(TToyType.CrabA, assets).SetContainer(TRoom.Bathroom));
        Assert.Equal(TRoom.Bathroom, Store.GenerateQuestValues(TQuest.ToyFightRoom, Row)!.tRoom);
        // The room is still held, but a task has just been given, so the next one has to wait
        // until 20 minutes have passed.
        Assert.Null(Store.GenerateQuestValues(TQuest.ToyFightRoom, Row));
        Clock.Jump(TimeSpan.FromMinutes(20));
        Assert.NotNull(Store.GenerateQuestValues(TQuest.ToyFightRoom, Row));
    }

    [Fact]
    public void A_colour_is_asked_for_that_is_locked_and_within_reach()
    {
        Open(freeRoam: false);
        Assert.Null(Store.GenerateQuestToyInventorySelect(assets, 0));
        Own(TToyInventory.Wand01, 0);
        Own(TToyInventory.SkinCat, 3);
        // Wand01 is open in colour 0 and SkinCat is owned in colour 3, which stays locked.
        Items.SetToyInventoryColorAvailable(TToyInventory.Wand01, 0);
        var asked = new HashSet<string>();
        for (var i = 0; i < 100; i++)
        {
            // Alternates between -1 for even and 1 for odd rounds, so both ways of opening a
            // colour are tried. Either may have nothing to ask for at the time, and that round is
            // skipped.
            var forAdv = i % 2 * 2 - 1;
            if (Store.GenerateQuestToyInventorySelect(assets, forAdv) is not { } quest)
                continue;
            Assert.Equal(forAdv == 1, Items.IfToyInventoryCanOpenForAdv(quest.tToyInventory, quest.toyInventoryColor));
            asked.Add($"{quest.tToyInventory} {quest.toyInventoryColor}");
        }
        // The draw is random, so a hundred rounds collect what can come up. The wand is asked for
        // in its three locked colours, the skin just in the colour that is owned, and the open
        // Wand01 0 is not asked for.
        Assert.Equal(["SkinCat 3", "Wand01 1", "Wand01 2", "Wand01 3"], asked.Order());
    }

    /// <summary>
    /// The colours run from 0 to 3, and a number outside is moved to the nearer end: -2 becomes 0
    /// and 99 becomes 3.
    /// </summary>
    [Theory]
    [InlineData(-2, 0)]
    [InlineData(99, 3)]
    public void A_card_shows_the_nearest_colour_that_there_is(int asked, int colour)
    {
        Open(freeRoam: false);
        Quests.CreateQuestFromCheats(new(TQuest.ToyInventorySelect) { tToyInventory = TToyInventory.Wand05, toyInventoryColor = asked });
        Frames(3);
        Assert.Equal(colour, First!.GetToyInventoryColor());
        var icon = assets.GetToyInventoryItem(TToyInventory.Wand05)!.GetToyMaterial(colour).icon;
        Assert.Contains(First.Object.AllBelow<UiImage>(), image => image.Sprite?.Name == icon.Name);
    }

    [Fact]
    public void A_task_without_its_room_or_item_gets_one_or_makes_no_card()
    {
        Open(freeRoam: false);
        void AskForBoth() => Array.ForEach([TQuest.ToyFightRoom, TQuest.ToyInventorySelect], kind => Quests.CreateQuestFromCheats(new(kind)));
        AskForBoth();
        Assert.Null(First);
        Toys.AddToySmart(Toys.CreateToyMonster(TToyType.CrabA, assets).SetContainer(TRoom.Kitchen));
        Own(TToyInventory.Minihat, 0);
        // Whichever of the four colours is drawn, it can be opened, so the hat can be asked for
        // without relying on chance.
        for (var colour = 0; colour < 4; colour++)
            Items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, 1, "Minihat", $"{colour}");
        AskForBoth();
        Assert.Equal(TRoom.Kitchen, First!.GetTRoom());
        Assert.Equal(TToyInventory.Minihat, Row.GetQuestFirst(TQuest.ToyInventorySelect)!.GetTToyInventory());
    }

    [Fact]
    public void A_fight_for_a_room_that_is_free_counts_as_done()
    {
        Open();
        var crab = Toys.CreateToyMonster(TToyType.CrabA, assets).SetContainer(TRoom.Bedroom);
        Toys.AddToySmart(crab);
        Quests.CreateQuestFromCheats(new(TQuest.ToyFightRoom) { tRoom = TRoom.Bedroom });
        Seconds(10);
        Assert.False(First!.IfCompleted());
        // While the crab was there 10 seconds changed nothing. Its leaving alone, without a fight,
        // completes the card and pays the 2 points.
        Toys.RemoveToy(crab);
        Until(() => Settings<SettingsLevel>().GetCurrentLevelExp() == 2, 5);
    }

    /// <summary>Whether he put it on before the card came, or has been stuck with it since an older version; and however the game breaks off.</summary>
    [Theory]
    [InlineData(TToyInventory.Sword03)]
    [InlineData(TToyInventory.SkinBear)]
    public void An_item_that_is_worn_in_the_wanted_colour_counts_as_put_on_and_is_paid_once(TToyInventory item)
    {
        Open(freeRoam: false);
        var purse = Settings<SettingsItems>();
        purse.SetItem(TItem.QuestsCanComplete, 1);
        // The first gift is marked as given, since it would add a sword to the very list that is
        // read below.
        Items.SetGift0GaveOut(true);
        Own(item, 2);
        var bear = Toys.CreateToy(TToyType.Bear, TToyTeam.Friends);
        Toys.AddToySmart(bear.AddToyInventory(Items.CreateToyInventory(item, item.GetSlotType(), 1)));
        Quests.CreateQuestFromCheats(new(TQuest.ToyInventorySelect) { tToyInventory = item, toyInventoryColor = 2 });
        Quests.ShowQuests(null);
        Seconds(10);
        Assert.False(First!.IfCompleted());

        // The spare in colour 2 is taken out of the list before the bear puts it on, so that it
        // isn't both owned and worn. No screen is involved, so the card isn't told of the change.
        var wanted = Items.GetToyInventories(item.GetSlotType())[0];
        Items.RemoveToyInventory(wanted);
        Toys.AddToySmart(bear.AddToyInventory(wanted));
        // Saving and opening again makes the card find the item already worn.
        Quests.SaveQuests();
        Open();
        Until(() => First?.IfCompleted() == true, 1);
        // The card is completed but its payment has not been booked yet. The game is opened anew
        // just here to show that the break neither loses the payment nor doubles it.
        Assert.Equal(1, purse.GetItem(TItem.QuestsCanComplete));
        Open();
        Until(() => Settings<SettingsLevel>().GetCurrentLevelExp() == 2, 3);
        Open();
        Seconds(10);
        // After one more start and 10 seconds there are still 2 points and no completion left, so
        // the card was not paid again.
        Assert.Equal((2, 0), (Settings<SettingsLevel>().GetCurrentLevelExp(), Settings<SettingsItems>().GetItem(TItem.QuestsCanComplete)));
    }
}
