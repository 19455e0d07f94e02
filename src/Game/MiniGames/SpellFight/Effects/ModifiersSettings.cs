/*
 * Holds the amounts for the fighters' effects in read-only fields and puts itself into
 * ObjectReferences on waking, so whoever reads it there must come after OnWake.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>How strong the effects are.</summary>
public sealed class ModifiersSettings : Component
{
    /// <summary>So much health every so many seconds.</summary>
    public sealed record Ticks(int value, float seconds);

    public readonly Ticks heal = new(10, 1);
    /// <summary>
    /// This is before the shield: with a shield of 0.5 a fighter loses 5 a second.
    /// </summary>
    public readonly Ticks poison = new(10, 1);
    public readonly float speedIncrease = 1.5f;
    public readonly float speedReduce = 1.5f;
    public readonly float shieldIncrease = 0.3f;
    public readonly float shieldReduce = 0.3f;
    public readonly float strengthIncrease = 0.5f;
    public readonly float strengthReduce = 0.5f;

    protected override void OnWake() => ObjectReferences.modifiersSettings = this;
}
