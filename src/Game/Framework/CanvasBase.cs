namespace KAVRO.Framework;

/// <summary>Marks the main interface canvas of a scene.</summary>
public interface ICanvasInterface;

/// <summary>Shows that a call comes from the panel's canvas.</summary>
public sealed class CanvasToken : Component;

public abstract class CanvasInterfaceBase : CanvasBase, ICanvasInterface;

/// <summary>Owns the panels below it: opens, steps and removes them.</summary>
public abstract class CanvasBase : Component, IResourcesLoader
{
    protected abstract void InitializeInherit();
    protected abstract void DestroyInherit(GameEngineToken token);

    public virtual bool IfDestroyFinalized() => throw new NotImplementedException();
    public virtual T? GetPanel<T>() where T : PanelBase => throw new NotImplementedException();

    /// <summary>Opens the panel of that class. It shows once it is enabled.</summary>
    public T? AddPanel<T>(Vector3 position = default) where T : PanelBase => throw new NotImplementedException();
    public virtual T AddPanel<T>(T panel, Vector2 position) where T : PanelBase => throw new NotImplementedException();
    public virtual void MovePanelToTop(PanelBase panel) => throw new NotImplementedException();
    public virtual void EnableAllClicks() => throw new NotImplementedException();
    public virtual void DisableAllClicks() => throw new NotImplementedException();
    public void Log(string message) => throw new NotImplementedException();
    public bool IfMouseGraphicCollides() => throw new NotImplementedException();
    public List<Graphic> GetMouseGraphicCollides() => throw new NotImplementedException();
}
