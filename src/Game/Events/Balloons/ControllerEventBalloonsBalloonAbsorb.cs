/*
 * Makes the wind balloon: the shared Build gives it its looks, and ModuleEventBalloons reads its
 * type to push the neighbours away.
 */
namespace KAVRO.Events.Balloons;

/// <summary>Blows its neighbours away.</summary>
public sealed class ControllerEventBalloonsBalloonAbsorb : ControllerEventBalloonsBalloon
{
    internal static new ControllerEventBalloonsBalloon Build() =>
        Build(new ControllerEventBalloonsBalloonAbsorb(), BalloonPictures.Wind, Palette.Blue.Bottom, EventPictures.Gusts);

    public override BalloonType GetBalloonType() => BalloonType.Absorb;
}
