namespace KAVRO.Pet;

/// <summary>What the resting ball and the ball in play share: each travels to where it hands over to the other.</summary>
public abstract class BallController : Component, IBounce
{
    const float speed = 10;
    const float Near = 0.1f;

    Vector3 targetPosition;

    protected FootballManager footballManager;
    protected FootballSettings footballSettings;
    protected BallBody rigidbody;

    /// <summary>It travels, and minds neither kicks nor what is in its way.</summary>
    protected bool move;

    protected override void OnWake()
    {
        footballManager = ObjectReferences.footballManager!;
        footballSettings = ObjectReferences.footballSettings!;
        rigidbody = Object.GetOrAdd<BallBody>();
    }

    protected void TravelTo(Vector3 target)
    {
        targetPosition = target;
        rigidbody.Kinematic = true;
        move = true;
    }

    /// <summary>A frame of the way; true when it is there.</summary>
    protected bool Travel()
    {
        var way = targetPosition - Node.Position;
        var step = speed * Clock.Delta;
        move = way.Length() > step + Near;
        Node.Position = move ? Node.Position + Vector3.Normalize(way) * step : targetPosition;
        return !move;
    }

    protected void Become<T>() where T : BallController, new()
    {
        RemoveFromObject();
        Object.Add<T>();
    }

    public virtual void OnBounce(Collider other, float speed)
    {
        if (other.Get<ControllerPlayer>() != null)
            rigidbody.Ignore(other, move);
    }
}
