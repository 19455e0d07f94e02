/*
 * Hands the customization panel its two button templates and the sprites for its elements and
 * items. The two public icon methods only choose an asset path and pass it to GetIcon, which
 * settles the coat, starts the load and gives the sprite to the callback. The result therefore
 * comes through the dispatcher and never as a return value.
 */
using static KAVRO.Customization.SettingsCustomizationPlayer;

namespace KAVRO.Customization;

/// <summary>The cells of the customization panel, and their icons. An icon that isn't there arrives as none.</summary>
[FullName("KAVRO.Whiskel.Repositories.RepositoryPanelCustomization")]
public sealed class RepositoryPanelCustomization : RepositoryBase
{
    readonly PanelCustomizationItemButton panelCustomizationItemButton = Template.Of(PanelCustomizationItemButton.Build);
    readonly PanelCustomizationElementButton panelCustomizationElementButton = Template.Of(PanelCustomizationElementButton.Build);

    public PanelCustomizationItemButton GetPanelCustomizationItemButton() => panelCustomizationItemButton;
    public PanelCustomizationElementButton GetPanelCustomizationElementButton() => panelCustomizationElementButton;

    /// <param name="coat">Of the dog on the picture; without one it is the player's own.</param>
    public void GetElementIcon(IResourcesLoader loader, TCustomizationElement tElement, Action<Sprite?> dispatcher,
        TSkin? coat = null) =>
        GetIcon(loader, PanelCustomizationIconstAsset.ElementsPath, tElement, dispatcher, coat);

    public void GetItemIcon(IResourcesLoader loader, TCustomization tCustomization, TCustomizationElement tElement, Enum tItem,
        Action<Sprite?> dispatcher, TSkin? coat = null) =>
        GetIcon(loader, PanelCustomizationIconstAsset.ItemsPath(tCustomization, tElement), tItem, dispatcher, coat);

    void GetIcon(IResourcesLoader loader, string path, Enum name, Action<Sprite?> dispatcher, TSkin? coat)
    {
        // The coat is settled before the load starts, so the icon matches the coat at the time of
        // the request, even if the player changes it while the asset loads.
        var worn = coat ?? GetSelector().GetSettings<SettingsCustomizationPlayer>().GetCoat();
        LoadResAsync<PanelCustomizationIconstAsset>(loader, path, useHash: true, (asset, _) => dispatcher(asset?.GetIcon(name, worn)));
    }
}
