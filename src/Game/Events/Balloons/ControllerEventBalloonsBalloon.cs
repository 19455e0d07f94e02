/*
 * Moves a balloon down in a zigzag and reports the shot that hits it. Velocity is worked out from
 * the current side, which MovedInherit turns round by a timer; what follows a hit is left to those
 * who listen to OnBalloonCollisionAction.
 */
namespace KAVRO.Events.Balloons;

/// <summary>Sinks, swaying from side to side, until a ball meets it.</summary>
public partial class ControllerEventBalloonsBalloon : ControllerEventTarget, IContact
{
    public enum BalloonType { Default, Absorb, Explosion }

    public const float Radius = 70;
    public const float changeOscillationSideDelay = 1.5f;
    const float oscillationSpeed = 100;
    const float fallSpeed = 300;

    /// <summary>
    /// 1 drifts towards lower x, -1 towards higher. Until InitializeInherit draws one it is 0,
    /// which means no sway.
    /// </summary>
    int oscillationSide;
    float changeOscillationSideTimer = changeOscillationSideDelay;

    public event Action<ControllerEventBalloonsBalloon, ControllerEventBalloonsBullet>? OnBalloonCollisionAction;

    public override Vector2 Velocity => new(-oscillationSpeed * oscillationSide, -fallSpeed);
    protected override float LostY => -2400;

    public virtual BalloonType GetBalloonType() => BalloonType.Default;

    protected override void InitializeInherit() => oscillationSide = Chance.Int(2) == 0 ? 1 : -1;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // Special balloons keep the look they were built with; a plain one draws a new look each
        // time it is enabled.
        if (GetBalloonType() == BalloonType.Default)
            Wear(Chance.Of(BalloonPictures.Plain));
    }

    protected override void MovedInherit()
    {
        changeOscillationSideTimer -= Clock.Delta;
        if (changeOscillationSideTimer > 0)
            return;
        // At 100 a second and 1.5 seconds a side, each swing covers about 150.
        oscillationSide = -oscillationSide;
        changeOscillationSideTimer = changeOscillationSideDelay;
    }

    public void OnContact(Collider other)
    {
        // Passes over dead balloons, other objects and bullets not yet shot.
        if (isAlive && other.Object.Get<ControllerEventBalloonsBullet>() is { } bullet && bullet.IfShot())
            OnBalloonCollisionAction?.Invoke(this, bullet);
    }
}
