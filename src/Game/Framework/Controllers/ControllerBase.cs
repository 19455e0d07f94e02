namespace KAVRO.Framework;

/// <summary>
/// A behaviour on a scene object with a life of its own: initialized once, then enabled and destroyed as often as it
/// is used. All controllers on its object and below it are parts of it. One that a factory made for a single use
/// ends with its object; any other is put away, without listeners, until it is enabled again.
/// </summary>
public abstract class ControllerBase : Component, IPoolObject
{
    /// <summary>A stack that all share, so that going in and out of a pool makes no garbage.</summary>
    static readonly List<ControllerBase> partsInWork = [];

    readonly ModifierCache hashModifiers = new();
    readonly KAVRO_Timer keptTimer = new();
    ModifierScaleChange? hashModifierScale;
    SceneNode? defaultParent;
    bool isUsePool;
    bool isEnabled;
    bool isInitialized;
    bool isPaused;
    bool isResetAllEventsWhenDestroy;
    bool isCreatedByHelper;
    KAVRO_Timer? destroyTimer;
    ControllerBase? controllerListenerDestroy;

    public event Action<ControllerBase>? OnDestroyAction;

    /// <summary>Comes once. Listen to the buttons below in EnableInherit: they lose their listeners each time this is put away.</summary>
    protected virtual void InitializeInherit() { }
    protected virtual void EnableInherit() { }
    protected virtual void DestroyInherit() { }
    protected virtual void PauseInherit() { }
    protected virtual void ResumeInherit() { }
    protected virtual void UpdateInherit() { }
    protected virtual void FixedUpdateInherit() { }
    protected virtual void UpdatePausedInherit() { }
    protected virtual void FixedUpdatePausedInherit() { }

    // --- life

    public void Initialize()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        isResetAllEventsWhenDestroy = true;
        defaultParent = Node.Parent;
        InitializeSubControllers();
        InitializeInherit();
    }

    public void Enable()
    {
        if (isEnabled || !this.Alive())
            return;
        isEnabled = true;
        isPaused = false;
        destroyTimer = null;
        StopFollowing();
        EnableSubControllers();
        Object.Active = true;
        EnableInherit();
    }

    public virtual void Destroy()
    {
        if (!isEnabled || !this.Alive())
            return;
        StopFollowing();
        DestroyInherit();
        Events.Tell(OnDestroyAction, this);
        isEnabled = false;
        isPaused = false;
        destroyTimer = null;
        DestroySubControllers();
        if (!isUsePool && isCreatedByHelper)
        {
            Object.Destroy();
            return;
        }
        if (isResetAllEventsWhenDestroy)
            ResetAllEvents();
        Object.Active = false;
        SetParentToDefault();
    }

    /// <summary>After that many seconds of game time, not while it is paused.</summary>
    public virtual void Destroy(float time) => destroyTimer = keptTimer.Resume().Wait(time);

    /// <summary>As soon as the other one is destroyed.</summary>
    public virtual void Destroy(ControllerBase controller)
    {
        StopFollowing();
        controllerListenerDestroy = controller;
        controller.OnDestroyAction += ListenerDestroyOnSceneObjectDestroyAction;
    }

    void ListenerDestroyOnSceneObjectDestroyAction(ControllerBase controller) => Destroy();

    void StopFollowing()
    {
        if (controllerListenerDestroy != null)
            controllerListenerDestroy.OnDestroyAction -= ListenerDestroyOnSceneObjectDestroyAction;
        controllerListenerDestroy = null;
    }

    public void Pause()
    {
        if (!isEnabled || isPaused || !this.Alive())
            return;
        isPaused = true;
        destroyTimer?.Pause();
        PauseInherit();
    }

    public void Resume()
    {
        if (!isEnabled || !isPaused || !this.Alive())
            return;
        isPaused = false;
        destroyTimer?.Resume();
        ResumeInherit();
    }

    protected override void OnWake()
    {
        if (GameEngineBase.IfForbidInitializeControllerBaseOnAwake())
            return;
        Initialize();
        Enable();
    }

    protected override void OnFrame()
    {
        if (isPaused)
            UpdatePausedInherit();
        else
            UpdateInherit();
    }

    protected override void OnPhysicsStep()
    {
        if (isPaused)
        {
            FixedUpdatePausedInherit();
            return;
        }
        FixedUpdateInherit();
        if (destroyTimer?.IfReady() == true)
            Destroy();
    }

    public bool IfEnabled() => isEnabled;
    public bool IfPaused() => isPaused;
    public bool IfCreatedByHelper() => isCreatedByHelper;
    public bool IfDestroyOrDestroyRequested() => !isEnabled || destroyTimer != null;
    public virtual bool PoolIfObjectActive() => isEnabled;

    public void SetCreatedByHelper(bool value) => isCreatedByHelper = value;
    public void PoolUsePool(bool value) => isUsePool = value;
    public void SetResetAllEventsWhenDestroy(bool value) => isResetAllEventsWhenDestroy = value;

    // --- the controllers that are part of it

    public void InitializeSubControllers() => ForEachPart(static part => part.Initialize());
    public void EnableSubControllers() => ForEachPart(static part => part.Enable());
    public void DestroySubControllers() => ForEachPart(static part => part.Destroy());

    /// <summary>Those that are there now, wherever they go meanwhile.</summary>
    void ForEachPart(Action<ControllerBase> action)
    {
        var first = partsInWork.Count;
        Object.CollectBelow(partsInWork, inactive: true);
        var end = partsInWork.Count;
        try
        {
            for (var i = first; i < end; i++)
                if (partsInWork[i] != this)
                    action(partsInWork[i]);
        }
        finally
        {
            partsInWork.RemoveRange(first, end - first);
        }
    }

    /// <summary>Drops every listener of every public event.</summary>
    public void ResetAllEvents() => Events.Clear(this);

    // --- animators

    /// <summary>The object's animator of that class, added when it has none.</summary>
    /// <param name="dispatcherJustInstantiated">Gets the animator the first time this controller asks for it.</param>
    public T GetModifier<T>(Action<T>? dispatcherJustInstantiated = null) where T : ModifierBase, new() =>
        hashModifiers.Get(Object, dispatcherJustInstantiated);

    /// <summary>Whether this controller has asked for it before.</summary>
    public bool IfHasModifier<T>() where T : ModifierBase => hashModifiers.IfHas<T>();

    public ModifierScaleChange GetModifierScaleChange() => hashModifierScale ??= Object.GetOrAdd<ModifierScaleChange>();

    // --- place in the tree

    /// <summary>Back below the parent it had when it was initialized.</summary>
    public void SetParentToDefault() => Node.SetParent(defaultParent);

    /// <param name="resetTransform">Moves it to the parent's own place, unturned and in its own size.</param>
    public void SetParent(SceneNode parent, bool resetTransform, bool worldPositionStays) =>
        Hang(Node, parent, resetTransform, worldPositionStays);

    public void SetParent(Component parent, bool resetTransform, bool worldPositionStays) =>
        Hang(Node, parent.Node, resetTransform, worldPositionStays);

    public void SetChild(SceneNode child, bool resetTransform, bool worldPositionStays) =>
        Hang(child, Node, resetTransform, worldPositionStays);

    public void SetChild(Component child, bool resetTransform, bool worldPositionStays) =>
        Hang(child.Node, Node, resetTransform, worldPositionStays);

    static void Hang(SceneNode child, SceneNode parent, bool resetTransform, bool worldPositionStays)
    {
        child.SetParent(parent, worldPositionStays);
        if (resetTransform)
            (child.LocalPosition, child.LocalScale, child.LocalRotation) = (Vector3.Zero, Vector3.One, Quaternion.Identity);
    }
}

/// <summary>A sprite in the scene.</summary>
public abstract class Controller2DBase : ControllerBase
{
    ModifierColorChange? hashModifierColorChange;
    ModifierColorAlphaChange? hashModifierColorAlphaChange;

    public ModifierColorChange GetModifierColorChange() => hashModifierColorChange ??= Object.GetOrAdd<ModifierColorChange>();
    public ModifierColorAlphaChange GetModifierColorAlphaChange() => hashModifierColorAlphaChange ??= Object.GetOrAdd<ModifierColorAlphaChange>();
}

/// <summary>A body in the scene.</summary>
public abstract class Controller3DBase : ControllerBase
{
    MoveTo3D? hashMoveTo;

    public MoveTo3D GetMoveTo() => hashMoveTo ??= Object.GetOrAdd<MoveTo3D>();
}

/// <summary>A piece of the interface.</summary>
public abstract class ControllerUiBase : ControllerBase
{
    ModifierColorChange? hashModifierColorChange;
    ModifierColorAlphaChange? hashModifierColorAlphaChange;
    MoveToUi? hashMoveTo;

    public ModifierColorChange GetModifierColorChange() => hashModifierColorChange ??= Object.GetOrAdd<ModifierColorChange>();
    public ModifierColorAlphaChange GetModifierColorAlphaChange() => hashModifierColorAlphaChange ??= Object.GetOrAdd<ModifierColorAlphaChange>();
    public MoveToUi GetMoveTo() => hashMoveTo ??= Object.GetOrAdd<MoveToUi>();

    public void MoveToEnable(Vector2 moveTo, MoveToBase.Settings settings) =>
        GetModifier<ModifierMoveTo>().Activate(new(moveTo, 0), settings);

    /// <summary>Switched off on arrival.</summary>
    public void MoveToDisable(Vector2 moveTo, MoveToBase.Settings settings) =>
        GetModifier<ModifierMoveTo>()
            .Activate(new(moveTo, 0), settings, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
}
