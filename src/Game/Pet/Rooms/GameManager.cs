namespace KAVRO.Pet;

/// <summary>Free roam: the player looks round the home, walks the pet, and taps things.</summary>
public sealed class GameManager : Manager
{
    ControllerItem? itemMouseDownRemembeer;

    protected override void OnWake() => ObjectReferences.gameManager = this;

    public void ItemMouseDownRemember(ControllerItem item) => itemMouseDownRemembeer = item;

    public override void Activate(MainManager mainManager) { }
    public override void Deactivate(MainManager mainManager) { }
}
