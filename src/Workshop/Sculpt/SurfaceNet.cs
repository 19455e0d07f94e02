using System.Runtime.CompilerServices;

namespace KAVRO.Workshop;

/// <summary>
/// Lays a net of squares over the surfaces of shapes. Space is cut into blocks that are worked on side by
/// side; each block looks only at the shapes near it, and empty ones are passed over. Plain bricks need no
/// search: their net is known. Then each net is thinned (<see cref="Decimator"/>).
/// </summary>
sealed class SurfaceNet
{
    const int Side = 8;
    const int Row = Side + 1;

    /// <summary>
    /// How far thinning may move a surface: as a part of the size that details are measured by, and, so that small
    /// pieces stay round, of the piece's own.
    /// </summary>
    const float ModelTolerance = 1f / 400;
    const float PieceTolerance = 1f / 50;

    readonly Clay[] pieces;
    readonly IReadOnlyList<Bone> bones;
    readonly Dictionary<string, int> boneNames = [];

    /// <summary>All that can take light from its neighbours.</summary>
    readonly Clay shading;

    /// <summary>The longest side of the whole model, and how far apart the looks for corner shade are.</summary>
    readonly float tall;
    readonly float look;

    readonly float coarseness;
    readonly Vector3[] eyes;

    SurfaceNet(Clay[] pieces, IReadOnlyList<Bone> bones, float tall, float coarseness, Vector3[] eyes)
    {
        this.eyes = eyes;
        this.coarseness = coarseness;
        this.pieces = pieces;
        this.bones = bones;
        var size = pieces.Select(p => p.Bounds.Max).Aggregate(Vector3.Max) - pieces.Select(p => p.Bounds.Min).Aggregate(Vector3.Min);
        this.tall = tall = tall > 0 ? tall : MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        look = Math.Clamp(tall / 30, 0.01f, 0.2f);
        for (var i = 0; i < bones.Count; i++)
            boneNames[bones[i].Name] = i;
        var solid = Array.FindAll(pieces, p => !p.Bright && !p.Loose);
        shading = Clay.Join(0, solid.Length > 0 ? solid : pieces);
    }

    /// <param name="tall">The size that details are measured by; 0 for that of the whole.</param>
    public static MeshData Make(Clay[] pieces, IReadOnlyList<Bone> bones, float tall, float coarseness, Vector3[] eyes) =>
        new SurfaceNet([.. pieces.SelectMany(p => p.Pieces)], bones, tall, coarseness, eyes).Make();

    MeshData Make()
    {
        var skins = new (List<Vertex> Vertices, List<int> Indices)[pieces.Length];
        Parallel.For(0, pieces.Length, i => skins[i] = Skin(pieces[i]));
        var vertices = new List<Vertex>();
        var slots = new List<int>[pieces.Max(p => p.Slot) + 1];
        for (var i = 0; i < slots.Length; i++)
            slots[i] = [];
        for (var i = 0; i < pieces.Length; i++)
        {
            slots[pieces[i].Slot].AddRange(skins[i].Indices.Select(index => index + vertices.Count));
            vertices.AddRange(skins[i].Vertices);
        }
        Vertex[] used = [.. vertices];
        return new()
        {
            Positions = Array.ConvertAll(used, v => v.Position),
            Normals = Array.ConvertAll(used, v => v.Normal),
            Palette = Array.ConvertAll(used, v => v.Palette),
            Shade = Array.ConvertAll(used, v => v.Shade),
            Slots = Array.ConvertAll(slots, s => s.ToArray()),
            Bones = bones.Count == 0 ? [] : Array.ConvertAll(used, v => v.Bones),
            Weights = bones.Count == 0 ? [] : Array.ConvertAll(used, v => v.Weights),
            Pattern = Array.Exists(pieces, p => p.IsPrinted) ? Array.ConvertAll(used, v => v.Pattern) : [],
            OtherPattern = Array.Exists(pieces, p => p.OtherPattern != null) ? Array.ConvertAll(used, v => v.OtherPattern) : [],
        };
    }

    (List<Vertex> Vertices, List<int> Indices) Skin(Clay piece)
    {
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        if (piece.Brick != null)
            Lay(piece, vertices, indices);
        else
            Search(piece, vertices, indices);
        var pattern = piece.Pattern?.Strew(vertices);
        var otherPattern = piece.OtherPattern?.Strew(vertices);
        var coarseness = this.coarseness / piece.Closeness;
        var tolerance = MathF.Min(tall * ModelTolerance, piece.Bounds.Size.Length() * PieceTolerance) * coarseness;
        if (tolerance > 0)
            Decimator.Thin(vertices, indices, tolerance, roughness: MathF.Max(1, coarseness * 0.9f));
        Print(piece, vertices, indices, pattern, otherPattern);
        indices.TrimExcess();
        return (Used(vertices, indices), indices);
    }

    void Print(Clay piece, List<Vertex> vertices, List<int> indices, Mark[]? pattern, Mark[]? otherPattern)
    {
        var around = Around(piece);
        Vertex On(Vector3 place) => VertexAt(place, piece, around, null, look, look);
        // all cuts come first: afterwards neighbours may have vertices of their own
        foreach (var marks in new[] { pattern, otherPattern })
            if (marks != null)
                Printer.Part(vertices, indices, marks, On);
        foreach (var roll in piece.Rolls)
            if (roll.Seam != null)
                Printer.Cut(vertices, indices, roll.Side, On);
        if (pattern != null)
            Printer.Lay(vertices, indices, pattern, (vertex, place) => vertex with { Pattern = place });
        if (otherPattern != null)
            Printer.Lay(vertices, indices, otherPattern, (vertex, place) => vertex with { OtherPattern = place });
        if (piece.Rolls.Length > 0)
            Printer.Lay(vertices, indices, piece.Rolls);
    }

    /// <summary>Leaves out the vertices that no triangle needs.</summary>
    static List<Vertex> Used(List<Vertex> vertices, List<int> indices)
    {
        var moved = new int[vertices.Count];
        var used = new List<Vertex>();
        for (var i = 0; i < indices.Count; i++)
        {
            ref var to = ref moved[indices[i]];
            if (to == 0)
            {
                used.Add(vertices[indices[i]]);
                to = used.Count;
            }
            indices[i] = to - 1;
        }
        return used;
    }

    /// <summary>What may hide a part of the piece for ever. Bodies that bend keep all.</summary>
    Clay? OthersOf(Clay piece)
    {
        var others = bones.Count > 0 ? [] : Array.FindAll(pieces, p => p != piece && (p.Slot == piece.Slot || eyes.Length > 0) && p.Touches(piece.Bounds));
        return others.Length == 0 ? null : Clay.Join(0, others);
    }

    /// <summary>All that can take light from the piece.</summary>
    Clay Around(Clay piece) => shading.Near(new(piece.Bounds.Min - new Vector3(look * 5), piece.Bounds.Max + new Vector3(look * 5)));

    /// <summary>Finds the surface next to a point, and all that a vertex there must know.</summary>
    /// <param name="piece">As far as it matters here, like the two after it.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Vertex VertexAt(Vector3 place, Clay piece, Clay around, Clay? others, float cell, float leap)
    {
        var normal = piece.Normal(place, cell * 0.2f);
        for (var step = 0; step < 8; step++)
        {
            var off = Math.Clamp(piece.Distance(place), -leap, leap);
            place -= normal * off;
            normal = piece.Normal(place, cell * 0.2f);
            if (MathF.Abs(off) < cell * 0.02f)
                break;
        }

        var crease = piece.Bright ? 1 : ShadeAt(place, normal, around);
        var shade = crease;
        if (!piece.Bright && around.HasBrightParts)
        {
            var standsOut = Math.Clamp(piece.WithoutBrightParts.Distance(place) / look * 8, 0, 1);
            shade = float.Lerp(ShadeAt(place, normal, around.WithoutBrightParts), 1, standsOut);
        }

        Four which = default, how = default;
        if (bones.Count > 0)
        {
            Span<float> weights = stackalloc float[bones.Count];
            weights.Clear();
            piece.WeightsAt(place, 68 / tall, boneNames, weights);
            (which, how) = Strongest(weights);
        }
        var hidden = others?.Distance(place) < -cell * (eyes.Length > 0 ? 0.7f : 2) || FacesAway(place, normal);
        return new(place, normal, Parts(piece.ColourAt(place, 2.5f / cell)), (byte)(shade * 255), which, how, hidden)
        {
            Crease = (byte)(crease * 255),
        };
    }

    /// <summary>Corner shade by four looks along the normal: what is nearer than it should be takes light away.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    float ShadeAt(Vector3 place, Vector3 normal, Clay around)
    {
        var dark = 0f;
        for (var i = 1; i <= 4; i++)
            dark += MathF.Max(0, look * i - MathF.Max(0, around.Distance(place + normal * (look * i)))) / (look * i) / (1 << i - 1);
        return 1 - MathF.Min(dark / 1.875f * 0.6f, 0.36f);
    }

    bool FacesAway(Vector3 place, Vector3 normal)
    {
        foreach (var eye in eyes)
            if (Vector3.Dot(eye - place, normal) > 0)
                return false;
        return eyes.Length > 0;
    }

    static bool Buried(List<Vertex> vertices, int a, int b, int c, int d) =>
        vertices[a].Buried && vertices[b].Buried && vertices[c].Buried && vertices[d].Buried;

    static void Square(List<Vertex> vertices, List<int> indices, int a, int b, int c, int d, bool outward)
    {
        if (!outward)
            (b, d) = (d, b);
        // the shorter diagonal bends less
        if (Vector3.DistanceSquared(vertices[a].Position, vertices[c].Position) <= Vector3.DistanceSquared(vertices[b].Position, vertices[d].Position))
            indices.AddRange([a, b, c, a, c, d]);
        else
            indices.AddRange([a, b, d, b, c, d]);
    }

    // --- bricks

    /// <summary>Lays lines over the six sides: close together on the round edges, far apart on the flat middle.</summary>
    void Lay(Clay piece, List<Vertex> vertices, List<int> indices)
    {
        var (half, round, place) = piece.Brick!.Value;
        var core = half - new Vector3(round);
        float[][] lines = [Lines(core.X, round), Lines(core.Y, round), Lines(core.Z, round)];
        var first = new Dictionary<(int, int, int), int>();
        var (others, around) = (OthersOf(piece), Around(piece));
        var cell = MathF.Min(round * 0.5f, look);

        int VertexOf(int x, int y, int z)
        {
            if (first.TryGetValue((x, y, z), out var known))
                return known;
            var on = new Vector3(lines[0][x], lines[1][y], lines[2][z]);
            var inner = Vector3.Clamp(on, -core, core);
            vertices.Add(VertexAt(place(inner + Vector3.Normalize(on - inner) * round), piece, around, others, cell, piece.Thin));
            return first[(x, y, z)] = vertices.Count - 1;
        }

        var mirrored = Vector3.Dot(place(Vector3.UnitX) - place(default),
            Vector3.Cross(place(Vector3.UnitY) - place(default), place(Vector3.UnitZ) - place(default))) < 0;
        for (var axis = 0; axis < 3; axis++)
        {
            int u = (axis + 1) % 3, v = (axis + 2) % 3;
            foreach (var end in new[] { 0, lines[axis].Length - 1 })
                for (var i = 0; i + 1 < lines[u].Length; i++)
                    for (var j = 0; j + 1 < lines[v].Length; j++)
                    {
                        int Corner(int i, int j)
                        {
                            Span<int> at = [0, 0, 0];
                            at[axis] = end;
                            at[u] = i;
                            at[v] = j;
                            return VertexOf(at[0], at[1], at[2]);
                        }
                        int a = Corner(i, j), b = Corner(i + 1, j), c = Corner(i + 1, j + 1), d = Corner(i, j + 1);
                        // two ends may be hidden while the middle shows
                        if (!Buried(vertices, a, b, c, d) || !(others?.Distance((vertices[a].Position + vertices[c].Position) / 2) <= -cell * 2))
                            Square(vertices, indices, a, b, c, d, end > 0 != mirrored);
                    }
        }
    }

    float[] Lines(float core, float round)
    {
        // seen from the edge of the flat part these divide a quarter turn into six
        float[] edge = [round, round * 0.577f, round * 0.268f];
        var flat = core < 1e-4f ? 0 : (int)MathF.Ceiling(core * 2 / (look * 3));
        return
        [
            .. edge.Select(e => -core - e),
            .. Enumerable.Range(0, flat + 1).Select(i => flat == 0 ? 0 : core * (2f * i / flat - 1)),
            .. edge.Reverse().Select(e => core + e),
        ];
    }

    // --- all other shapes

    /// <summary>The lattice over one piece.</summary>
    sealed class Grid(Box box, float cell)
    {
        public readonly float Cell = cell;
        public readonly Vector3 Corner = box.Min - new Vector3(cell * 1.37f);
        public readonly int X = Blocks(box.Size.X, cell);
        public readonly int Y = Blocks(box.Size.Y, cell);
        public readonly int Z = Blocks(box.Size.Z, cell);
        public Block?[] All = [];

        /// <summary>Clay reaches the lattice's outer points, where no net can be woven round it.</summary>
        public bool Overflows;

        public bool IsOuter(Vector3 point) =>
            point.X * point.Y * point.Z == 0 || point.X == X * Side || point.Y == Y * Side || point.Z == Z * Side;

        static int Blocks(float size, float cell) => (int)MathF.Ceiling((size / cell + 3) / Side);
    }

    sealed class Block
    {
        public readonly float[] Distances = new float[Row * Row * Row];
        public readonly short[] Cells = new short[Side * Side * Side];
        public readonly List<Vertex> Vertices = [];
        public int First;
    }

    void Search(Clay piece, List<Vertex> vertices, List<int> indices)
    {
        var grid = Sample(piece, margin: 0);
        // where many shapes melt together, or a joined one was squeezed, clay swells beyond its bounds
        for (var margin = grid.Cell * 2; grid.Overflows; margin *= 2)
            grid = margin < piece.Bounds.Size.Length() + piece.Softest
                ? Sample(piece, margin)
                : throw new InvalidOperationException($"The shape at {piece.Bounds.Centre} reaches far beyond its bounds.");
        foreach (var block in grid.All)
            if (block != null)
            {
                block.First = vertices.Count;
                vertices.AddRange(block.Vertices);
            }
        Weave(grid, vertices, indices);
    }

    Grid Sample(Clay piece, float margin)
    {
        var more = new Vector3(margin);
        var grid = new Grid(new(piece.Bounds.Min - more, piece.Bounds.Max + more), CellOf(piece));
        var others = OthersOf(piece);
        var around = Around(piece);
        grid.All = new Block?[grid.X * grid.Y * grid.Z];
        Parallel.For(0, grid.All.Length, i =>
            grid.All[i] = Fill(grid, piece, others, around, new Vector3(i % grid.X, i / grid.X % grid.Y, i / grid.X / grid.Y)));
        return grid;
    }

    /// <summary>Fine enough for the thinnest place, within what the size of the piece asks for and allows.</summary>
    float CellOf(Clay piece)
    {
        if (piece.Cell > 0)
            return piece.Cell;
        var size = piece.Bounds.Size;
        var longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var cell = Math.Clamp(piece.Thin * 0.6f, longest / 90, longest / 18);
        // small parts of a large model needn't be as smooth as if they stood alone
        return MathF.Max(cell, MathF.Min(tall / 80, longest / 8));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Block? Fill(Grid grid, Clay piece, Clay? others, Clay around, Vector3 at)
    {
        var cell = grid.Cell;
        // neighbours must find the same number for a point that they share, to the last bit
        Vector3 Point(float x, float y, float z) => grid.Corner + (at * Side + new Vector3(x, y, z)) * cell;
        var corner = Point(0, 0, 0);
        var width = new Vector3(Side * cell);
        Box Within(float reach) => new(corner - new Vector3(reach), corner + width + new Vector3(reach));

        // bones pull from further away than clay melts
        piece = piece.Near(Within(MathF.Max(piece.Softest, MathF.Max(cell * 2, bones.Count > 0 ? tall * 0.09f : 0))));
        // flat eggs tell up to twice the true distance, so a block counts as empty only well away
        if (MathF.Abs(piece.Distance(corner + width / 2)) > width.X * 0.87f * 2.2f)
            return null;

        var block = new Block();
        var d = block.Distances;
        for (int z = 0, i = 0; z < Row; z++)
            for (var y = 0; y < Row; y++)
                for (var x = 0; x < Row; x++, i++)
                {
                    d[i] = piece.Distance(Point(x, y, z));
                    if (d[i] < 0 && grid.IsOuter(at * Side + new Vector3(x, y, z)))
                        grid.Overflows = true;
                }

        around = around.Near(Within(look * 4 + cell));
        others = others?.Near(Within(cell));
        for (int z = 0, c = 0; z < Side; z++)
            for (var y = 0; y < Side; y++)
                for (var x = 0; x < Side; x++, c++)
                {
                    block.Cells[c] = -1;
                    if (!Crossing(d, x + Row * (y + Row * z), out var middle))
                        continue;
                    block.Cells[c] = (short)block.Vertices.Count;
                    block.Vertices.Add(VertexAt(Point(x + middle.X, y + middle.Y, z + middle.Z), piece, around, others, cell, cell));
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

    static (Four Which, Four How) Strongest(Span<float> weights)
    {
        Span<int> which = stackalloc int[4];
        var how = Vector4.Zero;
        for (var n = 0; n < 4 && n < weights.Length; n++)
        {
            var best = 0;
            for (var i = 1; i < weights.Length; i++)
                if (weights[i] > weights[best])
                    best = i;
            which[n] = best;
            how[n] = MathF.Max(weights[best], 0);
            weights[best] = -1;
        }
        how /= how.X + how.Y + how.Z + how.W;
        return (new((byte)which[0], (byte)which[1], (byte)which[2], (byte)which[3]), Parts(how));
    }

    /// <summary>Every edge of the lattice that the surface cuts becomes a square between the four cells around it.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Weave(Grid grid, List<Vertex> vertices, List<int> indices)
    {
        int VertexOf(int x, int y, int z)
        {
            var block = grid.All[x / Side + grid.X * (y / Side + grid.Y * (z / Side))];
            var cell = block == null ? -1 : block.Cells[x % Side + Side * (y % Side + Side * (z % Side))];
            return cell < 0 ? throw new InvalidOperationException($"The net has a hole at {grid.Corner + new Vector3(x, y, z) * grid.Cell}: a shape tells wrong distances, or is thinner than the net.") : block!.First + cell;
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
                            Weld(VertexOf(X, Y - 1, Z - 1), VertexOf(X, Y, Z - 1), VertexOf(X, Y, Z), VertexOf(X, Y - 1, Z), inside);
                        if (inside != block.Distances[at + Row] < 0)
                            Weld(VertexOf(X - 1, Y, Z - 1), VertexOf(X - 1, Y, Z), VertexOf(X, Y, Z), VertexOf(X, Y, Z - 1), inside);
                        if (inside != block.Distances[at + Row * Row] < 0)
                            Weld(VertexOf(X - 1, Y - 1, Z), VertexOf(X, Y - 1, Z), VertexOf(X, Y, Z), VertexOf(X - 1, Y, Z), inside);
                    }
        }

        void Weld(int a, int b, int c, int d, bool outward)
        {
            if (!Buried(vertices, a, b, c, d))
                Square(vertices, indices, a, b, c, d, outward);
        }
    }
}
