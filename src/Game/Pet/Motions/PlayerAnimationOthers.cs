/*
 * Three small sets of motions: a kick, the jump at the start of the game, and the carousel. The
 * first two only fire a trigger. The carousel also remembers which of its clip events came last,
 * so that callers can poll for the end of getting on or off.
 */
namespace KAVRO.Pet;

/// <summary>Kicks the ball.</summary>
public sealed class PlayerAnimationFootball : PlayerAnimation
{
    public void PushBall() => animator.Trigger("PushBall");
}

/// <summary>Jumps out to be chosen.</summary>
public sealed class PlayerAnimationStartGame : PlayerAnimation
{
    public void StartGameAnimationActivate() => animator.Trigger("StartGameActivate");
}

/// <summary>On the roundabout, which this home doesn't have.</summary>
public sealed class PlayerAnimationCarousel : PlayerAnimation, IClipEvent
{
    public enum CarouselAction { NONE, ACTIVATE, DEACTIVATE }

    /// <summary>
    /// Starts as NONE, so neither finished check is true before the first clip event. Firing a
    /// trigger doesn't change it: the last result stands until the next event.
    /// </summary>
    CarouselAction caoruselAction;

    public void ActivateCarousel() => animator.Trigger("Carousel_Activate");
    public void DeactivateCarousel() => animator.Trigger("Carousel_Deactivate");
    public void DeactivateCarouselAfterSwinging() => animator.Trigger("CarouselDeactivate_AfterSwinging");
    public void PlayerAction(float speed) => animator.Set("Carousel_Speed", speed);
    public bool CarouselActivateIsFinished() => caoruselAction == CarouselAction.ACTIVATE;
    public bool CarouselDeactivateIsFinished() => caoruselAction == CarouselAction.DEACTIVATE;

    public void OnClipEvent(string name)
    {
        if (name == "ListenerActivateCarousel")
            caoruselAction = CarouselAction.ACTIVATE;
        else if (name == "ListenerDeactivateCarousel")
            caoruselAction = CarouselAction.DEACTIVATE;
    }
}
