using KAVRO.Pet;

namespace KAVRO.Home;

/// <summary>
/// The way to a thing that leads out of the home. Until the camera is there it can be given up for nothing; with no
/// activity picked, as on coming home, the camera draws back again.
/// </summary>
public abstract class ExitManager : ItemManager
{
    protected int level;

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
