namespace KAVRO.Toys;

/// <summary>Opens under a fight, and goes when it is over.</summary>
public sealed class FightMat : Component
{
    const float Seconds = 0.45f;

    /// <summary>From the middle of the outermost fighters to the edge.</summary>
    const float Margin = 0.85f;

    static readonly Vector3 folded = new(0, 1, 0);

    /// <param name="length">From the last fighter of one side to that of the other.</param>
    public static FightMat Lay(Vector3 middle, float length)
    {
        var mat = new FightMat();
        var node = World.Add(ToyMat.Node(length + 2 * Margin));
        node.Add(mat);
        node.Position = middle;
        node.LocalScale = folded;
        mat.Scaling.Activate(Vector3.One, Seconds);
        return mat;
    }

    public void Fold() => Scaling.Activate(folded, Seconds, OnActionComplete: _ => Object.Destroy());

    ModifierScaleChangeTime Scaling => Object.GetOrAdd<ModifierScaleChangeTime>();
}
