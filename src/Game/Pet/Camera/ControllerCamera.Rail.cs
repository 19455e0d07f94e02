using KAVRO.Pet.CameraTask;

namespace KAVRO.Pet;

// what the player's finger may do, the borders, and the yard
partial class ControllerCamera
{
    bool isYardZoomed;
    bool isYardZoomedEnabled = true;
    bool isAnimateZChanging = true;
    bool isSlidingChangeWaiting;
    bool changeSlidingStateIsEnable;
    bool changeSlidingStateIgnoreTask;

    // --- sliding: what is asked for last holds from the end of the camera's step on

    public void SlidingDisable()
    {
        isSlidingChangeWaiting = true;
        changeSlidingStateIsEnable = false;
    }

    /// <param name="ignoreTask">Also while the camera comes back from a thing.</param>
    public void SlidingEnable(bool ignoreTask = false)
    {
        isSlidingChangeWaiting = true;
        changeSlidingStateIsEnable = true;
        changeSlidingStateIgnoreTask = ignoreTask;
    }

    /// <summary>The state that was asked for last.</summary>
    public bool IfSlidingEnabled() => changeSlidingStateIsEnable;

    void UpdateSlidingState()
    {
        if (!isSlidingChangeWaiting)
            return;
        isSlidingChangeWaiting = false;
        if (changeSlidingStateIsEnable)
            _SlidingEnable(changeSlidingStateIgnoreTask);
        else
            _SlidingDisable();
    }

    public void _SlidingDisable() => slidingScript.Disable();

    public void _SlidingEnable(bool ignoreTask)
    {
        if ((ignoreTask || !IfItemMoveingOut()) && ObjectReferences.mainManager?.IfCanZoomAndSlide() == true)
            slidingScript.Enable();
    }

    public void SlidingSwipeEnable() => slidingScript.SwipeEnable();

    /// <summary>The farther away the camera stands, the faster it slides.</summary>
    public void SetSlidingSpeed() => slidingScript.SetSlideSpeed(CameraSettings.slideMinSpeed
        + (MathF.Abs(Node.Position.Z) - MathF.Abs(CameraSettings.zMax)) / (MathF.Abs(CameraSettings.zMin) - MathF.Abs(CameraSettings.zMax))
        * (CameraSettings.slideMaxSpeed - CameraSettings.slideMinSpeed));

    // --- zoom

    public void ZoomingDisable() => zoomingScript.Disable();

    public void ZoomingEnable(bool ignoreTask = false)
    {
        if ((ignoreTask || !IfItemMoveingOut()) && ObjectReferences.mainManager?.IfCanZoomAndSlide() == true)
            zoomingScript.Enable();
    }

    void StopHand()
    {
        zoomingScript.Disable();
        SlidingDisable();
    }

    // --- borders

    public void SetDefaultBorders() => SetBorders(CameraSettings.leftBorder, CameraSettings.rightBorder);

    public void SetBorders(float left, float right)
    {
        cameraBorders.SetLeftBorder(left);
        cameraBorders.SetRightBorder(right);
    }

    /// <summary>The borders hold on the rail only: some things are seen from beyond them.</summary>
    void SetOnRail(bool value)
    {
        isMovingToPosition = !value;
        cameraBorders.SwitchedOn = value;
    }

    // --- the yard is wider than the rooms: the camera draws back over it

    public void EnableAnimateZChanging() => isAnimateZChanging = true;
    public void DisableAnimateZChanging() => isAnimateZChanging = false;
    public void SetYardZoomedEnabledValue(bool value) => isYardZoomedEnabled = value;

    void UpdateYardZoom()
    {
        if (!isYardZoomedEnabled || ObjectReferences.mainManager?.GetActiveManager() is not { } manager || manager.GetManagerType() == ManagerType.START_GAME)
            return;
        var x = Node.Position.X;
        if (isYardZoomed ? x is >= CameraSettings.xDistBegin and <= CameraSettings.xDistEnd : x is <= CameraSettings.xDistBegin or >= CameraSettings.xDistEnd)
            return;
        isYardZoomed = !isYardZoomed;
        var depth = isYardZoomed ? CameraSettings.zDist : 0;
        if (isAnimateZChanging)
            zoomingScript.ExtraZoomZ(depth, CameraSettings.yardSpeed);
        else
            zoomingScript.ExtraZoomZSet(depth);
    }

    float ExtraZAt(float x) => isYardZoomedEnabled && x is > CameraSettings.xDistBegin and < CameraSettings.xDistEnd ? CameraSettings.zDist : 0;
}
