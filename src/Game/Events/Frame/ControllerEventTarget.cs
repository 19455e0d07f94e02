namespace KAVRO.Events;

/// <summary>A balloon or a puck: it crosses the field until it pops or is lost, and may be blown off its way.</summary>
public abstract class ControllerEventTarget : ControllerUiBase
{
    const float PoppedSeconds = 2;

    [Set] protected Animator animator;
    [Set] protected UiImage mainModel;
    [Set] protected Particles burst;
    [Set] UiRect reach;

    protected bool isAlive;
    KAVRO_Timer? actionExplosionDelayTimer;
    Vector2 additionalMoveVelocity;
    float additionalMoveVectorDuration;

    /// <summary>Units a second, while nothing blows it away.</summary>
    public abstract Vector2 Velocity { get; }

    /// <summary>Below this height it is lost.</summary>
    protected abstract float LostY { get; }

    public bool IfAlive() => isAlive;

    /// <summary>After each frame's way.</summary>
    protected abstract void MovedInherit();

    protected override void EnableInherit()
    {
        isAlive = true;
        actionExplosionDelayTimer = null;
        additionalMoveVectorDuration = 0;
        burst.Object.Active = false;
        reach.Object.Active = false;
        animator.Play("Idle", phase: Chance.Real(0, 1));
        animator.ResetTrigger("ActionExplosion");
    }

    protected override void UpdateInherit()
    {
        if (!isAlive)
            return;
        Rect.AnchoredPosition += (additionalMoveVectorDuration > 0 ? additionalMoveVelocity : Velocity) * Clock.Delta;
        additionalMoveVectorDuration -= Clock.Delta;
        MovedInherit();
        if (Rect.AnchoredPosition.Y < LostY)
            Destroy();
    }

    protected override void FixedUpdateInherit()
    {
        if (actionExplosionDelayTimer?.IfReady() == true)
            ActionExplosion(0);
    }

    /// <summary>Until the delay has passed it can still be hit.</summary>
    public void ActionExplosion(float delay)
    {
        actionExplosionDelayTimer = delay == 0 ? null : new KAVRO_Timer().Wait(delay);
        if (delay != 0 || !isAlive)
            return;
        isAlive = false;
        burst.Object.Active = true;
        animator.Trigger("ActionExplosion");
        Destroy(PoppedSeconds);
    }

    /// <summary>For so many seconds it flies that way instead of its own.</summary>
    public void AdditionalMoveVector(Vector2 direction, float speed, float duration)
    {
        additionalMoveVelocity = direction * speed;
        additionalMoveVectorDuration = duration;
    }

    public Vector2 GetDirectionTo(ControllerEventTarget other) =>
        KAVRO_Helper.GetMoveVectorToTarget(Rect.LocalPosition, other.Rect.LocalPosition).AsVector2();

    public bool IfCloserThan(ControllerEventTarget other, float distance) =>
        Rect.AnchoredPosition.IfCloserToTargetThan(other.Rect.AnchoredPosition, distance);

    /// <summary>A wave runs out to as far as its burst is felt.</summary>
    public void ShowReach(float radius)
    {
        reach.SizeDelta = new(2 * radius);
        reach.Object.Active = true;
    }

    // --- pieces of its looks

    static readonly Machine wave = Machine.Loop("Wave", new("Wave", 0.8f,
        new("Ring", Channel.Scale, new(0, new(0.1f), Ease.Out), new(0.35f, Vector3.One)),
        new("Ring", Channel.Opacity, new(0.4f, Vector3.One), new(0.8f, default))));

    /// <summary>Both clips move the node "Body".</summary>
    protected static Machine Motions(string name, Clip idle, Clip pop) => new(name, triggers: ["ActionExplosion"], layers:
    [
        new([new("Idle", idle), new("Pop", pop)], [new("Idle", "Pop", "ActionExplosion", Fade: 0)]),
    ]);

    protected UiRect Wave(Colour colour, Recipe specks) => reach = new("reach")
    {
        new Animator(wave),
        new UiRect("Ring") { new UiImage(EventPictures.Reach) { Colour = colour } }.Stretch(),
        new UiRect("Specks") { new Particles(specks) },
    };
}
