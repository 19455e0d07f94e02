namespace KAVRO.Play;

/// <summary>Somebody at the game: gives the hands to the skill for what is foremost, frame by frame.</summary>
/// <param name="hands">The idle player has none.</param>
sealed class Player(Robot robot, Hands? hands) : IDisposable
{
    /// <summary>Asking all skills whether they run costs more than a frame of the game.</summary>
    const int FramesBetweenLooks = 6;

    /// <summary>Seconds that a screen which no skill knows has, before Esc is tried.</summary>
    const float Puzzled = 2;

    /// <summary>Interrupted ones too: they go on with what they remember.</summary>
    readonly List<Skill> begun = [];
    Skill? skill;
    int untilLook;

    /// <summary>What he does otherwise than the skills would: it is asked first, and tells whether it has used the hands.</summary>
    public Func<Skill, Hands, bool>? Habit { get; set; }

    public Skill? Skill
    {
        get
        {
            if (untilLook <= 0 || skill?.IsRunning == false)
                Look();
            return skill;
        }
    }

    /// <summary>One frame of playing to win.</summary>
    public void Play() => Frame(leaves: false);

    /// <summary>One frame on the way out.</summary>
    public void Leave() => Frame(leaves: true);

    void Frame(bool leaves)
    {
        var now = Skill;
        untilLook--;
        if (hands != null)
        {
            if (!leaves)
                now?.Steer();
            if (hands.Free)
                Click(hands, now, leaves);
            hands.Frame();
        }
        robot.Frames(1);
        if (robot.Errors.Count > 0)
            throw new PlayException(robot.Errors[0]);
    }

    void Click(Hands hands, Skill? skill, bool leaves)
    {
        if (skill == null)
        {
            hands.Press(KeyName.Escape);
            hands.Rest(Puzzled);
        }
        else if (leaves)
            skill.Leave();
        else if (Habit?.Invoke(skill, hands) != true)
            skill.Play();
    }

    void Look()
    {
        untilLook = FramesBetweenLooks;
        var type = Skill.Running()?.GetType();
        if (type == skill?.GetType())
            return;
        begun.RemoveAll(one => !one.IsRunning);
        skill = begun.Find(one => one.GetType() == type);
        if (skill == null && type != null)
            begun.Add(skill = (Skill)Activator.CreateInstance(type)!);
        if (hands == null)
            return;
        hands.Relax();
        if (skill == null)
            hands.Rest(Puzzled);
        else
            skill.Hands = hands;
    }

    /// <summary>Takes the hands off mouse and keys.</summary>
    public void Dispose()
    {
        if (hands?.Drop() == true)
            robot.Frames(2);
    }
}
