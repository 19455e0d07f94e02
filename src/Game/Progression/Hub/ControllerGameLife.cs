/*
 * Shows one heart that can be enabled again after it has left. InitializeInherit notes the built
 * scale and colour, EnableInherit puts them back, and Hide starts the growing, the fading and a
 * delayed Destroy. IfHiding tells a leaving heart from a living one during that delay.
 */
namespace KAVRO.Progression;

/// <summary>One heart. When it is lost it grows and fades.</summary>
public sealed class ControllerGameLife : ControllerUiBase
{
    const float LeavingScale = 2;
    const float LeavingSeconds = 3;

    [Set] UiImage mainModel;

    Vector3 defaultScale;
    Colour defaultColor;
    bool isHideing;

    public static ControllerGameLife Build()
    {
        var life = new ControllerGameLife();
        _ = new UiRect("ControllerGameLife", 0, 0, 39, 39) { life, (life.mainModel = new(Signs.Heart)) };
        return life;
    }

    protected override void InitializeInherit()
    {
        defaultScale = Node.LocalScale;
        defaultColor = mainModel.Colour;
    }

    protected override void EnableInherit()
    {
        // Both changes stop before the look is restored, or one still running would write over it.
        GetModifierScaleChange().Disable();
        GetModifierColorChange().Disable();
        isHideing = false;
        Node.LocalScale = defaultScale;
        mainModel.Colour = defaultColor;
    }

    public bool IfHiding() => isHideing;

    public void Hide()
    {
        isHideing = true;
        GetModifierScaleChange().Enable(new(LeavingScale), 1);
        GetModifierColorChange().Enable(mainModel, Colour.White.WithAlpha(0), 1);
        Destroy(LeavingSeconds);
    }
}
