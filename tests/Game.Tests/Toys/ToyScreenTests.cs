/*
 * Plays the toy screens by tapping through a running home, and compares what they show with what
 * the saved stores hold. A test starts with OpenHome, puts items, timers or experience into the
 * stores, and then opens a screen by its button, so that the screen is built from the seeded
 * state. Tap looks for the button under a pixel and then lets time run, because panels take a
 * while to come and go; a wait of 0 is for looking at the state at once. Prices are checked
 * against the 100 coins that OpenHome puts into the purse.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Play;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Services;
using KAVRO.Tests.Home;
using KAVRO.Toys;
using static KAVRO.Toys.TToyInventory;
using static KAVRO.Toys.TToyInventorySlotType;

namespace KAVRO.Tests.Toys;

/// <summary>The line-up before a fight, the list, and a toy's own screen, in the real home.</summary>
public class ToyScreenTests : HomeTest
{
    /// <summary>
    /// These look their object up again at every use, so First is the toy as the store holds it at
    /// that moment, also after a screen has changed it.
    /// </summary>
    static SettingsToys Store => Saved.Get<SettingsToys>();
    static SettingsToysInventory Items => Saved.Get<SettingsToysInventory>();
    static SettingsItems Purse => Saved.Get<SettingsItems>();
    static SettingsToys.Toy First => Store.GetToys(TToyTeam.Friends)[0];
    static PanelToyAttack Attack => World.Find<PanelToyAttack>()!;

    /// <summary>
    /// The stores are seeded in the callback that Open takes, while the attention mark of the toy
    /// items is reset afterwards, on the opened home. The 100 coins and 100 gems are the starting
    /// sums that later assertions subtract from.
    /// </summary>
    static void OpenHome(int level)
    {
        Open(level, before: stores =>
        {
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 260);
            stores.GetSettings<SettingsToys>().SetPref(SettingsToys.Key.EnemiesWave0Generated, false);
            stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
            stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, 100);
            stores.GetSettings<SettingsItems>().SetItem(TItem.Gems, 100);
        });
        Items.ResetToyInventoryAttractAttention();
        Seconds(2);
    }

    /// <summary>As a finger would: false when none could reach it.</summary>
    static bool TryTap(string path, double then = 0.7)
    {
        // The click goes to the button found at the pixel and not straight to the named node, so a
        // node that is missing, has no pixel to aim at, or has no button there gives false without
        // a click.
        if (Finder.Find(path) is not { } node || Finder.Target(node) is not { } pixel
            || Input.At(pixel)?.GetAbove<ButtonController>() is not { } button)
            return false;
        button.OnPointerClick(new());
        Seconds(then);
        return true;
    }

    static void Tap(string path, double then = 0.7) => Assert.True(TryTap(path, then), $"{path} can't be tapped");

    /// <summary>
    /// Owning a copy and having its colour open are stored apart. With isOpen false the toy owner
    /// has the item in the list, but its colour is still locked.
    /// </summary>
    static void Own(TToyInventory item, int colour, bool isOpen = true)
    {
        Items.AddToyInventories(item.GetSlotType(), [Items.CreateToyInventory(item, item.GetSlotType(), colour)]);
        if (isOpen)
            Items.SetToyInventoryColorAvailable(item, colour);
    }

    /// <summary>
    /// Under this key -1 puts a colour on sale for coins, while the tests that want a sponsor break
    /// first store 1.
    /// </summary>
    static void SellForCoins(TToyInventory item, int colour) =>
        Items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, -1, $"{item}", $"{colour}");

    static void OpenFirstToy()
    {
        Tap("buttonToysList");
        Tap("Friend0");
    }

    static void OpenSelection(TRoom room)
    {
        Eye.RoomChange(room.Parse());
        // Both conditions are needed: the attack button could still be showing for the room that
        // is being left, and a tap would then open the wrong selection.
        Until(() => Attack.GetState() == PanelToyAttack.State.AttackButtonShow && ObjectReferences.roomSettings!.GetClosestRoom()!.type == room.Parse());
        Seconds(2);
        Tap("buttonAttack", 1);
    }

    /// <summary>
    /// Gives places in the friends list instead of toy indexes, so the first and the third friend
    /// read "02". An empty line-up gives an empty string.
    /// </summary>
    static string LineUp() => string.Concat(Attack.GetToysSelectedList(TToyTeam.Friends)
        .Select(chosen => Array.FindIndex(Store.GetToys(TToyTeam.Friends), toy => toy.toyIndex == chosen.toyIndex)));

    // --- the line-up

    [Theory]
    [InlineData("012", "012")]
    [InlineData("0123", "013")]
    [InlineData("01213", "032")]
    [InlineData("01232", "012")]
    [InlineData("00", "")]
    public void Cards_fill_the_first_free_place_and_then_replace_the_last(string taps, string lineUp)
    {
        OpenHome(8);
        OpenSelection(TRoom.Bathroom);
        // There are three places, and a second tap on a chosen card frees its place. In "01213"
        // the taps 0, 1, 2 fill the places, 1 leaves the middle one, and 3 takes it: "032". In
        // "01232" the 3 finds no free place and replaces the 2, then the 2 replaces the 3: "012".
        foreach (var card in taps)
            Tap($"Friend{card}", 0.4);
        Assert.Equal(lineUp, LineUp());
        Assert.Equal(lineUp.Length, World.All<ControllerToySelect>().Count(card => card.GetState() == ControllerToySelect.State.SelectedFriend));
        // The wait is 0 so that the state is read right after the tap. With nobody lined up the
        // start is refused and the selection stays.
        Tap("buttonStart", 0);
        Assert.Equal(lineUp == "" ? PanelToyAttack.State.SelectToys : PanelToyAttack.State.Start, Attack.GetState());
    }

    [Fact]
    public void A_double_click_lines_a_toy_up()
    {
        OpenHome(8);
        OpenSelection(TRoom.Bathroom);
        var card = Finder.Target(Finder.Find("Friend1")!)!.Value;
        // The two clicks are 0.15 seconds apart and go through the raw pointer. Since a second tap
        // on a card normally takes the toy out again, the pair has to count as one choice.
        for (var click = 0; click < 2; click++)
        {
            Input.PutButton(0, true, card);
            Input.PutButton(0, false, card);
            Seconds(0.15);
        }
        Assert.Equal("1", LineUp());
    }

    [Fact]
    public void The_first_fight_needs_all_toys_and_hidden_buttons_take_no_taps()
    {
        OpenHome(1);
        OpenSelection(TRoom.Bedroom);
        // One toy is too few here: the start is refused and the hand moves on to Friend1, the toy
        // that is still missing.
        Tap("Friend0");
        Tap("buttonStart");
        Assert.Equal(PanelToyAttack.State.SelectToys, Attack.GetState());
        Assert.True(Finder.Find("Friend1")!.Object.Get<ControllerToySelect>()!.IfTrainingActive());
        Tap("Friend1");
        Tap("buttonStart", 0);
        Assert.Equal(PanelToyAttack.State.Start, Attack.GetState());
        // The buttons are looked up below PanelToyAttack, so a button of the same name on another
        // panel can't answer for them.
        foreach (var button in (string[])["buttonStart", "buttonClose", "buttonAttack", "buttonLeftRoom", "buttonRightRoom"])
            Assert.False(TryTap($"PanelToyAttack/{button}"), button);
    }

    [Fact]
    public void Hands_show_the_first_line_up_also_without_a_task_and_no_later_one()
    {
        static bool IsLed() => World.All<ControllerToySelect>().Exists(card => card.IfTrainingActive());
        OpenHome(8);
        OpenSelection(TRoom.Bathroom);
        Assert.True(IsLed());
        // Closing the selection without a fight must not use up the hands, so they are expected
        // again in the next one. They are gone only after a line-up has really been started and
        // its fight is over.
        Tap("PanelToyAttack/buttonClose");
        // he may leave, for nobody has asked him to fight
        Tap("PanelToyAttack/buttonRightRoom", 3);
        OpenSelection(TRoom.Bathroom);
        Assert.True(IsLed());
        Tap("Friend0");
        Tap("buttonStart", 0);
        Until(() => Selector.GetModule<ModuleToys>().GetFightScene() == null, 90);
        OpenSelection(TRoom.Bedroom);
        Assert.False(IsLed());
    }

    [Fact]
    public void A_selection_that_is_reopened_at_once_has_only_its_own_cards()
    {
        OpenHome(8);
        OpenSelection(TRoom.Bathroom);
        Tap("Friend0");
        Attack.SetState(PanelToyAttack.State.AttackButtonShow, TRoom.Bathroom);
        // A tenth of a second is less than the other tests give a panel to close, so the new
        // selection is built while the old one may still be leaving.
        Seconds(0.1);
        Attack.SetState(PanelToyAttack.State.SelectToys, TRoom.Bathroom);
        Assert.False(Attack.IfToySelected());
        Seconds(1);
        // Four friends and two enemies have cards, and there are three friend places and two enemy
        // places. Cards left over from the first selection would raise these counts.
        Assert.Equal(4 + 2, World.All<ControllerToySelect>().Count);
        Assert.Equal(3 + 2, World.All<ControllerToySlot>().Count);
        Assert.Equal(2, Attack.GetToysSelectedList(TToyTeam.Enemies).Length);
    }

    [Fact]
    public void An_offer_over_a_toy_screen_gives_the_room_back_to_the_fight()
    {
        OpenHome(8);
        OpenSelection(TRoom.Bathroom);
        Tap("Friend0/buttonInfo");
        Tap("PanelToyInfo/buttonGems", 2);
        ButtonController.GoBack();
        Seconds(2);
        Tap("PanelToyInfo/buttonClose", 1);
        // Three layers are closed one after the other: the offer, the toy's screen and then back
        // to the selection. The last tap on Friend0 proves that the cards take taps again.
        Assert.Equal(ManagerType.ToyAttack, Main.GetActiveManager()!.GetManagerType());
        Tap("Friend0");
    }

    /// <summary>
    /// The card shows one second more than was set, so 125 reads 2:06. The price counts begun
    /// minutes: 125 seconds are two full ones and a third begun, 3 * 5 = 15, while 118 seconds
    /// begin two, 2 * 5 = 10.
    /// </summary>
    [Theory]
    [InlineData(125, "2:06", "15")]
    [InlineData(118, "1:59", "10")]
    [InlineData(58, "0:59", "5")]
    public void Rest_costs_five_coins_for_each_minute_begun_and_ends_by_itself(int seconds, string time, string price)
    {
        OpenHome(5);
        Store.SetToyTimer(SettingsToys.ToyTimers.FightBlock, seconds, First.toyIndex);
        // No time may pass before the texts are read, or the timer would already show less.
        Tap("buttonToysList", 0);
        var card = Finder.Find("Friend0")!.Object.Get<ControllerToySelect>()!;
        Assert.Equal(time, Finder.TextOf(Finder.Find("Friend0/lockStateTimer")!));
        Assert.Equal(price, Finder.TextOf(Finder.Find("Friend0/lockStateButtonOpenCost")!));
        // One second before the end the card is still locked, and two seconds after it the toy is
        // free without any payment.
        Seconds(seconds - 1);
        Assert.True(card.IfLocked());
        Seconds(3);
        Assert.False(card.IfLocked());
    }

    [Fact]
    public void Who_cannot_pay_for_a_rest_is_offered_coins_and_comes_back_to_the_line_up()
    {
        OpenHome(8);
        Store.SetToyTimer(SettingsToys.ToyTimers.FightBlock, 60, First.toyIndex);
        // A rest of up to a minute costs 5, so 4 coins are just too few. The toy is still resting
        // afterwards, which is why the tap on Friend0 changes nothing and only Friend1 is lined
        // up.
        Purse.SetItem(TItem.Coins, 4);
        OpenSelection(TRoom.Bathroom);
        Tap("Friend0/lockStateButtonOpen", 1);
        Assert.NotNull(Finder.Find("PanelCoinsMore"));
        ButtonController.GoBack();
        Seconds(2);
        Tap("Friend0");
        Tap("Friend1");
        Assert.Equal(("1", 4), (LineUp(), Purse.GetItem(TItem.Coins)));
    }

    // --- the list

    [Fact]
    public void The_hand_goes_to_a_new_level_before_a_new_item_and_the_last_card_tells_when_the_next_toy_comes()
    {
        OpenHome(5);
        var toys = Store.GetToys(TToyTeam.Friends);
        var skin = toys[2].tToyType.GetSkin();
        Items.AddNewItem(skin, skin.GetSlotType(), 4);
        Tap("buttonToysList");
        Assert.Equal("Friend2", CardPointedAt().Node.Name);
        Assert.Equal("8", Finder.TextOf(Finder.Find("Friend3/lockStateLevelLabel")!));
        // Friend2 had the hand for its new skin. The 5 points give Friend1 a new level, which goes
        // first, and Show makes the list choose again.
        toys[1].AddExp(5);
        Store.AddToySmart(toys[1]);
        World.Find<PanelToysInfoList>()!.Show();
        Assert.Equal("Friend1", CardPointedAt().Node.Name);
    }

    /// <summary>
    /// Assert.Single also fails when two cards show the hand, so the tests that use this check that
    /// there is one hand at a time.
    /// </summary>
    static ControllerToySelect CardPointedAt() => Assert.Single(World.All<ControllerToySelect>(), card => card.IfTrainingActive());

    [Fact]
    public void The_hand_leads_to_a_toy_that_is_awake_and_a_tap_beside_its_finger_wakes_none()
    {
        OpenHome(5);
        Own(Sword03, 0);
        AskForSword(colour: 0);
        var toys = Store.GetToys(TToyTeam.Friends);
        for (var awake = 0; awake < toys.Length; awake++)
        {
            // In each round one toy has its timer at 0 and the others rest for 60 seconds, so the
            // hand has a single awake toy to go to.
            foreach (var toy in toys)
                Store.SetToyTimer(SettingsToys.ToyTimers.FightBlock, toy == toys[awake] ? 0 : 60, toy.toyIndex);
            Tap("buttonToysList");
            Assert.Equal($"Friend{awake}", CardPointedAt().Node.Name);
            Tap("PanelToysInfoList/buttonClose", 2);
        }
        // The last round left this toy awake. Now all of them rest, the hand still points at a
        // card, and that card also carries a button for paying the rest.
        Store.SetToyTimer(SettingsToys.ToyTimers.FightBlock, 60, toys[^1].toyIndex);
        Tap("buttonToysList");
        var card = CardPointedAt();
        // The hand's position is turned into the card's own space and added to the card's pixel.
        // The points beside the finger must hit the card itself, because a hit on the paying
        // button would wake the toy for coins.
        var finger = card.Rect.ToLocal(card.Node.Find("handHelp")!.Children[0].Position);
        foreach (var aside in (Vector2[])[default, new(0, -40), new(-40, 0), new(-40, -40)])
            Assert.Equal("buttonToySelect", Input.At(Finder.PixelOf(card.Node) + new Vector2(finger.X, finger.Y) + aside)?.Name);
    }

    // --- a toy's screen

    [Fact]
    public void Items_change_places_and_none_is_lost_or_doubled()
    {
        OpenHome(5);
        Own(Sword03, 1);
        Own(Wand01, 0);
        Own(Shield02, 3, isOpen: false);
        Items.SetToyInventoryColorAvailable(Sword03, 2);
        OpenFirstToy();
        static string Owned() => string.Join(' ', Items.GetToyInventories(Weapon0).Select(item => $"{item.tToyInventory}_{item.colorIndex}"));

        // The shield's colour is locked, so the tap puts nothing on. The wand is then worn and
        // gives way to the sword, and goes back to the end of the list: "Shield02_3 Wand01_0".
        Tap("Shield02_3");
        Assert.Equal(TToyInventory.None, First.GetToyInventoryWeapon());
        Tap("Wand01_0");
        Tap("Sword03_1");
        Assert.Equal("Shield02_3 Wand01_0", Owned());
        Assert.Equal("15", Finder.TextOf(Finder.Find("parametersStrengthText")!));
        // The colour being worn has no cell of its own. Colour3 is locked and its tap changes
        // nothing, whereas Colour2 is open and recolours the sword on the toy, so the list of
        // spare items stays as it was.
        Assert.Null(Finder.Find("Colour1"));
        Tap("Colour3");
        Tap("Colour2");
        Assert.Equal("Shield02_3 Wand01_0", Owned());
        // Taking the sword off returns it in its new colour, as Sword03_2 and not Sword03_1, and
        // the strength falls from 15 to 10.
        Tap("toyInventorySlot1/buttonTakeOff");
        Assert.Equal("Shield02_3 Wand01_0 Sword03_2", Owned());
        Assert.Equal("10", Finder.TextOf(Finder.Find("parametersStrengthText")!));
    }

    [Fact]
    public void The_hand_leads_to_the_item_and_then_to_its_colour_which_is_paid_once()
    {
        OpenHome(5);
        Own(Sword03, 0);
        SellForCoins(Sword03, 2);
        var card = AskForSword(colour: 2);
        OpenFirstToy();

        Assert.Equal(["Sword03_0"], CellsPointedAt());
        Tap("Sword03_0");
        Assert.Equal(["Colour2"], CellsPointedAt());
        // The sword is on, but in colour 0 while colour 2 was asked for, so the task is still
        // open.
        Assert.False(card.IfCompleted());
        // One tap pays, opens the colour and puts it on, so the task is done at once and the hand
        // has nothing left to point at. The purse shows that the price was taken a single time.
        Tap("Colour2/lockStateButtonOpen", 0);
        Assert.True(card.IfCompleted());
        Assert.Empty(CellsPointedAt());
        Assert.Equal(100 - Items.GetToyInventoryCost(Sword03, 2), Purse.GetItem(TItem.Coins));
    }

    [Fact]
    public void The_hand_leads_to_an_asked_colour_that_is_open_already_and_not_only_to_a_spare_copy()
    {
        OpenHome(5);
        Own(Sword03, 0);
        Own(Sword03, 1);
        Items.SetToyInventoryColorAvailable(Sword03, 2);
        var card = AskForSword(colour: 2);
        OpenFirstToy();
        Tap("Sword03_0");
        // The spare sword in colour 1 may be pointed at as well, so the test asks that Colour2 is
        // among the cells and not that it is alone.
        Assert.Contains("Colour2", CellsPointedAt());
        Tap("Colour2");
        Assert.True(card.IfCompleted());
        Assert.Empty(CellsPointedAt());
    }

    [Fact]
    public void Who_skips_the_sponsor_break_can_pay_coins_for_an_asked_colour()
    {
        OpenHome(5);
        Own(Sword03, 0);
        Items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, 1, "Sword03", "2");
        var card = AskForSword(colour: 2);
        OpenFirstToy();
        Tap("Sword03_0");
        // The first tap opens the sponsor break, which is closed unwatched. The second completes
        // nothing, and the third pays coins, so nobody is charged by the tap that merely follows
        // the skipped break.
        Tap("Colour2/lockStateButtonOpen");
        Tap("PanelSponsorBreak/buttonClose");
        Tap("Colour2/lockStateButtonOpen");
        Assert.False(card.IfCompleted());
        Tap("Colour2/lockStateButtonOpen", 0);
        Assert.True(card.IfCompleted());
        Assert.Equal(100 - Items.GetToyInventoryCost(Sword03, 2), Purse.GetItem(TItem.Coins));
    }

    static ControllerQuest AskForSword(int colour)
    {
        // The task is made directly and its card activated, since the hand tests need an active
        // task. The card is returned so that a test can ask whether it is completed.
        ManagerQuests.Running!.CreateQuestFromCheats(
            new(TQuest.ToyInventorySelect) { tToyInventory = Sword03, toyInventoryColor = colour });
        var card = World.Find<PanelQuests>()!.GetQuestFirst(TQuest.ToyInventorySelect)!;
        World.Find<PanelQuests>()!.ActivateQuest(card);
        return card;
    }

    static string[] CellsPointedAt() =>
        [.. World.All<ControllerToyInventorySlot>().Where(cell => cell.IfTrainingActive()).Select(cell => cell.Node.Name)];

    [Fact]
    public void A_colour_that_is_paid_for_is_open_on_every_copy_of_the_item()
    {
        OpenHome(5);
        Own(Sword03, 1, isOpen: false);
        Own(Sword03, 0);
        SellForCoins(Sword03, 1);
        OpenFirstToy();
        Tap("Sword03_0");
        Tap("Colour1/lockStateButtonOpen");
        // Colour 1 was bought on the worn sword, but it opens for the kind of item and not for one
        // copy. The spare in colour 1 therefore has no lock button any more, and a plain tap puts
        // it on at no further cost.
        Assert.False(TryTap("Sword03_1/lockStateButtonOpen"), "The spare sword is still for sale");
        Tap("Sword03_1");
        Assert.Equal(1, First.GetToyInventoryWeaponItem()!.colorIndex);
        Assert.Equal(100 - Items.GetToyInventoryCost(Sword03, 1), Purse.GetItem(TItem.Coins));
    }

    [Fact]
    public void Without_a_sponsor_a_colour_is_offered_for_coins_instead()
    {
        OpenHome(5);
        Own(Sword03, 1, isOpen: false);
        Items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, 1, "Sword03", "1");
        // This rule keeps the sponsor break from being offered. The first tap then leaves colour
        // and purse untouched, and the second one pays and puts the sword on.
        GameEngineBase.ManagerGlobal<ManagerAd>().SetShowAdsRulesIfLower(SettingsAd.ShowAdAction.PanelToyInfo_OpenItem, 600);
        OpenFirstToy();
        Tap("Sword03_1/lockStateButtonOpen");
        Assert.False(Items.IfToyInventoryColorAvailable(Sword03, 1));
        Assert.Equal(100, Purse.GetItem(TItem.Coins));
        Tap("Sword03_1/lockStateButtonOpen");
        Assert.Equal(Sword03, First.GetToyInventoryWeapon());
        Assert.Equal(100 - Items.GetToyInventoryCost(Sword03, 1), Purse.GetItem(TItem.Coins));
    }

    [Fact]
    public void A_double_click_opens_one_screen_and_closes_it_once()
    {
        OpenHome(5);
        Tap("buttonToysList");
        Tap("Friend0", 0);
        // The second click may find the card already covered by the new screen, so it is allowed
        // to miss. If it does land, it must not open a second screen.
        TryTap("Friend0");
        Seconds(1);
        Assert.Single(World.All<PanelToyInfo>());
        Tap("PanelToyInfo/buttonClose", 0);
        // The second click on the closing button must not reach through and close the list
        // underneath as well.
        TryTap("PanelToyInfo/buttonClose");
        Seconds(1);
        Assert.Equal(ManagerType.PanelToysInfoList, Main.GetActiveManager()!.GetManagerType());
        Tap("Friend1");
    }

    [Theory]
    [InlineData("buttonCoins", nameof(PanelCoinsMore))]
    [InlineData("buttonGems", nameof(PanelGemsMore))]
    public void An_offer_over_the_list_leads_back_to_it_and_to_the_level_above(string counter, string offer)
    {
        OpenHome(5);
        Tap("buttonToysList");
        Tap($"PanelToysInfoList/{counter}", 2);
        Assert.False(IfLevelSeen());
        Tap($"{offer}/buttonClose", 2);
        Assert.True(IfLevelSeen());
        Tap("Friend0");

        // The level button is slid sideways when hidden, so its horizontal position tells whether
        // the level can be seen.
        static bool IfLevelSeen() => ((UiRect)World.FindByName("buttonShowLevels")!).AnchoredPosition.X > 0;
    }

    [Theory]
    [InlineData(Sword03, 0)]
    [InlineData(Wand01, 1.25f)]
    public void On_the_stage_a_wand_stands_behind_and_every_third_attack_is_special(TToyInventory weapon, float x)
    {
        OpenHome(5);
        Store.AddToySmart(First.AddToyInventory(Items.CreateToyInventory(weapon, Weapon0, 0)));
        Tap("buttonToysList");
        Tap("Friend0", 0.2);
        // The one toy on the stage with an index that is not empty is the player's own; the others
        // there carry an empty one.
        var shown = World.Find<ToyStage>()!.Object.AllBelow<ControllerToyBase>().Single(toy => !toy.GetToyIndex().IfEmpty());
        Assert.Equal(x, shown.Node.LocalPosition.X);
        var blows = "";
        shown.OnActionAttack += (_, _, _, isSpecial, _, effect, _) =>
        {
            // Attacks are reported with several effects, so just these two are written down: "!"
            // for a special blow and "." for a plain one. Five blows give "!..!.", the first and
            // the fourth being special.
            if (effect is TEffect.ToyHitEffect1 or TEffect.ToyHitFelExplosion)
                blows += isSpecial ? "!" : ".";
        };
        Until(() => blows.Length == 5);
        Assert.Equal("!..!.", blows);
    }

    [Fact]
    public void A_colour_that_is_too_dear_opens_the_offer_and_nothing_else()
    {
        OpenHome(5);
        Own(Sword03, 1, isOpen: false);
        SellForCoins(Sword03, 1);
        // 9 coins are less than the sword's colour costs. The offer has to open with the colour
        // still locked and the 9 coins untouched.
        Purse.SetItem(TItem.Coins, 9);
        OpenFirstToy();
        Tap("Sword03_1/lockStateButtonOpen");
        Assert.NotNull(World.Find<PanelCoinsMore>());
        Assert.False(Items.IfToyInventoryColorAvailable(Sword03, 1));
        Assert.Equal(9, Purse.GetItem(TItem.Coins));
        Assert.True(Camera.Main!.Seeing);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_level_is_celebrated_at_a_visit_and_its_gift_is_never_lost(bool closesEarly)
    {
        OpenHome(5);
        var toy = First;
        // 15 points are worth more than one level. The visit takes one and leaves GetLevelUpAction
        // at 1 for a later visit, and it stays there for the 12 seconds that follow.
        toy.AddExp(15);
        Store.AddToySmart(toy);
        OpenFirstToy();
        Assert.Equal("100", Finder.TextOf(Finder.Find("parametersHealthText")!));
        Tap("PanelToyInfo/buttonBuyStars", 0.4);
        Assert.Equal(100, Purse.GetItem(TItem.Gems));
        // The level is already taken off the store while its celebration is still running, so
        // closing the screen now must not cost the toy its gift: one weapon has to arrive in both
        // cases.
        Assert.Equal(1, First.GetLevelUpAction());
        if (closesEarly)
            Tap("PanelToyInfo/buttonClose", 0);
        Seconds(12);
        Assert.Single(Items.GetToyInventories(Weapon0));
        Assert.Equal(1, First.GetLevelUpAction());
        Tap(closesEarly ? "PanelToysInfoList/buttonClose" : "PanelToyInfo/buttonClose");
    }

    [Fact]
    public void A_levels_gift_waits_for_the_end_of_a_sponsors_card()
    {
        OpenHome(5);
        Own(Sword03, 1, isOpen: false);
        Items.SetPref(SettingsToysInventory.Key.ToyInventoryColorCanOpenForAdv, 1, "Sword03", "1");
        var toy = First;
        toy.AddExp(5);
        Store.AddToySmart(toy);
        OpenFirstToy();
        // The level has been taken but its gift has not been shown yet, so the sponsor's card can
        // be opened in between.
        Until(() => !First.HasLevelUpAction());
        Tap("Sword03_1/lockStateButtonOpen", 0);
        // Checked at every frame, because a gift that flashed up for a moment under the sponsor's
        // card would otherwise go unseen.
        while (World.Find<PanelSponsorBreak>() != null)
        {
            Assert.Null(World.Find<PanelLevelUpGift>());
            Frames(1);
        }
        Until(() => World.Find<PanelLevelUpGift>() != null, 1);
        Assert.True(Items.IfToyInventoryColorAvailable(Sword03, 1));
    }

    [Fact]
    public void A_screen_that_is_reopened_at_once_keeps_its_stage_and_the_last_leaves_none()
    {
        OpenHome(5);
        // The home has toys of its own in the rooms, so they are counted before the stage adds its
        // 8.
        var inRooms = World.All<ControllerToyBase>().Count;
        OpenFirstToy();
        Tap("PanelToyInfo/buttonClose", 0.4);
        Tap("Friend0", 20);
        // The screen is reopened 0.4 seconds after closing. A second stage left behind would add
        // more than 8 toys, and a late clean-up of the old one would take the new one away. After
        // 20 seconds of fighting some toy is hurt, yet none on the stage is at zero.
        Assert.Equal(inRooms + 8, World.All<ControllerToyBase>().Count);
        Assert.All(World.Find<ToyStage>()!.Object.AllBelow<ControllerToyBase>(), toy => Assert.True(toy.GetHealth() > 0));
        Assert.Contains(World.All<ControllerToyBase>(), toy => toy.GetHealth() < toy.GetHealthMax());
        Tap("PanelToyInfo/buttonClose", 1);
        Assert.Null(World.Find<ToyStage>());
        Assert.Equal(inRooms, World.All<ControllerToyBase>().Count);
        Assert.True(Camera.Main!.Seeing);
    }

    // --- gifts

    [Fact]
    public void The_level_map_waits_for_the_first_toy_gift()
    {
        OpenHome(5);
        // With the first gift marked as not given and its start called by hand, gift and new level
        // are due together. The gift comes first, and the level panel follows once it is over.
        Items.SetGift0GaveOut(false);
        KAVRO.Home.GameEngine._ToysListAttractAttentionManagerStart();
        var levels = Saved.Get<SettingsLevel>();
        levels.AddExp(levels.GetCurrentLevelNeedExp(), isAddMoneyboxGems: false);
        Seconds(6.5);
        Assert.NotNull(World.Find<PanelLevelUpGift>());
        Assert.Null(World.Find<PanelLevelUp>());
        Assert.Equal(Sword03, Assert.Single(Items.GetToyInventories(Weapon0)).tToyInventory);
        Until(() => World.Find<PanelLevelUp>() != null, 4);
    }

    [Fact]
    public void The_full_moneybox_waits_for_the_first_toy_gift()
    {
        OpenHome(5);
        Items.SetGift0GaveOut(false);
        KAVRO.Home.GameEngine._ToysListAttractAttentionManagerStart();
        // Fills the moneybox to the amount its own settings give, so it is due to open at the same
        // time as the gift.
        Purse.SetItem(TItem.MoneyboxGemsStorage, Saved.Get<SettingsMoneybox>().GetForceOpenMoneyboxIfNeedToAddMoreThan());
        Seconds(6.5);
        Assert.NotNull(World.Find<PanelLevelUpGift>());
        Assert.Null(World.Find<PanelMoneybox>());
        Until(() => World.Find<PanelMoneybox>() != null, 4);
    }

    [Fact]
    public void After_a_level_gift_without_a_look_fights_are_offered_again()
    {
        OpenHome(5);
        var looks = Saved.Get<SettingsCustomization>();
        var levels = Saved.Get<SettingsLevel>();
        levels.AddExp(levels.GetCurrentLevelNeedExp(), isAddMoneyboxGems: false);
        // Opens closed looks one by one until none can be drawn, so the level's gift has no look
        // to offer. No frame runs in the meantime, and the gift is only put together afterwards.
        while (looks.GetRandomCustomization(new() { onlyClosed = true }) is { } look)
            looks.SaveMakeCustomizationOpened(look.tCustomization, look.tItem);
        Until(() => World.Find<PanelLevelUpGift>() != null, 20);
        Until(() => World.Find<PanelLevelUpGift>() == null, 10);
        // OpenSelection waits for the attack button, so it is itself the check that fights are
        // offered again.
        OpenSelection(TRoom.Bathroom);
    }
}
