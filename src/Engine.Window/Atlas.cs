namespace KAVRO.Engine.Window;

/// <summary>
/// All pictures on the pages of one large texture, so that an interface is drawn without changing it. Rows of
/// equal height are filled from left to right.
/// </summary>
sealed unsafe class Atlas
{
    public const int Side = 2048;
    /// <summary>Smaller copies for small drawing; pictures begin at multiples of their size, with repeated edges around.</summary>
    const int Levels = 3, Grain = 1 << Levels;

    sealed class Row(int page, int top, int height)
    {
        public readonly int Page = page, Top = top, Height = height;
        public int End;
    }

    /// <summary>From so many on, pages that weren't seen for so many seconds are used again.</summary>
    const int Enough = 8, Stale = 30;

    readonly List<Row> rows = [];
    readonly List<Picture> pictures = [];
    readonly Dictionary<string, Picture> byName = [];
    readonly List<double> seen = [];
    uint texture;
    int pages;
    double looked;
    bool looking;

    public void Bind()
    {
        if (texture == 0)
            Grow();
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.TextureArray, texture);
    }

    /// <summary>Two pictures with one name are the same and share a place, unless somebody paints on them.</summary>
    public bool Knows(Picture picture)
    {
        if (picture.Painted || !byName.TryGetValue(picture.Name, out var same) || same.OnPage == null || same.Painted)
            return false;
        picture.OnPage = same.OnPage;
        pictures.Add(picture);
        return true;
    }

    public void Put(Picture picture, Pixels pixels)
    {
        pixels = Fitting(pixels);
        int wide = Ceil(pixels.Width) + 2 * Grain, high = Ceil(pixels.Height) + 2 * Grain;
        var row = Find(wide, high);
        var (x, y) = (row.End, row.Top);
        row.End += wide;
        while (row.Page >= pages)
            Grow();
        Send(pixels, row.Page, x, y);
        pictures.Add(picture);
        byName[picture.Name] = picture;
        const float side = Side;
        picture.OnPage = new(row.Page, new((x + Grain) / side, (y + Grain) / side, pixels.Width / side, pixels.Height / side));
    }

    /// <summary>New pixels for a picture that has its place; one that shared it gets its own.</summary>
    public void Change(Picture picture, Pixels pixels)
    {
        var place = picture.OnPage!;
        if (pictures.Exists(p => p != picture && p.OnPage == place))
        {
            pictures.Remove(picture);
            Put(picture, pixels);
        }
        else
            Send(Fitting(pixels), place.Page, (int)(place.Cell.X * Side) - Grain, (int)(place.Cell.Y * Side) - Grain);
    }

    static Pixels Fitting(Pixels pixels)
    {
        while (pixels.Width > Side - 2 * Grain || pixels.Height > Side - 2 * Grain)
            pixels = Half(pixels);
        return pixels;
    }

    void Send(Pixels pixels, int page, int x, int y)
    {
        int wide = Ceil(pixels.Width) + 2 * Grain, high = Ceil(pixels.Height) + 2 * Grain;
        Bind();
        var level = Framed(pixels, wide, high);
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

    Row Find(int wide, int high)
    {
        Row? best = null;
        foreach (var row in rows)
            if (row.Height >= high && row.Height <= high * 1.3f + Grain && row.End + wide <= Side && (best == null || row.Height < best.Height))
                best = row;
        if (best != null)
            return best;
        for (var page = 0; ; page++)
        {
            var top = 0;
            foreach (var row in rows)
                if (row.Page == page)
                    top = Math.Max(top, row.Top + row.Height);
            if (top + high > Side)
                continue;
            best = new(page, top, high);
            rows.Add(best);
            return best;
        }
    }

    public void BeginPicture()
    {
        looking = Clock.Now >= looked || looked > Clock.Now + 2;
        if (!looking)
            return;
        looked = Clock.Now + 1;
        // between two pictures, so that none shows half of the old and half of the new
        if (pages >= Enough && Enumerable.Range(0, pages).All(page => rows.Exists(r => r.Page == page)))
            EmptyOldest();
    }

    /// <summary>Once a second: notes which pages are in use.</summary>
    public void Look(ReadOnlySpan<QuadVertex> vertices)
    {
        if (looking)
            for (var i = 0; i < vertices.Length; i += 4)
                seen[(int)vertices[i].OnPage.Z] = Clock.Now;
    }

    /// <summary>Frees the page that wasn't seen for longest. Its pictures are made again when they are needed.</summary>
    void EmptyOldest()
    {
        var oldest = seen.IndexOf(seen.Min());
        if (Clock.Now - seen[oldest] < Stale || pictures.Exists(p => p.OnPage!.Page == oldest && p.Painted))
            return;
        foreach (var picture in pictures)
            if (picture.OnPage!.Page == oldest)
            {
                picture.OnPage = null;
                picture.Unmake();
            }
        pictures.RemoveAll(p => p.OnPage == null);
        rows.RemoveAll(r => r.Page == oldest);
        seen[oldest] = Clock.Now;
    }

    /// <summary>One more page, the old ones copied over.</summary>
    void Grow()
    {
        var old = texture;
        var before = pages;
        pages++;
        seen.Add(Clock.Now);
        texture = Gl.New(Gl.GenTextures);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.TextureArray, texture);
        for (var i = 0; i <= Levels; i++)
            Gl.TexImage3D(Gl.TextureArray, i, Gl.Rgba8, Side >> i, Side >> i, pages, 0, Gl.Rgba, Gl.UnsignedByte, null);
        Gl.TexParameter(Gl.TextureArray, Gl.Filter, Gl.LinearMips);
        Gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        Gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        Gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, Levels);
        if (old == 0)
            return;
        var reader = Gl.New(Gl.GenFramebuffers);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, reader);
        for (var page = 0; page < before; page++)
            for (var i = 0; i <= Levels; i++)
            {
                Gl.FramebufferTextureLayer(Gl.ReadFramebuffer, Gl.ColourAttachment, old, i, page);
                Gl.CopyTexSubImage3D(Gl.TextureArray, i, 0, 0, page, 0, 0, Side >> i, Side >> i);
            }
        Gl.BindFramebuffer(Gl.ReadFramebuffer, 0);
        Gl.End(Gl.DeleteFramebuffers, reader);
        Gl.End(Gl.DeleteTextures, old);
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
