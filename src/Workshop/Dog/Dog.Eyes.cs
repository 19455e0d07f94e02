namespace KAVRO.Workshop;

public static partial class Dog
{
    public static Mesh LeftEye { get; } = new("DogLeftEye", eyeball, () => Eye(-1));
    public static Mesh RightEye { get; } = new("DogRightEye", eyeball, () => Eye(1));

    const float EyeRadius = 0.58f;
    static readonly Box eyeball = new(new(-EyeRadius), new(EyeRadius * 1.02f));

    /// <summary>The four colours of an eye.</summary>
    const int Iris = 0, White = 1, Pupil = 2, Shine = 3;

    /// <summary>
    /// Rings around the line of sight: the angle at which each begins and its colour. Between two rings the
    /// colour changes over one degree, which keeps the borders clean at every distance.
    /// </summary>
    static readonly (float Angle, int Colour)[] rings = [(0, Pupil), (29, Iris), (48, Pupil), (52, White), (105, White)];

    /// <summary>Where the lights sit that make an eye shine: degrees to the right and up, and their size.</summary>
    static readonly (float Right, float Up, float Size)[] lights = [(12, 17, 11), (-14, -15, 5.5f)];

    static MeshData Eye(int side)
    {
        var positions = new List<Vector3>();
        var colours = new List<Four>();
        var corners = new List<int>();
        const int around = 40;

        void Disc(Quaternion way, float radius, IEnumerable<(float Angle, Func<float, Vector4> Colour)> circles)
        {
            var first = positions.Count;
            foreach (var (angle, colour) in circles)
            {
                var (away, ahead) = MathF.SinCos(angle * MathF.PI / 180);
                for (var i = 0; i < around; i++)
                {
                    var (y, x) = MathF.SinCos(i * MathF.Tau / around);
                    positions.Add(Vector3.Transform(new Vector3(x * away, y * away, ahead) * radius, way));
                    var c = colour(y) * 255;
                    colours.Add(new((byte)c.X, (byte)c.Y, (byte)c.Z, (byte)c.W));
                    if (positions.Count - first <= around)
                        continue;
                    int a = positions.Count - 1, b = first + (a - first) / around * around + (i + 1) % around;
                    corners.AddRange([a - around, a, b, a - around, b, b - around]);
                }
            }
        }

        // the iris is in the lid's shadow above and lit from within below, as glass is
        static Vector4 Colour(int place, float up)
        {
            var mix = Vector4.Zero;
            mix[place] = 1;
            if (place == Iris)
                mix = Vector4.Lerp(mix, up > 0 ? Vector4.UnitZ : Vector4.UnitY, MathF.Abs(up) * (up > 0 ? 0.5f : 0.35f));
            return mix;
        }

        var circles = new List<(float, Func<float, Vector4>)>();
        for (var i = 0; i + 1 < rings.Length; i++)
        {
            var (from, colour) = rings[i];
            var to = rings[i + 1].Angle;
            var steps = (int)MathF.Ceiling((to - from) / 9);
            for (var s = 0; s <= steps; s++)
            {
                var angle = from + 0.5f + (to - from - 1) * s / steps;
                circles.Add((i == 0 && s == 0 ? 0 : angle, up => Colour(colour, up)));
            }
        }
        var sight = Turn.Euler(-2, side * 10, 0);
        Disc(sight, EyeRadius, circles);
        foreach (var (right, up, size) in lights)
            Disc(sight * Turn.Euler(-up, -right, 0), EyeRadius * 1.012f,
                [(0, _ => Vector4.UnitW), (size * 0.6f, _ => Vector4.UnitW), (size, _ => Vector4.UnitW)]);

        return new()
        {
            Positions = [.. positions],
            Normals = [.. positions.Select(Vector3.Normalize)],
            Palette = [.. colours],
            Shade = [.. positions.Select(_ => (byte)255)],
            Slots = [[.. corners]],
        };
    }
}
