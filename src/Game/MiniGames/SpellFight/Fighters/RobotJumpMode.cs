namespace KAVRO.MiniGames.SpellFight;

/// <summary>A robot leaves its ring a moment after it has set off, and stands while it settles.</summary>
public class RobotSupportJumpMode(HumanoidController fighter) : HumanoidJumpMode(fighter)
{
    const float SignalDelay = 0.4f;

    KAVRO_Timer? createGroundSignalTimer;

    protected override void JumpingStateChangedInherit(JumpState jumpState)
    {
        if (jumpState == JumpState.ACTIVATING_JUMPING)
            createGroundSignalTimer = new KAVRO_Timer().Wait(SignalDelay);
        else if (jumpState == JumpState.JUMPING_FINISHING)
            humanoidController.DisableMovement();
        else if (jumpState == JumpState.JUMPING_END)
            humanoidController.EnableMovement();
    }

    protected override void UpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref createGroundSignalTimer))
            CreateGroundSignal();
    }

    public override void Pause()
    {
        createGroundSignalTimer?.Pause();
        base.Pause();
    }

    public override void Resume()
    {
        createGroundSignalTimer?.Resume();
        base.Resume();
    }
}

/// <summary>The spiky one also drops its pose as soon as it is down.</summary>
public sealed class RobotJumpMode(HumanoidController fighter) : RobotSupportJumpMode(fighter)
{
    protected override void JumpingStateChangedInherit(JumpState jumpState)
    {
        base.JumpingStateChangedInherit(jumpState);
        if (jumpState == JumpState.JUMPING_FINISHING)
            humanoidController.GetAnimator().Set("JumpMode", false);
    }
}
