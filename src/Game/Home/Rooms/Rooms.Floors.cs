using static KAVRO.Workshop.House;

namespace KAVRO.Home;

// where the pet can walk
partial class Rooms
{
    /// <summary>How far the middle of the pet keeps from a thing.</summary>
    const float Body = 0.9f;

    /// <summary>
    /// What stands on the floors: left, right, near and far edge. The line z = -8, along which the pet goes from room to
    /// room, is free everywhere, and so is each place where it uses a thing.
    /// </summary>
    static readonly (float Left, float Right, float Near, float Far)[]
        inHouse =
        [
            (BathAndBed - Wall, BathAndBed + Wall, WallsFrom, Back), (BedAndKitchen - Wall, BedAndKitchen + Wall, WallsFrom, Back),
            (-4.3f, 3.4f, -3.5f, 1.2f), // table
            (-9, -3.4f, 3.8f, Back), (-2.5f, Right, 6.2f, Back), // fridge, counter
            (-31.4f, -21.9f, 0.2f, 5.2f), (-18, BedAndKitchen, 3.6f, Back), // bed, wardrobe
            (-46.2f, -45.8f, 1.6f, Back), (-50.8f, -47.5f, 4.6f, Back), // the toilet and the boards beside it
            (-45.6f, -37.6f, 3.2f, Back), (-48, -46.3f, -3.6f, -2.8f), // washstand, duck
        ],
        inYard =
        [
            (23.6f, 25.8f, 5.4f, 7.6f), (26.8f, 32.4f, 4.4f, 6), (40.7f, 41.7f, 7, 8), (47, 53.6f, 0.6f, 5), // tree, map, vane, bench
            (42.8f, 48.6f, 6.2f, Back), (39.8f, 41.4f, 0.4f, 2), // kennel, bowl
            (38.1f, 39.1f, -5, -4), // ball
        ],
        inNursery =
        [
            (60.4f, 64.8f, 3.4f, Back), (65.6f, 73.2f, 6.8f, Back), (73.2f, 79.2f, 3.4f, Back), // globe, board, slot machine
        ];

    static SceneNode Floors() => new("Floors")
    {
        Walkway("HouseFloor", Left + Wall, Right + Wall, House.Ground, inHouse),
        Walkway("HouseStep", Right + Wall, Right + 1.7f, 0.1f, []),
        Walkway("YardFloor", Right + 1.7f, NurseryLeft - 1.7f, YardGround, inYard),
        Walkway("NurseryStep", NurseryLeft - 1.7f, NurseryLeft - Wall, 0.2f, []),
        Walkway("NurseryFloor", NurseryLeft - Wall, NurseryRight - Wall, NurseryGround, inNursery),
    };

    static SceneNode Walkway(string name, float left, float right, float height, (float Left, float Right, float Near, float Far)[] things)
    {
        const float near = Front + Body, far = Back - Body;
        Vector3 middle = new((left + right) / 2, height, (near + far) / 2);
        return new(name, middle.X, middle.Y, middle.Z)
        {
            new WalkableStrip(right - left, far - near, [.. from t in things select new FloorArea(
                (t.Left + t.Right) / 2 - middle.X, (t.Near + t.Far) / 2 - middle.Z, t.Right - t.Left + 2 * Body, t.Far - t.Near + 2 * Body)]),
        };
    }
}
