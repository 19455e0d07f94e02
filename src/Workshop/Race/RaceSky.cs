/*
 * Builds what surrounds the track, and the camera that looks at it. Sky, sea and cloud meshes are
 * made once in static fields; Build hangs them into a new tree of nodes, with a sun, and spaces
 * clouds and islands out along z through Put. Vary stands in for chance there, with a different
 * second number for each trait so that they do not change in step. The one haze colour serves the
 * camera's background, its haze and the shades of the sky, so that these blend.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>All around the track: sun, sky, clouds, far islands, and the sea deep below.</summary>
public static class RaceSky
{
    /// <summary>Degrees that the camera looks down.</summary>
    public const float Pitch = 21;

    const float SeaLevel = -40;
    const float SkyZ = 760;
    const float SkyHeight = 220;

    static readonly Colour haze = Colour.Hex("DDF3FA");

    /// <summary>
    /// The pattern is scaled to 222 units against a wall of 220, so the wall shows just under one
    /// repeat and the shades do not start over. Lens must keep its Far beyond SkyZ, or this wall is
    /// clipped away.
    /// </summary>
    static readonly Prop sky = new(FlatMesh.Wall("RaceSky", 900, SkyHeight), new Material("RaceSky")
    {
        Unlit = true,
        Haze = 0,
        PatternScale = 1 / (SkyHeight + 2),
        Pattern = new("RaceSkyShades", 8, 256, () => new Drawing(8, 256, 1)
            .Fill(Shape.Box(20, 256), (Colour.Hex("4FB0F0"), haze))
            .Fill(Shape.Box(20, 12).At(0, 128), haze)
            .Finish()),
    });

    static readonly Prop sea = new(FlatMesh.Floor("RaceSea", 900, 1000), new Material("RaceSea")
    {
        Unlit = true,
        Haze = 0.2f,
        PatternScale = 1 / 44f,
        Pattern = new("RaceWaves", 512, 512, Waves),
    });

    static readonly Material nearCloud = CloudLook("RaceCloud", 0.55f);
    static readonly Material farCloud = CloudLook("RaceFarCloud", 0.07f);

    static readonly Mesh[] clouds = [Cloud(1), Cloud(2), Cloud(3)];

    public static Camera Lens() => new()
    {
        FieldOfView = 68,
        Near = 0.5f,
        Far = 900,
        Sky = haze,
        Haze = new(haze, 26, 66),
    };

    public static SceneNode Build()
    {
        var sun = new SceneNode("Sun")
        {
            new Sun { Colour = Colour.Hex("FFF6DC"), Sky = Colour.Hex("DCEBFA"), Bounce = Colour.Hex("D6EEF0"), ShadowReach = 20 },
        };
        sun.LocalEuler = new(52, -38, 0);
        var all = new SceneNode("Surroundings")
        {
            sun,
            new SceneNode("Sky", 0, 3, SkyZ) { sky.Renderer() },
            new SceneNode("Sea", 0, SeaLevel, 450) { sea.Renderer() },
        };
        for (var i = 0; i < 34; i++)
        {
            // Gives -1 for even and 1 for odd i, so the clouds fall left and right of the track in
            // turn.
            var side = i % 2 * 2 - 1;
            var depth = 5 + Vary(i, 1) * 15;
            // Deeper clouds may stray further out. With depth 5 and Vary at 0 the distance from
            // the middle is 2.5 + 5 * 0.2 = 3.5, which is still outside the turf's half width of
            // about 1.6.
            var place = new Vector3(side * (2.5f + depth * (0.2f + Vary(i, 2) * 0.7f)), -depth, 8 + i * 8.5f);
            all.Add(Put(new(clouds[i % 3], nearCloud), place, 0.9f + depth * 0.09f));
        }
        // The term i * 3 % 5 shuffles the heights without chance: for i from 0 to 6 it gives 0, 3,
        // 1, 4, 2, 0, 3, so y runs 4, 43, 17, 56, 30, 4, 43. At z 560 or 620 they stay in front of
        // the sky wall.
        for (var i = 0; i < 7; i++)
            all.Add(Put(new(clouds[i % 3], farCloud), new((i - 3) * 68, 4 + i * 3 % 5 * 13, 560 + i % 2 * 60), 13 + Vary(i, 3) * 9));
        for (var i = 0; i < 11; i++)
        {
            var place = new Vector3((i % 2 * 2 - 1) * (8.5f + Vary(i, 4) * 4), -4.5f + Vary(i, 5) * 4, 27 + i * 23);
            all.Add(Put(SkyIslands.All[i % 3], place, 1.8f + Vary(i, 6) * 0.7f));
        }
        return all;
    }

    static SceneNode Put(Prop prop, Vector3 place, float size)
    {
        var node = prop.Node();
        node.LocalPosition = place;
        node.LocalScale = new(size);
        return node;
    }

    static Material CloudLook(string name, float inHaze) => new(name)
    {
        Palette = [Colour.Hex("C8D2DE")],
        Emission = new(0.9f, 0.9f, 0.9f, 0.3f),
        Gloss = 0,
        CastsShadow = false,
        Haze = inHaze,
    };

    static Mesh Cloud(int seed) => new Sculpture($"RaceCloud{seed}", Join(0.16f,
    [
        .. Enumerable.Range(0, 7).Select(i =>
        {
            var x = (i - 3) * 0.48f;
            // Balls shrink from about 0.78 in the middle to 0.38 at the ends, give or take 0.13.
            // Their centres sit at half a radius, so even a ball of 0.25 reaches down to -0.12 and
            // is cut flat by the block, whose top is at -0.08.
            var radius = 0.78f - MathF.Abs(x) * 0.28f + (Vary(seed, i) - 0.5f) * 0.26f;
            return Ball(radius).At(x, radius * 0.5f, (i % 2 - 0.5f) * 0.6f);
        }),
        Block(9, 2, 9).At(0, -1.08f, 0).Soft(0.2f).Cut(),
    ]).Net(0.12f).Unshaded()) { Coarseness = 5.5f }.Mesh();

    static Pixels Waves()
    {
        var drawing = new Drawing(512, 512, 1).Fill(Shape.Box(600, 600), Colour.Hex("4DB4E6"));
        for (var i = 0; i < 9; i++)
            drawing.Fill(Shape.Oval(46 + Vary(i, 1) * 20, 34).At(Place(i, 3, 150, 20), Place(i / 3, 3, 150, 20)), Colour.Hex("62C6EC90"), 30);
        var crest = Shape.Arc(8, 200, 340, 2.6f).At(7.5f, 0).Mirror();
        // The row comes from i / 7 + i * 7: the added multiple of 7 drops out of the remainder,
        // yet gives each crest its own stray. For i = 9 that is 64, and 64 % 7 is row 1.
        for (var i = 0; i < 49; i++)
            drawing.Fill(crest.Scale(0.6f + Vary(i, 2) * 0.5f).At(Place(i, 7, 72, 40), Place(i / 7 + i * 7, 7, 72, 40)), Colour.Hex("D8F4FFB0"));
        return drawing.Finish();

        // Centres a grid on the drawing. Seven places 72 apart reach 216, plus a stray of 20 makes
        // 236, which keeps the small crests inside the edge at 256 so that repeats meet without
        // cutting one.
        static float Place(int i, int count, float pitch, float stray) => (i % count - (count - 1) / 2f) * pitch + (Vary(i, count) - 0.5f) * stray;
    }
}
