namespace KAVRO.Pet;

/// <summary>On the sponge and on the shower head: follows the finger, goes home, gleams, and tells what it touches.</summary>
public sealed class ShowerBrushController : Component, IContact
{
    const float GlareSpeed = 0.4f, maxGlareValue = 0.3f;

    Tolvex.MoveTo3D moveToScript = null!;
    LookAt lookAtScript = null!;
    RotateTo3D rotationScript = null!;
    SpriteRenderer? hashGlow;
    ClickTrain? boxClickTrain;
    Vector3 defaultPosition;
    Quaternion defaultRotation;
    float currentGlareValue;
    bool isGlowActive, isNormalaizing;

    public event Action<Collider>? OnTriggerEnterAction, OnTriggerExitAction;

    protected override void OnWake()
    {
        (defaultPosition, defaultRotation) = (Node.Position, Node.Rotation);
        moveToScript = Object.GetOrAdd<Tolvex.MoveTo3D>();
        lookAtScript = Object.GetOrAdd<LookAt>();
        rotationScript = Object.GetOrAdd<RotateTo3D>();
        rotationScript.SetStopDistance(1);
        hashGlow = Node.Find("Glow")?.Object.Get<SpriteRenderer>();
    }

    public void OnContact(Collider other) => OnTriggerEnterAction?.Invoke(other);
    public void OnContactEnd(Collider other) => OnTriggerExitAction?.Invoke(other);

    // --- where it goes

    public void MoveTo(Vector3 position, float speed) => moveToScript.MoveToStart(position, speed);

    /// <summary>Back to its place.</summary>
    public void Normalize(float speed)
    {
        MoveTo(defaultPosition, speed);
        rotationScript.SetRotateSpeed(50).RotateToStart(defaultRotation);
    }

    public void Rotate(Quaternion rotation) => rotationScript.SetRotateSpeed(150).RotateToStart(rotation);
    public void SetLookAtRotateSpeed(float value) => lookAtScript.SetRotateSpeed(value);
    public void LookAtStart(SceneNode target) => lookAtScript.LookAtStart(target);
    public void LookAtStop() => lookAtScript.LookAtStop();

    // --- to be seen

    public void ActivateGlow() => SwitchGlow(true);
    public void DeactivateGlow() => SwitchGlow(false);
    public bool IfGlowActive() => isGlowActive;

    void SwitchGlow(bool value)
    {
        (isGlowActive, isNormalaizing, currentGlareValue) = (value, false, 0);
        hashGlow?.Colour = Colour.White.WithAlpha(0);
    }

    protected override void OnFrame()
    {
        if (!isGlowActive || hashGlow == null)
            return;
        currentGlareValue = Math.Clamp(currentGlareValue + (isNormalaizing ? -GlareSpeed : GlareSpeed) * Clock.Delta, 0, maxGlareValue);
        if (currentGlareValue is 0 or maxGlareValue)
            isNormalaizing = currentGlareValue > 0;
        hashGlow.Colour = Colour.White.WithAlpha(currentGlareValue);
    }

    /// <summary>A hand that taps on it.</summary>
    public void ActivateHandHelper()
    {
        DeactivateHandHelper();
        // towards the camera, or the washstand would hide it
        boxClickTrain = ObjectReferences.trainingManager?.CreateClickTrain(false, Node, new(-1.5f, 0.45f, -2.5f));
        if (boxClickTrain?.GetHand() is { } hand)
            (hand.LocalEuler, hand.LocalScale) = (new(0, 40, 0), new(-0.75f, 0.75f, 1));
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
    public event Action? OnMouseDownAction, OnMouseUpAction;

    public void OnPointerDown(PointerEvent e) => OnMouseDownAction?.Invoke();
    public void OnPointerUp(PointerEvent e) => OnMouseUpAction?.Invoke();
}
