/*
 * Supplies the obstacles of the cave run: a manager that hands them out, the two kinds of rock,
 * and the repository with a template for each obstacle. The manager names the repository in
 * GetTemplates, and the attribute on each repository field names the manager, so both ends have to
 * agree. A template is made by the Build method of its controller. The level module asks the
 * manager for an obstacle and then sets its height and lifetime itself.
 */
namespace KAVRO.MiniGames.Platformer.CaveRun;

public sealed class ManagerCaveRun1Obstacle() : ManagerProps("ManagerCaveRun1ObstacleContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryCaveRun1>();

    public ControllerRockUp GetControllerRockUp() => Create<ControllerRockUp>();
    public ControllerRockDown GetControllerRockDown() => Create<ControllerRockDown>();
    public ControllerCaveSphere GetControllerCaveSphere() => Create<ControllerCaveSphere>();
}

/// <summary>Stands on the floor.</summary>
public sealed class ControllerRockDown : ControllerFading
{
    public static ControllerRockDown Build() =>
        Build<ControllerRockDown>("FloorRock", PlatformerProps.FloorRock, Post(0.55f, -0.2f, 1.25f));
}

/// <summary>Hangs from the ceiling, and leaves 2.9 free.</summary>
public sealed class ControllerRockUp : ControllerFading
{
    /// <summary>
    /// The free 2.9 is the height at which ModuleCaveRun1 hangs the rock less the reach of this
    /// post: 6.86 - 3.96. A change to either number changes the gap.
    /// </summary>
    public static ControllerRockUp Build() =>
        Build<ControllerRockUp>("CeilingRock", PlatformerProps.CeilingRock, Post(0.45f, -3.96f, 3));
}

[FullName("KAVRO.Bramblit.Modules.CaveRun1.RepositoryCaveRun1")]
public sealed class RepositoryCaveRun1() : RepositoryGameLevelBase(level: 7)
{
    [AttributeRepositoryController(typeof(ManagerCaveRun1Obstacle))]
    readonly ControllerRockDown controllerRockDown = Template.Of(ControllerRockDown.Build);

    [AttributeRepositoryController(typeof(ManagerCaveRun1Obstacle))]
    readonly ControllerRockUp controllerRockUp = Template.Of(ControllerRockUp.Build);

    [AttributeRepositoryController(typeof(ManagerCaveRun1Obstacle))]
    readonly ControllerCaveSphere controllerCaveSphere = Template.Of(ControllerCaveSphere.Build);

    public ControllerRockDown GetControllerRockDown() => controllerRockDown;
    public ControllerRockUp GetControllerRockUp() => controllerRockUp;
    public ControllerCaveSphere GetControllerCaveSphere() => controllerCaveSphere;
}

[FullName("KAVRO.Modules.CaveRun1.SettingsCaveRun1")]
public sealed class SettingsCaveRun1() : SettingsGameLevelBase(cameraOffsetY: 0);
