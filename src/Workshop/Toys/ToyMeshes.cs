namespace KAVRO.Workshop;

/// <summary>One shape twice: for a room, where a toy is 150 pixels high, and for the stage and the icons.</summary>
sealed record ToyMeshes(Mesh Coarse, Mesh Fine)
{
    /// <summary>Shares of the 25,000 triangles that six dressed friends and six monsters have in a room.</summary>
    public const int FriendTriangles = 1400;
    public const int MonsterTriangles = 1500;
    public const int WeaponTriangles = 330;
    public const int HatTriangles = 640;

    const float ToyHeight = 6.5f;
    const float StageCoarseness = 1.7f;
    const float StageNet = 0.08f;

    /// <summary>For a room the first of these is taken that keeps the share.</summary>
    static readonly float[] roomCoarseness = [3.5f, 4.5f, 5.2f, 6, 7, 8.5f, 10, 13];

    public static ToyMeshes Of(string name, int triangles, Clay[] pieces, params Bone[] bones)
    {
        var fine = new Sculpture($"Toy{name}Fine", Array.ConvertAll(pieces, piece => piece.Net(StageNet)))
        {
            Bones = bones,
            Detail = ToyHeight,
            Coarseness = StageCoarseness,
        }.Mesh();
        return new(new($"Toy{name}", fine.Bounds, () => Thinned(triangles, pieces, bones)) { Bones = bones }, fine);
    }

    /// <summary>Gives a node the renderer that shows it.</summary>
    public MeshRenderer ShowOn(SceneNode node, Material material)
    {
        var renderer = new MeshRenderer(Coarse, material);
        node.Add(renderer);
        node.Add(new CloseUp(renderer, Coarse, Fine));
        return renderer;
    }

    static MeshData Thinned(int triangles, Clay[] pieces, Bone[] bones)
    {
        for (var step = 0; ; step++)
        {
            var mesh = SurfaceNet.Make(pieces, bones, ToyHeight, roomCoarseness[step], []);
            if (mesh.Slots[0].Length / 3 <= triangles || step == roomCoarseness.Length - 1)
                return mesh;
        }
    }
}
