/*
 * Creates the race board's cells and lists those that are enabled. PanelInfoOnline makes its cards
 * here and later finds them again through the lists, to replace them or point at one.
 */
namespace KAVRO.Race;

/// <summary>Makes the cells of the race board.</summary>
public sealed class ManagerInfoOnline : ManagerOfContainerUi<RepositoryManagerInfoOnline>
{
    public ControllerInfoOnlineSlot CreateControllerInfoOnlineSlot(Vector2 position, SceneNode parent, TOnline tOnline)
    {
        var slot = Create<ControllerInfoOnlineSlot>(position, parent);
        // Gives the card its race before anyone gets it, since the panel looks cards up by
        // GetTOnline.
        slot.SetTOnline(tOnline);
        return slot;
    }

    public ControllerInfoOnlineLevel CreateControllerInfoOnlineLevel(Vector2 position, SceneNode parent) =>
        Create<ControllerInfoOnlineLevel>(position, parent);

    public List<ControllerInfoOnlineSlot> GetControllerInfoOnlineSlotList() => GetControllersEnabled<ControllerInfoOnlineSlot>();
    public List<ControllerInfoOnlineLevel> GetControllerInfoOnlineLevelList() => GetControllersEnabled<ControllerInfoOnlineLevel>();
}

/// <summary>
/// Adds nothing but a type of its own, by which the manager creates and lists these cells.
/// </summary>
public sealed class ControllerInfoOnlineLevel : ControllerInfoLevel;
