/*
 * Chooses tasks for a healer: dodging comes first, then standing behind an ally while an enemy is
 * within reach, and otherwise walking its route. Each decision searches for the ally anew, and
 * UseSpell heals that one in the calls between.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The healer hides behind the pup that needs it most.</summary>
public sealed class RobotSupportAI(HumanoidController fighter) : HumanoidAI(fighter)
{
    /// <summary>It leaves a friend only for one that has less than this part of his health.</summary>
    const float WorseOff = 0.8f;
    const int HealUpToPercent = 94;

    protected override void UpdateTasks()
    {
        targetInfoHolder = botAiMonitorHumanoids.GetClosestTarget();
        allyInfoHolder = null;
        foreach (var ally in botAiMonitorHumanoids.GetAlliesContainer())
            if (ally.humanoidController.GetGameObjectType().IsBot() && ally.sqrMagnitude < SqrFightReach && IfNeedier(ally))
                allyInfoHolder = ally;
        if (isAttacked)
            SetTasks(MoveTaskType.EVADE_BULLET, RotateTaskType.ROTATE_TO_MOVE_VECTOR);
        else if (IfEnemyWithin(SqrFightReach) && allyInfoHolder != null)
            SetTasks(MoveTaskType.STAY_BEHIND_ALLY, RotateTaskType.ROTATE_TO_ALLY);
        else
            SetTasks(MoveTaskType.MOVE_TO_POSITION, RotateTaskType.ROTATE_TO_MOVE_VECTOR);
    }

    /// <summary>
    /// The first candidate is taken as it comes. After that, with 50 percent chosen, 39 takes over
    /// (0.78) but 40 does not (0.8). A chosen ally below 1 percent is kept, which also avoids
    /// dividing by zero.
    /// </summary>
    bool IfNeedier(HumanoidInfoHolder other) =>
        allyInfoHolder?.humanoidController.GetHealthInPercent() is not { } chosen
        || chosen >= 1 && other.humanoidController.GetHealthInPercent() / (float)chosen < WorseOff;

    protected override void UseSpell()
    {
        // A fallen ally gives null here, and the comparison is then false.
        if (GetRotateTaskType() == RotateTaskType.ROTATE_TO_ALLY && IfInRange(allyInfoHolder)
            && GetTargetAlly()?.GetHealthInPercent() <= HealUpToPercent)
            humanoidController.GetHumanoidWeapon().UseSpell(SpellType.HEAL_WIND);
    }
}
