namespace KAVRO.Workshop;

/// <summary>
/// A model for a <see cref="Diorama"/>, with its colours and its bearing. One mesh serves for a whole wood: each word
/// said to a miniature gives another look of the same mesh.
/// </summary>
sealed record Miniature(Mesh Mesh, Colour[] Colours)
{
    /// <summary>Long things are seen from as near as short ones, and must not be thinned more.</summary>
    const float LargestDetail = 4;

    public Vector3 Proportions { get; private init; } = Vector3.One;
    public float Roll { get; private init; }
    public float Yaw { get; private init; }
    float HazeShare { get; init; } = 1;
    public float Gloss { get; init; } = 0.2f;

    /// <summary>It lies flat, where it would catch so much sun and rim light that its colour burns out.</summary>
    public bool IsGround { get; init; }

    /// <summary>How much its first colour shines by itself, 0 to 1.</summary>
    public float Glow { get; private init; }

    /// <param name="name">Names the mesh.</param>
    /// <param name="colours">Those of the palette places, such as "93CC76 62A35B"; the last one fills the rest.</param>
    /// <param name="pieces">Painted with the numbers of those places.</param>
    public Miniature(string name, string colours, params Clay[] pieces)
        : this(Sculpt(name, pieces), Read(colours)) { }

    static Mesh Sculpt(string name, Clay[] pieces) =>
        new Sculpture("Miniature" + name, [.. pieces.Select(piece => piece.Material(0))])
        {
            Detail = Math.Min(LargestDetail, pieces.Max(Extent)),
        }.Mesh();

    static float Extent(Clay piece) => Math.Max(piece.Bounds.Size.X, piece.Bounds.Size.Y);

    public static Colour[] Read(string colours) => Array.ConvertAll(colours.Split(' '), Colour.Hex);

    /// <summary>Other colours for the first places.</summary>
    public Miniature In(string colours)
    {
        var first = Read(colours);
        return this with { Colours = [.. first, .. Colours.Skip(first.Length)] };
    }

    public Miniature Stretched(float x, float y, float z = 1) =>
        this with { Proportions = Proportions * new Vector3(x, y, z) };

    public Miniature Flipped() => Stretched(-1, 1);

    public Miniature Rolled(float degrees) => this with { Roll = degrees };

    public Miniature Turned(float degrees) => this with { Yaw = degrees };

    public Miniature Glowing(float glow = 0.3f) => this with { Glow = glow };

    /// <summary>It keeps its colours in the haze, as clouds do.</summary>
    public Miniature Clear() => this with { HazeShare = 0.3f };

    /// <summary>As it looks through so much haze of a colour, 0 to 1.</summary>
    public Material Material(Colour haze, float lost)
    {
        lost *= HazeShare;
        var emission = Vector4.Lerp(Colours[0].ToVector() * Glow, haze.ToVector(), lost);
        var kept = (1 - lost) * (1 - Glow * 0.95f) * (IsGround ? 0.86f : 1);
        return new(Mesh.Name)
        {
            Palette = [.. Enumerable.Range(0, 4).Select(i => Colours[Math.Min(i, Colours.Length - 1)].Shade(kept - 1))],
            Emission = new(emission.X, emission.Y, emission.Z),
            Gloss = Gloss,
            CastsShadow = Glow == 0,
        };
    }
}
