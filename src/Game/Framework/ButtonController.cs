/*
 * Turns pointer input into events that carry the button itself, so one handler can serve several
 * buttons. Of the hooks that ControllerBase demands only initialization does anything here; the
 * others are empty and free for subclasses. DisableClicks and EnableClicks both lead to
 * SetActiveState, so an override of that one method serves both.
 */
namespace KAVRO.Framework;

/// <summary>The button of the whole game.</summary>
public class ButtonController : ControllerUiBase, IPointerClick, IPointerDown, IPointerUp
{
    protected float clickTimeoutDelay;

    public event Action<ButtonController>? OnClickAction, OnDownAction, OnUpAction;

    /// <summary>
    /// Puts the timeout back to 0; an override that leaves out the base call keeps the value from
    /// before.
    /// </summary>
    protected override void InitializeInherit() => clickTimeoutDelay = 0;
    protected override void EnableInherit() { }
    protected override void DestroyInherit() { }
    protected override void PauseInherit() { }
    protected override void ResumeInherit() { }
    protected override void UpdateInherit() { }
    protected override void FixedUpdateInherit() { }

    public void OnPointerClick(PointerEvent e) => OnClickAction?.Invoke(this);
    /// <summary>
    /// Raising the event is all that the base does, so an override must call it or subscribers to
    /// OnDownAction hear nothing; the same holds for OnPointerUp.
    /// </summary>
    public virtual void OnPointerDown(PointerEvent e) => OnDownAction?.Invoke(this);
    public virtual void OnPointerUp(PointerEvent e) => OnUpAction?.Invoke(this);

    public virtual void SetActiveState(bool value) => throw new NotImplementedException();
    public virtual void DisableClicks() => SetActiveState(false);
    public virtual void EnableClicks() => SetActiveState(true);
    public bool IfActive() => throw new NotImplementedException();
    public void SetClickTimeout(float seconds) => clickTimeoutDelay = seconds;
}

/// <summary>Grows while it is pressed, and pulses to be seen.</summary>
public class ButtonControllerScalable : ButtonController
{
    /// <summary>
    /// A subclass sets another limit by overriding this.
    /// </summary>
    public virtual float GetMaxScale() => 1.25f;
    public void AttractAttention() => throw new NotImplementedException();
    public void AttractAttentionAnimationStart(float delay) => throw new NotImplementedException();
    public void AttractAttentionAnimationStop() => throw new NotImplementedException();
    public void DefaultScaleUpdate() => throw new NotImplementedException();
}
