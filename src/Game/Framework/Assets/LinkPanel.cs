namespace KAVRO.Framework;

/// <summary>A way to a panel's template by the panel's class; the template is built when it is first needed.</summary>
public sealed class LinkPanel(Type type, Func<PanelBase> build)
{
    PanelBase? panel;

    /// <summary>Lets canvases open this panel by its class.</summary>
    public static void Register<T>(Func<T> build) where T : PanelBase =>
        Resources.Register(GameEngineBase.GetLinkPanelPath(typeof(T)), () => new LinkPanel(typeof(T), build));

    public bool IfPanel<T>() where T : PanelBase => type.IsAssignableTo(typeof(T));

    public PanelBase GetPanel() => panel ??= Template.Of(build);
}
