namespace KAVRO.MiniGames.SpellFight;

/// <summary>The spiky one: frail, but its bolts hit twice as hard as a pup's.</summary>
public sealed class RobotController()
    : RobotControllerBase(strength: 3, MusicType.Robot_death, new(0, 0.1f, 0.2f), new(0.4f, 0.5f, 0.6f))
{
    public static RobotController Build() => Build(new RobotController(), "Robot", new(kind: false));

    protected override void AwakeInherit()
    {
        humanoidAi = new RobotAI(this);
        hashHumanoidMove = AddPart(new RobotMove(this));
        hashHumanoidWeapon = AddPart(new RobotWeapon(this));
        hashHumanoidJumpMode = AddPart(new RobotJumpMode(this));
    }
}
