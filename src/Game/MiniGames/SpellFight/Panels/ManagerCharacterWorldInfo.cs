namespace KAVRO.MiniGames.SpellFight;

/// <summary>Hands out health bars and damage numbers. They lie below all panels, the bars lowest.</summary>
public sealed class ManagerCharacterWorldInfo : ManagerBase
{
    readonly UiRect container = new("ManagerCharacterWorldInfoContainer");
    readonly UiRect containerHealth = new("ManagerCharacterWorldInfoContainerHealth");
    readonly UiRect containerDamage = new("ManagerCharacterWorldInfoContainerDamage");

    protected override void InitializeInherit()
    {
        var canvas = GetSelector().GetCanvasByInterface<ICanvasInterface>()!.Node;
        canvas.Add(container);
        canvas.Add(containerHealth);
        canvas.Add(containerDamage);
        containerHealth.SiblingIndex = 0;
        containerDamage.SiblingIndex = 1;
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerCharacterWorldInfo>()!, container, usePool: true);
    }

    protected override DestroyRules? DestroyInherit()
    {
        DestroyContainer(containerHealth.Object);
        DestroyContainer(containerDamage.Object);
        DestroyContainer(container.Object);
        return null;
    }

    public ControllerCharacterHealth CreateControllerCharacterHealth() =>
        Create<ControllerCharacterHealth>(Vector3.Zero, containerHealth);

    public ControllerCharacterDamageInfo CreateControllerCharacterDamageInfo(Vector3 position) =>
        Create<ControllerCharacterDamageInfo>(position, containerDamage);

    T Create<T>(Vector3 position, UiRect parent) where T : ControllerUiBase
    {
        var made = CreateController<T>(position) ?? throw new InvalidOperationException($"There is no {typeof(T).Name}");
        made.SetParent(parent, resetTransform: false, worldPositionStays: false);
        return made;
    }
}

[FullName("KAVRO.Valorbout.Managers.ManagerCharacterWorldInfo.RepositoryManagerCharacterWorldInfo")]
public sealed class RepositoryManagerCharacterWorldInfo : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerCharacterWorldInfo))]
    readonly ControllerCharacterHealth controllerCharacterHealth = Template.Of(ControllerCharacterHealth.Build);

    [AttributeRepositoryController(typeof(ManagerCharacterWorldInfo))]
    readonly ControllerCharacterDamageInfo controllerCharacterDamageInfo = Template.Of(ControllerCharacterDamageInfo.Build);
}
