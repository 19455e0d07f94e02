namespace KAVRO.Play;

/// <summary>
/// Does at random all that a player can do to the game, always the same for a seed, and now and then sees whether there is
/// still a way out. Its deeds are lines of a play; when something breaks it tells the last of them.
/// </summary>
sealed class Monkey(Robot robot, int seed)
{
    const int LinesTold = 12;

    /// <summary>Seconds of nonsense between two looks for the way out.</summary>
    const int FewestSeconds = 20;
    const int MostSeconds = 120;

    /// <summary>Seconds, and as many deeds, in which what an activity has left behind must be gone.</summary>
    const int Tidying = 3;

    static readonly string[] jumps = ["+20s", "+5m", "+45m", "+8h", "+3d", "+400d", "-30s", "-2h", "-3d"];

    readonly Random dice = new(seed);
    readonly List<string> lines = [];
    (string? What, double Since, int Looks) leftover;

    /// <summary>All that it has done.</summary>
    public IReadOnlyList<string> Lines => lines;

    /// <summary>The scene that it works in: it goes back there after each restart, and after each way out.</summary>
    public string? Scene { get; init; }

    /// <summary>Tells what broke, if anything did.</summary>
    public string? Run(float minutes)
    {
        var start = robot.Elapsed;
        try
        {
            for (var end = start + minutes * 60; robot.Elapsed < end;)
            {
                if (Scene != null && Scene != Scenes.Current && lines.Count > 0)
                    Say($"restart {Scene}");
                for (var look = Math.Min(end, robot.Elapsed + dice.Next(FewestSeconds, MostSeconds)); robot.Elapsed < look;)
                {
                    Act();
                    Wait(dice.Next(1, 40));
                    WatchLeftovers();
                }
                foreach (var key in Enum.GetValues<KeyName>().Where(key => Input.Held(key)))
                    Say($"keyup {key}");
                Say("leave");
            }
            return null;
        }
        catch (Exception e)
        {
            var what = e is PlayException ? e.Message : e.ToString();
            return $"seed {seed} after {robot.Elapsed - start:0} s: {what}\n    " + string.Join("\n    ", lines.TakeLast(LinesTold));
        }
    }

    void Act()
    {
        switch (dice.Next(200))
        {
            case < 110:
                Say($"hold {Somewhere()} {Frames(0, 7)}");
                break;
            case < 130:
                var twice = Somewhere();
                Say($"hold {twice} 0");
                Wait(dice.Next(0, 10));
                Say($"hold {twice} 0");
                break;
            case < 134:
                Say($"hold {Somewhere()} {Frames(20, 120)}");
                break;
            case < 168:
                Say($"drag {Anywhere()} {Anywhere()} {Frames(3, 40)}");
                break;
            case < 176:
                Say("key Escape");
                break;
            case < 186:
                var key = dice.GetItems(Enum.GetValues<KeyName>(), 1)[0];
                Say(Input.Held(key) ? $"keyup {key}" : dice.Next(4) == 0 ? $"keydown {key}" : $"key {key} {Frames(1, 20)}");
                break;
            case < 188:
                Say($"wheel {dice.Next(-5, 6)}");
                break;
            case < 194:
                Wait(dice.Next(60, 300));
                break;
            case < 197:
                Say("minimise");
                if (dice.Next(2) == 0)
                    JumpTheClock();
                Wait(dice.Next(1, 120));
                Say("restore");
                break;
            case < 199:
                JumpTheClock();
                break;
            default:
                Say($"{(dice.Next(2) == 0 ? "restart" : "kill")} {Scene}".TrimEnd());
                break;
        }
    }

    /// <summary>Here too, since the next tap often tidies up what a player would have met.</summary>
    void WatchLeftovers()
    {
        var now = Skill.Running() is RoamSkill ? RoamSkill.Leftover() : null;
        if (now != leftover.What)
            leftover = (now, Clock.Now, 0);
        leftover.Looks++;
        if (now != null && Clock.Now > leftover.Since + Tidying && leftover.Looks > Tidying)
            throw new PlayException($"{now} in the rooms");
    }

    void JumpTheClock() => Say($"clock {dice.GetItems(jumps, 1)[0]}");
    void Wait(int frames) => Say($"wait {frames / 60f:0.###}");
    string Frames(int least, int most) => $"{dice.Next(least, most + 1) / 60f:0.###}";
    string Anywhere() => $"{dice.Next(Screen.Width)} {dice.Next(Screen.Height)}";

    /// <summary>Every other time a button.</summary>
    string Somewhere() => dice.Next(2) == 0 && Finder.LiveButtons() is [_, ..] buttons && buttons[dice.Next(buttons.Count)] is var at
        ? $"{at.X:0} {at.Y:0}"
        : Anywhere();

    void Say(string line)
    {
        lines.Add(line);
        robot.Say(line);
        if (robot.Errors.Count > 0)
            throw new PlayException(robot.Errors[0]);
    }
}
