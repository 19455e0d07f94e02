namespace KAVRO.Engine.Window;

/// <summary>
/// All small pictures on the pages of one large texture, so that an interface is drawn without changing it. Large
/// pictures count as further pages, each with a texture of its own.
/// </summary>
sealed unsafe class Atlas
{
    const int Width = AtlasPage.Width;
    const int Height = AtlasPage.Height;

    /// <summary>Smaller copies for small drawing; pictures begin at multiples of their size, with repeated edges around.</summary>
    const int Levels = 3;
    const int Grain = 1 << Levels;

    /// <summary>A page number beyond any texture's pages: the card takes it for the last, or only, one.</summary>
    const int FirstAlone = 256;

    readonly List<AtlasPage> pages = [];
    readonly List<Texture> alone = [];
    Texture? shared;

    /// <summary>Binds the texture of the first quad, and says how many vertices in a row lie on it.</summary>
    public int Bind(ReadOnlySpan<QuadVertex> vertices)
    {
        var first = TextureOf(vertices[0]);
        first?.Bind();
        var count = 4;
        while (count < vertices.Length && TextureOf(vertices[count]) == first)
            count += 4;
        return count;
    }

    Texture? TextureOf(in QuadVertex vertex) =>
        vertex.OnPage.Z < FirstAlone ? shared : alone[(int)vertex.OnPage.Z - FirstAlone];

    /// <summary>Gives a picture its place; disposing of the answer frees it.</summary>
    public IDisposable Put(Picture picture, Pixels pixels)
    {
        if (picture.StandsAlone)
            return PutAlone(picture, pixels);
        var wide = Ceil(pixels.Width) + 2 * Grain;
        var high = Ceil(pixels.Height) + 2 * Grain;
        var (page, place) = Find(wide, high);
        Send(Framed(pixels, wide, high), page, place.Left, place.Top);
        var cell = new Vector4(place.Left + Grain, place.Top + Grain, pixels.Width, pixels.Height);
        picture.OnPage = new(page, cell / new Vector4(Width, Height, Width, Height));
        return place;
    }

    Texture PutAlone(Picture picture, Pixels pixels)
    {
        var texture = Texture.Page(pixels, Levels);
        var index = alone.FindIndex(other => other.Gone);
        if (index < 0)
        {
            index = alone.Count;
            alone.Add(texture);
        }
        alone[index] = texture;
        picture.OnPage = new(FirstAlone + index, new(0, 0, 1, 1));
        return texture;
    }

    void Send(Pixels level, int page, int x, int y)
    {
        shared?.Bind();
        for (var i = 0; ; i++)
        {
            fixed (byte* bytes = level.Bytes)
                Gl.TexSubImage3D(Gl.TextureArray, i, x >> i, y >> i, page, level.Width, level.Height, 1, Gl.Rgba, Gl.UnsignedByte, bytes);
            if (i == Levels)
                break;
            level = Half(level);
        }
    }

    static int Ceil(int length) => (length + Grain - 1) / Grain * Grain;

    /// <summary>On the first page that has room, so that the last ones become empty again.</summary>
    (int Page, AtlasPage.Place Place) Find(int wide, int high)
    {
        for (var page = 0; ; page++)
        {
            if (page == pages.Count)
                Resize(page + 1);
            if (pages[page].Take(wide, high) is { } place)
                return (page, place);
        }
    }

    /// <summary>Gives back the empty pages at the end.</summary>
    public void Shrink()
    {
        var needed = Math.Max(1, pages.FindLastIndex(page => !page.IsEmpty) + 1);
        if (needed < pages.Count)
            Resize(needed);
    }

    /// <summary>Another number of pages, the old ones copied over.</summary>
    void Resize(int count)
    {
        using var old = shared;
        var kept = Math.Min(count, pages.Count);
        pages.RemoveRange(kept, pages.Count - kept);
        while (pages.Count < count)
            pages.Add(new());
        shared = Texture.Pages(Width, Height, count, Levels);
        if (old == null)
            return;
        var reader = Gl.New(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, reader);
        for (var page = 0; page < kept; page++)
            for (var i = 0; i <= Levels; i++)
            {
                Gl.FramebufferTextureLayer(Gl.ReadFramebuffer, Gl.ColourAttachment, old.Name, i, page);
                Gl.CopyTexSubImage3D(Gl.TextureArray, i, 0, 0, page, 0, 0, Width >> i, Height >> i);
            }
        Gl.BindFramebuffer(Gl.ReadFramebuffer, 0);
        Gl.End(Gl.DeleteFramebuffers, reader);
    }

    /// <summary>The picture with its edges repeated all around.</summary>
    static Pixels Framed(Pixels from, int wide, int high)
    {
        var to = new Pixels(wide, high);
        for (var y = 0; y < high; y++)
        {
            var row = Math.Clamp(y - Grain, 0, from.Height - 1) * from.Width;
            from.Bytes.AsSpan(row * 4, from.Width * 4).CopyTo(to.Bytes.AsSpan((y * wide + Grain) * 4));
            var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(to.Bytes.AsSpan()).Slice(y * wide, wide);
            pixels[..Grain].Fill(pixels[Grain]);
            pixels[(Grain + from.Width)..].Fill(pixels[Grain + from.Width - 1]);
        }
        return to;
    }

    static Pixels Half(Pixels from)
    {
        var to = new Pixels(from.Width / 2, from.Height / 2);
        var (source, step) = (from.Bytes, from.Width * 4);
        for (var y = 0; y < to.Height; y++)
        {
            var at = y * 2 * step;
            var into = to.Bytes.AsSpan(y * to.Width * 4, to.Width * 4);
            for (var i = 0; i < into.Length; i++)
            {
                var a = at + i / 4 * 8 + (i & 3);
                into[i] = (byte)(source[a] + source[a + 4] + source[a + step] + source[a + step + 4] + 2 >> 2);
            }
        }
        return to;
    }
}
