/*
 * Swings the vertices of a mesh along a sine each frame and turns its object towards
 * windDirection. The first frame that finds a mesh gives the renderer one of its own, so the
 * shared one isn't rippled. From then on each frame derives the positions from the resting ones,
 * rebuilds the normals and hands both over with Change.
 */
namespace KAVRO.Framework;

/// <summary>Lets the mesh on its object ripple like cloth, and turns it into the wind.</summary>
public sealed class FlagWave : Component
{
    public float speed = 1;
    public int windDirection;
    public int globalScale = 20;
    public bool randomizeAtStart;

    /// <summary>How far a vertex swings along each axis.</summary>
    public float scaleX = 0.01f;
    public float scaleY = 0.01f;
    public float scaleZ = 0.02f;

    public bool waveX = true;
    public bool waveY = true;
    public bool waveZ = true;

    /// <summary>A flag that is part of the fixed scenery doesn't move.</summary>
    public bool isStatic;

    Mesh? mesh;
    MeshData? cloth;
    Vector3[] baseHeight = [];

    protected override void OnStart()
    {
        if (randomizeAtStart)
        {
            globalScale -= Chance.Int(0, globalScale / 2);
            speed += Chance.Real(-0.25f * speed, 0.25f * speed);
        }
        Node.LocalEuler = Node.LocalEuler with { Y = windDirection };
    }

    protected override void OnFrame()
    {
        if (isStatic || Get<MeshRenderer>() is not { Mesh: { } shared } renderer)
            return;
        Node.LocalEuler = Node.LocalEuler with { Y = float.Lerp(Node.LocalEuler.Y, windDirection, Clock.Delta) };
        if (mesh == null || cloth == null)
        {
            cloth = shared.MakeNow();
            // A copy of the rest pose: each offset is added to this and not to the last frame's
            // positions, or the swings would pile up.
            baseHeight = [.. cloth.Positions];
            renderer.Mesh = mesh = new(shared.Name, shared.Bounds, shared.MakeNow) { Slots = shared.Slots };
        }
        var swing = new Vector3(waveX ? scaleX : 0, waveY ? scaleY : 0, waveZ ? scaleZ : 0);
        for (var i = 0; i < baseHeight.Length; i++)
        {
            var rest = baseHeight[i];
            // At globalScale 20, vertices whose coordinate sums differ by 2π/20, about 0.31, swing
            // in step; a larger scale gives shorter ripples.
            cloth.Positions[i] = rest + swing * MathF.Sin((float)Clock.Now * speed + (rest.X + rest.Y + rest.Z) * globalScale);
        }
        RecalculateNormals(cloth);
        mesh.Change(cloth);
    }

    static void RecalculateNormals(MeshData data)
    {
        var normals = data.Normals;
        var places = data.Positions;
        Array.Clear(normals);
        foreach (var slot in data.Slots)
            for (var i = 0; i < slot.Length; i += 3)
            {
                // Not normalized here: its length is twice the triangle's area, so larger
                // triangles weigh more at a shared vertex.
                var normal = Vector3.Cross(places[slot[i + 1]] - places[slot[i]], places[slot[i + 2]] - places[slot[i]]);
                foreach (var vertex in slot.AsSpan(i, 3))
                    normals[vertex] += normal;
            }
        // A zero sum, as for a vertex in no triangle, has no direction and would normalize to NaN.
        foreach (ref var normal in normals.AsSpan())
            normal = normal == default ? Vector3.UnitY : Vector3.Normalize(normal);
    }
}
