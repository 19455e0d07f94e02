/*
 * Runs the counting game as a loop of turns. While the state is CreateButterflies and the timer is
 * ready, UpdateInherit has ManagerButterflies make the wreaths and the flock, and gives the
 * panel's three buttons their numbers. A tap comes back through the panel's event to the listener,
 * which scores it, or takes a wrong button out of play. EndTurn clears the scene, sets the state
 * back and starts the pause, and so lets UpdateInherit begin again. The manager's list of active
 * butterflies also serves GetHint, which points at them one by one.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Butterflies;

/// <summary>
/// A flock flies in and is counted. The right answer is worth a point for each that was still to choose from.
/// </summary>
public sealed class ModuleEventButterflies : ModuleEventBase
{
    public enum State { None, CreateButterflies }

    const int Answers = 3;
    const float FlowerScatter = 1.5f;
    const float SeatedScale = 1.75f;
    const float LeastDistance = 1.5f;
    const int MostDraws = 100;

    // the hand counts the flock, and then taps its number
    const float CountSeconds = 0.7f;
    const float AnswerSeconds = 3;
    const float HandEase = 0.15f;

    static readonly Vector3 birthPlace = new(11, 0, 0);
    static readonly Vector2 lowestPlace = new(-4.2f, 1);
    static readonly Vector2 highestPlace = new(3.5f, 6);

    /// <summary>Two wreaths hang apart, or the butterflies of one would hide those of the other.</summary>
    static readonly Vector3[] pairPlaces = [new(-2.5f, 2, 0), new(2.5f, -2, 0)];

    readonly KAVRO_Timer createButterflyesTimer = new();
    PanelEventButterflies panelEventButterflies;
    ManagerButterflies managerButterflies;
    /// <summary>
    /// Starts as CreateButterflies, so the first turn needs no EndTurn before it.
    /// </summary>
    State state = State.CreateButterflies;
    int rightAnswer;
    double countingFrom;
    /// <summary>
    /// Where the hand was last shown in this turn, or null if it hasn't been shown yet.
    /// </summary>
    Vector3? counted;

    /// <summary>
    /// Levels beyond the table use its last entry: with five entries, level 7 is clamped to index
    /// 4.
    /// </summary>
    Numbers.Flock Flock => Numbers.Flocks[Math.Clamp(level, 0, Numbers.Flocks.Length - 1)];

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventButterflies>(TEvent.Butterflies, _ => new()
    {
        PanelEventButterflies.Build(),
        ControllerButterfly.Build(),
        ControllerButterfliesContainer1.Build(),
        ControllerButterfliesContainer2.Build(),
        ButterflyPictures.Styles.SelectMany(style => new[] { style.Big, style.Small }),
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventButterflies = AddGamePanel<PanelEventButterflies>();
        panelEventButterflies.OnActionAnswerSelect += ListenerAnswerButtonCLickActionAnswerSelect;
        managerButterflies = GetSelector().GetManager<ManagerButterflies>();
        // The container goes under the panel's parent, so the panel must exist by now.
        managerButterflies.PlaceBehind(panelEventButterflies);
    }

    protected override void UpdateInherit()
    {
        if (isGameFinished || state != State.CreateButterflies || !createButterflyesTimer.IfReady())
            return;
        // Cleared first, or the next update would make a second flock on top of this one.
        state = State.None;
        countingFrom = Clock.Now + PanelEventsMain.HintDelay;
        // Without this the hand would glide in from where it pointed in the last turn.
        counted = null;
        var flowers = CreateFlowers();
        // Range takes a count, not an end, so the + 1 keeps the highest number in: 2 to 6 gives
        // five numbers, of which three are drawn. The span must hold at least as many numbers as
        // there are answers.
        var counts = Enumerable.Range(Flock.fewest, Flock.most - Flock.fewest + 1).PickRandomToArray(Answers);
        rightAnswer = Chance.Of(counts);
        CreateButterflies(flowers);
        // The panel numbers its buttons from 1, the array from 0.
        for (var i = 0; i < Answers; i++)
            panelEventButterflies.SetButtonValue(i + 1, counts[i]);
        panelEventButterflies.ActivateAllButtons();
    }

    /// <summary>
    /// Each wreath that the level allows is drawn for separately, so where two may come a turn can
    /// have none, one or two.
    /// </summary>
    List<ControllerButterfliesContainerBase> CreateFlowers()
    {
        List<Vector3> places = [];
        for (var i = 0; i < Flock.flowers; i++)
            if (Chance.Happens(Numbers.FlowerPercent))
                places.Add(new(Chance.Real(-FlowerScatter, FlowerScatter), Chance.Real(-FlowerScatter, FlowerScatter), 0));
        // Two scattered places could lie on top of each other, so a pair gets the fixed places
        // instead.
        if (places.Count == pairPlaces.Length)
            places = [.. pairPlaces];
        return places.ConvertAll(managerButterflies.CreateControllerButterfliesContainerRandom);
    }

    void CreateButterflies(List<ControllerButterfliesContainerBase> flowers)
    {
        // Holds only the places of butterflies without a seat; those on wreaths aren't kept clear
        // of here.
        List<Vector3> taken = [];
        for (var i = 0; i < rightAnswer; i++)
        {
            var butterfly = managerButterflies.CreateControllerButterfly(birthPlace);
            // No seat is found when there are no wreaths or all their slots are full; the
            // butterfly then gets a place of its own.
            if (TakeSeat(flowers) is { } slot)
            {
                // It keeps its place in the world, so it still comes from birthPlace. From here on
                // its local place counts from the slot, which is why Show gets zero.
                butterfly.SetParent(slot, resetTransform: false, worldPositionStays: true);
                butterfly.Node.LocalScale = new(SeatedScale);
                butterfly.Show(Vector3.Zero);
            }
            else
            {
                taken.Add(DrawFreePlace(taken));
                butterfly.Show(taken[^1]);
            }
        }
    }

    /// <summary>
    /// Select is lazy, so wreaths are asked for a slot only until one has it. An empty list gives
    /// null.
    /// </summary>
    static SceneNode? TakeSeat(List<ControllerButterfliesContainerBase> flowers) =>
        flowers.PickRandom(flowers.Count).Select(flower => flower.GetFreeSlotRandom()).FirstOrDefault(slot => slot != null);

    /// <summary>Where there is no room left, any place will do.</summary>
    public static Vector3 DrawFreePlace(List<Vector3> taken)
    {
        // The loop has no condition of its own; the last draw ends it, as it is returned without a
        // check. Up to then a place must be at least LeastDistance from all those taken.
        for (var draws = 1; ; draws++)
        {
            var place = new Vector3(Chance.Real(lowestPlace.X, highestPlace.X), Chance.Real(lowestPlace.Y, highestPlace.Y), 0);
            if (draws == MostDraws || !taken.Exists(other => other.IfCloserToTargetThan(place, LeastDistance)))
                return place;
        }
    }

    void ListenerAnswerButtonCLickActionAnswerSelect(ButtonAnswerButterflies button)
    {
        if (isGameFinished)
            return;
        if (button.GetValue() == rightAnswer)
        {
            // Must come before EndTurn, which takes all buttons out of play. The right button is
            // still among them, so a first try gives 3 points, and one after a single miss gives
            // 2.
            foreach (var active in panelEventButterflies.GetActiveButtons())
                AddPoints(1, active.GetStarContainer(), 0);
            button.GetTapAnswer().Hit();
            ManagerMusic.Play(MusicType.magic_sound_3);
            EndTurn();
            return;
        }
        button.GetTapAnswer().Miss();
        button.Deactivate();
        ShowFailure();
        // The buttons out of play are the wrong answers so far, so Deactivate has to come before
        // this. With two tries, the first miss gives 3 - 2 = 1 and the turn goes on; the second
        // gives 2 and ends it.
        if (Answers - panelEventButterflies.GetActiveButtons().Count >= Flock.tries)
            EndTurn();
    }

    protected override Vector3? GetHint()
    {
        var flock = managerButterflies.GetActiveButterflies();
        // Between turns the flock's list is empty, so there is no hint.
        if (flock.Count == 0 || panelEventButterflies.GetActiveButtons().Find(one => one.GetValue() == rightAnswer) is not { } answer)
            return null;
        // One round is a step for each butterfly and then the wait on the answer. Four butterflies
        // make 4 × 0.7 + 3 = 5.8 seconds: at 1.5 the hand is at the third, and from 2.8 on at the
        // answer. Before countingFrom, Max holds it at the first.
        var seconds = Math.Max(0, Clock.Now - countingFrom) % (flock.Count * CountSeconds + AnswerSeconds);
        var next = (int)(seconds / CountSeconds);
        var goal = next < flock.Count ? flock[next].Figure.Position : answer.Node.Position;
        // Each call goes 15 percent of the way that is left, so the speed depends on how often it
        // is called. The first call of a turn starts right at the goal.
        return counted = Vector3.Lerp(counted ?? goal, goal, HandEase);
    }

    void EndTurn()
    {
        panelEventButterflies.DeactivateAllButtons();
        managerButterflies.HideAllActiveButterflies();
        state = State.CreateButterflies;
        // The pause is shorter than the time ManagerButterflies gives those leaving, so a new
        // flock can come while the old one is still on its way out.
        createButterflyesTimer.Wait(Numbers.PauseSeconds);
    }

    protected override void GameFinishedActionInherit()
    {
        DestroyOnce(panelEventButterflies);
        managerButterflies.Destroy();
    }

    protected override void DestroyInherit() => DestroyOnce(panelEventButterflies);
}
