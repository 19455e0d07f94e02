/*
 * Plays groups of marks at one place: a spreading ring, a single line, or a chain of lines that
 * wanders through a zone. Activete stores the zone and lets the subclass start its first marks,
 * which come from two pools owned by the animation. Marks enter and leave the running list through
 * their own events, and OnFrame updates whatever is on it. Subclasses react to a mark that ends or
 * starts to shrink, and so end the play or carry it on.
 */
using static KAVRO.MiniGames.SpellFight.GroundSignalController;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>A play of marks at one place on the ground.</summary>
public abstract class GroundSignalsAnimation : Component, IPoolObject
{
    const float LineSpeed = 0.5f;

    readonly List<GroundSignalController> groundSignalControllers = [];
    readonly PoolContainer<GroundSignalController> poolContainerGroundLineSignalControllers = new();
    readonly PoolContainer<GroundSignalController> poolContainerGroundCircleSignalControllers = new();
    int signalsIncrementer;
    bool isActive;
    bool isPaused;

    protected float zoneWidth;
    protected float zoneLength;

    protected abstract void ActiveteInherit();
    protected virtual void UpdateInherit() { }
    protected virtual void ListenerDeactivateActionInherit(GroundSignalController signal) { }
    protected virtual void ListenerReduceStartedActionInherit(GroundSignalController signal) { }

    protected override void OnWake()
    {
        var templates = ObjectReferences.groundSignalsManagerSettings;
        // The pools only get a recipe here; a mark is made when one is asked for. The settings
        // component must have woken before this, because its templates are read from
        // ObjectReferences now.
        poolContainerGroundLineSignalControllers.SetCreateObjectFunction(() => Create(templates.lineSignalPrefab));
        poolContainerGroundCircleSignalControllers.SetCreateObjectFunction(() => Create(templates.circleSignalPrefab));
    }

    GroundSignalController Create(GroundSignalController template)
    {
        var signal = KAVRO_Helper.Instantiate(template, Node, default);
        signal.Object.Name += $"_{++signalsIncrementer}";
        // Hooked up once, when the mark is made; the handlers stay on it through all its later
        // uses.
        signal.OnActivateAction += groundSignalControllers.Add;
        signal.OnReduceStartedAction += ListenerReduceStartedActionInherit;
        signal.OnDeactivateAction += ended =>
        {
            // Taken off the list before the subclass hears of it, because the ring's listener
            // calls Deactivete, whose loop runs until the list is empty.
            groundSignalControllers.Remove(ended);
            ListenerDeactivateActionInherit(ended);
        };
        return signal;
    }

    public bool PoolIfObjectActive() => isActive;
    public float GetZoneWidth() => zoneWidth;
    public float GetZoneLength() => zoneLength;
    public virtual void Pause() => isPaused = true;
    public virtual void Resume() => isPaused = false;

    public void Activete(Vector3 position, float zoneWidth, float zoneLength)
    {
        isActive = true;
        this.zoneWidth = zoneWidth;
        this.zoneLength = zoneLength;
        Object.Active = true;
        Node.LocalPosition = position;
        // Comes last, since the subclass reads the zone's size and places its marks relative to
        // this node.
        ActiveteInherit();
    }

    public void Deactivete()
    {
        isActive = false;
        // Deactivate raises the event that removes the mark from the list, and that is what brings
        // this loop to its end.
        while (groundSignalControllers is [.., var last])
            last.Deactivate();
        Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (isPaused)
            return;
        UpdateInherit();
        // Backwards, because an update can change the list: a mark that ends takes itself out, and
        // a new line is added at the end, where it waits for the next frame.
        for (var i = groundSignalControllers.Count - 1; i >= 0; i--)
            groundSignalControllers[i].Update();
    }

    protected GroundSignalController GetGroundCircleSignalController() => poolContainerGroundCircleSignalControllers.Take();

    protected GroundSignalController StartLine(Vector3 position, float angle)
    {
        var line = poolContainerGroundLineSignalControllers.Take();
        line.SetBehaviourType(BehaviourType.INCREASE_AND_REDUCE_WITH_FORWARD_MOVE);
        // Full width but almost no length. At half a scale unit a second it takes about 1.98
        // seconds to grow from 0.01 to the default 1, and about as long to shrink.
        line.SetScale(new(1, 0.01f, 1));
        line.SetScaleChangeVector(Vector3.UnitZ, angle);
        line.Activate(position, LineSpeed);
        return line;
    }
}

/// <summary>A ring that spreads and fades.</summary>
public sealed class GroundSignalsAnimationSimpleCircle : GroundSignalsAnimation
{
    const float Speed = 2;
    const float LargestScale = 4.1f;
    const float FadeFromScale = 0.65f;
    const float FadeStep = 0.1f;
    const float FadeStepSeconds = 0.05f;

    readonly KAVRO_Timer updateColor = new();
    GroundSignalController? groundSignalController;

    protected override void ActiveteInherit()
    {
        var ring = groundSignalController = GetGroundCircleSignalController();
        // A reused ring has faded out in its last play, so its colour has to be put back.
        ring.GetSpriteRenderer().Colour = Colour.White;
        updateColor.Wait(FadeStepSeconds);
        ring.SetBehaviourType(BehaviourType.INCREASE);
        ring.SetScale(new(0.01f, 0.01f, 1));
        // Grows in both directions of the ground alike, by 2 a second, and so reaches 4.1 after
        // about 2 seconds.
        ring.SetScaleChangeVector(new(1, 0, 1), 0);
        ring.SetIncreaseUpTo(LargestScale);
        ring.Activate(Vector3.Zero, Speed);
    }

    protected override void UpdateInherit()
    {
        if (groundSignalController is not { } ring || !updateColor.IfReady())
            return;
        updateColor.Wait(FadeStepSeconds);
        var picture = ring.GetSpriteRenderer();
        // Fading starts about 0.32 seconds in, at scale 0.65. Ten steps of 0.1, 0.05 seconds
        // apart, make the ring invisible well before it reaches its largest scale.
        if (ring.Node.LocalScale.X > FadeFromScale)
            picture.Colour = Colour.White.WithAlpha(Math.Max(0, picture.Colour.A - FadeStep));
    }

    /// <summary>
    /// The play is over with its only ring. Called from within Deactivete as well, it finds an
    /// empty list and so doesn't go round in circles.
    /// </summary>
    protected override void ListenerDeactivateActionInherit(GroundSignalController signal) => Deactivete();

    public override void Pause()
    {
        base.Pause();
        // The fade has its own timer, which the base class knows nothing of.
        updateColor.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        updateColor.Resume();
    }
}

/// <summary>One line that grows and runs out.</summary>
public sealed class GroundSignalsAnimation1 : GroundSignalsAnimation
{
    protected override void ActiveteInherit() => StartLine(Vector3.Zero, 0);
}

/// <summary>Lines that wander through a zone, each from the tip of the last.</summary>
public sealed class GroundSignalsDefaultRandom : GroundSignalsAnimation
{
    /// <summary>
    /// 180 is left out, as a line with that turn would run back over the one before.
    /// </summary>
    static readonly float[] anyTurn = [0, 45, 90, 135, -45, -90, -135];
    static readonly float[] rightTurns = [45, 90, 135];

    protected override void ActiveteInherit() =>
        Wander(MoveToPoint.RandomInZone(Vector3.Zero, zoneWidth / 2, zoneLength / 2), Chance.Of(anyTurn));

    /// <summary>
    /// The next line starts as soon as this one begins to shrink, when its tip has come to rest.
    /// Deactivate doesn't raise this event, so ending the play starts no new line.
    /// </summary>
    protected override void ListenerReduceStartedActionInherit(GroundSignalController line)
    {
        var turn = line.GetZoneRangeOutSide() switch
        {
            null => Chance.Of(anyTurn),
            ZoneRangeOutSide.RIGHT or ZoneRangeOutSide.TOP => -Chance.Of(rightTurns),
            _ => Chance.Of(rightTurns),
        };
        // From too far out the chain starts again at the middle of the zone.
        Wander(line.IfZoneRangeOutTooFar() ? Vector3.Zero : line.GetFirstPoint(), line.GetAngle() + turn);
    }

    /// <summary>
    /// The zone may be set after the start, because the borders are first checked in Update.
    /// </summary>
    void Wander(Vector3 from, float angle) => StartLine(from, angle).SetZoneRange(zoneWidth, zoneLength);
}
