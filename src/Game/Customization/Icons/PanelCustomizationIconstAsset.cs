namespace KAVRO.Customization;

/// <summary>Pictures of elements or of items, each named as the enumeration value that it shows.</summary>
/// <param name="photograph">Takes them on a dog with that coat.</param>
public sealed class PanelCustomizationIconstAsset(Func<SettingsCustomizationPlayer.TSkin, Sprite[]> photograph)
{
    readonly Dictionary<SettingsCustomizationPlayer.TSkin, Sprite[]> icons = [];

    public const string ElementsPath = "Ui/Customization/Elements/Elements";

    public static string ItemsPath(TCustomization target, TCustomizationElement element) =>
        target == TCustomization.Player
            ? $"Ui/Customization/Items/Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}/{element}/Items"
            : $"Ui/Customization/Items/{target}/{element}/Items";

    public Sprite[] GetIcons(SettingsCustomizationPlayer.TSkin coat) =>
        icons.TryGetValue(coat, out var taken) ? taken : icons[coat] = photograph(coat);

    public Sprite? GetIcon(Enum name, SettingsCustomizationPlayer.TSkin coat) =>
        Array.Find(GetIcons(coat), icon => icon.Name == name.ToString());
}
