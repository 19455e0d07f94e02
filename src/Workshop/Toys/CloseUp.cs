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
