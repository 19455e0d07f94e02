/*
 * Keeps one list of members for each side and tells which list is a side's own and which its
 * opponents'. Adding and removing both go through ProcessObject, which picks the list by team
 * type. OnWake puts the component into ObjectReferences, from where the rest of the fight can
 * reach it.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Who is on the field for each side.</summary>
public sealed class TeamsManagerSettings : Component
{
    public enum ObjectAction { ADD, REMOVE }

    readonly List<ITeam> team1 = [];
    readonly List<ITeam> team2 = [];

    protected override void OnWake() => ObjectReferences.teamsManagerSettings = this;

    public void ProcessObject(TeamType teamType, ITeam iTeamObject, ObjectAction objectAction)
    {
        // This is the stored list itself, so the change below is what later callers see. Adding a
        // member twice leaves one entry, and removing an absent one changes nothing.
        var team = GetAlliesTeamList(teamType);
        if (objectAction == ObjectAction.REMOVE)
            team.Remove(iTeamObject);
        else if (!team.Contains(iTeamObject))
            team.Add(iTeamObject);
    }

    public void AddObject(TeamType teamType, ITeam iTeamObject) =>
        ProcessObject(teamType, iTeamObject, ObjectAction.ADD);

    public void RemoveObject(TeamType teamType, ITeam iTeamObject) =>
        ProcessObject(teamType, iTeamObject, ObjectAction.REMOVE);

    /// <summary>
    /// The live list is handed out, not a copy: a caller that loops over it must not add or remove
    /// members meanwhile. Another team type gets a new empty list, tied to neither side.
    /// </summary>
    public List<ITeam> GetAlliesTeamList(TeamType teamType) => teamType switch
    {
        TeamType.TEAM_1 => team1,
        TeamType.TEAM_2 => team2,
        _ => [],
    };

    public List<ITeam> GetOppositeTeamList(TeamType teamType) => teamType switch
    {
        TeamType.TEAM_1 => team2,
        TeamType.TEAM_2 => team1,
        _ => [],
    };
}
