/*
 * Watches where toys and the pet stand in the home scene. The tests open a home, let game time
 * pass and compare positions, either with one another or with the move points that the toy
 * settings list for a room. Apart is the shared limit for two places being the same.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Tests.Home;
using KAVRO.Toys;

namespace KAVRO.Tests.Toys;

public class StrollTests : HomeTest
{
    /// <summary>Nearer than this two toys look like one.</summary>
    const float Apart = 0.5f;

    /// <summary>They may walk past each other.</summary>
    static bool IfStanding(ControllerToyBase toy) => toy.GetState() != ControllerToyBase.State.MoveTo;

    [Fact]
    public void Toys_that_stroll_about_the_yard_never_stop_inside_each_other()
    {
        Open(level: 8);
        var friends = World.All<ControllerToyBase>().FindAll(toy => toy.GetTToyTeam() == TToyTeam.Friends);
        var places = new HashSet<Vector3>();
        for (var second = 0; second < 300; second++)
        {
            Seconds(1);
            // Walking toys are left out on both sides of the comparison, so only two that have
            // stopped can collide.
            var standing = friends.FindAll(IfStanding);
            foreach (var toy in standing)
            {
                places.Add(toy.Node.Position);
                Assert.DoesNotContain(standing, other => other != toy && other.GetFlatDistance(toy.Node.Position) < Apart);
            }
        }
        // Toys that never moved would pass the loop too, so enough different places are required.
        Assert.True(places.Count >= 6, "They hardly strolled");
    }

    [Fact]
    public void Toys_stay_where_they_are_while_the_ball_is_in_play()
    {
        Open(level: 8);
        var football = ObjectReferences.footballManager!;
        InHome.MainManager.ActivateManager(football);
        var friends = World.All<ControllerToyBase>();
        var places = friends.ConvertAll(toy => toy.Node.Position);
        Seconds(14);
        // Makes sure the game still ran at the end; otherwise the equal places would prove
        // nothing.
        Assert.True(football.IfActive());
        Assert.Equal(places, friends.ConvertAll(toy => toy.Node.Position));
    }

    [Fact]
    public void At_both_ends_of_the_yard_the_pet_stands_beside_the_toys_places()
    {
        Open();
        Seconds(2);
        var places = Selector.GetSettings<SettingsToys>().GetMovePoints(RoomTypes.RoomType.YARD).positions;
        foreach (var x in (float[])[860, 40])
        {
            Input.PutButton(0, true, new(x, 340));
            Input.PutButton(0, false, new(x, 340));
            // Gives the pet time to walk to the tapped side before distances are measured.
            Seconds(5);
            Assert.True(MathF.Abs(Pet.GetPositionX() - 35) > 2);
            Assert.All(places, place => Assert.True(Vector3.Distance(place.position, Pet.Node.Position) > 1.9f));
        }
    }

    [Fact]
    public void Every_place_of_a_room_is_another()
    {
        Open();
        foreach (var room in Enum.GetValues<RoomTypes.RoomType>())
        {
            var places = Array.ConvertAll(Selector.GetSettings<SettingsToys>().GetMovePoints(room).positions, point => point.position);
            // Each place finds itself, so a second match means two places closer than Apart. A
            // room without places passes.
            Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < Apart));
        }
    }
}
