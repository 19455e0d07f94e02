/*
 * Holds the fixed flower spots and draws the chances for the sparks. The delay is drawn once at
 * initialization and then shared by all sparks, while the place is drawn anew on each call, from
 * the rectangle of the closest room; with no room, or one without a rectangle, it is the origin.
 */
namespace KAVRO.Home;

/// <summary>Where flowers stand and sparks fly.</summary>
[FullName("KAVRO.Home.SettingsMainScene")]
public sealed class SettingsMainScene : SettingsBase
{
    const float FlowerHeight = 0.22f;
    const float FlashHeight = -0.3f;
    const float FlowerGlowSpeed = 0.15f;

    /// <summary>
    /// The table gives only x and z, and the height is put between them: (31.36, 1.23) becomes
    /// (31.36, 0.22, 1.23).
    /// </summary>
    readonly Vector3[] flowerPositions =
        [.. from place in ((float X, float Z)[])
            [
                (31.36f, 1.23f), (41.9f, -13.5f), (58.95f, 5.11f), (47.87f, 1.51f), (14.72f, 4.25f), (3.05f, -11.55f),
                (-23.91f, -11.55f), (-40.96f, -11.55f), (-46.13f, -11.55f), (72.07f, -12.1f),
            ]
            select new Vector3(place.X, FlowerHeight, place.Z)];

    float createMagicFlashDelay;

    protected override void InitializeInherit() => createMagicFlashDelay = Chance.Real(0.3f, 1.2f);

    public Vector3[] GetFlowerPositions() => flowerPositions;
    public float GetFlowerGlowSpeed() => FlowerGlowSpeed;
    public float GetCreateMagicFlashDelay() => createMagicFlashDelay;

    /// <summary>Somewhere on the ground of the room before which the camera stands.</summary>
    public Vector3 GetMagicFlashPosition() => ObjectReferences.roomSettings?.GetClosestRoom()?.type switch
    {
        RoomType.BEDROOM => Within(-32.1f, -12.9f, -14.4f, -11.03f),
        RoomType.KITCHEN => Within(-9.9f, 11.33f, -14.4f, -11.03f),
        RoomType.YARD => Within(17.3f, 53.9f, -12.5f, 10.7f),
        RoomType.BATHROOM => Within(-50.1f, -35.1f, -14.4f, -11.03f),
        RoomType.NURSERY => Within(60.4f, 79.21f, -14.4f, -11.03f),
        _ => Vector3.Zero,
    };

    /// <summary>
    /// Left and right bound x, near and far bound z.
    /// </summary>
    static Vector3 Within(float left, float right, float near, float far) => new(Chance.Real(left, right), FlashHeight, Chance.Real(near, far));
}
