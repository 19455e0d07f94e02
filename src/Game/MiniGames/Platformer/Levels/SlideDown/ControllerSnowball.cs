/*
 * Moves a snowball to the right at a steady speed and turns it to match, while a ModifierForce2D
 * looks after its height. Enabling makes it a roller, and the level then sets the behaviour it
 * wants. A bouncing ball is thrown up again each time it lands. Meeting a stone only raises an
 * event; ending the ball is left to the listener.
 */
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.MiniGames.Platformer.SlideDown;

/// <summary>Rolls or bounces down the slope.</summary>
public sealed class ControllerSnowball : ControllerProp, IContact
{
    public enum Behaviour { ROLL, JUMP }

    /// <summary>From its middle to the snow.</summary>
    public const float snowballHeight = 0.7f;

    const float Radius = 0.5f;
    const float Life = 15;
    const float RollSpeed = 7;
    const float JumpSpeed = 7.8f;

    /// <summary>Degrees for each unit of its way.</summary>
    const float Spin = -13.5f;

    static readonly Force bounce = new(new Force.Settings
    {
        forceType = ForceType.JUMP,
        forceSide = ForceSide.UP,
        forceDisableCondition = ForceDisableCondition.VALUE_RESETED,
        value = 13,
        stopValue = 0.5f,
        valueChangeConditions = [new(6, 50), new(3, 10), new(2, 4), new(1, 2), new(0, 1.5f)],
    });

    ModifierForce2D modifierForce2D;
    Behaviour behaviour;
    float moveSpeed;

    public event Action<ControllerSnowball>? OnSnowballColideObstacleForAllAction;

    public static ControllerSnowball Build() => Build<ControllerSnowball>("Snowball", PlatformerProps.Snowball, Ball(Radius));

    protected override void EnableInherit()
    {
        // A new modifier at each enabling also means that the landing listener is added just once
        // to each.
        modifierForce2D = new(Node, snowballHeight, snowballHeight);
        modifierForce2D.SetGravity(ForceSide.DOWN);
        modifierForce2D.SetJumpForceSettings(bounce);
        modifierForce2D.OnAfterFallGroundTouchAction += ListenerAfterFallGroundTouchAction;
        SetBehaviour(Behaviour.ROLL, -1);
        // The life counts from enabling. At the roller's own speed of 7 a ball gets 105 units far.
        Destroy(Life);
    }

    /// <param name="moveSpeed">Units a second, or -1 for the behaviour's own.</param>
    public void SetBehaviour(Behaviour behaviour, float moveSpeed)
    {
        this.behaviour = behaviour;
        // Needs the behaviour stored above, since IfJumpBehaviour reads the field. ROLL with -1
        // gives 7 and JUMP with -1 gives 7.8; other numbers, even 0, are taken as they are.
        this.moveSpeed = moveSpeed != -1 ? moveSpeed : IfJumpBehaviour() ? JumpSpeed : RollSpeed;
        modifierForce2D.SetSnapToGround(true);
        // The ball first drops to the snow. For a bouncer, that landing starts the first jump.
        modifierForce2D.Fall(false, ForceSide.DOWN);
    }

    public bool IfJumpBehaviour() => behaviour == Behaviour.JUMP;

    protected override void UpdateInherit()
    {
        var way = moveSpeed * Clock.Delta;
        Node.LocalPosition += way * Vector3.UnitX;
        // The turn depends on the way covered and not on time, so slow and fast balls both look
        // right. A full turn takes about 26.7 units.
        Node.LocalRotation *= Turn.Euler(0, 0, Spin * way);
        modifierForce2D.Update();
    }

    void ListenerAfterFallGroundTouchAction(ModifierForce2D forces)
    {
        if (IfJumpBehaviour())
            forces.Jump(ForceSide.UP);
    }

    public void OnContact(Collider other)
    {
        // Both are needed: the layer of the stones and a controller on the object.
        if (other.Object.Layer == ControllerStone.Layer && other.Get<ControllerBase>() != null)
            OnSnowballColideObstacleForAllAction?.Invoke(this);
    }
}
