/*
 * Makes the board's pictures as static fields: one of each island, one for an island not yet
 * found, and the pin. Island sets out three pairs of ground and thing around the middle, adds a
 * chest tile in front and passes the list to Collage. Collage turns the list into a scene of flat
 * pieces for the Photographer, always with the same camera and size, so the pictures can replace
 * one another.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>For the journey's board and its small map.</summary>
public static class JourneyPictures
{
    /// <summary>Four tiles of each island.</summary>
    public static readonly Sprite[] Islands =
    [
        Island("Meadow", (Grounds.Turf[1], Flora.Trees[4]), (Grounds.Meadow[2], Flora.Mushrooms[0]),
            (Grounds.Turf[0], Flora.Trees[5])),
        Island("Vineyard", (Grounds.Moss[0], Flora.Vines[0]), (Grounds.Lawn[1], Flora.Flowers[2]),
            (Grounds.Glade[1], Flora.Vines[1])),
        Island("Desert", (Grounds.Sand[0], Flora.Palms[0]), (Grounds.Sandstone[0], Flora.Cacti[0]),
            (Grounds.Sand[2], Flora.ClayRocks[1])),
        Island("Sky", (Grounds.DarkPaving[0], Treasures.Gift[0]), (Grounds.LightPaving[0], null),
            (Grounds.LightPaving[3], null)),
        Island("Wood", (Grounds.ForestFloor[0], Flora.Oaks[0]), (Grounds.Turf[2], Flora.Trees[7]),
            (Grounds.ForestFloor[2], Flora.Oaks[1])),
    ];

    /// <summary>
    /// Goes straight to Collage, as it has neither tiles nor a chest.
    /// </summary>
    public static readonly Sprite Undiscovered = Collage("Undiscovered",
        (Grounds.GreyCrags[0], 0, 0.6f),
        (Backdrops.Clouds[2], 1.2f, 1.15f),
        (Backdrops.Clouds[1], -0.5f, -0.9f));

    /// <summary>Points at the tile on which the dog stands.</summary>
    public static readonly Sprite Pin = Drawing.Sprite("JourneyPin", 100, 120, d => d
        .Clay(Drop(40, 106).Turn(180), Palette.Alarm)
        .Fill(Circle(28).At(0, 13), Palette.Cream)
        .Put(Signs.Paw, 0, 13, 46));

    /// <summary>The tile in front is of the left one's ground, and has the chest.</summary>
    static Sprite Island(
        string name, (Sprite Ground, Sprite? Thing) back, (Sprite Ground, Sprite? Thing) left,
            (Sprite Ground, Sprite? Thing) right) =>
        Collage(name,
            (back.Ground, 0, 0.5f), (back.Thing, 0, 0.5f),
            (left.Ground, -1, 0), (left.Thing, -1, 0),
            (right.Ground, 1, 0), (right.Thing, 1, 0),
            (left.Ground, 0, -0.5f), (Treasures.Chest[0], 0, -0.5f));

    /// <summary>
    /// A null picture, such as the bare tiles of the sky island have, still gets its piece in the
    /// scene.
    /// </summary>
    static Sprite Collage(string name, params (Sprite? Picture, float X, float Y)[] pieces) =>
        Photographer.Sprite("Island" + name, () =>
    {
        var collage = new SceneNode(name);
        // The pieces get no depth of their own, so the list has to run from back to front, each
        // ground just before its thing.
        foreach (var (picture, x, y) in pieces)
            collage.Add(new SceneNode("Piece", x, y) { new SpriteRenderer(picture) });
        return collage;
    }, 250, 220, new() { Pitch = 0, Yaw = 0, Scale = 53, Aim = new(0, 0.12f, 0) });
}
