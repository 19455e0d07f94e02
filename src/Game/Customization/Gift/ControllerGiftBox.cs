/*
 * Shows a gift box on the canvas that falls, wobbles until told to burst, and then flies apart.
 * Build fills a controller made by the caller with an animator, the pictures and three bursts of
 * particles. ActivateExplosion sets the trigger and the state together. The clips reach their
 * nodes by the names "Box", "Lid" and "Burst", so names in Build and in the tracks must match.
 */
namespace KAVRO.Customization;

/// <summary>Drops in, can hardly wait, and bursts open.</summary>
public sealed class ControllerGiftBox : Controller2DBase
{
    public enum State { Default, Explosion }

    [Set] Animator animator;
    State currentState;

    /// <summary>
    /// The state goes back to Default on initialisation; no other code here takes it back after an
    /// explosion.
    /// </summary>
    protected override void InitializeInherit() => currentState = State.Default;

    public void ActivateExplosion()
    {
        animator.Trigger("Explosion");
        currentState = State.Explosion;
    }

    /// <summary>
    /// True from the moment the explosion is triggered, not from the end of its clip.
    /// </summary>
    public bool IfExplosion() => currentState == State.Explosion;

    /// <summary>
    /// Start passes to Wait when it ends, and Wait loops. The "*" lets the explosion cut into
    /// either, even while the box is still falling. The box is flat, so depth keeps the scale 1
    /// until it shrinks to nothing at 0.5 s. The lid hangs under "Box" and so is squashed and
    /// shrunk along with it.
    /// </summary>
    static readonly Machine machine = new("GiftBox", triggers: ["Explosion"], layers:
    [
        new(
        [
            new("Start", new Clip("Start", 0.85f,
                new("Box", Channel.Place,
                    new(0, new(0, 1500, 0), Ease.In),
                    new(0.45f, default, Ease.Out),
                    new(0.57f, new(0, 70, 0), Ease.In),
                    new(0.69f, default)),
                new("Box", Channel.Scale,
                    new(0.4f, new(0.94f, 1.08f, 1)),
                    new(0.48f, new(1.2f, 0.76f, 1)),
                    new(0.6f, new(0.95f, 1.06f, 1)),
                    new(0.72f, new(1.07f, 0.92f, 1)),
                    new(0.85f, Vector3.One)))),
            new("Wait", new Clip("Wait", 1.1f,
                new("Box", Channel.Scale,
                    new(0, Vector3.One),
                    new(0.15f, new(1.07f, 0.9f, 1)),
                    new(0.32f, new(0.96f, 1.06f, 1)),
                    new(0.5f, new(1.03f, 0.97f, 1)),
                    new(0.65f, Vector3.One)),
                new("Box", Channel.Turn,
                    new(0.2f, default),
                    new(0.3f, new(0, 0, 4)),
                    new(0.42f, new(0, 0, -4)),
                    new(0.54f, new(0, 0, 2)),
                    new(0.66f, default)),
                new("Lid", Channel.Place,
                    new(0.14f, default, Ease.Out),
                    new(0.3f, new(0, 46, 0), Ease.In),
                    new(0.46f, default)),
                new("Lid", Channel.Turn,
                    new(0.14f, default),
                    new(0.3f, new(0, 0, -7)),
                    new(0.46f, default))) { Loops = true }),
            new("Explosion", new Clip("Explosion", 0.8f,
                new("Box", Channel.Scale,
                    new(0, Vector3.One),
                    new(0.14f, new(1.25f, 0.7f, 1), Ease.Out),
                    new(0.28f, new(0.9f, 1.2f, 1)),
                    new(0.5f, Vector3.Zero)),
                new("Lid", Channel.Place, new(0.14f, default, Ease.Out), new(0.6f, new(160, 900, 0))),
                new("Lid", Channel.Turn, new(0.14f, default, Ease.Linear), new(0.6f, new(0, 0, -220))),
                new("Burst", Channel.Active, new(0, Vector3.Zero, Ease.Hold), new(0.16f, Vector3.One)))),
        ],
        [
            new("*", "Explosion", "Explosion"),
            new("Start", "Wait", "end"),
        ]),
    ]);

    /// <summary>
    /// Its node goes on 0.16 s into the explosion, so the flash is over at about 0.66 s, within the
    /// clip's 0.8 s.
    /// </summary>
    static readonly Recipe flash = new(Signs.Glow)
    {
        Burst = 1,
        Life = 0.5f,
        Size = 1300,
        Sizes = [0.3f, 1, 0.9f, 0],
        Glow = 0.6f,
    };

    /// <summary>
    /// The paper outlasts the clip: switched on at 0.16 s and living up to 2.2 s, the last piece
    /// goes at about 2.36 s. Whoever removes the box must wait that long for all of it to be seen.
    /// Sizes ends at 0.6, so the pieces do not shrink to nothing as the stars do.
    /// </summary>
    static readonly Recipe paper = new(Plates.White)
    {
        Burst = 46,
        Life = (1.2f, 2.2f),
        Area = new(160, 120, 0),
        Outwards = true,
        Speed = (500, 1500),
        Drag = 2.4f,
        Gravity = 650,
        Size = (20, 34),
        Sizes = [1, 1, 1, 0.6f],
        Turn = (0, 360),
        Spin = (-260, 260),
        Flutter = (0.8f, 2),
        Tints = [Palette.Pink.Top, Palette.Coin.Top, Palette.Gem.Top, Palette.Go.Top, Palette.Violet.Top],
    };

    /// <summary>
    /// The stars also outlast the clip, but are gone by about 1.46 s, well before the last paper.
    /// </summary>
    static readonly Recipe stars = new(Signs.Star)
    {
        Burst = 12,
        Life = (0.8f, 1.3f),
        Area = new(120, 120, 0),
        Outwards = true,
        Speed = (500, 1200),
        Drag = 2.2f,
        Gravity = 500,
        Size = (54, 100),
        Sizes = [0.3f, 1, 1, 0],
        Turn = (0, 72),
        Spin = (-200, 200),
    };

    /// <summary>It stands on the node.</summary>
    public static UiRect Build(ControllerGiftBox box, float x, float y)
    {
        // It stands beside "Box", not inside it, so the shrinking of the box does not take the
        // particles with it.
        var burst = new UiRect("Burst", 0, 150, 10, 10)
        {
            new UiRect("Flash") { new Particles(flash) },
            new UiRect("Paper") { new Particles(paper) },
            new UiRect("Stars") { new Particles(stars) },
        };
        // Kept off until the Active track in the explosion turns it on; otherwise the particles
        // would not wait for the trigger.
        burst.Object.Active = false;
        // The root has no size and its y is the ground line: the shade lies there, and the falling
        // box comes to rest at zero above it.
        return new(box, x, y, 0, 0)
        {
            (box.animator = new(machine)),
            new UiSign(Signs.Shade, 0, 6, 460) { LocalScale = new(1, 0.3f, 1) },
            new UiRect("Box", 0, 0, 0, 0)
            {
                new UiSign(GiftBox.Box, 0, 0, GiftBox.Box.Size.X),
                new UiRect("Lid", 0, GiftBox.LidY, 0, 0) { new UiSign(GiftBox.Lid, 0, 0, GiftBox.Lid.Size.X) },
            },
            burst,
        };
    }
}
