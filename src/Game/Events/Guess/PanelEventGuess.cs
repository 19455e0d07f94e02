/*
 * Holds the cards on the table and moves them through a round. StartGame deals them, SortCards
 * turns them face down and sets up counter, limit, speed and timer, and FixedUpdateInherit then
 * makes the steps: random places first, the slots last. While cardTasks is Sort, taps stop here;
 * otherwise they go on to the module. The marked card must stay first in cardsList, since the
 * steps and the module's hint find it by that index.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Guess;

/// <summary>Deals the cards and shuffles them. Meanwhile it lets no tap through.</summary>
public sealed class PanelEventGuess : PanelBase
{
    public enum CardTasks { None, Sort }

    const float FirstStepDelay = 1;
    const float sortTaskChangePositionTimerDelay = 0.5f;
    const float BirthY = -410;
    const int ShuffleX = 400;
    const int LowestShuffleY = 275;
    const int HighestShuffleY = 900;
    const float DestroySeconds = 3.5f;

    /// <summary>
    /// In the table's units, filled by index: three places below, two in the middle, one on top.
    /// Five blank cards and the marked one use all six.
    /// </summary>
    static readonly Vector2[] slots = [new(-300, 170), new(0, 170), new(300, 170), new(-150, 430), new(150, 430), new(0, 690)];
    static readonly Vector2 lastPlace = new(0, -210);

    [Set] UiRect table;

    /// <summary>The marked one first.</summary>
    readonly List<ControllerEventGuessCard> cardsList = [];
    readonly KAVRO_Timer sortTaskChangePositionTimer = new();
    ManagerEventGuess managerEventGuess;
    CardTasks cardTasks;
    int sortTaskChangePositionIncrementer;
    int sortTaskChangePositionLimit;
    float sortTaskChangePositionSpeed;

    public event Action<ControllerEventGuessCard>? OnCardClickAction;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The table hangs above the pet's head; the cards come out of its paws, and go back there.</summary>
    static PanelEventGuess Build()
    {
        var panel = new PanelEventGuess();
        _ = new UiRect(nameof(PanelEventGuess))
        {
            panel,
            (panel.table = new UiRect(nameof(table), 0, 880, 0, 0) { LocalScale = new(0.84f) }.Anchor(0.5f, 0)),
        }.Stretch();
        return panel;
    }

    protected override void InitializeInherit() => managerEventGuess = GetSelector().GetManager<ManagerEventGuess>();

    protected override DestroyRules DestroyInherit()
    {
        // The delay returned below leaves the cards time to slide back and shrink. Emptying the
        // list goes with ending the task, as a shuffle step would read cardsList[0].
        foreach (var card in cardsList)
        {
            card.Deactivate(lastPlace);
            card.Resize(0);
        }
        cardsList.Clear();
        cardTasks = CardTasks.None;
        return new() { delayTime = DestroySeconds };
    }

    public IReadOnlyList<ControllerEventGuessCard> GetCardsList() => cardsList;
    public bool IfSorting() => cardTasks == CardTasks.Sort;
    public static Vector2 GetStartPosition(int index) => index >= 0 && index < slots.Length ? slots[index] : slots[2];

    /// <summary>The marked card lies in the middle of the lowest row.</summary>
    public void StartGame(int inCorrectCardsCount)
    {
        Deal(slot: 1, isCorrect: true);
        // Slot 1 is taken, so the blanks get 0, 2, 3 and so on.
        for (var i = 0; i < inCorrectCardsCount; i++)
            Deal(slot: i == 0 ? 0 : i + 1, isCorrect: false);
    }

    void Deal(int slot, bool isCorrect)
    {
        var place = GetStartPosition(slot);
        var card = managerEventGuess.CreateControllerEventGuessCard(place with { Y = BirthY }, table, isCorrect);
        card.OnActionClick += ListenerCardActionClick;
        cardsList.Add(card);
        // the bone must be seen while the others pass it
        card.Node.SiblingIndex = 0;
        card.Activate(place);
        card.Node.LocalScale = Vector3.Zero;
        card.Resize(1);
    }

    void ListenerCardActionClick(ControllerEventGuessCard card)
    {
        if (!IfSorting())
            OnCardClickAction?.Invoke(card);
    }

    /// <param name="sortTimes">The last of these steps lays them out again.</param>
    public void SortCards(float speed, int sortTimes)
    {
        sortTaskChangePositionSpeed = speed;
        sortTaskChangePositionIncrementer = 0;
        // A limit of 3 gives two random steps, about 1 and 1.5 seconds after the call, and the
        // final layout at 2 seconds; a limit of 1 or less goes to the layout right after the first
        // wait.
        sortTaskChangePositionLimit = sortTimes;
        cardTasks = CardTasks.Sort;
        sortTaskChangePositionTimer.Wait(FirstStepDelay);
        cardsList.ForEach(card => card.ShowBackSide(0));
    }

    protected override void FixedUpdateInherit()
    {
        if (!IfSorting() || !sortTaskChangePositionTimer.IfReady())
            return;
        if (++sortTaskChangePositionIncrementer < sortTaskChangePositionLimit)
        {
            sortTaskChangePositionTimer.Wait(sortTaskChangePositionTimerDelay);
            // on top it would give itself away
            cardsList[0].Node.SiblingIndex = 0;
            foreach (var card in cardsList)
                card.ChangePosition(
                    new(Chance.Int(-ShuffleX, ShuffleX), Chance.Int(LowestShuffleY, HighestShuffleY)),
                    sortTaskChangePositionSpeed);
            return;
        }
        // From here taps are passed on, even while the cards still slide to their slots.
        cardTasks = CardTasks.None;
        // Turns the list round from a random start, so the cards keep their order in a circle:
        // with three cards and first at 2, cards 2, 0, 1 go to slots 0, 1, 2.
        var first = Chance.Int(cardsList.Count);
        for (var slot = 0; slot < cardsList.Count; slot++)
            cardsList[(first + slot) % cardsList.Count].ChangePosition(GetStartPosition(slot), sortTaskChangePositionSpeed);
    }
}
