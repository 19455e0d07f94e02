namespace KAVRO.Workshop;

/// <summary>Knows the fine mesh of the renderer beside it, which isn't made until somebody looks closely.</summary>
public sealed class CloseUp(MeshRenderer renderer, Mesh fine) : Component
{
    /// <summary>Gives all toys and items that now hang below a node their fine meshes.</summary>
    public static SceneNode Show(SceneNode node)
    {
        node.Object.Get<CloseUp>()?.Refine();
        foreach (var child in node.Children)
            Show(child);
        return node;
    }

    void Refine() => renderer.Mesh = fine;
}

/// <summary>One shape twice: for a room, where a toy is 150 pixels high, and for the stage and the icons.</summary>
sealed record ToyMeshes(Mesh Coarse, Mesh Fine)
{
    public const float ToyHeight = 6.5f;

    const float RoomCoarseness = 4.5f;
    const float StageCoarseness = 1.1f;

    public static ToyMeshes Of(string name, Clay[] pieces, params Bone[] bones)
    {
        Mesh Make(string suffix, float coarseness) =>
            new Sculpture($"Toy{name}{suffix}", pieces) { Bones = bones, Detail = ToyHeight, Coarseness = coarseness }.Mesh();

        return new(Make("", RoomCoarseness), Make("Fine", StageCoarseness));
    }

    /// <summary>Gives a node the renderer that shows it.</summary>
    public MeshRenderer ShowOn(SceneNode node, Material material)
    {
        var renderer = new MeshRenderer(Coarse, material);
        node.Add(renderer);
        node.Add(new CloseUp(renderer, Fine));
        return renderer;
    }
}
