namespace KAVRO.Launcher;

/// <summary>
/// As soon as they are made, the meadow opens and the letters hop up, and the dog rises behind its fence. It waves, and looks
/// at the pointer.
/// </summary>
public sealed class Greeting : Component, IClipEvent
{
    const float HopSeconds = 0.4f;

    readonly DogFigure dog;
    readonly SceneNode clouds;
    readonly Animator stage;
    MeshRenderer[] scenery = [], body = [];
    int came;

    public Greeting(DogFigure dog, SceneNode title, SceneNode clouds)
    {
        (this.dog, this.clouds) = (dog, clouds);
        stage = new(Motions(title.Children.Count));
        dog.Node.Add(new Animator(Machine.Once("LauncherDog", "Hello", Dog.Motions["Beckon"], Dog.Motions["Stand"])));
    }

    protected override void OnWake()
    {
        body = [.. dog.Node.Object.AllBelow<MeshRenderer>()];
        scenery = [.. Object.AllBelow<MeshRenderer>().Except(body)];
        Object.Add(stage);
    }

    static Machine Motions(int letters)
    {
        Track Letter(int i, Channel channel, params Key[] keys) => new($"Title/{i}", channel, keys);
        var each = Enumerable.Range(0, letters).ToArray();
        var hop = new Clip("Hop", 1,
        [
            new("Meadow", Channel.Scale, new(0, new(1, 0.01f, 1), Ease.Out), new(0.25f, Vector3.One)),
            new("Clouds", Channel.Scale, new(0.05f, Vector3.Zero, Ease.Hold), new(0.06f, Vector3.One)),
            new("Fence", Channel.Scale, new(0.05f, Vector3.Zero, Ease.Back), new(0.35f, Vector3.One)),
            .. each.Select(i => Letter(i, Channel.Scale, new(0.1f + i * 0.05f, Vector3.Zero, Ease.Back), new(0.1f + i * 0.05f + HopSeconds, Vector3.One))),
        ]);
        var rise = new Clip("Rise", 0.6f,
            new Track("Dog", Channel.Scale, new Key(0, Vector3.One)),
            new Track("Dog", Channel.Place, new Key(0, new(0, -6.5f, 0), Ease.Back), new Key(0.5f, Vector3.Zero))) { Events = [new(0.4f, "Hello")] };
        // a slow wave runs through the word
        var bob = new Clip("Bob", 2.4f, [.. each.Select(i => Letter(i, Channel.Place,
            [.. Enumerable.Range(0, 13).Select(k => new Key(k * 0.2f, new(0, 0.07f * MathF.Sin((k / 12f - i / 8f) * MathF.Tau), 0), Ease.Linear))]))]) { Loops = true };
        return new("LauncherStage", triggers: ["Scenery", "Body"], layers:
        [
            new(
            [
                new("Away", Away(["Meadow", "Clouds", "Fence", .. each.Select(i => $"Title/{i}")])),
                new("Hop", hop),
                new("Bob", bob),
            ],
            [
                new("Away", "Hop", "Scenery", Fade: 0),
                new("Hop", "Bob", "end", Fade: 0.4f),
            ]),
            new(
            [
                new("Away", Away("Dog")),
                new("Rise", rise),
            ],
            [
                new("Away", "Rise", "Body", Fade: 0),
            ]),
        ]);
    }

    /// <summary>As small as can be, but seen, so that the graphics card takes them up.</summary>
    static Clip Away(params string[] parts) => new("Away", 1, [.. parts.Select(part => new Track(part, Channel.Scale, new Key(0, new(1e-4f))))]);

    static bool Shows(MeshRenderer[] parts) => Array.TrueForAll(parts, part => part.Mesh!.Shows);

    protected override void OnFrame()
    {
        if (came == 0 && Shows(scenery) || came == 1 && Shows(body))
            stage.Trigger(came++ == 0 ? "Scenery" : "Body");
        clouds.LocalPosition += new Vector3(0.4f * Clock.Delta, 0, 0);
        // a pointer that hasn't moved yet is nowhere
        dog.Life.LookAt = Input.PointerPosition == default ? Camera.Main?.Node.Position : Camera.Main?.FromScreen(new(Input.PointerPosition, 10));
    }

    public void OnClipEvent(string name) => dog.Node.Object.Get<Animator>()!.Trigger(name);
}
