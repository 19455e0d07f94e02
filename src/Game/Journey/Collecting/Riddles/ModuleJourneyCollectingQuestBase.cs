namespace KAVRO.Journey.Collecting;

/// <summary>One riddle: it draws its question, shows it, and fills the three buttons. Answers and points are the engine's.</summary>
public abstract class ModuleJourneyCollectingQuestBase : ModuleBase
{
    protected PanelJourneyCollectingQuest panelJourneyCollectingQuest;
    ComponentPanelQuestBase? view;

    protected RepositoryJourneyCollectingDifferent Different => field ??= GetSelector().Repository<RepositoryJourneyCollectingDifferent>();

    protected override void InitializeInherit() =>
        panelJourneyCollectingQuest = GetSelector().Panel<PanelJourneyCollectingQuest>();

    public virtual void ActionHide()
    {
        panelJourneyCollectingQuest.SubstrateHide();
        view?.ActionHide();
    }

    /// <summary>Brings up that view on its plate, until the riddle is hidden.</summary>
    protected T Show<T>() where T : ComponentPanelQuestBase
    {
        var shown = panelJourneyCollectingQuest.GetView<T>();
        view = shown;
        shown.ActionShow();
        panelJourneyCollectingQuest.SubstrateShow();
        return shown;
    }

    /// <summary>Puts the right answer on any one button, and two different wrong ones on the others.</summary>
    /// <param name="choices">To draw the wrong ones from. The right one may be among them: it is never drawn.</param>
    protected void Offer<T>(T right, IEnumerable<T> choices, Action<ButtonJourneyCollectingQuestAnswer, T> show)
    {
        var buttons = panelJourneyCollectingQuest.GetButtonsAll();
        var rightButton = Chance.Of(buttons);
        var wrong = new Queue<T>(choices.Except([right]).PickRandom(buttons.Count - 1));
        foreach (var button in buttons)
        {
            button.SetCorrectState(button == rightButton);
            show(button, button == rightButton ? right : wrong.Dequeue());
        }
    }

    protected void Offer(Sprite right, IEnumerable<Sprite> choices, Sprite? background = null) =>
        Offer(right, choices, (button, picture) => button.SetValueImage(picture, background));

    /// <summary>Both ends included.</summary>
    protected static int[] Numbers(int least, int most) => [.. Enumerable.Range(least, most - least + 1)];
}

/// <summary>A riddle whose answers are groups of pictures, copied onto the buttons for as long as it is asked.</summary>
public abstract class ModuleJourneyCollectingQuestWithGroups : ModuleJourneyCollectingQuestBase
{
    readonly List<Component> list = [];

    public override void ActionHide()
    {
        base.ActionHide();
        foreach (var copy in list)
            copy.Object.Destroy();
        list.Clear();
    }

    protected T CopyOnto<T>(ButtonJourneyCollectingQuestAnswer button, T template) where T : Component
    {
        var copy = Template.Clone(template);
        button.SetValueEmpty();
        button.GetFace().Add(copy.Node);
        list.Add(copy);
        return copy;
    }
}
