/*
 * Holds the plate, one view for each kind of riddle and the three answer buttons, and passes taps
 * on the answers on as one event. Build adds each view both as a component, by which GetView finds
 * it, and as a tree of nodes. Plate and views start inactive, so a riddle shows the plate and its
 * own view, then activates the buttons. Disabling sends the buttons away at once but keeps the
 * panel for a while, so that what is still moving can finish.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>The plate with the question, and the three answers under it. All lies below the dog and the monster.</summary>
public sealed class PanelJourneyCollectingQuest : PanelBase
{
    /// <summary>
    /// Longer than the 0.45 seconds in which the plate and the views hide.
    /// </summary>
    const float HideSeconds = 2;

    /// <summary>
    /// Made with the panel, so that Build can lay out the same instances that the methods below
    /// use.
    /// </summary>
    readonly ButtonJourneyCollectingQuestAnswer[] buttons = [new(), new(), new()];
    [Set] Animator substrateAnimator;
    [Set] UiRect substrateContainer;

    public event Action<ButtonJourneyCollectingQuestAnswer>? OnActionAnswerSelect;

    public static UiRect Build()
    {
        var panel = new PanelJourneyCollectingQuest();
        // GetView throws for a kind that isn't in this list, so a new riddle view has to be added
        // here.
        ComponentPanelQuestBase[] views =
        [
            new ComponentPanelQuestShape(), new ComponentPanelQuestCountButterflies(), new ComponentPanelQuestColorWallpaper(),
            new ComponentPanelQuestPicture(), new ComponentPanelQuestJam(), new ComponentPanelQuestSimilarToys(),
            new ComponentPanelQuestSearchFood(), new ComponentPanelQuestCombinationToy(),
            new ComponentPanelQuestCountSimilarItems(), new ComponentPanelQuestIcons(), new ComponentPanelQuestColorCrushwick(),
            new ComponentPanelQuestSimilarItems(), new ComponentPanelQuestArrows(), new ComponentPanelQuestMathReverse(),
        ];
        var root = new UiRect(nameof(PanelJourneyCollectingQuest))
        {
            panel,
            (panel.substrateContainer = ComponentPanelQuestBase.BuildPlate(out panel.substrateAnimator)),
        };
        foreach (var view in views)
        {
            root.Add(view);
            root.Add(view.Build());
        }
        // The index runs from 0 to 2, which puts the buttons at x -345, 0 and 345. The names count
        // from 1, like the ids of GetButton.
        foreach (var (i, button) in panel.buttons.Index())
            root.Add(ButtonJourneyCollectingQuestAnswer.Build(button, $"answerButton{i + 1}", (i - 1) * 345));
        return root.Stretch();
    }

    protected override void InitializeInherit()
    {
        foreach (var button in buttons)
            button.OnActionClick += ListenerAnswerButtonClickAction;
    }

    protected override DisableRules DisableInherit()
    {
        DeactivateAllButtons();
        return new() { delayTime = HideSeconds, callback = () => Object.Active = false };
    }

    void ListenerAnswerButtonClickAction(ButtonJourneyCollectingQuestAnswer controller)
    {
        // A tap on a button that has been deactivated is dropped, so no answer counts after
        // DeactivateAllButtons.
        if (controller.IfActive())
            OnActionAnswerSelect?.Invoke(controller);
    }

    public void ActivateAllButtons() => Array.ForEach(buttons, button => button.Activate());
    public void DeactivateAllButtons() => Array.ForEach(buttons, button => button.Deactivate());

    /// <param name="buttonId">From 1.</param>
    public ButtonJourneyCollectingQuestAnswer? GetButton(int buttonId) => buttons.ElementAtOrDefault(buttonId - 1);
    public ButtonJourneyCollectingQuestAnswer[] GetButtonsActive() => Array.FindAll(buttons, button => button.IfActive());
    public IReadOnlyList<ButtonJourneyCollectingQuestAnswer> GetButtonsAll() => buttons;

    public T GetView<T>() where T : ComponentPanelQuestBase =>
        Get<T>() ?? throw new InvalidOperationException($"The riddles' panel has no {typeof(T).Name}");

    public void SubstrateShow()
    {
        // The plate is built inactive, so it has to be switched on before its animator is told to
        // show it.
        substrateContainer.Object.Active = true;
        ComponentPanelQuestBase.SetShown(substrateAnimator, true);
    }

    /// <summary>
    /// The container stays active, and the hiding motion itself switches off the body at its end.
    /// </summary>
    public void SubstrateHide() => ComponentPanelQuestBase.SetShown(substrateAnimator, false);
}
