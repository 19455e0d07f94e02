using static KAVRO.MiniGames.Platformer.ControllerPlayer;

namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// A level in which the hero goes to the right by itself, over level ground, and the way is filled as it comes.
/// </summary>
/// <param name="cameraLead">So far the middle of the view is ahead of the hero.</param>
public abstract class ModuleToTheRight(int backsCount, float cameraLead = 0.75f) : ModuleGameLevelBase
{
    const float FirstObstacle = 25;
    const float FirstSign = 35;

    /// <summary>The last stretch is free of obstacles, and a little more of signs.</summary>
    const float FreeOfObstacles = 1.5f * SettingsBacks.backWidth;
    const float FreeOfSigns = FreeOfObstacles + 5;

    protected float nextObstacleCreateX;
    protected float nextSignCreateX;
    protected int signOrderIncrementer = 200;

    public override bool IfScreenOrientationHorizontal() => true;

    public override void ShowBacks(bool onlyFirst) => LayLevelStrip(onlyFirst, backsCount);

    public override void StartGame()
    {
        base.StartGame();
        player.Move(MoveSide.RIGHT);
        nextObstacleCreateX = HeroPlace.X + FirstObstacle;
        nextSignCreateX = HeroPlace.X + FirstSign;
        camera.SetFollowTarget(player, new()
        {
            freezeY = true,
            freezeYValue = firstBackPositionY,
            minXValue = firstBackPositionX,
            maxXValue = playerFinalPositionX,
        });
        camera.ChangeOffsetTo(cameraLead, 2.9f);
        finishFlag.Activate(new(playerFinalPositionX + 4.04f, playerFinalPositionY - 1.32f, 0));
    }

    protected override void UpdateStarted()
    {
        var inSight = HeroPlace.X + Ahead;
        if (nextObstacleCreateX < Math.Min(inSight, playerFinalPositionX - FreeOfObstacles))
            nextObstacleCreateX += CreateObstacle();
        if (nextSignCreateX < Math.Min(inSight, playerFinalPositionX - FreeOfSigns))
        {
            CreateSign();
            nextSignCreateX += DrawSignGap();
        }
    }

    /// <summary>Makes one at <see cref="nextObstacleCreateX"/>, and gives the way to the next.</summary>
    protected abstract float CreateObstacle();

    protected abstract void CreateSign();
    protected abstract float DrawSignGap();

    protected override bool IfAtFinish() => HeroPlace.X >= playerFinalPositionX;

    protected override void Finish()
    {
        player.Node.LocalPosition = HeroPlace with { X = playerFinalPositionX };
        player.MoveStop(true);
        LevelCompletedAction();
        camera.ChangeOffsetToDefault();
    }
}
