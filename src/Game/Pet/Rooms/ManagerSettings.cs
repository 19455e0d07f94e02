namespace KAVRO.Pet;

/// <summary>What the pet may do by itself while nothing is asked of it.</summary>
public sealed class ManagerSettings : Component
{
    public sealed record AnimationPriority(IdleType idleType, int priority) : IComparable<AnimationPriority>
    {
        public int CompareTo(AnimationPriority? other) => priority < other?.priority ? -1 : 1;
    }

    public sealed record ManagerIdleSystemList(string caption, ManagerType type, AnimationPriority[] availableAnimations);

    public sealed record ManagerHidePanelsList(ManagerType type, SceneObject[] hidePanels);

    /// <summary>The home has none: its panels come and go by the rules of its HUD.</summary>
    public List<ManagerHidePanelsList> HidePanels { get; } = [];

    readonly Dictionary<ManagerType, AnimationPriority[]> idleSystemAnimations =
        Numbers.Idles.ToDictionary(list => list.type, list => list.availableAnimations);

    protected override void OnWake() => ObjectReferences.managerSettings = this;

    /// <summary>Nothing when the pet has no idles there.</summary>
    public AnimationPriority[]? GetAvailableAnimations(ManagerType type) => idleSystemAnimations.GetValueOrDefault(type);

    public SceneObject[] FindHidePanels(ManagerType type) => HidePanels.Find(list => list.type == type)?.hidePanels ?? [];
}
