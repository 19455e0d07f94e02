/*
 * Shows the event road and the gift button, both rebuilt from SettingsEvents on each show.
 * UpdateViewLevelsEventsRoad clears the old cells and walks the rows from the top; AddPlayedRow
 * and AddUnplayedRow make the cells through CreateCell, and the last chosen cell decides whether
 * the next row is reached. The panel stores no progress itself: taps on cells and on the gift
 * leave as events, and a change in the settings shows only after the UpdateView methods run again.
 */
namespace KAVRO.Events;

/// <summary>
/// The road of events. In each row the player picks one cell, and a star there opens the next row. Every level that is
/// passed for the first time fills the gift by a part.
/// </summary>
public sealed partial class PanelInfoEvents() : PanelInfoBase(ActivitySteps.Events)
{
    const int RowsWithHands = 10;
    const float GiftFillSpeed = 0.5f;
    const float GiftPulseDelay = 1.5f;

    [Set] UiRect mainContainer;
    [Set] UiScroll mainContainerScrollRect;
    [Set] UiScrollBar mainContainerScrollbar;
    [Set] UiRect ground;
    [Set] ButtonControllerScalable giftButton;
    [Set] UiImage giftForeground;
    [Set] UiText giftParts;
    [Set] UiRect giftGlow;

    /// <summary>The levels whose pictures are made while the player makes up his mind.</summary>
    readonly HashSet<(TEvent, int)> offered = [];
    ManagerInfoEvents managerInfoEvents;
    RepositoryManagerInfoEvents repositoryManagerInfoEvents;
    ManagerHandHelper managerHandHelper;
    SettingsEvents settingsEvents;

    public event Action? OnActionGiftOpen;

    /// <summary>Event, level, place in the row, and row.</summary>
    public event Action<TEvent, int, int, int>? OnActionEventLevelSelected;
    public event Action<TEvent, int>? OnActionEventSelectedLockedByLevel;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsEvents = GetSelector().GetSettings<SettingsEvents>();
        repositoryManagerInfoEvents = GetSelector().Repository<RepositoryManagerInfoEvents>();
        managerInfoEvents = GetSelector().GetManager<ManagerInfoEvents>();
        managerHandHelper = GetSelector().GetManager<ManagerHandHelper>();
        // Subscribed here and not in ShowInherit, where each further show would add a handler and
        // one click would raise OnActionGiftOpen several times.
        giftButton.OnClickAction += _ => ListenerGiftClick();
    }

    protected override void ShowInherit()
    {
        UpdateViewGift();
        UpdateViewLevelsEventsRoad();
    }

    // --- the road

    public void UpdateViewLevelsEventsRoad()
    {
        // Hands and cells are made anew below, so the old ones must go first or a second call
        // would double them.
        foreach (var hand in managerHandHelper.GetHandHelperAllUi())
            hand.Destroy();
        foreach (var cell in managerInfoEvents.GetControllerInfoEventLevelList())
            cell.Destroy();

        var rowsShown = settingsEvents.GetRowsShownCount();
        var rows = 0;
        var isNewOpen = false;
        List<ControllerInfoEventLevel> played = [];
        // The chosen cell of the row above, from which paths run on; null after an unplayed row,
        // so rows further down get no path and count as unreached. With two stars in row 0 and
        // rows 1 and 2 unplayed, row 1 opens if the player's level allows it, and row 2 stays
        // locked, since null > 0 is false.
        ControllerInfoEventLevel? previous = null;
        for (; rows < rowsShown && settingsEvents.GetEventsRoadHolder(rows) is { } row; rows++)
        {
            previous?.ShowPath(row.events.Length, row.selectedRoadIndex);
            if (row.selectedRoadIndex == -1)
            {
                // The |= operator runs the call even when isNewOpen is already true; with || the
                // row's cells would not be made.
                isNewOpen |= AddUnplayedRow(row, rows, isReached: rows == 0 || previous?.GetStarsCount() > 0);
                previous = null;
            }
            else if (AddPlayedRow(row, rows) is { } chosen)
            {
                played.Add(chosen);
                previous = chosen;
            }
        }
        // Replays are offered only while no new row can be played, for instance because the next
        // one waits for the player's level.
        if (!isNewOpen)
            played.ForEach(cell => cell.ShowAgain());
        ScrollToEnd(rowsShown);
    }

    /// <returns>Whether it can be played.</returns>
    bool AddUnplayedRow(SettingsEvents.EventsRoadHolder row, int roadIndex, bool isReached)
    {
        var isOpenByLevel = GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel() >= row.openLevel;
        for (var slot = 0; slot < row.events.Length; slot++)
        {
            var cell = CreateCell(row, roadIndex, slot, settingsEvents.GetLastOpenedLevel(row.events[slot]));
            // The level lock goes first, so a row that lacks both level and stars shows the level
            // it needs.
            if (!isOpenByLevel)
                cell.SetLockedStateByLevel(row.openLevel);
            else if (!isReached)
                cell.SetLockedState();
            else
            {
                cell.SetStarsCount(0);
                MakePictures(cell);
                if (roadIndex < RowsWithHands)
                    managerHandHelper.GetControllerHandHelperUi(new(75, -48, 0), cell.Node, angle: 45, scale: 0.6f);
            }
        }
        return isOpenByLevel && isReached;
    }

    /// <returns>The cell that was chosen.</returns>
    ControllerInfoEventLevel? AddPlayedRow(SettingsEvents.EventsRoadHolder row, int roadIndex)
    {
        ControllerInfoEventLevel? chosen = null;
        for (var slot = 0; slot < row.events.Length; slot++)
        {
            var cell = CreateCell(row, roadIndex, slot, row.selectedLevel);
            if (slot != row.selectedRoadIndex)
            {
                cell.SetDisabledState();
                continue;
            }
            chosen = cell;
            cell.SetStarsCount(settingsEvents.GetStarsOpenedCountForLevel(cell.tEvent, [cell.level]));
            if (cell.GetStarsCount() == 0)
                MakePictures(cell);
        }
        return chosen;
    }

    /// <summary>An event that has no such level offers its last one again.</summary>
    ControllerInfoEventLevel CreateCell(SettingsEvents.EventsRoadHolder row, int roadIndex, int slot, int level)
    {
        var tEvent = row.events[slot];
        var x = ControllerInfoEventLevel.GetX(slot, row.events.Length);
        var place = new Vector2(x, FirstRowY - RoadPictures.RowHeight * roadIndex);
        var cell = managerInfoEvents.CreateControllerInfoEventLevel(place, mainContainer);
        cell.SetEvent(tEvent, settingsEvents.GetLevelInTable(tEvent, level), slot, roadIndex);
        cell.SetLevelIcon(repositoryManagerInfoEvents.GetIconLevel(tEvent, 0));
        cell.OnActionSelect += ListenerCellSelect;
        return cell;
    }

    void MakePictures(ControllerInfoEventLevel cell)
    {
        // Add returns false for a pair seen before, so rebuilding the road, or meeting the same
        // event and level in two cells, adds its pictures to Node once.
        if (offered.Add((cell.tEvent, cell.level)))
            Node.Add(EventGames.GetPictures(cell.tEvent, cell.level));
    }

    void ListenerCellSelect(ControllerInfoEventLevel cell)
    {
        // A level lock sets isLocked too, so it must be asked for first. A cell shut for want of
        // stars, or passed over in its row, raises nothing.
        if (cell.isLockedByLevel)
            OnActionEventSelectedLockedByLevel?.Invoke(cell.tEvent, cell.level);
        else if (!cell.isLocked)
            OnActionEventLevelSelected?.Invoke(cell.tEvent, cell.level, cell.slotPositionIndex, cell.roadIndex);
    }

    // --- the gift

    public void UpdateViewGift()
    {
        giftButton.Object.Active = settingsEvents.IfGiftWithinReach();
        var need = settingsEvents.GetGiftPartsNeed();
        var parts = Math.Min(settingsEvents.GetGiftParts(), need);
        giftParts.Text = $"{parts}/{need}";
        // Starting from zero lets the bar fill anew at each update. The cast below keeps the
        // fraction: 3 parts of 8 give 0.375, where integer division would give 0.
        giftForeground.FillAmount = 0;
        giftForeground.Object.GetOrAdd<ModifierImageFillAmountChange>()
            .Activate(giftForeground, (float)parts / need, GiftFillSpeed);
        giftGlow.Object.Active = parts == need;
        if (parts == need)
            giftButton.AttractAttentionAnimationStart(GiftPulseDelay);
    }

    void ListenerGiftClick()
    {
        if (settingsEvents.IfGiftReady())
            OnActionGiftOpen?.Invoke();
        else
            giftParts.Object.GetOrAdd<ModifierColorAlarm>().Activate(giftParts);
    }
}
