namespace KAVRO.Framework;

/// <summary>Blinks a text between two colours and ends on the first.</summary>
public sealed class TextAlarmUi : Component
{
    UiText text;
    Colour defaultColor;
    Colour colorAlarm;
    float speed;

    /// <summary>Colours not given are the text's own and red.</summary>
    public TextAlarmUi SetText(UiText text, Colour defaultColor = default, Colour colorAlarm = default)
    {
        this.text = text;
        this.defaultColor = defaultColor == default ? text.Colour : defaultColor;
        this.colorAlarm = colorAlarm == default ? new(1, 0, 0) : colorAlarm;
        return this;
    }

    /// <summary>Colour a second, and how many ways there and back.</summary>
    public void ActivateAlarm(float speed, int times)
    {
        this.speed = speed;
        Object.GetOrAdd<ModifierColorAlarm>().Activate(text, colorAlarm, speed, times, defaultColor);
    }

    /// <summary>One frame's step towards a colour, at the speed of the last alarm; true when it is there.</summary>
    public bool ChangeColorTo(Colour target)
    {
        text.Colour = ModifierBase.CalculateValue(text.Colour, target, speed);
        return text.Colour == target;
    }

    /// <summary>Turns back to the first colour.</summary>
    public void DeactivateAlarm() => Get<ModifierColorAlarm>()?.Deactivate();
}
