/*
 * Plays the part of the finger, the wheel and the window for the interface's lists, rows, grids
 * and texts, and compares places with numbers worked out by hand. Input is put in first and takes
 * effect in the next frame, so Drag and the tests run Frames before they look. NewList builds the
 * scrolling window that several tests share, and NewText a lone text in a typeface with simple
 * measures. The screen is 1080 by 1920, with y pointing up.
 */
namespace KAVRO.Tests.Engine;

public class InterfaceTests : WorldTest
{
    sealed class Button : Component, IPointerDown, IPointerUp, IPointerClick
    {
        public string Told = "";
        public void OnPointerDown(PointerEvent e) => Told += "d";
        public void OnPointerUp(PointerEvent e) => Told += "u";
        public void OnPointerClick(PointerEvent e) => Told += "c";
    }

    /// <summary>
    /// Counts from the middle of the screen, where the window of NewList lies, so its edges are at
    /// -200 and 200.
    /// </summary>
    static Vector2 At(float x, float y) => new(540 + x, 960 + y);

    static void Near(float expected, float actual, float by = 0.01f) => Assert.InRange(actual, expected - by, expected + by);

    /// <summary>A window 400 high on ten buttons, each 100 high.</summary>
    static (UiScroll Scroll, Button[] Buttons) NewList(bool vertical = true)
    {
        var buttons = new Button[10];
        var content = new UiRect("Content", 0, 0, 100, 100) { new UiRow { Vertical = vertical } };
        // The content hangs from the end where the list begins, so its place is 0 at the start.
        // Ten buttons make 1000, less the window's 400, which leaves 600 to scroll.
        _ = vertical ? content.Anchor(0.5f, 1).PivotAt(0.5f, 1) : content.Anchor(0, 0.5f).PivotAt(0, 0.5f);
        for (var i = 0; i < buttons.Length; i++)
            content.Add(new UiRect($"Button{i}") { new UiImage(null, takesTaps: true), (buttons[i] = new()) });
        var scroll = new UiScroll { Content = content, Vertical = vertical, Horizontal = !vertical };
        var canvas = UiCanvas.New("Canvas");
        canvas.Add(new UiRect("Window", 0, 0, 400, 400) { scroll, new UiClip(), content });
        World.Add(canvas);
        Frames(1);
        return (scroll, buttons);
    }

    /// <summary>
    /// The press has a frame of its own before the first move, and the way is cut into equal parts,
    /// so that the speed is even.
    /// </summary>
    static void Drag(Vector2 from, Vector2 by, int frames, bool release = true)
    {
        Input.PutButton(0, true, from);
        Frames(1);
        for (var i = 1; i <= frames; i++)
        {
            Input.PutMove(from + by * i / frames);
            Frames(1);
        }
        if (release)
            Input.PutButton(0, false, from + by);
        Frames(1);
    }

    [Fact]
    public void A_drag_takes_the_finger_from_the_button_and_moves_the_list()
    {
        var (scroll, buttons) = NewList();
        Drag(At(0, 150), new(0, 10), 5);
        Assert.Equal("duc", buttons[0].Told);
        Near(0, scroll.Content.AnchoredPosition.Y);
        // It starts on button 3, which spans -200 to -100. Of the 200 units 12 go by before the
        // list takes the finger, hence 188; the 10 units of the first drag were too few and stayed
        // a click.
        Drag(At(0, -150), new(0, 200), 20, release: false);
        Assert.Equal("du", buttons[3].Told);
        Near(188, scroll.Content.AnchoredPosition.Y);
        Input.PutButton(0, false, At(0, 50));
        Frames(1);
        // The button was told "u" when the list took over, so the real release must add neither a
        // second "u" nor a "c".
        Assert.Equal("du", buttons[3].Told);
        Assert.All(buttons[4..], b => Assert.Equal("", b.Told));
        var left = scroll.Content.AnchoredPosition.Y;
        Frames(20);
        Assert.True(scroll.Content.AnchoredPosition.Y > left + 50, "no glide");
        Seconds(5);
        Assert.InRange(scroll.Content.AnchoredPosition.Y, left, 600);
        scroll.Place = 0;
        Drag(At(150, 0), new(0, 112), 10); // beside the buttons
        Near(100, scroll.Content.AnchoredPosition.Y, 12);
    }

    [Fact]
    public void The_ends_are_soft_for_a_finger_and_hard_for_the_game()
    {
        var (scroll, buttons) = NewList();
        Drag(At(0, 150), new(0, -400), 10, release: false);
        // Pulled 400 past the start, the list gives way but lags behind the finger; after the
        // release it returns to exactly 0.
        Assert.InRange(scroll.Content.AnchoredPosition.Y, -250, -60);
        Input.PutButton(0, false, At(0, -250));
        Seconds(1);
        Assert.Equal(0, scroll.Content.AnchoredPosition.Y);
        scroll.Content.AnchoredPosition = new(0, 9999);
        Frames(1);
        Assert.Equal(600, scroll.Content.AnchoredPosition.Y);
        Assert.Equal(1, scroll.Place);
        scroll.ScrollTo(buttons[4].Rect);
        // Button 4 has its middle 450 below the top, and 450 less half the window is 250. Button 0
        // would give -150, which is held at 0.
        Near(250, scroll.Content.AnchoredPosition.Y);
        scroll.ScrollTo(buttons[0].Rect);
        Assert.Equal(0, scroll.Content.AnchoredPosition.Y);
        // Five buttons make 500, so only 100 is left to scroll; with one left active the content
        // is shorter than the window and must stay at 0.
        for (var i = 5; i < 10; i++)
            buttons[i].Object.Destroy();
        scroll.Content.AnchoredPosition = new(0, 9999);
        Frames(1);
        Assert.Equal(100, scroll.Content.AnchoredPosition.Y);
        for (var i = 1; i < 5; i++)
            buttons[i].Object.Active = false;
        scroll.Content.AnchoredPosition = new(0, 9999);
        Frames(1);
        Assert.Equal(0, scroll.Content.AnchoredPosition.Y);
    }

    [Fact]
    public void A_list_lies_across_too_and_follows_the_wheel_and_its_bar()
    {
        var (scroll, buttons) = NewList(vertical: false);
        scroll.Content.LocalPosition = new(-9999, 0, 0);
        Frames(1);
        Assert.Equal(-600, scroll.Content.AnchoredPosition.X);
        // The pointer has to be over the window for the wheel to reach this list; one notch moves
        // it by 160.
        Input.PutMove(At(0, 0));
        Input.PutWheel(1);
        Seconds(0.5);
        Near(-440, scroll.Content.AnchoredPosition.X);
        Drag(At(0, 0), new(0, 100), 5); // the other way: still a press
        // At -440 the middle of the window shows 640 of the content, which is button 6. The finger
        // ends 100 above the middle, off the button, so no click follows.
        Assert.Equal("du", buttons[6].Told);

        var handle = new UiRect("Handle").Stretch();
        var bar = new UiRect("Bar", 0, -300, 400, 20) { new UiImage(null, takesTaps: true), new UiScrollBar { Scroll = scroll, Handle = handle }, handle };
        // The bar goes beside the window, not into it, as UiClip would cut it off at -300.
        scroll.Node.Parent!.Add(bar);
        Drag(At(-199, -300), new(200, 0), 4);
        Near(0.5f, scroll.Place, 0.02f);
        // The window shows 400 of 1000, so the handle is 0.4 of the bar's 400.
        Near(160, handle.Size.X);
        Near(0, handle.LocalPosition.X, 3);
    }

    [Fact]
    public void Rows_and_grids_follow_their_active_children()
    {
        var row = new UiRect("Row", 0, 0, 10, 60) { new UiRow { Gap = 10, Padding = new(5, 0, 15, 0) } };
        for (var i = 0; i < 3; i++)
            row.Add(new UiRect($"{i}", 0, 0, 100 + i * 20, 40).Anchor(0, 1).PivotAt(0, 1));
        World.Add(UiCanvas.New("Canvas")).Add(row);
        // Gives the left edges of the children, counted from the left edge of their parent,
        // whatever their pivots are.
        float[] Places(UiRect of) => [.. of.Children.Select(c => c.LocalPosition.X + ((UiRect)c).Min.X - of.Min.X)];
        // 5 + 100 + 10 + 120 + 10 + 140 + 15 = 400, and no frame was needed to get there.
        Assert.Equal(400, row.Size.X);
        Assert.Equal([5, 115, 245], Places(row));
        // A child 40 high in the middle of a row 60 high has its top, where its pivot is, at 20.
        Assert.Equal(-30 + 50, row.Children[0].LocalPosition.Y);
        // Without the middle child and its gap: 5 + 50 + 10 + 140 + 15 = 220. The hidden one isn't
        // moved, so its place isn't checked.
        row.Children[1].Object.Active = false;
        ((UiRect)row.Children[0]).SizeDelta = new(50, 40);
        Frames(1);
        Assert.Equal(220, row.Size.X);
        Assert.Equal([5, 65], [Places(row)[0], Places(row)[2]]);

        var grid = new UiRect("Grid") { new UiGrid { Cell = new(100, 50), Gap = new(10, 20), Columns = 3 } };
        row.Add(grid);
        for (var i = 0; i < 4; i++)
            grid.Add(new UiRect($"{i}", 0, 0, 80, 50));
        // Arranging the outer row has to settle the grid first, since the row's width of 220 + 10
        // + 320 rests on it.
        row.Object.Get<UiRow>()!.Arrange();
        Assert.Equal(new(320, 120), grid.Size);
        // A child 80 wide stands in the middle of its cell of 100, so 10 in; the fourth begins the
        // second row, 50 + 20 lower.
        Assert.Equal([10, 120, 230, 10], Places(grid));
        Assert.Equal([35, 35, 35, -35], grid.Children.Select(c => c.LocalPosition.Y));
        Assert.Equal(550, row.Size.X);
    }

    /// <summary>A list that is filled anew with pooled cells in one frame holds the same ones in the same order.</summary>
    [Fact]
    public void A_row_puts_a_child_that_left_and_came_back_in_its_place_again()
    {
        var row = new UiRect("Row", 0, 0, 10, 60) { new UiRow() };
        row.Add(new UiRect("First", 0, 0, 100, 40));
        row.Add(new UiRect("Second", 0, 0, 100, 40));
        var pool = World.Add(UiCanvas.New("Canvas"));
        pool.Add(row);
        Frames(1);
        // Each child leaves and returns in turn, so the order ends as it began. Children and sizes
        // are then the same as before, and only the places tell the row that it has work to do.
        // The copy is needed because SetParent changes the list.
        foreach (var child in row.Children.ToArray())
        {
            child.SetParent(pool);
            child.SetParent(row);
            child.LocalPosition = default;
        }
        Frames(1);
        Assert.Equal([-50, 50], row.Children.Select(child => child.LocalPosition.X));
    }

    [Fact]
    public void Places_lead_from_the_scene_to_the_canvas_and_back_to_pixels()
    {
        var camera = new Camera();
        var eye = World.Add(new SceneNode("Camera", 3, 7, -25) { camera });
        eye.Object.Tag = Camera.MainTag;
        var rect = World.Add(UiCanvas.New("Canvas"));
        var canvas = rect.Object.Get<UiCanvas>()!;
        var mark = new UiRect("Mark");
        rect.Add(mark);
        mark.AnchoredPosition = canvas.PlaceOf(new(4, 9, 2));
        // The same point goes to the screen by two ways, through the canvas and straight through
        // the camera, and both must meet.
        var seen = camera.ToScreen(new(4, 9, 2));
        Assert.True(Vector2.Distance(new(seen.X, seen.Y), canvas.ToScreen(mark.Position)) < 0.05f);
        var turned = new UiRect("Turned", 100, 0, 200, 50) { LocalEuler = new(0, 0, 90), LocalScale = new(2, 2, 1) };
        rect.Add(turned);
        // The point is (20, 40) from the element's middle; turned back by 90 degrees that is (40,
        // -20), and halved for the scale (20, -10).
        Assert.True(Vector2.Distance(new(20, -10), canvas.FromScreen(At(120, 40), turned)) < 0.01f);
        // two elements 1920 units apart are 10 units of the scene apart
        Near(10, Vector3.Distance(rect.ToWorld(new(0, -960, 0)), rect.ToWorld(new(0, 960, 0))));
        // Screen is static, so the upright size must come back even when a check fails.
        try
        {
            Screen.Width = 1920;
            Screen.Height = 1080;
            Frames(1);
            Assert.Equal(new(1920, 1080), rect.Size);
            Near(0, Vector2.Distance(new(960, 540), canvas.ToScreen(rect.Position)));
        }
        finally
        {
            Screen.Width = 1080;
            Screen.Height = 1920;
        }
    }

    // --- texts

    /// <summary>Letters are half as wide as high, m is as wide as high, and AV move together.</summary>
    static readonly Typeface face = new("Test", new("Test", 4, 4, () => new(4, 4)),
        "abcAV?m ".ToDictionary(c => c, c => new Glyph(c == 'm' ? 1 : 0.5f, default, c == ' ' ? default : new(0.5f, 1), new(c, 0, 0, 0))))
    { LineHeight = 1.2f, Ascent = 0.8f, Kerning = new Dictionary<(char, char), float> { [('A', 'V')] = -0.1f } };

    static UiText NewText(string text, float width = 1000, float height = 1000)
    {
        var it = new UiText(text, 100) { Typeface = face };
        _ = new UiRect("Text", 0, 0, width, height) { it };
        return it;
    }

    /// <summary>
    /// The test typeface keeps each letter's code in Cell.X, so the text can be read back from its
    /// glyphs. Letters of equal height form a line; empty lines and spaces have no glyphs and don't
    /// show.
    /// </summary>
    static string Lines(UiText text) => string.Join('|',
        text.Glyphs.ToArray().GroupBy(g => g.Corner.Y).Select(line => string.Concat(line.Select(g => (char)g.Cell.X))));

    [Theory]
    [InlineData("ab\n\rc\r\na\nb\n", "ab|c|a|b", 4)]
    [InlineData("a\n\nb", "a|b", 3)]
    [InlineData("жa", "?a", 1)]
    public void Lines_end_with_either_sign_or_both(string text, string lines, int high)
    {
        var it = NewText(text);
        Assert.Equal(lines, Lines(it));
        // At size 100 a line takes 120 but the last only its 80 above the base; empty lines count,
        // the one after a final break doesn't.
        Near((high - 1) * 120 + 80, it.Extent.Y);
    }

    [Fact]
    public void Letters_stand_side_by_side_in_the_middle_or_at_an_edge()
    {
        var text = NewText("AV c");
        // Four letters of 50 less 10 for the pair AV make 190, so A starts at -95, V at -95 + 50 -
        // 10 and c at 45.
        Assert.Equal([-95, -55, 45], text.Glyphs.ToArray().Select(g => g.Corner.X));
        Assert.All(text.Glyphs.ToArray(), g => Near(-40, g.Corner.Y));
        text.Align = Align.Right;
        Near(450, text.Glyphs[2].Corner.X);
        text.Align = Align.Left;
        text.Rect.SizeDelta = new(600, 100);
        Near(-300, text.Glyphs[0].Corner.X);
        text.Rect.Pivot = Vector2.Zero;
        // With the pivot in the lower left corner the rectangle runs from 0 to 100, and 80 of text
        // in its middle starts at 10.
        Assert.Equal(new(0, 10), text.Glyphs[0].Corner);
    }

    [Fact]
    public void Long_lines_shrink_or_break_to_fit()
    {
        var text = NewText("abc abc ab", width: 250);
        // Ten letters of 50 are 500 wide, twice the room, so the size is halved.
        Near(50, text.ShownSize);
        Near(250, text.Extent.X);
        text.Wraps = true;
        Assert.Equal("abc|abc|ab", Lines(text));
        Near(100, text.ShownSize);
        // The first word is 500 wide by itself and can't be broken, so the size must shrink as
        // well; at 50 it fills the line and the last letter goes below.
        text.Text = "abcabcabca a";
        Near(50, text.ShownSize);
        Assert.Equal("abcabcabca|a", Lines(text));
        text.Rect.SizeDelta = new(250, 150);
        text.Text = "abc abc ab";
        // Three lines at full size would be 2 * 120 + 80 = 320 high, so here the height forces the
        // text to shrink, and the breaks may change with it.
        Assert.InRange(text.Extent.Y, 80, 150);
        Assert.InRange(text.Extent.X, 100, 250);
    }

    [Fact]
    public void A_steady_interface_allocates_nothing()
    {
        var (_, buttons) = NewList();
        foreach (var button in buttons)
            button.Node.Add(new UiRect("Label") { new UiText("abc", 20) { Typeface = face } });
        Frames(3);
        var letters = 0;
        void Run()
        {
            for (var i = 0; i < 60; i++)
            {
                Input.PutMove(At(i, i));
                Frames(1);
                foreach (var button in buttons)
                    letters += ((UiText)button.Node.Children[0].Object.Components[0]).Glyphs.Length;
            }
        }
        // The first run lets buffers grow and code get ready; only the second is measured.
        Run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Two runs of 60 frames, with three letters on each of ten buttons: the labels really were
        // laid out.
        Assert.Equal(2 * 60 * 30, letters);
    }
}
