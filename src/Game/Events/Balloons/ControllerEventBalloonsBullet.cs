/*
 * Moves one ball through its life: Activate raises it inside the gun to its loaded place, Shoot
 * turns that into free flight, and it ends either past LostY or through ActionHide. The panel
 * creates it as a child of the gun and moves it to the gun's container just before Shoot, so its
 * position counts from a different parent in each stage.
 */
namespace KAVRO.Events.Balloons;

/// <summary>A ball: it rises into the mouth of its gun, and flies straight on when it is shot.</summary>
public sealed class ControllerEventBalloonsBullet : ControllerUiBase
{
    public const float Radius = 30;
    public const float moveSpeed = 500;
    public const float LoadedY = 220;
    const float LostY = 2200;
    const float SpinSpeed = -100;
    const float ShrinkSeconds = 0.15f;
    const float HideSeconds = 0.25f;

    static readonly MoveToBase.Settings loading = new() { moveSpeed = 300 };

    Vector2 velocity;
    int gunIndex;
    bool isShot;

    internal static ControllerEventBalloonsBullet Build()
    {
        var bullet = new ControllerEventBalloonsBullet();
        _ = new UiRect(nameof(ControllerEventBalloonsBullet), 0, 0, 88, 88)
        {
            bullet,
            new UiImage(BalloonPictures.Ball),
            new SphereCollider { Radius = Radius },
        };
        return bullet;
    }

    protected override void EnableInherit()
    {
        isShot = false;
        GetModifier<ModifierScaleChangeTime>().Deactivate();
        Node.LocalScale = Vector3.One;
    }

    protected override void UpdateInherit()
    {
        Node.LocalRotation *= Turn.Euler(0, 0, SpinSpeed * Clock.Delta);
        if (!isShot)
            return;
        Rect.AnchoredPosition += velocity * Clock.Delta;
        // Testing the upper side is enough: with the gun at most 45 degrees aside, Y grows by at
        // least 500 * cos 45, about 354 a second.
        if (Rect.AnchoredPosition.Y > LostY)
            Destroy();
    }

    public bool IfShot() => isShot;
    public int GetGunIndex() => gunIndex;
    public void SetGunIndex(int gunIndex) => this.gunIndex = gunIndex;

    public void Activate() => GetMoveTo().Activate(new Vector3(0, LoadedY, 0), loading);

    /// <param name="angle">Degrees to the left of its parent's up.</param>
    public void Shoot(float angle)
    {
        GetMoveTo().Deactivate();
        isShot = true;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // At angle 0 this is (0, 500), straight up; at 45 it is about (-354, 354), up and to the
        // left.
        velocity = new Vector2(-sin, cos) * moveSpeed;
    }

    /// <summary>It flies on while it shrinks.</summary>
    public void ActionHide()
    {
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.Zero, ShrinkSeconds);
        // The wait of 0.25 seconds outlasts the shrinking of 0.15, so the ball is out of sight
        // before it goes.
        Destroy(HideSeconds);
    }
}
