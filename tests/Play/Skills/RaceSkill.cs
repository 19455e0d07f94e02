using KAVRO.Framework;
using KAVRO.Race;
using KAVRO.Race.Running;
using static KAVRO.Race.Running.ControllerTrackElementBase;
using RaceEngine = KAVRO.Race.Running.GameEngine;

namespace KAVRO.Play;

/// <summary>Three times a second he weighs his lane against those beside it, as far as he looks ahead.</summary>
[Skill(SkillLayer.Game)]
sealed class RaceSkill : Skill
{
    const float Sight = 8;
    const float DecisionSeconds = 1 / 3f;

    /// <summary>He thinks of the track in pieces of this length. A hit is as bad as this much stardust of the first level is good.</summary>
    const float Stride = 0.5f;
    const float HitLength = 16;

    /// <summary>Seconds from the press until he is clear of the old lane's crate, and in the new lane's.</summary>
    const float CrossingSeconds = 0.36f;

    public static RaceEngine? Race => Scenes.Current == RaceScene.Name && !Scenes.IsLoading
        ? World.Find<SocCommon>()?.Race
        : null;

    public static ControllerCompetitionRunnerPlayer Runner(string name) =>
        World.All<ControllerCompetitionRunnerPlayer>().Single(runner => runner.Object.Name == name);

    public override bool IsRunning => Race?.IfOver() == false;

    public override void Play()
    {
        var dog = Runner("playerGamer");
        if (Race is not { } race || !race.IfRunning() || dog.IfTrackFinished())
            return;
        var best = ((TrackLine[])[TrackLine.None, TrackLine.Left, TrackLine.Right]).MaxBy(step => Worth(race, dog, step));
        if (best != TrackLine.None)
            Hands.Press(best == TrackLine.Left ? KeyName.Left : KeyName.Right);
        Hands.Rest(DecisionSeconds);
    }

    float Worth(RaceEngine race, ControllerCompetitionRunnerPlayer dog, TrackLine step)
    {
        var old = dog.GetTrackLine();
        var lane = step == TrackLine.None ? old : Beside(old, step);
        var here = dog.Node.Position.Z;
        var pressed = here + dog.Speed * Hands.Delay;
        var crossed = pressed + dog.Speed * CrossingSeconds;
        var pieces = race.GetTrackElementsNext(dog, 5);
        var worth = 0f;
        for (var z = pressed; z < here + Sight; z += Stride)
        {
            if (pieces.FindLast(piece => piece.Node.Position.Z - Workshop.TrackPieces.Lead <= z) is not { } piece)
                continue;
            if (!piece.IfHasTrackLine(lane))
            {
                // the farther from a lane that goes on, the worse
                worth -= HitLength * piece.GetTrackLines().Min(open => Math.Abs(SideOf(open) - SideOf(lane)));
                break;
            }
            worth += Stride * piece.GetStardustLevel(lane, isAtStart: z - piece.Node.Position.Z < 3.2f);
        }
        foreach (var crate in race.GetObstacleNext(dog, 4))
        {
            var front = crate.Node.Position.Z - 1.4f;
            var back = crate.Node.Position.Z - 0.5f;
            var isInNew = crate.GetTrackLine() == lane && back > (lane == old ? pressed : crossed - 0.6f);
            var isInOld = crate.GetTrackLine() == old && back > pressed && front < crossed - 0.6f;
            if (front < here + Sight && (isInNew || isInOld))
                worth -= HitLength;
        }
        return worth;
    }

    public override void Leave() => Hands.Tap("PanelButtons/buttonClose");

    /// <summary>One who has last run the long race.</summary>
    [Prepared("longRunner")]
    static void LongRunner(SelectorForSettings stores)
    {
        Players.Level20(stores);
        stores.GetSettings<SettingsOnline>().SetLastPlayedOnline(TOnline.Run2, 0);
    }

    [Number("place")]
    static int Place() => int.Parse(Finder.Find("playerGamerPlayersInfoLeaders/place")!.Object.Get<UiText>()!.Text);

    [Number("lane")]
    static int Lane() => SideOf(Runner("playerGamer").GetTrackLine()) + 2;

    [Number("wins")]
    static int Wins(TOnline kind) => Saved.Get<SettingsOnline>().GetStarsOpenedCountForOnline([kind]);
}

/// <summary>After the results, or when the race was broken off, there is only the way home.</summary>
[Skill(SkillLayer.Panel)]
sealed class RaceOverSkill : Skill
{
    public override bool IsRunning => RaceSkill.Race?.IfOver() == true;

    public override void Play()
    {
        if (!Hands.Tap("PanelButtons/buttonNext") && IsOpen<PanelDisconected>())
            Leave();
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}
