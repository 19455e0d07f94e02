/*
 * Feeds wheel, touches and tilt to the camera and the pet and reads back positions, events and the
 * active manager. The zoom and swipe tests put a single component into an otherwise small world
 * and drive it through Input. The later ones open the whole home and use Pet, Eye and Main from
 * there. Input is read as frames pass, so a press, a move and a release need frames between them
 * to count as separate steps.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using MusicType = KAVRO.Framework.SettingsManagerMusic.MusicType;

namespace KAVRO.Tests.Home;

/// <summary>What fingers do to the camera and to the pet, piece by piece.</summary>
public class FingerTests : HomeTest
{
    /// <summary>
    /// Applies the height at once, so a caller can read the camera's place without waiting for a
    /// frame.
    /// </summary>
    static CameraZooming3D Zoom(float height)
    {
        var zoom = new CameraZooming3D();
        World.Add(new SceneNode("Camera") { zoom });
        zoom.UpdateSettings(height);
        zoom.UpdateCameraPosition();
        return zoom;
    }

    [Theory]
    [InlineData(12, 12, -32, 19)]
    [InlineData(2.5f, 2.5f, -14.045f, 0)]
    [InlineData(1, 2.5f, -14.045f, 0)]
    public void The_lower_the_nearer_and_the_flatter(float asked, float height, float depth, float pitch)
    {
        var camera = Zoom(asked).Node;
        Assert.Equal((height, depth), (camera.Position.Y, MathF.Round(camera.Position.Z, 3)));
        Assert.Equal(pitch, camera.Euler.X, 0.01f);
    }

    [Fact]
    public void Extra_depth_comes_step_by_step_and_tells_of_each()
    {
        var zoom = Zoom(12);
        var told = 0;
        zoom.ExtraZoomZChanged += (_, _) => told++;
        zoom.ExtraZoomZ(-5, 0.5f);
        Frames(9);
        // Nine frames at 0.5 each make -4.5, and the tenth reaches -5.
        Assert.Equal(-4.5f, zoom.GetExtraZoomZ());
        Frames(5);
        // The event comes eleven times, once more than the ten steps. The depth is the usual -32
        // for height 12 with the extra -5 added.
        Assert.Equal((-5, 11, -37), (zoom.GetExtraZoomZ(), told, zoom.Node.Position.Z));
    }

    /// <summary>The home leaves the zoom by hand off.</summary>
    sealed class ZoomByHand(CameraZooming3D zoom) : Component
    {
        /// <summary>
        /// Without the home nobody else calls these, so the wheel and the pinch would have no
        /// effect.
        /// </summary>
        protected override void OnFrame()
        {
            zoom.UpdateAction();
            zoom.UpdateAndroidAction();
        }
    }

    [Fact]
    public void A_zoom_by_hand_goes_up_then_back_into_the_extra_depth_and_the_same_way_home()
    {
        var zoom = Zoom(9);
        zoom.Node.Object.Add(new ZoomByHand(zoom));
        // This sets how far the extra depth may go, not where it is: the first notch below brings
        // it to -2 only.
        zoom.ExtraZoomZSet(-3);
        List<(float, float)> Turn(float notch, int times)
        {
            List<(float, float)> seen = [];
            for (; times > 0; times--)
            {
                Input.PutWheel(notch);
                Frames(1);
                seen.Add((zoom.Node.Position.Y, zoom.GetExtraZoomZ()));
            }
            return seen;
        }
        // A notch is worth two units, cut off at the bounds. Outwards the extra depth is used up
        // first, then the height climbs from 9 to 11 and 12.
        Assert.Equal([(9, -2), (9, -3), (11, -3), (12, -3)], Turn(-1, 4));
        // Inwards the order turns round: the height sinks to 2.5 before the extra depth shrinks
        // from -3 to -1 and 0. The last notch changes nothing.
        Assert.Equal([(10, -3), (8, -3), (6, -3), (4, -3), (2.5f, -3), (2.5f, -1), (2.5f, 0), (2.5f, 0)], Turn(1, 8));

        var told = "";
        zoom.OnZoomingStart += () => told += "start ";
        zoom.OnZoomingStop += () => told += "stop";
        // With no extra depth allowed, the whole pinch goes into the height, from 2.5 up to 8.5.
        zoom.ExtraZoomZSet(0);
        Pinch(30);
        Assert.Equal(8.5f, zoom.Node.Position.Y);
        // One string holds both order and number: a second start or a missing stop would change
        // it.
        Assert.Equal("start stop", told);
    }

    /// <summary>
    /// Each pixel is worth two degrees, so 5 closer turns 40 into 50. At 15 the sum would be 70 or
    /// 10, but the view stops at 60 and 20.
    /// </summary>
    [Theory]
    [InlineData(0, 40)]
    [InlineData(5, 50)]
    [InlineData(15, 60)]
    [InlineData(-5, 30)]
    [InlineData(-15, 20)]
    public void Two_fingers_widen_or_narrow_a_plain_cameras_view(float closer, float angle)
    {
        var camera = new Camera { FieldOfView = 40 };
        World.Add(new SceneNode("Camera") { camera, new CameraZooming() });
        Pinch(closer);
        Assert.Equal(angle, camera.FieldOfView, 0.01f);
    }

    /// <summary>Two fingers come down, move closer by so many pixels, and are lifted.</summary>
    static void Pinch(float closer)
    {
        Input.PutButton(0, true, new(300, 900), id: 1);
        Input.PutButton(0, true, new(700, 900), id: 2);
        // The frame between touch and move gives the zoom a starting distance of 400 pixels to
        // compare with. A negative value spreads the fingers.
        Frames(1);
        Input.PutMove(new(700 - closer, 900), id: 2);
        Frames(1);
        Input.PutButton(0, false, new(300, 900), id: 1);
        Input.PutButton(0, false, new(700 - closer, 900), id: 2);
        Frames(2);
    }

    /// <summary>
    /// The way is a share of the screen's width, and a stroke to the left tells 1. The last two
    /// rows fail for one reason each: 3.5 seconds is too slow, a tenth of the width too short.
    /// </summary>
    [Theory]
    [InlineData(-0.2f, 1, 1)]
    [InlineData(0.2f, 1, -1)]
    [InlineData(-0.2f, 3.5, 0)]
    [InlineData(-0.1f, 1, 0)]
    public void A_stroke_has_to_be_long_and_quick(float way, double seconds, int side)
    {
        var stroke = new SwipeAction();
        World.Add(new SceneNode("Thing") { stroke });
        stroke.Enable();
        var told = 0;
        stroke.OnSwipeAction += swiped => told = swiped;
        Input.PutButton(0, true, new(500, 500));
        Frames(1);
        Input.PutMove(new(500 + way * Screen.Width, 500));
        Seconds(seconds);
        Input.PutButton(0, false, new(500 + way * Screen.Width, 500));
        Frames(1);
        Assert.Equal(side, told);
    }

    [Fact]
    public void Holding_the_pet_in_a_close_look_tickles_it()
    {
        Open();
        Seconds(1);
        Main.ActivateManager(ObjectReferences.playerInteractionManager!);
        Seconds(2);
        Pet.OnPointerDown(new());
        Seconds(0.4);
        Pet.OnPointerUp(new());
        Frames(1);
        Pet.OnPointerDown(new());
        Seconds(0.4); // letting go begins anew
        // The pet has now been held for 0.8 seconds in all, but only 0.4 without a break. The
        // tickling begins somewhere between 0.4 and 0.6 unbroken seconds.
        Assert.Equal(ManagerType.PLAYER_INTERACTION, Main.GetActiveManager()!.GetManagerType());
        Seconds(0.2);
        Assert.Equal(ManagerType.TICKLE, Main.GetActiveManager()!.GetManagerType());
    }

    [Fact]
    public void A_tilt_sways_the_picture_three_units_at_most_and_a_room_change_ends_that()
    {
        Open();
        Seconds(3);
        var rest = Eye.Node.Position;
        Input.Tilt = 0.1f;
        Seconds(1);
        // So small a tilt must leave the picture exactly where it was.
        Assert.Equal(rest, Eye.Node.Position);
        Input.Tilt = -0.6f;
        Seconds(3);
        Assert.InRange(Eye.Node.Position.X - rest.X, -3.1f, -3);
        Assert.True(Eye.Node.Forward.X > 0.05f, "it looks back at the room's middle");
        Input.Tilt = 0;
        Eye.RoomChange(rest.X);
        // No frame passes after the room change, so place and direction must be restored within
        // the call itself.
        Assert.Equal((rest, Vector3.UnitZ), (Eye.Node.Position, Eye.Node.Forward));
    }

    [Fact]
    public void Birds_follow_the_pet_and_a_manager_hides_its_objects_while_it_is_active()
    {
        Open();
        var birds = Pet.birds = World.Add(new SceneNode("Birds"));
        var lamp = World.Add(new SceneNode("Lamp")).Object;
        // The lamp is tied to one manager type: it goes dark when that manager starts and returns
        // when another takes over.
        ObjectReferences.managerSettings!.HidePanels.Add(new(ManagerType.PAT_A_CAKE, [lamp]));
        Seconds(3);
        Assert.Equal(Pet.Node.Position + new Vector3(-5, 5.5f, 0), birds.Position);
        Pet.DeactivateBirds();
        Assert.False(birds.Object.Alive());

        Main.ActivateManager(ObjectReferences.patACakeManager!);
        Assert.False(lamp.Active);
        Main.ActivateManager(FreeRoam);
        Assert.True(lamp.Active);
    }

    [Fact]
    public void The_dog_barks_in_free_roam_only_and_not_again_soon()
    {
        Open();
        var music = GameEngineBase.ManagerGlobal<ManagerMusic>();
        (bool Barks, bool Huffs) Touch()
        {
            Seconds(3);
            Pet.OnPointerDown(new());
            Pet.OnPointerUp(new());
            return (music.IfPlaying(MusicType.purr_at_start), music.IfPlaying(MusicType.dog_huff));
        }
        // it has greeted the player already
        Assert.Equal((false, true), Touch());
        Seconds(120);
        Assert.Equal((true, false), Touch());
        Assert.Equal((false, true), Touch());
        Seconds(120);
        // The wait above would allow a new bark, so the silence here is due to the manager alone.
        Main.ActivateManager(ObjectReferences.patACakeManager!);
        Assert.Equal((false, false), Touch());
    }

    [Theory]
    [InlineData("leftEarTip")]
    [InlineData("rightEarTip")]
    public void The_ears_are_the_dog(string ear)
    {
        Open();
        Seconds(3);
        var bone = World.FindByName(ear)!;
        // Three points down the ear are projected to the screen and hit there. A miss gives null
        // and fails just like a hit on something else.
        foreach (var down in (float[])[0, -0.45f, -0.9f])
            Assert.Same(Pet, Input.At(Camera.Main!.ToScreen(bone.ToWorld(new(0, down, 0))).AsVector2())?.GetAbove<ControllerPlayer>());
    }
}
