using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

/// <summary>The camera is quicker than the pet: who is left behind comes in from the edge of the view.</summary>
public class PlacingTests : HomeTest
{
    [Theory]
    [InlineData(-20, -12.3, 90)]
    [InlineData(20, 12.3, 270)]
    [InlineData(12, 12, 180)]
    public void Left_behind_it_waits_at_the_edge_of_the_view(float away, float placed, float turn)
    {
        Open();
        Pet.SetPosition(new(35 + away, 0, -8));
        Pet.SetRotation(180);
        Pet.SwapPlayerToCamera();
        Assert.Equal(35 + placed, Pet.GetPositionX(), 0.001);
        Assert.Equal(turn, Pet.Node.Euler.Y, 0.1);
    }

    /// <summary>Seven units to both sides of the place are near enough.</summary>
    [Theory]
    [InlineData(5, 0, 5)]
    [InlineData(5, 20, 5.5)]
    [InlineData(9, 0, 0)]
    [InlineData(-30, 0, 0)]
    public void It_is_brought_near_a_place(float from, float goingTo, float endsAt)
    {
        Open();
        Seconds(1);
        Pet.SetPosition(new(35 + from, 0, -8));
        if (goingTo != 0)
        {
            Pet.MoveTo2D(new(35 + goingTo, 0, 0));
            Seconds(0.35);
        }
        Pet.NormalizePosition(new Vector3(35, 0, 0), 7);
        Until(() => !Pet.IfMoveing(), 4);
        Assert.Equal(35 + endsAt, Pet.GetPositionX(), 0.5);
    }
}
