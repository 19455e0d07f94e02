/*
 * A puck with its own picture and type, by which the module freezes the stick.
 */
namespace KAVRO.Events.Hockey;

public sealed class ControllerWasherIce : ControllerWasher
{
    internal static new ControllerWasher Build() => Build(new ControllerWasherIce(), HockeyPictures.Ice, Palette.Gem.Top);

    public override WasherType GetWasherType() => WasherType.Ice;
}
