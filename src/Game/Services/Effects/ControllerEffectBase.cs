using System.Collections;

namespace KAVRO.Services;

/// <summary>
/// Particles that play together, from the moment they are made. One of the interface can fly to a goal in a bow, and ends
/// there.
/// </summary>
public abstract class ControllerEffectBase : Controller3DBase
{
    /// <summary>The way of the bow. Those with scale grow on their way.</summary>
    public enum MoveToType { Up, Down, Random, UpWithoutScale, DownWithoutScale, RandomWithoutScale, Forward }

    /// <summary>A flight is half as long as its speed's part of a second; it comes past the bow's middle after two fifths.</summary>
    const float FlightEnd = 0.5f;
    const float BowMiddle = 0.2f;
    const float BowHeight = 6;

    const int MostSteps = 1000;

    protected List<Particles> particles = [];
    readonly List<SortingLayer> layersBefore = [];
    Routine? flight;

    /// <summary>How long it stays at its goal.</summary>
    protected virtual float LifeTimeAfterMoveToCompleted() => 0;

    protected override void InitializeInherit() => particles = Object.AllBelow<Particles>(inactive: true);

    protected override void EnableInherit()
    {
        // a former flight may have left it small, and hanging on other points
        Node.LocalScale = Vector3.One;
        Node.LocalRotation = Quaternion.Identity;
        if (Node is not UiRect rect)
            return;
        var place = rect.LocalPosition;
        rect.Anchor(0.5f, 0.5f).LocalPosition = place;
    }

    protected override void DestroyInherit()
    {
        for (var i = 0; i < layersBefore.Count; i++)
            particles[i].SortingLayer = layersBefore[i];
        layersBefore.Clear();
    }

    public UiRect GetRectTransform() => Rect;

    /// <param name="delay">Seconds.</param>
    public void Play(float delay = 0)
    {
        if (delay > 0)
            GetModifier<ModifierTimer>().Activate(delay, () => Play());
        else
            foreach (var system in particles)
                system.Play();
    }

    public void Reset()
    {
        foreach (var system in particles)
            system.Clear();
    }

    /// <summary>Until it is destroyed. An unknown name is the default layer.</summary>
    public void SetLayer(string layer)
    {
        if (layersBefore.Count == 0)
            layersBefore.AddRange(particles.Select(system => system.SortingLayer));
        foreach (var system in particles)
            system.SortingLayer = Enum.TryParse<SortingLayer>(layer, out var known) ? known : SortingLayer.Default;
    }

    /// <summary>Flies beside the goal, or without one to the middle of where it hangs, within half a second divided by the speed.</summary>
    public void ActivateMoveToTarget(MoveToType moveToType, UiRect? moveToTarget, Vector2 moveToTargetPositionOffset, float speed,
        float delay = 0, Action<ControllerEffectBase>? OnComplete = null)
    {
        var end = Vector2.Zero;
        if (moveToTarget != null)
        {
            Node.SetParent(moveToTarget.Parent);
            var place = Node.Position;
            Rect.Anchor(moveToTarget.AnchorMin.X, moveToTarget.AnchorMin.Y, moveToTarget.AnchorMax.X, moveToTarget.AnchorMax.Y);
            Node.Position = place;
            end = moveToTarget.AnchoredPosition;
        }
        flight?.Stop();
        if (moveToType == MoveToType.Forward)
            GetModifier<ModifierMoveTo>().Activate(new(end + moveToTargetPositionOffset, 0), new() { moveSpeed = speed, delay = delay }, OnActionFinish: _ => Arrive(OnComplete));
        else
            flight = StartRoutine(Fly(moveToType, end, end + moveToTargetPositionOffset, speed, delay, OnComplete));
    }

    IEnumerator Fly(MoveToType type, Vector2 goal, Vector2 end, float speed, float delay, Action<ControllerEffectBase>? OnComplete)
    {
        var grows = type < MoveToType.UpWithoutScale;
        Node.LocalScale = new(grows ? 0 : 1);
        for (var timer = new KAVRO_Timer().Wait(delay); !timer.IfReady();)
            yield return null;
        var isUp = type is MoveToType.Up or MoveToType.UpWithoutScale
            || type is MoveToType.Random or MoveToType.RandomWithoutScale && Chance.Int(2) == 0;
        var start = Rect.AnchoredPosition;
        var middle = isUp ? start.Y + BowHeight : goal.Y - BowHeight;
        // gentle enough never to fly past the goal
        var (before, behind) = ((middle - start.Y) / BowMiddle, (end.Y - middle) / (FlightEnd - BowMiddle));
        var slope = before * behind > 0 ? 2 * before * behind / (before + behind) : 0;
        var startTime = Clock.Now;
        for (var step = 0; ; step++)
        {
            var d = Math.Min((float)(Clock.Now - startTime) * speed, FlightEnd);
            Rect.AnchoredPosition = new(Bow(start.X, end.X, 0, 0, FlightEnd, d),
                d < BowMiddle ? Bow(start.Y, middle, 0, slope, BowMiddle, d) : Bow(middle, end.Y, slope, 0, FlightEnd - BowMiddle, d - BowMiddle));
            if (grows)
                Node.LocalScale = new(Math.Max(d / FlightEnd, 0));
            if (d >= FlightEnd)
                break;
            if (grows && step >= MostSteps)
            {
                Log.Warning("Circle Protector");
                break;
            }
            yield return null;
        }
        Arrive(OnComplete);
    }

    /// <summary>A smooth way from one value to another that leaves and arrives with the given slopes.</summary>
    static float Bow(float from, float to, float slopeFrom, float slopeTo, float length, float at)
    {
        var t = at / length;
        var (t2, t3) = (t * t, t * t * t);
        return from * (2 * t3 - 3 * t2 + 1) + to * (3 * t2 - 2 * t3) + length * (slopeFrom * (t3 - 2 * t2 + t) + slopeTo * (t3 - t2));
    }

    void Arrive(Action<ControllerEffectBase>? OnComplete)
    {
        OnComplete?.Invoke(this);
        Destroy(LifeTimeAfterMoveToCompleted());
    }
}
