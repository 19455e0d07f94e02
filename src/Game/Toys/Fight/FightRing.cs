/*
 * Builds a mat with ropes, corners, things and a seat around a fight, and animates them. Lay puts
 * it all into the world with the main animator at speed 0, which holds it folded. Open lets the
 * clock run; Fold triggers the closing clip, whose last event comes back through OnClipEvent and
 * destroys the object. The seat's cushion has an animator of its own, so OfferSeat doesn't depend
 * on Open.
 */
using KAVRO.Pet;

namespace KAVRO.Toys;

/// <summary>Lies rolled up until it is opened around a fight, and goes when that is over.</summary>
public sealed class FightRing : Component, IClipEvent
{
    /// <summary>From the middle of the outermost fighters to the edge of the mat.</summary>
    const float Margin = 0.85f;

    /// <summary>The pet is seen between the cubes, however few fight.</summary>
    const float LeastLength = 3.15f;

    static readonly Vector3 folded = new(0, 1, 0);
    /// <summary>
    /// Only the length is gone, so the ropes shrink along x towards the middle.
    /// </summary>
    static readonly Vector3 drawnIn = new(0, 1, 1);

    /// <summary>
    /// Tracks name the nodes they move, so the names given in Lay must stay the same as here.
    /// Folding is done at 0.45, and the event at 0.5 comes after it, so nothing vanishes half
    /// folded.
    /// </summary>
    static readonly Machine machine = new("FightRing", triggers: ["Fold"], layers:
    [
        new(
        [
            new("Open", new Clip("Open", 1,
                new("ToyMat", Channel.Scale, new(0, folded, Ease.Out), new(0.45f, Vector3.One)),
                new("LeftCorner", Channel.Scale, new(0.25f, default, Ease.Back), new(0.65f, Vector3.One)),
                new("RightCorner", Channel.Scale, new(0.35f, default, Ease.Back), new(0.75f, Vector3.One)),
                new("Ropes", Channel.Scale, new(0.6f, drawnIn, Ease.Out), new(0.9f, Vector3.One)),
                new("Things", Channel.Scale, new(0.5f, default, Ease.Back), new(0.9f, Vector3.One)))),
            new("Fold", new Clip("Fold", 0.5f,
                new("ToyMat", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.45f, folded)),
                new("LeftCorner", Channel.Scale, new(0.1f, Vector3.One, Ease.In), new(0.35f, default)),
                new("RightCorner", Channel.Scale, new(0.1f, Vector3.One, Ease.In), new(0.35f, default)),
                new("Ropes", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.2f, drawnIn)),
                new("Things", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.2f, default)))
            { Events = [new(0.5f, nameof(Fold))] }),
        ],
        [new("Open", "Fold", "Fold", 0.1f)]),
    ]);

    /// <summary>
    /// Hiding takes 0.3 seconds, which fits into the half second before the folding ring is
    /// destroyed.
    /// </summary>
    static readonly Machine seatMachine = Machine.ShowAndHide("FightRingSeat", values: ["IsShown"], showOn: "IsShown", hideOn: "!IsShown",
        show: new("Show", 0.35f, new Track("Cushion", Channel.Scale, new(0, default, Ease.Back), new(0.35f, Vector3.One))),
        hide: new("Hide", 0.3f, new Track("Cushion", Channel.Scale, new(0, Vector3.One, Ease.In), new(0.3f, default))));

    /// <summary>
    /// Speed 0 also marks a ring that was never opened; Fold relies on that.
    /// </summary>
    readonly Animator animator = new(machine) { Speed = 0 };
    readonly Animator seat = new(seatMachine);

    /// <summary>How far the mat reaches to both sides.</summary>
    public float HalfWidth { get; private init; }

    /// <summary>How many monsters watch from beside the mat.</summary>
    public int Onlookers { get; set; }

    /// <param name="length">From the last fighter of one side to that of the other.</param>
    /// <param name="seat">Where the pet will sit.</param>
    public static FightRing Lay(Vector3 middle, float length, RoomType room, Vector3 seat)
    {
        // Fighters 2 apart count as 3.15. The mat is then asked for 3.15 + 1.7 = 4.85, and half is
        // 2.425 plus the rim, which is where the corners stand.
        length = Math.Max(length, LeastLength);
        var half = length / 2 + Margin + ToyMat.Rim;
        var ring = new FightRing { HalfWidth = half };
        var corner = new Vector3(half, 0, ToyRing.BackZ);
        var ropes = ToyRing.Ropes.Node("Ropes");
        ropes.LocalPosition = corner with { X = 0 };
        ropes.LocalScale = new(2 * half, 1, 1);
        // Children are placed relative to the ring, so the middle is taken off the seat's world
        // position: middle x 4 and seat x 5 give 1. Here seat is that place, and ring.seat the
        // animator.
        World.Add(new SceneNode("FightRing", middle.X, middle.Y, middle.Z)
        {
            ring,
            ring.animator,
            ToyMat.Node(length + 2 * Margin),
            ropes,
            At("LeftCorner", ToyRing.LeftCorner, corner with { X = -half }),
            At("RightCorner", ToyRing.RightCorner, corner),
            At("Things", ToyRing.ThingsOf($"{room}"), new(0, 0, ToyRing.FrontZ)),
            new SceneNode("Seat", seat.X - middle.X, seat.Y - middle.Y, seat.Z - middle.Z)
            {
                ring.seat,
                ToyRing.Seat.Node("Cushion"),
            },
        });
        return ring;
    }

    static SceneNode At(string name, Prop prop, Vector3 place)
    {
        var node = prop.Node(name);
        node.LocalPosition = place;
        return node;
    }

    /// <summary>A cushion comes under whoever sits down.</summary>
    public void OfferSeat(bool value) => seat.Set("IsShown", value);

    public void Open() => animator.Speed = 1;

    public void Fold()
    {
        OfferSeat(false);
        // At speed 0 the closing clip would never reach its event, and the ring would stay for
        // good, so it goes directly.
        if (animator.Speed == 0)
            Object.Destroy();
        else
            animator.Trigger("Fold");
    }

    public void OnClipEvent(string name)
    {
        // The name must be that of the event in the closing clip; both take it from the method.
        if (name == nameof(Fold))
            Object.Destroy();
    }
}
