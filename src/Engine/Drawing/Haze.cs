namespace KAVRO.Engine;

/// <summary>Air that things vanish in, between two distances from the camera. The default is clear air.</summary>
public readonly record struct Haze(Colour Colour, float From, float To)
{
    /// <summary>How much of a thing is lost at that distance, 0 to 1.</summary>
    public float At(float distance) => To <= From ? 0 : Math.Clamp((distance - From) / (To - From), 0, 1);
}
