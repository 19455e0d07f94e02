/*
 * Names the parts that looks are chosen for, pet and rooms together.
 */
namespace KAVRO.Customization;

public enum TCustomizationElement
{
    None,
    Eyes, Head, Skin, Suit,
    Wallpaper, Carpet, Curtains,
    Mirror, Shower, Toilet, Bed, Wardrobe, Fridge, Table, Bench, Fence,
}
