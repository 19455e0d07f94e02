namespace KAVRO.Framework;

/// <summary>Comes down from above and counts to a start. It shows whole seconds, and ends when less than one is left.</summary>
public abstract class PanelCountdown() : PanelSliding(new(0, -400), new(0, 150))
{
    const int NoneShown = -1;

    KAVRO_Timer? timer;
    int secondsShown;

    public event Action? OnTimerCompletedAction;

    /// <summary>Once for each second, the last time with 0.</summary>
    protected abstract void Show(int seconds);

    protected override void EnableInherit()
    {
        base.EnableInherit();
        timer = null;
        secondsShown = NoneShown;
    }

    protected override void PauseInherit()
    {
        timer?.Pause();
        Mover.Pause();
    }

    protected override void ResumeInherit()
    {
        timer?.Resume();
        Mover.Resume();
    }

    /// <summary>After <see cref="PanelBase.Enable"/>, which drops the timer.</summary>
    public void SetTimer(int value) => timer = new KAVRO_Timer().Wait(value);

    protected override void FixedUpdateInherit()
    {
        if (timer == null)
            return;
        // in the step that set it the whole time is still left
        var seconds = Math.Max(0, (int)(timer.GetLeftTime() - 1e-6));
        if (seconds != secondsShown)
            Show(secondsShown = seconds);
        if (seconds > 0)
            return;
        timer = null;
        OnTimerCompletedAction?.Invoke();
    }
}
