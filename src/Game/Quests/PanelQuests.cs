/*
 * Holds the task cards in one list, places them in the row and answers searches over them for
 * ManagerQuests. A card is created hidden, is opened by ActivateQuest or by the manager, and
 * leaves the list when completed. ShowQuests and HideQuests only slide cards in and out; the list,
 * and with it the count and what is saved, stays the same. List order is both the order of places
 * and the order in which searches find cards.
 */
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Pet;
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>The tasks as a row of cards that grows to the left from the screen's lower right corner.</summary>
public sealed class PanelQuests : PanelBase
{
    const float Pitch = 300;
    const float ShownY = 150;
    const float HiddenY = -150;
    static readonly MoveToBase.Settings slideIn = new() { moveSpeed = 500 };
    static readonly MoveToBase.Settings slideOut = new() { moveSpeed = 900 };

    readonly List<ControllerQuest> controllerQuestList = [];
    RepositoryQuests repositoryQuests;
    RepositoryManagerToysInventory repositoryManagerToysInventory;

    /// <summary>Small enough to stay below the pet's feet.</summary>
    public static UiRect Build()
    {
        var row = new UiRect("PanelQuests", -200, 2, 0, 0) { new PanelQuests() };
        row.LocalScale = new(0.8f);
        return row.Anchor(1, 0);
    }

    protected override void InitializeInherit()
    {
        repositoryQuests = GetSelector().Repository<RepositoryQuests>();
        repositoryManagerToysInventory = GetSelector().Repository<RepositoryManagerToysInventory>();
        // Cards are pooled, which is why callbacks below compare the task's data and not just the
        // card. The hand is made anew each time.
        AddControllerForCreate(repositoryQuests.GetControllerQuest(), Rect, usePool: true);
        AddControllerForCreate(repositoryQuests.GetControllerHandHelperUi(), Rect, usePool: false);
    }

    /// <summary>It can't be seen until the pet has asked for it.</summary>
    public ControllerQuest CreateControllerQuest(SettingsQuests.QuestValues questValues)
    {
        var quest = Create<ControllerQuest>(new(-145, 150, 0));
        quest.SetQuestData(questValues);
        // Kept apart from the card, which may be given another task later: loading and unloading
        // must name the same picture.
        var data = quest.GetQuestData();
        // Completion frees the place in the count at once, but the remaining cards close the gap
        // only at the next PositionateQuests.
        quest.OnCompleteAction += completed => controllerQuestList.Remove(completed);
        quest.OnDestroyAction += _ => repositoryQuests.UnLoadQuestBackground(this, data);
        repositoryQuests.GetQuestBackground(this, data, sprite =>
        {
            // the card may be another's by now
            if (!quest.IfEnabled() || quest.GetQuestData() != data)
                return;
            quest.SetBackground(sprite);
            if (GetToyIcon(data) is { } icon)
                quest.SetIcon(icon);
        });
        controllerQuestList.Add(quest);
        return quest;
    }

    /// <summary>The item that a task asks for, in that colour.</summary>
    public Sprite? GetToyIcon(SettingsQuests.QuestValues quest) => quest.tQuest != TQuest.ToyInventorySelect ? null
        : repositoryManagerToysInventory.GetToyInventoryItem(quest.tToyInventory)?.GetToyMaterial(quest.toyInventoryColor).icon;

    // --- the row

    /// <summary>Brings a new card into view.</summary>
    public void ActivateQuest(ControllerQuest quest)
    {
        // A second call changes nothing, so a cloud may ask again for a card that is already open.
        if (quest.IfQuestActivated() || quest.IfCompleted())
            return;
        quest.Activate(animated: true);
        PositionateQuests(null);
    }

    /// <param name="only">The kinds that stand in the row; nothing is all.</param>
    public void PositionateQuests(TQuest[]? only)
    {
        // Counts only the cards that are placed, so hidden ones leave no gap: with the second of
        // three not yet open, the others stand at 0 and -300.
        var place = 0;
        foreach (var quest in controllerQuestList)
            if (quest.IfQuestActivated() && only?.Contains(quest.GetTQuest()) != false)
            {
                quest.MoveToEnable(new(-Pitch * place++, ShownY), slideIn);
                quest.SetActiveState(true);
            }
    }

    public void ShowQuests(TQuest[]? only)
    {
        // HideQuests does both halves for a list: it places the kinds named and sinks the rest.
        if (only != null)
            HideQuests(only);
        else
            PositionateQuests(null);
    }

    public void HideQuests(TQuest[]? exept)
    {
        if (exept != null)
            PositionateQuests(exept);
        // With null the comparison is null != true, so every open card goes. In PositionateQuests
        // null != false likewise lets all through.
        foreach (var quest in controllerQuestList)
            if (quest.IfQuestActivated() && exept?.Contains(quest.GetTQuest()) != true)
            {
                // The card keeps its x and sinks straight down, out of the row's height.
                quest.MoveToEnable(new(quest.Rect.AnchoredPosition.X, HiddenY), slideOut);
                quest.SetActiveState(false);
            }
    }

    /// <summary>A hand shows where to tap, until the card is tapped.</summary>
    public void QuestActivateClickHelp(ControllerQuest? quest)
    {
        if (quest == null)
            return;
        // The hand is a child of the card and is handed to it, so that the card can remove it when
        // tapped.
        var hand = Create<ControllerHandHelperUi>().SetParent(quest, 147, -54).SetScale(Vector3.One);
        hand.Node.LocalEuler = new(0, 0, 65);
        quest.SetControllerHandHelperUi(hand);
    }

    public void QuestActivateClickHelp(TQuest tQuest) => QuestActivateClickHelp(GetQuestFirstActivate(tQuest));

    // --- asked about

    static bool IfOpen(ControllerQuest quest) => quest.IfQuestActivated() && !quest.IfCompleted();

    public int GetQuestCount() => controllerQuestList.Count;
    public ControllerQuest? GetQuestFirst(TQuest tQuest) => controllerQuestList.Find(quest => quest.GetTQuest() == tQuest);
    /// <summary>
    /// The earliest card that the pet hasn't asked for yet; the wishes take these before they
    /// repeat an open one.
    /// </summary>
    public ControllerQuest? GetQuestFirstInactivate() => controllerQuestList.Find(quest => !quest.IfQuestActivated() && !quest.IfCompleted());
    public ControllerQuest? GetQuestFirstActivate() => controllerQuestList.Find(IfOpen);
    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest) => controllerQuestList.Find(quest => IfOpen(quest) && quest.GetTQuest() == tQuest);

    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TFood tFood) =>
        controllerQuestList.Find(quest => IfOpen(quest) && quest.GetTQuest() == tQuest && quest.GetTFood() == tFood);

    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TRoom tRoom) =>
        controllerQuestList.Find(quest => IfOpen(quest) && quest.GetTQuest() == tQuest && quest.GetTRoom() == tRoom);

    public ControllerQuest? GetQuestFirstActivate(TQuest tQuest, TEvent tEvent) =>
        controllerQuestList.Find(quest => IfOpen(quest) && quest.GetTQuest() == tQuest && quest.GetTEvent() == tEvent);

    /// <summary>
    /// The card holds its item as text, so the item is compared by name and without regard to case.
    /// </summary>
    public ControllerQuest[] GetQuestsActivate(TQuest tQuest, SettingsCustomizationBase.CustomizationInfo info) =>
        [.. controllerQuestList.Where(quest => IfOpen(quest) && quest.GetTQuest() == tQuest && quest.GetTCustomization() == info.tCustomization
            && quest.GetTElement() == info.tElement
            && string.Equals(quest.GetTItem(), info.tItem.ToString(), StringComparison.OrdinalIgnoreCase))];

    public ControllerQuest[] GetQuestsActivate(TQuest tQuest, TToyInventory tToyInventory, int toyInventoryColor) =>
        [.. controllerQuestList.Where(quest => IfOpen(quest) && quest.GetTQuest() == tQuest && quest.GetTToyInventory() == tToyInventory
            && quest.GetToyInventoryColor() == toyInventoryColor)];

    public ControllerQuest[] GetQuestsActivateAll() => [.. controllerQuestList.Where(IfOpen)];
    /// <summary>
    /// Completed cards have left the list already, so only notification cards need filtering out.
    /// </summary>
    public ControllerQuest[] GetQuestsForSave() => [.. controllerQuestList.Where(quest => !quest.IfFromNotification())];
    public bool IfHasPriorityQuest() => controllerQuestList.Exists(quest => quest.IfFromNotification());

    /// <summary>Any that isn't done.</summary>
    public ControllerQuest? GetQuestRandomActivate()
    {
        // Starts at a random card and goes round once, so a completed one is stepped over: of
        // three cards with start 2 the order is 2, 0, 1. An empty list skips the loop and gives
        // null. Whether a card is open isn't checked; the wishes call this only when no unopened
        // card is left.
        var start = Chance.Int(controllerQuestList.Count);
        for (var i = 0; i < controllerQuestList.Count; i++)
            if (controllerQuestList[(start + i) % controllerQuestList.Count] is var quest && !quest.IfCompleted())
                return quest;
        return null;
    }
}
