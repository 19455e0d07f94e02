/*
 * Builds a pair of difficulty buttons and slides them in and out over the upper edge. Build leaves
 * the root inactive at HiddenY; enabling moves it down to 0, and disabling moves it back up at the
 * same X.
 */
namespace KAVRO.MiniGames.Menus;

/// <summary>Two buttons that hang from the upper edge.</summary>
public sealed class PanelDifficultyButtons : PanelBase
{
    public enum PanelAlign { MIDDLE, LEFT }

    /// <summary>
    /// The buttons' lower edge is at -150 in the panel, so at 260 it is 110 above the screen's
    /// edge.
    /// </summary>
    const float HiddenY = 260;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    protected override void EnableInherit() => GetModifier<ModifierMoveTo>().Activate(new(Rect.AnchoredPosition.X, 0, 0), sliding);

    protected override DisableRules? DisableInherit()
    {
        // The move itself switches the object off on arrival; doing so here would cut the slide
        // short.
        GetModifier<ModifierMoveTo>()
            .Activate(new(Rect.AnchoredPosition.X, HiddenY, 0), sliding, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        return null;
    }

    // no game has difficulties
    public void UpdateDifficulty() { }
    public void ChangePanelAlign(PanelAlign align) { }

    public static UiRect Build()
    {
        var root = new UiRect(nameof(PanelDifficultyButtons), 0, HiddenY)
        {
            new PanelDifficultyButtons(),
            Choice("buttonEasy", -170, "Easy"),
            Choice("buttonNormal", 170, "Normal"),
        };
        root.Object.Active = false;
        return root.Anchor(0.5f, 1);
    }

    static UiRect Choice(string name, float x, string caption)
    {
        var button = new ButtonsDifficulty { spriteDefault = Plates.Button(Palette.Blue), spriteSelected = Plates.Button(Palette.Violet) };
        return new(name, x, -90, 310, 120)
        {
            button,
            (button.image = new(button.spriteDefault, takesTaps: true)),
            new UiLabel(button.text = new(caption, 52)) { new LocalizationUiText() },
        };
    }
}
