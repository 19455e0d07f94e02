namespace KAVRO.Framework;

/// <summary>
/// One feature of a scene, stepped by the scene's engine. It ends at once when asked to and is taken away at the
/// engine's next step.
/// </summary>
public abstract class ModuleBase : IResourcesLoader
{
    bool isPaused, isInitialized, isRequestForDestroy, isDestroyed, isUseSelectorAfterDestroyLogged;
    KAVRO_Timer? destroyTimer;
    SelectorForModules selector = null!;

    protected virtual void InitializeInherit() { }
    protected virtual void DestroyInherit() { }
    protected virtual void PauseInherit() { }
    protected virtual void ResumeInherit() { }
    protected virtual void UpdateInherit() { }
    protected virtual void FixedUpdateInherit() { }

    public void Initialize(GameEngineToken token, SelectorForModules selector)
    {
        if (isInitialized)
            return;
        this.selector = selector;
        isInitialized = true;
        InitializeInherit();
    }

    public void Destroy()
    {
        if (!isInitialized || isRequestForDestroy)
            return;
        isRequestForDestroy = true;
        DestroyInherit();
        isDestroyed = true;
    }

    /// <summary>Ends it after that many seconds of game time, not while it is paused.</summary>
    public void Destroy(float time) => destroyTimer = new KAVRO_Timer().Wait(time);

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

    public bool IfPaused() => isPaused;
    public bool IfInitialized() => isInitialized;
    public bool IfRequestForDestroy() => isRequestForDestroy;
    public bool IfDestroyed() => isDestroyed;
    public virtual bool IfDestroyFinalized() => isDestroyed;

    public SelectorForModules GetSelector()
    {
        if (isDestroyed && !isUseSelectorAfterDestroyLogged)
        {
            isUseSelectorAfterDestroyLogged = true;
            Log.Warning("Use selector after destroy.");
        }
        return selector;
    }

    // --- for the scene's engine

    public SelectorForModules GetSelector(GameEngineToken token) => selector;
    public bool IfReadyForDestroy(GameEngineToken token) => true;
    public void Dispose(GameEngineToken token) => selector.Destroy(token);
    public void Update(GameEngineToken token) => UpdateInherit();

    public void FixedUpdate(GameEngineToken token)
    {
        FixedUpdateInherit();
        if (destroyTimer?.IfReady() == true)
            Destroy();
    }
}
