using KAVRO.Race.Running;

namespace KAVRO.Play;

partial class Robot
{
    /// <summary>Takes the luck out of a race: both rivals leave it early, or too late to matter.</summary>
    void DoDropout(Step step)
    {
        var player = RaceSkill.Runner("playerGamer");
        foreach (var rival in World.All<ControllerCompetitionRunnerPlayer>().Where(runner => runner != player))
            rival.SetDisconectDelay((float)step.Number(0, "the seconds"));
    }
}
