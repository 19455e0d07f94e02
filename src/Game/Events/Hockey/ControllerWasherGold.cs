/*
 * Differs from the plain puck in picture, colour and type, which earns three points.
 */
namespace KAVRO.Events.Hockey;

public sealed class ControllerWasherGold : ControllerWasher
{
    internal static new ControllerWasher Build() => Build(new ControllerWasherGold(), HockeyPictures.Gold, Palette.Coin.Top);

    public override WasherType GetWasherType() => WasherType.Gold;
}
