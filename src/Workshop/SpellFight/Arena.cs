using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// The court of the spell fight in a violet evening: a flat paved floor, and two lanes that lead the enemy up a ramp and
/// end in a drop. Nothing stands on the floor or the lanes.
/// </summary>
public static partial class Arena
{
    public const float West = -6;
    public const float East = 9;
    public const float South = -10;
    public const float North = 7;

    /// <summary>Where the middle of the north lane (x) and of the east lane (z) meets the floor's edge.</summary>
    public const float NorthLane = 5;
    public const float EastLane = 0;

    public const float LaneWidth = 4;
    public const float NorthLaneLength = 11;
    public const float EastLaneLength = 14;

    const float DropHeight = 2.1f;
    const float FootHeight = 0.2f;

    /// <summary>Distances from the drop between which a lane is a ramp.</summary>
    public const float RampTop = 2.5f;
    public const float RampFoot = 7.5f;

    public static readonly Colour Sky = Colour.Hex("5B4798");
    public static readonly Haze Haze = new(Sky, 26, 62);

    public static readonly Vector3 ViewTurn = new(52, 25, 0);
    public static readonly Vector3 ViewPlace = new(-3.5f, 17.3f, -13.8f);

    public static float LaneHeight(float fromDrop) =>
        float.Lerp(DropHeight, FootHeight, Math.Clamp((fromDrop - RampTop) / (RampFoot - RampTop), 0, 1));

    public static SceneNode Node()
    {
        var sun = new Sun
        {
            Colour = Colour.Hex("FFDDB8"),
            Sky = Colour.Hex("C9BCEB"),
            Bounce = Colour.Hex("C9A0C8"),
            ShadowReach = 40,
        };
        var arena = new SceneNode("Arena")
        {
            Turned(new SceneNode("Sun") { sun }, new(46, -22, 0)),
            new SceneNode("Meadow", 0, -0.16f, 0) { new MeshRenderer(FlatMesh.Floor("ArenaMeadow", 200, 200), meadow) },
            new SceneNode("Mortar", (West + East) / 2, -0.12f, (South + North) / 2)
            {
                new MeshRenderer(FlatMesh.Floor("ArenaMortar", East - West + 0.6f, North - South + 0.6f), mortar),
            },
            Paving.Node(),
            Kerb.Node(),
            Put(Emblem, 2.2f, -1.2f, 25),
            Put(Pad(Blue), -0.6f, -5.6f, 25),
            Put(Lane(NorthLaneLength), NorthLane, North),
            Put(Lane(EastLaneLength), East, EastLane, 90),
            Put(Pad(Red), NorthLane, 16.35f, 25, y: FootHeight),
            Put(Pad(Red), 21.06f, EastLane, 25, y: FootHeight),
            Put(Tent(Red), NorthLane, 20.4f),
            Put(Tent(Red), 25.4f, EastLane, 90),
            Put(Tent(Blue), -10.6f, -11, 235),
            Put(Undergrowth[1], 1.2f, -11.7f, 10),
            Put(Undergrowth[2], -1.4f, -11.6f, 25),
            Put(Tower, 12.2f, 10, 35),
        };
        foreach (var (x, z) in lanterns)
            arena.Add(LitLantern(x, z));
        foreach (var (colour, x, z) in banners)
            arena.Add(Put(Banner(colour), x, z, 25));
        Plant(arena);
        return arena;
    }

    static readonly (float X, float Z)[] lanterns =
    [
        (-6.8f, -10.8f), (-6.8f, -5), (-6.8f, 1), (-6.8f, 7.8f), (-2, 7.8f), (2.1f, 7.8f), (7.9f, 7.8f),
        (9.8f, 2.9f), (9.8f, -2.9f), (9.8f, -10.8f), (3.2f, -10.9f), (-3, -10.9f), (2.1f, 17.5f), (7.9f, 17.5f),
    ];

    static readonly (int Colour, float X, float Z)[] banners =
    [
        (Red, 0, 8.6f), (Red, 10.4f, 5.4f), (Red, 1.9f, 13), (Red, 8.1f, 13.5f), (Red, 10.2f, -6.5f),
        (Blue, -7.2f, -2), (Blue, -7.2f, -7.8f),
    ];

    /// <summary>A wood all round, for the camera can be turned; near the court only what is low.</summary>
    static void Plant(SceneNode arena)
    {
        const float spacing = 3.5f;
        for (var i = 0; i < 22 * 22; i++)
        {
            var x = -38 + (i % 22 + Vary(i, 1) * 0.7f) * spacing;
            var z = -42 + (i / 22 + Vary(i, 2) * 0.7f) * spacing;
            var clear = Clearing(new(x, z));
            if (clear < 0.9f || new Vector2(x + 2, z + 9).Length() > 41 || clear > 9 && Vary(i, 3) < 0.45f)
                continue;
            // a tree in the south would stand between camera and court
            var low = clear < (z < South ? 6 : 2.2f) || Vary(i, 4) < 0.2f;
            var kinds = low ? Undergrowth : Trees;
            var plant = Put(kinds[(int)(Vary(i, 5) * kinds.Length)], x, z, Vary(i, 6) * 360, y: -0.16f);
            plant.LocalScale = new(0.85f + Vary(i, 7) * 0.4f);
            arena.Add(plant);
        }
    }

    /// <summary>How far a place is from all that is built.</summary>
    static float Clearing(Vector2 place) => built.Distance(place);

    static readonly Shape built =
        Shape.Box(East - West + 1.4f, North - South + 1.4f).At((West + East) / 2, (South + North) / 2)
        + Shape.Box(5.4f, 16).At(NorthLane, 15)
        + Shape.Box(19, 5.4f).At(18.5f, EastLane)
        + Shape.Circle(2.4f).At(-10.6f, -11)
        + Shape.Circle(2).At(12.2f, 10);

    static SceneNode LitLantern(float x, float z)
    {
        var lantern = Put(Lantern, x, z);
        lantern.Add(Turned(new SceneNode("Pool", 0, 0.02f, 0) { new SpriteRenderer(glow) }, new(90, 0, 0)));
        lantern.Add(Turned(new SceneNode("Halo", 0, 1.7f, 0) { new SpriteRenderer(halo) }, new(90, 0, 0)));
        return lantern;
    }

    static SceneNode Put(Prop prop, float x, float z, float turn = 0, float y = 0)
    {
        var node = Turned(prop.Node(), new(0, turn, 0));
        node.LocalPosition = new(x, y, z);
        return node;
    }

    static SceneNode Turned(SceneNode node, Vector3 degrees)
    {
        node.LocalEuler = degrees;
        return node;
    }
}
