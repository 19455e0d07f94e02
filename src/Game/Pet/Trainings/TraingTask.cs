/*
 * Drives the hint hands by animator triggers and, for rubbing, by moving the hand itself.
 * TrainingManager calls Update and then UpdateBase in each physics step, and drops the task once
 * IfFinished is true. A task owns its hand: ending the task destroys the hand's object.
 */
namespace KAVRO.Pet;

/// <summary>A hand that shows what to do, until somebody does it.</summary>
public abstract class TraingTask(SceneNode hand)
{
    /// <summary>
    /// The animator must sit on the hand's own object, where TrainingHand.Build puts it, not on a
    /// child.
    /// </summary>
    readonly Animator animator = hand.Object.Get<Animator>()!;
    Manager? manager;
    Tolvex_Timer? destroyTimer;
    bool isFinished;

    /// <summary>In each physics step.</summary>
    public abstract void Update();

    public TraingTask SetManager(Manager value)
    {
        manager = value;
        return this;
    }

    public Manager? GetManager() => manager;
    public SceneNode GetHand() => hand;
    public bool IfFinished() => isFinished;

    public void UpdateBase()
    {
        if (destroyTimer?.IfReady() == true)
            DestroyImidetly();
    }

    /// <summary>An animated end takes two seconds.</summary>
    public virtual void Destroy(bool animated)
    {
        if (!animated)
        {
            DestroyImidetly();
            return;
        }
        // Set only once, so repeated calls do not put off the end. UpdateBase must keep running,
        // as it alone looks at this timer.
        destroyTimer ??= new Tolvex_Timer().Wait(2);
        animator.Trigger("HideAnimation");
    }

    public virtual void DestroyImidetly()
    {
        isFinished = true;
        hand.Object.Destroy();
    }

    public virtual void Show()
    {
        if (hand.Object.Active)
            animator.Trigger("ShowAnimation");
        else
            hand.Object.Active = true;
        // Clears what may still be waiting, so that an older hide or tap does not follow the
        // hand's appearance.
        animator.ResetTrigger("HideAnimation");
        animator.ResetTrigger("ClickAnimation");
    }

    public virtual void Hide()
    {
        animator.Trigger("HideAnimation");
        animator.ResetTrigger("ShowAnimation");
        animator.ResetTrigger("ClickAnimation");
    }

    public void HideImidetly() => hand.Object.Active = false;

    private protected void Tap() => animator.Trigger("ClickAnimation");
}

/// <summary>Taps on something.</summary>
public sealed class ClickTrain(SceneNode hand) : TraingTask(hand)
{
    bool animationStarted;

    public override void Update()
    {
        if (!animationStarted)
            ActivateClickAnimation();
        animationStarted = true;
    }

    public override void Show()
    {
        base.Show();
        // Must come after the base call, whose reset would wipe out the tap.
        ActivateClickAnimation();
    }

    public void ActivateClickAnimation() => Tap();
}

/// <summary>Rubs to and fro.</summary>
/// <param name="yMode">Up and down.</param>
public sealed class TickleTrain(SceneNode hand, bool yMode) : TraingTask(hand)
{
    const float Step = 0.04f;

    int oscillationCount;
    int oscillationSide = 1;

    public override void Update()
    {
        // The first stroke has 12 steps, 0.48 in all; the 13th step turns round. From then on each
        // stroke has 25 steps, exactly 1.0, so the hand swings between +0.48 and -0.52 from its
        // start.
        if (++oscillationCount > 12)
            (oscillationCount, oscillationSide) = (-12, -oscillationSide);
        GetHand().Translate((yMode ? Vector3.UnitY : Vector3.UnitX) * (oscillationSide * Step));
    }

    public void SetScale(Vector3 value) => GetHand().LocalScale = value;
}
