/*
 * Finds OpenGL's functions by name through SDL and keeps them as raw pointers, so that a call
 * needs no lookup. The aliases name shapes of pointer that several functions share. Static
 * initialisers fill the fields by running Of for each name, so a context must be current before
 * the class is touched, and one missing function stops them all. New, End, Send and Attribute wrap
 * calls that want pointers, sizes or flags. Many calls act on whatever is bound at the time, so
 * binding comes first.
 */
using SDL;
using unsafe Number = delegate* unmanaged<uint, void>;
using unsafe Numbers2 = delegate* unmanaged<uint, uint, void>;
using unsafe Numbers3 = delegate* unmanaged<uint, uint, uint, void>;
using unsafe Numbers4 = delegate* unmanaged<uint, uint, uint, uint, void>;
using unsafe Whole4 = delegate* unmanaged<int, int, int, int, void>;
using unsafe Names = delegate* unmanaged<int, uint*, void>;
using unsafe Text = delegate* unmanaged<uint, int, int*, byte*, void>;
using unsafe Place = delegate* unmanaged<uint, byte*, int>;
using unsafe Floats = delegate* unmanaged<int, int, float*, void>;
using unsafe Matrix = delegate* unmanaged<int, int, byte, float*, void>;

namespace KAVRO.Engine.Window;

/// <summary>The calls of OpenGL 3.3 that the painter needs, found once a window has opened its context.</summary>
static unsafe class Gl
{
    /// <summary>
    /// The values are fixed by the OpenGL standard. Filter is the rule for shrinking, MagFilter for
    /// enlarging; LinearMips blends two neighbouring smaller copies.
    /// </summary>
    public const uint
        DepthBit = 0x100, ColourBit = 0x4000, Triangles = 4, UnsignedByte = 0x1401, UnsignedInt = 0x1405, Float = 0x1406,
        DepthTest = 0xB71, Blend = 0xBE2, CullFace = 0xB44, ScissorTest = 0xC11, Multisample = 0x809D, One = 1, OneMinusAlpha = 0x303,
        Clockwise = 0x900, CounterClockwise = 0x901, LessEqual = 0x203,
        ArrayBuffer = 0x8892, IndexBuffer = 0x8893, StaticDraw = 0x88E4, StreamDraw = 0x88E0,
        Texture2D = 0xDE1, TextureArray = 0x8C1A, Rgba = 0x1908, Rgba8 = 0x8058, Depth = 0x1902, Depth24 = 0x81A6,
        Depth16 = 0x81A5,
        Filter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, MaxLevel = 0x813D, CompareMode = 0x884C,
        CompareFunction = 0x884D, CompareToTexture = 0x884E, Nearest = 0x2600, Linear = 0x2601, LinearMips = 0x2703,
        ClampToEdge = 0x812F, Repeat = 0x2901, Texture0 = 0x84C0,
        Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41,
        ColourAttachment = 0x8CE0, DepthAttachment = 0x8D00, VertexShader = 0x8B31, FragmentShader = 0x8B30,
        Compiled = 0x8B81, Linked = 0x8B82;

    /// <summary>
    /// DepthMask expects a truth value in its one number: 0 or 1.
    /// </summary>
    public static readonly Number Clear = (Number)Of("glClear"), Enable = (Number)Of("glEnable"), Disable = (Number)Of("glDisable"),
        FrontFace = (Number)Of("glFrontFace"), DepthMask = (Number)Of("glDepthMask"),
        UseProgram = (Number)Of("glUseProgram"), LinkProgram = (Number)Of("glLinkProgram"), CompileShader = (Number)Of("glCompileShader"),
        BindVertexArray = (Number)Of("glBindVertexArray"), EnableVertexAttribArray = (Number)Of("glEnableVertexAttribArray"),
        DrawBuffer = (Number)Of("glDrawBuffer"), ReadBuffer = (Number)Of("glReadBuffer"),
        ActiveTexture = (Number)Of("glActiveTexture"), GenerateMipmap = (Number)Of("glGenerateMipmap");
    public static readonly Numbers2 BlendFunc = (Numbers2)Of("glBlendFunc"), BindBuffer = (Numbers2)Of("glBindBuffer"),
        BindTexture = (Numbers2)Of("glBindTexture"), AttachShader = (Numbers2)Of("glAttachShader"),
        BindFramebuffer = (Numbers2)Of("glBindFramebuffer"), BindRenderbuffer = (Numbers2)Of("glBindRenderbuffer");
    public static readonly Numbers3 TexParameter = (Numbers3)Of("glTexParameteri");
    public static readonly Numbers3 DrawArrays = (Numbers3)Of("glDrawArrays");
    public static readonly Numbers4 FramebufferRenderbuffer = (Numbers4)Of("glFramebufferRenderbuffer");
    /// <summary>
    /// Left, bottom, width, height, counted from the lower left corner. A negative width or height
    /// is an error to OpenGL and changes nothing.
    /// </summary>
    public static readonly Whole4 Viewport = (Whole4)Of("glViewport"), Scissor = (Whole4)Of("glScissor");
    public static readonly Names GenBuffers = (Names)Of("glGenBuffers"), GenTextures = (Names)Of("glGenTextures"),
        GenVertexArrays = (Names)Of("glGenVertexArrays"), GenFramebuffers = (Names)Of("glGenFramebuffers"),
        GenRenderbuffers = (Names)Of("glGenRenderbuffers"),
        DeleteBuffers = (Names)Of("glDeleteBuffers"),
        DeleteVertexArrays = (Names)Of("glDeleteVertexArrays"),
        DeleteTextures = (Names)Of("glDeleteTextures"),
        DeleteFramebuffers = (Names)Of("glDeleteFramebuffers"), DeleteRenderbuffers = (Names)Of("glDeleteRenderbuffers");
    public static readonly Text GetShaderInfoLog = (Text)Of("glGetShaderInfoLog"), GetProgramInfoLog = (Text)Of("glGetProgramInfoLog");
    /// <summary>
    /// The name must end in a zero byte. The answer is -1 for a uniform the linked program doesn't
    /// use, and setting that place is silently ignored.
    /// </summary>
    public static readonly Place GetUniformLocation = (Place)Of("glGetUniformLocation");
    /// <summary>
    /// The second number counts vectors, not floats: Painter sends a palette of 16 floats to
    /// Uniform4 as 4.
    /// </summary>
    public static readonly Floats Uniform1 = (Floats)Of("glUniform1fv"),
        Uniform3 = (Floats)Of("glUniform3fv"), Uniform4 = (Floats)Of("glUniform4fv");
    public static readonly Matrix UniformMatrix = (Matrix)Of("glUniformMatrix4fv");

    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColour =
        (delegate* unmanaged<float, float, float, float, void>)Of("glClearColor");
    public static readonly delegate* unmanaged<uint> CreateProgram = (delegate* unmanaged<uint>)Of("glCreateProgram");
    public static readonly delegate* unmanaged<uint, uint> CreateShader = (delegate* unmanaged<uint, uint>)Of("glCreateShader"),
        CheckFramebufferStatus = (delegate* unmanaged<uint, uint>)Of("glCheckFramebufferStatus");
    /// <summary>
    /// Samplers need this one, as the float calls fail on them. The value is the number of the
    /// unit: 1, not Texture0 + 1.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, void> Uniform1i = (delegate* unmanaged<int, int, void>)Of("glUniform1i");
    /// <summary>
    /// Shader, number of texts, the texts, their lengths; null for the lengths means that each text
    /// ends in a zero byte.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource =
        (delegate* unmanaged<uint, int, byte**, int*, void>)Of("glShaderSource");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetShader = (delegate* unmanaged<uint, uint, int*, void>)Of("glGetShaderiv"),
        GetProgram = (delegate* unmanaged<uint, uint, int*, void>)Of("glGetProgramiv");
    /// <summary>
    /// Target, bytes, data, usage. It replaces the whole store of the bound buffer, whatever its
    /// size was.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, void*, uint, void> BufferData =
        (delegate* unmanaged<uint, nint, void*, uint, void>)Of("glBufferData");
    public static readonly delegate* unmanaged<uint, nint, nint, void*, void> BufferSubData =
        (delegate* unmanaged<uint, nint, nint, void*, void>)Of("glBufferSubData");
    /// <summary>Index, parts, type, whether 255 means 1, step, start.</summary>
    public static readonly delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer =
        (delegate* unmanaged<uint, int, uint, byte, int, nint, void>)Of("glVertexAttribPointer");
    public static readonly delegate* unmanaged<uint, float, float, float, float, void> VertexAttrib4 =
        (delegate* unmanaged<uint, float, float, float, float, void>)Of("glVertexAttrib4f");
    /// <summary>
    /// Kind, number of indices, their type, and the offset in bytes, not in indices, into the bound
    /// index buffer.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, nint, void> DrawElements =
        (delegate* unmanaged<uint, int, uint, nint, void>)Of("glDrawElements");
    /// <summary>Target, level, inner format, width, height, border, format, type, pixels.</summary>
    public static readonly delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void> TexImage2D =
        (delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void>)Of("glTexImage2D");
    /// <summary>
    /// As TexImage2D, with the number of pages after the height. Null pixels reserve the memory and
    /// leave its contents undefined.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, int, int, int, int, uint, uint, void*, void> TexImage3D =
        (delegate* unmanaged<uint, int, uint, int, int, int, int, uint, uint, void*, void>)Of("glTexImage3D");
    /// <summary>Target, level, x, y, page, width, height, pages, format, type, pixels.</summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, int, int, uint, uint, void*, void> TexSubImage3D =
        (delegate* unmanaged<uint, int, int, int, int, int, int, int, uint, uint, void*, void>)Of("glTexSubImage3D");
    /// <summary>Target, level, x, y, page, and left, bottom, width, height of what is read.</summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, int, int, int, void> CopyTexSubImage3D =
        (delegate* unmanaged<uint, int, int, int, int, int, int, int, int, void>)Of("glCopyTexSubImage3D");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D =
        (delegate* unmanaged<uint, uint, uint, uint, int, void>)Of("glFramebufferTexture2D");
    public static readonly delegate* unmanaged<uint, uint, uint, int, int, void> FramebufferTextureLayer =
        (delegate* unmanaged<uint, uint, uint, int, int, void>)Of("glFramebufferTextureLayer");
    public static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Of("glRenderbufferStorageMultisample");
    /// <summary>
    /// Left, bottom, right, top of the source, then of the goal, then bits and filter. These are
    /// corners, not sizes; with DepthBit the filter must be Nearest.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Of("glBlitFramebuffer");
    public static readonly delegate* unmanaged<void> Finish = (delegate* unmanaged<void>)Of("glFinish");
    public static readonly delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels =
        (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)Of("glReadPixels");

    /// <summary>What the card, or the software in its place, calls itself.</summary>
    public static string Renderer => new(((delegate* unmanaged<uint, sbyte*>)Of("glGetString"))(0x1F01));

    /// <summary>Pixels on a side of the largest picture that can be drawn.</summary>
    public static int MostSide { get; } = Whole(0x84E8);

    /// <summary>
    /// For questions answered with a single number: OpenGL writes as many as the question has, and
    /// there is room for one.
    /// </summary>
    static int Whole(uint what)
    {
        int value;
        ((delegate* unmanaged<uint, int*, void>)Of("glGetIntegerv"))(what, &value);
        return value;
    }

    /// <summary>
    /// The call writes one name to the address it is given. For a buffer or texture the object
    /// itself comes into being when the name is first bound.
    /// </summary>
    public static uint New(Names maker)
    {
        uint name;
        maker(1, &name);
        return name;
    }

    /// <summary>
    /// The parameter is a copy on the stack, so its address holds for the call without pinning.
    /// OpenGL ignores the name 0.
    /// </summary>
    public static void End(Names ender, uint name) => ender(1, &name);

    /// <summary>What a shader gets for each corner from the buffer that is bound.</summary>
    public static void Attribute(uint index, int parts, uint type, bool shares, int step, nint start)
    {
        // Both calls are recorded in the vertex array that is bound, so that has to be bound
        // beforehand.
        EnableVertexAttribArray(index);
        // This also notes the buffer bound to ArrayBuffer at this moment. With shares a byte of
        // 255 reaches the shader as 1.0 and 51 as 0.2; without it they stay 255 and 51.
        VertexAttribPointer(index, parts, type, shares ? (byte)1 : (byte)0, step, start);
    }

    /// <summary>
    /// Fills the buffer bound to kind, replacing what it held. Pinning the array for the call is
    /// enough, because OpenGL has copied it on return. 98304 indices of 4 bytes make 393216 bytes.
    /// </summary>
    public static void Send<T>(uint kind, T[] items) where T : unmanaged
    {
        fixed (T* start = items)
            BufferData(kind, items.Length * sizeof(T), start, StaticDraw);
    }

    /// <summary>
    /// The missing function's name goes into the exception, so that a report tells what the driver
    /// lacks.
    /// </summary>
    static void* Of(string name) => SDL3.SDL_GL_GetProcAddress(name) is not 0 and var found
        ? (void*)found
        : throw new MishapException(Mishap.NoGraphics, $"{name} is missing");
}
