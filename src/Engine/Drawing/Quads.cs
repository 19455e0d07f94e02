namespace KAVRO.Engine;

/// <summary>Gathers flat things until something else must be drawn in between.</summary>
sealed class Quads(IDrawing to)
{
    QuadVertex[] vertices = new QuadVertex[4096];
    int count;

    public bool Empty => count == 0;

    public void Flush(bool inScene)
    {
        if (count > 0)
            to.Quads(vertices.AsSpan(0, count), inScene);
        count = 0;
    }

    /// <summary>A rectangle with its place on a page: left, top, width, height.</summary>
    public void Add(in Matrix4x4 world, Vector2 min, Vector2 max, Vector4 cell, int page, uint colour, float edge = -1, float soft = 0)
    {
        if (count + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        var origin = new Vector3(world.M41, world.M42, world.M43);
        Vector3 right = new(world.M11, world.M12, world.M13), up = new(world.M21, world.M22, world.M23);
        var lower = origin + right * min.X + up * min.Y;
        var (across, along) = (right * (max.X - min.X), up * (max.Y - min.Y));
        float u = cell.X, v = cell.Y, u2 = u + cell.Z, v2 = v + cell.W;
        var into = vertices.AsSpan(count, 4);
        into[0] = new() { Position = lower, OnPage = new(u, v2, page), Colour = colour, Edge = edge, Soft = soft };
        into[1] = new() { Position = lower + along, OnPage = new(u, v, page), Colour = colour, Edge = edge, Soft = soft };
        into[2] = new() { Position = lower + along + across, OnPage = new(u2, v, page), Colour = colour, Edge = edge, Soft = soft };
        into[3] = new() { Position = lower + across, OnPage = new(u2, v2, page), Colour = colour, Edge = edge, Soft = soft };
        count += 4;
    }

    /// <summary>A sprite around a place of the scene, with half of its width and height.</summary>
    public void Add(Vector3 centre, Vector3 across, Vector3 along, Sprite sprite, uint colour)
    {
        var page = sprite.Picture.OnPage!;
        var cell = Within(page.Cell, sprite.Cell);
        Add(Matrix4x4.Identity, default, default, cell, page.Page, colour);
        var into = vertices.AsSpan(count - 4, 4);
        into[0].Position = centre - across - along;
        into[1].Position = centre - across + along;
        into[2].Position = centre + across + along;
        into[3].Position = centre + across - along;
    }

    /// <summary>A piece of a ribbon between two places of the scene.</summary>
    public void AddBand(Vector3 near, Vector3 nearSide, float nearAge, uint nearColour,
        Vector3 far, Vector3 farSide, float farAge, uint farColour, Sprite sprite)
    {
        Add(default, default, default, sprite, nearColour);
        var into = vertices.AsSpan(count - 4, 4);
        var (left, width) = (into[0].OnPage.X, into[3].OnPage.X - into[0].OnPage.X);
        into[0].Position = far - farSide;
        into[1].Position = far + farSide;
        into[2].Position = near + nearSide;
        into[3].Position = near - nearSide;
        into[0].OnPage.X = into[1].OnPage.X = left + width * (1 - farAge);
        into[2].OnPage.X = into[3].OnPage.X = left + width * (1 - nearAge);
        into[0].Colour = into[1].Colour = farColour;
    }

    /// <summary>
    /// The piece of a plate that lies in <paramref name="at"/> and shows <paramref name="from"/> of its cell, less
    /// what lies beyond <paramref name="shown"/>: all as left, low, right, high from 0 to 1.
    /// </summary>
    public void AddPart(in Matrix4x4 world, Vector2 min, Vector2 size, Vector4 cell, int page, uint colour, Vector4 at, Vector4 from, Vector4 shown)
    {
        float left = Math.Max(at.X, shown.X), low = Math.Max(at.Y, shown.Y), right = Math.Min(at.Z, shown.Z), high = Math.Min(at.W, shown.W);
        if (left >= right || low >= high)
            return;
        float U(float x) => from.X + (from.Z - from.X) * (x - at.X) / (at.Z - at.X);
        float V(float y) => from.Y + (from.W - from.Y) * (y - at.Y) / (at.W - at.Y);
        Add(world, min + size * new Vector2(left, low), min + size * new Vector2(right, high),
            Within(cell, new(U(left), 1 - V(high), U(right) - U(left), V(high) - V(low))), page, colour);
    }

    /// <summary>A picture that is uncovered clockwise from the top.</summary>
    public void AddRound(in Matrix4x4 world, Vector2 min, Vector2 size, Vector4 cell, int page, uint colour, float amount)
    {
        Span<float> turns = [0, 0.125f, 0.375f, 0.625f, 0.875f, 1];
        for (var i = 0; i < 5 && turns[i] < amount; i++)
        {
            Vector2 from = Edge(turns[i]), to = Edge(Math.Min(turns[i + 1], amount));
            // a triangle: two of the four corners are one
            Span<Vector2> points = [new(0.5f), from, to, to];
            Add(world, min, min, cell, page, colour);
            for (var k = 0; k < 4; k++)
            {
                ref var vertex = ref vertices[count - 4 + k];
                vertex.Position = Vector3.Transform(new(min + size * points[k], 0), world);
                vertex.OnPage = new(cell.X + cell.Z * points[k].X, cell.Y + cell.W * (1 - points[k].Y), page);
            }
        }

        static Vector2 Edge(float turn)
        {
            var (x, y) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(x, y) / Math.Max(MathF.Abs(x), MathF.Abs(y)) / 2 + new Vector2(0.5f);
        }
    }

    public static Vector4 Within(Vector4 whole, Vector4 part) =>
        new(whole.X + part.X * whole.Z, whole.Y + part.Y * whole.W, part.Z * whole.Z, part.W * whole.W);

    /// <summary>Four bytes, red first, multiplied by the opacity.</summary>
    /// <param name="glow">1 covers nothing of what is behind, but adds to it.</param>
    public static uint Pack(Colour colour, float opacity, float glow = 0)
    {
        var a = Math.Clamp(colour.A * opacity, 0, 1) * 255;
        return Part(colour.R * a) | Part(colour.G * a) << 8 | Part(colour.B * a) << 16 | Part(a * (1 - glow)) << 24;

        static uint Part(float x) => (uint)Math.Clamp(x + 0.5f, 0, 255);
    }
}
