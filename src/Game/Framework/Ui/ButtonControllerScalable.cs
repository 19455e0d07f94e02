/*
 * Animates a button's scale through flags that the pointer handlers set and UpdateInherit works
 * off, one step a frame. A press sets deactivateButton, which grows the button; the release sets
 * activateButton, which shrinks it. A pulse goes the same way by attractAttention and then
 * normalize, and repeats on a timer while attractAttentionAnimation is set. Only one of these four
 * movements runs in a frame, growth for a press first, then the release, then a pulse.
 */
namespace KAVRO.Framework;

/// <summary>Grows while it is pressed, and pulses to be seen.</summary>
public class ButtonControllerScalable : ButtonController
{
    bool activateButton;
    bool deactivateButton;
    bool attractAttention;
    bool normalize;
    bool attractAttentionAnimation;
    bool isPressed;
    /// <summary>
    /// Not null while attractAttentionAnimation is true: the start sets both, and destroying clears
    /// both. UpdateInherit relies on this.
    /// </summary>
    KAVRO_Timer? attractAttentionAnimationTimer;
    float attractAttentionAnimationDelay;
    Vector3 defaultScale;
    Vector3 scaleMax;
    Vector3 scaleChangeSpeed;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        DefaultScaleUpdate();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        attractAttentionAnimation = false;
    }

    protected override void DestroyInherit()
    {
        Node.LocalScale = defaultScale;
        attractAttentionAnimationTimer = null;
        isPressed = false;
        activateButton = deactivateButton = attractAttention = normalize = attractAttentionAnimation = false;
    }

    public virtual float GetMaxScale() => 1.25f;

    /// <summary>The button's present size is the one that it comes back to.</summary>
    public void DefaultScaleUpdate()
    {
        // To be called at rest. From a scale of 1 the maximum is 1.25 and the speed 0.5 a second,
        // so each way takes half a second; called when already grown to 1.25, it would make the
        // maximum 1.5625.
        defaultScale = Node.LocalScale;
        scaleMax = defaultScale * GetMaxScale();
        scaleChangeSpeed = defaultScale * 0.5f;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        // Asked after the base call, since a listener of OnDownAction may have switched the button
        // off.
        if (!IfActive())
            return;
        isPressed = true;
        deactivateButton = true;
        attractAttention = false;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        // also when it was switched off meanwhile, or it would stay big
        if (IfActive() || isPressed)
            Release();
    }

    public override void DisableClicks()
    {
        base.DisableClicks();
        if (isPressed)
            Release();
    }

    void Release()
    {
        isPressed = false;
        activateButton = true;
        attractAttention = false;
    }

    /// <summary>One pulse, after a press has ended.</summary>
    public void AttractAttention() => attractAttention = true;

    /// <summary>Pulses at once, and again so many seconds after the end of each pulse.</summary>
    public void AttractAttentionAnimationStart(float delay)
    {
        attractAttentionAnimationDelay = delay;
        attractAttentionAnimation = true;
        attractAttentionAnimationTimer = new();
    }

    /// <summary>A pulse on its way ends by itself.</summary>
    public void AttractAttentionAnimationStop() => attractAttentionAnimation = false;

    protected override void UpdateInherit()
    {
        // A tap shorter than the growth leaves both flags set: the button first reaches its full
        // size and then shrinks.
        if (deactivateButton)
            deactivateButton = !Grow();
        else if (activateButton)
            activateButton = !Shrink();
        else if (attractAttention)
        {
            if (Grow())
                (attractAttention, normalize) = (false, true);
        }
        else if (normalize)
        {
            normalize = !Shrink();
            // Set anew in each frame of the shrinking, so that the delay counts from the end of
            // the pulse.
            if (attractAttentionAnimation)
                attractAttentionAnimationTimer!.Wait(attractAttentionAnimationDelay);
        }
        if (attractAttentionAnimation && attractAttentionAnimationTimer!.IfReady())
        {
            attractAttentionAnimationTimer.Wait(attractAttentionAnimationDelay);
            attractAttention = true;
        }
    }

    bool Grow()
    {
        var scale = Node.LocalScale + scaleChangeSpeed * Clock.Delta;
        // X stands for all axes, as the speed and both limits are multiples of defaultScale.
        var isDone = scale.X >= scaleMax.X;
        Node.LocalScale = isDone ? scaleMax : scale;
        return isDone;
    }

    bool Shrink()
    {
        var scale = Node.LocalScale - scaleChangeSpeed * Clock.Delta;
        var isDone = scale.X <= defaultScale.X;
        Node.LocalScale = isDone ? defaultScale : scale;
        return isDone;
    }
}
