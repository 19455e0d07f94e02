/*
 * Drives the pet's animator by trigger names alone, without the managers that normally send them.
 * One test fires each listed trigger in many situations and checks that it is used up. The others
 * follow whole sequences, such as going to bed or chewing, from the first trigger until the pet is
 * back where it began. State names and time limits are part of what is checked.
 */
using KAVRO.Pet;

namespace KAVRO.Tests.Pet;

/// <summary>The pet's state machine, through the names by which the game speaks to it.</summary>
public class MachineTests : PetTest
{
    /// <summary>
    /// A trigger is covered only if it is listed here, spelled as the animator knows it.
    /// </summary>
    static readonly string[] all =
    [
        "IdleActivate", "IdleBreak", "Come_on", "Want_to_sleep_idle", "Want_to_eat", "Want_in_toilet", "Want_to_shower", "WantCleanTeeth",
        "FailureAction", "Joy", "JumpAction", "BedActivate", "BedDeactivate", "Wake", "BeforeBed", "AfterBed", "SetSleepAnimation", "SetAwakeAnimation",
        "IsChairUp", "IsChairDown", "ShowTeath", "HideTeath", "ShowerAction", "ShowerDeactivateAction", "ShowerShakeAction", "ToiletAction",
        "ActivateDinnerTable", "DeactivateDinnerTable", "MouthOpen", "MouthOpenOnClick", "MouthClose", "MouthChaving",
        "PatACakeActivate", "PatACakeDeactivate", "PressedHand", "PressedBothHand", "PushBall", "StartGameActivate",
        "Carousel_Activate", "Carousel_Deactivate", "CarouselDeactivate_AfterSwinging",
    ];

    Animator Animator => Pet.GetAnimator();

    /// <summary>
    /// MemberData needs a public static member. Each name becomes a test case of its own.
    /// </summary>
    public static TheoryData<string> Triggers => [.. all];

    /// <summary>A trigger that waits for ever would start something long after its time, or keep the pet from idling.</summary>
    [Theory, MemberData(nameof(Triggers))]
    public void No_trigger_waits_for_ever(string trigger)
    {
        // The situations follow one another on the same pet without a reset, so later ones start
        // from whatever the earlier triggers led to.
        foreach (var before in new[] { "", "Joy", "BedActivate", "IsChairUp", "ToiletAction", "ActivateDinnerTable", "PatACakeActivate", "ShowerAction" })
        {
            if (before != "")
                Animator.Trigger(before);
            // Short enough that the trigger usually arrives while the motion before it is still
            // starting.
            Seconds(0.2);
            Animator.Trigger(trigger);
            Seconds(3.5);
            // A trigger reads as true until a transition uses it up.
            Assert.False(Animator.Bool(trigger), $"{trigger} still waits after {before}");
        }
    }

    /// <summary>In, as far as it goes by itself, and out again: then it stands as before.</summary>
    [Theory]
    [InlineData("Joy", "", "Joy")]
    [InlineData("FailureAction", "", "failure")]
    [InlineData("PushBall", "", "Kick")]
    [InlineData("IsChairUp", "IsChairDown", "OnStool")]
    [InlineData("ToiletAction", "ToiletAction", "OnToilet")]
    [InlineData("ShowerAction", "ShowerDeactivateAction", "Shower")]
    [InlineData("ActivateDinnerTable", "DeactivateDinnerTable", "AtTable")]
    public void What_it_begins_it_ends(string begin, string end, string meanwhile)
    {
        Animator.Trigger(begin);
        // The ending is sent only after the state is reached. ToiletAction needs this most, as the
        // same trigger leads in and out. An empty ending means that the motion stops by itself.
        Until(() => Animator.InState(meanwhile), 3);
        if (end != "")
            Animator.Trigger(end);
        Until(() => Animator.InState("Stand"), 4);
    }

    [Fact]
    public void It_goes_to_bed_sleeps_and_gets_up()
    {
        Animator.Trigger("BedActivate");
        Until(() => Pet.IfSleeping(), 4);
        Animator.Trigger("Wake");
        Animator.Trigger("BedDeactivate");
        // the time that the bed gives it
        Until(() => Animator.InState("Up", 1), 3.7);
    }

    [Fact]
    public void Food_that_flies_into_its_mouth_is_chewed()
    {
        var table = Pet.AnimationController<PlayerAnimationDinnerTable>();
        table.AcivateAnimationDinnerTable();
        Seconds(2);
        table.MouthOpenOnClick();
        // Opening the mouth is the only trigger sent. Chewing has to follow from it, and the pet
        // must return to its pose at the table without another call.
        Until(() => Animator.InState("Chew"), 1);
        Assert.False(table.GetChewingComplete());
        Until(() => table.GetChewingComplete(), 2);
        Until(() => Animator.InState("AtTable"), 1);
    }
}
