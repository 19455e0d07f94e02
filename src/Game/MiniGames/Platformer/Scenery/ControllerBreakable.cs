/*
 * Gives plants in the way their life from swaying to wilting. Enabling clears the state and starts
 * the idle sway; a touch goes through CollideWithPlayer to BreakUp, which sets the flag, triggers
 * the clip and books the removal. Both clips move the Picture child, so the collider keeps its
 * shape.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>A plant in the way. Touched, it shudders and wilts away, and hurts no more.</summary>
public abstract class ControllerBreakable : ControllerProp
{
    const string DestroyTrigger = "DestroyTrigger";
    const float BreakSeconds = 2;

    static readonly Clip sway = new("Sway", 2.6f,
        new Track(Picture, Channel.Scale,
            new(0, Vector3.One),
            new(1.3f, new Vector3(1.03f, 0.98f, 1)),
            new(2.6f, Vector3.One)))
    {
        Loops = true,
    };

    /// <summary>
    /// The shudder comes first: opacity holds until 0.25 s and reaches zero at 0.8 s.
    /// </summary>
    static readonly Clip breakUp = new("BreakUp", 0.8f,
        new Track(Picture, Channel.Turn,
            new(0, Vector3.Zero),
            new(0.08f, new Vector3(0, 0, -12)),
            new(0.22f, new Vector3(0, 0, 8)),
            new(0.38f, new Vector3(0, 0, -4)),
            new(0.55f, Vector3.Zero)),
        new Track(Picture, Channel.Scale,
            new(0, Vector3.One),
            new(0.1f, new Vector3(1.15f, 0.9f, 1)),
            new(0.3f, Vector3.One)),
        new Track(Picture, Channel.Opacity, new(0.25f, Vector3.One), new(0.8f, Vector3.Zero)));

    static readonly Machine machine = Machine.Once("Breakable", DestroyTrigger, breakUp, sway, stays: true);

    Animator hashAnimator;
    bool isInDestroyState;

    protected override void InitializeInherit() => Node.Add(hashAnimator = new(machine));

    protected override void EnableInherit()
    {
        // Needed when a plant is used again, as the flag would still be set from its last end.
        isInDestroyState = false;
        hashAnimator.Play("Idle");
    }

    public bool IfInDestroyState() => isInDestroyState;

    public void CollideWithPlayer()
    {
        BreakUp(BreakSeconds);
        ManagerMusic.Play(MusicType.wind_slow_1);
    }

    protected void BreakUp(float seconds)
    {
        // Set at once, while the object stays for the given seconds, so callers can tell a wilting
        // plant from a standing one. Less than 0.8 s would cut the clip short.
        isInDestroyState = true;
        hashAnimator.Trigger(DestroyTrigger);
        Destroy(seconds);
    }
}
