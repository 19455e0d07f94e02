/*
 * Supplies the branches and stones of the climb from the templates in RepositoryClimbUp1. A branch
 * stays where ModuleClimbUp1 puts it, while a stone moves itself in UpdateInherit. The module sets
 * place and lifetime after creation.
 */
namespace KAVRO.MiniGames.Platformer.ClimbUp;

public sealed class ManagerClimbUpObstacle() : ManagerProps("ManagerClimbUpObstacleContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryClimbUp1>();

    public ControllerStone GetControllerStone() => Create<ControllerStone>();
    public ControllerTreeBranch GetControllerTreeBranch() => Create<ControllerTreeBranch>();
}

/// <summary>Sticks out along its own y.</summary>
public sealed class ControllerTreeBranch : ControllerBreakable
{
    public static ControllerTreeBranch Build()
    {
        var branch = Build<ControllerTreeBranch>("Branch", PlatformerProps.Branch, Post(0.4f, -0.2f, 2.6f));
        // One below the trunk's order of -7, so the branch is drawn behind the trunk that it grows
        // from.
        branch.spriteRenderer.Order = -8;
        return branch;
    }
}

/// <summary>Tumbles straight down.</summary>
public sealed class ControllerStone : ControllerProp
{
    const float UsualSpeed = 3;
    const float SpinSpeed = 40;

    float moveSpeed;

    public static ControllerStone Build() => Build<ControllerStone>("Stone", PlatformerProps.FallingStone, Ball(0.6f));

    /// <summary>
    /// Enabling restores the usual speed, so SetMoveSpeed has to come after it.
    /// </summary>
    protected override void EnableInherit() => moveSpeed = UsualSpeed;

    public void SetMoveSpeed(float value) => moveSpeed = value;

    protected override void UpdateInherit()
    {
        // The spin does not bend the fall, because the step below changes the position along the
        // parent's y and not the stone's own.
        Node.LocalRotation *= Turn.Euler(0, 0, SpinSpeed * Clock.Delta);
        Node.LocalPosition -= moveSpeed * Clock.Delta * Vector3.UnitY;
    }
}
