/*
 * Hangs a chosen look on a dog's figure: skin and suit fill two material slots of the body, both
 * eyes share one material, and a head item goes onto a bone.
 */
namespace KAVRO.Customization;

public static class DogClothes
{
    /// <summary>Puts on one thing that the player chose, as <see cref="ICustomizablePlayer"/> says.</summary>
    public static void Wear(this DogFigure figure, TCustomizationElement tElement, Material? material, SceneNode? item)
    {
        // Without a material, skin, suit and eyes match no case and stay as they were.
        switch (tElement)
        {
            case TCustomizationElement.Skin when material != null:
                figure.Body.Materials[0] = material;
                break;
            case TCustomizationElement.Suit when material != null:
                figure.Body.Materials[1] = material;
                break;
            case TCustomizationElement.Eyes when material != null:
                figure.LeftEye.Materials = figure.RightEye.Materials = [material];
                break;
            case TCustomizationElement.Head:
                item?.SetParent(figure.Bone("head"), keepWorld: false);
                break;
        }
    }
}
