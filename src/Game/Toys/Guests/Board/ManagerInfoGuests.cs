namespace KAVRO.Toys;

/// <summary>Makes the cells of the guests board.</summary>
public sealed class ManagerInfoGuests : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerInfoGuestsContainer");
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerInfoGuests>()!, container, usePool: true);
    }

    public ControllerInfoGuestsSlot CreateControllerInfoGuestsSlot(Vector2 position, SceneNode parent, TGuests tGuests)
    {
        var slot = CreateCell<ControllerInfoGuestsSlot>(position, parent);
        slot.SetTGuests(tGuests);
        return slot;
    }

    public ControllerInfoGuestsLevel CreateControllerInfoGuestsLevel(Vector2 position, SceneNode parent) =>
        CreateCell<ControllerInfoGuestsLevel>(position, parent);

    T CreateCell<T>(Vector2 position, SceneNode parent) where T : ControllerInfoCell
    {
        var cell = CreateController<T>(default)!;
        cell.Place(parent, position);
        return cell;
    }

    public List<ControllerInfoGuestsSlot> GetControllerInfoGuestsSlotList() => GetControllersEnabled<ControllerInfoGuestsSlot>();
    public List<ControllerInfoGuestsLevel> GetControllerInfoGuestsLevelList() => GetControllersEnabled<ControllerInfoGuestsLevel>();
}
