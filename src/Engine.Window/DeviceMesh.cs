/*
 * Uploads a mesh into a vertex array and owns it together with its buffers until Dispose deletes
 * them. Take sends the attributes first, then the indices that MeshPart.Of has gathered from all
 * slots into one list.
 */
namespace KAVRO.Engine.Window;

/// <summary>A mesh on the graphics card: its vertices, and for each material slot the triangles in their order.</summary>
sealed unsafe record DeviceMesh(uint Arrays, uint[] Buffers, MeshPart[][] Slots, bool HasPattern, bool IsSkinned)
    : IDisposable
{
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
        Put(7, 2, Gl.Float, data.OtherPattern);
        var indices = new List<int>();
        var slots = Array.ConvertAll(data.Slots, slot => MeshPart.Of(data, slot, indices));
        // The vertex array must still be bound, as it remembers this index buffer.
        Send(Gl.IndexBuffer, indices.ToArray());
        return new(arrays, [.. buffers], slots, data.Pattern.Length > 0, data.Bones.Length > 0);

        void Put<T>(uint index, int parts, uint type, T[] items) where T : unmanaged
        {
            // A mesh without this attribute gets no buffer for it; HasPattern and IsSkinned tell
            // of two such cases.
            if (items.Length == 0)
                return;
            Send(Gl.ArrayBuffer, items);
            Gl.Attribute(index, parts, type, type == Gl.UnsignedByte, 0, 0);
        }

        void Send<T>(uint kind, T[] items) where T : unmanaged
        {
            // Each buffer is noted as soon as it is made, so that Dispose can find it.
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
}
