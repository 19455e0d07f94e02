namespace KAVRO.MiniGames.Platformer.RocksJump;

// how the row is made, and how it falls
partial class ModuleRocksJump
{
    /// <param name="NextRockStep">How the hero is sent on when the rock falls under it.</param>
    sealed record CreatedRocks(ControllerRocksForJump Rock, int NextRockStep);

    const float rocksOffsetY = -2.88f;
    const float RocksAhead = 25;
    const float RocksBehind = 10;
    const int PlainRocks = 4;
    const int GapPercent = 40;
    const int HazardPercent = 25;
    const float FlagHeight = 4;

    /// <summary>Its foot would hover so high above the rock.</summary>
    const float FlagHover = 0.36f;

    const int StepsBeforeCollapse = 4;
    const float CollapseDelay = 1;

    /// <summary>A rock so far ahead of the hero doesn't shake yet.</summary>
    const float CollapseLead = 2;
    const float rockAutoDestroyShakeAnimationDelay = 1.5f;
    const float rockAutoDestroyNextRockDelayAfterPlayerFallWithRock = 4;

    readonly List<CreatedRocks> createdRocksList = [];
    KAVRO_Timer rockAutoDestroyTimer;
    bool isCollapsing;
    int nextRockStepIncrementer;
    bool canCreateBush;
    bool canCreateSpace = true;

    protected abstract ControllerBase CreateHazard();

    /// <summary>For each rock behind the plain ones.</summary>
    /// <param name="nextStep">The place that is filled after it.</param>
    protected virtual void Decorate(float x, int nextStep) { }

    public void TryCreateRock()
    {
        var count = (int)((HeroPlace.X - PlaceOf(nextRockStepIncrementer) + RocksAhead) / stepX);
        for (; count > 0 && PlaceOf(nextRockStepIncrementer) < LastRockX; count--)
            CreateRock();
    }

    void CreateRock()
    {
        var place = new Vector3(PlaceOf(nextRockStepIncrementer), firstBackPositionY + rocksOffsetY, 0);
        var rock = managerRocksForJump.GetControllerRocksForJump();
        rock.Node.LocalPosition = place;
        var leaveBy = 1;
        if (nextRockStepIncrementer++ >= PlainRocks)
        {
            leaveBy = DrawKind(rock);
            Decorate(place.X, nextRockStepIncrementer);
        }
        createdRocksList.Add(new(rock, leaveBy));
        if (PlaceOf(nextRockStepIncrementer) < LastRockX)
            return;
        finishFlag.Activate(place + FlagHeight * Vector3.UnitY, FlagHover);
        gameFinishPositionX = place.X;
    }

    /// <summary>Puts a gap behind the rock, or a hazard on it, or neither. Gives the step that leads on from it.</summary>
    int DrawKind(ControllerRocksForJump rock)
    {
        // the first that isn't plain teaches the gap
        var draw = nextRockStepIncrementer == PlainRocks + 1 ? 0 : Chance.Int(100);
        if (draw < GapPercent && canCreateSpace)
        {
            nextRockStepIncrementer++;
            canCreateBush = false;
            return 2;
        }
        if (draw < GapPercent + HazardPercent && canCreateBush)
        {
            var hazard = CreateHazard();
            hazard.SetParent(rock, resetTransform: true, worldPositionStays: false);
            hazard.Node.LocalPosition = rules.HazardPlace;
            hazard.Destroy(rock);
            canCreateBush = canCreateSpace = false;
            return 2;
        }
        canCreateBush = canCreateSpace = true;
        return 1;
    }

    /// <summary>Sets the collapse going, once the hero is far enough.</summary>
    public void TryDestroyRock()
    {
        if (isCollapsing || currentStepIncrementer < StepsBeforeCollapse)
            return;
        isCollapsing = true;
        rockAutoDestroyTimer.Wait(CollapseDelay);
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (createdRocksList is [var oldest, ..] && oldest.Rock.Node.LocalPosition.X + RocksBehind < HeroPlace.X)
        {
            oldest.Rock.Destroy();
            createdRocksList.RemoveAt(0);
        }
        if (isCollapsing && rockAutoDestroyTimer.IfReady() && createdRocksList.Count > 0)
            rockAutoDestroyTimer.Wait(Collapse(createdRocksList[0]));
    }

    /// <summary>Gives the seconds until it goes on.</summary>
    float Collapse(CreatedRocks first)
    {
        var rock = first.Rock;
        if (HeroPlace.X <= rock.Node.LocalPosition.X - CollapseLead)
            return rules.NextRockDelay / 2;
        if (!rock.IfShakeAnimation())
        {
            rock.StartShakeAnimation();
            return rockAutoDestroyShakeAnimationDelay;
        }
        var isUnderHero = player.IfOnGround(rock.GetGround());
        rock.DestroyLaunch();
        createdRocksList.RemoveAt(0);
        if (!isUnderHero)
            return rules.NextRockDelay;
        TryJump(first.NextRockStep);
        HurtIfRocksAhead();
        return rockAutoDestroyNextRockDelayAfterPlayerFallWithRock;
    }
}
