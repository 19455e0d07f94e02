namespace KAVRO.Engine.Window;

/// <summary>Pixels on the graphics card. A new one is bound.</summary>
sealed unsafe class Texture : IDisposable
{
    /// <summary>Where the shaders look for flat pictures and for patterns.</summary>
    const uint PagesUnit = 0;
    const uint PatternUnit = 2;

    readonly uint kind;
    readonly uint unit;

    public uint Name { get; } = Gl.New(Gl.GenTextures);
    public bool Gone { get; private set; }

    Texture(uint kind, uint unit, uint edge)
    {
        this.kind = kind;
        this.unit = unit;
        Bind();
        Smooth(kind, Gl.LinearMips, edge);
    }

    /// <summary>Repeats beyond its edges.</summary>
    public static Texture Pattern(Pixels pixels)
    {
        var texture = new Texture(Gl.Texture2D, PatternUnit, Gl.Repeat);
        fixed (byte* bytes = pixels.Bytes)
            Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, pixels.Width, pixels.Height, 0, Gl.Rgba, Gl.UnsignedByte, bytes);
        Gl.GenerateMipmap(Gl.Texture2D);
        return texture;
    }

    /// <summary>One page that a picture fills, with so many smaller copies.</summary>
    public static Texture Page(Pixels pixels, int levels)
    {
        var texture = new Texture(Gl.TextureArray, PagesUnit, Gl.ClampToEdge);
        Gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, (uint)levels);
        fixed (byte* bytes = pixels.Bytes)
            Gl.TexImage3D(Gl.TextureArray, 0, Gl.Rgba8, pixels.Width, pixels.Height, 1, 0, Gl.Rgba, Gl.UnsignedByte, bytes);
        Gl.GenerateMipmap(Gl.TextureArray);
        return texture;
    }

    /// <summary>Empty pages, with so many smaller copies.</summary>
    public static Texture Pages(int width, int height, int count, int levels)
    {
        var texture = new Texture(Gl.TextureArray, PagesUnit, Gl.ClampToEdge);
        Gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, (uint)levels);
        for (var i = 0; i <= levels; i++)
            Gl.TexImage3D(Gl.TextureArray, i, Gl.Rgba8, width >> i, height >> i, count, 0, Gl.Rgba, Gl.UnsignedByte, null);
        return texture;
    }

    /// <summary>Sets how the bound texture is read between its pixels and beyond its edges.</summary>
    public static void Smooth(uint kind, uint filter, uint edge)
    {
        Gl.TexParameter(kind, Gl.Filter, filter);
        Gl.TexParameter(kind, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(kind, Gl.WrapS, edge);
        Gl.TexParameter(kind, Gl.WrapT, edge);
    }

    public void Bind()
    {
        Gl.ActiveTexture(Gl.Texture0 + unit);
        Gl.BindTexture(kind, Name);
    }

    public void Dispose()
    {
        Gl.End(Gl.DeleteTextures, Name);
        Gone = true;
    }
}
