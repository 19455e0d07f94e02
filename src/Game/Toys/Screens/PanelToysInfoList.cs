/*
 * Shows a column of cards for the player's toys, with a locked card for the next one, and moves
 * the camera's framing aside while it is open. Show destroys the old cards, builds new ones and
 * lines them up, then CheckAttractAttention puts the hand on one of them. The cards and buttons
 * only raise events, apart from paying off a lock, which is tried here first. Register hands Build
 * to LinkPanel when the module loads.
 */
using System.Runtime.CompilerServices;
using KAVRO.Pet;
using static KAVRO.Progression.TAnalyticsOpenPlace;

namespace KAVRO.Toys;

/// <summary>All the player's toys, and the level that brings the next.</summary>
public sealed class PanelToysInfoList : PanelToyScreen
{
    /// <summary>Where the home puts it.</summary>
    public static readonly Vector3 Place = new(0, -240, 0);

    /// <summary>The middle of what the list leaves free of the picture.</summary>
    const float PetX = 0.32f;

    /// <summary>Farther aside the neighbouring room would be seen.</summary>
    const float MostAside = 0.6f;

    [Set] ControllerContainerElements panelTeamFriends;

    public event Action? OnActionLockedByLevel;
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;
    public event Action<TAnalyticsOpenPlace>? OnActionCoinsMore;
    public event Action<SettingsToys.ToyIndex>? OnActionToyInfo;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        buttonGems.OnClickAction += _ => OnActionGemsMore?.Invoke(PanelToysInfoList_Button_Gems1);
        buttonCoins.OnClickAction += _ => OnActionCoinsMore?.Invoke(PanelToysInfoList_Button_Coins1);
    }

    /// <summary>The pet may still be on its way.</summary>
    protected override void EnableInherit()
    {
        base.EnableInherit();
        // The pet's position is read inside the lambda, when the framing asks for it, and not
        // here. The framing is begun under this panel as its key, and both DisableInherit and
        // DestroyInherit end it by the same key.
        Framing.Begin(this, () => Framing.Aside(InHome.Pet.Node.Position, PetX, MostAside));
    }

    protected override DisableRules DisableInherit()
    {
        Framing.End(this);
        return base.DisableInherit();
    }

    protected override DestroyRules DestroyInherit()
    {
        Framing.End(this);
        return base.DestroyInherit();
    }

    static CameraFraming Framing => InHome.Camera.Framing;

    /// <summary>Makes all cards anew.</summary>
    public void Show()
    {
        // Without this, each call would leave the former cards beside the new ones.
        foreach (var old in managerToys.GetControllerToySelectAll())
            old.Destroy();
        List<ControllerToySelect> cards = [.. settingsToys.GetToys(TToyTeam.Friends).Select(CreateToyCard)];
        var levels = settingsToys.GetToysGiveOutLevels();
        var next = settingsToys.GetToysGiveOutLevelsLastIndex();
        // With levels 3, 5, 8 and next at 1, a player at level 4 sees a card locked until 5, and a
        // player at level 5 sees none. When next equals the length, no toy is left to promise.
        if (next < levels.Length && GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel() < levels[next])
            cards.Add(CreateNextToyCard(levels[next]));
        // The callback looks for the training card when it is run, so it can find one that
        // CheckAttractAttention chose after this call.
        ControllerToySelect.LineUp(cards, panelTeamFriends, "Friend", () =>
        {
            if (cards.Find(card => card.IfTrainingActive()) is { } wanted)
                panelTeamFriends.Scroll.GlideTo(wanted.Rect);
        });
        // Comes after the cards are made, because it finds its card through the manager.
        CheckAttractAttention(managerToys);
    }

    /// <summary>The hand at one card: a new level comes before an item.</summary>
    public void CheckAttractAttention(ManagerToys manager)
    {
        var toys = settingsToys.GetToys(TToyTeam.Friends);
        // A toy without a card is passed over silently, and with no toy wanted no hand is shown.
        if ((Array.Find(toys, toy => toy.HasLevelUpAction()) ?? FindToyForItem(toys)) is { } wanted)
            manager.GetControllerToySelectAll().Find(card => card.GetToyIndex() == wanted.toyIndex)?.ActivateTraining();
    }

    ControllerToySelect CreateToyCard(SettingsToys.Toy toy)
    {
        var card = managerToys.CreateCard(toy, panelTeamFriends, ControllerToySelect.Side.LeftToysAll);
        card.SetState(ControllerToySelect.State.AvailableHighlighted);
        card.EnableClicksThroughLockFader();
        card.OnActionSelect += _ => OnActionToyInfo?.Invoke(toy.toyIndex);
        card.OnActionInfo += _ => OnActionToyInfo?.Invoke(toy.toyIndex);
        card.OnActionLockReset += (_, price) =>
        {
            // PayOffRest answers false when the price wasn't paid, and the player is then led to
            // more coins.
            if (!card.PayOffRest(price, settingsItems, settingsToys))
                OnActionCoinsMore?.Invoke(PanelToysInfoList_NotEnough_LockReset);
        };
        return card;
    }

    /// <summary>
    /// Stands for a toy the player doesn't have yet, so it carries no toy's index: a bunny skin
    /// serves as its picture, and a click reports the level lock instead of opening a toy.
    /// </summary>
    ControllerToySelect CreateNextToyCard(int level)
    {
        var card = managerToys.CreateControllerToySelect(TToyTeam.Friends, default, panelTeamFriends.Content);
        card.Activate();
        card.SetState(ControllerToySelect.State.Available);
        card.SetIcon(repositoryManagerToysInventory.GetIcon(TToyInventory.SkinBunny, 0));
        card.SetLockWithLevel(level);
        card.EnableClicksThroughLockFader();
        card.OnActionSelect += _ => OnActionLockedByLevel?.Invoke();
        return card;
    }

    /// <summary>A toy that wears what the hand leads to, else any that could put it on; one that is awake if there is one.</summary>
    SettingsToys.Toy? FindToyForItem(SettingsToys.Toy[] toys)
    {
        if (GetItemToPointAt() is not var (item, colour))
            return null;
        var slot = item.tToyInventory.GetSlotType();
        // Skins are left out here, so for a skin the list is empty and the choice falls to the
        // toys that have its slot.
        var able = Array.FindAll(toys, toy => !item.isSkin && toy.GetToyInventory(slot)?.tToyInventory == item.tToyInventory);
        // Colour counts for skins alone: a red hat does for a blue one, but a skin must be owned
        // in the very colour asked for.
        var isOwned = Array.Exists(settingsToysInventory.GetToyInventories(slot),
            owned => owned.tToyInventory == item.tToyInventory && (!item.isSkin || owned.colorIndex == colour));
        // Reached when no toy wears the item but the player owns it. The toys come in random
        // order, so the hand isn't tied to the first one.
        if (able.Length == 0 && isOwned)
            able = toys.Where(toy => toy.GetTToyInventorySlotTypes().Contains(slot)).PickRandomToArray(toys.Length);
        // Falls back to a sleeping toy, and to null when no toy fits.
        return Array.Find(able, IfAwake) ?? able.FirstOrDefault();
    }

    /// <summary>
    /// Awake means that no time is left on the toy's FightBlock timer.
    /// </summary>
    bool IfAwake(SettingsToys.Toy toy) => settingsToys.GetToyTimer(SettingsToys.ToyTimers.FightBlock, toy.toyIndex) <= 0;

    // --- how it looks

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>Level and experience stand above it, in the corner of the screen.</summary>
    public static PanelToysInfoList Build()
    {
        var panel = new PanelToysInfoList();
        // The panel is made first, so that its fields can be filled while the tree is built. The
        // container is raised by 240, the opposite of Place.Y, so the two cancel out and the
        // children keep their places on the screen when Place is changed.
        _ = new UiRect("PanelToysInfoList")
        {
            panel,
            (panel.animator = new(PanelMotions.Follow)),
            new UiRect("Container", 0, -Place.Y, 0, 0)
            {
                new UiGroup(),
                ControllerContainerElements.Column(
                    panel.panelTeamFriends = new(), -362, 660, ControllerToySelect.ColumnWidth, 1560,
                    Palette.Blue, ToySigns.Teddy, true),
                ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -412, 778, 216, 76),
                ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), -197, 778, 190, 76),
                new UiButton(panel.buttonClose = new(), 456, 882, 124, Palette.Pink, Signs.Close),
            },
        }.Stretch();
        return panel;
    }
}
