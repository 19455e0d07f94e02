/*
 * Builds the pictures and particle recipes for lather and shower water once, as static fields, for
 * other code to draw. Dab turns a list of circles into a Tuft: it joins them into one outline,
 * fills that for the shade, and has Whip draw the white over the same outline. The recipes take
 * finished sprites and colours straight from the fields above them. Static fields are set from top
 * to bottom, so a sprite must stay above the recipe that uses it.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>Foam, soap bubbles and running water.</summary>
public static class Suds
{
    /// <summary>
    /// A dab of foam, about 1 wide. All shades are drawn before all whites, so that neighbours melt into one lather.
    /// </summary>
    public readonly record struct Tuft(Sprite Shade, Sprite White);

    /// <summary>
    /// Must stay above Jets and Mist, whose colour lists read it while the class is being set up;
    /// further down it would still be unset there.
    /// </summary>
    static readonly Colour white = Colour.White;
    static readonly Colour blue = Colour.Hex("B5D9F2");
    static readonly Colour water = Colour.Hex("8FD8FF");

    /// <summary>
    /// Each puff is x, y and radius from the middle of a 128 wide picture. The largest come first
    /// and the three smallest last, because Whip puts bubbles on the last three. Flecks takes
    /// entries 0 and 2, so the list needs at least three tufts.
    /// </summary>
    public static readonly Tuft[] Tufts =
    [
        Dab("A", (0, 0, 30), (27, 10, 19), (-28, 8, 17), (6, 29, 17), (-14, -26, 15), (22, -22, 11), (-44, -12, 7)),
        Dab("B", (-10, 2, 27), (22, -6, 23), (10, 26, 14), (-34, -14, 12), (-26, 26, 10), (2, -29, 10), (44, 18, 6)),
        Dab("C", (4, 8, 25), (-24, -4, 20), (20, -20, 16), (33, 12, 12), (-12, 30, 11), (-8, -28, 8), (-2, -45, 5)),
    ];

    /// <summary>
    /// The tinted arcs leave a gap between 20 and 95 degrees, and the white glint from 30 to 72
    /// sits in it.
    /// </summary>
    public static readonly Sprite Bubble = Drawing.Sprite("SoapBubble", 64, 64, d => d
        .Fill(Circle(28), white.WithAlpha(0.16f))
        .Fill(Arc(24, 190, 290, 6), Colour.Hex("FFB3E0").WithAlpha(0.6f), 6)
        .Fill(Arc(24, -60, 20, 6), Colour.Hex("9AF0FF").WithAlpha(0.6f), 6)
        .Fill(Arc(24, 95, 160, 5), Colour.Hex("FFF3B0").WithAlpha(0.5f), 6)
        .Fill(Circle(28).Ring(2), white.WithAlpha(0.9f), 1.5f)
        .Fill(Arc(19, 30, 72, 5), white, 1.5f)
        .Fill(Circle(2.2f).At(-13, -13), white.WithAlpha(0.85f), 1));

    /// <summary>A drop so fast that it is a streak; it flies towards its upper end.</summary>
    public static readonly Sprite Jet = Drawing.Sprite("WaterJet", 16, 112, d => d
        .Fill(Line(0, -50, 0, 47, 2, 10), (water.WithAlpha(0.85f), water.WithAlpha(0)), 3)
        .Fill(Line(0, -40, 0, 47, 1, 5), (white, white.WithAlpha(0.1f)), 2));

    /// <summary>
    /// Splash and Flecks both use this, so it stays above them.
    /// </summary>
    public static readonly Sprite Bead = Drawing.Sprite("WaterBead", 24, 24, d => d
        .Fill(Circle(9), water.WithAlpha(0.9f), 2)
        .Fill(Circle(5.5f).At(1.5f, 1.5f), white, 4));

    /// <summary>What comes out of a shower head.</summary>
    public static readonly Recipe Jets = new(Jet)
    {
        Rate = 380, Loops = true, Life = (0.45f, 0.65f), Area = new(1.7f, 0, 1.7f),
        Way = -Vector3.UnitY, Spread = 19, Speed = (8, 11), Gravity = 8, Heads = true,
        Size = (0.06f, 0.12f), Sizes = [0.35f, 1, 1, 1, 1, 1, 1],
        Colours = [white, white, white.WithAlpha(0.8f), white.WithAlpha(0.2f)],
    };

    /// <summary>The veil between the jets.</summary>
    public static readonly Recipe Mist = new(Motes.Glow)
    {
        Rate = 26, Loops = true, Life = 0.7f, Area = new(0.9f, 0, 0.9f),
        Way = -Vector3.UnitY, Spread = 16, Speed = (6, 8),
        Size = (1.6f, 2.2f), Sizes = [0.6f, 1.2f, 1.7f],
        Colours = [white.WithAlpha(0), white.WithAlpha(0.2f), white.WithAlpha(0.13f), white.WithAlpha(0)],
    };

    /// <summary>Where the spray strikes.</summary>
    public static readonly Recipe Splash = new(Bead)
    {
        Rate = 70, Loops = true, Life = (0.3f, 0.55f), Area = new(2.2f, 0.2f, 2.2f),
        Spread = 65, Speed = (2, 4.5f), Gravity = 16,
        Size = (0.07f, 0.2f), Sizes = [0.6f, 1, 0.6f],
    };

    /// <summary>Flecks of foam that are washed off.</summary>
    public static readonly Recipe Flecks = new(Tufts[0].White, Tufts[2].White, Bead)
    {
        Burst = 4, Life = (0.4f, 0.7f), Area = new(0.6f, 0.4f, 0.1f),
        Way = -Vector3.UnitY, Spread = 40, Speed = (0.6f, 2), Gravity = 10,
        Size = (0.12f, 0.3f), Sizes = [0.6f, 1, 0.8f, 0.3f],
    };

    /// <summary>All the pictures, to be made ahead.</summary>
    public static Sprite[] All => [.. Tufts.SelectMany(tuft => (Sprite[])[tuft.Shade, tuft.White]), Bubble, Jet, Bead];

    /// <summary>
    /// Needs three puffs or more: Aggregate throws on an empty list, and the slice in Whip throws
    /// on fewer than three.
    /// </summary>
    static Tuft Dab(string name, params (float X, float Y, float Radius)[] puffs)
    {
        var cloud = puffs.Select(puff => Circle(puff.Radius).At(puff.X, puff.Y)).Aggregate((a, b) => a.Join(b, 3));
        // Both fills are shifted down and to the left, so blue shows at the lower left once the
        // white lies on top.
        var shade = Drawing.Sprite("FoamShade" + name, 128, 128, d => d
            .Fill(cloud.At(-2, -6), Palette.Outline.WithAlpha(0.1f), 12)
            .Fill(cloud.Grow(1.5f).At(-1, -3), blue, 3));
        return new(shade, Drawing.Sprite("Foam" + name, 128, 128, d => Whip(d, cloud, puffs)));
    }

    static Drawing Whip(Drawing d, Shape cloud, (float X, float Y, float Radius)[] puffs)
    {
        // The joined outline goes down first, as a ground that closes the gaps between the puffs.
        d.Fill(cloud, (white, Colour.Hex("E9F4FD")), 5);
        foreach (var (x, y, radius) in puffs)
        {
            // A puff of radius 30 gets an arc of radius 24, from its left side round past its
            // bottom. The white of later puffs may cover the arcs of earlier ones, so the order of
            // the list shows.
            d.Fill(Arc(radius * 0.8f, 185, 300, radius * 0.25f).At(x, y), blue.WithAlpha(0.3f), radius * 0.4f);
            d.Fill(Circle(radius * 0.62f).At(x + radius * 0.12f, y + radius * 0.2f), white, radius * 0.5f);
        }
        // single bubbles sit on the smallest puffs
        foreach (var (x, y, radius) in puffs[^3..])
        {
            // Radius 15 gives a bubble of 9.25 and radius 5 one of 3.75, so each stays within its
            // puff.
            var size = radius * 0.55f + 1;
            d.Fill(Circle(size).At(x, y), (Colour.Hex("DDF0FF"), Colour.Hex("FBEAFB")));
            d.Fill(Circle(size).Ring(1.2f).At(x, y), blue, 1);
            d.Fill(Circle(size * 0.3f).At(x + size * 0.3f, y + size * 0.35f), white, 1);
        }
        return d;
    }
}
