using KAVRO.Pet;

namespace KAVRO.Tests.Pet;

public class WalkingTests : PetTest
{
    [Theory]
    [InlineData(3, -4, 79)]
    [InlineData(-9, 2, -94)]
    [InlineData(0.5, 5, 180)]
    [InlineData(-20, -8, 0)]
    public void It_comes_to_a_thing_exactly_and_turns_as_asked(float x, float z, float turn)
    {
        Pet.MoveToItem(Chair, new(x, 3, z), Turn.Euler(0, turn, 0), null);
        Until(() => Told.Contains("at Chair"));
        Assert.Equal(["goes", "at Chair"], Told);
        Assert.Equal(new(x, 0, z), Pet.Node.Position);
        Assert.Equal(0, Turn.Angle(Turn.Euler(0, turn, 0), Pet.Node.Rotation), 1);

        Pet.MoveTo2D(new(5, 0, 0));
        Assert.Equal(["goes", "at Chair", "leaves Chair", "goes"], Told);
    }
}
