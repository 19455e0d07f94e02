namespace KAVRO.Cheats;

/// <summary>Opens the developers' panel with the second mouse button, if the game was started with cheats.</summary>
public sealed class ModuleCheats : ModuleBase
{
    sealed class Switch
    {
        public bool IsOn;
    }

    static readonly PerStart<Switch> isActive = new(() => new());

    bool isOnlyEditor;
    PanelCheats? panelCheats;

    /// <summary>Whether the panel was last opened or closed, in this scene or an earlier one.</summary>
    public static bool IfActive() => isActive.Value.IsOn;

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
        panelCheats ??= GetSelector().InterfaceCanvas.OpenPanel<PanelCheats>();
        panelCheats.Enable();
        panelCheats.Node.SiblingIndex = int.MaxValue;
        isActive.Value.IsOn = true;
    }

    public void DisablePanelCheats()
    {
        panelCheats?.Disable();
        isActive.Value.IsOn = false;
    }
}
