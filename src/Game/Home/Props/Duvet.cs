namespace KAVRO.Home;

/// <summary>
/// Draws the blanket over the pet when that has lain down, and back to the foot of the bed before it gets up. Its
/// node lies in the middle of the bed.
/// </summary>
public sealed class Duvet(Blanket blanket) : HipsFollower
{
    /// <summary>How near the hips must be to their place in bed.</summary>
    const float Near = 1;

    /// <summary>Hips that lift by more than a breath want to get up.</summary>
    const float Breath = 0.26f;

    const float DrawSeconds = 0.6f;
    const float BackSeconds = 0.4f;

    /// <summary>What lies under it, and how thick it is in clothes. That of hips and feet goes by the suit.</summary>
    static readonly (string Bone, Vector3 Off, float Radius)[] covered =
    [
        ("hips", default, 0),
        ("spine", default, 1),
        ("leftFoot", new(-0.05f, 0, 0.25f), 0),
        ("rightFoot", new(0.05f, 0, 0.25f), 0),
    ];

    readonly (Vector3 Place, float Radius)[] bodies = new (Vector3, float)[covered.Length];
    SceneNode? known;
    SceneNode[] bones = [];
    MeshRenderer? body;
    DogLife? life;

    /// <summary>From 0, folded, to 1.</summary>
    float way;
    bool isUsed;

    protected override void OnInactive() => Use(false);

    protected override void OnLate()
    {
        if (Hips is not { } sleeper)
            return;
        if (known != sleeper)
            Meet(sleeper);
        var place = Seen(sleeper.Position);
        Use(new Vector2(place.X - Furniture.HipsInBed, place.Z).Length() < Near);
        if (!isUsed && way == 0)
            return;
        var isDrawn = isUsed && place.Y < Dog.HipsInBed + Breath;
        way = Math.Clamp(way + Clock.Delta / (isDrawn ? DrawSeconds : -BackSeconds), 0, 1);
        for (var i = 0; i < bodies.Length; i++)
            bodies[i] = (Seen(bones[i].ToWorld(covered[i].Off)), covered[i].Radius);
        var suit = body?.Materials[1].Name;
        bodies[0].Radius = Dog.Girth(suit);
        bodies[2].Radius = bodies[3].Radius = Dog.FootGirth(suit);
        blanket.Lay(way * way * (3 - 2 * way), bodies);
    }

    void Meet(SceneNode sleeper)
    {
        known = sleeper;
        bones = Array.ConvertAll(covered, part => part.Bone == sleeper.Name ? sleeper : sleeper.Find(part.Bone)!);
        body = sleeper.Find("Body")?.Object.Get<MeshRenderer>();
        life = sleeper.Parent?.Object.Get<DogLife>();
    }

    void Use(bool used)
    {
        if (isUsed == used)
            return;
        isUsed = used;
        life?.Bedding = used ? HeightUnder : null;
    }

    float HeightUnder(Vector3 place) => Node.Position.Y + Furniture.BeddingAt(Seen(place));

    /// <summary>A place in the world, seen from the middle of the bed.</summary>
    Vector3 Seen(Vector3 place) => Vector3.Transform(place - Node.Position, Quaternion.Conjugate(Node.Rotation));
}
