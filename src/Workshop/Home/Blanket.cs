namespace KAVRO.Workshop;

/// <summary>
/// The blanket of a bed. It lies folded at the foot, and is drawn from there over whoever sleeps: cloth that follows
/// the body under it. All is told from the middle of the bed, whose pillow lies at -x.
/// </summary>
public sealed class Blanket
{
    /// <summary>The top of the spread, on which it lies, and how thick it is.</summary>
    const float Spread = 2.04f;
    const float Thick = 0.09f;

    /// <summary>Its near edge at the foot, and how far up the bed the other one comes.</summary>
    const float Foot = 4.22f;
    const float Folded = 3.25f;
    const float Drawn = -0.5f;
    const float HalfWidth = 2.62f;

    /// <summary>How high it is heaped up where it is folded.</summary>
    const float Heap = 0.5f;

    /// <summary>Width over which hills melt into each other and into the bed.</summary>
    const float Soft = 0.65f;

    /// <summary>How much wider than the body under it the foot of a hill is.</summary>
    const float Flare = 1.4f;

    /// <summary>The rolled hem: how far each row lies behind the edge, and how far above the cloth.</summary>
    static readonly (float Behind, float Above)[] hem =
        [(0.1f, -0.16f), (0.01f, -0.07f), (0, 0.02f), (0.06f, 0.08f), (0.16f, 0.08f), (0.23f, 0.02f)];

    const float HemSlope = 0.5f;

    const int Rows = 40;
    const int Columns = 29;

    readonly MeshData cloth;
    readonly List<(Vector3 Place, float Radius)> under = [];
    float drawn = -1;

    public Blanket(string name)
    {
        cloth = Flat();
        Mesh = new(name, new(new(Drawn, Spread - 1, -HalfWidth), new(Foot, Spread + 2.6f, HalfWidth)), Flat);
        Lay(0, []);
    }

    public Mesh Mesh { get; }

    /// <summary>Lays it anew, if anything has moved.</summary>
    /// <param name="drawn">From 0, folded, to 1.</param>
    /// <param name="bodies">The balls that it has to cover.</param>
    public void Lay(float drawn, ReadOnlySpan<(Vector3 Place, float Radius)> bodies)
    {
        if (drawn == this.drawn && (drawn == 0 || IsStill(bodies)))
            return;
        this.drawn = drawn;
        under.Clear();
        under.AddRange(bodies);

        var edge = float.Lerp(Folded, Drawn, drawn);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                cloth.Positions[row * Columns + column] = PlaceOf(row, column, edge);
        Finish();
        Mesh.Change(cloth);
    }

    /// <summary>Steps smaller than this aren't seen.</summary>
    bool IsStill(ReadOnlySpan<(Vector3 Place, float Radius)> bodies)
    {
        const float Seen = 0.012f;
        if (bodies.Length != under.Count)
            return false;
        for (var i = 0; i < bodies.Length; i++)
            if (Vector3.DistanceSquared(bodies[i].Place, under[i].Place) > Seen * Seen)
                return false;
        return true;
    }

    Vector3 PlaceOf(int row, int column, float edge)
    {
        var (behind, above) = row < hem.Length
            ? hem[row]
            : (float.Lerp(hem[^1].Behind, Foot - edge, (row - hem.Length + 1f) / (Rows - hem.Length)), 0);
        var across = column * 2f / (Columns - 1) - 1;
        var (x, z) = (edge + behind, across * HalfWidth);
        var height = HeightAt(x, z);
        // a stiff hem spans what is steep
        if (row < hem.Length)
            height = MathF.Max(height, HeightAt(edge + hem[^1].Behind, z) - (hem[^1].Behind - behind) * HemSlope);
        height += above;
        // it ends in the bed on all other sides
        if (column is 0 or Columns - 1 || row == Rows - 1)
            height = Spread - 0.1f;
        return new(x, height, z);
    }

    float HeightAt(float x, float z)
    {
        var heap = Math.Clamp((x - Folded) / (Foot - Folded), 0, 1) * 2 - 1;
        var height = Spread + Thick + Heap * (1 - drawn) * MathF.Sqrt(1 - heap * heap * heap * heap);
        foreach (var (place, radius) in under)
        {
            var away = new Vector2(x - place.X, z - place.Z).LengthSquared() / (radius * radius * Flare * Flare);
            var hill = Spread + (place.Y + radius - Spread) * (1 - away);
            height = Higher(height, hill);
        }
        return height;
    }

    static float Higher(float a, float b)
    {
        var near = MathF.Max(0, Soft - MathF.Abs(a - b)) / Soft;
        return MathF.Max(a, b) + near * near * near * Soft / 6;
    }

    /// <summary>Normals, the shade of folds, and the pattern, which is pulled along with the edge.</summary>
    void Finish()
    {
        Vector3 At(int row, int column) =>
            cloth.Positions[Math.Clamp(row, 0, Rows - 1) * Columns + Math.Clamp(column, 0, Columns - 1)];
        const int Middle = Columns / 2;
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var i = row * Columns + column;
                var (ahead, behind) = (At(row + 1, column), At(row - 1, column));
                var (left, right) = (At(row, column - 1), At(row, column + 1));
                cloth.Normals[i] = Vector3.Normalize(Vector3.Cross(right - left, ahead - behind));
                var fold = (ahead.Y + behind.Y + left.Y + right.Y) / 4 - At(row, column).Y;
                cloth.Shade[i] = (byte)(255 - Math.Clamp(fold * 900, 0, 70));
                cloth.Pattern[i].X = row == 0 ? 0 : cloth.Pattern[i - Columns].X + Vector3.Distance(behind, At(row, column));
            }
        for (var row = 0; row < Rows; row++)
            for (var away = 1; away <= Middle; away++)
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                {
                    var column = Middle + away * side;
                    var step = Vector3.Distance(At(row, column), At(row, column - side));
                    cloth.Pattern[row * Columns + column].Y = cloth.Pattern[row * Columns + column - side].Y + step * side;
                }
    }

    static MeshData Flat()
    {
        var triangles = new List<int>();
        for (var row = 0; row + 1 < Rows; row++)
            for (var column = 0; column + 1 < Columns; column++)
            {
                var i = row * Columns + column;
                triangles.AddRange([i, i + 1, i + Columns, i + 1, i + Columns + 1, i + Columns]);
            }
        var count = Rows * Columns;
        return new()
        {
            Positions = new Vector3[count],
            Normals = [.. Enumerable.Repeat(Vector3.UnitY, count)],
            Palette = [.. Enumerable.Range(0, count).Select(i => i / Columns < hem.Length ? new Four(0, 255, 0, 0) : new Four(255, 0, 0, 0))],
            Shade = [.. Enumerable.Repeat((byte)255, count)],
            Slots = [[.. triangles]],
            Pattern = new Vector2[count],
        };
    }
}
