namespace KAVRO.MiniGames.SpellFight;

/// <summary>The balls that a fighter is afraid of: fire bolts that come for it, and what is about to land on it.</summary>
public sealed class BotAiMonitorBullets(HumanoidController humanoidController)
{
    readonly List<BulletController> attaksMe = [];

    /// <summary>The list is good until the next call.</summary>
    public List<BulletController> MonitorBullets()
    {
        attaksMe.Clear();
        foreach (var bullet in ObjectReferences.bulletsManagerSettings.GetBulletControllers())
            if (IfAttaksMe(bullet))
                attaksMe.Add(bullet);
        return attaksMe;
    }

    bool IfAttaksMe(BulletController bullet) => bullet switch
    {
        MainBulletFire bolt => bolt.IfComesFor(humanoidController),
        FallBullet ball => ball.IfHarmful() && humanoidController.SqrDistanceTo(ball.GetTargetPosition()) < ball.GetSqrRadius(),
        _ => false,
    };
}
