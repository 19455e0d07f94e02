namespace KAVRO.MiniGames.SpellFight;

/// <summary>Plays a range of a flip-book on a sprite. Its events are rules: bolts turn and spells strike by them.</summary>
public sealed class SpellAnimationController(SpriteRenderer spriteRenderer)
{
    readonly KAVRO_Timer changeTimer = new();
    SpellAnimationType spellAnimationType = SpellAnimationType.NONE;
    float changeDelay;
    int firstIndex;
    int lastIndex;
    int currentIndex;
    bool forwardDirrection = true;
    bool reverse;

    /// <summary>The last frame has come.</summary>
    public event Action? OnFinalSpriteReachedAction;

    /// <summary>The book has come round to its first frame.</summary>
    public event Action? OnFinalSpriteShownAction;

    /// <summary>The same, but only on the way back and forth.</summary>
    public event Action? OnFirstSpriteReachedAction;

    /// <summary>Any frame but the first and the last has come.</summary>
    public event Action? OnSpriteChanged;

    public void Update()
    {
        if (firstIndex == lastIndex || spellAnimationType == SpellAnimationType.NONE || !changeTimer.IfReady())
            return;
        changeTimer.Wait(changeDelay);
        ChangeSprite();
    }

    public void ChangeSprite()
    {
        // the frame is stored first, so that a listener can set another
        spriteRenderer.Sprite = ObjectReferences.spellAnimationsSettings.GetSprite(out currentIndex, out forwardDirrection,
            forwardDirrection, reverse, currentIndex, spellAnimationType, firstIndex, lastIndex);
        if (firstIndex == lastIndex)
            return;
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

    public void ActivateCurrentFrameSprit()
    {
        if (ObjectReferences.spellAnimationsSettings.GetSprite(spellAnimationType, currentIndex) is { } sprite)
            spriteRenderer.Sprite = sprite;
    }

    /// <summary>Round and round, from the frame that it is at.</summary>
    public SpellAnimationController SetSpellAnimationParameters(SpellAnimationType type, int firstIndex, int lastIndex)
    {
        spellAnimationType = type;
        this.firstIndex = firstIndex;
        this.lastIndex = lastIndex;
        forwardDirrection = true;
        reverse = false;
        if (firstIndex == lastIndex)
            ChangeSprite();
        return this;
    }

    public void SetChangeDelay(float seconds) => changeDelay = seconds;
    public void ActivateReverse() => reverse = true;
    public void DeactivateReverse() => reverse = false;
    public SpellAnimationType GetSpellAnimationType() => spellAnimationType;
    public int GetFrame() => currentIndex;
    public void SetCurrentFrame(int frame) => currentIndex = frame;
    public void Pause() => changeTimer.Pause();
    public void Resume() => changeTimer.Resume();
}
