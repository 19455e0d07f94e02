namespace KAVRO.Engine;

/// <summary>
/// Walks over the floor to where it is sent, round what stands in the way. Switched off it leaves its node alone.
/// </summary>
public sealed partial class Walker : Component
{
    const float SnapDistance = 1;
    static readonly List<Vector2> trial = [];
    readonly List<Vector2> way = [];
    Vector3 destination;
    Vector3 stood;
    Vector3 velocity;
    bool pushed;
    float speed;

    /// <summary>Units a second; 0 holds it in place.</summary>
    public float Speed { get; set; } = 2;

    /// <summary>How fast it comes to speed, and slows down before it arrives.</summary>
    public float Acceleration { get; set; } = 30;

    /// <summary>Degrees a second that it turns towards its way; 0 leaves the turning to others.</summary>
    public float TurnSpeed { get; set; } = 360;

    /// <summary>How high above the floor its node floats.</summary>
    public float Hover { get; init; }

    /// <summary>Where it is going; the nearest place that can be reached will do. Setting one after a stop makes it walk again.</summary>
    public Vector3 Destination
    {
        get => destination;
        set
        {
            Stopped = false;
            if (destination == value && stood == Node.Position)
                return;
            destination = value;
            FindWay();
        }
    }

    /// <summary>What is left of the way, along the way.</summary>
    public float Remaining
    {
        get
        {
            var (length, at) = (0f, Flat(Node.Position));
            foreach (var corner in way)
            {
                length += Vector2.Distance(at, corner);
                at = corner;
            }
            return length;
        }
    }

    /// <summary>Where the next leg of its way leads, one unit long; all zero at the end.</summary>
    public Vector3 Ahead
    {
        get
        {
            var leg = way.Count == 0 ? default : way[0] - Flat(Node.Position);
            return leg.LengthSquared() < 1e-8f ? default : Vector3.Normalize(new(leg.X, 0, leg.Y));
        }
    }

    /// <summary>How it would like to move, for those who move it by <see cref="Velocity"/>.</summary>
    public Vector3 WishedVelocity => Stopped ? default : Ahead * Speed;

    /// <summary>Stands, and keeps its way.</summary>
    public bool Stopped { get; set; }

    /// <summary>How it moved in the last frame. Once written, it moves so in the next one instead of on its way.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set => (velocity, pushed) = (value, true);
    }

    /// <summary>Places it at once and forgets the way.</summary>
    public void Warp(Vector3 to)
    {
        Link = null;
        drop = 0;
        speed = 0;
        shove = default;
        Stand(Flat(to), to.Y);
        ClearWay();
    }

    /// <summary>It stands from the next frame on, unless it has a new destination by then: that finds it at its speed.</summary>
    public void ClearWay()
    {
        way.Clear();
        nextLink = null;
        destination = Node.Position;
        stood = Node.Position;
    }

    /// <summary>Whether the place is on the floor, or nearly, and there is a way to it.</summary>
    public bool CanReach(Vector3 place)
    {
        var end = Floor.Nearest(Flat(place));
        return Vector2.Distance(end, Flat(place)) <= SnapDistance && Floor.Find(Floor.Nearest(Flat(Node.Position)), end, trial);
    }

    void FindWay()
    {
        stood = Node.Position;
        var start = Floor.Nearest(Flat(stood));
        var end = Floor.Nearest(Flat(destination));
        nextLink = Floor.Find(start, end, way) ? null : FindLink(start, end);
        if (nextLink != null)
            Floor.Find(start, Flat(nextLink.Start), way);
        // from off the floor the way leads onto it first
        if (Vector2.DistanceSquared(start, Flat(stood)) > 1e-6f)
            way.Insert(0, start);
    }

    protected internal override void OnFrame()
    {
        if (Link != null)
        {
            Cross(Link);
            return;
        }
        Land();
        Advance();
        GiveWay();
        EnterLink();
    }

    float Feet => Node.Position.Y - Hover - drop;

    void Stand(Vector2 at, float nearHeight) =>
        Node.Position = new(at.X, Floor.Height(at, nearHeight) + Hover + drop, at.Y);

    void Advance()
    {
        var from = Node.Position;
        if (pushed)
        {
            Stand(Floor.Nearest(Flat(from + velocity * Clock.Delta)), Feet);
            pushed = false;
            speed = Math.Min(velocity.Length(), Speed);
            // carried along, it passes no corner exactly
            if (way.Count > 1 || nextLink != null)
                FindWay();
            return;
        }
        if (Stopped || way.Count == 0 || Speed <= 0)
        {
            speed = 0;
            velocity = Vector3.Zero;
            return;
        }
        if (stood != from)
            FindWay();
        Walk(from);
        stood = Node.Position;
        velocity = (stood - from) / Clock.Delta;
    }

    void Walk(Vector3 from)
    {
        // as fast as it may be and still stop in time
        var most = Math.Min(Speed, MathF.Sqrt(2 * Acceleration * Remaining) + 0.1f);
        speed = Math.Min(speed + Acceleration * Clock.Delta, most);
        var (left, at) = (speed * Clock.Delta, Flat(from));
        while (way.Count > 0 && left > 0)
        {
            var distance = Vector2.Distance(at, way[0]);
            if (distance > left)
            {
                at += (way[0] - at) * (left / distance);
                break;
            }
            at = way[0];
            left -= distance;
            way.RemoveAt(0);
        }
        // a step between two floors is walked up like a ramp
        var rise = Floor.Height(at, Feet) - Feet;
        var steepest = way.Count == 0 ? float.PositiveInfinity : Vector2.Distance(at, Flat(from));
        Node.Position = new(at.X, from.Y + Math.Clamp(rise, -steepest, steepest), at.Y);
        var ahead = way.Count > 0 ? way[0] - at : at - Flat(from);
        if (TurnSpeed > 0 && ahead.LengthSquared() > 1e-8f)
            Node.Rotation = Turn.Towards(Node.Rotation, Turn.Look(new(ahead.X, 0, ahead.Y)), TurnSpeed * Clock.Delta);
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
}
