namespace KAVRO.Progression;

/// <summary>Shows a countdown, such as "1:05". Its last seconds are red and beat.</summary>
public sealed class ClockFace : Component
{
    const int HurrySeconds = 10;
    const int BeatSpeed = 2;
    const int KeptSeconds = 300;

    /// <summary>The usual readings are made once, so that ticking leaves no garbage.</summary>
    static readonly string[] kept = [.. Enumerable.Range(0, KeptSeconds).Select(seconds => seconds.ToClock())];

    readonly UiText text = UiLabel.Ink("", 66);
    readonly ModifierScaleChangeJelly beat = new();

    public void Show(int seconds)
    {
        text.Text = seconds < KeptSeconds ? kept[seconds] : seconds.ToClock();
        text.Colour = seconds <= HurrySeconds ? Palette.Pink.Bottom : Palette.Outline;
        if (seconds <= HurrySeconds)
            beat.ActivateAttractAttentionOnce(BeatSpeed);
    }

    public static UiRect Build(ClockFace face, float x, float y) => new("Clock", x, y, 260, 100)
    {
        face,
        face.beat,
        new UiRect("Plate") { new SeeThrough(), new UiImage(Plates.Counter(Palette.Plate)) }.Stretch(),
        new UiSign(Signs.Clock, -88, 0, 116),
        new UiRect("timerText", 40, 0, 140, 80) { face.text },
    };
}
