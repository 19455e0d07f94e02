namespace KAVRO.Pet;

/// <summary>What the pet may do by itself while nothing is asked of it.</summary>
public sealed class ManagerSettings : Component
{
    public sealed record AnimationPriority(IdleType idleType, int priority) : IComparable<AnimationPriority>
    {
        /// <summary>Smaller ones first; of two equal ones this one is the greater.</summary>
        public int CompareTo(AnimationPriority? other) => other != null && priority < other.priority ? -1 : 1;
    }

    public sealed record ManagerIdleSystemList(string caption, ManagerType type, AnimationPriority[] availableAnimations);

    readonly ManagerIdleSystemList[] idleSystemAnimations = Numbers.Idles;

    protected override void OnWake() => ObjectReferences.managerSettings = this;

    /// <summary>Nothing when the pet has no idles there.</summary>
    public List<AnimationPriority>? GetAvailableAnimations(ManagerType type) =>
        Array.Find(idleSystemAnimations, list => list.type == type) is { } found ? [.. found.availableAnimations] : null;
}
