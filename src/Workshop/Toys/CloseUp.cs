namespace KAVRO.Workshop;

/// <summary>Knows the two meshes of the renderer beside it. The fine one isn't made until somebody looks closely.</summary>
public sealed class CloseUp(MeshRenderer renderer, Mesh coarse, Mesh fine) : Component
{
    /// <summary>Gives all toys and items that now hang below a node their fine meshes, or takes them back.</summary>
    public static SceneNode Show(SceneNode node, bool isClose = true)
    {
        node.Object.Get<CloseUp>()?.Choose(isClose);
        foreach (var child in node.Children)
            Show(child, isClose);
        return node;
    }

    void Choose(bool isClose) => renderer.Mesh = isClose ? fine : coarse;
}
