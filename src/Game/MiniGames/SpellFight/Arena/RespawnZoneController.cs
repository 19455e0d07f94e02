namespace KAVRO.MiniGames.SpellFight;

/// <summary>Where a team comes back, inside a waypoint of a death match.</summary>
public sealed class RespawnZoneController(int team, float zoneWidth, float zoneLength) : Component
{
    public int GetTeam() => team;
    public float GetZoneWidth() => zoneWidth;
    public float GetZoneLength() => zoneLength;
    public Vector3 GetPosition() => Node.Position;
    public Vector3 GetRandomPosition() => MoveToPoint.RandomInZone(GetPosition(), zoneWidth, zoneLength);
}
