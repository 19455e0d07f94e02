/*
 * Holds one template for each kind of label, row, number and card in the race's display. The
 * panels read them in their InitializeInherit and register them with their pools.
 */
namespace KAVRO.Race.Running;

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerPlayersInfo")]
public sealed class RepositoryCompetitionRunnerPlayersInfo : RepositoryBase
{
    /// <summary>
    /// An initializer, not a getter body: Build runs once for the repository, and every read gives
    /// the same template.
    /// </summary>
    public ControllerCompetitionRunnerPlayersInfo controllerCompetitionRunnerPlayersInfo { get; } =
        Template.Of(ControllerCompetitionRunnerPlayersInfo.Build);

    public ControllerCompetitionRunnerPlayersInfoLeaders controllerCompetitionRunnerPlayersInfoLeaders { get; } =
        Template.Of(ControllerCompetitionRunnerPlayersInfoLeaders.Build);

    public ControllerPlayersInfoPointsChange controllerPlayersInfoPointsChange { get; } =
        Template.Of(ControllerPlayersInfoPointsChange.Build);

    public ControllerRewards controllerRewards { get; } =
        Template.Of(ControllerRewards.Build);
}
