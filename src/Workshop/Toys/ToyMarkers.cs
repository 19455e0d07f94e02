/*
 * Keeps two marks to float beside a fighter's face and a white ringed disc to lie under one. The
 * meshes and materials are made once, when the class is first used, while each call gives a new
 * node with its own Animator. Both marks play one bobbing machine, whose tracks find their target
 * by the node name "Mark", so the two must agree.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>What floats over a fighter, and what lies under one.</summary>
public static class ToyMarkers
{
    /// <summary>Two marks on one toy stand side by side.</summary>
    const float Aside = 0.2f;

    /// <summary>Clear of the face.</summary>
    const float Lift = 0.12f;

    /// <summary>
    /// The last key of both tracks repeats the first, so the loop closes without a jump.
    /// </summary>
    static readonly Machine bobbing = Machine.Loop("ToyMarker", new("Bob", 1.4f,
        new("Mark", Channel.Place,
            new(0, default),
            new(0.7f, new(0, 0.07f, 0)),
            new(1.4f, default)),
        new("Mark", Channel.Turn,
            new(0, new(0, -18, 0)),
            new(0.7f, new(0, 18, 0)),
            new(1.4f, new(0, -18, 0))))
    { Loops = true });

    static readonly Shape shield =
        Polygon(0.4f, (-2, 1.8f), (0, 2.5f), (2, 1.8f), (1.8f, -0.9f), (0, -2.6f), (-1.8f, -0.9f));

    static readonly Shape arrow =
        Polygon(0.3f, (-1.1f, 2.4f), (1.1f, 2.4f), (1.1f, 0.3f), (2.5f, 0.3f), (0, -2.7f), (-2.5f, 0.3f), (-1.1f, 0.3f));

    /// <summary>
    /// Static fields are set in the order they are written, so both outlines must stay above the
    /// marks built from them.
    /// </summary>
    static readonly Prop protection = Mark("ToyProtection", shield, Star(5, 1.2f, 0.6f, 0.12f), "3F9BF0");
    static readonly Prop attackReduce =
        Mark("ToyAttackReduce", arrow, Shape.Box(1.7f, 0.6f, 0.25f).At(0, -0.55f), "9A56E0");

    /// <summary>White, to be tinted.</summary>
    public static Sprite Slot { get; } = Drawing.Sprite("ToySlot", 200, 200, d => d
        .Fill(Circle(92), Colour.White.WithAlpha(0.45f))
        .Fill(Circle(90).Ring(13), Colour.White), fineness: 1);

    public static SceneNode Protection() => Floating(protection, -Aside);

    public static SceneNode AttackReduce() => Floating(attackReduce, Aside);

    static SceneNode Floating(Prop mark, float x) => new(mark.Mesh.Name, x, Lift)
    {
        mark.Node("Mark"),
        new Animator(bobbing),
    };

    /// <summary>
    /// The layers are shifted by 0, -0.25 and -0.65, so the coloured slab lies before the white one
    /// and the sign before both.
    /// </summary>
    static Prop Mark(string name, Shape outline, Shape sign, string colour) => new(
        new Sculpture(name,
            Slab(outline.Grow(0.35f), 0.6f).Paint(1).Scale(0.09f),
            Slab(outline, 0.8f).At(0, 0, -0.25f).Scale(0.09f),
            Slab(sign, 0.5f).At(0, 0, -0.65f).Paint(1).Scale(0.09f))
        { Coarseness = 12 }.Mesh(),
        new Material(name)
        {
            Palette = [Colour.Hex(colour), Colour.White, Colour.White, Colour.White],
            Emission = new(1, 1, 1, 0.1f),
            CastsShadow = false,
        });
}
