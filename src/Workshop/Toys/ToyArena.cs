/*
 * Builds a still backdrop as one scene node: two flat planes for floor and wall, and one sculpted
 * mesh for all that has volume. Build joins the three. The methods that make the ring, ropes and
 * bunting only return clay pieces, which Things gathers into a single sculpture and keeps. What
 * stands on the room's floor takes its height from Ground, 0.4 below the floor of the ring.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>
/// A little ring on a playroom floor, with building blocks and bunting before a starry wall. It is seen from -z and
/// above; the floor of the ring is at y 0.
/// </summary>
public static class ToyArena
{
    /// <summary>
    /// Both anchors lie on the ring's floor, 1.9 apart, and 0.62 further from the viewer than the
    /// ring's middle.
    /// </summary>
    public static readonly Vector3 FriendsAnchor = new(0.95f, 0, 0);
    public static readonly Vector3 EnemiesAnchor = new(-0.95f, 0, 0);

    const float Middle = -0.62f;
    const float Ground = -0.4f;
    const float WallDepth = 3.4f;

    /// <summary>Low, so that the whole set can sink out of the picture.</summary>
    const float WallHeight = 4.2f;

    public static SceneNode Build()
    {
        var floor = new Material("ToyArenaFloor")
        {
            Palette = [Colour.Hex("EDBE8C")],
            Pattern = Patterns.Planks("D8B498"),
            PatternScale = 0.22f,
            CastsShadow = false,
        };
        var wall = new Material("ToyArenaWall")
        {
            Palette = [Colour.Hex("B4DDF7")],
            Pattern = Patterns.Stars("E0ECFA"),
            PatternScale = 0.6f,
            Gloss = 0,
            CastsShadow = false,
        };
        // The floor starts at z -18 and is 18 + WallDepth long, so it ends just where the wall
        // stands, even if WallDepth changes.
        var floorMesh = FlatMesh.Of("ToyArenaFloor", (new(-16, Ground, -18), new(32, 0, 0), new(0, 0, 18 + WallDepth)));
        var wallMesh = FlatMesh.Of("ToyArenaWall", (new(-16, Ground, WallDepth), new(32, 0, 0), new(0, WallHeight, 0)));
        return new("ToyArena")
        {
            new Prop(floorMesh, floor).Node(),
            new Prop(wallMesh, wall).Node(),
            new Prop(Things, Crayons.Materials).Node(),
        };
    }

    /// <summary>
    /// Sculpted at the first Build and then shared by later ones, which make only nodes and the two
    /// flat materials anew. The yellow block sits 0.9, one block side, above Ground and so rests
    /// across its two neighbours.
    /// </summary>
    static Mesh Things => field ??= new Sculpture("ToyArenaThings",
    [
        .. Podium(),
        .. Ropes(),
        .. Bunting(),
        .. ToyBlock(Crayon.Coral, Shape.Heart(0.55f)).Turn(12).At(-3.3f, Ground, 2.5f),
        .. ToyBlock(Crayon.Mint, Shape.Circle(0.25f)).Turn(-8).At(-2.3f, Ground, 2.7f),
        .. ToyBlock(Crayon.Yellow, Star(0.33f)).Turn(-6).At(-2.85f, Ground + 0.9f, 2.6f),
        .. ToyBlock(Crayon.Violet, Star(0.33f)).Turn(-16).At(3.2f, Ground, 2.5f),
        Ball(0.42f).At(3.2f, Ground + 1.3f, 2.5f).In(Crayon.Orange),
        Block(16, 0.4f, 0.3f).At(0, Ground + WallHeight, WallDepth).In(Crayon.White),
        Block(32, 0.5f, 0.2f).At(0, Ground + 0.25f, WallDepth).In(Crayon.White),
    ])
    { Detail = 4, Coarseness = 1.5f }.Mesh();

    static Shape Star(float radius) => Shape.Star(5, radius, radius * 0.52f, radius * 0.12f);

    /// <summary>
    /// The teal mat is 0.3 high around y -0.15, so its top is the ring's floor at y 0. The red base
    /// ends at -0.06 and leaves a low step; the seven stars sit on its front face.
    /// </summary>
    static Clay[] Podium() =>
    [
        Block(6.7f, 0.36f, 3.9f, 0.16f).At(0, Ground + 0.16f, Middle).In(Crayon.Red),
        Block(6.4f, 0.3f, 3.6f, 0.12f).At(0, -0.15f, Middle).In(Crayon.Teal),
        .. Enumerable.Range(-3, 7)
            .Select(i => Slab(Star(0.13f), 0.07f).At(i * 0.9f, Ground + 0.16f, Middle - 1.96f).In(Crayon.Yellow)),
    ];

    /// <summary>The front stays open.</summary>
    static IEnumerable<Clay> Ropes()
    {
        const float X = 3.05f;
        const float Back = Middle + 1.62f;
        const float Front = Middle - 1.62f;

        foreach (var (x, crayon) in new[] { (-X, Crayon.Violet), (X, Crayon.Blue) })
        {
            foreach (var z in new[] { Back, Front })
            {
                yield return Limb(new(x, 0, z), new(x, 0.95f, z), 0.12f).In(crayon);
                yield return Ball(0.19f).At(x, 1.1f, z).In(Crayon.Yellow);
            }
            yield return Limb(new(x, 0.8f, Front), new(x, 0.8f, Back), 0.05f).In(Crayon.Red);
            yield return Limb(new(x, 0.42f, Front), new(x, 0.42f, Back), 0.05f).In(Crayon.White);
        }
        yield return Limb(new(-X, 0.8f, Back), new(X, 0.8f, Back), 0.05f).Net(0.04f).In(Crayon.Red);
        yield return Limb(new(-X, 0.42f, Back), new(X, 0.42f, Back), 0.05f).Net(0.04f).In(Crayon.White);
    }

    static IEnumerable<Clay> Bunting()
    {
        Crayon[] colours = [Crayon.Coral, Crayon.Yellow, Crayon.Mint, Crayon.Violet, Crayon.Orange];
        // The cord hangs lowest in the middle, at 2.3, and climbs to about 3.2 at x 4.5.
        static Vector3 Cord(float x) => new(x, 2.3f + x * x * 0.045f, WallDepth - 0.15f);
        var flag = Shape.Polygon(0.06f, (-0.32f, 0), (0.32f, 0), (0, -0.72f));
        for (var i = -6; i <= 6; i++)
        {
            // Five degrees for each unit of x come close to the cord's slope of 0.09 x: at 4.5 the
            // flag turns 22.5 degrees and the cord rises at 22. The turn comes before At, so each
            // flag swings about its own top edge.
            var x = i * 0.75f;
            yield return Slab(flag, 0.1f, 0.05f).Turn(0, 0, x * 5).At(Cord(x)).Net(0.025f)
                .In(colours[(i + 6) % colours.Length]);
            // Each piece reaches half a step to both sides, so neighbours meet end to end.
            yield return Limb(Cord(x - 0.375f), Cord(x + 0.375f), 0.04f).In(Crayon.White);
        }
    }

    /// <summary>0.9 long on each side.</summary>
    internal static Clay[] ToyBlock(Crayon crayon, Shape sign) =>
    [
        Block(0.9f, 0.9f, 0.9f, 0.12f).At(0, 0.45f, 0).In(crayon),
        Slab(sign, 0.12f).At(0, 0.45f, -0.45f).In(Crayon.White),
    ];
}
