/*
 * Shows the state of a fight by listening to its toys. AddToy gives each toy a bar and subscribes
 * to its health and death, and the listeners then move the bar, show numbers or hide it. Stars
 * with a delay wait in a list that UpdateInherit empties as their timers run out. On destruction
 * the listeners are removed and the bars hidden, but the panel itself stays a while for the
 * verdict.
 */
using System.Runtime.CompilerServices;
using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>What lies over a fight: health bars, the numbers of hits, and the stars that a beaten monster leaves.</summary>
public sealed class PanelToysFight : PanelBase
{
    /// <summary>
    /// Has to outlast the verdict's clip, which runs for 2.95 seconds.
    /// </summary>
    const float LingerSeconds = 3;
    const float StarScale = 0.35f;
    /// <summary>
    /// The largest sideways and upward or downward offset of the random point given to a star's
    /// flight.
    /// </summary>
    const int StarScatter = 100;

    /// <summary>
    /// Keeps the toys and not their bars, which are looked up only when the star sets off.
    /// </summary>
    sealed record ActionAddExpDelayHolder(ControllerToyBase toyTo, ControllerToyBase toyFrom, KAVRO_Timer delayTimer);

    /// <summary>All stars pass near it.</summary>
    [Set] UiRect addExpEffectMoveToStep1;

    /// <summary>
    /// Guards against adding a toy twice, and tells DestroyInherit whom to stop listening to.
    /// </summary>
    readonly List<ControllerToyBase> toysList = [];
    readonly List<ActionAddExpDelayHolder> actionAddExpDelayHolderList = [];
    ManagerToys managerToys;
    ManagerEffects managerEffects;
    Camera? camera;

    /// <summary>
    /// The runtime calls this when the assembly's module is initialized, so the panel is registered
    /// before other code here asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelToysFight Build()
    {
        var panel = new PanelToysFight();
        // The assignment among the children both adds the waypoint and stores it in the panel's
        // field.
        new UiRect(nameof(PanelToysFight))
        {
            panel,
            Later(),
            (panel.addExpEffectMoveToStep1 = new("StarsWay", -60, 0, 10, 10)),
        }.Stretch();
        return panel;
    }

    /// <summary>It is made while the toys line up.</summary>
    static Preload Later() => new()
    {
        Bursts.Names.Where(name => name.StartsWith("ToyHit"))
            .SelectMany(name => Bursts.Get(name) ?? []).SelectMany(recipe => recipe.Sprites),
        SoundShelf.All.Where(sound => sound.Name.Contains("toy_hit")),
        SoundShelf.All.Where(sound => sound.Name.Contains("event_win") || sound.Name.Contains("event_lose")),
        Bursts.Get("Confetti")![0].Sprites,
        ToyMarkers.AttackReduce(),
        ToyMarkers.Protection(),
    };

    protected override void InitializeInherit()
    {
        managerToys = GetSelector().GetManager<ManagerToys>();
        managerEffects = GetSelector().GetManager<ManagerEffects>();
    }

    /// <summary>
    /// Toys outlive the panel, so its listeners must be taken off them, or later hits would still
    /// reach it.
    /// </summary>
    protected override DestroyRules? DestroyInherit()
    {
        foreach (var toy in toysList)
        {
            toy.OnActionHealthChange -= ListenerToyActionHealthChange;
            toy.OnActionDeath -= ListenerToyActionDeath;
        }
        // Goes through all the bars and numbers that managerToys holds, not just those of
        // toysList.
        foreach (var bar in managerToys.GetControllerToyHealthAll())
            bar.Hide();
        foreach (var number in managerToys.GetControllerToyHealthChangeInfoAll())
            number.Leave();
        return new() { delayTime = LingerSeconds };
    }

    /// <summary>For toys that are added without one of their own; at first it is the scene's main camera.</summary>
    public void SetCamera(Camera? value) => camera = value;

    /// <param name="isBarBelow">Over its head the bar would lie on the face of whoever stands behind it.</param>
    public void AddToy(ControllerToyBase toy, Camera? seenBy = null, bool isBarBelow = false)
    {
        // A second subscription would show each hit's number twice.
        if (toysList.Contains(toy))
            return;
        toysList.Add(toy);
        var bar = managerToys.CreateControllerToyHealth(toy, Node, seenBy ?? camera);
        // Set without animation, so the bar starts at the toy's present health instead of sliding
        // to it.
        bar.SetHealthInPercent(toy.GetHealthPercent(), animated: false);
        if (isBarBelow)
            bar.ShowBelowToy();
        toy.OnActionHealthChange += ListenerToyActionHealthChange;
        toy.OnActionDeath += ListenerToyActionDeath;
    }

    void ListenerToyActionHealthChange(ControllerToyBase toy, int value, TToyHealthChangeAction action)
    {
        if (managerToys.FindControllerToyHealth(toy) is not { } bar)
            return;
        bar.SetHealthInPercent(toy.GetHealthPercent(), animated: true);
        // Any other action moves the bar but shows no number.
        if (action is TToyHealthChangeAction.Damage or TToyHealthChangeAction.DamageFire
            or TToyHealthChangeAction.Heal or TToyHealthChangeAction.Poison)
            managerToys.CreateControllerToyHealthChangeInfo(bar, value, action);
    }

    /// <summary>It is seen while the overlay lingers, behind whatever the player opens next.</summary>
    public void ShowVerdict(UiRect verdict, bool isWon)
    {
        Node.SiblingIndex = 0;
        // As a child of the panel's node, the verdict goes when the panel does.
        Node.Add(verdict);
        ManagerMusic.Play(isWon ? MusicType.event_win : MusicType.event_lose);
    }

    /// <summary>
    /// The toy stays in toysList, so that DestroyInherit still unsubscribes from it.
    /// </summary>
    void ListenerToyActionDeath(ControllerToyBase toy) => managerToys.FindControllerToyHealth(toy)?.Hide();

    /// <summary>A star flies from the one toy's bar to the other's.</summary>
    public void AddExpEffect(ControllerToyBase toyTo, ControllerToyBase toyFrom, float delay)
    {
        // A delayed star is only queued; UpdateInherit calls back with 0, which passes this check
        // and launches it.
        if (delay != 0)
        {
            actionAddExpDelayHolderList.Add(new(toyTo, toyFrom, new KAVRO_Timer().Wait(delay)));
            return;
        }
        // Both bars are needed as the ends of the path; if either is missing there is neither star
        // nor sound.
        if (managerToys.FindControllerToyHealth(toyFrom) is not { } from
            || managerToys.FindControllerToyHealth(toyTo) is not { } to)
            return;
        ManagerMusic.Play(MusicType.star);
        if (managerEffects.CreateEffect(TEffect.ExpAdd2, default) is not ControllerEffectExpAdd2 star)
            return;
        var beside = new Vector2(Chance.Int(-StarScatter, StarScatter), Chance.Int(-StarScatter, StarScatter));
        // The path leads from the monster's bar by the shared waypoint to the friend's bar.
        star.Activate(from.Rect, [addExpEffectMoveToStep1, to.Rect], [beside]);
        star.SetScale(StarScale);
    }

    protected override void UpdateInherit()
    {
        // Runs backwards because RemoveAt shifts later entries down: taking out entry 1 of three
        // moves entry 2, which has been checked already.
        for (var i = actionAddExpDelayHolderList.Count - 1; i >= 0; i--)
        {
            var waiting = actionAddExpDelayHolderList[i];
            if (!waiting.delayTimer.IfReady())
                continue;
            actionAddExpDelayHolderList.RemoveAt(i);
            AddExpEffect(waiting.toyTo, waiting.toyFrom, 0);
        }
    }
}
