namespace KAVRO.Customization;

/// <summary>
/// A pet that can wear what the player chose: skin and suit on its body, eyes on both eyes, and a hat, which is given as
/// an object to hang on its head.
/// </summary>
public interface ICustomizablePlayer
{
    void ApplyCustomization(TCustomizationElement tElement, Material? material, SceneNode? item);
}
