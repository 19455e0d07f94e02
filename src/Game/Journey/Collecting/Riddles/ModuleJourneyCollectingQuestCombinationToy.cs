/*
 * Dresses a toy in one accessory and one weapon, and asks for the button whose toy has the same
 * pair. The outfits are pairs of indices into the template's two arrays: the panel gets the
 * sprites of the chosen pair, while each button gets its own copy of the template, dressed by
 * index. The base class destroys those copies when the riddle is hidden.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which toy wears and holds the same?</summary>
public sealed class ModuleJourneyCollectingQuestCombinationToy : ModuleJourneyCollectingQuestWithGroups
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var template = Different.GetControllerToyCombination();
        (int Accessory, int Weapon)[] outfits =
        [
            .. from accessory in Enumerable.Range(0, template.GetAccessoryArray().Length)
               from weapon in Enumerable.Range(0, template.GetWeaponArray().Length)
               select (accessory, weapon),
        ];
        // With 2 accessories and 3 weapons there would be 6 outfits to draw from.
        var worn = Chance.Of(outfits);
        Show<ComponentPanelQuestCombinationToy>().Activate(
            template.GetToySprite(), template.GetAccessorySprite(worn.Accessory), template.GetWeaponSprite(worn.Weapon));
        // Tuples are compared by their values, so only the worn pair itself is ruled out. A wrong
        // toy may still share the accessory or the weapon, and both have to be looked at.
        Offer(worn, outfits, (button, outfit) => CopyOnto(button, template).ApplyImages(outfit.Accessory, outfit.Weapon));
    }
}

public sealed class ComponentPanelQuestCombinationToy : ComponentPanelQuestBase
{
    readonly UiImage toyImage = new();
    readonly UiImage accessoryImage = new();
    readonly UiImage weaponImage = new();

    protected override SceneNode[] Looks() => [ControllerToyCombination.Figure(toyImage, accessoryImage, weaponImage, 1.3f)];

    public void Activate(Sprite toy, Sprite accessory, Sprite weapons)
    {
        toyImage.Sprite = toy;
        accessoryImage.Sprite = accessory;
        weaponImage.Sprite = weapons;
    }
}
