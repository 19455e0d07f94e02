/*
 * Holds the rating panel's template, which ModuleQuestRateUs adds to the canvas.
 */
namespace KAVRO.Quests;

[FullName("KAVRO.Mossgroves.Ui.RepositoryPanelRateUs")]
public sealed class RepositoryPanelRateUs : RepositoryBase
{
    readonly PanelRateUs panelRateUs = Template.Of(PanelRateUs.Build);

    public PanelRateUs GetPanelRateUs() => panelRateUs;
}
