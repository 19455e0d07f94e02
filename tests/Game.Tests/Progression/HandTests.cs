/*
 * Checks the pointing hands that ManagerHandHelper gives out, on the canvas and in the scene. A
 * hand is asked for with its place, then followed through the frames by its two pictures, its
 * transparency or its position. The manager can pause and resume its hands, takes back those that
 * are destroyed, and gives them out again.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class HandTests : SceneTest
{
    static (bool Normal, bool Pressed) Pose(Component hand) =>
        (hand.Node.FindChildByName("handNormal", false)!.Object.Active, hand.Node.FindChildByName("handTap", false)!.Object.Active);

    [Fact]
    public void A_hand_on_the_screen_taps_once_a_second_until_its_manager_rests()
    {
        var manager = OpenScene().Manager<ManagerHandHelper>();
        var button = new UiRect("Button");
        Canvas.Node.Add(button);
        var hand = manager.GetControllerHandHelperUi(new(30, 40, 0), button, 65, 0.5f);
        // The angle is rounded because it may not come back from the rotation exactly.
        Assert.Equal((button, new Vector2(30, 40), 0.5f, 65), (hand.Node.Parent, hand.Rect.AnchoredPosition, hand.Node.LocalScale.X, (int)MathF.Round(hand.Node.LocalEuler.Z)));
        Assert.Equal((true, false), Pose(hand));
        // The extra tenth puts each look just after a change of pose, not on it: pressed at 1.1
        // seconds, normal again at 2.1.
        Seconds(1.1);
        Assert.Equal((false, true), Pose(hand));
        Seconds(1);
        Assert.Equal((true, false), Pose(hand));
        manager.Pause();
        Seconds(3);
        Assert.Equal((true, false), Pose(hand));
        manager.Resume();
        Seconds(1);
        Assert.Equal((false, true), Pose(hand));
        // From here the pose must stay as set, however long one waits.
        hand.Activate(false, 1);
        Seconds(3);
        Assert.Equal((true, false), Pose(hand));
        hand.ActivateClickState();
        Seconds(3);
        Assert.Equal((false, true), Pose(hand));
    }

    /// <summary>
    /// A target that slides for 1 second is pointed at soon after it stops. One that slides for 5
    /// gets its hand after about a second and a half, while still moving.
    /// </summary>
    [Theory]
    [InlineData(1, 0.9, 1.2)]
    [InlineData(5, 1.4, 1.7)]
    public void A_hand_waits_for_its_target_to_slide_in_but_not_for_ever(double slides, double hiddenUntil, double seenAt)
    {
        var manager = OpenScene().Manager<ManagerHandHelper>();
        var button = new UiRect("Button");
        Canvas.Node.Add(button);
        var hand = manager.GetControllerHandHelperUi(default, button, 0, 1);
        var picture = hand.Node.FindChildByName("handNormal", false)!.Object.Get<UiImage>()!;
        for (var frame = 0; frame < seenAt * 60; frame++)
        {
            if (frame < slides * 60)
                button.AnchoredPosition += new Vector2(8, 0);
            Frames(1);
            if (frame < hiddenUntil * 60)
                Assert.Equal(0, picture.Colour.A);
        }
        Assert.NotEqual(0, picture.Colour.A);
    }

    [Fact]
    public void A_hand_in_the_scene_stays_with_what_it_points_at_and_is_used_again()
    {
        var manager = OpenScene().Manager<ManagerHandHelper>();
        var ball = World.Add(new SceneNode("Ball", 1, 2, 3));
        var hand = manager.GetControllerHandHelper(default).SetParent(ball, new Vector3(0, 1, 0)).SetScale(new(2)).SetSortingLayer("SpellsAndBullets", 300);
        // The hand's own position becomes the ball's plus the offset, 5, 0, 0 plus 0, 1, 0, so it
        // follows the ball and isn't its child.
        ball.LocalPosition = new(5, 0, 0);
        Frames(1);
        Assert.Equal(new(5, 1, 0), hand.Node.LocalPosition);
        hand.Destroy();
        Assert.Empty(manager.GetHandHelperAll());
        var again = manager.GetControllerHandHelper(new(7, 7, 7));
        // The same hand is given out again and must have lost its old target and scale: the ball
        // moves and the hand stays at 7.
        ball.LocalPosition = default;
        Frames(1);
        Assert.Equal((hand, new Vector3(7), Vector3.One), (again, again.Node.LocalPosition, again.Node.LocalScale));
        manager.Destroy();
        Frames(1);
        Assert.False(hand.Alive());
    }
}
