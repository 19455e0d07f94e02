/*
 * Lays a dog on a bed and checks the blanket's mesh and the ears against its bones. The
 * constructor places both, and the duvet gets only the hips bone to go by. Each test then adds a
 * looping Sleep animator and lets frames pass before it measures.
 */
using System.Numerics;
using KAVRO.Engine;
using KAVRO.Home;
using KAVRO.Tests.Engine;
using KAVRO.Workshop;

namespace KAVRO.Tests.Home;

public class DuvetTests : WorldTest
{
    readonly DogFigure dog = new("Skin1", "Suit9");
    readonly Blanket blanket;
    readonly SceneNode bed;

    public DuvetTests()
    {
        blanket = Furniture.BlanketOf("BedDefault").Blanket;
        bed = World.Add(new SceneNode("Bed") { new Duvet(blanket) { Hips = dog.Bone("hips") } });
        // the pillow is to the left, and the dog looks at it
        World.Add(dog.Node);
        dog.Node.LocalPosition = new(Furniture.HipsInBed + Dog.BedAhead, 0, 0);
        dog.Node.LocalEuler = new(0, -90, 0);
    }

    /// <summary>
    /// Read anew from the mesh each time; the further the blanket is drawn, the smaller this gets.
    /// </summary>
    float Edge => blanket.Mesh.Data!.Positions.Min(place => place.X);

    [Fact]
    public void It_is_drawn_over_a_sleeper_and_back_before_it_gets_up()
    {
        Frames(5);
        var folded = Edge;
        var animator = new Animator(Machine.Loop("Sleep", Dog.Motions["Sleep"]));
        dog.Node.Add(animator);
        Frames(90);
        Assert.True(Edge < folded - 3, $"it lies at {Edge}, and folded at {folded}");
        Assert.All(blanket.Mesh.Data!.Positions, AssertCovers);

        // Sleep goes on playing; lifting the dog by half a unit is enough to fold the blanket
        // back.
        dog.Node.LocalPosition += new Vector3(0, 0.5f, 0);
        Frames(60);
        Assert.Equal(folded, Edge, 2);
    }

    void AssertCovers(Vector3 cloth)
    {
        var hips = dog.Bone("hips").Position;
        // A point 0.3 straight above the hips fails both conditions, being neither high nor far
        // enough.
        Assert.True(cloth.Y > hips.Y + 0.5f || Vector3.Distance(cloth, hips) > 1, $"cloth at {cloth} is in the hips at {hips}");
    }

    [Fact]
    public void Ears_lie_on_the_bed_and_not_in_it()
    {
        dog.Node.Add(new Animator(Machine.Loop("Sleep", Dog.Motions["Sleep"])));
        Frames(120);
        foreach (var side in new[] { "left", "right" })
        {
            // The ear reaches beyond its last bone, so a point 0.8 down in the bone's own space is
            // measured.
            var end = dog.Bone(side + "EarTip").ToWorld(new(0, -0.8f, 0));
            Assert.True(end.Y > Furniture.BeddingAt(end), $"the {side} ear ends at {end}");
        }
    }
}
