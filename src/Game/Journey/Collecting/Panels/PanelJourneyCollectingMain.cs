/*
 * Keeps the walk's points and shows them on a bar, with a button for those not yet spent.
 * AddPoints raises two counters: points only grows and drives the bar, while pointsCanUse drives
 * the button and returns to zero in SpendPointsCanUse. The number beside the bar is not touched by
 * AddPoints, so the caller follows with UpdatePointsText when it should change. SetPointsMax comes
 * before the first points, as the fill is measured against it.
 */
using KAVRO.Services;

namespace KAVRO.Journey.Collecting;

/// <summary>The bar of the walk's points, and the button that spends them on the toys.</summary>
public sealed partial class PanelJourneyCollectingMain : PanelBase
{
    const float pointsIconMinY = 230;
    const float pointsIconMaxY = 900;
    const float FillSpeed = 0.03f;
    const float ButtonShownX = -120;
    const float ButtonHiddenX = 120;
    const float HandShowSpeed = 0.75f;
    const float CountPercent = 10;
    const float CountSeconds = 0.05f;

    /// <summary>Of a point's mark, at a distance of one unit of the scene. At 1 a flight takes half a second.</summary>
    const float FlightSpeed = 5;
    /// <summary>
    /// A flight lasts 0.5 / speed seconds, so these limits keep it between 0.3 and 1.5 seconds.
    /// </summary>
    const float SlowestFlight = 0.5f / 1.5f;
    const float FastestFlight = 0.5f / 0.3f;

    static readonly MoveToBase.Settings climbing = new() { moveSpeed = 25 };
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 250 };

    ManagerEffects managerEffects;
    int points;
    int pointsMax;
    int pointsCanUse;

    public event Action? OnActionButtonPointsUse;

    protected override void InitializeInherit()
    {
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        pointsProgressbarFront.FillAmount = 0;
        controllerHandHelperUi.Deactivate();
        buttonPointsUse.OnClickAction += _ => OnActionButtonPointsUse?.Invoke();
    }

    public int GetPointsCanUse() => pointsCanUse;

    public void SetPointsMax(int value)
    {
        pointsMax = value;
        pointsMaxText.Text = $"/{value}";
        pointsCurrentText.Text = $"{points}";
    }

    /// <param name="fromTarget">Without one no mark flies.</param>
    public void AddPoints(int addPoints, UiRect? fromTarget, float delay)
    {
        points += addPoints;
        pointsCanUse += addPoints;
        // Reaching the maximum gives 1 without dividing, which also covers a maximum of zero. With
        // 4 of 10 points the fill is 0.4 and the star climbs to 230 + 0.4 * 670 = 498.
        var fill = points >= pointsMax ? 1 : (float)points / pointsMax;
        pointsProgressbarFrontFillAmountChange.Activate(pointsProgressbarFront, fill, FillSpeed);
        pointsIconModifierMoveTo.Activate(
            new Vector3(pointsStarMoveTo.AnchoredPosition.X, float.Lerp(pointsIconMinY, pointsIconMaxY, fill), 0), climbing);
        if (fromTarget != null)
            FlyPoint(fromTarget, delay);
        SlideButton(ButtonShownX);
        controllerHandHelperUi.Activate(true, HandShowSpeed);
    }

    void FlyPoint(UiRect from, float delay)
    {
        // Without an effect only the flight is dropped, as the points are already counted.
        if (managerEffects.CreateEffect(TEffect.ExpAdd, default) is not { } mark)
            return;
        // The parent comes first, since resetting the transform afterwards would lose the start
        // position.
        mark.SetParent(Node, resetTransform: true, worldPositionStays: false);
        mark.Node.Position = from.Position;
        // Speed falls with the square of the distance: 2 units give 5 / 4 = 1.25, or 0.4 seconds,
        // and 4 units give 0.31, which is raised to the slowest. At distance zero the division
        // gives infinity, and the clamp turns it into the fastest.
        var speed = FlightSpeed / Vector3.DistanceSquared(from.Position, pointsStarMoveTo.Position);
        mark.ActivateMoveToTarget(ControllerEffectBase.MoveToType.DownWithoutScale, pointsStarMoveTo, Vector2.Zero,
            Math.Clamp(speed, SlowestFlight, FastestFlight), delay,
            _ => pointsStarMoveTo.Object.GetOrAdd<ModifierScaleChangeJelly>().ActivateAttractAttentionOnce(3));
    }

    public void SpendPointsCanUse()
    {
        // Zeroed before SlideButton, which counts the button's number to this value. Whoever needs
        // the amount reads GetPointsCanUse first.
        pointsCanUse = 0;
        controllerHandHelperUi.Deactivate();
        SlideButton(ButtonHiddenX);
    }

    /// <summary>The last riddle may pay more than is left to win.</summary>
    public void UpdatePointsText() => Count(pointsCurrentText, Math.Min(points, pointsMax));

    void SlideButton(float x)
    {
        // Only x changes, so the height stays as the layout set it.
        var y = buttonPointsUseModifierMoveTo.Rect.AnchoredPosition.Y;
        buttonPointsUseModifierMoveTo.Activate(new Vector3(x, y, 0), sliding);
        Count(buttonPointsUseCountText, pointsCanUse);
    }

    static void Count(UiText text, int amount) =>
        text.Object.GetOrAdd<ModifierTextAmountAnimatedChange>().Activate(text, amount, CountPercent, CountSeconds);
}
