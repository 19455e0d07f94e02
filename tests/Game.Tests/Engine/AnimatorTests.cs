/*
 * Checks the animator by running tables of states, ways and clips on a small dog and reading where
 * its parts end up. Most tests build a one-layer machine with One, give it to the shared animator,
 * set values or triggers, and let frames pass before they look. Triggers and values act when a
 * frame runs, not at the call. The constructor builds the dog and records clip events in told,
 * which later listeners rely on being first in line.
 */
namespace KAVRO.Tests.Engine;

public class AnimatorTests : WorldTest
{
    readonly SceneNode head = new("Head", 0, 5, 0);
    readonly SceneNode tail = new("Tail");
    readonly SceneNode dog;
    readonly Animator animator = new();
    readonly List<string> told = [];

    /// <summary>
    /// Head and Tail lie under Body while the animator sits on Dog, so clips must find "Head" at a
    /// depth of two; "Body/Tail" names the same tail by its path.
    /// </summary>
    public AnimatorTests()
    {
        dog = World.Add(new SceneNode("Dog") { new SceneNode("Body") { head, tail }, animator });
        animator.Event += told.Add;
    }

    /// <summary>
    /// Keys hold offsets that are added to the place at rest, not places: a key of 2 on a head
    /// resting at 10 puts it at 12.
    /// </summary>
    static Track Move(string target, params (float Time, float X)[] keys) =>
        new(target, Channel.Place, [.. from key in keys select new Key(key.Time, new(key.X, 0, 0), Ease.Linear)]);

    /// <summary>
    /// One key at time 0 holds its value for the whole length, so a test may look at any moment.
    /// </summary>
    static Clip Still(string name, string target, float x, float length = 1) => new(name, length, Move(target, (0, x)));

    static Machine One(MotionState[] states, MotionWay[] ways, string[]? values = null, string[]? triggers = null, string[]? lapsing = null) =>
        new("Test", [new(states, ways)], values, triggers, lapsing);

    [Fact]
    public void A_trigger_waits_until_a_way_uses_it_or_lapses_if_the_table_says_so()
    {
        animator.Machine = One(
            [new("Idle"), new("Busy", Still("busy", "Head", 1)), new("Joy")],
            [new("Idle", "Busy", "Work"), new("Busy", "Idle", "end"), new("Idle", "Joy", "Joy"), new("Joy", "Idle", "Back")],
            triggers: ["Work", "Back"], lapsing: ["Joy"]);
        // Idle has a way for Work, so one frame uses the trigger up and enters Busy.
        animator.Trigger("Work");
        Assert.True(animator.Bool("Work"));
        Frames(1);
        Assert.False(animator.Bool("Work"));
        Assert.Equal("Busy", animator.StateName());

        // Busy has a way out only at its end, so both triggers must wait. Joy is listed as lapsing
        // and is gone between 0.4 and 0.6 seconds; Work stays.
        animator.Trigger("Work");
        animator.Trigger("Joy");
        Seconds(0.4);
        Assert.True(animator.Bool("Joy"));
        Seconds(0.2);
        Assert.False(animator.Bool("Joy"));
        Assert.True(animator.Bool("Work"));
        // 0.4 + 0.2 + 0.5 makes 1.1 seconds. Busy ends after 1, Idle passes the waiting Work
        // straight on, and the second Busy has run for 0.1.
        Seconds(0.5);
        Assert.True(animator.InState("Busy"));
        Assert.Equal(0.1f, animator.Phase(), 0.05f);

        // asleep, and told again after a lapse
        Seconds(2);
        animator.Trigger("Work");
        animator.ResetTrigger("Work");
        Frames(1);
        Assert.Equal("Idle", animator.StateName());
        animator.Trigger("Joy");
        Frames(1);
        Assert.Equal("Joy", animator.StateName());
    }

    [Theory]
    [InlineData("no way uses the trigger \"Unused\"", "Idle", "Idle", "Go", "Unused")]
    [InlineData("no state \"Nowhere\"", "Idle", "Nowhere", "Go")]
    [InlineData("no state and no tag \"Nowhere\"", "Nowhere", "Idle", "Go")]
    [InlineData("no value or trigger \"Gone\"", "Idle", "Idle", "Gone")]
    [InlineData("\"Go >\" is no condition", "Idle", "Idle", "Go >")]
    public void A_wrong_table_is_refused(string why, string from, string to, string when, string trigger = "Go")
    {
        // No animator takes part: building the machine itself must throw, before a frame could
        // meet the bad row.
        var error = Assert.Throws<InvalidOperationException>(() =>
            One([new("Idle")], [new(from, to, when)], triggers: trigger == "Go" ? ["Go"] : ["Go", trigger]));
        Assert.Contains(why, error.Message);
    }

    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(0.31f, 1)]
    [InlineData(0.31f, 0.37f)]
    [InlineData(0.01f, 1)] // shorter than a frame
    public void Each_moment_is_told_once_in_each_pass(float length, float speed)
    {
        // "round" at the end and "left" at 0 fall on the same moment of a loop, so this also
        // checks that the old pass is finished before the next begins.
        var clip = new Clip("walk", length)
        {
            Loops = true, Events = [new(0, "left"), new(length / 2, "right"), new(length, "round")],
        };
        animator.Machine = Machine.Loop("Walk", clip);
        animator.Speed = speed;
        Seconds(10);
        // For length 0.5 at speed 1 this is 20 passes, or about 60 events. For 0.01 it is 1000
        // passes, more than one in each frame.
        var passes = 10 * speed / length;
        Assert.InRange(told.Count / 3.0, passes - 1.1, passes + 1.1);
        // The last group is left out because the run may stop in the middle of a pass.
        Assert.All(told.Chunk(3).SkipLast(1), pass => Assert.Equal(["left", "right", "round"], pass));
    }

    [Fact]
    public void A_listener_may_lead_elsewhere()
    {
        // Both events share the moment 0.5, so "Never" is due in the same frame in which the
        // listener for "Dead" leaves the state.
        animator.Machine = One(
            [new("Die", new("die", 1) { Events = [new(0.5f, "Dead"), new(0.5f, "Never")] }), new("Idle")], []);
        animator.Event += _ => animator.Play("Idle");
        Seconds(1);
        Assert.Equal(["Dead"], told);
        Assert.Equal("Idle", animator.StateName());
        // The listener that plays Idle is still attached, so this time the state is left and the
        // object destroyed within one event; "Never" must still stay untold.
        animator.Event += _ => dog.Object.Destroy();
        animator.Play("Die");
        Seconds(1);
        Assert.Equal(["Dead", "Dead"], told);
    }

    [Fact]
    public void A_clip_writes_what_it_has_keys_for_and_lets_go_by_a_fade()
    {
        animator.Machine = One(
            [new("Idle"), new("Look", new("look", 1, Move("Head", (0, 0), (1, 4))) { Loops = true })],
            [new("Idle", "Look", "Looks"), new("Look", "Idle", "!Looks")],
            values: ["Looks"]);
        head.LocalPosition = new(10, 0, 0);
        tail.LocalPosition = new(7, 0, 0);
        animator.Set("Looks", true);
        Seconds(0.5);
        // Half way through keys from 0 to 4 the offset is 2, on top of the rest at 10.
        Assert.Equal(12, head.LocalPosition.X, 0.05f);
        // The clip has no key for the tail, so this change must survive the clip and its fade.
        tail.LocalPosition = new(8, 0, 0);

        animator.Set("Looks", false);
        // With about half of the offset 2 left, the head is near 10 + 1.
        Frames(5); // half of the fade
        Assert.Equal(11, head.LocalPosition.X, 0.2f);
        Frames(8);
        Assert.Equal(new(10, 0, 0), head.LocalPosition);
        // Once the fade is over nothing writes to the head, so the game's own value 3 stays.
        head.LocalPosition = new(3, 0, 0);
        Frames(5);
        Assert.Equal((3, 8), (head.LocalPosition.X, tail.LocalPosition.X));
    }

    [Fact]
    public void An_object_that_comes_back_begins_anew()
    {
        // "*" leads from any state, so Sleep begins as soon as Tired is above 2.
        animator.Machine = One(
            [new("Idle"), new("Sleep", Still("sleep", "Head", -5))],
            [new("*", "Sleep", "Tired > 2")], values: ["Tired"]);
        animator.Set("Tired", 3);
        Seconds(1);
        Assert.Equal(-5, head.LocalPosition.X);
        // Switching off gives the head back its rest at 0 at once, without a frame.
        dog.Object.Active = false;
        Assert.Equal(0, head.LocalPosition.X);
        // Set while the object is off, this value is dropped on waking: Tired reads 0 and the way
        // to Sleep is not taken.
        animator.Set("Tired", 3);
        dog.Object.Active = true;
        Frames(2);
        Assert.Equal(("Idle", 0), (animator.StateName(), animator.Int("Tired")));
    }

    [Fact]
    public void A_panel_is_hidden_until_it_is_shown()
    {
        // The empty target is the animator's own object. The offsets run from 900 to 0, so a panel
        // resting at 20 waits at 920.
        var clips = (Show: new Clip("show", 0.5f, Move("", (0, 900), (0.5f, 0))), Hide: new Clip("hide", 0.5f, Move("", (0, 0), (0.5f, 900))));
        var panel = new UiRect("Panel", 20, 0);
        animator.Machine = null;
        var board = new Animator(Machine.ShowAndHide("Board", clips.Show, clips.Hide));
        panel.Add(board);
        World.Add(panel);
        Frames(3);
        Assert.Equal(920, panel.AnchoredPosition.X);
        panel.Object.Active = false;

        // no picture may show it in its place before it has come in
        panel.Object.Active = true;
        board.Trigger("ActionShow");
        Frames(1);
        // One frame of a half-second clip covers about 30 of the 900, which gives roughly 890; a
        // flash at 20 would fall outside the range.
        Assert.InRange(panel.AnchoredPosition.X, 850, 920);
        Seconds(1);
        Assert.Equal(20, panel.AnchoredPosition.X);
        // Moving the shown panel makes 50 its new rest, so hiding ends at 50 + 900.
        panel.AnchoredPosition = new(50, 0);
        board.Trigger("ActionHide");
        Seconds(1);
        Assert.Equal(950, panel.AnchoredPosition.X);

        // The new machine takes over a panel already moved away. It must keep 50 as the rest;
        // taking 950 for it would put the panel at 1850.
        board.Machine = Machine.ShowAndHide("Button", clips.Show, clips.Hide, "IsShown", "!IsShown", values: ["IsShown"]);
        Frames(1);
        Assert.Equal(950, panel.AnchoredPosition.X);
        board.Set("IsShown", true);
        Seconds(1);
        Assert.Equal(50, panel.AnchoredPosition.X);
    }

    /// <summary>
    /// Lends its Width to tracks of Channel.Value, which read and write through IClipValue. It
    /// answers to any name.
    /// </summary>
    sealed class Mouth : Component, IClipValue
    {
        public float Width = 0.2f;
        public float GetClipValue(string name) => Width;
        public void SetClipValue(string name, float value) => Width = value;
    }

    [Fact]
    public void Opacity_activity_and_numbers_follow_a_clip_and_return()
    {
        var (mouth, sprite, group) = (new Mouth(), new SpriteRenderer { Colour = new(1, 0, 0, 0.5f) }, new UiGroup());
        head.Add(mouth);
        head.Add(sprite);
        tail.Add(group);
        // Hides the class's One within this test. Only a Value track needs the name of a number.
        Track One(string target, Channel channel, float x) => new(target, channel, new Key(0, new(x, 0, 0))) { Value = channel == Channel.Value ? "Width" : "" };
        animator.Machine = Machine.Once("Bark", "Bark", new("bark", 0.5f,
            One("Head", Channel.Opacity, 0.5f), One("Head", Channel.Value, 1), One("Tail", Channel.Opacity, 0), One("Tail", Channel.Active, 0)));
        animator.Trigger("Bark");
        Seconds(0.4);
        // Opacity multiplies, 0.5 × 0.5 = 0.25, while a number is replaced: Width becomes 1, not
        // 1.2.
        Assert.Equal((0.25f, 1, 0, false), (sprite.Colour.A, mouth.Width, group.Opacity, tail.Object.Active));
        // 0.8 seconds after the first bark the half-second clip would be over; the tail is still
        // off because the trigger restarted it.
        animator.Trigger("Bark"); // again from the start
        Seconds(0.4);
        Assert.False(tail.Object.Active);
        Seconds(0.4);
        Assert.Equal((0.5f, 0.2f, 1, true), (sprite.Colour.A, mouth.Width, group.Opacity, tail.Object.Active));

        // what ends at rest is the game's to change until the next time
        animator.Machine = Machine.Once("Bounce", "ActionBounce", new("bounce", 0.2f,
            new Track("Head", Channel.Scale, new(0, Vector3.One), new(0.1f, new(2)), new(0.2f, Vector3.One)),
            new Track("Head", Channel.Opacity, new(0, new(0)), new Key(0.2f, Vector3.UnitX))), stays: true);
        animator.Trigger("ActionBounce");
        Seconds(1);
        (head.LocalScale, sprite.Colour) = (new(3), Colour.White);
        animator.Trigger("ActionBounce");
        Seconds(1);
        // Scale works as a factor too: 3 × 1 at the last key. Had the clip kept the rest from its
        // first run, this would be 1 and 0.5.
        Assert.Equal((new Vector3(3), 1), (head.LocalScale, sprite.Colour.A));

        // With stays the end of the clip is held, so the head remains at 3 and does not return to
        // the idle clip's 1.
        animator.Machine = Machine.Once("Pop", "ActionExplosion", Still("pop", "Head", 3), idle: Still("idle", "Head", 1), stays: true);
        animator.Trigger("ActionExplosion");
        Seconds(3);
        Assert.Equal(3, head.LocalPosition.X);
    }

    [Fact]
    public void A_gait_is_mixed_by_speed()
    {
        // Each clip puts the head at its own speed, so the place shows the mix: 6 lies half way
        // between 2 and 10 and gives 6, while 99 and -1 are held at the ends.
        animator.Machine = One(
            [new("Move", "Speed", (0, Still("stand", "Head", 0)), (2, Still("walk", "Head", 2)), (10, Still("run", "Head", 10)))],
            [], values: ["Speed"]);
        foreach (var (speed, x) in new[] { (0, 0), (1, 1), (2, 2), (6, 6), (10, 10), (99, 10), (-1, 0) })
        {
            animator.Set("Speed", speed);
            Seconds(1);
            Assert.Equal(x, head.LocalPosition.X, 0.01f);
        }
    }

    [Fact]
    public void Layers_lie_over_each_other_where_they_write()
    {
        animator.Machine = new("Layers",
        [
            new([new("Stand", new("stand", 1, Move("Head", (0, 1)), Move("Body/Tail", (0, 1))))]),
            new([new("Wave", new("wave", 1, Move("Head", (0, 5)), Move("Body/Tail", (0, 5))))]) { Only = ["Tail"], Weight = 0.5f },
            new([new("Breathe", Still("breathe", "Head", 0.25f))]) { Adds = true },
        ]);
        Frames(1);
        // The head takes 1 from the first layer, is left out by Only in the second, and gains 0.25
        // from the third. The tail goes half way from 1 to 5, which is 3.
        Assert.Equal((1.25f, 3), (head.LocalPosition.X, tail.LocalPosition.X));
        animator.SetWeight(1, 1);
        Frames(1);
        Assert.Equal(5, tail.LocalPosition.X);
    }

    [Fact]
    public void A_clip_turns_and_carries_its_object_by_a_value_or_tells_how()
    {
        animator.Machine = One(
            [
                new("Idle"),
                new("TurnOnSpot", new("turn", 1) { Loops = true, Turn = -90 }) { TurnBy = "Angle" },
                new("Walk", new("walk", 1) { Loops = true, Travel = 3 }),
            ],
            [new("Idle", "TurnOnSpot", "IsTurning"), new("TurnOnSpot", "Walk", "!IsTurning")], values: ["Angle", "IsTurning"]);
        // The clip's turn is multiplied by this: -90 × -0.5 is 45 degrees in each one-second pass,
        // so 90 after two.
        animator.Set("Angle", -0.5f);
        animator.Set("IsTurning", true);
        Seconds(2);
        Assert.Equal(90, dog.Euler.Y, 0.1f);
        animator.Set("IsTurning", false);
        Seconds(1);
        // Travel follows the facing: after the quarter turn, forward is along X.
        Assert.Equal(3, dog.Position.X, 0.01f);

        var way = Vector3.Zero;
        // With a listener the animator hands over the steps and leaves the dog where it is: its X
        // stays 3 while way gathers the next 3.
        animator.Carried += (step, _) => way += step;
        Seconds(1);
        Assert.Equal((3, 3), (MathF.Round(dog.Position.X, 2), MathF.Round(way.X, 2)));
        animator.Speed = 0;
        Seconds(1);
        Assert.Equal(3, way.X, 0.01f);
    }
}
