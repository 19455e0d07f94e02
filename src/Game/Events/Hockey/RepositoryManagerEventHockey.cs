/*
 * Registers one template for each puck class. The fields share a type, so the builder passed in
 * decides which class a template holds. A new kind also needs its WasherType value and a case in
 * the manager's CreateWasher.
 */
namespace KAVRO.Events.Hockey;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventHockey.RepositoryManagerEventHockey")]
public sealed class RepositoryManagerEventHockey : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerEventHockey))]
    readonly ControllerWasher controllerWasher = Template.Of(ControllerWasher.Build);

    [AttributeRepositoryController(typeof(ManagerEventHockey))]
    readonly ControllerWasher controllerWasherGold = Template.Of(ControllerWasherGold.Build);

    [AttributeRepositoryController(typeof(ManagerEventHockey))]
    readonly ControllerWasher controllerWasherAbsorb = Template.Of(ControllerWasherAbsorb.Build);

    [AttributeRepositoryController(typeof(ManagerEventHockey))]
    readonly ControllerWasher controllerWasherIce = Template.Of(ControllerWasherIce.Build);
}
