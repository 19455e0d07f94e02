/*
 * Goes shopping in the fridge. Shop opens a home with a given number of coins, notes the module's
 * events in a list and scrolls to the wanted food. Tests then turn pages with Press, click foods
 * with Buy, and look at shelves, coins, stock and basket. Bought foods in the basket are
 * ControllerFoodElement objects too, but they report TFood.None, which tells them from those for
 * sale.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class FridgeTests : HomeTest
{
    /// <summary>
    /// Keeps the events in the order they came, so an unexpected "closed" shows up in a comparison
    /// as well.
    /// </summary>
    readonly List<string> told = [];
    ModuleFridge fridge = null!;

    static int Coins => Selector.GetSettings<SettingsItems>().GetItem(TItem.Coins);
    static SettingsFridge Stock => Selector.GetSettings<SettingsFridge>();

    void Shop(int coins, TFood wanted = TFood.None)
    {
        Open(before: stores => stores.GetSettings<SettingsItems>().SetItem(TItem.Coins, coins));
        fridge = Selector.GetModule<ModuleFridge>();
        fridge.OnActionMoreCoins += place => told.Add(place.ToString());
        fridge.OnActionClose += () => told.Add("closed");
        fridge.ScrollTo(wanted);
        Frames(1);
    }

    static void Press(string button)
    {
        World.FindByName(button)!.Object.Get<ButtonController>()!.OnPointerClick(new());
        // Gives the page time to turn, so that the foods found afterwards are those of the new
        // page.
        Seconds(1.5);
    }

    /// <summary>
    /// Null if the food isn't on the page in view. Buy and PriceOf rely on it being there and fail
    /// otherwise.
    /// </summary>
    static ControllerFoodElement? Find(TFood food) => World.All<ControllerFoodElement>().Find(button => button.GetTFood() == food);
    static void Buy(TFood food) => Find(food)!.OnPointerClick(new());

    static int PriceOf(TFood food) => Find(food)!.GetPrice();

    /// <summary>The foods on the shelves, row by row.</summary>
    static string Shelves() => string.Join(", ",
        from food in World.All<ControllerFoodElement>()
        group food by food.Rect.AnchoredPosition.Y into shelf
        orderby -shelf.Key
        select string.Join(' ', shelf.OrderBy(food => food.Rect.AnchoredPosition.X).Select(food => food.GetTFood())));

    /// <summary>
    /// A page has three shelves of two. The wanted food may lie anywhere on it: Milk is the last
    /// one of its page.
    /// </summary>
    [Theory]
    [InlineData(TFood.None, "Apple Banana, Orange Pineapple, Strawberry Watermelon")]
    [InlineData(TFood.Milk, "Yogurt OrangeJuice, Lemonade Shake, HotChocolate Milk")]
    [InlineData(TFood.Pizza, "Chicken Chips, FrenchFries Hamburger, Hotdog Pizza")]
    public void It_opens_where_the_wanted_food_is(TFood wanted, string shelves)
    {
        Shop(0, wanted);
        Assert.Equal(shelves, Shelves());
    }

    [Fact]
    public void Both_foods_of_a_shelf_cost_what_its_label_says()
    {
        Shop(0);
        var labels =
            from text in World.Find<PanelFridge>()!.Object.AllBelow<UiText>()
            where text.Node.Parent?.Name == "Price"
            orderby -text.Node.Position.Y
            select int.Parse(text.Text);
        int[] prices = [.. labels];
        Assert.Equal(3, prices.Length);
        // Labels are sorted from the top down, and so are the left-hand foods here and the
        // right-hand ones below.
        Assert.Equal(prices, new[] { TFood.Apple, TFood.Orange, TFood.Strawberry }.Select(PriceOf));
        Assert.Equal(prices, new[] { TFood.Banana, TFood.Pineapple, TFood.Watermelon }.Select(PriceOf));
    }

    /// <summary>What fails here names the foods that somebody added halfway.</summary>
    [Fact]
    public void Every_food_is_sold_once_and_the_arrows_go_round()
    {
        Shop(0);
        var sold = new List<TFood>();
        // The first condition lets the loop begin although Apple is in view from the start. The
        // second ends it when the arrows have come round to Apple again.
        while (!sold.Contains(TFood.Apple) || Find(TFood.Apple) == null)
        {
            var shown = World.All<ControllerFoodElement>();
            // Two foods in one place would hide each other.
            Assert.Equal(shown.Count, shown.DistinctBy(food => food.Rect.AnchoredPosition).Count());
            sold.AddRange(shown.Select(food => food.GetTFood()));
            Press("nextDepartment");
        }
        // Skips TFood.None, the first value, which is not for sale.
        Assert.Empty(Enum.GetValues<TFood>().Skip(1).Except(sold).Select(food => $"{food} lies in no department"));
        Assert.Equal(sold.Distinct(), sold);
        // The loop ended on the first page, so one step back leads to the last.
        Press("prevDepartment");
        Assert.StartsWith("Brocade", Shelves());
    }

    [Fact]
    public void A_seventh_food_lies_on_a_page_of_its_own()
    {
        TFood[] foods = [TFood.Apple, TFood.Banana, TFood.Orange, TFood.Pineapple, TFood.Strawberry, TFood.Watermelon, TFood.Corn];
        var pages = PanelFridge.PagesOf([new(PanelFridge.Department.Fruit, foods), new(PanelFridge.Department.Meat, [TFood.Pizza])]);
        // Seven fruits make pages of six and one. The pizza doesn't fill up the second page, as
        // departments don't share one.
        Assert.Equal([.. foods[..6], .. foods[6..], TFood.Pizza], pages.SelectMany(page => page.Foods));
        Assert.Equal([6, 1, 1], pages.Select(page => page.Foods.Length));
    }

    [Fact]
    public void Who_has_too_few_coins_is_offered_more()
    {
        Shop(0);
        var (apple, orange) = (PriceOf(TFood.Apple), PriceOf(TFood.Orange));
        // Enough for either food but one coin short of both. After the apple, orange - 1 coins are
        // left, so the orange is refused and the offer is made once.
        Selector.GetSettings<SettingsItems>().SetItem(TItem.Coins, apple + orange - 1);
        Buy(TFood.Apple);
        // Two apples, because a new game already has one.
        Assert.Equal((orange - 1, 2), (Coins, Stock.GetFoodCount(TFood.Apple)));
        Buy(TFood.Orange);
        Assert.Equal((orange - 1, 0), (Coins, Stock.GetFoodCount(TFood.Orange)));
        Assert.Equal(["ModuleFridge_NotEnough_Coins"], told);
        fridge.HideAllElements();
        // While the elements are hidden a click buys nothing. The same click after ShowAllElements
        // does, which needs an orange to cost more than an apple.
        Buy(TFood.Apple);
        Assert.Equal(orange - 1, Coins);
        fridge.ShowAllElements();
        Buy(TFood.Apple);
        Assert.Equal(orange - 1 - apple, Coins);
    }

    [Fact]
    public void The_heaps_in_the_basket_grow_until_they_are_full()
    {
        Shop(1000);
        for (var i = 0; i < 9; i++)
            Buy(TFood.Apple);
        Buy(TFood.Banana);
        Seconds(3);
        var basket = Basket();
        // Each apple lies 25 higher than the one before, from -900 up to -750, which the seventh
        // reaches. The eighth and ninth stay at that height, and the banana starts a heap of its
        // own at the bottom.
        Assert.Equal([-900, -875, -850, -825, -800, -775, -750, -750, -750, -900], basket.Select(food => food.Rect.AnchoredPosition.Y));
        Press("nextDepartment");
        // Turning the page must leave the basket as it is, with the very same elements.
        Assert.Equal(basket, Basket());

        static List<ControllerFoodElement> Basket() => World.All<ControllerFoodElement>().FindAll(food => food.GetTFood() == TFood.None);
    }
}
