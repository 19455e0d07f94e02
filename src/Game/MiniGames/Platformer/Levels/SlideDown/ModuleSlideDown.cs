/*
 * Runs the slope levels, whose effect, sound and timing come from the rules that a derived level
 * passes in. ShowBacks lays level pictures at both ends with a falling strip between them, then
 * the ground under them, and sets the end positions that the rest relies on. StartGame sets the
 * hero running, the timer, the first sign and the camera. UpdateStarted then creates snowballs
 * behind the hero and signs ahead, and near the foot RunOut takes the buttons away.
 */
using KAVRO.Services;
using static KAVRO.MiniGames.Platformer.ControllerPlayer;
using static KAVRO.MiniGames.Platformer.SettingsBacks;
using static KAVRO.MiniGames.Platformer.SlideDown.ControllerSnowball;

namespace KAVRO.MiniGames.Platformer.SlideDown;

/// <summary>
/// Down a snowy slope, with snowballs from behind: those that roll are jumped, those that bounce pass overhead. The left
/// button slows the hero down.
/// </summary>
public abstract class ModuleSlideDown(ModuleSlideDown.Rules rules) : ModuleGameLevelBase
{
    /// <param name="FirstSnowball">Seconds from the start.</param>
    /// <param name="AfterSingle">Seconds from a single snowball to the next, at least and at most.</param>
    public sealed record Rules(
        float FirstSnowball, (float Min, float Max) AfterSingle, float BouncerSpeed, TSpriteAnimation Effect, MusicType Sound);

    const int BacksCount = 17;
    /// <summary>
    /// Belongs to the drop between two backgrounds: its tangent is about 0.1886, so 3.86 down goes
    /// with a width of about 20.5. Change one without the other and the ground leaves the painted
    /// snow.
    /// </summary>
    const float SlopeAngle = -10.68f;

    /// <summary>The slope is so much longer than it is wide, and a little more.</summary>
    const float SlopeStretch = 1.02126f;
    const float GroundSight = 200;

    /// <summary>From the end of the strip.</summary>
    const float FinishBefore = 20;
    const float FlagBefore = 16;
    const float FreeOfObstacles = 1.5f * backWidth + 35;
    const float FreeOfSigns = 1.5f * backWidth + 5;

    const float FirstSign = 35;
    const float SignLife = 13;
    protected const float HighSign = 5.6f;
    const float LowSign = 1.4f;
    const int PairPercent = 15;
    /// <summary>
    /// Faster than the ball's own rolling speed, as it has to catch up with the hero.
    /// </summary>
    const float RollerSpeed = 9;

    /// <summary>From the hero's middle. A slowed hero drops back in the view.</summary>
    const float ViewOnSlope = 0.24f;
    const float ViewAheadWhenSlow = 1.75f;

    protected ManagerSlideDownObstacle managerSlideDownObstacle;
    KAVRO_Timer nextObstacleCreateTimer;
    float nextSignCreateX;
    float endBackStartX;
    /// <summary>
    /// RunOut is called on every update near the end, and this keeps it from disabling the buttons
    /// more than once.
    /// </summary>
    bool endBackStartDisabledButtons;

    protected bool IsWayLongEnough => HeroPlace.X < playerFinalPositionX - FreeOfObstacles;

    protected override void InitializeInherit()
    {
        managerSlideDownObstacle =
            GetLevelManager<ManagerSlideDownObstacle>(manager => manager.SetRepository(repositoryGameLevelBase));
        nextObstacleCreateTimer = NewLevelTimer();
        base.InitializeInherit();
    }

    public override bool IfScreenOrientationHorizontal() => true;
    public override float GetAddCoinsMultiplier() => 0.39f;

    // --- the slope

    public override void ShowBacks(bool onlyFirst)
    {
        // Read before the pictures are laid, because laying the first one changes the answer.
        var isFirstCall = !firstBackCreated;
        var drop = ((SettingsSlideDown)settingsGameLevelBase).GetBackOffcetY();
        _ShowBacks(onlyFirst, BacksCount, backWidth, drop, flipX: false, flipY: false);
        if (isFirstCall)
            LayFloor(1);
        // The slope and the level ground at its foot need the end positions, which are known only
        // when the whole strip is laid.
        if (onlyFirst)
            return;
        // Must come after _ShowBacks, which moves the position read here. Half a width less gives
        // the left edge of that picture.
        endBackStartX = settingsBacks.GetPrevBackPositionX() - backWidth / 2;
        // Starts at the right edge of the first picture. Two pictures are level, so a count of 17
        // leaves 15 for the slope, stretched to about 15.32 lengths.
        LayGround(firstBackPositionX + backWidth / 2, GroundY, (GetBacksCount() - 2) * SlopeStretch, SlopeAngle);
        LayGround(endBackStartX, playerFinalPositionY + settingsGameLevelBase.GetGroundPositionY(), 1);
    }

    /// <summary>The middle goes down in steps; the two pictures at either end are level.</summary>
    protected override void _ShowBacks(bool onlyFirst, int backsCount, float offsetX, float offsetY, bool flipX, bool flipY)
    {
        var step = new Vector2(offsetX, offsetY);
        if (!firstBackCreated)
            LayStart(step, before: new(-offsetX, 0)).FlipX();
        if (onlyFirst)
            return;
        LayMiddle(backsCount, step, flipX, flipY);
        // The middle leaves NextPosition one drop too low for a level picture. The offset is
        // negative, so taking it off raises the foot: -57.9 becomes -54.04.
        var foot = settingsBacks.NextPosition - offsetY * Vector2.UnitY;
        LayBack(repositoryGameLevelBase.GetBackEnd(), foot).FlipX();
        // The end lies one width beyond the foot at the same height, where the second level
        // picture goes.
        playerFinalPositionX = foot.X + offsetX;
        playerFinalPositionY = foot.Y;
        settingsBacks.NextPosition = new(playerFinalPositionX, playerFinalPositionY);
        LayBack(repositoryGameLevelBase.GetBackEnd(), settingsBacks.NextPosition);
    }

    /// <summary>The snow at that x; the origin where there is none.</summary>
    protected Vector3 FindSnow(float x)
    {
        // The ray starts at the height of the first background and looks straight down. The strip
        // drops about 58 units in all, well within its 200.
        KAVRO_HelperCollides.IfCollides(
            out Vector3 snow, new(x, firstBackPositionY, 0), -Vector3.UnitY, ModifierForce2D.GroundLayer, GroundSight);
        return snow;
    }

    // --- the play

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        panelPlayerControl.SetButtonsRotation(0, -90, 0);
    }

    public override void StartGame()
    {
        base.StartGame();
        player.Move(MoveSide.RIGHT);
        player.SetSnapToGround(true);
        player.SetRunFromMountain(true);
        player.SetCameraMainFollowTargetGetPositionType(CameraMainFollowTargetGetPositionType.GROUND_Y);
        nextObstacleCreateTimer.Wait(rules.FirstSnowball);
        nextSignCreateX = HeroPlace.X + FirstSign;
        camera.SetFollowTarget(player, new()
        {
            offset = new(0, settingsGameLevelBase.GetCameraOffsetY(), Depth.Camera),
            minXValue = firstBackPositionX,
            maxXValue = playerFinalPositionX,
        });
        camera.ChangeOffsetTo(0, ViewOnSlope);
        finishFlag.Activate(new(playerFinalPositionX - FlagBefore, playerFinalPositionY - 1.32f, 0));
    }

    protected override void UpdateStarted()
    {
        // Begins one unit before the level ground at the foot.
        if (endBackStartX < HeroPlace.X + 1)
            RunOut();
        // The way is checked first, so near the end the timer is no longer asked and no ball is
        // created.
        if (IsWayLongEnough && nextObstacleCreateTimer.IfReady())
            CreateSnowBalls();
        // The nearer limit counts: signs come no further off than Ahead, and none in the last
        // stretch. One is created in an update at most.
        if (nextSignCreateX >= Math.Min(HeroPlace.X + Ahead, playerFinalPositionX - FreeOfSigns))
            return;
        var snow = FindSnow(nextSignCreateX);
        // Both heights count from the snow at that x, so signs follow the slope. High and low are
        // equally likely.
        PutSign(snow.X, snow.Y + (Chance.Happens(50) ? HighSign : LowSign), SignLife);
        nextSignCreateX += DrawCloseSignGap();
    }

    void RunOut()
    {
        if (!endBackStartDisabledButtons)
            panelPlayerControl.DisableButtons();
        endBackStartDisabledButtons = true;
        camera.ChangeOffsetTo(0, settingsGameLevelBase.GetCameraOffsetY());
    }

    void CreateSnowBalls()
    {
        var isPair = Chance.Happens(PairPercent);
        // Means different things below: in a pair true makes the first ball a roller, but a single
        // ball becomes a bouncer.
        var isFirstKind = Chance.Happens(50);
        if (isPair)
        {
            CreateSnowBall(isFirstKind ? Behaviour.ROLL : Behaviour.JUMP, 0);
            // The second ball of a pair always rolls. After a roller it starts 17 behind the hero
            // against 20, and after a bouncer 15 against 18, so it is 3 nearer in both cases.
            CreateSnowBall(Behaviour.ROLL, isFirstKind ? 3 : 5);
            nextObstacleCreateTimer.Wait(Chance.Real(3.5f, 5));
            return;
        }
        CreateSnowBall(isFirstKind ? Behaviour.JUMP : Behaviour.ROLL, 0);
        nextObstacleCreateTimer.Wait(Chance.Real(rules.AfterSingle.Min, rules.AfterSingle.Max));
    }

    /// <summary>It is dropped behind the hero, and catches up.</summary>
    public void CreateSnowBall(Behaviour snowballBehaviour, float extraOffsetX)
    {
        var bounces = snowballBehaviour == Behaviour.JUMP;
        var behind = bounces ? 18 : 20;
        var ball = managerSlideDownObstacle.GetControllerSnowball();
        // Dropped from 3 above the snow at its own x, not at the hero's, as the slope is higher
        // there.
        ball.Node.LocalPosition = FindSnow(HeroPlace.X - behind + extraOffsetX) + 3 * Vector3.UnitY;
        ball.SetBehaviour(snowballBehaviour, bounces ? rules.BouncerSpeed : RollerSpeed);
    }

    protected override bool IfAtFinish() => HeroPlace.X >= playerFinalPositionX - FinishBefore;

    protected override void Finish()
    {
        player.MoveStop(true);
        LevelCompletedAction();
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // An obstacle that is no longer enabled has had its hit and must not hurt again.
        if (controller is not (ControllerSnowball or ControllerStone) || !controller.IfEnabled())
            return;
        Burst(controller);
        HurtPlayer();
    }

    protected void Burst(ControllerBase obstacle)
    {
        // The effect takes its place from the obstacle, so it comes before the obstacle is
        // destroyed.
        PlayEffect(rules.Effect, obstacle.Node.Position, 1.5f);
        ManagerMusic.Play(rules.Sound);
        obstacle.Destroy();
    }

    protected override void ListenerControllerLeftDownAction()
    {
        player.EnableRunSlow();
        // Moves the view sideways as well as slowing the hero. Releasing the button has to undo
        // both.
        camera.ChangeOffsetTo(ViewAheadWhenSlow, ViewOnSlope);
    }

    protected override void ListenerControllerLeftUpAction()
    {
        player.EnableRunDefault();
        camera.ChangeOffsetTo(0, ViewOnSlope);
    }

    protected override void ListenerControllerRightDownAction()
    {
        // Pressing again in the air does nothing, so there is no double jump.
        if (player.GetPlayerState() != PlayerState.JUMP)
            player.Jump(ModifierForce2D.ForceSide.UP);
    }
}

/// <summary>
/// Slope levels must use settings derived from this class, because ShowBacks casts to it to read
/// the drop.
/// </summary>
public abstract class SettingsSlideDown : SettingsGameLevelBase
{
    /// <summary>
    /// Negative, as the strip goes down; it has to fit SlopeAngle in ModuleSlideDown.
    /// </summary>
    const float backOffcetY = -3.86f;

    /// <summary>From one background of the slope to the next.</summary>
    public float GetBackOffcetY() => backOffcetY;
}
