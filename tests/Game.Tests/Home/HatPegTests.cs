/*
 * Checks that a dog's hat is hidden while the dog lies at the bed and shown again once the dog
 * moves on or the peg is destroyed, letting thirty frames pass after each change.
 */
using KAVRO.Home;
using KAVRO.Tests.Engine;
using KAVRO.Tests.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Home;

public class HatPegTests : SceneTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_hat_comes_off_in_bed_and_is_back_when_the_dog_or_the_bed_goes(bool bedGoes)
    {
        var dog = new DogFigure();
        var (mesh, material) = Dog.Hat("Hat6")!.Value;
        var hat = new MeshRenderer(mesh, material);
        dog.Bone("head").Add(new SceneNode("Hat6") { hat });
        World.Add(dog.Node);
        var peg = World.Add(HatPeg.Build("BedSea")).Object;
        peg.Get<HatPeg>()!.Hips = dog.Bone("hips");

        dog.Node.Position = Furniture.BedAndPeg("BedSea").Bed;
        Wait();
        Assert.False(hat.Visible);

        if (bedGoes)
            peg.Destroy();
        else
            dog.Node.Position += new Vector3(Dog.BedAhead, 0, 0);
        Wait();
        // Exactly one visible renderer may carry the hat's mesh, so a copy left hanging beside the
        // hat on the head would fail here.
        Assert.Single(World.All<MeshRenderer>(), shown => shown.Mesh == mesh && shown.Visible);
        Assert.True(hat.Visible);
    }

    static void Wait()
    {
        for (var frame = 0; frame < 30; frame++)
            World.Frame();
    }
}
