/*
 * Creates the reward cards from a pooled template, registered when the panel is initialized.
 * ActivateRewardInfo is the whole way to a filled card, while CreateControllerRewards gives an
 * empty one.
 */
namespace KAVRO.Race.Running;

/// <summary>Holds the cards over those who have finished.</summary>
public sealed class PanelRewards : PanelBase
{
    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryCompetitionRunnerPlayersInfo>();
        AddControllerForCreate(repository.controllerRewards, Node, usePool: true);
    }

    public ControllerRewards CreateControllerRewards(Vector3 position) => Create<ControllerRewards>(position);

    public ControllerRewards ActivateRewardInfo(
        ControllerCompetitionRunnerPlayer player, int place, int moneyAddCount, UiRect canvasRectTransform)
    {
        // The position given here is only a start; SetParameters gets the runner and the canvas
        // before the caller has the card.
        var card = CreateControllerRewards(Vector3.Zero);
        card.SetParameters(player, place, moneyAddCount, canvasRectTransform);
        return card;
    }
}
