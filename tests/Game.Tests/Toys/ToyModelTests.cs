/*
 * Builds toy figures and items from their names and checks them against numbers: the triangles
 * they cost together, the moment a blow lands, and the height of a bunny's ears under a hat. The
 * two motion tests add the model to the world and run frames before they read a position, since it
 * is the frames that move it. Count gives the budget test its triangle sums.
 */
using KAVRO.Tests.Framework;
using KAVRO.Workshop;
using Xunit.Abstractions;

namespace KAVRO.Tests.Toys;

public class ToyModelTests(ITestOutputHelper output) : SceneTest
{
    const int RoomBudget = 25_000;

    [Fact]
    public void The_six_friends_in_their_dearest_things_and_six_of_the_dearest_monster_keep_the_budget()
    {
        var friends = Toybox.Friends.Sum(kind => Count(kind, new ToyFigure(kind).Node));
        var monster = Toybox.Monsters.Max(kind => Count(kind, new ToyFigure(kind).Node));
        var weapon = Toybox.Weapons.Max(name => Count(name, new ToyItem(name).Node));
        var hat = Toybox.Accessories.Max(name => Count(name, new ToyItem(name).Node));
        // Friends are summed because six different ones stand together, while weapon, hat and
        // monster are each the heaviest of their kind taken six times, so lighter choices stay
        // below this sum.
        Assert.InRange(friends + 6 * (weapon + hat + monster), 1, RoomBudget);
    }

    [Theory]
    [InlineData(0, "Slash", ToyMotions.Blow)]
    [InlineData(2, "Leap", ToyMotions.SpecialBlow)]
    public void A_friend_reaches_its_foe_as_the_hit_lands_and_goes_back_to_its_stance(int type, string state, float blow)
    {
        var figure = new ToyFigure("Bear");
        var animator = new Animator(ToyMotions.Friend);
        World.Add(new SceneNode("Toy") { figure.Node, animator });
        animator.Set("animation", 19);
        Frames(30);
        var rest = figure.Hand.Position.Z;

        animator.Set("AttackType", type);
        animator.Trigger("ActionAttack");
        Frames(5);
        Assert.Equal(state, animator.StateName(1));
        Assert.True(figure.Hand.Position.Z < rest, "it winds up");
        // The blow is given in seconds at 60 frames each, less the 5 frames already run: 0.5 would
        // leave 30 - 5 = 25.
        Frames((int)MathF.Round(blow * 60) - 5);
        Assert.True(figure.Hand.Position.Z > rest + 0.3f, "it strikes");
        Frames(45);
        Assert.Equal(rest, figure.Hand.Position.Z, 0.03f);
    }

    [Fact]
    public void Ears_make_room_for_a_hat_and_rise_again_when_it_is_gone()
    {
        var figure = new ToyFigure("Bunny");
        World.Add(figure.Node);
        var ear = figure.Node.Find("leftEar")!;
        var upright = ear.Position.Y;
        var worn = new SceneNode("Worn") { new ToyItem("BeachHat01").Node };
        figure.Head.Add(worn);
        Frames(2);
        Assert.True(ear.Position.Y < upright - 0.05f);
        worn.Object.Destroy();
        Frames(2);
        Assert.Equal(upright, ear.Position.Y, 0.001f);
    }

    int Count(string name, SceneNode model)
    {
        // Three indices make a triangle. A node without a mesh adds 0, but its children are still
        // counted.
        static int Triangles(SceneNode node) =>
            (node.Object.Get<MeshRenderer>()?.Mesh?.MakeNow().Slots.Sum(slot => slot.Length / 3) ?? 0)
            + node.Children.Sum(Triangles);

        var count = Triangles(model);
        output.WriteLine($"{name} {count}");
        return count;
    }
}
