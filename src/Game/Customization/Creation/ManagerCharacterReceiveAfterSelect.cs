/*
 * Creates delivery boxes from the repository's template and repeats their three events as its own,
 * so that a module can listen to the manager without holding a box.
 */
namespace KAVRO.Customization;

/// <summary>Holds the box in which the dog comes, and passes on what it tells.</summary>
public sealed class ManagerCharacterReceiveAfterSelect : ManagerOfContainer<RepositoryCharacterReceiveAfterSelect>
{
    public event Action? OnShowPlayerAction;
    public event Action? OnDestroyBoxAction;
    public event Action? OnBoxClickAction;

    public ControllerCharacterReceiveBox GetControllerCharacterReceiveBox(Vector3 position)
    {
        var box = Create<ControllerCharacterReceiveBox>(position);
        // The manager's event is read when the box fires, not now, so listeners may still be added
        // after the box has been made.
        box.OnShowPlayerAction += () => OnShowPlayerAction?.Invoke();
        box.OnDestroyBoxAction += () => OnDestroyBoxAction?.Invoke();
        box.OnBoxClickAction += () => OnBoxClickAction?.Invoke();
        return box;
    }

    /// <summary>
    /// Null while no box is enabled, for instance once it has been destroyed.
    /// </summary>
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
