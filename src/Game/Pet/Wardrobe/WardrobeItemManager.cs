/*
 * Passes the camera's report of a zoomed item on to whoever dresses the pet, and listens for it
 * only from Activate to Deactivate.
 */
namespace KAVRO.Pet;

/// <summary>Waits for the camera; then the pet can be dressed.</summary>
public sealed class WardrobeItemManager : ItemManager
{
    public event Action? OnCustomizationCharacterActivateAction;

    protected override void OnWake() => ObjectReferences.wardrobeItemManager = this;

    public override ManagerType GetManagerType() => ManagerType.WARDROBE;

    public override void Activate(MainManager mainManager)
    {
        // Before the base call, so a zoom reported during it is not missed.
        InHome.Camera.OnItemZoomed += ListenerItemZoomed;
        base.Activate(mainManager);
    }

    public override void Deactivate(MainManager mainManager) =>
        InHome.Camera.OnItemZoomed -= ListenerItemZoomed;

    void ListenerItemZoomed(ItemType _) => OnCustomizationCharacterActivateAction?.Invoke();
}
