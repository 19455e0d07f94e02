/*
 * Turns the part of the time done, which the base class hands to Apply in each step, into a number
 * between two ends.
 */
namespace KAVRO.Framework;

/// <summary>Drives a number that the caller reads in its callbacks.</summary>
public sealed class ModifierFloatChange : ModifierOverTime<ModifierFloatChange>
{
    float valueFrom;
    float valueTo;
    float valueCurrent;

    public void Activate(float value, float valueTo, float speedInSeconds, float delay = 0,
        Action<ModifierFloatChange>? OnActionUpdate = null, Action<ModifierFloatChange>? OnActionComplete = null)
    {
        valueFrom = value;
        // Set at the start too, so that a reader during the delay doesn't get the last run's
        // number.
        valueCurrent = value;
        this.valueTo = valueTo;
        Begin(speedInSeconds, delay, OnActionUpdate, OnActionComplete);
    }

    public float GetValueCurrent() => valueCurrent;

    /// <summary>
    /// From 10 to 20 in 2 seconds, 0.5 seconds give 0.25 and so 12.5.
    /// </summary>
    protected override void Apply(float percent) => valueCurrent = float.Lerp(valueFrom, valueTo, percent);
}
