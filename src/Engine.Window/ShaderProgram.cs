/*
 * Compiles a vertex and a fragment shader, links them, and throws with the driver's message if
 * either step fails. Unless a title is given, errors quote the expression the caller passed as the
 * fragment shader. The indexer finds a uniform's place by its name and remembers it, and Use makes
 * the program current.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace KAVRO.Engine.Window;

/// <summary>A pair of shaders, and where their settings are.</summary>
sealed unsafe class ShaderProgram
{
    readonly uint name;
    readonly Dictionary<string, int> places = [];

    /// <param name="title">What errors call it.</param>
    public ShaderProgram(string vertex, string fragment, [CallerArgumentExpression(nameof(fragment))] string title = "")
    {
        name = Gl.CreateProgram();
        Gl.AttachShader(name, Compile(Gl.VertexShader, vertex, title));
        Gl.AttachShader(name, Compile(Gl.FragmentShader, fragment, title));
        Gl.LinkProgram(name);
        int good;
        Gl.GetProgram(name, Gl.Linked, &good);
        if (good == 0)
            throw new InvalidOperationException($"The shaders of {title} don't fit together: {Message(Gl.GetProgramInfoLog, name)}");
    }

    public void Use() => Gl.UseProgram(name);

    /// <summary>The place of a setting. The card is asked once for each.</summary>
    public int this[string setting] => places.TryGetValue(setting, out var at) ? at : places[setting] = Find(setting);

    /// <summary>
    /// OpenGL answers -1 for a name that the linked program doesn't use. That answer is remembered
    /// like a real place, and setting a uniform at -1 does nothing.
    /// </summary>
    int Find(string setting)
    {
        var text = Marshal.StringToCoTaskMemUTF8(setting);
        var at = Gl.GetUniformLocation(name, (byte*)text);
        Marshal.FreeCoTaskMem(text);
        return at;
    }

    static uint Compile(uint kind, string code, string title)
    {
        var shader = Gl.CreateShader(kind);
        var text = Marshal.StringToCoTaskMemUTF8("#version 330\n" + code);
        var start = (byte*)text;
        Gl.ShaderSource(shader, 1, &start, null);
        Gl.CompileShader(shader);
        // ShaderSource has copied the text by now. Freeing it before the check covers the path
        // that throws too.
        Marshal.FreeCoTaskMem(text);
        int good;
        Gl.GetShader(shader, Gl.Compiled, &good);
        if (good != 0)
            return shader;
        var part = kind == Gl.VertexShader ? "vertex" : "fragment";
        throw new InvalidOperationException($"The {part} shader of {title} is wrong: {Message(Gl.GetShaderInfoLog, shader)}");
    }

    /// <summary>
    /// Shaders and programs have log functions of the same shape, so one method serves both. Longer
    /// messages are cut to fit the 4096 bytes, closing zero included.
    /// </summary>
    static string Message(delegate* unmanaged<uint, int, int*, byte*, void> ask, uint name)
    {
        var text = stackalloc byte[4096];
        ask(name, 4096, null, text);
        return Marshal.PtrToStringUTF8((nint)text) ?? "";
    }
}
