namespace KAVRO.Framework;

/// <summary>The fader of its own object as a panel, to be found and moved like any other.</summary>
public sealed class PanelSceneFader : PanelBase
{
    CameraScreenFader? fader;

    public event Action<PanelSceneFader>? OnCameraFadeActivateCompleted, OnCameraFadeDeactivateCompleted;

    protected override void InitializeInherit()
    {
        GetSceneFader().OnCameraFadeActivateCompleted += _ => OnCameraFadeActivateCompleted?.Invoke(this);
        GetSceneFader().OnCameraFadeDeactivateCompleted += _ => OnCameraFadeDeactivateCompleted?.Invoke(this);
    }

    public CameraScreenFader GetSceneFader() =>
        fader ??= Get<CameraScreenFader>() ?? throw new InvalidOperationException($"{this} has no fader");

    /// <summary>Never quite opaque.</summary>
    public void ActivateSceneFade(float fadePercent, float fadeSpeed) =>
        GetSceneFader().ActivateSceneFade(Math.Clamp(fadePercent, 0, 0.99f), fadeSpeed);

    /// <summary>Covers with a square picture in place of the dark, until it has cleared once.</summary>
    public void ShowPicture(Sprite picture, float size)
    {
        var cover = Object.AllBelow<UiImage>(inactive: true)[0];
        var dark = cover.Colour;
        cover.Sprite = picture;
        cover.Colour = Colour.White.WithAlpha(dark.A);
        cover.Rect.SetSize(new(size));
        OnCameraFadeDeactivateCompleted += Darken;

        void Darken(PanelSceneFader _)
        {
            OnCameraFadeDeactivateCompleted -= Darken;
            cover.Sprite = null;
            cover.Colour = dark.WithAlpha(0);
        }
    }

    public void DeactivateSceneFade(float fadeSpeed) => GetSceneFader().DeactivateSceneFade(fadeSpeed);
}
