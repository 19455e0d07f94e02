/*
 * Drives the movers, turners and pulses frame by frame and compares where things end and which
 * events are told. The newer movers derive from MoveToBase and are also run through
 * ModifierMoveTo, which chooses between them; the older ones are started and stopped directly.
 * Most tests collect events as words in told, so one comparison covers both their number and their
 * order. Time passes only through Frames, Seconds and World.Frame, at sixty frames a second, which
 * makes the results repeatable.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class MoverTests : WorldTest
{
    readonly List<string> told = [];

    T Mover<T>(SceneNode on) where T : MoveToBase, new()
    {
        var mover = on.Object.GetOrAdd<T>();
        mover.OnMovingStartAction += _ => told.Add("start");
        // Updates in a row are kept as one word, so the list does not depend on the number of
        // frames.
        mover.OnMovingUpdateAction += _ => { if (told.Count == 0 || told[^1] != "update") told.Add("update"); };
        mover.OnMovingToInterruptAction += _ => told.Add("interrupt");
        // By the time the finish is told, the mover has to count as resting.
        mover.OnMovingFinishAction += m => { Assert.False(m.IfMoveing()); told.Add("finish"); };
        return mover;
    }

    /// <summary>
    /// A way of 5 at speed 5 takes a second, 60 frames. With a y factor of 0 only x moves, at 3 a
    /// second, and y no longer holds up the finish. The stop distance is measured per axis: with 1,
    /// the y way of 4 needs only 3, which is 45 frames, and x has then come to 2.25.
    /// </summary>
    [Theory]
    // speed, factors, stop distance, frames, end
    [InlineData(5, 1, 1, 0.05f, 60, 3, 4)]
    [InlineData(5, 1, 0, 0.05f, 59, 3, 0)]
    [InlineData(5, 1, 1, 0, 60, 3, 4)]
    [InlineData(5, 1, 1, 1, 45, 2.25f, 3)]
    public void Goes_straight_and_never_beyond(float speed, float x, float y, float stop, int frames, float endX, float endY)
    {
        var ball = World.Add(new SceneNode("Ball"));
        var mover = Mover<MoveTo3D>(ball);
        mover.Activate(new Vector3(3, 4, 0), new() { moveSpeed = speed, moveSpeedVelocity = new(x, y, 1), stopDistance = stop });
        Assert.Equal(["start"], told);
        var count = 0;
        for (; mover.IfMoveing(); count++)
            World.Frame();
        // One frame of play allows for rounding in the sum of the steps.
        Assert.InRange(count, frames - 1, frames + 1);
        Assert.Equal(["start", "update", "finish"], told);
        Assert.Equal(endX, ball.LocalPosition.X, Math.Max(stop, 0.1f));
        Assert.Equal(endY, ball.LocalPosition.Y, Math.Max(stop, 0.1f));
        // With no stop distance the last step is cut to land on the goal exactly.
        if (stop == 0)
            Assert.Equal(new(3, 4, 0), ball.LocalPosition);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Finds_the_same_end_in_the_parent_and_in_the_scene(bool local)
    {
        // The scale of 2 is what tells the two modes apart. An offset of 5 in the parent gives 120
        // + 5 = 125; in the scene it is worth only 2.5 inside the row, hence 122.5.
        var row = new UiRect("Row", 40, 0, 400, 100) { LocalScale = new(2) };
        var (star, counter) = (new UiRect("Star").Anchor(0, 0), new UiRect("Counter", 120, 30).Anchor(0, 0));
        row.Add(star);
        row.Add(counter);
        World.Add(row);
        Mover<MoveToUi>(star).Activate(counter, new(5, 0, 0), new() { isLocalPosition = local, moveSpeed = 300, stopDistance = 0 });
        Seconds(0.1);
        // The goal moves while the star is under way, so its y of 70 is reached only if the target
        // is followed.
        counter.AnchoredPosition += new Vector2(0, 40);
        Seconds(2);
        Assert.Equal(["start", "update", "finish"], told);
        var away = star.AnchoredPosition - new Vector2(local ? 125 : 122.5f, 70);
        Assert.Equal(0, away.Length(), 0.001f);
    }

    [Fact]
    public void A_target_that_ends_is_reached_where_it_was_last()
    {
        var (ball, cup) = (World.Add(new SceneNode("Ball")), World.Add(new SceneNode("Cup", 0, 10)));
        Mover<MoveTo3D>(ball).Activate(cup, default, new() { moveSpeed = 5 });
        Seconds(1);
        // After one second at speed 5 the ball is halfway, so the rest is covered without a living
        // target.
        cup.Object.Destroy();
        Seconds(2);
        Assert.Equal(["start", "update", "finish"], told);
        Assert.Equal(10, ball.LocalPosition.Y, 0.05f);
    }

    [Fact]
    public void Approaches_smoothly_and_stops_near()
    {
        var ball = World.Add(new SceneNode("Ball"));
        Mover<MoveTo3D>(ball).Activate(new Vector3(1, 0, 0), new() { moveMode = MoveToBase.MoveMode.Lerp, moveSpeed = 30 });
        Frames(1);
        // In this mode a frame covers speed times frame time of what is left: 30 / 60, one half.
        Assert.Equal(0.5f, ball.LocalPosition.X, 0.001f);
        Frames(5);
        Assert.Equal("finish", told[^1]);
        // Five halvings leave 1/32, which is near enough to stop. The sixth frame adds nothing,
        // and the ball is not set onto the goal.
        Assert.Equal(31 / 32f, ball.LocalPosition.X, 0.001f);
    }

    [Fact]
    public void A_delay_rests_in_a_pause_and_a_stop_is_told()
    {
        var mover = Mover<MoveTo3D>(World.Add(new SceneNode("Ball")));
        mover.Activate(new Vector3(1, 0, 0), new() { delay = 1 });
        Seconds(0.4);
        mover.Pause();
        Seconds(10);
        mover.Resume();
        // 0.4 and 0.55 make 0.95 seconds of the delay, as the ten in the pause do not count. The
        // next 0.1 passes the full second, and only then is the start told.
        Seconds(0.55);
        Assert.Empty(told);
        Seconds(0.1);
        Assert.Equal(["start", "update"], told);
        mover.Deactivate();
        mover.Deactivate();
        Assert.Equal("interrupt", told[^1]);
        told.Clear();
        mover.Activate(new Vector3(1, 0, 0), new() { delay = 1 });
        mover.Deactivate();
        Seconds(2);
        // A stop during the delay is told as an interruption, though no start came before it.
        Assert.Equal(["interrupt"], told);
        Assert.False(mover.SwitchedOn);
    }

    sealed class Toy : ControllerBase
    {
        /// <summary>
        /// Only notes the call, so the test can tell whether the callback came before or after it.
        /// </summary>
        public bool Destroyed;
        public override void Destroy() => Destroyed = true;
        protected override void OnWake() { }
        protected override void OnFrame() { }
        protected override void OnPhysicsStep() { }
    }

    [Fact]
    public void The_animator_chooses_the_mover_and_puts_its_object_away()
    {
        var toy = new Toy();
        var card = World.Add(new UiRect("Card") { toy });
        var move = card.Object.Add<ModifierMoveTo>();
        var (events, calls) = (0, 0);
        move.OnActionFinish += _ => events++;
        MoveToBase.Settings Fast() => new() { moveSpeed = 10000 };
        move.Activate(new(50, 0, 0), Fast(), OnActionFinish: _ => calls++);
        // Comes before the first move has run a frame and replaces it. The first move's callback
        // is dropped with it, and the event fires once, for the second.
        move.Activate(new(100, 0, 0), Fast());
        Assert.IsType<MoveToUi>(move.GetMoveTo());
        Frames(3);
        Assert.Equal((1, 0, 100f), (events, calls, card.AnchoredPosition.X));
        for (var i = 0; i < 5; i++)
        {
            // The callback runs before the controller is destroyed. Only the first round can show
            // this, since the toy stays destroyed afterwards.
            move.Activate(new(i, 0, 0), new() { moveSpeed = 10000, isUseMoveToUiForUiElements = false }, ModifierMoveTo.BehaviourOnMovingFinish.DestroyController,
                OnActionFinish: _ => { calls++; Assert.False(toy.Destroyed && calls == 1); });
            Assert.IsType<MoveTo3D>(move.GetMoveTo());
            Frames(3);
        }
        // Five rounds add five calls and five events, so callbacks of earlier rounds do not pile
        // up.
        Assert.Equal((6, 5, true), (events, calls, toy.Destroyed));
        move.Activate(new(50, 0, 0), Fast(), ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        Frames(3);
        Assert.False(card.Object.Active);
    }

    // --- the older ones

    [Fact]
    public void The_older_mover_may_end_inside_its_start()
    {
        var ball = World.Add(new SceneNode("Ball"));
        var mover = ball.Object.Add<Tolvex.MoveTo3D>();
        mover.OnMovingStart += _ => told.Add("start");
        mover.OnMovingStop += m => told.Add($"stop {m.GetTransform().LocalPosition.X}");
        mover.MoveToStart(new(10, 0, 0), 2, isLocalPosition: true, isLerpMovement: false);
        // Without the gradual approach the goal is reached within the call itself, so the stop is
        // told before the start. Listeners cannot count on the usual order.
        Assert.Equal(["stop 10", "start"], told);
        Assert.Equal(1000, mover.GetMoveSpeed());
        told.Clear();
        mover.MoveToStart(new(9, 0, 0), 30);
        Frames(2);
        // From 10 towards 9 by halves, two frames alone would give 9.25. The call itself makes the
        // first step, hence 9.125.
        Assert.Equal(9.125f, ball.Position.X, 0.001f);
        mover.MoveToStart(new(8, 0, 0));
        Frames(20);
        // A new goal on the way tells another start but no stop for the goal given up. The final
        // stop is at exactly 8.
        Assert.Equal(["start", "start", "stop 8"], told);
    }

    [Fact]
    public void Turns_towards_a_rotation_and_after_a_target()
    {
        var (dog, bone) = (World.Add(new SceneNode("Dog")), World.Add(new SceneNode("Bone", 5, 9, 0)));
        var rotate = dog.Object.Add<RotateTo3D>();
        rotate.OnRotateStop += () => told.Add("stop");
        rotate.RotateToStart(Turn.Euler(0, 0, 90));
        // The turn takes between 1.75 and 1.85 seconds, and the two waits close in on it from both
        // sides.
        Seconds(1.75);
        Assert.Empty(told);
        Seconds(0.1);
        Assert.Equal(["stop"], told);
        Assert.Equal(90, dog.Euler.Z, 0.2f);

        var look = dog.Object.Add<LookAt>();
        look.LookAtStart(bone);
        Seconds(2);
        // The bone is 9 higher, yet the dog looks level along x: height is left out of the
        // direction.
        Assert.Equal(1, dog.Forward.X, 0.001f);
        // Straight above, no level direction remains, and the dog keeps the one it had.
        bone.Position = new(0, 9, 0);
        Frames(2);
        Assert.Equal(1, dog.Forward.X, 0.001f);
        bone.Position = new(0, 9, -5);
        Seconds(2);
        Assert.Equal(-1, dog.Forward.Z, 0.001f);
        look.LookAtStop();
    }

    [Fact]
    public void Pulses_until_it_is_told_to_rest()
    {
        var button = World.Add(new SceneNode("Button"));
        var pulse = button.Object.Add<ScaleChangeLerp>().SetMaxScale(new(1.2f)).SetScaleChangeSpeed(5).Enable();
        var (least, most) = (9f, 0f);
        // Lets the pulse settle, so that the first growth from rest does not count.
        Seconds(1);
        for (var i = 0; i < 300; i++)
        {
            World.Frame();
            (least, most) = (Math.Min(least, button.LocalScale.X), Math.Max(most, button.LocalScale.X));
        }
        // The scale turns back before either end: it reaches neither 1 nor the 1.2 that was set.
        Assert.InRange(least, 1.03f, 1.05f);
        Assert.InRange(most, 1.15f, 1.17f);
        pulse.Disable();
        // Disabling puts the scale back at once, without another frame.
        Assert.Equal(Vector3.One, button.LocalScale);
    }

    [Theory]
    [InlineData(MoveToBase.MoveMode.Default, 500)]
    [InlineData(MoveToBase.MoveMode.Lerp, 20)]
    public void An_interface_element_ignores_the_depth_of_its_goal(MoveToBase.MoveMode mode, float speed)
    {
        var card = World.Add(new UiRect("Card"));
        // The element moves in its plane only, so a depth of 50 counted into the way left would
        // keep it from finishing.
        Mover<MoveToUi>(card).Activate(new Vector3(100, 0, 50), new() { moveMode = mode, moveSpeed = speed });
        Seconds(1);
        Assert.Equal("finish", told[^1]);
        Assert.Equal(100, card.AnchoredPosition.X, 0.1f);
    }

    [Fact]
    public void The_older_mover_and_turner_can_be_stopped_after_a_listener_has_restarted_them()
    {
        var mover = new Tolvex.MoveTo3D();
        var turner = new RotateTo3D();
        var ball = World.Add(new SceneNode("Ball") { mover, turner });
        mover.OnMovingStop += _ => mover.MoveToStart(new(10, 0, 0));
        turner.OnRotateStop += () => turner.RotateToStart(Turn.Euler(0, 170, 0));
        // The goal is where the ball already is, so the move ends straight away and its listener
        // starts the next one. The turner is treated in the same way.
        mover.MoveToStart(ball.Position);
        turner.RotateToStart(ball.Rotation);
        Frames(5);
        mover.MoveToStop();
        turner.RotateToStop();
        var stopped = (ball.Position, ball.Rotation);
        Frames(5);
        Assert.True(ball.Position.X > 0);
        // The stop has to hold for the move that the listener began, even with that listener still
        // attached.
        Assert.Equal(stopped, (ball.Position, ball.Rotation));
    }
}
