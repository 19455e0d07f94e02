/*
 * Runs two animations through one phase machine: the jelly cycle State1 to State3, and the pulse
 * Grow and Normalize. Each step moves the scale towards the phase's goal and changes phase on
 * arrival. The starts only set the phase or a request and begin the shared delay; Step does the
 * rest. Goals are multiples of the stored default scale, so repeated runs don't drift.
 */
namespace KAVRO.Framework;

/// <summary>Wobbles its object like jelly: flat, then narrow, then back. It also knows the pulse that calls for attention.</summary>
public sealed class ModifierScaleChangeJelly : ModifierBase
{
    /// <summary>
    /// The order counts: Step moves on with phase++ and takes everything from Grow on as part of
    /// the pulse.
    /// </summary>
    enum Phase { None, State1, State2, State3, Grow, Normalize }

    Vector3 defaultScale;
    Phase phase;
    float jellyAnimationSpeed;
    float attractAnimationSpeed;
    float attractAttentionAnimationDelay;
    int jellyAnimationTimes;
    int attractAttentionAnimationTimes;
    /// <summary>
    /// A pulse is asked for and hasn't reached its full size yet; the flag below says that a series
    /// of them runs.
    /// </summary>
    bool attractAttention;
    bool attractAttentionAnimation;

    /// <summary>After the last jelly cycle.</summary>
    public event Action<ModifierScaleChangeJelly>? OnActionFinish;

    protected override void OnWake() => UpdateDefaultScale();

    /// <summary>The object's normal scale: the one it has now, unless another is given.</summary>
    public void UpdateDefaultScale(Vector3 defaultScale = default) =>
        this.defaultScale = defaultScale == default ? Node.LocalScale : defaultScale;

    /// <summary>At speed 1 a cycle takes 1.8 seconds.</summary>
    public void Activate(int times = 1, float jellyAnimationSpeed = 1, float delay = 0)
    {
        // 2 gives two cycles; 0 still gives one, because the count is looked at only when a cycle
        // ends.
        jellyAnimationTimes = times;
        this.jellyAnimationSpeed = jellyAnimationSpeed;
        attractAttention = false;
        phase = Phase.State1;
        Begin(delay);
    }

    /// <summary>One pulse, after the jelly cycle that may run.</summary>
    public void ActivateAttractAttentionOnce(float attractAnimationSpeed = 1, float delay = 0)
    {
        // The phase is left alone, so a jelly cycle finishes first and Step takes up the request
        // in None. The delay holds that cycle up as well, since both share one timer.
        this.attractAnimationSpeed = attractAnimationSpeed;
        attractAttention = true;
        Begin(delay);
    }

    public void ActivateAttractAttentionAnimation(float attractAnimationSpeed, float delayBetweenAnimations, float delay, int times)
    {
        attractAttentionAnimationTimes = times;
        attractAttentionAnimationDelay = delayBetweenAnimations;
        attractAttentionAnimation = true;
        ActivateAttractAttentionOnce(attractAnimationSpeed, delay);
    }

    /// <summary>The pulse on its way is the last.</summary>
    public void DeactivateAttractAttentionAnimation() => attractAttentionAnimation = false;

    /// <summary>What moves comes to its end, nothing new begins.</summary>
    public override void Deactivate()
    {
        attractAttention = attractAttentionAnimation = false;
        jellyAnimationTimes = 0;
        // Cuts a wait short, so that Step needn't sit out the delay before it comes to the end.
        delayTimer.Complete();
    }

    protected override void Step()
    {
        if (phase == Phase.None)
        {
            // Between animations, a pending request starts a pulse in this same step; without one
            // the component goes idle.
            isActive = attractAttention;
            if (!isActive)
                return;
            phase = Phase.Grow;
        }
        var goal = defaultScale * phase switch
        {
            Phase.State1 => new(1, 0.7f, 1),
            Phase.State2 => new(0.7f, 1, 1),
            Phase.Grow => new(1.25f),
            _ => Vector3.One,
        };
        var speed = phase >= Phase.Grow ? attractAnimationSpeed : jellyAnimationSpeed;
        // Half the normal size a second at speed 1: each jelly phase changes an axis by 0.3 and
        // takes 0.6 seconds, while a pulse takes 0.5 each way.
        Node.LocalScale = CalculateValue(Node.LocalScale, goal, defaultScale * 0.5f * speed);
        if (Node.LocalScale != goal)
            return;
        switch (phase)
        {
            case Phase.State3 when --jellyAnimationTimes > 0:
                phase = Phase.State1;
                break;
            case Phase.State3:
                phase = Phase.None;
                // Settled before the event, so that a listener may start it again.
                isActive = attractAttention;
                OnActionFinish?.Invoke(this);
                break;
            case Phase.Normalize:
                phase = Phase.None;
                // 3 counts down to 0 after the third pulse and stops; 0 becomes -1 and goes on.
                attractAttentionAnimation = attractAttentionAnimation && --attractAttentionAnimationTimes != 0;
                if (!attractAttentionAnimation)
                    break;
                attractAttention = true;
                // The phase is None by now, so the first step after this wait begins the next
                // pulse.
                delayTimer.Wait(attractAttentionAnimationDelay);
                break;
            case Phase.Grow:
                attractAttention = false;
                phase = Phase.Normalize;
                break;
            default:
                phase++;
                break;
        }
    }
}
