/*
 * Chooses and shows the next frame for FlipBookPlayer, whose Update calls ChangeSprite when a
 * frame's time is up. ChangeSprite moves currentIndex, puts the sprite on the renderer and has
 * TellFrame raise the events. The sprites have to be set before the range, since a range of one
 * frame is shown at once.
 */
namespace KAVRO.Framework;

/// <summary>Plays the frames that it is given on a sprite or an image.</summary>
public sealed class ControllerSpriteAnimationChangeHelper(IPictured renderer) : FlipBookPlayer
{
    Sprite?[] sprites = [];

    /// <summary>The frames are shared with the caller.</summary>
    public void SetSprites(Sprite?[] sprites) => this.sprites = sprites;

    /// <summary>Frames before the first one are shown once, as a lead-in.</summary>
    public void SetSpellAnimationParameters(int firstIndex, int lastIndex) => SetRange(firstIndex, lastIndex);

    public void DeactivateReverse()
    {
        reverse = false;
        forwardDirrection = true;
    }

    public void SetCurrentFrame(int index)
    {
        currentIndex = index;
        ActivateCurrentFrameSprite();
    }

    public Sprite? GetSprite(int index) => (uint)index < sprites.Length ? sprites[index] : null;

    public void ActivateCurrentFrameSprite()
    {
        // An empty slot or an index out of range leaves the old picture, whereas SetFrame would
        // clear it.
        if (GetSprite(currentIndex) is { } sprite)
            renderer.Sprite = sprite;
    }

    public void HideSprite()
    {
        renderer.Sprite = null;
        Pause();
    }

    public override void ChangeSprite()
    {
        if (sprites.Length == 0)
            return;
        if (firstIndex == lastIndex)
        {
            // Returns without TellFrame, so a single frame raises no events.
            SetFrame(firstIndex);
            return;
        }
        // With a range of 0 to 2, plain play goes 0, 1, 2, 0; with reverse the direction flips
        // before the step, which gives 0, 1, 2, 1, 0.
        var atEnd = forwardDirrection ? currentIndex >= lastIndex : currentIndex <= firstIndex;
        if (atEnd && !reverse)
            SetFrame(forwardDirrection ? firstIndex : lastIndex);
        else
        {
            forwardDirrection ^= atEnd;
            SetFrame(currentIndex + (forwardDirrection ? 1 : -1));
        }
        TellFrame();
    }

    void SetFrame(int index) => renderer.Sprite = GetSprite(currentIndex = index);
}
