/*
 * Swings a gun between -45 and 45 degrees, and plays what goes with loading and firing. The panel
 * creates it at HiddenPlace, numbers it and calls Show; ShowAim(true) follows when a ball is
 * loaded, and Kick when the ball leaves. The gun doesn't steer the ball: a loaded one swings along
 * as its child, and for the shot the panel reads GetAngle and hands it to the ball.
 */
namespace KAVRO.Events.Balloons;

/// <summary>Looks in from the edge of the screen, and swings from side to side.</summary>
public sealed class ControllerEventBalloonsGun : ControllerUiBase
{
    public const float WidestAngle = 45;
    const float currentAngleChangeSpeed = 50;
    const float AimFadeSpeed = 4;

    public static readonly Vector2 HiddenPlace = new(0, -340);
    static readonly Vector2 shownPlace = new(0, -80);
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    /// <summary>
    /// The track names the part that it scales, so "Barrel" must stay the name of that rect in
    /// Build. The last key is Vector3.One, which leaves the barrel at its ordinary size after the
    /// kick.
    /// </summary>
    static readonly Machine motions = new("Gun", triggers: ["ActionKick"], layers:
    [
        new(
        [
            new("Idle"),
            new("Kick", new("Kick", 0.45f, new Track("Barrel", Channel.Scale,
                new(0, new(1.1f, 0.9f, 1), Ease.Out), new(0.06f, new(1.22f, 0.72f, 1), Ease.Back), new(0.45f, Vector3.One)))),
        ],
        [
            new("*", "Kick", "ActionKick", Fade: 0),
        ]),
    ]);

    [Set] Animator animator;
    [Set] Particles smoke;
    [Set] UiImage aim;

    float currentAngle;
    /// <summary>
    /// Either 1 or -1; UpdateInherit flips it at each edge of the swing.
    /// </summary>
    float angleChangeSide = 1;
    int gunIndex;

    /// <summary>Degrees a second.</summary>
    public float AngleSpeed => currentAngleChangeSpeed * angleChangeSide;

    internal static ControllerEventBalloonsGun Build()
    {
        var gun = new ControllerEventBalloonsGun();
        _ = new UiRect(nameof(ControllerEventBalloonsGun))
        {
            gun,
            (gun.animator = new(motions)),
            new UiRect(gun.aim = new(BalloonPictures.Aim) { Colour = Colour.White.WithAlpha(0) }, 0, 470, 40, 360),
            new UiRect("Barrel") { new UiSign(BalloonPictures.Gun, 0, 0, BalloonPictures.Gun.Size.Y) },
            new UiRect(gun.smoke = new(BalloonPictures.Smoke), 0, 210),
        };
        gun.smoke.Object.Active = false;
        return gun;
    }

    protected override void UpdateInherit()
    {
        currentAngle += AngleSpeed * Clock.Delta;
        if (MathF.Abs(currentAngle) >= WidestAngle)
        {
            // The angle is put back on the edge before the side is flipped: 45.6 becomes 45, and
            // the next step leads inwards. Left at 45.6, it could still be beyond the edge after a
            // shorter frame, and the side would flip again.
            currentAngle = MathF.CopySign(WidestAngle, currentAngle);
            angleChangeSide = -angleChangeSide;
        }
        Node.LocalEuler = new(0, 0, currentAngle);
    }

    public float GetAngle() => currentAngle;
    public int GetGunIndex() => gunIndex;
    public void SetGunIndex(int gunIndex) => this.gunIndex = gunIndex;
    public void Show() => GetMoveTo().Activate(new Vector3(shownPlace, 0), sliding);

    public void Hide()
    {
        GetMoveTo().Activate(new Vector3(HiddenPlace, 0), sliding);
        ShowAim(false);
    }

    /// <summary>A loaded gun shows where its ball would go.</summary>
    public void ShowAim(bool isShown) =>
        aim.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(aim, isShown ? 1 : 0, AimFadeSpeed);

    public void Kick()
    {
        ShowAim(false);
        animator.Trigger("ActionKick");
        // Build leaves the smoke inactive, so it has to be switched on before it can play.
        smoke.Object.Active = true;
        smoke.Play();
    }
}
