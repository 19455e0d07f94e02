namespace KAVRO.Framework;

/// <summary>Calls back once when the time has passed, at the earliest in the next frame.</summary>
public sealed class ModifierTimer : ModifierBase
{
    Action? dispatcherActionTimerCompleted;

    public void Activate(float delay, Action dispatcher)
    {
        dispatcherActionTimerCompleted = dispatcher;
        Begin(delay);
    }

    protected override void Step()
    {
        isActive = false;
        dispatcherActionTimerCompleted?.Invoke();
    }
}
