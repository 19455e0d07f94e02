/*
 * Runs the gift of a new level inside the whole home. Reach opens the home with a level-up waiting
 * and lets time run until the gift panel is there. From there the theory follows a given look to
 * its screen and out again, and the other test checks the money that is given when nothing is left
 * to open.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Customization;

/// <summary>From a new level over the present to the screen with its look, and back.</summary>
public class GiftWayTests : HomeTest
{

    /// <summary>
    /// The level-up is put into the stores before the home opens, so the game finds it waiting and
    /// shows the gift without a tap. The owned looks are set there too, because they decide what is
    /// given.
    /// </summary>
    static void Reach(int level, Action<SettingsCustomization>? owning = null)
    {
        Open(level, before: stores =>
        {
            stores.GetSettings<SettingsLevel>().AddLevelUpAction();
            owning?.Invoke(stores.GetSettings<SettingsCustomization>());
        });
        Until(() => World.Find<PanelLevelUpGift>() != null, 20);
    }

    /// <summary>
    /// Opens every look on sale but one, so that the gift can be nothing else. Equals on enums
    /// compares the type as well as the number, so an equal number in another element's enum is not
    /// spared by mistake.
    /// </summary>
    static void OwnAllBut(SettingsCustomization looks, Enum spared)
    {
        foreach (var target in Enum.GetValues<TCustomization>())
            foreach (var element in looks.GetAvailableElementsForCustomization(target))
                foreach (var item in looks.GetAvailableItems(target, element)!.Where(item => !item.Equals(spared)))
                    looks.SaveMakeCustomizationOpened(target, item);
    }

    /// <summary>
    /// Level 3 stands here twice: with nothing bought it gives Wardrobe2, but if that is owned it
    /// gives the one look still closed, Head2. A look of the player is shown in the bedroom.
    /// </summary>
    public static TheoryData<int, bool, Enum, RoomType> Gifts => new()
    {
        { 2, false, SettingsCustomizationKitchen.TTable.Table3, RoomType.KITCHEN },
        { 3, false, SettingsCustomizationBedroom.TWardrobe.Wardrobe2, RoomType.BEDROOM },
        { 4, false, SettingsCustomizationYard.TFence.Fence4, RoomType.YARD },
        { 3, true, SettingsCustomizationPlayer.THead.Head2, RoomType.BEDROOM },
        { 9, true, SettingsCustomizationBathroom.TShower.Shower2, RoomType.BATHROOM },
    };

    [Theory]
    [MemberData(nameof(Gifts), DisableDiscoveryEnumeration = true)]
    public void The_screen_opens_by_itself_and_closes_unsaved_to_free_roam(
        int level, bool ownsTheRest, Enum item, RoomType room)
    {
        Reach(level, ownsTheRest ? looks => OwnAllBut(looks, item) : null);
        var look = Selector.GetModule<ModuleCustomizationGift>().GetCustomizationInfo()!;
        Assert.Equal(item, look.tItem);

        Until(() => World.Find<PanelCustomization>() != null, 20);
        Seconds(1);
        // Escape leaves the screen without saving. The 8 seconds after it give the camera and the
        // pet time to settle before their places are checked.
        Input.PutKey(KeyName.Escape, true);
        Input.PutKey(KeyName.Escape, false);
        Seconds(8);
        Assert.Same(FreeRoam, Main.GetActiveManager());
        Assert.Equal(room, ObjectReferences.roomSettings!.GetClosestRoom()!.type);
        Assert.True(Pet.Object.Active);
        Assert.InRange(Pet.GetPositionX() - Eye.Node.Position.X, -4, 4);
        Assert.Null(World.Find<ControllerHandHelper>());

        var looks = Selector.GetSettings<SettingsCustomization>();
        // The gift opens the look for good, but as nothing was saved it must not become the
        // current one.
        Assert.True(looks.GetCustomizationInfo(look.tCustomization, look.tElement, item)!.opened);
        Assert.False(looks.IfCurrentCustomization(look.tCustomization, look.tElement, item));
    }

    [Fact]
    public void With_everything_owned_it_is_30_coins_and_2_gems()
    {
        Reach(6, looks => looks.BuyAllItems());
        var items = Selector.GetSettings<SettingsItems>();
        Assert.Equal((100 + 30, 20 + 2), (items.GetItem(TItem.Coins), items.GetItem(TItem.Gems)));
        // Free roam must still be active 6 seconds later, since with money as the gift there is no
        // look whose screen could open.
        Until(FreeRoam.IfActive);
        Seconds(6);
        Assert.Same(FreeRoam, Main.GetActiveManager());
    }
}
