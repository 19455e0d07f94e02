namespace KAVRO.Workshop;

/// <summary>A wall, floor or ceiling: a rectangle seen from inside, with holes for windows and a lattice that carries shade.</summary>
/// <param name="Right">Its lower side, as <see cref="FlatMesh.Of"/> wants it.</param>
/// <param name="Place">The palette place of its colour.</param>
public readonly record struct Panel(Vector3 Corner, Vector3 Right, Vector3 Up, int Place = 0, int Slot = 0)
{
    /// <summary>Left, bottom, width and height of each window, measured from the corner.</summary>
    public Vector4[] Holes { get; init; } = [];
}

/// <summary>
/// Rooms are boxes with an open front. Light is lost towards the edges where their sides meet, which makes them
/// look round and deep; corner shade of clay reaches only a hand's breadth.
/// </summary>
public static class Shell
{
    const float Mesh = 1.4f;
    const float Reach = 2.2f;
    const float Darkness = 0.3f;

    /// <param name="room">The walls that take light from each other. Far sides take none.</param>
    public static Mesh Of(string name, Box room, params Panel[] panels)
    {
        Vector3[] corners = [.. panels.SelectMany(p => new[] { p.Corner, p.Corner + p.Right, p.Corner + p.Up, p.Corner + p.Right + p.Up })];
        return new(name, new(corners.Aggregate(Vector3.Min), corners.Aggregate(Vector3.Max)), () => Make(room, panels))
        {
            Slots = panels.Max(p => p.Slot) + 1,
        };
    }

    static MeshData Make(Box room, Panel[] panels)
    {
        List<Vector3> positions = [], normals = [];
        List<Four> palette = [];
        List<byte> shade = [];
        List<int>[] slots = [.. Enumerable.Range(0, panels.Max(p => p.Slot) + 1).Select(_ => new List<int>())];
        foreach (var panel in panels)
        {
            Vector3 right = Vector3.Normalize(panel.Right), up = Vector3.Normalize(panel.Up), normal = Vector3.Cross(up, right);
            var across = Lines(panel.Right.Length(), panel.Holes.SelectMany(h => new[] { h.X, h.X + h.Z }));
            var upwards = Lines(panel.Up.Length(), panel.Holes.SelectMany(h => new[] { h.Y, h.Y + h.W }));
            var first = positions.Count;
            foreach (var v in upwards)
                foreach (var u in across)
                {
                    var place = panel.Corner + right * u + up * v;
                    positions.Add(place);
                    normals.Add(normal);
                    palette.Add(new((byte)(panel.Place == 0 ? 255 : 0), (byte)(panel.Place == 1 ? 255 : 0), (byte)(panel.Place == 2 ? 255 : 0),
                        (byte)(panel.Place == 3 ? 255 : 0)));
                    shade.Add((byte)(255 * Light(room, place, normal)));
                }
            for (var j = 0; j + 1 < upwards.Count; j++)
                for (var i = 0; i + 1 < across.Count; i++)
                {
                    var (u, v) = ((across[i] + across[i + 1]) / 2, (upwards[j] + upwards[j + 1]) / 2);
                    if (Array.Exists(panel.Holes, h => u > h.X && u < h.X + h.Z && v > h.Y && v < h.Y + h.W))
                        continue;
                    var a = first + j * across.Count + i;
                    var (b, c, d) = (a + across.Count, a + across.Count + 1, a + 1);
                    slots[panel.Slot].AddRange([a, b, c, a, c, d]);
                }
        }
        return new()
        {
            Positions = [.. positions], Normals = [.. normals], Palette = [.. palette], Shade = [.. shade],
            Slots = Array.ConvertAll(slots, s => s.ToArray()),
        };
    }

    /// <summary>One at each edge of a hole, and evenly spaced ones as far from the edges as shade reaches.</summary>
    static List<float> Lines(float length, IEnumerable<float> edges)
    {
        var stops = edges.Append(0).Append(length).Distinct().Order().ToArray();
        var lines = new List<float> { 0 };
        for (var i = 1; i < stops.Length; i++)
        {
            var parts = (int)MathF.Ceiling((stops[i] - stops[i - 1]) / Mesh);
            for (var k = 1; k <= parts; k++)
                if (Math.Min(k, parts - k) * Mesh < Reach * 4)
                    lines.Add(stops[i - 1] + (stops[i] - stops[i - 1]) * k / parts);
        }
        return lines;
    }

    static float Light(Box room, Vector3 place, Vector3 normal)
    {
        var light = 1f;
        for (var axis = 0; axis < 3; axis++)
            if (MathF.Abs(normal[axis]) < 0.5f)
                foreach (var side in new[] { room.Min[axis], room.Max[axis] })
                    light *= 1 - Darkness * MathF.Exp(-MathF.Abs(place[axis] - side) / Reach);
        return light;
    }
}
