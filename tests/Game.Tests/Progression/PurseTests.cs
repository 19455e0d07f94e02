/*
 * Drives the panels that show and sell coins, gems and the moneybox, and compares what the player
 * sees with what is stored. The constructor opens a scene and fills the purse with 50 coins and 20
 * gems, and the amounts expected later are counted from there. A test opens a panel, changes the
 * items or clicks a button, lets time pass with Seconds or Frames and reads the labels again.
 * Part, Text and Click find things by node name, so a renamed node breaks the tests that use it.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Progression;

public class PurseTests : SceneTest
{
    readonly TestEngine engine;
    readonly SettingsItems items;
    readonly SettingsLevel levels;
    readonly SettingsQuests quests;

    public PurseTests()
    {
        engine = OpenScene();
        items = engine.GetSelector().GetSettings<SettingsItems>();
        levels = engine.GetSelector().GetSettings<SettingsLevel>();
        quests = engine.GetSelector().GetSettings<SettingsQuests>();
        // Lies beyond the 11 at which the level bar is expected to show all its parts, so a test
        // that sets no number of its own starts with the first quests done.
        quests.SetQuestSid(-1, 19);
        items.SetItem(TItem.Coins, 50);
        items.SetItem(TItem.Gems, 20);
    }

    /// <summary>
    /// Lets two seconds pass after enabling, so that a test starts from a panel at rest. A test
    /// that must set something before the panel is enabled has to add it itself.
    /// </summary>
    T Open<T>() where T : PanelBase
    {
        var panel = Canvas.AddPanel<T>()!;
        panel.Enable();
        Seconds(2);
        return panel;
    }

    /// <summary>
    /// Throws with the missing name, so that a renamed node is told at once and not by a null
    /// reference further on.
    /// </summary>
    static SceneNode Part(PanelBase panel, string name) => panel.Node.FindChildByName(name, false) ?? throw new ArgumentException($"no {name}");
    /// <summary>
    /// Looks for the label in a child of the part and, where there is no such child, takes the text
    /// on the part itself. So one call serves buttons and bare labels.
    /// </summary>
    static string Text(PanelBase panel, string name, string part = "itemText") => (Part(panel, name).FindChildByName(part, false) ?? Part(panel, name)).Object.Get<UiText>()!.Text;

    static void Click(PanelBase panel, string name)
    {
        // Calls the button's handler directly and not by way of Input, so a click here proves
        // nothing about whether a tap would reach the button.
        Part(panel, name).Object.Get<ButtonController>()!.OnPointerClick(new());
        Frames(1);
    }

    // --- counters

    [Fact]
    public void A_counter_waits_for_the_coins_and_ends_on_the_newest_amount()
    {
        var bar = Open<PanelLevel>();
        items.AddItem(TItem.Coins, 100);
        Seconds(0.4);
        // The number holds still at first: 0.4 s after the gain the old 50 stands, and at 0.9 s
        // the counter must be on its way between 50 and 150.
        Assert.Equal("50", Text(bar, "buttonCoins"));
        Seconds(0.5);
        Assert.InRange(int.Parse(Text(bar, "buttonCoins")), 51, 149);
        // Two changes meet a counter that is already running. It must end on 50 + 100 + 7 - 60 =
        // 97 and not on one of the amounts between.
        items.AddItem(TItem.Coins, 7);
        items.SpendItem(TItem.Coins, 60);
        Seconds(2);
        Assert.Equal("97", Text(bar, "buttonCoins"));
        // back to the number that is still shown
        items.AddItem(TItem.Coins, 30);
        // No time passes between the gain and the spending, so the target is again the 97 on show.
        // The counter must not stay on 127.
        items.SpendItem(TItem.Coins, 30);
        Seconds(3);
        Assert.Equal("97", Text(bar, "buttonCoins"));
    }

    [Fact]
    public void A_hidden_panel_shows_the_new_amount_when_it_comes_back()
    {
        var bar = Open<PanelLevel>();
        bar.Disable();
        Seconds(2);
        items.AddItem(TItem.Coins, 100);
        // The label of a disabled panel keeps its old number. Enabling must bring 150 at once, for
        // no time passes before the next check.
        Assert.Equal("50", Text(bar, "buttonCoins"));
        bar.Enable();
        Assert.Equal("150", Text(bar, "buttonCoins"));
    }

    // --- the level bar

    [Theory]
    [InlineData(0, false, false, false)]
    [InlineData(4, true, false, false)]
    [InlineData(7, true, true, false)]
    [InlineData(11, true, true, true)]
    public void The_bar_shows_what_the_first_quests_have_led_to(int quest, bool level, bool coins, bool moneybox)
    {
        // Must come before Open, for the panel is to find the number when it is enabled. Each of
        // the three flags stands for two parts: the second, for instance, for coins and gems.
        quests.SetQuestSid(-1, quest);
        var bar = Open<PanelLevel>();
        // A part in view has an anchored X above 0; a hidden one is pushed out to the left.
        bool Seen(string name) => ((UiRect)Part(bar, name)).AnchoredPosition.X > 0;
        Assert.Equal((level, level, coins, coins, moneybox, moneybox), (Seen("buttonShowLevels"), Seen("expProgressBar"),
            Seen("buttonCoins"), Seen("buttonGems"), Seen("buttonBuyStars"), Seen("buttonMoneybox")));
        // Position plus right edge must stay below 455 for the parts in view, or the shift that
        // hides a part would leave a strip of it on the screen.
        foreach (var element in (string[])["buttonShowLevels", "expProgressBar", "buttonCoins", "buttonGems", "buttonBuyStars", "buttonMoneybox"])
            Assert.True(!Seen(element) || ((UiRect)Part(bar, element)).AnchoredPosition.X + ((UiRect)Part(bar, element)).Max.X < 455, $"{element} would look out when hidden");
    }

    /// <summary>The islands have the moneybox farther to the right: put aside, it is still on the screen.</summary>
    [Theory]
    [InlineData(10, "buttonMoneybox", false, false)]
    [InlineData(11, "buttonMoneybox", false, true)]
    [InlineData(11, "buttonShowLevels", false, false)]
    [InlineData(11, "buttonShowLevels", true, true)]
    public void Only_what_is_seen_and_answers_takes_taps(int quest, string button, bool isRoadOpen, bool takesTaps)
    {
        quests.SetQuestSid(-1, quest);
        var bar = Canvas.AddPanel<PanelLevel>()!;
        // The view state is set before Enable, which is why the helper Open is not used here.
        bar.SetViewState(PanelLevel.ViewState.JourneyScene);
        bar.Enable();
        // The level button answers only when someone listens for it: at quest 11 it is in view in
        // both cases, but without a handler a tap finds nothing there.
        if (isRoadOpen)
            bar.OnActionShowLevel += () => { };
        Seconds(3);
        var pixel = KAVRO.Play.Finder.PixelOf(Part(bar, button));
        // The pixel has to be on the screen in every case, or a tap that finds nothing would only
        // prove that it went past the edge.
        Assert.InRange(pixel.X, 0, Screen.Width);
        Assert.Equal(takesTaps, Input.At(pixel) != null);
    }

    [Fact]
    public void The_old_level_stands_and_the_bar_is_full_until_the_road_was_seen()
    {
        levels.SetCurrentLevel(3);
        // Reads the need anew on each turn, since it belongs to the level just reached. Afterwards
        // the stored level is 5 and two level-ups wait.
        for (var i = 0; i < 2; i++)
            levels.AddExp(levels.GetCurrentLevelNeedExp(), false);
        var bar = Open<PanelLevel>();
        var fill = Part(bar, "expProgressBarForeground").Object.Get<UiImage>()!;
        // The label shows the stored level less those waiting, 5 - 2 = 3, with a full bar. Each
        // reduction moves it on by one, and only with none left does the bar show the real
        // experience, which is 0.
        Assert.Equal(("3", 1), (Text(bar, "textLevel"), fill.FillAmount));
        levels.ReduceLevelUpAction();
        Seconds(2);
        Assert.Equal(("4", 1), (Text(bar, "textLevel"), fill.FillAmount));
        levels.ReduceLevelUpAction();
        Seconds(2);
        Assert.Equal(("5", 0), (Text(bar, "textLevel"), fill.FillAmount));
    }

    [Fact]
    public void A_point_won_shows_a_hidden_bar_for_two_seconds()
    {
        var bar = Open<PanelLevel>();
        bar.ActivateState(PanelLevel.State.Hidden, 0);
        Seconds(1);
        var level = (UiRect)Part(bar, "buttonShowLevels");
        Assert.True(level.AnchoredPosition.X < 0);
        bar.ActionAddExp(0.5f);
        Seconds(1.9);
        // 1.9 s after the call the level is still out while the coins stay hidden, so only the
        // part that the point concerns may come back.
        Assert.True(level.AnchoredPosition.X > 0 && ((UiRect)Part(bar, "buttonCoins")).AnchoredPosition.X < 0);
        var asked = 0;
        bar.OnActionShowLevel += () => asked++;
        Click(bar, "buttonShowLevels");
        Seconds(2);
        Assert.True(level.AnchoredPosition.X < 0);
        bar.ActivateState(PanelLevel.State.Default, 0);
        Click(bar, "buttonShowLevels");
        // The button was clicked twice with the handler attached, once while it was out for the
        // point alone and once in the default state. Only one request may come of it.
        Assert.Equal(1, asked);
    }

    // --- offers

    [Fact]
    public void A_pack_costs_its_gems_or_is_red_and_asks_for_more()
    {
        // The pack Coins1 is sold by the button pack2Button, and the place reported is named after
        // the button, so the two numbers differ.
        var pack = engine.GetSelector().GetSettings<SettingsPrices>().GetPackForGems(SettingsPrices.PackForGemsType.Coins1)!;
        var panel = Open<PanelCoinsMore>();
        var asked = new List<TAnalyticsOpenPlace>();
        panel.OnActionGemsMore += asked.Add;
        var coins = items.GetItem(TItem.Coins);
        // One gem short of the price: the click must leave both amounts alone and ask for more
        // gems instead.
        items.SetItem(TItem.Gems, pack.price - 1);
        Click(panel, "pack2Button");
        Assert.Equal((coins, pack.price - 1), (items.GetItem(TItem.Coins), items.GetItem(TItem.Gems)));
        Assert.Equal([TAnalyticsOpenPlace.PanelCoinsMore_NotEnough_Pack2], asked);
        // Single also makes sure that the price is the only text on the button.
        var price = Part(panel, "pack2Button").Object.AllBelow<UiText>().Single();
        Assert.Equal(Palette.Alarm.Top, price.Colour);
        items.AddItem(TItem.Gems, 1);
        // The colour has to follow the new amount within a frame, without the panel being opened
        // again.
        Frames(1);
        Assert.Equal(Colour.White, price.Colour);
        Click(panel, "pack2Button");
        Assert.Equal((coins + pack.addAmount, 0), (items.GetItem(TItem.Coins), items.GetItem(TItem.Gems)));
        // Still the one request from the first click: a purchase that succeeds must not ask for
        // gems.
        Assert.Single(asked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // a wide screen that the player sees upright
    public void Offers_can_be_closed_on_a_wide_screen(bool turned)
    {
        // The size is set before the new scene is opened, so that the panels are laid out on a
        // wide screen from the start.
        Screen.Width = 1920;
        Screen.Height = 1080;
        Screen.Turned = turned;
        try
        {
            OpenScene();
            foreach (var panel in (PanelOffer[])[Open<PanelCoinsMore>(), Open<PanelGemsMore>(), Open<PanelMoneybox>()])
            {
                panel.SetView(PanelOffer.ViewState.Horizontal);
                var close = (UiRect)Part(panel, "buttonClose");
                // Two opposite corners are enough for the whole button. In canvas units measured
                // from the middle, half of 1920 is 960 and half of 1080 is 540.
                foreach (var corner in (Vector2[])[close.Min, close.Max])
                {
                    var place = Canvas.Node.ToLocal(close.ToWorld(new(corner, 0)));
                    Assert.True(MathF.Abs(place.X) <= 960 && MathF.Abs(place.Y) <= 540, $"{panel}: {place}");
                }
            }
        }
        finally
        {
            // The screen is shared by all tests, so it is put back even when a check throws.
            Screen.Width = 1080;
            Screen.Height = 1920;
            Screen.Turned = false;
        }
    }

    // --- the moneybox

    [Fact]
    public void Waiting_gems_go_in_and_a_tap_on_a_ready_moneybox_pays_them_out()
    {
        items.SetItem(TItem.MoneyboxGems, 70);
        items.SetItem(TItem.MoneyboxGemsStorage, 20);
        var panel = Open<PanelMoneybox>();
        // Opening the panel is enough to move the waiting gems: 70 + 20 = 90, and nothing waits
        // any more.
        Assert.Equal((90, 0), (items.GetItem(TItem.MoneyboxGems), items.GetItem(TItem.MoneyboxGemsStorage)));
        Click(panel, "buttonMoneybox");
        // 90 gems are not yet enough to be paid out, so the tap changes nothing.
        Assert.Equal((90, 20), (items.GetItem(TItem.MoneyboxGems), items.GetItem(TItem.Gems)));
        items.AddItem(TItem.MoneyboxGemsStorage, 12);
        Seconds(1);
        Click(panel, "buttonMoneybox");
        // 12 more make 102, which is enough. The second tap comes right after the first and must
        // not pay again: 20 + 102 = 122 gems.
        Click(panel, "buttonMoneybox");
        Assert.Equal((0, 122), (items.GetItem(TItem.MoneyboxGems), items.GetItem(TItem.Gems)));
        Seconds(3);
        Assert.Equal(("0", "122"), (Text(panel, "moneyboxLabel"), Text(panel, "buttonGems")));
    }

    [Fact]
    public void A_full_moneybox_takes_no_more()
    {
        var full = engine.GetSelector().GetSettings<SettingsMoneybox>().GetGemsMaxValue();
        items.SetItem(TItem.MoneyboxGems, full - 5);
        items.SetItem(TItem.MoneyboxGemsStorage, 12);
        Open<PanelMoneybox>();
        // There is room for 5 of the 12 gems. The other 7 are dropped and do not go on waiting.
        Assert.Equal((full, 0), (items.GetItem(TItem.MoneyboxGems), items.GetItem(TItem.MoneyboxGemsStorage)));
        items.SetItem(TItem.MoneyboxGemsStorage, 12);
        Seconds(1);
        // Here the panel is already open and there is no room at all, so all 12 are dropped.
        Assert.Equal((full, 0), (items.GetItem(TItem.MoneyboxGems), items.GetItem(TItem.MoneyboxGemsStorage)));
    }
}
