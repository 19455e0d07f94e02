/*
 * Checks which pictures stay in memory as scenes change, and what a loading scene waits for before
 * it opens. Visit registers and opens a scene, lets the maker finish and runs the world briefly;
 * the tests then read Ready on their sprites. Sprites of one name share a picture, so a test can
 * watch through its own Sprite what a scene holds through another. Maker and Holdings keep static
 * state, so Dispose ends the work and frees what is held before it switches the maker off.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Tests.Engine;

public class HoldingsTests : WorldTest
{
    readonly List<string> made = [];

    public HoldingsTests() => Maker.On = true;

    public override void Dispose()
    {
        Maker.Finish();
        Holdings.FreeAll();
        Maker.On = false;
        base.Dispose();
    }

    Sprite Sprite(string name, int side = 16) => new(name, side, side, () =>
    {
        // The maker calls this on its worker threads, and two of them may add at once.
        lock (made)
            made.Add(name);
        return new(side, side);
    });

    static SceneNode Showing(params Sprite[] sprites)
    {
        var scene = new SceneNode("Scene");
        foreach (var sprite in sprites)
            scene.Add(new SceneNode(sprite.Name) { new SpriteRenderer(sprite) });
        return scene;
    }

    static void Visit(SceneNode scene, bool isHome = false)
    {
        Scenes.Register("Visited", () => [scene], isHome);
        Scenes.Open("Visited");
        Maker.Finish();
        Seconds(0.2);
    }

    [Fact]
    public void What_neither_the_new_scene_nor_the_home_uses_is_freed_and_comes_back_when_it_is_needed()
    {
        Sprite[] all = [Sprite("Sofa"), Sprite("Icon"), Sprite("Splash", 1200), Sprite("Fruit"), Sprite("Coin")];
        // The names come in the order of the array above, not in that in which the pictures were
        // made.
        IEnumerable<string> Held() => all.Where(sprite => sprite.Picture.Ready).Select(sprite => sprite.Name);

        Visit(Showing(Sprite("Sofa"), Sprite("Splash", 1200)), isHome: true);
        Sprite("Icon").Picture.Ask();
        Visit(Showing(Sprite("Fruit"), Sprite("Coin")));
        // The home used both Sofa and Splash, but only the small one stays; Icon stays because it
        // was asked for while the home was open.
        Assert.Equal(["Sofa", "Icon", "Fruit", "Coin"], Held());
        Visit(Showing(Sprite("Coin")));
        Assert.Equal(["Sofa", "Icon", "Coin"], Held());

        Visit(Showing(Sprite("Sofa"), all[2]), isHome: true);
        // Splash appears twice since it was freed and made again, the others once. Sorting is
        // needed because workers may finish in any order.
        Assert.Equal(["Coin", "Fruit", "Icon", "Sofa", "Splash", "Splash"], made.Order());
        // the home didn't need the icon this time
        Visit(Showing());
        Assert.Equal(["Sofa"], Held());
    }

    [Fact]
    public void What_the_home_makes_ahead_for_the_next_scene_goes_with_that_scene()
    {
        var tree = Sprite("Tree");
        Visit(new("Home") { Preload.ForNextScene(new() { tree }) }, isHome: true);
        Visit(Showing(tree));
        // One entry shows that the tree passed from the home to the scene without being freed and
        // made again.
        Assert.Equal(["Tree"], made);
        Visit(Showing(), isHome: true);
        Assert.False(tree.Picture.Ready);
    }

    [Fact]
    public void A_scene_waits_for_what_a_hidden_panel_names_and_holds_it()
    {
        using var door = new ManualResetEventSlim();
        var slow = new Sprite("Slow", 16, 16, () =>
        {
            door.Wait();
            return new(16, 16);
        });
        var panel = Showing(Sprite("Unnamed"));
        panel.Add(new Preload { slow, Showing(Sprite("Bullet")) });
        panel.Object.Active = false;
        Scenes.Register("Waiting", () => [new SceneNode("Scene") { panel }]);

        var load = Scenes.Load("Waiting");
        Frames(5);
        // Noted now but checked only after the door is open: a check that failed here would leave
        // the worker waiting at it.
        var openedEarly = load.Opened;
        door.Set();
        Maker.Finish();
        Seconds(40);

        Assert.False(openedEarly);
        Assert.True(load.Opened && slow.Picture.Ready);
        // Unnamed is missing because only the hidden panel's renderer shows it, not the Preload;
        // Slow is missing because its own maker doesn't write to the list.
        Assert.Equal(["Bullet"], made);
    }

    [Fact]
    public void What_is_named_at_leisure_holds_up_neither_the_scene_nor_what_is_needed_now()
    {
        using var door = new ManualResetEventSlim();
        var slow = new Sprite("Slow", 16, 16, () =>
        {
            door.Wait();
            return new(16, 16);
        });
        var later = Sprite("Later");
        Scenes.Register("Waiting", () => [new SceneNode("Scene") { Preload.AtLeisure(new Preload { slow, later }) }]);

        var load = Scenes.Load("Waiting");
        Frames(2);
        var opened = load.Opened;
        // Slow is still at the door here, so a count of 0 means that work at leisure isn't counted
        // as outstanding.
        var outstanding = Maker.Outstanding;
        door.Set();
        Maker.Finish();
        Seconds(40);

        Assert.True(opened);
        Assert.Equal(0, outstanding);
        Assert.True(slow.Picture.Ready && later.Picture.Ready);
    }

    [Fact]
    public void A_scene_opens_whatever_the_number_of_things_that_it_waits_for()
    {
        for (var count = 1; count <= 12; count++)
        {
            var sprites = Enumerable.Range(0, count).Select(i => Sprite($"Tile{i}")).ToList();
            Scenes.Register("Waiting", () => [new SceneNode("Scene") { new Preload { sprites } }]);
            var load = Scenes.Load("Waiting");
            Frames(1);
            // After the last thing is made a single frame must be enough to open the scene, for
            // any count from 1 to 12.
            Maker.Finish();
            Frames(1);
            Assert.True(load.Opened, $"{count} things");
        }
    }

    [Fact]
    public void A_long_stay_loses_what_it_no_longer_shows_only_when_much_is_held()
    {
        Visit(Showing(Sprite("Wall")));
        var tried = Sprite("Tried").Picture;
        tried.Ask();
        Maker.Finish();
        Seconds(70);
        Assert.True(tried.Ready);

        // At four bytes a pixel, 8300 by 8300 comes to about 276 million bytes, enough to make
        // FreeMemory drop what the scene doesn't show.
        Sprite("Huge", 8300).Picture.Ask();
        Maker.Finish();
        App.FreeMemory();
        Frames(1);
        Assert.False(tried.Ready);
        Assert.True(Sprite("Wall").Picture.Ready);
    }

    [Fact]
    public void A_painted_picture_parts_from_its_namesakes_and_outlasts_its_scene()
    {
        var painted = Sprite("Canvas");
        var blank = Sprite("Canvas");
        var pixels = new Pixels(16, 16);
        Visit(Showing(painted, blank));
        painted.Picture.Change(pixels);
        // Both sprites began with one shared picture; Change must give the painted one its own and
        // leave the other's data alone.
        Assert.NotSame(pixels, blank.Picture.Data);

        Visit(Showing());
        // A changed picture isn't counted among the holdings, so leaving the scene brings them to
        // 0 while the painted pixels live on with their sprite.
        Assert.Equal(0, Holdings.Bytes);
        Assert.Same(pixels, painted.Picture.Data);
    }

    [Fact]
    public void A_scene_that_was_never_drawn_is_let_go()
    {
        var scene = VisitAndRemember();
        Visit(Showing());
        GC.Collect();
        Assert.False(scene.IsAlive);

        // Kept out of line so that the local tree is gone from the stack at the collection;
        // inlined, it could keep the scene alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference VisitAndRemember()
        {
            var tree = Showing(Sprite("Wall"));
            Visit(tree);
            return new(tree);
        }
    }
}
