using KAVRO.Services;

namespace KAVRO.Events;

/// <summary>What stands over an event while it is played: the countdown, and the bar of points with its stars.</summary>
public sealed partial class PanelEventsMain : PanelBase
{
    const int NoTimeShown = 9999999;
    const float DestroySeconds = 3;
    const float HintDelay = 2;
    const float HintShowSpeed = 3;

    /// <summary>Of a point's mark, at a distance of one unit of the scene.</summary>
    const float FlightSpeed = 5;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 800 };

    [Set] ModifierMoveTo timerContainer = null!;
    [Set] ClockFace clockFace = null!;
    [Set] ModifierMoveTo pointsContainer = null!;
    [Set] StarBar starBar = null!;
    [Set] EventResult result = null!;
    [Set] UiRect hintPlace = null!;
    [Set] ControllerHandHelperUi hintHand = null!;

    readonly KAVRO_Timer hintTimer = new();
    ManagerEffects managerEffects = null!;
    KAVRO_Timer? timer;
    int timerPrevTime;
    int points;

    /// <summary>Once, a whole second after the deadline.</summary>
    public event Action? OnActionTimeOut;

    protected override void InitializeInherit() => managerEffects = GetSelector().GetManager<ManagerEffects>();

    protected override void EnableInherit()
    {
        Show();
        PointAt(null);
        timer = null;
        timerPrevTime = NoTimeShown;
    }

    protected override DisableRules? DisableInherit()
    {
        Hide();
        return null;
    }

    protected override DestroyRules DestroyInherit()
    {
        Hide();
        return new() { delayTime = DestroySeconds };
    }

    protected override void FixedUpdateInherit() => UpdateViewTimer();

    /// <param name="time">Seconds.</param>
    /// <param name="points">What each star takes.</param>
    public void Activate(TEvent tEvent, int level, int time, int[]? points)
    {
        timer = new KAVRO_Timer().Wait(time);
        starBar.Activate(points, GetSelector().GetSettings<SettingsEvents>().GetStarsOpenedCountForLevel(tEvent, [level]));
    }

    public int GetPoints() => points;

    /// <summary>Those of earlier plays too.</summary>
    public int GetStarsCount() => starBar.GetStarsCount();
    public List<StarOpened> GetStarsNewList() => starBar.GetStarsNewList();

    /// <param name="fromTarget">Without one no mark flies.</param>
    public void AddPoints(int addPoints, UiRect? fromTarget, float delay)
    {
        points += addPoints;
        if (fromTarget != null)
        {
            var squared = Vector3.DistanceSquared(fromTarget.Position, starBar.GetNextStar().goal.Position);
            starBar.FlyPoint(managerEffects, fromTarget.Position, FlightSpeed / squared, delay);
        }
        starBar.SetPoints(points);
    }

    /// <summary>Call it at every step. The hand comes only when the player has had time to find the place himself.</summary>
    /// <param name="place">In the world's units; nothing while there is nothing to tap.</param>
    public void PointAt(Vector3? place)
    {
        if (place == null)
        {
            hintHand.Deactivate();
            hintTimer.Wait(HintDelay);
            return;
        }
        hintPlace.Position = place.Value;
        if (!hintHand.IfActive() && hintTimer.IfReady())
            hintHand.Activate(clickType: true, HintShowSpeed);
    }

    public void ShowResult() => result.Show(GetStarsCount());

    void UpdateViewTimer()
    {
        if (timer == null)
            return;
        var shown = Math.Max(timer.GetLeftTimeInSeconds() + 1, 0);
        if (shown >= timerPrevTime)
            return;
        timerPrevTime = shown;
        clockFace.Show(shown);
        if (shown == 0)
            OnActionTimeOut?.Invoke();
    }

    public void Show()
    {
        timerContainer.Activate(new(TimerShownX, timerContainer.Rect.AnchoredPosition.Y, 0), sliding);
        pointsContainer.Activate(new(PointsShownX, pointsContainer.Rect.AnchoredPosition.Y, 0), sliding);
    }

    public void Hide()
    {
        HideTimer();
        pointsContainer.Activate(new(PointsGoneX, pointsContainer.Rect.AnchoredPosition.Y, 0), sliding);
    }

    public void HideTimer() => timerContainer.Activate(new(timerContainer.Rect.AnchoredPosition.X, TimerGoneY, 0), sliding,
        ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
}
