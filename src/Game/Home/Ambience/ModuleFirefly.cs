/*
 * Releases fireflies in lots and flies each one to a point ahead of it. The module waits for its
 * parameters, then on a timer asks the manager for pooled fireflies and sends each off with
 * ActivateMove. From there a firefly steers itself frame by frame, and goes when it arrives or
 * when its longest life is over.
 */
namespace KAVRO.Whiskel.Modules.Firefly;

/// <summary>Lets fireflies rise, some every so many seconds, once it was told where.</summary>
public sealed class ModuleFirefly : ModuleBase
{
    /// <param name="createDelay">Seconds between two lots.</param>
    /// <param name="createPositions">One of these places each time; without any, anywhere in the box.</param>
    /// <param name="destroyTimer">The longest they live, in seconds.</param>
    public sealed record Parameters(float createDelay, uint createAmount, Vector3 createPositionMin, Vector3 createPositionMax,
        IReadOnlyList<Vector3>? createPositions, Vector3 direction, float destroyTimer);

    const float Way = 20;

    readonly KAVRO_Timer createFireflyTimer = new();
    ManagerFirefly managerFirefly;
    Parameters? parameters;

    protected override void InitializeInherit() => managerFirefly = GetSelector().GetManager<ManagerFirefly>();

    /// <summary>
    /// Keeps a copy in which an amount of 0 has become 1, so each lot has at least one firefly.
    /// </summary>
    public void SetPropertioes(Parameters parameters) =>
        this.parameters = parameters with { createAmount = Math.Max(parameters.createAmount, 1) };

    protected override void FixedUpdateInherit()
    {
        if (parameters is not { } p || !createFireflyTimer.IfReady())
            return;
        createFireflyTimer.Wait(p.createDelay);
        for (var i = 0; i < p.createAmount; i++)
        {
            // Chosen anew for each firefly, so two of one lot may start from the same listed
            // place. An empty list counts as none and falls back to the box.
            var place = p.createPositions is { Count: > 0 } places ? places[Chance.Int(places.Count)] : new(
                Chance.Real(p.createPositionMin.X, p.createPositionMax.X), Chance.Real(p.createPositionMin.Y, p.createPositionMax.Y),
                Chance.Real(p.createPositionMin.Z, p.createPositionMax.Z));
            managerFirefly.GetControllerFirefly(place).ActivateMove(Way, p.direction, p.destroyTimer);
        }
    }
}

public sealed class ManagerFirefly : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerFireflyContainer");
        AddControllerForCreate(GetSelector().Repository<RepositoryFirefly>().controllerFirefly, container, usePool: true);
    }

    /// <summary>
    /// Follow it with ActivateMove: until then the target is still zero, or what an earlier flight
    /// left in a reused firefly.
    /// </summary>
    public ControllerFirefly GetControllerFirefly(Vector3 position) => Create<ControllerFirefly>(position);
}

/// <summary>Flies straight on and sways to both sides.</summary>
public sealed class ControllerFirefly : Controller2DBase
{
    const float Speed = 2;

    Vector3 target;
    float fluctuationsPower;
    float fluctuationsSpeed;
    int fluctuationsSide;

    /// <summary>
    /// Call it once the firefly is in place, as the target is reckoned from there. The direction's
    /// length counts: with length 1 and a distance of 20, the flight at speed 2 takes about ten
    /// seconds, unless destroyTimer ends it sooner. The sway starts afresh, to a random side.
    /// </summary>
    public void ActivateMove(float distance, Vector3 dirrection, float destroyTimer)
    {
        (fluctuationsPower, fluctuationsSpeed, fluctuationsSide) = (0, 0.2f, Chance.Int(10) < 5 ? -1 : 1);
        target = Node.LocalPosition + dirrection * distance;
        Destroy(destroyTimer);
    }

    protected override void UpdateInherit()
    {
        var way = target - Node.LocalPosition;
        var step = Speed * Clock.Delta;
        // Ends within one step of the target, which avoids overshooting and normalizing a way of
        // length zero.
        if (way.Length() <= step)
        {
            Destroy();
            return;
        }
        fluctuationsPower += Clock.Delta * fluctuationsSide;
        // Holds the sway at the limit and turns it round: 1.01 with side 1 becomes 1 with side -1.
        // Both new values come from the old side, so keep them in one assignment.
        if (MathF.Abs(fluctuationsPower) > 1)
            (fluctuationsPower, fluctuationsSide) = (fluctuationsSide, -fluctuationsSide);
        // The way is measured anew each frame, so the sideways push bends the path but the firefly
        // still heads for its target.
        Node.LocalPosition += Vector3.Normalize(way) * step + new Vector3(fluctuationsPower * fluctuationsSpeed, 0, 0);
    }
}

[FullName("KAVRO.Whiskel.Modules.Firefly.RepositoryFirefly")]
public sealed class RepositoryFirefly : RepositoryBase
{
    public readonly ControllerFirefly controllerFirefly = Template.Of(() =>
    {
        var firefly = new ControllerFirefly();
        _ = new SceneNode("Firefly") { firefly, new SpriteRenderer(picture), new Particles(twinkle) };
        return firefly;
    });

    static readonly Sprite picture = Drawing.Sprite("Firefly", 60, 60, d => d
        .Fill(Shape.Circle(16), Colour.Hex("FFF2A060"), 26).Fill(Shape.Circle(9), Colour.Hex("FFF6B8C0"), 8).Fill(Shape.Circle(4.5f), Colour.Hex("FFFDF0")));

    /// <summary>
    /// Must stay below the picture: static fields are set in written order, and above it this would
    /// receive null.
    /// </summary>
    static readonly Recipe twinkle = new(picture)
    {
        Rate = 3, Loops = true, Life = 0.8f, Size = (0.12f, 0.22f), Sizes = [0.4f, 1, 0], Speed = (0, 0.3f), Gravity = 0.3f, Glow = 0.7f,
        Colours = [Colour.Hex("FFF6C0"), Colour.Hex("FFE27A"), Colour.Hex("FFD04000")],
    };
}
