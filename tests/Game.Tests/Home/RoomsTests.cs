/*
 * Checks the built home as a whole: how many draw calls it costs along the camera's path, and
 * whether the pet can walk to the rooms and to the places where it uses things. Both tests build
 * the same scene through OpenHome and then work on it directly, one by moving the camera and the
 * other by moving a walker.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Tests.Engine;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Home;

public class RoomsTests : SceneTest
{
    TestEngine OpenHome()
    {
        var rooms = Rooms.Build();
        return OpenScene(scene: new SceneNode("Home") { rooms, Rooms.Light(), new SocCommon(rooms), SceneBuilder.MainCamera(new(), new(0, 7.28f, -25)) });
    }

    [Fact]
    public void Wherever_the_camera_stands_the_home_takes_few_calls()
    {
        var manager = OpenHome().GetSelector().GetManager<ManagerCustomization>();
        // Loads the customization for all but the first two values, so that the calls are counted
        // with these rooms furnished.
        foreach (var room in Enum.GetValues<TCustomization>().Skip(2))
            manager.LoadCurrentCustomization(room);
        // Goes from -45 to 71 in steps of 2, which makes 59 places to look from.
        for (var x = -45f; x <= 71; x += 2)
        {
            Camera.Main!.Node.Position = new(x, 7.28f, -25);
            Frames(1);
            var drawing = new CountedDrawing();
            new DrawList(drawing).Draw();
            Assert.True(drawing.Calls < 220, $"At {x} the home takes {drawing.Calls} calls");
        }
    }

    [Fact]
    public void The_pet_can_walk_to_everything_it_uses_and_through_all_rooms()
    {
        var settings = OpenHome().GetSelector().GetSettings<SettingsCustomization>();
        var walker = new Walker();
        World.Add(new SceneNode("Pet", 35, House.YardGround, -8) { walker });
        Frames(1);
        foreach (var x in new[] { -43f, -21, 0, 35, 69 })
            Assert.True(walker.CanReach(new(x, 0, -8)), $"No way to the room at {x}");
        foreach (var room in new[] { TCustomization.Bathroom, TCustomization.Bedroom, TCustomization.Kitchen })
            foreach (var element in settings.GetAvailableElementsForCustomization(room))
                if (settings.GetElementInfo(room, element) is { playerActivatePosition: var place } && place != default)
                {
                    Assert.True(walker.CanReach(place), $"No way to the {element}");
                    walker.Warp(place);
                    // Height is left out of the comparison; the walker must land where it was put
                    // and not be moved aside.
                    Assert.True(Vector2.Distance(new(place.X, place.Z), new(walker.Node.Position.X, walker.Node.Position.Z)) < 0.1f);
                    // With the same place as its goal there must be hardly any way left, or the
                    // pet would never count as arrived.
                    walker.Destination = place;
                    Assert.True(walker.Remaining < 0.1f, $"The pet stands in the {element}");
                }
    }
}
