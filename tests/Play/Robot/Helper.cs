using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>Does what the dog asks for, one task after another, as a player who has understood the game, and tells how far that leads.</summary>
sealed class Helper(Robot robot, Player player)
{
    /// <summary>Seconds for one task, or for the next to come; and for one in which a game is played.</summary>
    const float Longest = 150;
    const float LongestWithGame = 900;

    const int FramesBetweenLooks = 30;
    const string Nothing = "nothing";

    /// <summary>It stops when a thing of this name can be tapped, and fails if none ever can.</summary>
    public string? Goal { get; init; }

    /// <summary>It closes the game after every task, and starts it again.</summary>
    public bool Restarts { get; init; }

    /// <summary>It stops when these are over, and fails if they never are.</summary>
    public Lessons? Lessons { get; init; }

    string task = Nothing;
    int level;
    int coins;
    double since;
    float patience;

    public void Play(float minutes)
    {
        for (var end = robot.Elapsed + minutes * 60; robot.Elapsed < end;)
        {
            Lessons?.Watch();
            if (Lessons?.Left <= 0)
                return;
            Follow();
            for (var i = 0; i < FramesBetweenLooks; i++)
            {
                // often enough to come before the hands do
                if (Goal != null && i % 6 == 0 && Finder.Find(Goal) is { } goal && Finder.Target(goal) != null)
                    return;
                player.Play();
            }
        }
        if (Goal != null)
            throw new PlayException($"\"{Goal}\" hasn't come; {Skill.Whereabouts()}");
        if (Lessons != null)
            throw new PlayException($"{Lessons.Left} lessons are left; {Skill.Whereabouts()}");
    }

    void Follow()
    {
        var now = TaskNow();
        var reached = Saved.Get<SettingsLevel>().GetCurrentLevel();
        if (now != task || reached != level)
        {
            var isDone = now != task && task != Nothing;
            task = now;
            level = reached;
            since = robot.Elapsed;
            patience = Longest;
            Console.WriteLine($"  {Clock.Now,5:0} s  level {level}  {task}");
            if (isDone && Restarts)
                Restart();
        }
        // saving up for a dear thing takes long, and is no standstill
        var purse = Saved.Get<SettingsItems>().GetItem(TItem.Coins);
        if (purse > coins && task.StartsWith(nameof(TQuest.CustomizationBuy)))
            since = robot.Elapsed;
        coins = purse;
        if (player.Skill?.Layer == SkillLayer.Game)
            patience = LongestWithGame;
        if (robot.Elapsed > since + patience)
            throw new PlayException($"{task} takes longer than {patience} seconds; {Skill.Whereabouts()}");
    }

    /// <summary>Only the home has cards: elsewhere the task is the one that led there.</summary>
    string TaskNow() => ObjectReferences.mainManager?.GetActiveManager() == null
        ? task
        : World.All<ControllerQuest>(inactive: true).Find(card => !card.IfCompleted())?.GetQuestAsString() ?? Nothing;

    void Restart()
    {
        player.Dispose();
        robot.Say("restart");
    }
}
