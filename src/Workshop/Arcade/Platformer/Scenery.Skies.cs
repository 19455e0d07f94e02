/*
 * Composes the flying scenes: three upright ones that climb or fall, and a level one over the sea.
 * Each is a Scenery whose delegates place miniatures on a Diorama when called. The upright ones
 * mostly use Hang, which takes a place in the picture, and centre a rainbow or moon on the edge at
 * Length / 2, where the mirrored neighbour supplies the other half. The sea scene uses Stand and
 * layers as a ground scene would. Isle and PaperLantern build floating trimmings around the
 * origin.
 */
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

// In an upright strip every other picture is upside down, so those hold only what has no up and down.
public sealed partial class Scenery
{
    /// <summary>From a meadow up between two beanstalks, into a rainbow.</summary>
    static Scenery Beanstalks() => new(nameof(Beanstalks))
    {
        Way = Course.Upright,
        IsSky = true,
        Heights = (0, 200),
        SkyColours = "2F7FE0 459CEE 62B8F5 8CD2F7 D8F4F0",
        HazeColour = "7CC4F5",
        FarHaze = 0.5f,
        OwnProps = [PlatformerProps.Cloud],
        BuildCommon = stage =>
        {
            // Both edges come from one pass, with side as the sign of x. Depth falls from vine (3)
            // to leaf (2.2) to blossom (1.8), so the later ones lie in front.
            foreach (var side in (int[])[-1, 1])
            {
                // Vines are centred on the lower edge, the middle and the upper edge, so that they
                // run on across the seam into the next picture.
                for (var i = -1; i <= 1; i++)
                    stage.Hang(Vine, side * 5.05f, i * Length / 2, 3);
                for (var i = 0; i < 6; i++)
                {
                    // Even leaves turn 38 degrees one way and odd ones the other. On the left this
                    // gives -38 and 38, on the right 142 and 218, so the right side is the left
                    // one turned half round.
                    var leaf = Leaf.Rolled(side * 90 + 90 + (i % 2 * 2 - 1) * 38);
                    // The side term puts right leaves 1.2 higher than their left partners, which
                    // breaks the symmetry. The scale runs through 0.8, 0.94 and 1.08 and then
                    // repeats.
                    stage.Hang(leaf, side * 4.9f, i * 3.2f - 8 + side * 0.6f, 2.2f, 0.8f + i % 3 * 0.14f);
                }
                // Blossoms are shifted against the leaves: the right ones are lowered by 1.1 and
                // the left ones raised.
                for (var i = 0; i < 3; i++)
                    stage.Hang(Blossom.In(i % 2 == 0 ? "FFB3C1" : "FFFAF0"), side * 4.85f,
                        i * 6.4f - 6.4f - side * 1.1f, 1.8f, 0.5f);
            }
        },
        BuildStart = stage =>
        {
            Meadow(stage, "A6DD74", "B9EA86", "B9805A", buried: true);
            stage.Stand(Mound.In("8CD088").Stretched(5, 2.2f, 2), 3, 14, lift: -1.6f);
            stage.Stand(Mound.In("9AD672").Stretched(5, 1.5f, 2), -3, 10, lift: -0.8f);
            stage.Stand(Windmill, 2.7f, 12, 0.62f, 0.2f);
            // Five panels from x = -3.84 to 3.84. The step of 1.92 goes with the scale of 0.8;
            // changing one alone alters how the panels meet.
            for (var i = 0; i < 5; i++)
                stage.Stand(Fence, i * 1.92f - 3.84f, 6, 0.8f);
            stage.Scatter(Daisy, 14, 0.8f, 5);
            stage.Scatter(Grass, 18, 0.8f, 5);
        },
        BuildEnd = stage =>
        {
            // the mirrored picture above closes the ring
            string[] bands = ["FF8C8C", "FFBC70", "FFEC88", "98E490", "88D0FF", "BCA0F5"];
            // The bands go from the outside in, each 0.93 times the size of the last: 5.6, 5.21,
            // 4.84 and so on down to about 3.9. Every band also lies 0.1 deeper than the one
            // before, so no two share a depth.
            for (var i = 0; i < bands.Length; i++)
                stage.Hang(Hoop.In(bands[i]).Glowing(0.5f), 0, Length / 2, 6 + i * 0.1f, 5.6f * MathF.Pow(0.93f, i));
            stage.Halo("FFFFFF90", 0, Length / 2, 9, 11);
        },
        BuildFar = stage => stage.Sprinkle(Puff.Stretched(1, 0.85f).Glowing(0.6f), 8, default, new(9, 27), 14, 0.5f),
        Trimmings =
        [
            new(2.6f, 4, stage => stage.Hang(Airship, 0, 0.4f, 0, 0.8f), Floats: true),
            new(4.6f, 2.4f, stage => Flock(stage, Bird, 3), Floats: true),
            new(2.2f, 3, stage => stage.Hang(Airship.In("FBD36B"), 0, 0.3f, 0, 0.55f), Floats: true),
            new(3, 2, stage => Flock(stage, Butterfly, 2), Floats: true),
            new(2.6f, 4, stage => stage.Hang(Airship.In("BDA2EE"), 0, 0.4f, 0, 0.7f), Floats: true),
        ],
    };

    /// <summary>Down a shaft of rosy clouds at daybreak, past floating islands.</summary>
    static Scenery Dawn() => new(nameof(Dawn))
    {
        Way = Course.Upright,
        IsSky = true,
        Heights = (-350, 0),
        SkyColours = "B4A4F0 F0B8E0 FFCCC0 FFE8B8 C8F0DC",
        HazeColour = "F8C8D4",
        SunColour = "FFF0E8",
        FarHaze = 0.62f,
        Luminary = (2.2f, 6.4f, 1.8f, "FFF8E0"),
        OwnProps = [PlatformerProps.RainCloud],
        BuildCommon = stage =>
        {
            Walls(stage, Billow.In("E8A0CC").Glowing(0.25f), 6, 5.3f, 8, 1.3f);
            Walls(stage, Billow.In("F8DCE4").Glowing(0.2f), 7, 5.9f, 3, 1.15f);
        },
        BuildStart = stage =>
        {
            // a ledge of cloud, through which the dog can dive
            var ledge = Puff.In("F5ECF0").Glowing(0.12f);
            // Five puffs at x = -4.6 to 5, the outer ones up to 0.4 nearer than the middle one.
            // Comparing i % 2 with 0 also works for i = -1, where the remainder is -1, so both odd
            // puffs are flipped.
            for (var i = -2; i <= 2; i++)
                stage.Hang(i % 2 == 0 ? ledge : ledge.Flipped(), i * 2.4f + 0.2f, GroundLine - 1.1f, -Math.Abs(i) * 0.2f);
            stage.Hang(ledge.Stretched(1.5f, 0.9f), -2, GroundLine - 1.9f, -1);
            // The negative width mirrors the puff, so that it doesn't look like a copy of the one
            // before. Both hang lower and nearer than the ledge and fill out its underside.
            stage.Hang(ledge.Stretched(-1.5f, 0.9f), 2.4f, GroundLine - 2, -1.2f);
            stage.Hang(Signpost.Rolled(-14), 2.6f, GroundLine - 0.3f, 0.6f);
        },
        BuildEnd = stage =>
        {
            stage.Halo("FFFFFFA0", 0, -1, 12, 13);
            stage.Sprinkle(Blossom.In("FFFAF0"), 12, default, new(8, 17), 5, 0.26f);
        },
        BuildFar = stage => stage.Sprinkle(Puff.In("F0D8F5").Glowing(0.5f), 8, default, new(8, 27), 4, 0.6f),
        Trimmings =
        [
            new(2.6f, 4, stage => Isle(stage, Oak.In("FFC9D6 F59FB8"), 0.3f), Floats: true),
            new(4.6f, 2.4f, stage => Flock(stage, Bird, 3), Floats: true),
            new(2.6f, 4, stage => Isle(stage, Windmill, 0.4f), Floats: true),
            new(2.6f, 4, stage => stage.Hang(Airship.In("7CC4F0"), 0, 0.4f, 0, 0.7f), Floats: true),
            new(2.6f, 4, stage => Isle(stage, Cottage.Turned(15), 0.36f), Floats: true),
        ],
    };

    /// <summary>From the roofs of a town at sunset up to the moon, among paper lanterns.</summary>
    static Scenery LanternNight() => new(nameof(LanternNight))
    {
        Way = Course.Upright,
        IsSky = true,
        Heights = (0, 155),
        SkyColours = "141848 242868 44388C 8C4CA0 E0749C FFB880",
        HazeColour = "5C4498",
        SunColour = "FFE4D0",
        FarHaze = 0.35f,
        OwnProps = [PlatformerProps.EveningCloud],
        BuildCommon = stage => Walls(stage, Billow.In("5C4CA8").Glowing(0.35f), 5, 6.1f, 10, 1.25f),
        BuildStart = stage =>
        {
            Meadow(stage, "6CA888", "7CB890", "6A4C70", buried: true);
            var house = Cottage.In("C89CB8 6A54A0 553A62 FFF08A");
            stage.Stand(house.Turned(-12), -3.5f, 5.5f, 0.72f);
            stage.Stand(house.In("A8A0D8 B85C84").Flipped(), 0.2f, 7, 0.55f);
            stage.Stand(Pine.In("3C6C80 4C8090"), 2.2f, 7, 0.55f);
            // Light at the first house. Its place is set by hand and not derived from the house,
            // so the two have to be moved together.
            stage.Halo("FFE070A0", -2.7f, stage.Above(0, 4.4f, 1.1f), -3, 1.8f);
            Lamp(stage, 3.8f, 2.8f, "5C9878");
            stage.Scatter(Grass.In("4C8C78"), 18, 0.8f, 5);
        },
        BuildMiddle = stage => stage.Sprinkle(Star.In("C8C0FF").Glowing(0.7f), 9, default, new(9, 18), 6, 0.16f),
        BuildEnd = stage =>
        {
            // the mirrored picture above makes the moon full
            const float top = Length / 2;
            stage.Halo("FFF0C090", 0, top, 14, 14);
            // Centred exactly on the upper edge, so that this half and its mirror image meet in a
            // round disc. Any other height would leave a notch or a bulge at the seam.
            stage.Hang(Mound.In("FFF6D0").Glowing(0.75f).Clear(), 0, top, 3, 3.5f);
            // The spots on the moon, with y measured downwards from its centre. Their centres lie
            // about 2.25, 2.55 and 2.3 from it, within the moon's scale of 3.5. The last has y = 0
            // and sits on the seam, where the mirror image completes it. Depth -0.6 brings them in
            // front of the moon at 3.
            foreach (var (x, y, size) in ((float, float, float)[])[(-1.9f, 1.2f, 0.6f), (0.5f, 2.5f, 0.45f),
                (2.3f, 0, 0.7f)])
                stage.Hang(Mound.In("F5E0B0").Stretched(1, 1, 0.3f).Glowing(0.75f).Clear(), x, top - y, -0.6f, size);
        },
        BuildFar = stage => Stars(stage, 130, default, new(Breadth, FarLength - 0.5f)),
        Trimmings =
        [
            new(3, 3, stage => PaperLantern(stage, "FF9C6C", 0.8f), Floats: true),
            new(3, 3, stage => PaperLantern(stage, "FF8CB4", 0.6f), Floats: true),
            new(3, 3, stage => stage.Halo("FFFFFFB0", 0, 0, 0, 3.4f, 0.14f, 32), Floats: true),
            new(3, 3, stage => PaperLantern(stage, "8CE0E8", 0.7f), Floats: true),
            new(3, 3, stage => PaperLantern(stage, "FF7C7C", 0.5f), Floats: true),
        ],
    };

    /// <summary>Low over a warm sea in the afternoon, from one island to another.</summary>
    static Scenery Seaside() => new(nameof(Seaside))
    {
        IsSky = true,
        SkyColours = "6CC4F0 B0E4F2 FFECC0 FFC898 FFC898",
        HazeColour = "DCF0EC",
        FarHaze = 0.35f,
        Luminary = (4.6f, -0.9f, 2.4f, "FFFDF0"),
        OwnProps = [.. PlatformerProps.Balloon, PlatformerProps.BalloonShine],
        BuildCommon = stage =>
        {
            string[] blues = ["30A8E4", "40BCEC", "58D0F0", "78E0F2"];
            for (var i = 0; i < blues.Length; i++)
            {
                // Strips of sea start at -3.6, -1.4, 0.8 and 3. Each is 2.4 deep but the step is
                // only 2.2, so neighbours overlap by 0.2 and leave no gap.
                var depth = i * 2.2f - 3.6f;
                stage.Layer(blues[i], depth, depth + 2.4f, -0.3f, 2);
                // Waves along the front edge of the strip, in its own colour. Farther strips get
                // more of them, 12, 14, 16 and 18, and every other strip is shifted by half a step
                // so that crests don't line up.
                stage.Row(Mound.In(blues[i]).Stretched(1, 0.36f, 0.5f), 12 + i * 2, depth, lift: -0.3f, shift: i % 2 * 0.5f);
                // Foam behind the waves. Its count and shift must equal those of the row above, or
                // the foam would drift away from its wave.
                stage.Row(Mound.In("F0FCFF").Stretched(0.95f, 0.36f, 0.2f), 12 + i * 2, depth + 0.5f, lift: -0.32f,
                    shift: i % 2 * 0.5f);
            }
        },
        BuildStart = stage =>
        {
            // The island starts at the sea's height, -0.3. The lighthouse and palm get lifts of
            // their own to stand on its slope.
            stage.Stand(Mound.In("FFE8B0").Stretched(4.4f, 0.9f, 2.6f), -5.2f, 3.4f, lift: -0.3f);
            stage.Stand(Lighthouse, -6.2f, 3.6f, 1.25f, 0.4f);
            stage.Stand(Palm, -3.6f, 4, 1, 0.3f);
        },
        BuildEnd = stage =>
        {
            // Lifts follow the curve of the mound centred at 2.6: the chest, 1.2 from the middle,
            // is raised by 0.55, the palms, 4 or more away, by 0.2. A change to the mound's place
            // or shape means setting them again.
            stage.Stand(Mound.In("FFE8B0").Stretched(6.6f, 0.9f, 2.6f), 2.6f, 3.4f, lift: -0.3f);
            stage.Stand(Palm.Flipped(), -1.6f, 4, 1.3f, 0.2f);
            stage.Stand(Chest.Turned(12), 1.4f, 2.8f, 0.8f, 0.55f);
            stage.Stand(Palm, 6.6f, 4, 1.5f, 0.2f);
        },
        BuildFar = stage =>
        {
            Clouds(stage, "FFFFFF", 5, 3);
            stage.Row(Puff.In("FFE8D8").Glowing(0.65f).Clear(), 4, 22, 1.3f, -2.6f, 0.3f, 0.5f);
            stage.Layer("38B8F0", -6, 10, 0, 2);
            // Distant islands lie along the far end of the sea, which stops at depth 10. The
            // glints that follow stay before them, up to 9.
            stage.Scatter(Mound.In("6CBC94").Stretched(1.7f, 0.7f), 4, 9, 10);
            stage.Scatter(Pebble.In("FFFFFF").Stretched(0.4f, 0.01f, 0.1f), 40, 3, 9);
        },
        Trimmings =
        [
            new(3.4f, 3.4f, stage => stage.Stand(Boat, 0, 0, 0.8f, 0.3f)),
            new(4.6f, 2.4f, stage => Flock(stage, Bird, 3), Floats: true),
            new(5, 4.2f, stage =>
            {
                stage.Stand(Mound.In("FFE8B0").Stretched(2.3f, 0.9f, 1), 0, 0);
                stage.Stand(Palm, -0.4f, 0, 0.8f, 0.7f);
            }),
            new(5.4f, 2.4f, stage => stage.Stand(Whale, 0.5f, 0, 0.9f, 0.55f)),
            new(4.4f, 2.2f, stage => stage.Hang(Puff.Glowing(0.66f).Clear(), 0, -0.1f, 0, 0.7f), Floats: true),
            new(3.4f, 3.4f, stage => stage.Stand(Boat.In("5B8FD0 FFFAF0 FFB3C1"), 0, 0, 0.65f, 0.3f)),
            new(3, 2, stage => Flock(stage, Bird, 2), Floats: true),
        ],
    };

    static void Isle(Diorama stage, Miniature thing, float size)
    {
        stage.Stand(Island, 0, 0, 0.62f, -0.5f);
        // The thing's lift is 0.06 above the island's, so the two lifts must change together. The
        // size is scaled down again: 0.4 for the windmill becomes 0.3.
        stage.Stand(thing, 0, 0, size * 0.75f, -0.44f);
    }

    static void PaperLantern(Diorama stage, string colour, float size)
    {
        stage.Hang(Lantern.In(colour).Glowing(0.7f), 0, 0, 0, size);
        // Needs a bare six-digit colour, since two digits are appended. The glow lies in front of
        // the lantern and grows with it: a size of 0.8 gives 2.88.
        stage.Halo(colour + "90", 0, 0, -2, size * 3.6f);
    }
}
