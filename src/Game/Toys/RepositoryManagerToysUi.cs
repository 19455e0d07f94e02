/*
 * Registers the templates of the health display and of the notice of its change, each made by
 * Template.Of from the controller's own Build method and marked for ManagerToys.
 */
namespace KAVRO.Toys;

/// <summary>Templates of what stands for toys on the screen.</summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerToys.RepositoryManagerToysUi")]
public sealed partial class RepositoryManagerToysUi : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyHealth controllerToyHealth = Template.Of(ControllerToyHealth.Build);

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyHealthChangeInfo controllerToyHealthChangeInfo = Template.Of(ControllerToyHealthChangeInfo.Build);
}
