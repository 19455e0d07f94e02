/*
 * Lays bushes and trees before the running hero and turns button presses into jumps and crawls.
 * CreateObstacle makes the obstacles and, in a level without stars, queues the first two as
 * lessons. Each press goes through IfPressCounts, which decides whether it reaches the hero. While
 * a prompt is open, UpdateStarted leaves out the base run, and TryPrompt comes first so that a new
 * prompt already counts in the same frame.
 */
using static KAVRO.MiniGames.Platformer.ControllerPlayer;

namespace KAVRO.MiniGames.Platformer.ForestRun;

/// <summary>Level 0: over bushes and under low trees. Until it has a star, its first two obstacles are a training.</summary>
public sealed partial class ModuleForestRun1() : ModuleRun(backsCount: 13)
{
    const float TreeHeight = 3.86f;
    const float BushHeight = 0.36f;
    const float TreeHalfWidth = 1.6f;
    const float BushHalfWidth = 1;
    const float ObstacleScale = 0.9f;
    const float ObstacleLife = 9;

    /// <summary>The first ones are always a bush and a tree.</summary>
    static readonly bool[] nextObstacleTop = [false, true];

    ManagerForestObstacle managerForestObstacle;

    protected override void InitializeInherit()
    {
        Use<RepositoryForestRun1, SettingsForestRun1>();
        managerForestObstacle = GetLevelManager<ManagerForestObstacle>();
        // A level timer, so the safe time after the taught jump stands still while the level is
        // paused.
        colliderIgnoreTimer = NewLevelTimer();
        base.InitializeInherit();
    }

    public override void StartGame()
    {
        base.StartGame();
        var stars = GetSelector().GetSettings<SettingsGames>().GetStarsOpenedCountForLevel(TGame.Bramblit, [0]);
        // Both start alike, but only trainsDisableButtons is taken back when the lessons are over.
        trainsDisableButtons = isTrainsAcceptable = stars == 0;
        WakeButtons();
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        DestroyPointers();
    }

    protected override void UpdateStarted()
    {
        TryPrompt();
        // a prompt has paused the makers, which would miss what came now
        if (!IfTrainsEnabled())
            base.UpdateStarted();
    }

    protected override float CreateObstacle()
    {
        // Read before the new obstacle is made: 0 gives the bush, 1 the tree, and from 2 on chance
        // decides.
        var made = managerForestObstacle.GetCreateIncrementer();
        var isScripted = made < nextObstacleTop.Length;
        isPrevObscaleTop = isScripted ? nextObstacleTop[made] : Chance.Happens(50);
        ControllerBreakable obstacle = isPrevObscaleTop
            ? managerForestObstacle.GetControllerTree()
            : managerForestObstacle.GetControllerBush();
        obstacle.Node.LocalScale = new(ObstacleScale);
        obstacle.Node.LocalPosition = new(nextObstacleCreateX, GroundY + (isPrevObscaleTop ? TreeHeight : BushHeight), 0);
        KeepSignsOutOfObstacle(isPrevObscaleTop ? TreeHalfWidth : BushHalfWidth);

        var isLesson = isTrainsAcceptable && isScripted;
        // A lesson's obstacle isn't solid and stays for 60 instead of 9, as the hero may wait long
        // before it.
        obstacle.Get<Collider>()!.Solid = !isLesson;
        obstacle.Destroy(isLesson ? LessonLife : ObstacleLife);
        if (isLesson)
            nextTrains.Enqueue(new(obstacle.Node.LocalPosition, IsJump: !isPrevObscaleTop));
        return DrawObstacleGap();
    }

    protected override float DrawSignGap() => DrawWideSignGap();

    protected override void ListenerControllerLeftDownAction()
    {
        if (IfPressCounts(isJump: false))
            base.ListenerControllerLeftDownAction();
    }

    protected override void ListenerControllerLeftUpAction()
    {
        // The game stands still, so a release has nothing to end.
        if (IfTrainsEnabled())
            return;
        if (!trainsDisableButtons)
            base.ListenerControllerLeftUpAction();
        else if (stopTrainsX != null)
            trainsPauseTimer = new KAVRO_Timer().Wait(EarlyReleaseDelay);
    }

    protected override void ListenerControllerRightDownAction()
    {
        // IfPressCounts stands first because it also ends an open prompt; the second test keeps a
        // jumping hero from jumping again.
        if (IfPressCounts(isJump: true) && player.GetPlayerState() != PlayerState.JUMP)
            player.JumpLvl1(ModifierForce2D.ForceSide.UP);
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // A plant that is already breaking must not hurt a second time.
        if (!colliderIgnoreTimer.IfReady() || controller is not ControllerBreakable plant || plant.IfInDestroyState())
            return;
        // The plant breaks even when the hero is blinking and HurtPlayer does nothing.
        BreakPlant(plant);
        HurtPlayer();
    }
}
