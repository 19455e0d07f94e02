/*
 * Registers the templates for markers, health bars, floor slots and toys. The first three sorts
 * have a field each, made by Template.Of from a Build method, while toys go through one lookup by
 * kind.
 */
namespace KAVRO.Toys;

/// <summary>Templates of what stands in the scene. That of a toy is built when one of its kind is first needed.</summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerToys.RepositoryManagerToys")]
public sealed class RepositoryManagerToys : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyModifierAttackReduce controllerToyModifierAttackReduce =
        Template.Of(() => ControllerToyModifierBase.Build<ControllerToyModifierAttackReduce>(ToyMarkers.AttackReduce()));

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyModifierProtection controllerToyModifierProtection =
        Template.Of(() => ControllerToyModifierBase.Build<ControllerToyModifierProtection>(ToyMarkers.Protection()));

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToyHealth3D controllerToyHealth3D = Template.Of(ControllerToyHealth3D.Build);

    [AttributeRepositoryController(typeof(ManagerToys))]
    readonly ControllerToySlot3D controllerToySlot3D = Template.Of(ControllerToySlot3D.Build);

    /// <summary>
    /// For KrakeA it looks up the class ControllerToyKrakeA by its text, so renaming a class or an
    /// enum value breaks the link without a compiler error.
    /// </summary>
    readonly TemplatesByName<TToyType, ControllerToyBase> controllerToys = new("ControllerToy", ControllerToyBase.Build);

    /// <summary>
    /// Null if no class bears the name of the kind.
    /// </summary>
    public ControllerToyBase? GetControllerToy(TToyType kind) => controllerToys.Get(kind);
}
