using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>Turns the cards of a team into spells, whoever plays them: the player or a general.</summary>
/// <param name="owner">The player's own hand has none.</param>
public sealed class SpellCaster(int team, HumanoidController? owner, ManagerBullets? managerBullets)
{
    /// <summary>An effect lasts as long as its kind does.</summary>
    public const float OwnLifeTime = -1;

    const float SightRay = 50;
    const float SqrLightningReach = 160;

    static SpellsManager Spells => ObjectReferences.spellsManager;

    public static bool IfForWholeSide(SpellType spellType) => spellType is >= MASS_HEAL and <= MASS_SHILD_INCREASE;

    /// <summary>False beside the field, or with nobody for a lightning to reach for.</summary>
    public bool CastAtPixel(SpellType spellType, Vector2 screenPoint, int groundLayer) =>
        (KAVRO_Helper.CameraGetWorldPoint(out var spot, screenPoint, groundLayer, SightRay) || IfForWholeSide(spellType))
        && Cast(spellType, spot);

    /// <param name="target">For a lightning; without one it strikes whoever is closest to the spot.</param>
    public bool Cast(SpellType spellType, Vector3 spot = default, HumanoidController? target = null)
    {
        if (spellType is >= FALL_FIRE_BULLET and <= FALL_HEAL_BULLET && managerBullets != null)
            managerBullets.Drop(owner, team, spellType, spot);
        else if (spellType == FORCE_MASS_PUSH)
            Spells.CreateeMassPush(spot);
        else if (spellType == FORCE_MASS_PULL)
            Spells.CreateeMassPull(spot, team, tutorialMode: false);
        else if (spellType == MASS_HEAL)
            Spells.CreateeMassHeal(team, tutorialMode: false);
        else if (spellType == MASS_POISON)
            Spells.CreateeMassPoison(team, OwnLifeTime);
        else if (spellType == MASS_SPEED_REDUCE)
            Spells.CreateeMassSpeedReduce(team, OwnLifeTime);
        else if (spellType == MASS_SPEED_INCREASE)
            Spells.CreateeMassSpeedIncrease(team, OwnLifeTime);
        else if (spellType == MASS_SHILD_INCREASE)
            Spells.CreateeMassShieldIncrease(team, OwnLifeTime);
        else
            return spellType is LIGHTNING_ELECTRIC or LIGHTNING_HEAL
                && CreateLightningSpell(spot, isHeal: spellType == LIGHTNING_HEAL, target);
        return true;
    }

    bool CreateLightningSpell(Vector3 spot, bool isHeal, HumanoidController? target)
    {
        target ??= ObjectReferences.humanoidManagerSettings
            .FindClosest(spot, SqrLightningReach, fighter => fighter.GetTeam() == team == isHeal);
        if (target != null)
            Spells.CreateSpellLightning(spot, target, isHeal, team, tutorialMode: false);
        return target != null;
    }
}
