/*
 * Steps through the memory game as a small state machine in UpdateInherit. CreateImage deals a
 * picture, StartGame waits while it is shown and then turns it over, and GameTurn asks for a part.
 * None waits for the right tap, which leads back to GameTurn; when no part is left, a new picture
 * is dealt. The id of a card, its place in imagePartsState and its index in the materials are the
 * same number.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Memory;

/// <summary>A picture is shown in parts and turned face down; then one part after the other is asked for.</summary>
public sealed class ModuleEventMemory : ModuleEventBase
{
    public enum State { None, CreateImage, StartGame, GameTurn }

    readonly KAVRO_Timer startGameTimer = new();
    readonly KAVRO_Timer answerAcceptDelayTimer = new();
    PanelEventMemory panelEventMemory;
    RepositoryManagerEventMemory repositoryManagerEventMemory;
    RepositoryManagerEventMemory.ImageHolder imageHolder = new([]);
    /// <summary>
    /// Starts here so that the first update deals a picture.
    /// </summary>
    State state = State.CreateImage;

    /// <summary>Which parts have been asked for.</summary>
    bool[] imagePartsState = [];
    /// <summary>
    /// Null while nothing is asked for: during the showing and between a find and the next
    /// question. Taps and hints are then ignored.
    /// </summary>
    int? rightAnswer;
    /// <summary>
    /// Runs from FullBonus down to 0; the point for the find itself is not in it.
    /// </summary>
    int pointsBonus;

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventMemory>(TEvent.Memory, level => new()
    {
        PanelEventMemory.Build(),
        ControllerMemoryCard.Build(),
        GetImageIndexes(level).Select(id => MemoryPictures.All[id]),
    });

    /// <summary>
    /// Used both for registering the pictures and for dealing, so a level deals only from what was
    /// registered for it.
    /// </summary>
    static int[] GetImageIndexes(int level) => LevelPictures.Of(level, MemoryPictures.All.Length);

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        repositoryManagerEventMemory = GetSelector().Repository<RepositoryManagerEventMemory>();
        panelEventMemory = AddGamePanel<PanelEventMemory>();
        panelEventMemory.OnActionCardClick += ListenerCardClickAction;
    }

    protected override void UpdateInherit()
    {
        if (isGameFinished)
            return;
        switch (state)
        {
            case State.CreateImage:
                state = State.StartGame;
                Deal();
                break;
            case State.StartGame when startGameTimer.IfReady():
                state = State.GameTurn;
                panelEventMemory.RotateImageBackSide();
                break;
            case State.GameTurn:
                // With no part left, the next update deals a new picture.
                state = ExecuteRandomCard() ? State.None : State.CreateImage;
                break;
        }
    }

    void Deal()
    {
        // The time runs from the deal, so the cards' slide into place is part of it.
        startGameTimer.Wait(Numbers.ShowingSeconds);
        var id = settingsEvents.GetNextObjectIndex(tEvent, level, GetImageIndexes(level));
        imageHolder = repositoryManagerEventMemory.GetImageHolder(id);
        imagePartsState = new bool[imageHolder.materials.Length];
        panelEventMemory.CreateImage(imageHolder);
        panelEventMemory.EnableImage();
    }

    /// <returns>Whether a part was left to ask for.</returns>
    bool ExecuteRandomCard()
    {
        // Picks among the parts not yet asked for, and gives null when all have been.
        rightAnswer = EventChance.FindFrom(imagePartsState.Length, part => !imagePartsState[part]);
        if (rightAnswer is not { } asked)
            return false;
        imagePartsState[asked] = true;
        panelEventMemory.CreateSketchCard(imageHolder.materials[asked]);
        // Each question starts with the full bonus, whatever the last one lost.
        SetBonus(Numbers.FullBonus);
        return true;
    }

    void SetBonus(int bonus)
    {
        pointsBonus = bonus;
        // One star more than the bonus, for the point of the find: a bonus of 2 lights three, a
        // bonus of 0 still lights one.
        panelEventMemory.SetStarsCountAvailable(bonus + 1);
    }

    void ListenerCardClickAction(ControllerMemoryCard card)
    {
        // Cards that lie face up are passed over, so a found card, or a wrong one not yet turned
        // back, costs nothing when tapped.
        if (isGameFinished || !answerAcceptDelayTimer.IfReady() || card.IfFrontSide() || rightAnswer == null)
            return;
        panelEventMemory.RotateCardFrontSide(card.GetId());
        if (card.GetId() != rightAnswer)
        {
            card.GetTapAnswer().Miss();
            ShowFailure();
            // The wrong card stays open for 3 s, but taps are locked for only 1 s, so the next try
            // can come while it still shows.
            panelEventMemory.RotateCardBackSide(card.GetId(), Numbers.WrongCardSeconds);
            answerAcceptDelayTimer.Wait(Numbers.LockedSeconds);
            // Stops at 0, so from the third miss on nothing more is lost.
            SetBonus(Math.Max(pointsBonus - 1, 0));
            return;
        }
        state = State.GameTurn;
        rightAnswer = null;
        card.GetTapAnswer().Hit();
        ManagerMusic.Play(MusicType.magic_sound_3);
        var stars = panelEventMemory.GetStarsHolders();
        // Runs bonus + 1 times: with a bonus of 1, stars 0 and 1 each send a point, at 0 and 0.25
        // s. FullBonus + 1 must therefore not exceed the number of stars.
        for (var i = 0; i <= pointsBonus; i++)
            AddPoints(1, stars[i], i * Numbers.BonusPointSeconds);
        panelEventMemory.SetStarsCountAvailable(0);
    }

    /// <summary>
    /// A card that lies face up gives no hint, as a tap on it would be ignored.
    /// </summary>
    protected override Vector3? GetHint() =>
        rightAnswer is { } asked && panelEventMemory.GetCardsList()[asked] is var card && !card.IfFrontSide()
            ? card.Node.Position
            : null;

    protected override void GameFinishedActionInherit() => DestroyOnce(panelEventMemory);
    protected override void DestroyInherit() => DestroyOnce(panelEventMemory);
}
