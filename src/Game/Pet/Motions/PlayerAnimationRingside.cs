namespace KAVRO.Pet;

/// <summary>Sits down wherever it stands to watch a fight, and is glad with the winners.</summary>
public sealed class PlayerAnimationRingside : PlayerAnimation
{
    public void Watch(bool value) => animator.Set("IsWatching", value);

    public bool IfSitting() => animator.HasTag("Ringside");

    public void Cheer() => animator.Trigger("Cheer");
}
