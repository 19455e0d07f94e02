namespace KAVRO.Engine;

/// <summary>The shape that stands in for all that isn't made yet: a box from -1 to 1 that was rounded like a pebble.</summary>
static class Softness
{
    const int Steps = 12;

    public static readonly Mesh Shape = new("Softness", new(new(-1), new(1)), Make);

    static MeshData Make()
    {
        // a sphere whose points are pushed towards the corners of the box
        var positions = new List<Vector3>();
        var indices = new List<int>();
        for (var row = 0; row <= Steps; row++)
            for (var column = 0; column <= Steps * 2; column++)
            {
                var (up, round) = (MathF.PI * row / Steps, MathF.PI * column / Steps);
                positions.Add(new(MathF.Sin(up) * MathF.Cos(round), MathF.Cos(up), MathF.Sin(up) * MathF.Sin(round)));
            }
        const int wide = Steps * 2 + 1;
        for (var row = 0; row < Steps; row++)
            for (var column = 0; column < Steps * 2; column++)
            {
                var at = row * wide + column;
                indices.AddRange([at, at + 1, at + wide, at + 1, at + wide + 1, at + wide]);
            }
        return new()
        {
            Positions = [.. positions.Select(p => new Vector3(Push(p.X), Push(p.Y), Push(p.Z)))],
            Normals = [.. positions],
            Palette = [.. positions.Select(_ => new Four(255, 0, 0, 0))],
            Shade = [.. positions.Select(_ => (byte)255)],
            Slots = [[.. indices]],
        };

        static float Push(float x) => MathF.Sign(x) * MathF.Pow(MathF.Abs(x), 0.5f) * 0.98f;
    }
}
