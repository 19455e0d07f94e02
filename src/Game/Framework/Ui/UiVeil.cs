namespace KAVRO.Framework;

/// <summary>A <see cref="UiDimmer"/> that fades. It covers the screen also from a panel that is still sliding in.</summary>
public sealed class UiVeil : UiRect
{
    const float FadeSpeed = 1;

    readonly UiImage cover = new() { Colour = Plates.Dimmer.WithAlpha(0) };
    readonly CameraScreenFader cameraScreenFader;
    readonly float opacity;

    public UiVeil(float opacity) : base("Veil")
    {
        this.opacity = opacity;
        Add(cameraScreenFader = new(cover));
        Add(new UiRect("Cover", 0, 0, 4000, 6000) { cover });
    }

    /// <summary>Swallows taps at once.</summary>
    public void Show()
    {
        cover.TakesTaps = true;
        cameraScreenFader.ActivateSceneFade(opacity, FadeSpeed);
    }

    /// <summary>Lets taps through at once.</summary>
    public void Hide()
    {
        cover.TakesTaps = false;
        cameraScreenFader.DeactivateSceneFade(FadeSpeed);
    }
}
