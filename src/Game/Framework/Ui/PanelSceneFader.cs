namespace KAVRO.Framework;

/// <summary>The fader of its own object as a panel, to be found and moved like any other.</summary>
public sealed class PanelSceneFader : PanelBase
{
    CameraScreenFader? fader;

    /// <summary>Placed on a canvas it covers a scene that opens, in the colour in which the one before closed, and clears.</summary>
    public static UiRect Build()
    {
        var cover = new UiImage(Plates.White) { Colour = Palette.Cream };
        return new UiRect("PanelSceneFader") { new PanelSceneFader(), new CameraScreenFader(cover), new UiRect("Cover", 0, 0, 2048, 2048) { cover } }.Stretch();
    }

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

    public void DeactivateSceneFade(float fadeSpeed) => GetSceneFader().DeactivateSceneFade(fadeSpeed);
}
