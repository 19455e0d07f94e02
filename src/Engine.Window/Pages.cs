/*
 * Packs pictures into the layers of one texture array and tells where each lies, so that drawing
 * them needs a single binding. Put shrinks what is too large, has Find choose a row, lets Grow add
 * pages until that row's page exists, and has Send write the pixels with their smaller copies.
 * Change writes over a place handed out earlier. Room is never given back: rows are only added,
 * and their ends only move right.
 */
namespace KAVRO.Engine.Window;

/// <summary>
/// All pictures on the pages of one large texture, so that an interface is drawn without changing it. Rows of
/// equal height are filled from left to right.
/// </summary>
sealed unsafe class Pages
{
    public const int Side = 2048;
    /// <summary>Smaller copies for small drawing; pictures begin at multiples of their size, with repeated edges around.</summary>
    const int Levels = 3, Grain = 1 << Levels;

    sealed class Row(int page, int top, int height)
    {
        public readonly int Page = page, Top = top, Height = height;
        public int End;
    }

    readonly List<Row> rows = [];
    uint texture;
    int pages;

    public void Bind()
    {
        if (texture == 0)
            Grow();
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.TextureArray, texture);
    }

    public PagePlace Put(Pixels pixels)
    {
        pixels = Fitting(pixels);
        // With a frame of 8 on either side, a width of 100 becomes 104 + 16 = 120.
        int wide = Ceil(pixels.Width) + 2 * Grain, high = Ceil(pixels.Height) + 2 * Grain;
        var row = Find(wide, high);
        var (x, y) = (row.End, row.Top);
        row.End += wide;
        while (row.Page >= pages)
            Grow();
        Send(pixels, row.Page, x, y);
        // The cell leaves out the frame. Dividing by 2048 is exact in a float, so Change gets the
        // same whole pixels back.
        const float side = Side;
        return new(row.Page, new((x + Grain) / side, (y + Grain) / side, pixels.Width / side, pixels.Height / side));
    }

    /// <summary>New pixels for a picture that has its place.</summary>
    public void Change(PagePlace place, Pixels pixels) =>
        Send(Fitting(pixels), place.Page, (int)(place.Cell.X * Side) - Grain, (int)(place.Cell.Y * Side) - Grain);

    static Pixels Fitting(Pixels pixels)
    {
        while (pixels.Width > Side - 2 * Grain || pixels.Height > Side - 2 * Grain)
            pixels = Half(pixels);
        return pixels;
    }

    /// <summary>
    /// The room written is worked out from the pixels alone, so Change depends on their size being
    /// that of the first picture.
    /// </summary>
    void Send(Pixels pixels, int page, int x, int y)
    {
        int wide = Ceil(pixels.Width) + 2 * Grain, high = Ceil(pixels.Height) + 2 * Grain;
        Bind();
        var level = Framed(pixels, wide, high);
        // Places are multiples of 8, so x >> i is exact at each of the four levels.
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
        // The lowest row that fits, but not a much higher one, which would waste room: 48 with its
        // frame takes rows of 48, 56 or 64.
        foreach (var row in rows)
            if (row.Height >= high && row.Height <= high * 1.3f + Grain && row.End + wide <= Side && (best == null || row.Height < best.Height))
                best = row;
        if (best != null)
            return best;
        // Ends at the latest on an empty page, since Fitting leaves no more than 2032 pixels, 2048
        // with the frame.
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

    /// <summary>Twice as many pages, the old ones copied over.</summary>
    void Grow()
    {
        var old = texture;
        var before = pages;
        pages = Math.Max(2, pages * 2);
        texture = Gl.New(Gl.GenTextures);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindTexture(Gl.TextureArray, texture);
        for (var i = 0; i <= Levels; i++)
            Gl.TexImage3D(Gl.TextureArray, i, Gl.Rgba8, Side >> i, Side >> i, pages, 0, Gl.Rgba, Gl.UnsignedByte, null);
        Gl.TexParameter(Gl.TextureArray, Gl.Filter, Gl.LinearMips);
        Gl.TexParameter(Gl.TextureArray, Gl.MagFilter, Gl.Linear);
        Gl.TexParameter(Gl.TextureArray, Gl.WrapS, Gl.ClampToEdge);
        Gl.TexParameter(Gl.TextureArray, Gl.WrapT, Gl.ClampToEdge);
        // Without this limit OpenGL expects copies down to one pixel and treats the texture as
        // incomplete.
        Gl.TexParameter(Gl.TextureArray, Gl.MaxLevel, Levels);
        if (old == 0)
            return;
        // The old pages are attached to a frame one by one and copied from there on the card.
        // Numbers and positions stay, so a PagePlace handed out before still holds.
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
            // Rows above and below the picture repeat its first and last one. It needs at least
            // one pixel each way, or Clamp throws.
            var row = Math.Clamp(y - Grain, 0, from.Height - 1) * from.Width;
            from.Bytes.AsSpan(row * 4, from.Width * 4).CopyTo(to.Bytes.AsSpan((y * wide + Grain) * 4));
            var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(to.Bytes.AsSpan()).Slice(y * wide, wide);
            pixels[..Grain].Fill(pixels[Grain]);
            pixels[(Grain + from.Width)..].Fill(pixels[Grain + from.Width - 1]);
        }
        return to;
    }

    /// <summary>
    /// Averages squares of four pixels; an odd last row or column is dropped, 5 becoming 2.
    /// </summary>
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
                // Byte 5 of a new row, in its second pixel, starts from byte 9 of the old. The 2
                // added before the shift rounds: a sum of 7 gives 2, not 1.
                var a = at + i / 4 * 8 + (i & 3);
                into[i] = (byte)(source[a] + source[a + 4] + source[a + step] + source[a + step + 4] + 2 >> 2);
            }
        }
        return to;
    }
}
