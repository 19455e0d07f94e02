namespace KAVRO.Engine;

public sealed partial class DrawList
{
    /// <summary>
    /// Draws a sleeping tree alone, on nothing, seen from a direction. <paramref name="part"/> is what fills the
    /// picture of a view that shows all of it: lower left and upper right, from -1 to 1.
    /// </summary>
    public void DrawPortrait(SceneNode model, Vector3 from, float aspect, Vector4 part)
    {
        var stand = new SceneNode("Photographer") { LocalRotation = Turn.Look(-from) };
        var back = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(stand.Rotation));
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        Measure(model);
        if (min.X > max.X)
            return;
        var (centre, size) = ((min + max) / 2, max - min);
        var half = Math.Max(size.X / aspect, size.Y) / 2;
        var toClip = back * Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateScale(1 / half / aspect, 1 / half, 1.9f / Math.Max(size.Z, 0.01f))
            * Matrix4x4.CreateTranslation(-(part.X + part.Z) / 2, -(part.Y + part.W) / 2, 0)
            * Matrix4x4.CreateScale(2 / (part.Z - part.X), 2 / (part.W - part.Y), 1);
        var eye = Vector3.Transform(centre, stand.Rotation) + Vector3.Normalize(from) * size.Length() * 4;
        to.BeginView(new(toClip, eye, Colour.Clear, Sun.Beside(stand), false));
        Meshes(model);
        Sprites(model);
        quads.Flush(inScene: true);

        void Measure(SceneNode node)
        {
            foreach (var component in node.Object.Components)
                if (component is Renderer { Visible: true } thing and not Particles and not Trail)
                    for (var i = 0; i < 8; i++)
                    {
                        var box = thing.Bounds;
                        var corner = Vector3.Transform(new(
                            (i & 1) == 0 ? box.Min.X : box.Max.X, (i & 2) == 0 ? box.Min.Y : box.Max.Y, (i & 4) == 0 ? box.Min.Z : box.Max.Z),
                            node.WorldMatrix * back);
                        (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
                    }
            foreach (var child in node.Children)
                if (child.Object.Active)
                    Measure(child);
        }

        void Meshes(SceneNode node)
        {
            foreach (var component in node.Object.Components)
                if (component is MeshRenderer { Visible: true, Mesh: { } mesh } body)
                    for (var slot = 0; slot < mesh.Slots; slot++)
                        DrawMesh(body, slot);
            foreach (var child in node.Children)
                if (child.Object.Active)
                    Meshes(child);
        }

        void Sprites(SceneNode node)
        {
            foreach (var component in node.Object.Components)
                if (component is SpriteRenderer { Visible: true, Sprite: not null } sprite)
                    DrawSprite(sprite, 1, 100);
            foreach (var child in node.Children)
                if (child.Object.Active)
                    Sprites(child);
        }
    }
}
