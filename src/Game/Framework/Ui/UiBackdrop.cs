namespace KAVRO.Framework;

/// <summary>Hides all that is behind a screen, and keeps it from being tapped: a coloured wall with paw prints.</summary>
public sealed class UiBackdrop : UiRect
{
    /// <summary>Until a screen with <see cref="Fades"/> has gone.</summary>
    public const float FadeOutSeconds = 0.4f;

    /// <summary>For the group of a whole screen. It comes faster than it goes, so that two in a row leave no gap.</summary>
    public static readonly Machine Fades = Machine.ShowAndHide("Screen",
        new("Show", 0.25f, new Track("", Channel.Opacity, new(0, default, Ease.Out), new(0.25f, Vector3.One))),
        new("Hide", FadeOutSeconds, new Track("", Channel.Opacity, new(0.1f, Vector3.One), new(FadeOutSeconds, default))));

    public UiBackdrop((Colour Top, Colour Bottom) colours) : base("Backdrop", 0, 0, 4000, 4000)
    {
        Add(new UiImage(null, takesTaps: true) { Colour = colours.Bottom });
        Add(new UiRect("Light", 0, 0, 2600, 2600) { new UiImage(Signs.Glow) { Colour = colours.Top } });
        for (var row = -4; row <= 4; row++)
            for (var column = -4 + (row & 1); column <= 4; column += 2)
            {
                var print = new UiRect("Print", column * 230, row * 220, 110, 110);
                print.Add(new UiImage(Signs.PawMark) { Colour = Colour.White.WithAlpha(0.12f) });
                print.LocalEuler = new(0, 0, (row & 1) == 0 ? 20 : -20);
                Add(print);
            }
    }
}
