namespace KAVRO.Engine;

// sleeping trees drawn alone, on nothing, for photographs
public sealed partial class DrawList
{
    /// <summary>The box that a model and its shadow on the ground claim, as the photographer sees it.</summary>
    public static Box Reach(SceneNode model, Shot shot)
    {
        var box = Measure(model, shot.ToView);
        if (shot.GroundShadow == null)
            return box;
        var shadow = Measure(model, shot.ToGround * shot.ToView);
        return new(Vector3.Min(box.Min, shadow.Min), Vector3.Max(box.Max, shadow.Max));
    }

    /// <param name="frame">What fills the picture, as the photographer sees it.</param>
    public void DrawPortrait(SceneNode model, Shot shot, Box frame)
    {
        if (shot.SelfShadows)
            DrawOwnShadows(model, shot.Lighting);
        var toClip = shot.Lens == null
            ? ToClip(frame)
            : Camera.Perspective(frame.Size.AsVector2() / 2, frame.Min.Z, frame.Max.Z);
        BeginPortrait(shot.ToView * toClip, shot, frame, shot.SelfShadows);
        spriteUnits = SceneSpriteUnits;
        DrawMeshes(model, material => material.Opacity >= 1);
        DrawMeshes(model, material => material.Opacity is > 0 and < 1);
        foreach (var sprite in Shown(model).OfType<SpriteRenderer>())
            if (sprite.Sprite != null)
                DrawThing(sprite, 1);
        quads.Flush(inScene: true);
    }

    /// <summary>Draws the model pressed flat on the ground: what it covers there is its shadow.</summary>
    public void DrawGroundShadow(SceneNode model, Shot shot, Box frame)
    {
        BeginPortrait(shot.ToGround * shot.ToView * ToClip(frame), shot, frame, shadows: false);
        DrawMeshes(model, Casts);
    }

    void BeginPortrait(Matrix4x4 toClip, Shot shot, Box frame, bool shadows)
    {
        // tiles must meet: only from very far away are gloss and rim light the same all over a fixed frame
        var away = frame.Size.Length() * (shot.Scale == null ? 4 : 1000);
        var eye = shot.Lens?.Eye ?? Vector3.Transform(frame.Centre - Vector3.UnitZ * away, shot.Rotation);
        to.BeginView(new(toClip, eye, Colour.Clear, shot.Lighting, shadows));
    }

    void DrawOwnShadows(SceneNode model, Light light)
    {
        var view = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Turn.Look(light.Way)));
        // as fine as can be on what throws shadows, and deep enough for what they fall on
        var casting = Measure(model, view, thing => thing is MeshRenderer body && body.Materials.Any(Casts));
        var all = Measure(model, view);
        var box = new Box(casting.Min with { Z = all.Min.Z }, casting.Max with { Z = all.Max.Z });
        // shadows fade towards the map's edge, so the model keeps away from it
        var half = new Vector3(Math.Max(box.Size.X, box.Size.Y) * 0.6f) with { Z = box.Size.Z };
        to.BeginShadows(view * ToClip(new(box.Centre - half, box.Centre + half)), half.X * 2 / ShadowSize);
        DrawMeshes(model, Casts);
    }

    void DrawMeshes(SceneNode model, Func<Material, bool> chosen)
    {
        foreach (var body in Shown(model).OfType<MeshRenderer>())
            for (var slot = 0; slot < body.Mesh?.Slots; slot++)
                if (chosen(MaterialOf(body, slot)))
                    DrawThing(body, 1, slot);
    }

    static Matrix4x4 ToClip(Box box) =>
        Matrix4x4.CreateTranslation(-box.Centre)
        * Matrix4x4.CreateScale(new Vector3(2, 2, 1) / Vector3.Max(box.Size, new(0.01f)));

    static Box Measure(SceneNode model, Matrix4x4 view, Func<Renderer, bool>? chosen = null)
    {
        var min = new Vector3(float.MaxValue);
        var max = new Vector3(float.MinValue);
        foreach (var thing in Shown(model).Where(chosen ?? (_ => true)))
            for (var i = 0; i < 8; i++)
            {
                var box = thing.Bounds;
                var corner = box.Min + box.Size * new Vector3(i & 1, i >> 1 & 1, i >> 2);
                corner = Vector3.Transform(corner, thing.Node.WorldMatrix * view);
                min = Vector3.Min(min, corner);
                max = Vector3.Max(max, corner);
            }
        return min.X > max.X ? new(-Vector3.One, Vector3.One) : new(min, max);
    }

    static IEnumerable<Renderer> Shown(SceneNode node) => node.Object.Components
        .OfType<Renderer>()
        .Where(thing => thing is { Visible: true } and not Particles and not Trail)
        .Concat(node.Children.Where(child => child.Object.Active).SelectMany(Shown));
}
