namespace KAVRO.MiniGames.Platformer;

/// <summary>A thing in the way that fades once it is touched, and hurts no more.</summary>
/// <param name="fadeSpeed">Opacity a second.</param>
public abstract class ControllerFading(float fadeSpeed = 2.5f) : ControllerProp
{
    const float FadedSeconds = 2;

    bool isInDestroyState;

    protected override void EnableInherit()
    {
        isInDestroyState = false;
        GetModifierColorChange().Disable();
        spriteRenderer.Colour = Colour.White;
    }

    public bool IfInDestroyState() => isInDestroyState;

    public virtual void EnableDestroyState()
    {
        Fade();
        Destroy(FadedSeconds);
    }

    protected void Fade()
    {
        isInDestroyState = true;
        GetModifierColorChange().Enable(spriteRenderer, Colour.White.WithAlpha(0), fadeSpeed);
    }
}
