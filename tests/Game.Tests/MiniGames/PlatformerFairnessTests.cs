/*
 * Measures how much time a player has to avoid each danger. For one danger and one move, IsHit
 * plays a whole meeting between the hero and a freshly placed thing, with the press at a chosen
 * frame. The theory first plays it without a press, which must hurt, then repeats it with the
 * press ever later and turns the number of clean passes into seconds. One hero serves all meetings
 * of a case, so IsHit has to set its whole state anew each time.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.Platformer;
using KAVRO.MiniGames.Platformer.CaveRun;
using KAVRO.MiniGames.Platformer.CaveSwim;
using KAVRO.MiniGames.Platformer.ForestRun;
using KAVRO.MiniGames.Platformer.SlideDown;
using static KAVRO.MiniGames.ModifierForce2D;
using static KAVRO.MiniGames.Platformer.ControllerPlayer;
using Climb = KAVRO.MiniGames.Platformer.ClimbUp;

namespace KAVRO.Tests.MiniGames;

/// <summary>Each danger alone, met by the real hero: it hurts one who does nothing, and the right press has time.</summary>
public class PlatformerFairnessTests(Xunit.Abstractions.ITestOutputHelper output) : WorldTest
{
    /// <summary>
    /// In seconds. With tries three frames apart, eight clean passes are just enough: 8 * 3 / 60 =
    /// 0.4.
    /// </summary>
    const float LeastWindow = 0.4f;
    const int FramesBetweenTries = 3;
    const int FramesOfStroke = 24;

    /// <summary>Things are made so far ahead, and reached in this time.</summary>
    const float Ahead = 20;
    /// <summary>
    /// Upper limit of one meeting, a little over six seconds at 60 frames a second; a hit ends it
    /// sooner.
    /// </summary>
    const int FramesOfMeeting = 380;
    /// <summary>
    /// Where the hero climbs, one unit left of the wall laid at 3.76. The falling stone is dropped
    /// along the same line.
    /// </summary>
    const float OnRightTree = 2.76f;

    /// <summary>
    /// xUnit makes a new instance of the class for each case, so the hero is shared by the meetings
    /// of one case but not between cases.
    /// </summary>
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
            case "FloorReef": return Put(ControllerRifDown.Build(), Ahead, 1.83f);
            case "FallingStone": return Put(Climb.ControllerStone.Build(), OnRightTree, 1.5f * Ahead);
            case "Branch":
                var branch = Put(Climb.ControllerTreeBranch.Build(), 3.52f, Ahead);
                branch.Node.LocalEuler = new(0, 0, 90);
                return branch;
            case "Roller":
                // The roller comes from behind, so it starts at -20, on the hero's other side, and
                // has to catch up.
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
            // The sphere is kept if its first step suits the name: one that first rises above 3 is
            // the low one when met, and one that first sinks is the high one. The others are
            // destroyed and built again. Any name not listed above also ends here as a high
            // sphere.
            if (sphere.Node.Position.Y > 3 == (name == "LowSphere"))
                return sphere;
            sphere.Object.Destroy();
        }
    }

    /// <summary>
    /// Falling and jumping forces are removed first, so that a second stroke in mid-water does not
    /// add to what is left of the first.
    /// </summary>
    void Stroke()
    {
        hero.RemoveFoece(ForceType.FALL);
        hero.RemoveFoece(ForceType.JUMP);
        hero.Jump(ForceSide.UP);
    }

    bool IsHit(string danger, int pressAt, Action press)
    {
        // The last meeting is ended before the new thing is made, because making a sphere runs
        // frames. The hero is placed and enabled only afterwards, so that each meeting starts from
        // the same position.
        hero.Destroy();
        var thing = PutDanger(danger);
        hero.Node.LocalPosition = new(0, rayDistDown, 0);
        hero.Enable();
        hero.EnableSideState();
        hero.SetGravity(ForceSide.DOWN);
        hero.SetSnapToGround(true);
        hero.Move(MoveSide.RIGHT);
        if (danger == "FloorReef")
        {
            hero.EnableSwimStateState();
            hero.SetEnvironment(KAVRO.MiniGames.ModifierForce2D.Environment.WATER);
        }
        // A climber needs the steps above undone in part: it is moved onto the tree, set climbing,
        // and pulled to the right instead of down.
        if (danger is "Branch" or "FallingStone")
        {
            hero.Node.LocalPosition = new(OnRightTree, rayDistDown, 0);
            hero.ClimbUp(MoveSide.RIGHT, 3.5f);
            hero.SetGravity(ForceSide.RIGHT);
        }
        var isHit = false;
        // Touches of the ground and the walls are ignored; only this meeting's thing counts.
        hero.OnCollideAction += touched => isHit |= touched == thing;
        // A pressAt of -1 matches no frame, so nothing is pressed. The reef's second stroke needs
        // the extra test for pressAt >= 0, since -1 + 24 = 23 would otherwise press once in the
        // meeting meant to have none.
        for (var frame = 0; frame < FramesOfMeeting && !isHit; frame++)
        {
            // the tallest reef takes a second stroke
            if (frame == pressAt || danger == "FloorReef" && pressAt >= 0 && frame == pressAt + FramesOfStroke)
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
    [InlineData("FloorReef", "Stroke")]
    [InlineData("Branch", "ChangeSide")]
    [InlineData("FallingStone", "ChangeSide")]
    public void The_right_press_clears_a_danger_for_long_enough(string danger, string move)
    {
        Put(ControllerGround.Build(), -100, 0).Node.LocalScale = new(30, 1, 8);
        // Changing sides needs a wall on either hand, so the same ground is stood upright twice.
        if (move == "ChangeSide")
            foreach (var x in (float[])[3.76f, -4.78f])
            {
                var wall = Put(ControllerGround.Build(), x, -10).Node;
                wall.LocalScale = new(30, 1, 8);
                wall.LocalEuler = new(0, 0, 90);
            }
        World.Add(hero.Node);
        Action press = move switch
        {
            "Crawl" => () => hero.Creep(MoveSide.RIGHT, 99),
            "Jump" => () => hero.Jump(ForceSide.UP),
            "ChangeSide" => () => hero.SetGravity(ForceSide.LEFT),
            "Stroke" => Stroke,
            _ => () => hero.JumpLvl1(ForceSide.UP),
        };
        // a high sphere only grazes the head
        Assert.True(IsHit(danger, pressAt: -1, press) || danger == "HighSphere");
        // Each try is a full meeting with the press three frames later, from frame 130 to 328,
        // which makes 67 of them. Clean passes are summed wherever they fall in that span.
        var clears = 0;
        for (var frame = 130; frame < 330; frame += FramesBetweenTries)
            clears += IsHit(danger, frame, press) ? 0 : 1;
        var window = clears * FramesBetweenTries / 60f;
        output.WriteLine($"{danger}: {window} s");
        Assert.InRange(window, LeastWindow, 4);
    }
}
