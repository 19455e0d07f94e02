/*
 * Checks how the food stock is kept in the preferences and read back. NextScene opens another
 * scene and hands out its SettingsFridge, which stands for starting the game again. Tests change
 * the stock through that object or write raw text under its key, then compare the next scene's
 * stock as one line of names and counts.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Pet;

public class FridgeStockTests : SceneTest
{
    const string Stored = "KAVRO.Modules.Fridge.SettingsFridgeFOOD_ELEMENT";

    static PrefsObject Prefs => PrefsObject.GetInstance();

    SettingsFridge NextScene() => OpenScene().GetSelector().GetSettings<SettingsFridge>();

    /// <summary>
    /// Keeps the order of the stock, so the tests check that as well: "Pizza1 Apple1" differs from
    /// "Apple1 Pizza1".
    /// </summary>
    static string Text(SettingsFridge fridge) => string.Join(" ", fridge.GetFoodAll().Select(food => $"{food.Key}{food.Value}"));

    [Fact]
    public void The_first_apple_comes_once()
    {
        Assert.Equal("Apple1", Text(NextScene()));
        var fridge = NextScene();
        fridge.AddFood(TFood.Pizza, 1);
        fridge.AddFood(TFood.Apple, 1);
        Assert.Equal("[{\"tFood\":\"Apple\",\"count\":2},{\"tFood\":\"Pizza\",\"count\":1}]", Prefs.GetPref(Stored, "", true));
        fridge.RemoveFood(TFood.Apple, 2);
        // Corn was never in stock, and taking it out changes nothing.
        fridge.RemoveFood(TFood.Corn, 1);
        Assert.Equal("Pizza1", Text(NextScene()));
        // Reset brings the first apple back and leaves the pizza alone. A mere new scene, just
        // before, did not.
        fridge.Reset();
        Assert.Equal("Pizza1 Apple1", Text(fridge));
    }

    [Fact]
    public void Foods_of_an_older_game_move_in()
    {
        // "Stone" and "25" name no food and are dropped, as is Corn, which has no count. Letter
        // case doesn't matter: the three of "apple" and the first apple of a new game make four.
        Prefs.SetArray("fridge bought itemsShown sku", ["Milk", "apple", "Stone", "25", "Corn"], false);
        Prefs.SetArray("fridge bought itemsShown count", [2, 3, 1, 1], false);
        Assert.Equal("Milk2 Apple4", Text(NextScene()));
        Assert.False(Prefs.IfHas("fridge bought itemsShown sku", false) || Prefs.IfHas("fridge bought itemsShown count", false));
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("{\"tFood\":\"Apple\"}", "")]
    [InlineData("[{\"tFood\":\"Apple\",\"count\":2},{\"tFood\":\"Apple\",\"count\":5},{\"count\":1},{\"tFood\":\"99\",\"count\":1},7,{\"tFood\":\"milk\",\"count\":3.9}]", "Apple2 Milk3")]
    public void A_broken_stock_keeps_what_can_be_read(string text, string expected)
    {
        // Uses up the first apple, which would otherwise turn up in the expected stock.
        NextScene();
        // Of two apple entries the first counts, 3.9 is cut to 3, and entries without a known food
        // are skipped. Text that is no list gives an empty stock.
        Prefs.SetPref(Stored, text, true);
        Assert.Equal(expected, Text(NextScene()));
    }

    /// <summary>What fails here names the foods that somebody added halfway.</summary>
    [Fact]
    public void Every_food_has_a_picture_and_a_place_in_the_wish_cloud()
    {
        var pictures = OpenScene().GetSelector().Repository<RepositoryFood>();
        var foods = Enum.GetValues<TFood>().Except([TFood.None]).ToArray();
        Assert.Empty(foods.Where(food => pictures.GetFoodSprite(food) == null).Select(food => $"{food} isn't drawn"));
        Assert.Empty(foods.Where(food => Foods.Serve($"{food}").Wish.Scale == 0).Select(food => $"{food} isn't seen in the cloud"));
        // The other way round: a picture whose name belongs to no food fails here.
        Assert.Empty(Foods.All.Select(picture => picture.Name).Except(foods.Select(food => $"Food{food}")));
        Assert.Null(pictures.GetFoodSprite(TFood.None));
    }
}
