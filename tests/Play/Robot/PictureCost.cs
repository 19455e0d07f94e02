namespace KAVRO.Play;

/// <summary>Counts what the present picture costs, all but its shadows. Without a window a few calls less are counted.</summary>
sealed class PictureCost : UnseenDrawing
{
    /// <summary>The parts of each slot, by the mesh's name: the mesh itself forgets them once the device has them.</summary>
    static readonly Dictionary<string, MeshPart[][]> counted = [];

    readonly Vector4[] sides = new Vector4[6];
    bool inShadows;

    public int Triangles { get; private set; }
    public int Calls { get; private set; }

    public static PictureCost Measure()
    {
        // only a picture that has been drawn knows its page, and pages decide the calls
        if (Maker.On)
            Eye.Picture(0.1f);
        var cost = new PictureCost();
        new DrawList(cost).Draw();
        return cost;
    }

    public override void BeginShadows(in Matrix4x4 sun, float texel) => inShadows = true;

    public override void BeginView(in View view)
    {
        inShadows = false;
        MeshPart.SidesOf(view.ToClip, sides);
    }

    public override void Mesh(Mesh mesh, int slot, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones)
    {
        if (inShadows)
            return;
        if (!counted.TryGetValue(mesh.Name, out var slots))
        {
            var data = mesh.Data ?? mesh.MakeNow();
            counted[mesh.Name] = slots = Array.ConvertAll(data.Slots, indices => MeshPart.Of(data, indices, []));
        }
        // like the window: only the parts in view, and neighbours among them in one call
        var parts = slots.ElementAtOrDefault(slot) ?? [];
        var run = 0;
        foreach (var part in parts)
            if (parts.Length == 1 || part.InView(sides, place))
                run += part.Count / 3;
            else
            {
                Count(run);
                run = 0;
            }
        Count(run);
    }

    public override void Decal(Mesh mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones, ReadOnlySpan<Vector3> dials) =>
        Mesh(mesh, 0, material, place, bones);

    public override void Quads(ReadOnlySpan<QuadVertex> vertices, bool inScene) => Count(vertices.Length / 2);

    void Count(int triangles)
    {
        Triangles += triangles;
        Calls += triangles > 0 ? 1 : 0;
    }
}
