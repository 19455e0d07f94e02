using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>What stands over a game while it is played: points and stars, and the time or the lives that are left.</summary>
public abstract partial class PanelGamesMainBase : PanelScoreBase
{
    public enum LimitType { None, Time, Lifes }
    public enum ViewState { Default, BramblitHorizontal, BramblitVertical }

    const float HeartStep = 33;
    const float HeartRise = 18;
    const float LifeLoseSeconds = 3;
    const float LifeLoseFadeSpeed = 4;

    static readonly MoveToBase.Settings climbing = new() { moveSpeed = 500 };

    [Set] ModifierMoveTo lifesContainer;
    [Set] UiRect lifesRow;
    [Set] UiRect lifeLoseContainer;
    [Set] UiText pointsScoreText;
    [Set] ModifierMoveTo pointsScoreModifierMoveTo;

    readonly UiGroup lifeLoseFading = new();
    SettingsGames settingsGames;
    ManagerGameUiLifes managerGameUiLifes;
    ViewState viewState;
    LimitType limitType;
    bool isLimitationShown;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        settingsGames = GetSelector().GetSettings<SettingsGames>();
        managerGameUiLifes = GetSelector().GetManager<ManagerGameUiLifes>();
    }

    protected override void FixedUpdateInherit() => UpdateViewTimer();

    /// <summary>A breaking heart goes with the lives, or it would fall over the boards that come in their place.</summary>
    protected override void UpdateInherit() => lifeLoseFading.Opacity =
        ModifierBase.CalculateValue(lifeLoseFading.Opacity, isLimitationShown ? 1 : 0, LifeLoseFadeSpeed);

    /// <param name="points">What each star takes.</param>
    public void Activate(TGame tGame, int level, int[]? points)
    {
        starBar.Activate(points, settingsGames.GetStarsOpenedCountForLevel(tGame, [level]));
        UpdatePointsScoreView(isAnimated: false);
    }

    // --- points and stars

    public int GetStarsPrev() => GetStarsCount() - GetStarsNewList().Count;
    public void OpenFirstStarForce() => starBar.OpenStars(1);

    /// <param name="fromTarget">Without one no mark flies.</param>
    public void AddPoints(int addPoints, UiRect? fromTarget, float speed, float delay) =>
        AddPoints(addPoints, fromTarget?.Position ?? default, isGlobalPosition: true, fromTarget != null, speed, delay);

    /// <param name="position">From the middle of the canvas.</param>
    public void AddPoints(int addPoints, Vector2 position, float speed, float delay) =>
        AddPoints(addPoints, new(position, 0), isGlobalPosition: false, isShowEffect: true, speed, delay);

    public void AddPoints(int addPoints, Vector3 position, bool isGlobalPosition, bool isShowEffect, float speed, float delay)
    {
        points += addPoints;
        if (isShowEffect)
        {
            var from = isGlobalPosition ? position : Node.ToWorld(position);
            var distance = Math.Max(Vector3.Distance(from, starBar.GetNextStar().goal.Position), 0.01f);
            starBar.FlyPoint(managerEffects, from, speed / distance, delay);
        }
        starBar.SetPoints(points);
        UpdatePointsScoreView(isAnimated: true);
    }

    /// <summary>One of the marks that fly to the stars.</summary>
    public ControllerEffectBase? CreatePointMark() => managerEffects.CreateEffect(TEffect.ExpAdd, default);

    public void UpdatePointsScoreView(bool isAnimated)
    {
        var score = pointsScoreModifierMoveTo.Rect;
        var to = score.AnchoredPosition with { Y = starBar.GetHeight(points) };
        pointsScoreText.Text = $"{points}";
        score.Object.Active = points != 0;
        if (isAnimated)
            pointsScoreModifierMoveTo.Activate(new(to, 0), climbing);
        else
            score.AnchoredPosition = to;
    }

    // --- time

    /// <summary>Starts the countdown, or makes it longer.</summary>
    public void AddTime(int seconds)
    {
        if (seconds > 0)
        {
            timerPrevTime = NoTimeShown;
            timer = timer?.IncreaseWait(seconds) ?? new KAVRO_Timer().Wait(seconds);
        }
        UpdateViewTimer();
    }

    /// <summary>The time is out as soon as 0:00 shows, up to a second before it has all passed.</summary>
    public void UpdateViewTimer()
    {
        // a whole number of seconds must not lose one to rounding
        if (timer != null)
            ShowTimeLeft((int)(timer.GetLeftTime() + 1e-6));
    }

    // --- lives

    public int GetLifesCount() => GetLifes().Count();

    IEnumerable<ControllerGameLife> GetLifes() =>
        managerGameUiLifes.GetControllerGameLifeEnabledList().Where(life => !life.IfHiding());

    public void AddLifes(int count)
    {
        var first = GetLifesCount();
        for (var k = first; k < first + count; k++)
            managerGameUiLifes.CreateControllerGameLife(new(HeartStep * k, k % 2 * HeartRise), lifesRow);
    }

    public void RemoveLifes(int count)
    {
        // by their places: the pool hands hearts out in any order
        foreach (var life in GetLifes().OrderByDescending(life => life.Rect.AnchoredPosition.X).Take(count))
            life.Hide();
        managerGameUiLifes.CreateControllerGameLifeLose(Vector2.Zero, lifeLoseContainer).Destroy(LifeLoseSeconds);
    }

    // --- what is in sight

    public void SetViewState(ViewState viewState, LimitType limitType)
    {
        this.viewState = viewState;
        this.limitType = limitType;
        Arrange();
        Show();
    }

    public void SetViewLimitType(LimitType limitType)
    {
        this.limitType = limitType;
        ShowLimitation();
    }

    public override void Show()
    {
        ShowPoints();
        ShowLimitation();
    }

    public override void Hide()
    {
        HidePoints();
        HideLimitation();
    }

    public void ShowPoints() => Slide(pointsContainer, x: viewState == ViewState.Default ? -350 : -400, turnedY: -350);
    public void HidePoints() => Slide(pointsContainer, x: 200, turnedY: 30);

    /// <summary>The countdown runs on.</summary>
    public void ShowLimitation()
    {
        isLimitationShown = true;
        timer?.Resume();
        if (limitType == LimitType.Time)
            Slide(timerContainer, x: 130, turnedY: 137);
        else if (limitType == LimitType.Lifes)
            Slide(lifesContainer, x: 130, turnedY: 160);
    }

    /// <summary>The countdown stands still.</summary>
    public void HideLimitation()
    {
        isLimitationShown = false;
        timer?.Pause();
        Slide(timerContainer, x: -550, turnedY: -543);
        Slide(lifesContainer, x: -550, turnedY: -520);
    }

    /// <summary>For the player always sideways: along y where the picture is shown turned.</summary>
    void Slide(ModifierMoveTo box, float x, float turnedY)
    {
        var at = box.Rect.AnchoredPosition;
        box.Activate(viewState == ViewState.BramblitVertical ? new(at.X, turnedY, 0) : new Vector3(x, at.Y, 0), sliding);
    }
}

public sealed class PanelGamesMainHorizontal : PanelGamesMainBase;
