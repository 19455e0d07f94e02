using static KAVRO.MiniGames.Platformer.SettingsBacks;

namespace KAVRO.MiniGames.Platformer.CloudJump;

/// <summary>Up a column of clouds: the hero bounces by itself, and a fall from too high costs a life.</summary>
public abstract class ModuleCloudJump(ModuleCloudJump.Rules rules, CloudBehaviors[] behaviors)
    : ModuleInTheClouds(moveSpeed: 5, behaviors)
{
    /// <param name="FirstCloud">Its height above the middle of the first background.</param>
    /// <param name="LastCloud">No cloud comes closer to the top of the strip.</param>
    /// <param name="StillAtTop">The clouds of the last so many units don't drift.</param>
    /// <param name="SafeFall">A landing so far below the last bounce doesn't hurt yet.</param>
    public sealed record Rules(
        int BacksCount, float FirstCloud, float CloudGap, int CloudsAtStart, float LastCloud, float StillAtTop, float SafeFall);

    const float FirstSign = 15;
    const float FreeOfSigns = 5;

    /// <summary>The cloud at the flag lies so far below the top of the strip.</summary>
    const float FlagCloud = 11.74f;

    /// <summary>The hero's last hop takes it to that cloud.</summary>
    const float LastHop = 7;

    protected ManagerCloud managerCloud;
    protected float nextCloudFinalPositionY;
    float lastPlayerJumpPositionY;

    protected override void InitializeInherit()
    {
        managerCloud = GetLevelManager<ManagerCloud>();
        base.InitializeInherit();
    }

    public override float GetAddCoinsMultiplier() => 0.5f;

    public override void ShowBacks(bool onlyFirst)
    {
        if (LayUprightStrip(onlyFirst, rules.BacksCount, backHeight) != null)
        {
            nextCloudCreateY = firstBackPositionY + rules.FirstCloud;
            nextSignCreateY = nextCloudCreateY + FirstSign;
        }
        nextCloudFinalPositionY = playerFinalPositionY - rules.LastCloud;
    }

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        lastPlayerJumpPositionY = HeroPlace.Y;
        for (var i = 0; i < rules.CloudsAtStart; i++)
            TryCreateCloud();
    }

    public override void StartGame()
    {
        base.StartGame();
        player.SetSnapToGround(false);
        Bounce();
        FollowUpwards();
    }

    protected abstract void Bounce();
    protected abstract float DrawSignGap();

    protected override void UpdatePlay()
    {
        if (player.IfOnGround())
            Land();
        steering.Move(player.Node);
        if (nextSignCreateY < Math.Min(HeroPlace.Y + Ahead, nextCloudFinalPositionY - FreeOfSigns))
        {
            PutSign(DrawX(), nextSignCreateY, life: null);
            nextSignCreateY += DrawSignGap();
        }
        TryCreateCloud();
    }

    protected virtual void Land()
    {
        if (HeroPlace.Y < lastPlayerJumpPositionY - rules.SafeFall)
            player.Damage();
        lastPlayerJumpPositionY = HeroPlace.Y;
        Bounce();
    }

    public void TryCreateCloud()
    {
        if (nextCloudCreateY >= Math.Min(HeroPlace.Y + Ahead, nextCloudFinalPositionY))
            return;
        var cloud = managerCloud.GetControllerCloud();
        cloud.Node.LocalPosition = new(DrawX(), nextCloudCreateY, 0);
        if (nextCloudCreateY + rules.StillAtTop < nextCloudFinalPositionY && GetModifierChaoticMovementSettings() is { } drift)
            cloud.EnableMove(drift);
        createdCloudIncrementer++;
        nextCloudCreateY += rules.CloudGap;
    }

    protected ControllerCloud CreateFlagCloud()
    {
        var cloud = managerCloud.GetControllerCloud();
        cloud.Node.LocalPosition = new(firstBackPositionX, playerFinalPositionY - FlagCloud, 0);
        return cloud;
    }

    protected override bool IfAtFinish() => IfAtTop();

    protected override void Finish()
    {
        panelPlayerControl.DisableButtons();
        camera.RemoveFollowTarget();
        player.Hop(LastHop);
        LevelCompletedAction();
    }
}
