/*
 * Runs the search game until isGameFinished. FixedUpdateInherit strews foods up to the level's
 * limit and, when chooseWishTimer has run out, picks a wish from those on the field; UpdateInherit
 * makes pairs trade places. A tap reaches ListenerWishOptionClickAction through the panel and
 * either scores, clears the wish and starts the time until the next, or counts as a miss. Foods
 * are matched by wish id, which is an index into wishIcons.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Search;

/// <summary>The pet thinks of one of the foods around it, which is to be found. On later levels they trade places.</summary>
public sealed class ModuleEventSearch : ModuleEventBase
{
    static readonly Vector2 cloudPlace = new(100, -1130);

    readonly KAVRO_Timer createWishOptionTimer = new();
    readonly KAVRO_Timer animationTimer = new();
    readonly KAVRO_Timer changePositionsTimer = new();
    PanelEventSearch panelEventSearch;
    ControllerWishOptionCloud wishCloud;
    Sprite[] wishIcons = [];

    /// <summary>There is either a wish, or the time until the next.</summary>
    int? selectedWishId;
    KAVRO_Timer? chooseWishTimer;

    /// <summary>
    /// Levels beyond the table take its last entry: with five entries, level 7 finds null and falls
    /// back to Rummages[^1].
    /// </summary>
    Numbers.Rummage Rummage => Numbers.Rummages.ElementAtOrDefault(level) ?? Numbers.Rummages[^1];
    IReadOnlyList<ControllerWishOption> Options => panelEventSearch.GetControllerWishOptionList();

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventSearch>(TEvent.Search, _ => new()
    {
        ControllerWishOption.Build(),
        ControllerWishOptionCloud.Build(),
        Foods.All,
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventSearch = AddGamePanel<PanelEventSearch>();
        panelEventSearch.OnControllerWishOptionClickAction += ListenerWishOptionClickAction;
        wishIcons = GetSelector().Repository<RepositoryManagerEventSearch>().GetWishIcons();
        wishCloud = GetSelector().GetManager<ManagerEventSearch>().Create<ControllerWishOptionCloud>(cloudPlace,
            panelEventSearch.Node);
        createWishOptionTimer.Wait(Numbers.FirstFoodSeconds);
        chooseWishTimer = new KAVRO_Timer().Wait(Numbers.FirstWishSeconds);
        animationTimer.Wait(Numbers.FirstFailureSeconds);
    }

    public override void Activate(TEvent tEvent, int level, int time, int[] points)
    {
        // The base takes in the level first, because Rummage reads it for the delay.
        base.Activate(tEvent, level, time, points);
        changePositionsTimer.Wait(Rummage.changePositionsTimerDelay);
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (isGameFinished)
            return;
        if (createWishOptionTimer.IfReady())
        {
            createWishOptionTimer.Wait(Numbers.FoodSeconds);
            // A try fails when its place is taken, so fewer than FoodsAtOnce may come; the next
            // chance is after FoodSeconds.
            for (var i = 0; i < Numbers.FoodsAtOnce && Options.Count < Rummage.optionsCountMax; i++)
                TryCreateOption();
        }
        if (KAVRO_Timer.IfRunOut(ref chooseWishTimer))
            ChooseWish();
    }

    /// <summary>One that isn't there yet, while there is such a one.</summary>
    void TryCreateOption()
    {
        // Once each picture is out, a random id is drawn and foods may share it; then any of them
        // answers the wish.
        var id = EventChance.FindFrom(wishIcons.Length, free => Options.All(option => option.GetWishId() != free))
            ?? Chance.Int(wishIcons.Length);
        panelEventSearch.TryCreateControllerWishOption(wishIcons[id], id);
    }

    void ChooseWish()
    {
        // Fewer than two foods leave nothing to search, so the choice is put off for another
        // WishSeconds.
        if (Options.Count <= 1)
        {
            chooseWishTimer = new KAVRO_Timer().Wait(Numbers.WishSeconds);
            return;
        }
        selectedWishId = Chance.Of(Options).GetWishId();
        wishCloud.Show(wishIcons[selectedWishId.Value]);
    }

    protected override void UpdateInherit()
    {
        if (isGameFinished || !changePositionsTimer.IfReady())
            return;
        changePositionsTimer.Wait(Rummage.changePositionsTimerDelay);
        // A pair with a food that is still sliding is skipped and not redrawn, so fewer pairs than
        // changePositionsCount may trade.
        for (var i = 0; i < Rummage.changePositionsCount; i++)
            if (Options.PickRandomToArray(2) is [var first, var second] && first.IfCanMove() && second.IfCanMove())
            {
                first.MoveToPosition(second.Rect.AnchoredPosition);
                // Reads where first stands now, not its new goal; the trade holds because its
                // slide has only just been started.
                second.MoveToPosition(first.Rect.AnchoredPosition);
            }
    }

    void ListenerWishOptionClickAction(ControllerWishOption controller)
    {
        if (isGameFinished)
            return;
        // With no wish, selectedWishId is null and differs from each id, so taps between wishes
        // are misses too.
        if (controller.GetWishId() != selectedWishId)
        {
            controller.GetTapAnswer().Miss();
            // ShowFailure isn't called before the timer is ready, and the wait begins anew only if
            // it returns true.
            if (animationTimer.IfReady() && ShowFailure())
                animationTimer.Wait(Numbers.FailureSeconds);
            return;
        }
        selectedWishId = null;
        chooseWishTimer = new KAVRO_Timer().Wait(Numbers.WishSeconds);
        wishCloud.Hide();
        AddPoints(1, controller.Rect, 0);
        controller.GetTapAnswer().Hit();
        panelEventSearch.DisableControllerWishOption(controller);
        ManagerMusic.Play(MusicType.magic_sound_3);
    }

    /// <summary>
    /// Without a wish no id equals null, so nothing is found and the hint is null.
    /// </summary>
    protected override Vector3? GetHint() =>
        Options.FirstOrDefault(option => option.GetWishId() == selectedWishId)?.Node.Position;

    protected override void GameFinishedActionInherit() => DestroyInherit();

    protected override void DestroyInherit()
    {
        DestroyOnce(panelEventSearch);
        wishCloud.Destroy();
    }
}
