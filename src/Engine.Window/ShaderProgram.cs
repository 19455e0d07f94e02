using System.Runtime.InteropServices;

namespace KAVRO.Engine.Window;

/// <summary>A pair of shaders, and where their settings are.</summary>
sealed unsafe class ShaderProgram
{
    readonly uint name;

    public ShaderProgram(string vertex, string fragment)
    {
        name = Gl.CreateProgram();
        Gl.AttachShader(name, Compile(Gl.VertexShader, vertex));
        Gl.AttachShader(name, Compile(Gl.FragmentShader, fragment));
        Gl.LinkProgram(name);
        int good;
        Gl.GetProgram(name, Gl.Linked, &good);
        if (good == 0)
            throw new InvalidOperationException($"Shaders don't fit together: {Message(Gl.GetProgramInfoLog, name)}");
    }

    public void Use() => Gl.UseProgram(name);

    public int this[string setting]
    {
        get
        {
            var text = Marshal.StringToCoTaskMemUTF8(setting);
            var at = Gl.GetUniformLocation(name, (byte*)text);
            Marshal.FreeCoTaskMem(text);
            return at;
        }
    }

    static uint Compile(uint kind, string code)
    {
        var shader = Gl.CreateShader(kind);
        var text = Marshal.StringToCoTaskMemUTF8("#version 330\n" + code);
        var start = (byte*)text;
        Gl.ShaderSource(shader, 1, &start, null);
        Gl.CompileShader(shader);
        Marshal.FreeCoTaskMem(text);
        int good;
        Gl.GetShader(shader, Gl.Compiled, &good);
        return good != 0 ? shader : throw new InvalidOperationException($"A shader is wrong: {Message(Gl.GetShaderInfoLog, shader)}");
    }

    static string Message(delegate* unmanaged<uint, int, int*, byte*, void> ask, uint name)
    {
        var text = stackalloc byte[4096];
        ask(name, 4096, null, text);
        return Marshal.PtrToStringUTF8((nint)text) ?? "";
    }
}
