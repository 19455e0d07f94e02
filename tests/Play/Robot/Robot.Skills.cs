using KAVRO.Framework;

namespace KAVRO.Play;

// steps in which the robot plays by itself
partial class Robot
{
    /// <summary>Seconds: the walk to a thing or the loading of a scene may come before an activity.</summary>
    const float WaitForActivity = 20;
    const float LongestPlay = 300;

    readonly Diary diary = new();

    /// <summary>Those that played last.</summary>
    Hands? hands;

    /// <summary>begin PatACakeManager: something to do at home that no button leads to.</summary>
    void DoBegin(Step step)
    {
        var managers = World.All<Pet.Manager>();
        var name = step.OneOf(0, [.. managers.Select(one => one.GetType().Name).Order()]);
        ObjectReferences.mainManager!.ActivateManager(managers.Find(one => one.GetType().Name == name)!);
        Frames(1);
    }

    /// <summary>level Crushwick 3: straight into that level of a game, the first being 0; open or not, and for no step.</summary>
    void DoLevel(Step step)
    {
        var game = Enum.Parse<Progression.TGame>(step.OneOf(0, Enum.GetNames<Progression.TGame>()[1..]));
        var level = (int)step.Number(1, "the level");
        Frames(1);
        var games = Saved.Get<Progression.SettingsGames>();
        // the game itself would open its first level instead
        if (games.GetLevelHolder(game, level) == null)
            throw new PlayException($"{game} has the levels 0 to {games.GetLevelHolderList(game).Length - 1}");
        games.SetLastPlayedGame(game, level);
        Scenes.Open($"{game}");
        Frames(2);
    }

    /// <summary>play attentive, play slow, play idle: the running activity to its end, or for five minutes, or so many seconds.</summary>
    void DoPlay(Step step)
    {
        var manner = step.OneOf(0, "attentive", "slow", "careless", "idle");
        var frames = step.Number(1, "seconds", LongestPlay) * 60;
        Await(() => Skill.Running() is { Layer: > SkillLayer.Scene }, WaitForActivity,
            () => $"there is nothing to play: {Skill.Whereabouts()}");
        using var player = NewPlayer(manner);
        var activity = player.Skill!;
        for (; frames > 0 && activity.IsRunning; frames--)
            player.Play();
    }

    /// <summary>repeat 1.5: the hands that have just played go on with what they did last, as those do that can't stop at once.</summary>
    void DoRepeat(Step step)
    {
        var seconds = step.Number(0, "seconds");
        if (hands == null)
            throw new PlayException("nobody has played yet");
        hands.Repeat(seconds);
        for (var left = seconds * 60; left > 0; left--)
        {
            hands.Frame();
            Frames(1);
        }
        hands.Drop();
    }

    /// <summary>
    /// help 5: does what the dog asks for, so many minutes. Behind it may stand "slow"; "restarting", to close the game after
    /// each task; "lessons", to stop after a newcomer's; and "until NAME", to stop when that can be tapped.
    /// </summary>
    void DoHelp(Step step)
    {
        var until = Array.IndexOf(step.Words, "until");
        var goal = until < 0 ? null : step.Word(until + 1, "the name");
        if (step.Words.Skip(1).Except(["slow", "restarting", "lessons", "until", goal]).FirstOrDefault() is { } unknown)
            throw new PlayException($"\"{unknown}\" is none of slow, restarting, lessons, until");
        using var player = NewPlayer(step.Words.Contains("slow") ? "slow" : "attentive");
        new Helper(this, player)
        {
            Goal = goal,
            Restarts = step.Words.Contains("restarting"),
            Lessons = step.Words.Contains("lessons") ? new() : null,
        }.Play(step.Number(0, "minutes"));
    }

    /// <summary>days 30: three visits on each, and a diary. Behind it may stand "slow", and "skipping" for no sponsor's card.</summary>
    void DoDays(Step step)
    {
        if (step.Words.Skip(1).Except(["slow", "skipping"]).FirstOrDefault() is { } unknown)
            throw new PlayException($"\"{unknown}\" is none of slow, skipping");
        var manner = step.Words.Contains("slow") ? "slow" : "attentive";
        new Visitor(this, diary, manner, step.Words.Contains("skipping")).Live((int)step.Number(0, "days"));
    }

    /// <summary>Takes the way out of whatever is on, and fails if the game is stuck.</summary>
    void DoLeave(Step step) => new WayOut(this).Find();

    /// <summary>monkey 2: lets the monkey loose where the play has led, so many minutes.</summary>
    void DoMonkey(Step step)
    {
        if (new Monkey(this, dice.Next()).Run(step.Number(0, "minutes")) is { } failure)
            throw new PlayException(failure);
    }

    public Player NewPlayer(string manner) => new(this, hands = manner == "idle" ? null : new(Reflexes.Of(manner), dice));
}
