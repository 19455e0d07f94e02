/*
 * Sets the shared cloud climb up with wide gaps of 7 and a high jump, and puts the cloud at the
 * flag in place while the strip is laid.
 */
namespace KAVRO.MiniGames.Platformer.CloudJump;

/// <summary>Level 1: high bounces between solid clouds.</summary>
public sealed class ModuleCloudJump1() : ModuleCloudJump(
    new(BacksCount: 9, FirstCloud: 0, CloudGap: 7, CloudsAtStart: 2, LastCloud: 10.24f, StillAtTop: 7, SafeFall: 5),
    CloudBehaviors.AllKinds())
{
    protected override void InitializeInherit()
    {
        Use<RepositoryCloudJump1, SettingsCloudJump1>();
        base.InitializeInherit();
    }

    public override void ShowBacks(bool onlyFirst)
    {
        // When the whole strip is laid, the base call sets playerFinalPositionY, from which the
        // flag's cloud is placed.
        base.ShowBacks(onlyFirst);
        CreateFlagCloud();
    }

    protected override void Bounce() => player.JumpHigh(ModifierForce2D.ForceSide.UP);

    /// <summary>
    /// Whole steps from 2 to 6, or short ones that put signs close together.
    /// </summary>
    protected override float DrawSignGap() => Chance.Happens(40) ? Chance.Int(2, 6) : Chance.Real(0.5f, 2);
}

[FullName("KAVRO.Bramblit.Modules.CloudJump1.RepositoryCloudJump1")]
public sealed class RepositoryCloudJump1() : RepositoryGameLevelBase(level: 1);

[FullName("KAVRO.Modules.CloudJump1.SettingsCloudJump1")]
public sealed class SettingsCloudJump1 : SettingsGameLevelBase;
