namespace KAVRO.Pet;

/// <summary>Tells of quick strokes to the side by one finger. Off until it is enabled.</summary>
public sealed class SwipeAction : Component
{
    Vector2 mouseDownPosition;
    float swipeSensativeMs = 3000, swipeSensativeDist = 0.15f, swipedDist;
    double activatedTimeMs;
    bool isActivated, isEnable;

    /// <summary>1 for a stroke to the left, -1 to the right.</summary>
    public event Action<int>? OnSwipeAction;

    public void Enable() => isEnable = true;
    public void Disable() => isEnable = false;

    /// <summary>The time that a stroke may take.</summary>
    public SwipeAction SetSwipeSensativeMs(float value)
    {
        swipeSensativeMs = value;
        return this;
    }

    /// <summary>The part of the screen's width that it must cross.</summary>
    public SwipeAction SetSwipeSensativeDist(float value)
    {
        swipeSensativeDist = value;
        return this;
    }

    protected override void OnFrame()
    {
        if (!isEnable)
            return;
        if (Input.Touches is [{ Phase: not TouchPhase.Ended } touch])
        {
            if (!isActivated)
                (activatedTimeMs, mouseDownPosition, isActivated) = (Clock.UnixMilliseconds, touch.Position, true);
            swipedDist = (mouseDownPosition.X - touch.Position.X) / Screen.Width;
        }
        else if (isActivated)
        {
            isActivated = false;
            if (Clock.UnixMilliseconds <= activatedTimeMs + swipeSensativeMs && MathF.Abs(swipedDist) >= swipeSensativeDist)
                OnSwipeAction?.Invoke(swipedDist < 0 ? -1 : 1);
        }
    }
}
