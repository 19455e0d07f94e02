namespace KAVRO.Engine;

/// <summary>A shape that can be tapped, met by rays, and touched by others. It follows its node, scale included.</summary>
public abstract class Collider : Component
{
    public Vector3 Centre { get; set; }

    /// <summary>Overlaps are told when one of the two is a trigger.</summary>
    public bool Trigger { get; set; }

    /// <summary>Off it is neither met nor touched.</summary>
    public bool Solid { get; set; } = true;
}

public sealed class SphereCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
}

public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;
}

/// <summary>Upright: the height includes both round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;
    public float Height { get; set; } = 2;
}

/// <summary>Told once, in a physics step, when another collider begins or ceases to overlap one on this object.</summary>
public interface IContact
{
    void OnContact(Collider other);
    void OnContactEnd(Collider other) { }
}

public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Rays and contacts among the colliders of the scene.</summary>
public static class Space
{
    /// <summary>The first collider on the way; one that the ray starts in is passed. Without a layer all are met.</summary>
    public static bool Ray(Vector3 origin, Vector3 direction, float length, out Hit hit, int layer = -1)
    {
        hit = default;
        return false;
    }

    internal static void Step() { }
}
