/*
 * Sets up the healing robot with its own AI and weapon and the plain robot jump, and makes its AI
 * react when a fighter falls.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The round one: it throws nothing, and heals the pups of its side.</summary>
public sealed class RobotSupportController()
    : RobotControllerBase(strength: 1.5f, MusicType.Robot_support_death, Vector3.Zero, new(0.55f, 0.5f, 0.5f))
{
    const float ShockSeconds = 0.4f;

    public static RobotSupportController Build() => Build(new RobotSupportController(), "RobotSupport", new(kind: true));

    protected override void AwakeInherit()
    {
        humanoidAi = new RobotSupportAI(this);
        hashHumanoidMove = AddPart(new RobotMove(this));
        hashHumanoidWeapon = AddPart(new RobotSupportWeapon(this));
        hashHumanoidJumpMode = AddPart(new RobotSupportJumpMode(this));
    }

    public void ListenerBotControllerDeathEvent(HumanoidController fallen)
    {
        // A living robot has its AI timer set to 0.4 seconds, whoever has fallen; a dead one is
        // left alone.
        if (!IfDead())
            humanoidAi.SetUpdateTimer(ShockSeconds);
    }
}
