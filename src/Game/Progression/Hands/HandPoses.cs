namespace KAVRO.Progression;

/// <summary>The two pictures of a pointing hand: they fade together, and take turns once a second while it taps.</summary>
sealed class HandPoses<T>(T normal, T pressed) where T : Component, ITinted
{
    const float TapSeconds = 1;

    KAVRO_Timer? tapTimer;
    float fadeSpeed;
    bool isSeen;

    /// <summary>Fades in from nothing.</summary>
    /// <param name="fadeSpeed">Opacity a second.</param>
    public void Begin(bool taps, float fadeSpeed)
    {
        tapTimer = taps ? new KAVRO_Timer().Wait(TapSeconds) : null;
        Press(false);
        SetAlpha(0);
        SetSeen(true, fadeSpeed);
    }

    public void SetSeen(bool isSeen, float speed)
    {
        this.isSeen = isSeen;
        fadeSpeed = speed;
    }

    public void Press(bool isPressed)
    {
        normal.Object.Active = !isPressed;
        pressed.Object.Active = isPressed;
    }

    public void Pause() => tapTimer?.Pause();
    public void Resume() => tapTimer?.Resume();

    /// <summary>To be told in each frame.</summary>
    public void Fade() => SetAlpha(ModifierBase.CalculateValue(normal.Colour.A, isSeen ? 1 : 0, fadeSpeed));

    /// <summary>To be told in each physics step.</summary>
    public void Tap()
    {
        if (tapTimer?.IfReady() != true)
            return;
        tapTimer.Wait(TapSeconds);
        Press(normal.Object.Active);
    }

    void SetAlpha(float alpha) => normal.Colour = pressed.Colour = Colour.White.WithAlpha(alpha);
}
