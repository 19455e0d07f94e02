/*
 * Builds two woods, a level one in the morning and an upright one in autumn, and holds the ground
 * depths and small helpers that the snowy levels use too. Depth grows away from the camera, with
 * the trodden way around 0. In the upright wood only the start has ground, while Walls hangs
 * leaves in all three pictures and has to match where one picture meets the next. Most other
 * scattering may differ between pictures, since each stage has its own seed.
 */
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

public sealed partial class Scenery
{
    /// <summary>The depths between which the ground reaches, and that of its front face.</summary>
    const float Front = -1.5f;
    /// <summary>
    /// Rows of mounds or hedge set at this depth, or a little past it, cover the far edge of the
    /// ground.
    /// </summary>
    const float Back = 7;
    /// <summary>
    /// Lies 0.2 behind Front, so that turf or snow juts out over the earth or ice beneath.
    /// </summary>
    const float Face = -1.3f;

    /// <summary>A green wood in the morning.</summary>
    static Scenery Forest() => new(nameof(Forest))
    {
        SkyColours = "7CC8F2 B5E4F5 EAF8E0 EAF8E0",
        HazeColour = "D2F0E2",
        Luminary = (5.6f, 3.4f, 1.3f, "FFFBE0"),
        OwnProps = [PlatformerProps.Bush, PlatformerProps.LowTree],
        BuildCommon = stage =>
        {
            Meadow(stage, "A6DD74", "B9EA86", "B9805A");
            Path(stage, "F3DDB0");
            stage.Row(Mound.In("9AD672").Stretched(2.9f, 0.75f, 1.4f), 4, Back, uneven: 0.3f);
            // With its unevenness turned off, this single pine is the same in all three pictures.
            stage.Row(Pine, 1, 6.6f, 1.15f, uneven: 0);
            // The nearest depth of 1.3 keeps the plants off the path, which ends at 0.7.
            stage.Scatter(Grass, 14, 1.3f, 5.5f);
            stage.Scatter(Daisy, 7, 1.4f, 4.5f);
            stage.Scatter(Daisy.In("FFB3C1"), 4, 1.4f, 4.5f);
            stage.Scatter(Daisy.In("BDA2EE"), 3, 2, 5);
        },
        BuildStart = stage =>
        {
            stage.Stand(Cottage.Turned(-14), -5.4f, 4.6f, 1.15f);
            for (var i = 0; i < 3; i++)
                stage.Stand(Fence, -1.6f + i * 2.4f, 5.2f);
            stage.Stand(Signpost, 3.6f, 2.4f);
            stage.Stand(Oak, 6.2f, 6, 1);
        },
        BuildMiddle = stage =>
        {
            stage.Stand(Oak.In("A9DA78 74B862"), -5.2f, 6, 1.05f);
            stage.Stand(Birch, 3.2f, 5.6f, 0.95f);
            stage.Stand(Birch.Flipped(), 5.4f, 6.6f, 0.75f);
            stage.Stand(Toadstool, -3.9f, 3.8f, 0.75f);
            stage.Stand(Toadstool, -3.2f, 3.2f, 0.5f);
            stage.Stand(Toadstool.In("FBC35B"), 4.2f, 3.6f, 0.55f);
        },
        BuildEnd = stage =>
        {
            stage.Stand(Oak.In("FFC9D6 F59FB8"), -5.6f, 6, 1);
            stage.Stand(Bunting, 2, 3.4f);
            stage.Stand(Oak.In("FFE0E6 F7B3C6").Flipped(), 6.4f, 6.6f, 0.8f);
            stage.Scatter(Daisy.In("FBD36B F8A955"), 12, 1.3f, 5);
        },
        BuildFar = stage =>
        {
            Clouds(stage, "FFFFFF", 4, 3.2f);
            stage.Row(Mound.In("7CC4B4").Stretched(7, 3, 2), 3, 14, uneven: 0.3f);
            stage.Row(Pine.In("4FA58C 62B596"), 23, 9, 0.5f, 0.6f, 0.3f);
            // Takes the colour of the layer below, so that these hills seem to grow out of it, in
            // front of the pines at 9 and the hills at 14.
            stage.Row(Mound.In("7CC87C").Stretched(4.6f, 1.9f, 2), 5, 5, shift: 0.5f);
            stage.Layer("7CC87C", -6, 14, 0, 2);
        },
        Trimmings =
        [
            new(6.4f, 8.2f, stage => stage.Stand(Oak.In("7CC47A 55A06A"), 0, 0, 0.9f)),
            new(6, 7, stage => Pines(stage, Pine)),
            new(3, 2, stage => Flock(stage, Butterfly, 2), Floats: true),
            new(5.4f, 7, stage => stage.Stand(Windmill, 0, 0)),
            new(3.8f, 7.6f, stage => stage.Stand(Birch, 0, 0, 0.85f)),
            new(4.6f, 2.4f, stage => Flock(stage, Bird, 3), Floats: true),
            new(5.2f, 6.6f, stage => stage.Stand(Oak.In("FFB8D0 F090B0"), 0, 0, 0.72f)),
        ],
    };

    /// <summary>Between two tall trunks, through golden leaves into the blue.</summary>
    static Scenery AutumnWood() => new(nameof(AutumnWood))
    {
        Way = Course.Upright,
        IsSky = true,
        Heights = (0, 360),
        SkyColours = "9CD8F5 B8E8E4 94D4C4 6CB8B0 A8DCB8",
        HazeColour = "94D0C0",
        SunColour = "FFEFC8",
        FarHaze = 0.6f,
        OwnProps =
        [
            PlatformerProps.Root, PlatformerProps.Trunk, PlatformerProps.Crown, PlatformerProps.Branch,
            PlatformerProps.FallingStone,
        ],
        BuildCommon = stage =>
        {
            // Two curtains of leaves: this one hangs further back, at 16 against 12, and closer to
            // the middle, so it shows past the inner edge of the other. Their counts differ, which
            // keeps the clumps from lining up: 4.1 apart here and 5.12 in the other.
            Walls(stage, Foliage.In("FBCC50 F5B448"), 5, 3.9f, 16, 1.1f);
            Walls(stage, Foliage.In("F28850 E86C48"), 4, 4.2f, 12, 1.05f);
        },
        BuildStart = stage =>
        {
            Meadow(stage, "D9CC68", "EBDA7C", "A8704C", buried: true);
            stage.Row(Hedge.In("E9A850"), 9, Back, 1.2f);
            stage.Scatter(Leaf.In("F0803E F9BE58").Stretched(1, 0.4f), 22, -0.8f, 5, 0.45f);
            stage.Stand(Toadstool, 2, 3, 0.9f);
            stage.Stand(Toadstool, -2.1f, 4, 0.7f);
        },
        BuildMiddle = stage => FallingLeaves(stage),
        BuildEnd = stage => FallingLeaves(stage),
        BuildFar = stage =>
        {
            // Trunks thin out with distance: 0.9 wide at depth 6, 0.7 at 10 and 0.55 at 16.
            stage.Hang(Pole.In("4C7470").Stretched(0.9f, 1), -1.7f, 0, 6);
            stage.Hang(Pole.In("4C7470").Stretched(0.55f, 1), 0.6f, 0, 16);
            stage.Hang(Pole.In("4C7470").Stretched(0.7f, 1), 2.4f, 0, 10);
            stage.Sprinkle(Foliage.In("7CB898 5C9C88").Stretched(1.25f, 0.9f), 9, default, new(8, 26), 4, 1.15f);
        },
        Trimmings =
        [
            new(3, 2, stage => Flock(stage, Butterfly.In("8FC8F5"), 2), Floats: true),
            new(4, 3, stage => Flock(stage, Leaf.In("EC6E48 F9BE58").Stretched(0.5f, 0.5f), 3), Floats: true),
            new(4.6f, 2.4f, stage => Flock(stage, Bird, 3), Floats: true),
            new(4, 3, stage => Flock(stage, Leaf.In("B9CC58 E9F0A0").Stretched(0.5f, 0.5f), 2), Floats: true),
            new(2, 7, stage => stage.Halo("FFFFFF70", 0, 0, 0, 1.4f, 7, 8), Floats: true),
        ],
    };

    /// <summary>Turf with a scalloped edge over earth. Where the camera sees deep into it, things are buried there.</summary>
    static void Meadow(Diorama stage, string turf, string patches, string earth, bool buried = false)
    {
        stage.Layer(turf, Front, Back, 0, 0.3f);
        stage.Fringe(turf, 30, Front, -0.17f, 0.17f);
        stage.Scatter(Mound.In(patches).Stretched(1.1f, 0.02f, 0.9f), 7, 2, 5.5f);
        // Begins 0.2 down, within the 0.3 of turf, and ends 7.2 down, below the lowest point that
        // even an upright picture shows.
        stage.Layer(earth, Face, Back, -0.2f, 7);
        var stone = Pebble.In(earth).Glowing(0.25f).Stretched(0.2f, 0.13f, 0.14f);
        // A band for level pictures, which end 1.12 below the ground line: the stones lie under
        // the turf and still in view.
        stage.Embed(stone, 16, Face, -0.6f, -0.85f);
        // An upright picture is 20.48 high, so its lower edge is at -10.24, 5.88 below the ground
        // line. What follows fills that depth, down to 5.5; in a level picture it would be out of
        // sight.
        if (!buried)
            return;
        stage.Embed(stone, 34, Face, -1, -5.5f, 1.3f);
        stage.Embed(Boulder.In("BBA594").Stretched(1, 1, 0.3f), 9, Face, -3.8f, -5.4f, 0.4f);
        stage.Stand(Fossil.Rolled(18), 0.3f, Face, 1.1f, -2.4f);
    }

    /// <summary>A trodden way along the ground line.</summary>
    static void Path(Diorama stage, string colour)
    {
        stage.Layer(colour, -0.7f, 0.7f, 0.012f, 0.03f);
        // Very flat mounds, lifted a hair, lie over the strip and make it less regular.
        stage.Row(Mound.In(colour).Stretched(1.1f, 0.012f, 1), 11, 0.1f, lift: 0.004f, uneven: 0.15f);
    }

    /// <summary>
    /// The width handed on is five units short of the far picture's, to keep clouds away from its
    /// ends.
    /// </summary>
    static void Clouds(Diorama stage, string colour, int count, float height) =>
        stage.Sprinkle(Puff.In(colour).Glowing(0.66f).Clear(), count, new(0, height), new(FarLength - 5, 1.6f), 18, 0.75f);

    /// <summary>
    /// The smaller pine stands two units nearer than the tall one, so it overlaps it and not the
    /// other way round.
    /// </summary>
    static void Pines(Diorama stage, Miniature pine)
    {
        stage.Stand(pine, -0.8f, 1, 1);
        stage.Stand(pine, 1.3f, -1, 0.72f);
    }

    static void Flock(Diorama stage, Miniature creature, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Centres the row on 0 whatever the count: three creatures stand at -1.2, 0 and 1.2,
            // two at -0.6 and 0.6. Dividing by 2f matters, as whole numbers would push an even
            // flock to one side. Heights alternate between -0.4 and 0.4, and the trimming must be
            // wide enough for the count it asks for.
            var x = (i - (count - 1) / 2f) * 1.2f;
            stage.Hang(creature.Rolled(stage.Between(-22, 22)), x, i % 2 * 0.8f - 0.4f, 0, stage.Between(0.7f, 1));
        }
    }

    /// <summary>Up both sides of an upright picture, and the same at its upper and lower edge.</summary>
    static void Walls(Diorama stage, Miniature thing, int count, float aside, float depth, float size)
    {
        // Runs to count inclusive, so that there is a clump on the lower edge and one on the
        // upper. The count must be at least 1, because the remainder by zero throws.
        for (var i = 0; i <= count; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The remainder makes the first and last step ask for the same numbers, so both
                // edges get the same clump and its halves join across two pictures. More
                // unevenness means further out and smaller: 0.5 gives half a turn, 0.25 more aside
                // and exactly the size asked for.
                var unevenness = Things.Vary(count + side, i % count);
                // Between the edges the two sides are shifted by half a unit in opposite
                // directions, so they do not mirror each other. On the edges there is no shift, as
                // it would spoil the join. With a count of 4 the right side has -10.24, -4.62,
                // 0.5, 5.62 and 10.24.
                var y = ((float)i / count - 0.5f) * Length + (i % count == 0 ? 0 : side * 0.5f);
                stage.Hang(thing.Rolled(unevenness * 360), side * (aside + unevenness * 0.5f), y, depth,
                    size * (1.15f - unevenness * 0.3f));
            }
    }

    /// <summary>
    /// Places leaves at even steps from -8 to 8.2, clear of the edges at 10.24, so that none is cut
    /// where pictures meet. Sideways they keep within 3, inside the walls of foliage, and only
    /// turn, place and size are left to chance.
    /// </summary>
    static void FallingLeaves(Diorama stage)
    {
        for (var i = 0; i < 7; i++)
        {
            var leaf = Leaf.In(i % 2 == 0 ? "F5A648 FFE09A" : "F08A5A FFD08A").Rolled(stage.Between(0, 360));
            stage.Hang(leaf, stage.Between(-3, 3), i * 2.7f - 8, 8, stage.Between(0.25f, 0.4f));
        }
    }
}
