using KAVRO.Services;
using ResultState = KAVRO.Progression.PanelGamesResultBase.State;

namespace KAVRO.Progression;

/// <summary>
/// All that surrounds a game with levels: points and stars, time or lives, pause, win and fail, the rewards, and the way
/// on or home. The scene's engine keeps the rules: it says when a level is over, and answers the events.
/// Game, level and the dog's look are set before it is initialized.
/// </summary>
public sealed partial class ModuleGameCommon : ModuleBase
{
    public enum SceneView { Vertical, Horizontal }

    const float StarFlightDelay = 1;

    CanvasBase canvas;
    SettingsItems settingsItems;
    SettingsLevel settingsLevel;
    SettingsGames settingsGames;
    PanelGamesResultHorizontal panelGamesResultHorizontal;
    PanelGamePauseSubstrate panelGamePauseSubstrate;
    PanelLevel panelLevel;
    PanelInfoGames panelInfoGames;
    PanelGamesMainBase panelGamesMainBase;
    SceneView sceneView;
    DogLook dogLook = new();
    TGame tGame;
    int level;
    bool isWon;

    /// <summary>Another level was picked, and its step is spent.</summary>
    public event Action<TGame, int>? OnActionLoadGame;
    public event Action? OnActionLoadHome;
    public event Action? OnActionResumeGame;

    /// <summary>So many more lives, seconds or team members were granted after a fail.</summary>
    public event Action<int>? OnActionLimitBought;
    public event Action? OnActionTimeOut;

    /// <summary>All that it shows; it belongs into the tree of a game's scene.</summary>
    public static Preload Pictures() => new()
    {
        PanelGamesMainBase.Build(), ControllerGameLife.Build(), ControllerGameLifeLose.Build(),
        PanelGamesResultBase.Build(), HubPictures.Stopwatch, HubPictures.TeamMate,
        PanelInfoGames.Pictures().AsEnumerable(),
    };

    public void SetTGame(TGame tGame) => this.tGame = tGame;
    public void SetLevel(int level) => this.level = level;
    public void SetDogLook(DogLook dogLook) => this.dogLook = dogLook;
    public void SetSceneView(SceneView sceneView) => this.sceneView = sceneView;

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsGames = GetSelector().GetSettings<SettingsGames>();
        canvas = GetSelector().InterfaceCanvas;
        level = settingsGames.GetLevelInTable(tGame, level);

        panelGamePauseSubstrate = canvas.OpenPanel<PanelGamePauseSubstrate>();
        panelGamesResultHorizontal = canvas.OpenPanel<PanelGamesResultHorizontal>();
        panelInfoGames = canvas.OpenPanel<PanelInfoGames>();
        panelGamesMainBase = canvas.OpenPanel<PanelGamesMainHorizontal>();
        panelLevel = canvas.OpenPanel<PanelLevel>();
        Subscribe();

        panelGamesResultHorizontal.SetTGame(tGame);
        panelGamesResultHorizontal.SetLevel(level);
        panelGamesResultHorizontal.SetDogLook(dogLook);
        panelInfoGames.SetViewState(PanelInfoGames.ViewState.GameSceneVertical);
        panelGamesMainBase.Enable();
        panelGamesMainBase.Activate(tGame, level, settingsGames.GetLevelHolder(tGame, level)?.points);
        if (GetSelector().GetPanel<PanelSceneFader>() is { } fader)
            canvas.MovePanelToTop(fader);
        SendEvent(TAnalytics.game_level_started);
    }

    void Subscribe()
    {
        panelGamesMainBase.OnActionTimeOut += () => OnActionTimeOut?.Invoke();

        this.ServeLevelBar(panelLevel, seller: $"ModuleGameCommon_{tGame}");

        panelInfoGames.OnActionClose += () => OnActionLoadHome?.Invoke();
        panelInfoGames.OnActionGemsMore += place => this.CreatePanelGemsMore([place]);
        panelInfoGames.OnActionGameLevelSelected += ListenerGameLevelSelected;
        panelInfoGames.OnActionGameSelectedLockedByLevel += (_, _) => panelLevel.AttractAttention();

        panelGamesResultHorizontal.OnActionResumeGame += () => OnActionResumeGame?.Invoke();
        panelGamesResultHorizontal.OnActionGemsMore += place => this.CreatePanelGemsMore([place]);
        panelGamesResultHorizontal.OnActionLimitBought += ListenerLimitBought;
    }

    // --- during play

    public void SetRestoreLimitAmount(int forAd, int forGems) =>
        panelGamesResultHorizontal.SetRestoreLimitAmount(forAd, forGems);

    public void LifesAdd(int count) => panelGamesMainBase.AddLifes(count);
    public void LifesRemove(int count) => panelGamesMainBase.RemoveLifes(count);
    public int LifesCount() => panelGamesMainBase.GetLifesCount();
    public void TimeAdd(int seconds) => panelGamesMainBase.AddTime(seconds);
    public int GetPointsCount() => panelGamesMainBase.GetPoints();
    public int GetStarsCountPrev() => panelGamesMainBase.GetStarsPrev();
    public int GetStarsCountNew() => panelGamesMainBase.GetStarsNewList().Count;

    /// <summary>A mark flies from a thing in the scene.</summary>
    public void AddPoints(int addPoints, SceneObject fromTarget, float speed, float delay) =>
        AddPoints(addPoints, KAVRO_HelperUi.WorldPositionToCanvasPosition(canvas.Rect, fromTarget.Node.Position), speed, delay);

    /// <summary>A mark flies from a piece of the interface, if one is given.</summary>
    public void AddPoints(int addPoints, UiRect? fromTarget, float speed, float delay) =>
        panelGamesMainBase.AddPoints(addPoints, fromTarget, speed, delay);

    /// <summary>A mark flies from a place on the canvas.</summary>
    public void AddPoints(int addPoints, Vector2 position, float speed, float delay) =>
        panelGamesMainBase.AddPoints(addPoints, position, speed, delay);

    // --- standing still. A level that is won stays won: from then on none of these does anything

    public void PauseState() => PauseGame(ResultState.Pause, 0);
    public void WinState(int coins) => PauseGame(ResultState.Win, coins);
    public void FailState() => PauseGame(ResultState.Fail, 0);

    public void ResumeState()
    {
        if (isWon)
            return;
        panelGamePauseSubstrate.Disable();
        HideMenu();
        panelGamesMainBase.ShowLimitation();
    }

    void PauseGame(ResultState state, int coins)
    {
        if (isWon)
            return;
        isWon = state == ResultState.Win;
        panelGamePauseSubstrate.Enable();
        panelGamesResultHorizontal.Enable();
        panelLevel.Enable();
        panelGamesMainBase.HideLimitation();
        panelGamesResultHorizontal.SetState(state);
        panelGamesResultHorizontal.SetCoinsCount(coins);
        panelInfoGames.SetCloseButtonState(state != ResultState.Pause);
        if (state == ResultState.Fail)
            SendEvent(TAnalytics.game_level_failed);
        if (isWon)
        {
            settingsItems.AddItem(TItem.Coins, coins);
            SaveResult();
            SendEvent(TAnalytics.game_level_completed, ("Stars", panelGamesMainBase.GetStarsCount()), ("CoinsResult", coins));
        }
        // last, and anew if it was showing: it reads the new stars when it opens
        panelInfoGames.Disable();
        panelInfoGames.Enable();
        if (state != ResultState.Pause)
            LateClicks.AwaitRestAnywhere();
    }

    void HideMenu()
    {
        panelGamesResultHorizontal.Disable();
        panelLevel.Disable();
        panelInfoGames.Disable();
    }

    void SaveResult()
    {
        panelGamesMainBase.OpenFirstStarForce();
        foreach (var star in panelGamesMainBase.GetStarsNewList())
        {
            settingsLevel.AddExp(1, isAddMoneyboxGems: true);
            panelLevel.ActionAddExp(star.starContainer, StarFlightDelay);
        }
        settingsGames.SetStarsOpenedCountForLevel(tGame, level, panelGamesMainBase.GetStarsCount());
        if (settingsGames.GetLastOpenedLevel(tGame) <= level)
        {
            settingsGames.SetLastOpenedLevel(tGame, level + 1);
            settingsItems.AddItem(TItem.Gems, 1);
        }
        settingsGames.UpdateStarsOpenedCountForGame(tGame);
    }

    // --- the ways on

    void ListenerGameLevelSelected(TGame nextGame, int nextLevel)
    {
        if (Scenes.IsLoading || !panelInfoGames.CheckSteps())
            return;
        ActivitySteps.Games.Spend(settingsItems);
        panelInfoGames.Destroy();
        OnActionLoadGame?.Invoke(nextGame, nextLevel);
    }

    void ListenerLimitBought(int amount, bool isForGems)
    {
        OnActionLimitBought?.Invoke(amount);
        SendEvent(isForGems ? TAnalytics.game_level_resume_for_gems : TAnalytics.game_level_resume_for_ads);
    }

    void SendEvent(TAnalytics tAnalytics, params (string Name, object? Value)[] more) =>
        ManagerAnalytic.Send(tAnalytics, [("Game", $"{tGame}"), ("GameLevel", level), .. more]);
}
