/*
 * Carries out a picture's draw calls with OpenGL. Begin names the goal and starts a new budget of
 * time, BeginShadows draws depth as the sun sees it, and BeginView sets up what Mesh, Decal and
 * Quads need; it comes after BeginShadows because it hands on that matrix. Has must have answered
 * true before a mesh is drawn, since Mesh reads its device form unasked. Has and TakeExpected lead
 * to Take, which sends things to the card as far as Patience allows. Sides, shading and worn carry
 * state between calls.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace KAVRO.Engine.Window;

/// <summary>Carries out the calls of a picture on the graphics card, or on Mesa where there is none.</summary>
sealed unsafe class Painter : IDrawing
{
    readonly ShaderProgram surface = new(Shaders.MeshVertex, Shaders.MeshFragment);
    readonly ShaderProgram shade = new(Shaders.MeshVertex, Shaders.Nothing);
    readonly ShaderProgram flat = new(Shaders.QuadVertex, Shaders.QuadFragment);
    readonly Atlas atlas = new();
    /// <summary>
    /// Mesa's software renderer names itself llvmpipe; on a card this stays null, and each call to
    /// it is skipped.
    /// </summary>
    readonly SoftwareThrift? thrift = Gl.Renderer.Contains("llvmpipe") ? new() : null;
    readonly int toClip;
    readonly int toWorld;
    readonly int normalMatrix;
    readonly int bones;
    readonly int skinned;
    readonly int colours;
    readonly int emission;
    readonly int gloss;
    readonly int opacity;
    readonly int unlit;
    readonly int patternScale;
    readonly int patternByPlace;
    readonly int marks;
    readonly int takesOtherPattern;
    readonly int shadeToClip;
    readonly int shadeToWorld;
    readonly int shadeBones;
    readonly int shadeSkinned;
    readonly int flatToClip;
    readonly int hazeShare;
    readonly uint shadowMap;
    readonly uint shadowFrame;
    readonly uint quadArrays;
    readonly uint quadVertices;
    readonly DecalPainter decals = new();
    /// <summary>
    /// Runs only while Take sends something; Begin resets it, so it adds up over one picture.
    /// </summary>
    readonly Stopwatch spent = new();

    /// <summary>Where the picture goes, and its size; a turned one shows the game's screen lying on its right side.</summary>
    uint target;
    (int Left, int Bottom, int Width, int Height) room;
    bool turned;

    Matrix4x4 sunToClip;
    /// <summary>
    /// The bounds of what the sun or the viewer sees, whichever was begun last; Mesh leaves out
    /// parts outside them.
    /// </summary>
    readonly Vector4[] sides = new Vector4[6];
    float shadowTexel;
    bool shading;
    /// <summary>
    /// The material whose values the surface shader holds, so that Wear can skip sending them
    /// again.
    /// </summary>
    Material? worn;

    /// <summary>Milliseconds of a frame that may go into sending new things to the card.</summary>
    public double Patience { get; set; } = 3;

    public bool IsInSoftware => thrift != null;

    public Painter()
    {
        surface.Use();
        toClip = surface["toClip"];
        toWorld = surface["toWorld"];
        normalMatrix = surface["normalMatrix"];
        bones = surface["bones"];
        skinned = surface["skinned"];
        colours = surface["colours"];
        emission = surface["emission"];
        gloss = surface["gloss"];
        opacity = surface["opacity"];
        unlit = surface["unlit"];
        patternScale = surface["patternScale"];
        patternByPlace = surface["patternByPlace"];
        marks = surface["marks"];
        takesOtherPattern = surface["takesOtherPattern"];
        hazeShare = surface["hazeShare"];
        // Units are shared out for good: 0 for the atlas, 1 for shadows, 2 for the tile. A uniform
        // is set in the program in use, so this has to follow surface.Use.
        Gl.Uniform1i(surface["shadows"], 1);
        Gl.Uniform1i(surface["tile"], 2);
        shadeToClip = shade["toClip"];
        shadeToWorld = shade["toWorld"];
        shadeBones = shade["bones"];
        shadeSkinned = shade["skinned"];
        flat.Use();
        flatToClip = flat["toClip"];
        Gl.Uniform1i(flat["atlas"], 0);

        (shadowMap, shadowFrame) = (Gl.New(Gl.GenTextures), Gl.New(Gl.GenFramebuffers));
        Gl.ActiveTexture(Gl.Texture0 + 1);
        Gl.BindTexture(Gl.Texture2D, shadowMap);
        Gl.TexImage2D(Gl.Texture2D, 0, Gl.Depth16, DrawList.ShadowSize, DrawList.ShadowSize, 0, Gl.Depth, Gl.UnsignedInt, null);
        Texture.Smooth(Gl.Texture2D, Gl.Linear, Gl.ClampToEdge);
        Gl.TexParameter(Gl.Texture2D, Gl.CompareMode, Gl.CompareToTexture);
        Gl.TexParameter(Gl.Texture2D, Gl.CompareFunction, Gl.LessEqual);
        Gl.BindFramebuffer(Gl.Framebuffer, shadowFrame);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.DepthAttachment, Gl.Texture2D, shadowMap, 0);
        // depth alone: many cards refuse a frame whose colours are missing unless it is told so
        Gl.DrawBuffer(0);
        Gl.ReadBuffer(0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);

        (quadArrays, quadVertices) = (Gl.New(Gl.GenVertexArrays), Gl.New(Gl.GenBuffers));
        // Bound first, because it records the attributes and the index buffer below; Quads then
        // needs to bind only this and the vertices.
        Gl.BindVertexArray(quadArrays);
        Gl.BindBuffer(Gl.ArrayBuffer, quadVertices);
        var step = Unsafe.SizeOf<QuadVertex>();
        Gl.Attribute(0, 3, Gl.Float, false, step, 0);
        Gl.Attribute(1, 3, Gl.Float, false, step, 12);
        Gl.Attribute(2, 4, Gl.UnsignedByte, true, step, 24);
        Gl.Attribute(3, 2, Gl.Float, false, step, 28);
        // Each quad is two triangles over four corners: quad 1 gets 4, 5, 6 and 4, 6, 7. The order
        // never changes, so it is sent once.
        var order = new uint[MostQuads * 6];
        for (uint i = 0; i < MostQuads; i++)
            ((uint[])[0, 1, 2, 0, 2, 3]).Select(k => i * 4 + k).ToArray().CopyTo(order, i * 6);
        Gl.BindBuffer(Gl.IndexBuffer, Gl.New(Gl.GenBuffers));
        Gl.Send(Gl.IndexBuffer, order);
    }

    const int MostQuads = 16384;

    /// <summary>Begins a picture in a part of the window, or of another frame.</summary>
    public void Begin(uint frame, (int Left, int Bottom, int Width, int Height) part, bool quarter)
    {
        target = frame;
        room = part;
        turned = quarter;
        atlas.Shrink();
        spent.Reset();
        // Colours come already multiplied by their alpha: the new one is added whole to what the
        // old one keeps, 1 - alpha.
        Gl.BlendFunc(Gl.One, Gl.OneMinusAlpha);
        Gl.Enable(Gl.CullFace);
        Gl.Enable(Gl.Multisample);
        Gl.Disable(Gl.ScissorTest);
    }

    // --- what the card holds

    /// <summary>A picture of so few pixels is a mere colour.</summary>
    const int Plain = 64;

    /// <summary>Something was drawn that isn't made yet.</summary>
    public bool Lacks;

    public bool Has(Picture picture)
    {
        // plain ones are never waited for: a cover has to lie over its scene from the first picture on
        if (picture.Width * picture.Height <= Plain && !picture.Ready)
            picture.Finish(picture.MakeNow());
        return Take(picture) && picture.OnPage != null;
    }

    public bool Has(Mesh mesh) => Take(mesh);

    /// <summary>Spends the time that a picture has left over on what will be shown later.</summary>
    public void TakeExpected()
    {
        // Off the list goes what is ready and has nothing to send, is still packed, or was just
        // taken. What Patience put off stays for the next picture.
        Holdings.Expected.RemoveWhere(thing =>
            thing.Ready && (thing.Holding.Data is null or PackedPixels || Take(thing)));
        thrift?.Tidy();
    }

    /// <summary>Whether the card holds it, from before or from now on.</summary>
    bool Take(Made thing)
    {
        thing.Use();
        var holding = thing.Holding;
        if (holding.OnDevice != null)
            return true;
        // Asks for it and lets the caller go on without it; Lacks makes GameWindow.Picture draw
        // another round.
        if (!holding.Ready)
        {
            thing.Ask(1);
            Lacks = true;
            return false;
        }
        // These go whatever the time: up to 256 bytes, 64 pixels of 4, as well as packed and
        // painted pictures.
        var urgent = holding.Bytes <= Plain * 4 || holding.Data is PackedPixels || thing is Picture { Painted: true };
        // The time is looked at before sending, so one large thing may overrun: at 2.9 of 3
        // milliseconds the next one still goes.
        if (holding.Data is not { } data || !urgent && spent.Elapsed.TotalMilliseconds >= Patience)
            return false;
        spent.Start();
        if (data is PackedPixels packed && thrift != null)
            data = thrift.Unpack(holding, packed);
        else
            holding.Data = null;
        holding.OnDevice = thing switch
        {
            Picture { Tiles: true } => Texture.Pattern((Pixels)data),
            Picture picture => atlas.Put(picture, (Pixels)data),
            _ => DeviceMesh.Take((MeshData)data),
        };
        spent.Stop();
        return true;
    }

    // --- a picture

    public void BeginShadows(in Matrix4x4 sun, float texel)
    {
        thrift?.CatchUp();
        sunToClip = sun;
        shadowTexel = texel;
        shading = true;
        MeshPart.SidesOf(sun, sides);
        Gl.BindFramebuffer(Gl.Framebuffer, shadowFrame);
        Gl.Viewport(0, 0, DrawList.ShadowSize, DrawList.ShadowSize);
        Gl.Enable(Gl.DepthTest);
        // Clearing writes no depth while the mask is off, and Quads or see-through meshes may have
        // left it off.
        Gl.DepthMask(1);
        Gl.Clear(Gl.DepthBit);
        shade.Use();
        Set(shadeToClip, sun);
    }

    public void BeginView(in View view)
    {
        thrift?.CatchUp();
        shading = false;
        MeshPart.SidesOf(view.ToClip, sides);
        // Forces Wear to send the first material of the view in full.
        worn = null;
        Gl.BindFramebuffer(Gl.Framebuffer, target);
        Gl.Viewport(room.Left, room.Bottom, room.Width, room.Height);
        Clip(null);
        Gl.DepthMask(1);
        // Clearing ignores the viewport, so the scissor keeps it within the room. Without a sky
        // the colours stay, and this view is laid over them.
        if (view.Sky is { } sky)
        {
            Gl.Enable(Gl.ScissorTest);
            Gl.Scissor(room.Left, room.Bottom, room.Width, room.Height);
            Gl.ClearColour(sky.R * sky.A, sky.G * sky.A, sky.B * sky.A, sky.A);
            Gl.Clear(Gl.ColourBit | Gl.DepthBit);
            Gl.Disable(Gl.ScissorTest);
        }
        else
            Gl.Clear(Gl.DepthBit);

        var shown = view.ToClip;
        // A quarter turn clockwise: the point (x, y) goes to (y, -x), so the top ends up on the
        // right.
        if (turned)
            shown *= new Matrix4x4(0, -1, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1);
        decals.BeginView(shown, view.Light);
        flat.Use();
        Set(flatToClip, shown);
        surface.Use();
        Set(toClip, shown);
        Set(surface["toShadow"], sunToClip);
        Set(surface["eye"], view.Eye);
        Set(surface["toSun"], -view.Light.Way);
        Set(surface["sunColour"], Light(view.Light.Sun));
        Set(surface["skyColour"], Light(view.Light.Sky));
        Set(surface["bounceColour"], Light(view.Light.Bounce));
        Set(surface["hazeColour"], Light(view.Haze.Colour));
        Set(surface["hazeFrom"], view.Haze.From);
        // Share of haze per unit of distance: from 50 to 150 gives 0.01. An empty or reversed
        // range gives 0 instead of dividing by zero.
        Set(surface["hazePerUnit"], view.Haze.To > view.Haze.From ? 1 / (view.Haze.To - view.Haze.From) : 0);
        Set(surface["shadowTexel"], view.Shadows ? shadowTexel : 0);
        Gl.ActiveTexture(Gl.Texture0 + 1);
        Gl.BindTexture(Gl.Texture2D, shadowMap);

        static Vector3 Light(Colour colour) => new(colour.R, colour.G, colour.B);
    }

    public void Mesh(Mesh mesh, int slot, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> joints)
    {
        var onDevice = (DeviceMesh)mesh.Holding.OnDevice!;
        var parts = onDevice.Slots[slot];
        var bent = joints.Length > 0 && onDevice.IsSkinned;
        (shading ? shade : surface).Use();
        // A bent mesh gets its place from the joints, so toWorld isn't set for it; joints beyond
        // MostBones are cut off.
        if (bent)
            fixed (Matrix4x4* first = joints)
                Gl.UniformMatrix(shading ? shadeBones : bones, Math.Min(joints.Length, Shaders.MostBones), 0, (float*)first);
        else
            Set(shading ? shadeToWorld : toWorld, place);
        Set(shading ? shadeSkinned : skinned, bent ? 1 : 0);
        // A scale of -1 along one axis makes this negative and turns the order of the corners
        // round, which FrontFace below has to follow.
        var mirrored = place.GetDeterminant() < 0;
        if (!shading)
        {
            if (!bent)
                Set(normalMatrix, NormalMatrix(place, mirrored));
            Wear(material, onDevice);
            Gl.Enable(Gl.DepthTest);
            // See-through surfaces are tested against depth but don't write it, or they would hide
            // what is drawn behind them later.
            Gl.DepthMask(material.Opacity < 1 ? 0u : 1u);
            if (material.Opacity < 1)
                Gl.Enable(Gl.Blend);
            else
                Gl.Disable(Gl.Blend);
        }
        // triangles run clockwise in the game's world, which shows them so on the screen, unless a scale mirrors them
        Gl.FrontFace(mirrored ? Gl.CounterClockwise : Gl.Clockwise);
        Gl.BindVertexArray(onDevice.Arrays);
        // Parts in view at 0, 1 and 3 but not at 2 make two calls: 0 with 1, then 3. This needs
        // neighbours to follow one another in the index buffer. The outer step passes over the
        // part that ended a run, already known to be out of view.
        for (var i = 0; i < parts.Length; i++)
        {
            var (start, count) = (parts[i].Start, 0);
            // neighbours in view are drawn together
            for (; i < parts.Length && (parts.Length == 1 || parts[i].InView(sides, place)); i++)
                count += parts[i].Count;
            if (count > 0)
                Gl.DrawElements(Gl.Triangles, count, Gl.UnsignedInt, start * 4);
            thrift?.Drew(count / 3);
        }
    }

    public void Decal(Mesh mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> joints, ReadOnlySpan<Vector3> dials) =>
        decals.Draw((DeviceMesh)mesh.Holding.OnDevice!, material, place, joints, dials);

    /// <summary>Turns normals with a surface, however it is stretched.</summary>
    static Matrix4x4 NormalMatrix(in Matrix4x4 m, bool mirrored)
    {
        // Cross products of the rows give the inverse transpose times the determinant, without a
        // division that a flattened shape would break. Stretched twofold along x, the normal (1,
        // 1, 0) becomes (1, 2, 0); its length isn't kept. The sign makes up for a negative
        // determinant.
        Vector3 x = new(m.M11, m.M12, m.M13), y = new(m.M21, m.M22, m.M23), z = new(m.M31, m.M32, m.M33);
        var sign = mirrored ? -1 : 1;
        Vector3 a = Vector3.Cross(y, z) * sign, b = Vector3.Cross(z, x) * sign, c = Vector3.Cross(x, y) * sign;
        return new(a.X, a.Y, a.Z, 0, b.X, b.Y, b.Z, 0, c.X, c.Y, c.Z, 0, 0, 0, 0, 1);
    }

    void Wear(Material material, DeviceMesh onDevice)
    {
        var texture = material.Pattern is { } pattern && Take(pattern) ? pattern.Holding.OnDevice as Texture : null;
        Set(patternScale, texture == null ? 0 : material.PatternScale);
        Set(patternByPlace, onDevice.HasPattern ? 1 : 0);
        Set(marks, material.Marks);
        Set(takesOtherPattern, material.TakesOtherPattern ? 1 : 0);
        // The scale and patternByPlace can differ for the same material, with the mesh or with a
        // pattern just arrived, so they are sent before this.
        if (worn == material)
            return;
        worn = material;
        texture?.Bind();
        var palette = stackalloc Vector4[4];
        // A shorter palette repeats its last colour: two colours fill the places as 0, 1, 1, 1. It
        // needs at least one.
        for (var i = 0; i < 4; i++)
            palette[i] = material.Palette[Math.Min(i, material.Palette.Length - 1)].ToVector();
        Gl.Uniform4(colours, 4, (float*)palette);
        var glow = material.Emission.ToVector() * material.Emission.A;
        Gl.Uniform4(emission, 1, (float*)&glow);
        Set(gloss, material.Gloss);
        Set(hazeShare, material.Haze);
        Set(opacity, material.Opacity);
        Set(unlit, material.Unlit ? 1 : 0);
    }

    public void Quads(ReadOnlySpan<QuadVertex> vertices, bool inScene)
    {
        flat.Use();
        Gl.Enable(Gl.Blend);
        Gl.Disable(Gl.CullFace);
        Gl.DepthMask(0);
        if (inScene)
            Gl.Enable(Gl.DepthTest);
        else
            Gl.Disable(Gl.DepthTest);
        Gl.BindVertexArray(quadArrays);
        Gl.BindBuffer(Gl.ArrayBuffer, quadVertices);
        // Bind answers with the number of corners to draw now, out of at most 65536, the most that
        // the fixed order of indices covers.
        while (!vertices.IsEmpty)
        {
            var part = vertices[..atlas.Bind(vertices[..Math.Min(vertices.Length, MostQuads * 4)])];
            vertices = vertices[part.Length..];
            fixed (QuadVertex* first = part)
                Gl.BufferData(Gl.ArrayBuffer, part.Length * sizeof(QuadVertex), first, Gl.StreamDraw);
            Gl.DrawElements(Gl.Triangles, part.Length / 4 * 6, Gl.UnsignedInt, 0);
        }
        // Mesh expects culling to be on and doesn't set it itself.
        Gl.Enable(Gl.CullFace);
    }

    /// <summary>
    /// Left, bottom, right and top as shares of the room; null lifts the limit.
    /// </summary>
    public void Clip(Vector4? part)
    {
        if (part is not { } p)
        {
            Gl.Disable(Gl.ScissorTest);
            return;
        }
        // The same quarter turn as in BeginView: the left half (0, 0, 0.5, 1) becomes the upper
        // half (0, 0.5, 1, 1).
        if (turned)
            p = new(p.Y, 1 - p.Z, p.W, 1 - p.X);
        // Edges are rounded, not widths, so that neighbours meet: in a room 101 wide the halves
        // are 0 to 50 and 50 to 101. Crossed edges give a size of 0.
        int left = (int)MathF.Round(p.X * room.Width), low = (int)MathF.Round(p.Y * room.Height);
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(room.Left + left, room.Bottom + low,
            Math.Max(0, (int)MathF.Round(p.Z * room.Width) - left), Math.Max(0, (int)MathF.Round(p.W * room.Height) - low));
    }

    public void ClearDepth()
    {
        // Quads leaves the mask off, and then no depth would be cleared. A clip in force limits
        // the clearing too.
        Gl.DepthMask(1);
        Gl.Clear(Gl.DepthBit);
    }

    // rows of the game's matrices are columns to the card: no turning over is needed
    static void Set(int at, Matrix4x4 value) => Gl.UniformMatrix(at, 1, 0, (float*)&value);
    static void Set(int at, Vector3 value) => Gl.Uniform3(at, 1, (float*)&value);
    static void Set(int at, float value) => Gl.Uniform1(at, 1, &value);
}
