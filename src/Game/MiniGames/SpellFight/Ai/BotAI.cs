/*
 * Makes a bot's decision in one pass: it stores the closest target, picks a way to move and a way
 * to turn, and hands both to SetTasks.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A pup fights the nearest enemy, and dodges only while there is one.</summary>
public sealed class BotAI(HumanoidController fighter) : HumanoidAI(fighter)
{
    protected override void UpdateTasks()
    {
        targetInfoHolder = botAiMonitorHumanoids.GetClosestTarget();
        // Under attack with no enemy recorded, it still moves by distance.
        var move = isAttacked && targetInfoHolder != null ? MoveTaskType.EVADE_BULLET : MoveByDistance();
        var rotate = IfEnemyWithin(SqrFightReach) ? RotateTaskType.ROTATE_TO_ENAMY
            : humanoidController.GetAnimator().InState("JumpMode") ? RotateTaskType.ROTATE_TO_MOVE_POINT
            : RotateTaskType.ROTATE_TO_MOVE_VECTOR;
        SetTasks(move, rotate);
    }

    protected override void UseSpell() => ShootAtEnemy();
}
