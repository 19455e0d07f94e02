/*
 * Holds one template each of the coin panel, the coin and the +1 mark, set when the repository is
 * created. The module and the panel pass them on to create what is shown.
 */
namespace KAVRO.Quests;

[FullName("KAVRO.Mossgroves.Modules.QuestCoinsFall.RepositoryQuestCoinsFall")]
public sealed class RepositoryQuestCoinsFall : RepositoryBase
{
    readonly PanelQuestCoinsFall panelQuestCoinsFall = Template.Of(PanelQuestCoinsFall.Build);
    readonly ControllerCoin controllerCoin = Template.Of(ControllerCoin.Build);
    readonly ControllerPlusOneIcon controllerPlusOneIcon = Template.Of(ControllerPlusOneIcon.Build);

    public PanelQuestCoinsFall GetPanelQuestCoinsFall() => panelQuestCoinsFall;
    public ControllerCoin GetControllerCoin() => controllerCoin;
    public ControllerPlusOneIcon GetControllerPlusOneIcon() => controllerPlusOneIcon;
}
