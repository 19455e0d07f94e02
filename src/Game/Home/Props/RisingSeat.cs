namespace KAVRO.Home;

/// <summary>
/// A round cushion that lies in the floor like a mat, and rises under the pet when it jumps up here: so it always has
/// something to stand or sit on, and nothing is in its way before.
/// </summary>
/// <param name="height">How high the cushion comes, and how far the pet's hips are lifted by then.</param>
public sealed class RisingSeat(float height, float lift) : HipsFollower
{
    const float Near = 0.8f;
    Vector3 rest;

    protected override void OnWake() => rest = Node.LocalPosition;

    protected override void OnLate()
    {
        if (Hips is not { } over)
            return;
        var from = Node.Parent!.ToWorld(rest);
        var away = over.Position - from;
        var lifted = new Vector2(away.X, away.Z).Length() > Near ? 0 : away.Y - Dog.PlaceOf("hips").Y;
        Node.LocalPosition = rest with { Y = rest.Y + Math.Clamp(lifted / lift, 0, 1) * height };
    }
}
