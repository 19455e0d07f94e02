namespace KAVRO.Race.Running;

partial class ControllerCompetitionRunnerPlayersInfo
{
    /// <summary>Up to this depth a label has its full size.</summary>
    const float FullDepth = 5.3f;

    /// <summary>A runner nearer than this has dropped out of the picture.</summary>
    const float GoneDepth = 3;

    /// <summary>A dog on all fours is so much lower than a standing one.</summary>
    const float GallopDrop = 60;

    /// <summary>Of star and plate together.</summary>
    static readonly Vector2 size = new(190, 48);

    [Set] UiRect body;
    [Set] UiGroup fading;
    float gallop;
    float covered;

    /// <summary>A label under another can't be read and spoils that one too, so it fades.</summary>
    public bool IsCovered { get; set; }

    public static ControllerCompetitionRunnerPlayersInfo Build()
    {
        var label = new ControllerCompetitionRunnerPlayersInfo();
        var spinner = new UiImage(Signs.Spinner);
        _ = new UiRect("PlayersInfo")
        {
            label,
            (label.body = new("body")
            {
                (label.fading = new()),
                new UiRect(label.pointsBonusGlow = new(Motes.Rays), 108, -52, 130, 130),
                (label.pointer = new UiSign(RaceSigns.Pointer, 0, -92, 44)),
                new UiRect(label.pointsBackground = new(Light), 0, -52, 156, 56),
                new UiRect(label.flagIcon = new(), -36, -51, 54, 36),
                new UiRect(label.points = new("", 36), 31, -50, 70, 50),
                new UiRect(label.pointsBonus = new("", 50), 112, -50, 90, 60),
                new UiRect(label.levelMoveTo = new(), -92, -48, 66, 66)
                {
                    new UiImage(Signs.Star),
                    new UiRect(label.levelText = new("", 28), 0, -2, 44, 40),
                },
                new UiRect(label.controllerPreloader = new() { mainModel = spinner }, 0, 22, 80, 80) { new UiRect(spinner).Stretch() },
                (label.connectingIcon = new UiSign(RaceSigns.Offline, 0, 14, 76)),
            }),
        };
        return label;
    }

    public bool IfOverlaps(ControllerCompetitionRunnerPlayersInfo other)
    {
        var apart = Vector2.Abs(Rect.AnchoredPosition + body.AnchoredPosition - other.Rect.AnchoredPosition - other.body.AnchoredPosition);
        var reach = size * (body.LocalScale.X + other.body.LocalScale.X) / 2;
        return player?.Speed > 0 && apart.X < reach.X && apart.Y < reach.Y;
    }

    /// <summary>
    /// The label shrinks with its dog and stays close over its head, where it hides the least of the track. That of a dog
    /// behind the camera would be seen upside down in the sky.
    /// </summary>
    void KeepToRunner(ControllerCompetitionRunnerPlayer runner, float depth)
    {
        covered = Math.Clamp(covered + (IsCovered ? 10 : -4) * Clock.Delta, 0, 1);
        fading.Opacity = Math.Clamp((depth - GoneDepth) * 2, 0, 1) * (1 - covered);
        gallop += ((runner.IsOnAllFours ? 1 : 0) - gallop) * 0.15f;
        var nearness = FullDepth / Math.Max(depth, FullDepth);
        body.AnchoredPosition = new(0, (OverRunner - GallopDrop * gallop) * nearness - OverRunner);
        body.LocalScale = new(Math.Max(nearness, 0.4f) * (1 - 0.1f * gallop));
    }
}
