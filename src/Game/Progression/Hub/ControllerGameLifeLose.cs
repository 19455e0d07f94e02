/*
 * Plays one clip of 1.4 seconds whenever the mark is enabled. The machine is static and shared,
 * while each mark has its own animator. The tracks find their targets by name, so "Heart", "Left"
 * and "Right" must match the nodes in Build.
 */
namespace KAVRO.Progression;

/// <summary>A large heart that pops up, breaks in two and falls.</summary>
public sealed class ControllerGameLifeLose : ControllerUiBase
{
    const string HideAnimation = nameof(HideAnimation);

    static readonly Machine breaking = new("LifeLose", [new([new(HideAnimation, new Clip(HideAnimation, 1.4f,
    [
        new("Heart", Channel.Scale, new(0, Vector3.Zero, Ease.Back), new(0.25f, Vector3.One)),
        new("Heart", Channel.Opacity, new(0.9f, Vector3.One), new(1.4f, default)),
        .. Falling("Left", -1),
        .. Falling("Right", 1),
    ]))])]);

    [Set] Animator animator;

    /// <summary>
    /// The side mirrors the fall: with 1 the half ends at x 80, turned by -40 degrees, with -1 at x
    /// -80, turned by 40. Both start at 0.35, after the heart has reached full size at 0.25.
    /// </summary>
    static Track[] Falling(string half, int side) =>
    [
        new(half, Channel.Turn, new(0.35f, default, Ease.Out), new(1.4f, new(0, 0, -40 * side))),
        new(half, Channel.Place,
            new(0.35f, default, Ease.Out),
            new(0.6f, new(26 * side, 14, 0), Ease.In),
            new(1.4f, new(80 * side, -190, 0))),
    ];

    public static ControllerGameLifeLose Build()
    {
        var mark = new ControllerGameLifeLose();
        _ = new UiRect("ControllerGameLifeLose")
        {
            mark,
            (mark.animator = new(breaking)),
            new UiRect("Heart")
            {
                new UiGroup(),
                new UiRect("Left", 0, 0, 220, 220) { new UiImage(HubPictures.HeartLeft) },
                new UiRect("Right", 0, 0, 220, 220) { new UiImage(HubPictures.HeartRight) },
            },
        };
        return mark;
    }

    protected override void EnableInherit() => animator.Play(HideAnimation);
}
