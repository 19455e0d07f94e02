/*
 * Plays pointer and key input against buttons, strips and colliders and compares who was told
 * what. Input is queued with the Put calls and takes effect as frames run, so a test puts events,
 * runs Frames and then reads Told. The listeners write into one shared list, which Told empties,
 * so an assertion sees only what has come since the last one. The tests cover who is hit, how
 * down, up, click and drag belong together, when a quick second click is swallowed, and how events
 * are spread over frames.
 */
namespace KAVRO.Tests.Engine;

public class PointerTests : WorldTest
{
    readonly List<string> told = [];

    /// <summary>Tells everything that a pointer does to it.</summary>
    sealed class Button(List<string> told) : Component, IPointerDown, IPointerUp, IPointerClick
    {
        public Action? Clicked;
        public Action? Lifted;
        public bool CountsEachClick = true;
        string Name => Object.Name;
        public void OnPointerDown(PointerEvent e) => told.Add($"{Name} down");
        /// <summary>
        /// The note is written before Lifted runs, so an "up" is on record even if the callback
        /// destroys the button.
        /// </summary>
        public void OnPointerUp(PointerEvent e) { told.Add($"{Name} up"); Lifted?.Invoke(); }
        public void OnPointerClick(PointerEvent e)
        {
            told.Add($"{Name} click");
            // Set before Clicked runs, so that a callback which throws or hides the button does
            // not lose it.
            e.NextCounts = CountsEachClick;
            Clicked?.Invoke();
        }
    }

    sealed class Strip(List<string> told) : Component, IPointerDrag
    {
        public void OnPointerDrag(PointerEvent e) => told.Add($"drag {e.Delta.X} {e.Delta.Y}");
    }

    sealed class Warm(List<string> told) : Component, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent e) => told.Add($"into {Object.Name}");
        public void OnPointerExit(PointerEvent e) => told.Add($"out of {Object.Name}");
    }

    /// <summary>
    /// The image makes the rectangle catch taps and the Button listens to them; an image without a
    /// picture is enough to be hit.
    /// </summary>
    UiRect NewButton(string name, float x, float y, float width = 100, float height = 100) =>
        new(name, x, y, width, height) { new UiImage(null, takesTaps: true), new Button(told) };

    /// <summary>
    /// Later children lie above earlier ones, so the order of the arguments decides who covers
    /// whom.
    /// </summary>
    static UiRect Canvas(params SceneNode[] children)
    {
        var canvas = UiCanvas.New("Canvas");
        foreach (var child in children)
            canvas.Add(child);
        return World.Add(canvas);
    }

    /// <summary>Pixels from the middle of the screen.</summary>
    static Vector2 At(float x, float y) => new(540 + x, 960 + y);

    /// <summary>
    /// Press and release fall into separate frames. With upAt the pointer moves before it lifts,
    /// both within the second frame.
    /// </summary>
    void Tap(Vector2 at, Vector2? upAt = null)
    {
        Input.PutButton(0, true, at);
        Frames(1);
        if (upAt is { } there)
            Input.PutMove(there);
        Input.PutButton(0, false, upAt ?? at);
        Frames(1);
    }

    /// <summary>
    /// Emptying the list here keeps one step's messages out of the next assertion.
    /// </summary>
    string Told()
    {
        var all = string.Join(", ", told);
        told.Clear();
        return all;
    }

    [Fact]
    public void A_listener_that_fails_keeps_the_click_from_nobody()
    {
        var button = NewButton("a", 0, 0);
        button.Object.Get<Button>()!.Clicked = () => throw new InvalidOperationException();
        // A second listener on the same object. The first throws in its click, and the second must
        // still get its own, with a single error noted.
        button.Add(new Button(told));
        Canvas(button);
        Tap(At(0, 0));
        Assert.Equal("a down, a down, a up, a up, a click, a click", Told());
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Theory]
    [InlineData("at the same place", false)]
    [InlineData("some pixels beside it", false)]
    [InlineData("as the third of a quick row", false)]
    [InlineData("after a second of quick ones", true)]
    [InlineData("farther away", true)]
    [InlineData("after a moment", true)]
    [InlineData("after a moment, on a board that has come up", false)]
    [InlineData("after a key", true)]
    [InlineData("where each click counts", true)]
    public void A_double_click_is_one_click(string second, bool counts)
    {
        var screen = NewButton("screen", 0, 0, 400, 400);
        // The first click hides the screen, so a second tap at the same place falls on what lies
        // behind it. The question in each row is whether that tap counts.
        screen.Object.Get<Button>()!.Clicked = () =>
        {
            screen.Object.Active = false;
            if (second.EndsWith("come up"))
                LateClicks.AwaitShortRest();
        };
        // With false the click sets NextCounts to false, which is what allows the following tap to
        // be swallowed; the last row leaves it true.
        screen.Object.Get<Button>()!.CountsEachClick = second == "where each click counts";
        Canvas(NewButton("behind", 0, 0, 400, 400), screen);
        Tap(At(0, 0));
        Assert.Equal("screen down, screen up, screen click", Told());
        // Taps in between, which must all be swallowed, since Told is not read until the end. One
        // more keeps the row quick and the last tap is lost too. With three more the last comes
        // about 1.1 s after the first and counts, so quick tapping cannot hold off clicks for
        // ever.
        for (var more = second switch { "as the third of a quick row" => 1, "after a second of quick ones" => 3, _ => 0 }; more > 0; more--)
        {
            Seconds(0.25);
            Tap(At(0, 0));
        }
        // 0.25 s is still quick and 0.4 s is not, except where AwaitShortRest was called: there
        // even 0.4 s is too early.
        Seconds(second.StartsWith("after a moment") ? 0.4 : 0.25);
        // A key pressed in between ends the waiting, so that the tap after it counts although only
        // 0.25 s have gone by.
        if (second == "after a key")
            Input.PutKey(KeyName.Escape, true);
        // (30, -40) is 50 pixels away and still belongs to the double click; (-60, 60) is about 85
        // away and does not.
        Tap(second switch { "some pixels beside it" => At(30, -40), "farther away" => At(-60, 60), _ => At(0, 0) });
        // A swallowed tap loses its down and up as well, not just its click.
        Assert.Equal(counts ? "behind down, behind up, behind click" : "", Told());
    }

    [Fact]
    public void What_a_finger_moves_can_be_moved_right_after_a_click()
    {
        var rope = NewButton("rope", 0, 0);
        rope.Add(new Strip(told));
        var strip = new UiRect("Strip", 0, 0, 100, 100) { new UiImage(null, takesTaps: true), new Strip(told) };
        var button = NewButton("a", 0, 0);
        button.Object.Get<Button>()!.Clicked = () => button.Object.Active = false;
        button.Object.Get<Button>()!.CountsEachClick = false;
        Canvas(rope, strip, button);
        // In the first round the strip, which only drags, lies under the button; it is then
        // switched off, and the second round reaches the rope, which is button and strip in one.
        // Neither press is swallowed, unlike one on a plain button, because what lies there can be
        // dragged.
        foreach (var expected in (string[])["drag 50 0", "rope down, drag 50 0, rope up"])
        {
            button.Object.Active = true;
            Tap(At(0, 0));
            told.Clear();
            Tap(At(0, 0), At(50, 0));
            Assert.Equal(expected, Told());
            strip.Object.Active = false;
            // Sets the rounds apart, so that the quick taps of one do not touch the first click of
            // the next.
            Seconds(1);
        }
    }

    [Fact]
    public void Up_goes_where_down_went_and_a_click_needs_both()
    {
        // The label catches taps but has no listener, so they must climb to the button that holds
        // it.
        var label = new UiRect("Label", 0, 0, 90, 90) { new UiImage(null, takesTaps: true) };
        var a = NewButton("a", 0, 0);
        a.Add(label);
        Canvas(a, NewButton("b", 300, 0));
        Tap(At(0, 0));
        Assert.Equal("a down, a up, a click", Told());
        // The release over b belongs to a, where the press was. With the two on different objects
        // there is no click, and b hears nothing.
        Tap(At(0, 0), At(300, 0));
        Assert.Equal("a down, a up", Told());
        Tap(At(45, 45), At(49, 49)); // from the label onto the button's rim
        Assert.Equal("a down, a up, a click", Told());
        // The button reaches 50 to each side, so 51 is just off it.
        Tap(At(51, 0));
        Assert.Equal("", Told());
    }

    [Fact]
    public void The_topmost_takes_all_even_when_it_cannot_be_seen()
    {
        var cover = new UiRect("Cover", 0, 0, 200, 200) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } };
        Canvas(NewButton("a", 0, 0), cover);
        Tap(At(0, 0));
        Assert.Equal("", Told());
        cover.SiblingIndex = 0;
        Tap(At(0, 0));
        Assert.Equal("a down, a up, a click", Told());
        cover.SiblingIndex = 99;
        cover.Object.Get<UiImage>()!.TakesTaps = false;
        Tap(At(0, 0));
        Assert.Equal("a down, a up, a click", Told());
        var above = World.Add(UiCanvas.New("Above", 5));
        above.Add(NewButton("b", 0, 0));
        Tap(At(0, 0));
        Assert.Equal("b down, b up, b click", Told());
        // A canvas whose camera is not seeing takes no taps, and they fall through to the canvas
        // below.
        above.Object.Get<UiCanvas>()!.Camera = new Camera { Seeing = false };
        Tap(At(0, 0));
        Assert.Equal("a down, a up, a click", Told());
    }

    public static TheoryData<string, bool> Hidden => new()
    {
        { "as it is", true }, { "no size", false }, { "inactive", false }, { "group lets through", false },
        { "group rests", false }, { "outside the clip", false }, { "clip switched off", true }, { "invisible", false },
    };

    [Theory, MemberData(nameof(Hidden))]
    public void Only_what_is_there_and_reacts_is_hit(string how, bool reacts)
    {
        // The button spans 30 to 130 and the holder ends at 75, so the tap at 100 is on the button
        // but outside the holder. Only a clip that is switched on makes that matter.
        var button = NewButton("a", 80, 0);
        var holder = new UiRect("Holder", 0, 0, 150, 150) { button };
        Canvas(holder);
        switch (how)
        {
            case "no size": holder.LocalScale = Vector3.Zero; break;
            case "inactive": holder.Object.Active = false; break;
            case "group lets through": holder.Add(new UiGroup { BlocksTaps = false }); break;
            case "group rests": holder.Add(new UiGroup { Interactable = false }); break;
            case "outside the clip": holder.Add(new UiClip()); break;
            case "clip switched off": holder.Add(new UiClip { SwitchedOn = false }); break;
            case "invisible": button.Object.Get<UiImage>()!.Visible = false; break;
        }
        Tap(At(100, 0));
        Assert.Equal(reacts ? "a down, a up, a click" : "", Told());
        // a resting group still keeps taps from what lies below
        Assert.Equal(reacts || how == "group rests", Input.At(At(100, 0)) == button.Object);
    }

    [Fact]
    public void Turned_and_scaled_elements_are_hit_where_they_are_drawn()
    {
        var pointer = NewButton("a", 0, 100, 200, 20).PivotAt(0, 0.5f);
        pointer.LocalEuler = new(0, 0, 90);
        var arm = new UiRect("Arm", 100, 0) { pointer };
        arm.LocalScale = new(2, 2, 1);
        arm.LocalEuler = new(0, 0, -90);
        Canvas(arm);
        // the arm turns (0, 100) to (100, 0) and doubles it; the pointer then leads 400 to the right
        Assert.Equal(pointer.Object, Input.At(At(100 + 205, 15)));
        // Seen from the arm, the pointer covers 200 to 600 across and 20 up and down. So 205 and
        // 595 are just inside, while 195 and the height of 25 are just outside.
        Assert.Equal(pointer.Object, Input.At(At(100 + 595, -15)));
        Assert.Null(Input.At(At(100 + 195, 0)));
        Assert.Null(Input.At(At(100 + 300, 25)));
        arm.LocalEuler = new(0, 90, 0); // edge-on
        Assert.Null(Input.At(At(100, 200)));
    }

    [Fact]
    public void A_handler_may_destroy_what_raised_it()
    {
        var button = NewButton("a", 0, 0);
        var canvas = Canvas(NewButton("below", 0, 0), button);
        // Up comes before click, so destroying the button there means that no click can follow.
        // The next tap then reaches the button below.
        button.Object.Get<Button>()!.Lifted = () => button.Object.Destroy();
        Tap(At(0, 0));
        Assert.Equal("a down, a up", Told());
        Tap(At(0, 0));
        Assert.Equal("below down, below up, below click", Told());
        Input.PutButton(0, true, At(0, 0));
        Frames(1);
        // Destroyed while the finger is still down: the release must find nobody to tell and raise
        // no error.
        canvas.Object.Destroy();
        Input.PutButton(0, false, At(0, 0));
        Frames(1);
        Assert.Equal("below down", Told());
    }

    [Fact]
    public void A_drag_goes_on_beyond_the_object_once_a_frame()
    {
        Canvas(new UiRect("Strip", 0, 0, 100, 100) { new UiImage(null, takesTaps: true), new Strip(told) });
        Input.PutButton(0, true, At(0, 0));
        // Press and move share a frame and still make a drag of 5. The second frame brings no move
        // and so no message.
        Input.PutMove(At(5, 0));
        Frames(2);
        Input.PutMove(At(50, 0));
        // Two moves in one frame are told as one, from 5 to 500 across and from 0 to 20 up: "drag
        // 495 20".
        Input.PutMove(At(500, 20));
        Frames(2);
        Input.PutMove(At(510, 20));
        // The last bit of way up to the release still counts: 510 - 500 and 21 - 20 give "drag 10
        // 1". The move after it is told to nobody.
        Input.PutButton(0, false, At(510, 21));
        Frames(1);
        Input.PutMove(At(0, 0));
        Frames(1);
        Assert.Equal("drag 5 0, drag 495 20, drag 10 1", Told());
    }

    [Fact]
    public void The_mouse_enters_and_leaves_without_a_press()
    {
        Canvas(new UiRect("A") { new UiImage(null, takesTaps: true), new Warm(told), new UiRect("Child", 30, 0) { new UiImage(null, true) } },
            new UiRect("B", 300, 0) { new UiImage(null, takesTaps: true), new Warm(told) });
        // The stops are A, the side of its child, B and empty ground. The result has a single
        // entry into A, so passing on to the child is not a new one.
        foreach (var x in new[] { 0, 70, 300, 600 })
        {
            Input.PutMove(At(x, 0));
            Frames(1);
        }
        Assert.Equal("into A, out of A, into B, out of B", Told());
    }

    [Fact]
    public void Several_fingers_press_several_buttons()
    {
        Canvas(NewButton("left", -200, 0), NewButton("right", 200, 0));
        Input.PutButton(0, true, At(-200, 0), 0);
        // The last argument is the finger's number. Numbers need not follow each other, and each
        // finger keeps its own press.
        Input.PutButton(0, true, At(200, 0), 7);
        Frames(1);
        Assert.Equal("left down, right down", Told());
        Assert.Equal([(0, TouchPhase.Began), (7, TouchPhase.Began)], Input.Touches.Select(t => (t.Id, t.Phase)));
        Input.PutButton(0, false, At(-200, 0), 0);
        Frames(1);
        Assert.Equal("left up, left click", Told());
        // One finger has lifted, but finger 7 is still down, and that is enough for Held.
        Assert.True(Input.Held());
        Input.PutMove(At(210, 0), 7);
        Frames(1);
        Assert.Equal([new Touch(7, TouchPhase.Moved, At(210, 0), new(10, 0))], Input.Touches);
        Input.PutButton(0, false, At(210, 0), 7);
        Frames(2);
        Assert.Equal("right up, right click", Told());
        Assert.False(Input.Held());
        Assert.Empty(Input.Touches);
    }

    [Fact]
    public void Behind_the_interface_the_nearest_thing_is_tapped_or_the_one_drawn_in_front()
    {
        // A half height of 9.6 for 960 pixels makes 100 pixels a unit, so At(400, 0) looks at x =
        // 4. The mask takes layer 3 out of what the camera sees.
        World.Add(new SceneNode("Camera", 0, 0, -10) { new Camera { HalfHeight = 9.6f, Layers = ~(1u << 3) } }).Object.Tag = Camera.MainTag;
        SceneNode Thing(string name, float x, float z, int? order = null)
        {
            var it = new SceneNode(name, x, 0, z) { new Button(told), new BoxCollider { Size = new(2, 2, 0.5f) } };
            if (order is { } number)
                it.Add(new SceneNode("Picture") { new SpriteRenderer { Order = number } });
            return World.Add(it);
        }
        // At x = 0 the nearest seen thing wins; "unseen" is nearer still but lies on layer 3. At x
        // = 4 "front" beats the nearer "back" by its order, 7 to 5, while "hidden" with 9 loses
        // because the wall, which has no picture, stands before it. At x = -4 the body also has a
        // mesh, so it wins by being nearer despite its order of -100.
        Thing("far", 0, 5);
        Thing("near", 0.5f, 1);
        Thing("front", 4, 3, order: 7);
        Thing("back", 4, 2, order: 5);
        Thing("wall", 4, 4);
        Thing("hidden", 4, 5, order: 9);
        Thing("unseen", 0, 0).Object.Layer = 3;
        Thing("body with a shadow", -4, 1, order: -100).Add(new SceneNode("Body") { new MeshRenderer() });
        Thing("gleaming wall", -4, 4, order: 0);
        Tap(At(0, 0));
        Assert.Equal("near down, near up, near click", Told());
        // "near" reaches from -0.5 to 1.5, so -0.8 is off it, and no click comes.
        Tap(At(0, 0), At(-80, 0)); // 0.8 units to the left
        Assert.Equal("near down, near up", Told());
        Tap(At(400, 0));
        Assert.Equal("front down, front up, front click", Told());
        Tap(At(-400, 0));
        Assert.Equal("body with a shadow down, body with a shadow up, body with a shadow click", Told());
        Canvas(new UiRect("Cover", 0, 0, 300, 300) { new UiImage(null, takesTaps: true) });
        Tap(At(0, 0));
        Assert.Equal("", Told());
    }

    sealed class Watcher : Component
    {
        public string Seen = "";
        /// <summary>
        /// Adds one letter a frame for the button, followed by "&lt;" or "&gt;" if the left key
        /// went down or up in it. "?" marks a combination that should not occur.
        /// </summary>
        protected override void OnFrame() => Seen +=
            (Input.Pressed(), Input.Held(), Input.Released()) switch
            {
                (true, true, false) => "P",
                (false, true, false) => "h",
                (false, false, true) => "r",
                (false, false, false) => ".",
                _ => "?",
            } + (Input.Pressed(KeyName.Left) ? "<" : Input.Released(KeyName.Left) ? ">" : "");
    }

    [Fact]
    public void Who_looks_once_a_frame_misses_no_quick_tap()
    {
        var watcher = new Watcher();
        World.Add(new SceneNode("Watcher") { watcher });
        for (var i = 0; i < 2; i++)
        {
            Input.PutButton(0, true, At(0, 0));
            Input.PutButton(0, false, At(0, 0));
        }
        Input.PutKey(KeyName.Left, true);
        Input.PutKey(KeyName.Left, false);
        Frames(6);
        // Six frames: "P", "r", "P", "r<", ".>" and ".". A press and its release never share a
        // frame, though they were put at once. Events keep their order, so the key goes down no
        // sooner than the second release, with which it can share a frame.
        Assert.Equal("PrPr<.>.", watcher.Seen);
    }

    [Fact]
    public void Escape_goes_back_once_a_press()
    {
        var back = 0;
        void Count() => back++;
        App.Back += Count;
        for (var i = 0; i < 3; i++)
        {
            // Three presses without a release, as a held key repeats them, count as one. The
            // release and new press below make the second.
            Input.PutKey(KeyName.Escape, true);
            Frames(1);
        }
        Input.PutKey(KeyName.Escape, false);
        Input.PutKey(KeyName.Escape, true);
        Frames(3);
        // Taken off before the assertion, so that the counter does not stay subscribed even if the
        // assertion fails.
        App.Back -= Count;
        Assert.Equal(2, back);
    }
}
