namespace KAVRO.Progression;

/// <summary>The two pictures of a pointing hand: they fade together, and take turns once a second while it taps.</summary>
sealed class HandPoses<T>(T normal, T pressed) where T : Component, ITinted
{
    const float TapSeconds = 1;

    /// <summary>So long it waits for its target to slide in: at least, and at most.</summary>
    const float ShortestWait = 0.3f;
    const float LongestWait = 1.5f;

    /// <summary>Moving less than that in a frame, a target rests.</summary>
    const float Still = 0.003f;

    KAVRO_Timer? tapTimer;
    float fadeSpeed;
    bool isSeen;
    float waited;
    Vector3 targetPlace;

    /// <summary>Fades in from nothing.</summary>
    /// <param name="fadeSpeed">Opacity a second.</param>
    public void Begin(bool taps, float fadeSpeed)
    {
        tapTimer = taps ? new KAVRO_Timer().Wait(TapSeconds) : null;
        Press(false);
        SetAlpha(0);
        SetSeen(true, fadeSpeed);
        waited = 0;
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

    /// <summary>The same, for a hand that comes only once its target has come to rest.</summary>
    public void FadeAt(SceneNode target)
    {
        if (waited < LongestWait)
        {
            waited += Clock.Delta;
            var moved = Vector3.Distance(target.Position, targetPlace);
            targetPlace = target.Position;
            if (moved > Still || waited < ShortestWait)
                return;
            waited = LongestWait;
        }
        Fade();
    }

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
