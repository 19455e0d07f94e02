namespace KAVRO.Pet;

/// <summary>
/// The switch between all that can be done at home. It tells the active manager where the pet is, gives the camera its
/// borders, and lets those things gleam that can be tapped.
/// </summary>
public sealed class MainManager : Component
{
    const float FarBorder = 500;

    Manager? activeManager;
    Manager? prevManager;
    bool managerChanged;
    int itemIndexCount;

    /// <summary>After every switch, with the type of the new manager.</summary>
    public event Action<ManagerType>? OnManagerChangeAction;

    protected override void OnWake() => ObjectReferences.mainManager = this;

    protected override void OnStart()
    {
        if (ObjectReferences.playerController is not { } player)
            return;
        player.OnMoveOutOfItemStart += _ => activeManager?.PlayerCloseSet(false);
        player.OnMoveToItemFinished += _ => activeManager?.PlayerCloseSet(true);
    }

    public Manager? GetActiveManager() => activeManager;
    public Manager? GetPrevManager() => prevManager;
    public bool IfCanClickItem(ItemType itemType) => activeManager?.IfCanClickItem(itemType) == true;
    public bool IfCanCameraChange() => activeManager?.IfCanCameraChange() == true;
    public bool IfCanZoomAndSlide() => activeManager?.IfCanZoomAndSlide() != false;

    /// <summary>Numbers the things in the rooms as they come: 1, 2, 3 ...</summary>
    public int GetItemIndex()
    {
        // a new thing has to know whether it gleams
        managerChanged = true;
        return ++itemIndexCount;
    }

    public void ActivateManager(Manager manager, ManagerActivateType activateType = ManagerActivateType.DEFAULT,
        IReadOnlyDictionary<string, string>? parameters = null)
    {
        prevManager = activeManager;
        if (activeManager != null)
        {
            activeManager.DeactivateBase(this);
            if (activeManager.GetManagerType() is ManagerType.LEVEL_UP or ManagerType.WARDROBE or ManagerType.START_GAME)
                ObjectReferences.mainCameraController?.SetDefaultBorders();
        }
        activeManager = manager;
        manager.SetParameters(parameters).SetManagerActivateType(activateType).ActivateBase(this);
        managerChanged = true;
        var type = manager.GetManagerType();
        if (IfCameraFree(type))
            ObjectReferences.mainCameraController?.SetBorders(-FarBorder, FarBorder);
        else
            ObjectReferences.mainCameraController?.SetDefaultBorders();
        OnManagerChangeAction?.Invoke(type);
    }

    static bool IfCameraFree(ManagerType type) => type
        is ManagerType.LEVEL_UP or ManagerType.START_GAME or ManagerType.WARDROBE
        or >= ManagerType.PanelCoinsMore and <= ManagerType.PanelInfoGuests;

    protected override void OnFrame()
    {
        if (!managerChanged || activeManager == null || PermissionsSystem.GetInstance().IfGuest())
            return;
        managerChanged = false;
        var type = activeManager.GetManagerType();
        foreach (var item in ObjectReferences.itemControllers)
            if (type == ManagerType.DEFAULT && item.GetItemType() != ItemType.FRIDGE
                || type == ManagerType.DINNER_TABLE && item.GetItemType() == ItemType.FRIDGE)
                item.ActivaetGlare();
            else
                item.DeactivaetGlare();
    }
}
