/*
 * Composes two river scenes, each a Scenery filled with colours, props and delegates that place
 * miniatures only when they are handed a Diorama. Both lay the water through River in BuildCommon
 * and add land through Shore in BuildStart and BuildEnd, so BuildMiddle leaves the river open.
 * River and Shore depend on each other's numbers: ground lies at height 0, water at -0.15, and the
 * shore reaches back far enough to overlap the far bank. Shining adds the light around the lake's
 * larger crystals.
 */
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

public sealed partial class Scenery
{
    /// <summary>Where the shore ends in the first picture, and begins in the last.</summary>
    const float ShoreEnd = 9.4f;
    /// <summary>
    /// Must not fall below -Length / 2, because Shore tells its open side by that test. A smaller
    /// value would make it take the right side, 20, as the edge to line with boulders.
    /// </summary>
    const float ShoreStart = -9.2f;

    /// <summary>A shallow river between red rocks at noon.</summary>
    static Scenery Canyon() => new(nameof(Canyon))
    {
        SkyColours = "58C4DC A8E4DC FFEDB8 FFDCA0",
        HazeColour = "F5D4C4",
        Luminary = (-4.5f, 3.5f, 1.6f, "FFFBE0"),
        OwnProps = [.. PlatformerProps.CanyonRocks, PlatformerProps.Bush],
        BuildCommon = stage =>
        {
            River(stage, "4FC4CC", "B8F2EC", "F5CC8C");
            stage.Scatter(Grass.In("B4B860"), 8, 4.6f, 6.5f);
            stage.Scatter(Boulder.In("E8A070"), 5, 4.6f, 6.5f, 0.3f);
        },
        BuildStart = stage =>
        {
            // The -20 only means "past the left of the picture"; the open edge is ShoreEnd.
            // BuildEnd mirrors this with ShoreStart and 20.
            Shore(stage, "F5CC8C", "D98C5A", -20, ShoreEnd);
            stage.Stand(Tent, -5.4f, 4.4f, 1.2f);
            stage.Stand(Signpost, 4.4f, 2.6f);
            stage.Stand(Cactus, 7, 6, 1.1f);
        },
        BuildMiddle = stage =>
        {
            stage.Stand(Cactus, -5.6f, 6.6f, 1.15f);
            stage.Stand(Cactus.Flipped(), -4.1f, 6, 0.55f);
            stage.Stand(Cactus.Flipped(), 5, 6.4f, 0.95f);
        },
        BuildEnd = stage =>
        {
            Shore(stage, "F5CC8C", "D98C5A", ShoreStart, 20);
            stage.Stand(Palm, -6.6f, 5, 1.6f);
            stage.Stand(Bunting, 0, 4);
            stage.Stand(Palm.Flipped(), 6.8f, 5.4f, 1.8f);
        },
        BuildFar = stage =>
        {
            Clouds(stage, "FFFFFF", 2, 3.8f);
            // This row and the next both hold three mesas. The half-step shift sets the distant
            // ones off against the nearer ones, which would otherwise hide them.
            stage.Row(Mesa.In("9C6CA0 B888B0").Stretched(1.5f, 0.8f), 3, 16, 0.85f, uneven: 0.2f, shift: 0.5f);
            stage.Row(Mesa.In("B85C68 D48484"), 3, 6, 0.9f, uneven: 0.25f);
            stage.Row(Mound.In("E0987C").Stretched(4, 1.3f, 1.5f), 6, 3);
            stage.Layer("E0987C", -6, 18, 0, 2);
        },
        Trimmings =
        [
            new(8.4f, 5.6f, stage => stage.Stand(Arch.In("C86C64 E09880"), 0, 0)),
            new(3, 4.6f, stage => stage.Stand(Cactus, 0, 0, 1.15f)),
            new(4.6f, 2.4f, stage => Flock(stage, Bird.In("7A4E44"), 2), Floats: true),
            new(3.6f, 7.2f, stage => stage.Stand(Mesa.In("C86C64 E09880").Stretched(0.42f, 1, 0.5f), 0, 0, 1.25f)),
            new(5.4f, 4.6f, stage => stage.Stand(Palm, -0.5f, 0, 1.1f)),
        ],
    };

    /// <summary>A glowing lake among crystals, under northern lights.</summary>
    static Scenery CrystalLake()
    {
        // The scattered crystals, the lit groups, the far row and the trimmings all start from
        // these two, so a change here reaches them together. The halo colours are written out
        // separately at the calls to Shining and have to be matched by hand.
        var blue = Crystals.In("6CC8F5").Glowing(0.25f);
        var violet = Crystals.In("A88CF5").Glowing(0.25f);
        return new(nameof(CrystalLake))
        {
            SkyColours = "0F1C4C 173C74 1F7088 2F9C98",
            HazeColour = "1F5884",
            SunColour = "E0F0FF",
            Luminary = (5.4f, 3.5f, 1.3f, "E8F6FF"),
            OwnProps = [.. PlatformerProps.CrystalRocks, PlatformerProps.SmallStone, PlatformerProps.Sphere],
            BuildCommon = stage =>
            {
                River(stage, "2488B8", "8CF0F0", "4C5CA0");
                stage.Mist("6CF5E850", -5.6f, -3.9f, -9);
                stage.Scatter(blue, 5, 4.6f, 6.5f, 0.25f);
                stage.Scatter(violet, 4, 4.6f, 6.5f, 0.3f);
            },
            BuildStart = stage =>
            {
                Shore(stage, "7480C4", "444C90", -20, ShoreEnd);
                Shining(stage, violet, -5.8f, 2.2f, "A88CF550");
                stage.Stand(Signpost, 4.4f, 2.6f);
                Shining(stage, blue, 7, 1.2f, "6CC8F550");
            },
            BuildMiddle = stage =>
            {
                Shining(stage, blue, -5.2f, 1.7f, "6CC8F550");
                Shining(stage, violet.Flipped(), 4.8f, 1.25f, "A88CF550");
            },
            BuildEnd = stage =>
            {
                Shore(stage, "7480C4", "444C90", ShoreStart, 20);
                Shining(stage, blue, -6, 1.6f, "6CC8F550");
                Shining(stage, violet.In("F5A8E0"), 0, 2.6f, "F5A8E050");
                Shining(stage, violet.Flipped(), 6.2f, 1.8f, "A88CF550");
            },
            BuildFar = stage =>
            {
                // The northern lights are a ribbon of 56 tall, narrow halos, 0.5 apart from x =
                // -13.8 to 13.7. The sine moves their centres between about 2.1 and 3.7, which
                // gives the ribbon its wave.
                for (var i = 0; i < 56; i++)
                {
                    // Integer division changes the colour after every 14 halos: 0 to 13 green, 14
                    // to 27 blue, 28 to 41 green, 42 to 55 blue.
                    var colour = i / 14 % 2 == 0 ? "5CF5B040" : "8CB4FF38";
                    stage.Halo(colour, i * 0.5f - 13.8f, 2.9f + MathF.Sin(i * 0.3f) * 0.8f, 40, 1.3f,
                        stage.Between(2.6f, 3.8f), -8);
                }
                Stars(stage, 70, new(0, 2.6f), new(FarLength - 1, 5.4f));
                stage.Row(Mesa.In("203878 2C4C90").Stretched(1.3f, 0.75f), 3, 10, 0.9f, uneven: 0.25f);
                stage.Row(blue.In("3C7CC8"), 7, 4, 1.2f, uneven: 0.4f, shift: 0.5f);
                stage.Layer("203878", -6, 12, 0, 2);
            },
            Trimmings =
            [
                new(4.6f, 6, stage => stage.Stand(blue.In("5CE0D0"), 0, 0, 2.2f)),
                new(3.6f, 7.2f, stage => stage.Stand(Mesa.In("4458A8 5C74C0").Stretched(0.42f, 1, 0.5f), 0, 0, 1.2f)),
                new(4, 4.8f, stage => stage.Stand(violet, 0, 0, 1.7f)),
                new(8.4f, 5.6f, stage => stage.Stand(Arch.In("4458A8 5C74C0"), 0, 0)),
            ],
        };
    }

    /// <summary>Water just below the ground line, and its far bank.</summary>
    static void River(Diorama stage, string water, string ripples, string bank)
    {
        // Shared by the water, the loose ripples and the row of ripples along the bank, so they
        // stay in one plane. It has to stay below 0, the top of Shore's layer, or water would
        // cover the land.
        const float level = -0.15f;
        stage.Layer(water, -8, Back, level, 1);
        // 26 flattened pebbles, 0.72 apart from x = -9 to 9, serve as ripples. Only their depth
        // and size vary, so no stretch of water is left bare.
        for (var i = 0; i < 26; i++)
            stage.Stand(Pebble.In(ripples).Stretched(0.6f, 0.01f, 0.14f), i * 0.72f - 9, stage.Between(-4, 3),
                stage.Between(0.5f, 1.2f), level);
        // The bank starts at depth 4.2, before the shore ends at 5, so no strip of water shows
        // between them. The mounds that follow break up its straight front and back edges.
        stage.Layer(bank, 4.2f, Back + 0.5f, 0.1f, 1);
        stage.Row(Mound.In(bank).Stretched(1.5f, 0.22f, 0.9f), 9, 4.4f, lift: -0.08f, uneven: 0.3f);
        stage.Row(Mound.In(ripples).Stretched(1.7f, 0.02f, 1.2f), 9, 4.2f, lift: level, uneven: 0.3f);
        stage.Row(Mound.In(bank).Stretched(2.6f, 0.5f, 1.2f), 4, Back + 0.4f, uneven: 0.3f);
    }

    static void Shore(Diorama stage, string top, string stones, float left, float right)
    {
        stage.Layer(top, -2.6f, 5, 0, 0.6f, left, right);
        // Pebbles run from x = -8.2 to 7.9 whatever left and right are. That fits both shores in
        // use, but on a narrower one some would lie over the water.
        for (var i = 0; i < 24; i++)
            stage.Stand(Pebble.In(stones).Stretched(1, 0.5f), i * 0.7f - 8.2f, stage.Between(-2, 3.6f),
                stage.Between(0.05f, 0.12f));
        // Boulders hide the front edge of the layer. Clamping to -11 and 11 avoids placing them
        // far outside the picture: with left = -20 the row starts at -11, with left = -9.2 at
        // -8.9. Turning by x keeps neighbours from looking alike.
        for (var x = Math.Max(left + 0.3f, -11); x < Math.Min(right, 11); x += 0.62f)
            stage.Stand(Boulder.In(stones).Turned(x * 50), x, -2.7f, stage.Between(0.26f, 0.42f), -0.32f);
        // Picks the side where land meets water. A left beyond -Length / 2 is out of the picture,
        // so the right side is the open one; otherwise it is the left.
        var end = left < -Length / 2 ? right : left;
        // Seven boulders, at depths -2.2 to 4.4, cover the side edge, with a little jitter so that
        // they don't form a straight wall.
        for (var depth = -2.2f; depth < 4.5f; depth += 1.1f)
            stage.Stand(Boulder.In(stones).Turned(depth * 70), end + stage.Between(-0.15f, 0.15f), depth, 0.32f, -0.3f);
    }

    static void Shining(Diorama stage, Miniature crystals, float x, float size, string light)
    {
        // The depth 6.5 appears here and in the call to Above, and the two must agree for the
        // light to sit on the crystals. Height and width of the halo follow size: 2.2 gives 2.42
        // above the ground and 7.04 across.
        stage.Stand(crystals, x, 6.5f, size);
        stage.Halo(light, x, stage.Above(x, 6.5f, size * 1.1f), -3, size * 3.2f);
    }
}
