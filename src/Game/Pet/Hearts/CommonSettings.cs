namespace KAVRO.Pet;

/// <summary>The flies that follow a dirty pet.</summary>
public sealed class CommonSettings : Component
{
    readonly Flies flies = Template.Of(Flies.Build);
    readonly Vector3 fliesPosition = new(0, 6.9f, -0.4f);

    protected override void OnWake() => ObjectReferences.commonSettings = this;

    public Flies GetFlies() => flies;
    public Vector3 GetFliesPosition() => fliesPosition;
}

/// <summary>A few flies in loops that never repeat.</summary>
public sealed class Flies : Component
{
    const int Count = 4;
    static readonly Vector3 room = new(2, 0.9f, 1.6f);

    /// <summary>The middle of the head, seen from the neck.</summary>
    static readonly Vector3 skull = new(0, 1.45f, 0);

    readonly SceneNode[] all = new SceneNode[Count];
    SceneNode? head;

    protected override void OnFrame()
    {
        var middle = HeadAway();
        for (var i = 0; i < Count; i++)
        {
            var t = (float)(Clock.Now % 1000) * (1 + i * 0.13f) + i * 17;
            var place = new Vector3(
                MathF.Sin(t * 1.9f) + 0.35f * MathF.Sin(t * 7.3f),
                MathF.Sin(t * 2.7f + 1) + 0.4f * MathF.Sin(t * 9.1f),
                MathF.Cos(t * 1.6f)) * room + middle;
            // they look where they fly, and their wings flutter
            var right = place.X > all[i].LocalPosition.X ? 1 : -1;
            all[i].LocalPosition = place;
            all[i].LocalScale = new(right, World.FrameCount % 4 < 2 ? 1 : 0.8f, 1);
        }
    }

    /// <summary>How far a pose has taken the head from over the feet: onto the pillow, or up on a seat.</summary>
    Vector3 HeadAway()
    {
        if (ObjectReferences.playerController is not { } pet)
            return default;
        head ??= pet.Node.Find("head")!;
        return head.ToWorld(skull) - pet.Node.ToWorld(Dog.PlaceOf("head") + skull);
    }

    public static Flies Build()
    {
        var flies = new Flies();
        var node = new SceneNode("Flies") { flies };
        for (var i = 0; i < Count; i++)
            node.Add(flies.all[i] = new SceneNode("Fly") { new SpriteRenderer(Signs.Fly) });
        return flies;
    }
}
