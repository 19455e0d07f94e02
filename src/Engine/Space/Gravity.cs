namespace KAVRO.Engine;

/// <summary>Pulls at every <see cref="BallBody"/> below it in the tree, and ends with its scene.</summary>
public sealed class Gravity : Component
{
    public static readonly Vector3 Usual = new(0, -9.81f, 0);

    public Vector3 Pull { get; set; } = Usual;
}
