using KAVRO.Home;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The home as the player sees it.</summary>
static class RoomExhibits
{
    [Exhibit("RoomKitchen")]
    static void ShowKitchen(Stage stage) => Show(stage, 0, -25, Furniture.Ground);

    [Exhibit("RoomBedroom")]
    static void ShowBedroom(Stage stage) => Show(stage, -21, -25, Rooms.HouseGround);

    [Exhibit("RoomBathroom")]
    static void ShowBathroom(Stage stage) => Show(stage, -43, -25, Rooms.HouseGround);

    [Exhibit("RoomNursery")]
    static void ShowNursery(Stage stage) => Show(stage, 69, -25, Rooms.NurseryGround);

    [Exhibit("RoomYard")]
    static void ShowYard(Stage stage) => Show(stage, 35, -30, Rooms.YardGround);

    [Exhibit("RoomBetween")]
    static void ShowBetween(Stage stage) => Show(stage, 16, -27, Rooms.YardGround);

    [Exhibit("RoomFar")]
    static void ShowFar(Stage stage) => Show(stage, -8, -55, Rooms.YardGround);

    static void Show(Stage stage, float x, float z, float ground)
    {
        World.Add(Rooms.Build());
        stage.Camera.FieldOfView = 60;
        stage.Camera.Node.Position = new(x, 7.28f, z);
        stage.Put(new DogFigure().Node, x, ground, -8);
        stage.Run(0.2f);
    }
}
