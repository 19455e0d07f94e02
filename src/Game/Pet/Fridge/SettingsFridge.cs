/*
 * Keeps the player's stock of foods as a JSON list in the prefs. Nothing is cached: each change
 * reads the whole list through GetFoodAll, alters it and writes it back through Store. On setup,
 * foods in the older format are moved over first, and a first launch then adds one apple.
 */
namespace KAVRO.Pet;

/// <summary>The foods that the player owns, in the order in which they came.</summary>
[FullName("KAVRO.Modules.Fridge.SettingsFridge")]
public sealed class SettingsFridge : SettingsBase
{
    /// <summary>Where an older game kept them: names, and a list of counts beside it.</summary>
    const string OlderNames = "fridge bought itemsShown sku";
    const string OlderCounts = "fridge bought itemsShown count";

    const int MostOfOneFood = 9999;

    public enum Key { FOOD_ELEMENT, IfFirstLaunch }

    protected override void InitializeInherit()
    {
        TakeOlderFoods();
        if (!GetPref(Key.IfFirstLaunch, true))
            return;
        SetPref(Key.IfFirstLaunch, false);
        AddFood(TFood.Apple, 1);
    }

    protected override void ResetInherit()
    {
        // Counts are read as 9999 at most, so taking away that many leaves no apple. Without the
        // flag, the next setup gives the first one again.
        RemoveFood(TFood.Apple, MostOfOneFood);
        Delete(Key.IfFirstLaunch);
    }

    void TakeOlderFoods()
    {
        var prefs = PrefsObject.GetInstance();
        if (!prefs.IfHas(OlderNames, false))
            return;
        var names = prefs.GetArray<string>(OlderNames, false);
        var counts = prefs.GetArray<int>(OlderCounts, false);
        // Names and counts belong together by position, and Zip stops at the shorter list. Unknown
        // names are skipped. The old keys are deleted afterwards, or the foods would be added
        // again at each setup.
        foreach (var (name, count) in names.Zip(counts))
            if (Food(name) is { } food)
                AddFood(food, count);
        prefs.Delete(OlderNames, false);
        prefs.Delete(OlderCounts, false);
    }

    /// <summary>
    /// Missing or unreadable data gives an empty stock. Entries with an unknown food or a count
    /// below 1 are left out, a food listed twice keeps its first count, and 2.7 becomes 2.
    /// </summary>
    public OrderedDictionary<TFood, int> GetFoodAll()
    {
        var stock = new OrderedDictionary<TFood, int>();
        if (Json.TryParse(GetPref(Key.FOOD_ELEMENT, ""))?.GetJsonObject() is { Kind: JsonKind.Array } foods)
            foreach (var entry in foods.Elements)
                if (Food(entry["tFood"]?.Text) is { } food && entry["count"] is { Kind: JsonKind.Number, Number: >= 1 } count)
                    stock.TryAdd(food, (int)Math.Min(count.Number, MostOfOneFood));
        return stock;
    }

    public int GetFoodCount(TFood food) => GetFoodAll().TryGetValue(food, out var count) ? count : 0;

    public void AddFood(TFood food, int count)
    {
        var stock = GetFoodAll();
        // A food already owned keeps its place, a new one goes to the end. The limit applies only
        // on reading: 9999 and 1 more are stored as 10000 but read as 9999.
        stock[food] = (stock.TryGetValue(food, out var had) ? had : 0) + count;
        Store(stock);
    }

    /// <summary>What runs out leaves the list.</summary>
    public void RemoveFood(TFood food, int count)
    {
        var stock = GetFoodAll();
        if (stock.TryGetValue(food, out var had))
            stock[food] = had - count;
        // Taking 3 from 2 gives -1, which is dropped here just like 0.
        Store(stock.Where(entry => entry.Value > 0));
    }

    void Store(IEnumerable<KeyValuePair<TFood, int>> stock) =>
        SetPref(Key.FOOD_ELEMENT, JsonNode.Of(stock.Select(entry =>
        {
            // GetFoodAll reads these same two field names; change them only together, or saved
            // foods are lost.
            var node = JsonNode.Object();
            (node["tFood"], node["count"]) = (JsonNode.Of(entry.Key), JsonNode.Of(entry.Value));
            return node;
        })).ToString());

    static TFood? Food(string? name) =>
        KAVRO_Helper.ParseEnum(name, TFood.None) is var food and not TFood.None ? food : null;
}
