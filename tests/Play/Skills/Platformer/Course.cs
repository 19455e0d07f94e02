using KAVRO.MiniGames.Platformer;

namespace KAVRO.Play;

/// <summary>A button, as the player sees it.</summary>
enum Side { None, Left, Right }

/// <summary>The hero at one moment of a way that is thought through, and how good the way is so far.</summary>
struct Body
{
    public Vector2 At;

    /// <summary>Of a jump or a fall; 0 at rest.</summary>
    public float Speed;
    public bool IsInAir;

    /// <summary>What a kind of level must remember: where a hop ends, how high the last bounce was.</summary>
    public float Goal;
    public float Pace;

    public Side Held;
    public Side First;
    public int FramesUntilFree;

    /// <summary>A bit for each thing that it has met.</summary>
    public ulong Met;
    public float Score;
}

/// <summary>A thing that was seen: a box with round edges, and where it will be at each step.</summary>
sealed class Thing(Collider collider)
{
    public readonly Collider Collider = collider;
    public readonly Vector2 Glanced = collider.Node.Position.AsVector2();
    public Vector2 Velocity;
    public Vector2 HalfSize;
    public float Radius;
    public ulong Bit;
    public Vector2[] Way = [];

    public bool Is<T>() where T : class => Collider.Get<T>() != null;
}

/// <summary>
/// What a practised player knows of one kind of level: how the hero answers the buttons, and how things move.
/// </summary>
/// <param name="seconds">So far he thinks ahead.</param>
/// <param name="berth">He keeps so far from a danger, if he can: hands are never quite on time.</param>
abstract partial class Course(float seconds, float berth = 0.6f)
{
    public const int FramesOfStep = 6;

    protected const float Frame = 1 / 60f;
    protected const float Soles = ControllerPlayer.rayDistDown;
    protected const float Hit = 60;

    const float CostOfNearness = 5;
    const float CostOfPress = 0.03f;

    /// <summary>What is a step later counts so much less.</summary>
    const float Patience = 0.98f;

    /// <summary>Seconds for which he trusts a drift to go on.</summary>
    const float Trust = 0.9f;
    const float Reach = 6;

    protected readonly List<Thing> platforms = [];
    readonly List<Thing> seen = [];
    readonly List<Thing> near = [];
    readonly HashSet<Thing> signs = [];
    Dictionary<int, Body> ways = [];
    Dictionary<int, Body> longer = [];
    Vector2 heroGlanced;

    /// <summary>The hero as it is now.</summary>
    protected abstract Body Observe(ControllerPlayer hero, Vector2 velocity);

    /// <summary>Whether the press does anything.</summary>
    protected abstract bool Press(ref Body body, Side side);

    /// <summary>One frame, which lies in that step.</summary>
    protected abstract void Move(ref Body body, int step);

    protected virtual bool IsWorthHolding(Side side) => false;
    protected virtual HeroShape ShapeOf(in Body body) => HeroShape.Standing;

    /// <summary>In every frame, for what must be remembered.</summary>
    public virtual void Follow(ControllerPlayer hero) { }

    protected virtual void Foresee(Thing thing)
    {
        for (var step = 1; step < thing.Way.Length; step++)
            thing.Way[step] = thing.Way[0] + thing.Velocity * Math.Min(step * FramesOfStep * Frame, Trust);
    }

    // --- looking

    public void Glance(Eyes eyes, ControllerPlayer hero)
    {
        heroGlanced = hero.Node.Position.AsVector2();
        seen.Clear();
        foreach (var collider in eyes.All<Collider>())
            if (collider.Solid && Vector3.Distance(collider.Node.Position, hero.Node.Position) < 18 && Matters(collider))
                seen.Add(new(collider));
    }

    static bool Matters(Collider collider) => collider.Get<Framework.ControllerBase>() switch
    {
        null or ControllerGround => false,
        ControllerSign sign => !sign.IfDestroyState(),
        ControllerBreakable plant => !plant.IfInDestroyState(),
        ControllerFading fading => !fading.IfInDestroyState(),
        MiniGames.Platformer.CaveRun.ControllerCaveSphere sphere => !sphere.IfInDestroyState(),
        _ => true,
    };

    void Measure(int steps)
    {
        platforms.Clear();
        signs.Clear();
        seen.RemoveAll(thing => !thing.Collider.Object.ActiveInHierarchy);
        foreach (var (index, thing) in seen.Index())
        {
            var node = thing.Collider.Node;
            thing.Bit = 1ul << index;
            thing.Velocity = (node.Position.AsVector2() - thing.Glanced) / Frame;
            thing.Radius = thing.Collider is RoundCollider round ? round.Radius * node.WorldScale.Y : 0;
            thing.HalfSize = thing.Collider switch
            {
                BoxCollider box => box.Size.AsVector2() / 2,
                CapsuleCollider post => Vector2.Abs(node.Up.AsVector2()) * (post.Height / 2 * node.WorldScale.Y - thing.Radius),
                _ => Vector2.Zero,
            };
            thing.Way = new Vector2[steps + 1];
            thing.Way[0] = node.ToWorld(thing.Collider.Centre).AsVector2();
            Foresee(thing);
            if (!thing.Collider.Trigger)
                platforms.Add(thing);
            else if (thing.Is<ControllerSign>())
                signs.Add(thing);
        }
    }

    // --- thinking

    /// <summary>The button to wish for now.</summary>
    /// <param name="held">What is down in this frame.</param>
    /// <param name="onItsWay">What will be down in each of the next frames, whatever he decides.</param>
    /// <param name="pace">Frames from one press to the next, at least.</param>
    public Side Plan(ControllerPlayer hero, Side held, IReadOnlyCollection<Side> onItsWay, int pace, int framesUntilFree)
    {
        var first = onItsWay.Count / FramesOfStep;
        var last = first + (int)(seconds / Frame / FramesOfStep);
        Measure(last + 1);
        var body = Observe(hero, (hero.Node.Position.AsVector2() - heroGlanced) / Frame);
        body.Held = held;
        foreach (var (frame, side) in onItsWay.Index())
        {
            if (side != Side.None && side != body.Held)
                Press(ref body, side);
            body.Held = side;
            Move(ref body, frame / FramesOfStep);
        }
        body.FramesUntilFree = framesUntilFree;
        ways.Clear();
        ways[0] = body;
        for (var step = first; step < last; step++)
            Extend(step, onItsWay.Count % FramesOfStep / (float)FramesOfStep, pace, isFirst: step == first);
        return ways.Values.MaxBy(way => way.Score).First;
    }

    /// <summary>Tries every button at the end of every way. Of ways that come out alike the best is kept.</summary>
    /// <param name="late">The hero's steps end so much of a step after those of the things.</param>
    void Extend(int step, float late, int pace, bool isFirst)
    {
        longer.Clear();
        FindNear(step);
        var worth = MathF.Pow(Patience, step);
        foreach (var way in ways.Values)
            for (var side = Side.None; side <= Side.Right; side++)
            {
                var body = way;
                if (!TryHold(ref body, side, pace))
                    continue;
                body.First = isFirst ? side : body.First;
                body.FramesUntilFree -= FramesOfStep;
                for (var frame = 0; frame < FramesOfStep; frame++)
                    Move(ref body, step);
                Meet(ref body, step + 1, late);
                body.Score = way.Score + (body.Score - way.Score) * worth;
                var likeness = (int)MathF.Round(body.At.X * 3) * 7_368_787 + (int)MathF.Round(body.At.Y * 4) * 10_007
                    + (int)MathF.Round(body.Speed) * 97 + (int)side * 7 + (Math.Max(0, body.FramesUntilFree) + 17) / 18;
                if (!longer.TryGetValue(likeness, out var rival) || rival.Score < body.Score)
                    longer[likeness] = body;
            }
        (ways, longer) = (longer, ways);
    }

    bool TryHold(ref Body body, Side side, int pace)
    {
        var before = body.Held;
        body.Held = side;
        if (side == Side.None)
            return true;
        if (side == before)
            return IsWorthHolding(side);
        if (body.FramesUntilFree > 0 || !Press(ref body, side))
            return false;
        body.FramesUntilFree = pace + FramesOfStep;
        body.Score -= CostOfPress;
        return true;
    }

    void FindNear(int step)
    {
        var low = new Vector2(float.MaxValue);
        var high = new Vector2(float.MinValue);
        foreach (var way in ways.Values)
        {
            low = Vector2.Min(low, way.At);
            high = Vector2.Max(high, way.At);
        }
        near.Clear();
        foreach (var thing in seen)
            if (thing.Collider.Trigger && Vector2.Distance(thing.Way[step], Vector2.Clamp(thing.Way[step], low, high)) < Reach)
                near.Add(thing);
    }

    void Meet(ref Body body, int step, float late)
    {
        var shape = ShapeOf(body);
        var middle = body.At + (shape.From + shape.To) / 2;
        var halfSize = Vector2.Abs(shape.To - shape.From) / 2;
        foreach (var thing in near)
        {
            var apart =
                Vector2.Abs(Vector2.Lerp(thing.Way[step], thing.Way[step + 1], late) - middle) - halfSize - thing.HalfSize;
            var room = Vector2.Max(apart, Vector2.Zero).Length() - shape.Radius - thing.Radius;
            if (room >= berth || (body.Met & thing.Bit) != 0)
                continue;
            var isSign = signs.Contains(thing);
            if (room < (isSign ? -0.15f : 0))
            {
                body.Met |= thing.Bit;
                body.Score += isSign ? 1 : -Hit;
            }
            else if (!isSign)
                body.Score -= CostOfNearness * (1 - room / berth) * (1 - room / berth);
        }
    }

    // --- how things fly

    /// <summary>Above each speed a jump loses so much in a second. It ends at the last.</summary>
    protected static readonly (float Above, float Loss)[] usualJump = [(6, 50), (3, 20), (2, 8), (1, 4), (0.5f, 1.5f)];

    /// <summary>The upward speed of the next frame.</summary>
    protected static float Slowed(float speed, (float Above, float Loss)[] jump)
    {
        foreach (var (above, loss) in jump)
            if (speed > above)
                return speed - loss * Frame;
        return speed > 0 ? 0 : speed - (speed < -5 ? 10 : 15) * Frame;
    }

    /// <summary>For what goes up and down at an even speed between two heights.</summary>
    protected static void Bob(Thing thing, float low, float high)
    {
        var speed = thing.Velocity;
        for (var step = 1; step < thing.Way.Length; step++)
        {
            var place = thing.Way[step - 1] + speed * FramesOfStep * Frame;
            var inside = Math.Clamp(place.Y, low, high);
            speed.Y = inside == place.Y ? speed.Y : MathF.CopySign(speed.Y, inside - place.Y);
            thing.Way[step] = place with { Y = 2 * inside - place.Y };
        }
    }

    protected static void GoStraight(Thing thing) => Bob(thing, float.MinValue, float.MaxValue);
}
