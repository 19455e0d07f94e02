using KAVRO.Events;
using KAVRO.Events.Balloons;
using KAVRO.Framework;
using Balloon = KAVRO.Events.Balloons.ControllerEventBalloonsBalloon;
using Bullet = KAVRO.Events.Balloons.ControllerEventBalloonsBullet;
using Gun = KAVRO.Events.Balloons.ControllerEventBalloonsGun;

namespace KAVRO.Play;

/// <summary>
/// Leads his targets, and waits a moment if a better shot is coming. He knows a balloon's swing once he has seen it turn.
/// The careless one fires whenever he can.
/// </summary>
[Skill(SkillLayer.Game)]
sealed class BalloonsSkill() : EventSkill(TEvent.Balloons)
{
    /// <summary>Seconds: how far he looks ahead for a better shot, and in what steps he follows a ball.</summary>
    const float Patience = 1.2f;
    const float Glance = 0.08f;
    const float LongestFlight = 2.4f;

    /// <summary>How many balloons a second of waiting must be worth.</summary>
    const float WaitingCost = 0.55f;

    /// <summary>He aims well inside a balloon, to allow for his hand.</summary>
    const float SureHit = 0.75f * (Balloon.Radius + Bullet.Radius);

    /// <summary>Which way each balloon swings, and when he saw it turn.</summary>
    readonly Dictionary<Balloon, (float SpeedX, double? Turned)> swings = [];

    /// <summary>Those that a ball is on its way to, and until when.</summary>
    readonly Dictionary<Balloon, double> doomed = [];

    public override void Steer()
    {
        var seen = Eyes.All<Balloon>().FindAll(balloon => balloon.IfAlive());
        foreach (var gone in swings.Keys.Except(seen).ToArray())
            swings.Remove(gone);
        foreach (var balloon in seen)
            if (!swings.TryGetValue(balloon, out var swing))
                swings[balloon] = (balloon.Velocity.X, null);
            else if (swing.SpeedX != balloon.Velocity.X)
                swings[balloon] = (balloon.Velocity.X, Clock.Now);
    }

    public override void Play()
    {
        var guns = World.All<Gun>();
        var hasTwoButtons = Home.GameEngine.GetModuleEvent()?.GetLevel() is 1 or 6;
        if (!hasTwoButtons)
            Consider("buttonShoot1", KeyName.Right, guns);
        else if (!Consider("buttonShoot1", KeyName.Right, guns.FindAll(gun => gun.GetGunIndex() == 1)))
            Consider("buttonShoot2", KeyName.Left, guns.FindAll(gun => gun.GetGunIndex() == 2));
    }

    bool Consider(string button, KeyName key, List<Gun> guns)
    {
        if (Eyes.Find(button)?.Object.Get<ButtonController>()?.IfActive() != true)
            return false;
        if (!Hands.IsCareless)
        {
            var hits = Hits(guns, Hands.Delay);
            if (hits.Count == 0)
                return false;
            for (var wait = Glance; wait < Patience; wait += Glance)
                if (Hits(guns, Hands.Delay + wait).Count - wait * WaitingCost > hits.Count)
                    return false;
            foreach (var balloon in hits)
                doomed[balloon] = Clock.Now + LongestFlight;
        }
        Hands.Press(key);
        Hands.Rest(Hands.Delay + Glance);
        return true;
    }

    /// <summary>What would pop if the guns were fired in so many seconds.</summary>
    HashSet<Balloon> Hits(List<Gun> guns, float seconds)
    {
        var targets = swings.Keys.Where(balloon => doomed.GetValueOrDefault(balloon) <= Clock.Now).ToList();
        var hits = new HashSet<Balloon>();
        foreach (var gun in guns)
        {
            var from = Finder.PixelOf(gun.Node);
            var way = Aim(gun, seconds);
            for (var flown = 0f; flown < LongestFlight; flown += Glance)
            {
                var time = seconds + flown;
                var ball = from + way * (Bullet.LoadedY + Bullet.moveSpeed * flown);
                if (targets.Find(one => !hits.Contains(one) && Vector2.Distance(Ahead(one, time), ball) < SureHit) is not { } hit)
                    continue;
                hits.Add(hit);
                if (hit.GetBalloonType() == Balloon.BalloonType.Explosion)
                    hits.UnionWith(targets.Where(one => Vector2.Distance(Ahead(one, time), ball) < Numbers.BombReach));
                if (hit.GetBalloonType() != Balloon.BalloonType.Default)
                    break;
            }
        }
        return hits;
    }

    static Vector2 Aim(Gun gun, float seconds)
    {
        var angle = Rebound(gun.GetAngle() + gun.AngleSpeed * seconds, Gun.WidestAngle);
        var mount = Vector3.Transform(Vector3.UnitY, gun.Node.Parent!.Rotation);
        return Vector2.Transform(mount.AsVector2(), Matrix3x2.CreateRotation(float.DegreesToRadians(angle)));
    }

    Vector2 Ahead(Balloon balloon, float seconds)
    {
        const float half = Balloon.changeOscillationSideDelay / 2;
        var since = (float)(Clock.Now - swings[balloon].Turned ?? half);
        var swung = Rebound(since - half + seconds, half) - (since - half);
        return Finder.PixelOf(balloon.Node) + balloon.Velocity * new Vector2(swung, seconds);
    }
}
