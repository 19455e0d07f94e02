/*
 * Makes the short-lived pieces of a shower: foam, rising bubbles, falling drops and drops shaken
 * off. Each type has a static Build that puts its node tree together and returns the component;
 * placing it in the scene is left to the caller. From then on a piece moves by its own OnFrame or
 * Animator and destroys its own object: the bubble once it is out of view, the falling drop by a
 * timer, the shaken drop by an event at the end of its clip. Foam stays until Destroy starts its
 * Hide clip, whose last event removes it.
 */
namespace KAVRO.Pet;

/// <summary>A dab of foam on the pet. Washed off, it runs down and leaves some drops.</summary>
public sealed class ShowerLatherController : Component, IClipEvent
{
    /// <summary>Of its white among the flat things; its shade lies below.</summary>
    public const int Order = 2;

    /// <summary>How far before the skin its flat picture stands, so that no cheek or paw cuts through it.</summary>
    const float HeadLift = 0.95f;
    const float BodyLift = 1.65f;

    const float SmallestSize = 0.6f;
    const float LargestSize = 1.35f;
    const string Model = "spot/main_model";

    /// <summary>
    /// Both clips move only main_model, so the size, tilt and place given to spot stay as they are,
    /// and the drops beside main_model don't shrink with the foam. The foam is down to almost
    /// nothing at 0.45 seconds, but the object lives until 0.7, which leaves the drops another
    /// quarter of a second.
    /// </summary>
    static readonly Machine life = Machine.Once("Lather", "Hide", stays: true,
        idle: new("Swell", 0.35f, new Track(Model, Channel.Scale, new(0, new(0.1f), Ease.Back), new(0.35f, Vector3.One))),
        clip: new("Hide", 0.7f,
            new(Model, Channel.Place, new(0, default, Ease.In), new(0.45f, new(0, -0.7f, 0))),
            new(Model, Channel.Scale, new(0, Vector3.One, Ease.In), new(0.45f, new(0.01f, 0.2f, 0.01f))))
        {
            Events = [new(0.7f, nameof(DestroyListener))],
        });

    [Set] SceneNode spot;
    [Set] SpriteRenderer shade;
    [Set] SpriteRenderer white;
    [Set] SceneObject drops;

    /// <summary>No two look alike, and small ones are commoner than large ones.</summary>
    protected override void OnWake()
    {
        // Shade and white come from the same tuft, so that the two pictures belong together.
        var tuft = Chance.Of(Suds.Tufts);
        shade.Sprite = tuft.Shade;
        white.Sprite = tuft.White;
        // The power pulls the draw towards 0: a draw of 0.5 becomes about 0.35 and gives a size of
        // about 0.87, where an even spread would give 0.975.
        spot.LocalScale = new(float.Lerp(SmallestSize, LargestSize, MathF.Pow(Chance.Real(0, 1), 1.5f)));
        spot.LocalEuler = new(0, 0, Chance.Real(-25, 25));
    }

    /// <summary>Lays its picture on the pet's head or body, whichever carries it, behind a place in the view.</summary>
    public void Cling(Vector3 behind)
    {
        // The foam must already hang two levels below the head or body node; with fewer ancestors
        // this throws.
        var bone = Node.Parent!.Parent!;
        var eye = Camera.Main!.Node.Position;
        // The conjugate undoes the bone's rotation. Eye and direction go into the bone's own space
        // for SkinAt, and the point it returns is turned and moved back into the world below.
        var back = Quaternion.Conjugate(bone.Rotation);
        var way = Vector3.Transform(Vector3.Normalize(behind - eye), back);
        var onBone = Dog.SkinAt(bone.Object.Name, Vector3.Transform(eye - bone.Position, back), way);
        var skin = bone.Position + Vector3.Transform(onBone, bone.Rotation);
        // The lift goes along the line to the eye, so the foam comes forward without shifting in
        // the view.
        spot.Position = skin + Vector3.Normalize(eye - skin) * (bone.Object.Name == "head" ? HeadLift : BodyLift);
    }

    /// <summary>
    /// Only starts the end: the object is still there until the Hide clip raises its last event.
    /// </summary>
    public void Destroy()
    {
        Get<Animator>()!.Trigger("Hide");
        drops.Active = true;
    }

    public void DestroyListener() => Object.Destroy();

    /// <summary>
    /// The clip names its event by nameof as well, so renaming the method keeps both sides in step.
    /// </summary>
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
            (lather.spot = new("spot")
            {
                new SceneNode("main_model")
                {
                    new SceneNode("Shade") { (lather.shade = new(Suds.Tufts[0].Shade) { Order = Order - 1 }) },
                    new SceneNode("White") { (lather.white = new(Suds.Tufts[0].White) { Order = Order }) },
                },
                new SceneNode("Drops") { new Particles(Suds.Flecks) { Order = Order } },
            }),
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
    [Set] SpriteRenderer model;
    bool isMoveRight = true;
    int rondomCount;

    protected override void OnWake() => model.Node.LocalScale = new(Chance.Real(0.35f, 1));

    protected override void OnFrame()
    {
        // The count starts at 0, so the first frame draws a direction. Set to 5, it falls below 0
        // on the sixth frame after, so each draw lasts six frames, whatever their length.
        if (--rondomCount < 0)
            (isMoveRight, rondomCount) = (Chance.Int(11) < 6, 5);
        // The direction isn't normalized: at speed 5 the bubble rises 5 units a second and drifts
        // 5 sideways as well.
        Node.Translate(new Vector3(isMoveRight ? 1 : -1, 1, 0) * (moveSpeed * Clock.Delta));
        if (!model.Seen)
            Object.Destroy();
    }

    public static ShowerBubbelController Build()
    {
        var bubble = new ShowerBubbelController();
        bubble.model = new(Suds.Bubble) { Order = ShowerLatherController.Order + 1 };
        _ = new SceneNode("Bubble") { bubble, new SceneNode("main_model") { bubble.model } };
        return bubble;
    }
}

/// <summary>Falls from the shower head for a second.</summary>
public sealed class ShowerDropController : Component
{
    public float moveSpeed = 5;
    readonly Tolvex_Timer timer = new();

    /// <summary>
    /// With the default speed of 5, the drop falls about 5 units before its time is up.
    /// </summary>
    protected override void OnWake() => timer.Wait(1);

    protected override void OnFrame()
    {
        Node.Translate(new(0, -moveSpeed * Clock.Delta, 0));
        if (timer.IfReady())
            Object.Destroy();
    }

    public static ShowerDropController Build()
    {
        var drop = new ShowerDropController();
        var model = new SceneNode("main_model") { new SpriteRenderer(Suds.Jet) { Order = ShowerLatherController.Order + 1 } };
        // Turns the picture alone; the node that OnFrame moves stays unturned.
        model.LocalEuler = new(0, 0, 180);
        _ = new SceneNode("Drop") { drop, model };
        return drop;
    }
}

/// <summary>Flies off the pet as it shakes itself.</summary>
public sealed class ShowerShakeDropController : Component, IClipEvent
{
    /// <summary>
    /// The machine loops, but the event at the clip's end destroys the drop in its first round,
    /// after 0.6 seconds.
    /// </summary>
    static readonly Machine life = Machine.Loop("ShakeDrop", new("Fly", 0.6f,
        new Track("main_model", Channel.Scale,
            new(0, new(0.4f)),
            new(0.15f, new(0.8f)),
            new(0.6f, new(0.3f))))
    {
        Events = [new(0.6f, nameof(ListenerDestroy))],
    });

    Vector3 moveVector;
    float moveSpeed;

    /// <summary>
    /// Returns the drop so that calls can be chained. Vector and speed both start at zero, so a
    /// drop stays in place until both are set.
    /// </summary>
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

    /// <summary>
    /// The vector is used at its full length: one of length 2 doubles the speed.
    /// </summary>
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
        var water = new SpriteRenderer(Motes.Water) { Colour = Colour.Hex("A8E4FF") };
        _ = new SceneNode("ShakeDrop")
        {
            drop,
            new Animator(life),
            new SceneNode("main_model") { water },
        };
        return drop;
    }
}
