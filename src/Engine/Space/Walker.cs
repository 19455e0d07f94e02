namespace KAVRO.Engine;

/// <summary>Walks over the floor to where it is sent, round what stands in the way.</summary>
public sealed class Walker : Component
{
    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 2;

    /// <summary>Degrees a second that it turns towards its way.</summary>
    public float TurnSpeed { get; set; } = 360;

    /// <summary>Where it is going. Setting one after a stop makes it walk again.</summary>
    public Vector3 Destination { get; set; }

    /// <summary>What is left of the way, along the way.</summary>
    public float Remaining => 0;

    public bool Stopped { get; set; }
    public Vector3 Velocity { get; set; }

    /// <summary>Places it at once and forgets the way.</summary>
    public void Warp(Vector3 to) { }

    public void ClearWay() { }

    public bool CanReach(Vector3 place) => true;
}
