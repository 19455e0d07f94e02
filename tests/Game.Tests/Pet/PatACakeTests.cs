/*
 * Plays the clapping game by pressing screen pixels where the pet's hands are drawn. Begin opens
 * the home at a level, starts the manager and returns once the animator's layer 2 shows the first
 * right-hand state and the camera's task has finished. From there the tests follow the game
 * through the state names on that layer, since a tap counts only for the paw that is up. The end
 * shows as free roam being the active manager again.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Services;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

public class PatACakeTests : HomeTest
{
    static Animator Animator => Pet.GetAnimator();

    static void Begin(int level)
    {
        Open(level);
        Seconds(1);
        Main.ActivateManager(ObjectReferences.patACakeManager!);
        Until(() => Animator.InState("ladushki_right", 2), 3);
        Until(() => Eye.GetTask()!.IfFinished());
    }

    /// <summary>Taps where the paw is on the screen.</summary>
    static void Clap(string hand)
    {
        // The hand is projected anew for each tap because the animation moves it. The two frames
        // afterwards let the game see the press before the next check.
        var pixel = Camera.Main!.ToScreen(Pet.Node.Find(hand)!.Position);
        Input.PutButton(0, true, new(pixel.X, pixel.Y));
        Input.PutButton(0, false, new(pixel.X, pixel.Y));
        Frames(2);
    }

    static bool Over => Main.GetActiveManager() == FreeRoam;

    [Theory]
    [InlineData(1, 6)]
    [InlineData(5, 9)]
    public void Right_left_both_until_the_bar_is_full(int level, int claps)
    {
        Begin(level);
        // The order right, left, both repeats by the remainder of three, so six claps are two
        // rounds and nine are three. Checking Over before each clap proves that the bar does not
        // fill early.
        for (var clap = 0; clap < claps; clap++)
        {
            Assert.False(Over);
            var side = (clap % 3) switch { 0 => "right", 1 => "left", _ => "both" };
            Until(() => Animator.InState($"ladushki_{side}_idle", 2), 4);
            if (side != "left")
                Clap("rightHand");
            if (side != "right")
                Clap("leftHand");
        }
        // the full bar flashes
        Until(() => World.Find<ControllerEffectsUi>() != null, 6);
        Until(() => Over, 6);
        Until(() => Animator.InState("Rest", 2), 1);
    }

    [Fact]
    public void A_hand_that_still_lies_on_the_pet_after_the_end_does_not_tickle_it_at_once()
    {
        Begin(5);
        ObjectReferences.patACakeManager!.AddSliderValue(1);
        Until(() => Over, 6);
        // The finger goes down only after the game has ended. Free roam must outlast the first 1.4
        // seconds, and tickling must have begun by 1.6.
        Pet.OnPointerDown(new());
        Seconds(1.4);
        Assert.True(Over);
        Seconds(0.2);
        Assert.Equal(ManagerType.TICKLE, Active);
    }

    [Fact]
    public void Only_the_paw_that_is_up_counts_and_only_once()
    {
        Begin(5);
        Clap("leftHand");
        Assert.StartsWith("ladushki_right", Animator.StateName(2));
        Clap("rightHand");
        Assert.Equal("ClapRight", Animator.StateName(2));
        Clap("rightHand");
        Until(() => Animator.InState("ladushki_left_idle", 2), 2);
        Clap("rightHand");
        Clap("leftHand");
        Until(() => Animator.InState("ladushki_both_idle", 2), 2);
        Clap("leftHand");
        Clap("leftHand");
        Seconds(2);
        // One paw of the pair is not enough: the state waits for the other, and tapping the same
        // paw again does not replace it.
        Assert.Equal("Ladushki_both_waiting", Animator.StateName(2));
        Clap("rightHand");
        Until(() => Animator.InState("Joy", 2), 1.5);
        Seconds(0.5);
        // Eight taps were made but only three steps were completed (right, left, both), and nine
        // fill the bar at this level. The wrong and repeated taps added nothing.
        Assert.Equal(3 / 9f, World.Find<ControllerQuestProgressBar>()!.GetValue(), 0.01);
    }

    [Fact]
    public void Who_hesitates_is_shown_the_paw()
    {
        Begin(1);
        Until(() => World.Find<TrainingHand>() != null, 3);
        var (hand, paw) = (World.Find<TrainingHand>()!.Node.Children[0].Position, Pet.GetRightHandPosition());
        var (shown, there) = (Camera.Main!.ToScreen(hand), Camera.Main.ToScreen(paw));
        Assert.InRange(Vector2.Distance(new(shown.X, shown.Y), new(there.X, there.Y)), 0, 130);
        Assert.True(shown.Y < there.Y, "the finger comes from below, or the hand hides the paw");
        Clap("rightHand");
        Seconds(2.1);
        Assert.Null(World.Find<TrainingHand>());
    }

    [Fact]
    public void Two_fingers_clap_both_paws_at_once()
    {
        Begin(5);
        foreach (var side in new[] { "right", "left" })
        {
            Until(() => Animator.InState($"ladushki_{side}_idle", 2), 4);
            Clap(side + "Hand");
        }
        Until(() => Animator.InState("ladushki_both_idle", 2), 4);
        // Both presses carry their own id and no frame runs between them, unlike two calls of
        // Clap.
        Input.PutButton(0, true, Camera.Main!.ToScreen(Pet.GetLeftHandPosition()).AsVector4().AsVector2(), id: 1);
        Input.PutButton(0, true, Camera.Main.ToScreen(Pet.GetRightHandPosition()).AsVector4().AsVector2(), id: 2);
        Until(() => Animator.InState("Joy", 2), 1.5);
    }
}
