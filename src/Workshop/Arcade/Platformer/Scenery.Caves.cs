/*
 * Composes two scenes under a rock ceiling, an underwater cave and a mine, as colours, props and
 * delegates that place miniatures on a Diorama when called. Both follow one plan: BuildCommon lays
 * the floor at height 0 and calls Roof, the start, middle and end delegates add landmarks with
 * their light, and BuildFar sets two rows of columns behind a row of boulders. Light is made of
 * halos placed apart from the things that seem to give it, so the helpers Sunbeams, PitProp,
 * GlowingToadstools and GiantToadstool keep the two together.
 */
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

public sealed partial class Scenery
{
    /// <summary>Green water between a sandy floor and a roof of rock, with light falling in.</summary>
    static Scenery FloodedCave() => new(nameof(FloodedCave))
    {
        SkyColours = "62DAD8 2FB2CC 1C82B8 1A6CA8",
        HazeColour = "2CA6C8",
        SunColour = "E4FFF8",
        FarHaze = 0.58f,
        OwnProps = [PlatformerProps.FloorReef, PlatformerProps.CeilingReef, PlatformerProps.Thorn, PlatformerProps.Bubble],
        BuildCommon = stage =>
        {
            stage.Layer("F0ECB8", -7, Back, 0, 1);
            // The mounds stand just before the back edge of the floor and hide its straight line.
            stage.Row(Mound.In("F0ECB8").Stretched(2.4f, 0.55f, 1.4f), 5, Back - 0.5f, uneven: 0.3f);
            stage.Scatter(Mound.In("FFFAD0").Stretched(1, 0.05f, 0.35f), 16, -4, 5);
            stage.Scatter(Pebble.In("8FBFC0").Stretched(0.2f, 0.12f, 0.2f), 12, -4, 5);
            stage.Scatter(Star.In("F8B08A").Stretched(1, 0.45f).Rolled(8), 3, -4, -2, 0.35f);
            stage.Scatter(Grass.In("5CC4A0"), 9, 2, 6, 1.1f);
            stage.Scatter(Toadstool.In("9CB8F0 C8E8F0 E8F8FF").Stretched(1, 0.8f), 3, 4, 6, 0.6f);
            stage.Mist("2CB4D058", -5.6f, -3.6f, -9);
            Roof(stage, "2A7CA4", "3596B4");
        },
        BuildStart = stage =>
        {
            stage.Stand(Column.In("3F9AB4"), -6.6f, 7.5f);
            stage.Stand(Kelp.In("6CCB8C"), -4.2f, 6, 0.8f);
            stage.Stand(Signpost.Rolled(-8), 4.6f, 4);
            Sunbeams(stage, 0);
        },
        BuildMiddle = stage =>
        {
            stage.Stand(Kelp.In("6CCB8C"), -4.6f, 7, 0.9f);
            stage.Stand(Kelp.Flipped(), -3.4f, 7.5f, 0.6f);
            stage.Stand(Kelp.In("5CC4B0"), 4.8f, 7.5f, 0.75f);
            Sunbeams(stage, 1.5f);
        },
        BuildEnd = stage =>
        {
            stage.Stand(Chest.Turned(14), 6.6f, 3.4f, 1.2f);
            // The chest's shine. It shares x = 6.6 with the chest, but its height is a fixed
            // number and not worked out with Above, so moving the chest in depth means setting it
            // again.
            stage.Halo("FFF0A080", 6.6f, -2.2f, -3, 4.5f);
            stage.Stand(Kelp.In("6CCB8C"), -5, 7, 1);
            Sunbeams(stage, 2);
        },
        BuildFar = stage =>
        {
            // Negative lifts sink the feet of the columns below the floor. The second row is
            // thinner, much deeper and shifted by half a step, so it shows in the gaps of the
            // first.
            stage.Row(Column.In("1A5C98"), 4, 4, 1, -1.5f, 0.05f);
            stage.Row(Column.In("1A5C98").Stretched(0.6f, 1), 5, 16, 1, -4, 0, 0.5f);
            stage.Row(Boulder.In("1A66A0").Stretched(1.4f, 1), 9, 6, 1.4f, uneven: 0.35f);
            stage.Layer("1A66A0", -6, 9, 0, 2);
        },
        Trimmings =
        [
            new(5.6f, 2.2f, stage => Flock(stage, Fish, 4), Floats: true),
            new(5.6f, 6.2f, stage => stage.Stand(Boat.In("6A4838 C8E8D8 A8D8C8").Rolled(14), 0.2f, 0, 1.35f, 1.3f)),
            new(3.4f, 6.4f, stage => stage.Stand(Kelp.In("2FA890"), 0, 0, 1.4f)),
            new(4.4f, 2.2f, stage => Flock(stage, Fish.In("C4F0FF 7CC4F0"), 3), Floats: true),
            new(8, 5.4f, stage => stage.Stand(Arch.In("2F8CB4 3F9CC0"), 0, 0, 0.95f)),
            new(3.4f, 2.2f, stage => Flock(stage, Fish.In("A8F0B8"), 2), Floats: true),
            new(3.4f, 4.6f, stage => stage.Stand(Kelp.In("7CD08C"), 0, 0)),
        ],
    };

    /// <summary>An old mine by lantern light, where toadstools glow.</summary>
    static Scenery Mine()
    {
        // BuildStart and BuildMiddle use this same toadstool. Its cap colour is repeated in the
        // halo of GlowingToadstools.
        var glowing = Toadstool.In("5FE8D0 C8F5E8").Glowing(0.45f);
        return new(nameof(Mine))
        {
            SkyColours = "241A38 3C2A54 56396A 3C2A54",
            HazeColour = "43305C",
            SunColour = "FFE2B8",
            FarHaze = 0.5f,
            OwnProps = [PlatformerProps.FloorRock, PlatformerProps.CeilingRock, PlatformerProps.Sphere],
            BuildCommon = stage =>
            {
                stage.Layer("8A6C88", Front, Back, 0, 0.4f);
                // A darker body under the floor slab. Its top lies at -0.2, below the slab's 0, so
                // it never shows through the ground that is walked on.
                stage.Layer("4C3860", Face, Back, -0.2f, 2);
                stage.Row(Boulder.In("6A5078").Stretched(1, 0.6f, 0.5f), 17, Face, 0.6f, -0.85f);
                // Sleepers, centred on depth 0 and stretched in depth to pass under both rails.
                // The explicit uneven: 0 keeps them regular, as a built track needs.
                stage.Row(Beam.In("A87850").Stretched(0.36f, 0.06f, 2), 20, 0, uneven: 0);
                // Two strips, 0.14 wide, around depths -0.6 and 0.6: the near one runs from -0.67
                // to -0.53. Their top at 0.09 raises them above the floor.
                foreach (var rail in (float[])[-0.6f, 0.6f])
                    stage.Layer("C8BCD4", rail - 0.07f, rail + 0.07f, 0.09f, 0.1f);
                stage.Row(Boulder.In("6A5280").Stretched(1.5f, 0.7f), 8, Back, 0.9f, uneven: 0.3f);
                stage.Scatter(Pebble.In("A88CA4").Stretched(0.18f, 0.1f, 0.18f), 12, 1.6f, 5);
                Roof(stage, "3A2A52", "54406C");
            },
            BuildStart = stage =>
            {
                PitProp(stage, -3.6f);
                stage.Stand(Cart, -6.6f, 3, 1.1f);
                stage.Stand(Signpost, 3.6f, 2.8f);
                GlowingToadstools(stage, glowing, 6.6f);
            },
            BuildMiddle = stage =>
            {
                PitProp(stage, -4);
                GlowingToadstools(stage, glowing, 4.6f);
            },
            BuildEnd = stage =>
            {
                PitProp(stage, -5.4f);
                // A slanted shaft of light, twice as high as it is wide, falling between the cart
                // and the chest.
                stage.Halo("FFF0B0A0", 3.4f, -0.5f, 5, 7, 14, -12);
                stage.Stand(Chest.Turned(14), 6.8f, 3.2f, 1.1f);
                stage.Stand(Cart, -1.9f, 5, 1);
            },
            BuildFar = stage =>
            {
                stage.Row(Column.In("7A5C9C"), 5, 4, 1, -1.5f, 0.05f);
                stage.Row(Column.In("6A5090").Stretched(0.6f, 1), 6, 16, 1, -4, 0, 0.5f);
                stage.Row(Boulder.In("5A4480").Stretched(1.4f, 1), 9, 7, 1.4f, uneven: 0.35f);
                stage.Layer("5A4480", -6, 9, 0, 2);
                // 26 glowing specks, 1.12 apart from x = -14 to 14, with height and size varied.
                // Depth -8 puts them in front of the ground layer, which begins at -6.
                for (var i = 0; i < 26; i++)
                    stage.Halo("9CF5DCC0", i * 1.12f - 14, stage.Between(-1.5f, 4), -8, stage.Between(0.1f, 0.25f));
            },
            Trimmings =
            [
                new(5, 6.6f, stage => GiantToadstool(stage, "5FE8D0", 1)),
                new(4.6f, 10.6f, stage => stage.Stand(Column.In("8A6CA8").Stretched(1, 1.1f), 0, 0, 1.1f)),
                new(5, 6.6f, stage => GiantToadstool(stage, "8CA8FF", 0.85f)),
                new(4.6f, 2.4f, stage => Flock(stage, Bird.In("1C1230"), 3), Floats: true),
                new(8, 5.4f, stage => stage.Stand(Arch.In("7A5C98 8C6CA8"), 0, 0, 0.95f)),
            ],
        };
    }

    /// <summary>Two rows of rock along the upper edge. They throw no shadow: it would cover everything.</summary>
    static void Roof(Diorama stage, string near, string far)
    {
        // The deeper row hangs lower, at 7.9 against 9.2, so that it shows beneath the near one.
        // Different counts and the half-step shift keep the boulders of the two rows from lining
        // up.
        stage.Row(Boulder.In(far).Stretched(1.3f, 1).Glowing(0.2f), 9, 6, 1.1f, 7.9f, 0.25f, 0.5f);
        stage.Row(Boulder.In(near).Stretched(1.1f, 0.9f).Glowing(0.2f), 12, 2, 1.1f, 9.2f);
    }

    static void Sunbeams(Diorama stage, float x)
    {
        // Three slanted beams, 2.3 apart around x. In C# -1 % 2 is -1, so the widths grow from
        // left to right: 1, 1.5 and 2.
        for (var i = -1; i <= 1; i++)
            stage.Halo("E8FFF048", x + i * 2.3f, 2.5f, 9, 1.5f + i % 2 * 0.5f, 14, -14);
    }

    static void PitProp(Diorama stage, float x)
    {
        // One depth for the post, arm, brace, hook and lantern, which would come apart if only
        // some of them moved.
        const float depth = 6;
        var wood = Beam.In("A87850");
        // The beams are placed by their middles, so the offsets below depend on the lengths. The
        // post, 9 long around 4.2, runs from -0.3, just under the floor, to 8.7. The arm, 2 long
        // around x + 0.8, reaches from x - 0.2 to x + 1.8, which leaves room for the hook at x +
        // 1.55.
        stage.Stand(wood.Stretched(0.5f, 9, 0.5f), x, depth, 1, 4.2f);
        stage.Stand(wood.Stretched(0.36f, 2, 0.36f).Rolled(90), x + 0.8f, depth, 1, 6.4f);
        stage.Stand(wood.Stretched(0.26f, 1.5f, 0.26f).Rolled(-45), x + 0.6f, depth, 1, 5.85f);
        stage.Stand(Beam.In("2C2038").Stretched(0.06f, 0.7f, 0.06f), x + 1.55f, depth, 1, 6);
        stage.Stand(Lantern.Glowing(0.8f), x + 1.55f, depth, 0.9f, 5.3f);
        // Repeats the lantern's lift of 5.3, so both numbers change together.
        stage.Halo("FFC86878", x + 1.55f, stage.Above(x, depth, 5.3f), -3, 6);
        // The light the lantern throws on the ground: height 0, nearer than the post, and
        // flattened to 7 by 2.
        stage.Halo("FFC86848", x + 1.2f, stage.Above(x, 3, 0), -3, 7, 2);
    }

    static void GlowingToadstools(Diorama stage, Miniature toadstool, float x)
    {
        // The largest stands at the back and the two smaller ones lean outwards before it, so none
        // is hidden. The halo's colour is fixed, so a toadstool of another colour would still shed
        // this light.
        stage.Stand(toadstool, x, 5.4f, 1);
        stage.Stand(toadstool.Rolled(-14), x + 0.8f, 4.8f, 0.6f);
        stage.Stand(toadstool.Rolled(12), x - 0.7f, 4.6f, 0.45f);
        stage.Halo("5FE8D058", x, stage.Above(x, 5, 0.6f), -3, 4.4f);
    }

    static void GiantToadstool(Diorama stage, string colour, float size)
    {
        stage.Stand(Parasol.In(colour).Glowing(0.3f), 0, 0, size);
        // The two digits are appended to the colour, so callers must pass a bare six-digit one.
        // The height follows size to stay at the cap, 3.4 for a size of 0.85, while the width
        // remains 5.
        stage.Halo(colour + "48", 0, 4 * size, -4, 5);
    }
}
