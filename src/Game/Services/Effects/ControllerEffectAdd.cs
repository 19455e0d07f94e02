namespace KAVRO.Services;

/// <summary>What the player has gained, on its way to where it is counted: there it bursts, and lives on for a second.</summary>
public abstract class ControllerEffectAdd : ControllerEffectBase
{
    /// <summary>Pops up in its state "Show", and shrinks away on "ActionHide".</summary>
    [Set] public Animator animator;

    [Set] public UiRect landing;

    protected override float LifeTimeAfterMoveToCompleted() => 1;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        landing.Object.Active = false;
        animator.Play("Show");
    }

    public override void Destroy(float time)
    {
        base.Destroy(time);
        foreach (var system in particles)
            system.Stop();
        landing.Object.Active = true;
        animator.Trigger("ActionHide");
    }
}

public sealed class ControllerEffectCoinsAdd : ControllerEffectAdd;
public sealed class ControllerEffectGemsAdd : ControllerEffectAdd;
public sealed class ControllerEffectExpAdd : ControllerEffectAdd;
