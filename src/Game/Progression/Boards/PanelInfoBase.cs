namespace KAVRO.Progression;

/// <summary>What the boards share from which activities are started: steps, a way out, coming and going.</summary>
public abstract class PanelInfoBase(ActivitySteps steps) : PanelBase
{
    public enum State { None, Shown, Hidden }

    const float HideSeconds = 0.6f;

    [Set] protected ButtonControllerScalable buttonClose;
    [Set] protected Animator animator;

    /// <summary>Where on the screen the board stands, and how large.</summary>
    [Set] protected UiRect place;
    [Set] StepsLine stepsLine;

    State state;

    public event Action? OnActionClose;
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    /// <summary>The board as it stands at home, beside the column of buttons; its content stretches with it.</summary>
    protected static UiRect Frame(PanelInfoBase panel, string title, (Colour, Colour) colours, params UiRect[] content)
    {
        var board = new UiBoard("Board", 0, 0, 900, 1060, title, colours, panel.buttonClose = new());
        foreach (var part in content)
            board.Add(part);
        board.Add(StepsLine.Build(panel.stepsLine = new()));
        return new UiRect(panel.GetType().Name)
        {
            panel,
            (panel.animator = new(PanelMotions.Rise)),
            (panel.place = new("Place", -85, -130, 866, 1060)
            {
                new UiRect("Container") { new UiGroup(), board.Stretch() }.Stretch(),
            }),
        }.Stretch();
    }

    /// <summary>Fills the board from what is stored, each time that it comes into sight.</summary>
    protected abstract void ShowInherit();

    protected override void InitializeInherit()
    {
        buttonClose.OnClickAction += _ => ActionClose();
        stepsLine.Initialize(GetSelector(), steps, GetType().Name);
        stepsLine.OnActionGemsMore += openPlace => OnActionGemsMore?.Invoke(openPlace);
    }

    protected override void EnableInherit() => Show();
    protected override void FixedUpdateInherit() => stepsLine.UpdateView();

    protected override DisableRules DisableInherit()
    {
        Hide();
        return new() { delayTime = HideSeconds, callback = () => Object.Active = false };
    }

    protected override DestroyRules DestroyInherit()
    {
        Hide();
        return new() { delayTime = HideSeconds };
    }

    public void Show()
    {
        if (state == State.Shown)
            return;
        state = State.Shown;
        animator.SetShown(true);
        UpdateViewHeader();
        ShowInherit();
    }

    public void Hide()
    {
        if (state == State.Hidden)
            return;
        state = State.Hidden;
        animator.SetShown(false);
    }

    public UiRect GetPlace() => place;
    public void ActionClose() => OnActionClose?.Invoke();
    public void UpdateViewHeader() => stepsLine.UpdateViewHeader();
    public void AttractAttentionNoSteps() => stepsLine.AttractAttentionNoSteps();

    /// <summary>Whether a step is left to start with; if not, the board shows how to get one.</summary>
    public bool CheckSteps()
    {
        var isEnough = steps.IfEnough(GetSelector().GetSettings<SettingsItems>());
        if (!isEnough)
            AttractAttentionNoSteps();
        return isEnough;
    }

    /// <summary>A hand that points at the cell from its lower left.</summary>
    protected ControllerHandHelperUi CreateHand(ControllerInfoCell cell, float scale = 1) =>
        GetSelector().GetManager<ManagerHandHelper>().GetControllerHandHelperUi(new(-67, -45, 0), cell.Node, -45, scale);
}
