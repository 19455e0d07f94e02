namespace KAVRO.Quests;

/// <summary>Flies off from a caught coin in any direction, and fades.</summary>
public sealed class ControllerPlusOneIcon : ControllerUiBase
{
    const float FadeSpeed = 0.4f;
    const float Speed = 300;
    const float Distance = 1200;
    const float Seconds = 1.5f;

    [Set] UiText mainModel;

    public static ControllerPlusOneIcon Build()
    {
        var mark = new ControllerPlusOneIcon();
        // a dark outline would show through the fading gold as mud
        mark.mainModel = new("+1", 120, Palette.Coin.Top) { Outline = Colour.Hex("C8601A") };
        _ = new UiRect("PlusOne") { mark, new UiRect(mark.mainModel, 0, 0, 240, 150) };
        return mark;
    }

    protected override void EnableInherit()
    {
        mainModel.Colour = mainModel.Colour.WithAlpha(1);
        GetModifierColorAlphaChange().Activate(mainModel, 0, FadeSpeed);
        var (y, x) = MathF.SinCos(Chance.Int(-180, 180));
        GetMoveTo().Activate(new(Rect.AnchoredPosition + new Vector2(x, y) * Distance, 0), new() { moveSpeed = Speed });
        Destroy(Seconds);
    }
}
