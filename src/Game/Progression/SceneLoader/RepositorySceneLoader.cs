/*
 * Keeps the loading panel's template, made from its Build method, in one field.
 */
namespace KAVRO.Progression;

[FullName("KAVRO.Modules.ModuleSceneLoader.RepositorySceneLoader")]
public sealed class RepositorySceneLoader : RepositoryBase
{
    public readonly PanelSceneLoader panelSceneLoader = Template.Of(PanelSceneLoader.Build);
}
