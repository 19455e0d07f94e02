/*
 * Tests how the pet walks, turns and stops on the bare floor that PetTest builds. Each test gives
 * an order such as MoveTo2D, MoveToItem or RotateTo, lets frames run and compares position,
 * rotation, animator state or the events in Told. MoveTo2D keeps the pet on its line at z -8,
 * whereas MoveTo3D and MoveToItem may take it off. Some checks come straight after the order, with
 * no frame between, because the answer must be immediate.
 */
using KAVRO.Pet;

namespace KAVRO.Tests.Pet;

public class WalkingTests : PetTest
{
    [Theory]
    [InlineData(3, -4, 79)]
    [InlineData(-9, 2, -94)]
    [InlineData(0.5, 5, 180)]
    [InlineData(-20, -8, 0)]
    public void It_comes_to_a_thing_exactly_and_turns_as_asked(float x, float z, float turn)
    {
        // The place is asked for at height 3 but reached at height 0: only x and z count for where
        // the pet ends up.
        Pet.MoveToItem(Chair, new(x, 3, z), Turn.Euler(0, turn, 0), null);
        Until(() => Told.Contains("at Chair"), 8);
        Assert.Equal(["goes", "at Chair"], Told);
        Assert.Equal(new(x, 0, z), Pet.Node.Position);
        Assert.Equal(0, Turn.Angle(Turn.Euler(0, turn, 0), Pet.Node.Rotation), 1);

        Pet.MoveTo2D(new(5, 0, 0));
        // The next walk first reports that the pet leaves the chair and only then that it goes.
        Assert.Equal(["goes", "at Chair", "leaves Chair", "goes"], Told);
    }

    [Fact]
    public void Who_stands_nearly_there_is_put_right_at_once()
    {
        Pet.MoveTo2D(new(-12, 0, 0));
        Seconds(0.5);
        var there = Pet.Node.Position + new Vector3(0.6f, 0, 0.5f);
        Told.Clear();
        Pet.MoveToItem(Chair, there, Turn.Euler(0, 40, 0), null);
        // The place is about 0.78 units off, near enough for all three events to come within the
        // call itself. The position and the turn are checked a second later.
        Assert.Equal(["goes", "there", "at Chair"], Told);
        Seconds(1);
        Assert.Equal(there, Pet.Node.Position);
        Assert.Equal(40, Pet.Node.Euler.Y, 1);
    }

    [Fact]
    public void A_place_nearby_needs_no_walk_unless_it_is_on_its_way_elsewhere()
    {
        Pet.MoveTo2D(new(0.8f, 0, 0));
        Assert.Equal(["goes"], Told);
        Assert.False(Pet.IfMoveing());
        Pet.SetMoveSpeed(ControllerPlayer.MoveType.TELEPORT);
        Assert.Equal(new(0.8f, 0, -8), Pet.Node.Position);

        Pet.MoveTo2D(new(9, 0, 0));
        Seconds(1);
        // The target is where it stands, but as it is walking it goes on a little before it stops,
        // instead of halting on the spot.
        Pet.MoveTo2D(Pet.Node.Position);
        Until(() => !Pet.IfMoveing());
        Assert.InRange(Pet.GetPositionX(), 1, 5);
    }

    /// <summary>While it walks, one foot always stands still on the ground, however fast it goes and wherever it turns.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(6)]
    [InlineData(8)]
    [InlineData(10)]
    [InlineData(16)]
    public void Feet_do_not_slide(float speed)
    {
        Pet.MoveTo3D(new(60, 0, 4));
        Pet.SetMoveSpeed(speed);
        // The measuring starts after one second, so that getting under way does not count as
        // sliding.
        Seconds(1);
        string[] names = ["leftFoot", "rightFoot"];
        var feet = Array.ConvertAll(names, name => Pet.Node.Find(name)!);
        var (slid, way, last) = (0f, Pet.Node.Position, Array.ConvertAll(feet, foot => foot.Position));
        for (var frame = 0; frame < 120; frame++)
        {
            Frames(1);
            var now = Array.ConvertAll(feet, foot => foot.Position);
            var lower = now[0].Y < now[1].Y ? 0 : 1;
            // The lower foot is taken as the standing one, and its move counts only if it was
            // below 0.4 in both frames. A foot that is just coming down is left out.
            if (now[lower].Y < 0.4f && last[lower].Y < 0.4f)
                slid += Vector2.Distance(new(now[lower].X, now[lower].Z), new(last[lower].X, last[lower].Z));
            last = now;
        }
        var walked = Vector3.Distance(way, Pet.Node.Position);
        // 120 frames are two seconds, so a speed of 8 must cover 16 units.
        Assert.Equal(speed * 2, walked, 0.3);
        Assert.InRange(slid / walked, 0, 0.1f);
    }

    /// <summary>The steps of the motion bring it round: without them no activity would ever begin.</summary>
    [Theory]
    [InlineData(25, 1)]
    [InlineData(-60, 1.4)]
    [InlineData(120, 1.8)]
    [InlineData(-175, 2.2)]
    public void It_turns_the_shorter_way_and_stops_exactly(float angle, double seconds)
    {
        Pet.RotateTo(180 + angle);
        var (turned, last) = (0f, Pet.Node.Rotation);
        Until(() =>
        {
            turned += Turn.Angle(last, Pet.Node.Rotation);
            last = Pet.Node.Rotation;
            return Turn.Angle(Turn.Euler(0, 180 + angle, 0), last) == 0;
        }, seconds);
        // The sum holds every bit of turning, so the long way round (185 instead of 175) or
        // swinging past and back would exceed it.
        Assert.Equal(MathF.Abs(angle), turned, 0.5);
        Frames(30);
        Assert.True(Pet.GetAnimator().InState("Stand"));
    }

    [Fact]
    public void It_faces_the_camera_wherever_that_goes()
    {
        Pet.EnableLookAtMainCamera();
        Camera.Main!.Node.Position = new(-17, 7, -8);
        Frames(1);
        Until(() => Pet.IfRotateToMainCameraFinished(), 3);
        // The camera now stands at the pet's own z and to its left on the x axis, which is a turn
        // of 270 degrees.
        Assert.Equal(270, Pet.Node.Euler.Y, 0.6);
    }

    [Fact]
    public void Off_its_line_a_stop_leads_back_to_it()
    {
        Pet.MoveTo3D(new(3, 0, 4));
        Seconds(3);
        Pet.StopMoving();
        Until(() => !Pet.IfMoveing());
        // From a stop off the line the pet walks back towards z -8. A stop on the line, tested
        // next, must leave its x exactly as it is.
        Assert.Equal(-8, Pet.Node.Position.Z, 3);
        Pet.MoveTo2D(new(9, 0, 0));
        Seconds(1);
        Pet.StopMoving();
        var x = Pet.GetPositionX();
        Seconds(1);
        Assert.Equal(x, Pet.GetPositionX());
    }

    /// <summary>A tap on the floor must move it in the next frame, whatever it is doing for itself.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("Come_on")]
    [InlineData("Joy")]
    [InlineData("FailureAction")]
    public void It_answers_at_once(string motion)
    {
        if (motion != "")
            Pet.GetAnimator().Trigger(motion);
        Seconds(0.5);
        var before = Pet.Node.Rotation;
        Pet.MoveTo2D(new(8, 0, 0));
        Frames(1);
        // At least one degree proves that it reacts in this frame, and no more than 20 that it
        // does not snap round.
        Assert.InRange(Turn.Angle(before, Pet.Node.Rotation), 1, 20);
        Seconds(1);
        Assert.InRange(Pet.GetPositionX(), 2, 5);
    }

    [Fact]
    public void Refused_on_its_way_it_shakes_its_head_and_goes_on()
    {
        Pet.MoveTo2D(new(12, 0, 0));
        Seconds(1);
        Pet.AnimationController<PlayerAnimationCommon>().FailureAnimation();
        Frames(2);
        Assert.True(Pet.GetAnimator().InState("No", 3));
        var x = Pet.GetPositionX();
        Seconds(1);
        // The head shaking runs on layer 3 while the walk continues, so a second still covers the
        // usual four units.
        Assert.Equal(x + 4, Pet.GetPositionX(), 0.2);
    }
}
