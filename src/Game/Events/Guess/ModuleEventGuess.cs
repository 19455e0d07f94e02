/*
 * Runs the rounds of the card game. A timer starts each shuffle; the panel moves the cards and
 * passes taps back through its event. A wrong tap opens that card and the round goes on, until the
 * marked card is tapped, which scores, raises speed and step count, and arms the timer for the
 * next shuffle.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Guess;

/// <summary>
/// Follow the card with the bone. Finding it is worth all cards that still lie face down, and makes the next
/// shuffle harder.
/// </summary>
public sealed class ModuleEventGuess : ModuleEventBase
{
    public enum GameState { None, SortCards }

    readonly KAVRO_Timer sortCardsTimer = new();
    PanelEventGuess panelEventGuess;
    GameState gameState = GameState.SortCards;
    int moveSpeed;
    /// <summary>
    /// Keeps its fraction between rounds and is cut to a whole number when used: 3 with 0.35 added
    /// each time gives 3, 3, 3, then 4 steps.
    /// </summary>
    float sortTimes;

    Numbers.Shuffle Shuffle => Numbers.Shuffles.ElementAtOrDefault(level) ?? Numbers.Shuffles[^1];

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventGuess>(TEvent.Guess, _ => new()
    {
        ControllerEventGuessCard.Build(),
        CardPictures.Bone,
        CardPictures.EmptyBowl,
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventGuess = AddGamePanel<PanelEventGuess>();
        panelEventGuess.OnCardClickAction += ListenerCardClickAction;
        sortCardsTimer.Wait(Numbers.FirstShuffleSeconds);
    }

    public override void Activate(TEvent tEvent, int level, int time, int[] points)
    {
        // Shuffle reads the inherited level, not this parameter, so the base call comes first.
        base.Activate(tEvent, level, time, points);
        moveSpeed = Shuffle.moveSpeed;
        sortTimes = Shuffle.sortTimes;
        panelEventGuess.StartGame(Shuffle.blankCards);
    }

    protected override void UpdateInherit()
    {
        if (isGameFinished || gameState != GameState.SortCards || !sortCardsTimer.IfReady())
            return;
        gameState = GameState.None;
        panelEventGuess.SortCards(moveSpeed, (int)sortTimes);
    }

    void ListenerCardClickAction(ControllerEventGuessCard card)
    {
        if (isGameFinished || card.IfFrontSide())
            return;
        if (card.IfCorrectCard())
        {
            gameState = GameState.SortCards;
            sortCardsTimer.Wait(Numbers.NextShuffleSeconds);
            moveSpeed += Shuffle.moveSpeedAdd;
            sortTimes += Shuffle.sortTimesAdd;
            // The tapped card counts too, because it is turned only at the end: three cards give 3
            // points, or 2 after one miss.
            foreach (var hidden in panelEventGuess.GetCardsList().Where(one => !one.IfFrontSide()))
                AddPoints(1, hidden.Rect, 0);
            card.GetTapAnswer().Hit();
            ManagerMusic.Play(MusicType.magic_sound_3);
        }
        else
        {
            card.GetTapAnswer().Miss();
            ShowFailure();
        }
        card.ShowFrontSide(0);
    }

    /// <summary>
    /// The list pattern also covers the empty list that the panel leaves when it is destroyed.
    /// </summary>
    protected override Vector3? GetHint() =>
        !panelEventGuess.IfSorting() && panelEventGuess.GetCardsList() is [var marked, ..] && !marked.IfFrontSide()
            ? marked.Node.Position
            : null;

    protected override void GameFinishedActionInherit() => DestroyOnce(panelEventGuess);
    protected override void DestroyInherit() => DestroyOnce(panelEventGuess);
}
