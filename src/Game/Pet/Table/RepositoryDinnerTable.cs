/*
 * Holds one template each for food, dish and panel and hands out the same instance at each call.
 * ManagerDinnerTable registers the first two for pooled creation, and ModuleDinnerTable adds the
 * panel to its canvas.
 */
namespace KAVRO.Pet;

[FullName("KAVRO.Modules.DinnerTable.RepositoryDinnerTable")]
public sealed class RepositoryDinnerTable : RepositoryBase
{
    readonly ControllerDinnerTableFoodElement controllerDinnerTableFoodElement = Template.Of(ControllerDinnerTableFoodElement.Build);
    readonly ControllerDinnerTableDish controllerDinnerTableDish = Template.Of(ControllerDinnerTableDish.Build);
    readonly PanelDinnerTable panelDinnerTable = Template.Of(PanelDinnerTable.Build);

    public ControllerDinnerTableFoodElement GetControllerDinnerTableFoodElement() => controllerDinnerTableFoodElement;
    public ControllerDinnerTableDish GetControllerDinnerTableDish() => controllerDinnerTableDish;
    public PanelDinnerTable GetPanelDinnerTable() => panelDinnerTable;
}
