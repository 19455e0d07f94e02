namespace KAVRO.Workshop;

/// <summary>A point of a net on its way into a mesh.</summary>
/// <param name="Buried">It lies deep within another piece.</param>
readonly record struct Vertex(Vector3 Position, Vector3 Normal, Four Palette, byte Shade, Four Bones, Four Weights, bool Buried)
{
    /// <summary>As <see cref="Shade"/>, but with that of limbs that may be lifted.</summary>
    public byte Crease { get; init; }

    /// <summary>Where patterns lie on it.</summary>
    public Vector2 Pattern { get; init; } = Printer.Nowhere;
    public Vector2 OtherPattern { get; init; } = Printer.Nowhere;

    /// <summary>How much it follows a bone, from 0 to 1.</summary>
    public float WeightOf(int bone) =>
        ((Bones.A == bone ? Weights.A : 0)
        + (Bones.B == bone ? Weights.B : 0)
        + (Bones.C == bone ? Weights.C : 0)
        + (Bones.D == bone ? Weights.D : 0)) / 255f;
}
