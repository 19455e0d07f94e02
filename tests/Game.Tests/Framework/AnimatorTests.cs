/*
 * Runs the animators on one small element, frame by frame, with sixty frames to the second. The
 * table of cases gives each listed animator the same way to start, a duration and an end value, so
 * two theories can put them through the same rules of delay, landing, telling and stopping. The
 * remaining tests check what is particular to one animator, and the last one measures memory. Each
 * test builds its own Stage, so no state passes between them.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class AnimatorTests : WorldTest
{
    /// <summary>One element with all that animators can change.</summary>
    sealed class Stage
    {
        public readonly UiRect Rect;
        public readonly UiImage Image = new();
        /// <summary>
        /// The count reads its start from this text, so a test that counts again has to put the
        /// number back.
        /// </summary>
        public readonly UiText Text = new("120 pts");

        public Stage()
        {
            Rect = World.Add(new UiRect("Element") { Image, new UiRect("Label") { Text } });
        }

        /// <summary>
        /// Gives the animator already there if there is one, which lets a case read its value from
        /// the one it started.
        /// </summary>
        public T Add<T>() where T : Component, new() => Rect.Object.GetOrAdd<T>();
    }

    /// <summary>How to start an animator with a delay and a listener, how long it takes, and what it leaves.</summary>
    sealed record Case(Func<Stage, float, Action, ModifierBase> Start, int Frames, Func<Stage, object> Value, object End);

    /// <summary>
    /// Subscribes only when the animator is new. A restart would otherwise add the listener a
    /// second time and one end would be told twice; the listener of the first start stays.
    /// Animators that take their callback in Activate pass an empty subscribe.
    /// </summary>
    static ModifierBase With<T>(Stage stage, Action<T> subscribe, Action<T> start) where T : ModifierBase, new()
    {
        var has = stage.Rect.Object.Get<T>();
        var animator = stage.Add<T>();
        if (has == null)
            subscribe(animator);
        start(animator);
        return animator;
    }

    /// <summary>
    /// Speeds are chosen to give round durations: a fill from 1 to 0.3 at 1.4 a second takes half a
    /// second, 30 frames, as does a turn of 180 degrees at 360. The count goes from 120 to 100 in
    /// four steps of 5, six frames apart, and one more frame brings the own colour back, which
    /// makes 25.
    /// </summary>
    static readonly Dictionary<string, Case> cases = new()
    {
        ["timer"] = new((s, delay, done) => With<ModifierTimer>(s, _ => { }, m => m.Activate(delay, done)), 1, _ => 0, 0),
        ["scale in time"] = new((s, delay, done) => With<ModifierScaleChangeTime>(s, _ => { }, m => m.Activate(new(2, 3, 1), 0.5f, delay, null, _ => done())),
            30, s => s.Rect.LocalScale, new Vector3(2, 3, 1)),
        ["number"] = new((s, delay, done) => With<ModifierFloatChange>(s, _ => { }, m => m.Activate(10, 20, 0.5f, delay, null, _ => done())),
            30, s => s.Add<ModifierFloatChange>().GetValueCurrent(), 20f),
        ["scale"] = new((s, delay, done) => With<ModifierScaleChange>(s, m => m.OnChangeFinishedAction += _ => done(), m => m.Enable(new(0.5f, 2, 1), 2, delay)),
            30, s => s.Rect.LocalScale, new Vector3(0.5f, 2, 1)),
        ["size"] = new((s, delay, done) => With<ModifierSizeDeltaChange>(s, m => m.OnFinishAction += _ => done(), m => m.Activate(new(50, 200), 200, delay)),
            30, s => s.Rect.SizeDelta, new Vector2(50, 200)),
        ["rotation"] = new((s, delay, done) => With<ModifierRotation>(s, m => m.OnFinishAction += _ => done(), m => m.Activate(180, Vector3.UnitY, 360, delay)),
            30, s => s.Rect.LocalRotation, Turn.Euler(0, 180, 0)),
        ["opacity"] = new((s, delay, done) => With<ModifierColorAlphaChange>(s, _ => { }, m => m.Activate(s.Image, 0, 2, true, delay, _ => done())),
            30, s => s.Image.Colour, Colour.Clear),
        ["fill"] = new((s, delay, done) => With<ModifierImageFillAmountChange>(s, m => m.OnFinishAction += _ => done(), m => m.Activate(s.Image, 0.3f, 1.4f, true, delay)),
            30, s => s.Image.FillAmount, 0.3f),
        ["count"] = new((s, delay, done) => With<ModifierTextAmountAnimatedChange>(s, m => m.OnFinishAction += _ => done(), m => m.Activate(s.Text, 100, 0.25f, 0.1f, delay, " pts")),
            25, s => (s.Text.Text, s.Text.Colour), ("100 pts", Colour.White)),
        ["pulse"] = new((s, delay, done) => With<ModifierScaleAttractAttention>(s, m => m.OnFinishAction += _ => done(), m => m.Activate(1, default, delay)),
            60, s => s.Rect.LocalScale, Vector3.One),
        ["jelly"] = new((s, delay, done) => With<ModifierScaleChangeJelly>(s, m => m.OnActionFinish += _ => done(), m => m.Activate(2, 3, delay)),
            72, s => s.Rect.LocalScale, Vector3.One),
    };

    public static IEnumerable<object[]> Names => cases.Keys.Select(n => new object[] { n });

    [Theory]
    [MemberData(nameof(Names))]
    public void Waits_then_lands_on_the_target_in_time_and_says_so_once(string name)
    {
        var (stage, it, told) = (new Stage(), cases[name], 0);
        // The listener uses the variable before Start has returned, so it needs a value first. The
        // delay keeps the listener from running while it is still null.
        ModifierBase animator = null!;
        animator = it.Start(stage, 1, () =>
        {
            told++;
            Assert.False(animator.IfActive());
            Assert.Equal(it.End, it.Value(stage));
        });
        Frames(5); // a value may jump only after the delay
        var before = it.Value(stage);
        // Makes 59 frames in all, one short of the delay of a second.
        Frames(54);
        Assert.Equal(before, it.Value(stage));
        // For 30 frames this stops at frame 88, still running and untold; two more reach 90, by
        // which the end must have come.
        Frames(it.Frames - 1);
        Assert.Equal((0, true), (told, animator.IfActive()));
        Frames(2);
        Assert.Equal(1, told);
        // Another second shows that it is not told again and that the animator has switched itself
        // off.
        Frames(60);
        Assert.Equal((1, false), (told, animator.SwitchedOn));
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void A_listener_may_start_it_again_and_whoever_stops_it_hears_no_more(string name)
    {
        var (stage, it, told) = (new Stage(), cases[name], 0);
        // Starts the animator again on the first call only, so two calls are expected in all. The
        // text is put back because a count that already shows its target does not start.
        void Again()
        {
            stage.Text.Text = "120 pts";
            if (++told == 1)
                it.Start(stage, 0.5f, Again);
        }
        var animator = it.Start(stage, 0, Again);
        // Even without a delay the listener is not called from within the start.
        Assert.Equal(0, told);
        Seconds(5);
        Assert.Equal(2, told);
        it.Start(stage, 0.5f, Again);
        // Stops the third run during its delay, so the count has to stay at two.
        animator.Deactivate();
        if (name is "pulse" or "jelly")
            return; // these end what they began
        Seconds(5);
        Assert.Equal(2, told);
    }

    [Fact]
    public void Counting_shows_each_step_tinted_and_starts_at_the_number_shown()
    {
        var stage = new Stage();
        var count = stage.Add<ModifierTextAmountAnimatedChange>();
        List<string> seen = [];
        // Notes a text only when it or its colour has changed. Six hex digits leave out the
        // opacity.
        void Watch(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                World.Frame();
                var now = $"{stage.Text.Text} {stage.Text.Colour.GetColorHex()[..6]}";
                if (seen.Count == 0 || seen[^1] != now)
                    seen.Add(now);
            }
        }
        count.Activate(stage.Text, 100, 0.25f, 0.05f, 0, " pts");
        Watch(30);
        Assert.Equal(["115 pts FF0000", "110 pts FF0000", "105 pts FF0000", "100 pts FF0000", "100 pts FFFFFF"], seen);
        // The target is already shown, so there is nothing to count and the animator stays off.
        count.Activate(stage.Text, 100, 0.25f, 0.05f, 0, " pts");
        Assert.False(count.IfActive());
        seen.Clear();
        // With a gap in it the text counts as 0, neither 1 nor 1000. From 0 to -3 a quarter of the
        // way is 0.75, which becomes a step of 1.
        stage.Text.Text = "1 000";
        count.Activate(stage.Text, -3, 0.25f, 0.05f);
        Watch(30);
        Assert.Equal(["-1 FF0000", "-2 FF0000", "-3 FF0000", "-3 FFFFFF"], seen);
    }

    [Theory]
    [InlineData(5, 6)]
    [InlineData(4, 4)]
    public void An_alarm_blinks_and_ends_on_the_own_colour(int times, int ways)
    {
        var stage = new Stage();
        stage.Text.Colour = new(0, 0, 1);
        var alarm = stage.Add<ModifierColorAlarm>();
        alarm.Activate(stage.Text, times: times, speed: 6);
        var frames = 0;
        for (; alarm.IfActive(); frames++)
            World.Frame();
        // At speed 6 one way takes ten frames. Five ways would end on the alarm colour, so they
        // become six and take 60 frames; four stay four and take 40.
        Assert.Equal(ways * 10, frames);
        Assert.Equal(new(0, 0, 1), stage.Text.Colour);

        alarm.Activate(stage.Text, times: times);
        Frames(5);
        var half = stage.Text.Colour;
        // A restart halfway goes on from the tint reached instead of jumping back, so there is
        // more red after one frame.
        alarm.Activate(stage.Text, times: times);
        Frames(1);
        Assert.True(stage.Text.Colour.R > half.R);
        alarm.Deactivate();
        Frames(6);
        // Blue must return, which shows that the restart did not take the half-red tint for the
        // own colour.
        Assert.Equal((false, new(0, 0, 1)), (alarm.IfActive(), stage.Text.Colour));
    }

    [Fact]
    public void What_is_not_animated_is_there_at_once()
    {
        var stage = new Stage();
        var fill = stage.Add<ModifierImageFillAmountChange>();
        var told = 0;
        fill.OnFinishAction += _ => told++;
        fill.ActivateNonAnimated(stage.Image, 0.2f);
        Assert.Equal(0.2f, stage.Image.FillAmount);
        // A value above 1 ends as 1, and only after the delay. The earlier call without a delay
        // set the fill at once and told no listener.
        fill.ActivateNonAnimated(stage.Image, 7, 0.5f);
        Seconds(0.4);
        Assert.Equal((0.2f, 0), (stage.Image.FillAmount, told));
        Seconds(0.2);
        Assert.Equal((1, 1), (stage.Image.FillAmount, told));

        var fade = stage.Add<ModifierColorAlphaChange>();
        // Without animation the opacity is there at once, whatever the delay and speed.
        fade.Activate(stage.Image, 0.5f, 0, animatedChange: false, delay: 3);
        Assert.Equal(0.5f, stage.Image.Colour.A);
    }

    [Fact]
    public void A_rotation_rests_with_its_delay()
    {
        var stage = new Stage();
        var rotation = stage.Add<ModifierRotation>();
        rotation.Activate(90, Vector3.UnitZ, 180, 0.5f);
        Seconds(0.25);
        // Half the delay is used up here. The pause must hold the rest, so 0.24 seconds after
        // resuming the element has still not turned.
        rotation.Pause();
        Seconds(5);
        rotation.Resume();
        Seconds(0.24);
        Assert.Equal(0, stage.Rect.LocalEuler.Z);
        Seconds(0.26);
        // A quarter of a second at 180 degrees a second makes 45. One frame is 3 degrees, so the
        // tolerance allows for one frame more or less.
        Assert.Equal(45, stage.Rect.LocalEuler.Z, 4f);
        rotation.Pause();
        Seconds(1);
        // Starting anew lifts the pause, and 90 is the angle to reach, not one to add to the 45
        // already turned.
        rotation.Activate(90, Vector3.UnitZ, 180);
        Seconds(0.5);
        Assert.Equal((false, 90), (rotation.IfActive(), stage.Rect.LocalEuler.Z));
    }

    [Fact]
    public void Pulses_repeat_with_pauses_and_the_last_one_shrinks_back()
    {
        var stage = new Stage();
        var pulse = stage.Add<ModifierScaleAttractAttention>();
        var told = 0;
        pulse.OnFinishAction += _ => told++;
        // Each pulse lasts half a second with its peak of 1.25 in the middle, and pauses are as
        // long. Three pulses thus end at 0.5, 1.5 and 2.5 seconds, which the checks at 1.35 and
        // 2.65 tell apart.
        pulse.ActivateAnimation(0.5f, 2, default, 0, 3);
        Seconds(0.25);
        Assert.Equal(1.25f, stage.Rect.LocalScale.X);
        Seconds(1.1);
        Assert.Equal(1, told);
        Seconds(1.3);
        Assert.Equal((3, false), (told, pulse.IfActive()));
        // A count of 0 goes on until stopped. Deactivate lets the scale run back to one, hence the
        // wait before the last check.
        pulse.ActivateAnimation(0, 1, new(2, 1, 1), 0, 0);
        Seconds(10);
        Assert.True(pulse.IfActive() && told > 4);
        pulse.Deactivate();
        Seconds(2);
        Assert.Equal((false, Vector3.One), (pulse.IfActive(), stage.Rect.LocalScale));
    }

    [Fact]
    public void Jelly_goes_flat_then_narrow_and_a_pulse_waits_for_its_end()
    {
        var stage = new Stage();
        var jelly = stage.Add<ModifierScaleChangeJelly>();
        jelly.Activate();
        Seconds(0.6);
        Assert.Equal(new(1, 0.7f, 1), stage.Rect.LocalScale);
        // Asked for while the jelly is still moving, the pulse has to wait. The jelly is flat at
        // 0.6 seconds, narrow at 1.2 and done at 1.8, so the first peak comes at 2.3.
        jelly.ActivateAttractAttentionAnimation(1, 0.5f, 0, 2);
        Seconds(0.6);
        Assert.Equal(new(0.7f, 1, 1), stage.Rect.LocalScale);
        Seconds(0.6 + 0.5);
        Assert.Equal(1.25f, stage.Rect.LocalScale.X, 0.02f);
        // The rest of the first pulse, the pause and the rise of the second take half a second
        // each and lead to the next peak.
        Seconds(0.5 + 0.5 + 0.5);
        Assert.Equal(1.25f, stage.Rect.LocalScale.X, 0.03f);
        Seconds(2);
        Assert.Equal((false, Vector3.One), (jelly.IfActive(), stage.Rect.LocalScale));
    }

    [Fact]
    public void Running_uses_no_memory()
    {
        var stage = new Stage();
        // Long ways and low speeds keep the animators busy throughout: the turn alone takes 18
        // seconds, while 110 frames are less than two.
        stage.Add<ModifierScaleChangeJelly>().Activate(100);
        stage.Add<ModifierRotation>().Activate(180, Vector3.UnitZ, 10);
        stage.Add<ModifierSizeDeltaChange>().Activate(new(900, 900), 10);
        stage.Add<ModifierColorAlarm>().Activate(stage.Image, times: 1000);
        stage.Add<ModifierMoveTo>().Activate(new(900, 0, 0), new() { moveSpeed = 10 });
        stage.Add<ModifierFloatChange>().Activate(0, 1, 100);
        // What starting and the first frames allocate is left out of the measurement. Only this
        // thread is counted, so tests running beside it do not disturb the result.
        Frames(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
