using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>What the dog is washed with.</summary>
public static class Washing
{
    /// <summary>A plump pad with pores, narrower than the belly that it rubs; it is used with its far side.</summary>
    public static Mesh Sponge { get; } = new Sculpture("Sponge",
        Block(1.3f, 0.72f, 0.7f, 0.3f).At(0, -0.1f, 0).In(Crayon.Pink).Net(0.04f),
        Block(1.34f, 0.32f, 0.74f, 0.16f).At(0, -0.44f, 0).In(Crayon.White).Net(0.04f),
        Join(0,
            Pore(-0.36f, -0.08f, 0.08f),
            Pore(-0.15f, -0.18f, 0.045f),
            Pore(-0.08f, 0, 0.06f),
            Pore(0.14f, -0.13f, 0.085f),
            Pore(0.35f, -0.02f, 0.05f),
            Pore(0.39f, -0.19f, 0.04f)).In(Crayon.Coral).Net(0.012f)).Mesh();

    static Clay Pore(float x, float y, float radius) => Egg(radius, radius, 0.03f).At(x, y, -0.34f);

    /// <summary>Upright, with its bristles at the origin and to the right, and a curl of paste on them.</summary>
    public static Mesh Toothbrush { get; } = new Sculpture("Toothbrush",
        Join(0.06f,
            Block(0.11f, 0.56f, 0.2f, 0.05f).At(-0.16f, 0, 0),
            Tube(0.05f, 0.07f, new(-0.16f, -0.2f, 0), new(-0.18f, -0.45f, 0), new(-0.12f, -0.75f, 0)),
            Limb(new(-0.12f, -0.75f, 0), new(-0.12f, -1.45f, 0), 0.085f, 0.11f)).In(Crayon.Blue).Net(0.02f),
        Egg(0.065f, 0.24f, 0.06f).At(-0.12f, -1, -0.06f).In(Crayon.Yellow).Net(0.02f),
        Join(0.01f,
        [
            .. Enumerable.Range(0, 4).Select(i => Block(0.22f, 0.105f, 0.16f, 0.04f).At(-0.03f, i * 0.115f - 0.17f, 0)),
        ]).In(Crayon.White).Net(0.015f),
        Tube(0.07f, 0.035f, new(0.12f, -0.15f, 0), new(0.15f, -0.03f, 0), new(0.12f, 0.1f, 0), new(0.2f, 0.22f, 0))
            .In(Crayon.Mint).Net(0.02f)).Mesh();

    /// <summary>For the toothbrush; it stands on the origin.</summary>
    public static Mesh Mug { get; } = new Sculpture("Mug",
        Lathe(Shape.Curve(0.1f, (0, 0.06f), (0.3f, 0.08f), (0.37f, 0.4f), (0.4f, 0.85f))).In(Crayon.Coral).Net(0.04f),
        Ring(0.21f, 0.06f).Turn(90, 0, 0).At(0.5f, 0.48f, 0).In(Crayon.Coral)) { Coarseness = 3 }.Mesh();

    /// <summary>Where the sponge lies: a dish on a pole, whose middle is the origin.</summary>
    public static Mesh Stand { get; } = new Sculpture("SpongeStand",
        Lathe(Shape.Curve(0.14f, (0, 0), (0.7f, 0.02f), (0.95f, 0.22f))).Stretch(1, 1, 0.75f).In(Crayon.White)
            .Net(0.05f),
        Limb(new(0, -0.1f, 0), new(0, -2.2f, 0), 0.12f).In(Crayon.Brass),
        Drum(0.5f, 0.2f, round: 0.08f).At(0, -2.2f, 0).In(Crayon.Brass)).Mesh();
}
