namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// Dodging: of eight spots round the fighter it takes the safest, and plans anew when that is nearly reached.
/// </summary>
/// <param name="moveToPosition">Of equally good spots the nearest to this is taken; with zero, any.</param>
public sealed class EvadeBullets(HumanoidController fighter, Vector3 moveToPosition)
    : MoveTask(MoveTaskType.EVADE_BULLET, fighter)
{
    enum State { FIND_POINT, MOVE_TO_POINT }

    /// <summary>
    /// From the best to the worst: how the step lies to the bolts' course, under a falling ball, or barred.
    /// </summary>
    enum Group { Across, Along, Against, Landing, Blocked }

    const float StepLength = 2;
    const float ArrivalDistance = 0.2f;
    const int StepDonePercent = 75;
    const float RetrySeconds = 0.3f;
    const float ThreatAngle = 89;
    const float ThreatDistance = 8;
    const float AgainstAngle = 95;
    const float AcrossAngle = 30;
    const float LookAhead = 20;

    /// <summary>Seconds by which it must be over a bolt's line before the bolt, or may come after it.</summary>
    const float LeadSeconds = 0.5f;
    const float LagSeconds = 0.15f;

    /// <summary>How far a bolt must fly on before it turns, for the way behind it to be safe.</summary>
    const float SafeRunOut = 4.5f;

    static readonly float[] bearings = [0, 45, 90, 135, -45, -90, -135, 180];

    /// <summary>All fighters plan in turn on the same list.</summary>
    static readonly List<Spot> spots = [];

    readonly KAVRO_Timer findPointRepeatTimer = new();
    State state;

    /// <param name="Angle">The largest between the step and the course of a bolt.</param>
    /// <param name="FallBulletDist">Squared, from the last ball that will land on it.</param>
    record struct Spot(Vector3 Position, bool IsBlocked, float Angle = 0, float? FallBulletDist = null, bool IsCrossed = false)
    {
        public readonly Group Group =>
            FallBulletDist != null ? Group.Landing
            : IsBlocked || IsCrossed ? Group.Blocked
            : Angle > AgainstAngle ? Group.Against
            : Angle > AcrossAngle ? Group.Across
            : Group.Along;
    }

    public Vector3 GetMoveToPosition() => moveToPosition;

    public void MainBulletMoveVectorChangeAction(MainBullet bullet)
    {
        if (bullet.IfComesFor(humanoidController))
            state = State.FIND_POINT;
    }

    public override void Update()
    {
        if (state == State.MOVE_TO_POINT)
        {
            if (humanoidController.IfMoveToFinished() || humanoidController.DistanceTraveledPercent() > StepDonePercent)
                state = State.FIND_POINT;
            return;
        }
        if (!findPointRepeatTimer.IfReady())
            return;
        ListSpots();
        if (Choose(isThreatened: ScoreBullets()) is { } spot)
        {
            humanoidController.MoveTo(spot, ArrivalDistance);
            state = State.MOVE_TO_POINT;
        }
        else
            findPointRepeatTimer.Wait(RetrySeconds);
    }

    void ListSpots()
    {
        spots.Clear();
        var waypoint = humanoidController.GetHumanoidAi().GetCurrentMoveToPoint();
        foreach (var bearing in bearings)
        {
            var step = humanoidController.Node.Forward.ModifyAngle(bearing, Vector3.UnitY) * StepLength;
            var place = humanoidController.GetPosition() + step;
            if (IfMoveToPointAvailable(place))
                spots.Add(new(place, IsBlocked: waypoint != null && !MoveToPointManager.IfInZone(place, waypoint)));
        }
    }

    bool ScoreBullets()
    {
        var isThreatened = false;
        foreach (var bullet in ObjectReferences.bulletsManagerSettings.GetBulletControllers())
        {
            if (!IfThreatens(bullet))
                continue;
            isThreatened = true;
            for (var i = 0; i < spots.Count; i++)
                spots[i] = bullet is FallBullet ball ? Score(spots[i], ball) : Score(spots[i], (MainBullet)bullet);
        }
        return isThreatened;
    }

    bool IfThreatens(BulletController bullet)
    {
        if (bullet is FallBullet ball)
            return ball.IfHarmful();
        var toFighter = humanoidController.GetPosition() - bullet.GetPosition();
        return bullet.GetTarget() == humanoidController
            && toFighter.Length() <= ThreatDistance
            && bullet.GetMoveVector().AngleTo(toFighter) <= ThreatAngle;
    }

    static Spot Score(Spot spot, FallBullet ball) =>
        Vector3.DistanceSquared(ball.GetTargetPosition(), spot.Position) is var away && away < ball.GetSqrRadius()
            ? spot with { FallBulletDist = away }
            : spot;

    Spot Score(Spot spot, MainBullet bolt)
    {
        if (spot.IsCrossed)
            return spot;
        var heading = (spot.Position - humanoidController.GetPosition()).Unit();
        return spot with
        {
            Angle = Math.Max(spot.Angle, bolt.GetMoveVector().AngleTo(heading)),
            IsCrossed = Crossing(heading, bolt) is { } crossing && !IfSafeToCross(crossing, bolt),
        };
    }

    /// <summary>Where the fighter's way, from one unit on, meets the bolt's line.</summary>
    Vector3? Crossing(Vector3 heading, MainBullet bolt)
    {
        var start = (humanoidController.GetPosition() + heading) with { Y = 1 };
        var course = bolt.GetMoveVector();
        var skew = Vector3.Cross(heading, course).Y;
        if (MathF.Abs(skew) < 1e-5f)
            return null;
        var along = Vector3.Cross(bolt.GetPosition() - start, course).Y / skew;
        return along is >= 0 and <= LookAhead ? start + heading.Level() * along : null;
    }

    bool IfSafeToCross(Vector3 crossing, MainBullet bolt)
    {
        var boltTime = Vector3.Distance(bolt.GetPosition(), crossing) / bolt.GetMoveSpeed();
        var ownTime = Vector3.Distance(humanoidController.GetPosition(), crossing) / humanoidController.GetMoveSpeed();
        return ownTime < boltTime
            ? ownTime + LeadSeconds < boltTime
            : boltTime < ownTime - LagSeconds
                && (bolt.GetChangeTrajectoryleftTime() - boltTime) * bolt.GetMoveSpeed() > SafeRunOut;
    }

    /// <summary>The best of the best group; the first of equals.</summary>
    Vector3? Choose(bool isThreatened)
    {
        Vector3? best = null;
        var bestRank = (Group.Blocked, float.PositiveInfinity);
        foreach (var spot in spots)
        {
            var group = isThreatened ? spot.Group : Group.Along;
            var rank = (group, Cost(spot, group));
            if (rank.CompareTo(bestRank) >= 0)
                continue;
            best = spot.Position;
            bestRank = rank;
        }
        return best;
    }

    float Cost(Spot spot, Group group) => group switch
    {
        Group.Against => spot.Angle,
        Group.Landing => -spot.FallBulletDist.GetValueOrDefault(),
        Group.Blocked => 0,
        _ when moveToPosition == Vector3.Zero => Chance.Real(0, 1),
        _ => Vector3.DistanceSquared(spot.Position, moveToPosition),
    };
}
