namespace KAVRO.Progression;

/// <summary>The curtain of leaves. It goes once it has opened.</summary>
public sealed partial class PanelUiLeaves : PanelBase
{
    [Set] UiRect leaves;
    Animator leavesAnimator;
    bool leavesDeactivate;

    protected override void InitializeInherit() => leavesAnimator = leaves.Object.Get<Animator>()!;

    protected override void EnableInherit()
    {
        if (leaves.Object.Active)
            return;
        leaves.Object.Active = true;
        leavesDeactivate = false;
        leavesAnimator.Play("LeavesClose");
    }

    /// <summary>Stays in play until it has opened, or it would lie over the screen for ever.</summary>
    protected override DisableRules DisableInherit()
    {
        Open();
        return new() { methodDisableIfTrue = () => !leavesDeactivate };
    }

    protected override DestroyRules DestroyInherit()
    {
        Open();
        return new() { methodDestroyIfTrue = () => !leavesDeactivate };
    }

    void Open()
    {
        if (leavesDeactivate || !leaves.Object.Active)
            return;
        leavesDeactivate = true;
        leavesAnimator.Trigger("Deactivate");
    }

    protected override void UpdateInherit()
    {
        if (leavesDeactivate && leavesAnimator.InState("DeleteState"))
            leaves.Object.Active = leavesDeactivate = false;
    }
}
