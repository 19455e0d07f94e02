/*
 * Moves the hero, keeps its state and shows the fitting clip in whichever of two views is active.
 * In each update it advances along moveSide, stops at a target x, lets ModifierForce2D apply jumps
 * and falls, clamps the place to the limits and then fits the figure. SetPlayerState remembers the
 * state before, so that landing or the end of a creep can return to it through
 * EnablePrevPlayerState. The level steers through the public moves and listens to the contact and
 * damage events. A view must be chosen after enabling, for until then none is visible.
 */
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// The hero, seen from the side or from the front. It offers the moves and tells what it touches; the level says when it
/// runs, creeps or jumps.
/// </summary>
public sealed partial class ControllerPlayer : Controller2DBase, ICameraMainFollowTarget
{
    public enum MoveSide { NONE, RIGHT, LEFT, UP }

    public enum PlayerState { IDLE, CREEP, RUN, JUMP }

    public enum CameraMainFollowTargetGetPositionType
    {
        POSITION,

        /// <summary>Goes with the ground below, and not with jumps.</summary>
        GROUND_Y,
    }

    /// <summary>From its origin to its soles, and to a wall that it clings to.</summary>
    public const float rayDistDown = 0.58f;
    public const float rayDistRight = 1;

    const float moveSpeedDefault = 3.8f;
    const float moveSpeedSlow = 3;
    const float creepAnimationTimerDelay = 2;
    /// <summary>
    /// Long enough that in practice CreepStop ends the creep and not the timer.
    /// </summary>
    const float UntilStopped = 999;
    const float ClimbTurnDelay = 0.1f;
    const float GroundSight = 20;

    /// <summary>Above the place where it is followed. Over level ground no jump reaches higher.</summary>
    const float HighestJump = 1;
    const float LiftSoftness = 0.2f;
    /// <summary>
    /// Number of fades in one blink. Odd steps go to the damage colour and even ones to white, so
    /// it has to be even for the hero to end up white.
    /// </summary>
    const int damageAnimationCurrentStepStop = 12;
    const float damageAnimationSpeed = 3;

    static readonly Colour damageColour = new(1, 0.6392f, 1);
    static readonly Vector3 followOffset = new(0, -0.74f, 0);

    [Set] Skin skinSide;
    [Set] Skin skinFront;
    /// <summary>
    /// The view whose animator GetAnimator returns; Show is the only place that changes it.
    /// </summary>
    Skin skinCurrent;
    ModifierForce2D modifierForce2D;
    MoveSide moveSide;
    float moveSpeedCurrent;
    float playerHeightHalf;
    int damageAnimationCurrentStep;
    PlayerState playerStatePrev;
    PlayerState playerStateCurr;
    KAVRO_Timer? creepAnimationTimer;
    bool isCreepAfterFall;
    bool isCheering;
    (float Min, float Max)? limitX;
    (float Min, float Max)? limitY;
    /// <summary>
    /// Null when no stop is planned. It is compared along the direction of movement, so it only
    /// works together with moveSide.
    /// </summary>
    float? playerMoveToX;
    CameraMainFollowTargetGetPositionType cameraMainFollowTargetGetPositionType;
    KAVRO_Timer? changeClimbSideTimer;
    MoveSide changeClimbSide;
    float pausedAnimatorSpeed;

    public event Action<ControllerSign>? OnSignCollideAction;
    public event Action<ControllerBase>? OnCollideAction;
    public event Action? OnDamageAction;

    // --- life

    protected override void InitializeInherit()
    {
        skinSide.Initialize(ListenerBlinked);
        skinFront.Initialize(ListenerBlinked);
    }

    protected override void EnableInherit()
    {
        // Made anew at each enabling, so no force of an earlier life is left; its landing events
        // lead to ListenerLanded and ListenerGroundNear.
        modifierForce2D = new(Node, rayDistDown, rayDistRight);
        modifierForce2D.OnAfterFallGroundTouchAction += ListenerLanded;
        modifierForce2D.OnAfterFallPreGroundTouchAction += ListenerGroundNear;
        playerStatePrev = playerStateCurr = PlayerState.IDLE;
        creepAnimationTimer = changeClimbSideTimer = null;
        limitX = limitY = null;
        playerMoveToX = null;
        isCreepAfterFall = false;
        isCheering = false;
        cameraMainFollowTargetGetPositionType = CameraMainFollowTargetGetPositionType.POSITION;
        // Beginning at the stop value means not being in the damage state.
        damageAnimationCurrentStep = damageAnimationCurrentStepStop;
        // Comes before anything that asks for the current animator, since it is what first sets
        // skinCurrent.
        EnableFrontState();
        EnableRunDefault();
        MoveStop(false);
        // no view shows until the level picks one
        skinFront.gameObject.Active = false;
    }

    protected override void DestroyInherit() => Resume();

    protected override void PauseInherit()
    {
        // Kept before it is set to 0, so that resuming brings back whatever speed was in use.
        pausedAnimatorSpeed = GetAnimator().Speed;
        GetAnimator().Speed = 0;
    }

    protected override void ResumeInherit() => GetAnimator().Speed = pausedAnimatorSpeed;

    protected override void UpdateInherit()
    {
        Node.LocalPosition += moveSpeedCurrent * Clock.Delta * moveSide switch
        {
            MoveSide.RIGHT => Vector3.UnitX,
            MoveSide.LEFT => -Vector3.UnitX,
            MoveSide.UP => Vector3.UnitY,
            _ => Vector3.Zero,
        };
        // Checked before the forces act, on the sideways step just made.
        StopAtTarget();
        modifierForce2D.Update();
        var place = Node.LocalPosition;
        // Clamped last, so that neither walking nor a force carries the hero past a limit, and
        // FitToPose sees the final place.
        Node.LocalPosition = new(Within(place.X, limitX), Within(place.Y, limitY), place.Z);
        FitToPose();
    }

    static float Within(float value, (float Min, float Max)? limit) =>
        limit is var (min, max) ? Math.Clamp(value, min, max) : value;

    /// <summary>
    /// Fires once the hero has passed the target in its own direction, and sets it back onto it:
    /// running right to 5 and reaching 5.06 ends at 5. In mid-jump only the sideways movement ends;
    /// the state stays JUMP until the landing.
    /// </summary>
    void StopAtTarget()
    {
        var x = Node.LocalPosition.X;
        if (playerMoveToX is not { } target
            || !(moveSide == MoveSide.LEFT && x < target || moveSide == MoveSide.RIGHT && x > target))
            return;
        Node.LocalPosition = Node.LocalPosition with { X = target };
        playerMoveToX = null;
        MoveStop(playerStateCurr == PlayerState.RUN);
    }

    protected override void FixedUpdateInherit()
    {
        if (creepAnimationTimer?.IfReady() == true)
            CreepStop();
        if (KAVRO_Timer.IfRunOut(ref changeClimbSideTimer))
            Face(changeClimbSide);
    }

    // --- states

    public PlayerState GetPlayerState() => playerStateCurr;

    public void SetPlayerState(PlayerState value)
    {
        // Setting the same state again must not overwrite the remembered one. A second jump in the
        // air after running still has RUN to return to.
        if (playerStateCurr == value)
            return;
        playerStatePrev = playerStateCurr;
        playerStateCurr = value;
        if (value == PlayerState.JUMP)
            ShowJump(true);
    }

    /// <summary>
    /// Goes back by calling the move itself, so clip, direction and state are restored together. It
    /// reuses the present moveSide, and a creep gets its usual time again.
    /// </summary>
    public void EnablePrevPlayerState()
    {
        if (playerStatePrev == PlayerState.IDLE)
            MoveStop(true);
        else if (playerStatePrev == PlayerState.CREEP)
            Creep(moveSide, -1);
        else if (playerStatePrev == PlayerState.RUN)
            Move(moveSide);
    }

    // --- running

    public void Move(MoveSide moveSide)
    {
        // Stops without touching the state, so that SetPlayerState below still remembers the real
        // previous one and not IDLE.
        MoveStop(false);
        this.moveSide = moveSide;
        if (moveSide is MoveSide.LEFT or MoveSide.RIGHT)
        {
            // Left and right share this clip; Face alone makes the difference.
            SetInSideView(HeroMachines.WalkRigth, true);
            Face(moveSide);
        }
        SetPlayerState(PlayerState.RUN);
    }

    /// <summary>
    /// With false the direction and walking clip end but the state remains, as a new move or a jump
    /// in progress needs. With true the hero becomes IDLE.
    /// </summary>
    public void MoveStop(bool updatePrevState)
    {
        SetInSideView(HeroMachines.WalkRigth, false);
        moveSide = MoveSide.NONE;
        if (updatePrevState)
            SetPlayerState(PlayerState.IDLE);
    }

    /// <summary>
    /// The target has to lie ahead. Called with RIGHT and 5 while the hero is at 7, the next update
    /// puts it back to 5 at once.
    /// </summary>
    public void MoveToX(MoveSide moveSide, float value)
    {
        Move(moveSide);
        playerMoveToX = value;
    }

    public bool IfMoveing() => moveSide != MoveSide.NONE;

    public void EnableRunDefault() => SetPace(moveSpeedDefault, isSlow: false);
    public void EnableRunSlow() => SetPace(moveSpeedSlow, isSlow: true);
    /// <summary>
    /// Changes the speed alone; the clip for slow running stays as SetPace left it.
    /// </summary>
    public void SetMoveSpeed(float value) => moveSpeedCurrent = value;
    public void SetRunFromMountain(bool value) => SetInSideView(HeroMachines.RunFromMountain, value);

    void SetPace(float speed, bool isSlow)
    {
        moveSpeedCurrent = speed;
        SetInSideView(HeroMachines.RunSlow, isSlow);
    }

    // --- creeping

    /// <param name="creepTime">Seconds, or -1 for the usual two.</param>
    public void Creep(MoveSide moveSide, float creepTime)
    {
        // Sets direction, clip, timer and state but not the speed, which remains that of the run
        // before.
        this.moveSide = moveSide;
        if (moveSide == MoveSide.RIGHT)
            SetInSideView(HeroMachines.CreepRight, true);
        creepAnimationTimer = new KAVRO_Timer().Wait(creepTime == -1 ? creepAnimationTimerDelay : creepTime);
        SetPlayerState(PlayerState.CREEP);
    }

    public void CreepStop()
    {
        // Clears the creeping clip as well as the flag, so the state restored below isn't drawn
        // creeping.
        SetCreepAfterFall(false);
        creepAnimationTimer = null;
        EnablePrevPlayerState();
    }

    public void SetCreepAfterFall(bool value)
    {
        // The clip changes right away, while the creeping state only begins when ListenerLanded
        // sees the flag.
        isCreepAfterFall = value;
        SetInSideView(HeroMachines.CreepRight, value);
    }

    // --- jumping

    public void Jump(ForceSide forceSide) => TakeOff().Jump(forceSide);
    public void JumpLvl1(ForceSide forceSide) => TakeOff().JumpLvl1(forceSide);
    public void JumpHigh(ForceSide forceSide) => TakeOff().JumpHigh(forceSide);

    /// <summary>Always up and to the right, as far as that x.</summary>
    public void JumpToX(float value, float jumpForce, ForceSide forceSide)
    {
        // Comes first, because ending a creep inside it can set moveSide again.
        Hop(jumpForce);
        moveSide = MoveSide.RIGHT;
        playerMoveToX = value;
    }

    /// <summary>Upwards with that speed, in place of any jump that goes on.</summary>
    public void Hop(float speed)
    {
        var force = DefaultJump();
        force.settings.value = speed;
        RemoveFoece(ForceType.JUMP);
        TakeOff().Jump(force, ForceSide.UP);
    }

    ModifierForce2D TakeOff()
    {
        // The creep ends before the jump is recorded, so landing returns to what preceded it. From
        // RUN through CREEP, CreepStop brings back RUN, and that is what JUMP remembers; otherwise
        // the hero would creep anew after landing.
        if (playerStateCurr == PlayerState.CREEP)
            CreepStop();
        SetPlayerState(PlayerState.JUMP);
        return modifierForce2D;
    }

    void ListenerLanded(ModifierForce2D forces)
    {
        if (playerStateCurr == PlayerState.JUMP)
        {
            EnablePrevPlayerState();
            ShowJump(false);
        }
        // Follows the return to the earlier state, so that this state, and not JUMP, comes back
        // when the creep is stopped.
        if (isCreepAfterFall)
            Creep(moveSide, UntilStopped);
    }

    /// <summary>The landing is seen and heard a little before the touch.</summary>
    void ListenerGroundNear(ModifierForce2D forces)
    {
        // Only the clip ends here. The state stays JUMP until the real touch, where ListenerLanded
        // restores the previous one.
        if (playerStateCurr != PlayerState.JUMP)
            return;
        ManagerMusic.Play(MusicType.jump);
        ShowJump(false);
    }

    void ShowJump(bool isInAir)
    {
        // The two views have different parameters for being in the air, and the front one also
        // needs a trigger to take off.
        GetAnimator().Set(IfCurrentSkinStateFront() ? HeroMachines.Jump : HeroMachines.JumpRight, isInAir);
        if (isInAir && IfCurrentSkinStateFront())
            GetAnimator().Trigger(HeroMachines.JumpUpTrigger);
    }

    // --- climbing

    public void ClimbUp(MoveSide climbSide, float climbSpeed)
    {
        // Climbing counts as RUN, with UP as its direction. A speed of 0 means clinging to the
        // wall, and the left side is marked in addition to the right one.
        moveSide = MoveSide.UP;
        moveSpeedCurrent = climbSpeed;
        SetPlayerState(PlayerState.RUN);
        SetInSideView(HeroMachines.ClimbUpRight, true);
        SetInSideView(HeroMachines.Clings, climbSpeed == 0);
        if (climbSide == MoveSide.LEFT)
            SetInSideView(HeroMachines.ClimbUpLeft, true);
    }

    public void ClimbUpStop()
    {
        MoveStop(true);
        // Drops a change of side still waiting, which would otherwise turn the hero after it has
        // left the wall.
        changeClimbSideTimer = null;
    }

    public void ClimbSideChande(MoveSide climbSide)
    {
        // The clip starts now, and FixedUpdateInherit turns the figure a tenth of a second later.
        SetInSideView(HeroMachines.ClimbUpChangeSide, true);
        changeClimbSide = climbSide;
        changeClimbSideTimer = new KAVRO_Timer().Wait(ClimbTurnDelay);
    }

    public void SetPlayerSkinSideRotationToRight() => Face(MoveSide.RIGHT);

    // --- views

    public void EnableSideState()
    {
        // Clears the clips but neither moveSide nor the state, so a walk has to be started again
        // with Move to be seen.
        Show(skinSide, skinFront);
        SetInSideView(HeroMachines.JumpRight, false);
        SetInSideView(HeroMachines.WalkRigth, false);
        SetInSideView(HeroMachines.CreepRight, false);
        SetInSideView(HeroMachines.ClimbUpRight, false);
    }

    public void EnableFrontState()
    {
        Show(skinFront, skinSide);
        ShowJump(false);
    }

    /// <summary>
    /// Plays the clip directly without a player state; FitToPose recognises it by name and chooses
    /// the matching hit shape.
    /// </summary>
    public void EnableSwimStateState() => GetAnimator().Play(HeroMachines.Swim);
    public void EnableFlySideState() => GetAnimator().Play(HeroMachines.FlySide);

    /// <summary>From now on it rejoices, in the way that its footing allows.</summary>
    public void Cheer()
    {
        // From here Damage has no effect until the hero is enabled anew.
        isCheering = true;
        GetAnimator().Set(HeroMachines.Won, true);
    }

    public bool IfCurrentSkinStateFront() => skinCurrent == skinFront;
    public Animator GetAnimator() => skinCurrent.hashAnimator;

    void Show(Skin skin, Skin other)
    {
        skinCurrent = skin;
        other.gameObject.Active = false;
        skin.gameObject.Active = true;
        skin.hashAnimator.Set(HeroMachines.Won, false);
        skin.hashAnimator.Play(HeroMachines.Idle);
        // Removes a tint that an interrupted blink may have left on this view.
        skin.Paint(Colour.White);
    }

    /// <summary>
    /// Writes to the side view even while the front one is shown, so callers needn't ask which is
    /// active.
    /// </summary>
    void SetInSideView(string parameter, bool value) => skinSide.hashAnimator.Set(parameter, value);

    // --- contacts and damage

    internal void Touch(Collider other)
    {
        // A sign is reported only through its own event, other controllers through
        // OnCollideAction; a collider without a controller is ignored.
        var controller = other.Get<ControllerBase>();
        if (controller is ControllerSign sign)
            OnSignCollideAction?.Invoke(sign);
        else if (controller != null)
            OnCollideAction?.Invoke(controller);
    }

    /// <summary>Who has won can't be hurt any more, though he may still drop onto a danger.</summary>
    public void Damage()
    {
        if (isCheering)
            return;
        // A hit during a blink starts the count over and raises OnDamageAction again.
        // IfInDamageState lets a caller ask beforehand.
        damageAnimationCurrentStep = 0;
        Blink();
        skinCurrent.life.Poke();
        OnDamageAction?.Invoke();
    }

    public bool IfInDamageState() => damageAnimationCurrentStep < damageAnimationCurrentStepStop;

    void Blink()
    {
        // Damage makes the first step, and the end of each fade leads through ListenerBlinked to
        // the next. At step 12 the hero fades to white and the chain ends.
        damageAnimationCurrentStep++;
        skinCurrent.Fade(damageAnimationCurrentStep % 2 == 1 ? damageColour : Colour.White, damageAnimationSpeed);
    }

    void ListenerBlinked()
    {
        if (IfInDamageState())
            Blink();
    }

    // --- forces and limits

    public void Fall(bool fastFall, ForceSide forceSide) => modifierForce2D.Fall(fastFall, forceSide);
    public void RemoveFoece(ForceType forceType) => modifierForce2D.RemoveFoece(forceType);
    public bool IfHasForce(ForceType forceType) => modifierForce2D.IfHasForce(forceType, ForceSide.NONE);
    public ForceSide GetGravity() => modifierForce2D.GetGravity();
    public void SetGravity(ForceSide value) => modifierForce2D.SetGravity(value);
    public void SetFallForceSettings(Force force) => modifierForce2D.SetFallForceSettings(force);
    public void ResetFallForceSettings() => modifierForce2D.ResetFallForceSettings();
    public void SetJumpForceSettings(Force force) => modifierForce2D.SetJumpForceSettings(force);
    public void ResetJumpForceSettings() => modifierForce2D.ResetJumpForceSettings();
    public void SetEnvironment(ModifierForce2D.Environment value) => modifierForce2D.SetEnvironment(value);
    public void SetSnapToGround(bool value) => modifierForce2D.SetSnapToGround(value);
    public bool IfOnGround() => modifierForce2D.IfOnGround();
    public bool IfOnGround(Collider ground) => modifierForce2D.IfOnGround(ground);

    /// <summary>
    /// Without a limit the two numbers are ignored. With one, the minimum mustn't exceed the
    /// maximum, or Math.Clamp throws in the next update.
    /// </summary>
    public void SetPositionXLimitation(bool isLimited, float minX, float maxX) => limitX = isLimited ? (minX, maxX) : null;
    public void SetPositionYLimitation(bool isLimited, float minY, float maxY) => limitY = isLimited ? (minY, maxY) : null;

    // --- for the camera

    public void SetPlayerHeightHalf(float value) => playerHeightHalf = value;

    public void SetCameraMainFollowTargetGetPositionType(CameraMainFollowTargetGetPositionType value) =>
        cameraMainFollowTargetGetPositionType = value;

    public Vector3 GetPosition()
    {
        if (!this.Alive() || !Object.Active)
            return Vector3.Zero;
        if (cameraMainFollowTargetGetPositionType == CameraMainFollowTargetGetPositionType.POSITION)
            return Node.LocalPosition + followOffset;
        // With no ground within GroundSight the hero itself is followed.
        if (!FindGround(out var ground))
            return Node.LocalPosition;
        ground.Y += playerHeightHalf;
        // where the ground falls away below a jump, the head would leave the picture
        var beyond = Math.Max(0, Node.LocalPosition.Y - ground.Y - HighestJump);
        // Starts gently and then nearly keeps pace: 0.5 beyond lifts by 0.25 / 0.7, about 0.36,
        // and 4 beyond by 16 / 4.2, about 3.8. The lag stays below LiftSoftness, and at 0 nothing
        // is added.
        ground.Y += beyond * beyond / (beyond + LiftSoftness);
        return ground;
    }

    bool FindGround(out Vector3 ground) =>
        KAVRO_HelperCollides.IfCollides(out ground, Node.LocalPosition, -Vector3.UnitY, GroundLayer, GroundSight);
}

/// <summary>Stands beside the collider of the hero's pose, and hands its contacts up.</summary>
public sealed class ControllerPlayerHelperCollideDetector(ControllerPlayer controllerPlayer) : Component, IContact
{
    /// <summary>
    /// The contact arrives on the pose's node, where the hero's controller doesn't sit, so it has
    /// to be passed on.
    /// </summary>
    public void OnContact(Collider other) => controllerPlayer.Touch(other);
}
