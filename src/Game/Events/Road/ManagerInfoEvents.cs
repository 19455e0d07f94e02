/*
 * Creates the road's cells under a given parent and lists the enabled ones, which PanelInfoEvents
 * destroys before it builds the road anew.
 */
namespace KAVRO.Events;

/// <summary>Makes the cells of the road.</summary>
public sealed class ManagerInfoEvents : ManagerOfContainerUi<RepositoryManagerInfoEvents>
{
    public ControllerInfoEventLevel CreateControllerInfoEventLevel(Vector2 position, SceneNode parent) =>
        Create<ControllerInfoEventLevel>(position, parent);

    public List<ControllerInfoEventLevel> GetControllerInfoEventLevelList() => GetControllersEnabled<ControllerInfoEventLevel>();
}
