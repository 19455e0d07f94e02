namespace KAVRO.Engine;

/// <summary>A shape that can be tapped, met by rays, and touched by others. It follows its node, scale included.</summary>
public abstract class Collider : Component
{
    static int made;
    internal readonly int Number = made++;
    int followed = -1;

    /// <summary>Among the colliders that rays and contacts go through; an entry that ceased to be present is dropped later.</summary>
    internal bool Present;
    internal bool Entered;

    /// <summary>Things of one canvas touch each other only, and rays of the scene pass them.</summary>
    internal UiCanvas? Canvas;

    /// <summary>The corners of an upright box around it in the world.</summary>
    internal Vector3 Low;
    internal Vector3 High;

    public Vector3 Centre { get; set => Reshape(ref field, value); }

    /// <summary>Overlaps are told when one of the two is a trigger.</summary>
    public bool Trigger { get; set; }

    /// <summary>Off it is neither met nor touched.</summary>
    public bool Solid { get; set; } = true;

    protected internal override void OnActive()
    {
        Canvas = Object.GetAbove<UiCanvas>();
        Present = true;
        Space.Enter(this);
    }

    protected internal override void OnInactive()
    {
        Present = false;
        Space.Leave(this);
    }

    private protected void Reshape<T>(ref T field, T value)
    {
        field = value;
        followed = -1;
    }

    /// <summary>Brings the world's shape in line with the node.</summary>
    internal void Follow()
    {
        if (followed == Node.Version)
            return;
        followed = Node.Version;
        Place(Node.WorldMatrix);
    }

    private protected abstract void Place(in Matrix4x4 world);

    /// <summary>How far a ray goes until it enters the shape; infinity when it doesn't, or starts inside.</summary>
    internal abstract float Meet(Vector3 origin, Vector3 direction);

    /// <summary>The point of the shape next to a place; the place itself when it lies inside.</summary>
    internal abstract Vector3 Nearest(Vector3 place);
}

/// <summary>All points near a line: a ball where the line is a point.</summary>
public abstract class RoundCollider : Collider
{
    internal Vector3 From;
    internal Vector3 To;
    internal float Reach;

    public float Radius { get; set => Reshape(ref field, value); } = 0.5f;

    private protected void Place(in Matrix4x4 world, float halfLine)
    {
        // z doesn't count: flat things are often scaled in x and y only
        Reach = Radius * MathF.Max(Row(world, 0).Length(), Row(world, 1).Length());
        From = Vector3.Transform(Centre - halfLine * Vector3.UnitY, world);
        To = Vector3.Transform(Centre + halfLine * Vector3.UnitY, world);
        (Low, High) = (Vector3.Min(From, To) - new Vector3(Reach), Vector3.Max(From, To) + new Vector3(Reach));
    }

    internal static Vector3 Row(in Matrix4x4 world, int row) => new(world[row, 0], world[row, 1], world[row, 2]);

    internal override float Meet(Vector3 origin, Vector3 direction)
    {
        var line = To - From;
        var (length, start) = (line.LengthSquared(), origin - From);
        var nearest = length > 0 ? line * Math.Clamp(Vector3.Dot(start, line) / length, 0, 1) : Vector3.Zero;
        if (Reach <= 0 || Vector3.DistanceSquared(start, nearest) < Reach * Reach)
            return float.PositiveInfinity;
        var first = Math.Min(Enter(start, direction), Enter(origin - To, direction));
        if (length <= 0)
            return first;
        // the side between both ends: what happens along the line doesn't count
        var along = Vector3.Dot(direction, line) / length;
        var side = Enter(start - line * (Vector3.Dot(start, line) / length), direction - line * along);
        var height = Vector3.Dot(start, line) / length + side * along;
        return height is > 0 and < 1 ? Math.Min(first, side) : first;
    }

    internal override Vector3 Nearest(Vector3 place)
    {
        var line = To - From;
        var along = line == Vector3.Zero ? 0 : Vector3.Dot(place - From, line) / line.LengthSquared();
        var core = From + line * Math.Clamp(along, 0, 1);
        var distance = Vector3.Distance(place, core);
        return distance <= Reach ? place : Vector3.Lerp(core, place, Reach / distance);
    }

    /// <summary>Where a point that moves comes within reach of the origin.</summary>
    float Enter(Vector3 start, Vector3 direction)
    {
        float a = direction.LengthSquared(), b = Vector3.Dot(start, direction), c = start.LengthSquared() - Reach * Reach;
        var root = b * b - a * c;
        return a < 1e-12f || b >= 0 || root < 0 ? float.PositiveInfinity : Math.Max(0, (-b - MathF.Sqrt(root)) / a);
    }
}

public sealed class SphereCollider : RoundCollider
{
    private protected override void Place(in Matrix4x4 world) => Place(world, 0);
}

/// <summary>Stands along its node's y axis: the height includes both round ends.</summary>
public sealed class CapsuleCollider : RoundCollider
{
    public float Height { get; set => Reshape(ref field, value); } = 2;

    private protected override void Place(in Matrix4x4 world) => Place(world, Math.Max(0, Height / 2 - Radius));
}

public sealed class BoxCollider : Collider
{
    /// <summary>Middle and half edges in the world.</summary>
    internal Vector3 Middle;
    internal Vector3 X;
    internal Vector3 Y;
    internal Vector3 Z;

    public Vector3 Size { get; set => Reshape(ref field, value); } = Vector3.One;

    private protected override void Place(in Matrix4x4 world)
    {
        Middle = Vector3.Transform(Centre, world);
        X = RoundCollider.Row(world, 0) * Size.X / 2;
        Y = RoundCollider.Row(world, 1) * Size.Y / 2;
        Z = RoundCollider.Row(world, 2) * Size.Z / 2;
        var half = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z);
        Low = Middle - half;
        High = Middle + half;
    }

    internal override Vector3 Nearest(Vector3 place)
    {
        return Middle + Along(X) + Along(Y) + Along(Z);

        Vector3 Along(Vector3 half) =>
            half == Vector3.Zero ? half : half * Math.Clamp(Vector3.Dot(place - Middle, half) / half.LengthSquared(), -1, 1);
    }

    internal override float Meet(Vector3 origin, Vector3 direction)
    {
        if (!Matrix4x4.Invert(Node.WorldMatrix, out var back))
            return float.PositiveInfinity;
        var start = Vector3.Transform(origin, back) - Centre;
        var way = Vector3.TransformNormal(direction, back);
        float first = float.NegativeInfinity, last = float.PositiveInfinity;
        for (var axis = 0; axis < 3; axis++)
        {
            float half = MathF.Abs(Size[axis] / 2), at = start[axis], speed = way[axis];
            if (MathF.Abs(speed) < 1e-9f)
            {
                if (MathF.Abs(at) > half)
                    return float.PositiveInfinity;
                continue;
            }
            var reach = half / MathF.Abs(speed);
            first = Math.Max(first, -at / speed - reach);
            last = Math.Min(last, -at / speed + reach);
        }
        return first >= 0 && first <= last ? first : float.PositiveInfinity;
    }
}
