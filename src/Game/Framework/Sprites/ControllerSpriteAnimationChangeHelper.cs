namespace KAVRO.Framework;

/// <summary>Shows the frames of a flip-book one after the other, each for the same time of the game clock.</summary>
public sealed class ControllerSpriteAnimationChangeHelper(IPictured renderer)
{
    readonly KAVRO_Timer changeTimer = new();
    Sprite?[] sprites = [];
    float changeDelay;
    int firstIndex, lastIndex, currentIndex;
    bool forwardDirrection = true, reverse;

    /// <summary>The last frame has just been shown.</summary>
    public event Action? OnFinalSpriteReachedAction;

    /// <summary>Back at the first frame: the last one has had its full time.</summary>
    public event Action? OnFinalSpriteShownAction;

    /// <summary>Bouncing, the first frame has been reached on the way back.</summary>
    public event Action? OnFirstSpriteReachedAction;

    public event Action? OnSpriteChanged;

    /// <summary>The frames are shared with the caller.</summary>
    public void SetSprites(Sprite?[] sprites) => this.sprites = sprites;

    /// <summary>Frames before the first one are shown once, as a lead-in. A range of one frame shows it at once.</summary>
    public void SetSpellAnimationParameters(int firstIndex, int lastIndex)
    {
        (this.firstIndex, this.lastIndex, forwardDirrection, reverse) = (firstIndex, lastIndex, true, false);
        if (firstIndex == lastIndex)
            ChangeSprite();
    }

    public void SetChangeDelay(float seconds) => changeDelay = seconds;

    /// <summary>Turns back at both ends instead of beginning again.</summary>
    public void ActivateReverse() => reverse = true;
    public void DeactivateReverse() => (reverse, forwardDirrection) = (false, true);

    public void SetCurrentFrame(int index)
    {
        currentIndex = index;
        ActivateCurrentFrameSprite();
    }

    public int GetFrame() => currentIndex;
    public Sprite? GetSprite(int index) => (uint)index < sprites.Length ? sprites[index] : null;

    public void ActivateCurrentFrameSprite()
    {
        if (GetSprite(currentIndex) is { } sprite)
            renderer.Sprite = sprite;
    }

    public void HideSprite()
    {
        renderer.Sprite = null;
        Pause();
    }

    public void Pause() => changeTimer.Pause();
    public void Resume() => changeTimer.Resume();

    /// <summary>At most one frame a call: what took too long isn't caught up.</summary>
    public void Update()
    {
        if (firstIndex == lastIndex || !changeTimer.IfReady())
            return;
        changeTimer.Wait(changeDelay);
        ChangeSprite();
    }

    public void ChangeSprite()
    {
        if (sprites.Length == 0)
            return;
        if (firstIndex == lastIndex)
        {
            SetFrame(firstIndex);
            return;
        }
        var atEnd = forwardDirrection ? currentIndex >= lastIndex : currentIndex <= firstIndex;
        if (atEnd && !reverse)
            SetFrame(forwardDirrection ? firstIndex : lastIndex);
        else
        {
            forwardDirrection ^= atEnd;
            SetFrame(currentIndex + (forwardDirrection ? 1 : -1));
        }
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

    void SetFrame(int index) => renderer.Sprite = GetSprite(currentIndex = index);
}
