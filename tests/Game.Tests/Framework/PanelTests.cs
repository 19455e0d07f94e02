/*
 * Drives panels and buttons on a canvas in a simulated scene and checks what they report. Open
 * opens the scene, adds a PanelMenu by its class and hands it back not yet enabled; tests that
 * build their own tree call OpenScene instead. Frames and Seconds then move time on at 60 frames a
 * second. Results are read from the panel's own Told list, the test's separate Told list, Warnings
 * and Errors. Button hangs a scalable button under an open panel for the click and scale tests.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class PanelTests : SceneTest
{
    sealed class PanelMenu : TestPanel
    {
        public static PanelMenu Build()
        {
            var panel = new PanelMenu();
            // The initializer ties panel and node together, so the node itself can be dropped here
            // and reached later through the panel.
            _ = new UiRect("PanelMenu", 0, 0, 700, 900) { panel, new UiRect("Button") { new ButtonController() } };
            return panel;
        }
    }

    /// <summary>
    /// Runs once before the first test, so AddPanel&lt;PanelMenu&gt; can find its builder.
    /// TestPanel itself is left unregistered, which the first test relies on for its warning.
    /// </summary>
    static PanelTests() => LinkPanel.Register(PanelMenu.Build);

    static PointerEvent Finger => new();

    /// <summary>
    /// Leaves the panel begun but not enabled; a test that needs it showing must call Enable
    /// itself.
    /// </summary>
    PanelMenu Open()
    {
        OpenScene();
        var panel = Canvas.AddPanel<PanelMenu>(new(10, 20, 0))!;
        Assert.Equal(["begins"], panel.Told);
        return panel;
    }

    [Fact]
    public void A_panel_opened_by_its_class_waits_in_its_place_until_it_is_enabled()
    {
        var panel = Open();
        Assert.Equal((new Vector2(700, 900), new Vector2(10, 20)), (panel.Rect.Size, panel.Rect.AnchoredPosition));
        // Adding a panel does not show it: its state is disabled and its object inactive until
        // Enable.
        Assert.True(panel.IfDisabledState() && !panel.Object.Active);
        Frames(1);
        panel.Enable();
        // The second Enable must change nothing: the list below holds a single "on", and the frame
        // spent waiting before it left no entry.
        panel.Enable();
        Frames(1);
        Assert.Equal(["begins", "on", "step", "frame"], panel.Told);
        // Looking up accepts a derived class, so TestPanel finds the PanelMenu. Adding goes by the
        // exact class and gives null with one warning.
        Assert.Same(panel, Canvas.GetPanel<TestPanel>());
        Assert.Null(Canvas.AddPanel<TestPanel>());
        Assert.StartsWith("GetLinkPanel. FILE ABSENT, filePath: Links/Ui/Panels/LinkTestPanel  type: ", Assert.Single(Warnings));
    }

    [Fact]
    public void Hiding_takes_as_long_as_its_rules_say_and_can_be_taken_back()
    {
        var isAway = false;
        var panel = Open();
        panel.Enable();
        // Both conditions must hold before the callback runs: half a second has passed and isAway
        // is true.
        panel.DisableRules = new() { delayTime = 0.5f, methodDisableIfTrue = () => isAway, callback = () => panel.Object.Active = false };
        panel.Disable();
        // Clicks stop at the request, long before the panel counts as disabled.
        Assert.False(panel.IfButtonsClicksActive());
        Seconds(1);
        Assert.False(panel.IfDisabledState());
        // Takes back the pending hide. Otherwise isAway turning true on the next line would
        // complete it, as its delay is long over.
        panel.Enable();
        isAway = true;
        Seconds(1);
        Assert.True(panel.IfEnable() && panel.Object.Active && panel.IfButtonsClicksActive());
        panel.Disable();
        // 0.6 s exceeds the 0.5 s delay and isAway is already true, so this hide completes.
        Seconds(0.6);
        Assert.True(panel.IfDisabledState() && !panel.Object.Active);
        // Clearing first makes any step or frame call to the hidden panel show up in the list.
        panel.Told.Clear();
        Frames(2);
        Assert.Empty(panel.Told);
    }

    [Fact]
    public void A_panel_shown_again_while_it_hides_stays()
    {
        var panel = Open();
        // The callback enables the panel from inside its own hiding, so finishing the hide must
        // not overwrite the newer state.
        panel.DisableRules = new() { callback = panel.Enable };
        panel.Enable();
        panel.Disable();
        Frames(3);
        Assert.False(panel.IfDisabledState());
    }

    [Fact]
    public void A_destroyed_panel_works_until_its_rules_are_met_then_tells_and_is_gone()
    {
        var panel = Open();
        panel.Enable();
        panel.DestroyRules = new() { delayTime = 1, callback = () => Told.Add("rules") };
        // The listener must run while the panel is still alive; "late" would mean that it was told
        // after the end.
        panel.OnActionDestroy += p => Told.Add(p.Alive() ? "told" : "late");
        // The card is placed under a node outside the panel, so its end below comes from having
        // been created by the panel, not from the tree.
        panel.AddControllerForCreate(Template.Of(() =>
        {
            var button = new ButtonController();
            _ = new UiRect("Card") { button };
            return button;
        }), World.Add(new UiRect("Elsewhere")), false);
        var card = panel.CreateController<ButtonController>(default)!;
        panel.Destroy();
        Assert.False(panel.IfButtonsClicksActive());
        Seconds(0.9);
        // A panel waiting to be destroyed still gets its frame calls.
        Assert.Equal("frame", panel.Told[^1]);
        Assert.True(panel.Alive());
        Told.Clear();
        // Brings the total to 1.1 s, past the delay of 1. The rules' callback comes before the
        // listeners.
        Seconds(0.2);
        Assert.Equal(["rules", "told"], Told.Where(t => !t.StartsWith("engine")));
        Assert.False(panel.Alive() || card.Alive());
        Assert.Null(Canvas.GetPanel<PanelMenu>());
    }

    [Fact]
    public void Enabling_takes_a_request_to_go_back()
    {
        var panel = Open();
        panel.DestroyRules = new() { delayTime = 1 };
        panel.Destroy();
        panel.Enable();
        Seconds(2);
        Assert.True(panel.Alive());
        // Without rules or a delay a pause holds nothing back: the panel goes within one frame.
        panel.DestroyRules = null;
        panel.Pause();
        panel.Destroy();
        Frames(1);
        Assert.False(panel.Alive());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_delayed_request_waits_for_a_paused_panel_and_is_dropped_by_a_hidden_one(bool destroys)
    {
        var panel = Open();
        // The float type picks the overloads that take a delay, so one body covers both requests.
        Action<float> request = destroys ? panel.Destroy : panel.Disable;
        // The panel is not enabled yet, so this request is dropped. Had it been kept, it would
        // take effect after Enable below.
        request(0.1f);
        Seconds(1);
        panel.Enable();
        Seconds(1);
        Assert.True(panel.Alive() && panel.IfEnable());
        panel.Pause();
        request(0.1f);
        Seconds(1);
        Assert.True(panel.Alive() && panel.IfEnable());
        panel.Resume();
        // Four frames are about 0.07 s, less than the 0.1 s delay, so the delay ran on during the
        // pause and only its effect waited for Resume.
        Frames(4);
        // Fits both cases: a destroyed panel fails the first half, a disabled one the second.
        Assert.False(panel.Alive() && panel.IfEnable());
    }

    [Fact]
    public void Placed_panels_begin_after_their_controllers_and_switch_their_buttons()
    {
        var (panel, button) = (new TestPanel(), new ButtonController());
        var node = new UiRect("Placed") { panel, new UiRect("Button") { button } };
        // Both start inactive; opening the scene must switch on the button but leave the panel
        // waiting.
        node.Object.Active = node.Children[0].Object.Active = false;
        OpenScene(panel: node);
        Assert.True(button.IfEnabled() && button.Object.Active && !panel.Object.Active);
        panel.Enable();
        panel.Disable();
        Assert.False(button.IfActive());
        panel.Enable();
        Assert.True(button.IfActive());
        // Once removed, the button no longer follows the panel's Disable.
        panel.RemoveButton(button);
        panel.Disable();
        Assert.True(button.IfActive());
    }

    [Fact]
    public void The_blocker_and_the_log_stay_above_all_panels()
    {
        OpenScene();
        var (first, second) = (Canvas.AddPanel<PanelMenu>()!, Canvas.AddPanel<PanelMenu>()!);
        Canvas.DisableAllClicks();
        // Repeated on purpose: the requests are not counted, and the single EnableAllClicks at the
        // end lifts both.
        Canvas.DisableAllClicks();
        Canvas.Log("hello");
        Canvas.MovePanelToTop(first);
        var third = Canvas.AddPanel<PanelMenu>()!;
        // Later children lie higher. First was moved over second, third was added over both, and
        // the log and the blocker remain last. The fader is left out of the comparison.
        Assert.Equal([second.Node, first.Node, third.Node, Canvas.GetPanel<PanelDebugLogger>()!.Node, Canvas.GetPanel<PanelBlockAllClicks>()!.Node],
            Canvas.Node.Children.Where(node => node.Object.Get<PanelSceneFader>() == null));
        Canvas.EnableAllClicks();
        Assert.False(Canvas.GetPanel<PanelBlockAllClicks>()!.IfEnable());
    }

    // --- buttons

    static ButtonControllerScalable Button(PanelBase panel)
    {
        var button = new ButtonControllerScalable();
        panel.Node.Add(new UiRect("Press") { button });
        return button;
    }

    [Fact]
    public void A_click_counts_when_its_time_out_has_passed_and_its_panel_takes_clicks()
    {
        var clicks = 0;
        var panel = Open();
        panel.Enable();
        var button = Button(panel);
        button.OnClickAction += _ => clicks++;
        // No timeout is set yet, so two clicks in the same frame both count.
        button.OnPointerClick(Finger);
        button.OnPointerClick(Finger);
        Assert.Equal(2, clicks);

        button.SetClickTimeout(1);
        button.OnPointerClick(Finger);
        Seconds(0.5);
        button.OnPointerClick(Finger);
        Assert.Equal(3, clicks);
        // 1.2 s after the last counted click but only 0.7 s after the ignored one, so an ignored
        // click does not restart the timeout.
        Seconds(0.7);
        button.OnPointerClick(Finger);
        Assert.Equal(4, clicks);

        // Lets the timeout run out, so the last counted click cannot hold these two back. The
        // click after ActivateButtonsClicks falls in the same frame as the refused one and is not
        // counted either.
        Seconds(1.1);
        panel.DeactivateButtonsClicks();
        button.OnPointerClick(Finger);
        panel.ActivateButtonsClicks();
        button.OnPointerClick(Finger);
        Assert.Equal(4, clicks);
    }

    [Fact]
    public void A_press_grows_to_a_quarter_more_and_comes_back()
    {
        var panel = Open();
        panel.Enable();
        var button = Button(panel);
        button.Node.LocalScale = new(2, 2, 1);
        // Takes the current scale of 2 as the one to rest at; a quarter more is then 2.5.
        button.DefaultScaleUpdate();
        button.OnPointerDown(Finger);
        // Six frames are 0.1 s and give 0.1 of the 0.5 to grow.
        Frames(6);
        Assert.Equal(2.1f, button.Node.LocalScale.X, 0.001);
        button.OnPointerUp(Finger);
        Seconds(0.5);
        // Releasing early does not cut the growth short: shrinking straight from 2.1 would be over
        // by now.
        Assert.InRange(button.Node.LocalScale.X, 2.3, 2.5);
        Seconds(0.6);
        Assert.Equal(new(2, 2, 1), button.Node.LocalScale);
    }

    [Fact]
    public void A_button_switched_off_while_pressed_does_not_stay_big()
    {
        var panel = Open();
        panel.Enable();
        var button = Button(panel);
        button.OnPointerDown(Finger);
        Seconds(0.6);
        button.DisableClicks();
        // The release comes after the clicks are off and must still bring the scale back.
        button.OnPointerUp(Finger);
        Seconds(0.6);
        Assert.Equal(Vector3.One, button.Node.LocalScale);
    }

    [Fact]
    public void A_button_pulses_at_once_and_again_after_each_rest()
    {
        var panel = Open();
        panel.Enable();
        var button = Button(panel);
        button.AttractAttentionAnimationStart(2);
        var pulses = new List<double>();
        var isBig = false;
        // 420 frames are 7 s. With a rest of 2 s a pulse peaks every 3 s, at about 0.5, 3.5 and
        // 6.5.
        for (var frame = 0; frame < 420; frame++)
        {
            Frames(1);
            // Counts only the frame in which the scale passes 1.24, just under the peak of 1.25,
            // so a pulse is listed once.
            if (!isBig && button.Node.LocalScale.X > 1.24f)
                pulses.Add(frame / 60.0);
            isBig = button.Node.LocalScale.X > 1.24f;
        }
        Assert.Equal(3, pulses.Count);
        Assert.All(pulses, (at, i) => Assert.Equal(0.5 + 3 * i, at, 0.1));
        button.Destroy();
        // Enabling a destroyed button must not start the pulsing again.
        button.Enable();
        Seconds(4);
        Assert.Equal(Vector3.One, button.Node.LocalScale);
    }

    [Fact]
    public void The_blocker_and_the_log_stay_above_new_panels_whatever_else_hangs_on_the_canvas()
    {
        OpenScene();
        // Children that are not panels make a place counted among panels differ from the place
        // among the canvas's children.
        for (var i = 0; i < 4; i++)
            Canvas.Node.Add(new UiRect("Container"));
        Canvas.DisableAllClicks();
        Canvas.Log("one");
        Canvas.AddPanel<PanelMenu>()!.Enable();
        Assert.Equal(["PanelMenu", "PanelDebugLogger", "PanelBlockAllClicks"],
            Canvas.Node.Children.TakeLast(3).Select(child => child.Object.Name));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_panel_whose_listener_or_rule_fails_goes_all_the_same(bool isRule)
    {
        var panel = Open();
        if (isRule)
            panel.DestroyRules = new() { methodDestroyIfTrue = () => throw new InvalidOperationException("rule") };
        else
            panel.OnActionDestroy += _ => throw new InvalidOperationException("listener");
        panel.Destroy();
        Seconds(1);
        Assert.False(panel.Alive());
        // A second of frames passes, yet the failure is logged once and does not keep the panel.
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void A_rule_for_going_may_use_the_panels_selector()
    {
        var panel = Open();
        var (asked, isDone) = (0, false);
        panel.DestroyRules = new()
        {
            methodDestroyIfTrue = () =>
            {
                asked++;
                return panel.GetSelector() != null && isDone;
            },
        };
        panel.Destroy();
        Frames(3);
        // The rule was really asked, and the selector it uses is still there while the panel waits
        // to go.
        Assert.True(panel.Alive() && asked > 0 && !panel.IfDestroyFinalized());
        isDone = true;
        // Answers by the rule at the moment of the call; the panel itself goes only in the next
        // frame.
        Assert.True(panel.IfDestroyFinalized());
        Frames(1);
        Assert.False(panel.Alive());
        Assert.Empty(Warnings);
    }

    [Fact]
    public void A_module_that_fails_in_every_frame_is_logged_once()
    {
        OpenScene().Module<TestModule>().Do = () => throw new InvalidOperationException("again");
        Seconds(1);
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Fact]
    public void A_button_that_its_screen_has_shrunk_stays_small_while_it_is_off()
    {
        var button = new ButtonControllerScalable();
        OpenScene(panel: new UiRect("Button") { button });
        // Set without DefaultScaleUpdate, so a button that returned to its resting scale would
        // lose the 0.3.
        button.Node.LocalScale = new(0.3f);
        button.DisableClicks();
        Frames(2);
        button.OnPointerDown(Finger);
        button.OnPointerUp(Finger);
        Frames(2);
        Assert.Equal(new(0.3f), button.Node.LocalScale);
    }

    sealed class SilentButton : ButtonController
    {
        protected override SettingsManagerMusic.MusicType OnClickPlaySound() => SettingsManagerMusic.MusicType.None;
    }

    [Fact]
    public void A_silent_button_asks_for_no_sound()
    {
        var button = new SilentButton();
        OpenScene(panel: new UiRect("Button") { button });
        button.OnClickAction += _ => Told.Add("click");
        button.OnPointerClick(Finger);
        Frames(3);
        Assert.Contains("click", Told);
        // Silence is judged by the absence of warnings, while the click itself must still reach
        // its listener.
        Assert.Empty(Warnings);
    }

    [Fact]
    public void A_pixel_is_found_in_a_rectangle_through_the_canvas_s_own_camera()
    {
        var rect = new UiRect("Board", 100, 200, 400, 400);
        OpenScene(panel: rect);
        KAVRO_HelperUi.ScreenPointToLocalPointInRectangle(rect, new(700, 1000, 0), Canvas.GetCanvas().Camera!, out var local);
        // One distance covers both axes, with a tolerance for float rounding.
        Assert.Equal(0, Vector2.Distance(new(60, -160), local), 0.01f);
    }
}
