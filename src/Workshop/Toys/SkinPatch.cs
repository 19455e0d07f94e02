namespace KAVRO.Workshop;

/// <summary>
/// Oval webs of triangles, laid on a shape from the front (+z) for a <see cref="Decal"/> to be drawn on.
/// </summary>
static class SkinPatch
{
    const float CoarseStep = 0.5f;
    const float FineStep = 0.16f;
    const float Reach = 3.5f;

    public static ToyMeshes Of(string name, Clay skin, params Vector4[] ovals) => new(
        new($"Toy{name}", skin.Bounds, () => Weave(skin, ovals, CoarseStep)),
        new($"Toy{name}Fine", skin.Bounds, () => Weave(skin, ovals, FineStep)));

    static MeshData Weave(Clay skin, Vector4[] ovals, float step)
    {
        var places = new List<Vector3>();
        var indices = new List<int>();
        foreach (var oval in ovals)
        {
            var rings = (int)MathF.Ceiling(MathF.Max(oval.Z, oval.W) / step);
            var spokes = 6 + rings * 2;
            var middle = places.Count;
            places.Add(Hit(skin, oval.X, oval.Y));
            for (var ring = 1; ring <= rings; ring++)
                for (var spoke = 0; spoke < spokes; spoke++)
                {
                    var (sin, cos) = MathF.SinCos(MathF.Tau * spoke / spokes);
                    places.Add(Hit(skin, oval.X + cos * oval.Z * ring / rings, oval.Y + sin * oval.W * ring / rings));

                    int At(int r, int s) => r == 0 ? middle : middle + 1 + (r - 1) * spokes + s % spokes;
                    indices.AddRange([At(ring - 1, spoke), At(ring, spoke), At(ring, spoke + 1)]);
                    if (ring > 1)
                        indices.AddRange([At(ring - 1, spoke), At(ring, spoke + 1), At(ring - 1, spoke + 1)]);
                }
        }
        Vector3[] normals = [.. places.Select(place => skin.Normal(place, 0.02f))];
        // straight edges cut under a round skin, the deeper the longer they are
        var lift = step * step * 0.15f;
        return new()
        {
            Positions = [.. places.Select((place, i) => place + normals[i] * lift)],
            Normals = normals,
            Palette = new Four[places.Count],
            Shade = new byte[places.Count],
            Slots = [[.. indices]],
        };
    }

    /// <summary>Where a look from the front meets the skin, or passes it most closely.</summary>
    static Vector3 Hit(Clay skin, float x, float y)
    {
        var best = Vector3.Zero;
        var least = float.MaxValue;
        for (var z = Reach; z > -Reach && least > 0; z -= 0.03f)
        {
            var distance = skin.Distance(new(x, y, z));
            if (distance >= least)
                continue;
            least = distance;
            best = new(x, y, z);
        }
        return skin.Nearest(best);
    }
}
