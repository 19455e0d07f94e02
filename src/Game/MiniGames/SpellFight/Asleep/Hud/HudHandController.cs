/*
 * Plays a pointing hand for a lesson, step by step under the caller's control. SetToDefault puts
 * it at its start, Activate fades it in, a Task method sends it off, and OnMoveToFinished tells
 * that it has arrived. The tapping is separate: a timer swaps two pictures until
 * DeactivateClickState drops it.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A hand that fades in, goes to the cards and taps there.</summary>
public sealed class HudHandController(UiImage handSprite) : Component
{
    const float FadeSpeed = 2;
    const float ClickSeconds = 0.75f;

    static readonly Vector3 cardPlace = new(492, 5, 0);
    static readonly Vector3 defaultPlace = new(70, 658, 0);

    KAVRO_Timer? clickAnimationTimer;
    bool handClickState;

    public event Action? OnMoveToFinished;

    /// <summary>
    /// The event is the same for both destinations, so the caller has to remember where it sent the
    /// hand.
    /// </summary>
    protected override void OnWake() => this.GetMoveTo3D().OnMovingStop += _ => OnMoveToFinished?.Invoke();

    public void Activate(bool showFromAlpha)
    {
        Object.Active = true;
        // The fade raises alpha to 1, so it has to begin from nothing at each showing.
        handSprite.Colour = Colour.Clear;
        Object.GetOrAdd<ModifierColorAlphaChange>().Activate(handSprite, 1, FadeSpeed);
    }

    public void Deactivate() => Object.Active = false;
    public void TaskMoveToCard(float speed) => this.SlideTo(cardPlace, speed);
    public void TaskMoveToDefault(float speed) => this.SlideTo(defaultPlace, speed);

    public void SetToDefault()
    {
        Node.LocalPosition = defaultPlace;
        DeactivateClickState();
    }

    /// <summary>
    /// Starts no timer, so with no tap animation running the hand stays down until
    /// DeactivateClickState.
    /// </summary>
    public void ActivateClickState() => handSprite.SetSpriteName("HandClick");

    public void ActivateClickAnimation()
    {
        ShowClick(true);
        // The hand is down at once and changes every 0.75 seconds, which makes one tap every 1.5.
        clickAnimationTimer = new KAVRO_Timer().Wait(ClickSeconds);
    }

    public void DeactivateClickState()
    {
        ShowClick(false);
        clickAnimationTimer = null;
    }

    protected override void OnPhysicsStep()
    {
        // No timer means no animation, and the picture is left alone.
        if (clickAnimationTimer?.IfReady() != true)
            return;
        clickAnimationTimer.Wait(ClickSeconds);
        ShowClick(!handClickState);
    }

    void ShowClick(bool isDown)
    {
        handClickState = isDown;
        handSprite.SetSpriteName(isDown ? "HandClick" : "Hand");
    }
}
