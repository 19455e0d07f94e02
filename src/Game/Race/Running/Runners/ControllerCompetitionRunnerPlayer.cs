/*
 * Moves one runner along the track, be it the player's own or a rival, and keeps its points,
 * penalties and race state. Commands such as Move and MoveForward only change fields;
 * UpdateInherit turns these into a position in each frame, then lets a rival follow its plan and
 * shows the pace. FixedUpdateInherit ends the penalty and announces a disconnection when their
 * timers run out. What the runner meets and when it finishes is decided by its callers.
 */
using KAVRO.Customization;
using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

/// <summary>A dog in the race. Its lane changes at once; its body slides after.</summary>
public sealed partial class ControllerCompetitionRunnerPlayer : ControllerDogBase
{
    const float MoveSpeed = 5;
    const float SlideSpeed = 1.5f;
    const int BestBonus = 3;
    const float PenaltySeconds = 2;
    const float ProtectionSeconds = 2;

    readonly KAVRO_Timer damageProtectionTimer = new();
    KAVRO_Timer? penaltySpeedResetTimer;
    KAVRO_Timer? disconectTimer;
    TrackLine trackLine;
    bool isMoveignForward;
    float moveSpeedAdditional;
    float penaltySpeed;
    int points;
    bool isTrackFinished;
    bool isTrackFinishedRotate;
    bool isDisconected;
    double raseTime;

    public event Action<ControllerCompetitionRunnerPlayer>? OnDisconectAction;

    /// <summary>Units a second.</summary>
    public float Speed => isMoveignForward ? MoveSpeed + moveSpeedAdditional + penaltySpeed : 0;

    /// <summary>-1 while it slides to the left, 1 to the right, else 0.</summary>
    public int Slide => Math.Sign(LaneX - Node.LocalPosition.X);

    float LaneX => SideOf(trackLine) * LaneWidth;

    /// <summary>
    /// The current target has to go along with the queue, or FollowPlan would go on steering for
    /// the old lane until the first new entry is passed.
    /// </summary>
    protected override void EnableInherit()
    {
        points = 0;
        autoControlHelperList.Clear();
        autoControllHelperCurrent = null;
    }

    protected override void UpdateInherit()
    {
        if (isRotating)
            Rotate();
        var place = Node.LocalPosition;
        // The position comes before FollowPlan and ShowPace, which both read it. With a bonus of 3
        // and a penalty of 2 this is 5 + 3 - 2 = 6 units a second.
        place.Z += Speed * Clock.Delta;
        place.X = ModifierBase.CalculateValue(place.X, LaneX, SlideSpeed);
        Node.LocalPosition = place;
        if (isAutoControllActive && isMoveignForward && !isDisconected)
            FollowPlan();
        ShowPace();
    }

    protected override void FixedUpdateInherit()
    {
        // Only announces it: isDisconected stays false until SetDisconected is called.
        if (KAVRO_Timer.IfRunOut(ref disconectTimer))
            OnDisconectAction?.Invoke(this);
        if (KAVRO_Timer.IfRunOut(ref penaltySpeedResetTimer))
            penaltySpeed = 0;
    }

    // --- running

    public void MoveForward() => SetRunning(true);
    public void MoveStop() => SetRunning(false);

    /// <summary>
    /// Speed is 0 as soon as it stops, but bonus and penalty are kept and count again when it runs
    /// on.
    /// </summary>
    void SetRunning(bool isRunning)
    {
        isMoveignForward = isRunning;
        UpdateLocomotion(isRunning, false, MoveSpeed, 0);
    }

    public void SetMoveSpeedBonus(int stardustLevel)
    {
        // A level out of range is ignored, not capped: 4 leaves the bonus as it was, and 0 takes
        // it away.
        if (stardustLevel is >= 0 and <= BestBonus)
            moveSpeedAdditional = stardustLevel;
    }

    /// <summary>Takes the place of the penalty before it.</summary>
    public void SetPenaltySpeed(float value)
    {
        penaltySpeed = -MathF.Abs(value);
        penaltySpeedResetTimer = new KAVRO_Timer().Wait(PenaltySeconds);
    }

    /// <summary>
    /// Only starts the two seconds; whoever deals damage has to ask IfCanMakeDamager first.
    /// </summary>
    public void ResetDamageProtectionTimer() => damageProtectionTimer.Wait(ProtectionSeconds);
    public bool IfCanMakeDamager() => damageProtectionTimer.IfReady();

    // --- lanes

    public TrackLine GetTrackLine() => trackLine;
    public void SetTrackLine(TrackLine value) => trackLine = value;

    public void MoveLeft() => Move(TrackLine.Left);
    public void MoveRight() => Move(TrackLine.Right);

    /// <summary>One lane to that side. A slide the other way is turned round; one the same way has to end first.</summary>
    public void Move(TrackLine direction)
    {
        // Sliding from the middle to the left lane, Slide is -1: another step left is dropped,
        // while one to the right makes for the middle again. The second test stops a runner
        // already in the outermost lane.
        if (Slide == SideOf(direction) || trackLine == direction)
            return;
        trackLine = Beside(trackLine, direction);
        PlaySound(MusicType.Whoosh);
    }

    /// <summary>Without a sound, and across two lanes if need be.</summary>
    public void MoveToTrackLine(TrackLine value) => trackLine = value;

    // --- turning

    public void RotateTo(float angle) => StartTurn(angle, toRight: true);

    public static float GetAngleBetweenTwoObjectsWtihSign(
        Vector3 objectPosition, Vector3 objectForvard, Vector3 targetPosition, Vector3 axis)
    {
        // Around the upright axis a difference in height would widen the angle, so both are put on
        // one level.
        if (axis == Vector3.UnitY)
            objectPosition.Y = targetPosition.Y;
        return KAVRO_Helper.GetAngleBetweenTwoObjects(objectPosition, objectForvard, targetPosition)
            * KAVRO_Helper.GetTurnSideBetweenVectors(objectForvard, targetPosition - objectPosition, axis);
    }

    // --- how it fares

    public int GetPoints() => points;
    /// <summary>
    /// Never below zero: 2 points less 5 leave 0.
    /// </summary>
    public void AddPoints(int value) => points = Math.Max(0, points + value);
    public void ReducePoints(int value) => AddPoints(-value);

    public bool IfTrackFinished() => isTrackFinished;
    public void SetTrackFinished(bool value) => isTrackFinished = value;
    public bool IfTrackFinishedRotate() => isTrackFinishedRotate;
    public void SetTrackFinishedRotate(bool value) => isTrackFinishedRotate = value;

    public double GetRaseTime() => raseTime;
    public void SetRaseTime(double value) => raseTime = value;

    public bool IfDisconected() => isDisconected;
    public void SetDisconectDelay(float time) => disconectTimer = new KAVRO_Timer().Wait(time);

    /// <summary>
    /// Ends the lane changes of a rival, as UpdateInherit asks for the flag, but doesn't stop it
    /// running; that takes MoveStop.
    /// </summary>
    public void SetDisconected()
    {
        isDisconected = true;
        points = 0;
    }
}
