/*
 * Checks a whole spell fight as the player meets it: pay and points, winning and losing, cards and
 * taps, pausing and the camera. The tests open a level, place or kill fighters directly, then send
 * real input and let time run. Many rules are about timing, so the waits add up on purpose and sit
 * close to either side of a limit.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Play;
using KAVRO.Progression;
using Numbers = KAVRO.MiniGames.SpellFight.Numbers;

namespace KAVRO.Tests.MiniGames;

public class FightMatchTests : FightTest
{
    /// <summary>
    /// Inactive panels are searched too, so the card can be read while its panel is hidden.
    /// </summary>
    static ControllerCardUi LeftCard => World.Find<PanelBottomLeft>(inactive: true)!.GetControllerCardUi();
    static int Hands => World.All<ControllerHandHelper>().Count;

    /// <summary>
    /// Cards are offered once an enemy is in the picture, so the enemies are put in the middle
    /// before the wait.
    /// </summary>
    void OpenWithCards()
    {
        Open(0);
        Line(Team(2), 0, 0, 1.5f);
        Seconds(2);
    }

    /// <summary>
    /// In the first case the limit of 12 cuts the pay. In the others it is out of reach, and 7
    /// points bring 5 coins.
    /// </summary>
    [Theory]
    [InlineData(30, 12, 12)]
    [InlineData(7, 35, 5)]
    [InlineData(5, 35, 4)]
    public void Points_pay_coins_up_to_the_levels_limit(int points, int limit, int coins) =>
        Assert.Equal(coins, Numbers.Coins(points, limit));

    [Theory]
    [InlineData(-1)]
    [InlineData(10)]
    public void A_level_outside_the_table_is_the_first(int level)
    {
        Open(level);
        Assert.Equal([410, 410, 250, 250, 250], Team(1).Concat(Team(2)).Select(fighter => fighter.GetHealth()));
    }

    [Theory]
    [InlineData(1, 10, SpellType.FALL_HEAL_BULLET, 1, 0)]
    [InlineData(1, 11, SpellType.FALL_HEAL_BULLET, 1, 1)]
    [InlineData(2, 50, SpellType.FALL_HEAL_BULLET, 1, 0)]
    [InlineData(1, 50, SpellType.FALL_HEAL_BULLET, 2, 0)]
    [InlineData(1, 50, SpellType.NONE, 1, 0)]
    public void A_heal_scores_by_what_it_tried_if_it_is_ours_for_ours(int team, int value, SpellType spell, int caster, int points)
    {
        Open(0);
        // One point of health is taken first, because a fighter at full health reports no heal. It
        // also shows that a heal of 11 scores although it could restore just 1.
        Team(team)[0].ReduceHealth(1, SpellType.NONE, 0);
        Team(team)[0].Heal(value, spell, caster);
        Assert.Equal(points, Points);
    }

    [Fact]
    public void Falling_together_is_a_win_and_the_pause_button_can_not_come_between()
    {
        Open(0);
        Kill([.. Team(1), .. Team(2)]);
        Seconds(0.1);
        Tap("buttonPause");
        // With the 0.1 before, about 1.8 seconds have passed, and the result is due by 2.2. The
        // tap on pause must have had no effect in between.
        Seconds(1.7);
        Assert.False(Shows("pauseState") || Shows("winState"));
        Seconds(0.4);
        Assert.True(Shows("winState"));
    }

    [Fact]
    public void A_loss_stays_one_when_the_enemy_falls_a_moment_later()
    {
        Open(0);
        Kill(Team(1));
        Seconds(0.1);
        Kill(Team(2));
        // The second team falls while the result is still pending, and the loss must stand.
        Seconds(1.6);
        Assert.True(Shows("failState"));
    }

    /// <summary>
    /// The first row stays inside all limits. Each of the others breaks one: too soon after the
    /// card, held for 31 frames, or slipped by 40 pixels.
    /// </summary>
    [Theory]
    [InlineData(0.3, 20, 39, true)]
    [InlineData(0.05, 1, 0, false)]
    [InlineData(0.3, 31, 0, false)]
    [InlineData(0.3, 1, 40, false)]
    public void Only_a_short_still_tap_casts_and_not_one_right_after_the_cards(double after, int frames, float slip, bool casts)
    {
        OpenWithCards();
        Tap("PanelBottomLeft/button");
        Seconds(after);
        Tap(Eyes.PixelOf(Vector3.Zero), frames, slip);
        Seconds(0.3);
        // A refused tap leaves the card chosen and its three hands in place, so the player can try
        // again.
        Assert.Equal(casts ? (1, 0, false) : (0, 3, true), (InFlight.Count, Hands, LeftCard.IfChosen()));
    }

    [Fact]
    public void A_pause_holds_a_pending_tap_the_pull_and_the_next_offer()
    {
        OpenWithCards();
        Match.ShowLeftCard(SpellType.FORCE_MASS_PULL);
        Tap("PanelBottomLeft/button");
        Seconds(0.3);
        Tap(Eyes.PixelOf(Vector3.Zero));
        // Checks the state after five paused seconds, which is longer than any wait being held,
        // and then plays on for the given time.
        void PauseThenPlay(double seconds, bool isOffered, bool hasStruck)
        {
            Match.PauseGame(false, false);
            Seconds(5);
            Assert.Equal((isOffered, hasStruck), (LeftCard.IfOffered(), Lost(Team(2)).Sum() > 0));
            Match.ResumeGame();
            Seconds(seconds);
        }
        // The tap is still pending here, and 0.15 seconds of play let it cast.
        PauseThenPlay(0.15, isOffered: true, hasStruck: false);
        // The card is used up but nothing is hurt yet. The pull strikes within the next 1.5
        // seconds.
        PauseThenPlay(1.5, isOffered: false, hasStruck: false);
        // The pull has struck, and the next offer must wait for the last 0.6 seconds of play.
        PauseThenPlay(0.6, isOffered: false, hasStruck: true);
        Assert.True(LeftCard.IfOffered());
    }

    [Fact]
    public void The_first_cards_wait_for_an_enemy_in_the_picture_which_keeps_all_in_it()
    {
        Open(0);
        for (var frame = 0; frame < 240; frame++)
        {
            // Put back at every frame, since the fighters would otherwise walk into the picture.
            Array.ForEach(Team(2), fighter => fighter.Node.Position = new(40, 0, 40));
            Frames(1);
            Assert.False(LeftCard.IfOffered());
        }
        Line(Team(1), -4, -6, 1);
        Line(Team(2), 3.5f, 3, 0.8f);
        Seconds(2);
        Assert.True(LeftCard.IfOffered());
        Assert.All(Team(1).Concat(Team(2)), fighter =>
        {
            var seen = Camera.Main!.ToViewport(fighter.GetPosition());
            Assert.InRange(seen.X, 0.03f, 0.95f);
            Assert.InRange(seen.Y, 0.1f, 0.95f);
        });
    }

    [Fact]
    public void Mass_heal_after_another_card_leaves_no_hands()
    {
        OpenWithCards();
        // Mass heal needs no place to be pointed at, so choosing it must also clear the hands of
        // the card chosen before.
        Match.ShowRightCard(SpellType.MASS_HEAL);
        Tap("PanelBottomLeft/button");
        Assert.Equal(3, Hands);
        Tap("PanelBottomRight/button");
        Assert.Equal(0, Hands);
    }

    [Fact]
    public void The_wheel_lowers_the_camera_and_a_drag_turns_it_until_it_is_let_go()
    {
        Open(0);
        var camera = ObjectReferences.cameraController;
        var height = camera.GetPosition().Y;
        for (var notch = 0; notch < 15; notch++)
        {
            Input.PutWheel(1);
            Frames(1);
        }
        Input.PutButton(0, true, new(800, 1000));
        // The press needs a frame of its own before the move, so that the move counts as a drag
        // from there.
        Frames(1);
        Input.PutMove(new(260, 1000));
        Seconds(3);
        Assert.Equal(6, camera.GetOffsetY());
        Assert.InRange(height - camera.GetPosition().Y, 1, 2);
        // The drag of 540 pixels holds the camera at 75 for as long as the button is down. After
        // release it returns to 25.
        Assert.Equal(75, camera.Node.Euler.Y, 0.5);
        Input.PutButton(0, false, new(260, 1000));
        Seconds(15);
        Assert.Equal(25, camera.Node.Euler.Y, 0.5);
    }
}
