/*
 * Plays the wheel of fortune, the falling coins and the rating question in a full home, from the
 * click on the card to the return to free roam. Begin opens the home and starts the chosen card,
 * and PullTo works the wheel's rope as a finger would. The tests then compare what the player
 * sees, such as the sector on top, with what the settings say was paid. Timing matters throughout,
 * since coins, card and return to free roam each follow at their own moment.
 */
using System.Reflection;
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Home;
using KAVRO.Toys;
using KAVRO.Workshop;

namespace KAVRO.Tests.Quests;

/// <summary>The wheel, the falling coins and the dog's question, each from its card.</summary>
public class TreatTests : HomeTest
{
    static T Settings<T>() where T : SettingsBase, new() =>
        Selector.GetSettings<T>();

    static int Coins => Settings<SettingsItems>().GetItem(TItem.Coins);

    static ControllerQuest Begin(TQuest tQuest)
    {
        // The counter is set before the scene opens, so the managers find it already in place when
        // they start.
        Open(20, before: stores => stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 260));
        var panel = World.Find<PanelQuests>()!;
        ManagerQuests.Running!.CreateQuestFromCheats(new(tQuest));
        var card = panel.GetQuestFirst(tQuest)!;
        // The card is activated by hand, without waiting for the pet to ask, and the emulated
        // click then starts its task.
        panel.ActivateQuest(card);
        card.ClickTaskEmulate();
        return card;
    }

    static ControllerRope PullTo(float y)
    {
        var rope = World.Find<ControllerRope>()!;
        rope.OnPointerDown(new());
        // The rope is moved between press and release, so the release finds it at the given
        // height. A lower y is a longer pull.
        rope.Rect.AnchoredPosition = rope.Rect.AnchoredPosition with { Y = y };
        rope.OnPointerUp(new());
        return rope;
    }

    [Fact]
    public void The_sector_that_stands_under_the_pointer_is_the_one_paid()
    {
        var paid = new HashSet<int>();
        var kinds = new HashSet<Type>();
        for (var pull = 0; pull < 12; pull++)
        {
            var card = Begin(TQuest.WheelOfFortune);
            Seconds(2.5);
            var before = Coins;
            var wheel = World.Find<ControllerWheelOfFortune>()!;
            // Twelve pulls spread evenly from 1259, the shortest that spins, down to 760: the last
            // is 1259 - 11 * 499 / 11.
            PullTo(1259 - pull * 499 / 11f);
            Seconds(2.5);
            // The wheel is still turning here, so nothing may have been paid yet.
            Assert.Equal(before, Coins);
            Until(() => !wheel.IfSpinning(), 2.3);

            ControllerUiBase[] sectors = [.. World.All<ControllerWheelOfFortuneGold>(), .. World.All<ControllerWheelOfFortuneToyInventory>()];
            // The pointer is above the wheel, so the sector with the greatest y is the one it
            // shows.
            var top = sectors.MaxBy(sector => sector.Node.Position.Y)!;
            Assert.Equal(2, sectors.Count(sector => sector is ControllerWheelOfFortuneToyInventory));
            kinds.Add(top.GetType());
            if (top is ControllerWheelOfFortuneGold gold)
            {
                Assert.InRange(gold.GetMoneyCount(), 5, 20);
                Assert.Equal(before + gold.GetMoneyCount(), Coins);
            }
            else if (top is ControllerWheelOfFortuneToyInventory item)
            {
                // A toy just won is the last in its slot's list. It must match the sector in kind
                // and colour, and be the one that attracts attention.
                var owned = Settings<SettingsToysInventory>().GetToyInventories(item.GetTToyInventorySlotType())[^1];
                Assert.Equal((item.GetTToyInventory(), item.GetColorIndex()), (owned.tToyInventory, owned.colorIndex));
                Assert.Equal(owned.tToyInventory, Settings<SettingsToysInventory>().GetToyInventoryAttractAttention());
                Assert.Equal(before, Coins);
            }
            Assert.True(card.IfCompleted());
            Seconds(0.6);
            // The remainder is the signed distance to the nearest multiple of 60, where a sector
            // has its middle, and borders lie 30 away. At 130 it is 10, which passes; at 145 it is
            // 25, too near the line.
            Assert.True(MathF.Abs(MathF.IEEERemainder(wheel.Node.LocalEuler.Z, 60)) < 22, "It stands on a line");
            Until(() => Main.GetActiveManager() == FreeRoam, 1.6);
            paid.Add(wheel.GetSectorIndex());
        }
        // Guards against a wheel that stops at the same place whatever the pull: twelve pulls must
        // reach four sectors or more, and both gold and toys.
        Assert.True(paid.Count >= 4);
        Assert.Equal(2, kinds.Count);
    }

    [Fact]
    public void A_sticker_sector_pays_its_parts_and_no_coins()
    {
        var card = Begin(TQuest.WheelOfFortune);
        Seconds(2.5);
        var panel = World.Find<PanelQuestWheelOfFortune>()!;
        var sector = ControllerWheelOfFortuneSticker.Build();
        panel.Node.Add(sector.Node);
        sector.SetInfo(ItemType.MIRROR, TSticker.STICKER_7, Signs.Star, Signs.Heart, 0, 5, addCount: 2);
        // no wheel deals one out by itself
        var prizes = (List<ControllerUiBase>)panel.GetType()
            .GetField("createdPrizes", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(panel)!;
        for (var i = 0; i < prizes.Count; i++)
            prizes[i] = sector;
        var before = Coins;

        PullTo(760);
        Until(card.IfCompleted, 5);
        Assert.Equal(2, Settings<SettingsSelectSticker>().GetStickerSettings(ItemType.MIRROR, TSticker.STICKER_7)!.haveParts);
        Assert.Equal(before, Coins);
    }

    [Theory]
    [InlineData(29.9f, 0)]
    [InlineData(30, 1)]
    [InlineData(329.9f, 5)]
    [InlineData(330, 0)]
    public void A_border_belongs_to_the_next_sector(float angle, int sector) =>
        Assert.Equal(sector, ControllerWheelOfFortune.SectorAt(angle));

    [Fact]
    public void A_short_pull_spins_nothing_and_the_rope_spins_only_once()
    {
        Begin(TQuest.WheelOfFortune);
        Seconds(2.5);
        var wheel = World.Find<ControllerWheelOfFortune>()!;
        // One unit short of a spin: the wheel stays still and the rope goes back to 1440. At 1259
        // it spins, and after that even a full pull to 760 does nothing.
        var rope = PullTo(1260);
        Seconds(1);
        Assert.False(wheel.IfSpinning());
        Assert.Equal(1440, rope.Rect.AnchoredPosition.Y, 0.1f);

        PullTo(1259);
        Until(() => !wheel.IfSpinning());
        PullTo(760);
        Assert.False(wheel.IfSpinning());
    }

    [Fact]
    public void All_coins_are_25_also_those_caught_after_the_end()
    {
        Begin(TQuest.CoinsFall);
        var before = Coins;
        Until(() => World.Find<ControllerCoin>() != null);
        World.Find<ControllerCoin>()!.OnPointerDown(new());
        Until(() => Main.GetActiveManager() == FreeRoam, 13);
        // One coin has been caught, worth 1, so what is left is whatever the task itself paid.
        var reward = Coins - before - 1;
        foreach (var coin in World.All<ControllerCoin>())
        {
            coin.OnPointerDown(new());
            // The second press must pay nothing. The one coin from before and those caught now
            // then make 25 in all.
            coin.OnPointerDown(new());
        }
        Assert.Equal(before + reward + 25, Coins);
        Until(() => World.Find<PanelQuestCoinsFall>() == null, 4.1);
    }

    [Fact]
    public void Untouched_coins_wait_for_the_hand_and_the_task_still_ends()
    {
        var card = Begin(TQuest.CoinsFall);
        var before = Coins;
        // The hand is still inactive, so the search has to include inactive objects.
        var hand = World.Find<PanelQuestCoinsFall>()!.Object.AllBelow<ControllerHandHelperUi>(inactive: true).Single();
        Until(hand.IfActive, 7);
        Vector2[] Places() => [.. World.All<ControllerCoin>().Select(coin => coin.Rect.AnchoredPosition)];
        var places = Places();
        // While the hand shows, the coins hang still. They must start again by themselves, as the
        // card completes within the next eight seconds with nothing caught and nothing paid.
        Seconds(7.9);
        Assert.Equal(places, Places());
        Until(card.IfCompleted, 8);
        Assert.Equal(before, Coins);
        Until(() => Main.GetActiveManager() == FreeRoam, 1.6);
    }

    [Fact]
    public void The_hand_can_come_after_the_last_coin()
    {
        var card = Begin(TQuest.CoinsFall);
        Until(() => World.Find<ControllerCoin>() != null);
        World.Find<ControllerCoin>()!.OnPointerDown(new());
        Until(card.IfCompleted, 12);
        var coin = World.Find<ControllerCoin>()!;
        // Calls for the hand after the task has ended, which pauses the coins. Catching the one it
        // points at must set the others going, or they would hang there for good.
        World.Find<PanelQuestCoinsFall>()!.ShowHelp(coin);
        coin.OnPointerDown(new());
        Assert.DoesNotContain(World.All<ControllerCoin>(), each => each.IfPaused());
    }

    [Theory]
    [InlineData("buttonApply", false)]
    [InlineData("buttonCancel", true)]
    public void The_question_is_done_when_asked_and_comes_again_until_the_answer_is_yes(string button, bool comesAgain)
    {
        // Asking is enough to complete the card, before either button is pressed.
        Assert.True(Begin(TQuest.RateUs).IfCompleted());
        Seconds(2);
        World.FindByName("PanelRateUs")!.Find(button)!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Until(() => World.Find<PanelRateUs>() == null, 2.1);

        var quests = Settings<SettingsQuests>();
        // Values for a new card mean the question can be drawn again: so after a refusal, and no
        // longer after a yes.
        Assert.Equal(comesAgain, quests.GenerateQuestValues(TQuest.RateUs, World.Find<PanelQuests>()!) != null);
    }

    [Theory]
    [InlineData("", "", true)]
    [InlineData("https://example.org", "html", false)]
    [InlineData("https://example.org", "nowhere", true)]
    public void Yes_leads_to_the_store_or_to_thanks(string service, string opens, bool isThanked)
    {
        SettingsGameEngineBase.Service = service;
        List<string> asked = [];
        // Plays a browser that opens only pages with the given ending. With "html" the first page
        // fails and the second opens, so there are no thanks; with "nowhere" both fail and the
        // thanks panel appears instead.
        App.Browse = page =>
        {
            asked.Add(page);
            return page.EndsWith(opens);
        };
        Begin(TQuest.RateUs);
        Seconds(2);
        World.FindByName("buttonApply")!.Object.Get<ButtonController>()!.OnPointerClick(new());
        // Both settings are static, so they are put back before the asserts, and a failed assert
        // doesn't pass them on to the next test.
        App.Browse = null;
        SettingsGameEngineBase.Service = "";
        Assert.True(Settings<SettingsGameEngineBase>().IfRateUsApplyClicked());
        Assert.Equal(isThanked, World.Find<PanelThankYou>() != null);
        Assert.Equal(service == "" ? [] : ["https://example.org/store/details?id=barkwell", "https://example.org/store/barkwell.html"], asked);
    }
}
