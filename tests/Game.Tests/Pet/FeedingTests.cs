/*
 * Exercises the dinner table: what stands on it, what a tap eats, and when it closes. Sit opens a
 * home with a given stock and hunger and keeps the table module in a static field, so it has to
 * run before Eat. Tests then tap or press arrows, let game time pass and read plates, stock and
 * needs. SitDown builds on Sit but lays the table by way of the kitchen item, and its tests tap
 * the food elements themselves.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class FeedingTests : HomeTest
{
    static ModuleDinnerTable table = null!;

    /// <summary>The pet sits at a table laid from this stock.</summary>
    static void Sit(string stock, TFood wanted = TFood.None, int level = 5, float feed = 0.5f)
    {
        Open(level, before: stores =>
        {
            var fridge = stores.GetSettings<SettingsFridge>();
            // A new game starts with one apple. Taking out far more than that leaves the fridge
            // empty, so that the table holds what the stock string names and nothing else.
            fridge.RemoveFood(TFood.Apple, 99);
            // An empty string adds no food, because the empty entry is dropped before Enum.Parse
            // could fail on it. A repeated name adds up: "Milk Milk Apple" stores two milks and
            // one apple.
            foreach (var food in stock.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                fridge.AddFood(Enum.Parse<TFood>(food), 1);
            // by then all needs have come
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19);
            stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Feed, feed);
        });
        table = Selector.GetModule<ModuleDinnerTable>();
        table.ShowFood(wanted);
    }

    static SettingsFridge Stock => Selector.GetSettings<SettingsFridge>();

    /// <summary>What stands in the three slots once everything has come to rest.</summary>
    static string Plates()
    {
        // Foods slide to their slots, and one still on its way would match no slot and read as
        // "-". Calling this therefore also moves the game 2.5 seconds on.
        Seconds(2.5);
        var foods = World.All<ControllerDinnerTableFoodElement>();
        // The slots lie 1.72 apart and are read by rising X. The tolerance of 0.1 is far below
        // that distance, so a food cannot count for two slots.
        return string.Join(' ', from x in (float[])[-2.2f, -0.48f, 1.24f]
                                select foods.Find(food => MathF.Abs(food.Node.Position.X - x) < 0.1f)?.GetTFood().ToString() ?? "-");
    }

    static void Eat(TFood food) => table.AutoFoodClick(food);

    static void Press(string button)
    {
        // The click handler is called directly, so no pointer position matters. A button that is
        // missing from the scene fails the test here.
        World.FindByName(button)!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Frames(1);
    }

    /// <summary>
    /// False both for a button that doesn't exist and for one that is hidden.
    /// </summary>
    static bool IfShown(string button) => World.FindByName(button)?.Object.ActiveInHierarchy == true;
    static float Feed => Selector.GetSettings<SettingsPlayerParameters>().GetValue(PlayerParameterType.Feed);

    /// <summary>
    /// One food stands in the middle, and two take the first slots. With five, the wanted food gets
    /// its neighbours in stock order: Cake stands between Milk and Corn, while Apple, the first,
    /// has Pizza, the last, before it. With just three, the wanted one comes first instead.
    /// </summary>
    [Theory]
    [InlineData("", TFood.None, "- - -")]
    [InlineData("Apple", TFood.None, "- Apple -")]
    [InlineData("Apple Milk", TFood.None, "Apple Milk -")]
    [InlineData("Apple Milk Cake", TFood.Cake, "Cake Apple Milk")]
    [InlineData("Apple Milk Cake Corn Pizza", TFood.None, "Apple Milk Cake")]
    [InlineData("Apple Milk Cake Corn Pizza", TFood.Cake, "Milk Cake Corn")]
    [InlineData("Apple Milk Cake Corn Pizza", TFood.Apple, "Pizza Apple Milk")]
    public void The_wanted_food_stands_in_the_middle_of_a_full_table(string stock, TFood wanted, string plates)
    {
        Sit(stock, wanted);
        Assert.Equal(plates, Plates());
    }

    [Fact]
    public void The_arrows_go_through_the_whole_stock_and_round()
    {
        Sit("Apple Milk Cake Corn Pizza", TFood.Cake);
        Assert.True(IfShown("buttonNext"));
        Press("buttonNext");
        Assert.Equal("Cake Corn Pizza", Plates());
        Press("buttonPrev");
        // Called only for the time it takes: the foods come to rest at "Milk Cake Corn" before the
        // next press.
        Plates();
        Press("buttonPrev");
        Assert.Equal("Apple Milk Cake", Plates());
        Press("buttonPrev");
        Assert.Equal("Pizza Apple Milk", Plates());
    }

    /// <summary>
    /// A second portion of the same food refills the place. With three foods nothing waits to move
    /// up, so a gap stays, and with four the rest close up. The arrows remain only if more than
    /// three kinds are left, as with five less one.
    /// </summary>
    [Theory]
    [InlineData("Milk Milk Apple", "Milk Apple -", false)]
    [InlineData("Apple Milk Cake", "Apple - Cake", false)]
    [InlineData("Apple Milk Cake Corn", "Apple Cake Corn", false)]
    [InlineData("Milk Apple Cake Corn Pizza", "Apple Cake Corn", true)]
    [InlineData("Apple Cake Milk Corn Pizza", "Apple Cake Corn", true)]
    [InlineData("Milk", "- - -", false)]
    public void Others_take_the_place_of_what_is_eaten(string stock, string plates, bool arrows)
    {
        Sit(stock);
        Eat(TFood.Milk);
        Assert.Equal(plates, Plates());
        Assert.Equal(arrows, IfShown("buttonNext"));
        // Values are portions, not kinds, so the sum shows that exactly one portion has gone.
        Assert.Equal(stock.Split(' ').Length - 1, Stock.GetFoodAll().Values.Sum());
    }

    /// <summary>
    /// From 0.1 the bite must add between 0.24 and 0.75, and from 0.8 it stops at 1. The pet at 0.8
    /// gains no experience, the hungrier ones gain one point.
    /// </summary>
    [Theory]
    [InlineData(2, 0.5f, 1, 1, 1)]
    [InlineData(5, 0.1f, 0.34f, 0.85f, 1)]
    [InlineData(5, 0.8f, 1, 1, 0)]
    public void A_bite_feeds_and_whoever_was_hungry_grows_by_it(int level, float feed, float least, float most, int exp)
    {
        Sit("Apple Milk", level: level, feed: feed);
        Eat(TFood.Apple);
        Assert.InRange(Feed, least, most);
        Assert.Equal(exp, Selector.GetSettings<SettingsLevel>().GetCurrentLevelExp());
    }

    [Fact]
    public void A_quick_second_tap_eats_nothing_more()
    {
        Sit("Apple Milk Cake Corn");
        var apple = World.All<ControllerDinnerTableFoodElement>().Single(food => food.GetTFood() == TFood.Apple);
        // Both taps come within the same frame. The stock holds four kinds with one portion each,
        // so three kinds left means one bite.
        apple.OnPointerUp(new());
        apple.OnPointerUp(new());
        Assert.Equal(3, Stock.GetFoodAll().Count);
    }

    [Fact]
    public void The_table_closes_when_nothing_happens_for_twelve_seconds()
    {
        Sit("Apple Milk Cake Corn");
        Seconds(11);
        // The press starts the twelve seconds anew: 11.9 seconds later the table is still open,
        // although nearly 23 have passed since it was laid.
        Press("buttonNext");
        var closed = false;
        Main.OnManagerChangeAction += _ => closed = true;
        Seconds(11.9);
        Assert.False(closed);
        Seconds(0.2);
        Assert.True(closed);
    }

    [Fact]
    public void A_beginner_is_led_by_the_hand_and_leaves_after_the_bite()
    {
        Sit("Apple", level: 1);
        var closed = false;
        Main.OnManagerChangeAction += _ => closed = true;
        // Well beyond the twelve seconds after which the table would close at level 5. The pet
        // waits here until it is fed, then leaves about three seconds after the bite.
        Seconds(20);
        Assert.False(closed);
        Assert.False(IfShown("PanelClose"));
        Assert.Single(World.All<ControllerHandHelper>());
        Eat(TFood.Apple);
        Assert.Empty(World.All<ControllerHandHelper>());
        Seconds(2.9);
        Assert.False(closed);
        Seconds(0.2);
        Assert.True(closed);
    }

    [Fact]
    public void Nobody_is_kept_at_an_empty_table()
    {
        // Level 1 hides the close panel as long as there is food to eat. With an empty fridge it
        // must show, together with the link to the fridge.
        Sit("", level: 1);
        Frames(5);
        Assert.True(IfShown("buttonFridgeLink"));
        Assert.True(IfShown("PanelClose"));
    }

    /// <summary>Until the table is laid, which may be before the pet sits still.</summary>
    static void SitDown()
    {
        Sit("Apple", level: 5);
        // Sit has already laid a table. It has to go, so that the one found below is the one that
        // the kitchen item brings.
        table.Destroy();
        Eye.TeleportToRoom(RoomType.KITCHEN);
        Frames(2);
        ObjectReferences.itemSettings!.FindItem(ItemType.DINNER_TABLE)!.ActivateItem();
        Until(() => World.Find<PanelDinnerTable>() != null, 20);
    }

    [Fact]
    public void Food_finds_the_mouth_of_a_pet_that_is_still_sitting_down()
    {
        SitDown();
        var mouth = Pet.GetBoneTransform(ControllerPlayer.BoneType.MOUTH)!;
        var food = World.Find<ControllerDinnerTableFoodElement>()!;
        // Both places are taken before the tap: the mouth's to prove later that the pet was still
        // moving, the plate's as the lowest height the food may have.
        var (before, plate) = (mouth.Position, food.Node.Position);
        food.OnPointerUp(new());
        for (var frame = 0; !food.IfBitten(); frame++)
        {
            // The upper bound also ends the loop if the food is never bitten.
            Assert.InRange(frame, 0, 45);
            Assert.True(food.Node.Position.Y >= plate.Y, "it would sink into the table");
            Frames(1);
        }
        Assert.True(Vector3.Distance(before, mouth.Position) > 0.5f, "the pet sat already");
        // Once bitten, the food has to stay with the mouth while the pet goes on moving.
        for (var frame = 0; frame < 15; frame++)
        {
            Assert.InRange(Vector3.Distance(food.Node.Position, mouth.Position), 0, 0.8f);
            Frames(1);
        }
    }

    /// <summary>The finger is slow, slips off, or comes down on a food that still slides into its place.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(2, 450)]
    [InlineData(0.1, 0)]
    public void An_unsteady_tap_eats_too_and_leaves_no_plate_behind(double after, float slip)
    {
        SitDown();
        // Makes two apples: the first is eaten by a direct call, the second by a real press and
        // release of the pointer.
        Stock.AddFood(TFood.Apple, 1);
        Seconds(2);
        World.Find<ControllerDinnerTableFoodElement>()!.OnPointerUp(new());
        // the next apple is on its way
        Seconds(after);
        // The eaten apple may still be in the scene, waiting to be destroyed, and must not be the
        // one that is tapped.
        var food = World.All<ControllerDinnerTableFoodElement>().Find(food => !food.IfDestroyOrDestroyRequested())!;
        var pixel = Camera.Main!.ToScreen(food.Node.Position + new Vector3(0, 0.5f, 0)).AsVector2();
        Input.PutButton(0, true, pixel);
        Seconds(0.5);
        // The finger goes up half a second later and, in one case, 450 pixels to the side. The
        // bite must count all the same.
        Input.PutButton(0, false, pixel + new Vector2(slip, 0));
        Seconds(2);
        Assert.Equal(0, Stock.GetFoodCount(TFood.Apple));
        Assert.Null(World.Find<ControllerDinnerTableFoodElement>());
        Assert.Null(World.Find<ControllerDinnerTableDish>());
    }
}
