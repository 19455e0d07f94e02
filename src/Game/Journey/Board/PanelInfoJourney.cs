/*
 * UpdateViewLevels is the centre: it destroys the old rows, creates new ones through CreateRow,
 * and selects and scrolls to one of them. It runs when the board is shown, and again from
 * UpdateInherit when a delayed refresh is due. The rows aren't kept in a field; later calls ask
 * the manager for them. Clicks on a row leave as events with the journey and the island's level,
 * and what follows is up to the subscribers.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Journey;

/// <summary>The board on which an island is picked. It lists them up to the first that is locked.</summary>
public sealed class PanelInfoJourney() : PanelInfoBase(ActivitySteps.Journey)
{
    [Set] UiRect mainContainer;
    [Set] UiRow rows;
    [Set] UiScroll mainContainerScrollRect;

    ManagerInfoJourney managerInfoJourney;
    RepositoryManagerInfoJourney repositoryManagerInfoJourney;
    SettingsJourney settingsJourney;
    /// <summary>
    /// Set only while a delayed refresh is pending.
    /// </summary>
    KAVRO_Timer? updateViewLevelsDelayTimer;

    public event Action<TJourney, int>? OnActionJourneyLevelSelected;
    public event Action<TJourney, int>? OnActionJourneySelectedLockedByLevel;
    public event Action<TJourney, int>? OnActionJourneyMiniMapShow;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows, for the home.</summary>
    public static Preload Pictures() => new()
    {
        Build(),
        ControllerInfoJourneyLevel.Build(),
        PanelJourneyMiniMap.Build(),
        JourneyPictures.Islands,
        JourneyPictures.Undiscovered,
    };

    static PanelInfoJourney Build()
    {
        var panel = new PanelInfoJourney();
        panel.mainContainer = new("mainContainer", 0, 0, 740, 0)
        {
            (panel.rows = new() { Vertical = true, Gap = 12, Padding = new(0, 12, 0, 12) }),
        };
        var list = new UiList(panel.mainContainerScrollRect = new(), panel.mainContainer, 0, 0, 0, 0);
        // The bar is built beside the list rather than in it, and Frame gets both, so it stays
        // outside the window.
        var bar = UiLandscape.ScrollBar(new(), panel.mainContainerScrollRect).Anchor(1, 0, 1, 1);
        bar.AnchoredPosition = new(-32, -86);
        bar.SizeDelta = new(18, -330);
        Frame(panel, "Journey", Palette.Blue,
            new UiRect("Window", 0, -90, -84, -264)
            {
                new UiImage(Plates.Slot(Palette.Gem)),
                new UiSign(HubPictures.Cloud, -190, -200, 300),
                new UiSign(HubPictures.Cloud, 200, -290, 240),
                list.Stretch(5),
                new UiRect("Frame") { new UiImage(HubPictures.WindowFrame) }.Stretch(),
            }.Anchor(0, 0, 1, 1),
            bar);
        return panel;
    }

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsJourney = GetSelector().GetSettings<SettingsJourney>();
        repositoryManagerInfoJourney = GetSelector().Repository<RepositoryManagerInfoJourney>();
        managerInfoJourney = GetSelector().GetManager<ManagerInfoJourney>();
    }

    protected override void ShowInherit() => UpdateViewLevels(TJourney.Journey1);

    protected override void UpdateInherit()
    {
        // The call has no delay and so clears the timer, which makes a delayed refresh happen
        // once.
        if (updateViewLevelsDelayTimer?.IfReady() == true)
            UpdateViewLevels(TJourney.Journey1);
    }

    /// <summary>Lists the islands anew, and brings the first into sight of those that hide the most.</summary>
    /// <param name="delay">For so long the list is gone.</param>
    public void UpdateViewLevels(TJourney tJourney, float delay = 0)
    {
        // With a delay the list is only hidden and the old rows stay until the timer is ready.
        // Without one it is shown and rebuilt at once, which also drops a refresh still pending.
        mainContainerScrollRect.Object.Active = delay == 0;
        updateViewLevelsDelayTimer = delay == 0 ? null : new KAVRO_Timer().Wait(delay);
        if (delay != 0)
            return;
        managerInfoJourney.GetControllerInfoJourneyLevelList().ForEach(old => old.Destroy());
        List<ControllerInfoJourneyLevel> open = [];
        // A journey without an entity gives an empty list: the old rows are gone and nothing is
        // selected.
        foreach (var holder in settingsJourney.GetJourneyEntity(tJourney)?.levels ?? [])
        {
            // The number of open rows serves as the level, which works because the loop ends at
            // the first lock: after levels 0 and 1 the next row is 2.
            var row = CreateRow(tJourney, open.Count, holder.openLevel);
            if (row.IfLocked())
                break;
            // The locked row stays on the board as the last one, but isn't in this list and so
            // can't be selected.
            open.Add(row);
        }
        // The rows were all created at the same position, so they must be arranged before the list
        // can scroll to one.
        rows.Arrange();
        // On a tie the first wins: with 3, 7 and 7 secrets left it is level 1. If no island is
        // open MaxBy gives null, and the list isn't scrolled.
        if (open.MaxBy(row => settingsJourney.GetSecretsFound(tJourney, row.GetLevel()).Left) is not { } selected)
            return;
        selected.SetSelectedState();
        mainContainerScrollRect.ScrollTo(selected.Rect);
    }

    ControllerInfoJourneyLevel CreateRow(TJourney tJourney, int level, int openLevel)
    {
        var row = managerInfoJourney.CreateControllerInfoJourneyLevel(Vector2.Zero, mainContainer);
        row.SetLevel(level);
        // An undiscovered picture first; only the branch for an open island replaces it.
        row.SetLevelIcon(repositoryManagerInfoJourney.GetIconLevelEmpty());
        var found = settingsJourney.GetSecretsFound(tJourney, level);
        row.SetSecretsInfo(found.Chests, found.AllChests, found.Gifts, found.AllGifts);
        // The player's level is checked first, so an island that is closed for both reasons shows
        // the level it needs.
        if (GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel() < openLevel)
            row.SetLockedStateByLevel(openLevel);
        else if (level > settingsJourney.GetLastOpenedLevel(tJourney))
            row.SetLockedState();
        else
        {
            row.SetLevelIcon(repositoryManagerInfoJourney.GetIconLevel(level));
            row.SetStarsCount(settingsJourney.GetStarsOpenedCountForLevel(tJourney, [level]));
            row.SetOpenedState(settingsJourney.GetMapExploredPercent(tJourney, level));
        }
        // The handlers keep this row and its level, and a rebuild makes new rows with handlers of
        // their own.
        row.OnActionButtonPlayClick += _ => ListenerPlayClick(tJourney, row);
        row.OnActionButtonMiniMapClick += _ => OnActionJourneyMiniMapShow?.Invoke(tJourney, level);
        return row;
    }

    void ListenerPlayClick(TJourney tJourney, ControllerInfoJourneyLevel row)
    {
        // An open island is selected, and one locked by level is reported as such. For the
        // remaining lock the last open island draws attention instead, as the way on leads through
        // it.
        if (!row.IfLocked())
            OnActionJourneyLevelSelected?.Invoke(tJourney, row.GetLevel());
        else if (row.IfLockedByLevel())
            OnActionJourneySelectedLockedByLevel?.Invoke(tJourney, row.GetLevel());
        else
            GetLastOpenedLevel()?.AttractAttention();
    }

    /// <summary>
    /// Null when there are no rows or all are locked, hence the null check in ListenerPlayClick.
    /// </summary>
    public ControllerInfoJourneyLevel? GetLastOpenedLevel() =>
        managerInfoJourney.GetControllerInfoJourneyLevelList().Where(row => !row.IfLocked()).MaxBy(row => row.GetLevel());

    /// <summary>
    /// Needs a list that has been built, since it looks for the row that UpdateViewLevels selected;
    /// without one nothing happens. The row owns the hand afterwards, so a second call replaces it
    /// instead of adding another.
    /// </summary>
    public void ActivateTutorial(TJourney tJourney)
    {
        if (managerInfoJourney.GetControllerInfoJourneyLevelList().Find(row => row.IfSelected()) is { } selected)
            selected.SetHand(GetSelector().GetManager<ManagerHandHelper>()
                .GetControllerHandHelperUi(new(218, -52, 0), selected.GetHandPlace(), -135, 1.6f)
                .PointAt(new(45, -18), -135, 1.25f));
    }
}
