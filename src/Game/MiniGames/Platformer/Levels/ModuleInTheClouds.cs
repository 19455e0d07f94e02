namespace KAVRO.MiniGames.Platformer;

/// <summary>An upright level among clouds: the hero faces the player and is steered from side to side.</summary>
public abstract class ModuleInTheClouds(float moveSpeed, CloudBehaviors[] cloudBehaviors) : ModuleGameLevelBase
{
    /// <summary>Hero, clouds and signs keep within so much of the middle.</summary>
    const float Band = 5;

    /// <summary>The first clouds stand still.</summary>
    const int StillClouds = 5;

    /// <summary>The hero glides there after the finish: at the side it would cheer half outside the picture.</summary>
    const float BesideFlag = -0.8f;
    const float GlideSpeed = 6;

    protected readonly Steering steering = new(moveSpeed);
    protected float nextCloudCreateY;
    protected float nextSignCreateY;
    protected int createdCloudIncrementer;

    public override bool IfScreenOrientationHorizontal() => false;

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        player.EnableFrontState();
        player.SetPositionXLimitation(true, firstBackPositionX - Band, firstBackPositionX + Band);
    }

    protected sealed override void UpdateStarted()
    {
        if (!IfLevelCompleted())
        {
            UpdatePlay();
            return;
        }
        var x = ModifierBase.CalculateValue(HeroPlace.X, firstBackPositionX + BesideFlag, GlideSpeed);
        player.Node.LocalPosition = HeroPlace with { X = x };
    }

    /// <summary>Each frame until the finish.</summary>
    protected abstract void UpdatePlay();

    protected float DrawX() => Chance.Real(firstBackPositionX - Band, firstBackPositionX + Band);

    /// <summary>How the next cloud drifts, if it does.</summary>
    protected ModifierChaoticMovement.Settings? GetModifierChaoticMovementSettings() => createdCloudIncrementer < StillClouds
        ? null
        : CloudBehaviors.Pick(cloudBehaviors, createdCloudIncrementer)
            ?.GetSettings(firstBackPositionX - Band, firstBackPositionX + Band, nextCloudCreateY);

    // in the turned picture the lower right button is the left one
    protected override void ListenerControllerRightDownAction() => steering.Press(-Vector3.UnitX);
    protected override void ListenerControllerRightUpAction() => steering.Release(-Vector3.UnitX);
    protected override void ListenerControllerTopRightDownAction() => steering.Press(Vector3.UnitX);
    protected override void ListenerControllerTopRightUpAction() => steering.Release(Vector3.UnitX);
}
