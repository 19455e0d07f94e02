namespace KAVRO.Pet;

/// <summary>Turns the ball's model by the way that the ball goes, and squashes it where it is hit.</summary>
public sealed class RollingBall(SceneNode squashed, SceneNode model) : Component, IBounce
{
    /// <summary>The part of its height that it loses at most, and for each unit a second with which it lands.</summary>
    const float MostSquash = 0.3f;
    const float SquashBySpeed = 0.03f;

    /// <summary>Seconds of one swing in and out again.</summary>
    const float Wobble = 0.28f;

    Vector3 last;
    float squash;
    float sinceHit = Wobble;

    protected override void OnWake() => last = Node.Position;

    public void OnBounce(Collider other, float speed) => Squash(speed * SquashBySpeed);

    public void Squash(float part = MostSquash)
    {
        squash = Math.Min(part, MostSquash);
        sinceHit = 0;
    }

    protected override void OnLate()
    {
        var way = (Node.Position - last) with { Y = 0 };
        last = Node.Position;
        if (way.LengthSquared() > 1e-8f)
        {
            var axis = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
            model.LocalRotation = Quaternion.CreateFromAxisAngle(axis, way.Length() / Football.Radius) * model.LocalRotation;
        }
        if (sinceHit >= Wobble)
            return;
        var phase = sinceHit / Wobble;
        sinceHit += Clock.Delta;
        var flat = sinceHit >= Wobble ? 0 : squash * MathF.Cos(phase * MathF.Tau) * (1 - phase);
        squashed.LocalScale = new(1 + flat / 2, 1 - flat, 1 + flat / 2);
        squashed.LocalPosition = new(0, -flat * Football.Radius, 0);
    }
}
