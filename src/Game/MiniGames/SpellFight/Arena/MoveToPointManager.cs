/*
 * Collects the scene's waypoints once, on waking, and answers searches from that list; points that
 * appear later are not in it. The spawn points of the death match are told apart by their object
 * names and kept out of the list.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Knows the waypoints of the scene.</summary>
public sealed class MoveToPointManager : Component
{
    readonly List<MoveToPoint> moveToPoints = [];
    MoveToPoint? deathMatchSpawnsPointPlayer1;
    MoveToPoint? deathMatchSpawnsPointPlayer2;

    protected override void OnWake()
    {
        ObjectReferences.moveToPointManager = this;
        foreach (var point in World.All<MoveToPoint>())
            if (point.Object.Name == "DeathMatchSpawnsPointPlayer1")
                deathMatchSpawnsPointPlayer1 = point;
            else if (point.Object.Name == "DeathMatchSpawnsPointPlayer2")
                deathMatchSpawnsPointPlayer2 = point;
            else if (point.Object.Name != "DeathMatchSpawnsPoint")
                moveToPoints.Add(point);
    }

    public List<MoveToPoint> GetMoveToPoints() => moveToPoints;
    public MoveToPoint? GetMoveToPoint(string name) => moveToPoints.Find(point => point.Object.Name == name);

    /// <summary>
    /// Leaves out the named point, and those for the tutorial or a death match, before it picks.
    /// </summary>
    public MoveToPoint? GetRandomMoveToPoint(string exeptMoveToPointName) => moveToPoints
        .FindAll(point => point.Object.Name != exeptMoveToPointName && !point.isTutorial && !point.isDeathMatchPoint)
        .PickRandom();

    /// <summary>
    /// Any team other than 1 gets the second point.
    /// </summary>
    public MoveToPoint? GetDeathMatchSpawnsPointPlayer(int team) =>
        team == 1 ? deathMatchSpawnsPointPlayer1 : deathMatchSpawnsPointPlayer2;

    /// <summary>The edges belong to it.</summary>
    public static bool IfInZone(Vector3 position, MoveToPoint moveToPoint)
    {
        // Height doesn't count, and the sizes are half widths: with 4 round x = 1.2, the zone runs
        // from -2.8 to 5.2.
        var away = Vector3.Abs(position - moveToPoint.GetPosition());
        return away.X <= moveToPoint.GetZoneWidth() && away.Z <= moveToPoint.GetZoneLength();
    }
}
