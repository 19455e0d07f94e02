/*
 * Tests where rivals are shown, as opposed to where they run. Node.Position is the place the race
 * reckons with, while ShownPlace may lie beside it so that a rival does not stand inside the
 * player. The tests check that this shift is large enough, stays on the track and changes
 * smoothly.
 */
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
                // Both runners are put back on the same spot before each frame, so only the shown
                // places can move apart, and they have 80 frames to do so.
                Place(Gamer, lanes[0], bridge.Node.Position.Z + 2);
                Place(rival, lanes[0], bridge.Node.Position.Z + 2);
                Frames(1);
            }
            // The outermost lanes of the bridge, with 0.2 to spare, bound how far the rival may
            // step aside.
            Assert.InRange(rival.ShownPlace.X, lanes.Min(SideOf) * LaneWidth - 0.2f, lanes.Max(SideOf) * LaneWidth + 0.2f);
            Assert.InRange((rival.ShownPlace - Gamer.ShownPlace).Length(), 0.5f, 1.2f);
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(16)]
    public void Rivals_slide_over_the_track_near_to_where_they_run_and_hardly_ever_through_the_player(int seed)
    {
        const int tenthOfASecond = 6;
        const int framesToPassThrough = 18;
        Start(TOnline.Run1, seed);
        ControllerCompetitionRunnerPlayer[] rivals = [Runner("playerBot1"), Runner("playerBot2")];
        List<Vector3[]> places = [];
        var framesInPlayer = 0;
        while (Race.IfRunning())
        {
            Frames(1);
            places.Add(Array.ConvertAll(rivals, rival => rival.ShownPlace));
            for (var i = 0; i < rivals.Length; i++)
            {
                var off = places[^1][i] - rivals[i].Node.Position;
                Assert.InRange(off.X, -0.61f, 0.61f);
                Assert.InRange(off.Z, -0.71f, 0.71f);
                var apart = places[^1][i] - Gamer.ShownPlace;
                // Dividing by 0.24 across and 0.4 along turns the player's outline into a circle
                // of radius 1. A rival 0.12 aside and 0.2 ahead gives about 0.71 and counts as
                // inside.
                if (new Vector2(apart.X / 0.24f, apart.Z / 0.4f).Length() < 1)
                    framesInPlayer++;
                // Needs seven entries, as it compares the newest with the one six frames earlier.
                // In that tenth of a second a rival may shift sideways by 0.3 at most.
                if (places.Count > tenthOfASecond)
                    Assert.InRange(places[^1][i].X - places[^(tenthOfASecond + 1)][i].X, -0.3f, 0.3f);
            }
        }
        // The count is for both rivals together over the whole race.
        Assert.InRange(framesInPlayer, 0, framesToPassThrough);
    }
}
