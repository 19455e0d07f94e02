namespace KAVRO.Customization;

/// <summary>The pictures of the stickers, and what shows them in the rooms.</summary>
[FullName("KAVRO.Home.ModuleCustomizationSelectSticker.RepositorySelectSticker")]
public sealed class RepositorySelectSticker : RepositoryBase
{
    readonly ControllerCustomizationSticker controllerCustomizationSticker =
        Template.Of(ControllerCustomizationSticker.Build);

    readonly ControllerCustomizationSelectSticker controllerCustomizationSelectSticker =
        Template.Of(ControllerCustomizationSelectSticker.Build);

    public ControllerCustomizationSelectSticker GetControllerCustomizationSelectSticker() => controllerCustomizationSelectSticker;
    public ControllerCustomizationSticker GetControllerCustomizationSticker() => controllerCustomizationSticker;

    /// <summary>One frame: it shines by its colours.</summary>
    public string[] GetSpriteNamesList(TSticker tSticker) =>
        tSticker == TSticker.NONE ? [] : [NameOf(tSticker)];

    public Sprite[] GetSprites(TSticker tSticker) =>
        Array.ConvertAll(GetSpriteNamesList(tSticker), name => Workshop.Stickers.All[name].CutOut);

    /// <summary>What lies on that frame in colours of its own.</summary>
    public static Sprite? GetFace(TSticker tSticker) => tSticker == TSticker.NONE ? null : Workshop.Stickers.All[NameOf(tSticker)].Face;

    static string NameOf(TSticker tSticker) => $"{tSticker}".Replace("STICKER_", "Sticker");
}
