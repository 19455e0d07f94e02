/*
 * Keeps the rows of the leaders' list and sorts out those that share a place. Rows come from a
 * pooled template, and in every frame each is told how many newer rows stand on the same place, so
 * that it can go below them.
 */
namespace KAVRO.Race.Running;

/// <summary>The three runners in their order, along the upper edge. The last one stands at its origin.</summary>
public sealed class PanelLeaders : PanelBase
{
    /// <summary>The newest first.</summary>
    readonly List<ControllerCompetitionRunnerPlayersInfoLeaders> rows = [];

    public static UiRect Build()
    {
        var root = new UiRect(nameof(PanelLeaders), 290, -110) { new PanelLeaders() };
        root.LocalScale = new(1.45f);
        return root.Anchor(0.5f, 1);
    }

    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryCompetitionRunnerPlayersInfo>();
        AddControllerForCreate(repository.controllerCompetitionRunnerPlayersInfoLeaders, Node, usePool: true);
    }

    public ControllerCompetitionRunnerPlayersInfoLeaders CreatePlayersInfoLeaders(Vector2 position)
    {
        rows.Insert(0, Create<ControllerCompetitionRunnerPlayersInfoLeaders>(new(position, 0)));
        return rows[0];
    }

    protected override void UpdateInherit()
    {
        // Counts the rows met so far on each place: places 0, 1 and 1 give 0, 0 and 1. A place
        // beyond the number of rows shares the last slot; a negative one would throw.
        Span<int> onPlace = stackalloc int[rows.Count + 1];
        foreach (var row in rows)
            row.GoBelow(onPlace[Math.Min(row.Place, rows.Count)]++);
    }
}
