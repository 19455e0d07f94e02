namespace KAVRO.Framework;

/// <summary>Moves the colour of a sprite or an image to another, each channel on its own.</summary>
public sealed class ModifierColorChange : ModifierBase
{
    ITinted target;
    Colour newColor;
    float changeColorSpeed;

    public event Action? OnFinishAction;

    public void Enable(ITinted target, Colour newColor, float changeColorSpeed)
    {
        this.target = target;
        this.newColor = newColor;
        this.changeColorSpeed = changeColorSpeed;
        Begin(0);
    }

    public void Disable() => Deactivate();
    public bool IfEnabled() => isActive;

    protected override void Step()
    {
        target.Colour = CalculateValue(target.Colour, newColor, changeColorSpeed);
        if (target.Colour != newColor)
            return;
        isActive = false;
        OnFinishAction?.Invoke();
    }
}
