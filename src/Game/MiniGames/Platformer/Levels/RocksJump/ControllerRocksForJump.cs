/*
 * Carries the hero on a solid platform until the collapse of the row reaches it. ModuleRocksJump
 * first starts the shake, and on a later pass, finding the shake flag set, launches the fall. The
 * frame update acts on two flags alone, and enabling clears both, so a rock begins at rest.
 */
namespace KAVRO.MiniGames.Platformer.RocksJump;

/// <summary>A rock to hop on. It shakes before it falls.</summary>
public sealed class ControllerRocksForJump : ControllerProp
{
    public const float Top = 0.6f;

    /// <summary>A hair more than its picture, and less than the step from rock to rock.</summary>
    const float Width = 2.4f;
    const float ShakeRange = 0.5f;
    const float ShakeSpeed = 1;
    const float FallSpeed = 2;
    const float ToppleSpeed = 15;
    /// <summary>
    /// At FallSpeed 2 this lets the rock sink 6 units.
    /// </summary>
    const float FallSeconds = 3;

    readonly Fluctuation shaking = new();
    [Set] Collider hashCollider;
    [Set] Sprite[] sprites;
    bool isShakeAnimation;
    bool isDestroyAnimation;

    public static ControllerRocksForJump Build(Sprite[] sprites)
    {
        var platform = Platform(Width, Top);
        var rock = Build<ControllerRocksForJump>("Rock", sprites[0], platform, ModifierForce2D.GroundLayer);
        rock.hashCollider = platform;
        rock.sprites = sprites;
        // behind what stands on it, and behind the flag
        rock.spriteRenderer.Order = -5;
        return rock;
    }

    /// <summary>
    /// Undoes what a fall leaves behind: the flags, the collider that is no longer solid and the
    /// tilt.
    /// </summary>
    protected override void EnableInherit()
    {
        isShakeAnimation = isDestroyAnimation = false;
        hashCollider.Solid = true;
        Node.LocalRotation = Quaternion.Identity;
        spriteRenderer.Sprite = Chance.Of(sprites);
        shaking.Reset(firstSide: 1);
        shaking.Set(-ShakeRange, ShakeRange, ShakeSpeed);
    }

    public void StartShakeAnimation() => isShakeAnimation = true;
    public bool IfShakeAnimation() => isShakeAnimation;
    public Collider GetGround() => hashCollider;

    /// <summary>
    /// Ask whether the hero stands on the rock before this call, as Collapse does, because the
    /// collider stops being solid here.
    /// </summary>
    public void DestroyLaunch()
    {
        isShakeAnimation = false;
        isDestroyAnimation = true;
        hashCollider.Solid = false;
        Destroy(FallSeconds);
    }

    protected override void UpdateInherit()
    {
        if (isShakeAnimation)
            shaking.Move(Node);
        if (!isDestroyAnimation)
            return;
        Node.LocalPosition -= FallSpeed * Clock.Delta * Vector3.UnitY;
        // Scaled by the frame time, so the tilt doesn't depend on the frame rate.
        Node.LocalRotation = Turn.Towards(Node.LocalRotation, Turn.Euler(0, 0, 90), ToppleSpeed * Clock.Delta);
    }
}
