namespace KAVRO.Framework;

/// <summary>Pulses an element to a quarter above its normal size and back, once or with pauses in between.</summary>
public sealed class ModifierScaleAttractAttention : ModifierBase
{
    Vector3 defaultScale;
    Vector3 scaleMax;
    float scaleChangeSpeedFactor;
    float delayBetweenAnimations;
    int animationTimes;
    bool isActivateAnimation;
    bool normalizes;

    /// <summary>After every pulse.</summary>
    public event Action<ModifierScaleAttractAttention>? OnFinishAction;

    /// <summary>At speed 1 a pulse takes a second. A maximum of zero is the quarter above.</summary>
    public void Activate(float changeSpeed = 1, Vector3 scaleMax = default, float delay = 0)
    {
        if (!isActive)
        {
            defaultScale = Node.LocalScale;
            this.scaleMax = defaultScale * 1.25f;
        }
        if (scaleMax != default)
            this.scaleMax = scaleMax;
        scaleChangeSpeedFactor = changeSpeed;
        isActivateAnimation = false;
        normalizes = false;
        Begin(delay);
    }

    /// <summary>That many pulses; 0 goes on until it is stopped.</summary>
    public void ActivateAnimation(float delayBetweenAnimations, float changeSpeed, Vector3 scaleMax, float delay, int times)
    {
        Activate(changeSpeed, scaleMax, delay);
        this.delayBetweenAnimations = delayBetweenAnimations;
        isActivateAnimation = true;
        animationTimes = times;
    }

    /// <summary>The pulse on its way shrinks back and is the last.</summary>
    public override void Deactivate() => (isActivateAnimation, normalizes) = (false, true);

    protected override void Step()
    {
        var step = defaultScale * 0.5f * scaleChangeSpeedFactor * Clock.Delta;
        var scale = Node.LocalScale + (normalizes ? -step : step);
        // the width alone decides when a pulse turns
        if (!normalizes)
        {
            normalizes = scale.X >= scaleMax.X - 1e-5f;
            Node.LocalScale = normalizes ? scaleMax : scale;
            return;
        }
        if (scale.X > defaultScale.X + 1e-5f)
        {
            Node.LocalScale = scale;
            return;
        }
        Node.LocalScale = defaultScale;
        isActive = isActivateAnimation && --animationTimes != 0;
        if (isActive)
        {
            normalizes = false;
            delayTimer.Wait(delayBetweenAnimations);
        }
        OnFinishAction?.Invoke(this);
    }
}
