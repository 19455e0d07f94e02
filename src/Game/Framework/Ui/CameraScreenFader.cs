namespace KAVRO.Framework;

/// <summary>
/// Covers the screen with an image or a sprite, by fading it in and out. Each fade that ends is told a tenth of a second
/// later; one that is replaced never is.
/// </summary>
public sealed class CameraScreenFader : Component
{
    enum Fade { None, In, Out }

    readonly KAVRO_Timer delayTimer = new();
    readonly KAVRO_Timer callEventTimer = new();
    readonly ITinted overlay;
    Fade fade;
    Fade fadeToTell;
    float fadeSpeed = 0.3f;
    float fadePercent;
    float fadePercentDeactivte;
    bool isPaused;

    /// <param name="overlay">Stands on a child, for its object is switched off.</param>
    public CameraScreenFader(IPictured overlay) => this.overlay = overlay;

    SceneObject OverlayObject => ((Component)overlay).Object;

    public event Action<CameraScreenFader>? OnCameraFadeActivateCompleted, OnCameraFadeDeactivateCompleted;

    /// <summary>Speeds are opacity a second. Without a delay, one that still runs counts for this fade.</summary>
    public void ActivateSceneFade(float fadePercent, float fadeSpeed, float delay = 0)
    {
        this.fadePercent = fadePercent;
        Begin(Fade.In, fadeSpeed, delay);
    }

    /// <summary>Faded out to nothing, the overlay is switched off.</summary>
    public void DeactivateSceneFade(float fadeSpeed, float delay = 0, float fadePercentDeactivte = 0)
    {
        this.fadePercentDeactivte = fadePercentDeactivte;
        Begin(Fade.Out, fadeSpeed, delay);
    }

    void Begin(Fade fade, float fadeSpeed, float delay)
    {
        this.fade = fade;
        this.fadeSpeed = fadeSpeed;
        fadeToTell = Fade.None;
        OverlayObject.Active = true;
        if (delay > 0)
            delayTimer.Wait(delay);
    }

    /// <summary>Ends a fade that runs, and tells nobody.</summary>
    public void ActionSceneFadeChangeImmediate(float fadePercent)
    {
        OverlayObject.Active = fadePercent > 0;
        fade = fadeToTell = Fade.None;
        SetOpacity(fadePercent);
    }

    public void Pause()
    {
        isPaused = true;
        delayTimer.Pause();
        callEventTimer.Pause();
    }

    public void Resume()
    {
        isPaused = false;
        delayTimer.Resume();
        callEventTimer.Resume();
    }

    public bool IfPaused() => isPaused;
    public Colour GetColor() => overlay.Colour;
    public void SetColor(Colour colour) => overlay.Colour = colour;

    /// <summary>One frame of a fade in.</summary>
    public void FadeToBlack()
    {
        SetOpacity(Math.Min(fadePercent, GetColor().A + fadeSpeed * Clock.Delta));
        if (GetColor().A >= fadePercent)
            Arrive();
    }

    /// <summary>One frame of a fade out.</summary>
    public void FadeToClear()
    {
        SetOpacity(Math.Max(fadePercentDeactivte, GetColor().A - fadeSpeed * Clock.Delta));
        if (GetColor().A > fadePercentDeactivte + 0.01f)
            return;
        if (fadePercentDeactivte == 0)
        {
            SetOpacity(0);
            OverlayObject.Active = false;
        }
        Arrive();
    }

    void SetOpacity(float value) => SetColor(GetColor().WithAlpha(value));

    void Arrive()
    {
        fadeToTell = fade;
        fade = Fade.None;
        callEventTimer.Wait(0.1);
    }

    protected override void OnFrame()
    {
        if (isPaused)
            return;
        if (fade != Fade.None && delayTimer.IfReady())
        {
            if (fade == Fade.In)
                FadeToBlack();
            else
                FadeToClear();
        }
        if (fadeToTell == Fade.None || !callEventTimer.IfReady())
            return;
        var told = fadeToTell == Fade.In ? OnCameraFadeActivateCompleted : OnCameraFadeDeactivateCompleted;
        fadeToTell = Fade.None;
        told?.Invoke(this);
    }
}
