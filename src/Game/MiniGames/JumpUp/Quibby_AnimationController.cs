/*
 * Sets the animator's speed to 0 or 1 in each frame, so a frozen clip goes on from where it stood;
 * the subclasses fire triggers, whose names must match those in the machines.
 */
namespace KAVRO.MiniGames.JumpUp;

/// <summary>Lets the clips on its object stand still while the game does.</summary>
public class PausableAnimation : Component
{
    public Animator GetAnimator() => Object.GetOrAdd<Animator>();

    protected override void OnFrame() => GetAnimator().Speed = Quibby_GameManager.pause ? 0 : 1;
}

public sealed class Quibby_AnimationController : PausableAnimation
{
    public void PlayJumpAnimation() => GetAnimator().Trigger("Jump");
    public void PlayFallAnimation() => GetAnimator().Trigger("Fall");
    public void PlayWinAnimation() => GetAnimator().Trigger("Win");
}

public sealed class Quibby_StarAnimation : PausableAnimation
{
    /// <summary>
    /// The hopper reaches the star through this reference when it lands on the exit.
    /// </summary>
    protected override void OnWake() => Quibby_ObjectReferences.starAnimation = this;

    public void EnableStar() => GetAnimator().Trigger("enableStar");
}
