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

    public void DeactivateSceneFade(float fadeSpeed) => GetSceneFader().DeactivateSceneFade(fadeSpeed);
}
