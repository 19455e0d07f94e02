/*
 * Checks the road of levels: where its places, its presents and the player's figure stand, and
 * when it closes. Open activates the module either for a look around or, with true, for a walk to
 * the next level, and counts the close events in closed. In the first case the player closes the
 * road with a button, in the second the button is hidden and the road reports its closing by
 * itself. The panel stays until the module is destroyed and its fade has run out.
 */
using KAVRO.Framework;
using KAVRO.Play;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class RoadTests : SceneTest
{
    int closed;

    (ModuleLevelUp Road, PanelLevelUp Panel) Open(bool isLevelUp, int level)
    {
        var engine = OpenScene();
        var road = engine.Module<ModuleLevelUp>();
        // Attached before Activate, so that no close event is missed.
        road.OnCloseAction += () => closed++;
        road.Activate(isLevelUp, level);
        return (road, engine.GetSelector().Panel<PanelLevelUp>());
    }

    static bool HasPresent(PanelLevelUp panel, int level) => panel.GetLevelController(level).Node.FindChildByName("presentIcon", false)!.Object.Active;

    [Fact]
    public void The_road_winds_up_to_level_50()
    {
        var (_, panel) = Open(false, 3);
        // The road swings from the left edge to the right and back while it climbs, and is at the
        // left again on place 7. The casts cut off fractions of a unit.
        Assert.Equal([(-430, 150), (-143, 250), (144, 350), (431, 510), (144, 670), (-143, 770), (-430, 930), (-143, 1090)],
            Enumerable.Range(1, 8).Select(level => panel.GetLevelController(level).Rect.AnchoredPosition).Select(at => ((int)at.X, (int)at.Y)));
        // A level beyond the last gets the place of level 50 instead of an error.
        Assert.Equal(panel.GetLevelController(50), panel.GetLevelController(51));
        // For a player on level 3 the presents stand only on the places still ahead, here 4 and 5.
        Assert.Equal([false, false, false, true, true], Enumerable.Range(1, 5).Select(level => HasPresent(panel, level)));
        Seconds(3);
        Assert.Equal(panel.GetLevelPositionForPlayer(3), panel.GetPlayerTransform().AnchoredPosition);
        panel.Node.FindChildByName("closeButton", false)!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Assert.Equal(1, closed);
    }

    [Fact]
    public void On_the_last_place_the_dog_and_before_it_the_present_are_seen_below_the_hedge()
    {
        const float hedgeEnds = 1740;
        var (_, panel) = Open(false, 49);
        Frames(2);
        var present = (UiRect)panel.GetLevelController(50).Node.FindChildByName("presentIcon", false)!;
        // The middle plus half the height gives the edge nearer to the hedge, which must not go
        // past 1740.
        Assert.InRange(Finder.PixelOf(present).Y + present.Size.Y / 2, 0, hedgeEnds);
        panel.SetPlayerLevel(50);
        Frames(2);
        var face = (UiRect)panel.GetPlayerTransform().FindChildByName("Face", false)!;
        Assert.InRange(Finder.PixelOf(face).Y + face.Size.Y / 2, 0, hedgeEnds);
    }

    [Fact]
    public void A_level_up_walks_on_by_one_place_and_closes_itself_once()
    {
        var (road, panel) = Open(true, 1);
        Assert.False(panel.Node.FindChildByName("closeButton", false)!.Object.Active);
        // 304 units at 400 a second
        Seconds(0.8);
        // From place 1 to 2 it is 287 across and 100 up, so 304 units and 0.76 s. At 0.8 s the
        // figure has arrived, but the road must not have closed yet.
        Assert.Equal((panel.GetLevelPositionForPlayer(2), 0), (panel.GetPlayerTransform().AnchoredPosition, closed));
        Seconds(0.8);
        Assert.Equal(1, closed);
        Seconds(2);
        // Two more seconds must not bring a second close event.
        Assert.Equal(1, closed);
        road.Destroy();
        Seconds(UiBackdrop.FadeOutSeconds + 0.1);
        Assert.False(panel.Alive());
    }

    [Fact]
    public void Beyond_the_last_level_there_is_nowhere_to_walk()
    {
        // There is no place 51, so the figure must stand on 50 from the first frame, and the road
        // still closes by itself.
        var (_, panel) = Open(true, 50);
        Frames(1);
        Assert.Equal(panel.GetLevelPositionForPlayer(50), panel.GetPlayerTransform().AnchoredPosition);
        Seconds(0.8);
        Assert.Equal(1, closed);
    }
}
