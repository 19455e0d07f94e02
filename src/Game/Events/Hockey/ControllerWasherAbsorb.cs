/*
 * Moves like the plain puck; picture, colour and type differ, and the module acts on the type.
 */
namespace KAVRO.Events.Hockey;

/// <summary>Blows the others away.</summary>
public sealed class ControllerWasherAbsorb : ControllerWasher
{
    internal static new ControllerWasher Build() => Build(new ControllerWasherAbsorb(), HockeyPictures.Wind, Palette.Go.Top);

    public override WasherType GetWasherType() => WasherType.Absorb;
}
