namespace KAVRO.Race;

/// <summary>Makes the cells of the race board.</summary>
public sealed class ManagerInfoOnline : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerInfoOnlineContainer");
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerInfoOnline>()!, container, usePool: true);
    }

    public ControllerInfoOnlineSlot CreateControllerInfoOnlineSlot(Vector2 position, SceneNode parent, TOnline tOnline)
    {
        var slot = CreateController<ControllerInfoOnlineSlot>(default)!;
        slot.Place(parent, position);
        slot.SetTOnline(tOnline);
        return slot;
    }

    public ControllerInfoOnlineLevel CreateControllerInfoOnlineLevel(Vector2 position, SceneNode parent)
    {
        var level = CreateController<ControllerInfoOnlineLevel>(default)!;
        level.Place(parent, position);
        return level;
    }

    public List<ControllerInfoOnlineSlot> GetControllerInfoOnlineSlotList() => GetControllersEnabled<ControllerInfoOnlineSlot>();
    public List<ControllerInfoOnlineLevel> GetControllerInfoOnlineLevelList() => GetControllersEnabled<ControllerInfoOnlineLevel>();
}

public sealed class ControllerInfoOnlineLevel : ControllerInfoLevel;
