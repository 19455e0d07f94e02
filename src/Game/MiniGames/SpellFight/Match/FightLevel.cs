using static KAVRO.MiniGames.SpellFight.GameObjectType;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>So many fighters of a kind stand on the field when a match begins.</summary>
public sealed record CreateBotAtStart(GameObjectType gameObjectType, int team, int count);

/// <summary>A fighter of this kind may take the place of a fallen one of its team.</summary>
public sealed record CreateBotChance(GameObjectType gameObjectType, int team, int chane = 100);

/// <summary>The health that a kind of a team begins with.</summary>
public sealed record CreateBotHelper(GameObjectType gameObjectType, int team, int health);

/// <summary>Who fights in a level, and how much it can pay.</summary>
public sealed record FightLevel(int coinsLimit, params CreateBotAtStart[] createBotAtStartTeam)
{
    const int GeneralsPrepareDelay = 10;

    static readonly FightLevel[] all =
    [
        new(12, new(SOLDER, 1, 2), new(SOLDER, 2, 3)),
        new(15, new(SOLDER, 1, 2), new(SOLDER, 2, 3))
        {
            Reserve = 3,
            AfterDeath = [new(SOLDER, 2)],
            Health = [new(SOLDER, 2, 150)],
        },
        new(18, new(SOLDER, 1, 2), new(SOLDER, 2, 2), new(ROBOT_SUPPORT, 2, 1)),
        new(20, new(SOLDER, 1, 2), new(SOLDER, 2, 2), new(ROBOT_SUPPORT, 2, 2)),
        new(25, new(SOLDER, 1, 2), new(GENERAL, 2, 1)),
        new(30, new(SOLDER, 1, 2), new(GENERAL, 2, 1), new(ROBOT_SUPPORT, 2, 2)) { Health = [new(ROBOT_SUPPORT, 2, 250)] },
        new(35, new(GENERAL, 1, 1), new(ROBOT, 2, 4)) { Reserve = 10, AfterDeath = [new(ROBOT, 2)] },
        new(35, new(GENERAL, 1, 1), new(GENERAL, 2, 1), new(ROBOT_SUPPORT, 2, 1)),
        new(35, new(SOLDER, 1, 2), new(GENERAL, 1, 1), new(GENERAL, 2, 1), new(ROBOT, 2, 3))
        {
            Reserve = 8,
            AfterDeath = [new(ROBOT, 2)],
        },
        new(35, new(SOLDER, 1, 2), new(GENERAL, 1, 1), new(GENERAL, 2, 2)),
    ];

    static readonly CreateBotHelper[] usualHealth =
    [
        new(SOLDER, 1, 410),
        new(GENERAL, 1, 650),
        new(SOLDER, 2, 250),
        new(ROBOT_SUPPORT, 2, 550),
        new(ROBOT, 2, 70),
        new(GENERAL, 2, 600),
    ];

    static readonly CreateBotChance[] usualAfterDeath = [new(SOLDER, 1)];

    /// <summary>The generals of both teams begin with two balls of fire.</summary>
    public static readonly CardsManager.SpellProperties[] GeneralsSpells =
    [
        new(SpellType.FALL_FIRE_BULLET, GeneralsPrepareDelay),
        new(SpellType.FALL_FIRE_BULLET, GeneralsPrepareDelay),
        new(SpellType.FALL_HEAL_BULLET, GeneralsPrepareDelay),
        new(SpellType.LIGHTNING_ELECTRIC, GeneralsPrepareDelay),
    ];

    /// <summary>Enemies that wait to take the place of the fallen.</summary>
    public int Reserve { get; init; }

    public CreateBotChance[] AfterDeath { get; init; } = [];
    CreateBotHelper[] Health { get; init; } = [];

    /// <summary>The first for a level that doesn't exist.</summary>
    public static FightLevel Of(int level) => all.ElementAtOrDefault(level) ?? all[0];

    public int CountAtStart(int team) => createBotAtStartTeam.Where(row => row.team == team).Sum(row => row.count);

    public int HealthOf(GameObjectType kind, int team) =>
        Health.Concat(usualHealth).First(row => row.gameObjectType == kind && row.team == team).health;

    public GameObjectType? PickReplacement(int team)
    {
        var rows = usualAfterDeath.Concat(AfterDeath).Where(row => row.team == team).ToArray();
        return rows.Length == 0 ? null : rows.PickRandom([.. rows.Select(row => (float)row.chane)], null).gameObjectType;
    }
}
