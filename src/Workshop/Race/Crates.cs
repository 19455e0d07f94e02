/*
 * Builds two crate models and the clip of a jump. Each model gives its inner blocks to Crate,
 * which adds the twelve bars along the edges and joins everything into one prop with a shared
 * material. Blocks name their colour by its index in that material.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>What stands in a runner's way, sculpted around its middle. Painted blue, it is like nothing else on the track.</summary>
public static class Crates
{
    public const float Size = 0.7f;

    /// <summary>
    /// These count from 0 along the four colours of look, so both must keep the same order.
    /// </summary>
    const int Boards = 0;
    const int Frame = 1;
    const int Inside = 2;
    const int Paint = 3;

    /// <summary>
    /// Must stay above the props: static initialisers run from top to bottom, and Crate reads this
    /// while they are made.
    /// </summary>
    static readonly Material look = TrackPieces.Four("RaceCrate", "A9653A EDBE7E 5F3B28 3D86D6");

    /// <summary>
    /// Each beam runs right through the boards and shows on two opposite faces. The crossing pair
    /// differs by 0.01 in depth, so their faces do not share a plane.
    /// </summary>
    public static Prop Braced { get; } = Crate("CrateBraced",
    [
        Block(Size - 0.08f, Size - 0.08f, Size - 0.08f, 0.03f).Paint(Boards),
        Block(0.76f, 0.11f, Size - 0.03f, 0.03f).Turn(0, 0, 45).Paint(Frame),
        Block(0.76f, 0.11f, Size - 0.04f, 0.03f).Turn(0, 0, -45).Paint(Frame),
        Block(0.76f, Size - 0.03f, 0.11f, 0.03f).Turn(0, 45, 0).Paint(Frame),
    ]);

    /// <summary>
    /// Slats 0.16 wide stand 0.18 apart, so the core shows through gaps of 0.02.
    /// </summary>
    public static Prop Slatted { get; } = Crate("CrateSlatted",
    [
        Block(Size - 0.14f, Size - 0.14f, Size - 0.14f, 0.03f).Paint(Inside),
        .. from i in (int[])[-1, 0, 1]
           select Block(0.16f, Size - 0.06f, Size - 0.06f, 0.03f).At(i * 0.18f, 0, 0).Paint(i == 0 ? Frame : Boards),
    ]);

    /// <summary>High enough for a dog to run through below, with a somersault. It moves the node "Jumper".</summary>
    public static Clip Jump { get; } = new("CrateJump", 1.05f,
        new Track("Jumper", Channel.Place,
            new(0, Vector3.Zero, Ease.Out),
            new(0.3f, new(0, 1.25f, 0.7f), Ease.In),
            new(0.7f, Vector3.Zero, Ease.Out),
            new(0.8f, new(0, 0.14f, 0), Ease.In),
            new(0.9f, Vector3.Zero)),
        new Track("Jumper", Channel.Turn, new(0, Vector3.Zero, Ease.Linear), new(0.68f, new(360, 0, 0))),
        new Track("Jumper", Channel.Scale,
            new(0, new(1.2f, 0.8f, 0.8f)),
            new(0.15f, Vector3.One),
            new(0.68f, Vector3.One),
            new(0.73f, new(1.15f, 0.8f, 1.15f)),
            new(0.85f, Vector3.One)));

    static Prop Crate(string name, Clay[] sides)
    {
        const float bar = 0.12f;
        // 0.29, so a bar ends at 0.29 + 0.06 = 0.35, half of Size; uprights stand out by 0.01
        // more.
        const float corner = (Size - bar) / 2;
        return Prop.NearAndFar(name, 7, [look],
        [
            .. sides,
            .. from a in (float[])[-corner, corner]
               from b in (float[])[-corner, corner]
               from edge in (Clay[])
               [
                   Block(Size, bar, bar, 0.035f).At(0, a, b),
                   Block(bar + 0.02f, Size + 0.02f, bar + 0.02f, 0.04f).At(a, 0, b),
                   Block(bar, bar, Size, 0.035f).At(a, b, 0),
               ]
               select edge.Paint(Paint),
        ]);
    }
}
