using static KAVRO.Workshop.Land;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

// how a block lies over those behind it
partial class Grounds
{
    const int LipSteps = 60;
    const float LipInside = 0.1f;

    /// <summary>Keeps clear of the block's round outer corners.</summary>
    const float LipCorner = 0.09f;

    static readonly Shape shade = Shape.Line(-92, 10, -10, 51, 26);

    /// <summary>
    /// What the bulges over the far left and the far right edge cast on ground of another kind; the pivot is the middle
    /// of the block's upper face.
    /// </summary>
    public static readonly Sprite[] EdgeShades = [EdgeShade("Left", shade), EdgeShade("Right", shade.Flip())];

    static Sprite EdgeShade(string side, Shape shape) => Drawing.Sprite("LandEdgeShade" + side, 260, 160,
        d => d.Fill(shape, Colour.Hex("5A3A2A").WithAlpha(0.3f), soft: 22), fineness: 1);

    /// <summary>
    /// Lies flat over the two far edges: where they turn away, they would draw a line on the tile behind. It reaches
    /// over that tile in bulges, which melt into ground of the same kind.
    /// </summary>
    static SceneNode Lip(string colours, int seed)
    {
        var look = Look(colours, Gloss);
        var left = new Prop(FlatMesh.Ribbon($"LandLipLeft{seed}", Bulges(seed, -Side / 2 + LipCorner, Side / 2)), look).Node();
        left.LocalEuler = new(0, -45, 0);
        var right = new Prop(FlatMesh.Ribbon($"LandLipRight{seed}", Bulges(seed + 3, -Side / 2, Side / 2 - LipCorner)), look)
            .Node();
        right.LocalEuler = new(0, 45, 0);
        return new("Lip") { left, right };
    }

    /// <summary>Pairs of an inner and an outer point, from left to right along a far edge.</summary>
    static IEnumerable<(Vector3 Near, Vector3 Far)> Bulges(int seed, float from, float to)
    {
        for (var i = 0; i <= LipSteps; i++)
        {
            var along = float.Lerp(from, to, i / (float)LipSteps);
            var bulge = Enumerable.Range(0, 4).Max(number =>
            {
                var radius = 0.17f + Vary(seed, number) * 0.07f;
                var away = along - (number - 1.5f) * 0.33f;
                return MathF.Sqrt(MathF.Max(0, radius * radius - away * away));
            });
            yield return (new(along, 0.001f, Side / 2 - LipInside), new(along, 0.001f, Side / 2 + bulge * 0.65f));
        }
    }
}
