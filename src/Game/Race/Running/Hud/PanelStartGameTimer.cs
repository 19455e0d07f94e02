/*
 * Shows the seconds before the start on a coloured disc that thumps with each number.
 * PanelCountdown calls Show with the seconds left, and Show changes the text, the disc and the
 * sound together. Build fills the fields that Show relies on.
 */
namespace KAVRO.Race.Running;

/// <summary>The countdown before a race.</summary>
public sealed class PanelStartGameTimer : PanelCountdown
{
    /// <summary>By the seconds that are left, like traffic lights.</summary>
    public static readonly Sprite[] Discs =
        [Plates.Round(Palette.Go), Plates.Round(Palette.Coin), Plates.Round(Palette.Orange), Plates.Round(Palette.Alarm)];

    /// <summary>
    /// Squashes the disc, lets it spring back and settles at full size after half a second. The
    /// track's "Disc" is the name of the rect in Build.
    /// </summary>
    static readonly Machine thumping = Machine.Once("Countdown", "Thump", new("Thump", 0.5f,
        new Track("Disc", Channel.Scale,
            new(0, new(1.4f, 1.25f, 1), Ease.Out),
            new(0.16f, new(0.9f, 0.95f, 1)),
            new(0.3f, new(1.05f)),
            new(0.5f, Vector3.One))));

    [Set] UiText timerText;
    [Set] UiImage disc;
    [Set] Animator animator;

    public static UiRect Build()
    {
        var panel = new PanelStartGameTimer();
        var root = new UiRect(nameof(PanelStartGameTimer))
        {
            panel,
            (panel.animator = new(thumping)),
            new UiRect("Disc", 0, 0, 230, 230)
            {
                (panel.disc = new(Discs[^1])),
                new UiLabel(panel.timerText = new("", 170), 0),
            },
        };
        return panel.Hidden(root.Anchor(0.5f, 1));
    }

    protected override void Show(int seconds)
    {
        timerText.Text = $"{seconds}";
        // From 3 seconds up the last disc is used, so 5 takes index 3, and 0 takes the first.
        // Seconds mustn't be negative.
        disc.Sprite = Discs[Math.Min(seconds, Discs.Length - 1)];
        animator.Trigger("Thump");
        ManagerMusic.Play(seconds > 0 ? MusicType.ball_ground_clap : MusicType.star);
    }
}
