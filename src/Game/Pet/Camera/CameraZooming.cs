/*
 * Turns the pixels by which two fingers close in during a frame into a wider view, raising one
 * event as the pinch begins and one as it ends. UpdateAction does the same for a wheel step, but
 * OnFrame doesn't call it. Both end in Zoom, which leaves the camera's position alone.
 */
namespace KAVRO.Pet;

/// <summary>Zooms the camera that it sits on with two fingers, by its field of view.</summary>
public sealed class CameraZooming : Component
{
    const float zoomSpeed = 2;
    const float zoomMinDist = 20;
    const float zoomMaxDist = 60;
    const float LeastHalfHeight = 0.1f;

    bool isEnable = true;
    bool isZooming;

    public event Action? OnZoomingStart, OnZoomingStop;

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;

    protected override void OnFrame()
    {
        if (!isEnable)
            return;
        if (Input.Touches.Count == 2)
        {
            if (!isZooming)
                StartZooming();
            Zoom(Pinch.Of(Input.Touches) * zoomSpeed);
        }
        else if (isZooming)
            StopZooming();
    }

    /// <summary>The same by the wheel, a step at a time.</summary>
    public void UpdateAction()
    {
        if (Input.Wheel == 0)
            return;
        StartZooming();
        Zoom(-MathF.Sign(Input.Wheel) * zoomSpeed);
        StopZooming();
    }

    void Zoom(float wider)
    {
        if (Get<Camera>() is not { } camera)
            return;
        // The floor keeps the half height above zero, as at zero the other branch would take over.
        // There, fingers 3 pixels closer give 6: a field of 50 becomes 56, one of 58 stops at 60.
        if (camera.HalfHeight > 0)
            camera.HalfHeight = Math.Max(LeastHalfHeight, camera.HalfHeight + wider);
        else
            camera.FieldOfView = Math.Clamp(camera.FieldOfView + wider, zoomMinDist, zoomMaxDist);
    }

    public void StartZooming()
    {
        isZooming = true;
        OnZoomingStart?.Invoke();
    }

    public void StopZooming()
    {
        isZooming = false;
        OnZoomingStop?.Invoke();
    }
}
