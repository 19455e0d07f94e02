namespace KAVRO.Cheats;

/// <summary>Opens the developers' panel with the second mouse button, if the game was started with cheats.</summary>
public sealed class ModuleCheats : ModuleBase
{
    static bool isActive;

    bool isOnlyEditor;
    PanelCheats? panelCheats;

    /// <summary>Whether the panel is showing.</summary>
    public static bool IfActive() => isActive;

    protected override void InitializeInherit() => isOnlyEditor = !Barkwell.Options.Cheats;
    protected override void DestroyInherit() => panelCheats?.Destroy();

    protected override void UpdateInherit()
    {
        if (isOnlyEditor || !Input.Released(1))
            return;
        if (panelCheats?.IfEnable() == true)
            DisablePanelCheats();
        else
            EnablePanelCheats();
    }

    public void EnablePanelCheats()
    {
        panelCheats ??= GetSelector().GetCanvasByInterface<ICanvasInterface>()!.AddPanel<PanelCheats>()!;
        panelCheats.Enable();
        panelCheats.Node.SiblingIndex = int.MaxValue;
        isActive = true;
    }

    public void DisablePanelCheats()
    {
        panelCheats?.Disable();
        isActive = false;
    }
}
