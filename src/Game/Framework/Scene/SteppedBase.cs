namespace KAVRO.Framework;

/// <summary>
/// What the scene's engine steps, module or manager: it rests while it is paused, and is taken away once it was asked to
/// end and is ready to.
/// </summary>
public abstract class SteppedBase : IResourcesLoader
{
    private protected bool isInitialized;
    private protected bool isRequestForDestroy;
    private protected bool isDestroyed;
    bool isPaused;
    bool isUseSelectorAfterDestroyLogged;

    protected virtual void InitializeInherit() { }
    protected virtual void PauseInherit() { }
    protected virtual void ResumeInherit() { }
    protected virtual void UpdateInherit() { }
    protected virtual void FixedUpdateInherit() { }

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

    /// <summary>Says once that somebody still reaches for the scene after his end.</summary>
    private protected void CheckSelectorUse()
    {
        if (!isDestroyed || isUseSelectorAfterDestroyLogged)
            return;
        isUseSelectorAfterDestroyLogged = true;
        Log.Warning("Use selector after destroy.");
    }

    // --- for the scene's engine

    public abstract bool IfReadyForDestroy(GameEngineToken token);
    public abstract void Dispose(GameEngineToken token);
    public void Update(GameEngineToken token) => UpdateInherit();
    public virtual void FixedUpdate(GameEngineToken token) => FixedUpdateInherit();
}
