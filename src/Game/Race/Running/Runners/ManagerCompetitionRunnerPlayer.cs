/*
 * Creates runners at a position out of a pool, which ManagerOfContainer fills from the repository
 * below. CreatePlayer throws if the repository lacks the template.
 */
namespace KAVRO.Race.Running;

public sealed class ManagerCompetitionRunnerPlayer : ManagerOfContainer<RepositoryCompetitionRunnerPlayer>
{
    public ControllerCompetitionRunnerPlayer CreatePlayer(Vector3 position) => Create<ControllerCompetitionRunnerPlayer>(position);
}

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerPlayer")]
public sealed class RepositoryCompetitionRunnerPlayer : RepositoryBase
{
    /// <summary>
    /// The attribute names the manager that this template is listed for.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerPlayer))]
    readonly ControllerCompetitionRunnerPlayer player = Template.Of(ControllerCompetitionRunnerPlayer.Build);

    public ControllerCompetitionRunnerPlayer GetPlayer() => player;
}
