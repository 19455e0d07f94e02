namespace KAVRO.Progression;

/// <summary>Writes lines of text over the scene.</summary>
public sealed class ManagerDebugLogger : ManagerGlobalBase
{
    CanvasBase? canvasBase;

    protected override void InitializeInherit() => canvasBase = GetSelector().GetCanvasByInterface<ICanvasInterface>();

    public void Log(string msg) => canvasBase?.Log(msg);
}
