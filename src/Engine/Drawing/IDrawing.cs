using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>
/// The few calls that a picture is made of. The window carries them out; tests and benches count them.
/// Places are those of the game's left-handed world: only the device turns them into its own.
/// </summary>
public interface IDrawing
{
    /// <summary>Whether the device holds the thing; if not, it may take it now, when it is made and time is left.</summary>
    bool Has(Mesh mesh);
    bool Has(Picture picture);

    /// <summary>What follows is drawn as the sun sees it, for the shadows of the next view.</summary>
    void BeginShadows(in Matrix4x4 sun, float texel);

    void BeginView(in View view);

    /// <summary>One material slot of a mesh. Bones may be empty.</summary>
    void Mesh(Mesh mesh, int slot, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones);

    /// <summary>The <see cref="Material.Decal"/> of a material, over what is drawn already.</summary>
    void Decal(Mesh mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones, ReadOnlySpan<Vector3> dials);

    /// <summary>Four vertices for each flat picture, letter or speck. In the scene solid things hide them.</summary>
    void Quads(ReadOnlySpan<QuadVertex> vertices, bool inScene);

    /// <summary>Lower left and upper right of what is shown of the following, as parts of the screen; nothing for all.</summary>
    void Clip(Vector4? part);

    /// <summary>The next meshes stand before all that was drawn.</summary>
    void ClearDepth();
}

/// <summary>What a camera sees.</summary>
/// <param name="ToClip">World to x and y from -1 to 1, and depth likewise.</param>
/// <param name="Sky">Clears the picture in this colour first.</param>
public readonly record struct View(Matrix4x4 ToClip, Vector3 Eye, Colour? Sky, Light Light, bool Shadows, Haze Haze = default);

/// <summary>Where the sun shines, and the colours of all light.</summary>
public readonly record struct Light(Vector3 Way, Colour Sun, Colour Sky, Colour Bounce);

/// <summary>
/// A corner of a flat thing. <see cref="Edge"/> below 0 is a picture; else the page holds distances, and all
/// with more than that is inside, fading over <see cref="Soft"/> to both sides.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct QuadVertex
{
    public Vector3 Position;
    public Vector3 OnPage;
    public uint Colour;
    public float Edge;
    public float Soft;
}

/// <summary>Where the device keeps a picture: a page, and left, top, width, height as parts of it.</summary>
public sealed record AtlasRegion(int Page, Vector4 Cell);
