/*
 * Shows a card for each kind of visit that the player's level lets him see, and reports taps
 * through two events, one for open cards and one for locked ones. InitializeInherit fetches the
 * settings and managers that the rest needs; each showing then rebuilds the cards and scrolls to
 * the kind played last.
 */
using KAVRO.Customization;

namespace KAVRO.Toys;

/// <summary>The board from which the pet sets out to visit its neighbours. It spends nothing itself.</summary>
public sealed partial class PanelInfoGuests() : PanelInfoBase(ActivitySteps.Guests)
{
    [Set] UiRect slotsContainer;
    [Set] UiScroll slotsContainerScrollRect;

    ManagerInfoGuests managerInfoGuests;
    RepositoryManagerInfoGuests repositoryManagerInfoGuests;
    SettingsSelectSticker settingsSelectSticker;
    SettingsGuests settingsGuests;

    public event Action<TGuests>? OnActionGuestsSlotSelected;
    public event Action<TGuests>? OnActionGuestsSelectedLockedByLevel;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsGuests = GetSelector().GetSettings<SettingsGuests>();
        settingsSelectSticker = GetSelector().GetSettings<SettingsSelectSticker>();
        repositoryManagerInfoGuests = GetSelector().Repository<RepositoryManagerInfoGuests>();
        managerInfoGuests = GetSelector().GetManager<ManagerInfoGuests>();
        // Builds the pictures of the next panel along with the board, so that they are ready when
        // the pet sets out.
        Node.Add(new UiRect("Ahead") { PanelGuestHiking.Pictures(GetSelector()) });
    }

    protected override void ShowInherit() => UpdateViewSlots(settingsGuests.GetLastPlayedGuests());

    /// <param name="focus">Is brought into sight; the first one, if it isn't listed.</param>
    public void UpdateViewSlots(TGuests focus)
    {
        // Old cards go first, or each showing would add another set to the container.
        managerInfoGuests.GetControllerInfoGuestsSlotList().ForEach(old => old.Destroy());
        var playerLevel = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel();
        // Kinds without levels are left out because CreateSlot reads levels[0]. With a showLevel
        // of 3 and an openLevel of 5, a player at level 4 sees the card, but locked.
        List<ControllerInfoGuestsSlot> slots =
        [
            .. from kind in settingsGuests.GetGuestsEntities()
            where kind.showLevel <= playerLevel && kind.levels.Length > 0
            orderby kind.showLevel
            select CreateSlot(kind, playerLevel),
        ];
        ControllerInfoSlot.Connect(slots);
        // With no cards at all there is nothing to scroll to, and the step is skipped.
        if ((slots.FindLast(slot => slot.GetTGuests() == focus) ?? slots.FirstOrDefault()) is { } focused)
            slotsContainerScrollRect.ScrollTo(focused.Rect);
    }

    ControllerInfoGuestsSlot CreateSlot(SettingsGuestsEntity kind, int playerLevel)
    {
        var slot = managerInfoGuests.CreateControllerInfoGuestsSlot(Vector2.Zero, slotsContainer, kind.tGuests);
        slot.SetStarsCount(settingsSelectSticker.GetOpenedParts(playerLevel), settingsSelectSticker.GetAvailableParts(playerLevel));
        slot.SetLevelIcon(repositoryManagerInfoGuests.GetIcon(kind.tGuests));
        if (playerLevel < kind.levels[0].openLevel)
            slot.SetLockedState(kind.levels[0].openLevel);
        else
            slot.Invite();
        // Whether the card is locked is asked at the tap, not when the card is made.
        slot.OnActionSelect += _ =>
            (slot.IfLocked() ? OnActionGuestsSelectedLockedByLevel : OnActionGuestsSlotSelected)?.Invoke(kind.tGuests);
        return slot;
    }

    /// <summary>
    /// The highest unlocked level, or null if no cell is unlocked.
    /// </summary>
    public ControllerInfoGuestsLevel? GetLastOpenedLevel() =>
        managerInfoGuests.GetControllerInfoGuestsLevelList().Where(cell => !cell.IfLocked()).MaxBy(cell => cell.GetLevel());

    public void ActivateTutorial(TGuests tGuests)
    {
        // The hand sits in the enlarged container, so 1 / 2.15, about 0.47, cancels that scale.
        // Without a card of this kind nothing happens.
        if (managerInfoGuests.GetControllerInfoGuestsSlotList().Find(one => one.GetTGuests() == tGuests) is { } slot)
            slot.SetHand(CreateHand(slot, 1 / SlotScale));
    }
}
