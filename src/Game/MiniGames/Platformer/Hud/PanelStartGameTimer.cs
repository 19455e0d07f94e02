namespace KAVRO.MiniGames.Platformer;

/// <summary>Counts down to the start. It shows whole seconds, and ends when less than one is left.</summary>
public sealed partial class PanelStartGameTimer() : PanelSliding(new(0, -400), new(0, 150))
{
    [Set] UiText timerText = null!;
    [Set] UiRect timerContainer = null!;
    KAVRO_Timer? timer;
    int secondsShown;

    public event Action? OnTimerCompletedAction;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        timerText.Text = "";
        timer = null;
        secondsShown = -1;
        Place(Vector2.Zero, isUpright: false);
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

    public void EnableVerticalState() => Place(new(-300, 0), isUpright: true);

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
