/*
 * Draws a mesh a second time with a decal's own shader code, blended over what is there. BeginView
 * must come before the Draw calls of a view, since they all use the matrix and sun direction it
 * keeps. Draw builds a decal's program at its first use and finds it by name afterwards.
 */
namespace KAVRO.Engine.Window;

/// <summary>Lays decals over what is drawn. Each has a program of its own, so that other surfaces don't pay for it.</summary>
sealed unsafe class DecalPainter
{
    /// <summary>
    /// A skinned corner is placed by its four bones instead of toWorld. Going back through
    /// fromWorld gives paint the posed position in the mesh's own space. The lift grows with the
    /// length of the place's z axis: at scale 2 it is 0.14.
    /// </summary>
    static readonly string vertex = $$"""
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 5) in vec4 bone;
        layout(location = 6) in vec4 weight;
        uniform mat4 toClip, toWorld, fromWorld;
        uniform mat4 bones[{{Shaders.MostBones}}];
        uniform float skinned;
        out vec3 ownPosition, worldNormal;
        const float lift = 0.07;
        void main()
        {
            mat4 bent = toWorld;
            if (skinned > 0.5)
            {
                ivec4 b = ivec4(bone * 255.0 + 0.5);
                bent = bones[b.x] * weight.x + bones[b.y] * weight.y + bones[b.z] * weight.z + bones[b.w] * weight.w;
            }
            vec4 at = bent * vec4(position, 1);
            ownPosition = (fromWorld * at).xyz;
            worldNormal = mat3(bent) * normal;
            // only its depth is lifted off the skin, so it stays in its place from every side
            vec3 away = normalize(vec3(toClip[0][2], toClip[1][2], toClip[2][2]));
            vec4 lifted = toClip * (at - vec4(away * lift * length(toWorld[2].xyz), 0));
            gl_Position = toClip * at;
            gl_Position.z = lifted.z / lifted.w * gl_Position.w;
        }
        """;

    /// <summary>
    /// The decal's code must define paint, taking a vec3 and returning a vec4, and may read the
    /// uniforms declared above it. Shading dims the colour to 0.9 at most and leaves alpha alone.
    /// </summary>
    static string Fragment(Decal decal) => $$"""
        in vec3 ownPosition, worldNormal;
        uniform vec4 colours[4];
        uniform vec3 dials[{{Decal.MostDials}}];
        uniform vec3 toSun;
        out vec4 colour;
        {{decal.Code}}
        void main()
        {
            colour = paint(ownPosition);
            colour.rgb *= mix(0.9, 1.0, smoothstep(-0.5, 0.6, dot(normalize(worldNormal), toSun)));
        }
        """;

    readonly Dictionary<string, ShaderProgram> programs = [];
    Matrix4x4 toClip;
    Vector3 toSun;

    public void BeginView(in Matrix4x4 shown, in Light light)
    {
        toClip = shown;
        toSun = -light.Way;
    }

    public void Draw(DeviceMesh mesh, Material material, Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones,
        ReadOnlySpan<Vector3> dials)
    {
        // A place without an inverse, such as one scaled to zero, draws nothing.
        if (material.Decal is not { } decal || !Matrix4x4.Invert(place, out var back))
            return;
        // The name alone is the key, so decals with different code need different names.
        if (!programs.TryGetValue(decal.Name, out var program))
            program = programs[decal.Name] = new(vertex, Fragment(decal), title: $"decal {decal.Name}");
        program.Use();

        Set(program["toClip"], [toClip]);
        Set(program["toWorld"], [place]);
        Set(program["fromWorld"], [back]);
        // Bones beyond the shader's array are cut off.
        Set(program["bones"], bones[..Math.Min(bones.Length, Shaders.MostBones)]);
        Set(program["toSun"], [toSun]);
        Set(program["dials"], dials);
        var skinned = bones.Length > 0 && mesh.IsSkinned ? 1f : 0;
        Gl.Uniform1(program["skinned"], 1, &skinned);
        var palette = stackalloc Vector4[4];
        // A short palette repeats its last colour: two colours fill the four places as 0, 1, 1, 1.
        // It needs at least one.
        for (var i = 0; i < 4; i++)
            palette[i] = material.Palette[Math.Min(i, material.Palette.Length - 1)].ToVector();
        Gl.Uniform4(program["colours"], 4, (float*)palette);

        Gl.Enable(Gl.DepthTest);
        // Nearer surfaces still hide the decal, but it leaves no depth of its own.
        Gl.DepthMask(0);
        Gl.Enable(Gl.Blend);
        // A mirroring place has a negative determinant and turns the triangles' winding round, so
        // the front side is swapped with it.
        Gl.FrontFace(place.GetDeterminant() < 0 ? Gl.CounterClockwise : Gl.Clockwise);
        Gl.BindVertexArray(mesh.Arrays);
        // Only the first slot is covered. The offset is in bytes, four for each index.
        foreach (var part in mesh.Slots[0])
            Gl.DrawElements(Gl.Triangles, part.Count, Gl.UnsignedInt, part.Start * 4);
    }

    static void Set(int at, ReadOnlySpan<Matrix4x4> values)
    {
        // Sent untransposed: the rows in memory become the shader's columns, which suits its
        // matrix-times-vector order.
        fixed (Matrix4x4* first = values)
            Gl.UniformMatrix(at, values.Length, 0, (float*)first);
    }

    static void Set(int at, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values)
            Gl.Uniform3(at, values.Length, (float*)first);
    }
}
