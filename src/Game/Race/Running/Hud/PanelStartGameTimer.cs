namespace KAVRO.Race.Running;

/// <summary>The countdown. It ends when less than a second is left.</summary>
public sealed partial class PanelStartGameTimer : PanelBase
{
    const float ShownY = -400;
    const float HiddenY = 150;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] UiText timerText = null!;
    KAVRO_Timer? timer;
    int shownSeconds;

    public event Action? OnTimerCompletedAction;

    ModifierMoveTo Mover => GetModifier<ModifierMoveTo>();

    public void SetTimer(int value)
    {
        timer = new KAVRO_Timer().Wait(value);
        shownSeconds = value;
        timerText.Text = $"{value}";
    }

    protected override void EnableInherit() => Mover.Activate(new(0, ShownY, 0), sliding);

    protected override DisableRules? DisableInherit()
    {
        Mover.Activate(new(0, HiddenY, 0), sliding, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        return null;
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

    protected override void FixedUpdateInherit()
    {
        if (timer == null)
            return;
        var seconds = Math.Max(0, timer.GetLeftTimeInSeconds());
        if (seconds != shownSeconds)
        {
            shownSeconds = seconds;
            timerText.Text = $"{seconds}";
            Thump(seconds);
        }
        if (seconds > 0)
            return;
        timer = null;
        OnTimerCompletedAction?.Invoke();
    }
}
