/*
 * Starts levels of Balloons, Hockey and Guess and checks which pieces appear, how pucks act on
 * each other and what a replay earns. Watch collects what can be seen over time, so a test that
 * also counts pieces at the start has to do so before calling it. The last two tests look at
 * progress, experience and the choice of events for tasks.
 */
using KAVRO.Events;
using KAVRO.Events.Balloons;
using KAVRO.Events.Hockey;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Progression;
using static KAVRO.Events.Hockey.ControllerWasher;

namespace KAVRO.Tests.Events;

/// <summary>What changes from level to level, and what a level does to the home around it.</summary>
public class EventRulesTests : EventGameTest
{

    /// <summary>All that is seen in forty seconds, sorted.</summary>
    static string Watch<T>(Func<T, string> describe) where T : Component
    {
        // The set drops repeats and sorts, so the order of appearance does not matter. It looks
        // twice a second, and a piece that comes and goes between two looks is missed.
        SortedSet<string> seen = [];
        for (var i = 0; i < 80; i++)
        {
            Seconds(0.5);
            seen.UnionWith(World.All<T>().Select(describe));
        }
        return string.Join(", ", seen);
    }

    [Theory]
    [InlineData(1, 2, 1, "Default")]
    [InlineData(3, 2, 2, "Default, Explosion")]
    [InlineData(4, 1, 1, "Absorb, Default")]
    [InlineData(6, 2, 1, "Absorb, Default, Explosion")]
    public void A_level_has_its_guns_and_balloons(int level, int guns, int ballsOfOneTap, string kinds)
    {
        var panel = Begin<PanelEventBalloons>(TEvent.Balloons, level);
        // One tap on the first button; the balls it sent off are counted at once, since Watch lets
        // forty seconds pass. Balls not yet shot exist too and are left out by IfShot.
        panel.Node.Find("buttonShoot1")!.Object.Get<ButtonController>()!.OnPointerClick(new());
        Assert.Equal(guns, World.All<ControllerEventBalloonsGun>().Count);
        Assert.Equal(ballsOfOneTap, World.All<ControllerEventBalloonsBullet>().Count(ball => ball.IfShot()));
        Assert.Equal(kinds, Watch<ControllerEventBalloonsBalloon>(balloon => $"{balloon.GetBalloonType()}"));
    }

    [Theory]
    [InlineData(2, "Default, Gold, Ice")]
    [InlineData(4, "Absorb, Default, Default in mist, Gold, Gold in mist")]
    [InlineData(5, "Absorb, Default, Gold, Ice")]
    [InlineData(6, "Default, Gold")]
    public void A_level_has_its_pucks(int level, string kinds)
    {
        Begin<PanelEventHockey>(TEvent.Hockey, level);
        // A puck below full opacity counts as a kind of its own, so the same type can be listed
        // twice.
        Assert.Equal(kinds, Watch<ControllerWasher>(puck => $"{puck.GetWasherType()}{(puck.Opacity < 1 ? " in mist" : "")}"));
    }

    [Theory]
    [InlineData(WasherType.Gold, 600, true)]
    [InlineData(WasherType.Gold, 1200, false)]
    [InlineData(WasherType.Ice, 600, false)]
    public void The_wind_puck_blows_near_ones_away_but_no_ice(WasherType type, float height, bool rises)
    {
        var panel = Begin<PanelEventHockey>(TEvent.Hockey);
        var wind = panel.CreateWasher(WasherType.Absorb, isMistState: false);
        // The wind puck lies on the stick, and the other is set straight above it by height: 600
        // is within its reach, 1200 is not.
        wind.Node.Position = World.Find<ControllerHockeyStick>()!.Node.Position;
        var other = panel.CreateWasher(type, isMistState: false);
        other.Rect.AnchoredPosition = wind.Rect.AnchoredPosition + new Vector2(0, height);
        var before = other.Rect.AnchoredPosition.Y;
        Seconds(0.4);
        // Only a rise counts as blown away; a puck that rests or sinks gives false.
        Assert.Equal(rises, other.Rect.AnchoredPosition.Y > before);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1000, 1)]
    public void A_replay_loses_no_star_and_pays_and_cheers_only_for_its_own(int points, int newStars)
    {
        // Level 0 starts with two stars, so 1000 points can add only the third and 0 points must
        // not take any away.
        Open(20, before: stores => stores.GetSettings<SettingsEvents>()
            .SaveResult(TEvent.Guess, 0, 2, stores.GetSettings<SettingsItems>()));
        var progress = Selector.GetSettings<SettingsEvents>();
        var player = Selector.GetSettings<SettingsLevel>();
        var experience = player.GetCurrentLevelExp();
        GameEngine._EventStart(TEvent.Guess, 0);
        GameEngine.GetModuleEvent()!.AddPoints(points, null, 0);
        UntilTimeOut();
        Assert.Equal(2 + newStars, progress.GetStarsOpenedCountForEvent([TEvent.Guess]));
        // Experience grows by the new stars alone, and the gift part stays the one from the first
        // pass.
        Assert.Equal(experience + newStars, player.GetCurrentLevelExp());
        Assert.Equal(1, progress.GetGiftParts());
        Frames(3);
        // The pet shows failure exactly when the replay brought no new star, even though two stars
        // are kept.
        Assert.Equal(newStars == 0, ObjectReferences.playerController!.GetAnimator().InState("failure"));
    }

    [Theory]
    [InlineData(3, 5)]
    [InlineData(4, 8)]
    public void A_task_asks_only_for_events_that_are_shown(int playerLevel, int count)
    {
        Open();
        var progress = Selector.GetSettings<SettingsEvents>();
        // Draws are random. Two hundred of them make it next to impossible to miss one of eight
        // events if they are drawn evenly, so the count tells how many can come up.
        Assert.Equal(count, Enumerable.Range(0, 200).Select(_ => progress.GetRandomEvent(playerLevel)).Distinct().Count());
    }
}
