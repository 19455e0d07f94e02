/*
 * Makes a copy of the studio template at initialization, under a container of its own, and wakes
 * the shadow of the running edition's pet. The repository holds the template, the manager the
 * copy, which other code fetches with GetBackground.
 */
namespace KAVRO.Customization;

/// <summary>Keeps the studio in the scene for as long as its owner lives.</summary>
public sealed class ManagerCustomizationCharacter : ManagerBase
{
    SceneNode hashBackground;

    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositoryCustomizationCharacter>().GetBackground();
        hashBackground = KAVRO_Helper.Instantiate(template, CreateContainer("ManagerCustomizationCharacterContainer"), Vector3.Zero).Node;
        // The name must match the one Studio gives its shadows, such as ShadowsBarkwell. They are
        // built inactive, so without a match the pet stands without a shadow.
        if (hashBackground.Children.FirstOrDefault(child => child.Object.Name == $"Shadows{SettingsGameEngineBase.GetTMossgrove()}") is { } shadows)
            shadows.Object.Active = true;
        else
            Log.Warning("Shadows absent.");
    }

    public SceneNode GetBackground() => hashBackground;
}

[FullName("KAVRO.Whiskel.Modules.CustomizationCharacter.RepositoryCustomizationCharacter")]
public sealed class RepositoryCustomizationCharacter : RepositoryBase
{
    readonly Studio background = Template.Of(Studio.Build);

    public Studio GetBackground() => background;
}
