/*
 * Builds one picture from the cameras in their order and then the canvases. For a camera, Sort
 * fills solid and clear from what is in sight, DrawShadows draws the shadow map if something
 * throws a shadow, and only then does the view begin and the lists go out through DrawThing. Flat
 * things wait in quads until a flush, while meshes are sent at once, so flushes keep the two in
 * order. The lists, bones and the axes of the view are shared and refilled from view to view, so
 * views must be drawn one after the other.
 */
using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>
/// Turns what the cameras see into few calls, in the right order: solid meshes first, then flat and clear
/// things by sorting layer, order and distance; canvases purely by their tree.
/// </summary>
public sealed partial class DrawList(IDrawing to)
{
    /// <summary>Something seen, and its rank: things of lower rank are drawn first.</summary>
    readonly record struct Seen(ulong Rank, int Arrival, Renderer Thing, int Slot) : IComparable<Seen>
    {
        /// <summary>
        /// Span sorting isn't stable, so ties are settled by arrival and slot; otherwise things of
        /// equal rank could swap places between pictures and flicker.
        /// </summary>
        public int CompareTo(Seen other) =>
            Rank != other.Rank ? Rank.CompareTo(other.Rank)
            : Arrival != other.Arrival ? Arrival.CompareTo(other.Arrival) : Slot.CompareTo(other.Slot);
    }

    /// <summary>
    /// Filled by Sort and again by DrawShadows, so Sort must have moved what it needs into solid
    /// and clear before the shadows are drawn.
    /// </summary>
    readonly List<(Renderer Thing, Vector4 Ball)> found = [];
    readonly List<Seen> solid = [];
    readonly List<Seen> clear = [];
    readonly List<Camera> cameras = [];
    readonly Quads quads = new(to);
    /// <summary>
    /// Grows to the largest skeleton met and is overwritten by the next skinned mesh.
    /// </summary>
    Matrix4x4[] bones = new Matrix4x4[64];
    /// <summary>
    /// True only while the shadow map is drawn; DrawMesh then shrinks the Shadowless joints away.
    /// </summary>
    bool isShading;

    /// <summary>The axes of who looks at the present view, and how many of a sprite's units are one of the view's.</summary>
    Vector3 right;
    Vector3 up;
    float spriteUnits;

    /// <summary>Width of the shadow map in pixels.</summary>
    public const int ShadowSize = 2048;

    const float SceneSpriteUnits = 100;

    public void Draw()
    {
        cameras.Clear();
        foreach (var camera in Sight.Cameras)
            if (camera.Seeing)
                Insert(camera);

        // Whatever is drawn first clears the picture, be it a scene or, without one, a canvas; all
        // later views are laid over it.
        var first = true;
        foreach (var camera in cameras)
            if (!camera.IsSwitch)
            {
                DrawScene(camera, first);
                first = false;
            }
        var canvases = UiCanvas.Shown;
        for (var i = 0; i < canvases.Count; i++)
            if (canvases[i].Seen)
            {
                DrawCanvas(canvases[i], first);
                first = false;
            }
    }

    /// <summary>Cameras are few; those of equal order keep theirs.</summary>
    void Insert(Camera camera)
    {
        var at = cameras.Count;
        // Stops at the first camera that isn't of higher order, so a newcomer of order 2 goes
        // behind an earlier 2 but before a 3.
        while (at > 0 && cameras[at - 1].Order > camera.Order)
            at--;
        cameras.Insert(at, camera);
    }

    // --- the scene

    void DrawScene(Camera camera, bool clears)
    {
        var throwing = Sort(camera);
        var sun = Sight.Suns.Count > 0 ? Sight.Suns[0] : null;
        // Sort answers Near above Far when nothing throws a shadow, which fails this test.
        var shadows = sun != null && throwing.Near < throwing.Far && camera.HalfHeight <= 0;
        if (shadows)
        {
            // new in every picture: in its own old shadow whoever runs would flicker
            var near = Math.Max(throwing.Near, camera.Near);
            // The shadowed stretch ends where the last shadow can fall or at ShadowReach,
            // whichever is nearer, but the reach counts as at least 10 past near: near 5 with a
            // reach of 3 allows up to 15.
            DrawShadows(camera, sun!, near, Math.Min(throwing.Far, Math.Max(near + 10, sun!.ShadowReach)));
        }

        right = camera.Node.Right;
        up = camera.Node.Up;
        spriteUnits = SceneSpriteUnits;
        var light = sun?.Light ?? Sun.Beside(camera.Node.Rotation);
        to.BeginView(new(camera.ToClip, camera.Node.Position, clears ? camera.Sky : null, light, shadows, camera.Haze));
        foreach (var item in solid)
            DrawThing(item.Thing, 1, item.Slot);
        var isHidden = true;
        foreach (var item in clear)
        {
            // The list is sorted by layer first, so from the first flat thing at or past
            // InFrontFrom on, flat things are no longer hidden by solid ones. Those still waiting
            // are flushed under the old rule before the switch.
            if (isHidden && (item.Thing as FlatRenderer)?.SortingLayer >= camera.InFrontFrom)
            {
                quads.Flush(inScene: true);
                isHidden = false;
            }
            // The mesh goes out at once, so flat things of lower rank must be sent before it.
            if (item.Thing is MeshRenderer)
                quads.Flush(inScene: true);
            // Sprites vanish by losing opacity: with haze from 10 to 30, one at distance 20 is
            // drawn at 0.5.
            var haze = item.Thing is SpriteRenderer ? camera.Haze.At(Vector3.Distance(item.Thing.Node.Position, camera.Node.Position)) : 0;
            DrawThing(item.Thing, 1 - haze, item.Slot);
        }
        quads.Flush(inScene: isHidden);
    }

    /// <summary>Fills both lists with what the camera sees, and tells between which depths shadows are thrown.</summary>
    (float Near, float Far) Sort(Camera camera)
    {
        Span<Vector4> planes = stackalloc Vector4[6];
        Sight.Planes(camera.ToClip, planes);
        found.Clear();
        Sight.Collect(planes, found);

        solid.Clear();
        clear.Clear();
        var eye = camera.Node.Position;
        var forward = camera.Node.Forward;
        var haze = camera.Haze;
        // Starts inside out, so that the first caster sets both ends and none at all leaves Near
        // at or above Far.
        var throwing = (Near: camera.Far, Far: camera.Near);
        foreach (var (thing, ball) in found)
        {
            // Things on a canvas are skipped because DrawCanvas draws them in the order of its
            // tree.
            if (!thing.Visible || thing.Canvas != null || (camera.Layers >> thing.Object.Layer & 1) == 0)
                continue;
            var depth = Vector3.Dot(new Vector3(ball.X, ball.Y, ball.Z) - eye, forward);
            switch (thing)
            {
                case MeshRenderer { Mesh: { } mesh } body:
                    // SortMesh has listed the slots by now; its answer only decides whether the
                    // mesh widens the stretch of shadows.
                    if (!SortMesh(body, mesh, depth, depth - ball.W, haze))
                        break;
                    // what casts a shadow far away may throw it a little farther still
                    var reach = Sight.Reach(thing.Node.WorldMatrix, mesh.Bounds, forward);
                    throwing = (Math.Min(throwing.Near, depth - reach), Math.Max(throwing.Far, depth + reach + 4));
                    break;
                // Drops what would leave no mark: no sprite, no opacity, or a text that is null or
                // clear. The haze test below drops sprites wholly lost in it. These cases must
                // come before the general one for flat things.
                case SpriteRenderer { Sprite: null } or SpriteRenderer { Colour.A: <= 0 } or SceneText { Text: not { Colour.A: > 0 } }:
                case SpriteRenderer when haze.At(depth) >= 1:
                    break;
                case FlatRenderer flat:
                    clear.Add(new(Rank(flat.SortingLayer, flat.Order, depth), thing.Arrival, thing, 0));
                    break;
            }
        }
        CollectionsMarshal.AsSpan(solid).Sort();
        CollectionsMarshal.AsSpan(clear).Sort();
        return throwing;
    }

    /// <summary>Each material is drawn for itself. Answers whether one of them throws a shadow.</summary>
    /// <param name="nearest">The depth at which the mesh begins.</param>
    bool SortMesh(MeshRenderer body, Mesh mesh, float depth, float nearest, Haze haze)
    {
        // DrawMesh reads this later. The limit grows with the node's scale, so that bigger things
        // keep their full mesh farther out.
        body.IsFar = body.FarMesh != null && depth > MeshRenderer.FarDepth * Sight.Growth(body.Node.WorldMatrix);
        var casts = false;
        for (var slot = 0; slot < mesh.Slots; slot++)
        {
            var material = MaterialOf(body, slot);
            // Measured at the mesh's beginning, so a slot goes only when even its nearest part is
            // lost. The material's factor stretches the distance: with haze ending at 50 and a
            // factor of 0.5, it goes at 100. A slot left out here throws no shadow for this answer
            // either.
            if (haze.At(nearest * material.Haze) >= 1)
                continue;
            // The highest rank puts decals behind all solid slots, since they are painted over a
            // skin that must be there already.
            if (material.Decal != null)
                solid.Add(new(ulong.MaxValue, body.Arrival, body, slot));
            else if (material.Opacity >= 1)
                solid.Add(new(Near(depth), body.Arrival, body, slot));
            else if (material.Opacity > 0)
                clear.Add(new(Rank(SortingLayer.Default, 0, depth), body.Arrival, body, slot));
            casts |= Casts(material);
        }
        return casts;
    }

    /// <summary>All that is drawn goes through here. What fails is left out of the picture: the game goes on without it.</summary>
    void DrawThing(Component thing, float opacity, int slot = 0)
    {
        try
        {
            switch (thing)
            {
                case UiImage image:
                    DrawImage(image, opacity);
                    break;
                case UiText text:
                    DrawText(text, opacity);
                    break;
                case SceneText text:
                    DrawText(text.Text!, opacity);
                    break;
                case SpriteRenderer sprite:
                    DrawSprite(sprite, opacity);
                    break;
                case Particles specks:
                    specks.Draw(quads, right, up, opacity, to);
                    break;
                case Trail trail:
                    DrawTrail(trail, opacity);
                    break;
                case MeshRenderer body:
                    DrawMesh(body, slot);
                    break;
                case SceneCard card:
                    DrawCard(card);
                    break;
            }
        }
        catch (Exception e)
        {
            Log.Error($"{thing.Node} can't be drawn: {e}");
        }
    }

    /// <summary>Near things first: they hide others before those are painted.</summary>
    static ulong Near(float depth) => (ulong)((Math.Clamp(depth, -9999, 9999) + 10000) * 1000);

    /// <summary>
    /// Layer takes the top 8 bits, order the next 24, depth the low 32, so each outweighs all below
    /// it. The shifted order runs from 0 to 16,000,000, which fits under 2^24 = 16,777,216. Depth
    /// is subtracted so that far things rank lower and are painted first: depth 2.5 takes away
    /// 10,002,500, depth 5 takes away 10,005,000.
    /// </summary>
    static ulong Rank(SortingLayer layer, int order, float depth) =>
        (ulong)layer << 56
        | (ulong)(Math.Clamp(order, -8_000_000, 8_000_000) + 8_000_000) << 32
        | uint.MaxValue - (uint)Near(depth);

    static readonly Material missing = Material.Plain("missing", Colour.Hex("FF9BB0"));

    /// <summary>
    /// With fewer materials than slots the last one serves the rest: of two, slot 3 gets index 1.
    /// An empty list or a null entry gives the pink one, so the result is never null.
    /// </summary>
    static Material MaterialOf(MeshRenderer body, int slot) =>
        body.Materials.Length == 0 ? missing : body.Materials[Math.Min(slot, body.Materials.Length - 1)] ?? missing;

    static bool Casts(Material material) => material is { CastsShadow: true, Unlit: false, Decal: null, Opacity: >= 1 };

    void DrawMesh(MeshRenderer body, int slot)
    {
        var mesh = (body.IsFar ? body.FarMesh : null) ?? body.Mesh!;
        // Until the wanted mesh is on the device, the last one shown goes on being drawn, for
        // instance the full mesh while the far one is made.
        if (to.Has(mesh))
            body.Shown = mesh;
        else if (body.Shown == null || !to.Has(body.Shown))
        {
            if (slot == 0 && MaterialOf(body, 0).Decal == null && to.Has(Softness.Shape))
            {
                // not made yet: a soft plain shape of its size
                var box = mesh.Bounds;
                var place = Matrix4x4.CreateScale(box.Size / 2) * Matrix4x4.CreateTranslation(box.Centre) * body.Node.WorldMatrix;
                to.Mesh(Softness.Shape, 0, MaterialOf(body, 0), place, default);
            }
            return;
        }
        mesh = body.Shown;
        // Slots were counted on body.Mesh, and the mesh shown may have fewer.
        if (slot >= mesh.Slots)
            return;
        var joints = body.Bones;
        // Joints that don't match the mesh's bones in number can't be paired by index, so the mesh
        // is drawn unbent.
        if (joints.Length == 0 || joints.Length != mesh.Bones.Count)
        {
            DrawSlot(body, mesh, slot, default);
            return;
        }
        if (bones.Length < joints.Length)
            bones = new Matrix4x4[joints.Length];
        Span<Vector3> rest = stackalloc Vector3[joints.Length];
        // Parents must come before their children, as a rest place adds to the parent's finished
        // one: a root at height 1 and a child 0.5 above it give 1.5. In the shadow pass,
        // Shadowless joints are scaled to nothing at the first one's position, so skin that hangs
        // on them alone covers no area.
        for (var i = 0; i < joints.Length; i++)
        {
            var bone = mesh.Bones[i];
            rest[i] = bone.Place + (bone.Parent < 0 ? default : rest[bone.Parent]);
            // no joint is turned at rest, so leaving its rest place is a mere step
            bones[i] = isShading && body.Shadowless.Contains(joints[i])
                ? Matrix4x4.CreateScale(0) * Matrix4x4.CreateTranslation(body.Shadowless[0].Position)
                : Matrix4x4.CreateTranslation(-rest[i]) * joints[i].WorldMatrix;
        }
        DrawSlot(body, mesh, slot, bones.AsSpan(0, joints.Length));
    }

    void DrawSlot(MeshRenderer body, Mesh mesh, int slot, ReadOnlySpan<Matrix4x4> joints)
    {
        var material = MaterialOf(body, slot);
        if (material.Decal == null)
        {
            to.Mesh(mesh, slot, body.Tinted(material), body.Node.WorldMatrix, joints);
            return;
        }
        // A body may have at most MostDials dials; one more runs past the span and throws, and
        // DrawThing then leaves the decal out.
        Span<Vector3> dials = stackalloc Vector3[Decal.MostDials];
        for (var i = 0; i < body.Dials.Length; i++)
            dials[i] = body.Dials[i].LocalPosition;
        to.Decal(mesh, material, body.Node.WorldMatrix, joints, dials);
    }

    void DrawSprite(SpriteRenderer it, float opacity)
    {
        var sprite = it.Sprite!;
        if (sprite.Picture.IsOn(to))
            it.Shown = sprite;
        else if ((sprite = it.Shown)?.Picture.OnPage == null)
            return;
        // In the scene a sprite 200 wide is 2 units wide, on a canvas 200. With a pivot of 0.5 it
        // then begins at -1 or -100, so the pivot lies on the node.
        var size = sprite.Size / spriteUnits;
        var min = -sprite.Pivot * size;
        var place = sprite.Picture.OnPage!;
        quads.Add(it.Node.WorldMatrix, min, min + size, Quads.Within(place.Cell, sprite.Cell), place.Page, Quads.Pack(it.Colour, opacity));
    }

    void DrawTrail(Trail it, float opacity)
    {
        // Unlike a sprite, a trail has no earlier picture to fall back on and is left out until
        // its own is on the device. The cross product of right and up is the way the viewer looks.
        var picture = (it.Sprite ?? white).Picture;
        if (picture.IsOn(to))
            it.Draw(quads, Vector3.Cross(right, up), opacity, white);
    }

    // --- the sun's shadows

    void DrawShadows(Camera camera, Sun sun, float near, float far)
    {
        // a ball around all that is in view, so that the map keeps its scale when the camera turns
        var reach = (Vector2.One + Vector2.Abs(camera.Shift)) / camera.Zoom;
        var small = camera.HalfView(near) * reach;
        var large = camera.HalfView(far) * reach;
        // The point on the camera's axis equally far from the near and far corners. With near 0,
        // far 10 and squared half views of 0 and 36 it is 5 + 36 / 20 = 6.8, and both corners are
        // 6.8 away. In a wide view it would pass the far end, so it is clamped and the larger
        // distance becomes the radius.
        var middle = Math.Clamp((near + far) / 2 + (large.LengthSquared() - small.LengthSquared()) / 2 / Math.Max(far - near, 0.01f), near, far);
        var radius = MathF.Sqrt(Math.Max(
            large.LengthSquared() + (far - middle) * (far - middle), small.LengthSquared() + (middle - near) * (middle - near)));
        // Whole numbers keep the radius, and with it the texel size, from changing with every
        // small shift of near or far.
        radius = MathF.Ceiling(radius);
        var texel = radius * 2 / ShadowSize;

        var back = Quaternion.Conjugate(sun.Node.Rotation);
        var centre = Vector3.Transform(camera.Node.Position + camera.Node.Forward * middle, back);
        // moving by whole pixels keeps the edges of shadows still
        centre = new(MathF.Round(centre.X / texel) * texel, MathF.Round(centre.Y / texel) * texel, centre.Z);
        var view = Matrix4x4.CreateFromQuaternion(back);
        view.Translation = -centre;
        // Depth is scaled by half as much, so the map reaches two radii along the sun's way and
        // takes in casters outside the ball.
        var toSun = view * Matrix4x4.CreateScale(1 / radius, 1 / radius, 1 / (2 * radius));

        Span<Vector4> planes = stackalloc Vector4[6];
        Sight.Planes(toSun, planes);
        // Collected anew from the sun's side, because things the camera doesn't see may still
        // throw shadows into its view.
        found.Clear();
        Sight.Collect(planes, found);
        to.BeginShadows(toSun, texel);
        isShading = true;
        foreach (var (thing, _) in found)
            if (thing is MeshRenderer { Visible: true, Canvas: null, Mesh: { } mesh } body && (camera.Layers >> thing.Object.Layer & 1) != 0)
                for (var slot = 0; slot < mesh.Slots; slot++)
                    if (Casts(MaterialOf(body, slot)))
                        DrawThing(body, 1, slot);
        isShading = false;
    }
}
