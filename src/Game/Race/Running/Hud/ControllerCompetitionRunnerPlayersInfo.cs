/*
 * Keeps a label over its runner and shows whether that runner is still connecting, has left, or
 * gathers a bonus. SetParameters ties it to a runner and a canvas, and until then OnLate leaves it
 * where it is. ActivateConnectingState starts a timer, FixedUpdateInherit waits for it and raises
 * OnConnectCompletedAction, and the race asks IfReadyForGame before its countdown.
 */
namespace KAVRO.Race.Running;

/// <summary>The label over a runner: flag, level, points, and the stardust under its paws.</summary>
public sealed partial class ControllerCompetitionRunnerPlayersInfo : RunnerPlates
{
    const float OverRunner = 400;
    const float GlowDegreesPerSecond = 90;
    const float SpinnerFade = 2;
    const float LevelUpY = 240;
    const float LevelUpSpeed = 400;

    [Set] UiText pointsBonus;
    [Set] UiImage pointsBonusGlow;
    [Set] UiText levelText;
    [Set] MoveToUi levelMoveTo;
    [Set] ControllerPreloader controllerPreloader;
    [Set] UiRect connectingIcon;
    [Set] UiRect pointer;
    /// <summary>
    /// Starts at -1, a level that is not used, so that the first SetPointsBonus(0) gets past the
    /// comparison and clears text and glow.
    /// </summary>
    int pointsBonusCurrent = -1;
    ControllerCompetitionRunnerPlayer? player;
    UiRect canvasRectTransform;
    /// <summary>
    /// Null means that nothing is awaited, so a label that never began connecting counts as ready.
    /// </summary>
    KAVRO_Timer? connectingTimer;

    public event Action<ControllerCompetitionRunnerPlayersInfo>? OnConnectCompletedAction;

    public void SetParameters(ControllerCompetitionRunnerPlayer runner, UiRect canvas, bool isMainPlayer, Sprite flag, int level)
    {
        player = runner;
        canvasRectTransform = canvas;
        levelText.Text = $"{level}";
        pointer.Object.Active = isMainPlayer;
        connectingIcon.Object.Active = false;
        SetParameters(isMainPlayer, flag);
        SetPointsBonus(0);
    }

    public void SetPointsBonus(int level)
    {
        if (level == pointsBonusCurrent)
            return;
        pointsBonusCurrent = level;
        pointsBonus.Text = level > 0 ? $"x{level}" : "";
        pointsBonus.Colour = ControllerStardust.ColourOf(level);
        pointsBonusGlow.Colour = pointsBonus.Colour;
        pointsBonusGlow.Object.Active = level > 0;
    }

    public void LevelLabelMoveToUp()
    {
        levelMoveTo.Activate(new(levelMoveTo.Rect.AnchoredPosition.X, LevelUpY, 0), new() { moveSpeed = LevelUpSpeed });
        pointer.Object.Active = false;
    }

    // --- joining and leaving

    public bool IfReadyForGame() => connectingTimer == null;

    public void ActivateConnectingState(double time)
    {
        connectingTimer = new KAVRO_Timer().Wait(time);
        controllerPreloader.Active(SpinnerFade, 0);
    }

    public void DeactivateConnectingState()
    {
        connectingTimer = null;
        controllerPreloader.Deactivate(SpinnerFade, 0);
    }

    /// <summary>
    /// Drops the timer as well, so a runner that left no longer holds up the others, but
    /// OnConnectCompletedAction is not raised for it.
    /// </summary>
    public override void ActivateDisconnectedState()
    {
        base.ActivateDisconnectedState();
        connectingIcon.Object.Active = true;
        SetPointsBonus(0);
        DeactivateConnectingState();
    }

    // --- steps

    protected override void UpdateInherit()
    {
        if (pointsBonusCurrent > 0)
            pointsBonusGlow.Node.LocalRotation *= Turn.Euler(0, 0, GlowDegreesPerSecond * Clock.Delta);
    }

    protected override void FixedUpdateInherit()
    {
        // Without a timer the comparison gives null, which is not true, so this returns too.
        if (connectingTimer?.IfReady() != true)
            return;
        // Must come before the event: its listener asks all labels whether they are ready, and
        // this one would still say no.
        DeactivateConnectingState();
        OnConnectCompletedAction?.Invoke(this);
    }

    protected override void OnLate()
    {
        if (IfPaused() || player == null || Camera.Main is not { } camera)
            return;
        var feet = KAVRO_HelperUi.WorldPositionToCanvasPosition(canvasRectTransform, player.ShownPlace, camera);
        // Sets the full height first; KeepToRunner then lowers the body. At depth 10.6 a standing
        // dog's nearness is 0.5, so the body moves by 400 * 0.5 - 400 = -200 and ends 200 above
        // the feet.
        Rect.AnchoredPosition = feet + new Vector2(0, OverRunner);
        KeepToRunner(player, camera.ToViewport(player.Node.Position).Z);
    }
}
