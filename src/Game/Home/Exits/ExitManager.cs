using KAVRO.Pet;

namespace KAVRO.Home;

/// <summary>
/// The way to a thing that leads out of the home. Until the camera is there it can be given up for nothing; with no
/// activity picked, as on coming home, the camera draws back again.
/// </summary>
public abstract class ExitManager(ItemType itemType) : ItemManager
{
    /// <summary>So far beside the camera nothing is seen; and so much of its way a pet from another room still runs.</summary>
    const float OutOfView = 10;
    const float LastStretch = 10;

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

    void ListenerItemZoomed(ItemType zoomed)
    {
        Unsubscribe();
        if (Leave())
            return;
        // the pet has been here all the while
        ObjectReferences.playerController?.SetMoveSpeed(ControllerPlayer.MoveType.TELEPORT);
        GameEngine.ActivateFreeRoam();
    }

    protected override void OnPhysicsStep()
    {
        if (IfActive())
            Overtake();
    }

    /// <summary>The camera is faster than the pet: while nobody looks, the pet takes a short cut to be there first.</summary>
    void Overtake()
    {
        if (ObjectReferences.playerController is not { } pet || ObjectReferences.mainCameraController is not { } camera
            || ObjectReferences.itemSettings?.FindItem(itemType)?.playerMoveTo is not { } goal)
            return;
        var way = goal.Position.X - pet.GetPositionX();
        var shortCut = goal.Position.X - MathF.CopySign(LastStretch, way);
        var seen = camera.Node.Position.X;
        var wouldBeSeen = MathF.Abs(pet.GetPositionX() - seen) < OutOfView || MathF.Abs(shortCut - seen) < OutOfView;
        if (wouldBeSeen || MathF.Abs(way) < 2 * LastStretch)
            return;
        pet.WrapTo(pet.Node.Position with { X = shortCut });
        pet.MoveTo(goal.Position);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }
}
