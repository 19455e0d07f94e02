namespace KAVRO.Toys;

/// <summary>One guest home: takes the step that it costs, and offers the ways on and back.</summary>
public sealed class ModuleGuestMain : ModuleBase
{
    PanelGuestMain panelGuestMain;

    public event Action? OnActionClose;
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;
    public event Action? OnActionNextGuest;

    protected override void InitializeInherit()
    {
        // first, so that the panel never shows the step that is gone
        ActivitySteps.Guests.Spend(GetSelector().GetSettings<SettingsItems>());
        panelGuestMain = GetSelector().InterfaceCanvas.OpenPanel<PanelGuestMain>();
        panelGuestMain.Enable();
        panelGuestMain.OnActionClose += () => OnActionClose?.Invoke();
        panelGuestMain.OnActionGemsMore += place => OnActionGemsMore?.Invoke(place);
        panelGuestMain.OnActionNextGuest += () => OnActionNextGuest?.Invoke();
        panelGuestMain.NextGuestButtonAttractAttention();
    }

    protected override void DestroyInherit() => panelGuestMain.Destroy();

    public PanelGuestMain GetPanel() => panelGuestMain;

    public void UpdatePartsCount()
    {
        panelGuestMain.UpdatePartsCount();
        panelGuestMain.NextGuestButtonAttractAttention();
    }
}
