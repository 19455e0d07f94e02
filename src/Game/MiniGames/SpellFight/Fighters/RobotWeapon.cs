/*
 * Ties a robot's cast to its animation: the start shuts the shell and stops movement, and the shot
 * event undoes both. If that event never came, the robot would stay shut and still.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A robot stands still and shuts its lid while it casts.</summary>
public class RobotWeapon(RobotControllerBase robot, SpellType ownSpell = SpellType.FIRE_BULLET)
    : HumanoidWeapon(robot, ownSpell)
{
    /// <summary>
    /// The constructor takes only a RobotControllerBase, which is why this cast holds.
    /// </summary>
    RobotControllerBase Robot => (RobotControllerBase)humanoidController;

    protected override void ActivateShotAnimationInherit(SpellType spellType)
    {
        Robot.GetAnimator().Trigger("CastSpell");
        Robot.DisableIdleOpen();
        Robot.DisableMovement();
    }

    protected override void ListenerAnimationShotEventInherit(SpellType spellType)
    {
        Robot.EnableIdleOpen();
        Robot.EnableMovement();
        if (spellType != SpellType.HEAL_WIND)
            return;
        // The glow appears on the robot itself even if there is no target ally; the healing wind
        // needs one.
        Robot.CreateSpell(SpellType.HEAL_GLOW);
        Ai.GetTargetAlly()?.CreateSpell(SpellType.HEAL_WIND);
    }
}

/// <summary>
/// Adds a sound half a second into the cast, timed by its own timer and not by the clip.
/// </summary>
public sealed class RobotSupportWeapon(RobotControllerBase robot) : RobotWeapon(robot, SpellType.HEAL_WIND)
{
    const float HealSoundDelay = 0.5f;

    KAVRO_Timer? playsoundHealTimer;

    protected override void ActivateShotAnimationInherit(SpellType spellType)
    {
        base.ActivateShotAnimationInherit(spellType);
        playsoundHealTimer = new KAVRO_Timer().Wait(HealSoundDelay);
    }

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref playsoundHealTimer))
            this.PlaySound(MusicType.Robot_support_cast);
    }
}
