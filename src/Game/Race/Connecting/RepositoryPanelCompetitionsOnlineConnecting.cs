/*
 * Keeps one template card made by ControllerPlayerInfo.Build, from which the connecting panel
 * creates the cards of its runners.
 */
namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Scenes.Home.Repositories.RepositoryPanelCompetitionsOnlineConnecting")]
public sealed class RepositoryPanelCompetitionsOnlineConnecting : RepositoryBase
{
    readonly ControllerPlayerInfo controllerPlayerInfo = Template.Of(ControllerPlayerInfo.Build);

    public ControllerPlayerInfo GetControllerPlayerInfo() => controllerPlayerInfo;
}
