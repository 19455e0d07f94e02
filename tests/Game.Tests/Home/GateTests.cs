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
        Until(() => ObjectReferences.itemSettings!.FindItem(type) != null);
        Frames(2);
        return ObjectReferences.itemSettings!.FindItem(type)!;
    }

    static ManagerType Tap(ItemType type)
    {
        Item(type).OnPointerDown(new());
        Item(type).OnPointerClick(new());
        return Main.GetActiveManager()!.GetManagerType();
    }

    static void Need(PlayerParameterType need, float value) => KAVRO.Home.GameEngine.GetSettingsPlayerParameters().SetValue(need, value);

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
    public void A_gift_that_waits_keeps_the_fridge_closed()
    {
        Open();
        ((KAVRO.Home.GameEngine)World.Find<GameFramework>()!.GetGameEngineBase()).levelUpGiftReceive =
            new(KAVRO.Customization.TCustomization.Kitchen, KAVRO.Customization.TCustomizationElement.Table, ItemType.NONE);
        Main.ActivateManager(FreeRoam);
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
        Need(need, 0.81f);
        Tap(type);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Assert.True(Pet.GetAnimator().Bool("FailureAction"));
        Assert.False(Item(type).Node.Find("blik")!.Object.Active);

        Need(need, 0.8f);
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
        Need(PlayerParameterType.Sleep, 0.2f);
        Seconds(1);
        var bed = Item(ItemType.BED);
        bed.OnPointerDown(new());
        bed.NotClickable();
        bed.OnPointerClick(new());
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Assert.Equal(ManagerType.BED, Tap(ItemType.BED));
    }
}
