namespace KAVRO.MiniGames.SpellFight;

/// <summary>The spells that each kind of fighter has, team by team.</summary>
public sealed partial class CardsManager : Component
{
    /// <param name="prepareDelay">Seconds until a caster has it again.</param>
    /// <param name="additionalIntValue">This and the next are the size of a passive bonus.</param>
    public sealed record SpellProperties(
        SpellType spellType, int prepareDelay, int additionalIntValue = 0, float additionalFloatValue = 0);

    readonly List<SpellProperties> generalTeam1SpellProperties = GeneralsSpells();
    readonly List<SpellProperties> generalTeam2SpellProperties = GeneralsSpells();
    readonly List<SpellProperties> allHumanoidsTeam1SpellProperties = [];
    readonly List<SpellProperties> allHumanoidsTeam2SpellProperties = [];
    readonly List<SpellProperties> playerTeam2SpellProperties = [];

    static List<SpellProperties> GeneralsSpells() =>
        [new(SpellType.FALL_FIRE_BULLET, 10), new(SpellType.FALL_HEAL_BULLET, 10)];

    protected override void OnWake() => ObjectReferences.cardsManager = this;

    /// <summary>The list itself; a new empty one for those who have none.</summary>
    public List<SpellProperties> GetSpellProperties(GameObjectType gameObjectType, int team) =>
        (gameObjectType, team) switch
        {
            (GameObjectType.ALL_HUMANOIDS, 1) => allHumanoidsTeam1SpellProperties,
            (GameObjectType.ALL_HUMANOIDS, 2) => allHumanoidsTeam2SpellProperties,
            (GameObjectType.GENERAL, 1) => generalTeam1SpellProperties,
            (GameObjectType.GENERAL, 2) => generalTeam2SpellProperties,
            (GameObjectType.PLAYER, 2) => playerTeam2SpellProperties,
            _ => [],
        };
}
