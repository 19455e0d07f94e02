namespace KAVRO.Pet;

/// <summary>Holds its object's animation in one pose.</summary>
/// <param name="animationState">0 is the pose at the state's start, 1 that at its end.</param>
public sealed class AnimationControl(string animationName, float animationState) : Component
{
    protected override void OnFrame()
    {
        if (Get<Animator>() is not { } animator)
            return;
        animator.Play(animationName, 0, animationState);
        animator.Speed = 0;
    }
}
