namespace KAVRO.Engine;

/// <summary>
/// Makes the round collider of its object one of a crowd: after each frame's moves it is pushed out of the others, and
/// out of all that stands still. It keeps its height and its turn, and has no speed of its own.
/// </summary>
public sealed class CrowdBody : Component
{
    static readonly List<CrowdBody> crowd = [];
    RoundCollider? shape;

    protected internal override void OnActive()
    {
        shape = Object.Get<RoundCollider>();
        crowd.Add(this);
    }

    protected internal override void OnInactive() => crowd.Remove(this);

    // not in the physics step: a frame without one would let all sink into each other, and the crowd would tremble
    protected internal override void OnLate()
    {
        if (shape is not { Present: true, Solid: true })
            return;
        foreach (var other in crowd)
            if (other != this && other.shape is { Present: true, Solid: true } theirs)
                Part(shape, other, theirs);
        foreach (var wall in Space.Present)
            if (wall is BoxCollider { Present: true, Solid: true, Trigger: false, Canvas: null } && wall.Object != Object)
                Leave(shape, wall);
    }

    void Part(RoundCollider own, CrowdBody other, RoundCollider theirs)
    {
        own.Follow();
        theirs.Follow();
        var half = WayOut(own.From - theirs.From, own.Reach + theirs.Reach) / 2;
        if (half == Vector3.Zero)
            return;
        Node.Position += half;
        other.Node.Position -= half;
    }

    void Leave(RoundCollider own, Collider wall)
    {
        own.Follow();
        wall.Follow();
        var way = WayOut(own.From - wall.Nearest(own.From), own.Reach);
        if (way != Vector3.Zero)
            Node.Position += way;
    }

    /// <summary>The level step that makes a distance as long as it must be. From one spot it leads along z.</summary>
    static Vector3 WayOut(Vector3 apart, float least)
    {
        var level = apart with { Y = 0 };
        var distance = level.Length();
        if (distance >= least || MathF.Abs(apart.Y) >= least)
            return Vector3.Zero;
        return (distance > 1e-5f ? level / distance : Vector3.UnitZ) * (least - distance);
    }
}
