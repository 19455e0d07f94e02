namespace KAVRO.Pet;

/// <summary>
/// Foods and drinks. Their names are stored, so they keep their spelling. Each is drawn in the workshop's Foods, and lies in
/// a department of the fridge.
/// </summary>
public enum TFood
{
    None,
    Lemonade, Shake, HotChocolate, Milk, OrangeJuice, Yogurt,
    Cake, Chocolate, Donuts, Icecream, Lollipop, Porridge,
    Apple, Banana, Orange, Pineapple, Strawberry, Watermelon,
    Chicken, Chips, FrenchFries, Hamburger, Hotdog, Pizza,
    Brocade, Carrot, Cocumber, Corn, Onion, Tomato,
}
