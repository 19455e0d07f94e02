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
    }

    void ListenerItemZoomed(ItemType itemType)
    {
        Unsubscribe();
        if (!Leave())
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
