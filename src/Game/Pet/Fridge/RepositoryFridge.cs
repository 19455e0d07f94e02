/*
 * Keeps one food element as a template, from which PanelFridge has its foods created.
 */
namespace KAVRO.Pet;

[FullName("KAVRO.Modules.Fridge.RepositoryFridge")]
public sealed class RepositoryFridge : RepositoryBase
{
    readonly ControllerFoodElement controllerFoodElement = Template.Of(ControllerFoodElement.Build);

    public ControllerFoodElement GetControllerFoodElement() => controllerFoodElement;
}
