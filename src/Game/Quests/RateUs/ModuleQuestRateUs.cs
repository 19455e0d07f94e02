/*
 * Brings in the rating panel when the module starts, from its place above the screen, passes its
 * closing on to GameEngine.ModuleQuestRateUsClose, and destroys the panel when the module ends.
 */
using KAVRO.Home;

namespace KAVRO.Quests;

/// <summary>Keeps the dog's question open until it is answered.</summary>
public sealed class ModuleQuestRateUs : ModuleBase
{
    PanelRateUs panelRateUs;

    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositoryPanelRateUs>().GetPanelRateUs();
        panelRateUs = GetSelector().InterfaceCanvas.AddPanel(template, PanelRateUs.Away);
        panelRateUs.Enable();
        panelRateUs.OnCloseAction += GameEngine.ModuleQuestRateUsClose;
    }

    protected override void DestroyInherit() => panelRateUs.Destroy();
}
