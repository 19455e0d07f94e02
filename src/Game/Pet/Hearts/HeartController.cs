/*
 * Moves and animates a single heart that is reused through a pool. Activate picks a direction and
 * size and switches it on; OnFrame then carries the outer node along while the clip sways, scales
 * and fades the inner picture, so the two movements add up. The clip's last event reaches
 * ListenerDestroyHeart, which switches the heart off and frees it for the pool. SetParameters has
 * to come before the first Activate.
 */
namespace KAVRO.Pet;

/// <summary>One heart on its way up.</summary>
public sealed class HeartController : Component, IPoolObject, IClipEvent
{
    const float ToRadians = MathF.PI / 180;

    Vector3 moveVector = new(0.45f, 0.45f, 0);
    float minAngle;
    float maxAngle;
    float moveSpeed;
    bool isActive;

    /// <param name="minAngle">In degrees; 90 is straight up.</param>
    public HeartController SetParameters(float minAngle, float maxAngle, float moveSpeed)
    {
        this.minAngle = minAngle;
        this.maxAngle = maxAngle;
        this.moveSpeed = moveSpeed;
        return this;
    }

    public void Activate(Vector3 position)
    {
        // SinCos gives the sine first, hence up before right. An angle of 90 goes straight up; 60
        // degrees at speed 2 gives about (1, 1.73).
        var (up, right) = MathF.SinCos(Chance.Real(minAngle, maxAngle) * ToRadians);
        moveVector = new Vector3(right, up, 0) * moveSpeed;
        Node.LocalPosition = position;
        Node.LocalScale = new(Chance.Real(0.6f, 1.2f));
        Object.Active = isActive = true;
    }

    protected override void OnFrame() => Node.LocalPosition += moveVector * Clock.Delta;

    public void ListenerDestroyHeart() => Object.Active = isActive = false;

    /// <summary>
    /// The clip knows its event only by name, so the name is compared with the method that it
    /// stands for.
    /// </summary>
    public void OnClipEvent(string name)
    {
        if (name == nameof(ListenerDestroyHeart))
            ListenerDestroyHeart();
    }

    public bool PoolIfObjectActive() => isActive;

    // --- as it looks

    /// <summary>It pops out from behind the pet, sways, and grows faint.</summary>
    static readonly Machine life = Machine.Loop("Heart", new("Heart", 1.5f,
        new("Picture", Channel.Scale,
            new(0, new(0.1f)),
            new(0.25f, Vector3.One, Ease.Out),
            new(1.5f, new(0.8f))),
        new("Picture", Channel.Opacity,
            new(0, Vector3.One),
            new(1, Vector3.One),
            new(1.5f, Vector3.Zero)),
        new("Picture", Channel.Place,
            new(0, default, Ease.Out),
            new(0.35f, new(0.16f, 2.6f, 0)),
            new(0.85f, new(-0.16f, 2.9f, 0)),
            new(1.5f, new(0.1f, 3, 0))))
    {
        // Fires at the clip's end, when opacity has come down to 0, so the heart does not vanish
        // while still visible.
        Events = [new(1.5f, nameof(ListenerDestroyHeart))],
    });

    public static HeartController Build()
    {
        var heart = new HeartController();
        // The child must be called Picture, the name that the clip's tracks refer to.
        _ = new SceneNode("Heart") { heart, new Animator(life), new SceneNode("Picture") { new SpriteRenderer(Signs.Heart) } };
        return heart;
    }
}
