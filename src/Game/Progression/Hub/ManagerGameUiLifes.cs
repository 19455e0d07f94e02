/*
 * Creates hearts and lost-life marks from the templates in RepositoryManagerGameUiLifes, whose
 * fields name this manager in their attributes. Callers choose the place and the parent. It keeps
 * no count of lives: the list holds enabled hearts, and one that is hiding stays in it until
 * destroyed, so a count must leave out those with IfHiding.
 */
namespace KAVRO.Progression;

/// <summary>Makes the hearts of a game, and the mark for a life lost.</summary>
public sealed class ManagerGameUiLifes : ManagerOfContainerUi<RepositoryManagerGameUiLifes>
{
    public ControllerGameLife CreateControllerGameLife(Vector2 position, SceneNode parent) =>
        Create<ControllerGameLife>(position, parent);

    public ControllerGameLifeLose CreateControllerGameLifeLose(Vector2 position, SceneNode parent) =>
        Create<ControllerGameLifeLose>(position, parent);

    /// <summary>Also those that are leaving.</summary>
    public List<ControllerGameLife> GetControllerGameLifeEnabledList() => GetControllersEnabled<ControllerGameLife>();
}

[FullName("KAVRO.Mossgroves.Managers.ManagerGameUiLifes.RepositoryManagerGameUiLifes")]
public sealed class RepositoryManagerGameUiLifes : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerGameUiLifes))]
    readonly ControllerGameLife controllerGameLife = Template.Of(ControllerGameLife.Build);

    [AttributeRepositoryController(typeof(ManagerGameUiLifes))]
    readonly ControllerGameLifeLose controllerGameLifeLose = Template.Of(ControllerGameLifeLose.Build);
}
