namespace KAVRO.Home;

/// <summary>The way to the slot machine, and from there into a game.</summary>
public sealed class SlotMachineManager() : ExitManager(ItemType.MINIGAME_SLOT_MACHINE)
{
    TGame tGame;

    protected override void OnWake() => ObjectReferences.slotMachineManager = this;

    public void SetTGame(TGame tGame) => this.tGame = tGame;

    protected override bool Leave()
    {
        if (tGame == TGame.None)
            return false;
        GameEngine._GameManagerComplete(tGame, level);
        return true;
    }
}
