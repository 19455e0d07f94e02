using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace KAVRO.Workshop;

/// <summary>
/// Thins a net by edge collapses: a vertex goes into a neighbour when, by quadric error, neither the shape nor what
/// is spread over it (normals, colours, corner shade, bone weights) changes to the eye. The vertices that stay are
/// not moved or mixed, so each still lies on the clay and knows the truth about its place.
/// </summary>
sealed class Decimator
{
    /// <summary>How far each attribute may be off on average, as a part of its range.</summary>
    const float NormalTolerance = 0.16f;
    const float ColourTolerance = 0.045f;
    const float ShadeTolerance = 0.04f;
    const float WeightTolerance = 0.05f;

    /// <summary>On a spot of about this area, in squared tolerances, the eye makes out no shading.</summary>
    const float SmallSpot = 60;

    /// <summary>Cosine of the angle by which a triangle may lean away from the surface at its corners.</summary>
    const float LeastFacing = 0.3f;

    /// <summary>Among collapses that cost nothing the short ones go first, which keeps triangles stout.</summary>
    const float LengthCost = 1e-7f;

    /// <summary>The cheap collapses go first: each sweep allows more than the one before, up to 1.</summary>
    const float FirstLimit = 0.004f;
    const float LimitGrowth = 1.7f;

    const int None = -1;

    struct Node
    {
        /// <summary>In tolerances, so that an error of 1 is just allowed.</summary>
        public Vector3 Position;
        public Vector3 Normal;
        public Quadric Shape;
        public Quadric Look;
        public double Area;

        /// <summary>The first of its triangles' corners; <see cref="nextCorner"/> leads to the others.</summary>
        public int Corner;

        /// <summary>No collapse of it costs less, as long as nothing changes around it.</summary>
        public float LeastCost;

        /// <summary>The last sweep in which it took in a neighbour.</summary>
        public int Sweep;
        public bool OnBorder;
    }

    readonly Node[] nodes;
    readonly List<int> indices;
    readonly int[] nextCorner;

    /// <summary>For each vertex a row of <see cref="channels"/>: its attributes in tolerances, and their summed slopes.</summary>
    readonly float[] attributes;
    readonly Linear[] slopes;
    readonly int channels;

    /// <summary>The far sides of the triangles around the vertex in hand, and around its target.</summary>
    readonly List<(int From, int To)> ring = [];
    readonly List<(int From, int To)> targetRing = [];

    /// <summary>Takes triangles out of <paramref name="indices"/>; vertices that are no longer used stay in their list.</summary>
    /// <param name="tolerance">How far the surface may move on average.</param>
    /// <param name="roughness">By how many times the usual amount shading may be off.</param>
    public static void Thin(List<Vertex> vertices, List<int> indices, float tolerance, float roughness = 1)
    {
        if (indices.Count > 0)
            new Decimator(vertices, indices, tolerance, roughness).Thin();
    }

    Decimator(List<Vertex> vertices, List<int> indices, float tolerance, float roughness)
    {
        this.indices = indices;
        nodes = new Node[vertices.Count];
        for (var i = 0; i < nodes.Length; i++)
        {
            nodes[i].Position = (vertices[i].Position - vertices[0].Position) / tolerance;
            nodes[i].Normal = vertices[i].Normal;
            nodes[i].Corner = None;
        }
        nextCorner = new int[indices.Count];
        for (var corner = 0; corner < indices.Count; corner++)
        {
            nextCorner[corner] = nodes[indices[corner]].Corner;
            nodes[indices[corner]].Corner = corner;
        }

        var varying = Channels(vertices, roughness);
        channels = varying.Length;
        attributes = new float[nodes.Length * channels];
        slopes = new Linear[attributes.Length];
        for (var i = 0; i < attributes.Length; i++)
            attributes[i] = varying[i % channels](vertices[i / channels]);
    }

    /// <summary>The attributes that are not the same all over the piece, each in its tolerances.</summary>
    static Func<Vertex, float>[] Channels(List<Vertex> vertices, float roughness)
    {
        var normalTolerance = NormalTolerance * MathF.Sqrt(roughness);
        var bones = vertices.Max(v => Math.Max(Math.Max(v.Bones.A, v.Bones.B), Math.Max(v.Bones.C, v.Bones.D))) + 1;
        Func<Vertex, float>[] all =
        [
            v => v.Normal.X / normalTolerance,
            v => v.Normal.Y / normalTolerance,
            v => v.Normal.Z / normalTolerance,
            v => v.Shade / 255f / (ShadeTolerance * roughness),
            v => v.Palette.A / 255f / ColourTolerance,
            v => v.Palette.B / 255f / ColourTolerance,
            v => v.Palette.C / 255f / ColourTolerance,
            v => v.Palette.D / 255f / ColourTolerance,
            .. Enumerable.Range(0, bones).Select(bone => (Func<Vertex, float>)(v => v.WeightOf(bone) / WeightTolerance)),
        ];
        return Array.FindAll(all, channel => vertices.Exists(v => channel(v) != channel(vertices[0])));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Thin()
    {
        for (var corner = 0; corner < indices.Count; corner += 3)
            Measure(CollectionsMarshal.AsSpan(indices).Slice(corner, 3));
        for (var vertex = 0; vertex < nodes.Length; vertex++)
            HoldBorder(vertex);

        var limit = FirstLimit;
        for (var sweep = 1; Sweep(sweep, limit) || limit < 1; sweep++)
            limit = Math.Min(limit * LimitGrowth, 1);
        indices.RemoveAll(index => index == None);
    }

    // --- errors

    /// <summary>Tells a triangle's corners its plane, and how each attribute runs over it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Measure(ReadOnlySpan<int> triangle)
    {
        var origin = nodes[triangle[0]].Position;
        var first = nodes[triangle[1]].Position - origin;
        var second = nodes[triangle[2]].Position - origin;
        var across = Vector3.Cross(first, second);
        var area = across.Length() / 2;
        if (area < 1e-6f)
            return;
        var normal = across / (area * 2);
        var towardsFirst = Vector3.Cross(second, normal) / (area * 2);
        var towardsSecond = Vector3.Cross(normal, first) / (area * 2);

        var shape = new Quadric();
        var look = new Quadric();
        shape.Add(Linear.Through(origin, 0, normal), area);
        for (var k = 0; k < channels; k++)
        {
            var value = attributes[triangle[0] * channels + k];
            var gradient = towardsFirst * (attributes[triangle[1] * channels + k] - value)
                + towardsSecond * (attributes[triangle[2] * channels + k] - value);
            var slope = Linear.Through(origin, value, gradient);
            look.Add(slope, area);
            foreach (var vertex in triangle)
                slopes[vertex * channels + k].Add(slope, area);
        }
        foreach (var vertex in triangle)
        {
            nodes[vertex].Shape.Add(shape);
            nodes[vertex].Look.Add(look);
            nodes[vertex].Area += area;
        }
    }

    /// <summary>Where a net ends inside another piece, an upright plane through each edge keeps it from creeping out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void HoldBorder(int vertex)
    {
        ref var node = ref nodes[vertex];
        Gather(vertex, ring);
        foreach (var (from, to) in ring)
            foreach (var neighbour in (ReadOnlySpan<int>)[from, to])
                if (Sides(ring, neighbour) == 1)
                {
                    node.OnBorder = true;
                    var outwards = Vector3.Cross(nodes[neighbour].Position - node.Position, node.Normal);
                    if (outwards != default)
                        node.Shape.Add(Linear.Through(node.Position, 0, Vector3.Normalize(outwards)), node.Area / 4);
                }
    }

    /// <summary>The mean squared error over all that a vertex stands for, if its neighbour stood for it instead.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float Cost(int vertex, int target)
    {
        ref var node = ref nodes[vertex];
        var place = nodes[target].Position;
        var look = node.Look.At(place);
        for (var k = 0; k < channels; k++)
        {
            var value = attributes[target * channels + k];
            look += value * (value * node.Area - 2 * slopes[vertex * channels + k].At(place));
        }
        var error = node.Shape.At(place) / (node.Area + 1e-6) + look / (node.Area + SmallSpot);
        return (float)error + Vector3.DistanceSquared(place, node.Position) * LengthCost;
    }

    // --- collapses

    /// <summary>Says whether anything was collapsed.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    bool Sweep(int sweep, float limit)
    {
        var any = false;
        for (var vertex = 0; vertex < nodes.Length; vertex++)
        {
            ref var node = ref nodes[vertex];
            if (node.LeastCost > limit || node.Sweep == sweep)
                continue;
            Gather(vertex, ring);
            var best = None;
            node.LeastCost = float.MaxValue;
            foreach (var (target, _) in ring)
            {
                var cost = Cost(vertex, target);
                if (cost >= node.LeastCost || cost <= limit && !MayCollapse(vertex, target))
                    continue;
                node.LeastCost = cost;
                best = target;
            }
            if (node.LeastCost > limit)
                continue;
            any = true;
            // one neighbour in a sweep, or a few vertices would swallow all that is flat
            if (nodes[best].Sweep == sweep)
                continue;
            Collapse(vertex, best);
            nodes[best].Sweep = sweep;
        }
        return any;
    }

    /// <summary>No triangle may turn over, and the skin must not be pinched or torn.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    bool MayCollapse(int vertex, int target)
    {
        var shared = Sides(ring, target);
        if (shared != (nodes[vertex].OnBorder ? 1 : 2))
            return false;
        ref var goal = ref nodes[target];
        foreach (var (from, to) in ring)
        {
            if (from == target || to == target)
                continue;
            var facing = Vector3.Normalize(Vector3.Cross(nodes[from].Position - goal.Position, nodes[to].Position - goal.Position));
            var least = Math.Min(
                Vector3.Dot(facing, goal.Normal),
                Math.Min(Vector3.Dot(facing, nodes[from].Normal), Vector3.Dot(facing, nodes[to].Normal)));
            // a triangle without area faces nowhere, and fails as well
            if (!(least > LeastFacing))
                return false;
        }

        // the two may have no neighbours in common but the tips of the triangles between them
        Gather(target, targetRing);
        foreach (var (from, to) in ring)
            foreach (var neighbour in (ReadOnlySpan<int>)[from, to])
                if (Sides(targetRing, neighbour) > 0 && !IsTip(neighbour, target))
                    return false;
        return true;
    }

    bool IsTip(int neighbour, int target)
    {
        foreach (var (from, to) in ring)
            if (from == neighbour && to == target || from == target && to == neighbour)
                return true;
        return false;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Collapse(int vertex, int target)
    {
        ref var node = ref nodes[vertex];
        ref var goal = ref nodes[target];
        while (node.Corner != None)
        {
            var corner = node.Corner;
            node.Corner = nextCorner[corner];
            var triangle = CollectionsMarshal.AsSpan(indices).Slice(corner - corner % 3, 3);
            if (triangle.Contains(target))
                triangle.Fill(None);
            else
            {
                indices[corner] = target;
                nextCorner[corner] = goal.Corner;
                goal.Corner = corner;
            }
        }
        goal.Shape.Add(node.Shape);
        goal.Look.Add(node.Look);
        goal.Area += node.Area;
        for (var k = 0; k < channels; k++)
            slopes[target * channels + k].Add(slopes[vertex * channels + k], 1);
        node.LeastCost = float.MaxValue;
        foreach (var (from, to) in ring)
        {
            nodes[from].LeastCost = 0;
            nodes[to].LeastCost = 0;
        }
    }

    /// <summary>Lists the far sides of a vertex's triangles, and forgets the triangles that are gone.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Gather(int vertex, List<(int, int)> into)
    {
        into.Clear();
        ref var link = ref nodes[vertex].Corner;
        while (link != None)
        {
            var corner = link;
            if (indices[corner] == None)
            {
                link = nextCorner[corner];
                continue;
            }
            var first = corner - corner % 3;
            into.Add((indices[first + (corner + 1) % 3], indices[first + (corner + 2) % 3]));
            link = ref nextCorner[corner];
        }
    }

    /// <summary>How many of a ring's triangles lie along the edge to a neighbour: two, or one on a border.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static int Sides(List<(int From, int To)> ring, int neighbour)
    {
        var count = 0;
        foreach (var (from, to) in CollectionsMarshal.AsSpan(ring))
            if (from == neighbour || to == neighbour)
                count++;
        return count;
    }
}
