/*
 * Describes two downhill winter levels, one by day and one at dusk, as settings plus building
 * steps. Neither method draws anything: the lambdas run later, when a picture is photographed,
 * each time on a fresh stage. For a picture of the strip, BuildStart, BuildMiddle or BuildEnd goes
 * first and BuildCommon follows. Because both levels run downhill, the middle picture is built on
 * a slope while the start and end are level, so the ground laid by Snow and the lamps must fit
 * either.
 */
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

public sealed partial class Scenery
{
    /// <summary>High in the mountains on a clear winter's day.</summary>
    static Scenery Snowfield()
    {
        var pine = SnowyPine;
        var hut = Cottage.In("C98A54 FAFDFF 7A4E34");
        return new(nameof(Snowfield))
        {
            Way = Course.Downhill,
            SkyColours = "3F9BEA 8CCBF7 DDF1FF DDF1FF",
            HazeColour = "C4E2FA",
            SunColour = "FFFFFF",
            Luminary = (6.4f, 3.6f, 1.2f, "FFFFF0"),
            OwnProps = [PlatformerProps.Snowball],
            BuildCommon = stage =>
            {
                Snow(stage, "EEF5FF", "C8DEFA", "8CC6EE", "6FAEE4");
                stage.Scatter(Grass.In("C9A678"), 5, 2.5f, 5.5f, 0.8f);
            },
            BuildStart = stage =>
            {
                stage.Stand(hut.Turned(-14), -5.2f, 4.8f, 1.15f);
                stage.Stand(Signpost, 3.4f, 2.6f);
                stage.Stand(pine, 6.6f, 5.5f, 1.1f);
            },
            BuildMiddle = stage =>
            {
                stage.Stand(pine, -6, 5, 0.9f);
                stage.Stand(pine, -3.7f, 6.4f, 0.62f);
                stage.Stand(pine, 5.4f, 5.6f, 1.05f);
                // The roll lays the fence along the slope of the middle picture: atan(-3.86 /
                // 20.48) is about -10.7 degrees. The angle is typed in, so a change of SlopeDrop
                // or Length must be carried over here.
                for (var i = 0; i < 2; i++)
                    stage.Stand(Fence.In("D9A06A").Rolled(-10.7f), -0.6f + i * 2.1f, 5.4f, 0.85f);
            },
            BuildEnd = stage =>
            {
                stage.Stand(Bunting, -2.4f, 3.4f);
                stage.Stand(Snowman, 4.4f, 4.4f);
                stage.Stand(pine, 7.4f, 6, 1.1f);
                stage.Stand(pine, -7.8f, 6, 0.9f);
            },
            BuildFar = stage =>
            {
                Clouds(stage, "FFFFFF", 3, 3.8f);
                stage.Row(Peak.In("5F82D0"), 4, 12, 1.1f, uneven: 0.18f);
                stage.Row(Peak.In("4F76C8").Flipped(), 4, 5, 0.85f, shift: 0.5f);
                // Mounds and layer share one colour, so that they read as a single snowfield at
                // the foot of the two ranges.
                stage.Row(Mound.In("DCEAF8").Stretched(4, 1.5f, 1.5f), 6, 1);
                stage.Layer("DCEAF8", -6, 14, 0, 2);
            },
            Trimmings =
            [
                new(6, 7, stage => Pines(stage, pine)),
                new(5.4f, 5.2f, stage => stage.Stand(hut.Turned(20), 0, 0, 0.8f, 0.8f)),
                new(4.4f, 2.2f, stage => stage.Hang(Puff.Glowing(0.66f).Clear(), 0, -0.1f, 0, 0.7f), Floats: true),
                new(4.4f, 7.2f, stage => stage.Stand(pine, 0, 0, 1.08f)),
                new(2.6f, 4, stage => stage.Hang(Airship, 0, 0.4f, 0, 0.8f), Floats: true),
            ],
        };
    }

    /// <summary>Down to a village whose lamps are lit, with the sun behind the ridge.</summary>
    static Scenery Dusk()
    {
        // The near trees, the far row and the trimmings all take this one pine, so its colours
        // change everywhere together.
        var pine = SnowyPine.In("4C4A8C F6D9EC 4A3858");
        var house = Cottage.In("9A6A94 F6D9EC 553A62 FFF08A");
        return new(nameof(Dusk))
        {
            Way = Course.Downhill,
            SkyColours = "4A3F94 A862B0 FF9C8C FFD48E FFD48E",
            HazeColour = "D58CB8",
            SunColour = "FFD9C0",
            Luminary = (3.4f, 0.6f, 2.6f, "FFE9B0"),
            OwnProps = [PlatformerProps.Snowball, PlatformerProps.SlopeStone],
            BuildCommon = stage => Snow(stage, "F5DCF5", "D8B8EC", "8C78C8", "6F5EB0"),
            BuildStart = stage =>
            {
                stage.Stand(Tent.In("F8A955 FFEFD4 FFE48A"), -5.4f, 4.4f, 1.15f);
                Lamp(stage, 3.6f, 2.8f);
                stage.Stand(pine, 7, 6, 1.1f);
            },
            BuildMiddle = stage =>
            {
                Lamp(stage, -6.2f, 2.8f);
                stage.Stand(pine, -2.6f, 6.2f, 0.85f);
                Lamp(stage, 4, 2.8f);
                stage.Stand(pine, 7.2f, 6.2f, 0.65f);
            },
            BuildEnd = stage =>
            {
                stage.Stand(house.Turned(12), 5.6f, 5, 1.15f);
                stage.Stand(Bunting, -2.4f, 3.4f);
                stage.Stand(house.In("6F7CB8").Flipped(), -2.4f, 6.4f, 0.8f);
                Lamp(stage, -8, 2.8f);
            },
            BuildFar = stage =>
            {
                // Half a unit stays free at either end: the stars keep within 14.86 of the centre,
                // and the picture ends at 15.36. Their heights run from 2.9 to 5.3, just under the
                // upper edge at 5.48.
                Stars(stage, 30, new(0, 4.1f), new(FarLength - 1, 2.4f));
                stage.Sprinkle(Puff.In("FFB8B0").Stretched(1.5f, 0.4f).Glowing(0.7f), 4, new(0, 2),
                    new(FarLength - 7, 2), 30);
                stage.Row(Peak.In("6A4FA0 FFD0D8").Stretched(1.4f, 0.7f), 3, 9, 1, uneven: 0.15f);
                stage.Row(Mound.In("7A62B4").Stretched(4, 1.7f, 1.5f), 5, 3, shift: 0.5f);
                // The same pine at 0.32 of its size passes for a distant wood, in front of the
                // mounds at depth 3.
                stage.Row(pine, 19, 1, 0.32f, 0.5f, 0.3f);
                stage.Layer("7A62B4", -6, 9, 0, 2);
            },
            Trimmings =
            [
                new(5.4f, 5.2f, stage => LitHouse(stage, house.Turned(16))),
                new(6, 7, stage => Pines(stage, pine)),
                new(4.6f, 2.4f, stage => Flock(stage, Bird.In("3A2E60"), 3), Floats: true),
                new(5.4f, 5.2f, stage => LitHouse(stage, house.In("5F6CB0").Turned(-10))),
                new(4, 5.4f, stage => stage.Stand(pine, 0, 0, 0.8f)),
            ],
        };
    }

    /// <summary>A thick blanket over layers of ice.</summary>
    static void Snow(Diorama stage, string snow, string track, string ice, string deepIce)
    {
        // Zero in a level picture and about -10.7 degrees in the sloping one. The bank of mounds
        // at the back needs it to lie along the ground.
        var along = float.RadiansToDegrees(MathF.Atan(stage.Slope));
        stage.Layer(snow, Front, Back, 0, 0.6f);
        // Raised by 0.012, as a track in the same plane as the snow would compete with it for the
        // same pixels.
        stage.Layer(track, -0.5f, 0.5f, 0.012f, 0.03f);
        stage.Fringe(snow, 15, Front - 0.05f, -0.36f, 0.36f);
        stage.Row(Mound.In(snow).Stretched(2.3f, 0.55f, 1.2f).Rolled(along), 4, Back + 0.4f, lift: -0.15f, uneven: 0.1f,
            shift: 0.5f);
        // Begins 0.3 down, inside the 0.6 of snow, so that no gap opens between them.
        stage.Layer(ice, Face, Back, -0.3f, 1.8f);
        // Set back by 0.1 so that the upper ice stays in front where the two overlap, from 1.6 to
        // 2.1 down. It has to be this thick: at the upper end of the slope the picture shows 9.1
        // below the ground, and this ends at 9.6.
        stage.Layer(deepIce, Face + 0.1f, Back, -1.6f, 8);
        stage.Fringe(ice, 15, Face + 0.3f, -2, 0.36f);
        stage.Embed(Star.In(ice).Glowing(0.4f).Stretched(0.13f, 0.13f, 0.4f), 14, Face, -3, -5);
    }

    /// <param name="ground">The colour of what is heaped around its foot.</param>
    static void Lamp(Diorama stage, float x, float depth, string ground = "CDA8E0")
    {
        // Post, lantern and upper halo all reckon from this, so a taller lamp needs only this
        // number changed.
        const float height = 4.6f;
        stage.Stand(Beam.In("5B4258").Stretched(0.18f, height + 0.6f, 0.18f), x, depth, 1, height / 2 - 0.6f);
        stage.Stand(Mound.In(ground).Stretched(0.6f, 0.34f, 0.5f), x, depth - 0.1f, 1, 0.02f);
        stage.Stand(Lantern.Glowing(0.7f), x, depth, 0.95f, height);
        // A halo is given its height in the picture, not over the ground, so Above works it out
        // from where the lamp stands. It matters on the slope: the lamps at -6.2 and 4 differ in
        // ground height by 10.2 * 3.86 / 20.48 = 1.92. Depth -3 is nearer than Front, which puts
        // the glow over the lamp.
        stage.Halo("FFD97890", x, stage.Above(x, depth, height), -3, 3.6f);
        stage.Halo("FFE9A860", x, stage.Above(x, depth, 0), -3, 4, 1.1f);
    }

    /// <summary>
    /// The halos sit at fixed places chosen for a house of size 0.8 and do not follow its turn, so
    /// another size means moving them by hand. Plain heights will do, as a trimming's stage is
    /// given no slope.
    /// </summary>
    static void LitHouse(Diorama stage, Miniature house)
    {
        stage.Stand(house, 0, 0, 0.8f, 0.8f);
        stage.Halo("FFE070C0", 0.7f, 1.75f, -4, 1.7f);
        stage.Halo("FFE070A0", 0, 2.95f, -4, 1.2f);
    }

    static void Stars(Diorama stage, int count, Vector2 middle, Vector2 span)
    {
        for (var i = 0; i < count; i++)
        {
            // Cuts the width into equal slots and puts one star at random in each, which spreads
            // them without a visible grid. With 30 stars over 29.72 a slot is 0.99 wide, so the
            // first star falls between -14.86 and -13.87.
            var place = middle + new Vector2((i + stage.Between(0, 1)) / count - 0.5f, stage.Between(-0.5f, 0.5f)) * span;
            stage.Halo("FFFFF0", place.X, place.Y, 40, stage.Between(0.1f, 0.24f));
        }
    }
}
