namespace KAVRO.Workshop;

/// <summary>Ways to photograph that several scenes share, so that their pictures belong together.</summary>
public static class Shots
{
    /// <summary>The sun as it stands over the yard.</summary>
    public static readonly Light YardLight = new(
        Way: Vector3.Transform(Vector3.UnitZ, Turn.Euler(45, -30, 0)),
        Sun: Colour.Hex("FFF6DC"),
        Sky: Colour.Hex("DCEBFA"),
        Bounce: Colour.Hex("DDF0B8"));

    /// <summary>Ground seen from 30 degrees above, where a depth is half as long as a width; as large as its model.</summary>
    public static readonly Shot Garden = new() { Pitch = 30, Yaw = 0, Scale = 100, Light = YardLight, SelfShadows = true };

    /// <summary>What stands on that ground and brings its own shadow, which falls to the upper left.</summary>
    public static readonly Shot GardenPlant = Garden with { GroundShadow = Colour.Hex("1E4A2A").WithAlpha(0.3f) };
}
