/*
 * Lists the looks of the bedroom's five elements with their prices, levels, models and poses. The
 * base class reads the rows through Elements and knows the room by Target; nothing here runs by
 * itself except the PetAtUse functions, which are called with the look on show and answer with the
 * pet's pose. Bed and wardrobe have such a function and a camera for use, while wallpaper, carpet
 * and curtains have just a View.
 */
namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationBedroom")]
public sealed class SettingsCustomizationBedroom : SettingsCustomizationBase
{
    /// <summary>
    /// The enums repeat names from the other rooms but are types of their own: Carpet1 here is not
    /// equal to the bathroom's Carpet1, though both are 0 underneath.
    /// </summary>
    public enum TWallpaper { Wallpaper1, Wallpaper2, Wallpaper3, Wallpaper4, Wallpaper5 }
    public enum TCarpet { Carpet1, Carpet2, Carpet3, Carpet4, Carpet5, CarpetFruit1, CarpetSea1 }
    /// <summary>
    /// Each member has its row in the table below. One added here without a row would have no
    /// price, level or model.
    /// </summary>
    public enum TCurtains { Curtains1, Curtains2, Curtains3, Curtains4, Curtains5, CurtainsFruit1, CurtainsSea1 }
    public enum TBed { Bed1, Bed2, Bed3, Bed4, Bed5, BedFruit1, BedSea1 }
    public enum TWardrobe { Wardrobe1, Wardrobe2, Wardrobe3, Wardrobe4, Wardrobe5, WardrobeFruit1, WardrobeSea1 }

    /// <summary>
    /// Other rooms use the same TCustomizationElement values for their carpets and wallpapers, so
    /// an element says which one is meant only together with this.
    /// </summary>
    internal override TCustomization Target => TCustomization.Bedroom;

    /// <summary>
    /// Hands out the one static array and not a copy, so its readers share the same rows.
    /// </summary>
    protected override Element[] Elements => elements;

    /// <summary>
    /// Within an element, the fifth look and the Fruit and Sea looks share one level: 5 for the
    /// carpet, 7 for the curtains, 11 for the bed and 9 for the wardrobe, so the order of the
    /// elements is not that of the levels. The beds differ in shape and place, and the pet's pose
    /// has to follow: it is at z 0 for BedFruit1, 0.4679676 for BedSea1 and 2.967861 for the rest.
    /// Moving a bed's Pose therefore calls for a look at PetAtUse too. The wardrobe's pose is the
    /// same whatever look is shown.
    /// </summary>
    static readonly Element[] elements =
    [
        new(TCustomizationElement.Wallpaper,
        [
            new(TWallpaper.Wallpaper1, 0),
            new(TWallpaper.Wallpaper2, 40),
            new(TWallpaper.Wallpaper3, 60, ForAdvert: false),
            new(TWallpaper.Wallpaper4, 80),
            new(TWallpaper.Wallpaper5, 100),
        ]) { View = new(-21.00585f, 10.08f, -33.86366f, 0, 0, 0) },
        Piece(TCustomizationElement.Carpet, new(-23.0602f, 0.5696558f, 1.841887f, 0, -180, 0),
        [
            new(TCarpet.Carpet1, 0),
            new(TCarpet.Carpet2, 40, ForAdvert: false),
            new(TCarpet.Carpet3, 60),
            new(TCarpet.Carpet4, 80, ForAdvert: false),
            new(TCarpet.Carpet5, 100, Level: 5),
            new(TCarpet.CarpetFruit1, 120, Level: 5, Model: "CarpetFruit", Pose: new(-23.1f, 0.6f, 1.8f, 0, -180, 0)),
            new(TCarpet.CarpetSea1, 150, Level: 5, ForAdvert: false, Model: "CarpetSea",
                Pose: new(-23.12966f, 1.015462f, 0.09184504f, 0, -180, 0)),
        ]) with { View = new(-23.8602f, 16.76966f, -12.65811f, 43.5f, 7.900001f, 0) },
        Piece(TCustomizationElement.Curtains, new(-21.93727f, 7.531243f, 9.944717f, 0, 180, 0),
        [
            new(TCurtains.Curtains1, 0),
            new(TCurtains.Curtains2, 40, ForAdvert: false),
            new(TCurtains.Curtains3, 60),
            new(TCurtains.Curtains4, 80, ForAdvert: false),
            new(TCurtains.Curtains5, 100, Level: 7, ForAdvert: false),
            new(TCurtains.CurtainsFruit1, 120, Level: 7, Model: "CurtainsFruit",
                Pose: new(-20.81382f, 13.54f, 9.815245f, 0, 180, 0)),
            new(TCurtains.CurtainsSea1, 150, Level: 7, Model: "CurtainsSea",
                Pose: new(-22.04382f, 13.24f, 9.245245f, 0, 180, 0)),
        ]) with { View = new(-29.93727f, 9.931243f, -6.055283f, -2.700043f, 25, 0) },
        Piece(TCustomizationElement.Bed, new(-26.12463f, 0.62f, 2.245247f, 0, 174.9f, 0),
        [
            new(TBed.Bed1, 0),
            new(TBed.Bed2, 40),
            new(TBed.Bed3, 60, ForAdvert: false),
            new(TBed.Bed4, 80),
            new(TBed.Bed5, 100, Level: 11, ForAdvert: false),
            new(TBed.BedFruit1, 120, Level: 11, ForAdvert: false, Model: "BedFruit",
                Pose: new(-26.31382f, 1.67f, 1.605245f, 0, -180, 0)),
            new(TBed.BedSea1, 150, Level: 11, Model: "BedSea", Pose: new(-26.91382f, 1.13f, 0.6852447f, 0, -180, 0)),
        ]) with
        {
            View = new(-20.54037f, 14.12f, -15.32792f, 25, -19.10001f, 0),
            CameraAtUse = new(-11.43835f, 8.398f, -11.40722f, 0, -46.50006f, 0),
            PetAtUse = shown => shown switch
            {
                TBed.BedFruit1 => new(-19.78f, 1.07f, 0, 0, -94.23001f, 0),
                TBed.BedSea1 => new(-20.91382f, 1.07f, 0.4679676f, 0, -94.23001f, 0),
                _ => new(-20.16528f, 1.07f, 2.967861f, 0, -94.23004f, 0),
            },
        },
        Piece(TCustomizationElement.Wardrobe, new(-14.9704f, 1.359202f, 6.645298f, 0, 180, 0),
        [
            new(TWardrobe.Wardrobe1, 0),
            new(TWardrobe.Wardrobe2, 40),
            new(TWardrobe.Wardrobe3, 60),
            new(TWardrobe.Wardrobe4, 80, ForAdvert: false),
            new(TWardrobe.Wardrobe5, 100, Level: 9),
            new(TWardrobe.WardrobeFruit1, 120, Level: 9, Model: "WardrobeFruit",
                Pose: new(-14.91382f, 1.36f, 7.825245f, 0, 180, 0)),
            new(TWardrobe.WardrobeSea1, 150, Level: 9, ForAdvert: false, Model: "WardrobeSea",
                Pose: new(-14.91382f, 1.36f, 8.475245f, 0, -150, 0)),
        ]) with
        {
            View = new(-23.97039f, 7.359202f, -8.354703f, 0, 30, 0),
            CameraAtUse = new(-19.1204f, 10.6492f, -1.984702f, 13.3f, 25.10001f, 0),
            PetAtUse = _ => new(-20.90944f, 0.6568155f, -9.16952f, 0, -180, 0),
        },
    ];
}
