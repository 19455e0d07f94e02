/*
 * Lists what the bathroom can be furnished with: five elements, each with its looks, their prices
 * and levels, and the poses for model, camera and pet. The class is a table and little else.
 * Target says which room the rows belong to, Elements hands the static array to the base class,
 * and the work on both is done there. Unlike the kitchen, this room adds nothing of its own to a
 * reset.
 */
namespace KAVRO.Customization;

/// <summary>
/// The name is plain text and differs from the namespace declared above, so moving or renaming the
/// class leaves it as it is.
/// </summary>
[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationBathroom")]
public sealed class SettingsCustomizationBathroom : SettingsCustomizationBase
{
    /// <summary>
    /// Wallpaper comes without a Fruit or Sea look, and its rows name neither Model nor Pose.
    /// </summary>
    public enum TWallpaper { Wallpaper1, Wallpaper2, Wallpaper3, Wallpaper4, Wallpaper5 }
    /// <summary>
    /// A look is stored by its name, so renaming a member cuts it off from what is already saved.
    /// The model's name is another one: CarpetFruit1 goes with the model CarpetFruit, which is why
    /// the row spells it out.
    /// </summary>
    public enum TCarpet { Carpet1, Carpet2, Carpet3, Carpet4, Carpet5, CarpetFruit1, CarpetSea1 }
    /// <summary>
    /// Mirror1 and Carpet1 are both 0 underneath, and the enum type alone tells them apart, so a
    /// look has to travel as an Enum and not as a number.
    /// </summary>
    public enum TMirror { Mirror1, Mirror2, Mirror3, Mirror4, Mirror5, MirrorFruit1, MirrorSea1 }
    public enum TShower { Shower1, Shower2, Shower3, Shower4, Shower5, ShowerFruit1, ShowerSea1 }
    public enum TToilet { Toilet1, Toilet2, Toilet3, Toilet4, Toilet5, ToiletFruit1, ToiletSea1 }

    internal override TCustomization Target => TCustomization.Bathroom;

    protected override Element[] Elements => elements;

    /// <summary>
    /// A pose is a place in its first three numbers and a turn in the last three. The one given to
    /// Piece is the element's own; Fruit and Sea rows bring another along with their model.
    /// PetAtUse is a function because the place can depend on the look shown: ToiletFruit1 puts the
    /// pet at z 1.235, ToiletSea1 at 2.052547, any other toilet at 3.512968. Mirror and shower
    /// ignore the look but ask ByEdition on each call, so the pet stands before the mirror at x
    /// -44.61864 or -44.92.
    /// </summary>
    static readonly Element[] elements =
    [
        new(TCustomizationElement.Wallpaper,
        [
            new(TWallpaper.Wallpaper1, 0),
            new(TWallpaper.Wallpaper2, 40, ForAdvert: false),
            new(TWallpaper.Wallpaper3, 60),
            new(TWallpaper.Wallpaper4, 80),
            new(TWallpaper.Wallpaper5, 100, ForAdvert: false),
        ]) { View = new(-43, 10.01564f, -33.76452f, 0, 0, 0) },
        Piece(TCustomizationElement.Carpet, new(-44.04145f, 2.3389f, 0.3305008f, 0, -180, 0),
        [
            new(TCarpet.Carpet1, 0),
            new(TCarpet.Carpet2, 40, ForAdvert: false),
            new(TCarpet.Carpet3, 60),
            new(TCarpet.Carpet4, 80),
            new(TCarpet.Carpet5, 100, Level: 7, ForAdvert: false),
            new(TCarpet.CarpetFruit1, 120, Level: 7, Model: "CarpetFruit",
                Pose: new(-44.50021f, 0.7581422f, 0.2481775f, 0, -180, 0)),
            new(TCarpet.CarpetSea1, 150, Level: 7, Model: "CarpetSea",
                Pose: new(-44.49398f, 0.6805837f, 2.364166f, 0, -180, 0)),
        ]) with { View = new(-44.54145f, 8.698899f, -13.1695f, 20, 20, 0) },
        Piece(TCustomizationElement.Mirror, new(-42.21864f, 0.7725704f, 4.787755f, 0, -180, 0),
        [
            new(TMirror.Mirror1, 0),
            new(TMirror.Mirror2, 40),
            new(TMirror.Mirror3, 60, ForAdvert: false),
            new(TMirror.Mirror4, 80, ForAdvert: false),
            new(TMirror.Mirror5, 100, Level: 10),
            new(TMirror.MirrorFruit1, 120, Level: 10, Model: "MirrorFruit",
                Pose: new(-41.78398f, 5.510583f, 3.752547f, 0, -180, 0)),
            new(TMirror.MirrorSea1, 150, Level: 10, ForAdvert: false, Model: "MirrorSea",
                Pose: new(-42.21864f, -0.2468812f, 4.787755f, 0, -180, 0)),
        ]) with
        {
            View = new(-42.28864f, 7.58257f, -11.48225f, 14.08f, -0.1000061f, 0),
            CameraAtUse = new(-42.72915f, 5.847365f, -4.743829f, 0, 0, 0),
            PetAtUse = _ => ByEdition<Pose>(new(-44.61864f, 1.602571f, 1.107755f, 0, 79.41849f, 0), new(-44.92f, 1.602571f, 0.59f, 0, 79.41849f, 0)),
        },
        Piece(TCustomizationElement.Toilet, new(-48.6418f, 0.8751059f, 4.812968f, 0, -180, 0),
        [
            new(TToilet.Toilet1, 0),
            new(TToilet.Toilet2, 40),
            new(TToilet.Toilet3, 60),
            new(TToilet.Toilet4, 80, ForAdvert: false),
            new(TToilet.Toilet5, 100, Level: 13),
            new(TToilet.ToiletFruit1, 120, Level: 13, Model: "ToiletFruit",
                Pose: new(-48.64182f, 0.8751059f, 4.252547f, 0, -180, 0)),
            new(TToilet.ToiletSea1, 150, Level: 13, ForAdvert: false, Model: "ToiletSea",
                Pose: new(-48.64182f, 0.8751059f, 4.252547f, 0, -180, 0)),
        ]) with
        {
            View = new(-43.64182f, 8.875106f, -15.18703f, 7, -20, 0),
            CameraAtUse = new(-49.55183f, 5.375106f, -14.36703f, -3.950012f, 1.820007f, 0),
            PetAtUse = shown => shown switch
            {
                TToilet.ToiletFruit1 => new(-49.0673f, 3.656257f, 1.235f, 0, 360, 0),
                TToilet.ToiletSea1 => new(-49.17182f, 3.656257f, 2.052547f, 0, 360, 0),
                _ => new(-49.16751f, 3.656257f, 3.512968f, 0, 360, 0),
            },
        },
        Piece(TCustomizationElement.Shower, new(-36.60693f, 0.7720246f, 3.757731f, 0, 160, 0),
        [
            new(TShower.Shower1, 0),
            new(TShower.Shower2, 40),
            new(TShower.Shower3, 60, ForAdvert: false),
            new(TShower.Shower4, 80),
            new(TShower.Shower5, 100, Level: 16),
            new(TShower.ShowerFruit1, 120, Level: 16, ForAdvert: false, Model: "ShowerFruit",
                Pose: new(-36.4f, 0.7720246f, 3.6f, 0, 169, 0)),
            new(TShower.ShowerSea1, 150, Level: 16, Model: "ShowerSea",
                Pose: new(-36.60693f, 0.3205839f, 3.757731f, 0, 172, 0)),
        ]) with
        {
            View = new(-41.08411f, 8.612025f, -12.06433f, 9.790008f, 14.90001f, 0),
            CameraAtUse = new(-43.09669f, 5.392494f, -5.348197f, 1.93f, 36.27997f, 0),
            PetAtUse = _ => ByEdition<Pose>(new(-36.1f, 1.454814f, 3.8f, 0, 160.1f, 0), new(-36.63f, 1.454814f, 3.1f, 0, 160.1f, 0)),
        },
    ];
}
