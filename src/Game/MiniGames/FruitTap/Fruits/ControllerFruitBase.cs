/*
 * Flies one fruit from where it was created to a target node, and takes its tap. It stands still
 * until MoveTo gives it a target; from then on each update steers, moves, rocks and sorts it until
 * it is near enough to hide. A tap only raises OnActionClick, and the listener decides whether to
 * call Smash. Hide and Smash both end in Vanish, which acts only for the first of them.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>A fruit that zigzags to its tree, and goes straight over the last stretch.</summary>
public abstract partial class ControllerFruitBase : Controller3DBase, IPointerDown
{
    const int LeastAngle = 5;
    const int AngleBelow = 60;
    const float StraightWithin = 4;
    const float ArrivedWithin = 0.2f;
    const float ShowSeconds = 0.25f;
    const float HideSeconds = 0.5f;
    const float SmashSeconds = 0.05f;
    const float DestroyDelay = 1;

    [Set] BoxCollider boxCollider;
    SpriteRendererHolder[] spriteRendererHolders = [];
    SceneNode? moveToTarget;
    float moveToTargetSpeed;

    /// <summary>Seconds from one bend to the next, and since the last.</summary>
    float moveToTargetWaveringStrength;
    float moveToTargetWaveringStrengthDuration;
    int moveToTargetWaveringAngle;
    bool isShown;
    TFruit tFruit;

    public event Action? OnActionClick;

    /// <summary>
    /// Remembers each renderer's own order, so that UpdateOrder adds to that and not to its last
    /// result.
    /// </summary>
    readonly record struct SpriteRendererHolder(SpriteRenderer renderer, int orderDefault);

    /// <summary>Units a second, in the last frame of its flight.</summary>
    public Vector3 Velocity { get; private set; }

    public bool IfShown() => isShown;
    public TFruit GetTFruit() => tFruit;
    public void SetTFruit(TFruit tFruit) => this.tFruit = tFruit;

    protected override void InitializeInherit() =>
        spriteRendererHolders = [.. Object.AllBelow<SpriteRenderer>().Select(one => new SpriteRendererHolder(one, one.Order))];

    protected override void EnableInherit()
    {
        moveToTargetWaveringStrengthDuration = 0;
        // The size of the angle is drawn once for the flight; Waver only flips its sign.
        moveToTargetWaveringAngle = Chance.Int(LeastAngle, AngleBelow) * (Chance.Happens(50) ? -1 : 1);
        Velocity = Vector3.Zero;
        Show();
    }

    public void MoveTo(SceneNode moveToTarget, float moveSpeed, float waveringStrength)
    {
        this.moveToTarget = moveToTarget;
        moveToTargetSpeed = moveSpeed;
        moveToTargetWaveringStrength = waveringStrength;
    }

    protected override void UpdateInherit()
    {
        if (moveToTarget == null)
            return;
        var target = moveToTarget.Position;
        var way = KAVRO_Helper.GetMoveVectorToTarget(Node.Position, target);
        // With a bend left on, the fruit could swing past the small circle in which it counts as
        // arrived.
        if (Vector3.Distance(Node.Position, target) >= StraightWithin)
            way = Waver(way);
        Velocity = way * moveToTargetSpeed;
        Node.Position += Velocity * Clock.Delta;
        Rock();
        // Hide clears the target, so the next update returns early and the fruit shrinks where it
        // is.
        if (Vector3.Distance(Node.Position, target) < ArrivedWithin)
            Hide();
        UpdateOrder();
    }

    Vector3 Waver(Vector3 way)
    {
        // With an angle of 30 and a strength of 0.5, the fruit flies half a second at 30 degrees
        // to one side of the straight way, then half a second to the other.
        moveToTargetWaveringStrengthDuration += Clock.Delta;
        if (moveToTargetWaveringStrengthDuration > moveToTargetWaveringStrength)
        {
            moveToTargetWaveringStrengthDuration = 0;
            moveToTargetWaveringAngle = -moveToTargetWaveringAngle;
        }
        return Vector3.Transform(way, Turn.Euler(0, 0, moveToTargetWaveringAngle));
    }

    public void UpdateOrder()
    {
        // At a height of -2.5 the order is 2500, and a renderer with a default of 1 gets 2501, so
        // the parts of one fruit keep their order among themselves.
        var order = Depth.OrderOf(Node);
        foreach (var holder in spriteRendererHolders)
            holder.renderer.Order = order + holder.orderDefault;
    }

    public virtual void OnPointerDown(PointerEvent eventData)
    {
        // A fruit that is held takes no taps, so nothing can be scored during a pause.
        if (!IfPaused())
            OnActionClick?.Invoke();
    }

    public void Show()
    {
        isShown = true;
        boxCollider.SwitchedOn = true;
        Node.LocalScale = Vector3.Zero;
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.One, ShowSeconds);
    }

    public void Hide() => Vanish(HideSeconds);

    public void Smash()
    {
        // A fruit that is already shrinking must not be squashed halfway.
        if (isShown)
            Squash();
        Vanish(SmashSeconds);
    }

    void Vanish(float seconds)
    {
        // The first call wins: a fruit that has arrived can't be smashed afterwards, and a second
        // call can't restart the shrinking.
        if (!isShown)
            return;
        isShown = false;
        moveToTarget = null;
        boxCollider.SwitchedOn = false;
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.Zero, seconds);
        // One second outlasts the longest shrinking, 0.5, so the fruit is out of sight before it
        // is destroyed.
        Destroy(DestroyDelay);
    }
}

// a class for each kind, and with it a pool

public sealed class ControllerFruitApple : ControllerFruitBase;
public sealed class ControllerFruitBlueberry : ControllerFruitBase;
public sealed class ControllerFruitCherry : ControllerFruitBase;
public sealed class ControllerFruitPear : ControllerFruitBase;
public sealed class ControllerFruitStrawberry : ControllerFruitBase;
public sealed class ControllerFruitTomato : ControllerFruitBase;
