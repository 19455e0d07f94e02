namespace KAVRO.Workshop;

/// <summary>
/// A model of clay. Each piece has a skin of its own, so colours and materials of two pieces meet in a clean
/// line; what shall melt together is one piece (<see cref="Clay.Join"/>). A stool is a few lines:
/// <code>
/// using static KAVRO.Workshop.Clay;
///
/// static readonly Mesh Stool = new Sculpture("Stool",
///     Drum(1, 0.3f).At(0, 2, 0),                                         // colour 0 of its material
///     Cushion(1.9f, 0.5f, 1.9f).At(0, 2.3f, 0).Paint(1),                 // colour 1
///     Limb(new(-0.8f, 0.15f, 0.8f), new(-0.6f, 2, 0.6f), 0.15f).Twin(),  // two legs, mirrored
///     Limb(new(-0.8f, 0.15f, -0.8f), new(-0.6f, 2, -0.6f), 0.15f).Twin()).Mesh();
/// </code>
/// Blocks and cushions are the cheapest; say Turn before At, and Paint, Net and Material last.
/// </summary>
public sealed class Sculpture(string name, params Clay[] pieces)
{
    /// <summary>For bodies that bend: every shape must then name its bone.</summary>
    public IReadOnlyList<Bone> Bones { get; init; } = [];

    /// <summary>
    /// Where the game will put the model, when it is sculpted in place in its room or on a head: the mesh is
    /// made so that it lies there as sculpted. Turns are degrees.
    /// </summary>
    public (Vector3 Place, Vector3 Turn) Stands { get; init; }

    /// <summary>
    /// The size that a single thing in it has, when it holds many: the nets of its pieces are as fine as if each
    /// thing stood alone.
    /// </summary>
    public float Detail { get; init; }

    /// <summary>
    /// How much thinning may change the shape. At 1 that can't be seen while the model, or one thing of its
    /// <see cref="Detail"/>, is half as high as the screen; 2 or 3 do for what stays small, 0 leaves the net whole.
    /// </summary>
    public float Coarseness { get; init; } = 1;

    /// <summary>
    /// For a model that never turns and wears only opaque materials: the corners of the space in which cameras
    /// stand. What faces away from all of them, or lies within a piece of any material, gets no triangles.
    /// </summary>
    public Vector3[] SeenFrom { get; init; } = [];

    /// <summary>For round cloth, on which a pattern laid on from three sides would smear: where a point lies in the pattern.</summary>
    public Func<Vector3, Vector2>? Unwrap { get; init; }

    /// <summary>The mesh's handle; its triangles follow when somebody needs them.</summary>
    public Mesh Mesh()
    {
        var back = Quaternion.Conjugate(Turn.Euler(Stands.Turn));
        Vector3 Home(Vector3 v) => Vector3.Transform(v - Stands.Place, back);
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var piece in pieces)
            for (var i = 0; i < 8; i++)
            {
                var corner = Home(new(
                    (i & 1) == 0 ? piece.Bounds.Min.X : piece.Bounds.Max.X,
                    (i & 2) == 0 ? piece.Bounds.Min.Y : piece.Bounds.Max.Y,
                    (i & 4) == 0 ? piece.Bounds.Min.Z : piece.Bounds.Max.Z));
                min = Vector3.Min(min, corner);
                max = Vector3.Max(max, corner);
            }
        return new(name, new(min, max), () =>
        {
            var mesh = SurfaceNet.Make(pieces, Bones, Detail, Coarseness, SeenFrom);
            if (Unwrap != null)
                mesh.Pattern = Array.ConvertAll(mesh.Positions, place => Unwrap(place));
            if (Stands != default)
                for (var i = 0; i < mesh.Positions.Length; i++)
                {
                    mesh.Positions[i] = Home(mesh.Positions[i]);
                    mesh.Normals[i] = Vector3.Transform(mesh.Normals[i], back);
                }
            return mesh;
        })
        {
            Slots = pieces.Max(p => p.Slot) + 1,
            Bones = Bones,
        };
    }
}
