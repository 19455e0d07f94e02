namespace KAVRO.Framework;

/// <summary>A panel that slides in, and out again. It is built where it hides, switched off.</summary>
public abstract class PanelSliding(Vector2 enablePosition, Vector2 disablePosition) : PanelBase
{
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    protected ModifierMoveTo Mover => GetModifier<ModifierMoveTo>();

    protected override void EnableInherit() => Mover.Activate(new(enablePosition, 0), sliding);

    protected override DisableRules? DisableInherit()
    {
        Mover.Activate(new(disablePosition, 0), sliding, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        return null;
    }

    protected UiRect Hidden(UiRect rect)
    {
        rect.AnchoredPosition = disablePosition;
        rect.Object.Active = false;
        return rect;
    }
}
