namespace KAVRO.Engine;

/// <summary>Told when the <see cref="BallBody"/> on this object comes against something.</summary>
public interface IBounce
{
    /// <param name="speed">How fast it went into the surface.</param>
    void OnBounce(Collider other, float speed);
}

/// <summary>Lets the sphere on its object fly, roll, and bounce off all that is solid. Nothing gives way to it.</summary>
public sealed class BallBody : Component
{
    /// <summary>Slower than this into a surface, it stays there.</summary>
    const float SettleSpeed = 1.5f;

    readonly HashSet<Collider> ignored = [];
    readonly List<(Collider Other, float Speed)> bounces = [];
    HashSet<Collider> touching = [];
    HashSet<Collider> before = [];
    SphereCollider sphere = null!;
    Gravity? gravity;
    Vector3 forces;

    public float Mass { get; init; } = 1;

    /// <summary>The part of its speed with which it comes back from a surface.</summary>
    public float Bounciness { get; init; } = 0.5f;

    /// <summary>Like <see cref="Drag"/>, but only while it touches something.</summary>
    public float RollingDrag { get; init; }

    /// <summary>The part of its speed that it loses in a second.</summary>
    public float Drag { get; set; }

    public Vector3 Velocity { get; set; }
    public bool FreezesX { get; set; }

    /// <summary>On, it loses its speed and moves only when it is placed.</summary>
    public bool Kinematic
    {
        get;
        set
        {
            field = value;
            if (value)
                Velocity = forces = Vector3.Zero;
        }
    }

    protected internal override void OnWake()
    {
        sphere = Get<SphereCollider>() ?? throw new InvalidOperationException($"{Object} has no sphere");
        gravity = Object.GetAbove<Gravity>();
    }

    protected internal override void OnActive() => Space.Balls.Add(this);
    protected internal override void OnInactive() => Space.Balls.Remove(this);

    /// <summary>Forces add up until the next physics step, and act for that one.</summary>
    public void AddForce(Vector3 force)
    {
        if (!Kinematic)
            forces += force;
    }

    public void Ignore(Collider other, bool ignore)
    {
        if (ignore)
            ignored.Add(other);
        else
            ignored.Remove(other);
    }

    internal void Step(List<Collider> colliders)
    {
        if (Kinematic)
            return;
        var drag = Drag + (touching.Count > 0 ? RollingDrag : 0);
        Velocity += ((gravity?.Pull ?? Gravity.Usual) + forces / Mass) * Clock.Delta;
        Velocity *= Math.Max(0, 1 - drag * Clock.Delta);
        forces = Vector3.Zero;
        (touching, before) = (before, touching);
        touching.Clear();

        // never further than half its radius at once, or a fast ball would pass through a thin floor
        sphere.Follow();
        var moves = 1 + (int)(Velocity.Length() * Clock.Delta / (sphere.Reach / 2));
        for (var move = 0; move < moves; move++)
        {
            Velocity = Free(Velocity);
            Node.Position += Velocity * (Clock.Delta / moves);
            foreach (var other in colliders)
                if (other is { Present: true, Solid: true, Trigger: false, Canvas: null } && other != sphere)
                    Rebound(other);
        }
        TellBounces();
    }

    Vector3 Free(Vector3 way) => FreezesX ? way with { X = 0 } : way;

    void Rebound(Collider other)
    {
        sphere.Follow();
        other.Follow();
        var away = sphere.From - other.Nearest(sphere.From);
        var distance = away.Length();
        if (distance >= sphere.Reach || distance == 0 || ignored.Contains(other))
            return;
        var normal = away / distance;
        var speed = Math.Max(0, -Vector3.Dot(Velocity, normal));
        Node.Position += Free(normal * (sphere.Reach - distance));
        Velocity += normal * (speed < SettleSpeed ? speed : speed * (1 + Bounciness));
        if (touching.Add(other) && !before.Contains(other))
            bounces.Add((other, speed));
    }

    void TellBounces()
    {
        foreach (var (other, speed) in bounces)
            for (var i = 0; i < Object.Components.Count; i++)
                (Object.Components[i] as IBounce)?.OnBounce(other, speed);
        bounces.Clear();
    }
}
