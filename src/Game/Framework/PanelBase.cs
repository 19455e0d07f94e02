/*
 * Sets the contract of a panel: a derived class fills in the protected hooks for its own stages,
 * while other code holds the panel by its public members. Two hooks answer with rules instead of
 * nothing: DisableInherit for hiding, and DestroyInherit for the end, with the same DestroyRules
 * that managers use. The signal that leaves the panel is OnActionDestroy, raised by Destroy().
 */
namespace KAVRO.Framework;

/// <summary>How a panel's hiding is stretched over time: until the delay has passed and the condition holds.</summary>
public sealed class DisableRules
{
    public float delayTime;
    public Action? callback;
    /// <summary>
    /// This is the delegate of KAVRO_System, not the system's Action: it takes no argument and
    /// returns the bool.
    /// </summary>
    public KAVRO_System.Action<bool>? methodDisableIfTrue;
}

/// <summary>One screen or pop-up on a canvas.</summary>
public abstract class PanelBase : Component, IResourcesLoader
{
    /// <summary>
    /// Here Action is the system's own, which takes the panel and returns nothing. Handing over the
    /// panel lets one handler serve several.
    /// </summary>
    public event Action<PanelBase>? OnActionDestroy;

    protected abstract void InitializeInherit();
    /// <summary>
    /// Null is allowed and means that the panel sets no rules; the same goes for DisableInherit.
    /// </summary>
    protected abstract DestroyRules? DestroyInherit();
    protected abstract void EnableInherit();
    protected abstract DisableRules? DisableInherit();
    protected abstract void PauseInherit();
    protected abstract void ResumeInherit();
    protected abstract void UpdateInherit();
    protected abstract void FixedUpdateInherit();

    public void Initialize(SelectorForPanels selector) => throw new NotImplementedException();
    public void Enable() => throw new NotImplementedException();
    public void Disable() => throw new NotImplementedException();
    public void Disable(float delay) => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();
    /// <summary>
    /// The handlers run inside this call, one after another, and an exception in one of them
    /// reaches the caller. Without a listener nothing happens. DestroyInherit is not called from
    /// here.
    /// </summary>
    public void Destroy() => OnActionDestroy?.Invoke(this);
    public void Destroy(float delay) => throw new NotImplementedException();

    public bool IfPaused() => throw new NotImplementedException();
    public bool IfEnable() => throw new NotImplementedException();
    public bool IfDisabledState() => throw new NotImplementedException();
    public bool IfInitialized() => throw new NotImplementedException();
    public bool IfButtonsClicksActive() => throw new NotImplementedException();
    public bool IfRequestForDestroy() => throw new NotImplementedException();
    public virtual bool IfDestroyFinalized() => throw new NotImplementedException();
    public void ActivateButtonsClicks() => throw new NotImplementedException();
    public void DeactivateButtonsClicks() => throw new NotImplementedException();
    public void AddButtons(params ButtonController[] buttons) => throw new NotImplementedException();
    public void RemoveButton(params ButtonController[] buttons) => throw new NotImplementedException();
    public SelectorForPanels GetSelector() => throw new NotImplementedException();
    /// <summary>
    /// T needs a public constructor without parameters; IfHasModifier, which only asks, does not
    /// require one.
    /// </summary>
    public T GetModifier<T>() where T : ModifierBase, new() => throw new NotImplementedException();
    public bool IfHasModifier<T>() where T : ModifierBase => throw new NotImplementedException();

    /// <summary>
    /// An Action2 takes a T and must also return one, so a lambda that only sets something up will
    /// not compile here.
    /// </summary>
    public void AddControllerForCreate<T>(T template, SceneNode parent, bool usePool, KAVRO_System.Action2<T>? beforeInitializeDispatcher = null,
        Vector3 instantiatePosition = default) where T : ControllerBase => throw new NotImplementedException();

    /// <summary>
    /// The two delegates differ: the first gets the controller and returns nothing, the second is a
    /// condition that returns a bool. The result can be null, so callers have to check it.
    /// </summary>
    public T? CreateController<T>(Vector3 localPosition, Action<T>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null) where T : ControllerBase => throw new NotImplementedException();

    public List<T> GetEnabledObjects<T>() where T : ControllerBase => throw new NotImplementedException();
    public int GetEnabledObjectsCount<T>() where T : ControllerBase => throw new NotImplementedException();
}
