/*
 * Checks what the player sees after finding a secret on an island, and what the small map gives
 * away. The tests open the island through the base class, act on the live scene, let simulated
 * time run and then read panels and saved settings. Find stands in for a pickup, so no walking is
 * needed.
 */
using KAVRO.Customization;
using KAVRO.Journey;
using KAVRO.Progression;
using static KAVRO.Journey.PanelJourneySecretPickedUp;

namespace KAVRO.Tests.Journey;

public class IslandPanelTests : IslandTest
{
    static PanelJourneySecretPickedUp Card =>
        World.Find<CanvasInterface>()!.GetPanel<PanelJourneySecretPickedUp>()!;

    static void Find(GiftType giftType)
    {
        Card.Enable();
        Card.SetGiftType(giftType);
    }

    [Fact]
    public void Sticker_parts_come_one_or_two_at_a_time_and_coins_once_no_sticker_lacks_any()
    {
        // The scene has to be open first, because both the card and its sticker settings are
        // looked up in it.
        Open(0);
        var stickers = Card.GetSelector().GetSettings<SettingsSelectSticker>();
        var items = Saved<SettingsItems>();
        var coins = items.GetItem(TItem.Coins);
        var sticker = stickers.GetStickersForWardrobe().First(row => !row.bought);
        // With three parts needed the finds give 2, then the 1 still missing, and the third has to
        // pay coins.
        sticker.needParts = 3;
        Find(GiftType.Puzzle);
        Assert.Equal(2, sticker.haveParts);
        Find(GiftType.Puzzle);
        Assert.Equal(3, sticker.haveParts);
        Assert.Equal(coins, items.GetItem(TItem.Coins));
        Find(GiftType.Puzzle);
        Assert.InRange(Saved<SettingsItems>().GetItem(TItem.Coins) - coins, 5, 19);
    }

    [Fact]
    public void A_second_find_keeps_the_card_up_for_its_own_four_seconds()
    {
        Open(0);
        Find(GiftType.Money);
        Seconds(3);
        Find(GiftType.Money);
        // Six seconds after the first find but three after the second, so a timer left over from
        // the first would have closed the card by now.
        Seconds(3);
        Assert.True(Card.Object.Active);
        Seconds(1.2);
        Assert.False(Card.Object.Active);
    }

    [Fact]
    public void The_small_map_shows_what_was_seen_around_the_dog_and_gives_no_secret_away()
    {
        const int chest = 27;
        const int stump = 26;
        Open(0, sid: 39);
        World.Find<ButtonJourneyMiniMap>()!.TapByKey();
        Seconds(1);
        var cells = World.All<ControllerTileUi>().ToDictionary(cell => cell.GetSid());
        Assert.Equal(Store.GetTilesExploredList(Islands, 0).Order(), cells.Keys.Order());
        // One image is the bare tile. The stump has a second one for what stands on it, while the
        // chest must look like empty ground.
        Assert.Single(cells[chest].Object.AllBelow<UiImage>());
        Assert.Equal(2, cells[stump].Object.AllBelow<UiImage>().Count);
        Assert.Equal(new(450, -75), cells[39].Rect.AnchoredPosition);
        // The exact opposite of the cell's own position, which puts the dog's tile in the middle
        // of the map.
        Assert.Equal(new(-450, 75), cells[39].Node.Parent!.Parent!.LocalPosition.AsVector2());
    }
}
