namespace KAVRO.Home.Ui;

partial class ControllerInfoMainParametersBase
{
    /// <summary>Below the one the gauge turns yellow; below the other it is red, and its sign can't keep still.</summary>
    const float LowBelow = 0.5f;
    const float AlarmBelow = 0.25f;

    /// <summary>Beats of the alarm a second.</summary>
    const float AlarmPace = 0.8f;

    static readonly Sprite wellFill = Plates.GaugeFill(Palette.Go);
    static readonly Sprite lowFill = Plates.GaugeFill(Palette.Coin);
    static readonly Sprite alarmFill = Plates.GaugeFill(Palette.Alarm);

    public static Sprite[] Fills => [wellFill, lowFill, alarmFill];

    [Set] UiImage alarmTrack;
    [Set] UiRect sign;
    [Set] UiRect alarmMark;

    /// <summary>As low as the steps of the stack, so that none hides another. Its sign stands on its place.</summary>
    public static ControllerInfoMainParametersBase Build(PlayerParameterType need, Sprite sign)
    {
        var bar = new ControllerInfoMainParametersBase(need);
        var alarmed = Plates.Thermometer((Colour.Hex("8E231C"), Colour.Hex("B8332A")));
        _ = new UiRect(bar, 0, 0, 0, 0, need.ToString())
        {
            new UiSign(Plates.Thermometer((Palette.Outline, Colour.Hex("7A4B30"))), 0, 0, 300),
            new UiRect(bar.alarmTrack = new(alarmed), 0, 0, 300, 116).PivotAt(alarmed.Pivot.X, alarmed.Pivot.Y),
            new UiRect("Track", 131, 0, 176, 36)
            {
                new UiImage(Plates.GaugeFill((Palette.Dark, Palette.Dark))) { Colour = Colour.White.WithAlpha(0.55f) },
                new UiRect(bar.foreground = new(wellFill) { FillKind = FillKind.Right }).Stretch(),
                (bar.alarmMark = new UiSign(Signs.Alarm, 78, 0, 56)),
            },
            (bar.sign = new UiSign(sign, 0, 0, 72)),
        };
        return bar;
    }

    protected override void UpdateInherit()
    {
        var value = foreground.FillAmount;
        var isAlarmed = value < AlarmBelow && canBeMet;
        var beat = isAlarmed ? MathF.Max(0, MathF.Sin((float)(Clock.Now * AlarmPace % 1) * MathF.Tau)) : 0;
        foreground.Sprite = isAlarmed ? alarmFill : value < LowBelow ? lowFill : wellFill;
        alarmTrack.Visible = isAlarmed;
        alarmMark.Object.Active = isAlarmed;
        alarmMark.LocalScale = new(1 + 0.2f * beat);
        sign.LocalEuler = new(0, 0, 9 * beat * MathF.Sin((float)(Clock.Now * 4 % 1) * MathF.Tau));
    }
}
