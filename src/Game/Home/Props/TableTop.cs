namespace KAVRO.Home;

/// <summary>Tells the pet where the table is, which is as high as its ears hang.</summary>
public sealed class TableTop(MeshRenderer table) : Component
{
    DogLife? life;

    protected override void OnFrame()
    {
        if (life.Alive() || table.Mesh is not { } mesh)
            return;
        life = ObjectReferences.playerController?.Life;
        var one = table.Node.ToWorld(mesh.Bounds.Min);
        var other = table.Node.ToWorld(mesh.Bounds.Max);
        life?.Table = new(Vector3.Min(one, other), Vector3.Max(one, other));
    }
}
