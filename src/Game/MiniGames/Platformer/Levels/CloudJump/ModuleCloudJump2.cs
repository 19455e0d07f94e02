/*
 * Sets the shared cloud climb up with gaps of 1.5 and a weaker jump of its own, and lets clouds
 * break. The base class calls Land when the hero touches ground; the override bounces first, then
 * looks for the cloud below and moves it from NORMAL to WEAK to DESTROYED. The cloud itself times
 * its way back. The hero's jump settings are changed in StartGame and must be given back in
 * DestroyInherit.
 */
using KAVRO.Services;
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.MiniGames.Platformer.CloudJump;

/// <summary>Level 10: low bounces between many clouds. One that is landed on twice in a row breaks for a while.</summary>
public sealed class ModuleCloudJump2() : ModuleCloudJump(
    new(BacksCount: 7, FirstCloud: -2.5f, CloudGap: 1.5f, CloudsAtStart: 7, LastCloud: 2.24f, StillAtTop: 7.5f, SafeFall: 3),
    CloudBehaviors.SimpleKinds())
{
    const float cloudWeakStateDelay = 3;
    const float cloudDestroyedStateDelay = 3;
    const float CloudSight = 10;

    static readonly Force jump = new(new Force.Settings
    {
        forceType = ForceType.JUMP,
        forceSide = ForceSide.UP,
        forceDisableCondition = ForceDisableCondition.VALUE_RESETED,
        value = 15,
        stopValue = 0.5f,
        valueChangeConditions = [new(6, 50), new(3, 20), new(2, 8), new(1, 3.5f), new(0, 1.5f)],
    });

    protected override void InitializeInherit()
    {
        Use<RepositoryCloudJump2, SettingsCloudJump2>();
        base.InitializeInherit();
        // Only after the base call is there a managerCloud, and the clouds at the start are made
        // later, in ActivateInherit.
        managerCloud.SetPicture(PlatformerProps.EveningCloud);
    }

    public override void StartGame()
    {
        // The base StartGame already makes the first bounce, so the jump must be set before it.
        player.SetJumpForceSettings(jump);
        base.StartGame();
    }

    protected override void DestroyInherit()
    {
        base.DestroyInherit();
        // There is no hero yet if the level goes before Activate has fetched one. The hero comes
        // from a global manager, so this level's jump is taken off it here.
        player?.ResetJumpForceSettings();
    }

    protected override void Bounce() => player.Jump(ForceSide.UP);

    protected override float DrawSignGap() => Chance.Real(1, 3);

    /// <summary>The clouds below the hero may be broken or far off, so one more puffs up to catch it.</summary>
    protected override void Finish()
    {
        base.Finish();
        PlayEffect(TSpriteAnimation.cloud_explosion, CreateFlagCloud().Node.Position, 2);
    }

    protected override void Land()
    {
        base.Land();
        KAVRO_HelperCollides.IfCollides(out Collider? below, HeroPlace, -Vector3.UnitY, GroundLayer, CloudSight);
        // The floor at the start is ground without a cloud, and a ray that misses gives null; both
        // leave it at the bounce.
        if (below?.Get<ControllerCloud>() is not { } cloud)
            return;
        cloud.PushAnimation();
        // With a delay of 3, a second landing within that time finds the cloud still WEAK and
        // breaks it; a later one finds it NORMAL and only weakens it again.
        if (!cloud.IfWeakState())
        {
            cloud.EnableState(ControllerCloud.State.WEAK, cloudWeakStateDelay);
            return;
        }
        PlayEffect(TSpriteAnimation.cloud_explosion, cloud.Node.Position + 0.5f * Vector3.UnitY, 2);
        cloud.EnableState(ControllerCloud.State.DESTROYED, cloudDestroyedStateDelay);
        ManagerMusic.Play(MusicType.whoosh_1);
    }
}

[FullName("KAVRO.Bramblit.Modules.CloudJump2.RepositoryCloudJump2")]
public sealed class RepositoryCloudJump2() : RepositoryGameLevelBase(level: 10);

[FullName("KAVRO.Modules.CloudJump2.SettingsCloudJump2")]
public sealed class SettingsCloudJump2 : SettingsGameLevelBase;
