using KAVRO.MiniGames.Platformer;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>
/// Plays the platformer with its two buttons. Ten times a second he thinks the next seconds through, from where the hero
/// will be when his hands have caught up, and wishes for the button with which the best way begins.
/// </summary>
[Skill(SkillLayer.Game)]
sealed class PlatformerSkill : Skill
{
    /// <summary>At a prompt that doesn't go away he lets go and presses anew, so many frames apart.</summary>
    const int FramesOfTry = 90;

    sealed record Habit
    {
        public bool UsesPointer;
    }

    static readonly PerStart<Habit> habit = new(() => new());

    /// <summary>What he has wished in each of the frames that his hands are behind.</summary>
    readonly Queue<Side> onItsWay = [];
    ControllerPlayer? hero;
    Course course = null!;
    Side wished;
    Side arrived;
    int frames;
    int framesAtPrompt;
    int lastPress = -1000;

    public override bool IsRunning => Scenes.Current == $"{TGame.Bramblit}" && !Scenes.IsLoading
        && World.Find<SocCommon>() != null && !GamesBoardSkill.IsOver;

    public static ControllerPlayer Hero => World.Find<ControllerPlayer>() ?? throw new PlayException("there is no hero");

    public static void UsePointer(bool value) => habit.Value.UsesPointer = value;

    public override void Play() { }

    public override void Leave() => Hands.Press(KeyName.Escape);

    public override void Steer()
    {
        if (!hero.Alive())
        {
            hero = Hero;
            course = Course.Of(Saved.Get<SettingsGames>().GetLastPlayedLevel(TGame.Bramblit));
        }
        // speeds are told from two frames in a row
        if (frames % Course.FramesOfStep == 0)
            course.Glance(Eyes, hero);
        else if (frames % Course.FramesOfStep == 1)
            Wish(Decide(hero));
        course.Follow(hero);
        frames++;
        onItsWay.Enqueue(wished);
        if (onItsWay.Count > Hands.Delay * 60)
            arrived = onItsWay.Dequeue();
    }

    Side Decide(ControllerPlayer hero)
    {
        framesAtPrompt = hero.IfPaused() ? framesAtPrompt + Course.FramesOfStep : 0;
        if (World.Find<ControllerButtonClickTrainings>()?.Node.Parent is { } pointedAt)
            return framesAtPrompt % FramesOfTry == Course.FramesOfStep ? Side.None
                : pointedAt == ButtonOf(Side.Left) ? Side.Left
                : Side.Right;
        if (hero.IfPaused() || ButtonOf(Side.Right)?.Object.Get<Framework.ButtonController>()?.IfActive() != true)
            return Side.None;
        var pace = (int)(Hands.Pace * 60);
        return course.Plan(hero, arrived, onItsWay, pace, framesUntilFree: lastPress + pace - frames);
    }

    void Wish(Side side)
    {
        if (side == wished)
            return;
        if (habit.Value.UsesPointer)
            Hands.LetGo();
        else if (wished != Side.None)
            Hands.Hold(KeyOf(wished), false);
        wished = side != Side.None && Press(side) ? side : Side.None;
        if (wished != Side.None)
            lastPress = frames;
    }

    bool Press(Side side) => habit.Value.UsesPointer
        ? ButtonOf(side) is { } button && Finder.Target(button) is { } pixel && Hands.Hold(pixel)
        : Hands.Hold(KeyOf(side), true);

    static KeyName KeyOf(Side side) => side == Side.Left ? KeyName.Left : KeyName.Right;

    static SceneNode? ButtonOf(Side side) => Finder.Find((side, Screen.Turned) switch
    {
        (Side.Left, false) => "buttonBottomLeft",
        (Side.Right, true) => "buttonTopRight",
        _ => "buttonBottomRight",
    });

    [Number("lives")]
    static int Lives() => World.Find<PanelGamesMainHorizontal>()?.GetLifesCount() ?? 0;

    /// <summary>In hundredths of a unit.</summary>
    [Number("heroX")]
    static int HeroX() => (int)MathF.Round(100 * Hero.Node.Position.X);

    [Number("heroY")]
    static int HeroY() => (int)MathF.Round(100 * Hero.Node.Position.Y);

    [Number("crawling")]
    static int Crawling() => Hero.GetPlayerState() == ControllerPlayer.PlayerState.CREEP ? 1 : 0;

    [Number("cheering")]
    static int Cheering() => Hero.GetAnimator().StateName().EndsWith("Cheer") ? 1 : 0;

    /// <summary>Those that lie in a bush, a tree, a rock, a reef or a branch.</summary>
    [Number("buriedBones")]
    static int BuriedBones() => World.All<ControllerSign>().Count(sign =>
        Space.Ray(sign.Node.Position with { Z = -4 }, Vector3.UnitZ, 8, out var hit, caller: sign.Object)
        && hit.Collider is CapsuleCollider
        && hit.Collider.Get<ControllerProp>() != null);

    /// <summary>Of the picture as the player sees it.</summary>
    [Number("shownWidth")]
    static int ShownWidth() => (int)Screen.Shown.X;

    /// <summary>What the points so far are worth, at a level's factor in percent.</summary>
    [Number("boneCoins")]
    static int BoneCoins(int percent) => World.Find<PanelGamesMainHorizontal>()!.GetPoints() * percent * 8 / 1000;
}
