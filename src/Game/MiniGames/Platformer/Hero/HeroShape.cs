namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// What of the hero can be hit in a pose: all that is within the radius of a line, told from its origin. It is slimmer than
/// the dog, so that a graze costs nothing.
/// </summary>
public sealed record HeroShape(Vector2 From, Vector2 To, float Radius)
{
    /// <summary>Up to 3.8 above the soles.</summary>
    public static readonly HeroShape Standing = new(new(0, 0), new(0, 2.7f), 0.52f);

    /// <summary>With its legs drawn up.</summary>
    public static readonly HeroShape Leaping = new(new(0, 0.45f), new(0, 2.7f), 0.52f);

    /// <summary>Up to 2.4 above the soles.</summary>
    public static readonly HeroShape Crawling = new(new(-0.6f, 0.4f), new(0.3f, 1.07f), 0.75f);

    public static readonly HeroShape Swimming = new(new(-1.1f, 0.2f), new(0.2f, 0.4f), 0.65f);
    public static readonly HeroShape Flying = new(new(-0.7f, 1.35f), new(0.7f, 1.35f), 0.7f);

    /// <summary>Shapes and turns a collider that stands on a child of the hero.</summary>
    public void Fit(CapsuleCollider collider)
    {
        var line = To - From;
        collider.Radius = Radius;
        collider.Height = line.Length() + 2 * Radius;
        collider.Node.LocalPosition = new((From + To) / 2, 0);
        collider.Node.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-line.X, line.Y)));
    }
}
