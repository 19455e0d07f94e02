/*
 * Flies the puck in a straight line, turns it at the walls and reports the stick's touch; scoring
 * and effects are left to whoever listens. Shoot sets the velocity and MovedInherit flips its
 * sideways part. In the mist ChangeColor calls itself after each fade, to and fro, until the puck
 * is destroyed.
 */
namespace KAVRO.Events.Hockey;

/// <summary>A puck: slides down and rebounds from the walls, until the stick takes it.</summary>
public partial class ControllerWasher : ControllerEventTarget, IContact
{
    public enum WasherType { Default, Gold, Absorb, Ice }

    public const float Radius = 44;
    public const float WallX = 480;
    const float moveSpeed = 600;

    // in the mist it fades out to nothing or to a trace, and comes back after a while
    const float MistSpeed = 3;
    const int VanishPercent = 30;
    const float StrongestTrace = 0.4f;
    const float SeenSeconds = 0.1f;
    const float ShortestHiding = 0.25f;
    const float LongestHiding = 0.9f;

    [Set] Particles spray;

    Vector2 velocity;

    public event Action<ControllerWasher>? OnControllerWasherCollideAction;

    public override Vector2 Velocity => velocity;
    public float Opacity => mainModel.Colour.A;
    protected override float LostY => -2200;

    public virtual WasherType GetWasherType() => WasherType.Default;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        mainModel.Colour = Colour.White;
        spray.Object.Active = false;
    }

    protected override void DestroyInherit() => GetModifierColorAlphaChange().Deactivate();

    /// <param name="angle">Degrees to the left of up.</param>
    public void Shoot(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // 180 degrees gives (0, -600), straight down; 135 gives about (-424, -424), down to the
        // left.
        velocity = new Vector2(-sin, cos) * moveSpeed;
    }

    protected override void MovedInherit()
    {
        var side = MathF.Sign(velocity.X);
        // Tests the wall the puck moves toward, so one still beyond it after the turn is not
        // turned again. Without sideways speed side is 0 and nothing happens.
        if (Rect.AnchoredPosition.X * side <= WallX)
            return;
        velocity.X = -velocity.X;
        spray.Rect.AnchoredPosition = new(side * Radius, 0);
        spray.Object.Active = true;
        spray.Play();
    }

    public void OnContact(Collider other)
    {
        if (isAlive && other.Object.Get<ControllerHockeyStick>() != null)
            OnControllerWasherCollideAction?.Invoke(this);
    }

    public void ActivateMistState() => ChangeColor(1);

    void ChangeColor(float newAlpha)
    {
        // The target alone tells coming from going, so StrongestTrace must not exceed 0.5. The
        // delay comes before the fade: 0.1 seconds seen, 0.25 to 0.9 hidden.
        var isComing = newAlpha > 0.5f;
        var delay = isComing ? Chance.Real(ShortestHiding, LongestHiding) : SeenSeconds;
        GetModifierColorAlphaChange().Activate(mainModel, newAlpha, MistSpeed, true, delay,
            _ => ChangeColor(isComing ? DrawTrace() : 1));
    }

    static float DrawTrace() => Chance.Happens(VanishPercent) ? 0 : Chance.Real(0, StrongestTrace);
}
