using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>What the dog is washed with.</summary>
public static class Washing
{
    /// <summary>A soft brick full of pores, 1.7 wide; it is used with its far side.</summary>
    public static Mesh Sponge { get; } = new Sculpture("Sponge",
        Join(0.03f, [Cushion(1.7f, 1.1f, 0.9f), .. Pores()]).In(Crayon.Pink).Net(0.05f),
        Cushion(1.74f, 0.42f, 0.94f).At(0, -0.36f, 0).In(Crayon.White)).Mesh();

    static IEnumerable<Clay> Pores() => Enumerable.Range(0, 26).Select(i =>
    {
        float x = (i * 0.618034f % 1 - 0.5f) * 1.5f, y = 0.02f + (i + 0.5f) / 26 * 0.5f;
        return Ball(0.035f + i % 3 * 0.015f).At(x, y, -0.45f + x * x * 0.12f).Cut();
    });

    /// <summary>Where the sponge lies: a dish on a pole, whose middle is the origin.</summary>
    public static Mesh Stand { get; } = new Sculpture("SpongeStand",
        Lathe(Shape.Curve(0.14f, (0, 0), (0.7f, 0.02f), (0.95f, 0.22f))).Stretch(1, 1, 0.75f).In(Crayon.White).Net(0.05f),
        Limb(new(0, -0.1f, 0), new(0, -2.2f, 0), 0.12f).In(Crayon.Brass),
        Drum(0.5f, 0.2f, round: 0.08f).At(0, -2.2f, 0).In(Crayon.Brass)).Mesh();
}
