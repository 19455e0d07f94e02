namespace KAVRO.Pet;

/// <summary>One side of what the pet can do: it tells the pet's state machine, and answers for it.</summary>
public abstract class PlayerAnimation : Component
{
    protected Animator animator;

    public void SetAnimator(Animator value) => animator = value;
}
