namespace KAVRO.MiniGames.SpellFight;

/// <summary>A waypoint with a zone round it, and those that may follow it.</summary>
/// <param name="zoneWidth">Half of the zone along x; the length is half of it along z.</param>
public sealed class MoveToPoint(float zoneWidth, float zoneLength) : Component
{
    /// <summary>Who comes from the one doesn't go on to the others.</summary>
    public sealed record RandomMoveToPointCondition(MoveToPoint prevMoveToPoint, MoveToPoint[] blockMoveToPoints);

    public enum MoveToPointActionTypes { WAIT, FIGHT, RUN, SUPPORT }

    public sealed record MoveToPointAction(MoveToPointActionTypes moveToPointActionType, MoveToPoint[] moveToPoints);

    static readonly List<MoveToPoint> open = [];

    public MoveToPoint[] nextMoveToPoints = [];
    public RandomMoveToPointCondition[] randomMoveToPointCondition = [];
    public bool isDeathMatchPoint;
    public bool isTutorial;

    // what a layout may note; no fighter heeds it
    public MoveToPointAction[] moveToPointActions = [];
    public int startBridgeCount;
    public bool isBridgesLoop;
    List<RespawnZoneController> respawnZoneControllers = [];
    int id;
    bool isLocked;

    protected override void OnWake()
    {
        if (isDeathMatchPoint)
            respawnZoneControllers = Object.AllBelow<RespawnZoneController>();
        id = int.TryParse(Object.Name.Replace("Point", ""), out var number) ? number : -1;
    }

    public int GetId() => id;
    public Vector3 GetPosition() => Node.Position;
    public float GetZoneWidth() => zoneWidth;
    public float GetZoneLength() => zoneLength;
    public bool IfDeathMatchPoint() => isDeathMatchPoint;

    /// <summary>Those who come to a locked one stay, and patrol its zone.</summary>
    public void Lock() => isLocked = true;
    public void Unlock() => isLocked = false;
    public void RemoveLock() => Unlock();
    public bool IfLocked() => isLocked;

    /// <summary>Back only when there is no other way.</summary>
    public MoveToPoint? GetNextRandomMoveToPoint(MoveToPoint? prevMoveToPoint)
    {
        open.AddRange(nextMoveToPoints);
        if (prevMoveToPoint != null)
            open.Remove(prevMoveToPoint);
        foreach (var condition in randomMoveToPointCondition)
            if (condition.prevMoveToPoint == prevMoveToPoint)
                foreach (var blocked in condition.blockMoveToPoints)
                    open.Remove(blocked);
        var next = open.Count > 0 ? Chance.Of(open) : nextMoveToPoints.FirstOrDefault();
        open.Clear();
        return next;
    }

    public Vector3 GetRandomPosition(int team) =>
        respawnZoneControllers.Find(zone => zone.GetTeam() == team)?.GetRandomPosition()
        ?? RandomInZone(GetPosition(), zoneWidth, zoneLength);

    public static Vector3 RandomInZone(Vector3 centre, float zoneWidth, float zoneLength) =>
        centre + new Vector3(Chance.Real(-zoneWidth, zoneWidth), 0, Chance.Real(-zoneLength, zoneLength));
}
