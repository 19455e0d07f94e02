namespace KAVRO.Framework;

/// <summary>A piece of the home's screen that slides in from the side and out again.</summary>
/// <param name="isForGuests">Also there in a guest home.</param>
public abstract class PanelAtEdge(float shownX, float hideX, float speed = 500, bool isForGuests = false) : PanelBase
{
    protected override void EnableInherit()
    {
        if (isForGuests || !PermissionsSystem.GetInstance().IfGuest())
            SlideTo(shownX);
        else
            Disable();
    }

    protected override DisableRules? DisableInherit()
    {
        if (Rect.AnchoredPosition.X == hideX)
            Object.Active = false;
        else
            SlideTo(hideX, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        return null;
    }

    protected void SlideTo(float x, ModifierMoveTo.BehaviourOnMovingFinish then = ModifierMoveTo.BehaviourOnMovingFinish.None)
    {
        Object.GetOrAdd<FadeAway>().IsLeaving = x == hideX;
        GetModifier<ModifierMoveTo>().Activate(new(x, Rect.AnchoredPosition.Y, 0), new() { moveSpeed = speed }, then);
    }
}
