namespace KAVRO.Toys;

/// <summary>The number that jumps out of the health bar of a toy that is hit or healed. Hits in quick succession add up.</summary>
public sealed class ControllerToyHealthChangeInfo : ControllerUiBase
{
    const float LifeSeconds = 0.95f;
    const float LeaveSeconds = 0.15f;

    const float FirstRow = 64;
    const float FirstRowBelow = -24;
    const float RowHeight = 42;

    static readonly Machine machine = new("ToyHealthChange", layers:
    [
        new(
        [
            new("Pop", new Clip("Pop", LifeSeconds,
                new("Amount", Channel.Place, new(0, default, Ease.Out), new(LifeSeconds, new(0, 8, 0))),
                new("Amount", Channel.Scale,
                    new(0, new(0.8f), Ease.Out),
                    new(0.08f, new(1.25f)),
                    new(0.25f, Vector3.One)),
                new("Amount", Channel.Opacity, new(0.7f, Vector3.One), new(LifeSeconds, Vector3.Zero)))),
            new("Leave", new Clip("Leave", LeaveSeconds,
                new Track("Amount", Channel.Opacity, new(0, Vector3.One), new(LeaveSeconds, Vector3.Zero)))),
        ], []),
    ]);

    [Set] UiText healthChangedAmount;
    [Set] Animator animator;
    bool isHeal;
    int amount;

    public static ControllerToyHealthChangeInfo Build()
    {
        var number = new ControllerToyHealthChangeInfo();
        _ = new UiRect("ToyHealthChange")
        {
            number,
            (number.animator = new(machine)),
            new UiRect("Amount", 0, 0, 220, 90) { (number.healthChangedAmount = new("", 42) { Outline = Colour.Hex("4A1F1A") }) },
        };
        return number;
    }

    /// <summary>
    /// Over the bar, or under one that lies at the toy's feet. A heal leaves room for a hit, and the last hit for those on the
    /// toy that steps into the gap.
    /// </summary>
    public void Activate(ControllerToyHealth bar)
    {
        var row = isHeal || bar.GetToy()?.GetHealth() <= 0 ? 1 : 0;
        Rect.AnchoredPosition = new(0, bar.IfBelowToy() ? FirstRowBelow - row * RowHeight : FirstRow + row * RowHeight);
        animator.Play("Pop");
        Destroy(LifeSeconds);
    }

    public void Leave()
    {
        animator.Play("Leave");
        Destroy(LeaveSeconds);
    }

    public int GetAmount() => amount;
    public bool IfHeal() => isHeal;

    public void SetAmount(int amount, TToyHealthChangeAction action)
    {
        this.amount = amount;
        isHeal = action == TToyHealthChangeAction.Heal;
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
