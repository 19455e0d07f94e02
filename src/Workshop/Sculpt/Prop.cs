namespace KAVRO.Workshop;

/// <summary>A mesh with the materials that it wears.</summary>
public sealed record Prop(Mesh Mesh, params Material[] Materials)
{
    const float FarCoarseness = 14;

    public Mesh? FarMesh { get; private init; }

    /// <summary>For what is seen near by and, many times over, far away.</summary>
    public static Prop NearAndFar(string name, float coarseness, Material[] materials, Clay[] pieces, float far = FarCoarseness) =>
        new(new Sculpture(name, pieces) { Coarseness = coarseness }.Mesh(), materials)
        {
            FarMesh = new Sculpture(name + "Far", pieces) { Coarseness = Math.Max(far, coarseness * 4) }.Mesh(),
        };

    public MeshRenderer Renderer() => new(Mesh, Materials) { FarMesh = FarMesh };

    /// <summary>Named as its mesh, unless it is told another name.</summary>
    public SceneNode Node(string? name = null) => new(name ?? Mesh.Name) { Renderer() };
}
