namespace KAVRO.Framework;

/// <summary>
/// One feature of a scene, stepped by the scene's engine. It ends at once when asked to and is taken away at the
/// engine's next step.
/// </summary>
public abstract class ModuleBase : SteppedBase
{
    KAVRO_Timer? destroyTimer;
    SelectorForModules selector;

    protected virtual void DestroyInherit() { }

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

    public SelectorForModules GetSelector()
    {
        CheckSelectorUse();
        return selector;
    }

    // --- for the scene's engine

    public SelectorForModules GetSelector(GameEngineToken token) => selector;
    public override bool IfReadyForDestroy(GameEngineToken token) => true;
    public override void Dispose(GameEngineToken token) => selector.Destroy(token);

    public override void FixedUpdate(GameEngineToken token)
    {
        base.FixedUpdate(token);
        if (destroyTimer?.IfReady() == true)
            Destroy();
    }
}
