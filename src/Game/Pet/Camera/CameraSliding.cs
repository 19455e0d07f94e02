namespace KAVRO.Pet;

/// <summary>Slides the camera along the rooms with a finger. A quick slide is a swipe.</summary>
public sealed class CameraSliding : Component
{
    /// <summary>Pixels to the side before a touch becomes a slide.</summary>
    const int startSlidingAfter = 8;

    float slideSpeed = 5;
    float swipeSensative = 3;
    bool slideX = true;
    bool slideY;
    bool isEnable = true;
    bool isSwipeEnable = true;
    bool isSlidingActivated;
    bool isSlidingStarted;
    bool isSwiping;
    Vector2 mouseDownPosition;
    Vector3 offset;
    float prevFrameChangedDist;
    int swipeSide;
    double startSlidingTime;
    Vector2 pressPosition;

    /// <summary>Since when the finger is on its way, also while nothing slides.</summary>
    double? setOutTime;

    /// <summary>Whose buttons and panels a slide doesn't begin on.</summary>
    public CanvasBase? canvas;

    public event Action? OnSlidingStart;
    public event Action? OnSlidingStop;
    public event Action? OnSlidingUpdate;

    /// <summary>The side to which the camera goes, -1 or 1, and where it was when the slide began.</summary>
    public event Action<int, float>? OnSwipe;

    protected override void OnWake() => ObjectReferences.mainCameraSliding = this;

    /// <summary>A finger's way across the whole screen moves the camera by ten times as much.</summary>
    public void SetSlideSpeed(float value) => slideSpeed = value;
    public void SetSlideX(bool value) => slideX = value;
    public void SetSlideY(bool value) => slideY = value;

    /// <summary>Milliseconds that a swipe may take.</summary>
    public void SetSwipeSensative(float value) => swipeSensative = value;

    public void Enable() => isEnable = isSwipeEnable = true;

    /// <summary>Drops a slide that goes on, without a word.</summary>
    public void Disable() => isEnable = isSwipeEnable = isSlidingActivated = isSlidingStarted = false;
    public void SwipeEnable() => isSwipeEnable = true;
    public bool IfEnable() => isEnable;

    protected override void OnFrame()
    {
        WatchFinger();
        if (isEnable)
            UpdateAndroidAction();
    }

    /// <summary>A slow drag that was begun before the camera could slide is no swipe.</summary>
    void WatchFinger()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Moved or TouchPhase.Held } touch])
        {
            setOutTime = null;
            pressPosition = Input.PointerPosition;
        }
        else if (MathF.Abs(touch.Position.X - pressPosition.X) > startSlidingAfter)
            setOutTime ??= Clock.UnixMilliseconds;
    }

    public void UpdateAndroidAction()
    {
        if (Input.Touches is [{ Phase: not TouchPhase.Ended } touch])
            Follow(touch.Position);
        else if (isSlidingActivated)
            Release();
    }

    /// <summary>The same by mouse button; the mouse is a touch already.</summary>
    public void UpdateAction()
    {
        if (Input.Held())
            Follow(Input.PointerPosition);
        else if (isSlidingActivated)
            Release();
    }

    void Follow(Vector2 position)
    {
        if (canvas.Alive() && canvas.IfMouseGraphicCollides())
            return;
        if (!isSlidingActivated)
        {
            mouseDownPosition = position;
            offset = Node.Position;
            isSlidingActivated = true;
        }
        if (!slideX && !slideY || MathF.Abs(mouseDownPosition.X - position.X) <= startSlidingAfter)
            return;
        var move = (mouseDownPosition - position) / Screen.Size;
        if (!isSlidingStarted)
            StartSliding();
        UpdateSliding(move);
    }

    void Release()
    {
        isSlidingActivated = false;
        if (isSlidingStarted)
            StopSliding();
    }

    public void StartSliding()
    {
        startSlidingTime = setOutTime ?? Clock.UnixMilliseconds;
        isSlidingStarted = isSwiping = true;
        ResetStartSlidingOptions();
        OnSlidingStart?.Invoke();
    }

    /// <summary>The slide counts from where camera and finger are now.</summary>
    public void ResetStartSlidingOptions()
    {
        prevFrameChangedDist = 0;
        offset = Node.Position;
        mouseDownPosition = Input.Touches is [var first, ..] ? first.Position : Input.PointerPosition;
    }

    /// <param name="move">The finger's way since it came down, in parts of the screen; positive to the left.</param>
    public void UpdateSliding(Vector2 move)
    {
        if (Clock.UnixMilliseconds > startSlidingTime + swipeSensative)
            isSwiping = false;
        if (isEnable && IfCanSlide())
            Node.Position = new(offset.X + prevFrameChangedDist, offset.Y + (slideY ? move.Y * slideSpeed * 10 : 0), Node.Position.Z);
        prevFrameChangedDist = slideX ? move.X * slideSpeed * 10 : 0;
        swipeSide = move.X < 0 ? -1 : 1;
        OnSlidingUpdate?.Invoke();
    }

    public void StopSliding()
    {
        if (isSwipeEnable && isSwiping && isEnable && IfCanSlide())
            OnSwipe?.Invoke(swipeSide, offset.X);
        OnSlidingStop?.Invoke();
        isSlidingStarted = false;
    }

    static bool IfCanSlide() => ObjectReferences.mainManager?.IfCanZoomAndSlide() != false;
}
