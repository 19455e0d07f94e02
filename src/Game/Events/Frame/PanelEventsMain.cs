namespace KAVRO.Events;

/// <summary>What stands over an event while it is played: the countdown, and the bar of points with its stars.</summary>
public sealed partial class PanelEventsMain : PanelScoreBase
{
    public const float HintDelay = 2;
    const float HintShowSpeed = 3;
    const float HintAngle = 30;

    /// <summary>Further right the hand comes from the left: the screen's edge would cut it off.</summary>
    const float HintTurnsX = 380;
    const float HintAngleFromLeft = -65;

    /// <summary>Of a point's mark, at a distance of one unit of the scene.</summary>
    const float FlightSpeed = 5;

    /// <summary>A little, so as not to cover what it points at.</summary>
    static readonly Vector2 hintAside = new(30, -36);

    [Set] EventResult result;
    [Set] UiRect hintPlace;
    [Set] ControllerHandHelperUi hintHand;

    readonly KAVRO_Timer hintTimer = new();

    protected override void EnableInherit()
    {
        base.EnableInherit();
        PointAt(null);
    }

    /// <summary>The time is out a whole second after the deadline.</summary>
    protected override void FixedUpdateInherit()
    {
        if (timer != null)
            ShowTimeLeft(timer.GetLeftTimeInSeconds() + 1);
    }

    /// <param name="time">Seconds.</param>
    /// <param name="points">What each star takes.</param>
    public void Activate(TEvent tEvent, int level, int time, int[]? points)
    {
        timer = new KAVRO_Timer().Wait(time);
        starBar.Activate(points, GetSelector().GetSettings<SettingsEvents>().GetStarsOpenedCountForLevel(tEvent, [level]));
    }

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
        var isFromLeft = hintPlace.AnchoredPosition.X > HintTurnsX;
        hintHand.Rect.AnchoredPosition = isFromLeft ? hintAside with { X = -hintAside.X } : hintAside;
        hintHand.Node.LocalEuler = new(0, 0, isFromLeft ? HintAngleFromLeft : HintAngle);
        if (!hintHand.IfActive() && hintTimer.IfReady())
            hintHand.Activate(clickType: true, HintShowSpeed);
    }

    public void ShowResult() => result.Show(GetStarsCount());

    public override void Show()
    {
        timerContainer.Activate(new(TimerShownX, timerContainer.Rect.AnchoredPosition.Y, 0), sliding);
        pointsContainer.Activate(new(PointsShownX, pointsContainer.Rect.AnchoredPosition.Y, 0), sliding);
    }

    public override void Hide()
    {
        HideTimer();
        pointsContainer.Activate(new(PointsGoneX, pointsContainer.Rect.AnchoredPosition.Y, 0), sliding);
    }

    public void HideTimer() => timerContainer.Activate(new(timerContainer.Rect.AnchoredPosition.X, TimerGoneY, 0), sliding,
        ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
}
