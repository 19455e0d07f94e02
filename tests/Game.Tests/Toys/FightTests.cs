/*
 * Lets toy friends fight monsters in the full home scene and checks places, camera picture,
 * rewards and what is left afterwards. OpenHeld or OpenFight puts crabs into a room's settings
 * before the scene opens, and Enter sends camera and pet there and waits. Start then hands both
 * teams to the toy module, and Fight also plays until the fight scene is gone. Teams are read from
 * the settings, while places and health come from the models in the world, which Model finds by
 * toy index.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Tests.Home;
using KAVRO.Toys;
using static KAVRO.Pet.ItemTypes;
using static KAVRO.Pet.ManagerTypes;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Tests.Toys;

/// <summary>Toys and monsters in the real home.</summary>
public class FightTests : HomeTest
{
    static SettingsToys Toys => Selector.GetSettings<SettingsToys>();
    static ModuleToys Module => Selector.GetModule<ModuleToys>();
    static SettingsToys.Toy[] Friends => Toys.GetToys(TToyTeam.Friends);
    /// <summary>
    /// The list is read anew at each use and shrinks as monsters are beaten, so a test that needs a
    /// fallen one later has to keep it from before the fight.
    /// </summary>
    static SettingsToys.Toy[] Monsters => Toys.GetToys(TToyTeam.Enemies);

    /// <summary>
    /// Gives null when the toy has no model in the world, which is how tests see that a beaten crab
    /// is gone.
    /// </summary>
    static ControllerToyBase? Model(SettingsToys.Toy toy) => World.All<ControllerToyBase>().Find(model => model.GetToyIndex() == toy.toyIndex);

    /// <summary>Crabs of these strengths hold the kitchen.</summary>
    static void OpenHeld(params int[] strengths) => Open(before: stores =>
    {
        var toys = stores.GetSettings<SettingsToys>();
        stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
        // Health is ten times strength, so a crab of strength 60 has 600. The room is occupied
        // before the scene opens, so the crabs are there from the first frame.
        toys.RoomOccupationAction(RoomType.KITCHEN, Array.ConvertAll(strengths, strength =>
            toys.CreateToyMonster(TToyType.CrabA, new()).SetConstStrength(strength).SetConstHealth(10 * strength)));
    });

    static void Enter(RoomType room, ItemType item = ItemType.DEFAULT)
    {
        Eye.RoomChange(room, item);
        // Eight seconds leave time for the pet's walk. Checking places earlier would catch it on
        // its way.
        Seconds(8);
    }

    static void Start(SettingsToys.Toy[] monsters, params SettingsToys.Toy[] friends)
    {
        // Puts one toy in each column, all on the row 0.5.
        static PanelToyAttack.ToySelected[] InFile(SettingsToys.Toy[] team) =>
            [.. team.Select((toy, i) => new PanelToyAttack.ToySelected(new(i, 0.5f), toy.toyIndex))];
        Module.ActionFightStart(TRoom.Kitchen, InFile(monsters), InFile(friends));
    }

    static void Fight(SettingsToys.Toy[] monsters, params SettingsToys.Toy[] friends)
    {
        Start(monsters, friends);
        // The fight scene is null again once the fight is over, whichever side has won.
        Until(() => Module.GetFightScene() == null, 90);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(7, 3)]
    [InlineData(8, 4)]
    [InlineData(24, 6)]
    public void Levels_bring_friends_of_different_kinds_with_three_colours_each(int level, int count)
    {
        Open(level);
        Module.CheckToysGiveOutByLevel();
        Assert.Equal(count, Friends.DistinctBy(toy => toy.tToyType).Count());
        Assert.Equal(count, World.All<ControllerToyPlush>().Count);
        var items = Selector.GetSettings<SettingsToysInventory>();
        foreach (var worn in Friends.Select(toy => Assert.Single(toy.toyInventories)))
        {
            // The worn item is appended in case the inventory list doesn't hold it, and Distinct
            // keeps a colour from counting twice.
            var colours = items.GetToyInventories(worn.tToyInventorySlotType).Append(worn).Select(skin => skin.colorIndex);
            Assert.Equal(3, colours.Distinct().Count(colour => items.IfToyInventoryColorAvailable(worn.tToyInventory, colour)));
        }
    }

    [Fact]
    public void In_a_held_room_nothing_is_used_and_both_sides_take_their_posts()
    {
        OpenHeld(1, 1);
        Enter(RoomType.KITCHEN, ItemType.DINNER_TABLE);
        // The table was asked for, but in a held room the toy attack takes its place.
        Assert.Equal(ManagerType.ToyAttack, Active);
        Assert.Equal(4.3f, Pet.Node.Position.X, 0.3f);
        Assert.Equal(-4.5f, Model(Monsters[0])!.Node.Position.X, 0.1f);
        // Monsters queue to the left, 1.25 apart: -4.5, then -5.75.
        Assert.Equal(-5.75f, Model(Monsters[1])!.Node.Position.X, 0.1f);
        Enter(RoomType.YARD);
        Assert.True(FreeRoam.IfActive());
        Assert.Equal(35, Pet.Node.Position.X, 0.5f);
        Assert.All(Monsters, crab => Assert.Equal(ControllerToyBase.BehaviourState.Default, Model(crab)!.GetBehaviourState()));
    }

    [Fact]
    public void All_six_monsters_of_a_held_room_and_the_pet_stand_in_the_picture()
    {
        OpenHeld(1, 1, 1, 1, 1, 1);
        Enter(RoomType.KITCHEN);
        var places = Array.ConvertAll(Monsters, crab => Model(crab)!.Node.Position);
        // half a crab is 0.7 wide, and half the pet 1.8
        Assert.All(places, place => Assert.InRange(Camera.Main!.ToViewport(place - new Vector3(0.7f, 0, 0)).X, 0, 1));
        Assert.InRange(Camera.Main!.ToViewport(Pet.Node.Position + new Vector3(1.8f, 0, 0)).X, 0, 1);
        // Each place is within 1.2 of itself, so exactly one match means that no other crab stands
        // that near.
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < 1.2f));
    }

    [Fact]
    public void A_trip_to_a_thing_leads_through_a_held_room()
    {
        OpenHeld(1);
        Enter(RoomType.BATHROOM, ItemType.MIRROR);
        Assert.True(ObjectReferences.mirrorItemManager!.IfActive());
    }

    [Fact]
    public void Beaten_monsters_leave_their_places_and_the_last_one_frees_the_room()
    {
        OpenHeld(1, 1, 1);
        Enter(RoomType.KITCHEN);
        var wins = new List<bool>();
        Module.OnActionWin += wins.Add;
        // Kept now, because after the fight these two are no longer in Monsters.
        var beaten = Monsters[..2];
        Fight(beaten, Friends[..2]);
        // Two crabs of strength 1 bring two points to each friend who fought. The third stayed out
        // and gets nothing, nor is it blocked from fighting.
        Assert.Equal([2, 2, 0], Friends.Select(toy => toy.exp));
        Assert.Equal([true, true, false], Friends.Select(toy => Toys.GetToyTimer(SettingsToys.ToyTimers.FightBlock, toy.toyIndex) > 0));
        Seconds(5);
        Assert.All(beaten, crab => Assert.Null(Model(crab)));
        // The remaining crab was third in the queue and has moved up to the first post.
        Assert.Equal(-4.5f, Model(Assert.Single(Monsters))!.Node.Position.X, 0.1f);
        Assert.Equal(ManagerType.ToyAttack, Active);

        Fight(Monsters, Friends[2]);
        // The argument tells whether the room is free: false after the first win, with one crab
        // left, and true after the second.
        Assert.Equal([false, true], wins);
        Assert.True(FreeRoam.IfActive());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(60)]
    public void The_next_fight_is_offered_as_soon_as_one_is_decided(int strength)
    {
        // The second crab keeps the room held after a win, so there is a next fight to offer.
        // Strength 1 stands for a win and 60 for a defeat.
        OpenHeld(strength, 1);
        Enter(RoomType.KITCHEN);
        var panel = World.Find<PanelToyAttack>()!;
        panel.SetState(PanelToyAttack.State.None, TRoom.Kitchen);
        Assert.False(IsOffered());
        Start(Monsters[..1], Friends[0]);
        var (monster, friend) = (Model(Monsters[0])!, Model(Friends[0])!);
        Until(() => monster.GetHealth() == 0 || friend.GetHealth() == 0, 90);
        Frames(3);
        Assert.True(IsOffered());

        bool IsOffered() => panel.Node.Find("buttonAttack")!.Object.Get<UiImage>()!.TakesTaps;
    }

    [Theory]
    [InlineData(TRoom.Kitchen, 1, 1)]
    [InlineData(TRoom.Kitchen, 6, 6)]
    [InlineData(TRoom.Bedroom, 3, 1)]
    [InlineData(TRoom.Bedroom, 6, 6)]
    [InlineData(TRoom.Bathroom, 3, 3)]
    public void A_fight_fills_the_picture_and_no_health_bar_touches_the_chin_of_the_pet_behind_it(TRoom room, int monsters, int friends)
    {
        var fighters = OpenFight(room, monsters, monsters, friends);
        var seen = Array.ConvertAll(fighters, toy => Camera.Main!.ToViewport(toy.Node.Position));
        // Viewport coordinates run from 0 to 1, so the fighters have to stay off the side edges
        // and in the lowest third of the picture.
        Assert.All(seen, at => Assert.InRange(at.X, 0.08f, 0.92f));
        Assert.All(seen, at => Assert.InRange(at.Y, 0.08f, 0.3f));
        Assert.True(seen.Max(at => at.X) - seen.Min(at => at.X) > 0.2f);

        Assert.True(Pet.AnimationController<PlayerAnimationRingside>().IfSitting());
        // The chin is taken as half a unit below the mouth bone.
        var chin = Pet.GetBoneTransform(ControllerPlayer.BoneType.MOUTH)!.Position - new Vector3(0, 0.5f, 0);
        var canvas = Selector.InterfaceCanvas.Node as UiRect;
        var chinHeight = KAVRO_HelperUi.WorldPositionToCanvasPosition(canvas!, chin, Camera.Main!).Y;
        var bars = World.All<ControllerToyHealth>();
        Assert.Equal(monsters + friends, bars.Count);
        // The bar's upper edge is reckoned as 40 units above its anchor, shrunk by the bar's own
        // scale, and compared with the chin on the same canvas.
        Assert.All(bars, bar => Assert.True(bar.Rect.AnchoredPosition.Y + 40 * bar.Node.LocalScale.Y < chinHeight));
    }

    /// <summary>Of so many monsters in the room the first ones fight, and don't fall.</summary>
    static ControllerToyBase[] OpenFight(TRoom room, int monsters, int fighting, int friends)
    {
        Open(before: stores =>
        {
            var toys = stores.GetSettings<SettingsToys>();
            toys.RoomOccupationAction(room.Parse(), [.. Enumerable.Range(0, monsters).Select(_ =>
                toys.CreateToyMonster(TToyType.CrabA, new()).SetConstStrength(9).SetConstHealth(90))]);
        });
        // Adds one friend of each kind still missing, so that Friends is long enough for tests
        // that send six.
        foreach (var kind in ToyKinds.Friends.Except(Friends.Select(toy => toy.tToyType)).ToArray())
            Toys.AddToySmart(Toys.CreateToy(kind, TToyTeam.Friends).SetContainer(TRoom.Yard));
        Enter(room.Parse());
        Module.ActionFightStart(room, InPairs(Monsters[..fighting]), InPairs(Friends[..friends]));
        Until(() => Module.GetFightScene()!.fightSceneState == FightSceneState.Fighting);
        var fight = Module.GetFightScene()!;
        ControllerToyBase[] fighters = [.. fight.enemies.GetToys(), .. fight.friends.GetToys()];
        // The crabs have 90 health and could fall while the camera settles. The health is raised
        // only once the fighting has begun, as the fighters are taken from the fight scene.
        Array.ForEach(fighters, toy => toy.SetHealth(9999));
        Seconds(3);
        return fighters;

        // Fills columns of two: toy 0 goes to (0, 0.5), toy 1 to (0, -0.5), toy 2 to (1, 0.5).
        static PanelToyAttack.ToySelected[] InPairs(SettingsToys.Toy[] team) =>
            [.. team.Select((toy, i) => new PanelToyAttack.ToySelected(new(i / 2, 0.5f - i % 2), toy.toyIndex))];
    }

    [Theory]
    [InlineData(TRoom.Kitchen, 6, 2, 1)]
    [InlineData(TRoom.Bedroom, 6, 5, 1)]
    [InlineData(TRoom.Bathroom, 6, 3, 6)]
    public void Monsters_that_do_not_fight_watch_from_beside_the_mat(TRoom room, int monsters, int fighting, int friends)
    {
        var fighters = OpenFight(room, monsters, fighting, friends);
        var others = World.All<ControllerToyBase>()
            .FindAll(toy => toy.GetTToyTeam() == TToyTeam.Enemies && !fighters.Contains(toy))
            .ConvertAll(toy => toy.Node.Position);
        var ring = World.Find<FightRing>()!;
        // The ring's left edge, on the side where the monsters wait.
        var edge = ring.Node.Position.X - ring.HalfWidth;
        Assert.Equal(monsters - fighting, others.Count);
        // half a crab is 0.7 wide
        Assert.All(others, place => Assert.True(place.X + 0.7f < edge));
        Assert.All(others, place => Assert.InRange(Camera.Main!.ToViewport(place - new Vector3(0.7f, 0, 0)).X, 0, 1));
        Assert.All(others, place => Assert.Single(others, other => Vector3.Distance(place, other) < 1.2f));
    }

    [Fact]
    public void Winners_are_shown_with_what_they_earned_and_the_ring_goes_with_the_fight()
    {
        OpenHeld(1, 1);
        Enter(RoomType.KITCHEN);
        Start(Monsters, Friends[..2]);
        var corner = Assert.Single(World.All<FightRing>()).Node.Find("RightCorner")!;
        Frames(1);
        // it would come up through the pet
        Assert.True(Pet.IfMoveing());
        // The assertion just before makes sure that the loop runs at least once. The corner must
        // stay at scale zero until the pet has sat down.
        while (Pet.IfMoveing())
        {
            Assert.Equal(Vector3.Zero, corner.LocalScale);
            Frames(1);
        }
        Seconds(1);
        Assert.Equal(Vector3.One, corner.LocalScale);
        Until(() => Module.GetFightScene() == null, 90);
        Frames(2);
        var won = World.Find<PanelToysFight>()!.Node.Find("Winners")!;
        Assert.Equal(["+2", "+2"], won.Children.Select(winner => winner.Find("Exp")!.Object.Get<UiText>()!.Text));
        Seconds(2);
        // The ring lasts a little longer than the fight scene, hence the two seconds. By then the
        // pet is also up and back at its usual depth.
        Assert.Empty(World.All<FightRing>());
        Assert.False(Pet.AnimationController<PlayerAnimationRingside>().IfSitting());
        Assert.Equal(-8, Pet.Node.Position.Z, 0.3f);
    }

    [Fact]
    public void Hits_in_quick_succession_add_up_and_no_number_outlasts_the_fight()
    {
        OpenHeld(1);
        Enter(RoomType.KITCHEN);
        Start(Monsters, Friends[0]);
        Until(() => Module.GetFightScene()!.fightSceneState == FightSceneState.Fighting);
        var crab = Model(Monsters[0])!;
        // A crab of strength 1 has only 10 health and would fall at the first hit.
        crab.SetHealth(100);
        crab.Damage(20, TToyHealthChangeAction.Damage);
        crab.Damage(15, TToyHealthChangeAction.DamageFire);
        crab.Heal(5, TToyHealthChangeAction.Heal);
        // Both kinds of damage join in one number, -20 - 15 = -35, while healing keeps its own.
        Assert.Equal([-35, 5], World.All<ControllerToyHealthChangeInfo>().Select(number => number.GetAmount()).Order());
        // 100 - 35 + 5 leaves 70, so this hit ends the fight while numbers are still showing.
        crab.Damage(100, TToyHealthChangeAction.Damage);
        Until(() => Module.GetFightScene() == null);
        Seconds(0.3);
        Assert.Empty(World.All<ControllerToyHealthChangeInfo>());
    }

    [Fact]
    public void A_win_is_judged_by_the_room_of_the_fight_wherever_the_camera_was()
    {
        OpenHeld(1, 1);
        // The camera is in the yard while the fight runs in the kitchen. With one of the two crabs
        // left there, the win must be reported as not freeing the room.
        Enter(RoomType.YARD);
        var wins = new List<bool>();
        Module.OnActionWin += wins.Add;
        Fight(Monsters[..1], Friends[0]);
        Assert.Equal([false], wins);
    }

    [Fact]
    public void After_a_defeat_everybody_is_whole_and_the_fallen_stand_still_in_the_yard()
    {
        OpenHeld(1, 60);
        Enter(RoomType.KITCHEN);
        Module.OnActionWin += _ => Assert.Fail("It was lost");
        Fight(Monsters, Friends[0]);
        // The crab of strength 1 fell and stays gone. The other is back at its full 600, ten times
        // its strength of 60.
        Assert.Equal(600, Model(Assert.Single(Monsters))!.GetHealth());
        var fallen = Model(Friends[0])!;
        var place = fallen.Node.Position;
        Seconds(12);
        // After twelve seconds the fallen friend has its 100 health and has neither moved nor
        // changed size.
        Assert.Equal((100, place, new(ControllerToyBase.HomeScale)), (fallen.GetHealth(), fallen.Node.Position, fallen.Node.LocalScale));
        Assert.InRange(place.X, 30, 40);
    }

    [Fact]
    public void A_giant_that_wins_tires_until_it_can_be_beaten()
    {
        OpenHeld(40);
        Enter(RoomType.KITCHEN);
        var strengths = new List<int>();
        while (Monsters is [var giant] && strengths.Count < 8)
        {
            // Noted before the fight, so the list holds the strength the giant went in with. The
            // limit of eight ends the loop if it doesn't tire.
            strengths.Add(giant.GetStrength());
            Fight(Monsters, Friends[..2]);
            Seconds(12);
        }
        // Each win costs it a quarter: 40 to 30, then 22.5, kept as the whole number 22.
        Assert.Equal([40, 30, 22], strengths.Take(3));
        Assert.Empty(Monsters);
    }

    [Fact]
    public void Winners_walk_home_on_the_floor_past_the_pet_and_fight_next_with_what_they_have_learnt()
    {
        OpenHeld(1, 1);
        Enter(RoomType.KITCHEN);
        // The win over one crab comes on top of these four points and lifts the friend a level, so
        // the second fight finds it with 150 health.
        Toys.AddToySmart(Friends[0].SetCurrentLevelExp(4));
        Fight(Monsters[..1], Friends[0]);
        var winner = Model(Friends[0])!;
        // Checked in each frame, because a path through the pet would show only for a moment.
        while (winner.Node.Position.X < 8)
        {
            Frames(1);
            Assert.True(winner.GetFlatDistance(Pet.Node.Position) > 1.6f);
        }
        Assert.Equal(0.53f, winner.Node.Position.Y, 0.05f);
        Until(() => winner.Node.Position.X > 29, 30);
        // The floor of the yard lies lower than that of the house, so the height has to follow
        // along the way.
        Assert.Equal(-0.35f, winner.Node.Position.Y, 0.05f);
        Fight(Monsters, Friends[0]);
        Assert.Equal((150, 15), (winner.GetHealthMax(), winner.GetStrength()));
    }

    [Fact]
    public void A_chosen_friend_that_is_not_in_the_yard_comes_all_the_same()
    {
        OpenHeld(1);
        Enter(RoomType.KITCHEN);
        // The frog is added to a running scene and in a container other than the yard, so the
        // fight has to bring it in.
        var traveller = Toys.CreateToy(TToyType.Frog, TToyTeam.Friends).SetContainer(TToyContainer.JourneyCollecting);
        Toys.AddToySmart(traveller);
        Fight(Monsters, traveller);
        Assert.Empty(Monsters);
    }

    [Fact]
    public void A_monster_tires_to_half_the_strongest_friend_and_no_further()
    {
        OpenHeld(10);
        // Six losses of a quarter would take 10 to below 2, so it is the lower limit that decides
        // the result here.
        for (var defeat = 0; defeat < 6; defeat++)
            Toys.TireMonster(Monsters[0].toyIndex);
        Assert.Equal(Friends.Max(friend => friend.GetStrength()) / 2, Monsters[0].GetStrength());
    }
}
