/*
 * Keeps the gleam and the tapping hand of one shower tool. ActivateGlow and DeactivateGlow both
 * reset the gleam to clear, and OnFrame then swings its alpha for as long as it is on. The hand
 * doesn't depend on the gleam: the training manager makes it, and it is held here until
 * DeactivateHandHelper destroys it. ShowerTap merely passes presses and releases on as events.
 */
namespace KAVRO.Pet;

/// <summary>On the sponge and on the shower head, which gleam when it is their turn.</summary>
public sealed class ShowerBrushController : HandTool
{
    const float GlareSpeed = 0.4f;
    const float maxGlareValue = 0.3f;

    SpriteRenderer? hashGlow;
    ClickTrain? boxClickTrain;
    float currentGlareValue;
    bool isGlowActive;
    bool isNormalaizing;

    protected override void OnWake()
    {
        base.OnWake();
        // Null without a child named Glow; the switch still works then, but nothing is drawn.
        hashGlow = Node.Find("Glow")?.Object.Get<SpriteRenderer>();
    }

    public void ActivateGlow() => SwitchGlow(true);
    public void DeactivateGlow() => SwitchGlow(false);
    public bool IfGlowActive() => isGlowActive;

    void SwitchGlow(bool value)
    {
        isGlowActive = value;
        isNormalaizing = false;
        currentGlareValue = 0;
        hashGlow?.Colour = Colour.White.WithAlpha(0);
    }

    protected override void OnFrame()
    {
        if (!isGlowActive || hashGlow == null)
            return;
        currentGlareValue = Math.Clamp(currentGlareValue + (isNormalaizing ? -GlareSpeed : GlareSpeed) * Clock.Delta, 0, maxGlareValue);
        // Clamp returns the bound itself, so the exact comparison holds. At 0.3 the gleam turns to
        // fall, at 0 to rise; each way takes 0.3 / 0.4 = 0.75 seconds.
        if (currentGlareValue is 0 or maxGlareValue)
            isNormalaizing = currentGlareValue > 0;
        hashGlow.Colour = Colour.White.WithAlpha(currentGlareValue);
    }

    /// <summary>A hand that taps on it.</summary>
    public void ActivateHandHelper()
    {
        // The field holds a single hand, so an earlier one has to go before it is overwritten.
        DeactivateHandHelper();
        // towards the camera, or the washstand would hide it
        boxClickTrain = ObjectReferences.trainingManager?.CreateClickTrain(false, Node, new(-1.5f, 0.45f, -2.5f));
        if (boxClickTrain?.GetHand() is { } hand)
        {
            hand.LocalEuler = new(0, 40, 0);
            hand.LocalScale = new(-0.75f, 0.75f, 1);
        }
    }

    public void DeactivateHandHelper()
    {
        boxClickTrain?.Destroy(true);
        boxClickTrain = null;
    }

    public SceneNode GetTransform() => Node;
    public SpriteRenderer? GetGlowSpriteRenderer() => hashGlow;
}

/// <summary>An older shower head that tells when it is pressed and let go.</summary>
public sealed class ShowerTap : Component, IPointerDown, IPointerUp
{
    public event Action? OnMouseDownAction;
    public event Action? OnMouseUpAction;

    public void OnPointerDown(PointerEvent e) => OnMouseDownAction?.Invoke();
    public void OnPointerUp(PointerEvent e) => OnMouseUpAction?.Invoke();
}
