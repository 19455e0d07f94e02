/*
 * Checks the timing of the gift and what it pays when no look is left to give. Open fills the
 * purse, buys all looks and only then starts the module, whose closing action notes how long it
 * was open. The tests let time run, with or without a tap, and compare that duration with a narrow
 * range.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Customization;

public class GiftTests : SceneTest
{
    ModuleCustomizationGift gift = null!;
    SettingsItems items = null!;
    /// <summary>
    /// Stays 0 until the gift closes, so a value within the expected range also proves that it did
    /// close.
    /// </summary>
    double closedAfter;

    void Open()
    {
        var engine = OpenScene();
        items = engine.GetSelector().GetSettings<SettingsItems>();
        items.SetItem(TItem.Coins, 100);
        items.SetItem(TItem.Gems, 10);
        engine.GetSelector().GetSettings<SettingsCustomization>().BuyAllItems();
        gift = engine.Module<ModuleCustomizationGift>();
        var start = Clock.Now;
        gift.OnCloseAction += _ => closedAfter = Clock.Now - start;
    }

    static bool IfSeen(string name) => World.Find<PanelLevelUpGift>()!.Node.Find(name)!.Object.ActiveInHierarchy;

    [Fact]
    public void It_opens_and_closes_by_itself()
    {
        Open();
        // The purse held 100 coins and 10 gems. The 30 and 2 are added as soon as the module
        // starts, before the gift is seen to open.
        Assert.Equal((130, 12), (items.GetItem(TItem.Coins), items.GetItem(TItem.Gems)));
        // The money must appear between 4.4 and 4.6 seconds after the start.
        Seconds(4.4);
        Assert.False(IfSeen("moneyGift"));
        Seconds(0.2);
        Assert.True(IfSeen("moneyGift"));
        Seconds(3);
        Assert.InRange(closedAfter, 6.95, 7.1);
        gift.Destroy();
        // The panel outlives Destroy while its backdrop fades, so it is looked for after the fade
        // and a margin of 0.2 seconds.
        Seconds(UiBackdrop.FadeOutSeconds + 0.2);
        Assert.Null(World.Find<PanelLevelUpGift>());
    }

    [Fact]
    public void A_tap_opens_it_at_once_and_further_taps_change_nothing()
    {
        Open();
        Seconds(1);
        gift.ListenerGiftClickAction();
        Seconds(2);
        // This tap comes 3 seconds after the start. The gift must still close at about 4, that is
        // 3 seconds after the first tap, and the coins must stay at 130 and not become 160.
        gift.ListenerGiftClickAction();
        Seconds(1.2);
        Assert.InRange(closedAfter, 3.95, 4.1);
        Assert.Equal(130, items.GetItem(TItem.Coins));
    }
}
