namespace KAVRO.MiniGames.Platformer;

/// <summary>Bobs a thing up and down at an even speed, between two heights told from where it was put.</summary>
public sealed class Fluctuation
{
    const float UsualRange = 0.4f;

    float minValue;
    float maxValue;
    float currValue;
    float speed;
    int side;

    /// <param name="firstSide">1 sets out upwards, -1 downwards.</param>
    public void Reset(int firstSide)
    {
        Set(-UsualRange, UsualRange, 1);
        currValue = 0;
        side = firstSide;
    }

    public void ResetToEitherSide() => Reset(Chance.Happens(50) ? -1 : 1);

    public void Set(float minValue, float maxValue, float speed)
    {
        this.minValue = minValue;
        this.maxValue = maxValue;
        this.speed = speed;
    }

    public void Move(SceneNode node)
    {
        var wanted = currValue + side * speed * Clock.Delta;
        var next = Math.Clamp(wanted, minValue, maxValue);
        if (next != wanted)
            side = -side;
        node.LocalPosition += (next - currValue) * Vector3.UnitY;
        currValue = next;
    }
}
