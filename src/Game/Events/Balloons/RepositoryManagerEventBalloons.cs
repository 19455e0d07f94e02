/*
 * Holds one template for each thing that ManagerEventBalloons creates: the three balloons, the
 * ball and the gun. Each is made by the Build of its class and tagged with the manager that it
 * belongs to. A new balloon class for CreateBalloon needs a template here too.
 */
namespace KAVRO.Events.Balloons;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventBalloons.RepositoryManagerEventBalloons")]
public sealed class RepositoryManagerEventBalloons : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerEventBalloons))]
    readonly ControllerEventBalloonsBalloon controllerEventBalloonsBalloon = Template.Of(ControllerEventBalloonsBalloon.Build);

    /// <summary>
    /// Build returns the base type, so the field has it as well, though the balloon built is of the
    /// wind class.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerEventBalloons))]
    readonly ControllerEventBalloonsBalloon controllerEventBalloonsBalloonAbsorb = Template.Of(ControllerEventBalloonsBalloonAbsorb.Build);

    [AttributeRepositoryController(typeof(ManagerEventBalloons))]
    readonly ControllerEventBalloonsBalloon controllerEventBalloonsBalloonExplosion =
        Template.Of(ControllerEventBalloonsBalloonExplosion.Build);

    [AttributeRepositoryController(typeof(ManagerEventBalloons))]
    readonly ControllerEventBalloonsBullet controllerEventBalloonsBullet = Template.Of(ControllerEventBalloonsBullet.Build);

    [AttributeRepositoryController(typeof(ManagerEventBalloons))]
    readonly ControllerEventBalloonsGun controllerEventBalloonsGun = Template.Of(ControllerEventBalloonsGun.Build);
}
