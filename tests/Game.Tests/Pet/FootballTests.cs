/*
 * Plays the ball game in the yard from the activation of the ball item to the ball's return. Begin
 * waits until play has started and the camera has arrived, Kick clicks a fixed spot of the lawn,
 * and BallComesHome waits for the end and checks that nothing of the game is left behind. The
 * ball's node is there before and after a game, while its FootballBallController tells whether it
 * is in play.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Workshop;

namespace KAVRO.Tests.Pet;

public class FootballTests : ActivityTest
{
    static readonly Vector2 lawn = new(200, 480);
    /// <summary>
    /// The height is the ground plus the radius, so the ball rests on the grass.
    /// </summary>
    static readonly Vector3 home = new(38.6f, House.YardGround + Football.Radius, -4.5f);
    /// <summary>
    /// An offset in the foot's own space, which ToWorld turns into a place in the scene.
    /// </summary>
    static readonly Vector3 toes = new(0, 0, 0.4f);

    static SceneNode Ball => ObjectReferences.footballSettings!.GetBall();
    static BallBody Body => Ball.Object.Get<BallBody>()!;
    static bool IsInPlay => Ball.Object.Get<FootballBallController>() != null;

    /// <summary>
    /// xUnit builds the class anew for each case, so each one starts in a freshly opened scene.
    /// </summary>
    public FootballTests() => OpenWith();

    static void Activate() => ObjectReferences.itemSettings!.FindItem(ItemType.BALL)!.ActivateItem();

    static void Begin()
    {
        Activate();
        Until(() => IsInPlay && Eye.GetTask()!.IfFinished());
    }

    static void Kick()
    {
        Button(true, lawn);
        Button(false, lawn);
    }

    static void BallComesHome()
    {
        Until(() => IsRoaming && !IsInPlay);
        Assert.Equal(0, Vector3.Distance(home, Ball.Position), 0.001);
        Assert.Equal(Gravity.Usual, World.Find<Gravity>()!.Pull);
        Assert.Null(World.FindByName("Wall"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.7)]
    [InlineData(1)]
    [InlineData(1.3)]
    public void Foot_and_ball_meet_wherever_it_is_kicked_from(double afterReturn)
    {
        Begin();
        if (afterReturn > 0)
        {
            Kick();
            // The ball flies towards greater Z until the pet strikes it. A negative speed means
            // that it is on its way back, and the second kick is timed from there.
            Until(() => Body.Velocity.Z < 0);
            Seconds(afterReturn);
        }
        Kick();
        var foot = Pet.Node.Find("rightFoot")!;
        List<(Vector3 Foot, Vector3 Ball)> frames = [];
        for (var frame = 0; frame < 80; frame++)
        {
            frames.Add((foot.ToWorld(toes), Ball.Position));
            Frames(1);
            Assert.InRange(Camera.Main!.ToScreen(Ball.Position).Y, 250, 1700);
        }
        // The ball turns round where its Z is greatest, and the foot is stretched furthest where
        // its Z is least. Both must happen within two frames of each other.
        var turn = frames.IndexOf(frames.MaxBy(at => at.Ball.Z));
        var stretch = frames.IndexOf(frames.MinBy(at => at.Foot.Z));
        Assert.InRange(turn - stretch, -2, 2);
        // Less the radius, the distance is the gap between toes and leather. Below zero the toes
        // are inside the ball, which is allowed up to 0.4.
        Assert.InRange(Vector3.Distance(frames[turn].Foot, frames[turn].Ball) - Football.Radius, -0.4, 0.5);
    }

    [Fact]
    public void A_ball_that_is_let_pass_rolls_back_to_the_play_point_and_waits()
    {
        Begin();
        var start = Ball.Position;
        Kick();
        Seconds(20);
        Assert.True(Body.Kinematic);
        Assert.InRange(Vector3.Distance(start, Ball.Position), 0, 1);
        // One kick fills a fifteenth of the bar.
        Assert.Equal(1 / 15f, Bar!.GetValue(), 0.001);
    }

    [Fact]
    public void Untouched_a_hand_comes_and_then_the_end()
    {
        Activate();
        Seconds(8.9);
        Assert.Null(World.Find<TrainingHand>());
        Seconds(0.2);
        Assert.NotNull(World.Find<TrainingHand>());
        // Adds up to 14.9 seconds since the activation. The next 0.2 passes the fifteenth second,
        // at which the game ends.
        Seconds(5.8);
        Assert.False(IsRoaming);
        Seconds(0.2);
        Assert.True(IsRoaming);
        BallComesHome();
    }

    [Fact]
    public void Closed_in_mid_flight_it_comes_home_and_can_be_played_again_at_once()
    {
        Begin();
        Kick();
        Seconds(0.3);
        Escape();
        Until(() => IsRoaming);
        Activate();
        // First the old game has to let go of the ball. Without this wait the next one could be
        // met by the old controller.
        Until(() => !IsInPlay);
        Until(() => IsInPlay);
        Escape();
        BallComesHome();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(17)]
    public void Wild_clicking_never_loses_it(int pause)
    {
        Begin();
        for (var kick = 0; kick < 600 && !IsRoaming; kick++)
        {
            Kick();
            Frames(pause);
            Assert.InRange(Ball.Position.Y, home.Y - 0.01, 10);
        }
        BallComesHome();
    }

    [Fact]
    public void A_second_arrival_makes_no_second_bar_or_wall()
    {
        Begin();
        Pet.MoveTo3D(Pet.Node.Position + Vector3.UnitZ);
        Seconds(2);
        Assert.Single(World.All<ControllerQuestProgressBar>());
        Escape();
        BallComesHome();
    }

    [Fact]
    public void The_stronger_gravity_ends_with_its_scene()
    {
        Begin();
        Assert.Equal(-20, World.Find<Gravity>()!.Pull.Y);
        // The scene is replaced in the middle of the game, without Escape, so no regular ending
        // can put the gravity back.
        OpenWith();
        Assert.Equal(Gravity.Usual, World.Find<Gravity>()!.Pull);
    }
}
