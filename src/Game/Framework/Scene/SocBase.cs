namespace KAVRO.Framework;

/// <summary>Holds a scene's fixed objects, so that they can be found by its class.</summary>
public abstract class SocBase : Component
{
    bool isInitialized;

    protected virtual void InitializeInherit() { }

    public void Initialize(GameEngineToken token)
    {
        if (isInitialized)
            return;
        InitializeInherit();
        isInitialized = true;
    }
}
