/*
 * Turns a balloon type into the controller class to create, and lists the balloons that are
 * enabled. Guns and balls come from the same manager through Create, so the list is filtered by
 * class; callers that want living balloons must also ask IfAlive.
 */
using static KAVRO.Events.Balloons.ControllerEventBalloonsBalloon;

namespace KAVRO.Events.Balloons;

public sealed class ManagerEventBalloons : ManagerOfContainerUi<RepositoryManagerEventBalloons>
{
    public ControllerEventBalloonsBalloon CreateBalloon(BalloonType balloonType, Vector2 position, SceneNode parent) =>
        balloonType switch
        {
            BalloonType.Absorb => Create<ControllerEventBalloonsBalloonAbsorb>(position, parent),
            BalloonType.Explosion => Create<ControllerEventBalloonsBalloonExplosion>(position, parent),
            _ => Create<ControllerEventBalloonsBalloon>(position, parent),
        };

    /// <summary>Also those that have just popped.</summary>
    public List<ControllerEventBalloonsBalloon> GetAllBalloonsEnabled() =>
        [.. GetControllersEnabledAll().OfType<ControllerEventBalloonsBalloon>()];
}
