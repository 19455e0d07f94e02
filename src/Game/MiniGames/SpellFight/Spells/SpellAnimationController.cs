namespace KAVRO.MiniGames.SpellFight;

/// <summary>Plays a range of a flip-book on a sprite. Its events are rules: bolts turn and spells strike by them.</summary>
public sealed class SpellAnimationController(SpriteRenderer spriteRenderer) : FlipBookPlayer
{
    SpellAnimationType spellAnimationType = SpellAnimationType.NONE;

    protected override bool HasFramesToTurn => base.HasFramesToTurn && spellAnimationType != SpellAnimationType.NONE;

    public override void ChangeSprite()
    {
        // the frame is stored first, so that a listener can set another
        spriteRenderer.Sprite = ObjectReferences.spellAnimationsSettings.GetSprite(out currentIndex, out forwardDirrection,
            forwardDirrection, reverse, currentIndex, spellAnimationType, firstIndex, lastIndex);
        if (firstIndex != lastIndex)
            TellFrame();
    }

    public void ActivateCurrentFrameSprit()
    {
        if (ObjectReferences.spellAnimationsSettings.GetSprite(spellAnimationType, currentIndex) is { } sprite)
            spriteRenderer.Sprite = sprite;
    }

    public SpellAnimationController SetSpellAnimationParameters(SpellAnimationType type, int firstIndex, int lastIndex)
    {
        spellAnimationType = type;
        SetRange(firstIndex, lastIndex);
        return this;
    }

    public void DeactivateReverse() => reverse = false;
    public SpellAnimationType GetSpellAnimationType() => spellAnimationType;
    public void SetCurrentFrame(int frame) => currentIndex = frame;
}
