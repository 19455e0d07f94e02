/*
 * Makes what is seen below the islands: four backdrops, each with a colour wash, a glint and a
 * tint for clouds, and three clouds that they have in common. A backdrop paints its wash once,
 * when it is constructed. The clouds are modelled in clay and photographed instead of painted.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <param name="Glint">A wave or a star, strewn over it.</param>
public sealed record JourneyBackdrop(string Name, (Colour Top, Colour Bottom) Colours, Sprite Glint, Colour CloudTint)
{
    /// <summary>Only soft colours: it may be stretched over the screen.</summary>
    public Sprite Picture { get; } = Wash(Name, Colours);

    /// <summary>
    /// The box is 10 units larger than the sprite on each side, so its edges stay outside. Half the
    /// usual fineness will do for a plain gradient. A copy made by "with" keeps the old picture,
    /// even if it gets new colours.
    /// </summary>
    static Sprite Wash(string name, (Colour, Colour) colours) =>
        Drawing.Sprite("Backdrop" + name, 240, 380, d => d.Fill(Box(260, 400), colours), fineness: 0.5f);
}

/// <summary>What lies below the islands.</summary>
public static class Backdrops
{
    /// <summary>
    /// Two hanging arcs side by side: each ends 24 * cos 35° = 19.7 from its middle at x 20 or -20,
    /// so they meet at about 0.
    /// </summary>
    static readonly Sprite wave = Drawing.Sprite("BackdropWave", 110, 40,
        d => d.Fill(Arc(24, 215, 325, 7).At(20, 18).Mirror(), Colour.White.WithAlpha(0.8f), 2), fineness: 1.5f);

    static readonly Sprite star = Drawing.Sprite("BackdropStar", 50, 50, d => d
        .Fill(Circle(8), Colour.White.WithAlpha(0.35f), 18)
        .Fill(Star(4, 19, 6, 1.5f), Colour.Hex("FFF6D0")), fineness: 1.5f);

    static readonly Material cloudLook = new("BackdropCloud")
    {
        Palette = [.. Enumerable.Repeat(Colour.Hex("E2E8F6"), 4)],
        Emission = new(0.8f, 0.85f, 1, 0.14f),
        Gloss = 0,
    };

    /// <summary>
    /// The glints are read here, so wave and star must stay above these fields; static fields are
    /// filled in the order of the text.
    /// </summary>
    public static readonly JourneyBackdrop Sea = new("Sea", Fade("8FD8F6", "49A8E6"), wave, Colour.White);
    public static readonly JourneyBackdrop Lagoon = new("Lagoon", Fade("8EEBDD", "2FB8CC"), wave, Colour.White);
    public static readonly JourneyBackdrop Dusk = new("Dusk", Fade("4C55B0", "D892C8"), star, Colour.Hex("F2D4F4"));
    public static readonly JourneyBackdrop Sunrise = new("Sunrise", Fade("A9A6F2", "FFBFAE"), star, Colour.Hex("FFF0E4"));

    public static readonly Sprite[] Clouds =
    [
        Cloud(0, (-0.8f, 0, 0.42f), (-0.2f, 0.2f, 0.6f), (0.5f, 0.05f, 0.46f), (1, -0.08f, 0.3f)),
        Cloud(1, (-1, -0.08f, 0.3f), (-0.5f, 0.08f, 0.46f), (0.25f, 0.24f, 0.6f), (0.9f, 0, 0.4f)),
        Cloud(2, (-0.55f, 0, 0.38f), (0.05f, 0.14f, 0.5f), (0.6f, -0.04f, 0.32f)),
    ];

    static (Colour, Colour) Fade(string top, string bottom) => (Colour.Hex(top), Colour.Hex(bottom));

    /// <summary>
    /// Puffs are given from left to right, at least one, because the last sets the width of the
    /// flat base. The number keeps the names of sprite and sculpture apart.
    /// </summary>
    static Sprite Cloud(int number, params (float X, float Y, float Radius)[] puffs) =>
        Photographer.Sprite($"BackdropCloud{number}", () =>
    {
        // For the first cloud the base is 1 + 0.2 = 1.2 to either side of the middle, so puffs
        // should lie about evenly around 0.
        var cloud = Join(0.15f,
        [
            .. puffs.Select(puff => Ball(puff.Radius).At(puff.X, puff.Y, 0)),
            Egg(puffs[^1].X + 0.2f, 0.24f, 0.5f).At(0, -0.16f, -0.1f),
        ]).Net(0.04f).Unshaded();
        return new Prop(new Sculpture($"BackdropCloud{number}", cloud).Mesh(), cloudLook).Node();
    }, 290, 150, Shots.Garden with { Pitch = 15, Pivot = new(0.5f, 0.38f), SelfShadows = false });
}
