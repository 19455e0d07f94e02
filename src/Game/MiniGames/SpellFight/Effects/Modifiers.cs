/*
 * Gives the concrete effects that a fighter can be under. The ticking ones, healing and poison,
 * act from UpdateMain by their own timer and leave nothing to undo. The others change the fighter
 * once in BeginMain and take the change back in DestroyMain, so the two must stay mirror images.
 * They keep no copy of the old value but add and subtract the same amount, which lets several
 * effects overlap and end in any order.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>An effect that acts at once, and then again and again.</summary>
public abstract class TickingModifier(HumanoidController fighter, ModifierType type, ModifiersSettings.Ticks ticks)
    : Modifier(fighter, type)
{
    /// <summary>
    /// Runs beside the life timer of the base: this one spaces the ticks, that one ends the effect.
    /// </summary>
    readonly KAVRO_Timer healTimer = new();

    protected abstract void Tick(int value);

    protected override void UpdateMain()
    {
        if (!healTimer.IfReady())
            return;
        // The wait starts anew from this Update and missed ticks are not made up, so a long frame
        // still gives a single Tick.
        healTimer.Wait(ticks.seconds);
        Tick(ticks.value);
    }

    /// <summary>
    /// Both timers must stop together, or a tick would fall due while the effect's life stands
    /// still.
    /// </summary>
    public override void Pause()
    {
        base.Pause();
        healTimer.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        healTimer.Resume();
    }
}

public sealed class HealthRestore(HumanoidController fighter, ModifiersSettings.Ticks ticks)
    : TickingModifier(fighter, ModifierType.HEAL, ticks)
{
    protected override void Tick(int value) => botController.Heal(value, SpellType.NONE, 0);
}

public sealed class Poison(HumanoidController fighter, ModifiersSettings.Ticks ticks)
    : TickingModifier(fighter, ModifierType.POISON, ticks)
{
    /// <summary>
    /// Goes through Damage, so shield and jump count: a tick of 10 against a shield of 0.5 takes 5.
    /// </summary>
    protected override void Tick(int value) => botController.Damage(value, SpellType.NONE, 0);
}

/// <summary>The quick also hit harder, and have their bolts back in half the time.</summary>
public sealed class SpeedIncreaser(HumanoidController fighter, float increaseValue)
    : Modifier(fighter, ModifierType.SPEED_INCREASE)
{
    /// <summary>
    /// Added to the fighter's strength, not multiplied: a pup's 1.5 becomes 2.5 while this lasts.
    /// </summary>
    const float Strength = 1;
    const float PrepareSpeed = 0.5f;

    protected override void BeginMain()
    {
        botController.IncreaseSpeed(increaseValue);
        botController.IncreaseStrength(Strength);
        botController.GetHumanoidWeapon().IncreasePrepareSpeed(PrepareSpeed);
    }

    protected override void DestroyMain()
    {
        botController.ReduceSpeed(increaseValue);
        botController.ReduceStrength(Strength);
        // Takes no amount, unlike the two calls above: the prepare speed is set back to normal
        // rather than reduced by what was added.
        botController.GetHumanoidWeapon().NormalizePrepareSpeed();
    }
}

/// <summary>The frozen are brittle, too.</summary>
public sealed class SpeedReducer(HumanoidController fighter, float reducetValue)
    : Modifier(fighter, ModifierType.SPEED_REDUCE)
{
    const float Shield = 0.4f;
    const float AnimatorSpeed = 0.5f;

    protected override void BeginMain()
    {
        botController.ReduceSpeed(reducetValue);
        // A pup's 0.5 falls to about 0.1, so it takes roughly nine tenths of each hit instead of
        // half.
        botController.ReduceShild(Shield);
        botController.SetMotionSpeed(AnimatorSpeed);
    }

    protected override void DestroyMain()
    {
        botController.IncreaseSpeed(reducetValue);
        botController.IncreaseShild(Shield);
        // An absolute value, so the motion speed goes back to 1 whatever it was before the effect
        // began.
        botController.SetMotionSpeed(1);
    }
}

public sealed class ShieldIncreaser(HumanoidController fighter, float increaseValue)
    : Modifier(fighter, ModifierType.SHIELD_INCREASE)
{
    /// <summary>
    /// The fighter does not clamp these sums: 0.5 with two increases of 0.3 gives 1.1, which blocks
    /// all damage, and taking both away leads back to 0.5.
    /// </summary>
    protected override void BeginMain() => botController.IncreaseShild(increaseValue);
    protected override void DestroyMain() => botController.ReduceShild(increaseValue);
}

public sealed class ShieldReducer(HumanoidController fighter, float reducetValue) : Modifier(fighter, ModifierType.SHIELD_REDUCE)
{
    protected override void BeginMain() => botController.ReduceShild(reducetValue);
    protected override void DestroyMain() => botController.IncreaseShild(reducetValue);
}

public sealed class StrengthIncreaser(HumanoidController fighter, float increaseValue)
    : Modifier(fighter, ModifierType.STRENGTH_INCREASE)
{
    protected override void BeginMain() => botController.IncreaseStrength(increaseValue);
    protected override void DestroyMain() => botController.ReduceStrength(increaseValue);
}

public sealed class StrengthReducer(HumanoidController fighter, float reduceValue)
    : Modifier(fighter, ModifierType.STRENGTH_REDUCE)
{
    protected override void BeginMain() => botController.ReduceStrength(reduceValue);
    protected override void DestroyMain() => botController.IncreaseStrength(reduceValue);
}

public sealed class Confusion(HumanoidController fighter) : Modifier(fighter, ModifierType.CONFUSION)
{
    protected override void BeginMain() => botController.EnableConfusion();
    protected override void DestroyMain() => botController.DisableConfusion();
}
