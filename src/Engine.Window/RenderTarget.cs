/*
 * Drawing goes into the framebuffer Name, whose colour and depth buffers hold several samples for
 * each pixel. Show and Read both go through Finish, which merges those samples into the buffer
 * plain and leaves the right framebuffer bound for reading. With zero samples there is nothing to
 * merge, and Name is read directly. The calls change the global framebuffer bindings, so bind the
 * target again before drawing more into it.
 */
namespace KAVRO.Engine.Window;

/// <summary>A picture that is drawn off the screen, with smooth edges, and read back.</summary>
sealed unsafe class RenderTarget : IDisposable
{
    readonly uint colour = Gl.New(Gl.GenRenderbuffers);
    readonly uint depth = Gl.New(Gl.GenRenderbuffers);
    readonly uint plain = Gl.New(Gl.GenRenderbuffers);
    readonly uint reader = Gl.New(Gl.GenFramebuffers);

    public uint Name { get; } = Gl.New(Gl.GenFramebuffers);
    public int Width { get; }
    public int Height { get; }
    public int Samples { get; }

    public RenderTarget(int width, int height, int samples = 4)
    {
        Width = width;
        Height = height;
        Samples = samples;
        Hold(Name, Gl.ColourAttachment, colour, samples, Gl.Rgba8);
        Hold(Name, Gl.DepthAttachment, depth, samples, Gl.Depth24);
        // This asks about the framebuffer bound last, so it must come after both calls of Hold for
        // Name and before the one for reader.
        if (Gl.CheckFramebufferStatus(Gl.Framebuffer) is not 0x8CD5 and var status)
            throw new InvalidOperationException($"No picture of {width} x {height} can be drawn: {status:X}");
        Hold(reader, Gl.ColourAttachment, plain, 0, Gl.Rgba8);
    }

    void Hold(uint frame, uint part, uint buffer, int samples, uint format)
    {
        // Storage and attachment act on what is bound, so the order matters. The frame stays bound
        // afterwards, for drawing and reading.
        Gl.BindRenderbuffer(Gl.Renderbuffer, buffer);
        Gl.RenderbufferStorageMultisample(Gl.Renderbuffer, samples, format, Width, Height);
        Gl.BindFramebuffer(Gl.Framebuffer, frame);
        Gl.FramebufferRenderbuffer(Gl.Framebuffer, part, Gl.Renderbuffer, buffer);
    }

    /// <summary>Lays the picture on a part of the window.</summary>
    public void Show((int Left, int Bottom, int Width, int Height) room)
    {
        // A blit from a multisampled buffer can't change the size, so the samples are merged
        // first; the blit to the window may then stretch.
        Finish();
        Gl.BindFramebuffer(Gl.DrawFramebuffer, 0);
        Gl.BlitFramebuffer(0, 0, Width, Height, room.Left, room.Bottom, room.Left + room.Width, room.Bottom + room.Height, Gl.ColourBit, Gl.Linear);
    }

    /// <summary>Makes one pixel of its samples and holds the result ready for reading.</summary>
    void Finish()
    {
        // A scissor left on would cut the blits too.
        Gl.Disable(Gl.ScissorTest);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, Name);
        if (Samples == 0)
            return;
        Gl.BindFramebuffer(Gl.DrawFramebuffer, reader);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, Gl.ColourBit, Gl.Nearest);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, reader);
    }

    public Pixels Read()
    {
        Finish();
        var upside = new byte[Width * Height * 4];
        fixed (byte* start = upside)
            Gl.ReadPixels(0, 0, Width, Height, Gl.Rgba, Gl.UnsignedByte, start);
        var pixels = new Pixels(Width, Height);
        // OpenGL gives the bottom row first, Pixels gets the top row first: with a height of 3,
        // row 0 goes to row 2.
        for (var y = 0; y < Height; y++)
            upside.AsSpan(y * Width * 4, Width * 4).CopyTo(pixels.Bytes.AsSpan((Height - 1 - y) * Width * 4));
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        return pixels;
    }

    public void Dispose()
    {
        Gl.End(Gl.DeleteFramebuffers, Name);
        Gl.End(Gl.DeleteFramebuffers, reader);
        Gl.End(Gl.DeleteRenderbuffers, colour);
        Gl.End(Gl.DeleteRenderbuffers, depth);
        Gl.End(Gl.DeleteRenderbuffers, plain);
    }
}
