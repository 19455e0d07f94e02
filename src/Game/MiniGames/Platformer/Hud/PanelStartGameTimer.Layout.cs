/*
 * Builds the countdown's dial and moves it: each number pops up on the plate, and at zero the
 * whole dial shrinks away.
 */
namespace KAVRO.MiniGames.Platformer;

partial class PanelStartGameTimer
{
    static readonly Clip tick = new("Tick", 0.35f,
        new Track("", Channel.Scale, new(0, new Vector3(0.7f), Ease.Back), new(0.35f, Vector3.One)));

    /// <summary>Out of the way at once: the panel itself slides slowly.</summary>
    static readonly Clip go = new("Go", 0.3f,
        new Track("", Channel.Scale,
            new(0, Vector3.One),
            new(0.08f, new Vector3(1.2f), Ease.In),
            new(0.3f, Vector3.Zero)));

    /// <summary>
    /// There are no transitions, so a state changes only when Show plays one.
    /// </summary>
    static readonly Machine counting = new("Countdown", [new([new("Tick", tick), new("Go", go)])]);

    [Set] Animator dial;

    public static UiRect Build()
    {
        var panel = new PanelStartGameTimer();
        return panel.Hidden(new UiRect(nameof(PanelStartGameTimer), 0, 0, 0, 0)
        {
            panel,
            (panel.timerContainer = new("timerContainer", 0, 0, 0, 0)
            {
                new UiRect(panel.dial = new(counting), 0, 0, 240, 240, "Dial")
                {
                    new UiImage(Plates.Round(Palette.Go)),
                    new UiRect(panel.timerText = new("", 150), 0, 6, 200, 200, "countdownText"),
                },
            }),
        }.Anchor(0.5f, 1));
    }

    /// <summary>
    /// The container's turn also turns the dial's offset: upright, (-140, 0) comes out as 140 down
    /// the canvas, and with a place of (-300, 0) the dial is at (-300, -140) from the middle of the
    /// top edge.
    /// </summary>
    void Place(Vector2 place, bool isUpright)
    {
        timerContainer.AnchoredPosition = place;
        timerContainer.LocalEuler = new(0, 0, isUpright ? 90 : 0);
        // into the middle of a standing picture, and clear of the flying dog in one that lies
        dial.Rect.AnchoredPosition = isUpright ? new(-140, 0) : new(0, 100);
    }

    /// <summary>
    /// At zero the text is "0", and it shrinks along with the dial.
    /// </summary>
    protected override void Show(int seconds)
    {
        timerText.Text = $"{seconds}";
        dial.Play(seconds > 0 ? "Tick" : "Go");
    }
}
