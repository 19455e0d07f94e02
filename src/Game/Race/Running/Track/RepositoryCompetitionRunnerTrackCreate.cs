/*
 * Holds a template for each kind of piece that ManagerCompetitionRunnerTrackCreate can make. Plain
 * pieces come from the Piece helper, which needs only a look, while narrow bridges and the island
 * use their own Build methods because they have more parts to wire up. A new kind also needs its
 * enum value, its length and its case in the manager.
 */
namespace KAVRO.Race.Running;

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerTrackCreate")]
public sealed class RepositoryCompetitionRunnerTrackCreate : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerBridgeLarge = Piece<ControllerBridgeLarge>(TrackPieces.BridgeLarge);

    /// <summary>
    /// Built by ControllerBridgeNarrow, since its barriers must hang in the scene under the bridge;
    /// Piece would leave them out. The small bridge needs the same.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerBridgeMedium =
        Template.Of(() => ControllerBridgeNarrow.Build<ControllerBridgeMedium>(TrackPieces.BridgeMedium));

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerBridgeSmall =
        Template.Of(() => ControllerBridgeNarrow.Build<ControllerBridgeSmall>(TrackPieces.BridgeSmall));

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerDecorateIsland = Template.Of(ControllerDecorateIsland.Build);

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerGroundEnd = Piece<ControllerGroundEnd>(TrackPieces.GroundEnd);

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerGroundMiddle1 = Piece<ControllerGroundMiddle1>(TrackPieces.GroundMiddle);

    /// <summary>
    /// Two ground models in a row under a single controller, so its lanes and stardust are set once
    /// for both.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerGroundMiddle2 = Piece<ControllerGroundMiddle2>(TrackPieces.GroundMiddle, 2);

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerTrackCreate))]
    readonly ControllerTrackElementBase controllerGroundStart = Piece<ControllerGroundStart>(TrackPieces.GroundStart);

    /// <summary>
    /// Puts the controller on the root node and the models on child nodes, each with a renderer of
    /// its own. With times 2 the models stand at z 0 and at one GroundLength; with the usual 1
    /// there is just the one at z 0.
    /// </summary>
    static T Piece<T>(Prop look, int times = 1) where T : ControllerTrackElementBase, new() => Template.Of(() =>
    {
        var element = new T();
        var root = new SceneNode(look.Mesh.Name) { element };
        for (var i = 0; i < times; i++)
            root.Add(new SceneNode("Model", 0, 0, i * TrackPieces.GroundLength) { look.Renderer() });
        return element;
    });
}
