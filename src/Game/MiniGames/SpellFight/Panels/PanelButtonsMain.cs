namespace KAVRO.MiniGames.SpellFight;

/// <summary>The pause button in the upper left corner. The fruit game has the same.</summary>
public partial class PanelButtonsMain : PanelBase
{
    const float HiddenX = -330;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] ButtonControllerScalable buttonPause;

    public event Action? OnActionPause;

    protected override void InitializeInherit() => buttonPause.OnClickAction += _ => OnActionPause?.Invoke();

    protected override void EnableInherit() => SlideTo(0);

    protected override DisableRules? DisableInherit()
    {
        SlideTo(HiddenX);
        return null;
    }

    void SlideTo(float x) => GetModifier<ModifierMoveTo>().Activate(new(x, 0, 0), sliding);
}
