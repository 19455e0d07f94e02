namespace KAVRO.Pet;

/// <summary>A thing that the player takes in hand: it follows the finger, goes home, and tells what it touches.</summary>
public abstract class HandTool : Component, IContact
{
    /// <summary>Degrees a second, by itself and in the player's hand.</summary>
    const float RestTurnSpeed = 50;
    const float HeldTurnSpeed = 150;

    protected Tolvex.MoveTo3D moveToScript;
    LookAt lookAtScript;
    RotateTo3D rotationScript;
    Vector3 defaultPosition;
    Quaternion defaultRotation;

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

    /// <summary>Back to where it is kept.</summary>
    public void Normalize(float speed) => RestAt(defaultPosition, speed);

    protected void RestAt(Vector3 position, float speed)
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
