namespace KAVRO.Engine;

/// <summary>A leap from its node to a place on a floor that can't be walked to. It leads one way only.</summary>
public sealed class FloorLink(Vector3 end) : Component
{
    internal static readonly List<FloorLink> All = [];

    public Vector3 Start => Node.Position;
    public Vector3 End => end;

    /// <summary>How far the leap rises above the straight line.</summary>
    public float Arc { get; init; } = 1;

    /// <summary>Nobody steps on a closed one: walkers take another, or wait.</summary>
    public bool Open { get; set; } = true;

    protected internal override void OnActive() => All.Add(this);
    protected internal override void OnInactive() => All.Remove(this);
}
