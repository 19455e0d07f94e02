using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>A joint of a body: its rest place relative to its parent; at rest no joint is turned.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Place);

public readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Centre => (Min + Max) / 2;
    public Vector3 Size => Max - Min;
}

/// <summary>Four parts of 0 to 255: weights of palette places, or of bones.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Four(byte A, byte B, byte C, byte D);

/// <summary>
/// Triangles with all that a look needs. Colours are not in it: a vertex says how much of each of the four
/// palette places it has, and the material holds the palette.
/// </summary>
public sealed class MeshData : IKept<MeshData>
{
    public required Vector3[] Positions { get; init; }
    public required Vector3[] Normals { get; init; }

    /// <summary>How much of the material's four colours each vertex has; together 255.</summary>
    public required Four[] Palette { get; init; }

    /// <summary>Light that reaches the vertex past its neighbours: 255 in the open, less in corners.</summary>
    public required byte[] Shade { get; init; }

    /// <summary>Vertex indices of triangles, clockwise seen from outside, one list for each material slot.</summary>
    public required int[][] Slots { get; init; }

    /// <summary>Where a pattern lies; empty when the material lays it on by direction.</summary>
    public Vector2[] Pattern { get; set; } = [];

    /// <summary>A second way to lay one on, for materials that ask for it.</summary>
    public Vector2[] OtherPattern { get; init; } = [];

    /// <summary>Up to four bones of each vertex with their weights (together 255); empty for stiff things.</summary>
    public Four[] Bones { get; init; } = [];
    public Four[] Weights { get; init; } = [];

    public int ByteCount =>
        Positions.Length * 29 + (Pattern.Length + OtherPattern.Length) * 8 + Bones.Length * 8 + Slots.Sum(slot => slot.Length) * sizeof(int);

    public void Write(BinaryWriter to)
    {
        Put(to, Positions);
        Put(to, Normals);
        Put(to, Palette);
        Put(to, Shade);
        to.Write(Slots.Length);
        foreach (var slot in Slots)
            Put(to, slot);
        Put(to, Pattern);
        Put(to, OtherPattern);
        Put(to, Bones);
        Put(to, Weights);
    }

    public static MeshData Read(BinaryReader from)
    {
        var positions = Get<Vector3>(from);
        var normals = Get<Vector3>(from);
        var palette = Get<Four>(from);
        var shade = Get<byte>(from);
        var slots = new int[from.ReadInt32()][];
        for (var i = 0; i < slots.Length; i++)
            slots[i] = Get<int>(from);
        return new()
        {
            Positions = positions, Normals = normals, Palette = palette, Shade = shade, Slots = slots,
            Pattern = Get<Vector2>(from), OtherPattern = Get<Vector2>(from), Bones = Get<Four>(from), Weights = Get<Four>(from),
        };
    }

    static void Put<T>(BinaryWriter to, T[] items) where T : unmanaged
    {
        to.Write(items.Length);
        to.Write(MemoryMarshal.AsBytes(items.AsSpan()));
    }

    static T[] Get<T>(BinaryReader from) where T : unmanaged
    {
        var items = new T[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(items.AsSpan()));
        return items;
    }
}

/// <summary>A shape of known bounds, slots and bones whose triangles follow when they are made.</summary>
public sealed class Mesh(string name, Box bounds, Func<MeshData> make) : Made<MeshData>(name, make)
{
    MeshData? bent;

    public Box Bounds { get; } = bounds;

    /// <summary>How many materials it takes.</summary>
    public int Slots { get; init; } = 1;

    public IReadOnlyList<Bone> Bones { get; init; } = [];

    /// <summary>Shows other triangles from now on, in this mesh alone. They go to the card anew: for small meshes.</summary>
    public void Change(MeshData data)
    {
        if (bent == null)
            LetGo();
        bent = data;
        Holding.LeaveDevice();
        Finish(data);
        Use();
    }

    private protected override Holding Hold()
    {
        if (bent == null)
            return base.Hold();
        var holding = Holdings.Of(this);
        Fill(holding, bent);
        return holding;
    }
}
