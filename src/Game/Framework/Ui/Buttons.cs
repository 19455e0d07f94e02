namespace KAVRO.Framework;

/// <summary>A button whose picture can be changed.</summary>
public class ButtonDefault : ButtonControllerScalable
{
    [Set] public UiImage image;

    public void SetSprite(Sprite? sprite) => image.Sprite = sprite;
}

public sealed class ButtonSoundsChanger : ButtonDefault;

/// <summary>Steers: it makes no sound of its own.</summary>
public sealed class ButtonPlayerControl : ButtonDefault
{
    protected override MusicType OnClickPlaySound() => MusicType.None;
}

/// <summary>One of several to choose from.</summary>
public sealed class ButtonsDifficulty : ButtonControllerScalable
{
    [Set] public Sprite spriteDefault;
    [Set] public Sprite spriteSelected;
    [Set] public UiImage image;
    [Set] public UiText text;

    public void EnableSelection() => (text.Colour, image.Sprite) = (new(0, 1, 0), spriteSelected);
    public void DisableSelection() => (text.Colour, image.Sprite) = (Colour.White, spriteDefault);
}
