namespace KAVRO.Customization;

/// <summary>Pictures of elements or of items, each named as the enumeration value that it shows.</summary>
public sealed class PanelCustomizationIconstAsset(Sprite[] icons)
{
    public const string ElementsPath = "Ui/Customization/Elements/Elements";

    public IReadOnlyList<Sprite> Icons => icons;

    public static string ItemsPath(TCustomization target, TCustomizationElement element) =>
        target == TCustomization.Player
            ? $"Ui/Customization/Items/Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}/{element}/Items"
            : $"Ui/Customization/Items/{target}/{element}/Items";

    public Sprite? GetIcon(Enum name) => Array.Find(icons, icon => icon.Name == name.ToString());
}
