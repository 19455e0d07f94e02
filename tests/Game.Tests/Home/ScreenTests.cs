/*
 * Covers the panels over the rooms and the screens that open by themselves, such as a new level or
 * the moneybox. Tests write saved values before the home opens, then press buttons by name or
 * switch managers and read the panels after a wait. Much of the behaviour depends on time, so the
 * waits lie just before and just after the moment in question. Free roaming is the state that
 * screens interrupt and return to, and several tests end by checking it.
 */
using KAVRO.Framework;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Tests.Home;

/// <summary>What slides in over the rooms, and what opens by itself.</summary>
public class ScreenTests : HomeTest
{
    /// <summary>
    /// Finds hidden panels as well, so tests can ask about a panel that is not on the screen.
    /// </summary>
    static T Panel<T>() where T : PanelBase => World.Find<T>(inactive: true)!;
    
    static void Needs(SelectorForSettings stores, float sleep, float feed, float toilet, float hygiene)
    {
        var needs = stores.GetSettings<SettingsPlayerParameters>();
        needs.SetValue(PlayerParameterType.Sleep, sleep);
        needs.SetValue(PlayerParameterType.Feed, feed);
        needs.SetValue(PlayerParameterType.Toilet, toilet);
        needs.SetValue(PlayerParameterType.Hygiene, hygiene);
    }

    /// <summary>The needs that are on the screen, the foremost first.</summary>
    static string Stack() => string.Join(' ', Panel<PanelParametersMain>().Node.Children.Reverse()
        .Select(bar => bar.Object.Get<ControllerInfoMainParametersBase>()!).Where(bar => bar.Rect.AnchoredPosition.X >= 0)
        .Select(bar => bar.GetPlayerParameterType()));

    [Fact]
    public void The_emptiest_need_stands_in_front()
    {
        Open(before: stores =>
        {
            // With this quest number the needs are all on the screen; lower numbers hold some of
            // them back.
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19);
            Needs(stores, 0.2f, 0.75f, 0.7f, 0.7f);
        });
        Seconds(2);
        // The order follows the values, lowest first: 0.2 for sleep, 0.7 for toilet and hygiene,
        // 0.75 for food.
        Assert.Equal("Sleep Toilet Hygiene Feed", Stack());

        // food runs down fastest
        var needs = KAVRO.Home.GameEngine.GetSettingsPlayerParameters();
        // Sleep is raised to the value food started with, so food can come to the front only by
        // falling faster than the others.
        needs.SetValue(PlayerParameterType.Sleep, 0.75f);
        Clock.Jump(TimeSpan.FromMinutes(40));
        Seconds(4);
        Assert.Equal("Feed", Stack().Split(' ')[0]);
    }

    [Theory]
    [InlineData(3, "Feed")]
    [InlineData(9, "Feed Toilet Hygiene")]
    [InlineData(12, "Sleep Feed Toilet Hygiene")]
    public void Needs_come_with_the_first_tasks(int quest, string shown)
    {
        Open(before: stores =>
        {
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, quest);
            Needs(stores, 0.6f, 0.7f, 0.8f, 0.9f);
        });
        Seconds(4);
        Assert.Equal(shown, Stack());
        // the others are kept empty, to be pressing when their time comes
        Assert.Equal(shown.Contains("Sleep") ? 0.6f : 0, KAVRO.Home.GameEngine.GetSettingsPlayerParameters().GetValue(PlayerParameterType.Sleep), 0.02f);
    }

    [Fact]
    public void The_hand_at_the_toys_ends_when_it_was_seen_for_a_while_or_followed()
    {
        Open(before: stores =>
        {
            // Spends the tasks that could be completed, because the hand doesn't appear while
            // there are tasks.
            stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
            stores.GetSettings<SettingsToysInventory>().SetToyInventoryAttractAttention(TToyInventory.Sword03, 0);
        });
        Seconds(3);
        Assert.True(IsShown("clickTrainHand"));
        // The hand was there after 3 seconds and must be gone after 14, while the dot stays.
        Seconds(11);
        Assert.False(IsShown("clickTrainHand"));
        Assert.True(IsShown("newsDot"));
        Return();
        Assert.False(IsShown("clickTrainHand"));

        var items = Panel<PanelToysButtons>().GetSelector().GetSettings<SettingsToysInventory>();
        // A new value for the toy makes the hand come back the next time free roaming starts;
        // opening the list then ends it for good reason, since the player followed it.
        items.SetToyInventoryAttractAttention(TToyInventory.Sword03, 1);
        Return();
        Assert.True(IsShown("clickTrainHand"));
        Press(Panel<PanelToysButtons>(), "buttonToysList");
        Return();
        Assert.False(IsShown("clickTrainHand"));

        static bool IsShown(string part) => Panel<PanelToysButtons>().Node.Find(part)!.Object.ActiveInHierarchy;

        static void Return()
        {
            // The hand is decided on when free roaming begins, so another manager has to be active
            // in between.
            Main.ActivateManager(ObjectReferences.defaultItemManager!);
            Seconds(1);
            Main.ActivateManager(FreeRoam);
            Seconds(1);
        }
    }

    [Fact]
    public void No_hand_points_at_the_toys_while_there_are_tasks()
    {
        Open(before: stores => stores.GetSettings<SettingsToysInventory>().SetToyInventoryAttractAttention(TToyInventory.Sword03, 0));
        Seconds(15);
        Assert.NotEmpty(Panel<PanelQuests>().GetQuestsActivateAll());
        Assert.True(Panel<PanelToysButtons>().Node.Find("newsDot")!.Object.ActiveInHierarchy);
        Assert.False(Panel<PanelToysButtons>().Node.Find("clickTrainHand")!.Object.ActiveInHierarchy);
    }

    /// <summary>A screen that moves the picture aside, or hides the pet behind it, gives it back however it closes.</summary>
    [Theory]
    [InlineData("buttonToysList")]
    [InlineData("buttonEvents")]
    [InlineData("buttonGames")]
    [InlineData("buttonJourney")]
    [InlineData("buttonOnline")]
    [InlineData("buttonGuests")]
    public void The_picture_is_as_before_once_a_screen_has_closed(string opener)
    {
        Open(level: 8, before: stores => stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 260));
        Seconds(3);
        var camera = Eye.Node.Object.Get<Camera>()!;
        // Both ways of closing run in the same home, so anything the first leaves behind also
        // disturbs the second.
        foreach (var close in (Action[])[ButtonController.GoBack, () => KAVRO.Play.Finder.Find("buttonClose")!.Object.Get<ButtonController>()!.OnPointerClick(new())])
        {
            Click(opener);
            Seconds(3);
            // Makes sure that the screen really opened; otherwise an untouched picture would pass
            // the check below.
            Assert.False(FreeRoam.IfActive());
            close();
            Seconds(4);
            Assert.True(FreeRoam.IfActive());
            Assert.Equal((1, Vector2.Zero), (camera.Zoom, camera.Shift));
        }
    }

    [Fact]
    public void A_screen_that_closes_ends_only_its_own_wish_for_the_picture()
    {
        Open();
        var camera = Eye.Node.Object.Get<Camera>()!;
        Eye.Framing.Begin("below", () => new(0.8f, Vector2.Zero));
        Eye.Framing.Begin("above", () => new(1.2f, Vector2.Zero));
        // Ends the wish that began first while the later one still holds. The zoom must settle at
        // 1.2 and return to 1 only when that one ends too.
        Eye.Framing.End("below");
        Seconds(4);
        Assert.Equal(1.2f, camera.Zoom);
        Eye.Framing.End("above");
        Seconds(4);
        Assert.Equal(1, camera.Zoom);
    }

    [Fact]
    public void A_new_level_waits_for_two_quiet_seconds()
    {
        Open();
        Seconds(1);
        var levels = KAVRO.Home.GameEngine.GetSettingsLevel();
        // Adds exactly what the current level still asks for, which leaves a level-up waiting to
        // be shown.
        levels.AddExp(levels.GetCurrentLevelNeedExp(), false);
        Seconds(1);
        Main.ActivateManager(ObjectReferences.defaultItemManager!);
        Seconds(5);
        Assert.Equal(ManagerType.DEFAULT, Main.GetActiveManager()!.GetManagerType());
        Main.ActivateManager(FreeRoam);
        // The quiet time starts anew with free roaming. Had the second before the interruption
        // counted, 1 and 1.8 would make 2.8 and the screen would be open already; now it opens
        // between 1.8 and 2.2 seconds.
        Seconds(1.8);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Seconds(0.4);
        Assert.Equal(ManagerType.LEVEL_UP, Main.GetActiveManager()!.GetManagerType());
        Until(() => !KAVRO.Home.GameEngine.GetSettingsLevel().HasLevelUpAction());
    }

    /// <summary>He sends the dog to another room in the last moment.</summary>
    [Fact]
    public void A_new_level_does_not_open_on_the_way_to_the_shower()
    {
        Open(before: stores => Needs(stores, 0.9f, 0.9f, 0.9f, 0.2f));
        Seconds(1);
        var levels = KAVRO.Home.GameEngine.GetSettingsLevel();
        levels.AddExp(levels.GetCurrentLevelNeedExp(), false);
        // Most of the two quiet seconds are over when the dog is sent off, so the level would come
        // due on the way.
        Seconds(1.5);
        WayToItem.Meet(PlayerParameterType.Hygiene);
        Seconds(4);
        Assert.Equal(ManagerType.SHOWER, Active);
    }

    [Fact]
    public void A_panel_over_a_panel_leads_back_step_by_step()
    {
        Open(before: stores => stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19));
        Seconds(1);
        Click("buttonCoins");
        var coins = Panel<PanelCoinsMore>();
        Assert.Equal(ManagerType.PanelCoinsMore, Main.GetActiveManager()!.GetManagerType());
        // The panel below is switched off while the coins are shown and must be back after
        // closing.
        Assert.False(Panel<PanelParametersMain>().IfEnable());
        Press(coins, "buttonClose");
        Seconds(2);
        // Hidden panels are searched too, so the panel has to be gone and not merely out of sight.
        Assert.Null(World.Find<PanelCoinsMore>(inactive: true));
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Assert.True(Panel<PanelParametersMain>().IfEnable());
    }

    [Fact]
    public void Escape_is_a_tap_on_the_way_out()
    {
        Open(before: stores => stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19));
        Seconds(1);
        Main.ActivateManager(ObjectReferences.tickleManager!);
        Seconds(1);
        Escape();
        Assert.Same(FreeRoam, Main.GetActiveManager());

        Click("buttonCoins");
        Seconds(1);
        Escape();
        // The panel needs time to close, unlike the tickling above, which ends within the frame of
        // the key press.
        Seconds(2);
        Assert.Null(World.Find<PanelCoinsMore>(inactive: true));
        Assert.Same(FreeRoam, Main.GetActiveManager());

        static void Escape()
        {
            // The key is let go again after one frame, so that the next call counts as a new
            // press.
            Input.PutKey(KeyName.Escape, true);
            Frames(1);
            Input.PutKey(KeyName.Escape, false);
        }
    }

    [Fact]
    public void A_moneybox_that_is_closed_at_once_stays_closed()
    {
        // With this amount stored, the moneybox opens by itself, which the next line waits for.
        Open(before: stores => stores.GetSettings<SettingsItems>().SetItem(TItem.MoneyboxGemsStorage, 60));
        Until(() => World.Find<PanelMoneybox>() != null);
        Press(World.Find<PanelMoneybox>()!, "buttonClose");
        Until(() => World.Find<PanelMoneybox>() == null);
        // Long enough for a second automatic opening to show.
        Seconds(4);
        Assert.Null(World.Find<PanelMoneybox>());
    }

    [Fact]
    public void A_moneybox_that_the_player_opens_first_does_not_open_again()
    {
        Open(before: stores =>
        {
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19);
            stores.GetSettings<SettingsItems>().SetItem(TItem.MoneyboxGemsStorage, 60);
        });
        Seconds(1);
        // The player gets there before the automatic opening, which must then not follow, neither
        // soon after closing nor four seconds later.
        Click("buttonMoneybox");
        Seconds(2);
        Press(World.Find<PanelMoneybox>()!, "buttonClose");
        Seconds(2);
        Assert.Null(World.Find<PanelMoneybox>());
        Seconds(4);
        Assert.Null(World.Find<PanelMoneybox>());
    }

    [Fact]
    public void The_settings_fold_away_by_themselves()
    {
        Open();
        Seconds(1);
        var settings = Panel<PanelSettings>();
        Click("buttonSettingsOpen");
        Seconds(3);
        Click("buttonMusic");
        // Pressing a button starts the waiting time again: 6.5 seconds after opening, but only 3.5
        // after the press, the panel is still out at -280. One second later it is back at -90.
        Seconds(3.5);
        Assert.Equal(-280, settings.Rect.AnchoredPosition.X);
        Seconds(1);
        Assert.Equal(-90, settings.Rect.AnchoredPosition.X);
        // The buttons are switched off only after the panel has had time to fold.
        Seconds(2);
        Assert.False(settings.Node.Find("buttonMusic")!.Object.Active);
        Assert.False(settings.Node.Find("buttonVibration")!.Object.Active);
    }

    static void Click(string button) => Press(World.Find<CanvasBase>()!, button);

    /// <summary>
    /// Looks for the button by name below the given component and clicks it directly, without
    /// pointer input; a name that isn't there makes the test fail.
    /// </summary>
    static void Press(Component on, string button) => on.Node.Find(button)!.Object.Get<ButtonController>()!.OnPointerClick(new());

    [Fact]
    public void No_panel_is_there_twice()
    {
        Open();
        Frames(5);
        // Panels are grouped by their exact type, hidden ones included, so a second copy fails
        // even when it can't be seen.
        Assert.All(World.All<PanelBase>(inactive: true).GroupBy(panel => panel.GetType()), panels => Assert.Single(panels));
    }
}
