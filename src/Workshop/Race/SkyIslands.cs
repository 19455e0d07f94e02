/*
 * Models three floating islands once, as the class is initialised, and keeps them in All. Island
 * puts a round of lawn and earth, three flowers and the given plants into one Prop, while Tree and
 * Fir supply the plants. Paint numbers and materials come from TrackPieces, so the islands match
 * the turf of the track.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Things;
using static KAVRO.Workshop.TrackPieces;

namespace KAVRO.Workshop;

/// <summary>Small islands that float beside the track, two units wide, with their lawn at height 0.</summary>
public static class SkyIslands
{
    /// <summary>
    /// RaceSky picks from this list by i % 3, so it relies on three entries. The apples sit on the
    /// tree's leaves because they ask a crown of the same seed and size, 1 and 0.72, for its
    /// nearest surface point, then add the tree's own place and its height of 1.35. Change the tree
    /// and those numbers must follow.
    /// </summary>
    public static Prop[] All { get; } =
    [
        Island("IslandOfApples", 1,
        [
            .. Tree(1, 1.35f, 0.72f, Hedge, slot: 0).At(0.1f, 0, 0.15f),
            .. Enumerable.Range(0, 5).Select(i => Ball(0.09f)
                .At(Crown(1, 0.72f).Nearest(new((i - 2) * 0.36f, i % 2 * 0.6f - 0.05f, -0.9f)) + new Vector3(0.1f, 1.35f, 0.15f))
                .Paint(Gold).Material(1).Net(0.07f)),
        ]),
        Island("IslandInBlossom", 2,
        [
            .. Tree(2, 1.2f, 0.68f, Blossom, slot: 1).At(-0.15f, 0, 0.15f),
            Shrub(3, 0.26f).At(0.52f, 0.04f, 0.1f),
        ]),
        Island("IslandOfFirs", 3, [.. Fir(1.9f).At(-0.28f, 0, 0.25f), .. Fir(1.25f).At(0.42f, 0, 0)]),
    ];

    /// <summary>
    /// The flowers stand at x -0.45, 0 and 0.45, the middle one further forward at z -0.62, all
    /// within the lawn's radius of 0.9. Their kinds are i + seed, so the two petal colours take
    /// turns.
    /// </summary>
    static Prop Island(string name, int seed, Clay[] plants) => Prop.NearAndFar(name, 1.2f, Turf,
    [
        .. Round(seed, 0.9f),
        .. Enumerable.Range(0, 3).SelectMany(i => Bloom(i + seed, 0.14f).At((i - 1) * 0.45f, 0.07f, -0.4f - i % 2 * 0.22f)),
        .. plants,
    ], far: 5);

    /// <summary>A round lawn with a rim of grass, and earth below.</summary>
    internal static Clay[] Round(int seed, float radius) =>
    [
        Join(0.08f,
        [
            Drum(radius, 0.26f, round: 0.1f).At(0, -0.135f, 0).Paint(Lawn),
            .. Enumerable.Range(0, 12).Select(i => Egg(radius * 0.26f, 0.17f, radius * (0.13f + Vary(seed, i) * 0.06f))
                .At(0, -0.15f, radius * 0.95f).Turn(0, i * 30, 0).Paint(Hedge)),
        ]).Net(radius * 0.08f),
        Join(radius * 0.14f,
        [
            Drum(radius * 0.9f, radius * 0.4f, round: radius * 0.16f).At(0, -0.14f - radius * 0.2f, 0).Paint(Earth),
            .. Enumerable.Range(0, 7).Select(i => Limb(
                new(0, -0.2f - radius * 0.36f, -radius * 0.56f),
                new(0, -0.2f - radius * (0.62f + Vary(seed, i) * 0.3f), -radius * 0.44f),
                radius * 0.32f,
                radius * 0.15f).Turn(0, i * 360 / 7f + 12, 0).Paint(Earth)),
            Limb(new(0, -radius * 0.7f, 0), new(0, -radius * 1.4f, 0), radius * 0.45f, radius * 0.15f).Paint(Earth),
            Block(radius * 4, radius * 2, radius * 4).At(0, -radius * 1.95f, 0).Dye(Rock, radius * 0.35f),
        ]).Net(radius * 0.07f),
    ];

    /// <summary>
    /// The trunk starts below the lawn so that no gap shows, and ends at 0.6 of the height. The
    /// crown is centred at the full height, so it must hang down by 0.4 of it, 0.54 for a tree of
    /// 1.35, to meet the trunk. The slot tells which material the leaves number belongs to.
    /// </summary>
    internal static Clay[] Tree(int seed, float height, float crown, int leaves, int slot) =>
    [
        Join(0.1f,
            Limb(new(0, -0.05f, 0), new(0.04f, height * 0.6f, 0), crown * 0.19f, crown * 0.11f),
            Limb(new(0.04f, height * 0.4f, 0), new(-crown * 0.4f, height * 0.8f, 0), crown * 0.09f))
            .Paint(Bark).Material(1).Net(crown * 0.1f),
        Crown(seed, crown).At(0, height, 0).Paint(leaves).Material(slot).Net(crown * 0.09f),
    ];

    /// <summary>
    /// Three cones of 0.34 of the height are set 0.23 apart, so each overlaps the next by 0.11 and
    /// the top ends at 0.99. The trunk reaches 0.3, inside the lowest cone, which begins at 0.19.
    /// </summary>
    static Clay[] Fir(float height) =>
    [
        Limb(new(0, -0.05f, 0), new(0, height * 0.3f, 0), height * 0.055f).Paint(Bark).Material(1).Net(0.07f),
        Join(0.04f,
        [
            .. Enumerable.Range(0, 3).Select(i => Drum(height * (0.3f - i * 0.065f), height * 0.34f, height * 0.05f, height * 0.04f)
                .At(0, height * (0.36f + i * 0.23f), 0)),
        ]).Paint(Hedge).Net(height * 0.04f),
    ];
}
