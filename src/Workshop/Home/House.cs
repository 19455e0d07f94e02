using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <param name="Walls">Their material holds the paper, then the lower part.</param>
public sealed record RoomModel(string Name, Prop Walls, Prop Floor, Prop Ceiling, Prop Things, Prop Frame);

/// <summary>
/// The home is one strip along x, like a doll's house that stands in a meadow: bathroom, bedroom and kitchen under
/// one roof, then the yard, then the nursery. The camera looks along +z. Floors reach from <see cref="Front"/> to
/// the back walls; side walls begin at <see cref="WallsFrom"/>, so the pet passes in front of them.
/// </summary>
public static partial class House
{
    /// <summary>Depths: the edge of the floors, the front edges of side walls, and the back walls.</summary>
    public const float Front = -10.8f;
    public const float WallsFrom = -5;
    public const float Back = 10;

    const float Ceiling = 21;

    /// <summary>Heights of the floors.</summary>
    public const float Ground = Furniture.Ground;
    public const float YardGround = -0.35f;
    public const float NurseryGround = 0.76f;

    /// <summary>The middles of the walls, from left to right, and half of their thickness.</summary>
    public const float Left = -53.6f;
    public const float BathAndBed = -31.85f;
    public const float BedAndKitchen = -10.07f;
    public const float Right = 11.7f;
    public const float NurseryLeft = 58.9f;
    public const float NurseryRight = 80.7f;
    public const float Wall = 0.4f;

    /// <summary>The shell of a room with all that always stands in it.</summary>
    /// <param name="wainscot">Where the lower part ends and the paper begins.</param>
    /// <param name="windows">Left, bottom, width and height of the holes in the back wall.</param>
    /// <param name="still">What belongs to the house, or hangs so high that its shadow would only darken the walls.</param>
    static RoomModel Room(string name, float left, float right, float ground, float wainscot, Material floor, string ceiling,
        Vector4[] windows, Clay[] things, Clay[] still)
    {
        (left, right) = (left + Wall, right - Wall);
        float width = right - left, deep = Back - WallsFrom;
        var box = new Box(new(left, ground, -30), new(right, Ceiling, Back));
        Vector3 x = Vector3.UnitX, y = Vector3.UnitY, z = Vector3.UnitZ;
        Panel[] Walls(float bottom, float top, int place) =>
        [
            new(new(left, bottom, Back), x * width, y * (top - bottom), place)
            {
                Holes = [.. from w in windows where w.Y < top && w.Y + w.W > bottom select new Vector4(w.X - left, w.Y - bottom, w.Z, w.W)],
            },
            new(new(left, bottom, WallsFrom), z * deep, y * (top - bottom), place),
            new(new(right, bottom, Back), -z * deep, y * (top - bottom), place),
        ];
        Clay[] edges =
        [
            Block(width, 0.75f, 0.4f, 0.14f).At((left + right) / 2, ground + 0.35f, Back).In(White),
            Block(deep, 0.75f, 0.4f, 0.14f).Turn(0, 90, 0).At(left, ground + 0.35f, (Back + WallsFrom) / 2).In(White),
            Block(deep, 0.75f, 0.4f, 0.14f).Turn(0, 90, 0).At(right, ground + 0.35f, (Back + WallsFrom) / 2).In(White),
            Block(width, 0.5f, 0.36f, 0.14f).At((left + right) / 2, wainscot, Back).In(White),
            Block(deep, 0.5f, 0.36f, 0.14f).Turn(0, 90, 0).At(left, wainscot, (Back + WallsFrom) / 2).In(White),
            Block(deep, 0.5f, 0.36f, 0.14f).Turn(0, 90, 0).At(right, wainscot, (Back + WallsFrom) / 2).In(White),
        ];
        var walls = Shell.Of(name + "Walls", box, [.. Walls(ground, wainscot, 1), .. Walls(wainscot, Ceiling, 0)]);
        var above = Shell.Of(name + "Ceiling", box, new Panel(new(left, Ceiling, Back), x * width, -z * deep));
        return new(
            name,
            Walls: new(walls, Furniture.Look(name + "/Wallpaper1")),
            Floor: Floor(name + "Floor", left - Wall, right + Wall, ground, Front, Back, floor),
            Ceiling: new(above, Surface(name + "Ceiling", ceiling, shine: 0.24f)),
            Things: Standing(name + "Things", things),
            Frame: Still(name + "Frame", [.. edges, .. still]));
    }

    /// <summary>A piece of a room's walls, half unrolled: the paper above their lower part.</summary>
    public static Prop Swatch(Material walls) => new(new Sculpture("Swatch",
        Block(8, 6.4f, 0.4f, 0.18f).At(0, 1.3f, 0),
        Block(8, 2.2f, 0.5f, 0.2f).At(0, -3, 0).Paint(1),
        Drum(0.9f, 9, round: 0.2f).At(4, 0.2f, -0.7f)).Mesh(), walls);

    /// <summary>The corners of the space in which the home's cameras stay.</summary>
    static readonly Vector3[] allRound =
    [
        .. from x in new[] { Left, NurseryRight }
           from y in new[] { 2, Ceiling }
           from z in new[] { -40, 0 }
           select new Vector3(x, y, z),
    ];

    static Prop Standing(string name, Clay[] things) =>
        new(new Sculpture(name, things) { Detail = 7, Coarseness = 1.8f, SeenFrom = allRound }.Mesh(), Crayons.Materials);

    static Prop Still(string name, Clay[] things, float detail = 7) =>
        new(new Sculpture(name, things) { Detail = detail, Coarseness = 2.5f, SeenFrom = allRound }.Mesh(), Crayons.Shadowless);

    internal static Prop Floor(string name, float left, float right, float height, float near, float far, Material material)
    {
        Vector3 corner = new(left, height, near);
        Vector3 size = new(right - left, 0, far - near);
        var panel = new Panel(corner, size with { Z = 0 }, size with { X = 0 });
        return new(Shell.Of(name, new(corner with { Z = -99 }, corner + size with { Y = 99 }), panel), material);
    }

    /// <summary>Big surfaces: no gloss, and no shadow of their own.</summary>
    internal static Material Surface(string name, string colour, Picture? pattern = null, float scale = 1, float shine = 0) => new(name)
    {
        Palette = [Colour.Hex(colour), Colour.White, Colour.White, Colour.White], Pattern = pattern, PatternScale = scale, Gloss = 0.1f, CastsShadow = false,
        Emission = new(1, 0.94f, 0.85f, shine),
    };
}
