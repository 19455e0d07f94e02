/*
 * Runs a collectable bone from its idle rocking to its pop. Build makes the picture, collider and
 * animator; enabling resets the state, and each frame the fluctuation acts on the sign's node.
 * EnableDestroyState then sets the flag, starts the pop and books the removal.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>A golden bone: a point for the hero that touches it.</summary>
public sealed class ControllerSign : ControllerProp
{
    /// <summary>More than its picture.</summary>
    public const float Radius = 0.85f;

    const string ExplosionTrigger = "ExplosionTrigger";
    /// <summary>
    /// Longer than the pop of 0.2 s, so the picture has shrunk to nothing well before the object
    /// goes.
    /// </summary>
    const float ExplosionSeconds = 2;

    static readonly Clip rock = new("Rock", 1.6f,
        new Track(Picture, Channel.Turn,
            new(0, new Vector3(0, 0, -12)),
            new(0.8f, new Vector3(0, 0, 12)),
            new(1.6f, new Vector3(0, 0, -12))))
    {
        Loops = true,
    };

    /// <summary>Before the dog, which would hide it, and gone before it hides the dog.</summary>
    static readonly Clip pop = new("Pop", 0.2f,
        new Track(Picture, Channel.Place, new Key(0, new Vector3(0, 0, Depth.BeforeHero))),
        new Track(Picture, Channel.Scale, new(0, new Vector3(0.8f), Ease.Out), new(0.2f, Vector3.Zero)));

    /// <summary>
    /// With a fade of 0 the pop cuts in at once; a blend would take up part of its 0.2 s.
    /// </summary>
    static readonly Machine machine = new("Sign", triggers: [ExplosionTrigger], layers:
        [new([new("Idle", rock), new("Explosion", pop)], [new("Idle", "Explosion", ExplosionTrigger, Fade: 0)])]);

    readonly Fluctuation fluctuation = new();
    [Set] Animator hashAnimator;
    bool isGolden;
    bool isDestroyState;

    public static ControllerSign Build()
    {
        var sign = Build<ControllerSign>("Sign", PlatformerProps.Bone, Ball(Radius));
        sign.Node.Add(sign.hashAnimator = new(machine));
        // before the props, also where the level gives it no order
        sign.spriteRenderer.SortingLayer = SortingLayer.BramblitFront;
        return sign;
    }

    protected override void EnableInherit()
    {
        // Order and fluctuation start afresh here, so a level's own order must be set after
        // enabling. The golden state is not touched and stays as last set.
        SetSortingOrder(0);
        fluctuation.Reset(firstSide: 1);
        isDestroyState = false;
        // A random phase keeps neighbouring bones from rocking in step.
        hashAnimator.Play("Idle", phase: Chance.Real(0, 1));
    }

    /// <summary>
    /// Acts on the sign's own node, which carries the collider, while the clips act on the Picture
    /// child; the two therefore don't overwrite each other.
    /// </summary>
    protected override void UpdateInherit() => fluctuation.Move(Node);

    public void EnableDestroyState()
    {
        isDestroyState = true;
        hashAnimator.Trigger(ExplosionTrigger);
        Destroy(ExplosionSeconds);
    }

    public bool IfDestroyState() => isDestroyState;

    /// <summary>
    /// The flag doesn't choose the picture: the caller must pass the sprite that matches it.
    /// </summary>
    public void SetGoldenState(bool golden, Sprite sprite)
    {
        isGolden = golden;
        spriteRenderer.Sprite = sprite;
    }

    public bool IfGolden() => isGolden;
    public void SetFluctuationValues(float minValue, float maxValue, float speed) =>
        fluctuation.Set(minValue, maxValue, speed);
    public void SetSortingOrder(int order) => spriteRenderer.Order = order;
    /// <summary>
    /// The Picture child that the clips move, not the node that holds the collider.
    /// </summary>
    public SceneNode GetMainModelTransform() => spriteRenderer.Node;
}
