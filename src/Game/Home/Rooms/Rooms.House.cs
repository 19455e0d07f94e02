/*
 * Builds the fixed outer shell of two houses as one scene node. House puts the blocks, including
 * those from FrontOf, into a single Still node, then adds one node from Outside for each end wall
 * and one from Roof for each house. All of them are placed from the same wall positions and
 * Ceiling height, so moving an outer wall takes its edge, front, end and roof along.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Home;

// what is seen of both houses from outside: edges of walls and floors, ends and roofs
partial class Rooms
{
    static SceneNode House() => new("House")
    {
        Still("HouseEdges",
        [
            .. new[] { Left, BathAndBed, BedAndKitchen, Right, NurseryLeft, NurseryRight }.Select(x =>
                Block(1.1f, Ceiling + 0.8f, 0.8f, 0.25f).At(x, Ceiling / 2, WallsFrom - 0.1f).In(Cream)),
            .. FrontOf(Left, Right, HouseGround), .. FrontOf(NurseryLeft, NurseryRight, NurseryGround),
            // the step between the kitchen and the yard, and that of the nursery
            Block(1.4f, 0.9f, 6, 0.2f).At(Right + 1, -0.33f, -8).In(Wood),
            Block(1.4f, 1, 6, 0.2f).At(NurseryLeft - 1, -0.3f, -8).In(Wood),
        ]),
        Outside("HouseEnds", "FFF3DC", Right + Wall, 1), Outside("HouseStart", "FFF3DC", Left - Wall, -1),
        Outside("NurseryEnds", "FFE9EC", NurseryLeft - Wall, -1), Outside("NurseryStart", "FFE9EC", NurseryRight + Wall, 1),
        Roof("HouseRoof", Left, Right, "F0907A", "D9705E"), Roof("NurseryRoof", NurseryLeft, NurseryRight, "8FC7E8", "6BA9D2"),
    };

    /// <summary>
    /// Both beams are centred between the walls and overhang them, the lower by 0.6 on each side
    /// and the upper by 0.8.
    /// </summary>
    static Clay[] FrontOf(float left, float right, float ground) =>
    [
        Block(right - left + 1.2f, 1.1f, 0.9f, 0.3f).At((left + right) / 2, ground - 0.5f, Front).In(Wood),
        Block(right - left + 1.6f, 1, 0.9f, 0.3f).At((left + right) / 2, Ceiling + 0.5f, WallsFrom - 0.2f).In(Cream),
    ];

    /// <summary>The outer side of a house's last wall, with clapboards.</summary>
    static SceneNode Outside(string name, string colour, float x, int side)
    {
        var box = new Box(new(x - 99, -0.35f, -99), new(x + 99, 99, 99));
        // For side -1 the panel starts at Back and runs to WallsFrom, otherwise the reverse. It
        // covers the same stretch, but the changed direction turns its face to the other side.
        Vector3 along = new(0, 0, (Back - WallsFrom) * side);
        return new(name)
        {
            new MeshRenderer(Shell.Of(name, box, new Panel(new(x, -0.4f, side > 0 ? WallsFrom : Back), along, new(0, Ceiling + 0.6f, 0))),
                Surface(name, $"{colour} FFFFFF FFFFFF FFFFFF", Patterns.Planks("E9D3B4"), 0.1f)),
        };
    }

    static SceneNode Roof(string name, float left, float right, string colour, string mark)
    {
        // Wide enough to hold the whole slope, which rises 9 while going back 7.
        var box = new Box(new(-999), new(999));
        return new(name)
        {
            new MeshRenderer(Shell.Of(name, box, new Panel(new(left - 1, Ceiling + 0.6f, WallsFrom - 1.6f), new(right - left + 2, 0, 0), new(0, 9, 7))),
                Surface(name, $"{colour} FFFFFF FFFFFF FFFFFF", Patterns.Shingles(mark), 0.16f)),
        };
    }
}
