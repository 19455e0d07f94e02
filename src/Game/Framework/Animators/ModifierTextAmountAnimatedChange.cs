namespace KAVRO.Framework;

/// <summary>Counts the number in a label up or down in steps, tinted while it counts.</summary>
public sealed class ModifierTextAmountAnimatedChange : ModifierBase
{
    UiText text;
    Colour defaultColor;
    string additionalText = "";
    float changeSpeedInSeconds;
    int amount;
    int currentAmount;
    int addAmountPerUpdate;

    public event Action<ModifierTextAmountAnimatedChange>? OnFinishAction;

    /// <summary>
    /// Starts from the number that the label shows before its suffix, 0 when there is none. A step is that part of the
    /// whole difference, at least 1. Without a colour the label is green on its way up and red on its way down.
    /// </summary>
    public void Activate(UiText text, int amount, float changeAmountInPercentPerUpdate, float changeSpeedInSeconds, float delay = 0,
        string additionalText = "", Colour textColorWhileChanging = default)
    {
        this.text = text;
        if (defaultColor == default)
            defaultColor = text.Colour;
        var shown = additionalText == "" ? text.Text : text.Text.Replace(additionalText, "");
        _ = int.TryParse(shown, out currentAmount);
        if (amount == currentAmount)
            return;
        this.amount = amount;
        this.changeSpeedInSeconds = changeSpeedInSeconds;
        this.additionalText = additionalText;
        addAmountPerUpdate = Math.Max((int)(Math.Abs((long)amount - currentAmount) * changeAmountInPercentPerUpdate), 1);
        text.Colour = textColorWhileChanging != default ? textColorWhileChanging
            : amount > currentAmount ? new(0, 1, 0) : new(1, 0, 0);
        Begin(delay);
    }

    /// <summary>The label keeps its number and gets its colour back.</summary>
    public override void Deactivate()
    {
        if (isActive)
            text.Colour = defaultColor;
        isActive = false;
    }

    /// <summary>Counts on from here; the label follows with the next step.</summary>
    public void SetCurrentAmount(int value) => currentAmount = value;

    protected override void Step()
    {
        if (currentAmount == amount)
        {
            Deactivate();
            OnFinishAction?.Invoke(this);
            return;
        }
        currentAmount = currentAmount < amount
            ? (int)Math.Min((long)currentAmount + addAmountPerUpdate, amount)
            : (int)Math.Max((long)currentAmount - addAmountPerUpdate, amount);
        text.Text = currentAmount + additionalText;
        delayTimer.Wait(changeSpeedInSeconds);
    }
}
