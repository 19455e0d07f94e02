using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>What stands over both games and events: a clock, and the bar of points with its stars. They slide in and out.</summary>
public abstract class PanelScoreBase : PanelBase
{
    protected const int NoTimeShown = 9999999;
    const float DestroySeconds = 3;

    protected static readonly MoveToBase.Settings sliding = new() { moveSpeed = 800 };

    [Set] protected ModifierMoveTo timerContainer;
    [Set] protected ClockFace clockFace;
    [Set] protected ModifierMoveTo pointsContainer;
    [Set] protected StarBar starBar;

    protected ManagerEffects managerEffects;
    protected KAVRO_Timer? timer;
    protected int timerPrevTime;
    protected int points;

    public event Action? OnActionTimeOut;

    public abstract void Show();
    public abstract void Hide();

    protected override void InitializeInherit() => managerEffects = GetSelector().GetManager<ManagerEffects>();

    protected override void EnableInherit()
    {
        Show();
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

    public int GetPoints() => points;

    /// <summary>Those of earlier plays too.</summary>
    public int GetStarsCount() => starBar.GetStarsCount();

    /// <summary>Those of this play, new or not.</summary>
    public int GetStarsEarnedCount() => starBar.GetStarsEarnedCount();

    public List<StarOpened> GetStarsNewList() => starBar.GetStarsNewList();

    /// <summary>The clock only goes down. The time is out once it shows 0.</summary>
    protected void ShowTimeLeft(int seconds)
    {
        var shown = Math.Max(0, seconds);
        if (shown >= timerPrevTime)
            return;
        timerPrevTime = shown;
        clockFace.Show(shown);
        if (shown > 0)
            return;
        timer = null;
        OnActionTimeOut?.Invoke();
    }
}
