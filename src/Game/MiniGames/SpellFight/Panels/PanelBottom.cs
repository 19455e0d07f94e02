namespace KAVRO.MiniGames.SpellFight;

/// <summary>A lower corner of the screen, with one card.</summary>
public abstract class PanelBottom : PanelBase
{
    [Set] ControllerCardUi card;

    /// <summary>The card waits beyond the screen's edge.</summary>
    public static UiRect Build(PanelBottom panel, bool isRight) => new UiRect(panel.GetType().Name, 0, 0, 0, 0)
    {
        panel,
        ControllerCardUi.Build(panel.card = new(), isRight ? 150 : -150),
    }.Anchor(isRight ? 1 : 0, 0);

    public ControllerCardUi GetControllerCardUi() => card;

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }
}

/// <summary>Offers an attack.</summary>
public sealed class PanelBottomLeft : PanelBottom;

/// <summary>Offers a help.</summary>
public sealed class PanelBottomRight : PanelBottom;
