using KAVRO.Services;
using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

// what the track does to those who run on it
partial class GameEngine
{
    /// <summary>From here on a piece its end part counts.</summary>
    const float EndPartFrom = 3.2f;

    // a crate hits who is between these two distances before it, and this near to its middle
    const float HitFrom = 1.4f;
    const float HitTo = 0.5f;
    const float HitHalfWidth = 0.4f;

    const int HitPoints = 10;
    const float HitSpeed = -1.5f;

    /// <summary>Small enough to leave the stumble in sight.</summary>
    const float ExplosionSize = 0.65f;

    static readonly Vector3 explosionPlace = new(0, 1, 0.5f);

    const float LateStepSeconds = 0.3f;

    readonly KAVRO_Timer lateStepTimer = new();
    ManagerEffectsSpritesAnimation managerEffectsSpritesAnimation;
    TrackLine lateStep;

    // --- stardust

    /// <summary>Nothing for a runner to whom it no longer matters.</summary>
    int? GetStardustLevelUnder(ControllerCompetitionRunnerPlayer player) =>
        player.IfDisconected() || player.IfTrackFinished() || GetTrackElementCurrent(player) is not { } element
            ? null
            : element.GetStardustLevel(player.GetTrackLine(), isAtStart: Z(player) - Z(element) < EndPartFrom);

    void TrackCheckBonus(Racer racer)
    {
        if (GetStardustLevelUnder(racer.Player) is not { } stardustLevel)
            return;
        racer.Player.SetMoveSpeedBonus(stardustLevel);
        racer.Info.SetPointsBonus(stardustLevel);
    }

    /// <summary>What stardust would be worth. No race counts it: who collects more isn't always ahead.</summary>
    public void PlayerAddPoints(ControllerCompetitionRunnerPlayer player) =>
        player.AddPoints(GetStardustLevelUnder(player) + 1 ?? 0);

    // --- crates, and lanes that end

    void PlayerCheckTrack(Racer racer)
    {
        var player = racer.Player;
        if (GetTrackElementCurrent(player) is not { } element)
            return;
        if (!element.IfHasTrackLine(player.GetTrackLine()))
        {
            if (Z(player) < Z(element))
                (element as ControllerBridgeNarrow)?.KnockBarrier(player.GetTrackLine());
            var isRoomRight = player.GetTrackLine() == TrackLine.Middle
                ? element.IfHasTrackLine(TrackLine.Right)
                : player.GetTrackLine() == TrackLine.Left;
            player.Move(isRoomRight ? TrackLine.Right : TrackLine.Left);
            CollideWithObstackle(racer, isBoxObstackle: false);
            return;
        }
        foreach (var box in createTrackObstaclesList)
        {
            var way = box.Node.LocalPosition - player.Node.LocalPosition;
            if (way.Z is <= HitTo or >= HitFrom || MathF.Abs(way.X) >= HitHalfWidth)
                continue;
            if (!isDisconectState)
                box.Jump();
            CollideWithObstackle(racer, isBoxObstackle: true);
            return;
        }
    }

    void CollideWithObstackle(Racer racer, bool isBoxObstackle)
    {
        var player = racer.Player;
        // one who was stopped right before a crate doesn't hit it for ever
        if (!player.IfCanMakeDamager() || isDisconectState)
            return;
        player.ResetDamageProtectionTimer();
        player.Stumble();
        managerEffectsSpritesAnimation.GetControllerEffects(TSpriteAnimation.explosion_1)
            .SetLocalPosition(player.Node.LocalPosition + explosionPlace)
            .SetLocalScale(new(ExplosionSize))
            .SetDestroyOnFinalSpriteShownAction(true);
        if (!player.IfDisconected())
        {
            player.ReducePoints(HitPoints);
            player.SetPenaltySpeed(HitSpeed);
        }
        player.PlaySound(isBoxObstackle ? MusicType.CompetitionRunnerObstacleCollide : MusicType.CompetitionRunnerObstacleCollide2);
    }

    // --- changing lanes

    void ListenerPanelButtonMoveLeftClickAction() => Steer(TrackLine.Left);
    void ListenerPanelButtonMoveRightClickAction() => Steer(TrackLine.Right);

    void Steer(TrackLine direction)
    {
        if (!IfRunning())
            return;
        lateStep = direction;
        lateStepTimer.Wait(LateStepSeconds);
        TakeLateStep();
    }

    /// <summary>Who presses just before a lane begins steps onto it as soon as it is there.</summary>
    void TakeLateStep()
    {
        if (lateStep != TrackLine.None && (TryChangeLine(playerGamer, lateStep) || lateStepTimer.IfReady()))
            lateStep = TrackLine.None;
    }

    void ListenerPlayerTryChangeLineAction(ControllerCompetitionRunnerPlayer player, TrackLine direction) =>
        TryChangeLine(player, direction);

    bool TryChangeLine(ControllerCompetitionRunnerPlayer player, TrackLine direction)
    {
        if (player.IfTrackFinished() || GetTrackElementCurrent(player)?.IfHasTrackLine(Beside(player.GetTrackLine(), direction)) != true)
            return false;
        player.Move(direction);
        return true;
    }
}
