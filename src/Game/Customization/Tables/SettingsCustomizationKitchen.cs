/*
 * Lists the looks of the kitchen's five elements with their prices, levels, models and poses, and
 * adds a rule for starting over. The base class reads the rows through Elements and finds the room
 * by Target. Fridge and table send the pet to one shared seat and differ in the camera that
 * watches it. On a reset ResetInherit clears what is stored for the table, both its looks and the
 * choice among them, and leaves the other four elements alone.
 */
namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationKitchen")]
public sealed class SettingsCustomizationKitchen : SettingsCustomizationBase
{
    /// <summary>
    /// Five looks and no more, as in the other rooms that have wallpaper.
    /// </summary>
    public enum TWallpaper { Wallpaper1, Wallpaper2, Wallpaper3, Wallpaper4, Wallpaper5 }
    public enum TCarpet { Carpet1, Carpet2, Carpet3, Carpet4, Carpet5, CarpetFruit1, CarpetSea1 }
    /// <summary>
    /// The names are what is stored, so new looks can be added, but a renamed one is no longer
    /// found under its old name.
    /// </summary>
    public enum TCurtains { Curtains1, Curtains2, Curtains3, Curtains4, Curtains5, CurtainsFruit1, CurtainsSea1 }
    public enum TFridge { Fridge1, Fridge2, Fridge3, Fridge4, Fridge5, FridgeFruit1, FridgeSea1 }
    /// <summary>
    /// ResetInherit walks through this enum, so a member added here takes part in the reset.
    /// </summary>
    public enum TTable { Table1, Table2, Table3, Table4, Table5, TableFruit1, TableSea1 }

    internal override TCustomization Target => TCustomization.Kitchen;

    /// <summary>
    /// The array is built once, when the class is initialised, and is the same at each call.
    /// </summary>
    protected override Element[] Elements => elements;

    /// <summary>At the table; who goes to the fridge sits down first.</summary>
    static readonly Pose seat = new(-0.1335955f, 2.896192f, 2.774169f, 0, -180, 0);

    /// <summary>
    /// The fifth look and the Fruit and Sea looks of an element open at one level: 6 for the
    /// carpet, 8 for the curtains, 10 for the fridge, 12 for the table. Both PetAtUse functions
    /// return seat whatever look is shown, so a table that is moved or reshaped has to fit the seat
    /// as it is. They read the field when called and not while the array is built. The fridge's own
    /// pose is slightly tilted, 4.505804 and 0.5758885 about two axes, while its Fruit and Sea
    /// models stand straight.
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
        ]) { View = new(0, 10.08566f, -33.9259f, 0, 0, 0) },
        Piece(TCustomizationElement.Carpet, new(-0.3795519f, 0.64f, 1.903325f, 0, -180, 0),
        [
            new(TCarpet.Carpet1, 0),
            new(TCarpet.Carpet2, 40),
            new(TCarpet.Carpet3, 60),
            new(TCarpet.Carpet4, 80, ForAdvert: false),
            new(TCarpet.Carpet5, 100, Level: 6),
            new(TCarpet.CarpetFruit1, 120, Level: 6, ForAdvert: false, Model: "CarpetFruit",
                Pose: new(0.1580358f, 1.211974f, -0.1151505f, 0, -180, 0)),
            new(TCarpet.CarpetSea1, 150, Level: 6, Model: "CarpetSea",
                Pose: new(0.1580358f, 0.8664863f, 2.314819f, 0, -180, 0)),
        ]) with { View = new(-10.47955f, 16.34f, -10.29667f, 41.86001f, 41.30001f, 0) },
        Piece(TCustomizationElement.Curtains, new(-0.263782f, 10.85915f, 8.662827f, 0, -180, 0),
        [
            new(TCurtains.Curtains1, 0),
            new(TCurtains.Curtains2, 40, ForAdvert: false),
            new(TCurtains.Curtains3, 60),
            new(TCurtains.Curtains4, 80),
            new(TCurtains.Curtains5, 100, Level: 8, ForAdvert: false),
            new(TCurtains.CurtainsFruit1, 120, Level: 8, Model: "CurtainsFruit",
                Pose: new(-0.263782f, 16.54f, 8.496227f, 0, -180, 0)),
            new(TCurtains.CurtainsSea1, 150, Level: 8, ForAdvert: false, Model: "CurtainsSea",
                Pose: new(-0.4150429f, 16.6f, 8.796227f, 0, -180, 0)),
        ]) with { View = new(8.536216f, 9.85915f, -12.43717f, 0, -20.60004f, 0) },
        Piece(TCustomizationElement.Fridge, new(-5.834639f, 1.016646f, 5.298897f, 4.505804f, -172.7088f, 0.5758885f),
        [
            new(TFridge.Fridge1, 0),
            new(TFridge.Fridge2, 40, ForAdvert: false),
            new(TFridge.Fridge3, 60),
            new(TFridge.Fridge4, 80),
            new(TFridge.Fridge5, 100, Level: 10),
            new(TFridge.FridgeFruit1, 120, Level: 10, ForAdvert: false, Model: "FridgeFruit",
                Pose: new(-5.915043f, 1.85f, 4.656227f, 0, 142.3f, 0)),
            new(TFridge.FridgeSea1, 150, Level: 10, Model: "FridgeSea",
                Pose: new(-5.615043f, 0.9956036f, 3.196227f, 0, 170, 0)),
        ]) with
        {
            View = new(-1.158147f, 9.650799f, -10.14328f, 8.6531f, -16.31546f, 0),
            CameraAtUse = new(-3.178816f, 8.001149f, -2.118537f, 11.01151f, -23.21124f, 1.853357f),
            PetAtUse = _ => seat,
        },
        Piece(TCustomizationElement.Table, new(-0.4845958f, 1.086192f, -1.274831f, 0, -180, 0),
        [
            new(TTable.Table1, 0),
            new(TTable.Table2, 40),
            new(TTable.Table3, 60, ForAdvert: false),
            new(TTable.Table4, 80),
            new(TTable.Table5, 100, Level: 12, ForAdvert: false),
            new(TTable.TableFruit1, 120, Level: 12, Model: "TableFruit",
                Pose: new(-0.2150426f, 0.54f, -2.103773f, 0, -180, 0)),
            new(TTable.TableSea1, 150, Level: 12, ForAdvert: false, Model: "TableSea",
                Pose: new(-1.015043f, 0.68f, -1.402203f, 0, -180, 0)),
        ]) with
        {
            View = new(-0.4845972f, 11.08619f, -18.27483f, 17, 0, 0),
            CameraAtUse = new(-0.4845963f, 7.216192f, -8.804831f, 0, 0, 0),
            PetAtUse = _ => seat,
        },
    ];

    /// <summary>The table alone begins anew.</summary>
    protected override void ResetInherit()
    {
        // Takes the looks from the enum itself and not from a list, so a new table needs no change
        // here. The type argument also keeps the other elements' looks out of it.
        foreach (var table in GetAllKeys<TTable>())
            Delete(table);
        // The choice is stored apart from the looks. Without this line the table chosen before
        // would stay chosen after its own entry had been cleared.
        Delete(TCustomizationElement.Table);
    }
}
