/*
 * Hands each start on to one of two movers, MoveToUi or MoveTo3D, and passes their reports on to
 * its own events and callbacks. The movers do the moving, so Begin and Step of the base class have
 * no part in it, and whether it is active is asked of the mover. A start stores the wanted kind
 * first, because GetMoveTo chooses by it.
 */
namespace KAVRO.Framework;

/// <summary>
/// Moves its object through the mover for its kind, and may put it away on arrival. Listeners stay from one movement to the
/// next; callbacks belong to the start that they came with.
/// </summary>
public sealed class ModifierMoveTo : ModifierBase
{
    public enum BehaviourOnMovingFinish { None, DisableSceneObject, DestroyController }

    MoveToUi? moveToUi;
    MoveTo3D? moveTo3D;
    BehaviourOnMovingFinish behaviourOnMovingFinish;
    Action<ModifierMoveTo>? dispatcherOnActionStart;
    Action<ModifierMoveTo>? dispatcherOnActionUpdate;
    Action<ModifierMoveTo>? dispatcherOnActionInterrupt;
    Action<ModifierMoveTo>? dispatcherOnActionFinish;
    /// <summary>
    /// False until a start sets it, so a call that needs the mover before then gets the 3D one, on
    /// a UI element too.
    /// </summary>
    bool isUseMoveToUiForUiElements;

    public event Action<ModifierMoveTo>? OnActionStart, OnActionUpdate, OnActionInterrupt, OnActionFinish;

    public void Activate(Vector3 moveTo, MoveToBase.Settings settings, BehaviourOnMovingFinish behaviourOnMovingFinish = BehaviourOnMovingFinish.None,
        Action<ModifierMoveTo>? OnActionStart = null, Action<ModifierMoveTo>? OnActionUpdate = null,
        Action<ModifierMoveTo>? OnActionInterrupt = null, Action<ModifierMoveTo>? OnActionFinish = null)
    {
        // Stored before the mover starts, so that a report from within its start would meet the
        // new callbacks. One that is left out clears its predecessor.
        dispatcherOnActionStart = OnActionStart;
        dispatcherOnActionUpdate = OnActionUpdate;
        dispatcherOnActionInterrupt = OnActionInterrupt;
        dispatcherOnActionFinish = OnActionFinish;
        isUseMoveToUiForUiElements = settings.isUseMoveToUiForUiElements;
        GetMoveTo().Activate(moveTo, settings);
        this.behaviourOnMovingFinish = behaviourOnMovingFinish;
    }

    /// <summary>Follows the target; the callbacks of the last start stay.</summary>
    public void Activate(SceneNode target, Vector3 targetPositionOffset, MoveToBase.Settings settings,
        BehaviourOnMovingFinish behaviourOnMovingFinish = BehaviourOnMovingFinish.None)
    {
        isUseMoveToUiForUiElements = settings.isUseMoveToUiForUiElements;
        GetMoveTo().Activate(target, targetPositionOffset, settings);
        this.behaviourOnMovingFinish = behaviourOnMovingFinish;
    }

    public override void Deactivate() => GetMoveTo().Deactivate();
    public override bool IfActive() => GetMoveTo().IfMoveing();
    public bool IfActivate() => IfActive();
    public void Pause() => GetMoveTo().Pause();
    public void Resume() => GetMoveTo().Resume();

    public ControllerBase? GetControllerBase() => Get<ControllerBase>();

    /// <summary>The mover of the kind that the last start chose.</summary>
    public MoveToBase GetMoveTo() => isUseMoveToUiForUiElements && Node is UiRect
        ? moveToUi ??= Listen<MoveToUi>()
        : moveTo3D ??= Listen<MoveTo3D>();

    /// <summary>
    /// Runs once for each kind, as GetMoveTo keeps the result; a second subscription would report
    /// everything twice. The lambdas read the callback fields only when the mover reports, so a new
    /// start need not subscribe again.
    /// </summary>
    T Listen<T>() where T : MoveToBase, new()
    {
        var mover = Object.GetOrAdd<T>();
        mover.OnMovingStartAction += _ => { OnActionStart?.Invoke(this); dispatcherOnActionStart?.Invoke(this); };
        mover.OnMovingUpdateAction += _ => { OnActionUpdate?.Invoke(this); dispatcherOnActionUpdate?.Invoke(this); };
        mover.OnMovingToInterruptAction += _ => { OnActionInterrupt?.Invoke(this); dispatcherOnActionInterrupt?.Invoke(this); };
        mover.OnMovingFinishAction += _ => Finish();
        return mover;
    }

    /// <summary>
    /// Tells first and puts away last, so that listeners run before the object is disabled or its
    /// controller destroyed. Without a controller, DestroyController does nothing.
    /// </summary>
    void Finish()
    {
        OnActionFinish?.Invoke(this);
        dispatcherOnActionFinish?.Invoke(this);
        if (behaviourOnMovingFinish == BehaviourOnMovingFinish.DestroyController)
            GetControllerBase()?.Destroy();
        else if (behaviourOnMovingFinish == BehaviourOnMovingFinish.DisableSceneObject)
            Object.Active = false;
    }
}
