/*
 * Shows a toy wearing a hat and holding a weapon, both chosen by index from the shared riddle
 * pictures. Build places the component's three images through Figure and returns the component,
 * not the rect it sits on. The hat and weapon have no sprite until ApplyImages sets them.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>A toy with a hat and a weapon, on an answer button.</summary>
public sealed class ControllerToyCombination : Component
{
    readonly UiImage toyImage = new(RiddlePictures.Toy);
    readonly UiImage accessoryImage = new();
    readonly UiImage weaponImage = new();

    public static ControllerToyCombination Build()
    {
        var group = new ControllerToyCombination();
        Figure(group.toyImage, group.accessoryImage, group.weaponImage, 0.95f).Add(group);
        return group;
    }

    /// <summary>
    /// The offsets fit the 172 wide toy: its top edge is at -22 + 86 = 64 and its right edge at -14
    /// + 86 = 72, so the hat and the weapon are centred about on those edges.
    /// </summary>
    public static UiRect Figure(UiImage toy, UiImage accessory, UiImage weapon, float scale)
    {
        var figure = new UiRect("DressedToy")
        {
            new UiRect(toy, -14, -22, 172, 172),
            new UiRect(accessory, -14, 66, 96, 96),
            new UiRect(weapon, 72, -4, 112, 112),
        };
        figure.LocalScale = new(scale);
        return figure;
    }

    public void ApplyImages(int indexAccessory, int indexWeapons)
    {
        accessoryImage.Sprite = GetAccessorySprite(indexAccessory);
        weaponImage.Sprite = GetWeaponSprite(indexWeapons);
    }

    public Sprite[] GetAccessoryArray() => RiddlePictures.Hats;
    public Sprite[] GetWeaponArray() => RiddlePictures.Weapons;
    public Sprite GetToySprite() => RiddlePictures.Toy;
    /// <summary>
    /// An index past the end gives the last picture instead of failing.
    /// </summary>
    public Sprite GetAccessorySprite(int index) => GetAccessoryArray().AtOrLast(index);
    public Sprite GetWeaponSprite(int index) => GetWeaponArray().AtOrLast(index);
}
