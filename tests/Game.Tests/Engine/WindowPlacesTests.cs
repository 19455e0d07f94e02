/*
 * Feeds WindowPlaces the window's present place at each change between upright and lying, and
 * checks the place it answers with. The object remembers both shapes, so the order of calls
 * matters.
 */
using KAVRO.Engine.Window;
using Place = KAVRO.Engine.Window.WindowPlaces.Place;

namespace KAVRO.Tests.Engine;

public class WindowPlacesTests
{
    static readonly Place desktop = new(0, 20, 1280, 780);
    readonly WindowPlaces places = new();

    Place Stand(Place now) => places.Next(lies: false, 400, 700, now, desktop);
    Place Lie(Place now) => places.Next(lies: true, 1150, 650, now, desktop);

    [Fact]
    public void A_window_that_nobody_touches_is_in_the_middle_in_both_shapes()
    {
        var first = Stand(default);
        Assert.Equal(new(440, 60, 400, 700), first);
        var lying = Lie(first);
        Assert.Equal(new(65, 85, 1150, 650), lying);
        Assert.Equal(first, Stand(lying));
    }

    [Fact]
    public void One_that_the_player_has_moved_or_made_small_stays_his()
    {
        Stand(default);
        var small = new Place(10, 30, 200, 350);
        // Half of 400 x 700 gives half of 1150 x 650. Keeping the middle (110, 205) would put x at
        // -177.5, so it stops at the desktop's edge, 0; y becomes 42.5, cut to 42.
        var lying = Lie(small);
        Assert.Equal((575, 325), (lying.Width, lying.Height));
        Assert.Equal((0, 42), (lying.X, lying.Y));
        Assert.Equal(small, Stand(lying));
        var moved = new Place(600, 300, 700, 400);
        Lie(small);
        Stand(moved);
        Assert.Equal(moved, Lie(small));
    }
}
