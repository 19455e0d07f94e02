namespace KAVRO.Framework;

/// <summary>Fills an image up, or down, to a part of it.</summary>
public sealed class ModifierImageFillAmountChange : ModifierBase
{
    UiImage imageRenderer;
    float newFillAmount;
    float changeSpeed;

    public event Action<ModifierImageFillAmountChange>? OnFinishAction;

    /// <summary>Neither animated nor delayed it is done at once, and that isn't reported.</summary>
    public void Activate(UiImage image, float newFillAmount, float changeSpeed, bool animatedChange = true, float delay = 0)
    {
        if (delay == 0 && !animatedChange)
        {
            image.FillAmount = newFillAmount;
            return;
        }
        imageRenderer = image;
        this.newFillAmount = Math.Clamp(newFillAmount, 0, 1);
        this.changeSpeed = animatedChange ? changeSpeed : float.PositiveInfinity;
        Begin(delay);
    }

    public void ActivateNonAnimated(UiImage image, float newFillAmount, float delay = 0) => Activate(image, newFillAmount, 0, false, delay);

    protected override void Step()
    {
        imageRenderer.FillAmount = CalculateValue(imageRenderer.FillAmount, newFillAmount, changeSpeed);
        if (imageRenderer.FillAmount != newFillAmount)
            return;
        isActive = false;
        OnFinishAction?.Invoke(this);
    }
}
