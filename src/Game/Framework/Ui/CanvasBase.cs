namespace KAVRO.Framework;

/// <summary>Marks the main interface canvas of a scene.</summary>
public interface ICanvasInterface;

/// <summary>Shows that a call comes from the panel's canvas.</summary>
public sealed class CanvasToken : Component;

public abstract class CanvasInterfaceBase : CanvasBase, ICanvasInterface;

/// <summary>
/// Owns the panels below it: opens, steps and removes them, and keeps a click blocker and a text log above them.
/// </summary>
public abstract class CanvasBase : Component, IResourcesLoader
{
    readonly List<PanelBase> panels = [];
    readonly List<Graphic> hits = [];
    bool isInitialized;
    bool isDestroied;
    SelectorForCanvases selector;
    CanvasToken? hashCanvasToken;
    UiCanvas? hashCanvas;
    PanelBlockAllClicks? hashPanelBlockAllClicks;
    PanelDebugLogger? hashPanelDebugLogger;

    protected virtual void InitializeInherit() { }
    protected virtual void DestroyInherit(GameEngineToken token) { }

    public bool IfInitialized() => isInitialized;
    public virtual bool IfDestroyFinalized() => isDestroied;
    public SelectorForCanvases GetSelector() => selector;

    CanvasToken Token => hashCanvasToken ??= Object.GetOrAdd<CanvasToken>();

    /// <summary>What draws it; its camera switches it off.</summary>
    public UiCanvas GetCanvas() => hashCanvas ??= Get<UiCanvas>() ?? throw new InvalidOperationException($"{this} has no canvas to draw on");

    // --- for the scene's engine

    public void Initialize(GameEngineToken token, SelectorForCanvases selector)
    {
        if (isInitialized)
            return;
        isInitialized = true;
        isDestroied = false;
        this.selector = selector;
        Object.CollectBelow(panels, inactive: true);
        for (var i = 0; i < panels.Count; i++)
        {
            var panel = panels[i];
            var controllers = panel.Object.AllBelow<ControllerBase>(inactive: true);
            foreach (var controller in controllers)
            {
                controller.Initialize();
                controller.Enable();
            }
            panel.Initialize(selector.GetSelectorForPanels(panel));
            panel.AddButtons([.. controllers.OfType<ButtonController>()]);
            (panel as PanelSceneFader)?.DeactivateSceneFade(0.8f);
        }
        InitializeInherit();
    }

    public void UpdateFrame(GameEngineToken token) => NewestFirst.Walk(panels, Token, static (panel, token) =>
    {
        if (IfRemoved(panel, token))
            return true;
        if (!panel.IfPaused() && !panel.IfDisabledState())
            panel.UpdateFrame(token);
        return false;
    });

    public void FixedUpdateFrame(GameEngineToken token) => NewestFirst.Walk(panels, Token, static (panel, token) =>
    {
        if (IfRemoved(panel, token))
            return true;
        if (!panel.IfPaused() && !panel.IfDisabledState())
            panel.FixedUpdateFrame(token);
        return false;
    });

    static bool IfRemoved(PanelBase panel, CanvasToken token)
    {
        if (!panel.IfRequestForDestroy())
            return false;
        try
        {
            if (!panel.IfReadyForDestroy(token))
                return false;
            panel.Dispose(token);
        }
        catch (Exception e)
        {
            // it goes all the same, or it would fail again at every step
            Engine.Log.Error($"{panel}: {e}");
        }
        panel.Object.Destroy();
        return true;
    }

    public void Destroy(GameEngineToken token)
    {
        if (!isInitialized)
            return;
        isInitialized = false;
        isDestroied = true;
        DestroyInherit(token);
    }

    public void Dispose(GameEngineToken token) => selector.Destroy(token);

    // --- panels

    /// <summary>The oldest panel of that class, even when it is about to go.</summary>
    public virtual T? GetPanel<T>() where T : PanelBase
    {
        foreach (var panel in panels)
            if (panel is T found)
                return found;
        return null;
    }

    /// <summary>Opens the panel of that class, or gives nothing when no template is known. It shows once it is enabled.</summary>
    public T? AddPanel<T>(Vector3 position = default) where T : PanelBase =>
        selector.GetLinkPanel<T>()?.GetPanel() is T template ? AddPanel(template, new Vector2(position.X, position.Y)) : null;

    /// <summary>The same for one that has to be there.</summary>
    public T OpenPanel<T>(Vector3 position = default) where T : PanelBase =>
        AddPanel<T>(position) ?? throw new InvalidOperationException($"No template of {typeof(T).Name} is registered");

    public virtual T AddPanel<T>(T panel, Vector2 position) where T : PanelBase
    {
        var added = KAVRO_Helper.Instantiate(panel, Node, Vector3.Zero);
        added.Object.Active = false;
        added.Rect.AnchoredPosition = position;
        Adopt(added);
        RaiseOverlays();
        return added;
    }

    /// <summary>Only the log and the click blocker stay above it.</summary>
    public virtual void MovePanelToTop(PanelBase panel)
    {
        panel.Node.SiblingIndex = int.MaxValue;
        RaiseOverlays();
    }

    /// <summary>Above all children, not only the panels: managers hang their containers here too.</summary>
    void RaiseOverlays()
    {
        if (hashPanelDebugLogger.Alive())
            hashPanelDebugLogger.Node.SiblingIndex = int.MaxValue;
        if (hashPanelBlockAllClicks.Alive())
            hashPanelBlockAllClicks.Node.SiblingIndex = int.MaxValue;
    }

    void Adopt(PanelBase panel)
    {
        panel.Initialize(selector.GetSelectorForPanels(panel));
        panels.Add(panel);
    }

    // --- above all panels

    public virtual void EnableAllClicks()
    {
        GetPanelBlockAllClicks().Disable();
        Input.Trace("taps count");
    }

    public virtual void DisableAllClicks()
    {
        GetPanelBlockAllClicks().Enable();
        RaiseOverlays();
    }

    /// <summary>Shows a line of text above the panels.</summary>
    public void Log(string message)
    {
        hashPanelDebugLogger ??= GetPanel<PanelDebugLogger>() ?? AddOverlay<PanelDebugLogger>();
        RaiseOverlays();
        hashPanelDebugLogger.Enable();
        hashPanelDebugLogger.Log(message);
    }

    PanelBlockAllClicks GetPanelBlockAllClicks() =>
        hashPanelBlockAllClicks ??= GetPanel<PanelBlockAllClicks>() ?? AddOverlay<PanelBlockAllClicks>();

    T AddOverlay<T>() where T : PanelBase, new()
    {
        var panel = new T();
        Node.Add(new UiRect(typeof(T).Name, 0, 0, 2048, 2048) { panel });
        Adopt(panel);
        panel.Object.Active = false;
        return panel;
    }

    // --- what lies under the fingers

    /// <summary>Whether the pointer is over a part of this canvas that takes taps.</summary>
    public bool IfMouseGraphicCollides()
    {
        hits.Clear();
        Input.GraphicsAt(GetCanvas(), Input.PointerPosition, hits);
        return hits.Count > 0;
    }

    /// <summary>All parts of this canvas that take taps and lie under a finger.</summary>
    public List<Graphic> GetMouseGraphicCollides()
    {
        var found = new List<Graphic>();
        foreach (var touch in Input.Touches)
            Input.GraphicsAt(GetCanvas(), touch.Position, found);
        return found;
    }
}
