namespace KAVRO.Engine;

/// <summary>
/// A drawing that is worked out for each pixel, so that its lines are clean at every size and move with a few
/// numbers. Its mesh is a patch of another mesh's skin, over which it is laid: hang it after that one in the tree.
/// </summary>
/// <param name="Code">
/// Shader text with a function <c>vec4 paint(vec3 at)</c>: the colour, multiplied by its opacity, of a point as seen
/// from the renderer's node after the bones have bent it. It may read <c>colours</c>, the material's palette, and
/// <c>dials</c>, the places of <see cref="MeshRenderer.Dials"/>.
/// </param>
public sealed record Decal(string Name, string Code)
{
    public const int MostDials = 8;
}
