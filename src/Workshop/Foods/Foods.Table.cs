namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>How a food is served: the height at which it begins above the lower edge of its picture, and what falls when it is eaten.</summary>
    /// <param name="Drink">Drops instead of crumbs.</param>
    /// <param name="Lean">Degrees by which it is laid down on its plate, if it can't stand.</param>
    public readonly record struct Serving(float Foot, Colour Crumbs, bool Drink = false, float Lean = 0)
    {
        /// <summary>On a shelf nothing is laid down, and what can't stand is about as tall as its picture.</summary>
        public float UprightFoot => Lean == 0 ? Foot : 12;
    }

    static readonly Dictionary<string, Serving> servings = new()
    {
        ["Lemonade"] = new(6, Colour.Hex("FFE46B"), true),
        ["Shake"] = new(1, Colour.Hex("FFB3C8"), true),
        ["HotChocolate"] = new(12, Colour.Hex("8A5638"), true),
        ["Milk"] = new(5, Colour.White, true),
        ["OrangeJuice"] = new(10, Colour.Hex("FF9E32"), true),
        ["Yogurt"] = new(8, Colour.Hex("FFD3DE"), true),
        ["Cake"] = new(6, Colour.Hex("F9C273")),
        ["Chocolate"] = new(14, Colour.Hex("7C4A30"), Lean: 14),
        ["Donuts"] = new(6, Colour.Hex("F59BB8")),
        ["Icecream"] = new(36, Colour.Hex("EDB06A"), Lean: 62),
        ["Lollipop"] = new(46, Colour.Hex("F59BB8"), Lean: -64),
        ["Porridge"] = new(14, Colour.Hex("F6E2B8")),
        ["Apple"] = new(10, Colour.Hex("FFF0C4")),
        ["Banana"] = new(17, Colour.Hex("FFEBA0")),
        ["Orange"] = new(12, Colour.Hex("FFB347")),
        ["Pineapple"] = new(4, Colour.Hex("FFD95E")),
        ["Strawberry"] = new(42, Colour.Hex("F0665A"), Lean: -52),
        ["Watermelon"] = new(46, Colour.Hex("F0665A")),
        ["Chicken"] = new(48, Colour.Hex("DB8B3C"), Lean: 36),
        ["Chips"] = new(5, Colour.Hex("FFD95E")),
        ["FrenchFries"] = new(1, Colour.Hex("FFD95E")),
        ["Hamburger"] = new(12, Colour.Hex("E3A04E")),
        ["Hotdog"] = new(46, Colour.Hex("E3A04E")),
        ["Pizza"] = new(45, Colour.Hex("F7B94A"), Lean: -62),
        ["Brocade"] = new(24, Colour.Hex("78B84C"), Lean: 50),
        ["Carrot"] = new(68, Colour.Hex("F5913A"), Lean: -38),
        ["Cocumber"] = new(12, Colour.Hex("C6E5A0")),
        ["Corn"] = new(2, Colour.Hex("FFD95E")),
        ["Onion"] = new(3, Colour.Hex("F2DDB4")),
        ["Tomato"] = new(28, Colour.Hex("E8594B")),
    };

    /// <summary>Of a picture that isn't a food: nothing that needs care.</summary>
    public static Serving Serve(Sprite? food) => servings.GetValueOrDefault(food?.Name["Food".Length..] ?? "", new(0, Colour.White));
}
