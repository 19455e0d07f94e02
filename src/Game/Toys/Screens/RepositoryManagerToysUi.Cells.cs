/*
 * Adds to the repository the templates for a toy's card and slot, each made from its own Build
 * method.
 */
namespace KAVRO.Toys;

partial class RepositoryManagerToysUi
{
    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToySelect controllerToySelect = Template.Of(ControllerToySelect.Build);

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToySlot controllerToySlot = Template.Of(ControllerToySlot.Build);
}
