namespace KAVRO.Quests;

/// <summary>A piece of the fairground, which slides onto the screen and off it.</summary>
public abstract class ControllerSliding : ControllerUiBase
{
    public void MoveToEnable(Vector2 moveTo, MoveToBase.Settings moveSettings) =>
        GetModifier<ModifierMoveTo>().Activate(new(moveTo, 0), moveSettings);

    public void MoveToDisable(Vector2 moveTo, MoveToBase.Settings moveSettings) =>
        GetModifier<ModifierMoveTo>()
            .Activate(new(moveTo, 0), moveSettings, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
}
