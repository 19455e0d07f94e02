namespace KAVRO.Framework;

/// <summary>Changes the size of an interface rectangle at a constant speed, width and height on their own.</summary>
public sealed class ModifierSizeDeltaChange : ModifierBase
{
    Vector2 targetScale;
    float changeSpeed;

    public event Action<ModifierSizeDeltaChange>? OnFinishAction;

    public void Activate(Vector2 scale, float changeSpeed, float delay = 0)
    {
        targetScale = scale;
        this.changeSpeed = changeSpeed;
        Begin(delay);
    }

    protected override void Step()
    {
        var size = Rect.SizeDelta;
        Rect.SizeDelta = size = new(CalculateValue(size.X, targetScale.X, changeSpeed), CalculateValue(size.Y, targetScale.Y, changeSpeed));
        if (size != targetScale)
            return;
        isActive = false;
        OnFinishAction?.Invoke(this);
    }
}
