/*
 * Moves a camera after a target late in each frame, or to a fixed place with MoveTo. OnLate adds
 * the offset in the settings to the target's position, then applies the freezes and limits.
 * ChangeOffsetTo only notes a goal; GlideOffset brings the offset closer after the camera is
 * placed, so each step shows at the next placement. Enabling drops the target, so SetFollowTarget
 * must come after it.
 */
namespace KAVRO.MiniGames.Platformer;

public interface ICameraMainFollowTarget
{
    Vector3 GetPosition();
}

/// <summary>Follows a point at an offset that can glide, within limits. Without a target it stays where it is.</summary>
public sealed class ControllerCameraMain : Controller3DBase
{
    public sealed class Settings
    {
        /// <summary>
        /// Wide enough to stand for no limit.
        /// </summary>
        const float Far = 9999999;

        public bool freezeX;
        public float freezeXValue;
        public float minXValue = -Far;
        public float maxXValue = Far;
        public bool freezeY;
        public float freezeYValue;
        public float minYValue = -Far;
        public float maxYValue = Far;
        /// <summary>
        /// A glide writes to this, so a Settings object that is used again starts from the last
        /// offset reached.
        /// </summary>
        public Vector3 offset = defaultOffset;
    }

    const float OffsetSpeed = 2;
    const float MoveSpeed = 4;

    static readonly Vector3 defaultOffset = new(0, 2.9f, Depth.Camera);

    ICameraMainFollowTarget? followTarget;
    Camera? hashCamera;
    ModifierRotation hashModifierRotation;
    Settings settings = new();
    bool eventMoveToListening;
    bool isChangeOffsetTo;
    Vector3 changeOffsetTo;

    /// <summary>The end of a <see cref="MoveTo"/>.</summary>
    public event Action? OnMovingFinishAction;

    protected override void InitializeInherit() => hashModifierRotation = GetModifier<ModifierRotation>();
    protected override void EnableInherit() => SetFollowTarget(null, new());

    public Camera GetCamera() => hashCamera ??= Get<Camera>() ?? throw new InvalidOperationException($"{this} has no camera");

    public void SetFollowTarget(ICameraMainFollowTarget? target, Settings settings)
    {
        followTarget = target;
        this.settings = settings;
        // Ends a glide under way, which would otherwise pull the new settings' offset to the old
        // goal.
        isChangeOffsetTo = false;
    }

    /// <summary>
    /// The settings and a glide's goal stay, but the glide stands still, since OnLate returns
    /// early.
    /// </summary>
    public void RemoveFollowTarget() => followTarget = null;

    public void ChangeOffsetTo(float x, float y, float z = Depth.Camera)
    {
        changeOffsetTo = new(x, y, z);
        isChangeOffsetTo = true;
    }

    public void ChangeOffsetToDefault() => ChangeOffsetTo(defaultOffset.X, defaultOffset.Y);

    /// <summary>The offset at which following would leave it where it is now.</summary>
    public Vector3 CalculateOffset(ICameraMainFollowTarget target) => Node.LocalPosition - target.GetPosition();

    public Vector3 GetOffset() => settings.offset;

    public void Rotate(float angle) => Node.LocalEuler = new(0, 0, angle);

    public void MoveTo(Vector3 position)
    {
        // Subscribes once, however often it is called; a second handler would raise the event
        // twice for one move.
        if (!eventMoveToListening)
            GetMoveTo().OnMovingFinishAction += _ => OnMovingFinishAction?.Invoke();
        eventMoveToListening = true;
        // Call RemoveFollowTarget first: with a target, OnLate sets the position anew and
        // overrides this move.
        GetMoveTo().Activate(position, new() { moveSpeed = MoveSpeed });
    }

    protected override void OnLate()
    {
        if (IfPaused() || followTarget == null)
            return;
        var place = followTarget.GetPosition() + settings.offset;
        // The limits bind a frozen value too, while Z just follows the target plus the offset.
        Node.LocalPosition = new(
            Limit(settings.freezeX ? settings.freezeXValue : place.X, settings.minXValue, settings.maxXValue),
            Limit(settings.freezeY ? settings.freezeYValue : place.Y, settings.minYValue, settings.maxYValue),
            place.Z);
        // A glide waits for the rotation modifier to finish.
        if (isChangeOffsetTo && !hashModifierRotation.IfActive())
            GlideOffset();
    }

    /// <summary>
    /// Unlike Math.Clamp this doesn't throw when min exceeds max: with 5 and 3, a value of 4 gives
    /// 5, and 10 gives 3.
    /// </summary>
    static float Limit(float value, float min, float max) => value < min ? min : Math.Min(value, max);

    void GlideOffset()
    {
        var way = changeOffsetTo - settings.offset;
        var step = OffsetSpeed * Clock.Delta;
        // At 0.02 seconds a frame the step is 0.04: with 0.03 left, the goal is taken exactly and
        // the glide ends. This also keeps a way of length zero from Normalize, which would give
        // NaN.
        isChangeOffsetTo = way.Length() > step;
        settings.offset = isChangeOffsetTo ? settings.offset + Vector3.Normalize(way) * step : changeOffsetTo;
    }
}
