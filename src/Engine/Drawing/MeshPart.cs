using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>A run of a mesh's indices. Large meshes, such as a whole house's edges, are drawn in the parts that are in view.</summary>
public readonly record struct MeshPart(int Start, int Count, Box Bounds)
{
    readonly record struct Triangle(int A, int B, int C);

    /// <param name="sides">Those of the view, facing inwards.</param>
    public bool InView(ReadOnlySpan<Vector4> sides, in Matrix4x4 place)
    {
        var middle = new Vector4(Vector3.Transform(Bounds.Centre, place), 1);
        foreach (var plane in sides)
            if (Vector4.Dot(plane, middle) < -Sight.Reach(place, Bounds, plane.AsVector3()))
                return false;
        return true;
    }

    /// <summary>The six sides of what a view shows.</summary>
    public static void SidesOf(in Matrix4x4 toClip, Span<Vector4> into) => Sight.Planes(toClip, into);

    /// <summary>Puts triangles that are near to each other side by side, in halves of halves.</summary>
    public static MeshPart[] Of(MeshData data, int[] slot, List<int> indices)
    {
        const int few = 800;
        var parts = new List<MeshPart>();
        var triangles = MemoryMarshal.Cast<int, Triangle>(slot).ToArray();
        Split(0, triangles.Length);
        return [.. parts];

        void Split(int from, int to)
        {
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var (a, b, c) in triangles.AsSpan(from, to - from))
            {
                min = Vector3.Min(min, Vector3.Min(data.Positions[a], Vector3.Min(data.Positions[b], data.Positions[c])));
                max = Vector3.Max(max, Vector3.Max(data.Positions[a], Vector3.Max(data.Positions[b], data.Positions[c])));
            }
            // bent bodies move out of their parts' places
            if (to - from <= few || data.Bones.Length > 0)
            {
                parts.Add(new(indices.Count, (to - from) * 3, new(min, max)));
                foreach (var (a, b, c) in triangles.AsSpan(from, to - from))
                    indices.AddRange([a, b, c]);
                return;
            }
            var size = max - min;
            var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            var half = (min[axis] + max[axis]) / 2;
            var middle = from;
            for (var i = from; i < to; i++)
                if (data.Positions[triangles[i].A][axis] < half)
                {
                    (triangles[i], triangles[middle]) = (triangles[middle], triangles[i]);
                    middle++;
                }
            if (middle == from || middle == to)
                middle = (from + to) / 2;
            Split(from, middle);
            Split(middle, to);
        }
    }
}
