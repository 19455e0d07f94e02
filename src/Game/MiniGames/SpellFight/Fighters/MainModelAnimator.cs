/*
 * Runs a fighter's roll, death and rise on a second animator, which takes over from the bot's own
 * one and later gives the body back. Each start goes through Activate, which notes the animation
 * and sets a timer. IfActive has to be polled, since it is what ends the animation once the timer
 * is ready and applies what follows from it. UpdateState sinks a dying model and starts a death
 * that had to wait.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// Plays what takes a pup's whole body, one thing at a time, and then hands it back to the walking animator.
/// </summary>
public sealed class MainModelAnimator(Animator animator, BotController botController, SceneNode mainModel)
{
    public enum CurrentAnimation { NONE, ROLL, DIE, NORMALIZE_AFTER_DIE }

    /// <summary>The side that a blast comes from; for the last two, where it throws to.</summary>
    public enum RollSide { RIGHT, LEFT, FORWARD, BACL }

    const float RollSeconds = 1.2f;
    const float DieSeconds = 5;
    const float SinkSeconds = 2.5f;
    const float SinkSpeed = 0.5f;
    const float RiseSeconds = 0.5f;
    const float ForwardAngle = 45;
    const float BackAngle = 130;

    readonly KAVRO_Timer deactivateTimer = new();
    /// <summary>
    /// Read once at construction, so the model must already be in its resting place; IfActive puts
    /// it back here after the sinking.
    /// </summary>
    readonly Vector3 defaultPosition = mainModel.LocalPosition;
    CurrentAnimation currentAnimation;

    /// <summary>A death waits for the present animation.</summary>
    bool activateDieState;

    public CurrentAnimation GetCurrentAnimation() => currentAnimation;
    public double GetDeactivateTimeLeft() => deactivateTimer.GetLeftTime();

    public void Pause()
    {
        animator.Speed = 0;
        deactivateTimer.Pause();
    }

    public void Resume()
    {
        animator.Speed = 1;
        deactivateTimer.Resume();
    }

    public void ExplosionRollAction(Vector3 forceVector)
    {
        // With the yaw below 0, an angle of 90 gives RIGHT; an angle of 20 gives FORWARD and one
        // of 150 gives BACL, whatever the yaw.
        var angle = botController.Node.Forward.AngleTo(forceVector);
        if (angle is > ForwardAngle and < BackAngle)
            ExplosionRollAction(botController.Node.YawTo(forceVector) < 0 ? RollSide.RIGHT : RollSide.LEFT);
        else
            ExplosionRollAction(angle > BackAngle ? RollSide.BACL : RollSide.FORWARD);
    }

    public void ExplosionRollAction(RollSide side)
    {
        if (currentAnimation != CurrentAnimation.NONE)
            return;
        // The animator gets the position in the enum, RIGHT as 0 up to BACL as 3, so reordering
        // RollSide changes which roll plays.
        animator.Set("RollId", (int)side);
        Activate(CurrentAnimation.ROLL, "RollActivate", RollSeconds);
        botController.DisableMovement(false);
    }

    public void DieAction()
    {
        // A death during a roll is only noted here; UpdateState calls this again when IfActive has
        // set the state back to NONE.
        activateDieState = currentAnimation != CurrentAnimation.NONE;
        if (!activateDieState)
            Activate(CurrentAnimation.DIE, "DeathAction", DieSeconds);
    }

    public void NormalizePoseAfterDie()
    {
        // Without this, a death still waiting would start as soon as the rise is over.
        activateDieState = false;
        Activate(CurrentAnimation.NORMALIZE_AFTER_DIE, "NormalizePoseAfterDie", RiseSeconds);
    }

    void Activate(CurrentAnimation animation, string trigger, float seconds)
    {
        animator.TakeOverFrom(botController.GetAnimator());
        animator.Trigger(trigger);
        animator.Play("Empty");
        currentAnimation = animation;
        deactivateTimer.Wait(seconds);
    }

    /// <summary>Ends the animation whose time is over.</summary>
    public bool IfActive()
    {
        if (currentAnimation == CurrentAnimation.NONE)
            return false;
        if (!deactivateTimer.IfReady())
            return true;
        var ended = currentAnimation;
        currentAnimation = CurrentAnimation.NONE;
        mainModel.LocalPosition = defaultPosition;
        botController.GetAnimator().TakeOverFrom(animator);
        if (ended == CurrentAnimation.ROLL)
            botController.EnableMovement(true);
        else if (ended == CurrentAnimation.NORMALIZE_AFTER_DIE)
            botController.EnableMeshRender();
        else
        {
            botController.DisableMeshRender();
            botController.Deactivate();
        }
        return false;
    }

    public void UpdateState()
    {
        // Sinking fills the last 2.5 of the 5 seconds, at 0.5 a second, so the model goes down by
        // about 1.25.
        if (currentAnimation == CurrentAnimation.DIE && GetDeactivateTimeLeft() < SinkSeconds)
            mainModel.LocalPosition -= Vector3.UnitY * (SinkSpeed * Clock.Delta);
        else if (currentAnimation == CurrentAnimation.NONE && activateDieState)
            DieAction();
    }
}
