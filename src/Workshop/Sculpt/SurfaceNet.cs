using System.Runtime.CompilerServices;

namespace KAVRO.Workshop;

/// <summary>
/// Lays a net of squares over the surfaces of shapes. Space is cut into blocks that are worked on side by
/// side; each block looks only at the shapes near it, and empty ones are passed over.
/// </summary>
static class SurfaceNet
{
    const int Side = 8, Row = Side + 1;

    readonly record struct Vertex(Vector3 Place, Vector3 Slope, Four Palette, byte Shade, Four Bones, Four Pulls, bool Buried);

    /// <summary>The lattice over one piece.</summary>
    sealed class Grid(Clay piece, Clay[] others, float cell)
    {
        public readonly Clay Piece = piece;

        /// <summary>What may hide a part of the piece for ever. Bodies that bend keep all.</summary>
        public readonly Clay? Others = others.Length == 0 ? null : Clay.Join(0, others);
        public readonly float Cell = cell;
        public readonly Vector3 Corner = piece.Bounds.Min - new Vector3(cell * 1.37f);
        public readonly int X = Blocks(piece.Bounds.Size.X, cell), Y = Blocks(piece.Bounds.Size.Y, cell), Z = Blocks(piece.Bounds.Size.Z, cell);
        public Block?[] All = [];

        static int Blocks(float size, float cell) => (int)MathF.Ceiling((size / cell + 3) / Side);
    }

    sealed class Block
    {
        public readonly float[] Distances = new float[Row * Row * Row];
        public readonly short[] Cells = new short[Side * Side * Side];
        public readonly List<Vertex> Vertices = [];
        public int First;
    }

    public static MeshData Make(Clay[] pieces, IReadOnlyList<Bone> bones)
    {
        var size = pieces.Select(p => p.Bounds.Max).Aggregate(Vector3.Max) - pieces.Select(p => p.Bounds.Min).Aggregate(Vector3.Min);
        var tall = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var names = new Dictionary<string, int>();
        for (var i = 0; i < bones.Count; i++)
            names[bones[i].Name] = i;
        var shading = Array.FindAll(pieces, p => !p.Bright && !p.Loose);
        var whole = Clay.Join(0, shading.Length > 0 ? shading : pieces);

        var grids = Array.ConvertAll(pieces, piece => new Grid(piece,
            bones.Count > 0 ? [] : Array.FindAll(pieces, p => p != piece && p.Slot == piece.Slot), CellOf(piece, tall)));
        foreach (var grid in grids)
        {
            grid.All = new Block?[grid.X * grid.Y * grid.Z];
            Parallel.For(0, grid.All.Length, i =>
                grid.All[i] = Fill(grid, whole, i % grid.X, i / grid.X % grid.Y, i / grid.X / grid.Y, tall, names));
        }

        var count = 0;
        foreach (var grid in grids)
            foreach (var block in grid.All)
                if (block != null)
                {
                    block.First = count;
                    count += block.Vertices.Count;
                }
        var vertices = new Vertex[count];
        var slots = new List<int>[pieces.Max(p => p.Slot) + 1];
        for (var i = 0; i < slots.Length; i++)
            slots[i] = [];
        foreach (var grid in grids)
        {
            foreach (var block in grid.All)
                block?.Vertices.CopyTo(vertices, block.First);
            Weave(grid, vertices, slots[grid.Piece.Slot]);
        }
        vertices = Used(vertices, slots);
        return new()
        {
            Places = Array.ConvertAll(vertices, v => v.Place),
            Slopes = Array.ConvertAll(vertices, v => v.Slope),
            Palette = Array.ConvertAll(vertices, v => v.Palette),
            Shade = Array.ConvertAll(vertices, v => v.Shade),
            Slots = Array.ConvertAll(slots, s => s.ToArray()),
            Bones = bones.Count == 0 ? [] : Array.ConvertAll(vertices, v => v.Bones),
            Pulls = bones.Count == 0 ? [] : Array.ConvertAll(vertices, v => v.Pulls),
        };
    }

    /// <summary>Leaves out the vertices that no triangle needs.</summary>
    static Vertex[] Used(Vertex[] vertices, List<int>[] slots)
    {
        var moved = new int[vertices.Length];
        var used = new List<Vertex>(vertices.Length);
        foreach (var corners in slots)
            for (var i = 0; i < corners.Count; i++)
            {
                ref var to = ref moved[corners[i]];
                if (to == 0)
                {
                    used.Add(vertices[corners[i]]);
                    to = used.Count;
                }
                corners[i] = to - 1;
            }
        return [.. used];
    }

    /// <summary>Fine enough for the thinnest place, within what the size of the piece asks for and allows.</summary>
    static float CellOf(Clay piece, float tall)
    {
        if (piece.Cell > 0)
            return piece.Cell;
        var size = piece.Bounds.Size;
        var longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var cell = Math.Clamp(piece.Thin * 0.7f, longest / 90, longest / 18);
        // small parts of a large model needn't be as smooth as if they stood alone
        return MathF.Max(cell, MathF.Min(tall / 80, longest / 8));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static Block? Fill(Grid grid, Clay whole, int bx, int by, int bz, float tall, Dictionary<string, int> bones)
    {
        var cell = grid.Cell;
        var corner = grid.Corner + new Vector3(bx, by, bz) * (Side * cell);
        var width = new Vector3(Side * cell);
        var margin = new Vector3(MathF.Max(grid.Piece.Softest, cell * 2));
        var shape = grid.Piece.Near(new(corner - margin, corner + width + margin));
        // some functions tell a little more than the true distance, so a block counts as empty only well away
        if (MathF.Abs(shape.Distance(corner + width / 2)) > width.X * 0.87f * 1.6f)
            return null;

        var block = new Block();
        var d = block.Distances;
        for (int z = 0, i = 0; z < Row; z++)
            for (var y = 0; y < Row; y++)
                for (var x = 0; x < Row; x++, i++)
                    d[i] = shape.Distance(corner + new Vector3(x, y, z) * cell);

        // corner shade: four looks along the slope; what is nearer than it should be takes light away
        var look = Math.Clamp(tall / 30, 0.01f, 0.2f);
        var reach = new Vector3(look * 4 + cell);
        var around = whole.Near(new(corner - reach, corner + width + reach));
        var others = grid.Others?.Near(new(corner - new Vector3(cell), corner + width + new Vector3(cell)));
        Span<float> pulls = stackalloc float[bones.Count];

        for (int z = 0, c = 0; z < Side; z++)
            for (var y = 0; y < Side; y++)
                for (var x = 0; x < Side; x++, c++)
                {
                    block.Cells[c] = -1;
                    if (!Crossing(d, x + Row * (y + Row * z), out var middle))
                        continue;
                    var place = corner + (new Vector3(x, y, z) + middle) * cell;
                    var slope = shape.Slope(place, cell * 0.2f);
                    for (var step = 0; step < 2; step++)
                    {
                        var off = Math.Clamp(shape.Distance(place), -cell, cell);
                        place -= slope * off;
                        slope = shape.Slope(place, cell * 0.2f);
                    }

                    var dark = 0f;
                    for (var i = 1; i <= 4 && !grid.Piece.Bright; i++)
                        dark += MathF.Max(0, look * i - MathF.Max(0, around.Distance(place + slope * (look * i)))) / (look * i) / (1 << i - 1);
                    var shade = 1 - MathF.Min(dark / 1.875f * 0.6f, 0.36f);

                    Four which = default, how = default;
                    if (bones.Count > 0)
                    {
                        pulls.Clear();
                        grid.Piece.PullAt(place, 68 / tall, bones, pulls);
                        (which, how) = Strongest(pulls);
                    }
                    block.Cells[c] = (short)block.Vertices.Count;
                    block.Vertices.Add(new(place, slope, Parts(shape.ColourAt(place, 2.5f / cell)), (byte)(shade * 255), which, how, others?.Distance(place) < -cell));
                }
        return block;
    }

    /// <summary>Finds the middle of the places where the surface cuts the twelve edges of a cell.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static bool Crossing(float[] d, int at, out Vector3 middle)
    {
        middle = default;
        Span<float> corner = stackalloc float[8];
        var inside = 0;
        for (var i = 0; i < 8; i++)
        {
            corner[i] = d[at + (i & 1) + Row * ((i >> 1 & 1) + Row * (i >> 2))];
            if (corner[i] < 0)
                inside++;
        }
        if (inside is 0 or 8)
            return false;
        var cuts = 0;
        for (var axis = 0; axis < 3; axis++)
            for (var i = 0; i < 8; i++)
            {
                var j = i | 1 << axis;
                if (i == j || corner[i] < 0 == corner[j] < 0)
                    continue;
                var point = new Vector3(i & 1, i >> 1 & 1, i >> 2);
                point[axis] = corner[i] / (corner[i] - corner[j]);
                middle += point;
                cuts++;
            }
        middle /= cuts;
        return true;
    }

    /// <summary>Parts of one as parts of 255, the rest going to the largest.</summary>
    static Four Parts(Vector4 parts)
    {
        Span<int> whole = stackalloc int[4];
        int sum = 0, largest = 0;
        for (var i = 0; i < 4; i++)
        {
            whole[i] = (int)(parts[i] * 255);
            sum += whole[i];
            if (parts[i] > parts[largest])
                largest = i;
        }
        whole[largest] += 255 - sum;
        return new((byte)whole[0], (byte)whole[1], (byte)whole[2], (byte)whole[3]);
    }

    static (Four Which, Four How) Strongest(Span<float> pulls)
    {
        Span<int> which = stackalloc int[4];
        var how = Vector4.Zero;
        for (var n = 0; n < 4 && n < pulls.Length; n++)
        {
            var best = 0;
            for (var i = 1; i < pulls.Length; i++)
                if (pulls[i] > pulls[best])
                    best = i;
            which[n] = best;
            how[n] = MathF.Max(pulls[best], 0);
            pulls[best] = -1;
        }
        how /= how.X + how.Y + how.Z + how.W;
        return (new((byte)which[0], (byte)which[1], (byte)which[2], (byte)which[3]), Parts(how));
    }

    /// <summary>Every edge of the lattice that the surface cuts becomes a square between the four cells around it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Weave(Grid grid, Vertex[] vertices, List<int> corners)
    {
        int VertexOf(int x, int y, int z)
        {
            var block = grid.All[x / Side + grid.X * (y / Side + grid.Y * (z / Side))];
            var cell = block == null ? -1 : block.Cells[x % Side + Side * (y % Side + Side * (z % Side))];
            return cell < 0 ? throw new InvalidOperationException("The net has a hole: a shape tells wrong distances.") : block!.First + cell;
        }

        for (var b = 0; b < grid.All.Length; b++)
        {
            if (grid.All[b] is not { Vertices.Count: > 0 } block)
                continue;
            int bx = b % grid.X * Side, by = b / grid.X % grid.Y * Side, bz = b / grid.X / grid.Y * Side;
            for (var z = 0; z < Side; z++)
                for (var y = 0; y < Side; y++)
                    for (var x = 0; x < Side; x++)
                    {
                        var at = x + Row * (y + Row * z);
                        var inside = block.Distances[at] < 0;
                        int X = bx + x, Y = by + y, Z = bz + z;
                        if (inside != block.Distances[at + 1] < 0)
                            Square(VertexOf(X, Y - 1, Z - 1), VertexOf(X, Y, Z - 1), VertexOf(X, Y, Z), VertexOf(X, Y - 1, Z), inside);
                        if (inside != block.Distances[at + Row] < 0)
                            Square(VertexOf(X - 1, Y, Z - 1), VertexOf(X - 1, Y, Z), VertexOf(X, Y, Z), VertexOf(X, Y, Z - 1), inside);
                        if (inside != block.Distances[at + Row * Row] < 0)
                            Square(VertexOf(X - 1, Y - 1, Z), VertexOf(X, Y - 1, Z), VertexOf(X, Y, Z), VertexOf(X - 1, Y, Z), inside);
                    }
        }

        void Square(int a, int b, int c, int d, bool outward)
        {
            if (vertices[a].Buried && vertices[b].Buried && vertices[c].Buried && vertices[d].Buried)
                return;
            if (!outward)
                (b, d) = (d, b);
            // the shorter diagonal bends less
            if (Vector3.DistanceSquared(vertices[a].Place, vertices[c].Place) <= Vector3.DistanceSquared(vertices[b].Place, vertices[d].Place))
                corners.AddRange([a, b, c, a, c, d]);
            else
                corners.AddRange([a, b, d, b, c, d]);
        }
    }
}
