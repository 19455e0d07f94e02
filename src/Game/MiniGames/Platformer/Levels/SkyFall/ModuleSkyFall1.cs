/*
 * Runs a fall through the sky: the hero leaps off a ledge, the ledge is removed, and the player
 * steers sideways until the finish height is reached. ShowBacks sets the heights of the first
 * cloud and the first sign, and both heights then move down as things are created. ActivateInherit
 * already places clouds before the start, and UpdatePlay goes on with signs and clouds as the hero
 * sinks. A cloud without a drift also keeps signs out of its place.
 */
using KAVRO.Services;
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.MiniGames.Platformer.SkyFall;

/// <summary>Level 6: off a ledge and down through the sky, past rain clouds.</summary>
public sealed class ModuleSkyFall1() : ModuleInTheClouds(moveSpeed: 4, CloudBehaviors.AllKinds())
{
    const int BacksCount = 17;
    const float FirstCloud = 20;
    const float FirstSign = 15;
    /// <summary>
    /// Longer than CloudLife, because the first cloud is created before the game starts and has to
    /// outlast the wait on the ledge.
    /// </summary>
    const float FirstCloudLife = 13;
    const float CloudLife = 8.5f;
    const float SignLife = 8;
    /// <summary>
    /// Twice the half width of a cloud, so a sign moved by this much clears its side.
    /// </summary>
    const float PastCloud = 3.2f;
    const int nextCloudCloseCreateChance = 30;

    /// <summary>Heights above the bottom of the strip: from the first on nothing new comes.</summary>
    const float EmptyFrom = 60;
    /// <summary>
    /// 10 above the flag, so the level is completed before the hero gets down to it.
    /// </summary>
    const float FinishHeight = 28.12f;
    const float FlagHeight = 18.12f;

    static readonly Vector2 cloudHalfSize = new(1.6f, 1);

    /// <summary>It gets no faster than 5.</summary>
    static readonly Force fall = new(new Force.Settings
    {
        forceType = ForceType.FALL,
        forceSide = ForceSide.DOWN,
        forceDisableCondition = ForceDisableCondition.GROUND_TOUCH,
        valueChangeConditions = [new(-1, increaseSpeed: 15), new(5, increaseSpeed: 0)],
    });

    ManagerRainCloud managerRainCloud;
    ControllerGround? startControllerGround;

    protected override void InitializeInherit()
    {
        Use<RepositorySkyFall1, SettingsSkyFall1>();
        managerRainCloud = GetLevelManager<ManagerRainCloud>();
        base.InitializeInherit();
    }

    public override float GetAddCoinsMultiplier() => 0.6f;

    public override void ShowBacks(bool onlyFirst)
    {
        // Without a ledge from the strip, the heights for the first cloud and sign are left as
        // they are.
        if (LayUprightStrip(onlyFirst, BacksCount, -SettingsBacks.backHeight) is not { } ledge)
            return;
        startControllerGround = ledge;
        nextCloudCreateY = firstBackPositionY - FirstCloud;
        nextSignCreateY = firstBackPositionY - FirstSign;
    }

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        // Each call makes one cloud at most, so two calls are needed for two. The second adds
        // nothing if its cloud would lie too far down.
        TryCreateCloud();
        TryCreateCloud();
    }

    public override void StartGame()
    {
        base.StartGame();
        player.SetSnapToGround(true);
        player.Jump(ForceSide.UP);
        player.SetFallForceSettings(fall);
        // Goes only after the jump has begun, so that the hero has no ground to come down on
        // again.
        startControllerGround?.Destroy();
        // The camera follows in height only: x is held at the middle of the strip, and y stays
        // between the finish and the first background.
        camera.SetFollowTarget(player, new()
        {
            freezeX = true,
            freezeXValue = firstBackPositionX,
            minYValue = playerFinalPositionY,
            maxYValue = firstBackPositionY,
            offset = camera.CalculateOffset(player),
        });
        camera.ChangeOffsetTo(0, -1.5f);
        finishFlag.Activate(new(1.38f, playerFinalPositionY + FlagHeight, 0));
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        // Undoes the fall settings given in StartGame. The player can still be missing when the
        // level is torn down.
        player?.ResetFallForceSettings();
    }

    protected override void UpdatePlay()
    {
        steering.Move(player.Node);
        // Only the creating ends here, the steering above goes on. The hero falls about another 32
        // units, from 60 to 28.12, before the finish.
        if (HeroPlace.Y <= playerFinalPositionY + EmptyFrom)
            return;
        if (nextSignCreateY > HeroPlace.Y - Ahead)
        {
            PutSign(DrawX(), nextSignCreateY, SignLife);
            nextSignCreateY -= DrawCloseSignGap();
        }
        TryCreateCloud();
    }

    public void TryCreateCloud()
    {
        // The higher of two limits counts: a cloud waits until it is within Ahead below the hero,
        // and none comes lower than half a background above the finish.
        if (nextCloudCreateY <= Math.Max(HeroPlace.Y - Ahead, playerFinalPositionY + SettingsBacks.backHeight / 2))
            return;
        var cloud = managerRainCloud.GetControllerRainCloud();
        cloud.Node.LocalPosition = new(DrawX(), nextCloudCreateY, 0);
        // The counter is raised only at the end of the method, so just the first cloud gets the
        // longer life.
        cloud.Destroy(createdCloudIncrementer == 0 ? FirstCloudLife : CloudLife);
        var gap = Chance.Happens(nextCloudCloseCreateChance) ? Chance.Real(7, 8) : Chance.Real(12, 16);
        // No settings means that the cloud stands still. Only then is its place fixed, and signs
        // can be kept out of it.
        if (GetModifierChaoticMovementSettings() is { } drift)
            cloud.EnableMove(drift);
        else
            KeepSignsOutOfCloud(cloud.Node.LocalPosition);
        createdCloudIncrementer++;
        nextCloudCreateY -= gap;
    }

    void KeepSignsOutOfCloud(Vector3 cloud)
    {
        // Signs are pushed towards the middle, not out of the side of the strip. With the middle
        // at 0, a cloud at -2 sends them to 1.2 and one at 2 to -1.2; a cloud right in the middle
        // sends them left.
        var inwards = cloud.X < firstBackPositionX ? PastCloud : -PastCloud;
        KeepSignsOut(new(cloud.AsVector2(), cloudHalfSize, sign => sign with { X = cloud.X + inwards }));
    }

    protected override bool IfAtFinish() => HeroPlace.Y <= playerFinalPositionY + FinishHeight;

    protected override void Finish()
    {
        panelPlayerControl.DisableButtons();
        player.SetMoveSpeed(0);
        LevelCompletedAction();
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        if (controller is not ControllerRainCloud cloud || cloud.IfInDestroyState())
            return;
        cloud.CollideWithPlayer();
        PlayEffect(TSpriteAnimation.ice_1, cloud.Node.Position + 0.5f * Vector3.UnitY, 2.5f);
        ManagerMusic.Play(MusicType.disappear_magic);
        HurtPlayer();
    }
}

[FullName("KAVRO.Bramblit.Modules.SkyFall1.RepositorySkyFall1")]
public sealed class RepositorySkyFall1() : RepositoryGameLevelBase(level: 6);

[FullName("KAVRO.Modules.SkyFall1.SettingsSkyFall1")]
public sealed class SettingsSkyFall1 : SettingsGameLevelBase;
