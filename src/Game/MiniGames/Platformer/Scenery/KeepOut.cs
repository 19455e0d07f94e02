namespace KAVRO.MiniGames.Platformer;

/// <summary>The picture of a danger that stands still: a sign inside it would be a bait that can only hurt.</summary>
/// <param name="ToSafety">Where a sign goes from there: onto the way that leads past the danger.</param>
public sealed record KeepOut(Vector2 Middle, Vector2 HalfSize, Func<Vector3, Vector3> ToSafety)
{
    /// <summary>Half of a sign's picture as it bobs.</summary>
    static readonly Vector2 signReach = new(0.8f, 0.9f);

    public void Clear(SceneNode sign)
    {
        var apart = Vector2.Abs(sign.LocalPosition.AsVector2() - Middle) - HalfSize - signReach;
        if (apart is { X: < 0, Y: < 0 })
            sign.LocalPosition = ToSafety(sign.LocalPosition);
    }
}
