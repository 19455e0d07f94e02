/*
 * Runs the choice between two chests. ResetTreasureChests clears the last round, draws the prizes
 * and sets out two chests at zero size; ShowChests frames them and lets them grow. A tap comes
 * through ManagerGuestTreasure to ListenerChestClick, which opens both, pays only the picked one
 * and then raises OnActionTreasureChestOpen. The calls have to come in that order, as ShowChests
 * does nothing before the first reset. Chest, prize and card of one side share an index
 * throughout.
 */
using KAVRO.Customization;
using KAVRO.Pet;
using KAVRO.Services;
using Gift = KAVRO.Toys.SettingsToysInventory.RandomGiftToyInventoryItemResult;

namespace KAVRO.Toys;

/// <summary>The two chests of a guest home: the winner picks one, and is shown what the other held.</summary>
public sealed class ModuleGuestTreasure : ModuleBase
{
    public enum PrizeType { Money, Parts, ToyInventory }

    /// <param name="gift">Without one it holds coins.</param>
    sealed record Treasure(ControllerTreasureChest chest, Gift? gift)
    {
        /// <summary>
        /// Follows from the gift, so the two cannot disagree; Parts never comes from here.
        /// </summary>
        public PrizeType Prize => gift == null ? PrizeType.Money : PrizeType.ToyInventory;
    }

    const float ChestScale = 1.75f;

    /// <summary>Of the room: the host stands beside the chests, and is seen whole.</summary>
    static readonly CameraFraming.Crop withHost = new(0.86f, new(-0.175f, -0.09f));

    // x is told from the middle of the room
    static readonly Vector3[] chestPlaces = [new(-2.49f, 2.17f, -7.94f), new(0, 2.17f, -7.94f)];
    /// <summary>
    /// Entry i belongs to chestPlaces[i], and each chest needs one, or the loop in
    /// ListenerChestClick would fail. The cards start 0.59 above the chests, at the same depth.
    /// </summary>
    static readonly Vector3[] cardPlaces = [new(-2.29f, 2.76f, -7.94f), new(0.9f, 2.76f, -7.94f)];

    /// <summary>
    /// Kept only so that the next reset can destroy them.
    /// </summary>
    readonly List<ControllerTreasureInfo> cards = [];
    ManagerGuestTreasure managerGuestTreasure;
    SettingsToysInventory settingsToysInventory;
    RepositoryGuestTreasure repositoryGuestTreasure;
    RepositoryManagerToysInventory repositoryManagerToysInventory;
    RepositoryManagerToysInventoryUi repositoryManagerToysInventoryUi;
    Treasure[] treasures = [];
    Vector3 roomCenter;
    /// <summary>
    /// Not cleared by a reset, so the hand shows in the first round of this module only.
    /// </summary>
    bool isTutorialShown;

    /// <summary>After the prize was paid.</summary>
    public event Action? OnActionTreasureChestOpen;

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        managerGuestTreasure = selector.GetManager<ManagerGuestTreasure>();
        settingsToysInventory = selector.GetSettings<SettingsToysInventory>();
        repositoryGuestTreasure = selector.Repository<RepositoryGuestTreasure>();
        repositoryManagerToysInventory = selector.Repository<RepositoryManagerToysInventory>();
        repositoryManagerToysInventoryUi = selector.Repository<RepositoryManagerToysInventoryUi>();
    }

    /// <summary>Two new chests, with their prizes, that can neither be seen nor tapped yet.</summary>
    public void ResetTreasureChests(RoomType roomType)
    {
        foreach (var treasure in treasures)
            treasure.chest.Destroy();
        cards.ForEach(card => card.Destroy());
        cards.Clear();
        // Removing a listener that is not there does nothing, so this is fine on a first reset.
        // After a round in which no chest was picked it prevents a second subscription, which
        // would handle one tap twice.
        managerGuestTreasure.OnTreasureChestClickAction -= ListenerChestClick;
        managerGuestTreasure.OnTreasureChestClickAction += ListenerChestClick;

        // Ends the view that ShowChests began for the round before; both calls pass this module.
        InHome.Camera.Framing.End(this);
        // Only x depends on the room. With a centre at 10 the left chest stands at 7.51 and the
        // right one at 10.
        roomCenter = new(InHome.Rooms.GetRoomCenter(roomType), 0, 0);
        treasures = Array.ConvertAll(chestPlaces, place =>
            new Treasure(managerGuestTreasure.GetControllerTreasureChest(roomCenter + place), DrawGift()));
        foreach (var (chest, gift) in treasures)
        {
            chest.Node.LocalScale = Vector3.Zero;
            // Changes the opened sprite of the current look only, so the look must not be changed
            // after this.
            chest.Fill(withCoins: gift == null);
            if (!isTutorialShown)
                chest.ShowTutorial();
            // photographed while the toys fight
            IconOf(gift)?.Picture.Ask();
        }
        // Set after the loop and not inside it, so that both chests of the first round get the
        // hand.
        isTutorialShown = true;
    }

    /// <summary>
    /// Drawn for each chest on its own, so both may hold a gift, or neither. If ChestsWithItem were
    /// 3, the draws 0, 1 and 2 would give one. Null stands for coins.
    /// </summary>
    Gift? DrawGift() => Chance.Int(Numbers.ChestsInAll) < Numbers.ChestsWithItem
        ? settingsToysInventory.GetRandomGift(repositoryManagerToysInventory)
        : null;

    /// <summary>
    /// Passes null through, so callers need not check the gift first.
    /// </summary>
    Sprite? IconOf(Gift? gift) => gift == null ? null : repositoryManagerToysInventory.GetIcon(gift.tToyInventory, gift.colorIndex);

    public void ShowChests()
    {
        if (treasures is not [var left, var right])
            return;
        InHome.Camera.Framing.Begin(this, () => withHost);
        left.chest.Activate(new(ChestScale));
        // The negative x mirrors the right chest against the left one.
        right.chest.Activate(new(-ChestScale, ChestScale, ChestScale));
        ManagerMusic.Play(MusicType.magic_sound_2);
    }

    void ListenerChestClick(ControllerTreasureChest picked)
    {
        // Comes first, so that further taps find no listener and a round pays only once.
        managerGuestTreasure.OnTreasureChestClickAction -= ListenerChestClick;
        foreach (var (i, treasure) in treasures.Index())
        {
            // Drawn once for each chest and used for both its card and Pay, so the sum shown is
            // the sum paid. A chest with a gift ignores it.
            var coins = Chance.Int(Numbers.ChestCoinsLeast, Numbers.ChestCoinsMost + 1);
            var card = managerGuestTreasure.GetControllerTreasureInfo(roomCenter + cardPlaces[i]);
            cards.Add(card);
            card.SetState(GetTreasureInfoSettings(treasure.Prize, null, treasure.gift, coins));
            treasure.chest.ActivateOpenState();
            treasure.chest.HideTutorial();
            // Compares the objects themselves, so two chests of the same look are still told
            // apart.
            if (treasure.chest == picked)
                Pay(treasure.gift, coins);
            else
            {
                treasure.chest.ActivateDisableState();
                card.ActivateDisableState();
            }
        }
        ManagerMusic.Play(MusicType.magic_sound_1);
        OnActionTreasureChestOpen?.Invoke();
    }

    /// <summary>
    /// Coins go to the player's items, and a gift goes to the inventory of the toys with its slot
    /// and colour.
    /// </summary>
    void Pay(Gift? gift, int coins)
    {
        if (gift == null)
            GetSelector().GetSettings<SettingsItems>().AddItem(TItem.Coins, coins);
        else
            settingsToysInventory.AddNewItem(gift.tToyInventory, gift.tToyInventorySlotType, gift.colorIndex);
    }

    /// <summary>
    /// ToyInventory without a gift, or Parts without a sticker, falls through to the last arm and
    /// carries only prize and money; a Parts card would then read 0/0. If the sticker repository is
    /// missing or has no sprite for the sticker, its picture stays null.
    /// </summary>
    public ControllerTreasureInfo.Settings GetTreasureInfoSettings(
        PrizeType prize, SettingsSelectSticker.HelperSearchSticker? sticker, Gift? gift, int money) => prize switch
    {
        PrizeType.ToyInventory when gift != null => new(prize, money)
        {
            toyInventorySlotBackground = repositoryManagerToysInventoryUi.GetBackground(gift.tToyInventorySlotType),
            toyInventoryIcon = IconOf(gift),
        },
        PrizeType.Parts when sticker != null => new(prize, money)
        {
            custIcon = sticker.itemType == ItemType.MIRROR ? repositoryGuestTreasure.GetMirrorIcon() : repositoryGuestTreasure.GetWardrobeIcon(),
            sticker = GetSelector().GetRepository<RepositorySelectSticker>()?.GetSprites(sticker.sticker.tSticker).FirstOrDefault(),
            needParts = sticker.sticker.needParts,
            haveParts = sticker.sticker.haveParts,
        },
        _ => new(prize, money),
    };
}
