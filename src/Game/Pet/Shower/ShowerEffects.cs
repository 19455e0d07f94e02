namespace KAVRO.Pet;

/// <summary>A dab of foam on the pet. Washed off, it runs down and leaves some drops.</summary>
public sealed class ShowerLatherController : Component, IClipEvent
{
    static readonly Machine life = Machine.Once("Lather", "Hide", stays: true,
        idle: new("Swell", 0.35f, new Track("main_model", Channel.Scale, new(0, new(0.1f), Ease.Back), new(0.35f, Vector3.One))),
        clip: new("Hide", 0.7f,
            new("main_model", Channel.Place, new(0, default, Ease.In), new(0.7f, new(0, -2.4f, 0))),
            new("main_model", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.7f, new(0.1f, 0.3f, 0.1f))))
        {
            Events = [new(0.7f, nameof(DestroyListener))],
        });

    [Set] SceneObject drops = null!;

    public void Destroy()
    {
        Get<Animator>()!.Trigger("Hide");
        drops.Active = true;
    }

    public void DestroyListener() => Object.Destroy();

    public void OnClipEvent(string name)
    {
        if (name == nameof(DestroyListener))
            DestroyListener();
    }

    public static ShowerLatherController Build()
    {
        var lather = new ShowerLatherController();
        _ = new SceneNode("Lather")
        {
            lather, new Animator(life),
            new SceneNode("main_model") { new MeshRenderer(Washing.Foam, Washing.FoamLook) },
            new SceneNode("Drops") { new Particles(Bursts.Get("Rinse")![0]) },
        };
        lather.drops = lather.Node.Find("Drops")!.Object;
        lather.drops.Active = false;
        return lather;
    }
}

/// <summary>A bubble that wavers up until nobody sees it any more.</summary>
public sealed class ShowerBubbelController : Component
{
    public float moveSpeed = 5;
    [Set] SpriteRenderer model = null!;
    bool isMoveRight = true;
    int rondomCount;

    protected override void OnFrame()
    {
        if (--rondomCount < 0)
            (isMoveRight, rondomCount) = (Chance.Int(11) < 6, 5);
        Node.Translate(new Vector3(isMoveRight ? 1 : -1, 1, 0) * (moveSpeed * Clock.Delta));
        if (!model.Seen)
            Object.Destroy();
    }

    public static ShowerBubbelController Build()
    {
        var bubble = new ShowerBubbelController();
        _ = new SceneNode("Bubble") { bubble, new SceneNode("main_model") { (bubble.model = new(Motes.Bubble)) } };
        return bubble;
    }
}

/// <summary>Falls from the shower head for a second.</summary>
public sealed class ShowerDropController : Component
{
    public float moveSpeed = 5;
    readonly Tolvex_Timer timer = new();

    protected override void OnWake() => timer.Wait(1);

    protected override void OnFrame()
    {
        Node.Translate(new(0, -moveSpeed * Clock.Delta, 0));
        if (timer.IfReady())
            Object.Destroy();
    }

    internal static SceneNode Water(float size)
    {
        var water = new SceneNode("main_model") { new SpriteRenderer(Motes.Water) { Colour = Colour.Hex("A8E4FF") } };
        water.LocalScale = new(size);
        return water;
    }

    public static ShowerDropController Build()
    {
        var drop = new ShowerDropController();
        _ = new SceneNode("Drop") { drop, Water(0.75f) };
        return drop;
    }
}

/// <summary>Flies off the pet as it shakes itself.</summary>
public sealed class ShowerShakeDropController : Component, IClipEvent
{
    static readonly Machine life = Machine.Loop("ShakeDrop", new("Fly", 0.6f,
        new Track("main_model", Channel.Scale, new(0, new(0.6f)), new(0.15f, new(1.3f)), new(0.6f, new(0.5f))))
    {
        Events = [new(0.6f, nameof(ListenerDestroy))],
    });

    Vector3 moveVector;
    float moveSpeed;

    public ShowerShakeDropController SetMoveVector(Vector3 value)
    {
        moveVector = value;
        return this;
    }

    public ShowerShakeDropController SetMoveSpeed(float value)
    {
        moveSpeed = value;
        return this;
    }

    protected override void OnFrame() => Node.Translate(moveVector * (Clock.Delta * moveSpeed));

    public void ListenerDestroy() => Object.Destroy();

    public void OnClipEvent(string name)
    {
        if (name == nameof(ListenerDestroy))
            ListenerDestroy();
    }

    public static ShowerShakeDropController Build()
    {
        var drop = new ShowerShakeDropController();
        _ = new SceneNode("ShakeDrop")
        {
            drop, new Animator(life), ShowerDropController.Water(1),
        };
        return drop;
    }
}
