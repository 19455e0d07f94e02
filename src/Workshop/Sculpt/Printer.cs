using System.Runtime.InteropServices;

namespace KAVRO.Workshop;

/// <summary>
/// Tells the vertices of a net where patterns lie on them. Where two triangles see a vertex at different places of a
/// pattern it is doubled.
/// </summary>
static class Printer
{
    /// <summary>Marks of a picture lie so far apart that no triangle of one reaches the next.</summary>
    const float Apart = 64;

    /// <summary>In a picture a mark has a little room around it, for its soft edge.</summary>
    const float Rim = 1.1f;

    const int MostSplits = 8;

    /// <summary>Outside all marks.</summary>
    public static readonly Vector2 Nowhere = new(-Apart / 4);

    /// <summary>Splits triangles until each touches one mark at most, and none bends away under it.</summary>
    public static void Part(List<Vertex> vertices, List<int> indices, Mark[] marks, Func<Vector3, Vertex> vertexAt)
    {
        for (var i = 0; i < MostSplits; i++)
        {
            var edges = new Dictionary<(int, int), float>();
            for (var t = 0; t < indices.Count; t += 3)
                if (Touching(vertices, CollectionsMarshal.AsSpan(indices).Slice(t, 3), marks, out var bends).Count > 1 || bends)
                    edges[Longest(vertices, CollectionsMarshal.AsSpan(indices).Slice(t, 3))] = 0.5f;
            if (edges.Count == 0)
                return;
            Split(vertices, indices, edges, vertexAt);
        }
    }

    /// <summary>Cuts all triangles that cross a plane along it.</summary>
    public static void Cut(List<Vertex> vertices, List<int> indices, Func<Vector3, float> side, Func<Vector3, Vertex> vertexAt)
    {
        const float Close = 0.1f;
        var edges = new Dictionary<(int, int), float>();
        for (var corner = 0; corner < indices.Count; corner++)
        {
            var (a, b) = Edge(indices[corner], indices[corner - corner % 3 + (corner + 1) % 3]);
            var (from, to) = (side(vertices[a].Position), side(vertices[b].Position));
            if (from < 0 != to < 0 && from / (from - to) is > Close and < 1 - Close and var part)
                edges[(a, b)] = part;
        }
        Split(vertices, indices, edges, vertexAt);
    }

    /// <summary>Gives each triangle its place in the pattern: that in the mark which it touches, or none.</summary>
    public static void Lay(List<Vertex> vertices, List<int> indices, Mark[] marks, Func<Vertex, Vector2, Vertex> tell)
    {
        Tell(vertices, indices, tell, triangle => Touching(vertices, triangle, marks, out _) is [var mark, ..]
            ? vertex => marks[mark].Unrolled(vertex.Position, vertex.Normal, out var _) / Rim + new Vector2(marks[mark].Kind * Apart, 0)
            : _ => Nowhere);
    }

    /// <summary>Lays woven cloth over the net. A triangle belongs to the last roll on whose side of the seam it lies.</summary>
    public static void Lay(List<Vertex> vertices, List<int> indices, Roll[] rolls)
    {
        Tell(vertices, indices, (vertex, place) => vertex with { Pattern = place }, triangle =>
        {
            var middle = (vertices[triangle[0]].Position + vertices[triangle[1]].Position + vertices[triangle[2]].Position) / 3;
            var roll = Array.FindLast(rolls, roll => roll.Side(middle) >= 0);
            return vertex => roll.At(vertex.Position, middle);
        });
    }

    delegate Func<Vertex, Vector2> PlaceOf(ReadOnlySpan<int> triangle);

    static void Tell(List<Vertex> vertices, List<int> indices, Func<Vertex, Vector2, Vertex> tell, PlaceOf placeOf)
    {
        var known = new Dictionary<(int, Vector2), int>();
        var count = vertices.Count;
        var isTold = new bool[count];
        for (var t = 0; t < indices.Count; t += 3)
        {
            var place = placeOf(CollectionsMarshal.AsSpan(indices).Slice(t, 3));
            for (var corner = t; corner < t + 3; corner++)
            {
                var vertex = indices[corner];
                var spot = place(vertices[vertex]);
                if (!known.TryGetValue((vertex, spot), out var to))
                {
                    to = isTold[vertex] ? vertices.Count : vertex;
                    var told = tell(vertices[vertex], spot);
                    if (isTold[vertex])
                        vertices.Add(told);
                    else
                        vertices[vertex] = told;
                    isTold[vertex] = true;
                    known[(vertex, spot)] = to;
                }
                indices[corner] = to;
            }
        }
    }

    static List<int> Touching(List<Vertex> vertices, ReadOnlySpan<int> triangle, Mark[] marks, out bool bends)
    {
        bends = false;
        var touching = new List<int>();
        Vertex a = vertices[triangle[0]], b = vertices[triangle[1]], c = vertices[triangle[2]];
        var middle = (a.Position + b.Position + c.Position) / 3;
        var size = MathF.Sqrt(MathF.Max(Vector3.DistanceSquared(middle, a.Position),
            MathF.Max(Vector3.DistanceSquared(middle, b.Position), Vector3.DistanceSquared(middle, c.Position))));
        for (var i = 0; i < marks.Length; i++)
        {
            var reach = size + MathF.Max(marks[i].Radii.X, marks[i].Radii.Y) * Rim;
            if (Vector3.DistanceSquared(middle, marks[i].Place) > reach * reach)
                continue;
            var p = marks[i].Unrolled(a.Position, a.Normal, out var first);
            var q = marks[i].Unrolled(b.Position, b.Normal, out var second);
            var r = marks[i].Unrolled(c.Position, c.Normal, out var third);
            if (!first && !second && !third || FromMiddle(p, q, r) > Rim)
                continue;
            touching.Add(i);
            bends |= !first || !second || !third;
        }
        return touching;
    }

    /// <summary>How far a triangle is from the origin.</summary>
    static float FromMiddle(Vector2 a, Vector2 b, Vector2 c)
    {
        static float Side(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
        static float Away(Vector2 a, Vector2 b) =>
            (a + (b - a) * Math.Clamp(-Vector2.Dot(a, b - a) / MathF.Max((b - a).LengthSquared(), 1e-9f), 0, 1)).Length();
        var (x, y, z) = (Side(a, b), Side(b, c), Side(c, a));
        return x >= 0 && y >= 0 && z >= 0 || x <= 0 && y <= 0 && z <= 0
            ? 0
            : MathF.Min(Away(a, b), MathF.Min(Away(b, c), Away(c, a)));
    }

    static (int, int) Edge(int a, int b) => a < b ? (a, b) : (b, a);

    static (int, int) Longest(List<Vertex> vertices, ReadOnlySpan<int> triangle)
    {
        var best = (triangle[0], triangle[1]);
        var longest = 0f;
        for (var i = 0; i < 3; i++)
        {
            var edge = Edge(triangle[i], triangle[(i + 1) % 3]);
            var length = Vector3.DistanceSquared(vertices[edge.Item1].Position, vertices[edge.Item2].Position);
            if (length > longest)
                (best, longest) = (edge, length);
        }
        return best;
    }

    /// <summary>Puts a vertex on each of the edges, and divides the triangles on both sides of it.</summary>
    static void Split(List<Vertex> vertices, List<int> indices, Dictionary<(int, int), float> edges, Func<Vector3, Vertex> vertexAt)
    {
        var middles = new Dictionary<(int, int), int>();
        foreach (var ((a, b), part) in edges)
        {
            middles[(a, b)] = vertices.Count;
            vertices.Add(vertexAt(Vector3.Lerp(vertices[a].Position, vertices[b].Position, part)));
        }
        for (var t = indices.Count - 3; t >= 0; t -= 3)
            Divide(indices[t], indices[t + 1], indices[t + 2], t);

        void Divide(int a, int b, int c, int at)
        {
            // turned until the first edge is one to split
            for (var i = 0; i < 3; i++, (a, b, c) = (b, c, a))
                if (middles.TryGetValue(Edge(a, b), out var middle))
                {
                    var more = indices.Count;
                    indices.AddRange([middle, b, c]);
                    Divide(a, middle, c, at);
                    Divide(middle, b, c, more);
                    return;
                }
            (indices[at], indices[at + 1], indices[at + 2]) = (a, b, c);
        }
    }
}
