namespace KAVRO.Pet;

/// <summary>
/// The zoom of the home's camera is its height: the lower, the nearer to the rooms and the flatter it looks. An extra
/// depth comes on top, for the yard.
/// </summary>
public sealed class CameraZooming3D : Component
{
    float zoomSpeed = 2;
    float yMax = 12;
    float yMin = 2.5f;
    float zMax = -14;
    float zMin = -32;
    float xAngleMax = 19;
    float xAngleMin;
    float xAnglePerPoint;
    float zPositionPerPoint;
    Vector3 currentPosition;
    bool isEnable = true;
    bool isZooming;
    bool isAutoZoomingOut;
    bool isAutoZoomingIn;
    bool exteraZoomZAuto;
    float autoZoomingOutSpeed;
    float autoZoomingInSpeed;
    float autoZoomingInY;
    float extraZoomZAutoSpeed;
    float extraZoomZ;
    float extraZoomZStop;

    /// <summary>A zoom by hand starts or stops.</summary>
    public event Action? OnZoomingStart, OnZoomingStop;

    /// <summary>One step of a zoom that goes by itself.</summary>
    public event Action? OnAutoZoomUpdate;

    /// <summary>The former extra depth and the new one.</summary>
    public event Action<float, float>? ExtraZoomZChanged;

    protected override void OnWake() => ObjectReferences.mainCameraZooming = this;

    public void SetZoomSpeed(float value) => zoomSpeed = value;
    public void SetYMax(float value) => yMax = value;
    public void SetYMin(float value) => yMin = value;
    public void SetZMax(float value) => zMax = value;
    public void SetZMin(float value) => zMin = value;
    public void SetXAngleMax(float value) => xAngleMax = value;
    public void SetXAngleMin(float value) => xAngleMin = value;

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;
    public bool IfEnable() => isEnable;
    public float GetExtraZoomZ() => extraZoomZ;
    public bool IfAutoZoomingOut() => isAutoZoomingOut;
    public bool IfMaxY() => currentPosition.Y.Floor(0) == yMax.Floor(0);
    public bool IfMinY() => currentPosition.Y.Floor(1) == yMin.Floor(1);

    /// <summary>After the limits have changed.</summary>
    public void UpdateSettings(float startGameValueY)
    {
        xAnglePerPoint = ((xAngleMax - xAngleMin) / (yMax - yMin)).Floor(2);
        zPositionPerPoint = ((zMax - zMin) / (yMax - yMin)).Floor(2);
        currentPosition.Y = startGameValueY;
    }

    /// <summary>Puts the camera where its height belongs.</summary>
    public void UpdateCameraPosition()
    {
        var y = currentPosition.Y = Math.Clamp(currentPosition.Y, yMin, yMax);
        var z = zMin + (yMax - y) * zPositionPerPoint + extraZoomZ;
        currentPosition = new(Node.Position.X, y, z < zMin + extraZoomZ ? zMin + extraZoomZ : Math.Min(z, zMax));
        Node.Position = currentPosition;
        Node.Rotation = Turn.Euler(Math.Clamp(xAngleMax - (yMax - y) * xAnglePerPoint, xAngleMin, xAngleMax), 0, 0);
    }

    // --- by itself

    /// <summary>Goes to that extra depth by so much a frame.</summary>
    public void ExtraZoomZ(float value, float speed)
    {
        exteraZoomZAuto = true;
        extraZoomZStop = value;
        extraZoomZAutoSpeed = value < 0 ? -speed : speed;
        currentPosition = Node.Position;
    }

    /// <summary>Allows that extra depth to a zoom by hand; for now there is none.</summary>
    public void ExtraZoomZSet(float value)
    {
        SetExtra(0);
        extraZoomZStop = value;
    }

    public void AutoZoomOut(float speed = 0.5f)
    {
        isAutoZoomingOut = true;
        autoZoomingOutSpeed = speed;
        currentPosition = Node.Position;
    }

    public void AutoZoomIn(float speed, float y)
    {
        isAutoZoomingIn = true;
        autoZoomingInSpeed = speed;
        autoZoomingInY = y;
        currentPosition = Node.Position;
    }

    protected override void OnFrame()
    {
        if (isAutoZoomingOut)
        {
            currentPosition.Y += autoZoomingOutSpeed;
            isAutoZoomingOut = !IfMaxY();
            UpdateCameraPosition();
            OnAutoZoomUpdate?.Invoke();
        }
        else if (isAutoZoomingIn)
        {
            currentPosition.Y -= autoZoomingInSpeed;
            if (currentPosition.Y < autoZoomingInY)
                (currentPosition.Y, isAutoZoomingIn) = (autoZoomingInY, false);
            UpdateCameraPosition();
        }
        else if (exteraZoomZAuto)
        {
            SetExtra(extraZoomZ + extraZoomZAutoSpeed);
            if (extraZoomZAutoSpeed < 0 ? extraZoomZ <= extraZoomZStop : extraZoomZ >= extraZoomZStop)
            {
                SetExtra(extraZoomZStop);
                exteraZoomZAuto = false;
            }
            UpdateCameraPosition();
        }
    }

    void SetExtra(float value)
    {
        ExtraZoomZChanged?.Invoke(extraZoomZ, value);
        extraZoomZ = value;
    }

    // --- by hand: the home leaves these off

    public void StartZooming()
    {
        isZooming = true;
        currentPosition = Node.Position;
        OnZoomingStart?.Invoke();
    }

    public void StopZooming()
    {
        isZooming = false;
        OnZoomingStop?.Invoke();
    }

    /// <summary>One step of a zoom by two fingers.</summary>
    public void UpdateAndroidAction()
    {
        var touches = Input.Touches;
        if (touches.Count == 0 && isZooming)
            StopZooming();
        if (touches.Count != 2)
            return;
        if (!isZooming)
            StartZooming();
        if (Get<Camera>() is { HalfHeight: > 0 })
            return;
        var closer = Pinch.Of(touches);
        if (closer > 0 && IfExtraLeft())
            SetExtra(Towards(extraZoomZStop));
        else if (closer <= 0 && IfMinY() && extraZoomZ != 0)
            SetExtra(Math.Min(extraZoomZ + zoomSpeed, 0));
        else
            currentPosition.Y += closer * zoomSpeed / 10;
        UpdateCameraPosition();
    }

    /// <summary>One step of a zoom by the wheel.</summary>
    public void UpdateAction()
    {
        var wheel = Input.Wheel;
        if (wheel == 0)
            return;
        StartZooming();
        if (wheel < 0 && IfExtraLeft())
            SetExtra(Towards(extraZoomZStop));
        else if (wheel > 0 && IfMinY() && extraZoomZ != 0)
            SetExtra(Math.Min(extraZoomZ + zoomSpeed, 0));
        else
            currentPosition.Y -= MathF.Sign(wheel) * zoomSpeed;
        UpdateCameraPosition();
        StopZooming();
    }

    bool IfExtraLeft() => extraZoomZStop != 0 && MathF.Abs(extraZoomZ) != MathF.Abs(extraZoomZStop);

    float Towards(float stop) => MathF.Sign(stop) * Math.Min(MathF.Abs(extraZoomZ + MathF.Sign(stop) * zoomSpeed), MathF.Abs(stop));
}

static class Pinch
{
    /// <summary>By how many pixels two fingers have come closer in this frame.</summary>
    public static float Of(IReadOnlyList<Touch> touches) =>
        Vector2.Distance(touches[0].Position - touches[0].Delta, touches[1].Position - touches[1].Delta)
        - Vector2.Distance(touches[0].Position, touches[1].Position);
}
