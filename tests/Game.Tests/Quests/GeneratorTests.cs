/*
 * Checks which task the quest store hands out next and how it mends a task that cannot be done.
 * Next takes a task and moves the stored quest number on, so the order of the calls matters. The
 * first 22 numbers are lessons in a fixed order; tests of the free choice set the number to 22
 * before they begin. GenerateQuestValues is asked for one kind of task and gives null when there
 * is no cause for it, while GenerateQuestDetails completes or replaces a given task.
 */
using KAVRO.Customization;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Race;
using KAVRO.Toys;

namespace KAVRO.Tests.Quests;

public class GeneratorTests : QuestTest
{
    /// <summary>
    /// The lessons have the numbers 0 to 21, so this is also the first number after them. It must
    /// match the length of the list in the test of their order.
    /// </summary>
    const int Lessons = 22;

    public GeneratorTests() => Open(freeRoam: false);

    SettingsQuests.QuestValues? Next() => Store.GenerateQuestNext(Row);

    /// <summary>
    /// Sets all four needs together, since one left low by chance would push itself forward as the
    /// next task.
    /// </summary>
    void SetNeeds(float feed, float toilet, float hygiene, float sleep)
    {
        var needs = Settings<SettingsPlayerParameters>();
        needs.SetValue(PlayerParameterType.Feed, feed);
        needs.SetValue(PlayerParameterType.Toilet, toilet);
        needs.SetValue(PlayerParameterType.Hygiene, hygiene);
        needs.SetValue(PlayerParameterType.Sleep, sleep);
    }

    [Fact]
    public void A_newcomer_tickles_feeds_an_apple_and_claps()
    {
        Assert.Equal([new(TQuest.Tickle), new(TQuest.Food) { tFood = TFood.Apple }, new(TQuest.PatACake)], new[] { Next()!, Next()!, Next()! });
        // Each task moves two counts, the one over all levels, read with -1, and the one of level
        // 1.
        Assert.Equal((3, 3), (Store.GetQuestSid(-1), Store.GetQuestSid(1)));
    }

    [Fact]
    public void The_lessons_come_in_their_order_and_none_is_left_out()
    {
        Enum[] all =
        [
            TQuest.Tickle, TQuest.Food, TQuest.PatACake, TQuest.Event, TQuest.ToyInventorySelect, TQuest.ToyFightRoom, TGame.Valorbout,
            TQuest.Journey, TQuest.Wardrobe, TQuest.PatACake, TGame.Bramblit, TQuest.Shower, TQuest.WheelOfFortune, TQuest.Event,
            TQuest.CleanTeeth, TQuest.Online, TQuest.CoinsFall, TQuest.Sleep, TQuest.Guests, TQuest.CustomizationBuy, TQuest.Guests, TQuest.PlayBall,
        ];
        // Select is lazy: Next is called only when ToArray runs below. Going through met a second
        // time would draw 22 further tasks.
        var met = Enumerable.Range(0, Lessons).Select(_ => Next()!);
        // A game lesson is told by its game and any other by its kind, so that the three games in
        // the list can be told apart.
        Assert.Equal(all, met.Select(quest => quest.tQuest == TQuest.Game ? quest.tGame : (Enum)quest.tQuest).ToArray());
    }

    /// <summary>
    /// A need at 0.4 goes before everything else, one at 0.41 does not. If several are low, the
    /// order is feed, toilet, hygiene, sleep: in the first row all four are, and food wins.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 0, 0, 0, TQuest.Food)]
    [InlineData(0.41f, 0.4f, 0, 0, TQuest.Toilet)]
    [InlineData(0.41f, 0.41f, 0.4f, 0, TQuest.Shower)]
    [InlineData(0.41f, 0.41f, 0.41f, 0.4f, TQuest.Sleep)]
    public void What_the_pet_needs_comes_first(float feed, float toilet, float hygiene, float sleep, TQuest expected)
    {
        Store.SetQuestSid(-1, Lessons);
        SetNeeds(feed, toilet, hygiene, sleep);
        var quest = Next()!;
        Assert.Equal((expected, expected == TQuest.Food), (quest.tQuest, quest.tFood != TFood.None));
    }

    [Fact]
    public void One_need_at_a_time_is_asked_for()
    {
        SetNeeds(0.59f, 0.6f, 0, 0);
        // Asked for directly, food is granted at 0.59, well above the 0.4 at which a need pushes
        // itself forward, while toilet at 0.6 is refused.
        Assert.Equal((TQuest.Food, null), (Store.GenerateQuestValues(TQuest.Food, Row)!.tQuest, Store.GenerateQuestValues(TQuest.Toilet, Row)));
        Row.CreateControllerQuest(new(TQuest.Sleep));
        // The sleep task now in the row keeps the others from being made, although hygiene and
        // sleep are both at 0.
        Assert.All((TQuest[])[TQuest.Food, TQuest.Shower, TQuest.Sleep], kind => Assert.Null(Store.GenerateQuestValues(kind, Row)));
    }

    [Fact]
    public void There_is_always_something_else_to_do_and_it_can_be_done()
    {
        Store.SetQuestSid(-1, Lessons);
        Settings<SettingsLevel>().SetCurrentLevel(7);
        // with nothing to ask for the toys, their turn passes without a task
        Settings<SettingsToys>().RoomsOccupationCheck(new());
        var items = Settings<SettingsToysInventory>();
        items.AddToyInventories(TToyInventorySlotType.Weapon0, [items.CreateToyInventory(TToyInventory.Wand01, TToyInventorySlotType.Weapon0, 0)]);
        var kinds = new HashSet<TQuest>();
        // The needs are drawn anew between 0.3 and 1 after each task, so some turns go to a need
        // and others to the free choice. No turn may come out empty, and at least six kinds must
        // appear.
        for (var i = 0; i < 200; i++)
        {
            var quest = Next();
            Assert.True(quest is { tQuest: not TQuest.None }, $"{i}: {quest}");
            kinds.Add(quest!.tQuest);
            SetNeeds(Chance.Real(0.3f, 1), Chance.Real(0.3f, 1), Chance.Real(0.3f, 1), Chance.Real(0.3f, 1));
        }
        Assert.True(kinds.Count >= 6, string.Join(' ', kinds));
    }

    [Fact]
    public void A_piece_to_buy_is_closed_and_within_reach_and_wanted_again_after_a_rest()
    {
        var quest = Store.GenerateQuestValues(TQuest.CustomizationBuy, Row)!;
        var info = Settings<SettingsCustomization>()._GetSettingsCustomization(quest.tCustomization)!;
        Assert.Contains(info.GetAvailableItems(quest.tElement)!, item => item.ToString() == quest.tItem && !info.IfItemOpened(item));
        // The first request starts a rest for this kind of task, so the second gets null until the
        // clock has moved on by 20 minutes.
        Assert.Null(Store.GenerateQuestValues(TQuest.CustomizationBuy, Row));
        Clock.Jump(TimeSpan.FromMinutes(20));
        Assert.NotNull(Store.GenerateQuestValues(TQuest.CustomizationBuy, Row));
    }

    [Fact]
    public void What_nobody_could_do_becomes_something_that_can_be_done()
    {
        // Tasks that name only their kind must come back with the missing detail filled in.
        Assert.NotEqual(TFood.None, Store.GenerateQuestDetails(new(TQuest.Food))!.tFood);
        Assert.NotEqual(TGame.None, Store.GenerateQuestDetails(new(TQuest.Game))!.tGame);
        Assert.NotNull(Store.GenerateQuestDetails(new(TQuest.CustomizationBuy) { tCustomization = TCustomization.Bedroom, tElement = TCustomizationElement.Bed, tItem = "Bed99" })!.tItem);
        var sound = new SettingsQuests.QuestValues(TQuest.CustomizationBuy) { tCustomization = TCustomization.Bedroom, tElement = TCustomizationElement.Bed, tItem = "Bed2" };
        // Same and not Equal: a task that can be done comes back as the very same object.
        Assert.Same(sound, Store.GenerateQuestDetails(sound));
    }

    [Fact]
    public void What_is_not_open_to_the_player_yet_becomes_something_that_is()
    {
        Settings<SettingsLevel>().SetCurrentLevel(5);
        Settings<SettingsToysInventory>().SetGift0GaveOut(true);
        // At level 5 the second race and the second journey are still closed, so the first of each
        // takes their place.
        Assert.Equal(TOnline.Run1, Store.GenerateQuestDetails(new(TQuest.Online) { tOnline = TOnline.Run2 })!.tOnline);
        Assert.Equal(TJourney.Journey1, Store.GenerateQuestDetails(new(TQuest.Journey) { tJourney = TJourney.Journey2 })!.tJourney);

        var repository = Row.GetSelector().Repository<RepositoryManagerToysInventory>();
        var foreign = new SettingsQuests.QuestValues(TQuest.ToyInventorySelect) { tToyInventory = TToyInventory.Sword09 };
        // The player does not own this sword yet. Having no task at all would be accepted too,
        // since null differs from the sword as well.
        Assert.NotEqual(foreign.tToyInventory, Store.GenerateQuestToyDetails(foreign, repository)?.tToyInventory);
        Settings<SettingsToysInventory>().AddNewItem(foreign.tToyInventory, TToyInventorySlotType.Weapon0, 0);
        // Once the sword is in the inventory, the same task has to come back unchanged.
        Assert.Equal(foreign, Store.GenerateQuestToyDetails(foreign, repository));

        // also one that was saved
        Store.SaveQuests([new(TQuest.Online) { tOnline = TOnline.Run2 }]);
        // Opening again loads the saved row, so this shows that a stored task is mended on its way
        // in and not only a new one.
        Open();
        Frames(2);
        Assert.Equal(TOnline.Run1, First!.GetQuestData().tOnline);
    }

    [Fact]
    public void The_makers_parameters_can_put_a_task_in_any_place()
    {
        App.DataFolder = Directory.CreateTempSubdirectory("quests-").FullName;
        // The first three entries are unusable: a bare number, one without tQuest and one of an
        // unknown kind. The fourth must still be found, with 1.9 cut to 1 and its names matched in
        // spite of the small letters.
        File.WriteAllText(Path.Combine(App.DataFolder, "parameters.json"), """
            {"Quests": [7, {"level": 1, "sid": 1}, {"level": 1, "sid": 1, "tQuest": "Juggle"},
                {"level": 1, "sid": 1.9, "tQuest": "food", "tFood": "brocade", "toyInventoryColor": -4},
                {"level": 9, "sid": 0, "sidGlobal": 40, "tQuest": "Shower", "tRoom": "3"}]}
            """);
        try
        {
            // Opened again after the constructor did so, because the file has only now been
            // written.
            Open(freeRoam: false);
            Assert.Equal(TQuest.Tickle, Next()!.tQuest);
            // The file names no item for this task; a task taken from it carries "Bed2" all the
            // same. The colour of -4 does not appear in the expected task.
            Assert.Equal(new(TQuest.Food) { tFood = TFood.Brocade, tItem = "Bed2" }, Next());
            // The third lesson follows as usual, so the entry has replaced only the task in its
            // own place.
            Assert.Equal(TQuest.PatACake, Next()!.tQuest);
            // The last entry is found by sidGlobal 40, although its own level 9 and sid 0 do not
            // fit the player.
            Store.SetQuestSid(-1, 40);
            Assert.Equal(new(TQuest.Shower) { tItem = "Bed2" }, Next());
        }
        finally
        {
            Directory.Delete(App.DataFolder, recursive: true);
            App.DataFolder = "";
        }
    }
}
