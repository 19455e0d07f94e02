using KAVRO.Home;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>
/// Base of what is done at a thing in the rooms: sends the pet and the camera there, and lets the needs rise that the
/// thing is good for. Subclasses say when.
/// </summary>
public abstract class ItemManager : Manager
{
    readonly record struct CameraTarget(Vector3 position, Quaternion rotation, int id, ItemType type, bool breakCurrentCameraTask);
    readonly record struct PlayerTarget(Vector3 position, Quaternion rotation, ControllerItem item);

    IReadOnlyList<ControllerItem.Parameter> parameters = [];
    CameraTarget? cameraMoveTo;
    PlayerTarget? playerMoveTo;

    /// <summary>The needs that rise.</summary>
    public void SetParameters(IReadOnlyList<ControllerItem.Parameter> value) => parameters = value;

    public void SetCameraMoveTo(Vector3 position, Quaternion rotation, int id, ItemType type, bool breakCurrentCameraTask) =>
        cameraMoveTo = new(position, rotation, id, type, breakCurrentCameraTask);

    /// <summary>Without a target the camera stays on its rail.</summary>
    public void SetCameraMoveTo(SceneNode? target, int id, ItemType type, bool breakCurrentCameraTask) =>
        cameraMoveTo = target == null ? null : new(target.Position, target.Rotation, id, type, breakCurrentCameraTask);

    public void SetPlayerMoveTo(Vector3 position, Quaternion rotation, ControllerItem item) => playerMoveTo = new(position, rotation, item);

    /// <summary>Without a target the pet stays where it is.</summary>
    public void SetPlayerMoveTo(SceneNode? target, ControllerItem item) =>
        playerMoveTo = target == null ? null : new(target.Position, target.Rotation, item);

    public override void Activate(MainManager mainManager)
    {
        if (playerMoveTo is { } pet)
            ObjectReferences.playerController?.MoveToItem(pet.item, pet.position, pet.rotation, parameters);
        var camera = ObjectReferences.mainCameraController;
        if (cameraMoveTo is { } seen)
            camera?.MoveToItem(seen.position, seen.rotation, seen.id, seen.type,
                seen.breakCurrentCameraTask ? TaskController.Behavior.BREAK : TaskController.Behavior.ADD);
        else
            camera?.NormalizePosition();
    }

    public override void Deactivate(MainManager mainManager)
    {
        ObjectReferences.mainCameraController?.DropWaitingTasks();
        PlayerCloseSet(false);
        ParameterIncreaseOff();
        parameters = [];
    }

    /// <summary>Who leaves before his task is done still wants what he came for, and isn't sent away the next time.</summary>
    protected static void KeepWish(TQuest tQuest, PlayerParameterType need)
    {
        if (ManagerQuests.Running?.GetQuestFirstActivate(tQuest) != null)
            GameEngine.GetSettingsPlayerParameters().SetValue(need, 0);
    }

    public virtual void ParameterInfluence()
    {
        foreach (var (need, speed, amount) in parameters)
            GameEngine.GetManagerPlayerParameters().StartIncreasing(need, speed, amount);
    }

    public virtual void ParameterIncreaseOff()
    {
        foreach (var (need, _, _) in parameters)
            GameEngine.GetManagerPlayerParameters().StopIncreasing(need);
    }
}
