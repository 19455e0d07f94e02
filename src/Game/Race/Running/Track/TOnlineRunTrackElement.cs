/*
 * Lists the kinds of track piece, with None as the default value.
 */
namespace KAVRO.Race.Running;

public enum TOnlineRunTrackElement
{
    None, BridgeLarge, BridgeMedium, BridgeSmall, DecorateIsland, GroundEnd, GroundMiddle1, GroundMiddle2, GroundStart,
}
