namespace KAVRO.Launcher;

/// <summary>Lets the letters hop up and the dog rise behind its fence, as soon as they are made. Then it waves, and looks at the pointer.</summary>
public sealed class Greeting : Component, IClipEvent
{
    const float HopSeconds = 0.4f;

    readonly DogFigure dog;
    readonly SceneNode clouds;
    readonly Animator stage;
    readonly MeshRenderer[] shown;

    public Greeting(DogFigure dog, SceneNode title, SceneNode clouds)
    {
        (this.dog, this.clouds) = (dog, clouds);
        shown = [dog.Body, dog.LeftEye, .. title.Object.AllBelow<MeshRenderer>(inactive: true)];
        stage = new(Motions(title.Children.Count));
        dog.Node.Add(new Animator(Machine.Once("LauncherDog", "Hello", Dog.Motions["Beckon"], Dog.Motions["Stand"])));
    }

    protected override void OnWake() => Object.Add(stage);

    static Machine Motions(int letters)
    {
        Track Letter(int i, Channel channel, params Key[] keys) => new($"Title/{i}", channel, keys);
        var each = Enumerable.Range(0, letters).ToArray();
        var hop = new Clip("Hop", 1.1f,
        [
            .. each.Select(i => Letter(i, Channel.Scale, new(i * 0.05f, Vector3.Zero, Ease.Back), new(i * 0.05f + HopSeconds, Vector3.One))),
            new("Dog", Channel.Place, new(0.15f, new(0, -6.5f, 0), Ease.Back), new(0.65f, Vector3.Zero)),
        ]) { Events = [new(0.5f, "Hello")] };
        // a slow wave runs through the word
        var bob = new Clip("Bob", 2.4f, [.. each.Select(i => Letter(i, Channel.Place,
            [.. Enumerable.Range(0, 13).Select(k => new Key(k * 0.2f, new(0, 0.07f * MathF.Sin((k / 12f - i / 8f) * MathF.Tau), 0), Ease.Linear))]))]) { Loops = true };
        return new("LauncherStage", triggers: ["Ready"], layers:
        [
            new(
            [
                new("Away", new Clip("Away", 1, [.. hop.Tracks.Select(track => track with { Keys = [track.Keys[0]] })])),
                new("Hop", hop),
                new("Bob", bob),
            ],
            [
                new("Away", "Hop", "Ready", Fade: 0),
                new("Hop", "Bob", "end", Fade: 0.4f),
            ]),
        ]);
    }

    protected override void OnFrame()
    {
        if (Array.TrueForAll(shown, part => part.Mesh!.Ready))
            stage.Trigger("Ready");
        clouds.LocalPosition += new Vector3(0.4f * Clock.Delta, 0, 0);
        // a pointer that hasn't moved yet is nowhere
        dog.Life.LookAt = Input.PointerPosition == default ? Camera.Main?.Node.Position : Camera.Main?.FromScreen(new(Input.PointerPosition, 10));
    }

    public void OnClipEvent(string name) => dog.Node.Object.Get<Animator>()!.Trigger(name);
}
