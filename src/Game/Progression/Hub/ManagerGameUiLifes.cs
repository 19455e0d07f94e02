namespace KAVRO.Progression;

/// <summary>Makes the hearts of a game, and the mark for a life lost.</summary>
public sealed class ManagerGameUiLifes : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerGameUiLifesContainer");
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerGameUiLifes>()!, container, usePool: true);
    }

    public ControllerGameLife CreateControllerGameLife(Vector2 position, SceneNode parent) =>
        Create<ControllerGameLife>(position, parent);

    public ControllerGameLifeLose CreateControllerGameLifeLose(Vector2 position, SceneNode parent) =>
        Create<ControllerGameLifeLose>(position, parent);

    /// <summary>Also those that are leaving.</summary>
    public List<ControllerGameLife> GetControllerGameLifeEnabledList() => GetControllersEnabled<ControllerGameLife>();

    T Create<T>(Vector2 position, SceneNode parent) where T : ControllerUiBase
    {
        var made = CreateController<T>(default)!;
        made.SetParent(parent, resetTransform: true, worldPositionStays: false);
        made.Rect.AnchoredPosition = position;
        return made;
    }
}

[FullName("KAVRO.Mossgroves.Managers.ManagerGameUiLifes.RepositoryManagerGameUiLifes")]
public sealed class RepositoryManagerGameUiLifes : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerGameUiLifes))]
    readonly ControllerGameLife controllerGameLife = Template.Of(ControllerGameLife.Build);

    [AttributeRepositoryController(typeof(ManagerGameUiLifes))]
    readonly ControllerGameLifeLose controllerGameLifeLose = Template.Of(ControllerGameLifeLose.Build);
}
