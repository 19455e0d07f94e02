/*
 * Moves the camera after its target and turns it, either to the sight angle or to where a drag has
 * put it. Each late update follows first and reads the wheel and the pointer afterwards, so input
 * takes effect at the next following. Slide writes slidingQuaternion and its timer, and
 * TargetFollow reads them: without a timer, or with the identity as goal, it returns to the sight
 * angle. Pausing and stopping are separate flags, and both must be clear for the camera to follow.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// The fight's camera: it hangs behind and above its target and looks the way that it faces. The wheel lowers it, and a
/// drag turns it round until the button is let go.
/// </summary>
public sealed class CameraController(SceneNode? target) : Component
{
    const float FollowTargetSpeed = 3;
    const float Behind = 4;
    const float ZoomMinDist = 6;
    const float ZoomMaxDist = 8;

    /// <summary>For a pixel of a pinch, or a notch of the wheel.</summary>
    const float ZoomSpeed = 0.2f;
    const float RotateToTargetSpeedDefault = 0.5f;
    const float RotateSpeedInDrag = 4;
    const float RotateSpeedAfterDrag = 0.2f;
    const float RotateSpeedRecovery = 0.1f;
    const int StartSlidingAfter = 4;
    const float SlidingDelay = 0.08f;
    const float DegreesPerScreen = 100;
    const float FingerFactor = 4;

    /// <summary>The chosen height holds for later fights, too.</summary>
    static readonly PerStart<StrongBox<float>> offsetY = new(() => new(ZoomMaxDist));

    readonly KAVRO_Timer slidingStartTimer = new();
    HumanoidController? lookAt;
    KAVRO_Timer? slidingQuaternionTimer;
    Quaternion slidingStartedQuaternion = Quaternion.Identity;
    Quaternion slidingQuaternion = Quaternion.Identity;
    Vector2 mouseDownPosition;
    float rotateToTargetSpeed = RotateToTargetSpeedDefault;
    bool isCameraModificationEnabled = true;
    bool isTutorialMode;
    bool isTargetFollowPaused;
    bool isTargetFollowStoped;
    bool isSlidingActivated;
    bool isSlidingStarted;

    public event Action<Vector3>? OnCameraMoveAction;

    protected override void OnWake() => ObjectReferences.cameraController = this;

    protected override void OnLate()
    {
        if (!isTargetFollowPaused && !isTargetFollowStoped)
            TargetFollow();
        if (!isCameraModificationEnabled)
            return;
        ZoomCheckDesktop();
        SlidingUpdateDesktop();
    }

    public Camera GetCamera() => this.Require<Camera>();
    public Vector3 GetPosition() => Node.Position;
    public float GetOffsetY() => offsetY.Value.Value;
    public SceneNode? GetTarget() => target;
    public void SetTarget(SceneNode? node) => target = node;
    public void SetLookAt(HumanoidController? fighter) => lookAt = fighter;
    public bool IfLookAt() => lookAt != null;
    public void StartTargetFollow() => isTargetFollowStoped = false;
    public void StopTargetFollow() => isTargetFollowStoped = true;
    public void PauseTargetFollow() => isTargetFollowPaused = true;
    public void ResumeTargetFollow() => isTargetFollowPaused = false;
    public void SetCameraModificationEnabled(bool value) => isCameraModificationEnabled = value;
    public void EnableTutorialMode() => isTutorialMode = true;
    public void DisableTutorialMode() => isTutorialMode = false;
    public bool IfTutorialMode() => isTutorialMode;

    // --- following

    public void TargetFollow()
    {
        if (target == null)
            return;
        var goal = slidingQuaternion;
        // The drag's goal counts only once its timer of 0.08 seconds has run out. Until then, and
        // when there is no timer, the camera turns to the sight angle.
        if (slidingQuaternionTimer?.IfReady() != true || goal.IsIdentity)
        {
            goal = WithYaw(GetSightAngle());
            // After a drag the speed climbs from 0.2 back to 0.5 in about 3 seconds. The maximum
            // below keeps a drag's speed of 4 from being cut down to 0.5.
            var recovered = Math.Min(rotateToTargetSpeed + Clock.Delta * RotateSpeedRecovery, RotateToTargetSpeedDefault);
            rotateToTargetSpeed = Math.Max(rotateToTargetSpeed, recovered);
        }
        // The rotation comes before the position because FollowPoint uses the node's forward
        // direction, so the camera swings round with its new facing.
        Node.Rotation = Quaternion.Lerp(Node.Rotation, goal, Clock.Delta * rotateToTargetSpeed);
        Node.Position = Vector3.Lerp(Node.Position, FollowPoint(target, GetOffsetY()), Clock.Delta * FollowTargetSpeed);
        OnCameraMoveAction?.Invoke(Node.Position);
    }

    /// <summary>
    /// Jumps without easing and at the greatest height; TargetFollow then eases down to the chosen
    /// one.
    /// </summary>
    public void WrapToTarget()
    {
        if (target != null)
            Node.Position = FollowPoint(target, ZoomMaxDist);
    }

    /// <summary>
    /// The yaw in degrees from the z axis to the fighter looked at. Without one, the subtraction
    /// gives null and the target's forward direction is used, or the camera's own if there is no
    /// target.
    /// </summary>
    public float GetSightAngle() =>
        Vector3.UnitZ.SignedAngleTo((lookAt?.GetPosition() - Node.Position ?? (target ?? Node).Forward).Level());

    /// <summary>
    /// Each axis is scaled by itself. With forward (0, -0.6, 0.8) and height 8, the camera goes 4.8
    /// above the target and 3.2 behind it.
    /// </summary>
    Vector3 FollowPoint(SceneNode followed, float height) =>
        followed.Position - Node.Forward * new Vector3(Behind, height, Behind);

    Quaternion WithYaw(float yaw) => Turn.Euler(Node.Euler with { Y = yaw });

    // --- higher and lower

    public void ZoomCheckDesktop() => Zoom(-MathF.Sign(Input.Wheel));

    public void ZoomCheckAndroid()
    {
        if (Input.Touches is not [var one, var other])
            return;
        // Taking off the deltas gives the earlier finger distance. Spreading from 100 to 110
        // pixels gives -10 steps, which lowers the camera by 2.
        var before = Vector2.Distance(one.Position - one.Delta, other.Position - other.Delta);
        Zoom(before - Vector2.Distance(one.Position, other.Position));
    }

    void Zoom(float steps) => offsetY.Value.Value = Math.Clamp(GetOffsetY() + steps * ZoomSpeed, ZoomMinDist, ZoomMaxDist);

    // --- round

    public void SlidingUpdateDesktop() => Slide(Input.Held() ? Input.PointerPosition : null, 1);
    public void SlidingUpdateAndroid() => Slide(Input.Touches is [var touch] ? touch.Position : null, FingerFactor);

    /// <summary>
    /// No pointer means released. The first call with one begins the drag, and the camera gets a
    /// new goal only once the pointer is more than 4 pixels away sideways.
    /// </summary>
    void Slide(Vector2? pointer, float factor)
    {
        if (pointer is not { } at)
        {
            if (isSlidingActivated)
                EndDrag();
            return;
        }
        if (!isSlidingActivated)
            BeginDrag(at);
        if (MathF.Abs(at.X - mouseDownPosition.X) <= StartSlidingAfter)
            return;
        if (!isSlidingStarted)
            StartSliding();
        // Only the sideways part matters. With factor 1, a pull of 100 pixels to the left on a
        // screen 1000 wide gives 0.1, which UpdateSliding turns into 10 degrees.
        UpdateSliding(new((mouseDownPosition - at) / Screen.Size * factor, 0));
    }

    void BeginDrag(Vector2 at)
    {
        isSlidingActivated = true;
        mouseDownPosition = at;
        // A press too soon after ResetSlidingQuaternion gets no timer, so that whole drag leaves
        // the camera's turn alone.
        slidingQuaternionTimer = slidingStartTimer.IfReady() ? new KAVRO_Timer().Wait(SlidingDelay) : null;
        slidingStartedQuaternion = Node.Rotation;
        slidingQuaternion = Node.Rotation;
    }

    void EndDrag()
    {
        isSlidingActivated = false;
        slidingQuaternion = Quaternion.Identity;
        slidingQuaternionTimer = null;
        rotateToTargetSpeed = RotateSpeedAfterDrag;
        StopSliding();
    }

    public void StartSliding()
    {
        isSlidingStarted = true;
        rotateToTargetSpeed = RotateSpeedInDrag;
    }

    public void StopSliding() => isSlidingStarted = false;

    /// <summary>
    /// The angle is added to the yaw at the start of the drag, not to the current one, so repeated
    /// calls don't pile up.
    /// </summary>
    public void UpdateSliding(Vector3 move) =>
        slidingQuaternion = WithYaw(move.X * DegreesPerScreen + Turn.ToEuler(slidingStartedQuaternion).Y);

    public void ResetSlidingQuaternion()
    {
        slidingQuaternion = Quaternion.Identity;
        // Without its timer, a drag still held no longer turns the camera until the button is
        // pressed again.
        slidingQuaternionTimer = null;
        slidingStartTimer.Wait(SlidingDelay);
    }
}
