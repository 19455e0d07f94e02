namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>How a food is served: the height at which it begins above the lower edge of its picture, and what falls when it is eaten.</summary>
    /// <param name="Drink">Drops instead of crumbs.</param>
    public readonly record struct Serving(float Foot, Colour Crumbs, bool Drink = false);

    static readonly Dictionary<string, Serving> servings = new()
    {
        ["Lemonade"] = new(6, Colour.Hex("FFE46B"), true), ["Shake"] = new(1, Colour.Hex("FFB3C8"), true),
        ["HotChocolate"] = new(12, Colour.Hex("8A5638"), true), ["Milk"] = new(5, Colour.White, true),
        ["OrangeJuice"] = new(10, Colour.Hex("FF9E32"), true), ["Yogurt"] = new(8, Colour.Hex("FFD3DE"), true),
        ["Cake"] = new(6, Colour.Hex("F9C273")), ["Chocolate"] = new(6, Colour.Hex("7C4A30")), ["Donuts"] = new(6, Colour.Hex("F59BB8")),
        ["Icecream"] = new(9, Colour.Hex("EDB06A")), ["Lollipop"] = new(2, Colour.Hex("F59BB8")), ["Porridge"] = new(14, Colour.Hex("F6E2B8")),
        ["Apple"] = new(10, Colour.Hex("FFF0C4")), ["Banana"] = new(17, Colour.Hex("FFEBA0")), ["Orange"] = new(12, Colour.Hex("FFB347")),
        ["Pineapple"] = new(4, Colour.Hex("FFD95E")), ["Strawberry"] = new(17, Colour.Hex("F0665A")), ["Watermelon"] = new(46, Colour.Hex("F0665A")),
        ["Chicken"] = new(3, Colour.Hex("DB8B3C")), ["Chips"] = new(5, Colour.Hex("FFD95E")), ["FrenchFries"] = new(1, Colour.Hex("FFD95E")),
        ["Hamburger"] = new(12, Colour.Hex("E3A04E")), ["Hotdog"] = new(46, Colour.Hex("E3A04E")), ["Pizza"] = new(15, Colour.Hex("F7B94A")),
        ["Brocade"] = new(3, Colour.Hex("78B84C")), ["Carrot"] = new(20, Colour.Hex("F5913A")), ["Cocumber"] = new(12, Colour.Hex("C6E5A0")),
        ["Corn"] = new(2, Colour.Hex("FFD95E")), ["Onion"] = new(3, Colour.Hex("F2DDB4")), ["Tomato"] = new(22, Colour.Hex("E8594B")),
    };

    /// <summary>Of a picture that isn't a food: nothing that needs care.</summary>
    public static Serving Serve(Sprite? food) => servings.GetValueOrDefault(food?.Name["Food".Length..] ?? "", new(0, Colour.White));
}
