/*
 * Grows or shrinks a flat mark on the ground and tells its owner when it starts, turns to
 * shrinking and ends. The owner sets behaviour, scale and direction, calls Activate, and then
 * drives it by calling Update once a frame. Growth stops at a set scale or where the tip crosses
 * the zone's border; a line then draws its tail up to its tip. Marks are reused through a pool,
 * and their settings outlive Deactivate.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>One mark on the ground. It grows; a line then slides on and shrinks from its tail.</summary>
public sealed class GroundSignalController : Component, IPoolObject
{
    public enum BehaviourType { INCREASE, INCREASE_AND_REDUCE_WITH_FORWARD_MOVE, REDUCE }
    public enum ZoneRangeOutSide { LEFT, RIGHT, TOP, BOTTOM }

    const float LineLengthFactor = 1.1f;
    const float TooFar = 1;

    [Set] SpriteRenderer hashSpriteRenderer;
    BehaviourType behaviourType;
    Vector3 scaleChangeVector;
    Vector3 moveVector;
    Vector2 zone = new(100);
    float increaseUpTo = 1;
    float reduceUpTo = 0.02f;
    float speed;
    float angle;
    bool isReducing;
    bool isActive;
    bool isZoneRangeOutTooFar;
    ZoneRangeOutSide? zoneRangeOutSide;

    public event Action<GroundSignalController>? OnActivateAction;
    public event Action<GroundSignalController>? OnDeactivateAction;
    public event Action<GroundSignalController>? OnReduceStartedAction;

    public static GroundSignalController Build(string name, Sprite picture, float size)
    {
        var signal = new GroundSignalController { hashSpriteRenderer = new(picture) };
        // The picture's size sits on a child, so that the node's own scale is free to be the
        // growth that Update changes and compares.
        var model = new SceneNode("MainModel", 0, 0, -0.03f) { signal.hashSpriteRenderer };
        model.LocalScale = new(size);
        _ = new SceneNode(name) { signal, model };
        return signal;
    }

    public bool PoolIfObjectActive() => isActive;
    public SpriteRenderer GetSpriteRenderer() => hashSpriteRenderer;
    public float GetAngle() => angle;
    public Vector3 GetMoveVector() => moveVector;
    public bool IfZoneRangeOut() => zoneRangeOutSide != null;
    public bool IfZoneRangeOutTooFar() => isZoneRangeOutTooFar;

    /// <summary>Nothing while its tip is inside the zone.</summary>
    public ZoneRangeOutSide? GetZoneRangeOutSide() => zoneRangeOutSide;

    /// <summary>The tip of a line.</summary>
    public Vector3 GetFirstPoint() => Node.LocalPosition + moveVector.Level() * (Node.LocalScale.Y * LineLengthFactor);

    public void SetIncreaseUpTo(float scale) => increaseUpTo = scale;
    public void SetReduceUpTo(float scale) => reduceUpTo = scale;
    public void SetSpeed(float value) => speed = value;
    public void SetZoneRange(float zoneWidth, float zoneLength) => zone = new(zoneWidth, zoneLength);
    public void SetScale(Vector3 scale) => Node.LocalScale = scale;

    /// <summary>
    /// Needed before each Activate of a reused line: it ended with isReducing true, and Activate
    /// doesn't reset that.
    /// </summary>
    public void SetBehaviourType(BehaviourType type)
    {
        behaviourType = type;
        isReducing = type == BehaviourType.REDUCE;
    }

    /// <summary>Lays it flat, heading so many degrees to the right; the change is given in the ground's axes.</summary>
    public void SetScaleChangeVector(Vector3 change, float angle)
    {
        // Y and Z change places because the node is laid flat and its own Y then runs along the
        // ground: (0, 0, 1) becomes (0, 1, 0), growth in length only.
        scaleChangeVector = new(change.X, change.Z, change.Y);
        Node.LocalRotation = Turn.Euler(90, angle, 0);
        // Read after the turn, since it is the turned node's up that gives the heading on the
        // ground.
        moveVector = Node.Up;
        this.angle = angle;
    }

    public void Activate(Vector3 position, float speed)
    {
        isActive = true;
        this.speed = speed;
        zoneRangeOutSide = null;
        isZoneRangeOutTooFar = false;
        Object.Active = true;
        Node.LocalPosition = position;
        OnActivateAction?.Invoke(this);
    }

    public void Deactivate()
    {
        isActive = false;
        Object.Active = false;
        OnDeactivateAction?.Invoke(this);
    }

    public void Update()
    {
        var step = Clock.Delta * speed;
        var slides = behaviourType == BehaviourType.INCREASE_AND_REDUCE_WITH_FORWARD_MOVE;
        Node.LocalScale += scaleChangeVector * (isReducing ? -step : step);
        if (isReducing)
        {
            // The node moves on by just as much as the line gets shorter, step * 1.1, so the tip
            // stays where it is.
            if (slides)
                Node.LocalPosition += moveVector * (step * LineLengthFactor);
            if (Node.LocalScale.Y <= reduceUpTo)
                Deactivate();
            return;
        }
        CheckBordersCollision();
        // Leaving the zone ends the growth early, at whatever length the line has by then.
        if (Node.LocalScale.Y < increaseUpTo && zoneRangeOutSide == null)
            return;
        isReducing = slides;
        if (slides)
            OnReduceStartedAction?.Invoke(this);
        else
            Deactivate();
    }

    void CheckBordersCollision()
    {
        var tip = GetFirstPoint();
        Check(moveVector.X, tip.X, zone.X, ZoneRangeOutSide.RIGHT, ZoneRangeOutSide.LEFT);
        // Checked last, so at a corner TOP or BOTTOM replaces RIGHT or LEFT.
        Check(moveVector.Z, tip.Z, zone.Y, ZoneRangeOutSide.TOP, ZoneRangeOutSide.BOTTOM);

        void Check(float heading, float place, float border, ZoneRangeOutSide above, ZoneRangeOutSide below)
        {
            // Only a border the line is heading for counts. A heading of 0.04 rounds to 0 and this
            // axis is skipped; with heading 0.7 and border 10, a tip at 10.5 is out, and one past
            // 11 is too far out as well.
            var outwards = MathF.Sign(MathF.Round(heading, 1));
            if (place * outwards <= border)
                return;
            zoneRangeOutSide = outwards > 0 ? above : below;
            isZoneRangeOutTooFar |= place * outwards > border + TooFar;
        }
    }
}
