/*
 * Counts the time since the delay ended and has the subclass turn the part done into its value.
 * Apply comes before the callbacks, which therefore read the new value.
 */
namespace KAVRO.Framework;

/// <summary>Goes from one value to another in a given time, evenly, and tells each step.</summary>
public abstract class ModifierOverTime<T> : ModifierBase where T : ModifierOverTime<T>
{
    Action<T>? dispatcherOnActionUpdate;
    Action<T>? dispatcherOnActionComplete;
    float speedInSeconds;
    float timePassed;
    float percentState;

    /// <summary>The part done, 0 to 1.</summary>
    public float GetPercentState() => percentState;

    protected void Begin(float speedInSeconds, float delay, Action<T>? update, Action<T>? complete)
    {
        this.speedInSeconds = speedInSeconds;
        timePassed = 0;
        percentState = 0;
        dispatcherOnActionUpdate = update;
        dispatcherOnActionComplete = complete;
        Begin(delay);
    }

    protected override void Step()
    {
        timePassed += Clock.Delta;
        // A duration of 0 fails the comparison and gives 1 in the first step, without a division.
        percentState = timePassed < speedInSeconds - 1e-5f ? timePassed / speedInSeconds : 1;
        Apply(percentState);
        dispatcherOnActionUpdate?.Invoke((T)this);
        // A Begin inside the update callback has set this back to 0, so the new run isn't ended
        // here.
        if (percentState < 1)
            return;
        isActive = false;
        dispatcherOnActionComplete?.Invoke((T)this);
    }

    protected abstract void Apply(float percent);
}
