/*
 * Registers itself on waking, then finds the first thing of a type that is active in the
 * hierarchy, or null.
 */
namespace KAVRO.Pet;

/// <summary>Finds the things in the rooms.</summary>
public sealed class ItemSettings : Component
{
    protected override void OnWake() => ObjectReferences.itemSettings = this;

    public ControllerItem? FindItem(ItemType type) =>
        ObjectReferences.itemControllers.Find(item => item.GetItemType() == type && item.Object.ActiveInHierarchy);
}
