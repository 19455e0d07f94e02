namespace KAVRO.Workshop;

/// <summary>
/// A model for a <see cref="Diorama"/>, with its colours and its bearing. One mesh serves for a whole wood: each word
/// said to a miniature gives another look of the same mesh.
/// </summary>
sealed record Miniature(Mesh Mesh, Colour[] Colours)
{
    public Vector3 Proportions { get; private init; } = Vector3.One;
    public float Roll { get; private init; }
    public float Yaw { get; private init; }
    public float Gloss { get; init; } = 0.2f;

    /// <summary>How much its first colour shines by itself, 0 to 1.</summary>
    public float Glow { get; private init; }

    /// <param name="name">Names the mesh.</param>
    /// <param name="colours">Those of the palette places, such as "93CC76 62A35B"; the last one fills the rest.</param>
    /// <param name="pieces">Painted with the numbers of those places.</param>
    public Miniature(string name, string colours, params Clay[] pieces)
        : this(new Sculpture("Miniature" + name, [.. pieces.Select(piece => piece.Material(0))]).Mesh(), Read(colours)) { }

    public static Colour[] Read(string colours) => Array.ConvertAll(colours.Split(' '), Colour.Hex);

    /// <summary>Other colours for the first places.</summary>
    public Miniature In(string colours)
    {
        var first = Read(colours);
        return this with { Colours = [.. first, .. Colours.Skip(first.Length)] };
    }

    public Miniature Stretched(float x, float y, float z = 1) => this with { Proportions = Proportions * new Vector3(x, y, z) };

    public Miniature Flipped() => Stretched(-1, 1);

    public Miniature Rolled(float degrees) => this with { Roll = degrees };

    public Miniature Turned(float degrees) => this with { Yaw = degrees };

    public Miniature Glowing(float glow = 0.3f) => this with { Glow = glow };

    /// <summary>As it looks through so much haze of a colour, 0 to 1.</summary>
    public Material Material(Colour haze, float lost)
    {
        var shine = Colours[0].Shade(Glow * 0.3f).ToVector() * Glow;
        var emission = Vector4.Lerp(shine, haze.ToVector(), lost);
        var kept = (1 - lost) * (1 - Glow * 0.7f);
        return new(Mesh.Name)
        {
            Palette = [.. Enumerable.Range(0, 4).Select(i => Colours[Math.Min(i, Colours.Length - 1)].Shade(kept - 1))],
            Emission = new(emission.X, emission.Y, emission.Z),
            Gloss = Gloss,
            CastsShadow = Glow == 0,
        };
    }
}
