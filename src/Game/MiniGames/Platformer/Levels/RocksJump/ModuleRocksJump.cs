using static KAVRO.MiniGames.Platformer.ControllerPlayer;
using static KAVRO.MiniGames.Platformer.PanelPlayerControl;
using static KAVRO.MiniGames.Platformer.SettingsBacks;

namespace KAVRO.MiniGames.Platformer.RocksJump;

/// <summary>
/// Over a row of rocks, one or two at a hop: some are missing, some carry a hazard, and those behind the hero fall one
/// after the other. From the ground below it is thrown back up, for a life.
/// </summary>
public abstract partial class ModuleRocksJump(ModuleRocksJump.Rules rules) : ModuleGameLevelBase
{
    /// <param name="NextRockDelay">Seconds from the fall of one rock until the next begins to shake.</param>
    /// <param name="HazardPlace">From the rock that carries it.</param>
    public sealed record Rules(int BacksCount, float NextRockDelay, float FirstSign, Vector3 HazardPlace);

    public const float stepX = 2.52f;

    /// <summary>From the middle of the first background.</summary>
    const float StopBeforeRocks = 7.89f;
    const float FirstRock = StopBeforeRocks + 3.4f;

    /// <summary>From so many places in, the ground below is no way any more.</summary>
    const int StepsOnGround = 2;
    const float FlagReach = 0.5f;
    const float FreeOfSigns = 1.5f * backWidth;
    const float SignLife = 30;
    const float SignRange = 3;
    const float SignSpeed = 2.5f;

    protected ManagerRocksForJump managerRocksForJump;
    Collider bottomGround;
    bool isGameFinishing;

    /// <summary>The place that the hero has hopped to, counted from 1.</summary>
    int currentStepIncrementer;
    float nextSignCreateX;

    /// <summary>Known once the last rock is made.</summary>
    float? gameFinishPositionX;

    /// <summary>No rock stands here or beyond.</summary>
    protected float LastRockX => playerFinalPositionX - backWidth / 2;

    protected override void InitializeInherit()
    {
        managerRocksForJump = GetLevelManager<ManagerRocksForJump>(manager => manager.SetRepository(GetRocksRepository()));
        rockAutoDestroyTimer = NewLevelTimer();
        base.InitializeInherit();
    }

    protected abstract RepositoryBase GetRocksRepository();
    protected abstract float DrawSignGap();

    public override bool IfScreenOrientationHorizontal() => true;

    public override void ShowBacks(bool onlyFirst) => bottomGround = LayLevelStrip(onlyFirst, rules.BacksCount).GetCollider();

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        panelPlayerControl.SetButtonsView(ButtonsViews.DOUBLE, ButtonsViews.NORMAL, ButtonsViews.NORMAL);
    }

    public override void StartGame()
    {
        base.StartGame();
        player.MoveToX(MoveSide.RIGHT, firstBackPositionX + StopBeforeRocks);
        player.SetSnapToGround(true);
        nextSignCreateX = HeroPlace.X + rules.FirstSign;
        camera.SetFollowTarget(player, new()
        {
            freezeY = true,
            freezeYValue = firstBackPositionY,
            minXValue = camera.Node.LocalPosition.X,
        });
        camera.ChangeOffsetTo(2, 2.9f);
        TryCreateRock();
    }

    float PlaceOf(int step) => firstBackPositionX + FirstRock + stepX * step;

    // --- hopping

    protected override void ListenerControllerLeftDownAction() => TryJump(2);
    protected override void ListenerControllerRightDownAction() => TryJump(1);

    /// <summary>One step or two, whenever the hero waits for the next hop.</summary>
    protected override ButtonPlayerControl? GetLesson()
    {
        if (IfLevelCompleted() || isGameFinishing || !player.IfOnGround() || player.IfMoveing())
            return null;
        var here = currentStepIncrementer == 0 ? null : createdRocksList.Find(one => player.IfOnGround(one.Rock.GetGround()));
        return here?.NextRockStep == 2 ? panelPlayerControl.GetButtonBottomLeft() : panelPlayerControl.GetButtonBottomRight();
    }

    void TryJump(int steps)
    {
        if (IfGameStarted() && player.IfOnGround() && !player.IfMoveing())
            MakeJump(steps, fromBottom: false);
    }

    public void MakeJump(int steps, bool fromBottom)
    {
        var isFromBelow = fromBottom || currentStepIncrementer == 0;
        var force = (steps, isFromBelow) switch
        {
            (1, true) => 13,
            (1, false) => 3,
            (_, true) => 17,
            (_, false) => 8,
        };
        currentStepIncrementer += steps;
        player.SetMoveSpeed(steps == 1 ? 3 : 3.8f);
        player.JumpToX(PlaceOf(currentStepIncrementer - 1), force, ModifierForce2D.ForceSide.UP);
        TryDestroyRock();
    }

    protected override void UpdateStarted()
    {
        TryCreateRock();
        if (!isGameFinishing && !IfLevelCompleted() && player.IfOnGround())
            StandOnSomething();
        if (nextSignCreateX >= Math.Min(HeroPlace.X + Ahead, playerFinalPositionX - FreeOfSigns))
            return;
        PutSign(nextSignCreateX, firstBackPositionY + Chance.Real(-3.14f, 3.3f), SignLife)
            .SetFluctuationValues(-SignRange, SignRange, SignSpeed);
        nextSignCreateX += DrawSignGap();
    }

    void StandOnSomething()
    {
        if (currentStepIncrementer > StepsOnGround && player.IfOnGround(bottomGround))
        {
            MakeJump(1, fromBottom: true);
            HurtIfRocksAhead();
        }
        else if (HeroPlace.X > LastRockX)
        {
            isGameFinishing = true;
            player.EnableRunDefault();
            player.MoveToX(MoveSide.RIGHT, playerFinalPositionX);
            camera.ChangeOffsetToDefault();
        }
    }

    void HurtIfRocksAhead()
    {
        if (createdRocksList.Count > 0 && createdRocksList[^1].Rock.Node.LocalPosition.X > HeroPlace.X)
            player.Damage();
    }

    protected override bool IfAtFinish() =>
        HeroPlace.X >= playerFinalPositionX || gameFinishPositionX is { } flag && MathF.Abs(HeroPlace.X - flag) < FlagReach;

    protected override void Finish()
    {
        player.MoveStop(true);
        isCollapsing = false;
        panelPlayerControl.DisableButtons();
        LevelCompletedAction();
    }
}
