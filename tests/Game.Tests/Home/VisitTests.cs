/*
 * Walks the pet through the mirror, toilet, shower, bed, wardrobe, table and fridge with real
 * taps, once for each of three sets of models. For every thing the camera goes to its room,
 * PixelOf finds a point on the screen where the thing can be hit, and the tap must wake some
 * manager. The visit is then ended, and pet and camera have to be back in their resting places
 * before the next one begins.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;

namespace KAVRO.Tests.Home;

/// <summary>Taps everything that the pet can use, in each of its shapes, and comes back.</summary>
public class VisitTests : HomeTest
{
    static readonly (ItemType Item, RoomType Room)[] things =
    [
        (ItemType.MIRROR, RoomType.BATHROOM), (ItemType.TOILET, RoomType.BATHROOM), (ItemType.SHOWER, RoomType.BATHROOM),
        (ItemType.BED, RoomType.BEDROOM), (ItemType.WARDROBE, RoomType.BEDROOM),
        (ItemType.DINNER_TABLE, RoomType.KITCHEN), (ItemType.FRIDGE, RoomType.KITCHEN),
    ];

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(6)]
    public void The_pet_goes_to_everything_and_comes_back(int look)
    {
        // The models are saved before the scene opens, so it is built with them. The look is used
        // as an index without a fallback, so every element except the wallpaper needs at least
        // seven models for look 6.
        Open(before: stores =>
        {
            var looks = stores.GetSettings<SettingsCustomization>();
            foreach (var room in (TCustomization[])[TCustomization.Bathroom, TCustomization.Bedroom, TCustomization.Kitchen])
                foreach (var element in looks.GetAvailableElementsForCustomization(room))
                    if (element != TCustomizationElement.Wallpaper)
                        looks.SaveMakeCustomizationActive(room, element, looks.GetAvailableItems(room, element)![look]);
        });
        foreach (var (type, room) in things)
        {
            // Reset on every round, so a need changed by one visit can't affect the next.
            foreach (var need in Enum.GetValues<PlayerParameterType>())
                KAVRO.Home.GameEngine.GetSettingsPlayerParameters().SetValue(need, 0.3f);
            Eye.RoomChange(room);
            // The item is looked up only once the camera has arrived; the extra time after it lets
            // the pet catch up to within 0.5 of the room's centre.
            Until(() => Eye.GetTask()!.IfFinished() && ObjectReferences.itemSettings!.FindItem(type) != null);
            Seconds(1.5);
            Assert.Equal(ObjectReferences.roomSettings!.GetRoomCenter(room), Pet.GetPositionX(), 0.5);

            var item = ObjectReferences.itemSettings!.FindItem(type)!;
            var pixel = PixelOf(item);
            // Press and release fall on the same pixel with no frame between them, which makes a
            // tap rather than a drag.
            Input.PutButton(0, true, pixel);
            Input.PutButton(0, false, pixel);
            Frames(2);
            Assert.True(Main.GetActiveManager() != FreeRoam, $"A tap on {item.Object} does nothing");
            // the wardrobe doesn't wait for the pet: it takes it to the studio
            var isDressing = type == ItemType.WARDROBE;
            Until(() => isDressing ? World.Find<PanelCustomization>() != null : Main.GetActiveManager()!.IfPlayerClose(), 6);
            Seconds(2);

            // The wardrobe has led to the customization panel, so it is left through the back
            // button; the others end when FreeRoam takes over.
            if (isDressing)
                ButtonController.GoBack();
            else
                Main.ActivateManager(FreeRoam);
            // An exact comparison: the pet must settle at its resting depth, not merely pass near
            // it.
            Until(() => Pet.Node.Position.Z == -8, 6);
            Until(() => Eye.GetTask()!.IfFinished(), 3);
            Assert.Equal((7.28f, Quaternion.Identity), (Eye.Node.Position.Y, Eye.Node.Rotation));
        }
    }

    /// <summary>Where it is seen: the pet may stand before its middle.</summary>
    static Vector2 PixelOf(ControllerItem item)
    {
        // Tries the box's middle, then points to both sides that rise with their distance. For a
        // box 2 wide and 3 high, -0.2 gives a point 0.4 to the left and 0.6 up. A point serves
        // only if the ray back through its pixel hits this very item first; if something covers
        // all five, the test stops with an exception.
        var box = item.Object.Get<BoxCollider>()!;
        foreach (var part in (float[])[0, 0.2f, -0.2f, 0.4f, -0.4f])
        {
            var seen = Camera.Main!.ToScreen(item.Node.ToWorld(box.Centre + box.Size * new Vector3(part, MathF.Abs(part), 0)));
            var (origin, direction) = Camera.Main.Ray(new(seen.X, seen.Y));
            if (Space.Ray(origin, direction, 100, out var hit) && hit.Object == item.Object)
                return new(seen.X, seen.Y);
        }
        throw new InvalidOperationException($"{item.Object} can't be seen");
    }
}
