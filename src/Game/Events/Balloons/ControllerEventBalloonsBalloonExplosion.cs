/*
 * Makes the bomb balloon: the shared Build gives it its looks, and ModuleEventBalloons reads its
 * type to pop the neighbours in reach.
 */
namespace KAVRO.Events.Balloons;

/// <summary>Takes its neighbours along.</summary>
public sealed class ControllerEventBalloonsBalloonExplosion : ControllerEventBalloonsBalloon
{
    internal static new ControllerEventBalloonsBalloon Build() =>
        Build(new ControllerEventBalloonsBalloonExplosion(), BalloonPictures.Bomb, Palette.Orange.Bottom, BalloonPictures.Sparks);

    public override BalloonType GetBalloonType() => BalloonType.Explosion;
}
