/*
 * Keeps a sticker's colour modifier going round a ring of colours: each finished change raises
 * OnFinishAction, which starts the change to the next one.
 */
namespace KAVRO.Customization;

/// <summary>Takes a sticker through its colours without end, from any one of them on.</summary>
sealed class StickerGlow
{
    const float GlowSpeed = 0.5f;

    readonly ControllerAnimationSprite2D sticker;
    Colour[] colorStates = [];
    int curColorId;

    public StickerGlow(ControllerAnimationSprite2D sticker)
    {
        this.sticker = sticker;
        sticker.GetModifierColorChange().OnFinishAction += Glow;
    }

    public void SetColorStates(Colour[]? value)
    {
        colorStates = value ?? [];
        // A single colour leaves nothing to change to, so it is set at once, or white if there is
        // none.
        if (colorStates.Length <= 1)
        {
            sticker.SetColor(colorStates.FirstOrDefault(Colour.White));
            sticker.GetModifierColorChange().Disable();
            return;
        }
        // The first change goes to the colour after this one: of 3, a start at 2 leads to 0.
        curColorId = Chance.Int(colorStates.Length);
        Glow();
    }

    Colour GetNextColor() => colorStates[curColorId = (curColorId + 1) % colorStates.Length];

    void Glow() => sticker.GetModifierColorChange().Enable(sticker.spriteRenderer, GetNextColor(), GlowSpeed);
}
