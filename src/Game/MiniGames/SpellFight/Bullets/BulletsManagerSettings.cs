namespace KAVRO.MiniGames.SpellFight;

/// <summary>The balls in flight.</summary>
public sealed class BulletsManagerSettings : Component
{
    /// <summary>A fighter so near, and so little off its course, draws a bolt away from a nearer target.</summary>
    const float SqrLureReach = 50;
    const float LureAngle = 50;

    readonly List<BulletController> bulletControllers = [];

    protected override void OnWake() => ObjectReferences.bulletsManagerSettings = this;

    public List<BulletController> GetBulletControllers() => bulletControllers;
    public void AddBulletController(BulletController bullet) => bulletControllers.Add(bullet);
    public void RemoveBulletController(BulletController bullet) => bulletControllers.Remove(bullet);

    /// <summary>Seconds until the ball could be at the fighter.</summary>
    public static float BulletControllerInteractionTime(HumanoidController fighter, BulletController bullet) =>
        Vector3.Distance(fighter.GetPosition(), bullet.GetPosition()) / bullet.GetMoveSpeed();

    /// <summary>Whom a bolt goes for after a miss: anybody, of either side.</summary>
    public static HumanoidController? ChangeTarget(HumanoidController? currentTarget, BulletController bullet)
    {
        var from = bullet.GetPosition();
        HumanoidController? nearest = null;
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAllActiveHumanoidControllers())
            if (fighter != currentTarget && (nearest == null || fighter.SqrDistanceTo(from) < nearest.SqrDistanceTo(from)))
                nearest = fighter;
        if (currentTarget == null || nearest == null)
            return nearest ?? currentTarget;
        var sqrDistance = nearest.SqrDistanceTo(from);
        var isInTheWay = sqrDistance < SqrLureReach
            && bullet.GetMoveVector().AngleTo((nearest.GetPosition() - from).Level()) < LureAngle;
        return isInTheWay || sqrDistance < currentTarget.SqrDistanceTo(from) ? nearest : currentTarget;
    }
}
