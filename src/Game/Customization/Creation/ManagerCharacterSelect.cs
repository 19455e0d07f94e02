/*
 * Puts a copy of the studio into a container of its own when the manager starts, and hands out its
 * node. The repository below supplies the templates of the studio and of the selection panel.
 */
namespace KAVRO.Customization;

/// <summary>Holds the studio while the dog is chosen.</summary>
public sealed class ManagerCharacterSelect : ManagerBase
{
    SceneNode hashBackground;

    /// <summary>
    /// Set by InitializeInherit, and placed at the origin until the caller moves it.
    /// </summary>
    public SceneNode GetBackground() => hashBackground;

    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerCharacterSelectContainer");
        var template = GetSelector().Repository<RepositoryCharacterSelect>().GetBackground();
        hashBackground = KAVRO_Helper.Instantiate(template, container, Vector3.Zero).Node;
    }
}

[FullName("KAVRO.Whiskel.Modules.CharacterSelect.RepositoryCharacterSelect")]
public sealed class RepositoryCharacterSelect : RepositoryBase
{
    readonly Studio background = Template.Of(Studio.Build);
    readonly PanelCustomization panelCustomization = Template.Of(PanelCustomization.BuildCharacterSelect);

    public Studio GetBackground() => background;
    public PanelCustomization GetPanelCustomization() => panelCustomization;
}
