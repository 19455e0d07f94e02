namespace KAVRO.Tests.Engine;

/// <summary>
/// Draws nothing. Counts calls, and tells in words what was drawn when a list is given: each call a line, flat
/// things by the names of their pictures.
/// </summary>
public sealed class CountedDrawing(List<string>? told = null) : IDrawing
{
    /// <summary>
    /// By their page, which pictures keep; some live as long as the process. On the first lie all that the robot has drawn.
    /// </summary>
    static readonly List<string> names = ["drawn by the robot"];

    public int Calls { get; private set; }
    public int Vertices { get; private set; }

    /// <summary>Those of the last call, when things are told.</summary>
    public QuadVertex[] Last { get; private set; } = [];

    /// <summary>All that were drawn, when things are told.</summary>
    public List<(Mesh Mesh, int Slot, Matrix4x4 Place)> Meshes { get; } = [];

    /// <summary>The main colour of each that is no decal.</summary>
    public List<Colour> Coats { get; } = [];

    public View? FirstView { get; private set; }

    /// <summary>Not made yet.</summary>
    public HashSet<Made> Missing { get; } = [];

    public bool Has(Mesh mesh) => !Missing.Contains(mesh);

    public bool Has(Picture picture)
    {
        if (Missing.Contains(picture))
            return false;
        if (!names.Contains(picture.Name))
            names.Add(picture.Name);
        picture.OnPage = new(names.IndexOf(picture.Name), new(0, 0, 1, 1));
        return true;
    }

    public void BeginShadows(in Matrix4x4 sun, float texel) => Count(told == null ? "" : "shadows");

    public void BeginView(in View view)
    {
        FirstView ??= view;
        Count(told == null ? "" : view.Sky == null ? "view" : "first view");
    }

    public void Mesh(Mesh mesh, int slot, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones)
    {
        if (told != null)
        {
            Meshes.Add((mesh, slot, place));
            Coats.Add(material.Colour);
        }
        Count(told == null ? "" : $"{mesh.Name}.{slot}");
    }

    public void Decal(Mesh mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones, ReadOnlySpan<Vector3> dials)
    {
        if (told != null)
            Meshes.Add((mesh, 0, place));
        Count(told == null ? "" : $"decal {mesh.Name}");
    }

    public void Quads(ReadOnlySpan<QuadVertex> vertices, bool inScene)
    {
        Vertices += vertices.Length;
        if (told == null)
        {
            Calls++;
            return;
        }
        Last = vertices.ToArray();
        var line = new List<string>();
        for (var i = 0; i < vertices.Length; i += 4)
            line.Add(names[(int)vertices[i].OnPage.Z]);
        Count(string.Join(" ", line));
    }

    public void Clip(Vector4? part) => Count(told == null ? "" : part is { } p ? $"clip {p.X:0.##} {p.Y:0.##} {p.Z:0.##} {p.W:0.##}" : "clip off");
    public void ClearDepth() => Count(told == null ? "" : "in front");

    void Count(string what)
    {
        Calls++;
        told?.Add(what);
    }
}
