namespace KAVRO.Framework;

/// <summary>Fades a sprite, an image or a text to an opacity.</summary>
public sealed class ModifierColorAlphaChange : ModifierBase
{
    ITinted target;
    Action<ModifierColorAlphaChange>? dispatcherOnActionComplete;
    float newAlphaValue;
    float changeColorSpeed;

    public event Action? OnFinishAction;

    /// <summary>
    /// Not animated, the opacity is there at once, whatever the delay, and that isn't reported; a fade that runs goes on
    /// after the new delay and tells the new callback.
    /// </summary>
    public void Activate(ITinted target, float newAlphaValue, float changeAlphaSpeed, bool animatedChange = true, float delay = 0,
        Action<ModifierColorAlphaChange>? OnActionComplete = null)
    {
        delayTimer.Wait(delay);
        dispatcherOnActionComplete = OnActionComplete;
        if (!animatedChange)
        {
            target.Colour = target.Colour.WithAlpha(newAlphaValue);
            return;
        }
        this.target = target;
        this.newAlphaValue = newAlphaValue;
        changeColorSpeed = changeAlphaSpeed;
        Begin(delay);
    }

    protected override void Step()
    {
        var colour = target.Colour;
        target.Colour = colour = colour.WithAlpha(CalculateValue(colour.A, newAlphaValue, changeColorSpeed));
        if (colour.A != newAlphaValue)
            return;
        isActive = false;
        dispatcherOnActionComplete?.Invoke(this);
        OnFinishAction?.Invoke();
    }
}
