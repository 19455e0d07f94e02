/*
 * Checks how the quest store writes its list, counters and rest periods, and how it reads them
 * back. NextScene opens a fresh scene for each reading, so values have to come through the saved
 * preferences and not from an object still in memory. Some tests go under the store and read or
 * write its raw text, and others move the clock to test the rest periods.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;
using KAVRO.Tests.Framework;
using KAVRO.Toys;

namespace KAVRO.Tests.Quests;

public class SavedQuestsTests : SceneTest
{
    /// <summary>
    /// The preference key under which the store keeps its list. It must match the store's own key
    /// exactly, or the tests would look at an entry the store doesn't use.
    /// </summary>
    const string Stored = "KAVRO.Mossgroves.Managers.Quests.SettingsQuestsSavedQuests";

    SettingsQuests NextScene() => OpenScene().GetSelector().GetSettings<SettingsQuests>();

    [Fact]
    public void Quests_come_back_with_the_details_of_their_kind()
    {
        var quests = NextScene();
        Assert.Empty(quests.GetSavedQuests());
        quests.SaveQuests([
            new(TQuest.Food) { tFood = TFood.Brocade, isCompleted = true },
            new(TQuest.CustomizationBuy) { tCustomization = TCustomization.Kitchen, tElement = TCustomizationElement.Table, tItem = "TableSea1" },
            new(TQuest.ToyInventorySelect) { tToyInventory = TToyInventory.Sword03, toyInventoryColor = 2 },
            new(TQuest.ToyFightRoom) { tRoom = TRoom.Bedroom }]);
        // Null is no empty list: the four quests saved just above must still be there.
        quests.SaveQuests(null);
        // Kinds and foods are stored by name and not by number, and unset ones are written as
        // None. Renaming such a value would therefore change how old saves read.
        Assert.StartsWith("{\"QuestsList\":[{\"TQuest\":\"Food\",\"TFood\":\"Brocade\",\"TEvent\":\"None\",", PrefsObject.GetInstance().GetPref(Stored, "", true));

        var saved = NextScene().GetSavedQuests();
        Assert.Equal([(TQuest.Food, true), (TQuest.CustomizationBuy, false), (TQuest.ToyInventorySelect, false), (TQuest.ToyFightRoom, false)],
            saved.Select(quest => (quest.tQuest, quest.isCompleted)));
        // Details that don't belong to the kind come back as None or null, not as leftovers from
        // another entry.
        Assert.Equal((TFood.Brocade, TCustomization.None, null), (saved[0].tFood, saved[0].tCustomization, saved[0].tItem));
        Assert.Equal((TCustomization.Kitchen, TCustomizationElement.Table, "TableSea1"), (saved[1].tCustomization, saved[1].tElement, saved[1].tItem));
        Assert.Equal((TToyInventory.Sword03, 2, TRoom.Bedroom), (saved[2].tToyInventory, saved[2].toyInventoryColor, saved[3].tRoom));
    }

    /// <summary>
    /// Text that isn't a list gives no quests, while an entry with missing or unknown fields still
    /// counts as one. A name given to an unknown kind is dropped, so "Bed5" reads as null, and a
    /// bedroom purchase without a piece gets "Bed2".
    /// </summary>
    [Theory]
    [InlineData("nonsense", 0, null)]
    [InlineData("{\"QuestsList\":7}", 0, null)]
    [InlineData("{\"QuestsList\":[{}]}", 1, null)]
    [InlineData("{\"QuestsList\":[{\"TQuest\":\"Juggle\",\"TItem\":\"Bed5\"}]}", 1, null)]
    [InlineData("{\"QuestsList\":[{\"TQuest\":\"CustomizationBuy\",\"TCustomization\":\"Bedroom\"}]}", 1, "Bed2")]
    public void A_broken_list_reads_as_far_as_it_can(string text, int count, string? item)
    {
        PrefsObject.GetInstance().SetPref(Stored, text, true);
        var saved = NextScene().GetSavedQuests();
        Assert.Equal((count, item), (saved.Length, saved.FirstOrDefault()?.tItem));
    }

    [Fact]
    public void Counters_and_rests()
    {
        var quests = NextScene();
        // The row's limit steps from one card to two between 20 and 21.
        quests.SetQuestSid(-1, 20);
        Assert.Equal(1, quests.GetQuestShowMaxCount());
        quests.SetQuestSid(-1, 21);
        Assert.Equal(2, quests.GetQuestShowMaxCount());
        quests.SetQuestSid(7, 3);
        quests.ResetQuestCoinsFallTimer();
        // The coins rest for 180 minutes: at 179 they aren't ready, and one minute later they are,
        // also in a new scene. The wheel has its own timer, which wasn't started, so it is ready
        // throughout.
        Clock.Jump(TimeSpan.FromMinutes(179));
        Assert.True(quests.IfQuestWheelOfFortuneTimerReady() && !quests.IfQuestCoinsFallTimerReady());
        Clock.Jump(TimeSpan.FromMinutes(1));
        Assert.True(NextScene().IfQuestCoinsFallTimerReady());
        quests.Reset();
        // A reset clears the counter at -1 and the one at 7 alike.
        Assert.Equal((0, 0), (quests.GetQuestSid(-1), quests.GetQuestSid(7)));
    }

    [Fact]
    public void A_rest_begun_under_a_wrong_clock_lasts_no_longer_than_its_period()
    {
        var quests = NextScene();
        // The rest begins while the clock runs a year ahead, so after the jump back its start lies
        // in the future. Counted plainly it would last a year and 180 minutes, but 180 minutes
        // have to be enough.
        Clock.Jump(TimeSpan.FromDays(365));
        quests.ResetQuestCoinsFallTimer();
        Clock.Jump(TimeSpan.FromDays(-365));
        Assert.False(quests.IfQuestCoinsFallTimerReady());
        Clock.Jump(TimeSpan.FromMinutes(180));
        Assert.True(NextScene().IfQuestCoinsFallTimerReady());
    }
}
