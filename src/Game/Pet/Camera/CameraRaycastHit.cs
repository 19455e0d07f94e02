namespace KAVRO.Pet;

/// <summary>Knows what lies under the pointer, up to 100 units before the camera that it sits on.</summary>
public sealed class CameraRaycastHit : Component
{
    const float Reach = 100;

    public Hit? GetRaycastHit()
    {
        if (Get<Camera>() is not { } camera)
            return null;
        var (origin, direction) = camera.Ray(Input.PointerPosition);
        return Space.Ray(origin, direction, Reach, out var hit) ? hit : null;
    }
}
