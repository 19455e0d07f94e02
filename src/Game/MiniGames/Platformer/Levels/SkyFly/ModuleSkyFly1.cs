/*
 * Runs a flight to the right in which the two buttons steer the hero up and down instead of
 * sideways. ActivateInherit lifts the hero and switches off gravity and snapping, and StartGame
 * then limits the height. Balloons and signs are created at random heights around the middle, and
 * a balloon that is hit bursts and hurts the hero. Once the level is completed, steering gives way
 * to a glide back to the starting height.
 */
namespace KAVRO.MiniGames.Platformer.SkyFly;

/// <summary>Level 11: a flight between balloons, steered up and down.</summary>
public sealed class ModuleSkyFly1() : ModuleToTheRight(backsCount: 17, cameraLead: 1)
{
    /// <summary>
    /// Balloons and signs come so far above and below the middle, and a balloon drifts so far to either side.
    /// </summary>
    const float Spread = 3;
    const float Lift = 2;
    /// <summary>
    /// Both limits count from the middle of the background, and the room is uneven: 4.3 down but
    /// only 1.6 up. Balloons and signs can therefore appear above the highest place the hero
    /// reaches.
    /// </summary>
    const float Lowest = -4.3f;
    const float Highest = 1.6f;
    const float BalloonLife = 11;
    const float SignLife = 9;
    const float LeastDriftSpeed = 0.5f;
    const float MoveSpeed = 5;
    const float SettleEase = 0.1f;

    readonly Steering steering = new(MoveSpeed);
    readonly CloudBehaviors[] balloonsBehaviors = CloudBehaviors.AllKinds();
    ManagerBalloons managerBalloons;
    float startHeight;

    protected override void InitializeInherit()
    {
        Use<RepositorySkyFly1, SettingsSkyFly1>();
        managerBalloons = GetLevelManager<ManagerBalloons>();
        base.InitializeInherit();
    }

    public override float GetAddCoinsMultiplier() => 0.37f;

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        player.EnableFlySideState();
        player.Node.LocalPosition += Lift * Vector3.UnitY;
        // Read after the lift, so that SettleInView returns to the flying height and not to the
        // ground.
        startHeight = HeroPlace.Y;
        player.SetSnapToGround(false);
        // With neither gravity nor snapping, the height changes only by steering.
        player.SetGravity(ModifierForce2D.ForceSide.NONE);
    }

    public override void StartGame()
    {
        base.StartGame();
        player.SetPositionYLimitation(true, firstBackPositionY + Lowest, firstBackPositionY + Highest);
    }

    protected override void UpdateStarted()
    {
        if (IfLevelCompleted())
            SettleInView();
        else
            steering.Move(player.Node);
        base.UpdateStarted();
    }

    /// <summary>As it came it would cheer with its head above the picture, or in the sea.</summary>
    void SettleInView()
    {
        // The aim is a tenth of the way that is left, so the glide slows towards its end. From 4
        // towards 2 the next aim is 3.8.
        var height = float.Lerp(HeroPlace.Y, startHeight, SettleEase);
        player.Node.LocalPosition = HeroPlace with { Y = ModifierBase.CalculateValue(HeroPlace.Y, height, MoveSpeed) };
    }

    protected override float CreateObstacle()
    {
        var place = new Vector3(nextObstacleCreateX, DrawY(), 0);
        var balloon = managerBalloons.GetControllerBalloons(place);
        // If no behaviour is picked the settings are null, and the balloon just bobs.
        balloon.EnableMove(GetModifierChaoticMovementSettings(place));
        balloon.Destroy(BalloonLife);
        return Chance.Real(10, 17);
    }

    /// <summary>Every way to drift is open from the first balloon on.</summary>
    ModifierChaoticMovement.Settings? GetModifierChaoticMovementSettings(Vector3 place) =>
        CloudBehaviors.Pick(balloonsBehaviors, int.MaxValue)
            ?.GetSettings(place.X - Spread, place.X + Spread, place.Y, LeastDriftSpeed);

    /// <summary>
    /// The counter goes up before it is used, so each new sign is drawn over the one before. That
    /// matters because the gaps are only 1 to 3 wide.
    /// </summary>
    protected override void CreateSign() =>
        PutSign(nextSignCreateX, DrawY(), SignLife).SetSortingOrder(++signOrderIncrementer);
    protected override float DrawSignGap() => Chance.Real(1, 3);

    float DrawY() => firstBackPositionY + Chance.Real(-Spread, Spread);

    protected override void Finish()
    {
        // The base goes first, so that the flying state set below is the one that stays.
        base.Finish();
        // there is nothing to stand on
        player.EnableFlySideState();
    }

    /// <summary>
    /// Right means up and left means down. Each release has to name the same direction as its
    /// press, or the steering would keep the wrong one.
    /// </summary>
    protected override void ListenerControllerRightDownAction() => steering.Press(Vector3.UnitY);
    protected override void ListenerControllerRightUpAction() => steering.Release(Vector3.UnitY);
    protected override void ListenerControllerLeftDownAction() => steering.Press(-Vector3.UnitY);
    protected override void ListenerControllerLeftUpAction() => steering.Release(-Vector3.UnitY);

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // The balloon stays in the scene while it bursts, so a second touch in that time is
        // ignored.
        if (controller is not ControllerBalloons balloon || balloon.IfInExplosionState())
            return;
        balloon.AnimationExplosion();
        ManagerMusic.Play(MusicType.balloon_explosion);
        HurtPlayer();
    }
}

[FullName("KAVRO.Bramblit.Modules.SkyFly1.RepositorySkyFly1")]
public sealed class RepositorySkyFly1() : RepositoryGameLevelBase(level: 11);

[FullName("KAVRO.Modules.SkyFly1.SettingsSkyFly1")]
public sealed class SettingsSkyFly1() : SettingsGameLevelBase(cameraOffsetY: 0);
