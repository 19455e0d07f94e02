using System.Runtime.InteropServices;

namespace KAVRO.Engine.Window;

/// <summary>A mesh on the graphics card: its vertices, and for each material slot the triangles in their order.</summary>
sealed unsafe record DeviceMesh(uint Arrays, uint[] Buffers, DeviceMesh.Part[][] Slots, bool HasPattern, bool IsSkinned)
    : IDisposable
{
    /// <summary>Large meshes, such as a whole house's edges, are drawn in the parts that are in view.</summary>
    public readonly record struct Part(int Start, int Count, Box Bounds);

    readonly record struct Triangle(int A, int B, int C);

    public static DeviceMesh Take(MeshData data)
    {
        var arrays = Gl.New(Gl.GenVertexArrays);
        var buffers = new List<uint>();
        Gl.BindVertexArray(arrays);
        Put(0, 3, Gl.Float, data.Positions);
        Put(1, 3, Gl.Float, data.Normals);
        Put(2, 4, Gl.UnsignedByte, data.Palette);
        Put(3, 1, Gl.UnsignedByte, data.Shade);
        Put(4, 2, Gl.Float, data.Pattern);
        Put(5, 4, Gl.UnsignedByte, data.Bones);
        Put(6, 4, Gl.UnsignedByte, data.Weights);
        var indices = new List<int>();
        var slots = Array.ConvertAll(data.Slots, slot => Parts(data, slot, indices));
        Send(Gl.IndexBuffer, indices.ToArray());
        return new(arrays, [.. buffers], slots, data.Pattern.Length > 0, data.Bones.Length > 0);

        void Put<T>(uint index, int parts, uint type, T[] items) where T : unmanaged
        {
            if (items.Length == 0)
                return;
            Send(Gl.ArrayBuffer, items);
            Gl.Attribute(index, parts, type, type == Gl.UnsignedByte, 0, 0);
        }

        void Send<T>(uint kind, T[] items) where T : unmanaged
        {
            buffers.Add(Gl.New(Gl.GenBuffers));
            Gl.BindBuffer(kind, buffers[^1]);
            Gl.Send(kind, items);
        }
    }

    public void Dispose()
    {
        Gl.End(Gl.DeleteVertexArrays, Arrays);
        foreach (var buffer in Buffers)
            Gl.End(Gl.DeleteBuffers, buffer);
    }

    /// <summary>Puts triangles that are near to each other side by side, in halves of halves.</summary>
    static Part[] Parts(MeshData data, int[] slot, List<int> indices)
    {
        const int few = 6000;
        var parts = new List<Part>();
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
