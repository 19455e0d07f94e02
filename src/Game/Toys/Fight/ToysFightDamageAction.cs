/*
 * Applies one hit to a living target and shows its effect. DamageAction sorts the hit by its kind:
 * heals and marks go straight to the target, while the rest pass through Harm, where a Protection
 * mark may halve them. Show then places the effect at the target, even if the hit has just brought
 * it down.
 */
using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>What one hit does to its target.</summary>
public static class ToysFightDamageAction
{
    const float BlowHeight = 1;
    const float SpellHeight = 0.5f;
    const float EffectSeconds = 1.5f;
    const float LongEffectSeconds = 2;

    /// <summary>One that is down already isn't hit.</summary>
    public static void DamageAction(ControllerToyBase toy, ControllerToyBase target, int damage, TToyHealthChangeAction action,
        TEffect hitEffect, ManagerEffects managerEffects, float effectScalePercent, ManagerToys managerToys)
    {
        if (target.GetHealth() <= 0)
            return;
        switch (action)
        {
            case TToyHealthChangeAction.Heal:
                target.Heal(damage, action);
                break;
            case TToyHealthChangeAction.Protection1 or TToyHealthChangeAction.AttackReduce1:
                // FindTargets sends these kinds with an amount of 0; what counts is the mark added
                // next. They bypass Harm, so they don't use up a Protection that is already there.
                target.Damage(damage, action);
                var mark = action == TToyHealthChangeAction.Protection1 ? TToyModifier.Protection : TToyModifier.AttackReduce;
                // Without a marker the target goes unmarked, but the effect below is still shown.
                if (managerToys.CreateToyModifier(mark, default) is { } marker)
                    target.ModifierAdd(marker);
                break;
            default:
                Harm(target, damage, action);
                break;
        }
        if (hitEffect != TEffect.None)
            Show(hitEffect, target, effectScalePercent, managerEffects);
    }

    static void Harm(ControllerToyBase target, int damage, TToyHealthChangeAction action)
    {
        if (target.ModifierHas(TToyModifier.Protection))
        {
            // One mark serves for one hit: of two hits of 7, the first does 3 and the second the
            // full 7.
            target.ModifierRemove(TToyModifier.Protection);
            damage /= 2;
        }
        target.Damage(damage, action);
        if (action == TToyHealthChangeAction.Stan)
            target.Stan();
    }

    static void Show(TEffect kind, ControllerToyBase target, float scale, ManagerEffects managerEffects)
    {
        // Goes by the order of TEffect: kinds from ToyHitAOE_DeathSmog onwards appear at 0.5,
        // earlier ones at 1, so a new kind must be put on the right side of it.
        var height = kind >= TEffect.ToyHitAOE_DeathSmog ? SpellHeight : BlowHeight;
        if (managerEffects.CreateEffect(kind, target.GetFigurePosition() + new Vector3(0, height, 0)) is not { } effect)
            return;
        effect.Node.LocalScale = new(scale);
        effect.Destroy(kind is TEffect.ToyHitAOE_DeathSmog or TEffect.ToyHitAOE_Whirlwind ? LongEffectSeconds : EffectSeconds);
    }
}
