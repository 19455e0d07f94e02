namespace KAVRO.Workshop;

/// <summary>Plain meshes for floors, walls and backdrops, where clay would be wasted. Sharp edges, palette place 0.</summary>
public static class FlatMesh
{
    /// <summary>Lies on the ground around the origin and looks up.</summary>
    public static Mesh Floor(string name, float width, float depth) =>
        Of(name, (new(-width / 2, 0, -depth / 2), new(width, 0, 0), new(0, 0, depth)));

    /// <summary>Stands on the origin and looks along -z, to the camera.</summary>
    public static Mesh Wall(string name, float width, float height) =>
        Of(name, (new(-width / 2, 0, 0), new(width, 0, 0), new(0, height, 0)));

    /// <summary>A closed box around the origin.</summary>
    public static Mesh Box(string name, float width, float height, float depth)
    {
        Vector3 x = new(width, 0, 0), y = new(0, height, 0), z = new(0, 0, depth), low = -(x + y + z) / 2, high = -low;
        return Of(name, (low, x, y), (low, y, z), (low, z, x), (high, -y, -x), (high, -z, -y), (high, -x, -z));
    }

    /// <summary>Lies on the ground between two lines that run from left to right.</summary>
    public static Mesh Ribbon(string name, IEnumerable<(Vector3 Near, Vector3 Far)> points)
    {
        Vector3[] positions = [.. points.SelectMany(pair => new[] { pair.Near, pair.Far })];
        int[] quad = [0, 1, 3, 0, 3, 2];
        return Lit(name, positions, positions.Select(_ => Vector3.UnitY), positions.Select(p => new Vector2(p.X, p.Z)),
            Enumerable.Range(0, positions.Length / 2 - 1).SelectMany(i => quad.Select(corner => i * 2 + corner)));
    }

    /// <summary>
    /// Rectangles, each a corner and its two sides; seen from outside the second side lies to the left of
    /// the first. The pattern runs along the sides, one tile for each unit.
    /// </summary>
    public static Mesh Of(string name, params (Vector3 Corner, Vector3 Right, Vector3 Up)[] faces)
    {
        int[] quad = [0, 1, 2, 0, 2, 3];
        return Lit(name,
            [.. faces.SelectMany(f => new[] { f.Corner, f.Corner + f.Up, f.Corner + f.Up + f.Right, f.Corner + f.Right })],
            faces.SelectMany(f => Enumerable.Repeat(Vector3.Normalize(Vector3.Cross(f.Up, f.Right)), 4)),
            faces.SelectMany(f => new Vector2[]
                { new(0, 0), new(0, f.Up.Length()), new(f.Right.Length(), f.Up.Length()), new(f.Right.Length(), 0) }),
            Enumerable.Range(0, faces.Length).SelectMany(f => quad.Select(corner => f * 4 + corner)));
    }

    static Mesh Lit(string name, Vector3[] positions, IEnumerable<Vector3> normals, IEnumerable<Vector2> pattern,
        IEnumerable<int> triangles) =>
        new(name, new(positions.Aggregate(Vector3.Min), positions.Aggregate(Vector3.Max)), () => new()
        {
            Positions = [.. positions],
            Normals = [.. normals],
            Palette = [.. Enumerable.Repeat(new Four(255, 0, 0, 0), positions.Length)],
            Shade = [.. Enumerable.Repeat((byte)255, positions.Length)],
            Slots = [[.. triangles]],
            Pattern = [.. pattern],
        });
}
