/*
 * Turns a kind of track piece into its length or into a new object, and sets islands beside
 * pieces. CreateTrackElement notes the kind on the piece it makes, and CreateTrackDecoration reads
 * it back to choose where the island goes. The island itself is made through CreateTrackElement
 * too.
 */
using static KAVRO.Race.Running.TOnlineRunTrackElement;

namespace KAVRO.Race.Running;

/// <summary>Makes the pieces of the track, and the islands beside them.</summary>
public sealed class ManagerCompetitionRunnerTrackCreate : ManagerOfContainer<RepositoryCompetitionRunnerTrackCreate>
{
    /// <summary>How far to the side of a piece its island floats, and from where to where along it.</summary>
    readonly record struct IslandPlace(float Aside, float From, float To);

    /// <summary>
    /// GroundMiddle2 carries two ground models but counts with the bridges in length. None and
    /// islands have length 0, so they add nothing to the track.
    /// </summary>
    public static float GetTrackElementLength(TOnlineRunTrackElement kind) => kind switch
    {
        BridgeLarge or BridgeMedium or BridgeSmall or GroundMiddle2 => TrackPieces.BridgeLength,
        GroundEnd or GroundMiddle1 or GroundStart => TrackPieces.GroundLength,
        _ => 0,
    };

    public ControllerTrackElementBase? CreateTrackElement(TOnlineRunTrackElement tTrackElement, Vector3 position)
    {
        ControllerTrackElementBase? element = tTrackElement switch
        {
            BridgeLarge => Create<ControllerBridgeLarge>(position),
            BridgeMedium => Create<ControllerBridgeMedium>(position),
            BridgeSmall => Create<ControllerBridgeSmall>(position),
            DecorateIsland => Create<ControllerDecorateIsland>(position),
            GroundEnd => Create<ControllerGroundEnd>(position),
            GroundMiddle1 => Create<ControllerGroundMiddle1>(position),
            GroundMiddle2 => Create<ControllerGroundMiddle2>(position),
            GroundStart => Create<ControllerGroundStart>(position),
            _ => null,
        };
        // Without this the piece would keep the default None and never get an island.
        element?.SetTCompetitionRunnerTrackElement(tTrackElement);
        return element;
    }

    public ControllerTrackElementBase? CreateTrackDecoration(ControllerTrackElementBase element)
    {
        // Islands get no island of their own. The narrower the bridge, the closer its island may
        // float.
        IslandPlace? beside = element.GetTCompetitionRunnerTrackElement() switch
        {
            None or DecorateIsland => null,
            BridgeMedium => new(3.1f, 1.26f, 6.27f),
            BridgeSmall => new(2.43f, 1.26f, 6.27f),
            _ => new(3.95f, 0.75f, 1.2f),
        };
        if (beside is not { } place)
            return null;
        var z = Chance.Real(place.From, place.To);
        var x = Chance.Happens(50) ? -place.Aside : place.Aside;
        // The offset is added to the piece's own position: beside a small bridge at x 0 and z 10,
        // the island lies at x -2.43 or 2.43 and at a z between 11.26 and 16.27.
        return CreateTrackElement(DecorateIsland, element.Node.LocalPosition + new Vector3(x, 0, z));
    }
}
