namespace KAVRO.Framework;

/// <summary>Rays through the colliders of one layer, and a box test.</summary>
public static class KAVRO_HelperCollides
{
    public static bool IfCollides(out Vector3 hitPosition, Vector3 startPoint, Vector3 dirrection, int layer, float rayDist)
    {
        var met = Space.Ray(startPoint, dirrection, rayDist, out var hit, layer & 31);
        hitPosition = met ? hit.Point : default;
        return met;
    }

    public static bool IfCollides(out Collider? hitCollider, Vector3 startPoint, Vector3 dirrection, int layer, float rayDist)
    {
        var met = Space.Ray(startPoint, dirrection, rayDist, out var hit, layer & 31);
        hitCollider = met ? hit.Collider : null;
        return met;
    }

    public static bool IfCollides(Vector3 startPoint, Vector3 dirrection, int layer, float rayDist) =>
        IfCollides(out Vector3 _, startPoint, dirrection, layer, rayDist);

    /// <summary>Width lies along x, length along z, height along y. The borders belong to it, floor and ceiling don't.</summary>
    public static bool IfInZone(Vector3 objectPosition, Vector3 zonePosition, float zoneWidth, float zoneLength, float zoneHeight)
    {
        var away = Vector3.Abs(objectPosition - zonePosition);
        return away.Y < zoneHeight / 2 && away.X <= Math.Max(zoneWidth, 0) / 2 && away.Z <= Math.Max(zoneLength, 0) / 2;
    }
}
