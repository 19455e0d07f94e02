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
            for (var frame = 0; frame < 40; frame++)
            {
                Place(Gamer, lanes[0], bridge.Node.Position.Z + 2);
                Place(rival, lanes[0], bridge.Node.Position.Z + 2);
                Frames(1);
            }
            Assert.InRange(rival.ShownPlace.X, lanes.Min(SideOf) * LaneWidth - 0.2f, lanes.Max(SideOf) * LaneWidth + 0.2f);
            Assert.InRange((rival.ShownPlace - Gamer.ShownPlace).Length(), 0.5f, 1.2f);
        }
    }
}
