/*
 * Plays through visits to the neighbours in a running home scene: walking to the gate, paying
 * steps, fighting the host's toys, opening chests and going home again. Visit opens the scene in
 * guest mode, while Knock sets out from home through the guests' board; after that the tests press
 * named buttons, let game time pass and compare stored settings with objects in the world. Toys,
 * Items, HostToys and Chests are looked up afresh at each use, so they follow the current home.
 * The waits matter: a panel or model looked up too early is missing or still the former one.
 */
using System.Reflection;
using KAVRO.Customization;
using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Home;
using KAVRO.Toys;
using static KAVRO.Pet.ItemTypes;
using static KAVRO.Pet.ManagerTypes;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Tests.Toys;

/// <summary>The way to the neighbours, and their homes.</summary>
public class GuestTests : HomeTest
{
    static SettingsToys Toys => Selector.GetSettings<SettingsToys>();
    static SettingsItems Items => Selector.GetSettings<SettingsItems>();
    static SettingsToys.Toy[] HostToys => Toys.GetEnemiesInRoom(GameEngine.guestSpawnRoom);
    static List<ControllerTreasureChest> Chests => [.. World.All<ControllerTreasureChest>().OrderBy(chest => chest.Node.Position.X)];

    /// <summary>
    /// Sums the stored inventory over the slot types, so one thing won raises the figure by one
    /// whichever slot it belongs to.
    /// </summary>
    static int ToyThings => Enum.GetValues<TToyInventorySlotType>()
        .Sum(slot => Selector.GetSettings<SettingsToysInventory>().GetToyInventories(slot).Length);

    /// <summary>
    /// Guest mode is switched on ahead of the caller's own changes, so whatever those store is
    /// written while the guest permissions are already active.
    /// </summary>
    static void Visit(Action<SelectorForSettings>? before = null) => Open(before: stores =>
    {
        PermissionsSystem.GetInstance().ActivateGuest();
        before?.Invoke(stores);
    });

    /// <summary>
    /// Searches below the first T in the world and matches the object's name. A missing panel or
    /// button ends in a NullReferenceException here, so the panel has to be up before the call, and
    /// a renamed button shows only at run time.
    /// </summary>
    static void Press<T>(string button) where T : Component =>
        World.Find<T>()!.Object.AllBelow<ButtonController>().Find(one => one.Object.Name == button)!.TapByKey();

    /// <summary>
    /// The world point is projected once, and press and release go to that same pixel two frames
    /// apart, so the game sees the button held before it is let go. If the camera moves in between,
    /// something else may lie under the release.
    /// </summary>
    static void Tap(Vector3 place)
    {
        var pixel = Camera.Main!.ToScreen(place);
        Input.PutButton(0, true, new(pixel.X, pixel.Y));
        Frames(2);
        Input.PutButton(0, false, new(pixel.X, pixel.Y));
        Frames(2);
    }

    /// <summary>
    /// The wait lets the next home take the place of the last one. With no steps left the host
    /// stays, so a caller can't take the change for granted.
    /// </summary>
    static void Next()
    {
        Press<PanelGuestMain>("nextGuest");
        Seconds(2);
    }

    static void Knock()
    {
        GameEngine._GuestManagerStart(TGuests.None);
        Seconds(1);
        Press<ControllerInfoGuestsSlot>("button");
    }

    [Fact]
    public void Only_kinds_that_are_listed_and_open_are_drawn_and_counted()
    {
        Open();
        var guests = Selector.GetSettings<SettingsGuests>();
        guests.Guestss =
        [
            new(TGuests.Default, default, showLevel: 5, [new(5), new(6), new(9)]),
            new(TGuests.None, default, showLevel: 1, [new(3)]),
            new(TGuests.None, default, showLevel: 2, []),
        ];
        Assert.Equal(TGuests.None, guests.GetLastPlayedGuests());
        // At 2 none of the numbers in the lists is reached, and Default comes back; at 3 the list
        // that holds 3 is reached, and None is drawn.
        Assert.Equal([TGuests.Default, TGuests.None], [guests.GetRandomGuests(2), guests.GetRandomGuests(3)]);
        // Level 8 reaches the entries 5 and 6 but not 9. At first one level counts, for 3 stars;
        // once 2 is the last opened level both reached ones count, 2 * 3 = 6, and the entry 9
        // still adds nothing.
        Assert.Equal(3, guests.GetStarsAvailableCountForGuests(8, [TGuests.Default]));
        guests.SetLastOpenedLevel(TGuests.Default, 2);
        Assert.Equal(6, guests.GetStarsAvailableCountForGuests(8, [TGuests.Default]));
        Assert.Null(guests.GetLevelHolder(TGuests.Default, 3));

        // These writes add up to 9 stars, yet a total of 3 is expected. That matches 1 from the
        // later write to level 0 plus 2 for level 1, with level 2 left out.
        foreach (var (level, stars) in new[] { (0, 3), (0, 1), (1, 2), (2, 3) })
            guests.SetStarsOpenedCountForLevel(TGuests.Default, level, stars);
        guests.UpdateStarsOpenedCountForGuests(TGuests.Default);
        Assert.Equal(3, guests.GetStarsOpenedCountForGuests([TGuests.Default]));
        guests.SetLastPlayedGuests(TGuests.Default, 0);
        Assert.Equal(TGuests.Default, guests.GetLastPlayedGuests());
    }

    [Theory]
    [InlineData(RoomType.YARD)]
    [InlineData(RoomType.BATHROOM)]
    public void The_gate_opens_for_the_pet_and_who_turns_back_pays_nothing(RoomType from)
    {
        Open();
        Eye.RoomChange(from);
        Seconds(8);
        Knock();
        Until(() => ObjectReferences.guestHikingManager!.IsAtDoor);
        Seconds(0.6);
        var gate = World.Find<ControllerItemFence>()!.Node.Find("Gate")!;
        // W is the cosine of half the turn: below 0.85 the gate stands open by more than about 63
        // degrees, and above 0.999, as checked after turning back, it is within about 5 degrees of
        // shut.
        Assert.True(gate.LocalRotation.W < 0.85f);

        ButtonController.GoBack();
        Seconds(6);
        Assert.True(FreeRoam.IfActive());
        Assert.True(gate.LocalRotation.W > 0.999f);
        Assert.Null(World.Find<PanelGuestHiking>());
        Assert.Equal(3, ActivitySteps.Guests.GetCount(Items));
        Assert.True(Pet.IfDefaultPositionZ());
        // The pet's forward axis has to point along negative Z, to within about 26 degrees, so it
        // must have turned round again and not merely walked back to its place.
        Assert.True(Vector3.Transform(Vector3.UnitZ, Pet.Node.Rotation).Z < -0.9f);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void The_fence_opens_the_board_from_the_third_level_on(int level, bool opens)
    {
        Open(level);
        Seconds(1);
        // A click is sent at either level; at level 2 the test fails if the board becomes active
        // all the same.
        World.Find<ControllerItemFence>()!.OnPointerClick(new());
        Assert.Equal(opens, Active == ManagerType.PanelInfoGuests);
    }

    [Fact]
    public void A_sticker_that_lacks_parts_leads_to_the_board_and_back_or_straight_to_the_map()
    {
        Open(before: stores => stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99));
        Seconds(1);
        GameEngine.ListenerQuestCustomHomeClickAction(null);
        Seconds(1);
        // no sticker of the catalogue costs parts
        Listeners<Action<ItemType, float>>(Selector.GetModule<ModuleCustomizationSelect>(), "OnShowStickersAction")(ItemType.MIRROR, 0);
        var lackParts = Listeners<Action>(Selector.GetModule<ModuleCustomizationSelectSticker>(), "OnActionNotEnoughParts");
        // Both calls run the same callback and differ only in the quest counter: at 17
        // customization stays active, at 18 the guests' board takes over.
        Assert.Equal(ManagerType.CUSTOMIZATION, LackAt(17));
        Assert.Equal(ManagerType.PanelInfoGuests, LackAt(18));
        ButtonController.GoBack();
        Seconds(1);
        Assert.Equal(ManagerType.CUSTOMIZATION, Active);
        Assert.NotNull(World.Find<PanelCustomizationSelectSticker>());

        LackAt(18);
        Press<ControllerInfoGuestsSlot>("button");
        // The limit of half a second is what makes the way to the map a direct one; the home
        // behind it may take the default time to come up.
        Until(() => World.Find<PanelGuestHiking>() != null, 0.5);
        Until(() => World.Find<PanelGuestMain>() != null);

        ManagerType LackAt(int questCounter)
        {
            Selector.GetSettings<SettingsQuests>().SetQuestSid(-1, questCounter);
            lackParts();
            Seconds(1);
            return Active;
        }

        // Reads a private field of the owner's own runtime type. A renamed field, or one that
        // moved to a base class, isn't found and fails with a NullReferenceException at run time,
        // not at compile time; a changed delegate type fails in the cast.
        static T Listeners<T>(object owner, string name) =>
            (T)owner.GetType().GetField(name, BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(owner)!;
    }

    [Fact]
    public void Each_home_costs_a_step_and_nothing_of_the_last_host_is_left()
    {
        // One base step and six additional ones make seven homes. Arriving at the first uses up
        // the base step and leaves the additional ones alone, hence 0 and 6 below.
        Visit(stores =>
        {
            stores.GetSettings<SettingsItems>().SetItem(TItem.StepsGuestsBase, 1);
            stores.GetSettings<SettingsItems>().SetItem(TItem.StepsGuestsAdditional, 6);
        });
        Seconds(2);
        Assert.Equal([0, 6], [Items.GetItem(TItem.StepsGuestsBase), Items.GetItem(TItem.StepsGuestsAdditional)]);
        // Six additional steps allow six moves, leaving 5, 4, 3, 2, 1 and 0. The counts of 2 are
        // taken from the stored toys and from the models in the scene, so leftovers of a former
        // host show in either place.
        for (var left = 5; left >= 0; left--)
        {
            // the camera is still on its way elsewhere
            Eye.RoomChange(RoomType.NURSERY);
            Next();
            Assert.Equal(left, ActivitySteps.Guests.GetCount(Items));
            Assert.Equal(ObjectReferences.roomSettings!.GetRoomCenter(GameEngine.guestSpawnRoom), Eye.Node.Position.X, 0.5f);
            Assert.Equal(ManagerType.ToyAttack, Active);
            Assert.Equal(2, Toys.GetToys(TToyTeam.Enemies).Length);
            Assert.Equal(2, World.All<ControllerToyBase>().Count(toy => toy.GetTToyTeam() == TToyTeam.Enemies));
            Assert.Equal(2, Chests.Count);
        }
        // With no steps left the button must change nothing: the same toy index means that the
        // host's team wasn't created anew.
        var last = HostToys[0].toyIndex;
        Next();
        Assert.Equal(last, HostToys[0].toyIndex);
    }

    [Fact]
    public void The_next_home_comes_up_behind_the_title()
    {
        Visit();
        Seconds(2);
        var former = World.Find<PanelGuestMain>();
        // Pressed without Next, whose two seconds could run past the moment to be looked at: the
        // new panel has just appeared and the title must still cover it.
        Press<PanelGuestMain>("nextGuest");
        Until(() => World.All<PanelGuestMain>().Exists(panel => panel != former));
        var title = World.Find<PanelSceneFader>()!;
        Assert.InRange(title.Object.AllBelow<UiImage>()[0].Colour.A, 0.9f, 1);
        // Each guest panel is compared, the former one too if it is still there, so neither the
        // old home nor the new one may come in front of the title.
        Assert.All(World.All<PanelGuestMain>(), panel => Assert.True(panel.Node.SiblingIndex < title.Node.SiblingIndex));
    }

    [Fact]
    public void Next_door_tells_how_long_all_toys_still_rest()
    {
        static bool IsShown() => World.Find<PanelGuestMain>()!.Node.Find("restClock")!.Object.Active;
        Visit();
        Seconds(2);
        Assert.False(IsShown());
        // Every friend has to rest, or the clock stays hidden. The first gets 100 seconds and each
        // further one a second more; 1.1 seconds later about 98.9 are left, which reads 1:38 or
        // 1:39 depending on rounding, and 1:40 is tolerated.
        foreach (var (toy, i) in Toys.GetToys(TToyTeam.Friends).Select((toy, i) => (toy, i)))
            Toys.SetToyTimer(SettingsToys.ToyTimers.FightBlock, 100 + i, toy.toyIndex);
        Seconds(1.1);
        Assert.True(IsShown());
        Assert.Matches("^1:(39|38|40)$", World.Find<PanelGuestMain>()!.Node.Find("restTime")!.Object.Get<UiText>()!.Text);
    }

    [Fact]
    public void A_host_watches_from_behind_the_ropes_and_takes_his_beaten_toys_along()
    {
        Visit();
        Seconds(2);
        var module = Selector.GetModule<ModuleToys>();
        // Kept from before the fight, because HostToys is empty once the host has lost.
        var hosts = HostToys;
        // One point of health and strength each makes the player's win certain enough to wait for.
        // The records have to be stored before the fight starts, since it is handed only toy
        // indexes.
        foreach (var toy in hosts)
            Toys.AddToySmart(toy.SetConstStrength(1).SetConstHealth(1));
        module.ActionFightStart(GameEngine.guestSpawnRoom.Parse(), InFile(hosts), InFile(Toys.GetToys(TToyTeam.Friends)));
        Until(() => module.GetFightScene()!.fightSceneState == FightSceneState.Fighting);
        Assert.True(Pet.AnimationController<PlayerAnimationRingside>().IfSitting());
        Assert.InRange(Camera.Main!.ToViewport(Pet.GetBoneTransform(ControllerPlayer.BoneType.MOUTH)!.Position).X, 0.3f, 0.7f);
        Until(() => module.GetFightScene() == null, 90);
        Assert.Empty(HostToys);
        Seconds(3);
        // beside what comes out of them
        Assert.True(Pet.Node.Position.X > Chests[1].Node.Position.X + 4);
        Next();
        Seconds(2);
        // Inactive objects are searched as well and then narrowed to enabled enemies, so a beaten
        // toy that was merely hidden, but not taken out of play, would make the count too high.
        var models = World.All<ControllerToyBase>(inactive: true).Where(toy => toy.IfEnabled() && toy.GetTToyTeam() == TToyTeam.Enemies);
        Assert.Equal(HostToys.Length, models.Count());

        // Lines a team up at places 0, 1, 2 and so on, all at 0.5, in the order of the array.
        static PanelToyAttack.ToySelected[] InFile(SettingsToys.Toy[] team) =>
            [.. team.Select((toy, i) => new PanelToyAttack.ToySelected(new(i, 0.5f), toy.toyIndex))];
    }

    [Fact]
    public void Of_twelve_hosts_no_two_furnish_or_dress_alike()
    {
        Visit(stores => stores.GetSettings<SettingsItems>().SetItem(TItem.StepsGuestsAdditional, 12));
        Seconds(2);
        List<string> rooms = [];
        List<string> hosts = [];
        // Each home is read before moving on, so twelve readings need eleven moves. If the steps
        // ran out early, one home would be read twice and the check for distinct entries would
        // fail.
        for (var home = 0; home < 12; home++)
        {
            rooms.Add(OnShow(SettingsCustomization.TargetOf(GameEngine.guestSpawnRoom)));
            hosts.Add(OnShow(TCustomization.Player));
            Next();
        }
        Assert.Distinct(rooms);
        Assert.Distinct(hosts);

        // Joins the active items in the order of the catalogue, so two homes give the same string
        // exactly when the same items are on show.
        static string OnShow(TCustomization target)
        {
            var catalogue = Selector.GetSettings<SettingsCustomization>();
            return string.Join(' ',
                from element in catalogue.GetAvailableElementsForCustomization(target)
                from item in catalogue.GetAvailableItems(target, element)!
                let info = catalogue.GetCustomizationInfo(target, element, item)!
                where Selector.Repository<RepositoryCustomization>().IfCustomizationAlreadyActive(target, element, info)
                select item);
        }
    }

    [Fact]
    public void At_home_a_full_score_is_shown_as_it_is()
    {
        Open(level: 50, before: stores =>
        {
            var events = stores.GetSettings<SettingsEvents>();
            foreach (var tEvent in EnumExtensions<TEvent>.GetValues(TEvent.None))
            {
                // Levels count from 0, so the last opened level set below is one past the final
                // index, which marks the whole list as played. The event's total is updated last,
                // after the stars it is made from.
                var levels = events.GetLevelHolderList(tEvent).Length;
                for (var level = 0; level < levels; level++)
                    events.SetStarsOpenedCountForLevel(tEvent, level, StoredStars.InLevel);
                events.SetLastOpenedLevel(tEvent, levels);
                events.UpdateStarsOpenedCountForEvent(tEvent);
            }
        });
        Seconds(1);
        // The back-reference demands the same number on both sides: 36/36 would pass, while 35/36
        // and 0/0 would not.
        Assert.Matches(@"^([1-9]\d*)/\1$", World.Find<ControllerItemEventsStandBoard>()!.Object.GetBelow<UiText>()!.Text);
    }

    [Theory]
    [InlineData(false, 3, 2, 2, 2, 2)]
    [InlineData(false, null, 2, 2, 0, 0)]
    [InlineData(true, 3, 1, 3, 2, 4)]
    [InlineData(true, null, 1, 1, 0, 1)]
    public void The_hosts_toys_are_modelled_on_ones_own(bool hasWon, int? ownLevel, int fewest, int most, int weakest, int strongest)
    {
        Visit();
        Toys.SetGuestFirstWon(hasWon);
        // With a level given, the first three friends are raised to it and the others removed;
        // with null all are removed and the player owns none.
        foreach (var (i, friend) in Toys.GetToys(TToyTeam.Friends).Index())
            if (ownLevel is { } level && i < 3)
                Toys.AddToySmart(friend.SetCurrentLevel(level));
            else
                Toys.RemoveToy(friend);
        // Each pass creates a new team, so the list is built at once: a lazy query would draw
        // other teams for every check below. Many rounds are needed for the random sizes and
        // levels to show their limits.
        var teams = Enumerable.Range(0, 120).Select(_ =>
        {
            Selector.GetModule<ModuleToys>().RecreateToysGuestMode(20, GameEngine.guestSpawnRoom);
            return HostToys;
        }).ToList();
        var all = teams.SelectMany(team => team).ToList();
        // Before the first win a team has always 2 toys, one level below one's own: 3 gives 2.
        // Afterwards it has 1 to 3 toys within one level either way, 2 to 4. Without toys of one's
        // own the levels start from 0 and don't fall below it.
        Assert.Equal([fewest, most], [teams.Min(team => team.Length), teams.Max(team => team.Length)]);
        Assert.All(all, toy => Assert.InRange(toy.level, weakest, strongest));
        Assert.Contains(all, toy => toy.level == weakest);
        Assert.All(teams, team => Assert.Distinct(team.Select(toy => toy.tToyType)));
        Assert.Equal(hasWon, all.Exists(toy => toy.GetToyInventoryWeaponItem() != null));
    }

    [Fact]
    public void A_chest_pays_what_its_card_shows_once_and_only_after_the_win()
    {
        Visit();
        Seconds(2);
        Pet.WrapTo(Pet.Node.Position + new Vector3(4.3f, 0, 0));
        var treasure = Selector.GetModule<ModuleGuestTreasure>();
        HashSet<bool> kindsSeen = [];
        for (var round = 0; round < 10; round++)
        {
            var coins = Items.GetItem(TItem.Coins);
            var things = ToyThings;
            var picked = round % 2;
            Tap(Chests[picked].Node.Position);
            Assert.Empty(World.All<ControllerTreasureInfo>());

            treasure.ShowChests();
            Seconds(1);
            // The chest picked first is the one that pays. Tapping the other and then the first
            // again must add nothing, which the exact sums below would reveal.
            foreach (var i in (int[])[picked, 1 - picked, picked])
                Tap(Chests[i].Node.Position);
            var cards = World.All<ControllerTreasureInfo>().OrderBy(card => card.Node.Position.X).ToList();
            Assert.Equal(2, cards.Count);
            // A card with exactly one text shows coins, any other a thing, noted as 0. A card
            // reading 45 must raise the coins by 45 and leave the things alone; a 0 must leave the
            // coins and add one thing.
            var shown = cards[picked].Object.AllBelow<UiText>() is [var amount] ? int.Parse(amount.Text) : 0;
            Assert.True(shown is 0 or >= 30 and <= 59);
            Assert.Equal([coins + shown, things + (shown == 0 ? 1 : 0)], [Items.GetItem(TItem.Coins), ToyThings]);
            Assert.Equal(0.3f, Chests[1 - picked].GetTreasureChestHolder()!.openedState.Colour.R);
            kindsSeen.Add(shown == 0);
            treasure.ResetTreasureChests(GameEngine.guestSpawnRoom);
        }
        // Ten rounds, each with the chests reset, must bring up coins as well as things, so that
        // neither branch above goes untested.
        Assert.Equal(2, kindsSeen.Count);
    }

    [Fact]
    public void A_guest_only_looks_and_a_new_level_waits_until_he_is_home()
    {
        // Enough experience for the next level and a monster in the player's own kitchen are
        // stored beforehand; both must stay out of sight during the visit and turn up after it.
        Visit(stores =>
        {
            stores.GetSettings<SettingsLevel>().AddExp(stores.GetSettings<SettingsLevel>().GetCurrentLevelNeedExp(), isAddMoneyboxGems: false);
            stores.GetSettings<SettingsToys>().RoomOccupationAction(RoomType.KITCHEN,
                [stores.GetSettings<SettingsToys>().CreateToyMonster(TToyType.CrabA, new())]);
        });
        Eye.RoomChange(RoomType.YARD);
        Seconds(10);
        Tap(new(33, 0, -8));
        // Goes through a copy of the list, so a click that adds or removes items can't break the
        // loop.
        foreach (var item in ObjectReferences.itemControllers.ToList())
            item.OnPointerClick(new());
        Assert.True(FreeRoam.IfActive());
        Assert.False(Pet.IfMoveing());
        Assert.DoesNotContain(World.All<ControllerToyBase>(), toy => toy.GetTToyType() == TToyType.CrabA);

        Press<PanelGuestMain>("closeButton");
        Until(() => World.Find<PanelGuestMain>() == null && Active == ManagerType.LEVEL_UP, 20);
        // Single also rules out the host's toys: back home the player's own monster must be the
        // sole enemy in the scene.
        Assert.Equal(TToyType.CrabA, Assert.Single(World.All<ControllerToyBase>(), toy => toy.GetTToyTeam() == TToyTeam.Enemies).GetTToyType());
    }
}
