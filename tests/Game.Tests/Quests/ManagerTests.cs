/*
 * Plays the quest manager, its row of cards and its store together on a scene clock, and checks
 * when a card completes, when it is paid for and what survives into the next scene. A test opens a
 * scene through the base class, gets cards from the pet's wishes or puts them in with
 * CreateQuestFromCheats, and reports deeds to CheckQuestComplete as the game would. Payment shows
 * as a drop in the QuestsCanComplete item, which comes some time after completion, so tests wait
 * for it. A second Open in the same test starts a new scene on the same saved data.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Tests.Quests;

public class ManagerTests : QuestTest
{
    /// <summary>
    /// Each paid card takes one from this item, so tests read it before a payment and compare with
    /// that value less one.
    /// </summary>
    int Left => Settings<SettingsItems>().GetItem(TItem.QuestsCanComplete);

    /// <summary>The pet has asked for the card, and it has come into view.</summary>
    ControllerQuest Seen(TQuest kind)
    {
        // Nothing activates the card here: the pet's own wish has to do it within 30 seconds, so
        // wishes must be running.
        Until(() => Quests.GetQuestFirstActivate(kind) != null, 30);
        return Quests.GetQuestFirstActivate(kind)!;
    }

    [Fact]
    public void Tickled_fed_and_clapped_the_player_reaches_the_second_level()
    {
        Open();
        var left = Left;
        var told = new List<TQuest>();
        Quests.OnActionQuestComplete += told.Add;
        foreach (var kind in (TQuest[])[TQuest.Tickle, TQuest.Food, TQuest.PatACake])
        {
            Assert.Equal(1, Settings<SettingsLevel>().GetCurrentLevel());
            Seen(kind);
            Assert.Equal(1, Row.GetQuestCount());
            // The apple goes along with each kind, but it matters to the Food card, which
            // completes only for the food it asks for.
            Quests.CheckQuestComplete(new(kind) { tFood = TFood.Apple });
            Until(() => told.Contains(kind), 5);
        }
        // Three cards fill the first level exactly: level 2 begins with 0 experience, and three
        // wishes have been spent.
        Assert.Equal((2, 0, left - 3), (Settings<SettingsLevel>().GetCurrentLevel(), Settings<SettingsLevel>().GetCurrentLevelExp(), Left));
        Assert.True(Clock.Now < 60, $"It took {Clock.Now:0} s");
    }

    [Fact]
    public void A_card_for_an_advert_is_done_however_that_ends_and_then_rests()
    {
        Open(freeRoam: false);
        // No such card is in the row yet, so this report must complete nothing and leave the
        // advert's rest period unstarted.
        Quests.CheckQuestComplete(new(TQuest.WatchAdv));
        Assert.True(Store.IfQuestWatchAdvTimerReady());
        Quests.CreateQuestFromCheats(new(TQuest.WatchAdv));
        var card = First!;
        Row.ActivateQuest(card);
        card.ClickTaskEmulate();
        Seconds(1);
        // The advert is still open after a second, so the card has to wait. Going back ends the
        // advert, and that alone completes the card and starts its rest.
        Assert.False(card.IfCompleted());
        ButtonController.GoBack();
        Until(card.IfCompleted, 2);
        Assert.False(Store.IfQuestWatchAdvTimerReady());
    }

    [Fact]
    public void Only_what_was_asked_for_and_seen_counts()
    {
        Open();
        Quests.CreateQuestFromCheats(new(TQuest.Food) { tFood = TFood.Banana });
        // The food is right, but the card hasn't been activated, so this report must not count.
        // The same report succeeds below once the card is active.
        Quests.CheckQuestComplete(new(TQuest.Food) { tFood = TFood.Banana });
        Assert.False(First!.IfCompleted());
        Row.ActivateQuest(First);
        Quests.CheckQuestComplete(new(TQuest.Food) { tFood = TFood.Apple });
        Assert.False(First.IfCompleted());
        Quests.CheckQuestComplete(new(TQuest.Food) { tFood = TFood.Banana });
        Assert.True(First.IfCompleted());
    }

    [Fact]
    public void A_game_that_breaks_off_loses_no_lesson_and_no_reward()
    {
        Open();
        Seen(TQuest.Tickle);
        // Leaves the first scene with the lesson asked for but not done. The card must come back
        // already activated, still alone, and with the counter at -1 not moved on a second time.
        Open();
        Until(() => First?.IfQuestActivated() == true, 2);
        Assert.Equal((TQuest.Tickle, 1, 1), (First!.GetTQuest(), Row.GetQuestCount(), Store.GetQuestSid(-1)));

        // With the row hidden the card completes but isn't paid for, so the scene ends between the
        // two. The next scene has to pay, and the one after it goes on to the Food lesson.
        Quests.HideQuests(null);
        Quests.CheckQuestComplete(new(TQuest.Tickle));
        var left = Left;
        Open();
        Until(() => Left == left - 1, 3);
        Open();
        Until(() => First?.GetTQuest() == TQuest.Food, 3);
    }

    [Fact]
    public void A_guests_home_saves_no_tasks()
    {
        Open();
        Seen(TQuest.Tickle);
        Quests.CheckQuestComplete(new(TQuest.Tickle));
        PermissionsSystem.GetInstance().ActivateGuest();
        // Empties the store directly, past the manager. The card in the row would fill it again if
        // the manager's SaveQuests wrote anything in guest mode.
        Store.SaveQuests([]);
        Quests.SaveQuests();
        Assert.Empty(Store.GetSavedQuests());
    }

    [Fact]
    public void The_reward_waits_until_the_cards_can_be_seen()
    {
        Open();
        Seen(TQuest.Tickle);
        var left = Left;
        // The payment needs a visible row: five seconds after completion the count is unchanged,
        // and within two seconds of showing the row it has dropped by one.
        Quests.HideQuests(null);
        Seconds(1);
        Quests.CheckQuestComplete(new(TQuest.Tickle));
        Seconds(5);
        Assert.Equal(left, Left);
        Quests.ShowQuests(null);
        Until(() => Left == left - 1, 2);
    }

    /// <summary>The card is saved as done when the player sets out, and nothing is saved at a guest's.</summary>
    [Fact]
    public void A_visit_that_the_pet_has_not_asked_for_yet_is_paid_once()
    {
        Open();
        Frames(2);
        var left = Left;
        Quests.CreateQuestFromCheats(new(TQuest.Guests));
        // Completes the card without activating it, then saves it as done. The reward could fall
        // due before leaving and again on return, so the final count must be exactly one lower.
        Row.GetQuestFirst(TQuest.Guests)!.Complete();
        Quests.SaveQuests();
        PermissionsSystem.GetInstance().ActivateGuest();
        Seconds(3);
        Open();
        Seconds(5);
        Assert.Equal(left - 1, Left);
    }

    [Fact]
    public void Who_has_no_wishes_left_gets_no_new_ones()
    {
        Open(freeRoam: false);
        // With no wishes left, showing the row draws no card even after five seconds.
        Settings<SettingsItems>().SetItem(TItem.QuestsCanComplete, 0);
        Quests.ShowQuests(null);
        Seconds(5);
        Assert.Equal(0, Row.GetQuestCount());
        Settings<SettingsItems>().SetItem(TItem.QuestsCanComplete, 3);
        // At 22 the row may hold two cards, so it stops at two although three wishes are left.
        Store.SetQuestSid(-1, 22);
        // a draw may come to nothing, and the next is some seconds later
        Seconds(20);
        Assert.Equal(2, Row.GetQuestCount());
    }

    [Fact]
    public void At_the_table_only_food_is_shown_and_nothing_new_comes()
    {
        Open();
        Store.SetQuestSid(-1, 40);
        Quests.CreateQuestFromCheats(new(TQuest.Tickle));
        Quests.CreateQuestFromCheats(new(TQuest.Food) { tFood = TFood.Milk });
        foreach (var quest in Row.GetQuestsForSave())
            Row.ActivateQuest(quest);
        Seconds(3);
        Vector2[] Places() => Array.ConvertAll(Row.GetQuestsForSave(), quest => quest.Rect.AnchoredPosition);
        // Cards stand 300 apart along x, the first at 0, with y at 150 when shown.
        Assert.Equal([new(0, 150), new(-300, 150)], Places());
        Quests.ShowQuests([TQuest.Food]);
        Seconds(3);
        // Tickle drops out to y -150 and Food moves up from x -300 to 0. The hidden card stays in
        // the row, so the count is still two.
        Assert.Equal([new(0, -150), new(0, 150)], Places());
        Assert.Equal([false, true], Row.GetQuestsForSave().Select(quest => quest.IfActive()));
        Assert.Equal(2, Row.GetQuestCount());
    }

    [Fact]
    public void A_piece_to_buy_is_known_whatever_the_case_of_its_name()
    {
        Open(freeRoam: false);
        var room = TCustomization.Bedroom;
        var element = TCustomizationElement.Bed;
        // The card says "bed2" while the piece's own value is Bed2, so the lookup has to ignore
        // case to find this very card.
        var quest = Row.CreateControllerQuest(new(TQuest.CustomizationBuy) { tCustomization = room, tElement = element, tItem = "bed2" });
        quest.Activate(animated: false);
        var bed = Settings<SettingsCustomization>().GetCustomizationInfo(room, element, SettingsCustomizationBedroom.TBed.Bed2)!;
        Assert.Same(quest, Assert.Single(Quests.GetQuestsActivate(TQuest.CustomizationBuy, bed)));
    }
}
