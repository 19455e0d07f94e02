namespace KAVRO.Pet;

/// <summary>Tells of quick strokes to the side by one finger. Off until it is enabled.</summary>
public sealed class SwipeAction : Component
{
    Vector2 mouseDownPosition;
    float swipeSensativeMs = 3000;
    float swipeSensativeDist = 0.15f;
    float swipedDist;
    double activatedTimeMs;
    bool isActivated;
    bool isEnable;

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

    /// <param name="move">The finger's way in parts of the screen, positive to the left.</param>
    public void UpdateAction(Vector2 move)
    {
        if (isEnable)
            swipedDist = move.X;
    }

    protected override void OnFrame()
    {
        if (!isEnable)
            return;
        if (Input.Touches is [{ Phase: not TouchPhase.Ended } touch])
            Follow(touch.Position);
        else if (isActivated)
            Judge();
    }

    /// <summary>The same by mouse button; the mouse is a touch already.</summary>
    public void UpdateMouseAction()
    {
        if (Input.Held())
            Follow(Input.PointerPosition);
        else if (isActivated)
            Judge();
    }

    void Follow(Vector2 position)
    {
        if (!isActivated)
        {
            activatedTimeMs = Clock.UnixMilliseconds;
            mouseDownPosition = position;
            isActivated = true;
        }
        UpdateAction((mouseDownPosition - position) / Screen.Size);
    }

    void Judge()
    {
        isActivated = false;
        var isQuick = Clock.UnixMilliseconds <= activatedTimeMs + swipeSensativeMs;
        if (isQuick && MathF.Abs(swipedDist) >= swipeSensativeDist)
            OnSwipeAction?.Invoke(swipedDist < 0 ? -1 : 1);
    }
}
