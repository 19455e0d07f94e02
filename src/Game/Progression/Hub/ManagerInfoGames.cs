/*
 * Creates the slots and level cells of the games board and lists those that are enabled. A slot is
 * tied to its game as it is created, so callers can find the slot of a game through GetTGame.
 */
namespace KAVRO.Progression;

/// <summary>Makes the cells of the games board.</summary>
public sealed class ManagerInfoGames : ManagerOfContainerUi<RepositoryManagerInfoGames>
{
    public ControllerInfoGameSlot CreateControllerInfoGameSlot(Vector2 position, SceneNode parent, TGame tGame)
    {
        var slot = Create<ControllerInfoGameSlot>(position, parent);
        slot.SetTGame(tGame);
        return slot;
    }

    public ControllerInfoGameLevel CreateControllerInfoGameLevel(Vector2 position, SceneNode parent) =>
        Create<ControllerInfoGameLevel>(position, parent);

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
        // The node's name follows the game, so it has to be set together with the field.
        Object.Name = $"Slot{tGame}";
    }
}
