/*
 * Checks what a draw list sends to the drawing, in which order, and what it leaves out. Scenes are
 * built from named sprites and meshes; Drawn runs one pass and returns the calls as text, with a
 * comma between calls and a space between flat things sent in one call. CountedDrawing writes into
 * the told list that Drawn reads, so both must share it. The camera stands at z -10, and a greater
 * z is farther away.
 */
namespace KAVRO.Tests.Engine;

public class DrawListTests : WorldTest
{
    readonly List<string> told = [];
    readonly CountedDrawing drawing;
    readonly DrawList list;
    readonly Camera camera = new();

    public DrawListTests()
    {
        drawing = new(told);
        list = new(drawing);
        World.Add(new SceneNode("Camera", 0, 0, -10) { camera }).Object.Tag = Camera.MainTag;
    }

    static Sprite Flat(string name) => new(name, 100, 100, () => new(1, 1));
    /// <summary>
    /// The maker throws, so the tests rest on name, bounds and slots, and no real mesh is made.
    /// </summary>
    static Mesh Solid(string name, int slots = 1) => new(name, new(new(-1), new(1)), () => throw new InvalidOperationException()) { Slots = slots };
    static readonly Material clay = Material.Plain("clay", Colour.White);
    /// <summary>
    /// Opacity below 1 takes a mesh out of the solid group and sorts it among the flat things.
    /// </summary>
    static readonly Material glass = new("glass") { Opacity = 0.5f };

    static SceneNode Put(string name, float x, float y, float z, Component what)
    {
        var node = new SceneNode(name, x, y, z) { what };
        return World.Add(node);
    }

    string Drawn()
    {
        // Without this a second pass would repeat the calls of the first.
        told.Clear();
        list.Draw();
        return string.Join(", ", told);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void A_cropped_picture_is_drawn_where_it_is_tapped(float halfHeight)
    {
        var place = new Vector3(1, -2, 3);
        Put("thing", 0, 0, 0, new MeshRenderer(Solid("thing"), clay));
        camera.HalfHeight = halfHeight;
        // Taken before Zoom and Shift change, as the measure for the cropped view.
        var whole = camera.ToViewport(place);
        camera.Zoom = 1.5f;
        camera.Shift = new(0.2f, -0.1f);
        // FirstView keeps the first view it is given, so no pass may run before the crop is set.
        Drawn();

        var seen = camera.ToViewport(place);
        var clip = Vector4.Transform(new Vector4(place, 1), drawing.FirstView!.Value.ToClip);
        // Zoom spreads places around the middle, and a Shift of 0.2 moves them by 0.1, half of it:
        // a whole.X of 0.7 becomes 0.9.
        Assert.Equal(0.6f + (whole.X - 0.5f) * 1.5f, seen.X, 0.001f);
        // Clip places run from -1 to 1, so half plus 0.5 turns them into the 0 to 1 of the
        // viewport.
        Assert.Equal(seen.X, clip.X / clip.W / 2 + 0.5f, 0.001f);
        Assert.Equal(seen.Y, clip.Y / clip.W / 2 + 0.5f, 0.001f);
        Assert.InRange(Vector3.Distance(place, camera.FromScreen(camera.ToScreen(place))), 0, 0.001f);
    }

    [Fact]
    public void A_tint_colours_one_mesh_and_not_the_others_that_wear_its_material()
    {
        var yellow = Material.Plain("yellow", new(1, 0.5f, 0));
        Put("tinted", 0, 0, 0, new MeshRenderer(Solid("tinted"), yellow) { Colour = new(0.5f, 0.5f, 1) });
        Put("plain", 0, 0, 5, new MeshRenderer(Solid("plain"), yellow));
        Drawn();
        // The tint multiplies the material's colour part by part: 1 × 0.5, 0.5 × 0.5, 0 × 1. The
        // second mesh shows that the shared material was not changed.
        Assert.Equal([new(0.5f, 0.25f, 0), new(1, 0.5f, 0)], drawing.Coats);
    }

    [Fact]
    public void What_cant_be_drawn_is_left_out_and_told()
    {
        // The mesh has a bone, and its renderers get a null in its place, so drawing them fails.
        // One lies in the scene and one on the canvas, because what comes after each must still be
        // drawn.
        Mesh Sprained() => new("sprained", new(new(-1), new(1)), () => throw new InvalidOperationException()) { Bones = [new("hip", -1, default)] };
        Put("before", 0, 0, 0, new MeshRenderer(Solid("before"), clay));
        Put("broken", 0, 0, 1, new MeshRenderer(Sprained(), clay)).Object.Get<MeshRenderer>()!.Bones = [null!];
        Put("behind", 0, 0, 2, new MeshRenderer(Solid("behind"), clay));
        Put("speck", 0, 0, 3, new SpriteRenderer(Flat("speck")));
        var canvas = UiCanvas.New("Canvas");
        canvas.Add(new UiRect("broken too") { new MeshRenderer(Sprained(), clay) { Bones = [null!] } });
        canvas.Add(new UiRect("over") { new UiImage { Sprite = Flat("over") } });
        World.Add(canvas);

        Assert.Equal("first view, before.0, behind.0, speck, view, in front, over", Drawn());
        Assert.Collection(Errors,
            error => Assert.StartsWith("broken can't be drawn", error),
            error => Assert.StartsWith("Canvas/broken too can't be drawn", error));
        Errors.Clear();
    }

    [Fact]
    public void Solid_things_come_first_then_flat_ones_by_layer_order_and_distance()
    {
        Put("near", 0, 0, 0, new SpriteRenderer(Flat("near")));
        Put("far", 0, 0, 5, new SpriteRenderer(Flat("far")));
        Put("top", 0, 0, 9, new SpriteRenderer(Flat("top")) { SortingLayer = SortingLayer.SpellsAndBullets, Order = -50000 });
        Put("back", 0, 0, -3, new SpriteRenderer(Flat("back")) { SortingLayer = SortingLayer.Back, Order = 20001 });
        Put("raised", 0, 0, 7, new SpriteRenderer(Flat("raised")) { Order = 1 });
        Put("lowered", 0, 0, -5, new SpriteRenderer(Flat("lowered")) { Order = -12250 });
        Put("twin", 0, 0, 0, new SpriteRenderer(Flat("twin")));
        Put("distant", 0, 0, 8, new MeshRenderer(Solid("distant", 2), clay));
        Put("close", 0, 0, -2, new MeshRenderer(Solid("close"), clay));
        // Solid meshes go nearest first. Flat things go by layer, then Order, then farthest first:
        // top comes last in spite of -50000, lowered comes before far although it is nearer, and
        // twin follows near because a tie keeps the order of adding.
        Assert.Equal("first view, close.0, distant.0, distant.1, back lowered far near twin raised top", Drawn());
    }

    [Fact]
    public void A_glass_between_flat_things_parts_them()
    {
        Put("near", 0, 0, -4, new SpriteRenderer(Flat("near")));
        Put("far", 0, 0, 5, new SpriteRenderer(Flat("far")));
        Put("pane", 0, 0, 0, new MeshRenderer(Solid("pane"), glass));
        // The pane at 0 must cover far at 5 and be covered by near at -4, so the sprites can't
        // share one call.
        Assert.Equal("first view, far, pane.0, near", Drawn());
    }

    [Fact]
    public void A_card_shows_its_images_among_the_things_of_the_scene()
    {
        Put("near", 0, 0, -4, new SpriteRenderer(Flat("near")));
        Put("far", 0, 0, 5, new SpriteRenderer(Flat("far")));
        // The card sorts as one thing at z 0, between 5 and -4, and its images keep the order of
        // the tree.
        World.Add(new UiRect("Price") { new SceneCard(), new UiImage(Flat("plate")), new UiRect("Sign") { new UiImage(Flat("sign")) } }).LocalScale = new(0.01f);
        Assert.Equal("first view, far plate sign near", Drawn());
    }

    [Fact]
    public void A_camera_draws_what_its_layers_and_view_hold()
    {
        Put("beside", 30, 0, 0, new SpriteRenderer(Flat("beside")));
        // At -14 it lies behind the camera at -10.
        Put("behind", 0, 0, -14, new SpriteRenderer(Flat("behind")));
        Put("edge", 3.5f, 0, 0, new SpriteRenderer(Flat("edge"))); // the view is 3.25 wide there, the sprite half a unit
        Put("elsewhere", 0, 0, 0, new SpriteRenderer(Flat("elsewhere"))).Object.Layer = 3;
        Put("hidden", 0, 0, 0, new SpriteRenderer(Flat("hidden")) { Visible = false });
        var walker = new SpriteRenderer(Flat("walker"));
        // Has no sprite and so draws nothing; it carries the walker in and out of view.
        var way = Put("way", 0, 0, 0, new SpriteRenderer(null));
        way.Add(new SceneNode("walker", -50, 0, 0) { walker });
        // Leaves out layer 3 alone, and with it "elsewhere".
        camera.Layers = ~(1u << 3);
        Assert.Equal("first view, edge", Drawn());
        Assert.False(walker.Seen);

        // 50 - 50 brings the walker to the middle. Seen must answer for the new place before a
        // pass is drawn, and again after the parent is switched off.
        way.LocalPosition = new(50, 0, 0);
        Assert.True(walker.Seen);
        Assert.Equal("first view, edge walker", Drawn());
        way.Object.Active = false;
        Assert.False(walker.Seen);
        Assert.Equal("first view, edge", Drawn());
    }

    [Fact]
    public void A_second_camera_draws_over_the_first_and_one_that_is_off_nothing()
    {
        Put("thing", 0, 0, 0, new SpriteRenderer(Flat("thing")));
        var stage = new Camera { Order = -1 };
        Put("Stage", 0, 0, -5, stage);
        // CountedDrawing says "first view" for a view with a sky, so the second camera must come
        // without one, or it would cover the first picture.
        Assert.Equal("first view, thing, view, thing", Drawn());
        stage.Seeing = false;
        Assert.Equal("first view, thing", Drawn());
    }

    [Fact]
    public void A_canvas_is_drawn_in_the_order_of_its_tree()
    {
        // With no scene camera drawing, the canvas itself opens the first view.
        camera.Seeing = false;
        var canvas = UiCanvas.New("Canvas");
        canvas.Add(new UiRect("Low") { new UiImage(Flat("low")), new UiRect("Child") { new UiImage(Flat("child")) } });
        canvas.Add(new UiRect("Window", 0, 0, 540, 960)
        {
            new UiClip(), new UiImage(Flat("window")),
            new UiRect("Inner", 540, 0, 540, 960) { new UiClip(), new UiRect("Deep") { new UiImage(Flat("deep")) } },
        });
        canvas.Add(new UiRect("Model") { new MeshRenderer(Solid("body"), clay), new UiRect("Hat") { new MeshRenderer(Solid("hat"), clay) } });
        canvas.Add(new UiRect("Gone") { new UiGroup { Opacity = 0 }, new UiImage(Flat("gone")) });
        canvas.Add(new UiRect("Top") { new SpriteRenderer(Flat("top")) });
        World.Add(canvas);
        // Window spans 0.25 to 0.75 of the canvas. Inner would span 0.75 to 1.25 and is cut by
        // Window to no width. Leaving Inner brings Window's clip back before clipping ends. Depth
        // is cleared once for body and hat together, and an opacity of 0 drops "gone".
        Assert.Equal("first view, low child window, clip 0.25 0.25 0.75 0.75, clip 0.75 0.25 0.75 0.75, deep, clip 0.25 0.25 0.75 0.75, clip off, "
            + "in front, body.0, hat.0, top", Drawn());
    }

    [Fact]
    public void The_former_look_stays_until_the_next_is_made()
    {
        var body = new MeshRenderer(Solid("old"), clay);
        var flat = new SpriteRenderer(Flat("first"));
        Put("Body", 0, 0, 0, body);
        Put("Flat", 0, 0, 0, flat);
        // This pass is needed: the former look is the one that was last drawn.
        Drawn();
        (body.Mesh, flat.Sprite) = (Solid("new"), Flat("second"));
        // Has now answers no for both, so the list must fall back on the old mesh and picture.
        drawing.Missing.UnionWith([body.Mesh, flat.Sprite.Picture]);
        Assert.Equal("first view, old.0, first", Drawn());
        drawing.Missing.Clear();
        Assert.Equal("first view, new.0, second", Drawn());
    }

    [Fact]
    public void Plates_keep_their_edges_and_bars_are_cut()
    {
        // Borders of 30 cut the plate into three by three pieces; on a bar 300 wide the columns
        // are 30, 240 and 30.
        var plate = new Sprite("plate", new Picture("plate", 90, 90, () => new(1, 1)), new(90, 90)) { Border = new(30) };
        camera.Seeing = false;
        var image = new UiImage(plate) { FillKind = FillKind.Right };
        var canvas = UiCanvas.New("Canvas");
        canvas.Add(new UiRect("Bar", 0, 0, 300, 90) { image });
        World.Add(canvas);
        // 0.05 fills 15 units, within one end column: 3 pieces. 0.5 fills 150 and reaches the
        // middle column: 6. The full bar has 9, and an empty one draws nothing.
        foreach (var (amount, pieces) in new[] { (0f, 0), (0.05f, 3), (0.5f, 6), (1, 9) })
        {
            image.FillAmount = amount;
            var before = drawing.Vertices;
            Drawn();
            // Vertices adds up over passes, hence the difference; each piece has four.
            Assert.Equal(pieces, (drawing.Vertices - before) / 4);
        }
    }
}
