/*
 * Shows either the number of steps or a timer, along with the packs that add more. StepsLine does
 * the counting and selling; this panel decides which of the two containers is visible. The engine
 * spends a step first and then calls CreateControllerStepPointsMinus, which shows the loss and
 * refreshes the header. In between, FixedUpdateInherit notices steps that have been bought or have
 * grown back.
 */
namespace KAVRO.Journey;

/// <summary>The steps that are left or, with none, the time until some grow back; and two packs that add more.</summary>
public sealed class PanelJourneyStepPoints() : PanelAtEdge(shownX: 0, HideX)
{
    const float HideX = 420;

    static readonly Vector3 minusStart = new(-256, 153, 0);

    /// <summary>
    /// Spaces the header's refreshes while there are steps; UpdateViewHeader sets it again at each
    /// call, whoever makes it.
    /// </summary>
    readonly KAVRO_Timer updateViewHeaderDelayTimer = new();
    [Set] StepsLine stepsLine;
    [Set] UiRect stepsCountContainer;
    [Set] UiRect stepsAddTimerContainer;
    SettingsItems settingsItems;

    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;

    public static UiRect Build()
    {
        // The line is created together with the panel, because the tree below asks it for its
        // count, timer and packs.
        var panel = new PanelJourneyStepPoints { stepsLine = new() };
        return new UiRect(nameof(PanelJourneyStepPoints), HideX, 0, 0, 0)
        {
            panel,
            new UiRect("Plate", -214, 144, 388, 244)
            {
                panel.stepsLine,
                new UiImage(Plates.Plate(Palette.Plate), takesTaps: true),
                (panel.stepsCountContainer = new("stepsCountContainer", 0, 62) { panel.stepsLine.Count(0, width: 220) }),
                (panel.stepsAddTimerContainer = new("stepsAddTimerContainer", 0, 62)
                {
                    panel.stepsLine.Timer(10),
                    new UiSign(Signs.Paw, -110, 1, 72),
                }),
                panel.stepsLine.Packs(0, -32),
            },
        }.Anchor(1, 0);
    }

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        // A changed copy for this panel, with its own place for the report of missing gems;
        // ActivitySteps.Journey itself keeps its values.
        var steps = ActivitySteps.Journey with
        {
            NotEnoughGems = TAnalyticsOpenPlace.PanelJourneyStepPoints_NotEnough_StepsJourneyAdditional1,
        };
        stepsLine.Initialize(GetSelector(), steps, " PanelJourneyStepPoints", item: $"{steps.PackForGems}");
        stepsLine.OnActionGemsMore += place => OnActionGemsMore?.Invoke(place);
        var repository = GetSelector().Repository<RepositoryPanelJourneyStepPoints>();
        // Registers the template from which CreateController makes the minus signs, so this has to
        // happen before the first step is spent. The pool lets them be used again.
        AddControllerForCreate(repository.GetControllerStepPointsMinus(), Node, usePool: true);
        // Chooses count or timer at once, so the panel doesn't wait for its first fixed update.
        UpdateViewHeader();
    }

    protected override void FixedUpdateInherit()
    {
        stepsLine.UpdateView();
        // while there are none it looks at each step, so that bought ones show at once
        if (stepsAddTimerContainer.Object.Active || updateViewHeaderDelayTimer.IfReady())
            UpdateViewHeader();
    }

    public void UpdateViewHeader()
    {
        updateViewHeaderDelayTimer.Wait(1);
        // Exactly one container is active: a count of 1 or more shows the number, 0 shows the
        // timer. FixedUpdateInherit takes the timer's visibility as its sign that no steps are
        // left.
        var hasSteps = ActivitySteps.Journey.GetCount(settingsItems) > 0;
        stepsCountContainer.Object.Active = hasSteps;
        stepsAddTimerContainer.Object.Active = !hasSteps;
        if (hasSteps)
            stepsLine.UpdateViewHeader();
    }

    public void CreateControllerStepPointsMinus()
    {
        CreateController<ControllerStepPointsMinus>(minusStart);
        // Refreshes right away instead of waiting for the timer, so the last step spent brings up
        // the countdown immediately.
        UpdateViewHeader();
    }

    public void ButtonMoreStepsAttractAttention() => stepsLine.AttractAttentionNoSteps();
}

[FullName("KAVRO.Journey.Ui.Panels.RepositoryPanelJourneyStepPoints")]
public sealed class RepositoryPanelJourneyStepPoints : RepositoryBase
{
    /// <summary>
    /// Built once with the repository; the getter hands out this same template, not a new copy.
    /// </summary>
    readonly ControllerStepPointsMinus controllerStepPointsMinusPrefab = Template.Of(ControllerStepPointsMinus.Build);

    public ControllerStepPointsMinus GetControllerStepPointsMinus() => controllerStepPointsMinusPrefab;
}
