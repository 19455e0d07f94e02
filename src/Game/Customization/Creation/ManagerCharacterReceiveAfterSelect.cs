namespace KAVRO.Customization;

/// <summary>Holds the box in which the dog comes, and passes on what it tells.</summary>
public sealed class ManagerCharacterReceiveAfterSelect : ManagerBase
{
    public event Action? OnShowPlayerAction;
    public event Action? OnDestroyBoxAction;
    public event Action? OnBoxClickAction;

    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerCharacterReceiveAfterSelectContainer");
        var repository = GetSelector().GetRepository<RepositoryCharacterReceiveAfterSelect>()!;
        AddControllersForCreate(repository, container, usePool: true);
    }

    public ControllerCharacterReceiveBox GetControllerCharacterReceiveBox(Vector3 position)
    {
        var box = CreateController<ControllerCharacterReceiveBox>(position)!;
        box.OnShowPlayerAction += () => OnShowPlayerAction?.Invoke();
        box.OnDestroyBoxAction += () => OnDestroyBoxAction?.Invoke();
        box.OnBoxClickAction += () => OnBoxClickAction?.Invoke();
        return box;
    }

    public ControllerCharacterReceiveBox? GetBoxEnabled() =>
        GetControllersEnabled<ControllerCharacterReceiveBox>().FirstOrDefault();
}

[FullName("KAVRO.Whiskel.Modules.CharacterReceiveAfterSelect.RepositoryCharacterReceiveAfterSelect")]
public sealed class RepositoryCharacterReceiveAfterSelect : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerCharacterReceiveAfterSelect))]
    readonly ControllerCharacterReceiveBox controllerCharacterReceiveBox =
        Template.Of(ControllerCharacterReceiveBox.Build);
}
