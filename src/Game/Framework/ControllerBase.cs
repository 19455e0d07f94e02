/*
 * Sets the contract between a controller, its users and its subclasses. Users call the public
 * methods for its life and its place in the scene; subclasses fill in the hooks whose names end in
 * Inherit. Destroy() reports to listeners through OnDestroyAction, and a pool learns through
 * PoolIfObjectActive whether the object is in use. The bases for sprites, bodies and interface
 * pieces differ in the modifiers and movers that they declare.
 */
namespace KAVRO.Framework;

/// <summary>
/// A behaviour on a scene object with a life of its own: initialized once, enabled and destroyed as often as it is
/// used. All controllers on its object and below it are parts of it.
/// </summary>
public abstract class ControllerBase : Component, IPoolObject
{
    public event Action<ControllerBase>? OnDestroyAction;

    /// <summary>
    /// The hooks from here to FixedUpdateInherit are abstract, so a concrete class must answer each
    /// one, if only with an empty body as ButtonController does.
    /// </summary>
    protected abstract void InitializeInherit();
    protected abstract void EnableInherit();
    protected abstract void DestroyInherit();
    protected abstract void PauseInherit();
    protected abstract void ResumeInherit();
    protected abstract void UpdateInherit();
    protected abstract void FixedUpdateInherit();
    /// <summary>
    /// Virtual, unlike the hooks above: a subclass overrides the two for the paused state only when
    /// it has something to do in them.
    /// </summary>
    protected virtual void UpdatePausedInherit() { }
    protected virtual void FixedUpdatePausedInherit() { }

    /// <summary>
    /// In use means enabled, unless a subclass overrides this with a rule of its own.
    /// </summary>
    public virtual bool PoolIfObjectActive() => IfEnabled();

    public void Initialize() => throw new NotImplementedException();
    public void Enable() => throw new NotImplementedException();
    /// <summary>
    /// Handlers run inside this call, and an exception from one reaches the caller and keeps later
    /// handlers from running. An override must call the base, or raise nothing to listeners.
    /// </summary>
    public virtual void Destroy() => OnDestroyAction?.Invoke(this);
    public virtual void Destroy(float time) => throw new NotImplementedException();
    public virtual void Destroy(ControllerBase controller) => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();

    public bool IfEnabled() => throw new NotImplementedException();
    public bool IfPaused() => throw new NotImplementedException();
    public bool IfCreatedByHelper() => throw new NotImplementedException();
    public bool IfDestroyOrDestroyRequested() => throw new NotImplementedException();
    public void SetResetAllEventsWhenDestroy(bool value) => throw new NotImplementedException();

    public ModifierScaleChange GetModifierScaleChange() => throw new NotImplementedException();
    /// <summary>
    /// The new() constraint admits only concrete modifier classes with a public constructor without
    /// parameters; IfHasModifier lacks it and so can also be asked about an abstract one.
    /// </summary>
    public T GetModifier<T>(Action<T>? dispatcherJustInstantiated = null) where T : ModifierBase, new() => throw new NotImplementedException();
    public bool IfHasModifier<T>() where T : ModifierBase => throw new NotImplementedException();

    public void SetParentToDefault() => throw new NotImplementedException();
    /// <summary>
    /// Only unwraps the node for the overload below, so a subclass or caller gets the same result
    /// from both; the parent mustn't be null, because its Node is read here.
    /// </summary>
    public void SetParent(Component parent, bool resetTransform, bool worldPositionStays) => SetParent(parent.Node, resetTransform, worldPositionStays);
    public void SetParent(SceneNode parent, bool resetTransform, bool worldPositionStays) => throw new NotImplementedException();
    /// <summary>
    /// Unwraps the child's node in the same way, so the child mustn't be null either.
    /// </summary>
    public void SetChild(Component child, bool resetTransform, bool worldPositionStays) => SetChild(child.Node, resetTransform, worldPositionStays);
    public void SetChild(SceneNode child, bool resetTransform, bool worldPositionStays) => throw new NotImplementedException();
    public void ResetAllEvents() => throw new NotImplementedException();
}

/// <summary>A sprite in the scene.</summary>
public abstract class Controller2DBase : ControllerBase
{
    public ModifierColorChange GetModifierColorChange() => throw new NotImplementedException();
    public ModifierColorAlphaChange GetModifierColorAlphaChange() => throw new NotImplementedException();
}

/// <summary>A body in the scene.</summary>
public abstract class Controller3DBase : ControllerBase
{
    /// <summary>
    /// Moves along all three axes, whereas the MoveToUi that ControllerUiBase declares keeps the
    /// depth of its element.
    /// </summary>
    public MoveTo3D GetMoveTo() => throw new NotImplementedException();
}

/// <summary>A piece of the interface.</summary>
public abstract class ControllerUiBase : ControllerBase
{
    public ModifierColorChange GetModifierColorChange() => throw new NotImplementedException();
    public ModifierColorAlphaChange GetModifierColorAlphaChange() => throw new NotImplementedException();
    public MoveToUi GetMoveTo() => throw new NotImplementedException();
}
