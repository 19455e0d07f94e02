/*
 * Leads the panel from the search for a connection to the start of the race.
 * ModuleCompetitionsOnlineList sets Connecting, then WaitingForPlayers, which draws the
 * participants; the physics step then moves between WaitingForPlayers and Launching as cards fill
 * or empty, until the countdown ends in Ready. ActionGameStartReady writes the participants into
 * SettingsOnline and only then raises OnLaunchReadyAction. Changes of state go through SetState,
 * which renews the status text with it.
 */
namespace KAVRO.Race;

/// <summary>Three cards that fill one by one, and the countdown to the race once all are there.</summary>
public sealed partial class PanelOnlineConnecting : PanelBase
{
    public enum State { None, Connecting, Launching, WaitingForPlayers, Ready }
    public enum LaunchGameType { None, WithConnection, ImmediatelySceneLoad }

    public sealed record StateParameters(bool addPlayersFirstGame, TOnline tOnline, LaunchGameType launchGameType);

    const float LaunchSeconds = 4;
    const float ClosePulseSeconds = 1.5f;
    const float SpinnerFadeSpeed = 2;
    const float BlinkSpeed = 2;
    const int BlinkLegs = 50;

    /// <summary>Real seconds between two physics steps after which the rivals haven't waited.</summary>
    const float CheckGameLaggTimerDelay = 3;

    [Set] ButtonControllerScalable buttonClose;
    [Set] UiText textTimer;
    [Set] TextAlarmUi startGameTimerTextAlarmUi;
    [Set] ControllerPreloader controllerPreloader;
    [Set] UiRect connectionIcon;

    readonly StallWatch checkGameLaggTimer = new(CheckGameLaggTimerDelay);
    SettingsOnline settingsOnline;
    SettingsFlag settingsFlag;
    KAVRO_Timer? launchTimer;
    KAVRO_Timer? connectingTimer;
    State state;
    /// <summary>
    /// Null while no number is shown; ShowSeconds compares with it to act only on a change.
    /// </summary>
    int? shownSeconds;
    bool isClosePulsing;

    public event Action? OnActionClose;
    public event Action? OnLaunchReadyAction;

    protected override void InitializeInherit()
    {
        settingsOnline = GetSelector().GetSettings<SettingsOnline>();
        settingsFlag = GetSelector().GetSettings<SettingsFlag>();
        var repository = GetSelector().Repository<RepositoryPanelCompetitionsOnlineConnecting>();
        // Create<ControllerPlayerInfo> for the participants takes its cards from here, so this
        // must come before they are drawn.
        AddControllerForCreate(repository.GetControllerPlayerInfo(), Node, usePool: true);
        buttonClose.OnClickAction += _ => OnActionClose?.Invoke();
    }

    protected override void EnableInherit() => DressRunner();

    protected override void FixedUpdateInherit()
    {
        // The countdown goes before the participants: once it has ended the state is Ready, and
        // their update returns at once, so nobody can leave any more.
        if (state == State.Launching && launchTimer != null)
            UpdateLaunchTimer(launchTimer);
        if (state == State.Connecting && connectingTimer != null)
            ShowSeconds(-connectingTimer.GetLeftTimeInSeconds());
        UpdatePlayerInfoParameters();
        CheckLag();
    }

    public State GetState() => state;

    /// <param name="parameters">Needed for the wait for players.</param>
    public void ActivateState(State state, StateParameters? parameters = null)
    {
        SetState(state);
        if (state == State.Connecting)
        {
            connectingTimer = new();
            ShowSeconds(0);
            connectionIcon.Object.Active = true;
            controllerPreloader.Active(SpinnerFadeSpeed, 0);
        }
        else if (state == State.WaitingForPlayers)
        {
            ArgumentNullException.ThrowIfNull(parameters);
            ShowSeconds(null);
            connectionIcon.Object.Active = false;
            controllerPreloader.Deactivate(SpinnerFadeSpeed, 0);
            DrawParticipants(parameters);
            // Immediate loading takes the rivals as drawn, arrived or not. Otherwise the first
            // update runs now, so that the first arrivals don't wait for a physics step.
            if (parameters.launchGameType == LaunchGameType.ImmediatelySceneLoad)
                ActionGameStartReady(false);
            else
                UpdatePlayerInfoParameters();
        }
    }

    void SetState(State value)
    {
        state = value;
        ShowStatus();
    }

    /// <summary>Links may fail many times a second: the pulse keeps its own pace.</summary>
    public void ButtonCloseAttractAttention()
    {
        if (!isClosePulsing)
            buttonClose.AttractAttentionAnimationStart(ClosePulseSeconds);
        isClosePulsing = true;
    }

    /// <summary>Once the race is loading there is no way back, however long that takes.</summary>
    void CheckLag()
    {
        if (state == State.Ready || !checkGameLaggTimer.IfStalled())
            return;
        OnActionClose?.Invoke();
        LateClicks.AwaitRest();
    }

    // --- the countdown

    public void ActivateLaunchTimer(float time)
    {
        // The state changes first because ShowSeconds thumps only in Launching: the opening 4 is
        // heard too.
        SetState(State.Launching);
        launchTimer = new KAVRO_Timer().Wait(time);
        ShowSeconds((int)time);
        startGameTimerTextAlarmUi.SetText(textTimer, Colour.White, new(0, 1, 0)).ActivateAlarm(BlinkSpeed, BlinkLegs);
    }

    public void DeactivateLaunchTimer()
    {
        // Back to waiting before the number is cleared, so that its vanishing makes no thump.
        SetState(State.WaitingForPlayers);
        launchTimer = null;
        ShowSeconds(null);
    }

    void UpdateLaunchTimer(KAVRO_Timer timer)
    {
        if (!timer.IfReady())
        {
            // One more than the whole seconds left: a reading of 3 shows 4 and a reading of 0
            // shows 1, so 0 appears only when the time is up.
            ShowSeconds(timer.GetLeftTimeInSeconds() + 1);
            return;
        }
        launchTimer = null;
        // Still in Launching, so the 0 gets its thump before the state turns to Ready.
        ShowSeconds(0);
        startGameTimerTextAlarmUi.DeactivateAlarm();
        ActionGameStartReady(false);
    }

    void ShowSeconds(int? seconds)
    {
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        // A null gives an empty text.
        textTimer.Text = $"{seconds}";
        textTimer.Object.Active = seconds != null;
        if (state == State.Launching)
            Thump();
    }

    /// <summary>Writes down who takes part. The race looks up the player's flag and level itself.</summary>
    public void ActionGameStartReady(bool showFlags)
    {
        SetState(State.Ready);
        DeactivateButtonsClicks();
        // Index 0 is the player and 1 and 2 the rivals, as DrawParticipants adds them; without
        // that draw these lines would fail on an empty list.
        settingsOnline.SetPlayerInfo(new(null, 0, playerInfoParametersList[0].place));
        settingsOnline.SetBot1Info(playerInfoParametersList[1].GetRecord());
        settingsOnline.SetBot2Info(playerInfoParametersList[2].GetRecord());
        OnLaunchReadyAction?.Invoke();
    }
}
