using KAVRO.Race;
using KAVRO.Race.Running;

namespace KAVRO.Play;

partial class Robot
{
    /// <summary>race Run2: a new race of that kind, against rivals that it draws itself.</summary>
    void DoRace(Step step)
    {
        var kind = Enum.Parse<TOnline>(step.OneOf(0, Enum.GetNames<TOnline>()[1..]));
        Frames(1);
        Saved.Get<SettingsOnline>().SetLastPlayedOnline(kind, 0);
        Scenes.Open(RaceScene.Name);
        Frames(2);
    }

    /// <summary>Takes the luck out of a race: both rivals leave it early, or too late to matter.</summary>
    void DoDropout(Step step)
    {
        var player = RaceSkill.Runner("playerGamer");
        foreach (var rival in World.All<ControllerCompetitionRunnerPlayer>().Where(runner => runner != player))
            rival.SetDisconectDelay((float)step.Number(0, "the seconds"));
    }
}
