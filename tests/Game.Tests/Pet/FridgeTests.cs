using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class FridgeTests : HomeTest
{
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
        Seconds(1.5);
    }

    static ControllerFoodElement? Find(TFood food) => World.All<ControllerFoodElement>().Find(button => button.GetTFood() == food);
    static void Buy(TFood food) => Find(food)!.OnPointerClick(new());

    /// <summary>The foods on the shelves, row by row, and what they cost.</summary>
    static string Shelves() => string.Join(' ', from food in World.All<ControllerFoodElement>()
                                                orderby -food.Rect.AnchoredPosition.Y, food.Rect.AnchoredPosition.X
                                                select $"{food.GetTFood()}:{food.GetPrice()}");

    [Theory]
    [InlineData(TFood.None, "Apple:5 Banana:5 Orange:15 Pineapple:15 Strawberry:20 Watermelon:20")]
    [InlineData(TFood.Milk, "Yogurt:5 OrangeJuice:5 Lemonade:15 Shake:15 HotChocolate:20 Milk:20")]
    [InlineData(TFood.Pizza, "Chicken:5 Chips:5 FrenchFries:15 Hamburger:15 Hotdog:20 Pizza:20")]
    public void It_opens_where_the_wanted_food_is(TFood wanted, string shelves)
    {
        Shop(0, wanted);
        Assert.Equal(shelves, Shelves());
    }

    [Fact]
    public void Every_food_is_sold_and_the_arrows_go_round()
    {
        Shop(0);
        var sold = new List<TFood>();
        for (var department = 0; department < 5; department++)
        {
            sold.AddRange(World.All<ControllerFoodElement>().Select(food => food.GetTFood()));
            Press("nextDepartment");
        }
        Assert.Equal(Enum.GetValues<TFood>().Skip(1).Order(), sold.Order());
        Assert.StartsWith("Apple", Shelves());
        Press("prevDepartment");
        Assert.StartsWith("Brocade", Shelves());
    }

    [Fact]
    public void Who_has_too_few_coins_is_offered_more()
    {
        Shop(12);
        Buy(TFood.Apple);
        Assert.Equal((7, 2), (Coins, Stock.GetFoodCount(TFood.Apple)));
        Buy(TFood.Orange);
        Assert.Equal((7, 0), (Coins, Stock.GetFoodCount(TFood.Orange)));
        Assert.Equal(["ModuleFridge_NotEnough_Coins"], told);
        fridge.HideAllElements();
        Buy(TFood.Apple);
        Assert.Equal(7, Coins);
        fridge.ShowAllElements();
        Buy(TFood.Apple);
        Assert.Equal(2, Coins);
    }

    [Fact]
    public void The_heaps_in_the_basket_grow_until_they_are_full()
    {
        Shop(1000);
        for (var i = 0; i < 9; i++)
            Buy(TFood.Apple);
        Buy(TFood.Banana);
        Seconds(3);
        var basket = World.All<ControllerFoodElement>().Where(food => food.GetTFood() == TFood.None).Select(food => food.Rect.AnchoredPosition).ToArray();
        Assert.Equal([-900, -875, -850, -825, -800, -775, -750, -750, -750, -900], basket.Select(place => place.Y));
        Press("nextDepartment");
        Assert.Equal(16, World.All<ControllerFoodElement>().Count);
    }
}
