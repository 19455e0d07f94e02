namespace KAVRO.MiniGames.SpellFight;

/// <summary>The numbers of the seven balls. A shield of a half takes half of every damage.</summary>
public sealed class BulletsSettings : Component
{
    /// <param name="damage">Before the thrower's strength.</param>
    /// <param name="changeTrajectoryDelay">Seconds until it stops and aims again.</param>
    public sealed record Ball(float lifeTime, int moveSpeed, int damage, float changeTrajectoryDelay);

    /// <param name="damage">In the middle; for the heal ball, what it heals there.</param>
    public sealed record BallFall(float lifeTime, int moveSpeed, int damage, int sqrRadius);

    public readonly Ball fireBall = Numbers.FireBall;
    public readonly Ball iceBall = Numbers.IceBall;
    public readonly Ball poisonBall = Numbers.PoisonBall;
    public readonly BallFall fireBallFall = Numbers.FireBallFall;
    public readonly BallFall iceBallFall = Numbers.IceBallFall;
    public readonly BallFall poisonBallFall = Numbers.PoisonBallFall;
    public readonly BallFall healBallFall = Numbers.HealBallFall;

    protected override void OnWake() => ObjectReferences.bulletsSettings = this;
}
