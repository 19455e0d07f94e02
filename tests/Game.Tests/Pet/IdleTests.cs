/*
 * Watches which motions the pet chooses when nobody plays with it. Begin activates a mock manager
 * of a given type, which decides whether idles are allowed, and Seen collects the names of the
 * animator states over a stretch of game time. Wishes and walking are then started on top, to see
 * how they break into an idle.
 */
using System.Reflection;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Tests.Pet;

/// <summary>What the pet does by itself.</summary>
public class IdleTests : PetTest
{
    PlayerAnimationLocomotion Locomotion => Pet.AnimationController<PlayerAnimationLocomotion>();

    void Begin(ManagerType type, bool greets = false)
    {
        // The field is static and outlives a test, so each one sets it. Null means that the
        // greeting is still to come. It is found by name, so renaming it breaks these tests only
        // when they run.
        typeof(PlayerAnimationLocomotion).GetField("greetedAfter", BindingFlags.Static | BindingFlags.NonPublic)!.SetValue(null, greets ? null : Barkwell.Options);
        Mock.SetManagerType(type);
        Main.ActivateManager(Mock);
    }

    HashSet<string> Seen(double seconds)
    {
        var seen = new HashSet<string>();
        // Looks ten times a second. A state that lasts less than a tenth of a second can be
        // missed.
        for (var i = 0; i < seconds * 10; i++)
        {
            Seconds(0.1);
            seen.Add(Pet.GetAnimator().StateName());
        }
        return seen;
    }

    [Fact]
    public void It_greets_the_player_once()
    {
        Begin(ManagerType.DEFAULT, greets: true);
        Assert.Contains("Come_on", Seen(1));
        Mock.SetManagerType(ManagerType.SHOWER);
        Main.ActivateManager(Mock);
        Seconds(4);
        Begin(ManagerType.DEFAULT);
        Assert.DoesNotContain("Come_on", Seen(10));
    }

    [Fact]
    public void Left_alone_it_always_finds_something_to_do()
    {
        Begin(ManagerType.DEFAULT);
        // Five minutes are enough for each idle to turn up. A state outside this list fails the
        // test too.
        Assert.Equal(["Attention", "Idle_002", "Idle_003", "Idle_middle_01", "Stand"], Seen(300).Order());
    }

    [Fact]
    public void Where_it_has_no_idles_it_waits()
    {
        Begin(ManagerType.SHOWER);
        Assert.Equal(["Stand"], Seen(15));
    }

    [Theory]
    [InlineData(TQuest.Food, "Want_to_eat")]
    [InlineData(TQuest.CleanTeeth, "WantCleanTeeth")]
    [InlineData(TQuest.PlayBall, "Come_on")]
    public void A_wish_comes_before_its_idles(TQuest wish, string motion)
    {
        Begin(ManagerType.DEFAULT);
        // The wish has to arrive in the middle of an idle, since breaking into one is what is
        // tested.
        Until(() => Locomotion.IfIdlePlaying());
        Locomotion.PlayWishAnimation(wish);
        Assert.True(Locomotion.IfWishAnimationRequested());
        Until(() => Pet.GetAnimator().InState(motion), 0.2);
        // The motion has begun and the request stands, yet the wish doesn't count as active at
        // this point.
        Assert.False(Locomotion.IfWishAnimationActive());
        // the cloud stays only as long as the wish does
        Seconds(4.9f);
        Assert.True(Locomotion.IfWishAnimationRequested());
        Until(() => !Locomotion.IfWishAnimationRequested(), 15);
    }

    /// <summary>Who sits needs a moment to get up.</summary>
    [Fact]
    public void From_the_floor_it_gets_up_first()
    {
        Locomotion.PlayIdle(IdleType.IDLE_MIDDLE, isForce: true);
        Seconds(20);
        Assert.True(Pet.GetAnimator().InState("Idle_middle_01"));
        Pet.MoveTo2D(new(8, 0, 0));
        Seconds(0.45);
        // Still exactly where it sat, 0.45 seconds after the order to walk. One second later it
        // must be under way but not yet at 8.
        Assert.Equal(0, Pet.GetPositionX());
        Seconds(1);
        Assert.InRange(Pet.GetPositionX(), 2, 5);
    }
}
