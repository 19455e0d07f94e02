/*
 * Plays a flip-book to its last frame and then strikes all living fighters in reach, whatever
 * their team, throwing them away from the middle. The constructor starts it, and the flip-book's
 * event does the rest.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Gathers for a moment, then throws everybody outwards, friend or foe.</summary>
public sealed class SpellForceMassPush : SpellBase
{
    const int LastFrame = 32;
    const int DamageInCore = 50;
    const int DamageAtEdge = 40;
    const float Force = 1800;

    readonly Vector3 position;

    public SpellForceMassPush(Vector3 position) : base(SpellAnimationType.SPELL_2, LastFrame)
    {
        this.position = position;
        simpleSpellController.FaceCamera().SetLocalPosition(position).SetLocalScale(new(1.4f));
        simpleSpellController.OnFinalSpriteReachedAction += ListenerFinalSpriteReachedAction;
    }

    void ListenerFinalSpriteReachedAction(SimpleSpellController sprite)
    {
        // Also clears the event, so the blast happens once even though the book would loop.
        sprite.Deactivate();
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.ActiveFromLast())
        {
            // 47 at distance 1 (0.95 * 50) and 22 at distance 3 (0.55 * 40). Where it falls below
            // 1, there is no throw either.
            var damage = WaveDamage(position, fighter.GetPosition(), DamageInCore, DamageAtEdge);
            if (fighter.IfDead() || damage < 1)
                continue;
            fighter.Damage(damage, SpellType.FORCE_MASS_PUSH, 0);
            fighter.Throw((fighter.GetPosition() - position).Unit(), Force);
            fighter.RemoveModifier(ModifierType.SPEED_REDUCE);
        }
    }
}
