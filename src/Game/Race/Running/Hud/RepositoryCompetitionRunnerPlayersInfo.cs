namespace KAVRO.Race.Running;

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerPlayersInfo")]
public sealed class RepositoryCompetitionRunnerPlayersInfo : RepositoryBase
{
    public ControllerCompetitionRunnerPlayersInfo PlayersInfo { get; } = Template.Of(ControllerCompetitionRunnerPlayersInfo.Build);
    public ControllerCompetitionRunnerPlayersInfoLeaders Leaders { get; } = Template.Of(ControllerCompetitionRunnerPlayersInfoLeaders.Build);
    public ControllerPlayersInfoPointsChange PointsChange { get; } = Template.Of(ControllerPlayersInfoPointsChange.Build);
    public ControllerRewards Rewards { get; } = Template.Of(ControllerRewards.Build);
}
