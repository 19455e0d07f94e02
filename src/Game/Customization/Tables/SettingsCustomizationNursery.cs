/*
 * Lists the nursery's only element, the wallpaper, with five looks at prices from 0 to 100. The
 * base class reads the row through Elements and knows the room by Target.
 */
namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationNursery")]
public sealed class SettingsCustomizationNursery : SettingsCustomizationBase
{
    public enum TWallpaper { Wallpaper1, Wallpaper2, Wallpaper3, Wallpaper4, Wallpaper5 }

    internal override TCustomization Target => TCustomization.Nursery;

    protected override Element[] Elements => elements;

    /// <summary>
    /// No row names a level, model or pose; View is the single pose, and nothing is set for use by
    /// the pet.
    /// </summary>
    static readonly Element[] elements =
    [
        new(TCustomizationElement.Wallpaper,
        [
            new(TWallpaper.Wallpaper1, 0),
            new(TWallpaper.Wallpaper2, 40),
            new(TWallpaper.Wallpaper3, 60, ForAdvert: false),
            new(TWallpaper.Wallpaper4, 80),
            new(TWallpaper.Wallpaper5, 100, ForAdvert: false),
        ]) { View = new(69.02454f, 10, -33.65779f, 0, 0, 0) },
    ];
}
