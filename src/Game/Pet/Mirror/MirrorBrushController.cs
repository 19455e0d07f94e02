namespace KAVRO.Pet;

/// <summary>On the toothbrush: flies to the pet, follows the finger, goes home, and tells what it touches.</summary>
public sealed class MirrorBrushController : Component, IContact
{
    /// <summary>Degrees a second, by itself and in the player's hand.</summary>
    const float RestTurnSpeed = 50;
    const float HeldTurnSpeed = 150;

    Tolvex.MoveTo3D moveToScript = null!;
    LookAt lookAtScript = null!;
    RotateTo3D rotationScript = null!;
    Vector3 defaultPosition;
    Quaternion defaultRotation;

    /// <summary>Once for each <see cref="ActivState"/>, when it has come to a stop.</summary>
    public event Action? OnActivateAction;

    public event Action<Collider>? OnTriggerEnterAction;
    public event Action<Collider>? OnTriggerExitAction;

    protected override void OnWake()
    {
        defaultPosition = Node.Position;
        defaultRotation = Node.Rotation;
        moveToScript = Object.GetOrAdd<Tolvex.MoveTo3D>();
        lookAtScript = Object.GetOrAdd<LookAt>();
        rotationScript = Object.GetOrAdd<RotateTo3D>();
        rotationScript.SetStopDistance(1);
    }

    public void OnContact(Collider other) => OnTriggerEnterAction?.Invoke(other);
    public void OnContactEnd(Collider other) => OnTriggerExitAction?.Invoke(other);

    /// <summary>To its rest spot, which is told from the pet.</summary>
    public void ActivState(Vector3 offset, float speed)
    {
        moveToScript.OnMovingStop -= ListenerMovingStop;
        moveToScript.OnMovingStop += ListenerMovingStop;
        RestAt(ObjectReferences.playerController!.Node.Position + offset, speed);
    }

    void ListenerMovingStop(Tolvex.MoveTo3D mover)
    {
        mover.OnMovingStop -= ListenerMovingStop;
        OnActivateAction?.Invoke();
    }

    /// <summary>Back into its mug.</summary>
    public void Normalize(float speed) => RestAt(defaultPosition, speed);

    void RestAt(Vector3 position, float speed)
    {
        MoveTo(position, speed);
        rotationScript.SetRotateSpeed(RestTurnSpeed).RotateToStart(defaultRotation);
    }

    public void MoveTo(Vector3 position, float speed) => moveToScript.MoveToStart(position, speed);
    public void Rotate(Quaternion rotation) => rotationScript.SetRotateSpeed(HeldTurnSpeed).RotateToStart(rotation);
    public void SetLookAtRotateSpeed(float speed) => lookAtScript.SetRotateSpeed(speed);
    public void LookAtStart(SceneNode target) => lookAtScript.LookAtStart(target);
    public void LookAtStop() => lookAtScript.LookAtStop();
}
