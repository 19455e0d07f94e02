using KAVRO.Race;
using KAVRO.Race.Running;
using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Tests.Race;

public class RoomTests : RaceTest
{
    [Fact]
    public void A_rival_in_the_players_place_makes_room_without_leaving_a_narrow_bridge()
    {
        Start(TOnline.Run2);
        var rival = World.All<ControllerCompetitionRunnerPlayer>().First(runner => runner != Gamer);
        var bridges = Pieces().OfType<ControllerBridgeNarrow>().Take(4).ToList();
        Assert.NotEmpty(bridges);
        foreach (var bridge in bridges)
        {
            var lanes = bridge.GetTrackLines();
            for (var frame = 0; frame < 80; frame++)
            {
                Place(Gamer, lanes[0], bridge.Node.Position.Z + 2);
                Place(rival, lanes[0], bridge.Node.Position.Z + 2);
                Frames(1);
            }
            Assert.InRange(rival.ShownPlace.X, lanes.Min(SideOf) * LaneWidth - 0.2f, lanes.Max(SideOf) * LaneWidth + 0.2f);
            Assert.InRange((rival.ShownPlace - Gamer.ShownPlace).Length(), 0.5f, 1.2f);
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Rivals_slide_over_the_track_and_never_through_anybody(int seed)
    {
        const int tenthOfASecond = 6;
        Start(TOnline.Run1, seed);
        ControllerCompetitionRunnerPlayer[] runners = [Gamer, Runner("playerBot1"), Runner("playerBot2")];
        List<Vector3[]> places = [];
        while (Race.IfRunning())
        {
            Frames(1);
            places.Add(Array.ConvertAll(runners, runner => runner.ShownPlace));
            foreach (var (one, other) in new[] { (0, 1), (0, 2), (1, 2) })
            {
                var apart = places[^1][one] - places[^1][other];
                Assert.True(new Vector2(apart.X / 0.25f, apart.Z / 0.5f).Length() > 1, $"{one} is in {other} at {places[^1][one]}");
            }
            if (places.Count > tenthOfASecond)
                for (var i = 0; i < runners.Length; i++)
                    Assert.InRange(places[^1][i].X - places[^(tenthOfASecond + 1)][i].X, -0.3f, 0.3f);
        }
    }
}
