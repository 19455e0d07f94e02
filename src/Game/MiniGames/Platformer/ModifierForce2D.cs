/*
 * Works out each frame where a thing stands and which forces move it. Update first looks for
 * ground on the gravity side, which may end falls or begin one, and then applies the forces from
 * last to first. Jump and Fall put copies of templates in the list; a jump that has run down turns
 * into a fall to the opposite side, and touching ground removes the falls. Position is the node's
 * local position, so changes from outside count at once. Gravity starts as NONE, and until
 * SetGravity is called no ground is sought.
 */
namespace KAVRO.MiniGames;

/// <summary>
/// Moves a thing of the platformer in its plane: a list of timed forces (jumps and falls), a side it falls to,
/// and the ground found by rays. Its owner calls <see cref="Update"/> once a frame.
/// </summary>
public sealed partial class ModifierForce2D
{
    public const int GroundLayer = 10;
    const float touchDistance = 0.1f;
    const float preTouchDistance = 0.5f;
    const float ForestJump = 13.5f;
    const float FastFallStart = 2;

    public event Action<ModifierForce2D>? OnAfterFallGroundTouchAction;

    /// <summary>Once after a jump, when the ground comes near.</summary>
    public event Action<ModifierForce2D>? OnAfterFallPreGroundTouchAction;

    readonly List<Force> forceList = [];
    Environment environment;
    readonly SceneNode hashTransform;
    bool isOnGround;
    bool isSnapToGround;
    bool isPreFallDetect;
    /// <summary>
    /// Distances from the node's origin to its edge: this one serves UP and DOWN, rayDistRight the
    /// other sides.
    /// </summary>
    float rayDistDown;
    float rayDistRight;
    /// <summary>
    /// Kept so that the reset methods can go back to it after another template was set.
    /// </summary>
    readonly Force jumpForceDefault = DefaultJump();
    Force jumpForce;
    readonly Force fallForceDefault = DefaultFall();
    Force fallForce;
    ForceSide gravity;

    public ModifierForce2D(SceneNode transform, float rayDistDown, float rayDistRight)
    {
        hashTransform = transform;
        jumpForce = jumpForceDefault;
        fallForce = fallForceDefault;
        SetRadius(rayDistDown, rayDistRight);
    }

    // --- one frame

    public void Update()
    {
        FindGround();
        // Backwards, because Apply may remove the force it handles and append a fall. With three
        // jumps, the end of the last leaves just the new fall: index 1 is skipped, and index 0
        // moves the fall in this same frame.
        for (var i = forceList.Count - 1; i >= 0; i--)
            if (i < forceList.Count) // a jump's end takes the other jumps along
                Apply(forceList[i]);
    }

    void FindGround()
    {
        // While any jump is listed, even one still waiting out its delay, the thing counts as in
        // the air. Otherwise the ground right below would end the jump's start as a landing.
        if (gravity == ForceSide.NONE || IfHasForce(ForceType.JUMP, ForceSide.NONE))
        {
            isOnGround = false;
            return;
        }
        var side = Direction(gravity);
        var reach = Reach;
        if (KAVRO_HelperCollides.IfCollides(out Vector3 hit, Position, side, GroundLayer, reach + touchDistance))
        {
            // Puts the origin exactly one reach from the hit, closing the gap of up to
            // touchDistance.
            if (isSnapToGround)
                Position = hit - side * reach;
            if (!isOnGround)
            {
                // Set before the event, so that a handler that jumps can set it back to false. The
                // event comes on the change from air to ground, not on each frame of standing.
                isOnGround = true;
                OnAfterFallGroundTouchAction?.Invoke(this);
            }
            // Runs after the event, so a fall that a handler has just added is removed as well,
            // while a default jump stays.
            forceList.RemoveAll(force => force.settings.forceDisableCondition == ForceDisableCondition.GROUND_TOUCH);
            return;
        }
        // Reached when the thing has left an edge or gravity has changed: with no fall running,
        // one begins here.
        if (!IfHasForce(ForceType.FALL, ForceSide.NONE))
            Fall(false, gravity);
        if (isPreFallDetect && KAVRO_HelperCollides.IfCollides(Position, side, GroundLayer, reach + preTouchDistance))
        {
            isPreFallDetect = false;
            OnAfterFallPreGroundTouchAction?.Invoke(this);
        }
        isOnGround = false;
    }

    void Apply(Force force)
    {
        var settings = force.settings;
        if (settings.delayTime > 0)
        {
            // A waiting force doesn't move the thing, not even in the frame that uses up the
            // delay.
            settings.delayTime -= Clock.Delta;
            return;
        }
        // The move comes before the update, so the first frame uses the full starting value.
        Position = ProcessForce(force);
        force.Update();
        if (!force.IfCompleted())
            return;
        forceList.Remove(force);
        // The fall goes against the jump's own side, whatever the gravity is. If a fall is already
        // running, it carries on and no second one is added.
        if (settings.forceType == ForceType.JUMP && !IfHasForce(ForceType.FALL, ForceSide.NONE))
            Fall(false, GetForceSideOpposite(settings.forceSide));
    }

    /// <summary>Where one force takes the thing in one frame. A fall that would pass the ground lands on it.</summary>
    public Vector3 ProcessForce(Force force)
    {
        var side = Direction(force.settings.forceSide);
        var way = force.GetValue();
        // Jumps pass through without a ray. For a fall with a way of 1.2, ground at distance 0.9
        // and a reach of 0.5, the way becomes 0.4. Ground nearer than the reach gives 0, so the
        // thing stays put and isn't pushed back.
        if (force.settings.forceType == ForceType.FALL && Space.Ray(Position, side, way, out var hit, GroundLayer))
            way = Math.Max(0, hit.Distance - ReachTo(force.settings.forceSide));
        return Position + side * way;
    }

    Vector3 Position
    {
        get => hashTransform.LocalPosition;
        set => hashTransform.LocalPosition = value;
    }

    float Reach => ReachTo(gravity);

    float ReachTo(ForceSide side) => side is ForceSide.UP or ForceSide.DOWN ? rayDistDown : rayDistRight;

    // --- jumps and falls

    public void Jump(ForceSide forceSide) => Jump(jumpForce, forceSide);

    public void JumpLvl1(ForceSide forceSide)
    {
        Jump(forceSide);
        // Add appends, so the last entry is the copy just made; the template keeps its own value.
        forceList[^1].settings.value = ForestJump;
    }

    public void JumpHigh(ForceSide forceSide) => Jump(HighJump(), forceSide);

    public void Jump(Force force, ForceSide forceSide)
    {
        // Nothing is removed first: a fall or jump still in the list goes on, and the ways add up.
        Add(force, forceSide);
        isOnGround = false;
        isPreFallDetect = true;
    }

    /// <summary>Ends every jump.</summary>
    public void Fall(bool fastFall, ForceSide forceSide)
    {
        // A running fall is not looked for here, so a second call would stack two; FindGround and
        // Apply check before they call.
        RemoveFoece(ForceType.JUMP);
        if (environment == Environment.WATER)
            Add(WaterFall(fastFall), forceSide);
        else
            Add(fallForce, forceSide).value = fastFall ? FastFallStart : 0;
    }

    Force.Settings Add(Force template, ForceSide forceSide)
    {
        // A running force uses up its own value and delay, so it must be a copy, or the next jump
        // from the same template would start spent.
        var force = new Force(template);
        force.settings.forceSide = forceSide;
        forceList.Add(force);
        return force.settings;
    }

    public void RemoveFoece(ForceType forceType) => forceList.RemoveAll(force => force.settings.forceType == forceType);

    /// <summary>With the side <see cref="ForceSide.NONE"/> any side counts.</summary>
    public bool IfHasForce(ForceType forceType, ForceSide side)
    {
        foreach (var force in forceList)
            if (force.settings.forceType == forceType && (side == ForceSide.NONE || force.settings.forceSide == side))
                return true;
        return false;
    }

    /// <summary>
    /// Counts from the next jump on; those already running keep their copies.
    /// </summary>
    public void SetJumpForceSettings(Force force) => jumpForce = force;
    public void ResetJumpForceSettings() => jumpForce = jumpForceDefault;
    public void SetFallForceSettings(Force force) => fallForce = force;
    public void ResetFallForceSettings() => fallForce = fallForceDefault;

    // --- how it stands

    /// <summary>A new side begins with a new fall.</summary>
    public void SetGravity(ForceSide value)
    {
        // With the old falls gone, FindGround can start one to the new side. With NONE none
        // follows, and jumps go on either way.
        RemoveFoece(ForceType.FALL);
        gravity = value;
    }

    public ForceSide GetGravity() => gravity;
    /// <summary>
    /// Read when a fall begins, so a fall already running keeps its speed.
    /// </summary>
    public void SetEnvironment(Environment value) => environment = value;
    public void SetSnapToGround(bool value) => isSnapToGround = value;

    public void SetRadius(float rayDistDown, float rayDistRight)
    {
        this.rayDistDown = rayDistDown;
        this.rayDistRight = rayDistRight;
    }

    public SceneNode GetTransform() => hashTransform;
    /// <summary>
    /// The state found by the last Update or set by a jump since; the overload with a collider
    /// casts a fresh ray instead.
    /// </summary>
    public bool IfOnGround() => isOnGround;

    /// <summary>Whether the ground right below is that collider.</summary>
    public bool IfOnGround(Collider groundCollider) =>
        KAVRO_HelperCollides.IfCollides(out Collider? hit, Position, Direction(gravity), GroundLayer, Reach + touchDistance)
        && hit == groundCollider;

    static Vector3 Direction(ForceSide side) => side switch
    {
        ForceSide.RIGHT => Vector3.UnitX,
        ForceSide.LEFT => -Vector3.UnitX,
        ForceSide.UP => Vector3.UnitY,
        ForceSide.DOWN => -Vector3.UnitY,
        _ => Vector3.Zero,
    };

    public static ForceSide GetForceSideOpposite(ForceSide side) => side switch
    {
        ForceSide.RIGHT => ForceSide.LEFT,
        ForceSide.LEFT => ForceSide.RIGHT,
        ForceSide.UP => ForceSide.DOWN,
        ForceSide.DOWN => ForceSide.UP,
        _ => ForceSide.NONE,
    };
}
