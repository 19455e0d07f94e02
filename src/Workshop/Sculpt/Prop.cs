namespace KAVRO.Workshop;

/// <summary>A mesh with the materials that it wears.</summary>
public sealed record Prop(Mesh Mesh, params Material[] Materials)
{
    public MeshRenderer Renderer() => new(Mesh, Materials);

    /// <summary>Named as its mesh, unless it is told another name.</summary>
    public SceneNode Node(string? name = null) => new(name ?? Mesh.Name) { Renderer() };
}
