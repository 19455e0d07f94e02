/*
 * Runs a climb in which the hero holds on to one of two trees by sideways gravity. ShowBacks lays
 * the strip, walls and trees and sets the heights of the first branch and sign. Once the game has
 * started, UpdateStarted creates signs, branches and stones a fixed distance ahead of the hero,
 * until each reaches its limit below the top. Gravity doubles as the record of the hero's side:
 * ChangeSide sets it and GetLesson reads it. Near the top the buttons are locked and the hero is
 * sent left, and Finish ends the climb.
 */
using KAVRO.Services;
using static KAVRO.MiniGames.ModifierForce2D;
using static KAVRO.MiniGames.Platformer.ControllerPlayer;
using static KAVRO.MiniGames.Platformer.SettingsBacks;

namespace KAVRO.MiniGames.Platformer.ClimbUp;

/// <summary>Level 4: up between two trees, leaping from trunk to trunk to pass branches and falling stones.</summary>
public sealed partial class ModuleClimbUp1 : ModuleGameLevelBase
{
    const int BacksCount = 17;
    const float climbSpeed = 3.5f;
    const float stoneSpeed = 3;

    /// <summary>From the middle of the shaft: its walls are a unit thick, and grow to the right.</summary>
    const float RightWall = 3.76f;
    /// <summary>
    /// One unit thick and growing to the right, this wall has its inner face at -4.78 + 1 = -3.78,
    /// almost the mirror of the other wall's 3.76.
    /// </summary>
    const float LeftWall = -4.78f;
    const float BranchX = 3.52f;
    const float SignBand = 3.59f;
    const float PastBranch = 2.5f;

    const float FirstBranch = 20;
    const float FirstSign = 15;
    const float BranchLife = 10;
    const float SignLife = 14;
    const float StoneLife = 8;

    /// <summary>Below the top of the strip. At the lock the hero is sent to the left tree, for the right one ends.</summary>
    const float LastBranch = backHeight / 2 + 10;
    /// <summary>
    /// The limits are counted down from playerFinalPositionY, so the larger one comes first on the
    /// way up: signs stop at backHeight / 2 + 15 below it, branches at + 10, and the lock follows
    /// at + 5.
    /// </summary>
    const float LastSign = LastBranch + 5;
    const float TopLock = LastBranch - 5;

    /// <summary>From a branch, when its lesson begins.</summary>
    const float LessonDistance = 9;

    static readonly Vector2 branchHalfSize = new(1.6f, 0.8f);

    /// <summary>
    /// Ordered from low to high, because CreateBranch works upwards. GetLesson relies on this when
    /// it looks only at the front.
    /// </summary>
    readonly Queue<(float Y, bool IsLeft)> branchesAhead = [];
    ManagerClimbUpObstacle managerClimbUpObstacle;
    KAVRO_Timer createStoneTimer;
    float nextObstacleCreateY;
    float nextSignCreateY;
    /// <summary>
    /// Lets the lock happen only once, and keeps GetLesson from pointing at disabled buttons.
    /// </summary>
    bool isControllDisable;

    /// <summary>
    /// Governs the stones too, so they end with the last branch.
    /// </summary>
    bool IsBranchDue => nextObstacleCreateY < playerFinalPositionY - LastBranch;

    protected override void InitializeInherit()
    {
        Use<RepositoryClimbUp1, SettingsClimbUp1>();
        managerClimbUpObstacle = GetLevelManager<ManagerClimbUpObstacle>();
        managerClimbUpTree = GetSelector().GetManager<ManagerClimbUpTree>();
        createStoneTimer = NewLevelTimer();
        base.InitializeInherit();
    }

    public override bool IfScreenOrientationHorizontal() => false;
    public override float GetAddCoinsMultiplier() => 0.39f;

    public override void ShowBacks(bool onlyFirst)
    {
        if (LayUprightStrip(onlyFirst, BacksCount, backHeight) != null)
        {
            nextObstacleCreateY = firstBackPositionY + FirstBranch;
            nextSignCreateY = firstBackPositionY + FirstSign;
        }
        // The walls are ground turned upright, begun at the lower edge of the first back. They
        // come only with the whole strip.
        if (!onlyFirst)
            foreach (var wall in (float[])[RightWall, LeftWall])
                LayGround(firstBackPositionX + wall, firstBackPositionY - backHeight / 2, GetBacksCount() + 1, angle: 90);
        CreateTree(onlyFirst);
    }

    public override void StartGame()
    {
        base.StartGame();
        createStoneTimer.Wait(1);
        player.ClimbUp(MoveSide.RIGHT, climbSpeed);
        player.SetSnapToGround(true);
        // Agrees with the side given to ClimbUp, so the hero starts on the right tree.
        player.SetGravity(ForceSide.RIGHT);
        FollowUpwards();
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        player?.SetPlayerSkinSideRotationToRight();
        player?.ClimbUpStop();
    }

    protected override void UpdateStarted()
    {
        if (!isControllDisable && HeroPlace.Y >= playerFinalPositionY - TopLock)
        {
            isControllDisable = true;
            panelPlayerControl.DisableButtons();
            // Calls ChangeSide directly, since TryChangeSide would do nothing if the hero were in
            // the middle of a leap.
            ChangeSide(ForceSide.LEFT);
        }
        // Both limits hold: the sign must be within Ahead of the hero and below the last place for
        // signs.
        if (nextSignCreateY < Math.Min(HeroPlace.Y + Ahead, playerFinalPositionY - LastSign))
        {
            PutSign(DrawX(), nextSignCreateY, SignLife);
            nextSignCreateY += DrawCloseSignGap();
        }
        if (IsBranchDue && nextObstacleCreateY < HeroPlace.Y + Ahead)
            CreateBranch();
        if (IsBranchDue && createStoneTimer.IfReady())
            CreateStone();
    }

    float DrawX() => firstBackPositionX + Chance.Real(-SignBand, SignBand);

    void CreateBranch()
    {
        var isLeft = Chance.Happens(50);
        var branch = managerClimbUpObstacle.GetControllerTreeBranch();
        // The branch sticks out along its own y, so 270 turns it to the right, away from the left
        // tree, and 90 to the left.
        branch.Node.LocalEuler = new(0, 0, isLeft ? 270 : 90);
        branch.Node.LocalPosition = new(firstBackPositionX + (isLeft ? -BranchX : BranchX), nextObstacleCreateY, 0);
        branch.Destroy(BranchLife);
        branchesAhead.Enqueue((nextObstacleCreateY, isLeft));
        var side = isLeft ? -1 : 1;
        // The box covers the branch from its foot inwards. For one on the right the centre is 3.52
        // - 1.6 = 1.92 from the middle, so the box spans 0.32 to 3.52, and a sign in it moves to
        // -2.5 on the free side.
        KeepSignsOut(new(
            new(firstBackPositionX + side * (BranchX - branchHalfSize.X), nextObstacleCreateY),
            branchHalfSize,
            sign => sign with { X = firstBackPositionX - side * PastBranch }));
        nextObstacleCreateY += Chance.Happens(70) ? Chance.Real(16, 20) : Chance.Real(10, 16);
    }

    void CreateStone()
    {
        createStoneTimer.Wait(Chance.Real(6, 11));
        // 30 percent fall straight at the hero, 30 down the middle and 40 anywhere in the band for
        // signs.
        var x = Chance.Int(100) switch
        {
            < 30 => HeroPlace.X,
            < 60 => firstBackPositionX,
            _ => DrawX(),
        };
        var stone = managerClimbUpObstacle.GetControllerStone();
        // The stone falls at 3 while the hero climbs at 3.5, so they close at 6.5.
        stone.Node.LocalPosition = new(x, HeroPlace.Y + Ahead, 0);
        stone.SetMoveSpeed(stoneSpeed);
        stone.Destroy(StoneLife);
    }

    protected override bool IfAtFinish() => IfAtTop();

    protected override void Finish()
    {
        panelPlayerControl.DisableButtons();
        // Speed 0 ends the rise without leaving the climb.
        player.ClimbUp(MoveSide.RIGHT, 0);
        camera.RemoveFollowTarget();
        LevelCompletedAction();
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        if (controller is ControllerTreeBranch branch && !branch.IfInDestroyState())
            BreakPlant(branch);
        else if (controller is ControllerStone stone && stone.IfEnabled())
        {
            PlayEffect(TSpriteAnimation.explosion_2, stone.Node.Position, 2);
            ManagerMusic.Play(MusicType.hit);
            stone.Destroy();
        }
        else
            return;
        HurtPlayer();
    }

    // in the turned picture the lower right button is the left one
    protected override void ListenerControllerRightDownAction() => TryChangeSide(ForceSide.LEFT);
    protected override void ListenerControllerTopRightDownAction() => TryChangeSide(ForceSide.RIGHT);

    /// <summary>To the other tree, when a branch is in the way.</summary>
    protected override ButtonPlayerControl? GetLesson()
    {
        // Branches below the hero are dropped first, so the front is the next one he will meet.
        while (branchesAhead.TryPeek(out var passed) && passed.Y < HeroPlace.Y)
            branchesAhead.Dequeue();
        var isOnLeft = player.GetGravity() == ForceSide.LEFT;
        // A branch on the other tree needs no leap, and one 9 or more above him is too early for
        // the lesson.
        var isInTheWay = branchesAhead.TryPeek(out var next) && next.IsLeft == isOnLeft && next.Y < HeroPlace.Y + LessonDistance;
        return !isInTheWay || isControllDisable ? null
            : isOnLeft ? panelPlayerControl.GetButtonTopRight()
            : panelPlayerControl.GetButtonBottomRight();
    }

    void TryChangeSide(ForceSide side)
    {
        // A leap starts only from a trunk; a press in mid-air is dropped.
        if (player.IfOnGround())
            ChangeSide(side);
    }

    void ChangeSide(ForceSide side)
    {
        // A press towards the tree he is already on must not start a change of side.
        if (player.GetGravity() == side)
            return;
        player.SetGravity(side);
        player.ClimbSideChande(side == ForceSide.LEFT ? MoveSide.LEFT : MoveSide.RIGHT);
    }
}
