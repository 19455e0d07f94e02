namespace KAVRO.Progression;

/// <summary>Makes the cells of the games board.</summary>
public sealed class ManagerInfoGames : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerInfoGamesContainer");
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerInfoGames>()!, container, usePool: true);
    }

    public ControllerInfoGameSlot CreateControllerInfoGameSlot(Vector2 position, SceneNode parent, TGame tGame)
    {
        var slot = CreateController<ControllerInfoGameSlot>(default)!;
        slot.Place(parent, position);
        slot.SetTGame(tGame);
        return slot;
    }

    public ControllerInfoGameLevel CreateControllerInfoGameLevel(Vector2 position, SceneNode parent)
    {
        var level = CreateController<ControllerInfoGameLevel>(default)!;
        level.Place(parent, position);
        return level;
    }

    public List<ControllerInfoGameSlot> GetControllerInfoGameSlotList() => GetControllersEnabled<ControllerInfoGameSlot>();
    public List<ControllerInfoGameLevel> GetControllerInfoGameLevelList() => GetControllersEnabled<ControllerInfoGameLevel>();
}

public sealed class ControllerInfoGameLevel : ControllerInfoLevel;

public sealed class ControllerInfoGameSlot : ControllerInfoSlot
{
    TGame tGame;

    public TGame GetTGame() => tGame;

    public void SetTGame(TGame tGame)
    {
        this.tGame = tGame;
        Object.Name = $"Slot{tGame}";
    }
}
