namespace KAVRO.Home;

/// <summary>
/// The part of the blanket that has a sleeper under it. It waits in the mattress, comes up over the pet as that
/// lies down, and rises and falls with its breath.
/// </summary>
public sealed class Duvet(MeshRenderer cloth) : HipsFollower
{
    /// <summary>How far it sinks to be out of sight, and how near the hips must be to its middle.</summary>
    const float Depth = 1.9f;
    const float Near = 1.2f;

    /// <summary>Hips that lift by more than a breath begin to throw it off; at the second height it is gone.</summary>
    const float Breath = 0.25f;
    const float ThrownOff = 0.9f;

    /// <summary>The part of its way that it goes in a frame.</summary>
    const float Follow = 0.25f;

    float height = -Depth;

    protected override void OnWake() => cloth.Visible = false;

    protected override void OnLate()
    {
        height += (Goal() - height) * Follow;
        cloth.Visible = height > 0.05f - Depth;
        if (cloth.Visible)
            Node.LocalPosition = new(0, height, 0);
    }

    float Goal()
    {
        if (Hips is not { } sleeper || cloth.Mesh is not { } mesh)
            return -Depth;
        var away = sleeper.Position - Node.ToWorld(mesh.Bounds.Centre);
        if (new Vector2(away.X, away.Z).Length() > Near)
            return -Depth;
        var lifted = sleeper.Position.Y - House.Ground - Dog.HipsInBed;
        return float.Lerp(Math.Clamp(lifted, 0, Breath), -Depth, Math.Clamp((lifted - Breath) / (ThrownOff - Breath), 0, 1));
    }
}
