/*
 * Covers touching and tickling the pet, from a single tap to a full bar. Press puts the finger on
 * the pet's body, Rub moves it without pressing or releasing, and Release lifts it where it is, so
 * a tickle is always those three in that order. Active tells the outcome: TICKLE while the
 * activity runs, DEFAULT before and after. Level 1 behaves differently, which is why several tests
 * open it on purpose. The times are checked from both sides, just before and just after a limit.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class TickleTests : HomeTest
{
    [Theory]
    [InlineData(TQuest.Tickle, true)]
    [InlineData(TQuest.PatACake, false)]
    public void The_bar_promises_a_star_only_for_a_task(TQuest asked, bool isPaid)
    {
        Open(before: stores => stores.GetSettings<SettingsQuests>().SaveQuests([new(asked)]));
        Seconds(3);
        Main.ActivateManager(ObjectReferences.tickleManager!);
        Frames(1);
        Assert.Equal(isPaid, Bar.IfPaid());
    }

    static ControllerQuestProgressBar Bar => World.Find<ControllerQuestProgressBar>()!;
    static int Hearts => World.All<HeartController>().Count;
    static bool Hand => World.Find<TrainingHand>() != null;

    static Vector2 OnPet
    {
        get
        {
            // The point two units above the pet's origin is projected anew at each read, so it
            // follows the pet and the camera.
            var pixel = Camera.Main!.ToScreen(Pet.Node.Position + new Vector3(0, 2, 0));
            return new(pixel.X, pixel.Y);
        }
    }

    static void Press()
    {
        Input.PutMove(OnPet);
        Input.PutButton(0, true, OnPet);
        Frames(1);
    }

    static void Release() => Input.PutButton(0, false, Input.PointerPosition);

    /// <summary>Rubs to and fro.</summary>
    static void Rub(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            Input.PutMove(new(540 + MathF.Sin(frame * 0.3f) * 80, 800));
            Frames(1);
        }
    }

    [Theory]
    [InlineData(150, 0, ManagerType.DEFAULT)]
    [InlineData(700, 0, ManagerType.DEFAULT)]
    [InlineData(600, 12, ManagerType.TICKLE)]
    [InlineData(1500, 12, ManagerType.TICKLE)]
    public void A_finger_that_rubs_the_pet_tickles_it_and_one_that_goes_on_slides_the_room(float speed, int framesToTurn, ManagerType then)
    {
        Open();
        Seconds(3);
        Press();
        var (x, way) = (Input.PointerPosition.X, 0f);
        for (var frame = 0; frame < 60 && Active == ManagerType.DEFAULT; frame++)
        {
            // With 12 frames to a turn the finger goes forward in frames 0 to 11 and back in 12 to
            // 23. At 600 pixels a second that is 120 pixels each way; zero means that it never
            // turns.
            var isBack = framesToTurn > 0 && frame / framesToTurn % 2 == 1;
            way += speed / 60 * (isBack ? -1 : 1);
            Input.PutMove(new(x + way, Input.PointerPosition.Y));
            Frames(1);
        }
        Assert.Equal(then, Active);
        // Where no tickling began, the camera's place shows that the drag slid the room instead of
        // being ignored.
        if (then == ManagerType.DEFAULT)
            Assert.InRange(Eye.Node.Position.X, 15, 33);
    }

    [Fact]
    public void It_beams_at_a_touch_and_jumps_for_joy_at_the_next()
    {
        PlayerAnimationLocomotion.DeactivateFirstCall();
        Open(level: 1);
        Seconds(1);
        var eyes = Pet.Node.Find("eyelids")!;
        // Three touches in a row tell apart a jump at the second from a jump at each one after the
        // first.
        foreach (var jumps in (bool[])[false, true, false])
        {
            Press();
            Release();
            Frames(3);
            // The raised eyelids show the beaming; three seconds later they must be down again, or
            // the next touch would prove nothing.
            Assert.InRange(eyes.LocalPosition.Y, 1.4, 2);
            Assert.Equal(jumps, Pet.GetAnimator().InState("Joy"));
            Seconds(3);
            Assert.InRange(eyes.LocalPosition.Y, 0, 1);
        }
    }

    [Fact]
    public void A_held_press_sends_five_hearts_each_tenth_of_a_second()
    {
        PlayerAnimationLocomotion.DeactivateFirstCall();
        Open(level: 1);
        Seconds(1);
        Press();
        Assert.Equal(5, Hearts);
        // A tenth of a second is six frames. Press ran one, so five more are just not past the
        // limit, and two further ones bring the second five hearts.
        Frames(5);
        Assert.Equal(5, Hearts);
        Frames(2);
        Assert.Equal(10, Hearts);
        Seconds(1);
        // More than a second of holding does not lead into tickling at level 1.
        Assert.Equal(ManagerType.DEFAULT, Active);
        Release();
        Until(() => Hearts == 0, 5);
    }

    [Fact]
    public void From_the_second_level_on_it_leads_into_tickling_which_a_lifted_finger_ends()
    {
        Open(level: 2);
        Seconds(4);
        Press();
        Seconds(0.25);
        Assert.Equal(ManagerType.DEFAULT, Active);
        Seconds(0.1);
        Assert.Equal(ManagerType.TICKLE, Active);
        Rub(1.5);
        Assert.True(Pet.GetAnimator().InState("Tickle"));
        Release();
        // The tickling outlives the finger by about a second and a half: still on after 1.4
        // seconds, over by 1.6.
        Seconds(1.4);
        Assert.Equal(ManagerType.TICKLE, Active);
        Seconds(0.2);
        Assert.Equal(ManagerType.DEFAULT, Active);
        Assert.False(Pet.GetAnimator().Bool("IsTickling"));
    }

    [Fact]
    public void The_bar_fills_also_after_the_clock_was_put_back()
    {
        Open();
        Seconds(4);
        Press();
        Seconds(2);
        Rub(0.5);
        // Time read from the clock would now run a day behind, and the bar must go on filling all
        // the same.
        Clock.Jump(TimeSpan.FromDays(-1));
        var before = Bar.GetValue();
        Rub(1);
        Assert.InRange(Bar.GetValue(), before + 0.05f, 1);
    }

    [Fact]
    public void Who_rubs_before_the_pet_has_turned_round_is_not_sent_away()
    {
        Open();
        Seconds(1);
        // At 0 the pet has its back to the camera, so the presses come while it is still turning;
        // the check below makes sure of that.
        Pet.SetRotation(0);
        Main.ActivateManager(ObjectReferences.tickleManager!);
        Press();
        Release();
        Frames(1);
        Press();
        Assert.False(Pet.IfRotateToMainCameraFinished());
        Rub(2);
        Assert.Equal(ManagerType.TICKLE, Active);
    }

    [Fact]
    public void A_second_held_press_tickles_as_the_first_did()
    {
        Open();
        Seconds(4);
        // The second round shows that nothing left over from the first keeps the hold or the bar
        // from working.
        for (var time = 0; time < 2; time++)
        {
            Press();
            Until(() => Active == ManagerType.TICKLE);
            Rub(3);
            Assert.InRange(Bar.GetValue(), 0.2f, 0.9f);
            Release();
            Until(() => Active == ManagerType.DEFAULT);
            Seconds(4);
        }
    }

    [Fact]
    public void Rubbing_fills_the_bar_in_seconds_and_resting_hardly_at_all()
    {
        Open();
        Seconds(4);
        Press();
        // The camera's task must be finished too, so that the two readings at rest do not fall
        // into its move.
        Until(() => Active == ManagerType.TICKLE && Eye.GetTask()!.IfFinished());
        Seconds(1);
        var before = Bar.GetValue();
        Seconds(2);
        Assert.Equal(before + 0.02, Bar.GetValue(), 0.005);
        Rub(3);
        Assert.InRange(Bar.GetValue(), before + 0.4f, before + 0.7f);
        // The rest of the bar is rubbed full in tenths of a second, stopping as soon as the
        // activity ends. Three seconds more must be enough.
        for (var i = 0; i < 30 && Active == ManagerType.TICKLE; i++)
            Rub(0.1);
        Assert.Equal(ManagerType.DEFAULT, Active);
    }

    [Fact]
    public void A_beginner_is_shown_how_and_stays_until_it_is_done()
    {
        Open(level: 1);
        Seconds(1);
        Main.ActivateManager(ObjectReferences.tickleManager!);
        // Fifteen seconds is well past the ten after which the activity closes at the default
        // level.
        Seconds(15);
        Assert.Equal(ManagerType.TICKLE, Active);
        Assert.True(Hand);
        Press();
        Rub(2.5);
        Assert.False(Hand, "it doesn't rub along");
        Release();
        // Without the finger the hand comes back within four seconds, and the unfinished bar keeps
        // the beginner in the activity.
        Seconds(4);
        Assert.Equal(ManagerType.TICKLE, Active);
        Assert.True(Hand);
        Press();
        Rub(6);
        Release();
        Assert.Equal(ManagerType.DEFAULT, Active);
        Seconds(2.2);
        Assert.False(Hand);
    }

    [Fact]
    public void Others_see_the_hand_after_four_seconds_and_leave_after_ten()
    {
        Open();
        Seconds(1);
        Main.ActivateManager(ObjectReferences.tickleManager!);
        // The hand is absent at 3.9 seconds and there at 4.1; by 10.1 the activity has ended.
        Seconds(3.9);
        Assert.False(Hand);
        Seconds(0.2);
        Assert.True(Hand);
        Seconds(6);
        Assert.Equal(ManagerType.DEFAULT, Active);
    }
}
