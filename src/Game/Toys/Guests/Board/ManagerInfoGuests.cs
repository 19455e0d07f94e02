/*
 * Creates slots and levels under a given parent and lists those that are enabled. Their templates
 * are the fields of RepositoryManagerInfoGuests that are tagged with this manager, and
 * PanelInfoGuests clears and refills its slots through it.
 */
namespace KAVRO.Toys;

/// <summary>Makes the cells of the guests board.</summary>
public sealed class ManagerInfoGuests : ManagerOfContainerUi<RepositoryManagerInfoGuests>
{
    public ControllerInfoGuestsSlot CreateControllerInfoGuestsSlot(Vector2 position, SceneNode parent, TGuests tGuests)
    {
        var slot = Create<ControllerInfoGuestsSlot>(position, parent);
        // Set before the slot is handed out, because the board looks slots up by kind.
        slot.SetTGuests(tGuests);
        return slot;
    }

    public ControllerInfoGuestsLevel CreateControllerInfoGuestsLevel(Vector2 position, SceneNode parent) =>
        Create<ControllerInfoGuestsLevel>(position, parent);

    public List<ControllerInfoGuestsSlot> GetControllerInfoGuestsSlotList() => GetControllersEnabled<ControllerInfoGuestsSlot>();
    public List<ControllerInfoGuestsLevel> GetControllerInfoGuestsLevelList() => GetControllersEnabled<ControllerInfoGuestsLevel>();
}
