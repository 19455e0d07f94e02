/*
 * Gives callers the parts of the open home without a null check of their own: each property reads
 * ObjectReferences anew, and Found turns a missing part into an InvalidOperationException that
 * names its type.
 */
namespace KAVRO.Pet;

/// <summary>What every open home has. Where perhaps none is open, ask <see cref="ObjectReferences"/>.</summary>
public static class InHome
{
    public static ControllerPlayer Pet => Found(ObjectReferences.playerController);
    public static ControllerCamera Camera => Found(ObjectReferences.mainCameraController);
    public static MainManager MainManager => Found(ObjectReferences.mainManager);
    public static GameManager FreeRoam => Found(ObjectReferences.gameManager);
    public static RoomSettings Rooms => Found(ObjectReferences.roomSettings);
    public static ItemSettings Items => Found(ObjectReferences.itemSettings);

    static T Found<T>(T? part) where T : Component =>
        part ?? throw new InvalidOperationException($"No home is open that has a {typeof(T).Name}");
}
