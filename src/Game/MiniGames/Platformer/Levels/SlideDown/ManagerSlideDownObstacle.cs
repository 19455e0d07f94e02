namespace KAVRO.MiniGames.Platformer.SlideDown;

public sealed class ManagerSlideDownObstacle() : ManagerProps("ContainerSlideDownObstacle")
{
    RepositoryBase? repository;

    /// <summary>One of its snowballs has met a stone.</summary>
    public event Action<ControllerSnowball>? OnSnowballColideObstacleForAllAction;

    /// <summary>That of the level, before it is initialized.</summary>
    public void SetRepository(RepositoryBase value) => repository = value;

    protected override RepositoryBase? GetTemplates() => repository;

    public ControllerSnowball GetControllerSnowball()
    {
        var ball = Create<ControllerSnowball>();
        // going back into the pool drops the listener
        ball.OnSnowballColideObstacleForAllAction += burst => OnSnowballColideObstacleForAllAction?.Invoke(burst);
        return ball;
    }

    public ControllerStone GetControllerStone() => Create<ControllerStone>();
}

/// <summary>Lies on the slope.</summary>
public sealed class ControllerStone : ControllerProp
{
    /// <summary>Snowballs burst on what lies on this layer.</summary>
    public const int Layer = 13;

    public static ControllerStone Build() =>
        Build<ControllerStone>("Stone", PlatformerProps.SlopeStone, Ball(0.55f, 0.1f), Layer);
}
