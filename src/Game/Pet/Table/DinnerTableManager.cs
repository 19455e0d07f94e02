/*
 * Runs the dinner-table state of the game between Activate and Deactivate. Two signals may come in
 * either order: PlayerCloseSet(true) for the pet and OnItemZoomed for the camera. Each sets its
 * own flag and then tries to start the meal, so the module starts with whichever comes second.
 * Until then the close button leads to free roam through an offer made in Activate.
 */
using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>Brings pet and camera to the table; when both are there, it is laid. The fridge is reached from here.</summary>
public sealed class DinnerTableManager : ItemManager
{
    bool isPlayerReady;
    bool isCameraReady;

    protected override void OnWake() => ObjectReferences.dinnerTableManager = this;

    public override ManagerType GetManagerType() => ManagerType.DINNER_TABLE;
    public override bool IfCanClickItem(ItemType itemType) => itemType == ItemType.FRIDGE;
    public bool IfEnable() => IfActive();

    static PlayerAnimationDinnerTable Eating => InHome.Pet.AnimationController<PlayerAnimationDinnerTable>();

    public override void Activate(MainManager mainManager)
    {
        // The flags outlive a visit; a leftover true would lay the table at the first signal of
        // the next one.
        isPlayerReady = isCameraReady = false;
        GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        InHome.Camera.OnItemZoomed += ListenerItemZoomed;
        base.Activate(mainManager);
    }

    public override void Deactivate(MainManager mainManager)
    {
        // Still needed when the player leaves before both signals came, as the offer then stands.
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        InHome.Camera.OnItemZoomed -= ListenerItemZoomed;
        var pet = InHome.Pet;
        pet.AnimationController<PlayerAnimationLocomotion>().UpdateLocomotion(false, false, 0, 0);
        GameEngine.ModuleDinnerTableClose();
        Eating.DeacivateAnimationDinnerTable();
        base.Deactivate(mainManager);
    }

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        if (!value)
            return;
        Eating.AcivateAnimationDinnerTable();
        isPlayerReady = true;
        ActivateModuleDinnerTable();
    }

    void ListenerItemZoomed(ItemType item)
    {
        isCameraReady = true;
        ActivateModuleDinnerTable();
    }

    /// <summary>From now on the laid table owns the close button.</summary>
    void ActivateModuleDinnerTable()
    {
        if (!isPlayerReady || !isCameraReady)
            return;
        // Taken back before the start, because the module hooks the same handler to the close
        // button itself.
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        GameEngine.ModuleDinnerTableStart();
    }
}
