namespace KAVRO.Home.Ui;

/// <summary>A counter that can blink, for who hasn't got enough.</summary>
public sealed class ButtonMoney : ButtonControllerScalable
{
    [Set] internal UiText label;

    public void Alarm() => Object.GetOrAdd<TextAlarmUi>().SetText(label).ActivateAlarm(6, 5);
}
