/*
 * Checks what particles and trails draw, by reading the vertices they put out. Drawn runs a
 * DrawList against the counting drawing and returns one middle for each group of four vertices;
 * tests that need the corners call Drawn first and then read drawing.Last. The constructor hangs a
 * camera in the world, and the shared specks (5 in a burst, 0.5 s of life, size 2) become active
 * only when a test adds them to a node.
 */
namespace KAVRO.Tests.Engine;

public class ParticleTests : WorldTest
{
    readonly CountedDrawing drawing = new([]);
    readonly Particles specks = new(new(new Sprite("dot", 10, 10, () => new(1, 1))) { Burst = 5, Life = 0.5f, Size = 2 });

    public ParticleTests() => World.Add(new SceneNode("Camera", 0, 0, -20) { new Camera() });

    /// <summary>The middle of each speck that is drawn.</summary>
    Vector3[] Drawn()
    {
        var before = drawing.Vertices;
        new DrawList(drawing).Draw();
        // An unchanged vertex count means that nothing was drawn, so Last is not read then.
        // Corners 0 and 2 of a quad lie opposite each other, and their mean is its middle.
        return drawing.Vertices == before ? [] : [.. drawing.Last.Chunk(4).Select(c => (c[0].Position + c[2].Position) / 2)];
    }

    [Fact]
    public void A_burst_comes_at_each_activation_and_ends_by_itself()
    {
        var node = World.Add(new SceneNode("Burst") { specks });
        for (var i = 0; i < 3; i++)
        {
            Frames(2);
            Assert.Equal(5, Drawn().Length);
            // More than twice the life of 0.5 s, so the burst has died out; only the switch off
            // and on below brings the next.
            Seconds(1.1);
            Assert.Empty(Drawn());
            Assert.False(specks.Playing);
            node.Object.Active = false;
            node.Object.Active = true;
        }
    }

    [Fact]
    public void Specks_stay_behind_unless_they_follow()
    {
        var node = World.Add(new SceneNode("Cloud") { specks, new SceneNode("Halo") { new Particles(specks.Recipe! with { Follows = true }) } });
        Frames(2);
        // No frame runs between the move and the draw, so followers must be placed by where the
        // node is at the moment of drawing.
        node.LocalPosition = new(3, 0, 0);
        var places = Drawn().Select(p => p.X).ToArray();
        Assert.Equal(5, places.Count(x => x == 0));
        Assert.Equal(5, places.Count(x => x == 3));
    }

    [Fact]
    public void Specks_in_the_air_keep_their_picture_when_the_recipe_changes()
    {
        var crumbs = Enumerable.Range(0, 9).Select(i => new Sprite($"crumb {i}", 10, 10, () => new(1, 1))).ToArray();
        specks.Recipe = new(crumbs) { Burst = 9 };
        World.Add(new SceneNode("Mouth") { specks });
        Frames(2);
        specks.Recipe = new(new Sprite("drop", 10, 10, () => new(1, 1))) { Burst = 3 };
        specks.Play();
        Frames(1);
        // Nine old specks and three new ones. An old speck may show picture 8, which a list of one
        // sprite does not have, so it must keep the picture it was born with.
        Assert.Equal(12, Drawn().Length);
    }

    [Fact]
    public void On_a_canvas_lengths_are_canvas_units_and_scale_multiplies_them()
    {
        var canvas = UiCanvas.New("Canvas");
        specks.Scale = 3;
        canvas.Add(new UiRect("Burst") { specks });
        World.Add(canvas);
        Frames(2);
        // Called only to fill drawing.Last.
        Drawn();
        // Size 2 times scale 3 makes 6 canvas units, which divided by 192 give a width of 0.03125.
        Assert.Equal(2 * 3 / 192f, drawing.Last[3].Position.X - drawing.Last[0].Position.X, 1e-5f);
    }

    [Fact]
    public void A_trail_reaches_back_as_long_as_it_lives_and_not_over_a_leap()
    {
        var node = World.Add(new SceneNode("Comet", -3, 0, 0) { new Trail { Life = 0.2f, Leap = 1 } });
        for (var i = 0; i < 60; i++)
        {
            node.LocalPosition += new Vector3(0.1f, 0, 0);
            Frames(1);
        }
        var reach = Drawn();
        Assert.InRange(drawing.Last.Max(c => c.Position.X) - drawing.Last.Min(c => c.Position.X), 1.0f, 1.35f); // 0.2 s at 6 a second, and a frame
        // A step of 2 exceeds the Leap of 1, whereas the steps of 0.1 before stayed below it. What
        // was left behind is dropped too, so nothing is drawn.
        node.LocalPosition += new Vector3(0, 2, 0);
        Frames(1);
        Assert.Empty(Drawn());
    }
}
