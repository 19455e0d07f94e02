/*
 * Holds the templates of the climb for two managers, and the attribute on each field tells which
 * of them it belongs to. Stones and branches are built by their own Build methods. The tree pieces
 * share one generic Build that needs arguments, so Piece wraps it in a lambda for Template.Of.
 */
namespace KAVRO.MiniGames.Platformer.ClimbUp;

[FullName("KAVRO.Bramblit.Modules.ClimbUp1.RepositoryClimbUp1")]
public sealed class RepositoryClimbUp1() : RepositoryGameLevelBase(level: 4)
{
    [AttributeRepositoryController(typeof(ManagerClimbUpObstacle))]
    readonly ControllerStone controllerStone = Template.Of(ControllerStone.Build);

    [AttributeRepositoryController(typeof(ManagerClimbUpObstacle))]
    readonly ControllerTreeBranch controllerTreeBranch = Template.Of(ControllerTreeBranch.Build);

    /// <summary>
    /// The three orders stack the pieces where they overlap: the trunk at -7 lies behind the root
    /// at -6, and the crown at -5 covers both. Branches, at -8, are behind them all, so a new order
    /// has to keep this sequence.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerClimbUpTree))]
    readonly ControllerTreeRoot controllerTreeRoot = Piece<ControllerTreeRoot>("Root", PlatformerProps.Root, order: -6);

    [AttributeRepositoryController(typeof(ManagerClimbUpTree))]
    readonly ControllerTreeTrunk controllerTreeTrunk = Piece<ControllerTreeTrunk>("Trunk", PlatformerProps.Trunk, order: -7);

    [AttributeRepositoryController(typeof(ManagerClimbUpTree))]
    readonly ControllerTreeLeaves controllerTreeLeaves =
        Piece<ControllerTreeLeaves>("Crown", PlatformerProps.Crown, order: -5);

    public ControllerStone GetControllerStone() => controllerStone;
    public ControllerTreeBranch GetControllerTreeBranch() => controllerTreeBranch;
    public ControllerTreeRoot GetControllerTreeRoot() => controllerTreeRoot;
    public ControllerTreeTrunk GetControllerTreeTrunk() => controllerTreeTrunk;
    public ControllerTreeLeaves GetControllerTreeLeaves() => controllerTreeLeaves;

    /// <param name="order">All lie behind the flag.</param>
    static T Piece<T>(string name, Sprite sprite, int order) where T : ControllerTreePiece, new() =>
        Template.Of(() => ControllerTreePiece.Build<T>(name, sprite, order));
}

[FullName("KAVRO.Modules.ClimbUp1.SettingsClimbUp1")]
public sealed class SettingsClimbUp1() : SettingsGameLevelBase(cameraOffsetY: 0);
