namespace KAVRO.Race.Running;

partial class ControllerCompetitionRunnerPlayer
{
    const float Size = 0.155f;

    // sideways and along the track: nearer than the first another runner is too near, and nearer than the second they touch
    static readonly Vector2 elbowRoom = new(0.8f, 1.8f);
    static readonly Vector2 body = new(0.6f, 1);

    /// <summary>No rival is shown farther from where it runs: two thirds of a lane aside, most of a body along the track.</summary>
    static readonly Vector3 farthest = new(0.6f, 0, 0.7f);

    /// <summary>The ways in which a rival can make room.</summary>
    static readonly Vector3[] dodges =
    [
        .. from along in (float[])[0, 1, -1]
           from aside in (float[])[0, 1, -1]
           select farthest * new Vector3(aside, 0, along),
    ];

    /// <summary>What it weighs to be inside another, against the square of a dodge's length.</summary>
    const float CrowdingWeight = 4;
    const float DodgeEase = 0.2f;

    // units a second in which a rival is shown to go over the track, and ahead or behind of where it runs
    const float MostAside = 2.2f;
    const float MostAlong = 3;

    /// <summary>Degrees that it heads and leans into a change of lanes.</summary>
    static readonly Vector3 swerve = new(0, 20, -16);

    /// <summary>A runner so far from the camera is heard at half its loudness.</summary>
    const float Earshot = 9;

    [Set] SceneNode leaning;
    [Set] Particles sparks;
    float shownX;
    float lean;
    bool isSparkling;

    public static ControllerCompetitionRunnerPlayer Build()
    {
        var figure = new DogFigure();
        figure.Body.Mesh = Dog.FarBody;
        var runner = new ControllerCompetitionRunnerPlayer { figure = figure };
        figure.Node.Add(runner.animator = new(RunnerMachine.Machine));
        figure.Node.LocalScale = new(Size);
        figure.Life.Wag = 0.8f;
        _ = new SceneNode("Runner")
        {
            runner,
            (runner.leaning = new("Leaning")
            {
                figure.Node,
                new SceneNode("Sparks", 0, 0.15f, -0.15f) { (runner.sparks = new(RaceSigns.Sparks) { Order = 1 }) },
            }),
        };
        return runner;
    }

    protected override void OnStart()
    {
        shownX = Node.LocalPosition.X;
        sparks.Stop();
        sparks.Clear();
        animator.Play("Fidget", phase: Chance.Real(0, 1));
    }

    public void SetMood(RunnerMood mood) => animator.Set("Mood", (int)mood);

    /// <summary>Where it is seen, which may be a little beside where it runs.</summary>
    public Vector3 ShownPlace => leaning.Position;

    public bool IsOnAllFours => isMoveignForward || animator.InState("Crouch");

    /// <summary>
    /// Shows it where it is least in the way of the two others; say it in every frame. It slides over, and who is beside it
    /// is passed before or behind.
    /// </summary>
    public void KeepClearOf(
        ControllerCompetitionRunnerPlayer gamer, ControllerCompetitionRunnerPlayer rival, (float Left, float Right) room)
    {
        var place = Node.LocalPosition;
        var wish = Vector3.Lerp(ShownPlace, ChooseDodge(gamer.ShownPlace, rival.ShownPlace, room), DodgeEase);
        wish = OutOf(gamer.ShownPlace, OutOf(rival.ShownPlace, wish));
        wish = Vector3.Clamp(wish, place - farthest, place + farthest);
        shownX = ModifierBase.CalculateValue(shownX, Math.Clamp(wish.X, room.Left, room.Right), MostAside);
        var along = ModifierBase.CalculateValue(leaning.LocalPosition.Z, wish.Z - place.Z, MostAlong);
        leaning.LocalPosition = new(shownX - place.X, 0, along);
    }

    Vector3 ChooseDodge(Vector3 gamer, Vector3 rival, (float Left, float Right) room)
    {
        var place = Node.LocalPosition;
        var best = place;
        var least = float.MaxValue;
        foreach (var dodge in dodges)
        {
            var wish = place + dodge;
            wish.X = Math.Clamp(wish.X, room.Left, room.Right);
            var crowding = Crowding(wish - gamer) + Crowding(wish - rival);
            var cost = Vector3.DistanceSquared(wish, place) + CrowdingWeight * crowding;
            if (cost >= least)
                continue;
            least = cost;
            best = wish;
        }
        return best;
    }

    /// <summary>1 for two in the same place, 0 for two with room enough.</summary>
    static float Crowding(Vector3 apart)
    {
        var depth = Math.Max(0, 1 - (new Vector2(apart.X, apart.Z) / elbowRoom).Length());
        return depth * depth;
    }

    /// <summary>The nearest place at which a runner doesn't touch the other.</summary>
    static Vector3 OutOf(Vector3 other, Vector3 place)
    {
        var apart = place - other;
        var distance = (new Vector2(apart.X, apart.Z) / body).Length();
        return distance is > 0 and < 1 ? other + apart / distance : place;
    }

    public void Stumble() => animator.Trigger("Stumble");

    public void PlaySound(MusicType sound)
    {
        var away = Vector3.Distance(Node.Position, Camera.Main?.Node.Position ?? Node.Position) / Earshot;
        // the rivals change lanes all the time, and mustn't drown the player's own
        var volume = isAutoControllActive ? 0.4f / (1 + away * away) : -1;
        ManagerMusic.Play(sound, new() { volume = volume });
    }

    void ShowPace()
    {
        animator.Speed = isMoveignForward ? Speed / MoveSpeed : 1;
        lean += ((isMoveignForward ? Slide : 0) - lean) * 0.2f;
        leaning.LocalRotation = Turn.Euler(swerve * lean);

        var isOnStardust = isMoveignForward && moveSpeedAdditional > 0;
        if (isOnStardust)
            sparks.Colour = Colour.Lerp(ControllerStardust.ColourOf((int)moveSpeedAdditional), Colour.White, 0.55f);
        if (isOnStardust == isSparkling)
            return;
        isSparkling = isOnStardust;
        if (isSparkling)
            sparks.Play();
        else
            sparks.Stop();
    }
}
