namespace KAVRO.Engine;

/// <summary>
/// All that can be drawn, each with the ball around it, in one row that is quick to search. Only what moved
/// is measured again.
/// </summary>
static class Sight
{
    static Renderer[] things = new Renderer[256];
    static Vector4[] balls = new Vector4[256];
    static readonly List<Renderer> stale = [];
    static int count;
    static int arrivals;

    public static readonly List<Camera> Cameras = [];
    public static readonly List<Sun> Suns = [];

    public static void Add(Renderer thing)
    {
        if (count == things.Length)
        {
            Array.Resize(ref things, count * 2);
            Array.Resize(ref balls, count * 2);
        }
        thing.Place = count;
        thing.Arrival = ++arrivals;
        things[count++] = thing;
        thing.Node.Watched = true;
        MarkStale(thing);
    }

    public static void Remove(Renderer thing)
    {
        var at = thing.Place;
        (things[at], balls[at]) = (things[--count], balls[count]);
        things[at].Place = at;
        things[count] = null!;
        thing.Place = -1;
    }

    public static void Moved(SceneObject it)
    {
        var parts = it.Components; // by number: an enumerator would cost memory each time
        for (var i = 0; i < parts.Count; i++)
            if (parts[i] is Renderer thing)
                MarkStale(thing);
    }

    public static void MarkStale(Renderer thing)
    {
        if (thing.Stale || thing.Place < 0)
            return;
        // where nothing is drawn, nobody else empties the list
        if (stale.Count > 2 * things.Length)
            ForgetGone();
        thing.Stale = true;
        stale.Add(thing);
    }

    /// <summary>Lets go of what left before it was measured.</summary>
    public static void ForgetGone()
    {
        foreach (var thing in stale)
            thing.Stale = thing.Place >= 0;
        stale.RemoveAll(thing => !thing.Stale);
    }

    static void Measure()
    {
        foreach (var thing in stale)
        {
            thing.Stale = false;
            if (thing.Place < 0)
                continue;
            if (thing is MeshRenderer body)
                Holdings.Expect(body);
            ref readonly var world = ref thing.Node.WorldMatrix;
            thing.Canvas = thing.Object.GetAbove<UiCanvas>();
            var box = thing.Bounds;
            balls[thing.Place] = new(Vector3.Transform(box.Centre, world), box.Size.Length() / 2 * Growth(world));
        }
        stale.Clear();
    }

    /// <summary>How much longer a length may become at most.</summary>
    public static float Growth(in Matrix4x4 m) => MathF.Sqrt(MathF.Max(
        m.M11 * m.M11 + m.M12 * m.M12 + m.M13 * m.M13, MathF.Max(
        m.M21 * m.M21 + m.M22 * m.M22 + m.M23 * m.M23,
        m.M31 * m.M31 + m.M32 * m.M32 + m.M33 * m.M33)));

    /// <summary>How far a box reaches from its middle along a way.</summary>
    public static float Reach(in Matrix4x4 m, Box box, Vector3 way)
    {
        var half = box.Size / 2;
        return MathF.Abs(Vector3.Dot(new(m.M11, m.M12, m.M13), way)) * half.X
            + MathF.Abs(Vector3.Dot(new(m.M21, m.M22, m.M23), way)) * half.Y
            + MathF.Abs(Vector3.Dot(new(m.M31, m.M32, m.M33), way)) * half.Z;
    }

    /// <summary>The things whose balls reach inside all planes. A plane's normal points inwards; w is its distance from the origin.</summary>
    public static void Collect(ReadOnlySpan<Vector4> planes, List<(Renderer, Vector4)> into)
    {
        Measure();
        for (var i = 0; i < count; i++)
            if (Inside(balls[i], planes))
                into.Add((things[i], balls[i]));
    }

    static bool Inside(Vector4 ball, ReadOnlySpan<Vector4> planes)
    {
        // the ball's radius stands where a point has its 1, and counts in full beyond every plane
        var centre = ball with { W = 1 };
        foreach (var plane in planes)
            if (Vector4.Dot(plane, centre) < -ball.W)
                return false;
        return true;
    }

    public static bool Sees(Renderer thing)
    {
        if (thing.Place < 0 || !thing.Visible)
            return false;
        Measure();
        Span<Vector4> planes = stackalloc Vector4[6];
        foreach (var camera in Cameras)
            if (camera.Seeing && camera.Draws(thing))
            {
                Planes(camera.ToClip, planes);
                if (Inside(balls[thing.Place], planes))
                    return true;
            }
        return false;
    }

    /// <summary>The six sides of what a view shows, facing inwards.</summary>
    public static void Planes(in Matrix4x4 m, Span<Vector4> into)
    {
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42),
            z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        into[0] = w + x;
        into[1] = w - x;
        into[2] = w + y;
        into[3] = w - y;
        into[4] = w + z;
        into[5] = w - z;
        for (var i = 0; i < 6; i++)
            into[i] /= new Vector3(into[i].X, into[i].Y, into[i].Z).Length();
    }
}
