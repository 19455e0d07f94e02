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
    public string[] GetSpriteNamesList(TSticker tSticker) =>
        tSticker == TSticker.NONE ? [] : [$"{tSticker}".Replace("STICKER_", "Sticker")];

    public Sprite[] GetSprites(TSticker tSticker) =>
        Array.ConvertAll(GetSpriteNamesList(tSticker), name => Workshop.Stickers.All[name]);
}
