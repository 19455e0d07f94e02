/*
 * Taps the fridge, bed, toilet and shower and checks which manager is active afterwards. Some
 * tests call the pointer handlers directly, which leaves out the hit test; the last ones press
 * real pixels through Input. Item brings the camera to the right room first, and Need sets how
 * satisfied the pet is, which decides whether it accepts a thing. FreeRoam still being active
 * means that the tap came to nothing.
 */
using KAVRO.Framework;
using KAVRO.Pet;

namespace KAVRO.Tests.Home;

/// <summary>What a tap on a thing in the rooms comes to.</summary>
public class GateTests : HomeTest
{
    static ControllerItem Item(ItemType type)
    {
        // things come with the camera
        Eye.TeleportToRoom(type is ItemType.TOILET or ItemType.SHOWER ? RoomType.BATHROOM : type == ItemType.BED ? RoomType.BEDROOM : RoomType.KITCHEN);
        // The thing may not exist yet when the camera arrives, so this waits until the settings
        // can find it.
        Until(() => ObjectReferences.itemSettings!.FindItem(type) != null);
        Frames(2);
        return ObjectReferences.itemSettings!.FindItem(type)!;
    }

    /// <summary>
    /// Down and click both go to the handlers without a frame of their own between them, apart from
    /// those Item waits.
    /// </summary>
    static ManagerType Tap(ItemType type)
    {
        Item(type).OnPointerDown(new());
        Item(type).OnPointerClick(new());
        return Main.GetActiveManager()!.GetManagerType();
    }

    static void Need(PlayerParameterType need, float value) => KAVRO.Home.GameEngine.GetSettingsPlayerParameters().SetValue(need, value);

    /// <summary>
    /// At level 1 the tap changes nothing; from level 2 on it leads to the table.
    /// </summary>
    [Theory]
    [InlineData(1, ManagerType.DEFAULT)]
    [InlineData(2, ManagerType.DINNER_TABLE)]
    [InlineData(5, ManagerType.DINNER_TABLE)]
    public void The_way_to_the_fridge_leads_over_the_table(int level, ManagerType active)
    {
        Open(level);
        Assert.Equal(active, Tap(ItemType.FRIDGE));
    }

    [Fact]
    public void The_fridge_calls_no_dog_back_that_is_on_its_way_to_a_race()
    {
        Open();
        Main.ActivateManager(ObjectReferences.globeManager!);
        Tap(ItemType.FRIDGE);
        Assert.Same(ObjectReferences.globeManager, Main.GetActiveManager());
    }

    [Fact]
    public void A_gift_that_waits_keeps_the_fridge_closed()
    {
        Open();
        ((KAVRO.Home.GameEngine)World.Find<GameFramework>()!.GetGameEngineBase()).levelUpGiftReceive =
            new(KAVRO.Customization.TCustomization.Kitchen, KAVRO.Customization.TCustomizationElement.Table, ItemType.NONE);
        Main.ActivateManager(FreeRoam);
        // After a plain Open the same tap leads to the table, as the sliding test shows, so the
        // waiting gift makes the difference.
        Assert.Equal(ManagerType.DEFAULT, Tap(ItemType.FRIDGE));
        Assert.Same(FreeRoam, Main.GetActiveManager());
    }

    [Theory]
    [InlineData(ItemType.TOILET, PlayerParameterType.Toilet)]
    [InlineData(ItemType.SHOWER, PlayerParameterType.Hygiene)]
    [InlineData(ItemType.BED, PlayerParameterType.Sleep)]
    public void The_pet_refuses_what_it_does_not_need(ItemType type, PlayerParameterType need)
    {
        Open();
        // The limit is 0.8 and belongs to the accepted side: 0.81 is refused, 0.8 is not.
        Need(need, 0.81f);
        Tap(type);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Assert.True(Pet.GetAnimator().Bool("FailureAction"));
        Assert.False(Item(type).Node.Find("blik")!.Object.Active);

        Need(need, 0.8f);
        // The refusal left its mark on the pet and the thing, so free roam is started again and a
        // frame passes before "blik" is looked at.
        Main.ActivateManager(FreeRoam);
        Frames(1);
        Assert.True(Item(type).Node.Find("blik")!.Object.Active);
        Tap(type);
        Assert.NotSame(FreeRoam, Main.GetActiveManager());
    }

    [Fact]
    public void Whoever_starts_to_slide_taps_nothing_once()
    {
        Open();
        // A pet this tired would accept the bed, so only NotClickable can be what stops the click.
        Need(PlayerParameterType.Sleep, 0.2f);
        Seconds(1);
        var bed = Item(ItemType.BED);
        bed.OnPointerDown(new());
        bed.NotClickable();
        bed.OnPointerClick(new());
        Assert.Same(FreeRoam, Main.GetActiveManager());
        // The block is spent on one click; the next full tap works again.
        Assert.Equal(ManagerType.BED, Tap(ItemType.BED));
    }

    [Fact]
    public void A_double_click_on_a_pet_that_walks_on_uses_nothing_behind_it()
    {
        Open();
        Need(PlayerParameterType.Sleep, 0.2f);
        Seconds(1);
        var bed = Item(ItemType.BED);
        Pet.OnPointerDown(new());
        Seconds(0.1);
        Pet.OnPointerUp(new());
        Seconds(0.2);
        // The bed is pressed 0.3 seconds after the pet was, and clicked at 0.5. That click is
        // dropped, while a tap 0.2 seconds later is accepted.
        bed.OnPointerDown(new());
        Seconds(0.2);
        bed.OnPointerClick(new());
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Seconds(0.2);
        Assert.Equal(ManagerType.BED, Tap(ItemType.BED));
    }

    /// <summary>Where a finger meets a thing now.</summary>
    static Vector2 PixelOf(ControllerItem item)
    {
        // The box's centre is in the node's own space, so it goes through the world to the screen.
        // The result holds only until the camera moves.
        var box = item.Object.Get<BoxCollider>()!;
        var pixel = Camera.Main!.ToScreen(item.Node.ToWorld(box.Centre));
        return new(pixel.X, pixel.Y);
    }

    static void Slide(Vector2 from, float way)
    {
        Input.PutButton(0, true, from);
        Frames(1);
        // The way is split over sixty frames, 80 pixels making about 1.3 a frame, and the last
        // move ends exactly where the finger is lifted.
        for (var i = 1; i <= 60; i++)
        {
            Input.PutMove(from + new Vector2(way * i / 60, 0));
            Frames(1);
        }
        Input.PutButton(0, false, from + new Vector2(way, 0));
        Frames(2);
    }

    static void Tap(Vector2 at)
    {
        Input.PutButton(0, true, at);
        Input.PutButton(0, false, at);
        Frames(2);
    }

    [Fact]
    public void Whoever_slides_the_room_by_the_fridge_does_not_open_it()
    {
        Open();
        var fridge = Item(ItemType.FRIDGE);
        Seconds(2);
        // The slide begins on the fridge itself, so its press does reach it. The tap afterwards
        // works out the pixel again because the view may have shifted.
        Slide(PixelOf(fridge), 80);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Tap(PixelOf(fridge));
        Assert.Equal(ManagerType.DINNER_TABLE, Main.GetActiveManager()!.GetManagerType());
    }

    [Fact]
    public void A_thing_that_was_tapped_long_ago_is_not_spoilt_by_later_slides()
    {
        Open(from: SceneType.Home);
        // A fully rested pet refuses the bed, so the first tap touches it without leaving free
        // roam.
        Need(PlayerParameterType.Sleep, 1);
        var bed = Item(ItemType.BED);
        Seconds(2);
        Tap(PixelOf(bed));
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Need(PlayerParameterType.Sleep, 0.2f);
        // This slide starts from a fixed pixel, not from the bed's. If the old tap still tied the
        // bed to it, the next tap would be lost.
        Slide(new(600, 250), 80);
        Tap(PixelOf(bed));
        Assert.Equal(ManagerType.BED, Main.GetActiveManager()!.GetManagerType());
    }
}
