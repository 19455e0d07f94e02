using KAVRO.Pet;

namespace KAVRO.Home;

/// <summary>
/// The way to a thing that leads out of the home. Until the camera is there it can be given up for nothing; with no
/// activity picked, as on coming home, the camera draws back again.
/// </summary>
public abstract class ExitManager : ItemManager
{
    /// <summary>On coming home the picture is still dark: the camera waits until the stars on the plate can be read.</summary>
    const float LookSeconds = 1.1f;

    protected int level;
    KAVRO_Timer? lookTimer;

    public void SetLevel(int level) => this.level = level;

    /// <summary>Leaves for what was picked; false if nothing was.</summary>
    protected abstract bool Leave();

    public override void Activate(MainManager mainManager)
    {
        GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        ObjectReferences.mainCameraController?.OnItemZoomed += ListenerItemZoomed;
        ObjectReferences.mainCameraController?.OnItemZoomingStart += ListenerItemZoomingStart;
        base.Activate(mainManager);
    }

    public override void Deactivate(MainManager mainManager)
    {
        lookTimer = null;
        Unsubscribe();
        base.Deactivate(mainManager);
    }

    void Unsubscribe()
    {
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        ObjectReferences.mainCameraController?.OnItemZoomed -= ListenerItemZoomed;
        ObjectReferences.mainCameraController?.OnItemZoomingStart -= ListenerItemZoomingStart;
    }

    /// <summary>A pet that the camera has left behind in another room catches up.</summary>
    static void ListenerItemZoomingStart(ItemType itemType)
    {
        ObjectReferences.playerController?.MoveToItem(itemType);
        ObjectReferences.playerController?.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }

    void ListenerItemZoomed(ItemType itemType)
    {
        Unsubscribe();
        if (Leave())
            return;
        // the pet has been here all the while
        ObjectReferences.playerController?.SetMoveSpeed(ControllerPlayer.MoveType.TELEPORT);
        lookTimer = new KAVRO_Timer().Wait(LookSeconds);
    }

    protected override void OnPhysicsStep()
    {
        if (lookTimer?.IfReady() == true)
            GameEngine.ActivateFreeRoam();
    }
}

public sealed class SlotMachineManager : ExitManager
{
    TGame tGame;

    protected override void OnWake() => ObjectReferences.slotMachineManager = this;

    public void SetTGame(TGame tGame) => this.tGame = tGame;

    protected override bool Leave()
    {
        if (tGame != TGame.None)
            GameEngine._GameManagerComplete(tGame, level);
        return tGame != TGame.None;
    }
}
