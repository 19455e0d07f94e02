/*
 * Keeps a toy's health and strength, the hits it has planned and the markers over its head.
 * AttackAction queues hits, each with its own timer, and UpdateHits raises OnActionAttack when one
 * falls due. That changes no health by itself: a listener has to call Damage or Heal on the
 * target, and both end in ChangeHealth, which clamps the value and raises OnActionHealthChange.
 * Health at zero doesn't start DeathAction either; that is for the caller to do.
 */
using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>What a hit does.</summary>
public enum TToyHealthChangeAction
{
    None, Damage = 10, DamageFire = 11, Heal = 20, Poison = 30, Stan = 40, Protection1 = 50, AttackReduce1 = 60,
}

partial class ControllerToyBase
{
    public const float DeathSeconds = 0.75f;

    const float ComeRoundDelay = 1;

    static readonly Vector3 markerPlace = new(0, 1.716f, -0.4f);

    /// <summary>Off the face of a toy that leans back.</summary>
    static readonly Vector3 markerInLane = new(0, 0.3f, 0.45f);

    /// <summary>A hit on <paramref name="toy"/>, due so many seconds after it was planned.</summary>
    public sealed record AttackActionHolder(
        ControllerToyBase toy, int damage, bool isSpecial, TToyHealthChangeAction tToyHealthChangeAction,
        float delay, TEffect hitEffect, float hitEffectScale)
    {
        public readonly KAVRO_Timer delayTimer = new KAVRO_Timer().Wait(delay);
    }

    public delegate void AttackDelegate(
        ControllerToyBase toy, ControllerToyBase target, int damage, bool isSpecial,
        TToyHealthChangeAction action, TEffect hitEffect, float hitEffectScale);

    readonly List<AttackActionHolder> attackActionHolderList = [];
    readonly List<ControllerToyModifierBase> controllerToyModifierAppliedList = [];
    int strength;
    int health;
    int healthMax;

    /// <summary>With the amount that was dealt or healed, whatever of it counted.</summary>
    public event Action<ControllerToyBase, int, TToyHealthChangeAction>? OnActionHealthChange;

    /// <summary>One of its hits lands.</summary>
    public event AttackDelegate? OnActionAttack;

    public event Action<ControllerToyBase>? OnActionDeath;

    // --- attacking

    public void AttackAction(IEnumerable<AttackActionHolder> hits, bool isSpecial)
    {
        // Hits still waiting from an earlier attack stay in the list and land as well.
        attackActionHolderList.AddRange(hits);
        AnimationActivateState(Animation.IdleFight);
        AnimationActivateState(isSpecial ? Animation.Attack2 : Animation.Attack0);
    }

    /// <summary>A swing that hits nobody.</summary>
    public void AttackActionAnimation() => AnimationActivateState(Animation.Attack0);

    /// <summary>
    /// Goes backwards, so a removal leaves the lower indexes valid; of hits due in one frame the
    /// last planned lands first. With four hits and i = 3, a landing leaves three, and Math.Min(3,
    /// 3) - 1 goes on at 2. If a listener clears the list, Math.Min(3, 0) - 1 is -1 and the loop
    /// ends.
    /// </summary>
    void UpdateHits()
    {
        // a listener may end the fight
        for (var i = attackActionHolderList.Count - 1; i >= 0; i = Math.Min(i, attackActionHolderList.Count) - 1)
        {
            var hit = attackActionHolderList[i];
            if (!hit.delayTimer.IfReady())
                continue;
            // Taken out before the event, so that a listener which changes the list can't make the
            // same hit land twice.
            attackActionHolderList.RemoveAt(i);
            OnActionAttack?.Invoke(
                this, hit.toy, hit.damage, hit.isSpecial, hit.tToyHealthChangeAction, hit.hitEffect, hit.hitEffectScale);
        }
    }

    public void ResetFightState()
    {
        // UpdateStance sees this and leads the toy back from its lane over the next frames. Hits
        // still waiting are dropped without an event, and health stays as it is.
        isInLane = false;
        attackActionHolderList.Clear();
        ModifierClearAll();
    }

    // --- stunned, and down

    public bool IfStanned() => state == State.Stanned;

    public void Stan()
    {
        AnimationActivateState(Animation.Stanned);
        // UpdateMoving passes over this state, so no further step of a walk or turn is taken while
        // it lasts.
        state = State.Stanned;
    }

    public void ResetStan()
    {
        // IfStanned is false from here on, although the motion is asked for only with a delay.
        state = State.IdleFight;
        AnimationPlay(Animation.IdleFight, ComeRoundDelay);
    }

    public void DeathAction()
    {
        // The shrinking has only begun when OnActionDeath is raised below; a listener that wants
        // to see its end must wait DeathSeconds.
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.Zero, DeathSeconds);
        ModifierClearAll();
        OnActionDeath?.Invoke(this);
    }

    public void AppearAfterDeathAction()
    {
        // The shrinking is stopped first, or it could write over the restored scale. EnableInherit
        // calls this too, so a toy that died comes back from the pool in full size. The whole
        // vector is restored, which also undoes a mirroring by SetSide.
        GetModifier<ModifierScaleChangeTime>().Deactivate();
        Node.LocalScale = defaultScale;
    }

    // --- health and strength

    public int GetStrength() => strength;
    public void SetStrength(int value) => strength = value;
    public int GetHealth() => health;
    public int GetHealthMax() => healthMax;
    /// <summary>
    /// A fraction and not a percentage: 30 of 40 gives 0.75. Before SetHealth the maximum is 0, and
    /// so is the result.
    /// </summary>
    public float GetHealthPercent() => healthMax > 0 ? (float)health / healthMax : 0;

    /// <summary>It is the most, too.</summary>
    public void SetHealth(int value)
    {
        health = value;
        healthMax = value;
        // An amount of 0 with None tells listeners that the values are new, though nothing was
        // dealt or healed.
        OnActionHealthChange?.Invoke(this, 0, TToyHealthChangeAction.None);
    }

    public void Damage(int value, TToyHealthChangeAction action)
    {
        // A hit of 0 causes no flinch, but its event is still raised.
        if (value > 0)
            hashAnimator.Trigger("Flinch");
        ChangeHealth(-value, action);
    }

    public void Heal(int value, TToyHealthChangeAction action) => ChangeHealth(value, action);

    void ChangeHealth(int amount, TToyHealthChangeAction action)
    {
        // At 10 of 40, damage of 25 leaves 0 and a heal of 50 leaves 40, yet the event carries -25
        // or 50. Damage arrives there as a negative number.
        health = Math.Max(0, Math.Min(health + amount, healthMax));
        OnActionHealthChange?.Invoke(this, amount, action);
    }

    // --- the marks over its head

    public bool ModifierHas(TToyModifier kind) =>
        controllerToyModifierAppliedList.Exists(marker => marker.GetTToyModifier() == kind);

    /// <summary>In place of one of the same kind.</summary>
    public void ModifierAdd(ControllerToyModifierBase marker)
    {
        // The old marker goes first, which keeps at most one of a kind in the list; ModifierRemove
        // relies on that, as it takes out only the first it finds.
        ModifierRemove(marker.GetTToyModifier());
        controllerToyModifierAppliedList.Add(marker);
        ModifierUpdatePosition(marker);
    }

    public void ModifierRemove(TToyModifier kind)
    {
        if (controllerToyModifierAppliedList.Find(marker => marker.GetTToyModifier() == kind) is not { } found)
            return;
        found.ActionHide();
        controllerToyModifierAppliedList.Remove(found);
    }

    public void ModifierClearAll()
    {
        // ActionHide must not lead back to ModifierAdd or ModifierRemove on this toy, since a list
        // changed during foreach throws.
        foreach (var marker in controllerToyModifierAppliedList)
            marker.ActionHide();
        controllerToyModifierAppliedList.Clear();
    }

    /// <summary>
    /// UpdateInherit repeats this each frame, so markers follow a moving toy. As stanceTaken goes
    /// from 0 to 1, the offset from the figure goes from (0, 1.716, -0.4) to (0, 2.016, 0.05).
    /// </summary>
    public void ModifierUpdatePosition(ControllerToyModifierBase marker) =>
        marker.Node.Position = GetFigurePosition() + markerPlace + markerInLane * stanceTaken;
}
