/*
 * Fills what the picture leaves free of the window with a repeated tile, darkened towards the
 * picture's edge. The constructor builds the shader and leaves the tile bound to a texture unit of
 * its own, so that painting only has to set two uniforms and draw. Paint then draws one
 * window-sized triangle up to four times, each time cut by the scissor to one strip beside the
 * room.
 */
namespace KAVRO.Engine.Window;

/// <summary>What is seen beside a picture that hasn't the window's shape: a repeated tile, on which it casts a shadow.</summary>
sealed unsafe class Wallpaper
{
    /// <summary>Tiles along the shorter side of the window.</summary>
    const float Tiles = 3.2f;

    /// <summary>The painter's textures keep the units before it.</summary>
    const int Unit = 7;

    /// <summary>
    /// The corners (-1, -1), (3, -1) and (-1, 3) make one triangle that covers the whole window
    /// without a vertex buffer.
    /// </summary>
    const string Vertex = """
        void main()
        {
            gl_Position = vec4(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1, 0, 1);
        }
        """;

    /// <summary>
    /// Distances from the room count in tiles: in a window of 1280 by 720 a tile is 720 / 3.2 = 225
    /// pixels, so the line of 0.016 around the picture is 3.6 pixels wide.
    /// </summary>
    const string Fragment = """
        uniform sampler2D tile;
        uniform vec4 room; // its middle, and half of its size
        uniform float tileSize;
        out vec4 colour;
        void main()
        {
            vec2 at = gl_FragCoord.xy - room.xy;
            vec2 beyond = abs(at) - room.zw;
            float away = max(beyond.x, beyond.y) / tileSize;
            vec3 paper = texture(tile, vec2(at.x, -at.y) / tileSize).rgb;
            paper *= mix(vec3(1), vec3(0.66, 0.56, 0.5), exp(-away * 11.0));
            colour = vec4(away < 0.016 ? vec3(0.353, 0.227, 0.165) : paper, 1);
        }
        """;

    readonly ShaderProgram program = new(Vertex, Fragment);
    readonly uint noVertices = Gl.New(Gl.GenVertexArrays);
    readonly uint texture = Gl.New(Gl.GenTextures);
    readonly int roomPlace;
    readonly int tileSizePlace;

    public Wallpaper(Pixels tile)
    {
        program.Use();
        Gl.Uniform1i(program["tile"], Unit);
        roomPlace = program["room"];
        tileSizePlace = program["tileSize"];
        Gl.ActiveTexture(Gl.Texture0 + Unit);
        Gl.BindTexture(Gl.Texture2D, texture);
        fixed (byte* bytes = tile.Bytes)
            Gl.TexImage2D(Gl.Texture2D, 0, Gl.Rgba8, tile.Width, tile.Height, 0, Gl.Rgba, Gl.UnsignedByte, bytes);
        // Only level 0 is filled, and the default filter wants mipmaps: without this the texture
        // would be incomplete.
        Gl.TexParameter(Gl.Texture2D, Gl.Filter, Gl.Linear);
        Gl.ActiveTexture(Gl.Texture0);
    }

    /// <summary>Paints the window on both sides of the room.</summary>
    public void Paint((int Width, int Height) size, (int Left, int Bottom, int Width, int Height) room)
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(0, 0, size.Width, size.Height);
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.Blend);
        Gl.FrontFace(Gl.CounterClockwise);
        program.Use();
        var half = new Vector2(room.Width, room.Height) / 2;
        var place = new Vector4(room.Left + half.X, room.Bottom + half.Y, half.X, half.Y);
        var tileSize = Math.Min(size.Width, size.Height) / Tiles;
        Gl.Uniform4(roomPlace, 1, (float*)&place);
        Gl.Uniform1(tileSizePlace, 1, &tileSize);
        // A core profile draws nothing without a bound vertex array, even if the shader reads no
        // attributes.
        Gl.BindVertexArray(noVertices);
        Gl.Enable(Gl.ScissorTest);
        Strip(0, 0, room.Left, size.Height);
        Strip(room.Left + room.Width, 0, size.Width - room.Left - room.Width, size.Height);
        Strip(0, 0, size.Width, room.Bottom);
        Strip(0, room.Bottom + room.Height, size.Width, size.Height - room.Bottom - room.Height);
        Gl.Disable(Gl.ScissorTest);
    }

    static void Strip(int left, int bottom, int width, int height)
    {
        // A window of 1600 by 900 with a room of 1200 by 900 at left 200 gets two strips 200 wide;
        // the lower and upper ones have height 0 and end here.
        if (width <= 0 || height <= 0)
            return;
        Gl.Scissor(left, bottom, width, height);
        Gl.DrawArrays(Gl.Triangles, 0, 3);
    }
}
