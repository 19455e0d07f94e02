/*
 * Pins down the arithmetic of experience, levels and the moneybox, straight on the settings and
 * without opening a panel. The constructor opens a scene and takes four settings from one
 * selector, so that what a test sets in one shows its effect in another: the quest number in
 * quests decides whether AddExp puts gems into items. State bundles the level, the experience
 * within it and the level-ups still waiting, so one comparison covers all three.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class LevelTests : SceneTest
{
    readonly SettingsLevel levels;
    readonly SettingsItems items;
    readonly SettingsQuests quests;
    readonly SettingsMoneybox moneybox;

    public LevelTests()
    {
        var selector = OpenScene().GetSelector();
        (levels, items) = (selector.GetSettings<SettingsLevel>(), selector.GetSettings<SettingsItems>());
        (quests, moneybox) = (selector.GetSettings<SettingsQuests>(), selector.GetSettings<SettingsMoneybox>());
    }

    (int Level, int Exp, int Pending) State => (levels.GetCurrentLevel(), levels.GetCurrentLevelExp(), levels.GetLevelUpAction());

    [Fact]
    public void The_first_quests_raise_one_level_at_a_time()
    {
        // each quest pays 2; the third fills the level up
        levels.AddExp(6, true);
        Assert.Equal((1, 6, 0), State);
        // Pays exactly what is missing, so level 2 must start at 0 with one level-up waiting.
        levels.AddExp(levels.GetCurrentLevelNeedExp() - levels.GetCurrentLevelExp(), false);
        Assert.Equal((2, 0, 1), State);
        levels.AddExp(4, true);
        // Four points are enough to leave level 2 but not level 3.
        Assert.InRange(levels.GetCurrentLevel(), 3, 3);
    }

    [Fact]
    public void One_large_gain_carries_over_several_levels()
    {
        // Adds up the needs of levels 1 and 2 by stepping to level 2 and back. The one point on
        // top must then be all that is left at level 3, with two level-ups waiting.
        var needs = levels.GetCurrentLevelNeedExp();
        levels.SetCurrentLevel(2);
        needs += levels.GetCurrentLevelNeedExp();
        levels.SetCurrentLevel(1);
        levels.AddExp(needs + 1, false);
        Assert.Equal((3, 1, 2), State);
        levels.ReduceLevelUpAction();
        levels.ReduceLevelUpAction();
        // Only two level-ups wait; the third call must not leave the count in a state that reads
        // as another one.
        levels.ReduceLevelUpAction();
        Assert.False(levels.HasLevelUpAction());
    }

    [Fact]
    public void The_last_level_is_50_and_gathers_experience_without_end()
    {
        levels.SetCurrentLevel(50);
        levels.AddExp(20_000, false);
        // 20,000 points are more than twice the 9999 that the last level gives as its need, and
        // still they are kept whole and no level-up is noted.
        Assert.Equal((50, 20_000, 0), State);
        Assert.Equal((true, 9999), (levels.IfCurrentLevelMax(), levels.GetCurrentLevelNeedExp()));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-3, 1)]
    [InlineData(51, 50)]
    public void There_is_no_level_beyond_the_table(int set, int expected)
    {
        // Numbers outside 1 to 50 are moved to the nearer end: -3 becomes 1 and 51 becomes 50.
        levels.SetCurrentLevel(set);
        Assert.Equal(expected, levels.GetCurrentLevel());
        // Stores the number directly under its key instead of through SetCurrentLevel, so the need
        // has to be found for a level outside the table as well.
        levels.SetPref(SettingsLevel.Key.CURRENT_LEVEL, set);
        Assert.InRange(levels.GetCurrentLevelNeedExp(), 1, 9999);
    }

    [Theory]
    [InlineData(int.MinValue)]
    [InlineData(int.MaxValue)]
    public void A_damaged_count_of_experience_keeps_nobody_from_rising(int stored)
    {
        // At int.MaxValue a plain sum would overflow, and from int.MinValue the player would have
        // to earn two thousand million points first. From both, one full need must lift him by one
        // or two levels.
        levels.SetCurrentLevelExp(stored);
        levels.AddExp(levels.GetCurrentLevelNeedExp(), false);
        Assert.InRange(levels.GetCurrentLevel(), 2, 3);
        levels.SetCurrentLevel(50);
        levels.SetCurrentLevelExp(stored);
        levels.AddExp(1, false);
        // The last level is tried apart, because experience piles up there: a point added to
        // int.MaxValue must not turn the sum negative.
        Assert.InRange(levels.GetCurrentLevelExp(), 1, int.MaxValue);
    }

    [Fact]
    public void A_reset_forgets_every_level_up_to_the_last()
    {
        levels.SetCurrentLevel(50);
        levels.AddExp(9, false);
        levels.Reset();
        Assert.Equal((1, 0, 0), State);
        // The 9 points were gathered at level 50, so only a return to that level shows whether the
        // reset has cleared them.
        levels.SetCurrentLevel(50);
        Assert.Equal(0, levels.GetCurrentLevelExp());
    }

    /// <summary>
    /// Three points set 12 gems aside, four for each, but only at quest number 11 and with the
    /// second argument of AddExp true. Quest 10 or a false gives none.
    /// </summary>
    [Theory]
    [InlineData(10, true, 0)]
    [InlineData(11, true, 12)]
    [InlineData(11, false, 0)]
    public void Experience_sets_gems_aside_once_the_first_quests_are_done(int quest, bool share, int gems)
    {
        quests.SetQuestSid(-1, quest);
        levels.AddExp(3, share);
        Assert.Equal(gems, items.GetItem(TItem.MoneyboxGemsStorage));
    }

    [Fact]
    public void The_moneybox_shows_its_last_picture_only_when_full()
    {
        int ready = moneybox.GetGemsMinValue(), full = moneybox.GetGemsMaxValue();
        // Both limits count as reached at the exact number: one gem less than the minimum is not
        // ready, one less than the maximum not full.
        Assert.Equal((false, true, false, true), (moneybox.IfReady(ready - 1), moneybox.IfReady(ready), moneybox.IfFull(full - 1), moneybox.IfFull(full)));
        // The pictures run from 0 to 5, and twice the maximum still gives 5. The last gem matters:
        // one short of full must show 3 or 4.
        Assert.Equal([0, 5, 5], [moneybox.GetImageIndex(0), moneybox.GetImageIndex(full), moneybox.GetImageIndex(full * 2)]);
        Assert.NotEqual(moneybox.GetImageIndex(ready - 2), moneybox.GetImageIndex(ready));
        Assert.InRange(moneybox.GetImageIndex(full - 1), 3, 4);
        Assert.Equal([0, 33, 100], [moneybox.GetFillPercent(0), moneybox.GetFillPercent(ready), moneybox.GetFillPercent(full)]);
    }

    [Fact]
    public void Bought_experience_never_pays_for_itself()
    {
        var prices = OpenScene().GetSelector().GetSettings<SettingsPrices>();
        // Skip(1) leaves out the first key of the enum. A key without a pack fails as well,
        // because null compared with 0 is false.
        foreach (var type in SettingsBase.GetAllKeys<SettingsPrices.PackForGemsType>().Skip(1))
            Assert.True(prices.GetPackForGems(type)?.price > 0, $"no price for {type}");
        foreach (var type in SettingsBase.GetAllKeys<SettingsPrices.PackForAdsType>().Skip(1))
            Assert.True(prices.GetPackForAds(type)?.addAmount > 0, $"nothing for {type}");
        quests.SetQuestSid(-1, 11);
        var pack = prices.GetPackForGems(SettingsPrices.PackForGemsType.StarsAdditional1)!;
        levels.AddExp(pack.addAmount, true);
        // If the gems set aside by a bought pack reached its price, the player could buy
        // experience with them again and again.
        Assert.True(items.GetItem(TItem.MoneyboxGemsStorage) < pack.price);
    }
}
