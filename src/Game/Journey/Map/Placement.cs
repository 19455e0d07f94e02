/*
 * Tables of constants say where each ground or obstacle picture lies on its tile and how much it
 * is enlarged. Both Of methods choose a Placement from a kind and the picture's index. Fit works
 * the inverse into a sprite, dividing its size by the scale and shifting its pivot, so that a node
 * given the same Placement by Apply shows the picture in true size. Sprite and node must therefore
 * share one Placement. Positions lie in the map's x and z, sprites in x and y; FlatPosition and
 * FlatScale bridge the two.
 */
using static KAVRO.Journey.TJourneyMapTileObstacle;

namespace KAVRO.Journey;

/// <summary>Where a flat picture lies, seen from its tile's origin, and how much it is enlarged there.</summary>
public readonly record struct Placement(Vector3 Position, Vector3 Scale)
{
    /// <summary>The middle of a tile's upper face.</summary>
    public static readonly Vector3 TileMiddle = new(0, 0, 0.556f);

    public static readonly Placement Secret = new(0.042f, 0.63f, 1);

    /// <summary>
    /// Keeps y at 0 and scales all axes alike. Entries that stretch, such as Bush 4 with 1 across
    /// and 1.5 along z, use the primary constructor instead.
    /// </summary>
    Placement(float x, float z, float scale) : this(new Vector3(x, 0, z), new Vector3(scale)) { }

    /// <summary>
    /// Relies on the enum's order: a kind inserted between these four would be placed as a sky rock
    /// too.
    /// </summary>
    public static bool IsSkyRock(TJourneyMapTile kind) =>
        kind is >= TJourneyMapTile.SkyRockBrown and <= TJourneyMapTile.SkyRockTileLight;

    /// <summary>
    /// The first matching arm wins, so index 3 of the sky rocks must stand before their general
    /// arm: it gets scale 1.9, the others 1.7.
    /// </summary>
    public static Placement Of(TJourneyMapTile kind, int spriteIndex) => (kind, spriteIndex) switch
    {
        (_, 3) when IsSkyRock(kind) => new(0.018f, -0.17f, 1.9f),
        _ when IsSkyRock(kind) => new(0, 0, 1.7f),
        (TJourneyMapTile.DirtTileWithGrassAndObstacle, 0) => new(0, 0.1f, 1.7f),
        (TJourneyMapTile.DirtTileWithGrassAndObstacle, 1) => new(0, 0.15f, 1.7f),
        (TJourneyMapTile.DirtTileWithGrassAndObstacle, _) => new(0, 0, 1.7f),
        _ => new(0, 0, 1.55f),
    };

    /// <summary>
    /// Kinds and indices not listed, such as Chest, fall to no offset and scale 1. For Stone 0, Fit
    /// turns z 0.66 into (0.66 - 0.556) * 100 = 10.4, which moves the pivot of a picture 200 high
    /// by 0.052.
    /// </summary>
    public static Placement Of(TJourneyMapTileObstacle kind, int spriteIndex) => (kind, spriteIndex) switch
    {
        (Bush, >= 0 and <= 2) => new(0.07f, 0.692f, 0.9f),
        (Bush, 3) => new(0.013f, 0.638f, 1.2f),
        (Bush, 4) => new(new(0.08f, 0, 0.67f), new(1, 1, 1.5f)),
        (Flower, >= 0 and <= 3) => new(0.08f, 0.65f, 1),
        (Grass, 0) => new(0.06f, 0.88f, 1),
        (Grass, 1) => new(0.07f, 0.73f, 1),
        (Grass, 2) => new(0.13f, 1.15f, 1.5f),
        (GrassWithStone, >= 0 and <= 4) => new(-0.05f, 0.83f, 1),
        (GrassWithStone, 5 or 6) => new(0.03f, 0.64f, 0.8f),
        (Mushrooms, 0) => new(0, 0.566f, 1),
        (Stone, 0) => new(0, 0.66f, 1),
        (Stone, >= 1 and <= 3) => new(0.06f, 0.59f, 0.8f),
        (Stump, 0 or 1 or 3) => new(0.039f, 0.628f, 1),
        (Stump, 2) => new(0, 0.77f, 1),
        (Oak, >= 0 and <= 3) => new(-0.03f, 1.17f, 1.5f),
        (Palm, >= 0 and <= 7) => new(0, 1.33f, 1.5f),
        (Thorns, 0) => new(-0.03f, 0.76f, 1),
        (Thorns, 1 or 2) => new(0.01f, 0.71f, 1),
        (Tree, >= 0 and <= 6) => new(0.16f, 1.09f, 1.5f),
        (Tree, 7) => new(0.16f, 1.09f, 1.4f),
        (TreeDry, >= 0 and <= 2) => new(-0.11f, 1.22f, 1.5f),
        (TreeDry, 3) => new(0.02f, 1.01f, 1.5f),
        (TreeWithLabel, >= 0 and <= 2) => new(new(0.07f, 0, 0.96f), new(1.2f, 1.5f, 1.2f)),
        (TreeWithPointer, >= 0 and <= 2) => new(0, 1.2f, 1.5f),
        (Vine, 0) => new(0.061f, 0.869f, 1.2f),
        (Vine, 1 or 3) => new(0.093f, 0.597f, 0.8f),
        (Vine, 2) => new(-0.009f, 0.661f, 0.8f),
        (Vine, 4 or 5) => new(-0.071f, 0.625f, 0.76f),
        (StoneСlay, 0 or 3 or 4) => new(0.01f, 0.57f, 0.7f),
        (StoneСlay, 1 or 2) => new(0.01f, 0.57f, 1),
        _ => new(0, 0, 1),
    };

    /// <summary>
    /// The map's z becomes the picture's y.
    /// </summary>
    public Vector2 FlatPosition => new(Position.X, Position.Z);
    public Vector2 FlatScale => new(Scale.X, Scale.Z);

    public void Apply(SceneNode node)
    {
        node.LocalPosition = Position;
        node.LocalScale = Scale;
    }

    /// <summary>The sprite that, placed like this, shows a picture in its true size with its pivot on the tile's middle.</summary>
    public Sprite Fit(Sprite picture) => new(picture.Name, picture.Picture, picture.Size / FlatScale)
    {
        Pivot = picture.Pivot + (FlatPosition - new Vector2(TileMiddle.X, TileMiddle.Z)) * 100 / picture.Size,
    };

    /// <summary>A node on which a sprite lies flat with its top to +z. Of two with one order, the higher is in front.</summary>
    public static SceneNode Flat(string name, SpriteRenderer picture, float height = 0)
    {
        var node = new SceneNode(name, 0, height, 0) { picture };
        node.LocalEuler = new(90, 0, 0);
        return node;
    }
}
