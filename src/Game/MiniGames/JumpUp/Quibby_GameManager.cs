/*
 * Runs a round from tutorial to end panel. It wakes frozen, and Game sets play going; from then on
 * OnFrame counts the time down. The round ends in EndGame, called either from here when time runs
 * out or by the hopper a second after it reaches the exit. The static pause and win flags are
 * shared state: the hopper, the animations and the timers read them, directly or through
 * FrameTime.
 */
namespace KAVRO.MiniGames.JumpUp;

/// <summary>The course of the jump-up game: a minute to bounce to the top. Nothing is paid or saved.</summary>
public sealed partial class Quibby_GameManager : Component
{
    public static class ButtonTypes
    {
        public enum ButtonType { PLAY, PAUSE, MAIN_MENU, REPLAY }
    }

    public static class NumberBack
    {
        /// <summary>
        /// The order matters: background pieces cast their index to this, so BACK_01 is 0. DEFAULT
        /// stands for no piece.
        /// </summary>
        public enum Number { BACK_01, BACK_02, BACK_03, BACK_04, BACK_05, BACK_06, BACK_07, BACK_08, BACK_09, DEFAULT }
    }

    /// <summary>Play is frozen.</summary>
    public static bool pause;

    /// <summary>The exit was reached.</summary>
    public static bool win;

    readonly GameEngine engine;

    [Set] Quibby_BackController[] backs;
    [Set] UiRect[] panels;
    [Set] UiRect tutorial;
    [Set] UiRect pausePanel;
    [Set] UiRect endGamePanel;
    [Set] UiImage timeProgresBar;
    [Set] UiText coinsLabel;
    [Set] UiText countBonusLabel;
    [Set] UiText countMoneyLabel;
    [Set] UiRect winSign;
    [Set] UiRect timeSign;

    Quibby_GameManagerSettings settings;
    float time;
    /// <summary>
    /// The share of the bar that one second uses up.
    /// </summary>
    float progresBarAdditionalValue;
    int bonus;
    int totalBonus;
    int coins;
    bool timer;
    /// <summary>
    /// Set once a scene change was asked for, so that a late press of play does not start the game
    /// again.
    /// </summary>
    bool isAllButtonsDisabled;

    Quibby_GameManager(GameEngine engine) => this.engine = engine;

    /// <summary>The time that passes for the game in this frame: none while it is frozen.</summary>
    public static float FrameTime => pause ? 0 : Clock.Delta;

    /// <summary>The keys stand in for tilting the device.</summary>
    public static float Tilt => Input.Tilt
        + (Input.Held(KeyName.Right) || Input.Held(KeyName.D) ? 1 : 0)
        - (Input.Held(KeyName.Left) || Input.Held(KeyName.A) ? 1 : 0);

    /// <summary>
    /// The flags are static and outlive the scene, so a replay would otherwise begin with the last
    /// round's win.
    /// </summary>
    protected override void OnWake()
    {
        Quibby_ObjectReferences.gameManager = this;
        pause = true;
        win = false;
    }

    protected override void OnStart()
    {
        DeactivatePanels();
        // The settings write themselves in on waking, so they can be read from OnStart on but not
        // in OnWake.
        settings = Quibby_ObjectReferences.gameManagerSettings!;
        bonus = MG_ObjectReferences.commonSettings!.GetBonus();
        timer = true;
        time = settings.time;
        // With 60 seconds the bar loses 1/60 per second and is empty when the time is up.
        progresBarAdditionalValue = 1 / time;
        tutorial.Object.Active = true;
    }

    protected override void OnFrame()
    {
        // A win stops the clock at once. Otherwise time could run out in the second before
        // ExitGame ends the round, and EndGame would run twice.
        if (!timer || win)
            return;
        // Time and bar go down by the same FrameTime, so they stay in step and both rest during a
        // pause.
        time -= FrameTime;
        timeProgresBar.FillAmount -= progresBarAdditionalValue * FrameTime;
        if (time > 0)
            return;
        // Cleared first, so the end is reached only once.
        timer = false;
        time = settings.time;
        pause = true;
        EndGame();
    }

    // --- buttons

    public void ButtonAction(ButtonTypes.ButtonType type)
    {
        switch (type)
        {
            case ButtonTypes.ButtonType.PLAY:
                Game();
                break;
            case ButtonTypes.ButtonType.PAUSE:
                Pause();
                break;
            case ButtonTypes.ButtonType.MAIN_MENU:
                BackToMainScene();
                break;
            case ButtonTypes.ButtonType.REPLAY:
                ReturnGame();
                break;
        }
    }

    public void Game()
    {
        if (isAllButtonsDisabled)
            return;
        ActivatePanels();
        pause = false;
        pausePanel.Object.Active = false;
    }

    /// <summary>
    /// ExitGame counts in FrameTime, so a pause after the win would hold up the end panel.
    /// </summary>
    public void Pause()
    {
        // the end is on its way
        if (win)
            return;
        DeactivatePanels();
        pause = true;
        pausePanel.Object.Active = true;
    }

    public void ReturnGame()
    {
        isAllButtonsDisabled = true;
        engine.GetSceneLoader().LoadJumpUp();
    }

    public void BackToMainScene()
    {
        isAllButtonsDisabled = true;
        engine.GetSceneLoader().LoadHome();
    }

    /// <summary>
    /// Needs win to be settled beforehand, as it picks both the sign and the music.
    /// </summary>
    public void EndGame()
    {
        DeactivatePanels();
        TotalNumberOfCoins();
        winSign.Object.Active = win;
        timeSign.Object.Active = !win;
        endGamePanel.Object.Active = true;
        LateClicks.AwaitRest();
        ManagerMusic.Play(win ? MusicType.event_win : MusicType.event_lose);
    }

    // --- coins

    public void AddCoins(int value)
    {
        coins += value;
        coinsLabel.Text = $"{coins}";
    }

    /// <summary>
    /// Adds up over the round: two calls with a bonus of 15 show "Bonus + 30".
    /// </summary>
    public void Bonus()
    {
        totalBonus += bonus;
        countBonusLabel.Text = $"Bonus + {totalBonus}";
    }

    /// <summary>
    /// Shows coins and bonus together: 7 coins and a bonus of 30 give 37. The coins are then
    /// cleared but the bonus is kept, so a second call would show the bonus alone.
    /// </summary>
    public void TotalNumberOfCoins()
    {
        countMoneyLabel.Text = $"{totalBonus + coins}";
        coins = 0;
    }

    // --- what is shown

    public void ActivatePanels() => Array.ForEach(panels, panel => panel.Object.Active = true);
    public void DeactivatePanels() => Array.ForEach(panels, panel => panel.Object.Active = false);

    public void ActivateBack(NumberBack.Number n) => ShowBack(n, true);
    public void DeactivateBack(NumberBack.Number n) => ShowBack(n, false);

    /// <summary>
    /// A number that no piece bears, such as DEFAULT, changes nothing.
    /// </summary>
    void ShowBack(NumberBack.Number n, bool isShown)
    {
        foreach (var back in backs)
            if (back.GetBackNumber() == n)
                back.Object.Active = isShown;
    }
}

public sealed class Quibby_ButtonController(Quibby_GameManager.ButtonTypes.ButtonType type) : ButtonControllerScalable
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        OnClickAction += _ => OnClick();
    }

    /// <summary>
    /// Without a manager the press is ignored.
    /// </summary>
    public void OnClick() => Quibby_ObjectReferences.gameManager?.ButtonAction(type);
}
