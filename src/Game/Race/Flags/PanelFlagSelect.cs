/*
 * Fills a sideways list with a button for each flag and reports the code of the one that is
 * tapped. Each enabling sets the default flag, destroys the old buttons and makes new ones in the
 * repository's order. After that each physics step compares the list's position with the last one
 * and, if it has moved, switches on only the buttons near the window. What a choice leads to is
 * left to the listeners of the events.
 */
namespace KAVRO.Race;

/// <summary>All flags in a long list of three rows, and that of the player's own country.</summary>
public sealed partial class PanelFlagSelect : PanelBase
{
    const float ClosePulseSeconds = 3;
    const int Rows = 3;
    const float ColumnWidth = 300;
    const float RowHeight = 185;
    const float ListHeight = 600;

    /// <summary>Buttons are active from so far left of the window's left edge to so far right of it.</summary>
    const float ShownBefore = 700;
    const float ShownAfter = 1500;

    static readonly Vector2 firstPosition = new(105, 136);

    [Set] ButtonControllerScalable buttonClose;
    [Set] ButtonFlagSelect buttonDefaultFlag;
    [Set] UiRect flagsContainer;
    [Set] Animator animator;

    readonly List<ButtonFlagSelect> flagList = [];
    RepositoryPanelFlagSelect repositoryPanelFlagSelect;
    float? flagsContainerPrevX;

    public event Action<string>? OnFlagSelectAction;
    public event Action? OnButtonCloseClickAction;

    protected override void InitializeInherit()
    {
        repositoryPanelFlagSelect = GetSelector().Repository<RepositoryPanelFlagSelect>();
        AddControllerForCreate(repositoryPanelFlagSelect.GetButtonFlagSelect(), flagsContainer, usePool: true);
        buttonClose.OnClickAction += _ => OnButtonCloseClickAction?.Invoke();
        buttonDefaultFlag.OnClickAction += _ => OnFlagSelectAction?.Invoke(buttonDefaultFlag.GetFlagCode());
    }

    protected override void EnableInherit()
    {
        animator.SetShown(true);
        buttonClose.AttractAttentionAnimationStart(ClosePulseSeconds);
        var code = GetSelector().GetSettings<SettingsFlag>().GetDefaultFlagCode();
        buttonDefaultFlag.SetFlagIcon(GetSelector().GetRepository<RepositoryFlag>()?.GetFlagIcon(this, code));

        foreach (var old in flagList)
            old.Destroy();
        flagList.Clear();
        // Columns are filled from the top down: with three rows the flag at index 7 gets column 2
        // and row 1.
        foreach (var flag in repositoryPanelFlagSelect.GetFlags())
            flagList.Add(CreateButton(flag, flagList.Count / Rows, flagList.Count % Rows));
        // Only full columns count: 9 flags give a width of 900, and a tenth would add nothing.
        flagsContainer.SizeDelta = new(ColumnWidth * (flagList.Count / Rows), ListHeight);
        // Null equals no position, so the new buttons are checked even if the list hasn't moved.
        flagsContainerPrevX = null;
        UpdateVisibility();
    }

    protected override void FixedUpdateInherit() => UpdateVisibility();

    ButtonFlagSelect CreateButton(Sprite flag, int column, int row)
    {
        var button = Create<ButtonFlagSelect>();
        button.Object.Name = $"Flag_{flag.Name}";
        button.Rect.Anchor(0, 0.5f).AnchoredPosition = firstPosition + new Vector2(ColumnWidth * column, -RowHeight * row);
        button.SetFlagIcon(flag);
        button.OnClickAction += _ => OnFlagSelectAction?.Invoke(button.GetFlagCode());
        return button;
    }

    void UpdateVisibility()
    {
        var x = flagsContainer.AnchoredPosition.X;
        if (x == flagsContainerPrevX)
            return;
        flagsContainerPrevX = x;
        foreach (var button in flagList)
        {
            var at = button.Rect.AnchoredPosition.X;
            // Scrolled to x = -1000, buttons from 300 to 2500 are active. At 0 or pulled to the
            // right there is no left limit.
            button.Object.Active = at <= Math.Abs(x) + ShownAfter && (x >= 0 || at >= -x - ShownBefore);
        }
    }
}
