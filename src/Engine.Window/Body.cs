/*
 * Uploads a mesh to the graphics card and sorts its triangles into parts with a bounding box each.
 * Take fills one vertex array with the attributes, then has Parts go through the slots, which
 * append their corners to a single index list shared by them all. That list is sent last as the
 * index buffer.
 */
using System.Runtime.InteropServices;

namespace KAVRO.Engine.Window;

/// <summary>A mesh on the graphics card: its corners, and for each material slot the triangles in their order.</summary>
sealed unsafe record Body(uint Arrays, Body.Part[][] Slots, bool HasPattern, bool Bends)
{
    /// <summary>Large meshes, such as a whole house's edges, are drawn in the parts that are in view.</summary>
    public readonly record struct Part(int Start, int Count, Box Room);

    readonly record struct Triangle(int A, int B, int C);

    public static Body Take(MeshData data)
    {
        var arrays = Gl.New(Gl.GenVertexArrays);
        Gl.BindVertexArray(arrays);
        Put(0, 3, Gl.Float, data.Places);
        Put(1, 3, Gl.Float, data.Slopes);
        Put(2, 4, Gl.UnsignedByte, data.Palette);
        Put(3, 1, Gl.UnsignedByte, data.Shade);
        Put(4, 2, Gl.Float, data.Pattern);
        Put(5, 4, Gl.UnsignedByte, data.Bones);
        Put(6, 4, Gl.UnsignedByte, data.Pulls);
        var order = new List<int>();
        var slots = Array.ConvertAll(data.Slots, slot => Parts(data, slot, order));
        // This binding is recorded in the vertex array, which must therefore still be bound here.
        Gl.BindBuffer(Gl.IndexBuffer, Gl.New(Gl.GenBuffers));
        Gl.Send(Gl.IndexBuffer, order.ToArray());
        return new(arrays, slots, data.Pattern.Length > 0, data.Bones.Length > 0);

        static void Put<T>(uint index, int parts, uint type, T[] items) where T : unmanaged
        {
            if (items.Length == 0)
                return;
            Gl.BindBuffer(Gl.ArrayBuffer, Gl.New(Gl.GenBuffers));
            Gl.Send(Gl.ArrayBuffer, items);
            // Bytes are normalised, so 255 reaches the shader as 1.0.
            Gl.Attribute(index, parts, type, type == Gl.UnsignedByte, 0, 0);
        }
    }

    /// <summary>Puts triangles that are near to each other side by side, in halves of halves.</summary>
    static Part[] Parts(MeshData data, int[] slot, List<int> order)
    {
        const int few = 6000;
        var parts = new List<Part>();
        // Every three indices become one triangle, in a copy, so sorting leaves the mesh data as
        // it was.
        var corners = MemoryMarshal.Cast<int, Triangle>(slot).ToArray();
        Split(0, corners.Length);
        return [.. parts];

        void Split(int from, int to)
        {
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var (a, b, c) in corners.AsSpan(from, to - from))
            {
                min = Vector3.Min(min, Vector3.Min(data.Places[a], Vector3.Min(data.Places[b], data.Places[c])));
                max = Vector3.Max(max, Vector3.Max(data.Places[a], Vector3.Max(data.Places[b], data.Places[c])));
            }
            // bent bodies move out of their parts' places
            if (to - from <= few || data.Bones.Length > 0)
            {
                // Start counts indices in the shared list, not bytes: after 100 triangles of an
                // earlier slot it is 300. An empty slot still gets a part, with Count 0.
                parts.Add(new(order.Count, (to - from) * 3, new(min, max)));
                foreach (var (a, b, c) in corners.AsSpan(from, to - from))
                    order.AddRange([a, b, c]);
                return;
            }
            var size = max - min;
            // The longest side is halved; of equal sides the later axis wins.
            var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            var half = (min[axis] + max[axis]) / 2;
            var middle = from;
            // Triangles before middle have their first corner below half. The other corners don't
            // count, so neighbouring boxes may overlap.
            for (var i = from; i < to; i++)
                if (data.Places[corners[i].A][axis] < half)
                {
                    (corners[i], corners[middle]) = (corners[middle], corners[i]);
                    middle++;
                }
            // If all fell on one side, the count is halved instead, 6001 into 3000 and 3001, or
            // the recursion would never end.
            if (middle == from || middle == to)
                middle = (from + to) / 2;
            Split(from, middle);
            Split(middle, to);
        }
    }
}
