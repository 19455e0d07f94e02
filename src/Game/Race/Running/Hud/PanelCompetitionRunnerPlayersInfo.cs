/*
 * Makes the labels over the runners and the numbers that show lost points, both from pooled
 * templates below its own node. InitializeInherit has to register the templates before either can
 * be created.
 */
namespace KAVRO.Race.Running;

/// <summary>Holds the labels that float over the runners.</summary>
public sealed class PanelCompetitionRunnerPlayersInfo : PanelBase
{
    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryCompetitionRunnerPlayersInfo>();
        AddControllerForCreate(repository.controllerCompetitionRunnerPlayersInfo, Node, usePool: true);
        AddControllerForCreate(repository.controllerPlayersInfoPointsChange, Node, usePool: true);
    }

    public ControllerCompetitionRunnerPlayersInfo CreatePlayersInfo(float x, float y) =>
        Create<ControllerCompetitionRunnerPlayersInfo>(new(x, y, 0));

    /// <summary>
    /// Starts where the label is at that moment. The sign of count doesn't matter: 3 and -3 both
    /// show as -3.
    /// </summary>
    public void CreatePlayerDamageInfo(ControllerCompetitionRunnerPlayersInfo playersInfo, int count) =>
        CreateController<ControllerPlayersInfoPointsChange>(new(playersInfo.Rect.AnchoredPosition, 0))?.SetCount(-Math.Abs(count));
}
