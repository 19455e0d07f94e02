namespace KAVRO.Framework;

/// <summary>Goes through a range of a flip-book's frames, each for the same time of the game clock, and tells where it is.</summary>
public abstract class FlipBookPlayer
{
    readonly KAVRO_Timer changeTimer = new();
    float changeDelay;

    protected int firstIndex;
    protected int lastIndex;
    protected int currentIndex;
    protected bool forwardDirrection = true;
    protected bool reverse;

    /// <summary>The last frame has just been shown.</summary>
    public event Action? OnFinalSpriteReachedAction;

    /// <summary>Back at the first frame: the last one has had its full time.</summary>
    public event Action? OnFinalSpriteShownAction;

    /// <summary>Bouncing, the first frame has been reached on the way back.</summary>
    public event Action? OnFirstSpriteReachedAction;

    /// <summary>Any frame but the first and the last has come.</summary>
    public event Action? OnSpriteChanged;

    protected virtual bool HasFramesToTurn => firstIndex != lastIndex;

    /// <summary>Shows the next frame.</summary>
    public abstract void ChangeSprite();

    public int GetFrame() => currentIndex;
    public void SetChangeDelay(float seconds) => changeDelay = seconds;

    /// <summary>Turns back at both ends instead of beginning again.</summary>
    public void ActivateReverse() => reverse = true;

    public void Pause() => changeTimer.Pause();
    public void Resume() => changeTimer.Resume();

    /// <summary>At most one frame a call: what took too long isn't caught up.</summary>
    public void Update()
    {
        if (!HasFramesToTurn || !changeTimer.IfReady())
            return;
        changeTimer.Wait(changeDelay);
        ChangeSprite();
    }

    /// <summary>Round and round, from the frame that it is at. A range of one frame shows it at once.</summary>
    protected void SetRange(int first, int last)
    {
        firstIndex = first;
        lastIndex = last;
        forwardDirrection = true;
        reverse = false;
        if (first == last)
            ChangeSprite();
    }

    protected void TellFrame()
    {
        if (currentIndex == firstIndex)
        {
            OnFinalSpriteShownAction?.Invoke();
            if (reverse)
                OnFirstSpriteReachedAction?.Invoke();
        }
        else if (currentIndex == lastIndex)
            OnFinalSpriteReachedAction?.Invoke();
        else
            OnSpriteChanged?.Invoke();
    }
}
