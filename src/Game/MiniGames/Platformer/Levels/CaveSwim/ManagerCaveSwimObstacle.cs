/*
 * Supplies the reefs and thorns of the swim. The manager takes its templates from
 * RepositoryCaveSwim1, whose fields name the manager in their attributes, and the Build methods of
 * the controllers make those templates. The caller gives the place with each request, so an
 * obstacle needs no placing afterwards.
 */
namespace KAVRO.MiniGames.Platformer.CaveSwim;

public sealed class ManagerCaveSwimObstacle() : ManagerProps("ContainerCaveSwimObstacle")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryCaveSwim1>();

    public ControllerRifDown GetControllerRifDown(Vector3 localPosition) => Create<ControllerRifDown>(localPosition);
    public ControllerRifUp GetControllerRifUp(Vector3 localPosition) => Create<ControllerRifUp>(localPosition);
    public ControllerSeaThorn GetControllerSeaThorn(Vector3 position) => Create<ControllerSeaThorn>(position);
}

/// <summary>
/// ModuleCaveSwim1 names this repository and its settings in Use before it asks for the obstacle
/// manager, whose GetTemplates looks the repository up.
/// </summary>
[FullName("KAVRO.Bramblit.Modules.CaveSwim1.RepositoryCaveSwim1")]
public sealed class RepositoryCaveSwim1() : RepositoryGameLevelBase(level: 3)
{
    [AttributeRepositoryController(typeof(ManagerCaveSwimObstacle))]
    readonly ControllerRifDown controllerRifDown = Template.Of(ControllerRifDown.Build);

    [AttributeRepositoryController(typeof(ManagerCaveSwimObstacle))]
    readonly ControllerRifUp controllerRifUp = Template.Of(ControllerRifUp.Build);

    [AttributeRepositoryController(typeof(ManagerCaveSwimObstacle))]
    readonly ControllerSeaThorn controllerSeaThorn = Template.Of(ControllerSeaThorn.Build);

    public ControllerRifDown GetControllerRifDown() => controllerRifDown;
    public ControllerRifUp GetControllerRifUp() => controllerRifUp;
    public ControllerSeaThorn GetControllerSeaThorn() => controllerSeaThorn;
}

[FullName("KAVRO.Modules.CaveSwim1.SettingsCaveSwim1")]
public sealed class SettingsCaveSwim1() : SettingsGameLevelBase(cameraOffsetY: 0);
