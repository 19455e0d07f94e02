using KAVRO.Customization;
using KAVRO.Home;
using KAVRO.Pet;

namespace KAVRO.Tests.Home;

/// <summary>The rule for what is on the screen, as a table: one line for each thing that can be going on.</summary>
public class HudTests
{
    // n needs, l level bar (L with buttons, e experience), c custom home, t toys, w wishes and settings, q quests (f food only),
    // x taps, s sliding, g guest panel, a activities, h hand

    [Theory]
    [InlineData(true, TCustomization.None, 5, "L s g")]
    [InlineData(false, TCustomization.Kitchen, 5, "c h")]
    [InlineData(false, TCustomization.Player, 5, "h WARDROBE")]
    [InlineData(false, TCustomization.None, 2, "n L w q a")]
    [InlineData(false, TCustomization.None, 3, "n L c t w q x s a")]
    public void In_free_roam(bool isGuest, TCustomization gift, int level, string shown) =>
        Assert.Equal(shown, Write(HudRule.InFreeRoam(isGuest, gift, level)));

    [Theory]
    [InlineData("SHOWER BED TOILET", "n")]
    [InlineData("DINNER_TABLE", "n f")]
    [InlineData("ModuleQuestCoinsFall", "l")]
    [InlineData("ModuleQuestRateUs", "q")]
    [InlineData("PanelInfoEvents PanelInfoGames PanelInfoJourney PanelInfoOnline PanelInfoGuests", "L a")]
    [InlineData("PanelToysInfoList", "e")]
    [InlineData("ToyAttack", "s g")]
    [InlineData("ToysListAttractAttentionManager", "t h")]
    [InlineData("DEFAULT CUSTOMIZATION LEVEL_UP MINIGAME START_GAME WARDROBE MIRROR FRIDGE PLAYER_INTERACTION TICKLE PAT_A_CAKE FOOTBALL CAROUSEL "
        + "EMPTY_MANAGER GUEST_HIKING QUEST_EVENT CUSTOMIZATION_GIFT_MANAGER ModuleQuestWheelOfFortune PanelCoinsMore PanelGemsMore PanelMoneybox", "")]
    public void While_something_else_is_active(string types, string shown) =>
        Assert.All(types.Split(' '), type => Assert.Equal(shown, Write(HudRule.In(Enum.Parse<ManagerType>(type)))));

    static string Write(HudRow row) => string.Join(' ', new[]
    {
        row.Needs ? "n" : "",
        row.Level switch { LevelBar.Shown => "l", LevelBar.WithButtons => "L", LevelBar.Experience => "e", _ => "" },
        row.CustomHome ? "c" : "", row.ToysButtons ? "t" : "", row.Wishes ? "w" : "",
        row.Quests switch { QuestCards.All => "q", QuestCards.Food => "f", _ => "" },
        row.Taps ? "x" : "", row.Sliding ? "s" : "", row.GuestPanel ? "g" : "", row.Activities ? "a" : "", row.Hand ? "h" : "",
        row.OnlyItem == ItemTypes.ItemType.NONE ? "" : $"{row.OnlyItem}",
    }.Where(part => part != ""));
}
