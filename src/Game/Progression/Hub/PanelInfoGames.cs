/*
 * Fills two lists, the games as slots and the levels of the selected game as cells, from the
 * settings and the player's progress. Showing the panel builds both; tapping a slot selects it and
 * starts a short timer, after which UpdateInherit builds the levels. Tapping a level raises an
 * event, or points to the last open level. The slots and cells are kept by managerInfoGames, and
 * lookups go through it. SetViewState has to come before the panel is enabled, because
 * EnableInherit decides by it whether to show the hand.
 */
namespace KAVRO.Progression;

/// <summary>The board on which a game and one of its levels are picked: at home, and in a game that stands still.</summary>
public sealed partial class PanelInfoGames() : PanelInfoBase(ActivitySteps.Games)
{
    public enum ViewState { Default, GameSceneHorizontal, GameSceneVertical, GameSceneVerticalBramblit }

    const int HomeHandBelowLevel = 3;
    /// <summary>
    /// Anything but 0 makes UpdateViewLevels wait for UpdateInherit instead of building the cells
    /// inside the tap.
    /// </summary>
    const float SlotChangeDelay = 0.01f;

    /// <summary>The list holds this at its end, where the newest levels are.</summary>
    const float FarEnd = -9999;

    [Set] ButtonControllerScalable buttonCloseInGameScene;
    [Set] ControllerHandHelperUi tutorialHomeClick;
    [Set] UiRect slotsContainer;
    [Set] UiScroll slotsContainerScrollRect;
    [Set] UiRect levelsContainer;
    [Set] UiScroll levelsContainerScrollRect;
    [Set] UiScrollBar levelsContainerScrollbar;

    ManagerInfoGames managerInfoGames;
    RepositoryManagerInfoGames repositoryManagerInfoGames;
    SettingsGames settingsGames;
    SettingsLevel settingsLevel;
    /// <summary>
    /// Null while no rebuild is pending. Each call of UpdateViewLevels replaces it, so a second tap
    /// within the delay drops the first.
    /// </summary>
    KAVRO_Timer? updateViewLevelsDelayTimer;
    TGame updateViewLevelsDelayTGame;
    /// <summary>
    /// Stays set after ActivateTutorial, so later rebuilds of this game's levels place the hand
    /// again.
    /// </summary>
    TGame tutorialTGame;
    ViewState viewState;

    public event Action<TGame, int>? OnActionGameLevelSelected;
    public event Action<TGame, int>? OnActionGameSelectedLockedByLevel;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsGames = GetSelector().GetSettings<SettingsGames>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        repositoryManagerInfoGames = GetSelector().Repository<RepositoryManagerInfoGames>();
        managerInfoGames = GetSelector().GetManager<ManagerInfoGames>();
        buttonCloseInGameScene.OnClickAction += _ => ActionClose();
        // Hidden until SetViewState gets a view inside a game; the default view returns early
        // there and leaves the button as it is.
        buttonCloseInGameScene.Object.Active = false;
    }

    protected override void EnableInherit()
    {
        // a beginner is shown the way out of a game
        if (viewState != ViewState.Default && settingsLevel.GetCurrentLevel() < HomeHandBelowLevel)
            tutorialHomeClick.ActivateClickState();
        else
            tutorialHomeClick.Deactivate();
        base.EnableInherit();
    }

    protected override void ShowInherit()
    {
        // Slots come first, because the levels follow the slot that ends up selected. That may not
        // be the last played game, if it isn't listed.
        UpdateViewSlots(settingsGames.GetLastPlayedGame());
        var selected = managerInfoGames.GetControllerInfoGameSlotList().Find(slot => slot.IfSelected());
        UpdateViewLevels(selected?.GetTGame() ?? TGame.None, 0);
    }

    protected override void UpdateInherit()
    {
        // The call with delay 0 clears the timer, so the rebuild runs once.
        if (updateViewLevelsDelayTimer?.IfReady() == true)
            UpdateViewLevels(updateViewLevelsDelayTGame, 0);
    }

    public void SetCloseButtonState(bool isActive) => buttonClose.Object.Active = isActive;

    public void SetViewState(ViewState viewState)
    {
        this.viewState = viewState;
        if (viewState == ViewState.Default)
            return;
        Arrange(viewState);
        buttonCloseInGameScene.Object.Active = true;
        buttonCloseInGameScene.AttractAttentionAnimationStart(1);
    }

    // --- games

    /// <param name="tGame">Is selected; the first one, if it isn't listed.</param>
    public void UpdateViewSlots(TGame tGame)
    {
        foreach (var old in managerInfoGames.GetControllerInfoGameSlotList())
            old.Destroy();
        var games = settingsGames.GetShownGames(settingsLevel.GetCurrentLevel());
        var slots = games.ConvertAll(CreateSlot);
        ControllerInfoSlot.Connect(slots);
        // With no games to show, nothing is selected or scrolled to.
        if ((slots.Find(slot => slot.GetTGame() == tGame) ?? slots.FirstOrDefault()) is not { } selected)
            return;
        selected.SetSelectedState(true);
        slotsContainerScrollRect.ScrollTo(selected.Rect);
    }

    ControllerInfoGameSlot CreateSlot(SettingsGameEntity game)
    {
        var slot = managerInfoGames.CreateControllerInfoGameSlot(Vector2.Zero, slotsContainer, game.tGame);
        var playerLevel = settingsLevel.GetCurrentLevel();
        var starsTotal = settingsGames.GetStarsAvailableCountForGame(playerLevel, [game.tGame]);
        slot.SetStarsCount(settingsGames.GetStarsOpenedCountForGame([game.tGame]), starsTotal);
        slot.SetLevelIcon(repositoryManagerInfoGames.GetIcon(game.tGame));
        // A game is locked as long as its first level needs a higher player level. Otherwise its
        // count of available levels comes from the stars: at 3 stars a level, 12 stars make 4
        // levels.
        if (playerLevel < game.levels[0].openLevel)
            slot.SetLockedState(game.levels[0].openLevel);
        else
            slot.SetLastAvailableLevel(starsTotal / StoredStars.InLevel, game.color);
        slot.SetSelectedState(false);
        slot.OnActionSelect += _ =>
        {
            UpdateViewLevels(game.tGame, SlotChangeDelay);
            foreach (var other in managerInfoGames.GetControllerInfoGameSlotList())
                other.SetSelectedState(other == slot);
        };
        return slot;
    }

    // --- levels

    /// <summary>The path ends with the first locked level.</summary>
    public void UpdateViewLevels(TGame tGame, float delay)
    {
        // Runs before the delay is looked at, so after a tap the old cells go at once and the new
        // ones follow when the timer ends.
        foreach (var old in managerInfoGames.GetControllerInfoGameLevelList())
            old.Destroy();
        updateViewLevelsDelayTGame = tGame;
        updateViewLevelsDelayTimer = delay != 0 ? new KAVRO_Timer().Wait(delay) : null;
        if (delay != 0 || settingsGames.GetGameEntity(tGame) is not { } game)
            return;

        var splashes = GetSelector().Repository<RepositorySplashes>();
        var open = 0;
        // The condition itself creates the cell, so the first locked level gets one before the
        // loop stops. With 4 of 10 levels open, cells 0 to 4 exist and open ends at 4; with all 10
        // open, it ends at 10 and no locked cell follows.
        while (open < game.levels.Length && !CreateLevel(game, open).IfLocked())
        {
            // when the level is chosen it would be too late
            splashes.GetSpriteOfScene(ModuleSceneLoaderWrapper.SceneOf(tGame), open)?.Picture.Ask();
            open++;
        }
        levelsContainer.SizeDelta = new(ControllerInfoLevel.GetListWidth(open), 0);
        levelsContainerScrollbar.Object.Active = levelsContainerScrollRect.ShownPart < 1;
        // The tutorial scrolls to its own cell, so the jump to the end is left out for it.
        if (tutorialTGame == tGame)
            ActivateLevelTutorial();
        else
            levelsContainer.AnchoredPosition = levelsContainer.AnchoredPosition with { X = FarEnd };
    }

    ControllerInfoGameLevel CreateLevel(SettingsGameEntity game, int level)
    {
        var cell = managerInfoGames.CreateControllerInfoGameLevel(ControllerInfoLevel.GetPosition(level), levelsContainer);
        cell.Object.Name = $"Level{level}";
        cell.SetLevel(level, game.color);
        cell.SetLevelIcon(repositoryManagerInfoGames.GetIconLevel(game.tGame, level));
        cell.OnActionSelect += _ => ListenerLevelSelect(game.tGame, cell);

        // The player's level is checked before the progress in the game, so a cell locked for both
        // reasons counts as locked by level. ListenerLevelSelect answers the two locks
        // differently.
        var openLevel = game.levels[level].openLevel;
        if (settingsLevel.GetCurrentLevel() < openLevel)
            cell.SetLockedStateByLevel(openLevel);
        else if (level > settingsGames.GetLastOpenedLevel(game.tGame))
            cell.SetLockedState();
        else
            cell.SetStarsCount(settingsGames.GetStarsOpenedCountForLevel(game.tGame, [level]));

        // A path leads on to the next cell, so the locked cell and the game's last level have
        // none. Paths alternate: up from level 0, down from 1, up from 2.
        if (cell.IfLocked() || level == game.levels.Length - 1)
            return cell;
        if (level % 2 == 1)
            cell.ShowPathDown();
        else
            cell.ShowPathUp();
        return cell;
    }

    void ListenerLevelSelect(TGame tGame, ControllerInfoGameLevel cell)
    {
        if (!cell.IfLocked())
            OnActionGameLevelSelected?.Invoke(tGame, cell.GetLevel());
        else if (cell.IfLockedByLevel())
            OnActionGameSelectedLockedByLevel?.Invoke(tGame, cell.GetLevel());
        else
            GetLastOpenedLevel()?.AttractAttention();
    }

    /// <summary>
    /// Looks only at the cells now in the list, and gives null when none of them is open.
    /// </summary>
    public ControllerInfoGameLevel? GetLastOpenedLevel() => GetOpenLevels().MaxBy(cell => cell.GetLevel());

    IEnumerable<ControllerInfoGameLevel> GetOpenLevels() =>
        managerInfoGames.GetControllerInfoGameLevelList().Where(cell => !cell.IfLocked());

    // --- the hand

    /// <summary>Points at that game and, once it is selected, at the level to play.</summary>
    public void ActivateTutorial(TGame tGame)
    {
        // Stored before the search, so the hand can still appear when this game's levels are built
        // later.
        tutorialTGame = tGame;
        if (managerInfoGames.GetControllerInfoGameSlotList().Find(one => one.GetTGame() == tGame) is not { } slot)
            return;
        slot.SetHand(CreateHand(slot));
        slotsContainerScrollRect.ScrollTo(slot.Rect);
        // If another game is selected, the level hand waits until UpdateViewLevels builds this
        // game's cells.
        if (slot.IfSelected())
            ActivateLevelTutorial();
    }

    /// <summary>Points at the last of the open levels with the fewest stars.</summary>
    public void ActivateLevelTutorial()
    {
        // Stars are compared first, and the negated level settles ties in favour of the higher
        // one. With 3, 1, 2 and 1 stars on levels 0 to 3, level 3 is picked.
        if (GetOpenLevels().MinBy(one => (one.GetStarsCount(), -one.GetLevel())) is not { } cell)
            return;
        cell.SetHand(CreateHand(cell));
        levelsContainerScrollRect.ScrollTo(cell.Rect);
    }
}
