/*
 * Tests the track and how runners move on it: how the pieces join, where crates may stand, what a
 * hit costs, how lanes are changed, and what is drawn. A seed fixes each track, so a test that
 * needs a certain piece tries seeds until one has it. Most tests then put the player just before
 * the spot in question, let a short time pass and read lane, speed or position. Pieces are used
 * again further on while the race runs, so they are looked up when needed and not kept from one
 * race to the next.
 */
using KAVRO.Race;
using KAVRO.Race.Running;
using KAVRO.Tests.Engine;
using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Tests.Race;

public class TrackTests : RaceTest
{
    /// <summary>Of each kind. KAVRO_TRACKS asks for more.</summary>
    static readonly int tracks = int.Parse(Environment.GetEnvironmentVariable("KAVRO_TRACKS") ?? "4");

    [Theory]
    [InlineData(TOnline.Run1, 125, 2)]
    [InlineData(TOnline.Run2, 210, 3)]
    public void Every_track_is_whole_leaves_a_lane_free_and_its_race_ends(TOnline kind, float length, int bestStardust)
    {
        // Collected over all seeds and both checks. No single track has to show every stardust
        // level, but together they must show each from 0 to the best.
        var levels = new HashSet<int>();
        for (var seed = 1; seed <= tracks; seed++)
        {
            Open(kind, seed);
            Check();
            Until(Race.IfOver);
            // Checked again at the end, because by then pieces may have been taken from behind and
            // laid in front.
            Check();
            Assert.True(Gamer.IfTrackFinishedRotate());
            Assert.Equal(Pieces()[^1].Node.Position.Z, Gamer.Node.Position.Z);
            Assert.InRange(Gamer.Node.Position.Z, length, length + 19);
            // In the long race the first pieces have moved on by the end, while the short one
            // still has a piece near its start.
            Assert.Equal(kind == TOnline.Run2, Pieces()[0].Node.Position.Z > 10);
        }
        Assert.Equal(Enumerable.Range(0, bestStardust + 1), levels.Order());

        void Check()
        {
            var pieces = Pieces();
            foreach (var (before, piece) in pieces.Zip(pieces.Skip(1)))
            {
                // A piece has to begin exactly where the one before it ends, so its position is
                // that of its neighbour plus the neighbour's length.
                var step = ManagerCompetitionRunnerTrackCreate.GetTrackElementLength(before.GetTCompetitionRunnerTrackElement());
                Assert.Equal(before.Node.Position.Z + step, piece.Node.Position.Z, 0.01f);
                var lanes = piece.GetTrackLines();
                var crates = lanes.Count(lane => Race.GetObstacle(piece, lane) != null);
                // Large and narrow bridges carry no crates, nor does the piece right after a small
                // bridge. After a medium one there may be one crate, elsewhere two.
                var most = piece is ControllerBridgeLarge or ControllerBridgeNarrow || before is ControllerBridgeSmall ? 0
                    : before is ControllerBridgeMedium ? 1
                    : 2;
                Assert.InRange(crates, 0, most);
                // Without a lane in common a runner could not get from one piece to the next.
                Assert.NotEmpty(lanes.Intersect(before.GetTrackLines()));
                levels.UnionWith(lanes.Select(lane => piece.GetStardustLevel(lane, isAtStart: true)));
            }
        }
    }

    [Fact]
    public void A_piece_that_is_used_again_brings_no_crate_from_its_old_place()
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            Open(TOnline.Run2, seed);
            var crate = Race.GetObstacleNext(Gamer, 99).First(one => one.Node.Position.Z > 70);

            // the crate's piece is just far enough behind to go, the crate itself is not
            Place(Gamer, TrackLine.Middle, crate.Node.Position.Z + 9.5f);
            Frames(1);
            // A crate stands 1.3 beyond its piece's position, so the player, 9.5 past the crate,
            // is 10.8 past the piece. Each crate left must belong to a piece of the present track
            // and stand at its proper distance.
            foreach (var box in World.All<ControllerObstacle>())
            {
                Assert.Contains(box.GetTrackElement(), Pieces());
                Assert.Equal(box.GetTrackElement()!.Node.Position.Z + 1.3f, box.Node.Position.Z, 0.01f);
            }
        }
    }

    [Fact]
    public void A_crate_costs_points_and_speed_once_and_only_in_its_lane()
    {
        Start();
        var crate = Race.GetObstacleNext(Gamer, 1)[0];
        var free = crate.GetTrackElement()!.GetTrackLines().First(lane => Race.GetObstacle(crate.GetTrackElement()!, lane) == null);
        // First past the crate in a lane of the same piece that has none; the player must come
        // through unhurt.
        Place(Gamer, free, crate.Node.Position.Z - 1.5f);
        Frames(12);
        Assert.True(Gamer.IfCanMakeDamager());

        // Brings the points to exactly 100, whatever they were, so the loss can be read from what
        // is left.
        Gamer.AddPoints(100 - Gamer.GetPoints());
        Place(Gamer, crate.GetTrackLine(), crate.Node.Position.Z - 1.5f);
        Frames(12);
        Assert.InRange(Gamer.GetPoints(), 90, 99);
        // The same bonus gives 6.5 soon after the hit and 8 once 2 seconds have passed, so a hit
        // costs 1.5 of speed for a while.
        Gamer.SetMoveSpeedBonus(3);
        Assert.Equal(6.5f, Gamer.Speed);
        Place(Gamer, TrackLine.Middle, 3);
        Seconds(2);
        Gamer.SetMoveSpeedBonus(3);
        Assert.Equal(8, Gamer.Speed);
    }

    [Fact]
    public void A_number_of_lost_points_drifts_away_from_a_runners_label_and_ends()
    {
        Start();
        World.Find<PanelCompetitionRunnerPlayersInfo>()!.CreatePlayerDamageInfo(World.Find<ControllerCompetitionRunnerPlayersInfo>()!, 7);
        var number = World.Find<ControllerPlayersInfoPointsChange>()!;
        var start = number.Rect.AnchoredPosition;
        Assert.Equal("-7", number.Object.GetBelow<UiText>()!.Text);
        Seconds(1);
        // After one second the number is 190 to 210 away from where it began, and after 2.2
        // seconds it is no longer active.
        Assert.Equal(200, Vector2.Distance(start, number.Rect.AnchoredPosition), 10f);
        Seconds(1.2);
        Assert.False(number.Object.Active);
    }

    [Fact]
    public void A_crate_that_has_just_come_down_jumps_for_the_next_runner_too()
    {
        Start();
        var crate = Race.GetObstacleNext(Gamer, 1)[0];
        // The first jump is over after 0.7 seconds. The player then comes within 1.35 of the
        // crate, which must be above 1.2 again a quarter of a second later.
        crate.Jump();
        Seconds(0.7);
        Place(Gamer, crate.GetTrackLine(), crate.Node.Position.Z - 1.35f);
        Seconds(0.25);
        Assert.True(crate.Node.Find("Jumper")!.Position.Y > 1.2f);
    }

    [Fact]
    public void Where_a_lane_ends_the_runner_is_pushed_onto_the_bridge_and_cannot_step_off_it()
    {
        ControllerTrackElementBase? bridge = null;
        for (var seed = 1; bridge == null; seed++)
        {
            Start(seed: seed);
            // The pattern matches only a piece whose one and only lane is the left.
            bridge = Pieces().Find(piece => piece.GetTrackLines() is [TrackLine.Left]);
        }
        // Half a unit before the bridge the player is still in the right lane, two lanes away from
        // the only one that goes on. The push also counts as a hit, so for a while the player
        // cannot be hurt again.
        Place(Gamer, TrackLine.Right, bridge.Node.Position.Z - 0.5f);
        Seconds(0.7);
        Assert.Equal(TrackLine.Left, Gamer.GetTrackLine());
        Assert.False(Gamer.IfCanMakeDamager());
        Press(KeyName.Right);
        Assert.Equal(TrackLine.Left, Gamer.GetTrackLine());
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.5f, false)]
    public void A_step_that_is_pressed_just_before_its_lane_begins_is_taken(float before, bool isTaken)
    {
        ControllerTrackElementBase? bridge = null;
        for (var seed = 1; bridge == null; seed++)
        {
            Start(seed: seed);
            var pieces = Pieces();
            // The piece after the bridge must have a middle lane, or the step to the right would
            // have nowhere to go. The check on the index keeps the last piece out.
            bridge = pieces.Where((piece, i) => piece.GetTrackLines() is [TrackLine.Left]
                && i + 1 < pieces.Count && pieces[i + 1].IfHasTrackLine(TrackLine.Middle)).FirstOrDefault();
        }
        var end = Pieces().SkipWhile(piece => piece != bridge).ElementAt(1).Node.Position.Z;
        // The time before the lane begins is in seconds, and times the speed it gives the
        // distance: 0.2 seconds at a speed of 8 are 1.6 units.
        Place(Gamer, TrackLine.Left, end - before * Gamer.Speed);
        Press(KeyName.Right);
        Assert.Equal(TrackLine.Left, Gamer.GetTrackLine());
        Seconds(0.4);
        Assert.Equal(isTaken ? TrackLine.Middle : TrackLine.Left, Gamer.GetTrackLine());
    }

    [Fact]
    public void A_slide_can_be_turned_round_but_not_hurried()
    {
        Start();
        Place(Gamer, TrackLine.Right, 3);
        // A and Left both mean a step to the left. The second comes during the slide and is not
        // added, so the lane is the middle and not the left.
        Press(KeyName.A);
        Press(KeyName.Left);
        Assert.Equal(TrackLine.Middle, Gamer.GetTrackLine());
        Seconds(0.3);
        // The two presses and the wait make about 0.37 seconds, in which the player has come from
        // 0.9 to about 0.35. D then sends it back before it has reached the middle.
        Assert.Equal(0.35f, Gamer.Node.Position.X, 0.06f);
        Press(KeyName.D);
        Seconds(0.45);
        Assert.Equal(0.9f, Gamer.Node.Position.X);
    }

    [Fact]
    public void A_lucky_rival_is_faster_than_one_who_keeps_its_lane()
    {
        var lead = 0.0;
        for (var seed = 1; seed <= 3; seed++)
        {
            Start(seed: seed);
            Runner("playerBot1").ActivateAutoControl(50);
            Until(Race.IfOver);
            // The player gets no keys and keeps its lane. The difference is positive when the
            // rival was faster, and over three races it must average 1.5 to 10 seconds.
            lead += Gamer.GetRaseTime() - Runner("playerBot1").GetRaseTime();
        }
        Assert.InRange(lead / 3, 1.5, 10);
    }

    [Fact]
    public void What_the_haze_hides_is_not_drawn_but_sea_and_sky_are()
    {
        Open(TOnline.Run2);
        var drawing = new CountedDrawing(told: []);
        new DrawList(drawing).Draw();
        // Run2 is at least 210 long, so a limit of 75 shows that distant ground is left out, and
        // 30 that enough of it is still drawn.
        var farthest = drawing.Meshes.Where(call => call.Mesh.Name.StartsWith("RaceGround")).Max(call => call.Place.Translation.Z);
        Assert.InRange(farthest, 30, 75);
        Assert.Contains(drawing.Meshes, call => call.Mesh.Name == "RaceSky");
        Assert.Contains(drawing.Meshes, call => call.Mesh.Name == "RaceSea");
    }
}
