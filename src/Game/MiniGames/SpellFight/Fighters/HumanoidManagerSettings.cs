/*
 * Keeps the fighters in lists by team, by presence on the field and by having ever been added, and
 * answers who is near whom. AddHumanoid enters a fighter in all three; RemoveHumanoid takes it out
 * of the first two, so the last still finds the dead and the pooled. Some queries return the live
 * lists and others build new ones, which decides whether a caller may add or remove fighters while
 * it loops.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The registry of fighters, and their templates.</summary>
public sealed class HumanoidManagerSettings : Component
{
    const int Teams = 4;

    /// <summary>
    /// Team 1 is at index 0 and team 4 at index 3. A number outside 1 to 4 is led to index 2, the
    /// list of team 3.
    /// </summary>
    readonly List<HumanoidController>[] teams = [[], [], [], []];
    readonly List<HumanoidController> allActiveHumanoidControllers = [];
    readonly List<HumanoidController> allHumanoidControllers = [];
    int humanoidIncrementer;

    public readonly HumanoidController botPrefab = Template.Of(() => BotController.Build(isGeneral: false));
    public readonly HumanoidController bioRobotPrefab = Template.Of(() => BotController.Build(isGeneral: true));
    public readonly HumanoidController robotPrefab = Template.Of(RobotController.Build);
    public readonly HumanoidController robotSupportPrefab = Template.Of(RobotSupportController.Build);

    protected override void OnWake() => ObjectReferences.humanoidManagerSettings = this;

    public void AddHumanoid(int team, HumanoidController humanoid) =>
        AddHumanoid(team, humanoid, $"HC_{++humanoidIncrementer}");

    /// <summary>
    /// Expects a fighter that isn't on the field: only the list of all is checked for duplicates,
    /// so adding one twice without RemoveHumanoid would list it twice in its team and among the
    /// active.
    /// </summary>
    public void AddHumanoid(int team, HumanoidController humanoid, string name)
    {
        GetAlliesTeamList(team).Add(humanoid);
        allActiveHumanoidControllers.Add(humanoid);
        if (!allHumanoidControllers.Contains(humanoid))
            allHumanoidControllers.Add(humanoid);
        humanoid.Object.Name = name;
        humanoid.SetTeam(team);
    }

    public void RemoveHumanoid(HumanoidController humanoid)
    {
        // Searches each team rather than trusting GetTeam, as SetTeam can change the number
        // without moving the fighter between lists.
        foreach (var team in teams)
            team.Remove(humanoid);
        allActiveHumanoidControllers.Remove(humanoid);
    }

    // --- those on the field

    public List<HumanoidController> GetAllActiveHumanoidControllers() => allActiveHumanoidControllers;

    /// <summary>For whatever may kill: the dead leave the list at once, and their replacements join it.</summary>
    public Backwards ActiveFromLast() => new(allActiveHumanoidControllers);

    /// <summary>The list itself.</summary>
    public List<HumanoidController> GetAlliesTeamList(int team) => teams[team is >= 1 and <= Teams ? team - 1 : 2];

    /// <summary>
    /// A new list. The current fighter passes by identity, so it is included even at a closeThan of
    /// 0.
    /// </summary>
    public List<HumanoidController> GetAlliesTeamList(int team, HumanoidController current, float closeThan) =>
        GetAlliesTeamList(team).FindAll(ally => ally == current || IfNear(ally, current, closeThan));

    /// <summary>
    /// A new list too, so fighters may leave the field while a caller goes through it. For team 2
    /// it holds teams 1, 3 and 4 in that order; for a number outside 1 to 4 it is empty.
    /// </summary>
    public List<HumanoidController> GetOppositeTeamList(int team)
    {
        var others = new List<HumanoidController>();
        for (var other = 1; other <= Teams && team is >= 1 and <= Teams; other++)
            if (other != team)
                others.AddRange(GetAlliesTeamList(other));
        return others;
    }

    public List<HumanoidController> GetOppositeTeamList(int team, HumanoidController current, float closeThan) =>
        GetOppositeTeamList(team).FindAll(enemy => IfNear(enemy, current, closeThan));

    static bool IfNear(HumanoidController one, HumanoidController other, float distance) =>
        one.GetPosition().IfCloserToTargetThan(other.GetPosition(), distance);

    /// <summary>
    /// Null when no enemy is on the field, as MinBy gives null for an empty list of objects.
    /// </summary>
    public HumanoidController? FindClosestTarget(HumanoidController humanoid) =>
        GetOppositeTeamList(humanoid.GetTeam()).MinBy(enemy => enemy.SqrDistanceTo(humanoid.GetPosition()));

    /// <summary>
    /// Has no exclusions: asked with a fighter's own position, it can return that same fighter.
    /// </summary>
    public HumanoidController? FindClosestHumanoid(Vector3 position) =>
        allActiveHumanoidControllers.MinBy(fighter => fighter.SqrDistanceTo(position));

    /// <summary>Of two that are equally near, the one that came later.</summary>
    public HumanoidController? FindClosest(Vector3 position, float sqrReach, Predicate<HumanoidController> which)
    {
        HumanoidController? closest = null;
        foreach (var fighter in ActiveFromLast())
        {
            // The reach shrinks to the best found so far. With 25 to begin with, a fighter at 16
            // is taken and lowers it to 16, then one at 9 replaces it. An equal distance is passed
            // over, and the predicate is asked only about the nearer ones.
            if (fighter.SqrDistanceTo(position) >= sqrReach || !which(fighter))
                continue;
            closest = fighter;
            sqrReach = fighter.SqrDistanceTo(position);
        }
        return closest;
    }

    // --- all that ever were, the dead and the pooled too

    public List<HumanoidController> GetAllHumanoidControllers() => allHumanoidControllers;

    /// <summary>
    /// Goes by the number the fighter carries, which a pooled one keeps from its last life until it
    /// is added again.
    /// </summary>
    public List<HumanoidController> GetAllAlliesHumanoidControllers(int team) =>
        allHumanoidControllers.FindAll(fighter => fighter.GetTeam() == team);

    public List<HumanoidController> GetAllOppositeHumanoidControllers(int team) =>
        allHumanoidControllers.FindAll(fighter => fighter.GetTeam() != team);

    /// <summary>Walks a list by index from its end, so the present one may leave it.</summary>
    public struct Backwards(List<HumanoidController> fighters)
    {
        int index = fighters.Count;

        public readonly HumanoidController Current => fighters[index];
        /// <summary>
        /// A copy of the struct, so each loop counts down its own index.
        /// </summary>
        public readonly Backwards GetEnumerator() => this;
        /// <summary>
        /// Of 5 fighters the one at 4 comes first. If it leaves, the next index is min(4, 4) - 1 =
        /// 3; if two leave, min(4, 3) - 1 = 2, still inside the list. A replacement added at the
        /// end lies behind the index and isn't visited.
        /// </summary>
        public bool MoveNext() => (index = Math.Min(index, fighters.Count) - 1) >= 0;
    }
}
