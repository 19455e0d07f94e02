/*
 * Drives PanelCustomization by taps and checks its save buttons, pointing hands, item lists and
 * what is left after closing. OpenAlone puts a panel straight onto the canvas, while OpenRoom,
 * which needs the home opened first, goes through the camera and the quest click. Strip and Hands
 * turn the state of the panel into a text and a count that the tests can compare.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Services;
using KAVRO.Tests.Home;
using static KAVRO.Customization.PanelCustomization;
using static KAVRO.Customization.SettingsCustomizationPlayer;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Tests.Customization;

/// <summary>The screens of looks, in the real home.</summary>
public class ScreenTests : HomeTest
{
    static PanelCustomization Panel => World.Find<PanelCustomization>()!;
    /// <summary>
    /// Counts the hands below the panel, those on its buttons included, and needs a panel to be
    /// open.
    /// </summary>
    static int Hands => Panel.Object.AllBelow<ControllerHandHelperUi>().Count();

    /// <summary>
    /// The name must belong to exactly one button in the scene, or Single fails the test.
    /// </summary>
    static ButtonController Button(string name) => World.All<ButtonController>().Single(button => button.Object.Name == name);

    static void Tap(string name)
    {
        Button(name).OnPointerClick(new());
        Frames(2);
    }

    /// <summary>
    /// The camera must have arrived before the quest is clicked. With a wanted look the panel leads
    /// the player to it; the defaults name none.
    /// </summary>
    static void OpenRoom(RoomType room, TCustomizationElement element = None, string wanted = "")
    {
        Eye.RoomChange(room);
        Until(() => Eye.GetTask()!.IfFinished());
        GameEngine.ListenerQuestCustomHomeClickAction(GameEngine.GetCustomizationInfoForQuest(room, element, wanted));
        Until(() => World.Find<PanelCustomization>() != null);
    }

    static void OpenAlone(Func<PanelCustomization> build)
    {
        Open();
        World.Find<CanvasInterfacePortrait>()!.AddPanel(Template.Of(build), default).Enable();
    }

    /// <summary>
    /// Lists the save buttons from top to bottom as kind, looks and distance below the top, as in
    /// "Multi Eyes2+Head2 198". The distance is 0 minus Y because a plain negation of 0 would print
    /// as "-0".
    /// </summary>
    static string Strip() => string.Join(", ",
        from button in World.All<PanelCustomizationSelectedItemSaveButtonBase>()
        orderby button.Rect.AnchoredPosition.Y descending
        select $"{button.Kind} {string.Join('+', button.GetItemsList().Values)} {0 - button.Rect.AnchoredPosition.Y}");

    [Fact]
    public void An_element_has_one_save_button_and_adverts_for_the_pet_share_one()
    {
        OpenAlone(Build);
        Panel.ActivateCustomization(TCustomization.Player);
        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Money, Suit, TSuit.Suit2, 50);
        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Multi, Eyes, TEyes.Eyes2, 0);
        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Multi, Head, THead.Head2, 0);
        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Money, Suit, TSuit.Suit3, 70);
        // Suit3 took the place of Suit2 along with its price, and the two looks to be had for
        // adverts share one button.
        Assert.Equal("Money Suit3 0, Multi Eyes2+Head2 198", Strip());
        Assert.Equal(70, World.Find<PanelCustomizationSelectedItemMoney>()!.GetPrice());

        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Save, Eyes, TEyes.Eyes3, 0);
        Panel.AddSaveCustomizationButton(TSaveCustomizationButton.Adv, Suit, TSuit.Suit4, 0);
        // Eyes3 takes the eyes out of the shared button, and Suit4 replaces the offer for coins
        // but goes to the end. The steps are 198 and then 138, so a button's place is not its
        // index times one height.
        Assert.Equal("Multi Head2 0, Save Eyes3 198, Adv Suit4 336", Strip());

        // Takes away the Adv button and leaves Multi, though that is for adverts too.
        Panel.RemoveAllSaveCustomizationsButtonForAdv();
        Assert.Equal("Multi Head2 0, Save Eyes3 198", Strip());
        // Head2 was the last look on the shared button, so the button goes with it and the next
        // one moves up to 0.
        Panel.RemoveSaveCustomizationButton(Head);
        Assert.Equal("Save Eyes3 0", Strip());
    }

    [Fact]
    public void A_new_pet_is_finished_only_after_skin_and_an_item()
    {
        OpenAlone(BuildCharacterSelect);
        Panel.ActivateCharacterSelectState(Skin, Eyes);
        var finished = Button("buttonPlayerSelectFinished").Rect;
        Tap("ElementEyes");
        Tap("ItemEyes3");
        Seconds(2);
        // Eyes alone are not enough: one hand still points the way, and the left edge of the
        // finish button stays beyond 540.
        Assert.Equal(1, Hands);
        Assert.True(finished.AnchoredPosition.X - finished.Size.X / 2 > 540);

        Tap("ElementSkin");
        // The hand points at Skin2, but any skin will do: Skin5 sends the hand away and brings the
        // finish button in.
        Assert.NotEmpty(Button("ItemSkin2").Object.AllBelow<ControllerHandHelperUi>());
        Tap("ItemSkin5");
        Seconds(2);
        Assert.Equal(0, Hands);
        Assert.Equal(new(380, -840), finished.AnchoredPosition);
    }

    [Fact]
    public void Icons_of_a_list_that_was_left_never_show_in_the_next()
    {
        OpenAlone(Build);
        Panel.ActivateCustomization(TCustomization.Player);
        // Clicked directly and not through Tap, whose two frames would give the icons of the skins
        // more time to load. The list has to be left while they may still be on their way.
        Button("ElementSkin").OnPointerClick(new());
        Frames(1);
        Button("ElementEyes").OnPointerClick(new());
        Until(() =>
        {
            var cells = Panel.GetAllItemsView();
            // Runs at each look while waiting, not just at the end. A cell without an icon yet
            // passes, because its own name is put in for the missing one, but an icon of another
            // item fails at once.
            Assert.All(cells, cell => Assert.Equal($"{cell.GetTItem()}", cell.GetIcon()?.Name ?? $"{cell.GetTItem()}"));
            return cells.TrueForAll(cell => cell.GetIcon() != null);
        }, 1.5);
    }

    [Fact]
    public void A_wanted_item_that_is_saved_already_sets_the_screen_free()
    {
        Open();
        OpenRoom(RoomType.BEDROOM, Bed, "Bed1");
        Tap("ElementBed");
        Tap("ItemBed1");
        // Bed1 is the current bed from the start, so there is nothing to save and the wish counts
        // as fulfilled. After that Bed3 is offered like any other, which a wish still open would
        // prevent.
        Assert.Equal(("", 0), (Strip(), Hands));
        Tap("ItemBed3");
        Assert.Equal("Money Bed3 0", Strip());
    }

    /// <summary>With an empty purse he is led on to the save button; the cheer comes with the bed, and then he is left alone.</summary>
    [Fact]
    public void A_wanted_item_is_cheered_when_it_is_paid_for()
    {
        Open(before: stores => stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, 0));
        OpenRoom(RoomType.BEDROOM, Bed, "Bed3");
        Tap("ElementBed");
        Tap("ItemBed3");
        Tap("SaveMoney");
        Seconds(1);
        // Saving without coins brought up the offer of more coins. It has to be closed before the
        // hand on the save button can be checked.
        KAVRO.Play.Finder.Find("PanelCoinsMore/buttonClose")!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Seconds(3);
        Assert.False(Panel.Node.Find("confetti")!.Object.Active);
        Assert.Single(Button("SaveMoney").Object.AllBelow<ControllerHandHelperUi>());
        // the other beds shake their heads
        Tap("ItemBed4");
        // Tap runs just two frames, so the button is caught in the middle of its shake. The offer
        // must remain Bed3, as other beds are refused while the wish is open.
        Assert.NotEqual(0, Button("ItemBed4").Node.LocalEuler.Z);
        Assert.StartsWith("Money Bed3", Strip());

        Panel.GetSelector().GetSettings<SettingsItems>().SetItem(TItem.Coins, 1000);
        Tap("SaveMoney");
        Assert.True(Panel.Node.Find("confetti")!.Object.Active);
        Seconds(5);
        Assert.Equal(0, Hands);
    }

    [Fact]
    public void A_wanted_item_whose_advert_is_gone_is_led_to_for_coins()
    {
        Open();
        OpenRoom(RoomType.BEDROOM, Bed, "Bed2");
        Tap("ElementBed");
        Tap("ItemBed2");
        Assert.Equal("Adv Bed2 0", Strip());
        // Changes the advert rule after the button was already offered, so the advert is found
        // missing at the moment of the tap. The button then goes, the hand returns to the bed, and
        // a second tap offers it for coins.
        GameEngineBase.ManagerGlobal<ManagerAd>().SetShowAdsRulesIfLower(SettingsAd.ShowAdAction.CustomizationBuy, 600);
        Tap("SaveAdv");
        Assert.Equal(("", 1), (Strip(), Hands));
        Assert.Single(Button("ItemBed2").Object.AllBelow<ControllerHandHelperUi>());
        Tap("ItemBed2");
        Assert.Equal("Money Bed2 0", Strip());
        Assert.Single(Button("SaveMoney").Object.AllBelow<ControllerHandHelperUi>());
    }

    [Fact]
    public void The_camera_arriving_again_makes_no_second_panel()
    {
        Open();
        OpenRoom(RoomType.KITCHEN);
        // Sends the camera to the room where it already is, with the panel open, so that the
        // arrival is reported once more.
        Eye.RoomChange(RoomType.KITCHEN);
        Seconds(1);
        Assert.Single(World.All<PanelCustomization>());
    }

    [Theory]
    [InlineData(true, "BedSea")]
    [InlineData(false, "BedDefault")]
    public void The_pet_uses_the_piece_that_was_kept(bool isSaved, string model)
    {
        // All looks are owned, so the button offered is the plain Save and neither coins nor
        // adverts come into it.
        Open(level: 20, before: stores => stores.GetSettings<SettingsCustomization>().BuyAllItems());
        OpenRoom(RoomType.BEDROOM);
        Tap("ElementBed");
        Tap("ItemBedFruit1");
        Tap("ItemBedSea1");
        if (isSaved)
            Tap("SaveSave");
        // while the camera still glides and the bed still hops
        Tap("buttonClose");
        Seconds(4);
        var bed = ObjectReferences.itemSettings!.FindItem(ItemType.BED)!;
        Assert.StartsWith(model, bed.Object.Name);
        // The screen was closed during the hop and the glide, so bed and camera must be brought to
        // their exact resting values and not be left wherever they were stopped.
        Assert.Equal(Vector3.One, bed.Node.LocalScale);
        Assert.Equal((new Vector3(-21, 7.28f, -25), Quaternion.Identity), (Eye.Node.Position, Eye.Node.Rotation));
        Assert.Equal(-21, Pet.GetPositionX(), 1.0);
    }

    [Fact]
    public void Opened_again_while_the_camera_comes_back_it_still_ends_level()
    {
        Open();
        OpenRoom(RoomType.BEDROOM);
        Tap("ElementCarpet");
        Seconds(3);
        Tap("buttonClose");
        // After 0.1 seconds the camera is still on its way back from the carpet. If the panel took
        // that halfway pose as the one to return to, the camera would end up tilted after the
        // second closing.
        Seconds(0.1);
        GameEngine.ListenerQuestCustomHomeClickAction(null);
        Until(() => World.Find<PanelCustomization>() != null);
        Tap("ElementBed");
        Seconds(3);
        Tap("buttonClose");
        Seconds(4);
        Assert.Equal((new Vector3(-21, 7.28f, -25), Quaternion.Identity), (Eye.Node.Position, Eye.Node.Rotation));
    }

    /// <summary>
    /// The sixth sticker costs 100. With 99 coins nothing is taken and it stays for sale; with
    /// exactly 100 it is bought, becomes active and leaves 0.
    /// </summary>
    [Theory]
    [InlineData(99, 99, ControllerCustomizationSelectSticker.SellType.FOR_MONEY)]
    [InlineData(100, 0, ControllerCustomizationSelectSticker.SellType.ACTIVE)]
    public void A_sticker_costs_its_price_or_brings_the_offer(int coins, int left, ControllerCustomizationSelectSticker.SellType state)
    {
        Open(level: 4, before: stores => stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, coins));
        OpenRoom(RoomType.BEDROOM);
        Tap("ElementWardrobe");
        Seconds(1);
        var entries = World.All<ControllerCustomizationSelectSticker>();
        Assert.Equal((30, -8664), (entries.Count, entries[^1].Rect.AnchoredPosition.Y));

        entries[5].Object.AllBelow<ButtonController>().Single().OnPointerClick(new());
        Frames(2);
        Assert.Equal(state, entries[5].GetTSellType());
        Assert.Equal(left, Panel.GetSelector().GetSettings<SettingsItems>().GetItem(TItem.Coins));
        // Coins are left over only in the case that could not pay, so left also tells whether the
        // offer of more coins must be there.
        Assert.Equal(left > 0, World.Find<PanelCoinsMore>() != null);
    }
}
