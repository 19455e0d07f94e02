namespace KAVRO.Race;

/// <summary>Makes the cells of the race board.</summary>
public sealed class ManagerInfoOnline : ManagerBase
{
    UiRect container = null!;

    protected override void InitializeInherit()
    {
        GetSelector().GetCanvasByInterface<ICanvasInterface>()!.Node.Add(container = new("ManagerInfoOnlineContainer"));
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerInfoOnline>()!, container, usePool: true);
    }

    protected override DestroyRules? DestroyInherit()
    {
        DestroyContainer(container.Object);
        return null;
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
