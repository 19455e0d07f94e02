namespace KAVRO.Play;

/// <summary>Takes every picture and shows none: a run without a window goes the same way through its frames as one with it.</summary>
class UnseenDrawing : IDrawing
{
    public bool Has(Mesh mesh) => true;

    /// <summary>Without a window all share one page.</summary>
    public bool Has(Picture picture)
    {
        if (!Maker.On)
            picture.OnPage ??= new(0, new(0, 0, 1, 1));
        return picture.OnPage != null;
    }

    public virtual void BeginShadows(in Matrix4x4 sun, float texel) { }
    public virtual void BeginView(in View view) { }
    public virtual void Mesh(Mesh mesh, int slot, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones) { }

    public virtual void Decal(
        Mesh mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones, ReadOnlySpan<Vector3> dials) { }

    public virtual void Quads(ReadOnlySpan<QuadVertex> vertices, bool inScene) { }
    public void Clip(Vector4? part) { }
    public void ClearDepth() { }
}
