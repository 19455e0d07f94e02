/*
 * Checks the store of items: earning and spending, listeners, unlimited mode, and steps that grow
 * back with time. The constructor takes the store from a first scene, and NextScene opens another
 * to see what was kept. Time is moved by jumping the clock, and expected values come mostly from
 * the restore rule, so its numbers can be tuned without touching most of these tests.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class ItemsTests : SceneTest
{
    const TItem Steps = TItem.StepsGamesBase;

    readonly SettingsItems items;
    readonly SettingsItems.ItemsRestore rule;

    public ItemsTests()
    {
        items = NextScene();
        rule = items.GetItemsRestore(Steps)!;
    }

    SettingsItems NextScene() => OpenScene().GetSelector().GetSettings<SettingsItems>();
    static void Minutes(double minutes) => Clock.Jump(TimeSpan.FromMinutes(minutes));

    [Fact]
    public void A_new_player_can_buy_a_meal_and_play_everything()
    {
        Assert.InRange(items.GetItem(TItem.Coins), 15, 100);
        Assert.True(items.GetItem(TItem.QuestsCanComplete) > 22);
        // Steps are found by their names, so a new kind that follows the pattern is covered
        // without a change here.
        foreach (var steps in SettingsBase.GetAllKeys<TItem>().Where(item => item.ToString().StartsWith("Steps") && item.ToString().EndsWith("Base")))
            Assert.Equal(items.GetItemsRestore(steps)!.amountMax, items.GetItem(steps));
        // Items that don't grow back have no rule; OfType drops those nulls.
        Assert.All(SettingsBase.GetAllKeys<TItem>().Select(items.GetItemsRestore).OfType<SettingsItems.ItemsRestore>(),
            rule => Assert.InRange(rule.restoreInMinutes, 1, 10));
    }

    [Fact]
    public void What_is_earned_and_spent_is_there_in_the_next_scene()
    {
        var start = items.GetItem(TItem.Coins);
        items.AddItem(TItem.Coins, 5);
        items.SpendItem(TItem.Coins, 2);
        Assert.Equal(start + 3, NextScene().GetItem(TItem.Coins));
        // Spells out the stored key, the settings name followed by the item, and the amount as
        // text. If either changed, amounts saved before would no longer be found.
        Assert.Equal((start + 3).ToString(), PrefsObject.GetInstance().GetPref("KAVRO.Mossgroves.Settings.SettingsItemsCoins", "", true));
        Assert.True(items.IfEnough(TItem.Coins, start + 3) && !items.IfEnough(TItem.Coins, start + 4));
        // The sum stops at the largest int and doesn't wrap round to a negative amount.
        items.AddItem(TItem.Coins, int.MaxValue);
        Assert.Equal(int.MaxValue, items.GetItem(TItem.Coins));
    }

    [Fact]
    public void Listeners_hear_newest_first_and_may_leave()
    {
        var heard = new List<string>();
        void First(TItem item, int amount, int change) => heard.Add($"first {item} {amount} {change}");
        void Second(TItem item, int amount, int change)
        {
            heard.Add($"second {amount}");
            items.OnActionItemsAmountChangeRemove(item, Second);
        }
        items.SetItem(TItem.Gems, 4);
        items.OnActionItemsAmountChangeAdd(TItem.Gems, First);
        items.OnActionItemsAmountChangeAdd(TItem.Gems, Second);
        // Only 4 are there, so the amount ends at 0, yet listeners hear the -10 that was asked
        // for. Second leaves during this call, which must not keep First from being told. SetItem
        // tells nobody, so the next entry is the 8 after AddItem.
        items.SpendItem(TItem.Gems, 10);
        items.SetItem(TItem.Gems, 7);
        items.AddItem(TItem.Gems, 1);
        Assert.Equal(["second 0", "first Gems 0 -10", "first Gems 8 1"], heard);
    }

    [Fact]
    public void Nothing_is_spent_in_unlimited_mode()
    {
        items.SetUnlimitedMode(Steps, 5);
        items.SpendItem(Steps, 1);
        Assert.Equal(rule.amountMax, items.GetItem(Steps));
        // The mode lasts exactly its five minutes: at the end of them spending counts again.
        Minutes(5);
        items.SpendItem(Steps, 1);
        Assert.Equal(rule.amountMax - 1, items.GetItem(Steps));
        items.SetUnlimitedMode(Steps, 5);
        items.DeleteUnlimitedMode(Steps);
        Assert.False(items.IfUnlimitedMode(Steps));
    }

    // --- growing back, over days and closed games

    [Fact]
    public void Steps_grow_back_while_the_game_is_closed_and_never_above_the_most()
    {
        items.SpendItem(Steps, 4);
        Minutes(rule.restoreInMinutes - 1);
        // Spending nothing must not start the wait afresh, so one minute is still left.
        items.SpendItem(Steps, 0);
        Assert.Equal(60, items.RestoreItemGetSecondsLeft(Steps));
        Minutes(rule.restoreInMinutes + 1.5);
        var next = NextScene();
        // In all two waits and half a minute have passed: 1 left of 5 plus 2 is 3, and the next
        // step is 30 seconds under way.
        Assert.Equal((3, rule.restoreInMinutes * 60 - 30), (next.GetItem(Steps), next.RestoreItemGetSecondsLeft(Steps)));
        Minutes(3 * 24 * 60);
        next = NextScene();
        Assert.Equal((rule.amountMax, 0), (next.GetItem(Steps), next.RestoreItemGetSecondsLeft(Steps)));
        // With the amount full, the stored start of growth is removed too.
        Assert.False(next.IfHas(SettingsItems.Key.RestoreItem, Steps.ToString()));
    }

    [Fact]
    public void A_clock_set_back_does_not_stop_them()
    {
        items.SpendItem(Steps, 3);
        Minutes(-2 * 365 * 24 * 60);
        // A start that now lies in the future counts as a fresh one, so a whole wait is left, not
        // two years.
        Assert.Equal(rule.restoreInMinutes * 60, items.RestoreItemGetSecondsLeft(Steps));
        Minutes(rule.restoreInMinutes);
        Assert.Equal(rule.amountMax - 2, items.GetItem(Steps));
    }

    [Fact]
    public void They_grow_back_after_the_year_2038()
    {
        // Seconds since 1970 no longer fit a signed 32-bit number by then.
        Clock.Hold(new(2040, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        items.SpendItem(Steps, 2);
        Minutes(rule.restoreInMinutes);
        Assert.Equal(rule.amountMax - 1, NextScene().GetItem(Steps));
    }

    /// <summary>An amount and the second in which its growth began, as a damaged save may hold them.</summary>
    [Theory]
    [InlineData("0", "?!")]
    [InlineData("0", "")]
    [InlineData("0", null)]
    [InlineData("-7", null)]
    [InlineData("-7", "-7")]
    [InlineData("0", "1e300")]
    public void What_has_run_out_grows_back_whatever_is_stored(string amount, string? start)
    {
        const string settings = "KAVRO.Mossgroves.Settings.SettingsItems";
        PrefsObject.GetInstance().SetPref($"{settings}{Steps}", amount, true);
        // Null leaves the start unwritten, which is a different case from an empty or unreadable
        // one.
        if (start != null)
            PrefsObject.GetInstance().SetPref($"{settings}RestoreItem{Steps}", start, true);
        // Whatever was stored, the amount must be within its range at once, and at least 1 after a
        // single wait.
        Assert.InRange(NextScene().GetItem(Steps), 0, rule.amountMax);
        Minutes(rule.restoreInMinutes);
        Assert.InRange(NextScene().GetItem(Steps), 1, rule.amountMax);
    }

    [Fact]
    public void What_the_player_has_more_than_the_most_stays()
    {
        items.SetItem(Steps, rule.amountMax + 3);
        items.SpendItem(Steps, 1);
        Minutes(600);
        // Above the most nothing grows and nothing is cut off: 3 over less 1 spent stays at 2
        // over, even after ten hours.
        Assert.Equal(rule.amountMax + 2, items.GetItem(Steps));
    }
}
