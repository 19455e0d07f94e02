namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationBedroom")]
public sealed class SettingsCustomizationBedroom : SettingsCustomizationBase
{
    public enum TWallpaper { Wallpaper1, Wallpaper2, Wallpaper3, Wallpaper4, Wallpaper5 }
    public enum TCarpet { Carpet1, Carpet2, Carpet3, Carpet4, Carpet5, CarpetFruit1, CarpetSea1 }
    public enum TCurtains { Curtains1, Curtains2, Curtains3, Curtains4, Curtains5, CurtainsFruit1, CurtainsSea1 }
    public enum TBed { Bed1, Bed2, Bed3, Bed4, Bed5, BedFruit1, BedSea1 }
    public enum TWardrobe { Wardrobe1, Wardrobe2, Wardrobe3, Wardrobe4, Wardrobe5, WardrobeFruit1, WardrobeSea1 }

    internal override TCustomization Target => TCustomization.Bedroom;

    protected override Element[] Elements => elements;

    static readonly Element[] elements =
    [
        Paper<TWallpaper>("12-45", new(-21.00585f, 10.08f, -33.86366f, 0, 0, 0)),
        Piece<TCarpet>(TCustomizationElement.Carpet, 5, "1-3-5F-",
            new(-23.0602f, 0.5696558f, 1.841887f, 0, -180, 0),
            new(-23.1f, 0.6f, 1.8f, 0, -180, 0),
            new(-23.12966f, 1.015462f, 0.09184504f, 0, -180, 0),
            new(-23.8602f, 16.76966f, -12.65811f, 43.5f, 7.900001f, 0)),
        Piece<TCurtains>(TCustomizationElement.Curtains, 7, "1-3--FS",
            new(-21.93727f, 7.531243f, 9.944717f, 0, 180, 0),
            new(-20.81382f, 13.54f, 9.815245f, 0, 180, 0),
            new(-22.04382f, 13.24f, 9.245245f, 0, 180, 0),
            new(-29.93727f, 9.931243f, -6.055283f, -2.700043f, 25, 0)),
        Piece<TBed>(TCustomizationElement.Bed, 11, "12-4--S",
            new(-26.12463f, 0.62f, 2.245247f, 0, 174.9f, 0),
            new(-26.31382f, 1.67f, 1.605245f, 0, -180, 0),
            new(-26.91382f, 1.13f, 0.6852447f, 0, -180, 0),
            new(-20.54037f, 14.12f, -15.32792f, 25, -19.10001f, 0)) with
        {
            CameraAtUse = new(-11.43835f, 8.398f, -11.40722f, 0, -46.50006f, 0),
            PetAtUse = shown => shown switch
            {
                TBed.BedFruit1 => new(-19.78f, 1.07f, 0, 0, -94.23001f, 0),
                TBed.BedSea1 => new(-20.91382f, 1.07f, 0.4679676f, 0, -94.23001f, 0),
                _ => new(-20.16528f, 1.07f, 2.967861f, 0, -94.23004f, 0),
            },
        },
        Piece<TWardrobe>(TCustomizationElement.Wardrobe, 9, "123-5F-",
            new(-14.9704f, 1.359202f, 6.645298f, 0, 180, 0),
            new(-14.91382f, 1.36f, 7.825245f, 0, 180, 0),
            new(-14.91382f, 1.36f, 8.475245f, 0, -150, 0),
            new(-23.97039f, 7.359202f, -8.354703f, 0, 30, 0)) with
        {
            CameraAtUse = new(-19.1204f, 10.6492f, -1.984702f, 13.3f, 25.10001f, 0),
            PetAtUse = _ => new(-20.90944f, 0.6568155f, -9.16952f, 0, -180, 0),
        },
    ];
}
