/*
 * Shows the races the player may see and the flag to run under, and reports choices through three
 * events without acting on them itself. Enabling the board may send one request for the player's
 * country, then shows the flag known so far; an accepted answer refreshes it later. Showing the
 * board rebuilds the cards, with the last played race in sight. Cards come from ManagerInfoOnline,
 * while stars, levels and the flag come from the settings fetched in InitializeInherit.
 */
using KAVRO.Customization;
using KAVRO.Services;

namespace KAVRO.Race;

/// <summary>The board on which a kind of race is picked, and the flag to run under.</summary>
public sealed partial class PanelInfoOnline() : PanelInfoBase(ActivitySteps.Online)
{
    const float NoTimeOut = -1;

    [Set] UiRect slotsContainer;
    [Set] UiScroll slotsContainerScrollRect;
    [Set] ButtonControllerScalable buttonSelectFlag;
    [Set] UiText countryName;
    [Set] UiImage flagIcon;

    ManagerInfoOnline managerInfoOnline;
    RepositoryManagerInfoOnline repositoryManagerInfoOnline;
    RepositoryFlag repositoryFlag;
    SettingsFlag settingsFlag;
    SettingsOnline settingsOnline;
    SettingsLevel settingsLevel;

    public event Action? OnActionSelectFlag;
    public event Action<TOnline>? OnActionOnlineSlotSelected;
    public event Action<TOnline>? OnActionOnlineSelectedLockedByLevel;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsFlag = GetSelector().GetSettings<SettingsFlag>();
        settingsOnline = GetSelector().GetSettings<SettingsOnline>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        repositoryFlag = GetSelector().Repository<RepositoryFlag>();
        repositoryManagerInfoOnline = GetSelector().Repository<RepositoryManagerInfoOnline>();
        managerInfoOnline = GetSelector().GetManager<ManagerInfoOnline>();
        ownDog.Sprite = RacePictures.Winner(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook());
        buttonSelectFlag.OnClickAction += _ => OnActionSelectFlag?.Invoke();
    }

    protected override void EnableInherit()
    {
        // The answer may arrive much later, so the flag is drawn right away with what is known.
        CheckDefaultFlagIcon();
        UpdateFlagIcon();
        base.EnableInherit();
    }

    protected override void ShowInherit() => UpdateViewSlots(settingsOnline.GetLastPlayedOnline());

    // --- the flag

    public void UpdateFlagIcon()
    {
        var code = settingsFlag.GetSelectedFlagCode();
        flagIcon.Sprite = repositoryFlag.GetFlagIcon(this, code);
        countryName.Text = settingsFlag.GetCountryName(code).Localize();
        // Has to follow the new name, whose being empty or not decides where the caption stands.
        ArrangeCaption();
    }

    /// <summary>Asks for the player's country while it isn't known: once a start, whatever comes of it.</summary>
    public void CheckDefaultFlagIcon()
    {
        if (!settingsFlag.IfDefaultFlagCodeUnknown() || settingsFlag.IfDefaultFlagChecked())
            return;
        // Marked before the request goes out, so a failed or missing answer doesn't lead to
        // another one when the board is enabled again.
        settingsFlag.SetDefaultFlagChecked(true);
        GameEngineBase.GetManagerGlobal<ManagerHttp>()?.GET(settingsFlag.GetLinkToGetCountryCode(), answer =>
        {
            // The order matters: the settings take the answer even if the board has gone by then,
            // and the check for being alive guards just the redrawing.
            if (answer.IfSuccess() && settingsFlag.TakeLookupAnswer(answer.result ?? "") && this.Alive())
                UpdateFlagIcon();
        }, useHash: false, NoTimeOut, delay: 0);
    }

    // --- the races

    /// <param name="focus">Is brought into sight; the first one, if it isn't listed.</param>
    public void UpdateViewSlots(TOnline focus)
    {
        // The old cards go first, or each call would add a second set to the container.
        foreach (var old in managerInfoOnline.GetControllerInfoOnlineSlotList())
            old.Destroy();
        // Races without levels are left out, which lets CreateSlot read levels[0]. ToList matters
        // too: without it, each later pass over the query would create the cards anew.
        var slots = settingsOnline.GetOnlineEntities()
            .Where(race => race.showLevel <= settingsLevel.GetCurrentLevel() && race.levels.Length > 0)
            .OrderBy(race => race.showLevel)
            .Select(CreateSlot)
            .ToList();
        ControllerInfoSlot.Connect(slots);
        // With no race to show, both lookups give null and nothing is scrolled.
        if ((slots.Find(slot => slot.GetTOnline() == focus) ?? slots.FirstOrDefault()) is { } focused)
            slotsContainerScrollRect.ScrollTo(focused.Rect);
    }

    ControllerInfoOnlineSlot CreateSlot(SettingsOnlineEntity race)
    {
        var slot = managerInfoOnline.CreateControllerInfoOnlineSlot(Vector2.Zero, slotsContainer, race.tOnline);
        var playerLevel = settingsLevel.GetCurrentLevel();
        slot.SetStarsCount(
            settingsOnline.GetStarsOpenedCountForOnline([race.tOnline]),
            settingsOnline.GetStarsAvailableCountForOnline(playerLevel, [race.tOnline]));
        slot.SetLevelIcon(repositoryManagerInfoOnline.GetIcon(race.tOnline));
        // A race can be seen before it can be played: with a showLevel of 5 and an openLevel of 8,
        // a player at level 6 gets a locked card that names level 8.
        if (playerLevel < race.levels[0].openLevel)
            slot.SetLockedState(race.levels[0].openLevel);
        // The lock is looked up at the click, so a card unlocked in the meantime raises the right
        // event.
        slot.OnActionSelect += _ =>
            (slot.IfLocked() ? OnActionOnlineSelectedLockedByLevel : OnActionOnlineSlotSelected)?.Invoke(race.tOnline);
        return slot;
    }

    /// <summary>
    /// Null when each listed cell is locked or there are none.
    /// </summary>
    public ControllerInfoOnlineLevel? GetLastOpenedLevel() =>
        managerInfoOnline.GetControllerInfoOnlineLevelList().Where(cell => !cell.IfLocked()).MaxBy(cell => cell.GetLevel());

    public void ActivateTutorial(TOnline tOnline)
    {
        // A race that has no card gets no hand. The scale of 1 / 1.55, about 0.65, undoes the
        // enlargement of the container.
        if (managerInfoOnline.GetControllerInfoOnlineSlotList().Find(one => one.GetTOnline() == tOnline) is { } slot)
            slot.SetHand(CreateHand(slot, 1 / SlotScale));
    }
}
