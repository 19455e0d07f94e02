/*
 * Keeps two lists for one fighter, its enemies and its allies, and answers questions about the
 * closest or the kind of enemy. Update refills both from the team lists, and the queries read only
 * what it recorded, so they are as old as the last Update. Distances are compared squared
 * throughout.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Another fighter, as it was seen at the last decision.</summary>
/// <param name="angle">Degrees off the way that the watcher looked.</param>
public readonly record struct HumanoidInfoHolder(HumanoidController humanoidController, Vector3 diffVector, float angle)
{
    public float sqrMagnitude => diffVector.LengthSquared();
}

/// <summary>Friends and foes on a fighter's own floor.</summary>
public sealed class BotAiMonitorHumanoids(HumanoidController humanoidController)
{
    /// <summary>
    /// Fighters whose heights differ by this much or more are left out.
    /// </summary>
    const float SameFloor = 1;
    /// <summary>
    /// Squared, so about 7.7 units.
    /// </summary>
    const float SqrRunModeReach = 60;

    readonly List<HumanoidInfoHolder> targetsContainer = [];
    readonly List<HumanoidInfoHolder> alliesContainer = [];

    /// <summary>
    /// This is the live list, which the next Update clears and refills; the filtered queries below
    /// return new lists instead.
    /// </summary>
    public List<HumanoidInfoHolder> GetTargetsContainer() => targetsContainer;
    public List<HumanoidInfoHolder> GetAlliesContainer() => alliesContainer;

    public List<HumanoidInfoHolder> GetTargetInfoHolders(GameObjectType kind) =>
        targetsContainer.FindAll(enemy => enemy.humanoidController.GetGameObjectType() == kind);

    public List<HumanoidInfoHolder> GetBotTargetInfoHolders() =>
        targetsContainer.FindAll(enemy => enemy.humanoidController.GetGameObjectType().IsBot());

    public void Update()
    {
        var teams = ObjectReferences.teamsManagerSettings;
        RecordHumanoids(teams.GetOppositeTeamList(humanoidController.GetTeamType()), targetsContainer);
        RecordHumanoids(teams.GetAlliesTeamList(humanoidController.GetTeamType()), alliesContainer);
    }

    void RecordHumanoids(List<ITeam> side, List<HumanoidInfoHolder> into)
    {
        into.Clear();
        foreach (var member in side)
        {
            // The fighter may be found in its own team's list and must not count as its own ally.
            if (member is not HumanoidController other || other == humanoidController)
                continue;
            var diffVector = other.GetPosition() - humanoidController.GetPosition();
            if (MathF.Abs(diffVector.Y) < SameFloor)
                into.Add(new(other, diffVector, humanoidController.Node.Forward.AngleTo(diffVector)));
        }
    }

    public HumanoidInfoHolder? GetClosestTarget()
    {
        // Stays null when no enemy is recorded. The strict comparison keeps the first of two that
        // are equally near.
        HumanoidInfoHolder? closest = null;
        foreach (var enemy in targetsContainer)
            if (closest == null || enemy.sqrMagnitude < closest.Value.sqrMagnitude)
                closest = enemy;
        return closest;
    }

    /// <summary>One that is worth breaking off a run for.</summary>
    public HumanoidInfoHolder? GetClosestTargetForRunMode() =>
        GetClosestTarget() is { sqrMagnitude: <= SqrRunModeReach } closest ? closest : null;
}
