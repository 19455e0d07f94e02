/*
 * Shows one paint as a button and keeps its colour for whoever asks. PanelEventColoring sets the
 * picture and colour after creating it, and calls SetChosen on all pots at each choice so that
 * just one has the brush.
 */
namespace KAVRO.Events.Coloring;

/// <summary>A pot of paint. The brush stands in the one that is chosen.</summary>
public sealed class ButtonColoringSelectColor : ButtonControllerScalable
{
    [Set] UiImage imageMainModel;
    [Set] UiRect brush;

    Colour color;

    internal static ButtonColoringSelectColor Build()
    {
        var button = new ButtonColoringSelectColor();
        _ = new UiRect(nameof(ButtonColoringSelectColor), 0, 0, 316, 380)
        {
            button,
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiRect(button.imageMainModel = new(), 0, 0, 300, 300),
            (button.brush = new UiSign(ColouringPictures.Brush, 0, 100, 500)),
        }.Anchor(0, 0.5f);
        return button;
    }

    protected override MusicType OnClickPlaySound() => MusicType.magic_sound_1;

    public void SetSprite(Sprite sprite) => imageMainModel.Sprite = sprite;
    public Colour GetColor() => color;
    public void SetColor(Colour color) => this.color = color;
    public bool IfChosen() => brush.Object.Active;

    public void SetChosen(bool isChosen)
    {
        // IfChosen reads this very flag, so hiding the brush for another reason would also undo
        // the choice.
        brush.Object.Active = isChosen;
        // The chosen pot is raised by 40 units.
        imageMainModel.Rect.AnchoredPosition = new(0, isChosen ? 40 : 0);
    }
}
