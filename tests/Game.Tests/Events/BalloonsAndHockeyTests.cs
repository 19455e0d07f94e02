/*
 * Plays the balloon and hockey events through their panels: pieces are created, put straight onto
 * the ball or stick instead of being aimed, and the points and states are read after some game
 * time. Begin opens a panel, and Points is read from the running event.
 */
using KAVRO.Events;
using KAVRO.Events.Balloons;
using KAVRO.Events.Hockey;
using KAVRO.Framework;
using static KAVRO.Events.Balloons.ControllerEventBalloonsBalloon;
using static KAVRO.Events.Hockey.ControllerWasher;

namespace KAVRO.Tests.Events;

public class BalloonsAndHockeyTests : EventGameTest
{
    /// <summary>
    /// Returns the piece, so that it can be created and placed in one expression.
    /// </summary>
    static T At<T>(T piece, float x, float y) where T : Component
    {
        piece.Rect.AnchoredPosition = new(x, y);
        return piece;
    }

    [Theory]
    [InlineData(BalloonType.Default, 2, true, false)]
    [InlineData(BalloonType.Explosion, 6, false, false)]
    [InlineData(BalloonType.Absorb, 2, true, true)]
    public void What_a_hit_does_to_the_neighbours(BalloonType type, int points, bool survive, bool rise)
    {
        var panel = Begin<PanelEventBalloons>(TEvent.Balloons);
        var ball = World.Find<ControllerEventBalloonsBullet>()!;
        var hit = panel.CreateBalloon(type);
        hit.Node.Position = ball.Node.Position;
        Frames(3);
        Assert.True(hit.IfAlive(), "A ball that is only loaded pops nothing");

        // From the hit balloon, near is 400 away, wind 500, bomb 583 and far 1044. An explosion
        // takes near and bomb but not far, and spares wind although it is closer than bomb: three
        // popped at 2 points make 6.
        At(hit, 0, -1500);
        Frames(2);
        var near = At(panel.CreateBalloon(BalloonType.Default), 0, -1100);
        var bomb = At(panel.CreateBalloon(BalloonType.Explosion), 300, -1000);
        var wind = At(panel.CreateBalloon(BalloonType.Absorb), -300, -1100);
        var far = At(panel.CreateBalloon(BalloonType.Default), 300, -500);
        panel.Node.Find("buttonShoot1")!.Object.Get<ButtonController>()!.OnPointerClick(new());
        // The ball is moved onto its target only after the shot, since a loaded one pops nothing.
        ball.Node.Position = hit.Node.Position;
        Seconds(0.45);

        Assert.Equal((points, type == BalloonType.Default), (Points, ball.IfEnabled()));
        Assert.Equal([false, survive, survive, true, true], new[] { hit, near, bomb, wind, far }.Select(one => one.IfAlive()));
        Assert.Equal(rise, near.Rect.AnchoredPosition.Y > -1100);
        // Wind and far must go on sinking in all three cases; only near may be lifted, by the
        // absorbing kind.
        Assert.True(wind.Rect.AnchoredPosition.Y < -1100 && far.Rect.AnchoredPosition.Y < -500);
    }

    [Fact]
    public void Gold_counts_thrice_and_more_ice_lasts_longer()
    {
        var panel = Begin<PanelEventHockey>(TEvent.Hockey);
        var stick = World.Find<ControllerHockeyStick>()!;
        void Take(WasherType type, double seconds)
        {
            panel.CreateWasher(type, isMistState: false).Node.Position = stick.Node.Position;
            Seconds(seconds);
        }

        Take(WasherType.Gold, 0.1);
        Assert.Equal(3, Points);
        Take(WasherType.Ice, 1);
        // The second ice comes 1 second after the first, and the stick is slow until between 2.9
        // and 3.1 seconds after the first. The second thus prolongs the slowness rather than being
        // ignored.
        Take(WasherType.Ice, 1.9);
        Assert.Equal(200, stick.Speed);
        Seconds(0.2);
        Assert.Equal(500, stick.Speed);
    }

    [Fact]
    public void A_puck_rebounds_and_comes_out_of_the_pool_without_its_mist()
    {
        var panel = Begin<PanelEventHockey>(TEvent.Hockey);
        var puck = At(panel.CreateWasher(WasherType.Ice, isMistState: true), 470, 200);
        puck.Shoot(225);
        Until(() => puck.Opacity <= 0.4f, 2);
        Assert.True(puck.Velocity.X < 0);

        puck.Destroy();
        // The pool hands back the very same puck, half faded. Staying at opacity 1 for 1.5 seconds
        // shows that the old mist was both reset and stopped.
        Assert.Same(puck, panel.CreateWasher(WasherType.Ice, isMistState: false));
        Seconds(1.5);
        Assert.Equal(1, puck.Opacity);
    }
}
