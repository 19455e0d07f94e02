namespace KAVRO.Toys;

/// <summary>The number that jumps out of a toy that is hit or healed, and drifts away.</summary>
public sealed class ControllerToyHealthChangeInfo : ControllerUiBase
{
    const float DriftSpeed = 100;
    const int DriftWay = 1000;
    const float LifeSeconds = 3;
    const float SeenSeconds = 1.05f;

    /// <summary>It has faded long before it ends: in a full fight there would be nothing but numbers.</summary>
    static readonly Machine machine = new("ToyHealthChange", layers:
    [
        new(
        [
            new("Pop", new Clip("Pop", SeenSeconds,
                new("Amount", Channel.Scale, new(0, new(0.8f), Ease.Out), new(0.08f, new(1.5f)), new(0.25f, Vector3.One)),
                new("Amount", Channel.Opacity, new(0.75f, Vector3.One), new(SeenSeconds, Vector3.Zero)))),
        ], []),
    ]);

    [Set] UiText healthChangedAmount = null!;
    [Set] Animator animator = null!;
    readonly KAVRO_Timer seenTimer = new();

    public static ControllerToyHealthChangeInfo Build()
    {
        var number = new ControllerToyHealthChangeInfo();
        _ = new UiRect("ToyHealthChange")
        {
            number,
            (number.animator = new(machine)),
            new UiRect("Amount", 0, 0, 220, 90) { (number.healthChangedAmount = new("", 58) { Outline = Colour.Hex("4A1F1A") }) },
        };
        return number;
    }

    public void Activate()
    {
        var goal = Rect.AnchoredPosition + new Vector2(Chance.Int(-DriftWay, DriftWay), DriftWay);
        GetModifier<ModifierMoveTo>().Activate(new(goal, 0), new() { moveSpeed = DriftSpeed });
        animator.Play("Pop");
        seenTimer.Wait(SeenSeconds);
        Destroy(LifeSeconds);
    }

    public bool IfReadable() => !seenTimer.IfReady();

    public void SetAmount(int amount, TToyHealthChangeAction action)
    {
        healthChangedAmount.Text = amount > 0 ? $"+{amount}" : $"{amount}";
        healthChangedAmount.Colour = Colour.Hex(action switch
        {
            TToyHealthChangeAction.Damage => "FFB3B3",
            TToyHealthChangeAction.DamageFire => "FF9654",
            TToyHealthChangeAction.Heal => "B9FFB3",
            TToyHealthChangeAction.Poison => "D798F5",
            _ => "E0E0E0",
        });
    }
}
