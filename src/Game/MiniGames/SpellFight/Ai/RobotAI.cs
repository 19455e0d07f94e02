namespace KAVRO.MiniGames.SpellFight;

/// <summary>A robot always dodges, and faces its enemy only where it can shoot.</summary>
public sealed class RobotAI(HumanoidController fighter) : HumanoidAI(fighter)
{
    protected override void UpdateTasks()
    {
        targetInfoHolder = botAiMonitorHumanoids.GetClosestTarget();
        SetTasks(
            isAttacked ? MoveTaskType.EVADE_BULLET : MoveByDistance(),
            IfEnemyWithin(ShotMaxSqrDist) ? RotateTaskType.ROTATE_TO_ENAMY : RotateTaskType.ROTATE_TO_MOVE_VECTOR);
    }

    protected override void UseSpell() => ShootAtEnemy();
}
