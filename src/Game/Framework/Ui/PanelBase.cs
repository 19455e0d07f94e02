namespace KAVRO.Framework;

/// <summary>How a panel's hiding is stretched over time: until the delay has passed and the condition holds.</summary>
public sealed class DisableRules
{
    /// <summary>Seconds of game time.</summary>
    public float delayTime;

    /// <summary>Comes once, when the panel is hidden.</summary>
    public Action? callback;

    public KAVRO_System.Action<bool>? methodDisableIfTrue;
}

/// <summary>
/// One screen or pop-up on a canvas. Opened, it waits until it is enabled; disabled, it can be enabled again; destroyed,
/// it is taken away by its canvas. Hiding and going may take their time: see the rules.
/// </summary>
public abstract class PanelBase : Component, IResourcesLoader
{
    readonly ModifierCache hashModifiers = new();
    readonly HelperControllerCreate helperControllerCreate = new();
    readonly List<ButtonController> buttonsList = [];
    bool isEnable;
    bool isDisabledState;
    bool isPaused;
    bool isInitialized;
    bool isUseSelectorAfterDestroyLogged;
    bool isRequestForDestroy;
    bool isButtonsClicksActive;
    KAVRO_Timer? isReadyForDestroyTimer;
    KAVRO_Timer? panelDiableRulesTimer;
    KAVRO_Timer? diableTimer;
    KAVRO_Timer? destroyTimer;
    DestroyRules? destroyRules;
    DisableRules? disableRules;
    SelectorForPanels selector;

    /// <summary>The panel is about to be taken away.</summary>
    public event Action<PanelBase>? OnActionDestroy;

    protected virtual void InitializeInherit() { }

    /// <summary>What it returns says how long the panel stays; nothing takes it away at the canvas's next step.</summary>
    protected virtual DestroyRules? DestroyInherit() => null;
    protected virtual void EnableInherit() { }

    /// <summary>What it returns says how long hiding takes. The panel's object is switched off here or in the rules' callback.</summary>
    protected virtual DisableRules? DisableInherit() => null;
    protected virtual void PauseInherit() { }
    protected virtual void ResumeInherit() { }
    protected virtual void UpdateInherit() { }
    protected virtual void FixedUpdateInherit() { }

    // --- life

    public void Initialize(SelectorForPanels selector)
    {
        if (isInitialized)
            return;
        isInitialized = true;
        this.selector = selector;
        isDisabledState = !Object.Active;
        InitializeInherit();
    }

    /// <summary>
    /// Shows a hidden panel, and takes back that it was to be disabled or destroyed. One that is shown still goes when its end
    /// was asked for: this does nothing to it.
    /// </summary>
    public void Enable()
    {
        if (isEnable)
            return;
        isEnable = true;
        isPaused = false;
        isRequestForDestroy = false;
        isDisabledState = false;
        disableRules = null;
        diableTimer = null;
        destroyTimer = null;
        panelDiableRulesTimer = null;
        Object.Active = true;
        foreach (var button in buttonsList)
            button.EnableClicks();
        isButtonsClicksActive = true;
        EnableInherit();
    }

    public void Disable()
    {
        if (!isEnable)
        {
            Resume();
            return;
        }
        isEnable = false;
        diableTimer = null;
        Resume();
        isButtonsClicksActive = false;
        disableRules = DisableInherit();
        if (disableRules != null)
            panelDiableRulesTimer = new KAVRO_Timer().Wait(disableRules.delayTime);
        else
            FinishDisable();
    }

    void FinishDisable()
    {
        isDisabledState = true;
        isPaused = false;
        foreach (var button in buttonsList)
            button.DisableClicks();
    }

    /// <summary>After so many seconds of game time, in which the panel is neither paused nor disabled.</summary>
    public void Disable(float delay) => diableTimer = new KAVRO_Timer().Wait(delay);

    public void Pause()
    {
        if (isPaused)
            return;
        isPaused = true;
        PauseInherit();
    }

    public void Resume()
    {
        if (!isPaused)
            return;
        isPaused = false;
        ResumeInherit();
    }

    /// <summary>Asks the canvas to take it away. It isn't disabled by this and goes on working until then.</summary>
    public void Destroy()
    {
        if (!isInitialized)
            return;
        isButtonsClicksActive = false;
        isRequestForDestroy = true;
        destroyRules = DestroyInherit();
        isReadyForDestroyTimer = destroyRules == null ? null : new KAVRO_Timer().Wait(destroyRules.delayTime);
    }

    /// <summary>After so many seconds of game time, in which the panel is neither paused nor disabled.</summary>
    public void Destroy(float delay) => destroyTimer = new KAVRO_Timer().Wait(delay);

    public bool IfPaused() => isPaused;
    public bool IfEnable() => isEnable;
    public bool IfDisabledState() => isDisabledState;
    public bool IfInitialized() => isInitialized;
    public bool IfRequestForDestroy() => isRequestForDestroy;

    public virtual bool IfDestroyFinalized() =>
        isRequestForDestroy && isReadyForDestroyTimer?.IfReady() != false && destroyRules?.IfConditionHolds() != false;

    // --- buttons

    /// <summary>Whether clicks of buttons on this panel get through.</summary>
    public bool IfButtonsClicksActive() => isButtonsClicksActive;
    public void ActivateButtonsClicks() => isButtonsClicksActive = true;
    public void DeactivateButtonsClicks() => isButtonsClicksActive = false;

    /// <summary>Switches these buttons on and off with the panel.</summary>
    public void AddButtons(params ButtonController[] buttons) => buttonsList.AddRange(buttons);

    public void RemoveButton(params ButtonController[] buttons)
    {
        foreach (var button in buttons)
            buttonsList.Remove(button);
    }

    // --- the panel's things

    public SelectorForPanels GetSelector()
    {
        if (!isUseSelectorAfterDestroyLogged && IfDestroyFinalized())
        {
            isUseSelectorAfterDestroyLogged = true;
            Log.Warning("Use selector after destroy.");
        }
        return selector;
    }

    /// <summary>The panel's animator of that class, added when it has none.</summary>
    public T GetModifier<T>() where T : ModifierBase, new() => hashModifiers.Get<T>(Object);

    /// <summary>Whether the panel was asked for it before.</summary>
    public bool IfHasModifier<T>() where T : ModifierBase => hashModifiers.IfHas<T>();

    public void AddControllerForCreate<T>(T template, SceneNode parent, bool usePool, KAVRO_System.Action2<T>? beforeInitializeDispatcher = null,
        Vector3 instantiatePosition = default) where T : ControllerBase =>
        helperControllerCreate.AddCreateControllerMethod(template, parent, usePool, beforeInitializeDispatcher, instantiatePosition);

    public void AddControllerForCreate<T>(KAVRO_System.Action<T> getTemplateMethod, SceneNode parent, bool usePool,
        KAVRO_System.Action2<T>? beforeInitializeDispatcher = null, Vector3 instantiatePosition = default) where T : ControllerBase =>
        helperControllerCreate.AddCreateControllerMethod(getTemplateMethod, parent, usePool, beforeInitializeDispatcher, instantiatePosition);

    public T? CreateController<T>(Vector3 localPosition, Action<T>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null) where T : ControllerBase =>
        helperControllerCreate.CreateController(localPosition, justInstantiatedDispatcher, selectObjectAdditionalConditionMethod);

    /// <summary>The same for one whose class has to be registered.</summary>
    protected T Create<T>(Vector3 localPosition = default, Action<T>? justInstantiatedDispatcher = null) where T : ControllerBase =>
        CreateController(localPosition, justInstantiatedDispatcher)
        ?? throw new InvalidOperationException($"{GetType().Name} has no template of {typeof(T).Name}");

    public List<T> GetEnabledObjects<T>() where T : ControllerBase => helperControllerCreate.GetEnabledObjects<T>();
    public int GetEnabledObjectsCount<T>() where T : ControllerBase => helperControllerCreate.GetEnabledObjectsCount<T>();

    // --- for the panel's canvas

    public SelectorForPanels GetSelector(CanvasToken token) => selector;
    public void UpdateFrame(CanvasToken token) => UpdateInherit();

    public void FixedUpdateFrame(CanvasToken token)
    {
        FixedUpdateInherit();
        if (panelDiableRulesTimer?.IfReady() == true && disableRules?.methodDisableIfTrue?.Invoke() != false)
        {
            var callback = disableRules?.callback;
            panelDiableRulesTimer = null;
            disableRules = null;
            if (callback != null)
                Log.Guard(callback);
            // the callback may have shown the panel again
            if (!isEnable)
                FinishDisable();
        }
        else if (KAVRO_Timer.IfRunOut(ref diableTimer))
            Disable();
        if (KAVRO_Timer.IfRunOut(ref destroyTimer))
            Destroy();
    }

    /// <summary>The condition is asked at each step, also while the delay runs.</summary>
    public bool IfReadyForDestroy(CanvasToken token) =>
        destroyRules?.IfConditionHolds() != false & isReadyForDestroyTimer?.IfReady() != false;

    public void Dispose(CanvasToken token)
    {
        if (destroyRules?.callback is { } callback)
            Log.Guard(callback);
        Events.Tell(OnActionDestroy, this);
        helperControllerCreate.Dispose();
        selector.Destroy(token);
        foreach (var controller in Object.AllBelow<ControllerBase>(inactive: true))
            controller.Destroy();
    }
}
