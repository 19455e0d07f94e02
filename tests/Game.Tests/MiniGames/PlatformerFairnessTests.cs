using KAVRO.Framework;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.Platformer.CaveRun;
using KAVRO.MiniGames.Platformer.ForestRun;
using KAVRO.MiniGames.Platformer.SlideDown;
using static KAVRO.MiniGames.ModifierForce2D;
using static KAVRO.MiniGames.Platformer.ControllerPlayer;

namespace KAVRO.Tests.MiniGames;

/// <summary>Each danger alone, met by the real hero: it hurts one who does nothing, and the right press has time.</summary>
public class PlatformerFairnessTests(Xunit.Abstractions.ITestOutputHelper output) : WorldTest
{
    const float LeastWindow = 0.4f;
    const int FramesBetweenTries = 3;

    /// <summary>Things are made so far ahead, and reached in this time.</summary>
    const float Ahead = 20;
    const int FramesOfMeeting = 380;

    readonly ControllerPlayer hero = ControllerPlayer.Build(new());

    static T Put<T>(T thing, float x, float y, float scale = 1) where T : ControllerBase
    {
        thing.Node.LocalPosition = new(x, y, 0);
        World.Add(thing.Node).LocalScale = new(scale);
        return thing;
    }

    static ControllerBase PutDanger(string name)
    {
        switch (name)
        {
            case "Bush": return Put(ControllerBush.Build(), Ahead, 0.36f, 0.9f);
            case "Tree": return Put(ControllerTree.Build(), Ahead, 3.86f, 0.9f);
            case "FloorRock": return Put(ControllerRockDown.Build(), Ahead, 0.05f);
            case "CeilingRock": return Put(ControllerRockUp.Build(), Ahead, 6.86f);
            case "SlopeStone": return Put(ControllerStone.Build(), Ahead, 0.3f);
            case "Roller":
                var ball = Put(ControllerSnowball.Build(), -Ahead, 3);
                ball.SetBehaviour(ControllerSnowball.Behaviour.ROLL, 9);
                return ball;
        }
        // it sets out up or down by chance, and so comes low or high
        while (true)
        {
            var sphere = Put(ControllerCaveSphere.Build(), Ahead, 3);
            sphere.SetFluctuationValues(-3, 3, 2);
            Frames(1);
            if (sphere.Node.Position.Y > 3 == (name == "LowSphere"))
                return sphere;
            sphere.Object.Destroy();
        }
    }

    bool IsHit(string danger, int pressAt, Action press)
    {
        hero.Destroy();
        var thing = PutDanger(danger);
        hero.Node.LocalPosition = new(0, rayDistDown, 0);
        hero.Enable();
        hero.EnableSideState();
        hero.SetGravity(ForceSide.DOWN);
        hero.SetSnapToGround(true);
        hero.Move(MoveSide.RIGHT);
        var isHit = false;
        hero.OnCollideAction += touched => isHit |= touched == thing;
        for (var frame = 0; frame < FramesOfMeeting && !isHit; frame++)
        {
            if (frame == pressAt)
                press();
            Frames(1);
        }
        thing.Object.Destroy();
        return isHit;
    }

    [Theory]
    [InlineData("Bush", "ForestJump")]
    [InlineData("Tree", "Crawl")]
    [InlineData("FloorRock", "Jump")]
    [InlineData("CeilingRock", "Crawl")]
    [InlineData("LowSphere", "Jump")]
    [InlineData("HighSphere", "Crawl")]
    [InlineData("SlopeStone", "Jump")]
    [InlineData("Roller", "Jump")]
    public void The_right_press_clears_a_danger_for_long_enough(string danger, string move)
    {
        Put(ControllerGround.Build(), -100, 0).Node.LocalScale = new(30, 1, 8);
        World.Add(hero.Node);
        Action press = move switch
        {
            "Crawl" => () => hero.Creep(MoveSide.RIGHT, 99),
            "Jump" => () => hero.Jump(ForceSide.UP),
            _ => () => hero.JumpLvl1(ForceSide.UP),
        };
        // a high sphere only grazes the head
        Assert.True(IsHit(danger, pressAt: -1, press) || danger == "HighSphere");
        var clears = 0;
        for (var frame = 130; frame < 330; frame += FramesBetweenTries)
            clears += IsHit(danger, frame, press) ? 0 : 1;
        var window = clears * FramesBetweenTries / 60f;
        output.WriteLine($"{danger}: {window} s");
        Assert.InRange(window, LeastWindow, 4);
    }
}
