/*
 * Turns its node by rotateVecor times rotateSpeed per second, from DemonstrateStart, which also
 * activates the object, until DemonstrateStop, which leaves it active. The limits are worked out
 * from defaultAngle, which OnWake reads, so they must be set after waking. The setters return the
 * object itself and can be chained.
 */
namespace KAVRO.Home;

/// <summary>Turns a thing to and fro between two angles, or on and on when both are the same.</summary>
public sealed class DemonstrateObject : Component
{
    public delegate void DemonstrateAction();

    public event DemonstrateAction? OnDemonstrateStart, OnDemonstrateStop;

    Vector3 rotateVecor;
    Vector3 defaultAngle;
    float rotateSpeed = 1;
    float minY;
    float maxY;
    bool isTurning;

    protected override void OnWake() => defaultAngle = Node.Euler;

    public DemonstrateObject SetRotateSpeed(float value) => Do(() => rotateSpeed = value);
    public float GetRotateSpeed() => rotateSpeed;
    public DemonstrateObject SetRotateVecor(Vector3 value) => Do(() => rotateVecor = value);
    public Vector3 GetRotateVecor() => rotateVecor;

    /// <summary>Both limits are told from the angle in which it woke.</summary>
    public DemonstrateObject SetMinY(float value) => Do(() => minY = defaultAngle.Y + value + (defaultAngle.Y + value < 0 ? 360 : 0));
    public float GetMinY() => minY;
    /// <summary>
    /// A limit beyond the full circle wraps: woken at 350, a value of 30 makes 380, kept as 20.
    /// </summary>
    public DemonstrateObject SetMaxY(float value) => Do(() => maxY = defaultAngle.Y + value - (defaultAngle.Y + value > 360 ? 360 : 0));
    public float GetMaxY() => maxY;

    DemonstrateObject Do(Action change)
    {
        change();
        return this;
    }

    public void DemonstrateStart()
    {
        Object.Active = isTurning = true;
        OnDemonstrateStart?.Invoke();
    }

    public void DemonstrateStop()
    {
        isTurning = false;
        OnDemonstrateStop?.Invoke();
    }

    protected override void OnFrame()
    {
        if (!isTurning)
            return;
        Node.LocalRotation *= Engine.Turn.Euler(rotateVecor * rotateSpeed * Clock.Delta);
        int low = (int)minY, high = (int)maxY;
        // Whole degrees are compared, and only with the limit that lies ahead. Unset limits are
        // both 0, so the thing never turns back.
        if (low != high && (int)Node.Euler.Y == (rotateSpeed > 0 ? high : low))
            rotateSpeed = -rotateSpeed;
    }
}
