namespace KAVRO.Progression;

/// <summary>
/// Hides a change on the screen: leaves close over it when the manager is asked for, and open when it is destroyed.
/// </summary>
public sealed class ManagerUiLeaves : ManagerBase
{
    PanelUiLeaves panelUiLeaves;

    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositoryUiLeaves>().GetPanelUiLeaves();
        panelUiLeaves = GetSelector().InterfaceCanvas.AddPanel(template, Vector2.Zero);
        panelUiLeaves.Enable();
    }

    protected override DestroyRules? DestroyInherit()
    {
        panelUiLeaves.Destroy();
        return null;
    }
}

[FullName("KAVRO.Managers.RepositoryUiLeaves")]
public sealed class RepositoryUiLeaves : RepositoryBase
{
    [AttributeRepositoryController]
    readonly PanelUiLeaves panelUiLeaves = Template.Of(PanelUiLeaves.Build);

    public PanelUiLeaves GetPanelUiLeaves() => panelUiLeaves;
}
