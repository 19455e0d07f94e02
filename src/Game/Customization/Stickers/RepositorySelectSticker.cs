namespace KAVRO.Customization;

/// <summary>The pictures of the stickers, and what shows them in the rooms.</summary>
[FullName("KAVRO.Home.ModuleCustomizationSelectSticker.RepositorySelectSticker")]
public sealed class RepositorySelectSticker : RepositoryBase
{
    readonly ControllerCustomizationSticker controllerCustomizationSticker = 
        Template.Of(() => ControllerAnimationSprite2D.InScene<ControllerCustomizationSticker>("Sticker"));

    readonly ControllerCustomizationSelectSticker controllerCustomizationSelectSticker =
        Template.Of(ControllerCustomizationSelectSticker.Build);

    public ControllerCustomizationSelectSticker GetControllerCustomizationSelectSticker() => controllerCustomizationSelectSticker;
    public ControllerCustomizationSticker GetControllerCustomizationSticker() => controllerCustomizationSticker;

    /// <summary>One frame: it shines by its colours.</summary>
    public Sprite[] GetSprites(TSticker tSticker) =>
        Workshop.Stickers.All.TryGetValue(tSticker.ToString().Replace("STICKER_", "Sticker"), out var picture) ? [picture] : [];
}
