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

    /// <summary>
    /// Rectangles, each a corner and its two sides; seen from outside the second side lies to the left of
    /// the first. The pattern runs along the sides, one tile for each unit.
    /// </summary>
    public static Mesh Of(string name, params (Vector3 Corner, Vector3 Right, Vector3 Up)[] faces)
    {
        Vector3[] positions = [.. faces.SelectMany(f => new[] { f.Corner, f.Corner + f.Up, f.Corner + f.Up + f.Right, f.Corner + f.Right })];
        return new(name, new(positions.Aggregate(Vector3.Min), positions.Aggregate(Vector3.Max)), () => new()
        {
            Positions = [.. positions],
            Normals = [.. faces.SelectMany(f => Enumerable.Repeat(Vector3.Normalize(Vector3.Cross(f.Up, f.Right)), 4))],
            Palette = [.. Enumerable.Repeat(new Four(255, 0, 0, 0), positions.Length)],
            Shade = [.. Enumerable.Repeat((byte)255, positions.Length)],
            Slots = [[.. Enumerable.Range(0, faces.Length).SelectMany(f => new[] { f * 4, f * 4 + 1, f * 4 + 2, f * 4, f * 4 + 2, f * 4 + 3 })]],
            Pattern = [.. faces.SelectMany(f => new Vector2[]
                { new(0, 0), new(0, f.Up.Length()), new(f.Right.Length(), f.Up.Length()), new(f.Right.Length(), 0) })],
        });
    }
}
