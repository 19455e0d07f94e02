/*
 * Lists the spells that have a card, each with its caption, type and picture, and finds one by its
 * type.
 */
namespace KAVRO.MiniGames.SpellFight;

[FullName("KAVRO.Valorbout.RepositoryCards")]
public sealed class RepositoryCards : RepositoryBase
{
    public sealed record Spell(string caption, SpellType spellType, Sprite card);

    public static readonly Spell[] spells =
    [
        new("Fire ball", SpellType.FALL_FIRE_BULLET, SpellCards.Fire),
        new("Lightning", SpellType.LIGHTNING_ELECTRIC, SpellCards.Lightning),
        new("Pull", SpellType.FORCE_MASS_PULL, SpellCards.Pull),
        new("Heal ball", SpellType.FALL_HEAL_BULLET, SpellCards.HealBall),
        new("Healing lightning", SpellType.LIGHTNING_HEAL, SpellCards.HealLightning),
        new("Mass heal", SpellType.MASS_HEAL, SpellCards.MassHeal),
    ];

    /// <summary>
    /// Null for a type without a card, such as SpellType.FORCE_MASS_PUSH, so the caller has to
    /// allow for that.
    /// </summary>
    public Spell? GetSpell(SpellType spellType) => Array.Find(spells, spell => spell.spellType == spellType);
}
