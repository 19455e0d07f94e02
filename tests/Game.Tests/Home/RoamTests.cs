/*
 * Plays through free roaming: swipes and taps move the camera and the pet between rooms, and
 * things in the rooms are used or left halfway. Tests send pointer input or call the camera
 * directly, let frames pass and then compare positions and the active manager. The camera rests at
 * x -43, -21, 0, 35 or 69, with the yard at 35 and the kitchen at 0. Many waits are chosen to hit
 * the middle of a movement, so changing them can change what a test covers.
 */
using KAVRO.Framework;
using KAVRO.Pet;

namespace KAVRO.Tests.Home;

public class RoamTests : HomeTest
{
    /// <summary>
    /// Speed is what tells a swipe from a slow drag, and the frame count sets it: 500 pixels in 10
    /// frames are 50 a frame, in 60 frames only about 8. Dragging to the left moves the camera to
    /// the right.
    /// </summary>
    static void Drag(float from, float to, int frames)
    {
        Input.PutButton(0, true, new(from, 900));
        Frames(1);
        // Starts at 1 because the press already stands at the first point; the last step lands
        // exactly on the end point.
        for (var i = 1; i <= frames; i++)
        {
            Input.PutMove(new(from + (to - from) * i / frames, 900));
            Frames(1);
        }
        Input.PutButton(0, false, new(to, 900));
        Frames(1);
    }

    static float X => Eye.Node.Position.X;

    [Fact]
    public void A_quick_drag_changes_the_room_and_a_slow_one_only_moves()
    {
        Open();
        Seconds(1);
        Assert.Equal(35, X);
        Drag(800, 300, 10);
        Until(() => X == 69, 3);
        Drag(300, 800, 60);
        // The slow drag shifts the camera by 7 to 11 units from 69. The same range after two
        // seconds shows that it doesn't slide on to a room.
        Assert.InRange(X, 58, 62);
        Seconds(2);
        Assert.InRange(X, 58, 62);
        Drag(300, 800, 10);
        Until(() => X == 35, 3);
    }

    [Fact]
    public void The_camera_stays_inside_the_home()
    {
        Open();
        Seconds(1);
        // The last room comes twice because one more swipe at the end of the home must leave the
        // camera there.
        foreach (var room in (float[])[0, -21, -43, -43])
        {
            Drag(300, 800, 10);
            Until(() => X == room, 3);
        }
        Drag(300, 800, 60);
        // From -43 a slow drag of this length would otherwise go at least 7 units further, so the
        // result shows the limit at -45.
        Assert.Equal(-45, X);
    }

    [Fact]
    public void The_finger_catches_a_camera_that_a_swipe_sent_away()
    {
        Open();
        Seconds(1);
        Drag(800, 300, 10);
        Frames(15);
        // One pixel a frame is too slow for a swipe, so this only takes hold of the moving camera.
        Drag(500, 440, 60);
        var caught = X;
        Seconds(2);
        // The range leaves out both 35 and 69, which proves that the camera was caught between the
        // rooms.
        Assert.InRange(caught, 36, 68);
        Assert.Equal(caught, X);
    }

    [Fact]
    public void Over_the_yard_the_camera_draws_back()
    {
        Open();
        Seconds(2);
        // Over the yard the camera stands at z -30, five units further back than the -25 it has at
        // the kitchen.
        Assert.Equal(new(35, 7.28f, -30), Eye.Node.Position);
        Eye.RoomChange(RoomType.KITCHEN);
        Until(() => Eye.GetTask()!.IfFinished());
        Seconds(1);
        Assert.InRange(Vector3.Distance(new(0, 7.28f, -25), Eye.Node.Position), 0, 1e-4f);
    }

    [Theory]
    [InlineData("tap")]
    [InlineData("swipe")]
    public void A_way_out_of_the_yard_that_is_cut_short_ends_as_near_to_the_rooms(string by)
    {
        Open();
        Seconds(2);
        Drag(300, 800, 10);
        // Long enough for the way out of the yard to have begun, so the second swipe or the tap
        // interrupts it.
        Frames(50);
        if (by == "swipe")
            Drag(300, 800, 10);
        else
        {
            Frames(15);
            // Press and release come without a frame between them, which makes a tap that can't be
            // taken for a drag.
            Input.PutButton(0, true, new(700, 300));
            Input.PutButton(0, false, new(700, 300));
        }
        Seconds(4);
        Assert.Equal(-25, Eye.Node.Position.Z, 0.001f);
    }

    /// <summary>
    /// Leaves the camera on its way back from the bed. Sleep is set low before the home opens, the
    /// bed is used for three seconds, and free roaming has been on for only 0.3 seconds when this
    /// returns.
    /// </summary>
    void LeaveTheBed()
    {
        Open(before: stores => stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Sleep, 0.2f));
        Eye.TeleportToRoom(RoomType.BEDROOM);
        // The bed can be missing right after the teleport, and the next steps need it.
        Until(() => ObjectReferences.itemSettings!.FindItem(ItemType.BED) != null);
        Seconds(1);
        ObjectReferences.itemSettings!.FindItem(ItemType.BED)!.ActivateItem();
        Seconds(3);
        Main.ActivateManager(FreeRoam);
        Seconds(0.3);
    }

    /// <summary>The camera comes back from a thing while the player already wants to go on.</summary>
    [Fact]
    public void On_the_way_back_from_a_thing_it_goes_on_to_another_room_without_a_jump()
    {
        LeaveTheBed();
        // who changes his mind at once must not be left with half of the way back
        Eye.RoomChange(RoomType.BATHROOM);
        Seconds(0.3);
        // Keeps the widest step in depth between two frames. The last position is carried over
        // from one room to the next, so a jump at the change of target is measured too.
        var (before, widest) = (Eye.Node.Position, 0f);
        foreach (var room in (RoomType[])[RoomType.YARD, RoomType.KITCHEN])
        {
            Eye.RoomChange(room);
            for (var frame = 0; frame < 240; frame++)
            {
                Frames(1);
                widest = Math.Max(widest, MathF.Abs(Eye.Node.Position.Z - before.Z));
                before = Eye.Node.Position;
            }
            Assert.InRange(Vector3.Distance(Eye.Node.Position, room == RoomType.YARD ? new(35, 7.28f, -30) : new(0, 7.28f, -25)), 0, 1e-3f);
        }
        // A camera that snapped from the thing to its normal distance would cover several units in
        // one frame.
        Assert.InRange(widest, 0, 0.8f);
        Assert.Equal(Quaternion.Identity, Eye.Node.Rotation);
    }

    /// <summary>Taps on the floor call the camera to the nearest room, also when it has just left a thing for another room.</summary>
    [Fact]
    public void A_tap_on_the_floor_does_not_send_the_camera_to_and_fro()
    {
        LeaveTheBed();
        Eye.RoomChange(RoomType.YARD);
        Seconds(0.4);
        Eye.NormalizePosition();
        // Adds up the way in both directions, because the end position alone would not show a
        // detour.
        var way = 0f;
        for (var (frame, before) = (0, X); frame < 240; frame++, before = X)
        {
            Frames(1);
            way += MathF.Abs(X - before);
        }
        Assert.Equal(0, X);
        // 21 is the distance between the rooms at -21 and 0, so there is no room for a trip
        // towards the yard and back.
        Assert.InRange(way, 0, 21);
    }

    [Theory]
    [InlineData("", ManagerType.BED)]
    [InlineData("to the kitchen", ManagerType.DEFAULT)]
    [InlineData("a tap on the floor", ManagerType.DEFAULT)]
    [InlineData("a screen opens", ManagerType.LEVEL_UP)]
    public void The_thing_for_which_the_room_changes_is_used_unless_the_player_changes_his_mind(string then, ManagerType active)
    {
        Open(before: stores => stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Sleep, 0.2f));
        Seconds(1);
        Eye.RoomChange(RoomType.BEDROOM, ItemType.BED);
        // The camera is still sliding now, so the change of mind comes before the bed is in use.
        Seconds(0.2);
        if (then == "to the kitchen")
            Eye.RoomChange(RoomType.KITCHEN);
        else if (then == "a tap on the floor")
            Eye.NormalizePosition();
        else if (then != "")
        {
            World.Find<ManagerMock>()!.SetManagerType(ManagerType.LEVEL_UP);
            Main.ActivateManager(World.Find<ManagerMock>()!);
        }
        Seconds(3);
        Assert.Equal(active, Main.GetActiveManager()!.GetManagerType());
    }

    [Theory]
    [InlineData(RoomType.YARD, 1000, 560)]
    [InlineData(RoomType.YARD, 30, 560)]
    [InlineData(RoomType.KITCHEN, 1060, 330)]
    [InlineData(RoomType.BEDROOM, 20, 330)]
    public void A_tap_at_the_edge_of_the_floor_leaves_the_whole_pet_in_the_picture(RoomType room, float x, float y)
    {
        Open();
        Eye.RoomChange(room);
        Seconds(5);
        Input.PutButton(0, true, new(x, y));
        Input.PutButton(0, false, new(x, y));
        Seconds(6);
        // The sign makes the distance positive when the pet is on the tapped side: for x 30 it is
        // -1, so a pet 3 units left of the camera gives 3.
        Assert.True((Pet.GetPositionX() - X) * MathF.Sign(x - 540) > 2, "It goes towards the tap");
        // Takes a point 2.7 units to either side of the pet; both must lie within the picture's
        // width, which runs from 0 to 1.
        foreach (var ear in (float[])[-2.7f, 2.7f])
            Assert.InRange(Camera.Main!.ToViewport(Pet.Node.Position + Pet.Node.Right * ear).X, 0, 1);
    }

    [Theory]
    [InlineData(RoomType.KITCHEN, ItemType.DINNER_TABLE, false)]
    [InlineData(RoomType.KITCHEN, ItemType.DINNER_TABLE, true)]
    [InlineData(RoomType.BATHROOM, ItemType.TOILET, false)]
    [InlineData(RoomType.BATHROOM, ItemType.TOILET, true)]
    [InlineData(RoomType.BATHROOM, ItemType.SHOWER, true)]
    [InlineData(RoomType.BEDROOM, ItemType.BED, true)]
    public void The_pet_arrives_with_the_camera(RoomType room, ItemType type, bool fromAfar)
    {
        Open(before: stores =>
        {
            // The rows use different things, so all needs are lowered to give each of them
            // something to do.
            foreach (var need in Enum.GetValues<PlayerParameterType>())
                stores.GetSettings<SettingsPlayerParameters>().SetValue(need, 0.2f);
        });
        Seconds(1);
        // From afar the thing is handed over with the room change and used on arrival; otherwise
        // camera and pet get six seconds to settle in the room before it is activated.
        if (fromAfar)
            Eye.RoomChange(room, type);
        else
        {
            Eye.RoomChange(room);
            Seconds(6);
            ObjectReferences.itemSettings!.FindItem(type)!.ActivateItem();
        }
        var zoomed = false;
        Eye.OnItemZoomed += _ => zoomed = true;
        Until(() => zoomed);
        // The limits count from the end of the zoom: the pet must be in the picture almost at once
        // and may walk only a little longer.
        Until(() => Camera.Main!.ToViewport(Pet.Node.Position + Vector3.UnitY * 4).X is > 0 and < 1, 0.25);
        Until(() => !Pet.IfMoveing(), 0.6);
    }

    [Fact]
    public void Taps_on_the_floor_walk_run_rest_and_walk_again()
    {
        Open();
        Seconds(1);
        // Taps and starts go into one list so that their order can be checked. Only the first and
        // fourth tap start a walk; the second and third act on the walk that is going on.
        var told = new List<string>();
        Pet.OnMoveToStart += () => told.Add("walks");
        for (var i = 0; i < 4; i++)
        {
            Input.PutButton(0, true, new(700, 300));
            Input.PutButton(0, false, new(700, 300));
            Frames(6);
            told.Add($"tap {i + 1}");
        }
        Assert.Equal(["walks", "tap 1", "tap 2", "tap 3", "walks", "tap 4"], told);
    }

    /// <summary>The pet may still be busy with itself; the player isn't kept.</summary>
    [Theory]
    [InlineData("after care")]
    [InlineData("before a new level")]
    public void A_tap_counts_at_once(string when)
    {
        Open();
        Eye.RoomChange(RoomType.BEDROOM);
        Seconds(4);
        if (when == "after care")
        {
            Main.ActivateManager(ObjectReferences.tickleManager!);
            Seconds(1);
            // Filling the bar ends the tickling, and the wait below lasts until free roaming has
            // taken over.
            World.Find<KAVRO.Pet.Ui.ControllerQuestProgressBar>()!.IncreaceValue(1);
            Until(() => Main.GetActiveManager() == FreeRoam);
        }
        else
            KAVRO.Home.GameEngine.GetSettingsLevel().AddExp(KAVRO.Home.GameEngine.GetSettingsLevel().GetCurrentLevelNeedExp(), false);
        // Far less than the two quiet seconds a new level waits for, so its screen can't be open
        // yet.
        Frames(10);
        ObjectReferences.itemSettings!.FindItem(ItemType.WARDROBE)!.OnPointerClick(new());
        Assert.Equal(ManagerType.WARDROBE, Active);
    }

    [Theory]
    [InlineData(SceneType.Home, RoomType.YARD)]
    [InlineData(SceneType.Journey, RoomType.YARD)]
    [InlineData(SceneType.Game, RoomType.NURSERY)]
    [InlineData(SceneType.Online, RoomType.NURSERY)]
    public void The_home_opens_where_the_player_comes_from(SceneType from, RoomType room)
    {
        Open(from: from);
        Assert.Equal(room, ObjectReferences.roomSettings!.GetClosestRoom()!.type);
        // from a game the camera draws back from the slot machine, which keeps nobody
        Until(() => Main.GetActiveManager() == FreeRoam, 0.2);
        // The pet has to be where the camera is, within half a unit.
        Until(() => Math.Abs(X - Pet.GetPositionX()) < 0.5f);
    }

    [Fact]
    public void At_the_first_levels_the_rooms_are_closed()
    {
        Open(level: 2);
        Seconds(1);
        // The same swipe leads to the room at 69 on a higher level.
        Drag(800, 300, 10);
        Seconds(1);
        Assert.Equal(35, X);
        Assert.False(Main.IfCanClickItem(ItemType.BED));
    }

    [Fact]
    public void A_home_that_opens_again_forgets_the_one_before()
    {
        Open();
        Seconds(1);
        Open(from: SceneType.Game);
        Seconds(1);
        Assert.All(ObjectReferences.itemControllers, item => Assert.True(item.Object.ActiveInHierarchy));
        var walks = 0;
        Pet.OnMoveToStart += () => walks++;
        Main.ActivateManager(FreeRoam);
        Seconds(1);
        // Reset because switching to free roaming may itself have started a walk; only the tap
        // below is to be counted.
        walks = 0;
        Input.PutButton(0, true, new(300, 330));
        Input.PutButton(0, false, new(300, 330));
        Frames(3);
        // More than one start would mean that the tap was handled twice, for instance by something
        // of the earlier home.
        Assert.Equal(1, walks);
    }

    [Fact]
    public void A_thing_that_is_left_as_the_slide_ends_is_not_zoomed_in_on_afterwards()
    {
        // there are only a few frames in which it matters, so all around the slide's end are tried
        for (var late = 0; late < 4; late++)
        {
            Open();
            Seconds(1);
            Eye.RoomChange(RoomType.KITCHEN);
            Until(() => ObjectReferences.itemSettings!.FindItem(ItemType.DINNER_TABLE) != null);
            // The slide is kept before the thing is activated, because the camera may have another
            // task afterwards.
            var slide = Eye.GetTask()!;
            // The running slide is not broken off, so the thing has to wait for its end.
            ObjectReferences.itemSettings!.FindItem(ItemType.DINNER_TABLE)!.ActivateItem(ignoreLimitation: true, breakCurrentCameraTask: false);
            Until(slide.IfFinished);
            Frames(late);
            KAVRO.Home.GameEngine.ActivateFreeRoam();
            Seconds(3);
            Assert.False(Eye.IfItemMoveingToItem() || Eye.IfItemZooming(), $"{late} frames after the slide");
            // The camera must also obey a swipe again, not just have stopped zooming.
            Drag(800, 300, 10);
            Until(() => X == 35, 4);
        }
    }

    [Fact]
    public void A_pet_that_is_sent_to_a_thing_during_a_slide_is_not_called_away_from_it()
    {
        Open();
        Seconds(1);
        Eye.RoomChange(RoomType.BEDROOM);
        Until(() => ObjectReferences.itemSettings!.FindItem(ItemType.BED) != null);
        ObjectReferences.itemSettings!.FindItem(ItemType.BED)!.ActivateItem(ignoreLimitation: true, breakCurrentCameraTask: false);
        // Sleeping is reached only if the arrival of the camera didn't call the pet back from the
        // bed.
        Until(Pet.IfSleeping, 20);
    }

    [Fact]
    public void The_pet_follows_to_another_room_while_a_screen_is_open()
    {
        Open();
        Seconds(1);
        Eye.RoomChange(RoomType.KITCHEN);
        // A few frames in, the slide is still going on when the screen opens.
        Frames(5);
        var screen = World.Find<ManagerMock>()!;
        screen.SetManagerType(ManagerType.PanelCoinsMore);
        Main.ActivateManager(screen);
        Until(() => MathF.Abs(Pet.GetPositionX()) < 1);
    }
}
